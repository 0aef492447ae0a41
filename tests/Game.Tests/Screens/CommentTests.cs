/*
 * Checks the box that asks for a rating: what it stores, when it closes, and when it opens the
 * store page. The tests open it through UserCommentController, choose a star by tap or by call,
 * and read the stored "UserRate" or the links that were opened. Stars are counted from 0, but the
 * stored rating from 1.
 */
using Drossmere.Core;
using Drossmere.Game.Client.Screens.Comment;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Tests.Play;
using Drossmere.Rules.Platform;
using Newtonsoft.Json.Linq;

namespace Drossmere.Game.Tests.Screens;

public sealed class CommentTests : IDisposable
{
    private readonly WholeGame game = WholeGame.NewPlayer();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(2, 3)]
    [InlineData(4, 5)]
    public void TheFirstStarsCountAndTheBoxThanksAndGoes(int index, int stored)
    {
        UserCommentController.Instance.OpenMsg();
        // The second tap comes while the box is still closing and must not replace the first
        // choice.
        game.Run(0.5).Tap(Star(index)).Run(0.3).Tap(Star(0)).Run(0.3);
        Assert.Equal(index + 1, UserCommentController.Instance.Stars.Count(star => star.IsLit));
        Assert.Equal(stored, StoredInt.GetValue("UserRate"));
        game.Run(1);
        Assert.True(ScreenManagerEx.Instance.AllClose());
    }

    [Fact]
    public void WhoClosesItIsAskedAgain()
    {
        UserCommentController.Instance.OpenMsg();
        game.Run(0.5).Press(Key.Escape).Run(0.5);
        // A stored 0 means that no rating was given.
        Assert.Equal((true, 0), (ScreenManagerEx.Instance.AllClose(), StoredInt.GetValue("UserRate")));
    }

    /// <summary>
    /// The page opens for five stars and an https address, with %3F turned back into a question
    /// mark. Three stars, plain http or an empty setting open nothing.
    /// </summary>
    [Theory]
    [InlineData("https://store.example/drossmere%3Ffrom=game", 4, "https://store.example/drossmere?from=game")]
    [InlineData("https://store.example/drossmere", 2, null)]
    [InlineData("http://store.example/drossmere", 4, null)]
    [InlineData("", 4, null)]
    public void WhoIsHappyIsLedToTheStoreOfTheSettings(string page, int index, string? opened)
    {
        game.App.Provide(new Settings(new JObject { ["Store"] = new JObject { ["Page"] = page } }));
        UserCommentController.Instance.OpenMsg();
        UserCommentController.Instance.CommentStar(index);
        game.Run(1.5);
        Assert.Equal(opened == null ? [] : [opened], game.App.Get<Links>().Opened);
    }

    /// <summary>
    /// Finds one star by name and picks among its siblings of that name, in the order in which the
    /// parent holds them.
    /// </summary>
    private SceneObject Star(int index) => game.Find("Star").Parent!.Children.Where(child => child.Name == "Star").ElementAt(index);
}
