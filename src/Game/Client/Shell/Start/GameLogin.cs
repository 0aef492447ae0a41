using Drossmere.Core;
using Drossmere.Rules.Data;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.Shell;

/// <summary>
/// Start-up step in place of <see cref="StartLogin"/>: before the game begins it logs in at a server elsewhere, and opens
/// an account there the first time. Whatever fails on that way, the game is played without it.
/// </summary>
public sealed class GameLogin : StartLogin
{
    private static readonly EngineLogger Logger = new(typeof(GameLogin));

    private const int clientVersion = 1;

    /// <summary>Seconds of real time for all that the server is asked, from the way there on.</summary>
    private const double NetworkTimeout = 5;

    private Routine? timeout;

    public required IAccountServer Server { get; init; }

    /// <summary>Where that server is on the net.</summary>
    public GameServerSettings? Host { get; init; }

    public LoginState CurrentState { get; private set; }

    protected override void OnCreated()
    {
        Server.Connected += OnConnected;
        Server.ConnectionTimeout += OnConnectionTimeout;
        Server.ReplyGetServerVersionEvent += OnServerVersion;
        Server.ReplyLoginEvent += OnLogin;
        Server.ReplyCreateAccountEvent += OnAccountCreated;
    }

    protected override void OnDestroyed()
    {
        Server.Connected -= OnConnected;
        Server.ConnectionTimeout -= OnConnectionTimeout;
        Server.ReplyGetServerVersionEvent -= OnServerVersion;
        Server.ReplyLoginEvent -= OnLogin;
        Server.ReplyCreateAccountEvent -= OnAccountCreated;
    }

    /// <summary>The rules run here all the same: only the account is elsewhere.</summary>
    protected override void InitNetwork()
    {
        if (Host is not { } host)
        {
            base.InitNetwork();
            return;
        }

        ClientNetworkService.Instance.Use(NetworkCore.Instance);
        NetworkCore.Instance.Init(host.Address, host.Port, host.Key);
    }

    protected override void Begin()
    {
        CurrentState = LoginState.ConnectToServer;
        timeout = StartRoutine(TimeService.CreateScheduledAction(() => GoOffline("Network Timeout"), NetworkTimeout));
        if (!Server.Connect())
        {
            GoOffline("There is no way to the game server");
        }
    }

    private void OnConnected()
    {
        if (Goes(from: LoginState.ConnectToServer, to: LoginState.CheckVersion))
        {
            Server.GetServerVersion();
        }
    }

    private void OnServerVersion(int version)
    {
        if (version != clientVersion && CurrentState == LoginState.CheckVersion)
        {
            timeout?.Stop();
            AskForUpdate();
        }
        else if (Goes(from: LoginState.CheckVersion, to: LoginState.TryLogin))
        {
            Server.Login();
        }
    }

    private void OnLogin(LoginResult result)
    {
        if (result == LoginResult.InvalidLoginToken && Goes(from: LoginState.TryLogin, to: LoginState.CreateAccount))
        {
            Server.CreateAccount();
        }
        else if (result == LoginResult.Success && CurrentState == LoginState.TryLogin)
        {
            Server.SetPlatformInfo(new PlatformInfo());
            Enter();
        }
        else
        {
            GoOffline($"Login failed {result}");
        }
    }

    private void OnAccountCreated(AccountResult result)
    {
        if (result != AccountResult.Success)
        {
            GoOffline($"Create account failed {result}");
        }
        else if (Goes(from: LoginState.CreateAccount, to: LoginState.TryLogin))
        {
            Server.Login();
        }
    }

    private void AskForUpdate() => MessageBoxManager.Instance.Open(StartMessage.BoxName, new MessageBoxArgs
    {
        titleText = StartMessage.Both("版本更新提示", "Start.Update", "Update", " "),
        messageText = StartMessage.Both("请更新游戏到最新版本", "Start.Update.Desc", "Please get the latest version of the game.", "\n\n"),
        yesText = StartMessage.Both("离线模式", "Start.Offline", "Play offline", "\n"),
        noText = StartMessage.Both("退出游戏", "Start.Quit", "Quit", "\n"),
        delayedCallback = answer =>
        {
            if (answer == MessageBoxResult.No)
            {
                App.Current.Quit();
            }
            else
            {
                GoOffline("The game server wants another version");
            }
        },
    });

    /// <summary>An answer that comes too late, when the game has begun without it, changes nothing.</summary>
    private bool Goes(LoginState from, LoginState to)
    {
        if (CurrentState != from)
        {
            return false;
        }

        CurrentState = to;
        return true;
    }

    private void OnConnectionTimeout() => GoOffline("Connection Timeout");

    private void GoOffline(string reason)
    {
        if (CurrentState != LoginState.EnterGame)
        {
            Logger.Info(reason);
            Server.Disconnect();
            Enter();
        }
    }

    private void Enter()
    {
        timeout?.Stop();
        CurrentState = LoginState.EnterGame;
        StartMessage.Try(base.Begin);
    }
}
