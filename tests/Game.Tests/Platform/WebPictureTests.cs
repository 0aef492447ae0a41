/*
 * Fetches pictures from a small local web server through LoadImageManager and the components that
 * bind an address to a picture. Load builds a panel for a model and runs frames until something
 * has come of it; the tests then look at the sprite and at the number of requests.
 */
using System.Numerics;
using Drossmere.Core;
using Drossmere.Engine.Interface;
using Drossmere.Rules.Platform;

namespace Drossmere.Game.Tests.Platform;

public sealed class WebPictureTests : GameTest
{
    /// <summary>
    /// Compared by reference: a picture that still holds this very sprite was not loaded.
    /// </summary>
    private static readonly Sprite Placeholder = new("placeholder", Vector2.One);

    /// <summary>
    /// The flag measures 3 by 2, so its size tells it from the placeholder of 1 by 1.
    /// </summary>
    private readonly SmallWebServer server = new(200, Sprite.FromPainting("flag", new Vector2(3, 2), static canvas => canvas.Clear()).ToPng());

    public WebPictureTests() => new SceneObject("Manager").Add(new LoadImageManager { holderSprite = Placeholder });

    [Fact]
    public void APictureIsFetchedOnceAndThenReadFromItsFile()
    {
        var address = $"{server.Address}flag";
        var model = new Frame { Url = address };
        Assert.Equal(new Vector2(3, 2), Load(model).Sprite!.Size);
        // A new model on a new panel, so that only the address is shared; the count of requests
        // stays at 1.
        Assert.Equal(new Vector2(3, 2), Load(new Frame { Url = address }).Sprite!.Size);
        Assert.Equal(1, server.Requests);
    }

    [Theory]
    [InlineData("file:///etc/hostname")]
    [InlineData("no address")]
    [InlineData("http://127.0.0.1:9/")]
    public void WhatCannotBeFetchedLeavesThePlaceholderAndHoldsNobodyUp(string address)
    {
        Assert.Same(Placeholder, Load(new Frame { Url = address }).Sprite);
        // A good address after the bad one shows that the failure does not block later pictures.
        Assert.NotSame(Placeholder, Load(new Frame { Url = $"{server.Address}flag" }).Sprite);
    }

    /// <summary>A picture on a panel, some time after it was opened.</summary>
    private Picture Load(Frame model)
    {
        var log = Log.Record();
        var place = new SceneObject("Panel");
        place.Add(new DataContext { Source = model });
        var picture = place.Add(new Picture());
        place.Add<LoadImageItem>();
        place.Add(new LoadImageItemBinder { textSourcePath = nameof(Frame.Url) });
        // Either a log entry or a new sprite ends the wait. The limit is real time, as frames
        // alone do not make the server answer sooner.
        SpinWait.SpinUntil(
            () =>
            {
                App.Frame(0.01);
                return log.Count > 0 || (picture.Sprite != null && picture.Sprite != Placeholder);
            },
            TimeSpan.FromSeconds(20));
        return picture;
    }

    private sealed class Frame : BindableObject
    {
        public required string Url { get; init; }
    }
}
