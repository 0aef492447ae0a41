/*
 * Checks how floors are bought, counted and collected, and how old saves are brought up to date.
 * Each test sends requests through RulesGame and compares the results, the balances and the pushed
 * documents with worked numbers. The player starts with 300 gold and 50 diamonds, the stall at
 * level 1 and the beds as a bare room. Some tests set gold, levels or boost dates directly to
 * reach a case without playing up to it.
 */
using Drossmere.Rules.Data;
using Drossmere.Rules.Server;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Server;

public sealed class FloorRuleTests : IDisposable
{
    private readonly RulesGame game = new();

    /// <summary>
    /// Looked up anew at each use, so an assertion after a request or restart reads the floor as
    /// the inventory holds it then.
    /// </summary>
    private FloorItem Stall => game.Floor(SmallWorld.Stall);

    private FloorItem Beds => game.Floor(SmallWorld.Beds);

    public void Dispose() => game.Dispose();

    [Fact]
    public void AFloorIsPaidForLevelByLevelUpToItsGoal()
    {
        // Level 2 costs 200 of the 300 gold. The 100 left are too little for level 3, which costs
        // 300.
        Assert.Equal(InventoryResult.Success, game.Ask<InventoryResult>(server => server.UpgradeFloorLevel(Stall.InstanceID, sync: true)));
        Assert.Equal((2, 100), (Stall.Level, game.Player.Gold));
        Assert.Equal([Document.Player, Document.Inventory, Document.State], game.Pushes);
        Assert.Equal(InventoryResult.NotEnoughGold, game.Ask<InventoryResult>(server => server.UpgradeFloorLevel(Stall.InstanceID, sync: true)));
        // Pushes holds what the last request sent, so an empty list shows that a refused upgrade
        // sent no document.
        Assert.Empty(game.Pushes);

        game.Player.Gold = 1000;
        game.Ask(server => server.UpgradeFloorLevel(Stall.InstanceID, sync: true));
        Assert.Equal(InventoryResult.AlreadyBought, game.Ask<InventoryResult>(server => server.UpgradeFloorLevel(Stall.InstanceID, sync: true)));
        Assert.Equal((3, 700), (Stall.Level, game.Player.Gold));
        Assert.Equal(InventoryResult.InvalidInstanceID, game.Ask<InventoryResult>(server => server.UpgradeFloorLevel(-1, sync: true)));
    }

    [Fact]
    public void ABareRoomIsBuiltAtItsBasePriceAndCountsOnItsStorey()
    {
        // A bare room stands below level 0. Building it costs 50 and brings it to level 0, which
        // counts as one upgrade but as half a point of completion.
        game.Ask(server => server.UpgradeFloorLevel(Beds.InstanceID, sync: true));

        var storey = game.Inventory.StageItems[StageItem.KeyOf("House1", 1)];
        Assert.Equal((0, 250), (Beds.Level, game.Player.Gold));
        Assert.Equal((1, 1), (storey.BaseFloorCount, storey.TotalBaseFloorCount));
        Assert.Equal((1, 1, 0.5f), (game.Player.LevelState.FloorCount, game.Player.LevelState.UpgradeCount, game.Player.LevelState.Completion));
    }

    [Fact]
    public void LevelsPaidForInAdvanceAllCostTheSameAndBringTheirRewardsWhenTheWorkIsDone()
    {
        game.Player.Gold = 1000;
        game.Ask(server => server.UpgradeFloorLevel(Beds.InstanceID, sync: true));
        // Without sync a level is paid at once but raises RealLevel alone. Level stays at 0, so
        // both levels cost 100: 1000 - 50 - 100 - 100 = 750.
        game.Ask(server => server.UpgradeFloorLevel(Beds.InstanceID, sync: false));
        game.Ask(server => server.UpgradeFloorLevel(Beds.InstanceID, sync: false));
        Assert.Equal((0, 2, 750, 50), (Beds.Level, Beds.RealLevel, game.Player.Gold, game.Player.Diamond));

        game.Player.AdbuffState.DoubleIncomeDate = RuleBook.Now.AddMinutes(1);
        // Level now catches up with RealLevel and both levels pay out together, 200 gold and 2
        // diamonds with the boost running. Completion becomes 0.5 + 1 + 1 = 2.5.
        game.Ask(server => server.SyncFloorLevel(Beds.InstanceID));
        Assert.Equal((2, 950, 52), (Beds.Level, game.Player.Gold, game.Player.Diamond));
        Assert.Equal((3, 2.5f), (game.Player.LevelState.UpgradeCount, game.Player.LevelState.Completion));
    }

    [Fact]
    public void AFloorCanBeCollectedAfterItsCoolDown()
    {
        // The first check changes the floor's state, so the same question gets another answer the
        // second time. Beds fail because the room is not built.
        Assert.Equal(InventoryResult.Success, game.Ask<InventoryResult>(server => server.CheckFloorCollect(Stall.InstanceID)));
        Assert.Equal(InventoryResult.AlreadyBought, game.Ask<InventoryResult>(server => server.CheckFloorCollect(Stall.InstanceID)));
        Assert.Equal(InventoryResult.Fail, game.Ask<InventoryResult>(server => server.CheckFloorCollect(Beds.InstanceID)));

        Assert.Empty(game.Ask(server => server.CollectFloor(Stall.InstanceID)));
        Assert.Equal((310, CollectState.CoolDown), (game.Player.Gold, Stall.CollectState));
        game.Wait(seconds: 40);
        Assert.Equal(InventoryResult.Fail, game.Ask<InventoryResult>(server => server.CheckFloorCollect(Stall.InstanceID)));
        // Forty seconds are too few for the normal cool-down but enough once this boost runs,
        // without any further waiting.
        game.Player.AdbuffState.CutTimeCostDate = RuleBook.Now.AddMinutes(1);
        Assert.Equal(InventoryResult.Success, game.Ask<InventoryResult>(server => server.CheckFloorCollect(Stall.InstanceID)));
    }

    [Theory]
    [InlineData(-1, false, 10)]
    [InlineData(2, false, 12)]
    [InlineData(2, true, 24)]
    [InlineData(7, false, 17)]
    public void BedsAndTheBoostRaiseWhatACollectionPays(int beds, bool doubled, long paid)
    {
        // The stall pays 10, plus 1 for each level of the beds: 2 gives 12 and 7 gives 17. A bare
        // room at -1 takes nothing off, and the boost doubles the sum, 12 to 24.
        Beds.Level = beds;
        game.Player.AdbuffState.DoubleIncomeDate = RuleBook.Now.AddMinutes(doubled ? 1 : -1);

        game.Ask(server => server.CollectFloor(Stall.InstanceID));

        Assert.Equal(300 + paid, game.Player.Gold);
    }

    [Fact]
    public void FloorsAndStoreysOfTheFirstSavesAreGivenTheirBuilding()
    {
        foreach (var floor in game.Inventory.FloorItems.Values)
        {
            (floor.BuildingName, floor.Type) = ("", FloorBuildingType.None);
        }

        // The old form of a storey has the bare number as its key and names no building. The
        // restart has to move it to "House1_1" and fill in both fields.
        game.Inventory.StageItems.Clear();
        game.Inventory.StageItems["1"] = new StageItem { BaseFloorCount = 1 };

        game.Restart();

        Assert.All(game.Inventory.FloorItems.Values, floor => Assert.Equal(("House1", FloorBuildingType.MainBuilding), (floor.BuildingName, floor.Type)));
        Assert.Equal(("House1", 1), (game.Inventory.StageItems["House1_1"].BuildingName, game.Inventory.StageItems["House1_1"].StageNum));
        Assert.Equal(game.Inventory.FloorItems.Keys.Order(), game.InventoryCopy.FloorItems.Keys.Order());
    }
}
