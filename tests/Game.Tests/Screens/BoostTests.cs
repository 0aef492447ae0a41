/*
 * Plays the whole game to check the boosts that a watched commercial pays for: double income, the
 * golden zombie, shorter times and the helpers. Unlock completes the missions that hold the offers
 * back, then a test waits for an offer, taps it, watches the commercial and reads the screen, the
 * queue or the view models. Time passes in two ways: Run plays frames, and Clock.Skip jumps ahead
 * without them. What a jump changes is seen after the next frames.
 */
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Game.Client.Screens.Offers;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Tests.Play;
using Drossmere.Rules.Data;
using Drossmere.Rules.Server;

namespace Drossmere.Game.Tests.Screens;

/// <summary>Helpers for a commercial, offered one after the other at the edge of the main screen.</summary>
public sealed class BoostTests : IDisposable
{
    /// <summary>
    /// Not readonly, since Restart returns another game that has to take its place here; Dispose
    /// then ends the one that is current.
    /// </summary>
    private WholeGame game = WholeGame.WithMarlo();

    private static AdvertiseQueueController Queue => AdvertiseQueueController.Instance!;

    private static AdCategory? Current => Queue.CurrentItem?.NestData.Category;

    public void Dispose() => game.Dispose();

    [Fact]
    public void NothingIsOfferedBeforeItsMission()
    {
        game.Run(5);
        Assert.False(game.Shows("Offer") || game.Shows("Helpers"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ABoostLastsItsTimeAndMakesRoomForTheNext(bool restarts)
    {
        Unlock();
        game.Until(() => game.Shows("Offer")).Tap("Offer").Run(0.5);
        Assert.True(game.Sees("Double income"));
        // The 14 seconds cover the commercial and the return from it, so the boost has begun when
        // the checks follow.
        game.Tap("Watch").Run(14);
        if (restarts)
        {
            game = game.Restart();
            game.Run(1.5);
        }

        // A watched item stays current while its boost runs, but its offer is hidden. So Current
        // alone does not tell whether something is on offer.
        Assert.Equal((AdCategory.DoubleIncome, true, false), (Current, Queue.IsWatched, game.Shows("Offer")));
        Assert.True(game.Sees("29:") && game.Sees("×2"));
        game.App.Clock.Skip(TimeSpan.FromMinutes(30));
        // The jump uses up the half hour, and these frames let the model notice the end and the
        // queue move on to the next item.
        game.Run(2.5);
        Assert.False(ViewModelManager.Model<DoubleIncomeViewModel>().IsRunning);
        Assert.Equal((AdCategory.GoldenZombie, true), (Current, game.Shows("Offer")));
    }

    [Fact]
    public void ABoostThatRunsCanBeMadeLonger()
    {
        Unlock();
        game.Until(() => game.Shows("Helpers")).Tap("Helpers").Run(0.5).Tap("Watch").Run(14);
        // Six minutes go by in two jumps with a frame between them, because a gap of five minutes
        // without a frame counts as an absence. Of the 30 minutes, 00:23: and some seconds are
        // left.
        game.App.Clock.Skip(TimeSpan.FromMinutes(3));
        game.Run(0.1).App.Clock.Skip(TimeSpan.FromMinutes(3));
        game.Run(2).Tap("Helpers").Run(0.5);
        Assert.True(game.Sees("00:23:"));
        game.Tap("Watch").Run(14);
        Assert.Equal("", MessageBoxManager.Instance.CurrentOpenMSG);
        // The second commercial adds its 30 minutes to what is left: 23 become 53.
        Assert.StartsWith("00:53:", ViewModelManager.Model<AutoCollectAndKillViewModel>().TimeDesc, StringComparison.Ordinal);
    }

    /// <summary>Whoever taps at it reads for how long it runs, and when he can have more.</summary>
    [Fact]
    public void DoubleIncomeRestsBeforeThereIsMoreOfIt()
    {
        Unlock();
        game.Until(() => game.Shows("Offer")).Tap("Offer").Run(0.5).Tap("Watch").Run(14);
        game.App.Clock.Skip(TimeSpan.FromMinutes(3));
        game.Run(0.1).App.Clock.Skip(TimeSpan.FromMinutes(3));
        game.Run(2).Tap("×2").Run(0.5);
        // Two times are shown: 23 minutes until the boost ends and 38 until more can be had, which
        // is 15 minutes after the end.
        Assert.True(game.Sees("00:23:") && game.Sees("00:38:"));
        game.Tap("Watch").Run(14);
        // Watch has no effect during the rest, or the time would read 00:53: as it does for the
        // helpers.
        Assert.StartsWith("00:23:", ViewModelManager.Model<DoubleIncomeViewModel>().TimeDesc, StringComparison.Ordinal);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void OffersTakeTurnsAndWhatWasTakenRests(bool restarts)
    {
        Unlock();
        game.Until(() => Current == AdCategory.GoldenZombie && game.Shows("Offer"), seconds: 65);
        game.Tap("Offer").Run(0.5).Tap("Watch").Run(15);
        if (restarts)
        {
            game = game.Restart();
        }

        var seen = new HashSet<AdCategory?>();
        for (var second = 0; second < 115; second++)
        {
            // Current can still name an item that is not being offered, so it is noted only while
            // IsOffered holds.
            if (Queue.IsOffered)
            {
                seen.Add(Current);
            }

            game.Run(1);
        }

        // The set drops repeats and Order sorts by enum value, so the turns may come in whatever
        // order. GoldenZombie must be missing, since it was just taken.
        Assert.Equal([AdCategory.DoubleIncome, AdCategory.CutTimeCost], seen.Order());
    }

    [Fact]
    public void HelpersFetchThingsForHalfAnHour()
    {
        Unlock();
        game.Until(() => game.Shows("Helpers"));
        Assert.Equal(Role.Commercial, Look());
        game.Tap("Helpers").Run(0.5).Tap("Watch").Run(13);
        var helpers = ViewModelManager.Model<AutoCollectAndKillViewModel>();
        Assert.Equal((true, "", true), (helpers.IsRunning, MessageBoxManager.Instance.CurrentOpenMSG, game.Sees("00:29:")));
        Assert.Equal(Role.Free, Look());
        game.App.Clock.Skip(TimeSpan.FromMinutes(30));
        Assert.False(game.Run(1.5).Sees("00:"));

        // Looks the button up anew at each call, as its role changes from Commercial to Free while
        // the helpers run.
        Role Look() => game.Find("Helpers").Get<OfferFace>()!.Role;
    }

    /// <summary>In another house they begin anew; from a side trip people only come home.</summary>
    [Theory]
    [InlineData(LevelState.InMain, false)]
    [InlineData(LevelState.InBranch, true)]
    public void HelpersStayUntilEverybodyMovesOut(LevelState place, bool stay)
    {
        var rules = LocalServerService.Instance.Rules;
        rules.Run(() =>
        {
            // Sets the end of the helpers directly in the rules, an hour ahead, which spares the
            // test the commercial. SaveAndSync and the frames after it bring the change to the
            // view model.
            rules.Player.AdbuffState.AutoCollectDate = game.App.Clock.UtcNow.AddHours(1);
            rules.Player.LevelState.State = place;
            rules.SaveAndSync(Document.Player);
        });
        game.Run(1.5);
        var helpers = ViewModelManager.Model<AutoCollectAndKillViewModel>();
        // The same call has two outcomes: in the main house it ends the helpers although an hour
        // is left, on the side trip it leaves them running.
        helpers.AutoTimeOver();
        game.Run(1.5);
        Assert.Equal(stay, helpers.IsRunning);
    }

    /// <summary>
    /// Completes every unlock mission inside rules.Run and syncs the state document. The half
    /// second afterwards lets the client take it in before a test looks for offers.
    /// </summary>
    private void Unlock()
    {
        var rules = LocalServerService.Instance.Rules;
        rules.Run(() =>
        {
            foreach (var mission in rules.State.UnlockMissions.Values)
            {
                mission.State = MissionState.Completed;
            }

            rules.SaveAndSync(Document.State);
        });
        game.Run(0.5);
    }
}
