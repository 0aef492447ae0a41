/*
 * Follows the player along the road of levels: the order of rounds, what a new round or building
 * keeps, when a building is complete, and what a restart does after the evacuation. LoadNextLevel
 * drives most of it, and the state is read from the player afterwards. Two further tests cover day
 * and night and the marker of a new level.
 */
using Drossmere.Rules.Data;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Server;

public sealed class LevelTests : IDisposable
{
    private readonly RulesGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheRoadGoesThroughSixteenRoundsAndThenRoundTheLastBuilding()
    {
        var road = new List<string>();
        // Sixteen rounds make up the road, so 19 steps show the three rounds of the last building
        // twice. The ID is noted before each load, which puts the starting level first.
        for (var i = 0; i < 19; i++)
        {
            road.Add(game.Player.LevelState.ItemID);
            Assert.Equal(LevelResult.Success, game.Ask<LevelResult>(server => server.LoadNextLevel()));
        }

        Assert.Equal(
            [
                "Level1_1", "Level2_1", "Level2_2", "Level3_1", "Level3_2", "Level3_3", "Level4_1", "Level4_2", "Level4_3",
                "Level5_1", "Level5_2", "Level5_3", "Level5_4", "Level6_1", "Level6_2", "Level6_3", "Level6_1", "Level6_2", "Level6_3",
            ],
            road);
    }

    [Fact]
    public void AFurtherRoundKeepsFloorsAndGoldAndANewBuildingBeginsWith300()
    {
        game.Ask(server => server.LoadNextLevel());
        var stall = game.Floor(SmallWorld.Stall);
        game.Player.Gold = 5000;

        game.Ask(server => server.LoadNextLevel());

        Assert.Equal(stall.InstanceID, game.Floor(SmallWorld.Stall).InstanceID);
        // Still the same floor, now at level 3 with goal 5, though the test bought no upgrade. Of
        // the 6 upgrades in the round one counts half, hence 5.5.
        Assert.Equal((3, 3, 5), (stall.Level, stall.RealLevel, stall.TargetLevel));
        Assert.Equal((5000, 6, 5.5f), (game.Player.Gold, game.Player.LevelState.TotalUpgradeCount, game.Player.LevelState.TotalCompletion));

        game.Ask(server => server.LoadNextLevel());
        Assert.Equal((300, 1), (game.Player.Gold, game.Floor(SmallWorld.Stall).Level));
    }

    [Fact]
    public void ABuildingIsCompleteWhenEveryFloorHasReachedItsGoal()
    {
        game.Player.Gold = 10_000;
        foreach (var floor in game.Inventory.FloorItems.Values)
        {
            // The state is checked before each purchase, so it must not turn to Completed before
            // the last level of the last floor. The gold set above has to suffice, since a refused
            // upgrade would leave the level unchanged and the loop endless.
            while (floor.Level < floor.TargetLevel)
            {
                Assert.Equal(CompletionState.NotCompleted, game.PlayerCopy.LevelState.CompletionState);
                game.Ask(server => server.UpgradeFloorLevel(floor.InstanceID, sync: true));
            }
        }

        Assert.Equal(CompletionState.Completed, game.PlayerCopy.LevelState.CompletionState);
        Assert.Equal(game.PlayerCopy.LevelState.TotalCompletion, game.PlayerCopy.LevelState.Completion);
        Assert.Equal(game.PlayerCopy.LevelState.TotalUpgradeCount, game.PlayerCopy.LevelState.UpgradeCount);
    }

    [Fact]
    public void AGameClosedAfterTheEvacuationOpensInTheNextLevel()
    {
        game.Ask(server => server.SavaZombieDiamond(12));
        Assert.Equal((62, true), (game.Player.Diamond, game.Player.LevelState.Evacuate));

        // The evacuation sets a flag that is kept, and opening the game again acts on it: next
        // level, flag cleared, 300 gold.
        game.Restart();

        Assert.Equal(("Level2_1", false, 300), (game.Player.LevelState.ItemID, game.Player.LevelState.Evacuate, game.Player.Gold));
    }

    /// <summary>Many will close it there.</summary>
    [Fact]
    public void WhoeverClosesTheGameAtTheEndOfTheRoadHasBeenThere()
    {
        // Fifteen loads from the first round lead to the sixteenth, Level6_3. The key is set at
        // the restart after the evacuation, not by the evacuation itself.
        for (var round = 0; round < 15; round++)
        {
            game.Ask(server => server.LoadNextLevel());
        }

        game.Ask(server => server.SavaZombieDiamond(12));
        Assert.False(StoredBool.IsTriggered(Config.RoadDoneKey));
        game.Restart();
        Assert.True(StoredBool.IsTriggered(Config.RoadDoneKey));
    }

    [Fact]
    public void NightFallsAfterNineMinutesAndLastsThree()
    {
        var ranges = new List<TimeRange>();
        // The waits follow one another. After the second, 13.9 minutes have passed and it is still
        // Day, so the nine minutes do not run from the start of the test.
        foreach (var minutes in new[] { 5.0, 8.9, 9, 2.9, 3 })
        {
            game.Wait(minutes: minutes).Ask(server => server.CheckGameTime());
            ranges.Add(game.Player.TimeState.TimeRange);
        }

        Assert.Equal([TimeRange.Day, TimeRange.Day, TimeRange.Night, TimeRange.Night, TimeRange.Day], ranges);
    }

    [Fact]
    public void TheNewMarkerOfALevelGoesWhenItWasSeen()
    {
        // Being in battle leaves the marker standing; being in the main view clears it.
        game.Ask(server => server.CheckLevelNewFlag(LevelState.InBattle));
        Assert.True(game.PlayerCopy.LevelState.NewFlag);
        game.Ask(server => server.CheckLevelNewFlag(LevelState.InMain));
        Assert.False(game.PlayerCopy.LevelState.NewFlag);
    }
}
