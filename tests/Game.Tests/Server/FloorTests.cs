/*
 * Runs the floor rules from purchase to collection against a small world with known prices.
 * Requests go through RulesGame, and the tests then read the floors, the player's balances and the
 * documents that were pushed. Every test gets its own game, which begins with 300 gold and 50
 * diamonds, so the expected sums can be worked out from there. The last test rewrites the
 * inventory into an older form and restarts to see it converted.
 */
using Drossmere.Rules.Data;
using Drossmere.Rules.Server;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Server;

public sealed class FloorTests : IDisposable
{
    private readonly RulesGame game = new();

    /// <summary>
    /// A property and not a field, because the lookup must run again after requests and restarts
    /// that may change the inventory.
    /// </summary>
    private FloorItem Stall => game.Floor(SmallWorld.Stall);

    private FloorItem Beds => game.Floor(SmallWorld.Beds);

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_floor_is_paid_for_level_by_level_up_to_its_goal()
    {
        Assert.Equal(InventoryResult.Success, game.Ask<InventoryResult>(server => server.UpgradeFloorLevel(Stall.InstanceID, sync: true)));
        // 300 - 200 = 100 gold after the step to level 2. The next step costs 300, so it is
        // refused until the gold is set higher.
        Assert.Equal((2, 100), (Stall.Level, game.Player.Gold));
        Assert.Equal([Document.Player, Document.Inventory, Document.State], game.Pushes);
        Assert.Equal(InventoryResult.NotEnoughGold, game.Ask<InventoryResult>(server => server.UpgradeFloorLevel(Stall.InstanceID, sync: true)));
        // The refused request must leave nothing to send; the three documents of the earlier
        // purchase are no longer in the list.
        Assert.Empty(game.Pushes);

        game.Player.Gold = 1000;
        game.Ask(server => server.UpgradeFloorLevel(Stall.InstanceID, sync: true));
        // Level 3 is the goal of the stall, so a further upgrade is refused even though 700 gold
        // are left.
        Assert.Equal(InventoryResult.AlreadyBought, game.Ask<InventoryResult>(server => server.UpgradeFloorLevel(Stall.InstanceID, sync: true)));
        Assert.Equal((3, 700), (Stall.Level, game.Player.Gold));
        Assert.Equal(InventoryResult.InvalidInstanceID, game.Ask<InventoryResult>(server => server.UpgradeFloorLevel(-1, sync: true)));
    }

    [Fact]
    public void A_bare_room_is_built_at_its_base_price_and_counts_on_its_storey()
    {
        // The room goes from bare to level 0 for 50 gold. The purchase also has to reach the
        // storey's counts and the player's LevelState, where building is worth 0.5 of completion.
        game.Ask(server => server.UpgradeFloorLevel(Beds.InstanceID, sync: true));

        var storey = game.Inventory.StageItems[StageItem.KeyOf("House1", 1)];
        Assert.Equal((0, 250), (Beds.Level, game.Player.Gold));
        Assert.Equal((1, 1), (storey.BaseFloorCount, storey.TotalBaseFloorCount));
        Assert.Equal((1, 1, 0.5f), (game.Player.LevelState.FloorCount, game.Player.LevelState.UpgradeCount, game.Player.LevelState.Completion));
    }

    [Fact]
    public void Levels_paid_for_in_advance_all_cost_the_same_and_bring_their_rewards_when_the_work_is_done()
    {
        game.Player.Gold = 1000;
        game.Ask(server => server.UpgradeFloorLevel(Beds.InstanceID, sync: true));
        // These two requests pay in advance: 100 each, since the price follows Level, which stays
        // at 0, and not RealLevel, which rises to 2. No diamonds are paid yet.
        game.Ask(server => server.UpgradeFloorLevel(Beds.InstanceID, sync: false));
        game.Ask(server => server.UpgradeFloorLevel(Beds.InstanceID, sync: false));
        Assert.Equal((0, 2, 750, 50), (Beds.Level, Beds.RealLevel, game.Player.Gold, game.Player.Diamond));

        // The boost is switched on after the levels were paid for and still counts, because the
        // rewards are worked out at the sync. Gold goes from 750 to 950.
        game.Player.AdbuffState.DoubleIncomeDate = RuleBook.Now.AddMinutes(1);
        game.Ask(server => server.SyncFloorLevel(Beds.InstanceID));
        Assert.Equal((2, 950, 52), (Beds.Level, game.Player.Gold, game.Player.Diamond));
        Assert.Equal((3, 2.5f), (game.Player.LevelState.UpgradeCount, game.Player.LevelState.Completion));
    }

    [Fact]
    public void A_floor_can_be_collected_after_its_cool_down()
    {
        // A successful check is not repeatable: it marks the floor, and the second one answers
        // AlreadyBought. The unbuilt beds cannot be collected.
        Assert.Equal(InventoryResult.Success, game.Ask<InventoryResult>(server => server.CheckFloorCollect(Stall.InstanceID)));
        Assert.Equal(InventoryResult.AlreadyBought, game.Ask<InventoryResult>(server => server.CheckFloorCollect(Stall.InstanceID)));
        Assert.Equal(InventoryResult.Fail, game.Ask<InventoryResult>(server => server.CheckFloorCollect(Beds.InstanceID)));

        // Collecting sends no reply, so its effect is read from the gold, 300 + 10, and from the
        // state of the floor.
        Assert.Empty(game.Ask(server => server.CollectFloor(Stall.InstanceID)));
        Assert.Equal((310, CollectState.CoolDown), (game.Player.Gold, Stall.CollectState));
        game.Wait(seconds: 40);
        Assert.Equal(InventoryResult.Fail, game.Ask<InventoryResult>(server => server.CheckFloorCollect(Stall.InstanceID)));
        // Shortens the cool-down that is already running, so the 40 seconds waited so far become
        // enough.
        game.Player.AdbuffState.CutTimeCostDate = RuleBook.Now.AddMinutes(1);
        Assert.Equal(InventoryResult.Success, game.Ask<InventoryResult>(server => server.CheckFloorCollect(Stall.InstanceID)));
    }

    [Theory]
    [InlineData(-1, false, 10)]
    [InlineData(2, false, 12)]
    [InlineData(2, true, 24)]
    public void Beds_and_the_boost_raise_what_a_collection_pays(int beds, bool doubled, long paid)
    {
        Beds.Level = beds;
        // An end date one minute in the past stands for no boost. With it in the future, 10 + 2
        // for the beds becomes 24.
        game.Player.AdbuffState.DoubleIncomeDate = RuleBook.Now.AddMinutes(doubled ? 1 : -1);

        game.Ask(server => server.CollectFloor(Stall.InstanceID));

        Assert.Equal(300 + paid, game.Player.Gold);
    }

    [Fact]
    public void Floors_and_storeys_of_the_first_saves_are_given_their_building()
    {
        foreach (var floor in game.Inventory.FloorItems.Values)
        {
            (floor.BuildingName, floor.Type) = ("", FloorBuildingType.None);
        }

        // Leaves one storey under the old key "1" without a building name. After the restart it
        // must be found as "House1_1", and the floors must have the same keys in the inventory and
        // its copy.
        game.Inventory.StageItems.Clear();
        game.Inventory.StageItems["1"] = new StageItem { BaseFloorCount = 1 };

        game.Restart();

        Assert.All(game.Inventory.FloorItems.Values, floor => Assert.Equal(("House1", FloorBuildingType.MainBuilding), (floor.BuildingName, floor.Type)));
        Assert.Equal(("House1", 1), (game.Inventory.StageItems["House1_1"].BuildingName, game.Inventory.StageItems["House1_1"].StageNum));
        Assert.Equal(game.Inventory.FloorItems.Keys.Order(), game.InventoryCopy.FloorItems.Keys.Order());
    }
}
