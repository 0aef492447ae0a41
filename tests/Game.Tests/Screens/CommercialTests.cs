/*
 * Shows rewarded commercials in a whole simulated game and checks what the caller is told, when
 * the world stands still and which sponsor has his turn. Show hands answers.Add to the
 * advertisement manager as the callback, so the list keeps each result in order and a second
 * answer would show. game.Run then moves the time on by seconds. xUnit makes a new instance for
 * each test, so game and list start fresh.
 */
using Drossmere.Engine.Audio;
using Drossmere.Game.Client.Screens.Commercials;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Tests.Play;
using Drossmere.Rules.Data;
using Drossmere.Rules.Platform;

namespace Drossmere.Game.Tests.Screens;

public sealed class CommercialTests : IDisposable
{
    private readonly WholeGame game = WholeGame.NewPlayer();
    private readonly List<AdsResult> answers = [];

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheWorldWaitsUntilTheCurtainFalls()
    {
        var time = game.App.Clock.GameTime;
        Show();
        game.Run(11);
        Assert.Empty(answers);
        Assert.Equal((time, true), (game.App.Clock.GameTime, game.App.Get<Mixer>().IsPaused));

        // Nothing has come after 11 seconds and the answer is there after 13, so the commercial
        // ends in between.
        game.Run(2);
        Assert.Equal([AdsResult.Finished], answers);
        Assert.Equal((1, false), (game.App.Clock.TimeScale, game.App.Get<Mixer>().IsPaused));
        Assert.True(ScreenManagerEx.Instance.AllClose() && game.App.Clock.GameTime > time);
    }

    [Fact]
    public void WhoLeavesIsAskedFirst()
    {
        Show();
        // The 20 seconds after the first Escape are longer than a whole commercial, so an empty
        // list also shows that it does not run out meanwhile.
        game.Run(1).Press(Key.Escape).Run(20).Press(Key.Escape).Run(1);
        Assert.Empty(answers);

        game.Tap("Close").Run(0.5).Tap("Leave").Run(1);
        Assert.Equal([AdsResult.Skipped], answers);
        Assert.Equal(1, game.App.Clock.TimeScale);
    }

    [Fact]
    public void AnotherScreenEndsItWithOneAnswer()
    {
        Show();
        game.Run(1);
        ScreenManagerEx.Instance.PushState(ScreenStates.FloorMenu);
        game.Run(15);
        Assert.Equal([AdsResult.Skipped], answers);
    }

    [Fact]
    public void EverySponsorHasHisTurn()
    {
        var seen = new HashSet<string>();
        for (var i = 0; i < CommercialScreen.Instance.Sponsors.Count; i++)
        {
            Show();
            game.Run(9);
            seen.Add(CommercialScreen.Instance.Sponsor);
            Assert.DoesNotContain(game.Texts, text => text.Contains("Sponsor.", StringComparison.Ordinal));
            // Nine and four seconds reach past the end, so the next Show finds the screen free.
            game.Run(4);
        }

        Assert.Equal(CommercialScreen.Instance.Sponsors.Count, seen.Count);
    }

    private void Show() => AdvertisementManager.Instance.Show("Spin", AdsType.RewardedVideo, answers.Add);
}
