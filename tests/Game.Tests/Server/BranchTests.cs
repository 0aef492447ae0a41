/*
 * Checks the branch, a side trip with its own gold, rooms, time limit and reward. Enter sends the
 * player there, Finish builds everything, and CheckLevelBranchState settles the trip or moves it
 * on once time has passed. ClaimLevelBranchReward then pays, and ChangeLevelState with InMain
 * leads back. Some tests use game.Update to bring in changed rooms or goals during a round.
 */
using Drossmere.Core;
using Drossmere.Rules.Data;
using Drossmere.Rules.Server;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Server;

/// <summary>The side trip: ten minutes of play, an hour of rest.</summary>
public sealed class BranchTests : IDisposable
{
    /// <summary>
    /// Level 3, round 1 is the round whose rooms the tests change under the name Level3_1.
    /// </summary>
    private readonly RulesGame game = new(world => (world.Player.LevelState.Level, world.Player.LevelState.Round) = (3, 1));

    /// <summary>
    /// Read from the player anew each time, so it stays right after a restart has loaded the
    /// documents again.
    /// </summary>
    private LevelBranchMessage Branch => game.Player.LevelBranchState;

    public void Dispose() => game.Dispose();

    [Fact]
    public void GoldBelongsToTheHouseInWhichItWasEarned()
    {
        Assert.Equal(InventoryResult.Success, Enter());
        game.Ask(server => server.SaveZombieMoney(70));
        game.Ask(server => server.CollectFloor(game.Floor(SmallWorld.Stall, FloorBuildingType.BranchBuilding).InstanceID));
        // The 70 earned and the 10 collected both go to the branch, while the main purse keeps its
        // 300.
        Assert.Equal((300, 80), (game.Player.Gold, Branch.BranchGold));

        // Entering again is refused and must not reset the branch's gold.
        Assert.Equal(InventoryResult.AlreadyBought, Enter());
        game.Ask(server => server.ChangeLevelState(LevelState.InMain));
        game.Ask(server => server.SaveZombieMoney(70));
        Assert.Equal((370, 80), (game.Player.Gold, Branch.BranchGold));

        game.Ask(server => server.ChangeLevelState(LevelState.InBattle));
        // In a battle neither purse takes the gold, and the check below shows that not even a
        // price of 0 can be paid there.
        game.Ask(server => server.SaveZombieMoney(70));
        Assert.Equal((370, 80), (game.Player.Gold, Branch.BranchGold));
        Assert.False(game.Rules.Currencies.CanAfford(CurrencyType.Gold, 0));
    }

    [Fact]
    public void NobodyCollectsOrBuildsWhereThePlayerIsNot()
    {
        var stall = game.Floor(SmallWorld.Stall);
        game.Player.Gold = 10_000;
        game.Ask(server => server.UpgradeFloorLevel(stall.InstanceID, sync: true));
        // The room is made ready to collect by hand, so a refusal can only come from where the
        // player is.
        stall.CollectState = CollectState.CanCollect;
        var gold = game.Player.Gold;
        Enter();
        // The branch gets gold of its own, so the upgrade is not refused for an empty purse.
        Branch.BranchGold = 1000;
        game.Ask(server => server.CollectFloor(stall.InstanceID));
        Assert.Equal(InventoryResult.Fail, game.Ask<InventoryResult>(server => server.UpgradeFloorLevel(stall.InstanceID, sync: true)));
        Assert.Equal((gold, 1000, CollectState.CanCollect), (game.Player.Gold, Branch.BranchGold, stall.CollectState));
    }

    /// <summary>Three rooms are under way: one stays, one with gold in it gives its place to another, and one has less to reach; a fourth is new.</summary>
    [Fact]
    public void ANewVersionTakesNothingFromWhoIsInTheMiddleOfARoundAndATrip()
    {
        game.Update(static world =>
        {
            // The last two numbers are the level a room starts at and the level it has to reach.
            world.Place("Level3_1", SmallWorld.Stall, 5, 1, 3);
            world.Place("Level3_1", SmallWorld.Stall, 6, 1, 4);
        });
        game.Player.Gold = 10_000;
        game.Ask(server => server.ChangeLevelState(LevelState.InBranch));
        game.Ask(server => server.SaveZombieMoney(70));
        game.Ask(server => server.CollectFloor(game.Floor(SmallWorld.Stall, FloorBuildingType.BranchBuilding).InstanceID));
        game.Ask(server => server.ChangeLevelState(LevelState.InMain));
        foreach (var x in new[] { 0, 5, 6 })
        {
            game.Ask(server => server.UpgradeFloorLevel(At(x).InstanceID, sync: true));
            // With sync false the step is paid and RealLevel rises, but Level waits for
            // SyncFloorLevel: the rooms now stand at level 2 and real level 3.
            game.Ask(server => server.UpgradeFloorLevel(At(x).InstanceID, sync: false));
        }

        // This puts gold into the room at 5 that nobody has collected when the room is replaced.
        game.Ask(server => server.CheckFloorCollect(At(5).InstanceID));
        // Room and trip are kept as text, because the update changes or replaces the objects
        // themselves.
        var (kept, trip, gold) = (At(0).ToJson(), Trip(), game.Player.Gold);
        game.Update(static world =>
        {
            world.Place("Level3_1", SmallWorld.Gun, 5, -1, 1);
            world.Place("Level3_1", SmallWorld.Stall, 6, 1, 2);
            world.Place("Level3_1", SmallWorld.Beds, 7, -1, 1);
            world.Place("Lighthouse", SmallWorld.Gun, 3, -1, 1);
        });

        Assert.Equal((kept, trip), (At(0).ToJson(), Trip()));
        // The room at 5 gives back its two steps, 200 and 300, and the 20 gold lying in it. The
        // room at 6 falls from real level 3 to 2 and gives back the 300 of its last step.
        Assert.Equal(gold + 200 + 300 + 20 + 300, game.Player.Gold);
        Assert.Equal((SmallWorld.Gun, -1, 2, SmallWorld.Beds, -1), (At(5).ItemID, At(5).Level, At(6).RealLevel, At(7).ItemID, At(7).Level));
        game.Restart();
        // Starting again must not pay the same amounts a second time.
        Assert.Equal(gold + 200 + 300 + 20 + 300, game.Player.Gold);

        // The room that was kept can still finish the step that was under way before the update.
        game.Ask(server => server.SyncFloorLevel(At(0).InstanceID));
        Assert.Equal(3, At(0).Level);
        Build(FloorBuildingType.MainBuilding);
        var state = game.Player.LevelState;
        Assert.Equal((CompletionState.Completed, state.TotalCompletion, state.TotalUpgradeCount), (state.CompletionState, state.Completion, state.UpgradeCount));

        // Looks the room up on each call, since an update may put another object in its place. The
        // type is checked too, because rooms elsewhere may stand at the same x.
        FloorItem At(int x) => game.Inventory.FloorItems.Values.Single(floor => floor.Type == FloorBuildingType.MainBuilding && floor.Pos.x == x);

        string Trip() => game.Player.LevelBranchState.ToJson() + game.Inventory.FloorItems.Values.Where(static floor => floor.Type != FloorBuildingType.MainBuilding).ToJson();
    }

    [Fact]
    public void ANewVersionsRoomsAreThereWhenThePlayerSetsOut()
    {
        game.Update(static world => world.Place("Boathouse", SmallWorld.Gun, 12, -1, 1));
        // A level of -1 marks a room that is there but not built yet.
        Assert.Equal(-1, game.Floor(SmallWorld.Gun, FloorBuildingType.OtherBuilding).Level);
    }

    [Fact]
    public void FinishedInTimeItPaysOnceThenRestsAndIsPutUpAnew()
    {
        Enter();
        Finish();
        // Building the last room does not end the trip by itself; this check settles it and starts
        // the rest.
        game.Ask(server => server.CheckLevelBranchState());
        Assert.Equal((LevelBranchState.CoolDown, BranchSettlement.Success), (Branch.State, Branch.Settlement));

        game.Ask(server => server.ClaimLevelBranchReward());
        game.Ask(server => server.ClaimLevelBranchReward());
        // The reward is 15 on top of 50, and the second claim adds neither diamonds nor another
        // completed trip.
        Assert.Equal((65, 1), (game.Player.Diamond, game.Player.LevelState.BranchCompleteCount));

        game.Ask(server => server.ChangeLevelState(LevelState.InMain));
        game.Wait(minutes: 59);
        Assert.Equal(InventoryResult.NotEnoughRuble, Enter());

        // Two more minutes make 61, past the hour of rest, and the check then puts the rooms up
        // unbuilt and empties the purse.
        game.Wait(minutes: 2).Ask(server => server.CheckLevelBranchState());
        Assert.Equal((LevelBranchState.Ready, 0), (Branch.State, Branch.BranchGold));
        Assert.Equal(-1, game.Floor(SmallWorld.Beds, FloorBuildingType.BranchBuilding).Level);
        Assert.Equal(InventoryResult.Success, Enter());
    }

    [Fact]
    public void ARewardThatWasWonWaitsHoweverOftenTheGameIsStarted()
    {
        Enter();
        Finish();
        game.Ask(server => server.CheckLevelBranchState());
        game.Restart().Restart().Restart();
        game.Ask(server => server.ClaimLevelBranchReward());
        Assert.Equal(65, game.Player.Diamond);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ARewardThatNobodyFetchesIsPaidBeforeTheNextRun(bool closesTheGame)
    {
        Enter();
        Finish();
        game.Ask(server => server.CheckLevelBranchState());
        if (closesTheGame)
        {
            // Five hours are well past the rest, and the second start comes when the trip could
            // already be put up anew.
            game.Restart(hours: 5).Restart(hours: 5);
        }
        else
        {
            game.Ask(server => server.ChangeLevelState(LevelState.InMain));
            game.Wait(hours: 5).Ask(server => server.CheckLevelBranchState());
        }

        // Whether or not the reward has been paid by then, this claim must leave exactly one
        // payment of 15.
        game.Ask(server => server.ClaimLevelBranchReward());
        Assert.Equal(65, game.Player.Diamond);
    }

    [Fact]
    public void NewGoalsInTheMiddleOfARoundTakeNothingAway()
    {
        var stall = game.Floor(SmallWorld.Stall).InstanceID;
        game.Player.Gold = 10_000;
        game.Ask(server => server.UpgradeFloorLevel(stall, sync: true));
        game.Ask(server => server.UpgradeFloorLevel(stall, sync: false));
        Enter();
        Finish();
        game.Ask(server => server.CheckLevelBranchState());
        var purse = Branch.BranchGold;

        // Recording starts just before the update, so an error logged while the old round is
        // fitted to the new goal is caught.
        var log = Log.Record();
        UpdateGoal(5);

        var floor = game.Inventory.FloorItems[stall];
        // The step under way survives: Level is still 2 and RealLevel 3, with just the goal raised
        // to 5.
        Assert.Equal((2, 3, 5), (floor.Level, floor.RealLevel, floor.TargetLevel));
        Assert.Equal((BranchSettlement.Success, purse), (Branch.Settlement, Branch.BranchGold));
        // The waiting step is finished first, because Build goes by Level.
        game.Ask(server => server.SyncFloorLevel(stall));
        Build(FloorBuildingType.MainBuilding);
        var round = game.PlayerCopy.LevelState;
        Assert.Equal((CompletionState.Completed, round.TotalCompletion, round.TotalUpgradeCount), (round.CompletionState, round.Completion, round.UpgradeCount));
        Assert.DoesNotContain(log, static entry => entry.Level == LogLevel.Error);
    }

    /// <summary>Nobody is left with a room higher than any table tells of, nor with nothing to do in a round that goes on.</summary>
    [Fact]
    public void RoomsEndAtALowerGoalAndTheRoundMayEndWithThem()
    {
        var stall = game.Floor(SmallWorld.Stall);
        game.Player.Gold = 10_000;
        Build(FloorBuildingType.MainBuilding);
        (stall.Level, stall.RealLevel, game.Player.LevelState.CompletionState) = (2, 2, CompletionState.NotCompleted);
        // The levels were set by hand, so they have to be saved before the update closes the game
        // and loads the documents.
        game.Rules.SaveAndSync(Document.Inventory, Document.Player);
        UpdateGoal(1);

        // Fetched again, since the variable still holds the room from before the update.
        stall = game.Inventory.FloorItems[stall.InstanceID];
        Assert.Equal((1, 1, 1), (stall.Level, stall.RealLevel, stall.TargetLevel));
        // The lowered goal leaves nothing to build, so the update itself has to complete the
        // round.
        Assert.Equal(CompletionState.Completed, game.Player.LevelState.CompletionState);
    }

    [Fact]
    public void OutOfTimeItPaysNothing()
    {
        Enter();
        // Nine minutes lie within the ten of play; two more end it.
        game.Wait(minutes: 9).Ask(server => server.CheckLevelBranchState());
        Assert.Equal(LevelBranchState.Playing, Branch.State);

        game.Wait(minutes: 2).Ask(server => server.CheckLevelBranchState());
        game.Ask(server => server.ClaimLevelBranchReward());

        Assert.Equal((BranchSettlement.Fail, 50), (Branch.Settlement, game.Player.Diamond));
    }

    /// <summary>Somebody may leave the game open overnight.</summary>
    [Fact]
    public void ItIsNotPutUpAnewBeforeThePlayerHasLeft()
    {
        Enter();
        var room = game.Floor(SmallWorld.Beds, FloorBuildingType.BranchBuilding).InstanceID;
        game.Wait(minutes: 11).Ask(server => server.CheckLevelBranchState());
        // The hour of rest is long over, yet room and result stay, because the player is still in
        // the branch.
        game.Wait(hours: 9).Ask(server => server.CheckLevelBranchState());
        Assert.Equal((true, BranchSettlement.Fail), (game.Inventory.FloorItems.ContainsKey(room), Branch.Settlement));
        game.Ask(server => server.ChangeLevelState(LevelState.InMain));
        game.Ask(server => server.CheckLevelBranchState());
        // The old room's ID is gone, so rooms put up anew get new IDs, and an ID kept from an
        // earlier trip cannot be used.
        Assert.Equal((false, LevelBranchState.Ready), (game.Inventory.FloorItems.ContainsKey(room), Branch.State));
    }

    /// <summary>
    /// Play takes 10 minutes and rest 60. After 5 the trip still runs, even with everything built;
    /// after 30 it rests with its result; after 90, past the 70 in all, nothing is left of it.
    /// </summary>
    [Theory]
    [InlineData(5, true, LevelBranchState.Playing, BranchSettlement.None)]
    [InlineData(30, true, LevelBranchState.CoolDown, BranchSettlement.Success)]
    [InlineData(30, false, LevelBranchState.CoolDown, BranchSettlement.Fail)]
    [InlineData(90, true, LevelBranchState.None, BranchSettlement.None)]
    public void ItGoesOnWhileTheGameIsClosed(int minutes, bool finished, LevelBranchState state, BranchSettlement settlement)
    {
        Enter();
        if (finished)
        {
            Finish();
        }

        game.Restart(minutes: minutes);

        // Wherever the player was when the game closed, the start leads back to the main house.
        Assert.Equal((state, settlement, LevelState.InMain), (Branch.State, Branch.Settlement, game.Player.LevelState.State));
    }

    [Fact]
    public void ItsOtherBuildingsCountForThemselves()
    {
        Enter();
        Branch.BranchGold = 1000;
        game.Ask(server => server.UpgradeFloorLevel(game.Floor(SmallWorld.Beds, FloorBuildingType.OtherBuilding).InstanceID, sync: true));

        var boathouse = game.StateCopy.BuildingStates["Boathouse"];
        Assert.Equal((1f, 1f, CompletionState.Completed), (boathouse.Completion, boathouse.TotalCompletion, boathouse.CompletionState));
        // The other building fills RewardCompletion, but the branch's own completion stays at 0.
        Assert.Equal((1f, 0f, CompletionState.NotCompleted), (Branch.RewardCompletion, Branch.Completion, Branch.CompletionState));
    }

    private InventoryResult Enter() => game.Ask<InventoryResult>(server => server.ChangeLevelState(LevelState.InBranch));

    /// <summary>
    /// Call it after Enter: rooms of the branch cannot be built from the main house, and the gold
    /// set here is the branch's.
    /// </summary>
    private void Finish()
    {
        Branch.BranchGold = 10_000;
        Build(FloorBuildingType.BranchBuilding, FloorBuildingType.OtherBuilding);
    }

    /// <summary>An update comes while the game is closed.</summary>
    private void UpdateGoal(int level) => game.Update(world => world.Place("Level3_1", SmallWorld.Stall, 0, 1, level));

    /// <summary>
    /// Raises each room of the given types to its goal, one paid step at a time. The player must be
    /// in the right place with enough gold, since a refused step leaves Level as it is and the loop
    /// would not end.
    /// </summary>
    private void Build(params FloorBuildingType[] types)
    {
        foreach (var floor in game.Inventory.FloorItems.Values.Where(floor => types.Contains(floor.Type)))
        {
            while (floor.Level < floor.TargetLevel)
            {
                game.Ask(server => server.UpgradeFloorLevel(floor.InstanceID, sync: true));
            }
        }
    }
}
