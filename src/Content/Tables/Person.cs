using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Content.Tables;

/// <summary>Somebody who lives in a house. Who has health can fight.</summary>
public sealed record Person(string Id, Grade Grade)
{
    /// <summary>Health and attack as shares of a middling fighter's.</summary>
    public double Health { get; init; }

    public double Attack { get; init; }

    public bool IsLead { get; init; }

    /// <summary>Belongs to the side trip and is there from the start.</summary>
    public bool KeepsTheLight { get; init; }

    /// <summary>Strolls about and does no work.</summary>
    public bool IsPet { get; init; }

    /// <summary>Seconds between two burgers.</summary>
    public float BurgerPause { get; init; }

    public CaptainSkillType Captain { get; init; }

    public Piece? Wears { get; init; }

    public bool Fights => Health > 0;

    public static implicit operator string(Person person) => person.Id;

    /// <summary>Photos of a fighter; they buy stars.</summary>
    public Reward Snapshots(int amount) => new(ItemType.Fragment, Id, amount);
}
