/*
 * Runs the start of a whole game against a scripted account server and compares the requests which
 * that server heard. The constructor registers a scene whose StartupController runs an InstallTask
 * and then the GameLogin. A test sets the server's properties before it runs any frames. The
 * server answers inside the call, so a whole conversation can unfold within one request.
 */
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Core;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Game.Tests.Play;
using Drossmere.Rules.Data;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Shell;

/// <summary>The start by way of a server for accounts, which answers as each test wants it to.</summary>
public sealed class LoginTests : IDisposable
{
    private readonly AccountServer server = new();
    private readonly WholeGame game;

    public LoginTests()
    {
        game = WholeGame.FirstFrame(Directory.CreateTempSubdirectory("drossmere").FullName);
        game.App.Scenes.Add(new SceneRecipe("Start", Build));
    }

    /// <summary>
    /// Looked up afresh at each use, since the controller lives no longer than its scene; a missing
    /// one counts as not done.
    /// </summary>
    private static StartupController? Start => App.Current.Scenes.Single<StartupController>();

    public void Dispose()
    {
        // The game goes first, for it may still hold files in the folder that is deleted next.
        game.Dispose();
        Directory.Delete(game.App.Folders.Data, recursive: true);
    }

    /// <summary>
    /// One row for each way through the login. A refused token leads to CreateAccount and a second
    /// Login, which succeeds because the queue is empty by then. An unknown account, silence after
    /// GetServerVersion and a connection that times out end in Disconnect. In all five the start
    /// finishes and the player has his 300 gold.
    /// </summary>
    [Theory]
    [InlineData("Connect, GetServerVersion, Login, SetPlatformInfo")]
    [InlineData("Connect, GetServerVersion, Login, CreateAccount, Login, SetPlatformInfo", LoginResult.InvalidLoginToken)]
    [InlineData("Connect, GetServerVersion, Login, Disconnect", LoginResult.AccountNotExists)]
    [InlineData("Connect, GetServerVersion, Disconnect", null, 0)]
    [InlineData("Connect, Disconnect", null, 1, false)]
    public void TheGameBeginsWhateverTheServerSays(string talk, LoginResult? first = null, int version = 1, bool isThere = true)
    {
        (server.Version, server.IsThere) = (version, isThere);
        server.Answers.Enqueue(first ?? LoginResult.Success);
        game.Until(() => Start is { done: true }, seconds: 15);
        Assert.Equal(talk, string.Join(", ", server.Heard));
        Assert.Equal(300, PlayerCharacter.Instance.Gold);
    }

    [Theory]
    [InlineData("Play offline", false)]
    [InlineData("Quit", true)]
    public void AnOldProgramMayPlayAlone(string answer, bool quits)
    {
        server.Version = 2;
        // Version 2 makes the game ask. Twelve seconds pass before the answer, so the question has
        // to outlast the wait.
        game.Until(() => game.Sees(answer)).Run(12).Tap(answer).Run(1);
        Assert.Equal((quits, !quits), (game.App.IsQuitting, Start is { done: true }));
    }

    private void Build()
    {
        new SceneObject("Time").Add<TimeService>();
        new SceneObject("Server").Add<ServerManager>();
        new SceneObject("Lessons").Add(new TutorialManager { Enabled = false });
        new SceneObject("Screens").Has(new ScreenManagerEx { startState = "Start", screenStates = [new ScreenState("Start")] }, new MessageBoxManager());
        var steps = new SceneObject("Steps");
        steps.Add(new StartupController { configs = [new TaskConfig(steps.Add<InstallTask>()), new TaskConfig(steps.Add(new GameLogin { Server = server }))] });
    }

    /// <summary>Version 0 stands for a server that has fallen silent.</summary>
    private sealed class AccountServer : IAccountServer
    {
        public event Action? Connected;

        public event Action? ConnectionTimeout;

        public event Action<int>? ReplyGetServerVersionEvent;

        public event Action<LoginResult>? ReplyLoginEvent;

        public event Action<AccountResult>? ReplyCreateAccountEvent;

        public List<string> Heard { get; } = [];

        public Queue<LoginResult> Answers { get; } = [];

        public int Version { get; set; } = 1;

        public bool IsThere { get; set; } = true;

        public bool Connect()
        {
            // Noted before the event is raised, because a listener may send its next request from
            // inside it; noted afterwards, GetServerVersion would stand before Connect in Heard.
            Hear(nameof(Connect));
            (IsThere ? Connected : ConnectionTimeout)?.Invoke();
            return true;
        }

        public void Disconnect() => Hear(nameof(Disconnect));

        public void GetServerVersion()
        {
            Hear(nameof(GetServerVersion));
            if (Version > 0)
            {
                ReplyGetServerVersionEvent?.Invoke(Version);
            }
        }

        public void Login()
        {
            Hear(nameof(Login));
            ReplyLoginEvent?.Invoke(Answers.TryDequeue(out var answer) ? answer : LoginResult.Success);
        }

        public void CreateAccount()
        {
            Hear(nameof(CreateAccount));
            ReplyCreateAccountEvent?.Invoke(AccountResult.Success);
        }

        public void SetPlatformInfo(PlatformInfo info) => Hear(nameof(SetPlatformInfo));

        private void Hear(string request) => Heard.Add(request);
    }
}
