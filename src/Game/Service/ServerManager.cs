namespace Drossmere.Game.Service;

/// <summary>Keeps the server running through all scenes, from the moment the network core is ready until the game ends.</summary>
public sealed class ServerManager : Component
{
    public static ServerManager? Instance => App.Current.Scenes.Single<ServerManager>();

    /// <summary>Which server answers.</summary>
    public ServerMode Mode { get; init; } = ServerMode.LocalServer;

    public IServer? ServerInstance { get; set; }
}
