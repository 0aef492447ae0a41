namespace Drossmere.Core;

/// <summary>The handlers of a property change, called in the order in which they came.</summary>
public sealed class BindingEvent
{
    private readonly List<Action<object, string?>?> handlers = [];
    private int calls;
    private bool hasGaps;

    public void Add(Action<object, string?>? handler)
    {
        if (handler != null)
        {
            handlers.Add(handler);
        }
    }

    public void Remove(Action<object, string?>? handler)
    {
        var index = handler == null ? -1 : handlers.IndexOf(handler);
        if (index < 0)
        {
            return;
        }

        if (calls == 0)
        {
            handlers.RemoveAt(index);
            return;
        }

        // A gap in place of a shift: else a handler that removes itself would make the next one miss the change.
        handlers[index] = null;
        hasGaps = true;
    }

    /// <summary>Calls every handler, also those that are added meanwhile.</summary>
    public void Invoke(object sender, string? propertyName)
    {
        calls++;
        try
        {
            for (var i = 0; i < handlers.Count; i++)
            {
                handlers[i]?.Invoke(sender, propertyName);
            }
        }
        finally
        {
            if (--calls == 0 && hasGaps)
            {
                handlers.RemoveAll(static handler => handler == null);
                hasGaps = false;
            }
        }
    }

    /// <summary>Stores and announces a value unless it is the old one; tells whether it did.</summary>
    public bool Set<T>(object sender, ref T storage, T value, string? propertyName)
    {
        if (EqualityComparer<T>.Default.Equals(storage, value))
        {
            return false;
        }

        storage = value;
        Invoke(sender, propertyName);
        return true;
    }

    /// <summary>The same for a value that is kept elsewhere, where <paramref name="updateAction"/> stores it.</summary>
    public bool Set<T>(object sender, T storage, T value, Action<T> updateAction, string? propertyName)
    {
        if (EqualityComparer<T>.Default.Equals(storage, value))
        {
            return false;
        }

        updateAction(value);
        Invoke(sender, propertyName);
        return true;
    }

    public int EventCount() => handlers.Count(static handler => handler != null);

    /// <summary>One line a handler, for those who look for a forgotten one.</summary>
    public string GetEventInfo() =>
        string.Join('\n', handlers.OfType<Action<object, string?>>().Select(static handler => $"{handler.Target}.{handler.Method.Name}"));
}
