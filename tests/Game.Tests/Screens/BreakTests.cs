/*
 * Checks when the prompt for a short break appears, what the break pays, how it can be left, and
 * how its frequency is read from the content server. Build sets the number of rooms in the rules,
 * and Asks lets time pass and reports whether the prompt is there. Other tests start the break
 * directly through the menu model and skip the wait. The last test serves answers from a small
 * local web server.
 */
using System.Text;
using Drossmere.Game.Client.Screens.Menu;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Tests.Platform;
using Drossmere.Game.Tests.Play;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Server;

namespace Drossmere.Game.Tests.Screens;

/// <summary>Somebody asks for a short break, but never while anything else is going on.</summary>
public sealed class BreakTests : IDisposable
{
    private readonly WholeGame game = WholeGame.WithMarlo();

    private static MainMenuViewModel Menu => ViewModelManager.Model<MainMenuViewModel>();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The first row meets every condition, and each of the others breaks one: too little time, a
    /// room too few, or the calendar open.
    /// </summary>
    [Theory]
    [InlineData(9, 301, "", true)]
    [InlineData(9, 280, "", false)]
    [InlineData(8, 301, "", false)]
    [InlineData(9, 301, "calendar", false)]
    public void ThePromptWaitsForAQuietMoment(int rooms, int seconds, string tap, bool comes)
    {
        Build(rooms);
        if (tap.Length > 0)
        {
            game.Run(0.5).Tap(tap);
        }

        Assert.Equal(comes, Asks(after: seconds));
    }

    [Fact]
    public void ABreakPaysAndTheNextQuestionTakesItsTime()
    {
        Build(9);
        Assert.True(Asks(after: 301));
        var diamonds = PlayerCharacter.Instance.Diamond;
        game.Tap("ShortBreak").Run(7);
        Assert.True(game.Sees("+2"));
        game.Tap("Claim").Run(1);
        Assert.Equal(2, PlayerCharacter.Instance.Diamond - diamonds);
        // Paying starts the wait again, so 200 more seconds are not enough.
        Assert.False(Asks(after: 200));
    }

    [Fact]
    public void WhatIsMoreUrgentTakesThePromptAway()
    {
        Build(9);
        Assert.True(Asks(after: 301));
        Assert.True(Menu.PutOffInterstitial());
        // Asks adds about 6 seconds of frames to its jump. So some 286 seconds after the prompt
        // was put off it is still away, and the next call brings the total to about 312, which is
        // enough.
        Assert.False(Menu.ShowInterstitial || Asks(after: 280));
        Assert.True(Asks(after: 20));
    }

    /// <summary>Only a break that pays is worth a question before it is left.</summary>
    [Theory]
    [InlineData(false, false)]
    [InlineData(true, true)]
    public void ABreakWithoutRewardCanBeLeftAtOnce(bool pays, bool asks)
    {
        // Starts the break without a prompt, so neither rooms nor waiting time have to be
        // prepared.
        Menu.ShowInterstitialFunc(pays);
        game.Run(1).Press(Key.Escape).Run(0.5);
        Assert.Equal(asks, game.Sees("Leaving?"));
        Assert.Equal(asks, MessageBoxManager.Instance.CurrentOpenMSG.Length > 0);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void EveryBreakIsReported(bool pays)
    {
        var events = EventRecorder.Start();
        Menu.ShowInterstitialFunc(pays);
        game.Until(() => events.Contains("FullScreen"));
    }

    /// <summary>
    /// The second number of the array is the ratio, held between 0 and 100: -5 gives 0 and 1000
    /// gives 100. An answer that is too short, empty, not numeric or not JSON leaves the stored 12
    /// in force.
    /// </summary>
    [Theory]
    [InlineData("[0, 30]", 30)]
    [InlineData("[0, -5]", 0)]
    [InlineData("[0, 1000]", 100)]
    [InlineData("[5]", 12)]
    [InlineData("", 12)]
    [InlineData("""["a", "b"]""", 12)]
    [InlineData("<html>", 12)]
    public void TheContentServerSaysHowOftenARoomIsFollowedByABreak(string answer, float ratio)
    {
        // Stored before the model starts, so there is an earlier value to fall back on.
        game.App.Preferences.Set("Interstital_Key", "[0, 12]");
        using var server = new SmallWebServer(200, Encoding.UTF8.GetBytes(answer));
        CDNUtility.Instance.Server = server.Address;
        // The model has already started with the game. Releasing and initializing it makes it ask
        // again, now at the address set above.
        Menu.Release();
        Menu.Initialize();
        // The answer arrives in real time, not game time, so short runs are repeated for up to ten
        // real seconds.
        Assert.True(SpinWait.SpinUntil(
            () =>
            {
                game.Run(0.02);
                // An expected 0 is not accepted by itself; the answer must also have been stored
                // under the key.
                return Menu.InterstitialRatio.Equals(ratio) && (ratio != 0 || game.App.Preferences.GetText("Interstital_Key") == answer);
            },
            TimeSpan.FromSeconds(10)));
    }

    private static void Build(int rooms)
    {
        var rules = LocalServerService.Instance.Rules;
        rules.Run(() =>
        {
            rules.Player.LevelState.FloorCount = rooms;
            rules.SaveAndSync(Document.Player);
        });
    }

    /// <summary>He sits before it all the while: without a frame for five minutes he would be welcomed back.</summary>
    private bool Asks(int after)
    {
        // For 301 seconds each jump is 150.5, well under five minutes, with a tenth of a second
        // played in between.
        var half = TimeSpan.FromSeconds(after) / 2;
        game.App.Clock.Skip(half);
        game.Run(0.1).App.Clock.Skip(half);
        return game.Run(6).Shows("ShortBreak");
    }
}
