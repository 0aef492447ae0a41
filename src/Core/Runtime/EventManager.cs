/*
 * Keeps one combined delegate for each event type and calls it from a task of TimeService. Events
 * are matched by the T of the call, not by the class of the object. A type stays in the table only
 * while it has a listener, which QueueEvent relies on.
 */
namespace Drossmere.Core;

/// <summary>Hands events on, a frame later, to whoever listens for their type.</summary>
public sealed class EventManager
{
    private readonly Dictionary<Type, Delegate> listeners = [];

    public static EventManager Instance => App.Current.Get<EventManager>();

    public void AddListener<T>(Action<T> listener) => listeners[typeof(T)] = Delegate.Combine(listeners.GetValueOrDefault(typeof(T)), listener);

    public void RemoveListener<T>(Action<T> listener)
    {
        if (Delegate.Remove(listeners.GetValueOrDefault(typeof(T)), listener) is { } left)
        {
            listeners[typeof(T)] = left;
        }
        else
        {
            listeners.Remove(typeof(T));
        }
    }

    /// <summary>False, and the event is dropped, when nobody listens.</summary>
    public bool QueueEvent<T>(T news)
    {
        if (!listeners.ContainsKey(typeof(T)))
        {
            return false;
        }

        TimeService.Instance?.StartTask(Tell(news));
        return true;
    }

    private IEnumerator<Wait> Tell<T>(T news)
    {
        // The listeners are looked up after the wait, so one that left meanwhile hears nothing and
        // one that came does.
        yield return Wait.Frame;
        (listeners.GetValueOrDefault(typeof(T)) as Action<T>)?.Invoke(news);
    }
}
