namespace Drossmere.Game.Tests.Playthroughs;

/// <summary>How somebody plays.</summary>
internal sealed record Habits
{
    /// <summary>Buys what pays back soonest, not what is cheapest.</summary>
    public bool Reckons { get; init; }

    /// <summary>Seconds between two looks at the screen.</summary>
    public double LooksEvery { get; init; } = 1;

    /// <summary>Keeps the double income running.</summary>
    public bool DoublesIncome { get; init; }

    /// <summary>Sends people for mushrooms, Sackmen and burgers.</summary>
    public bool GoesOutdoors { get; init; } = true;
}
