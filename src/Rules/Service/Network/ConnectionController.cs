/*
 * Watches NetworkCore at each update and turns changes of its IsConnected into states and events.
 * Connect starts an attempt with a time limit; a loss that OnUpdate finds leads to retries,
 * whereas Disconnect, a pause or a missing net ends the connection without them. Begin starts each
 * attempt, and its one timeoutTask ends it unless OnConnected stops that first. OnUpdate compares
 * against wasConnected, so the methods that open or close the connection themselves have to set
 * it.
 */
using System.Net;
using System.Net.NetworkInformation;
using Drossmere.Core;

namespace Drossmere.Rules.Service;

public enum NetworkState
{
    Disconnected,
    Connected,
    Connecting,
    /// <summary>
    /// Success from here raises Reconnected; from Connecting it raises Connected.
    /// </summary>
    Reconnecting,
}

/// <summary>Keeps up the connection to the server: one that is lost is looked for again, a few times.</summary>
public sealed class ConnectionController : Component
{
    /// <summary>So often the system is asked, in seconds, whether there is a net at all: the question is dear.</summary>
    private const double NetworkInterval = 1;

    /// <summary>Before it connects anew it lets the farewell out.</summary>
    private const double PauseBeforeReconnect = 0.05;

    private static readonly EngineLogger Logger = new(typeof(ConnectionController));

    private Routine? timeoutTask;
    private Routine? reconnecting;
    /// <summary>
    /// Retries that ran out of time since the last success, which sets it back to 0.
    /// </summary>
    private int counter;
    private bool enableReconnect;
    /// <summary>
    /// Set by the first connection and never cleared: until then a pause is ignored.
    /// </summary>
    private bool connectedFlag;
    private bool wasConnected;
    private bool hasNetwork;
    private double nextQuestion;

    public event Action? Connected;

    public event Action? Disconnected;

    public event Action? Reconnected;

    public event Action? ConnectionTimeout;

    /// <summary>
    /// Raised when the last retry runs out of time, or at once when ConnectAgain finds no net.
    /// </summary>
    public event Action? ReconnectionFailed;

    public static ConnectionController? Instance => App.Current.Scenes.Single<ConnectionController>();

    /// <summary>Seconds for each attempt.</summary>
    public float connectTimeout { get; init; } = 5;

    /// <summary>How many attempts follow a loss.</summary>
    public int connectRetry { get; init; } = 3;

    /// <summary>Keeps <see cref="Reconnect"/> from doing anything.</summary>
    public bool DisableNetwork { get; set; }

    public NetworkState CurrentState { get; private set; }

    private static NetworkCore Core => NetworkCore.Instance;

    /// <summary>
    /// With connectRetry at 3, a loss leads to attempts at counter 0, 1 and 2; the third timeout
    /// makes it 3 and ends them, about 15 seconds after the loss at 5 seconds each.
    /// </summary>
    private bool RetryConnection => enableReconnect && counter < connectRetry;

    /// <summary>False when there is no way to the server.</summary>
    public bool Connect()
    {
        Logger.Info("Connect to server");
        if (!IsReachable())
        {
            Logger.Debug("Internet is not reachable");
            return false;
        }

        Begin(NetworkState.Connecting, OnConnectionTimeout);
        return true;
    }

    public void Disconnect()
    {
        Logger.Info("Disconnect from server");
        enableReconnect = false;
        timeoutTask?.Stop();
        CurrentState = NetworkState.Disconnected;
        // Core is about to report no connection; with this already false, OnUpdate sees no change
        // and does not raise Disconnected again.
        wasConnected = false;
        Core.Disconnect();
        Core.Shutdown();
        Disconnected?.Invoke();
    }

    public void Reconnect()
    {
        if (!DisableNetwork)
        {
            // A second call within the pause would otherwise leave two routines that both connect.
            reconnecting?.Stop();
            reconnecting = StartRoutine(ConnectAnew());
        }
    }

    protected override void OnCreated() => App.Current.Paused += OnApplicationPause;

    protected override void OnUpdate()
    {
        if (Core.Server == null)
        {
            return;
        }

        if (Core.IsConnected != wasConnected)
        {
            wasConnected = Core.IsConnected;
            if (wasConnected)
            {
                OnConnected();
            }
            else
            {
                OnDisconnected();
            }
        }

        // Disconnect clears enableReconnect, so a missing net brings no retries.
        if (wasConnected && !IsReachable())
        {
            Disconnect();
        }
    }

    protected override void OnDestroyed() => App.Current.Paused -= OnApplicationPause;

    private IEnumerator<Wait> ConnectAnew()
    {
        if (CurrentState != NetworkState.Disconnected)
        {
            Disconnect();
            yield return Wait.RealSeconds(PauseBeforeReconnect);
        }

        ConnectAgain();
    }

    /// <summary>
    /// Connect leaves the state at Connecting, which is overwritten here so that success raises
    /// Reconnected. The time limit is still the one of Connect: it raises ConnectionTimeout and
    /// makes no further attempts.
    /// </summary>
    private void ConnectAgain()
    {
        if (Connect())
        {
            CurrentState = NetworkState.Reconnecting;
        }
        else
        {
            CurrentState = NetworkState.Disconnected;
            ReconnectionFailed?.Invoke();
        }
    }

    private void Begin(NetworkState state, Action onTimeout)
    {
        CurrentState = state;
        enableReconnect = true;
        // A connection from before counts as gone, so the new one shows as a change.
        wasConnected = false;
        Core.Connect();
        timeoutTask?.Stop();
        timeoutTask = StartRoutine(TimeService.CreateScheduledAction(onTimeout, connectTimeout));
    }

    private void OnConnected()
    {
        Logger.Info("OnConnected");
        timeoutTask?.Stop();
        (connectedFlag, counter) = (true, 0);
        // Read before it is overwritten, as it decides which event is raised.
        var before = CurrentState;
        CurrentState = NetworkState.Connected;
        (before == NetworkState.Reconnecting ? Reconnected : Connected)?.Invoke();
    }

    private void OnDisconnected()
    {
        Logger.Info("OnDisconnected");
        CurrentState = NetworkState.Disconnected;
        Disconnected?.Invoke();
        // Asked only after the event: a handler that calls Disconnect calls off the retries.
        if (RetryConnection)
        {
            DoReconnection();
        }
    }

    private void DoReconnection()
    {
        Logger.Info("DoReconnection: counter={0}", counter);
        Core.Disconnect();
        Begin(NetworkState.Reconnecting, OnReconnectionTimeout);
    }

    private void OnConnectionTimeout()
    {
        Logger.Info("OnConnectionTimeout");
        CurrentState = NetworkState.Disconnected;
        ConnectionTimeout?.Invoke();
    }

    private void OnReconnectionTimeout()
    {
        Logger.Info("OnReconnectionTimeout");
        CurrentState = NetworkState.Disconnected;
        counter++;
        if (RetryConnection)
        {
            DoReconnection();
            return;
        }

        Logger.Info("Retry connection ended.");
        ReconnectionFailed?.Invoke();
    }

    private void OnApplicationPause(bool isPaused)
    {
        if (!connectedFlag)
        {
            return;
        }

        Logger.Debug("OnApplicationPause: {0}", isPaused);
        if (isPaused)
        {
            Disconnect();
        }
        else
        {
            ConnectAgain();
        }
    }

    /// <summary>This machine reaches itself without any net.</summary>
    private bool IsReachable()
    {
        if (Core.Server is { } server && IPAddress.IsLoopback(server))
        {
            return true;
        }

        if (Clock.RealTime >= nextQuestion)
        {
            (hasNetwork, nextQuestion) = (NetworkInterface.GetIsNetworkAvailable(), Clock.RealTime + NetworkInterval);
        }

        return hasNetwork;
    }
}
