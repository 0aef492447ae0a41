namespace Drossmere.Rules.Service;

/// <summary>Keeps the server running through all scenes, from the moment the network core is ready until the game ends.</summary>
public sealed class ServerManager : Component
{
    public static ServerManager? Instance => App.Current.Scenes.Single<ServerManager>();

    /// <summary>Where the server runs.</summary>
    public ServerMode Mode { get; init; } = ServerMode.LocalServer;

    public IServer? ServerInstance { get; private set; }

    protected override void OnCreated()
    {
        NetworkCore.Instance.Initialized += Init;
        App.Current.Scenes.Keep(Object);
    }

    protected override void OnUpdate() => ServerInstance?.Update();

    protected override void OnDestroyed()
    {
        NetworkCore.Instance.Initialized -= Init;
        ServerInstance?.Shutdown();
    }

    private void Init()
    {
        IServer server = Mode == ServerMode.RemoteServer ? new RemoteServer() : new LocalServer();
        server.Init();
        ServerInstance = server;
    }
}
