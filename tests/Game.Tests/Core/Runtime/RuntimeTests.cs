/*
 * Tries single parts of the runtime, each in a small scene of its own: nested scroll views, a
 * fitted picture, the frame rate display and asynchronous loading. The tests pass time by hand,
 * through App.Frame or through a Playtest that drags and runs, and then read the state of the
 * part. Scroll builds the nested openings for the first of them.
 */
using System.Numerics;
using Drossmere.Core;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Interface;

namespace Drossmere.Game.Tests.Core;

public sealed class RuntimeTests : GameTest
{
    [Fact]
    public void StripTakesSidewaysDragsAndLeavesTheOthersToItsList()
    {
        var list = Scroll(null, new ScrollView());
        var strip = Scroll(list.Content!.Object, new VHScrollView { Horizontal = true, Vertical = false });
        var player = new Playtest(App);

        // The longer side of the drag decides: 200 across against 40 up moves the strip, and the
        // list must not move at all.
        player.Drag("opening", new Vector2(-200, 40));
        Assert.True(strip.Content!.AnchoredPosition.X < -100);
        Assert.Equal(0, list.Content.AnchoredPosition.Y);

        // Gives the strip time to come to rest, or it might still be gliding when its place is
        // compared.
        player.Run(seconds: 3);
        var place = strip.Content.AnchoredPosition;
        player.Drag("opening", new Vector2(-40, 200));
        Assert.True(list.Content.AnchoredPosition.Y > 100);
        Assert.Equal(place, strip.Content.AnchoredPosition);
    }

    [Fact]
    public void FittedPictureStandsOnTheLowerEdgeOfItsRoom()
    {
        var picture = new SceneObject("Person").Add(new ContentFitImage { Sprite = new Sprite("person", new Vector2(200, 100)) });
        picture.RefRect = picture.Object.Add(new LayoutRect { SizeDelta = new Vector2(100) });
        // The picture is twice as wide as high, so a room 100 wide makes it 50 high; the room
        // reaches from -50 to 50, and the picture starts at -50.
        Assert.Equal(new Rect(-50, -50, 100, 50), picture.PictureArea());
    }

    [Fact]
    public void FrameCounterChangesItsColour()
    {
        var text = new SceneObject("FPS").Add(new Text());
        text.Object.Add(new VorrelProfiler { UpdateInterval = 0.3f });
        App.Clock.TimeScale = 0;
        // Each rate runs for two seconds, so the last interval of 0.3 seconds holds no frame of
        // the rate before. With TimeScale at 0 the counter has to measure unscaled time.
        foreach (var (rate, colour) in new[] { (50, new Colour(0, 1, 0)), (20, new Colour(1, 1, 0)), (5, new Colour(1, 0, 0)) })
        {
            for (var i = 0; i < rate * 2; i++)
            {
                App.Frame(1.0 / rate);
            }

            Assert.Equal(($"FPS: {rate}.00", colour), (text.Content, text.Colour));
        }
    }

    [Fact]
    public void OperationsStartInTheNextFrame()
    {
        App.Resources.Add("Song", () => "la la");
        var song = new ResourceLoadOperation<string>("Song");
        var all = new WaitAllOperation(song);
        AsyncController.Instance.AddRange([song, all]);
        Assert.False(all.IsDone);
        App.Frame(0.02);
        Assert.Equal((true, "la la"), (all.IsDone, song.Asset));
    }

    /// <summary>An opening of 400 by 400 on a content of 1000 by 1000.</summary>
    private static ScrollView Scroll(SceneObject? parent, ScrollView view)
    {
        var opening = new SceneObject("opening", parent);
        opening.Add(new LayoutRect { SizeDelta = new Vector2(400) });
        opening.Add(new Picture());
        if (parent == null)
        {
            opening.Add(new Canvas());
        }

        // Anchors and pivot share one corner, so AnchoredPosition starts at zero and falls in X as
        // the content goes left.
        var upperLeft = new Vector2(0, 1);
        view.Content = new SceneObject("content", opening).Add(new LayoutRect { AnchorMin = upperLeft, AnchorMax = upperLeft, Pivot = upperLeft, SizeDelta = new Vector2(1000) });
        return opening.Add(view);
    }
}
