using System.Reflection;
using Drossmere.Core;

namespace Drossmere.Rules.Service;

/// <summary>Makes a message of each call and sends it to the server.</summary>
/// <typeparam name="TCode">How the calls are named in messages.</typeparam>
public abstract class RequestProxy<TCode> : DispatchProxy where TCode : struct, Enum
{
    private static readonly Dictionary<string, ushort> Codes = Enum.GetValues<TCode>().ToDictionary(static code => code.ToString(), static code => Convert.ToUInt16(code, null));

    protected override object? Invoke(MethodInfo? targetMethod, object?[]? args)
    {
        var message = new BitBuffer();
        message.Write(Codes[targetMethod!.Name]);
        CallFormat.Write(message, targetMethod.GetParameters(), args ?? []);
        NetworkCore.Instance.Send(message);
        return null;
    }
}

/// <summary>The game server's requests, when it is elsewhere.</summary>
public class ServerServiceProxy : RequestProxy<ServerServiceMsgType>
{
    public static IServerService Create() => Create<IServerService, ServerServiceProxy>();
}

/// <summary>The requests of the account server.</summary>
public class ServerNetworkServiceProxy : RequestProxy<ServerNetworkServiceMsgType>
{
    public static IServerNetworkService Create() => Create<IServerNetworkService, ServerNetworkServiceProxy>();

    /// <summary>Is no part of the service, but the server knows it.</summary>
    public static void StartLadderTournament()
    {
        var message = new BitBuffer();
        message.Write((ushort)ServerNetworkServiceMsgType.StartLadderTournament);
        NetworkCore.Instance.Send(message);
    }
}
