using Drossmere.Rules.Data;

namespace Drossmere.Rules.Service;

/// <summary>A server elsewhere that knows the player. How this computer proves who it is stays between the two.</summary>
public interface IAccountServer
{
    event Action? Connected;

    event Action? ConnectionTimeout;

    event Action<int>? ReplyGetServerVersionEvent;

    event Action<LoginResult>? ReplyLoginEvent;

    event Action<AccountResult>? ReplyCreateAccountEvent;

    /// <summary>False when there is no way there.</summary>
    bool Connect();

    void Disconnect();

    void GetServerVersion();

    void Login();

    void CreateAccount();

    void SetPlatformInfo(PlatformInfo info);
}
