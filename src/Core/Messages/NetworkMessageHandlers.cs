namespace Drossmere.Core;

/// <summary>Who reads a message: one handler for each code, given the message from behind the code on.</summary>
public sealed class NetworkMessageHandlers
{
    private static readonly EngineLogger Logger = new(typeof(NetworkMessageHandlers));

    private readonly Dictionary<ushort, Action<BitBuffer>> handlers = [];

    /// <summary>A second handler for a code takes the place of the first.</summary>
    public void RegisterHandler(ushort msgType, Action<BitBuffer>? handler)
    {
        if (handler == null)
        {
            Logger.Error("Handler is null");
            return;
        }

        if (handlers.ContainsKey(msgType))
        {
            Logger.Warn("Replace replace {0}", msgType);
        }

        Logger.Trace("RegisterHandler msgType: {0} handler {1}", msgType, handler.Method.Name);
        handlers[msgType] = handler;
    }

    public void UnregisterHandler(ushort msgType)
    {
        if (handlers.Remove(msgType))
        {
            Logger.Trace("UnregisterHandler msgType: {0}", msgType);
        }
        else
        {
            Logger.Warn("Unregistered msgType {0}", msgType);
        }
    }

    /// <summary>Takes over another table, none of whose codes may be known here.</summary>
    public void AddHandlers(NetworkMessageHandlers newHandlers)
    {
        foreach (var (msgType, handler) in newHandlers.handlers)
        {
            handlers.Add(msgType, handler);
        }
    }

    public Action<BitBuffer>? GetHandler(ushort msgType) => handlers.GetValueOrDefault(msgType);

    public void ClearHandler() => handlers.Clear();
}
