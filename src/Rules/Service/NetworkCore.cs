using System.Net;
using System.Net.Sockets;
using Drossmere.Core;
using LiteNetLib;

namespace Drossmere.Rules.Service;

/// <summary>The way to a server elsewhere. While the rules run in this process it only says when the game can start.</summary>
public sealed class NetworkCore : IDisposable
{
    /// <summary>A server of something else refuses whoever says this, and this one refuses all others.</summary>
    public const string NetworkID = "Drossmere";

    private static readonly EngineLogger Logger = new(typeof(NetworkCore));

    private NetManager? client;
    private NetPeer? server;
    private IPEndPoint? serverEndPoint;
    private MessageCodec? codec;

    public event Action? Initialized;

    public static NetworkCore Instance => App.Current.Get<NetworkCore>();

    /// <summary>Who reads which message.</summary>
    public NetworkMessageHandlers Handlers { get; } = new();

    /// <summary>Where the server is; nowhere while the rules run in this process.</summary>
    public IPAddress? Server => serverEndPoint?.Address;

    public bool IsConnected { get; private set; }

    /// <summary>Nothing will be sent.</summary>
    public void Init() => Initialized?.Invoke();

    /// <summary>Gets ready to talk to a server. Its address is a number: names are not looked up.</summary>
    public void Init(string serverHost, int port, string key)
    {
        serverEndPoint = new IPEndPoint(IPAddress.Parse(serverHost), port);
        var listener = new EventBasedNetListener();
        listener.PeerConnectedEvent += _ => IsConnected = true;
        listener.PeerDisconnectedEvent += (peer, info) =>
        {
            Logger.Debug("StatusChanged {0}: {1}", info.Reason, info.AdditionalData.AvailableBytes);
            IsConnected &= peer != server;
        };
        listener.NetworkReceiveEvent += (_, message, _, _) => Guard.Run(nameof(NetworkCore), () => ProcessDataMessage(message.GetRemainingBytesSpan()));
        client = new NetManager(listener) { AutoRecycle = true, IPv6Enabled = serverEndPoint.AddressFamily == AddressFamily.InterNetworkV6 };
        codec = new MessageCodec(key);
        Logger.Info("NetworkCore initialized, server={0}, ipv6={1}", serverEndPoint, client.IPv6Enabled);
        Initialized?.Invoke();
    }

    public void Connect()
    {
        Logger.Info("Client Connect");
        if (client != null && (client.IsRunning || client.Start()))
        {
            server = client.Connect(serverEndPoint!, NetworkID);
        }
    }

    public void Disconnect()
    {
        Logger.Info("Client Disconnect");
        IsConnected = false;
        server?.Disconnect("Client Disconnect"u8);
        server = null;
    }

    public void Send(BitBuffer message)
    {
        if (server != null && IsConnected)
        {
            codec!.EncodeMessage(message);
            server.Send(message.Bytes, DeliveryMethod.ReliableOrdered);
        }
    }

    /// <summary>Reads what has come since the last frame.</summary>
    public void GetMessage() => client?.PollEvents();

    public void Shutdown()
    {
        IsConnected = false;
        client?.DisconnectAll("Client Shutdown"u8);
        client?.Stop();
    }

    public void Dispose() => Shutdown();

    private void ProcessDataMessage(ReadOnlySpan<byte> bytes)
    {
        var message = new BitBuffer();
        message.Write(bytes);
        codec!.DecodeMessage(message);
        var code = message.ReadUInt16();
        if (Handlers.GetHandler(code) is { } handler)
        {
            handler(message);
            return;
        }

        Logger.Warn("Unhandled data message, type: {0} size: {1} bytes", (ClientServiceMsgType)code, message.LengthBytes);
    }
}
