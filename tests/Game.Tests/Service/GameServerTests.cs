/*
 * Starts the whole game against a game server on this machine and watches which requests arrive
 * and whether play begins. The constructor starts the server, writes the data package and puts the
 * server's port into its settings. Start then runs one program over the same folders, so a second
 * Start in a test meets what the first has saved. The tests vary the server: as it is, with
 * another version, silent, or absent.
 */
using System.Net;
using System.Net.Sockets;
using Drossmere.Content;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Tests.Play;
using Drossmere.Tools.Server;
using Newtonsoft.Json;

namespace Drossmere.Game.Tests.Service;

/// <summary>A program whose settings name a game server.</summary>
public sealed class GameServerTests : IDisposable
{
    private const string Key = "seventh";

    private readonly string folder = Directory.CreateTempSubdirectory("drossmere").FullName;
    private readonly GameServer server;

    public GameServerTests()
    {
        server = new GameServer(folder, Key);
        // Comes before Name, which writes into the package folder and does not create it.
        DataPackage.Write(Package);
        Name(server.Port);
    }

    private string Package => Path.Combine(folder, "package");

    public void Dispose()
    {
        server.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void ThePlayerIsLoggedInWithoutAWordAndGetsHisAccountOnce()
    {
        // The first visit makes five requests, an account and a second login among them. The
        // second adds three, 8 in all, and creates no account.
        Start(game => game.UntilServed(() => HasBegun(game) && server.Requests.Count >= 5));
        Assert.Equal("GetServerVersion Login CreateAccount Login SetPlatformInfo", Heard());
        Start(game => game.UntilServed(() => HasBegun(game) && server.Requests.Count >= 8));
        Assert.EndsWith("SetPlatformInfo GetServerVersion Login SetPlatformInfo", Heard(), StringComparison.Ordinal);
    }

    [Fact]
    public void AnOldProgramPlaysOffline()
    {
        server.Version = 2;
        Start(static game => game.UntilServed(() => game.Sees("Play offline")).Tap("Play offline").Until(() => HasBegun(game)));
    }

    [Fact]
    public void ASilentServerIsNotWaitedFor()
    {
        // The request does arrive, but no answer comes, so the game must begin by itself within
        // six seconds.
        server.IsSilent = true;
        Start(game => game.UntilServed(() => server.Requests.Count > 0).Until(() => HasBegun(game), seconds: 6));
    }

    [Fact]
    public void OneThatIsNotThereIsNotWaitedForEither()
    {
        // Port 0 lets the system pick a free port. Once the socket is closed nobody listens there,
        // and the settings are written again to name it.
        using (var socket = new UdpClient(0))
        {
            Name(((IPEndPoint)socket.Client.LocalEndPoint!).Port);
        }

        Start(static game => game.Until(() => HasBegun(game), seconds: 7));
    }

    /// <summary>
    /// False as well while there is no startup controller.
    /// </summary>
    private static bool HasBegun(WholeGame game) => game.App.Scenes.Single<StartupController>() is { Progress: > 0.7f };

    private string Heard() => string.Join(' ', server.Requests);

    private void Name(int port) => File.WriteAllText(
        Path.Combine(Package, "settings.json"), JsonConvert.SerializeObject(new { GameServer = new { Address = "127.0.0.1", Port = port, Key } }));

    private void Start(Action<WholeGame> play)
    {
        // Disposed on return, so the next Start is a new program over the same data.
        using var game = WholeGame.FirstFrame(Path.Combine(folder, "data"), Package);
        play(game);
    }
}
