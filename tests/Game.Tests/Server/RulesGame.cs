using System.Runtime.CompilerServices;
using Drossmere.Content;
using Drossmere.Core;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Server;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Server;

/// <summary>What the server answered, by the name of the event and what it carried.</summary>
internal sealed record Reply(string Event, object?[] Values)
{
    public T Get<T>() => Values.OfType<T>().First();

    public override string ToString() => $"{Event}({string.Join(", ", Values)})";
}

/// <summary>
/// Plays the rules alone, without scenes or screens: requests go in through the queue that the client uses, replies are
/// caught, the pushes are followed by a client's copies, the clock is turned by hand and the dice fall alike every time.
/// </summary>
internal sealed class RulesGame : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("drossmere").FullName;
    private readonly List<Reply> replies = [];
    private readonly Random dice = Luck.Dice();
    private readonly SmallWorld world = new();
    private LocalServer server = null!;

    /// <summary>A new player in a small world, which <paramref name="adapt"/> may change before the game starts.</summary>
    public RulesGame(Action<SmallWorld>? adapt = null)
    {
        adapt?.Invoke(world);
        world.Install(folder);
        Start(FirstDay);
    }

    private RulesGame(bool _)
    {
        DataPackage.Write(folder);
        Start(FirstDay);
    }

    private static DateTime FirstDay => new(2030, 5, 1, 12, 0, 0);

    /// <summary>A new player in the world that the game comes with.</summary>
    public static RulesGame InDrossmere() => new(true);

    /// <summary>After each request, with the words in which it was made.</summary>
    public event Action<string>? Asked;

    public App App { get; private set; } = null!;

    public RuleBook Rules => LocalServerService.Instance.Rules;

    public Player Player => Rules.Player;

    public Inventory Inventory => Rules.Inventory;

    public State State => Rules.State;

    public GameDataSet Tables => Rules.Tables;

    /// <summary>The client's copies of the documents.</summary>
    public PlayerMessage PlayerCopy { get; private set; } = null!;

    public InventoryMessage InventoryCopy { get; private set; } = null!;

    public StateMessage StateCopy { get; private set; } = null!;

    /// <summary>The documents pushed since the last request was sent.</summary>
    public List<Document> Pushes { get; } = [];

    /// <summary>The first floor of a kind, in the main building or in another one.</summary>
    public FloorItem Floor(string itemID, FloorBuildingType type = FloorBuildingType.MainBuilding) =>
        Inventory.FloorItems.Values.First(floor => floor.ItemID == itemID && floor.Type == type);

    /// <summary>Sends a request, lets the server run once and returns its answers.</summary>
    public IReadOnlyList<Reply> Ask(Action<IServerService> request, [CallerArgumentExpression(nameof(request))] string what = "")
    {
        var caught = Catch(_ =>
        {
            request(ClientService.Instance.ServerService!);
            server.Update();
        });
        Asked?.Invoke(what);
        return caught;
    }

    /// <summary>Does something that no request leads to, and returns what the server told the client meanwhile.</summary>
    public IReadOnlyList<Reply> Catch(Action<RuleBook> work)
    {
        Pushes.Clear();
        replies.Clear();
        work(Rules);
        return [.. replies];
    }

    /// <summary>Sends a request and returns the result code of its last answer.</summary>
    public T Ask<T>(Action<IServerService> request, [CallerArgumentExpression(nameof(request))] string what = "") where T : struct, Enum =>
        Ask(request, what)[^1].Get<T>();

    /// <summary>Lets time pass, in which the server does what falls due.</summary>
    public RulesGame Wait(double seconds = 0, double minutes = 0, double hours = 0)
    {
        App.Clock.Skip(TimeSpan.FromSeconds(seconds + (60 * minutes) + (3600 * hours)));
        Catch(_ => server.Update());
        return this;
    }

    /// <summary>Closes the game and opens it again later.</summary>
    public RulesGame Restart(double seconds = 0, double minutes = 0, double hours = 0)
    {
        var time = App.Clock.UtcNow + TimeSpan.FromSeconds(seconds + (60 * minutes) + (3600 * hours));
        Stop();
        Start(time);
        return this;
    }

    /// <summary>Closes the game and opens a newer version of it.</summary>
    public void Update(Action<SmallWorld> change)
    {
        var time = App.Clock.UtcNow;
        Stop();
        change(world);
        world.Install(folder);
        Start(time);
    }

    public void Dispose()
    {
        Stop();
        Directory.Delete(folder, recursive: true);
    }

    private void Start(DateTime time)
    {
        App = new App(new AppFolders(folder, ""), new Clock(time));
        App.Provide(dice);
        App.Get<LoggerSettings>().LogLevel = EngineLogger.LogLevel.Warn;
        PlayerCopy = new PlayerMessage();
        InventoryCopy = new InventoryMessage();
        StateCopy = new StateMessage();
        var client = ClientService.Instance;
        client.PushPlayerDataEvent += buffer => Follow(Document.Player, PlayerCopy, buffer);
        client.PushInventoryDataEvent += buffer => Follow(Document.Inventory, InventoryCopy, buffer);
        client.PushStateDataEvent += buffer => Follow(Document.State, StateCopy, buffer);
        ReplyCatcher.Attach(client, replies.Add);
        server = new LocalServer();
        server.Init();
        LocalServerService.Instance.BeginGame();
    }

    private void Stop()
    {
        server.Shutdown();
        App.Dispose();
    }

    private void Follow(Document document, MarkableObject copy, BitBuffer buffer)
    {
        Pushes.Add(document);
        copy.Deserialize(buffer);
    }
}
