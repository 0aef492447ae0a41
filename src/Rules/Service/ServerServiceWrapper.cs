using System.Reflection;

namespace Drossmere.Rules.Service;

/// <summary>
/// The queue between the client and the server in the same process: a request made in this frame runs at the
/// server's next update, never inside the client's call.
/// </summary>
public class ServerServiceWrapper : DispatchProxy
{
    private IServerService server = null!;
    private Queue<Action> writeQueue = new();
    private Queue<Action> readQueue = new();

    /// <summary>What the client calls.</summary>
    public IServerService Client => (IServerService)(object)this;

    /// <summary>Takes all requests for a server.</summary>
    public static ServerServiceWrapper Before(IServerService server)
    {
        var wrapper = (ServerServiceWrapper)Create<IServerService, ServerServiceWrapper>();
        wrapper.server = server;
        return wrapper;
    }

    /// <summary>The calls made since this was last asked; new ones gather in the other queue.</summary>
    public Queue<Action> GetQueue()
    {
        (writeQueue, readQueue) = (readQueue, writeQueue);
        return readQueue;
    }

    protected override object? Invoke(MethodInfo? targetMethod, object?[]? args)
    {
        writeQueue.Enqueue(() => targetMethod!.Invoke(server, BindingFlags.DoNotWrapExceptions, binder: null, args, culture: null));
        return null;
    }
}
