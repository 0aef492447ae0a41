using Drossmere.Game.Server;

namespace Drossmere.Game.Service;

/// <summary>Runs the rules in this process, behind a queue that is emptied once a frame.</summary>
public sealed class LocalServer : IServer
{
    private readonly LocalServerService localServerService = LocalServerService.Instance;
    private readonly ServerServiceWrapper serverServiceWrapper = new(LocalServerService.Instance);

    public void Init()
    {
        localServerService.Init(ClientService.Instance);
        ClientService.Instance.ServerService = serverServiceWrapper;
    }

    public void Update() => localServerService.Update(serverServiceWrapper.GetQueue());

    public void Shutdown()
    {
        localServerService.EndGame();
        localServerService.Shutdown();
    }
}
