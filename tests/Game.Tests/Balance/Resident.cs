namespace Drossmere.Game.Tests.Balance;

/// <summary>Somebody who does one thing after the other.</summary>
internal sealed class Resident
{
    private readonly Queue<(object What, double Seconds, Action Done)> chores = new();
    private double left;

    public int Chores => chores.Count;

    public bool IsAskedTo(object what) => chores.Any(chore => Equals(chore.What, what));

    /// <summary>Adds a chore, which takes some seconds, the way there included.</summary>
    public void Ask(object what, double seconds, Action done)
    {
        if (chores.Count == 0)
        {
            left = seconds;
        }

        chores.Enqueue((what, seconds, done));
    }

    public void Work(double seconds)
    {
        left -= seconds;
        while (chores.Count > 0 && left <= 0)
        {
            chores.Dequeue().Done();
            left += chores.TryPeek(out var next) ? next.Seconds : 0;
        }
    }
}
