/*
 * Registers handlers by code in one collection, merges them into another and checks which one
 * answers.
 */
using Drossmere.Core;

namespace Drossmere.Game.Tests.Core.Messages;

public sealed class NetworkMessageHandlersTests
{
    [Fact]
    public void TheLastHandlerRegisteredForACodeReadsIt()
    {
        var read = new List<string>();
        var service = new NetworkMessageHandlers();
        service.RegisterHandler(7, _ => read.Add("first"));
        service.RegisterHandler(7, _ => read.Add("second"));
        // A null handler does not displace the one already registered.
        service.RegisterHandler(7, null);
        var host = new NetworkMessageHandlers();
        host.AddHandlers(service);
        host.GetHandler(7)!(new BitBuffer());
        Assert.Equal(["second"], read);
        // Merging, unlike registering, refuses a code that is already taken.
        Assert.Throws<ArgumentException>(() => host.AddHandlers(service));
        host.UnregisterHandler(7);
        Assert.Null(host.GetHandler(7));
    }
}
