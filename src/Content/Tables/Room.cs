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

    public bool IsWay => Kind == FloorType.BaseFloor;

    /// <summary>Its residents collect gold here, at first every so many seconds. The slower it is, the more it costs and is worth.</summary>
    public static Room Earns(double coolDown, [CallerMemberName] string id = "") => new(id, FloorType.Production) { CoolDown = coolDown };

    /// <summary>Raises all gold of the house.</summary>
    public static Room Raises([CallerMemberName] string id = "") => new(id, FloorType.Buff);

    /// <summary>Carries a turret.</summary>
    public static Room Shoots([CallerMemberName] string id = "") => new(id, FloorType.Attack);

    public override string ToString() => Id;

    private static Room Way() => new("Walkway", FloorType.BaseFloor);
}
