using Drossmere.Game.Client.Screens.Comment;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Platform;
using Drossmere.Game.Tests.Play;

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
        UserCommentController.Instance!.OpenMsg();
        game.Run(0.5).Tap(Star(index)).Run(0.3).Tap(Star(0)).Run(0.3);
        Assert.Equal(index + 1, UserCommentController.Instance.Stars.Count(star => star.IsLit));
        Assert.Equal(stored, StoredInt.GetValue("UserRate"));
        game.Run(1);
        Assert.True(ScreenManagerEx.Instance!.AllClose());
    }

    [Fact]
    public void WhoClosesItIsAskedAgain()
    {
        UserCommentController.Instance!.OpenMsg();
        game.Run(0.5).Press(Key.Escape).Run(0.5);
        Assert.Equal((true, 0), (ScreenManagerEx.Instance!.AllClose(), StoredInt.GetValue("UserRate")));
    }

    private SceneObject Star(int index) => game.Find("Star").Parent!.Children.Where(child => child.Name == "Star").ElementAt(index);
}
