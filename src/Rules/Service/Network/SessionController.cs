/*
 * Follows the connection's events and the server's replies with one state: Invalid without a
 * connection, Logout once there is one, Login after a successful answer. Login and Logout send
 * their requests through Ask, which sets the state in between and a time limit; the reply handlers
 * stop that limit and settle the state. hasLoggedIn and LoginToken outlive a lost connection, so
 * that OnReconnected can take up the session without a new login.
 */
using Drossmere.Core;
using Drossmere.Rules.Data;
using Drossmere.Rules.Platform;

namespace Drossmere.Rules.Service;

public enum SessionState
{
    /// <summary>
    /// The first value, hence the state before any connection; Login and Logout only warn in it and
    /// send nothing.
    /// </summary>
    Invalid,
    Logout,
    Login,
    LoggingIn,
    LoggingOut,
}

/// <summary>Keeps the player logged in for as long as the <see cref="ConnectionController"/> beside it is connected.</summary>
public sealed class SessionController : Component
{
    private static readonly EngineLogger Logger = new(typeof(SessionController));

    private Routine? timeoutTask;
    /// <summary>
    /// Cleared by a successful logout but not by a lost connection.
    /// </summary>
    private bool hasLoggedIn;

    public event Action? LoggedIn;

    /// <summary>
    /// Raised by a successful logout and by each Disconnected event, even if nobody was logged in.
    /// </summary>
    public event Action? LoggedOut;

    public required ConnectionController connectionController { get; init; }

    /// <summary>Seconds for each answer.</summary>
    public float timeout { get; init; } = 10;

    /// <summary>Whether a connection that comes back takes up the session.</summary>
    public bool startGameLoggedIn { get; init; }

    public SessionState CurrentState { get; private set; }

    /// <summary>
    /// Replaced by each successful login and kept through logout and loss.
    /// </summary>
    public string LoginToken { get; private set; } = "";

    public LoginType CurrentLoginType { get; set; }

    private static ClientNetworkService Service => ClientNetworkService.Instance;

    public void Login()
    {
        if (CurrentState is SessionState.Login or SessionState.LoggingIn)
        {
            Logger.Warn("Already login");
        }
        else if (CurrentState == SessionState.Invalid)
        {
            Logger.Warn("Login failed. invalid state {0}", CurrentState);
        }
        else
        {
            Ask(SessionState.LoggingIn, SessionState.Logout, static server => server.Login(new AccountArgs { loginType = LoginType.DeviceID, deviceID = DeviceId.Instance.Secret }));
        }
    }

    public void Logout()
    {
        if (CurrentState is SessionState.Logout or SessionState.LoggingOut)
        {
            Logger.Warn("Already logout");
        }
        else if (CurrentState == SessionState.Invalid)
        {
            Logger.Warn("Logout failed. invalid state {0}", CurrentState);
        }
        else
        {
            Ask(SessionState.LoggingOut, SessionState.Login, static server => server.Logout());
        }
    }

    protected override void OnCreated()
    {
        connectionController.Connected += OnConnected;
        connectionController.Disconnected += OnDisconnected;
        connectionController.Reconnected += OnReconnected;
        Service.ReplyLoginEvent += OnReplyLoginEvent;
        Service.ReplyLogoutEvent += OnReplyLogoutEvent;
        Service.ReplyReconnectEvent += OnReplyReconnectEvent;
    }

    protected override void OnDestroyed()
    {
        connectionController.Connected -= OnConnected;
        connectionController.Disconnected -= OnDisconnected;
        connectionController.Reconnected -= OnReconnected;
        Service.ReplyLoginEvent -= OnReplyLoginEvent;
        Service.ReplyLogoutEvent -= OnReplyLogoutEvent;
        Service.ReplyReconnectEvent -= OnReplyReconnectEvent;
    }

    /// <summary>Sends a request. Without an answer in time it is as if it had been refused.</summary>
    private void Ask(SessionState state, SessionState afterwards, Action<IServerNetworkService> request)
    {
        Logger.Info("{0}", state);
        CurrentState = state;
        // One timer serves all requests, so the older must be stopped or it would overwrite the
        // state of the newer.
        timeoutTask?.Stop();
        timeoutTask = StartRoutine(TimeService.CreateScheduledAction(() => CurrentState = afterwards, timeout));
        // ServerService must have been set by now.
        request(Service.ServerService!);
    }

    private void OnConnected() => CurrentState = SessionState.Logout;

    private void OnDisconnected()
    {
        // Left running, the timer would later turn Invalid into Logout or Login without a
        // connection.
        timeoutTask?.Stop();
        CurrentState = SessionState.Invalid;
        LoggedOut?.Invoke();
    }

    private void OnReconnected()
    {
        CurrentState = SessionState.Logout;
        if (hasLoggedIn && startGameLoggedIn)
        {
            Ask(SessionState.LoggingIn, SessionState.Logout, server => server.Reconnect(new ReconnectArgs { loginType = LoginType.DeviceID, loginToken = LoginToken, deviceID = DeviceId.Instance.Secret }));
        }
    }

    private void OnReplyLoginEvent(LoginResult result, LoginReplyMessage? reply)
    {
        // Stored before LoggedIn is raised, so its handlers see the new token. A success must
        // bring a reply, while a refusal keeps the old token.
        LoginToken = result == LoginResult.Success ? reply!.loginToken : LoginToken;
        OnReplyReconnectEvent(result);
    }

    /// <summary>
    /// A refused logout leaves the player in Login. The state is not looked at first: with a
    /// timeout of 10, a success that comes after 12 seconds still moves it from Login to Logout.
    /// </summary>
    private void OnReplyLogoutEvent(LoginResult result)
    {
        Logger.Info("OnLogout: {0}", result);
        timeoutTask?.Stop();
        CurrentState = result == LoginResult.Success ? SessionState.Logout : SessionState.Login;
        if (result == LoginResult.Success)
        {
            hasLoggedIn = false;
            LoggedOut?.Invoke();
        }
    }

    private void OnReplyReconnectEvent(LoginResult result)
    {
        Logger.Info("OnLogin: {0}", result);
        timeoutTask?.Stop();
        CurrentState = result == LoginResult.Success ? SessionState.Login : SessionState.Logout;
        if (result == LoginResult.Success)
        {
            hasLoggedIn = true;
            LoggedIn?.Invoke();
        }
    }
}
