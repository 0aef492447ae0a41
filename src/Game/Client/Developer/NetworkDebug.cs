using Drossmere.Core;
using Drossmere.Engine.Interface;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.Developer;

/// <summary>A developer's window that tries out the connection to a game server.</summary>
public sealed class NetworkDebug : DebugWindow
{
    private readonly Text network = Label("");
    private readonly Text session = Label("");

    private ConnectionController connectionController = null!;
    private SessionController sessionController = null!;

    protected override void OnCreated()
    {
        base.OnCreated();

        // Those of the game, where it has logged in somewhere.
        connectionController = ConnectionController.Instance ?? Object.Add<ConnectionController>();
        sessionController = connectionController.Get<SessionController>() ?? Object.Add(new SessionController { connectionController = connectionController });
        AddRow(Label("Network Debug"));
        AddRow(Label("Network State"), network);
        AddRow(Label("Session State"), session);
        AddRow(Label("LocalServerService Mode"));
        Buttons(("Connect", () => connectionController.Connect()), ("Disconnect", connectionController.Disconnect), ("Reconnect", connectionController.Reconnect));
        Buttons(("Login", sessionController.Login), ("Logout", sessionController.Logout));
    }

    protected override void OnStarted()
    {
        var server = Settings.Get<GameServerSettings>("GameServer");
        if (server.IsSound && NetworkCore.Instance.Server == null)
        {
            ClientNetworkService.Instance.Use(NetworkCore.Instance);
            NetworkCore.Instance.Init(server.Address, server.Port, server.Key);
        }
    }

    protected override void OnUpdate()
    {
        NetworkCore.Instance.GetMessage();
        network.Content = $"{connectionController.CurrentState}";
        session.Content = $"{sessionController.CurrentState}";
    }

    private void Buttons(params (string Words, Action Action)[] buttons)
    {
        var labels = buttons.Select(static button => Label(button.Words)).ToArray();
        AddRow(labels);
        foreach (var (label, (_, action)) in labels.Zip(buttons))
        {
            OnClick(label, action);
        }
    }
}
