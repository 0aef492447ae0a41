using System.Collections.Concurrent;
using System.Diagnostics;
using System.Linq.Expressions;
using System.Net;
using System.Reflection;
using Drossmere.Core;
using Drossmere.Rules.Data;
using Drossmere.Rules.Server;
using Drossmere.Rules.Service;
using LiteNetLib;

namespace Drossmere.Tools.Server;

/// <summary>
/// What a game talks to over the net: it knows accounts, and has the real rules answer what the game asks. Only this
/// machine can reach it.
/// </summary>
public sealed class GameServer : IDisposable
{
    private static readonly TimeSpan LongestGreeting = TimeSpan.FromSeconds(5);

    private static readonly MethodInfo[] AccountReplies = typeof(ClientNetworkService).GetMethods();

    private readonly NetManager net;
    private readonly MessageCodec codec;
    private readonly Thread thread;
    private readonly Queue<Action> requests = new();
    private readonly ConcurrentQueue<string> heard = new();
    private readonly HashSet<string> accounts = [];
    private readonly Accounts accountService;
    private NetPeer? player;
    private volatile bool isEnding;

    /// <param name="data">The folder of the house that players visit here, and of the tables.</param>
    /// <param name="key">The same that the game has.</param>
    /// <param name="port">Where it listens; 0 for any free port.</param>
    public GameServer(string data, string key, int port = 0)
    {
        codec = new MessageCodec(key);
        accountService = new Accounts(this);
        var listener = new EventBasedNetListener();
        listener.ConnectionRequestEvent += static request => request.AcceptIfKey(NetworkCore.NetworkID);
        listener.PeerConnectedEvent += peer => player = peer;
        listener.NetworkReceiveEvent += (_, message, _, _) => Guard.Run(nameof(GameServer), () => Read(message.GetRemainingBytes()));
        net = new NetManager(listener) { AutoRecycle = true };
        net.Start(IPAddress.Loopback, IPAddress.IPv6Loopback, port);
        thread = new Thread(() => Run(data)) { IsBackground = true };
        thread.Start();
    }

    public int Port => net.LocalPort;

    /// <summary>Programs of another version are asked to update.</summary>
    public int Version { get; set; } = 1;

    /// <summary>Hears everything and answers nothing.</summary>
    public bool IsSilent { get; set; }

    /// <summary>What was asked for.</summary>
    public IReadOnlyCollection<string> Requests => heard;

    /// <summary>Sends whatever it is, to see what the other side makes of it.</summary>
    public void SendRaw(byte[] bytes) => player?.Send(bytes, DeliveryMethod.ReliableOrdered);

    /// <summary>Lets the connection break. A player may know of it before the server does, which is waited for.</summary>
    public void HangUp()
    {
        SpinWait.SpinUntil(() => net.ConnectedPeersCount > 0, LongestGreeting);
        net.DisconnectAll();
    }

    public void Dispose()
    {
        isEnding = true;
        thread.Join();
        net.Stop();
    }

    private void Run(string data)
    {
        using var app = new App(new AppFolders(data, data));
        var (time, last) = (Stopwatch.StartNew(), 0.0);
        while (!isEnding)
        {
            net.PollEvents();
            app.Frame(time.Elapsed.TotalSeconds - last);
            last = time.Elapsed.TotalSeconds;
            if (requests.Count > 0)
            {
                Rules().Update(requests);
            }

            Thread.Sleep(5);
        }
    }

    /// <summary>Begins the game for the first who asks: what is pushed to him is only whole the first time.</summary>
    private LocalServerService Rules()
    {
        var rules = LocalServerService.Instance;
        if (ClientService.Instance.ServerService == null)
        {
            ClientService.Instance.ServerService = rules;
            rules.Init(ClientService.Instance);
            ForwardReplies();
            rules.BeginGame();
        }

        return rules;
    }

    private void Read(byte[] bytes)
    {
        var message = new BitBuffer();
        message.Write(bytes);
        codec.DecodeMessage(message);
        var code = message.ReadUInt16();
        var isAboutAccounts = Enum.IsDefined((ServerNetworkServiceMsgType)code);
        var name = isAboutAccounts ? $"{(ServerNetworkServiceMsgType)code}" : $"{(ServerServiceMsgType)code}";
        heard.Enqueue(name);
        if (IsSilent)
        {
            return;
        }

        var request = (isAboutAccounts ? typeof(IServerNetworkService) : typeof(IServerService)).GetMethod(name) ?? throw new InvalidDataException($"Nobody knows the request {name}");
        var arguments = CallFormat.Read(message, request.GetParameters());
        if (isAboutAccounts)
        {
            request.Invoke(accountService, arguments);
        }
        else
        {
            requests.Enqueue(() => request.Invoke(LocalServerService.Instance, arguments));
        }
    }

    /// <summary>Listens to everything that the rules say, and passes it on.</summary>
    private void ForwardReplies()
    {
        foreach (var code in Enum.GetValues<ClientServiceMsgType>())
        {
            var reply = typeof(ClientService).GetEvent($"{code}Event")!;
            var parameters = reply.EventHandlerType!.GetMethod("Invoke")!.GetParameters();
            ParameterExpression[] values = [.. parameters.Select(static parameter => Expression.Parameter(parameter.ParameterType))];
            Action<object?[]> send = arguments => Send((ushort)code, parameters, arguments);
            var call = Expression.Invoke(Expression.Constant(send), Expression.NewArrayInit(typeof(object), values.Select(static value => Expression.Convert(value, typeof(object)))));
            reply.AddEventHandler(ClientService.Instance, Expression.Lambda(reply.EventHandlerType, call, values).Compile());
        }
    }

    private void Reply(ClientNetworkServiceMsgType code, params object?[] arguments) =>
        Send((ushort)code, Array.Find(AccountReplies, method => method.Name == $"Raise{code}Event")!.GetParameters(), arguments);

    private void Send(ushort code, ParameterInfo[] parameters, object?[] arguments)
    {
        var message = new BitBuffer();
        message.Write(code);
        CallFormat.Write(message, parameters, arguments);
        codec.EncodeMessage(message);
        player?.Send(message.Bytes, DeliveryMethod.ReliableOrdered);
    }

    /// <summary>Who has an account may come in.</summary>
    private sealed class Accounts(GameServer server) : IServerNetworkService
    {
        public void CreateAccount(AccountArgs args)
        {
            server.accounts.Add(args.deviceID);
            server.Reply(ClientNetworkServiceMsgType.ReplyCreateAccount, AccountResult.Success);
        }

        public void Login(AccountArgs args)
        {
            var isKnown = server.accounts.Contains(args.deviceID);
            server.Reply(ClientNetworkServiceMsgType.ReplyLogin, isKnown ? LoginResult.Success : LoginResult.InvalidLoginToken, isKnown ? new LoginReplyMessage { loginToken = "token" } : null);
        }

        public void Logout() => server.Reply(ClientNetworkServiceMsgType.ReplyLogout, LoginResult.Success);

        public void Reconnect(ReconnectArgs args) =>
            server.Reply(ClientNetworkServiceMsgType.ReplyReconnect, args.loginToken == "token" ? LoginResult.Success : LoginResult.InvalidLoginToken);

        public void GetServerVersion() => server.Reply(ClientNetworkServiceMsgType.ReplyGetServerVersion, server.Version);

        public void SetUsername(string username) => server.Reply(ClientNetworkServiceMsgType.ReplySetUsername, AccountResult.Success);

        public void SetUserIcon(string icon) => server.Reply(ClientNetworkServiceMsgType.ReplySetUserIcon, AccountResult.Success);

        public void SetPlayerLevel(int level) => server.Reply(ClientNetworkServiceMsgType.ReplySetPlayerLevel, GameStateResult.Success);

        public void SetDeviceToken(string deviceToken) => server.Reply(ClientNetworkServiceMsgType.ReplySetDeviceToken, AccountResult.Success);

        public void SetPlatformInfo(PlatformInfo info) => server.Reply(ClientNetworkServiceMsgType.ReplySetPlatformInfo, AccountResult.Success);

        public void ReadMail(int mailID) => server.Reply(ClientNetworkServiceMsgType.ReplyReadMail, MailResult.InvalidMailID, mailID);

        public void SendServiceMail(ServiceMailMessage mail) => server.Reply(ClientNetworkServiceMsgType.ReplySendServiceMail, ServiceMailResult.Success);

        public void GetAccountData() => Push(ClientNetworkServiceMsgType.PushAccountData);

        public void GetGameStateData() => Push(ClientNetworkServiceMsgType.PushGameStateData);

        public void GetMailboxData() => Push(ClientNetworkServiceMsgType.PushMailboxData);

        public void GetSocialData() => Push(ClientNetworkServiceMsgType.PushSocialData);

        public void ClaimMailReward(int mailID)
        {
            // These have no answer.
        }

        public void GetLadderRank()
        {
        }

        public void GetNoticeboard()
        {
        }

        public void RedeemGift(string code)
        {
        }

        public void GetPopup()
        {
        }

        private void Push(ClientNetworkServiceMsgType code) => server.Reply(code, new BitBuffer());
    }
}
