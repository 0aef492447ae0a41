using Drossmere.Game.Client.World.Characters;

namespace Drossmere.Game.Tests.Balance;

/// <summary>Somebody who does one thing after the other, in the order in which people in the game take up their jobs.</summary>
internal sealed class Resident
{
    private readonly List<Chore> chores = [];
    private Chore? current;
    private double left;

    public int Chores => chores.Count;

    /// <summary>Chores that somebody waits for.</summary>
    public int Urgent => chores.Count(static chore => JobQueue.IsUrgent(chore.Type));

    public bool IsAskedTo(object what) => chores.Exists(chore => Equals(chore.What, what));

    /// <summary>Adds a chore, which takes some seconds, the way there included.</summary>
    public void Ask(CharacterActionType type, object what, double seconds, Action done)
    {
        chores.Add(new Chore(type, what, seconds, done));
        if (current == null)
        {
            left = 0;
            SetOut();
        }
    }

    public void Work(double seconds)
    {
        left -= seconds;
        while (current != null && left <= 0)
        {
            var done = current.Done;
            chores.Remove(current);
            done();
            SetOut();
        }
    }

    private void SetOut()
    {
        current = JobQueue.InTurn(chores, static chore => chore.Type).FirstOrDefault();
        left += current?.Seconds ?? 0;
    }

    private sealed record Chore(CharacterActionType Type, object What, double Seconds, Action Done);
}
