using System.Runtime.CompilerServices;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Content.Tables;

/// <summary>
/// A room that can be built, with what its first level costs and does; the levels above follow from its house.
/// Its id is the name under which it is declared.
/// </summary>
public sealed class Room
{
    /// <summary>Ways that stand from the first day and are never improved: people walk, wait and sleep there.</summary>
    public static readonly Room Hall = Way(), Porch = Way(), Ramp = Way(), Landing = Way();

    private Room(string id, FloorType kind) => (Id, Kind) = (id, kind);

    public string Id { get; }

    public FloorType Kind { get; }

    public double Price { get; private init; }

    /// <summary>What a room is worth when it earns: in gold, for a room whose pauses are ten seconds long.</summary>
    public double Worth { get; private init; }

    /// <summary>Seconds between two collections at level 1.</summary>
    public double CoolDown { get; private init; }

    public bool IsWay => Kind == FloorType.BaseFloor;

    /// <summary>Its residents collect gold here.</summary>
    public static Room Earns(double price, double worth, double coolDown, [CallerMemberName] string id = "") =>
        new(id, FloorType.Production) { Price = price, Worth = worth, CoolDown = coolDown };

    /// <summary>Raises all gold of the house.</summary>
    public static Room Raises(double price, [CallerMemberName] string id = "") => new(id, FloorType.Buff) { Price = price };

    /// <summary>Carries a turret.</summary>
    public static Room Shoots(double price, double worth, [CallerMemberName] string id = "") =>
        new(id, FloorType.Attack) { Price = price, Worth = worth };

    public override string ToString() => Id;

    private static Room Way() => new("Walkway", FloorType.BaseFloor);
}
