/*
 * Subscribes to the reply events of ClientService by reflection, so that a new event is caught
 * without a change here. Attach picks the Listen overload by the number of values an event carries
 * and turns each call into a Reply.
 */
using System.Reflection;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Server;

/// <summary>Listens to every reply of the server at once.</summary>
internal static class ReplyCatcher
{
    /// <summary>
    /// Push events are left out, as RulesGame follows them itself.
    /// </summary>
    private static readonly EventInfo[] Events = [.. typeof(ClientService).GetEvents().Where(known => !known.Name.StartsWith("Push", StringComparison.Ordinal))];

    /// <summary>
    /// Keyed by the number of type parameters, 0 to 4; an event with five values would fail the
    /// lookup in Attach until an overload is added.
    /// </summary>
    private static readonly Dictionary<int, MethodInfo> Listeners = typeof(ReplyCatcher).GetMethods(BindingFlags.NonPublic | BindingFlags.Static)
        .Where(method => method.Name == nameof(Listen))
        .ToDictionary(method => method.GetGenericArguments().Length);

    public static void Attach(ClientService client, Action<Reply> caught)
    {
        foreach (var known in Events)
        {
            var types = known.EventHandlerType!.GetGenericArguments();
            // Only generic overloads can be closed over types.
            var listener = types.Length == 0 ? Listeners[0] : Listeners[types.Length].MakeGenericMethod(types);
            known.AddEventHandler(client, (Delegate)listener.Invoke(null, [known.Name, caught])!);
        }
    }

    private static Action Listen(string name, Action<Reply> caught) => () => caught(new Reply(name, []));

    private static Action<T> Listen<T>(string name, Action<Reply> caught) => value => caught(new Reply(name, [value]));

    private static Action<T1, T2> Listen<T1, T2>(string name, Action<Reply> caught) => (a, b) => caught(new Reply(name, [a, b]));

    private static Action<T1, T2, T3> Listen<T1, T2, T3>(string name, Action<Reply> caught) => (a, b, c) => caught(new Reply(name, [a, b, c]));

    private static Action<T1, T2, T3, T4> Listen<T1, T2, T3, T4>(string name, Action<Reply> caught) =>
        (a, b, c, d) => caught(new Reply(name, [a, b, c, d]));
}
