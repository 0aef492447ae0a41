using System.Runtime.CompilerServices;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Content.Tables;

/// <summary>
/// A room that can be built. What it costs and earns follows from its house; its id is the name under which it is declared.
/// </summary>
public sealed class Room
{
    /// <summary>Ways that stand from the first day and are never improved: people walk, wait and sleep there.</summary>
    public static readonly Room Hall = Way(), Porch = Way(), Ramp = Way(), Landing = Way();

    private Room(string id, FloorType kind) => (Id, Kind) = (id, kind);

    public string Id { get; }

    public FloorType Kind { get; }

    /// <summary>Seconds between two collections at level 1.</summary>
    public double CoolDown { get; private init; }

    /// <summary>What its levels cost beside those of other rooms that are improved at the same time.</summary>
    public double Cost { get; private init; }

    /// <summary>What it earns beside other rooms that cost as much.</summary>
    public double Worth { get; private init; } = 1;

    public bool IsWay => Kind == FloorType.BaseFloor;

    /// <summary>Its residents collect gold here, at first every so many seconds.</summary>
    public static Room Earns(double coolDown, double cost, double worth, [CallerMemberName] string id = "") => new(id, FloorType.Production) { CoolDown = coolDown, Cost = cost, Worth = worth };

    /// <summary>Raises all gold of the house.</summary>
    public static Room Raises(double cost, [CallerMemberName] string id = "") => new(id, FloorType.Buff) { Cost = cost };

    /// <summary>Carries a turret.</summary>
    public static Room Shoots(double cost, [CallerMemberName] string id = "") => new(id, FloorType.Attack) { Cost = cost };

    public override string ToString() => Id;

    private static Room Way() => new("Walkway", FloorType.BaseFloor);
}
