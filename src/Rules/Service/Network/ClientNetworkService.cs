/*
 * Connects the game with the account server. Use must be called first: it sets the proxy through
 * which requests leave and registers this object for the answers arriving on the network. An
 * answer then reaches its raising method, which invokes the event of the same name; without
 * subscribers it is dropped. The login answer alone is altered on the way, when it claims success
 * but brings no reply.
 */
using Drossmere.Core;
using Drossmere.Rules.Data;

namespace Drossmere.Rules.Service;

/// <summary>
/// The members have no explicit numbers, so they count up from 0, and Success is the default value.
/// Inserting one in the middle would renumber those after it; the same goes for the two enums
/// below.
/// </summary>
public enum GameStateResult
{
    Success,
    Failed,
    InvalidPlayerLevel,
}

public enum MailResult
{
    Success,
    InvalidMailID,
}

public enum ServiceMailResult
{
    Success,
    InvalidMessage,
    InvalidContent,
}

/// <summary>The way to the account server and back: requests go out through <see cref="ServerService"/>, answers come in as events.</summary>
public sealed class ClientNetworkService
{
    public event Action<AccountResult>? ReplyCreateAccountEvent;

    /// <summary>
    /// With Success the reply is never null, because the raising method turns a success without one
    /// into InvalidArgument. With other results it may be null.
    /// </summary>
    public event Action<LoginResult, LoginReplyMessage?>? ReplyLoginEvent;

    public event Action<LoginResult>? ReplyLogoutEvent;

    public event Action<LoginResult>? ReplyReconnectEvent;

    /// <summary>
    /// AccountServer attaches its own subscribers directly to this event, so they stay in this list
    /// until they are removed there.
    /// </summary>
    public event Action<int>? ReplyGetServerVersionEvent;

    public event Action<AccountResult>? ReplySetUsernameEvent;

    public event Action<AccountResult>? ReplySetUserIconEvent;

    public event Action<GameStateResult>? ReplySetPlayerLevelEvent;

    public event Action<AccountResult>? ReplySetDeviceTokenEvent;

    public event Action<AccountResult>? ReplySetPlatformInfoEvent;

    /// <summary>
    /// Subscribers share one BitBuffer and its read position, as with the other document pushes
    /// here.
    /// </summary>
    public event Action<BitBuffer>? PushAccountDataEvent;

    public event Action<BitBuffer>? PushGameStateDataEvent;

    public event Action<BitBuffer>? PushMailboxDataEvent;

    public event Action<BitBuffer>? PushSocialDataEvent;

    public event Action<SystemEventMessage>? PushSystemEventEvent;

    /// <summary>
    /// The number is the mail id, which tells a listener which mail the result belongs to.
    /// </summary>
    public event Action<MailResult, int>? ReplyReadMailEvent;

    public event Action<ServiceMailResult>? ReplySendServiceMailEvent;

    public static ClientNetworkService Instance => App.Current.Get<ClientNetworkService>();

    /// <summary>Where requests go; none unless a game server is named.</summary>
    public IServerNetworkService? ServerService { get; set; }

    /// <summary>From now on requests go to that server, and its answers are heard.</summary>
    public void Use(NetworkCore network)
    {
        // Replaces any earlier proxy, so code that has kept the old ServerService goes on using
        // that one.
        ServerService = ServerNetworkServiceProxy.Create();
        ReplyHandlers.Register<ClientNetworkServiceMsgType>(network.Handlers, this);
    }

    /// <summary>
    /// Invoked directly, without the guard that ClientService puts around its raises, so an
    /// exception in a subscriber travels up to whoever raised the event.
    /// </summary>
    public void RaiseReplyCreateAccountEvent(AccountResult result) => ReplyCreateAccountEvent?.Invoke(result);

    /// <summary>Who gets no token is not logged in, whatever the server says.</summary>
    public void RaiseReplyLoginEvent(LoginResult result, LoginReplyMessage? reply) =>
        ReplyLoginEvent?.Invoke(result == LoginResult.Success && reply == null ? LoginResult.InvalidArgument : result, reply);

    public void RaiseReplyLogoutEvent(LoginResult result) => ReplyLogoutEvent?.Invoke(result);

    public void RaiseReplyReconnectEvent(LoginResult result) => ReplyReconnectEvent?.Invoke(result);

    public void RaiseReplyGetServerVersionEvent(int versionCode) => ReplyGetServerVersionEvent?.Invoke(versionCode);

    public void RaiseReplySetUsernameEvent(AccountResult result) => ReplySetUsernameEvent?.Invoke(result);

    public void RaiseReplySetUserIconEvent(AccountResult result) => ReplySetUserIconEvent?.Invoke(result);

    public void RaiseReplySetPlayerLevelEvent(GameStateResult result) => ReplySetPlayerLevelEvent?.Invoke(result);

    public void RaiseReplySetDeviceTokenEvent(AccountResult result) => ReplySetDeviceTokenEvent?.Invoke(result);

    public void RaiseReplySetPlatformInfoEvent(AccountResult result) => ReplySetPlatformInfoEvent?.Invoke(result);

    public void RaisePushAccountDataEvent(BitBuffer buffer) => PushAccountDataEvent?.Invoke(buffer);

    public void RaisePushGameStateDataEvent(BitBuffer buffer) => PushGameStateDataEvent?.Invoke(buffer);

    public void RaisePushMailboxDataEvent(BitBuffer buffer) => PushMailboxDataEvent?.Invoke(buffer);

    public void RaisePushSocialDataEvent(BitBuffer buffer) => PushSocialDataEvent?.Invoke(buffer);

    public void RaisePushSystemEventEvent(SystemEventMessage msg) => PushSystemEventEvent?.Invoke(msg);

    public void RaiseReplyReadMailEvent(MailResult result, int mailID) => ReplyReadMailEvent?.Invoke(result, mailID);

    public void RaiseReplySendServiceMailEvent(ServiceMailResult result) => ReplySendServiceMailEvent?.Invoke(result);
}
