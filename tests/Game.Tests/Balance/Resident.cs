namespace Drossmere.Game.Tests.Balance;

/// <summary>Somebody who does one thing after the other; whatever he is asked for waits for the gold of a few rooms at most.</summary>
internal sealed class Resident
{
    private const int Patience = 2;

    private readonly List<(object What, double Seconds, Action Done, bool CanWait)> chores = [];
    private double left;

    public int Chores => chores.Count;

    /// <summary>Chores that somebody waits for.</summary>
    public int Urgent => chores.Count(static chore => !chore.CanWait);

    public bool IsAskedTo(object what) => chores.Exists(chore => Equals(chore.What, what));

    /// <summary>Adds a chore, which takes some seconds, the way there included.</summary>
    public void Ask(object what, double seconds, Action done, bool canWait = false)
    {
        if (chores.Count == 0)
        {
            left = seconds;
        }

        var place = canWait ? chores.Count : Math.Min(chores.Count, Math.Max(chores.FindLastIndex(static chore => !chore.CanWait) + 1, Patience));
        chores.Insert(place, (what, seconds, done, canWait));
    }

    public void Work(double seconds)
    {
        left -= seconds;
        while (chores.Count > 0 && left <= 0)
        {
            var done = chores[0].Done;
            chores.RemoveAt(0);
            done();
            left += chores.Count > 0 ? chores[0].Seconds : 0;
        }
    }
}
