namespace Drossmere.Game.Tests.Balance;

/// <summary>How somebody plays.</summary>
internal sealed record Habits
{
    /// <summary>
    /// Like most people: he needs a moment before he looks up again, buys one thing at a time, goes now for what is cheap
    /// and now for what the cards recommend, and takes half of what he is offered.
    /// </summary>
    public static readonly Habits Human = new() { LooksEvery = 6, Dawdles = 6, BuysOneByOne = true, Reckons = 0.5, TakesOffers = 0.5 };

    /// <summary>The same, but never says no.</summary>
    public static readonly Habits Eager = Human with { TakesOffers = 1 };

    /// <summary>How often he wants what pays back soonest, not what is cheapest.</summary>
    public double Reckons { get; init; }

    /// <summary>Seconds between two looks at the screen.</summary>
    public int LooksEvery { get; init; } = 1;

    /// <summary>How many seconds more it may take him.</summary>
    public int Dawdles { get; init; }

    /// <summary>Buys one thing at a look, not all that he can pay for.</summary>
    public bool BuysOneByOne { get; init; }

    /// <summary>How much he takes of what is offered for a commercial.</summary>
    public double TakesOffers { get; init; }

    /// <summary>Keeps the double income running.</summary>
    public bool DoublesIncome { get; init; }

    /// <summary>Sends people for mushrooms, Sackmen and burgers.</summary>
    public bool GoesOutdoors { get; init; } = true;
}
