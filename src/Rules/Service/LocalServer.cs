using Drossmere.Rules.Server;

namespace Drossmere.Rules.Service;

/// <summary>Runs the rules in this process, behind a queue that is emptied once a frame.</summary>
public sealed class LocalServer : IServer
{
    private readonly LocalServerService localServerService = LocalServerService.Instance;
    private readonly ServerServiceWrapper serverServiceWrapper = ServerServiceWrapper.Before(LocalServerService.Instance);

    public void Init()
    {
        localServerService.Init(ClientService.Instance);
        ClientService.Instance.ServerService = serverServiceWrapper.Client;
    }

    public void Update()
    {
        NetworkCore.Instance.GetMessage();
        localServerService.Update(serverServiceWrapper.GetQueue());
    }

    /// <summary>What was asked for in the last moment counts too.</summary>
    public void Shutdown()
    {
        NetworkCore.Instance.Shutdown();
        Update();
        localServerService.EndGame();
        localServerService.Shutdown();
    }
}
