/*
 * Checks the server's life within the program: when it starts, that it survives a change of scene,
 * and what is on disk after the program closes. Each test installs a SmallWorld into its own
 * folder, and each Start opens a new App over it, so data passes between visits only through
 * files.
 */
using Drossmere.Game.Tests.Server;
using Drossmere.Rules.Data;
using Drossmere.Rules.Server;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Service;

public sealed class ServerManagerTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("drossmere").FullName;

    public ServerManagerTests() => new SmallWorld().Install(folder);

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void TheServerOutlivesTheScenesAndSavesWhenTheProgramEnds()
    {
        using (var app = Start())
        {
            // There is no server to call until the network core is initialised and the game begun.
            Assert.Null(ClientService.Instance.ServerService);
            NetworkCore.Instance.Init();
            LocalServerService.Instance.BeginGame();
            app.Scenes.Load("Next");
            app.Frame(0.1);

            ClientService.Instance.ServerService!.SaveZombieMoney(25);
            app.Frame(0.1);
            Assert.Equal(325, DatabaseService.Instance.Player.Gold);
            // No frame follows, so closing the program must still carry out this request: 300 + 25
            // + 5 = 330.
            ClientService.Instance.ServerService!.SaveZombieMoney(5);
        }

        using (Start())
        {
            NetworkCore.Instance.Init();
            Assert.Equal(330, DatabaseService.Instance.Player.Gold);
        }
    }

    [Fact]
    public void WhoClosesTheGameWhileItLoadsHasStillBeenAway()
    {
        Visit(minutesLater: 0);
        Visit(minutesLater: 60);
        // Each visit's clock starts at 12:00 and is moved on before loading. Both 60 and 90 count
        // from the first visit; had closing the second while it loaded moved the save point to
        // 13:00, this would find 30.
        Visit(minutesLater: 90);

        void Visit(int minutesLater)
        {
            using var app = Start();
            app.Clock.Skip(TimeSpan.FromMinutes(minutesLater));
            NetworkCore.Instance.Init();
            Assert.Equal(TimeSpan.FromMinutes(minutesLater), RuleBook.Now - DatabaseService.Instance.Player.GoldSavePoint);
        }
    }

    [Fact]
    public void AMissingTableIsToldToWhoeverStartsTheServer()
    {
        File.Delete(Path.Combine(folder, "Data", "Common", "LevelData.bytes"));
        using (Start())
        {
            Assert.Throws<FileNotFoundException>(NetworkCore.Instance.Init);
        }
    }

    private App Start()
    {
        var app = new App(new AppFolders(folder, ""), new Clock(new DateTime(2030, 5, 1, 12, 0, 0)));
        app.Scenes.Add(new SceneRecipe("Start", () => new SceneObject("Server").Add(new ServerManager())));
        app.Scenes.Add(new SceneRecipe("Next", static () => { }));
        app.Scenes.Load("Start");
        // Runs a frame after loading, so that the scene with the ServerManager is up before a test
        // calls Init.
        app.Frame(0.1);
        return app;
    }
}
