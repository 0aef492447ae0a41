namespace Drossmere.Rules.Service;

/// <summary>Sends the game's requests to a server elsewhere, and hears its answers.</summary>
public sealed class RemoteServer : IServer
{
    public void Init()
    {
        ClientService.Instance.ServerService = ServerServiceProxy.Create();
        ClientService.Instance.RegisterHandlers(NetworkCore.Instance.Handlers);
    }

    public void Update() => NetworkCore.Instance.GetMessage();

    public void Shutdown() => NetworkCore.Instance.Shutdown();
}
