namespace Drossmere.Game.Client.Shell;

/// <summary>What waits until the player is back on the first screen, each in its turn.</summary>
internal sealed class PendingActions
{
    private readonly List<Pending> queue = [];
    private Pending? current;
    private float waited;

    public bool IsEmpty => queue.Count == 0;

    /// <param name="delay">Seconds from when it is the next one.</param>
    public void Add(Action? action, Func<bool>? condition, float delay, bool first)
    {
        var pending = new Pending(action, condition, delay);
        if (first)
        {
            queue.Insert(0, pending);
            current = null;
        }
        else
        {
            queue.Add(pending);
        }
    }

    /// <summary>Does the next one; false while that has to wait.</summary>
    public bool TryNext()
    {
        var next = queue[0];
        if (current != next)
        {
            (current, waited) = (next, 0);
        }

        waited += App.Current.Clock.FrameTime;
        if (waited < next.Delay || next.Condition?.Invoke() == false)
        {
            return false;
        }

        current = null;
        queue.Remove(next);
        Guard.Run(this, () => next.Action?.Invoke());
        return true;
    }

    private sealed record Pending(Action? Action, Func<bool>? Condition, float Delay);
}
