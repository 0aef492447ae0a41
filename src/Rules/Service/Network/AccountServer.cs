/*
 * Presents the connection, the session and the network service as one IAccountServer. Connection
 * events, version and account answers are forwarded by attaching the subscriber straight to their
 * source. Login answers take another way: Connect attaches OnLogin to the service, and OnLogin
 * raises the event declared here, so none is heard before the first Connect.
 */
using Drossmere.Rules.Data;
using Drossmere.Rules.Platform;

namespace Drossmere.Rules.Service;

/// <summary>The account server as the start of the game sees it.</summary>
public sealed class AccountServer(ConnectionController connection, SessionController session) : IAccountServer
{
    public event Action? Connected
    {
        add => connection.Connected += value;
        remove => connection.Connected -= value;
    }

    public event Action? ConnectionTimeout
    {
        add => connection.ConnectionTimeout += value;
        remove => connection.ConnectionTimeout -= value;
    }

    public event Action<int>? ReplyGetServerVersionEvent
    {
        add => Service.ReplyGetServerVersionEvent += value;
        remove => Service.ReplyGetServerVersionEvent -= value;
    }

    public event Action<LoginResult>? ReplyLoginEvent;

    public event Action<AccountResult>? ReplyCreateAccountEvent
    {
        add => Service.ReplyCreateAccountEvent += value;
        remove => Service.ReplyCreateAccountEvent -= value;
    }

    private static ClientNetworkService Service => ClientNetworkService.Instance;

    public bool Connect()
    {
        // Removing first keeps a single subscription however often Connect is called; after two
        // calls without it, each login answer would be announced twice.
        Service.ReplyLoginEvent -= OnLogin;
        Service.ReplyLoginEvent += OnLogin;
        return connection.Connect();
    }

    public void Disconnect() => connection.Disconnect();

    /// <summary>
    /// Without a ServerService nothing is sent, so no answer follows and the caller is not told.
    /// </summary>
    public void GetServerVersion() => Service.ServerService?.GetServerVersion();

    public void Login() => session.Login();

    public void CreateAccount() => Service.ServerService?.CreateAccount(new AccountArgs { loginType = LoginType.DeviceID, deviceID = DeviceId.Instance.Secret });

    public void SetPlatformInfo(PlatformInfo info) => Service.ServerService?.SetPlatformInfo(info);

    /// <summary>
    /// Drops the reply message, because the interface announces only the result.
    /// </summary>
    private void OnLogin(LoginResult result, LoginReplyMessage? reply) => ReplyLoginEvent?.Invoke(result);
}
