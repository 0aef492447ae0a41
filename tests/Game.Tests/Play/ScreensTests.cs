namespace Drossmere.Game.Tests.Play;

public sealed class ScreensTests
{
    [Fact]
    public void ScreensOpenFromTheMainMenuAndEscapeLeadsBack()
    {
        using var game = WholeGame.NewPlayer();

        game.Tap("Floors").Run(1);
        Assert.True(game.Sees("Kitchen") || game.Sees("Hen House"));
        game.Press(Key.Escape).Run(1);
        game.Tap("settings").Run(1);
        Assert.True(game.Sees("Vibration"));
        game.Press(Key.Escape).Run(1);
        Assert.False(game.Sees("Vibration"));
        game.Tap("Floors").Run(1);
    }
}
