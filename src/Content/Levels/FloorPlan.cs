using Drossmere.Content.Tables;
using Drossmere.Core;

namespace Drossmere.Content.Levels;

/// <summary>How the cells of a building hang together: which ladders join them and where the way out is.</summary>
public sealed class FloorPlan
{
    private static readonly Vec3PosInt Front = new(0, 0, -1);
    private static readonly Vec3PosInt Right = new(1, 0, 0);
    private static readonly Vec3PosInt Left = new(-1, 0, 0);

    private readonly House house;

    public FloorPlan(House house, PlanRow[] rows)
    {
        this.house = house;
        foreach (var row in rows.OrderBy(row => row.Storey))
        {
            foreach (var (i, room) in row.Rooms.Index())
            {
                if (room != null)
                {
                    Rooms[new Vec3PosInt(row.Left + i, row.Storey, row.Depth)] = room;
                }
            }
        }
    }

    /// <summary>The rooms by their cells, the lowest storey first.</summary>
    public Dictionary<Vec3PosInt, Room> Rooms { get; } = [];

    /// <summary>Where everybody meets.</summary>
    public Vec3PosInt Hall => CellOf(Room.Hall);

    /// <summary>Where visitors wait; in a building without a porch that is the hall.</summary>
    public Vec3PosInt Porch => Rooms.ContainsValue(Room.Porch) ? CellOf(Room.Porch) : Hall;

    /// <summary>A ladder between each two storeys: from hall or landing to the next landing, or to the top room above.</summary>
    public IEnumerable<(Vec3PosInt Low, Vec3PosInt High)> Ladders
    {
        get
        {
            var low = Hall;
            while (Rooms.Keys.Where(cell => cell.y == low.y + 1 && cell.x == low.x && cell.z >= low.z)
                       .OrderBy(cell => !Rooms[cell].IsWay).ThenBy(cell => cell.z).Take(1).ToArray() is [var high])
            {
                yield return (low, high);
                low = high;
            }
        }
    }

    /// <summary>The cell from which people step outside, and the side on which they do.</summary>
    public (Vec3PosInt Cell, Vec3PosInt Side) Exit
    {
        get
        {
            // What stands before the porch may stand before the way out too: then a ramp leads on.
            for (var cell = Porch; ; cell += Front)
            {
                foreach (var side in new[] { Front, Right, Left })
                {
                    if (!Rooms.ContainsKey(cell + side))
                    {
                        return (cell, side);
                    }
                }
            }
        }
    }

    public Vector3 PlaceOf(Vec3PosInt cell) => house.PlaceOf(cell);

    /// <summary>The ground that the building covers, from its back left to its front right corner.</summary>
    public (Vector2 Low, Vector2 High) Footprint
    {
        get
        {
            var half = new Vector2(BuildingPlan.CellWidth, BuildingPlan.CellDepth) / 2;
            var places = Rooms.Keys.Select(cell => PlaceOf(cell)).Select(place => new Vector2(place.X, place.Z)).ToArray();
            return (places.Aggregate(Vector2.Min) - half, places.Aggregate(Vector2.Max) + half);
        }
    }

    private Vec3PosInt CellOf(Room room) => Rooms.First(each => each.Value == room).Key;
}
