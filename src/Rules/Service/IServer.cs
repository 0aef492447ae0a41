namespace Drossmere.Rules.Service;

/// <summary>A place where requests are answered, driven once a frame.</summary>
public interface IServer
{
    void Init();

    void Update();

    void Shutdown();
}

/// <summary>Where the server runs.</summary>
public enum ServerMode
{
    RemoteServer,
    LocalServer,
}
