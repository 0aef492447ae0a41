/*
 * Times the way of a large inventory to the client and towards the disk. FullInventory builds the
 * document, and Push turns it into a message and reads that into a copy, as a client would. The
 * first measurement starts each run with a new pair; the second goes on with the pair the first
 * left behind, so their order matters. The last two deal with marking the database's inventory for
 * saving and with the snapshot.
 */
using Drossmere.Rules.Data;

namespace Drossmere.Benchmarks;

/// <summary>The documents of a player who has built everything: how they reach the client and the disk.</summary>
internal static class Documents
{
    private const int Floors = 200;
    private const int Pieces = 100;

    public static void Run()
    {
        var inventory = FullInventory();
        var copy = new InventoryMessage();
        // The lambdas share the variables, not their values: replacing both before each run makes
        // the next push a whole one again.
        Benchmark.Measure($"Push an inventory of {Floors} floors and {Pieces} pieces of equipment, whole", 1000, () => Push(inventory, copy), () =>
        {
            inventory = FullInventory();
            copy = new InventoryMessage();
        });

        var level = 0;
        Benchmark.Measure("Push it again after one floor has risen", 20, () =>
        {
            // The level differs in each run, so there is always a change to push. Floor 100 exists
            // because the ids go from 0 to 199.
            inventory.FloorItems[100].Level = ++level;
            Push(inventory, copy);
        });

        var database = DatabaseService.Instance;
        foreach (var (id, floor) in inventory.FloorItems)
        {
            database.Inventory.FloorItems.Add(id, floor);
        }

        Benchmark.Measure("Mark it for saving", 5, () => database.Update(database.Inventory), () => Thread.Sleep(1));
        Benchmark.Measure("Wait, at worst, while the writer takes its copy", 200, () => inventory.Snapshot());
    }

    private static void Push(Inventory inventory, InventoryMessage copy) => copy.Deserialize(inventory.GetMessageBuffer());

    private static Inventory FullInventory()
    {
        var inventory = new Inventory();
        for (var id = 0; id < Floors; id++)
        {
            // Ten floors lie side by side: id 123 gets position (3, 12, 0).
            inventory.FloorItems.Add(id, new FloorItem
            {
                InstanceID = id,
                ItemID = $"Floor_6_{id}",
                Pos = new(id % 10, id / 10, 0),
                TargetLevel = 30,
                Level = 25,
                RealLevel = 25,
                LastCollectTime = DateTime.UtcNow,
                CollectState = CollectState.CoolDown,
                BuildingName = "Building_6",
                Type = FloorBuildingType.MainBuilding,
            });
        }

        for (var id = 0; id < Pieces; id++)
        {
            inventory.EquipmentItems.Add(id, new EquipmentItem { InstanceID = id, ItemID = $"Helmet_{id % 9}", Level = 12, Owner = $"Character{id % 8}" });
        }

        return inventory;
    }
}
