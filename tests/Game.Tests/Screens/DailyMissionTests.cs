/*
 * Plays the missions of the day in a whole simulated game: progress, payment, the chest, the
 * change at midnight and the move to the next house. The constructor first shows that the Missions
 * button opens nothing for a newcomer, then saves the tutorial stage that unlocks it. Count
 * reports improved rooms to the rules, and the tests read the outcome from the view models and
 * from the screen.
 */
using Drossmere.Game.Client.Screens.Missions;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Game.Tests.Play;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Server;

namespace Drossmere.Game.Tests.Screens;

/// <summary>The missions of the day, from the first step to the chest.</summary>
public sealed class DailyMissionTests : IDisposable
{
    /// <summary>Improve rooms, five times: a new player has it every day.</summary>
    private const int Improve = 9;

    /// <summary>
    /// Not readonly, because Restart returns another game; Dispose then releases the one held last.
    /// </summary>
    private WholeGame game = WholeGame.NewPlayer();

    /// <summary>There are missions once he has armed a room.</summary>
    public DailyMissionTests()
    {
        game.Tap("Missions").Run(0.5);
        Assert.True(ScreenManagerEx.Instance.AllClose());
        TutorialManager.Instance.SaveConditonTutorialState(ConditionTutorialStage.UpgradeWeapon);
        game.Run(0.5);
    }

    private static RuleBook Rules => LocalServerService.Instance.Rules;

    private static DailyMissionViewModel Day => ViewModelManager.Model<DailyMissionViewModel>();

    /// <summary>
    /// Looked up at each access, because midnight replaces the models. Single throws if the mission
    /// is missing or there twice.
    /// </summary>
    private static DailyMissionItemModel Mission => Day.DailyMissions.Single(static mission => mission.MissionID == Improve);

    private static int Badges => ViewModelManager.Model<RedPointViewModel>().GetRedPointNumber(RedPointType.DailyMission);

    public void Dispose() => game.Dispose();

    /// <summary>
    /// A plain claim pays 2 diamonds and a watched commercial 4; the latter needs 13 seconds to
    /// reach its end.
    /// </summary>
    [Theory]
    [InlineData("Claim", 2)]
    [InlineData("Watch", 4)]
    public void AMissionIsPlayedPaidAndOpensAChest(string way, int diamonds)
    {
        game.Tap("Missions").Run(0.5);
        Count(4);
        Assert.True(game.Sees("4/5") && !game.Shows("TakeReward"));
        // The fifth room completes the mission, which moves it to the front of the list; once paid
        // it goes to the end.
        Count(1);
        Assert.Same(Mission, Day.DailyMissions[0]);

        var before = PlayerCharacter.Instance.Diamond;
        game.Tap("TakeReward").Run(0.5).Tap(way).Run(way == "Watch" ? 13 : 0.5);
        Assert.Equal((diamonds, ""), (PlayerCharacter.Instance.Diamond - before, MessageBoxManager.Instance.CurrentOpenMSG));
        Assert.Same(Mission, Day.DailyMissions[^1]);

        game.Run(2).Tap("Open").Run(0.5).Tap("Claim").Run(2);
        // The chest adds 3 diamonds, which makes 5 in all after a plain claim and 7 after a
        // commercial.
        Assert.Equal((diamonds + 3, false), (PlayerCharacter.Instance.Diamond - before, game.Shows("Open")));
        Assert.Equal([1, 0, 0, 0, 0], Day.ActivityRewardModels.Select(static chest => chest.FillAmount));
    }

    [Fact]
    public void WhoGoesToPlayForAMissionIsToldWhatItAsksFor()
    {
        game.Tap("Missions").Run(0.5).Tap("Go").Run(0.5);
        // Which mission the tapped button belongs to is left open, so the description of any one
        // of them will do.
        Assert.True(ScreenManagerEx.Instance.AllClose() && Day.DailyMissions.Any(mission => game.Sees(mission.MissionDesc)));
    }

    [Fact]
    public void MidnightBringsNewMissionsToTheOpenScreen()
    {
        game.Tap("Missions").Run(0.5);
        Count(5);
        game.Tap("TakeReward").Run(0.5).Tap("Claim").Run(1);
        var claimed = Mission;
        // Twelve hours carry the clock past midnight while the screen stays open.
        game.App.Clock.Skip(TimeSpan.FromHours(12));
        game.Run(1);
        Assert.NotSame(claimed, Mission);
        Assert.Equal((5, MissionState.Uncompleted, 0f, 0), (Day.DailyMissions.Count, Mission.State, Day.ActivityRewardModels[0].FillAmount, Badges));
        // One more room must give 1/5: the new mission counts from zero, and the open screen shows
        // the new model instead of the claimed one.
        Count(1);
        Assert.True(game.Sees("1/5"));
    }

    [Fact]
    public void WhatWasLeftLyingComesAlongToTheNextHouse()
    {
        Count(5);
        var before = PlayerCharacter.Instance.Diamond;
        Rules.Developer.GMLoadLevel(2);
        game.Until(() => game.Shows("How lovely!")).Tap("How lovely!").Until(() => game.Shows("Go on")).Tap("Go on");
        // Also stops at a quiet start without a newcomer, so that the next line fails with a clear
        // difference instead of the wait running out.
        game.Until(() => MessageBoxManager.Instance.CurrentOpenMSG == ScreenStates.NewMemberMessageBox || (game.Listened() && game.HasBegun && ScreenManagerEx.Instance.AllClose()), seconds: 90).Run(0.5);
        Assert.Equal(ScreenStates.NewMemberMessageBox, MessageBoxManager.Instance.CurrentOpenMSG);
        Assert.False(game.Sees("Carried over") || game.Sees("Your gold stays in the old house"), "a newcomer's face is covered");
        game.Until(() => game.Listened() && game.HasBegun && ScreenManagerEx.Instance.AllClose()).Run(0.5);
        Assert.True(game.Sees("Carried over") && game.Sees("+5") && game.Sees("Your gold stays in the old house"));
        // 2 for the mission and 3 for the chest, the same as a plain claim, though nobody has
        // tapped for them.
        Assert.Equal(5, PlayerCharacter.Instance.Diamond - before);
    }

    /// <summary>Who quits while everybody flies off begins the next round when he comes back.</summary>
    [Fact]
    public void WhatIsPaidAtAStartIsToldToo()
    {
        Count(5);
        // Puts the state into the middle of the departure, so that the restart has to finish it.
        Rules.Player.LevelState.Evacuate = true;
        game = game.Restart();
        game.Until(() => game.Listened() && game.Sees("Carried over"));
    }

    /// <summary>
    /// Reports the improved rooms in one event, inside Rules.Run, then gives the models and the
    /// screen half a second to follow.
    /// </summary>
    private void Count(int rooms)
    {
        Rules.Run(() => Rules.Objectives.PostEvent(KPIType.NormalBuilding, rooms, 0));
        game.Run(0.5);
    }
}
