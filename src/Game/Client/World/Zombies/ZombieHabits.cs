using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.World.Zombies;

/// <summary>What a zombie does once he has come.</summary>
public enum ZombieWay
{
    /// <summary>Walks about before the wall and goes for people who are outdoors.</summary>
    Wander,

    /// <summary>Walks to the wall, and knocks there for ever.</summary>
    Knock,

    /// <summary>Crosses the wall, and wanders on behind it.</summary>
    Cross,

    /// <summary>Comes through the air and hovers before the house.</summary>
    Fly,

    /// <summary>Stands before the house from the start, and only looks.</summary>
    Stand,
}

/// <summary>What his people can fetch from a zombie for the player.</summary>
public enum ZombieLuggage
{
    None,

    /// <summary>A sack, when the player has everybody carry one.</summary>
    Later,

    /// <summary>A sack from the start, which is all that he pays.</summary>
    Always,
}

/// <summary>All that tells one kind of zombie from the others. Spawner, figure and states read it, so that a new kind is one row.</summary>
/// <param name="Kind">Its name in tables and saved games.</param>
public record ZombieHabits(ZombieKinds Kind, ZombieWay Way)
{
    /// <summary>On the ground.</summary>
    public float Speed { get; init; } = 0.42f;

    /// <summary>Hits of a gun until he sleeps.</summary>
    public int Health { get; init; } = 1;

    /// <summary>From his middle to where shots hit him.</summary>
    public float Girth { get; init; } = 0.26f;

    /// <summary>The most at a time.</summary>
    public int Most { get; init; } = 1;

    /// <summary>So many come in a round, and no more.</summary>
    public bool ComesOnce { get; init; }

    /// <summary>Comes only with the tide, when the helicopter comes.</summary>
    public bool IsTide { get; init; }

    /// <summary>Stays away from the tide.</summary>
    public bool AvoidsTide { get; init; }

    /// <summary>The player is told about him when the first one comes. All others need no introduction.</summary>
    public bool IsIntroduced { get; init; } = true;

    /// <summary>Whoever walks can carry something.</summary>
    public ZombieLuggage Luggage { get; init; } = Way == ZombieWay.Fly ? ZombieLuggage.None : ZombieLuggage.Later;

    /// <summary>How fast he crosses the wall, or flies.</summary>
    public float CrossingSpeed { get; init; } = 1.9f;

    /// <summary>Seconds from one side of the wall to the other.</summary>
    public float CrossingTime { get; init; } = 0.8f;

    /// <summary>Ends with a hop from the top of the wall.</summary>
    public bool HopsDown { get; init; }
}
