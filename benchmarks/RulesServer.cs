/*
 * Times requests to the local rules server for a player who is far along and owns much. Run writes
 * the data, starts app and server, brings the player to the last round, and then measures
 * beginning the game, collecting and improving. Start and Stop replace the app and server held in
 * the static fields, and Ask sends a request and lets the server work it off.
 */
using Drossmere.Content;
using Drossmere.Rules.Data;
using Drossmere.Rules.Server;
using Drossmere.Rules.Service;

namespace Drossmere.Benchmarks;

/// <summary>The rules for a player at the end of the road, with everything that can be owned.</summary>
internal static class RulesServer
{
    private const int LastRound = 15;
    private const int Pieces = 100;

    private static App? app;
    /// <summary>
    /// Set by Start, which must have run before Ask is called.
    /// </summary>
    private static LocalServer server = null!;

    public static void Run()
    {
        var folder = Directory.CreateTempSubdirectory("drossmere");
        DataPackage.Write(folder.FullName);
        Start(folder.FullName);
        LocalServerService.Instance.BeginGame();
        Ask(static requests =>
        {
            for (var round = 0; round < LastRound; round++)
            {
                requests.LoadNextLevel();
            }

            requests.GetEquipment(new RequestEquipment { getList = [.. Enumerable.Repeat(Config.Tutorial_Equipment, Pieces)] });
        });
        // Each run gets a new app and server on the same folder; starting them is not counted.
        Benchmark.Measure("Begin the game of a player at the end of the road", 50_000, () => LocalServerService.Instance.BeginGame(), () => Start(folder.FullName));

        // Looked up after the last restart. First throws if no room is above level 5.
        var room = DatabaseService.Instance.Inventory.FloorItems.Values.First(static floor => floor.Level > 5).InstanceID;
        Benchmark.Measure("Collect a room's gold, with the pushes that follow", 100, () => Ask(requests => requests.CollectFloor(room)));
        Benchmark.Measure("Improve a room, with the pushes that follow", 100, () => Ask(requests => requests.UpgradeFloorLevel(room, sync: true)), () =>
        {
            // Puts the room back to level 5 and refills the gold, so that each run pays for the
            // same step.
            var floor = DatabaseService.Instance.Inventory.FloorItems[room];
            (floor.Level, floor.RealLevel, DatabaseService.Instance.Player.Gold) = (5, 5, 1_000_000_000);
        });
        Stop();
        folder.Delete(recursive: true);
    }

    private static void Ask(Action<IServerService> request)
    {
        request(ClientService.Instance.ServerService!);
        // Done here so that what the request sets off falls into the measured time.
        server.Update();
    }

    private static void Start(string folder)
    {
        Stop();
        app = new App(new AppFolders(folder, ""));
        var client = ClientService.Instance;
        var (player, inventory, state) = (new PlayerMessage(), new InventoryMessage(), new StateMessage());
        // The listeners are in place before the server starts. They read each push into a message,
        // so the client's share of the work is measured too.
        client.PushPlayerDataEvent += player.Deserialize;
        client.PushInventoryDataEvent += inventory.Deserialize;
        client.PushStateDataEvent += state.Deserialize;
        server = new LocalServer();
        server.Init();
    }

    private static void Stop()
    {
        // At the very first start there is nothing to stop. Later the server is shut down while
        // its app still exists.
        if (app != null)
        {
            server.Shutdown();
            app.Dispose();
        }
    }
}
