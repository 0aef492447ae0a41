using Drossmere.Content.Rooms;
using Drossmere.Content.Tables;
using Drossmere.Core;

namespace Drossmere.Content.Levels;

/// <summary>What stands of a house from the first day: footing, hall, landings, ladders, porch, steps and outer walls.</summary>
internal static class HouseFrame
{
    public const float DoorWidth = 0.56f;
    public const float DoorHeight = 0.9f;

    private const float Width = BuildingPlan.CellWidth;
    private const float Depth = BuildingPlan.CellDepth;

    /// <summary>Ladders stand this far beside the middle, in turn on both sides, so that nobody steps into a hatch.</summary>
    private const float LadderSide = 0.34f;

    /// <summary>A ladder between landings stands at the back wall, one into a room where its floor is free.</summary>
    private const float LadderAtWall = -0.46f;
    private const float LadderInRoom = 0.12f;

    /// <summary>How far before the rungs people climb.</summary>
    private const float ClimberDistance = 0.17f;

    private static readonly float[] StepHeights = [0.11f, 0.055f];

    public static Shape Build(FloorPlan plan, HouseStyle style)
    {
        var ways = plan.Rooms.Where(each => each.Value.IsWay).Select(each => each.Key).ToArray();
        return
        [
            .. plan.Rooms.Keys.Where(cell => cell.y == 0).Select(cell => Footing().At(plan.PlaceOf(cell) with { Y = 0 })),
            .. ways.Select(cell => (HasWalls(plan, cell) ? RoomKit.Passage(style.Hall) : Platform(plan, cell, style)).At(plan.PlaceOf(cell))),
            .. ways.Where(cell => HasWalls(plan, cell)).Select(cell => CeilingLamp(2, style.Trim, x: 0, z: 0.12f).At(plan.PlaceOf(cell))),
            Coats(style).At(plan.PlaceOf(plan.Hall)),
            .. plan.Ladders.Index().Where(ladder => plan.Rooms[ladder.Item.High].IsWay && HasWalls(plan, ladder.Item.High))
                .Select(ladder => Landing(style, isTop: !plan.Ladders.Skip(ladder.Index + 1).Any()).Scale(ladder.Index % 2 == 0 ? 1 : -1, 1, 1).At(plan.PlaceOf(ladder.Item.High))),
            .. plan.Ladders.Select((ladder, i) => Ladder(plan, ladder.Low, ladder.High, i, style)),
            .. plan.Rooms.Keys.Where(cell => HasWalls(plan, cell)).SelectMany(cell => OuterWalls(plan, cell, style)),
            Entrance(style).Turn(YawOf(plan.Exit.Side)).At(Threshold(plan)),
        ];
    }

    /// <summary>Whether a cell has a back wall: all but what lies before the house, and open roofs with nothing above.</summary>
    public static bool HasWalls(FloorPlan plan, Vec3PosInt cell) => cell.z >= 0 && !RoomModels.IsOpen(plan.Rooms[cell]) &&
        (!plan.Rooms[cell].IsWay || plan.Rooms.ContainsKey(cell + new Vec3PosInt(0, 1, 0)) || plan.Rooms.Any(each => !each.Value.IsWay && each.Key.y == cell.y && each.Key.z == cell.z && !RoomModels.IsOpen(each.Value)));

    /// <summary>What stands in a cell until its room is built, different from its neighbours.</summary>
    public static Shape Unbuilt(FloorPlan plan, Vec3PosInt cell, HouseStyle style)
    {
        var carries = style.IsRoofed || plan.Rooms.ContainsKey(cell + new Vec3PosInt(0, 1, 0));
        var ruin = new Ruin(style, RoomModels.PaperOf(plan.Rooms[cell]), seed: ((cell.x + 10) * 7) + (cell.y * 11) + cell.z + 1, carries);
        return HasWalls(plan, cell) ? ruin.Room() : ruin.Deck();
    }

    /// <summary>The points at which people climb a ladder, from its foot up. They look at the rungs.</summary>
    public static Vector3[] Climb(FloorPlan plan, Vec3PosInt low, Vec3PosInt high, int number)
    {
        var foot = LadderFoot(plan, low, high, number) + new Vector3(0, 0, ClimberDistance);
        return [foot, foot with { Y = plan.PlaceOf(high).Y }];
    }

    /// <summary>The points of the way out, from the floor inside to the yard.</summary>
    public static Vector3[] StepsOut(FloorPlan plan)
    {
        var out_ = Outwards(plan.Exit.Side);
        var edge = Threshold(plan);
        return
        [
            edge - (out_ * 0.16f),
            (edge + (out_ * 0.16f)) with { Y = StepHeights[0] },
            (edge + (out_ * 0.44f)) with { Y = StepHeights[1] },
            (edge + (out_ * 0.72f)) with { Y = 0 },
        ];
    }

    /// <summary>The middle of the doorsill, on the edge of the floor.</summary>
    public static Vector3 Threshold(FloorPlan plan)
    {
        var (cell, side) = plan.Exit;
        return plan.PlaceOf(cell) + (Outwards(side) * (side.x == 0 ? Depth : Width) / 2);
    }

    /// <summary>How something is turned that looks out of a side of a cell, in degrees.</summary>
    public static float YawOf(Vec3PosInt side) => side.x * 90;

    private static Vector3 Outwards(Vec3PosInt side) => new(side.x, 0, -side.z);

    private static Shape Footing() => Box(Width + 0.1f, 0.05f, Depth + 0.1f, Paint.Concrete.Darker(0.28f));

    /// <summary>Porches, ramps and landings on open roofs: boards, and a rail where it goes down at the side.</summary>
    private static Shape Platform(FloorPlan plan, Vec3PosInt cell, HouseStyle style) =>
    [
        RoomKit.Walkway(),
        .. new[] { -1, 1 }.Where(side => !plan.Rooms.ContainsKey(cell + new Vec3PosInt(side, 0, 0)) && plan.Exit != (cell, new Vec3PosInt(side, 0, 0)))
            .Select(side => Rail(Depth - 0.1f, style.Timber).Turn(90).At(side * ((Width / 2) - 0.04f), 0, 0)),
    ];

    private static Shape Rail(float length, Colour wood) =>
    [
        Each(3, i => Box(0.045f, 0.32f, 0.045f, wood.Lighter(0.1f)).At((i - 1) * (length - 0.045f) / 2, 0, 0)),
        Each(2, i => Box(length, 0.028f, 0.03f, wood.Lighter(0.22f)).At(0, 0.14f + (i * 0.15f), 0)),
    ];

    /// <summary>What people leave in the hall, on the side without a ladder.</summary>
    private static Shape Coats(HouseStyle style)
    {
        Colour[] coats = [Paint.Teal, Paint.Gold, Paint.Terracotta];
        return
        [
            Box(0.62f, 0.05f, 0.03f, style.Timber).At(-0.32f, 0.62f, RoomKit.Back),
            Each(3, i => Cushion(0.13f, 0.3f - (i * 0.03f), 0.07f, coats[i], 0.03f).At(-0.52f + (i * 0.2f), 0.33f + (i * 0.03f), RoomKit.Back + 0.05f)),
            Each(3, i => Both(side => Group(
                Box(0.045f, 0.035f, 0.1f, coats[(i + 1) % 3].Darker(0.15f)),
                Cylinder(0.026f, 0.09f, coats[(i + 1) % 3].Darker(0.1f)).At(0, 0.02f, -0.02f)).At(-0.52f + (i * 0.2f) + (side * 0.033f), 0, -0.42f))),
            Rug(0.62f, 0.32f, style.Door.Lighter(0.12f), Paint.Cream).At(0, 0, 0.3f),
        ];
    }

    /// <summary>A runner for cold feet, and a picture over the hatch on the right; wooden walls are pretty without one.</summary>
    private static Shape Landing(HouseStyle style, bool isTop) =>
    [
        Rug(0.84f, 0.26f, style.Hall.Panel, Paint.Cream).At(0, 0, 0.4f),
        isTop ? Corner(style)
            : style.Hall.Behind == Walling.Boards ? Shape.None
            : Picture(0.32f, 0.24f, Paint.Gold, Paint.Sky, style.Blossom).At(0.34f, 0.54f, RoomKit.Back),
    ];

    /// <summary>A quiet place on the highest landing, left of the hatch.</summary>
    private static Shape Corner(HouseStyle style) =>
    [
        BoardOn(0.5f, Crate(0.2f)).At(-0.36f, 0, -0.44f),
        Plant(0.24f, style.Trim).At(-0.5f, 0.235f, -0.46f),
        Books(4, 0.12f).At(-0.34f, 0.235f, -0.46f),
        Picture(0.3f, 0.24f, Paint.Cream, Paint.Sky, Paint.Leaf).At(-0.36f, 0.58f, RoomKit.Back),
    ];

    private static Vector3 LadderFoot(FloorPlan plan, Vec3PosInt low, Vec3PosInt high, int number)
    {
        var foot = plan.PlaceOf(low);
        var back = high.z > low.z ? -(Depth / 2) + 0.06f : plan.Rooms[high].IsWay ? LadderAtWall : LadderInRoom;
        return foot + new Vector3(number % 2 == 0 ? LadderSide : -LadderSide, 0, back);
    }

    private static Shape Ladder(FloorPlan plan, Vec3PosInt low, Vec3PosInt high, int number, HouseStyle style)
    {
        var foot = LadderFoot(plan, low, high, number);
        var rise = plan.PlaceOf(high).Y - foot.Y;
        return
        [
            Furniture.Ladder(rise + 0.36f, number % 2 == 0 ? style.Trim : style.Door, 0.27f).At(foot),
            high.z > low.z ? Shape.None : Hatch(style).At(foot + new Vector3(0, rise, 0.06f)),
        ];
    }

    /// <summary>A dark opening in the floor with a frame and its lid leant back.</summary>
    private static Shape Hatch(HouseStyle style) =>
    [
        Box(0.46f, 0.006f, 0.4f, Paint.Ink.Darker(0.4f), 0.001f).Flat(),
        Both(side => Box(0.03f, 0.02f, 0.44f, style.Timber.Lighter(0.15f)).At(side * 0.24f, 0, 0)),
        Both(side => Box(0.5f, 0.02f, 0.03f, style.Timber.Lighter(0.15f)).At(0, 0, side * 0.21f)),
    ];

    /// <summary>Beside the last room of a row, broken away in steps towards the viewer so that the room can be read.</summary>
    private static IEnumerable<Shape> OuterWalls(FloorPlan plan, Vec3PosInt cell, HouseStyle style)
    {
        foreach (var side in new[] { -1, 1 })
        {
            if (!plan.Rooms.ContainsKey(cell + new Vec3PosInt(side, 0, 0)))
            {
                var isTop = !plan.Rooms.ContainsKey(cell + new Vec3PosInt(0, 1, 0));
                var paint = cell.y % 2 == 1 ? style.Band ?? style.Wall : style.Wall;
                var wall = style.Walling switch
                {
                    Walling.Boards => Boarding(paint, cell.y + side, isTop),
                    Walling.Plates => Plating(paint, isTop),
                    _ => Masonry(paint, cell.y + side, isTop),
                };
                yield return wall.At(plan.PlaceOf(cell) + new Vector3(side * ((Width / 2) + 0.055f), -0.1f, 0));
            }
        }
    }

    private static Shape Masonry(Colour brick, int seed, bool isTop)
    {
        const int courses = 7;
        const float course = BuildingPlan.StoreyHeight / courses;
        return Each(isTop ? courses - 2 : courses, row =>
        {
            var front = EdgeOf(row, seed);
            var length = front + (Depth / 2) + 0.06f;
            return
            [
                Box(0.11f, course - 0.004f, length, brick.Tone(0.06f), 0.008f).At(0, row * course, front - (length / 2)),
                Each(2, i => Both(side => Box(0.022f, course * 0.62f, 0.14f, brick.Tone(0.04f + (Chance((row * 5) + i + seed) * 0.1f)), 0)
                    .At(side * 0.055f, course * (row + 0.16f), front - 0.1f - (i * 0.25f) - (row % 2 * 0.12f)))),
            ];
        });
    }

    private static Shape Boarding(Colour wood, int seed, bool isTop)
    {
        const int boards = 7;
        const float board = BuildingPlan.StoreyHeight / boards;
        return Each(isTop ? boards - 1 : boards, row =>
        {
            var front = EdgeOf(row, seed);
            var length = front + (Depth / 2) + 0.06f;
            return
            [
                Box(0.07f, board - 0.008f, length, wood.Tone((Chance(row + seed) * 0.08f) + 0.04f), 0.012f).Tip(Chance(row * 3) / 2).At(0, row * board, front - (length / 2)),
                Both(side => Box(0.1f, BuildingPlan.StoreyHeight / boards, 0.05f, wood.Lighter(0.3f)).At(0, row * board, -0.5f + (side * 0.14f))),
            ];
        });
    }

    /// <summary>A plate cut in a curve, with a round window, as ships have them.</summary>
    private static Shape Plating(Colour paint, bool isTop)
    {
        const float back = -(Depth / 2) - 0.06f;
        var top = isTop ? BuildingPlan.StoreyHeight - 0.16f : BuildingPlan.StoreyHeight;
        return
        [
            Board(0.08f, paint, (-back, 0), (-0.1f, 0), (-0.08f, 0.3f), (0, 0.52f), (0.16f, 0.74f), (0.24f, top - 0.06f), (0.3f, top), (-back, top)).Turn(90),
            Both(side => Porthole(0.12f).Turn(side * 90).At(side * 0.042f, 0.72f, -0.42f)),
        ];
    }

    /// <summary>How far to the front a course of the wall still stands.</summary>
    private static float EdgeOf(int row, int seed) => 0.02f - (row * 0.045f) + (row % 2 * 0.04f) + (Chance(row + (seed * 11)) * 0.03f);

    /// <summary>Frame, awning, lanterns and two steps. The sill is the origin; the way out goes towards the viewer.</summary>
    private static Shape Entrance(HouseStyle style)
    {
        var frame = style.Trim.Darker(0.08f);
        return
        [
            Each(2, i => Box(0.66f + (i * 0.04f), StepHeights[i], 0.3f, Paint.Concrete.Lighter(0.06f + (i * 0.05f))).At(0, -BuildingPlan.GroundFloor, 0.16f + (i * 0.28f))),
            Both(side => Box(0.07f, DoorHeight + 0.06f, 0.08f, frame).At(side * ((DoorWidth / 2) + 0.035f), 0, -0.04f)),
            Box(DoorWidth + 0.2f, 0.08f, 0.09f, frame).At(0, DoorHeight, -0.04f),
            (style.AboveDoor ?? Awning(style.Awning)).At(0, DoorHeight + 0.08f, -0.04f),
            Both(side => Lantern().At(side * 0.42f, 0.62f, 0.05f)),
        ];
    }

    private static Shape Awning(Colour stripe) =>
        Each(7, i => Box(0.118f, 0.022f, 0.36f, i % 2 == 0 ? stripe : Paint.Cream, 0.006f).At((i - 3) * 0.12f, 0, 0.16f)).Tip(24);

    private static Shape Lantern() =>
    [
        Rod(new(0, 0.12f, -0.09f), new(0, 0.14f, 0), 0.008f, Paint.Ink),
        Cylinder(0.03f, 0.02f, Paint.Ink),
        Ball(0.034f, 0.038f, 0.034f, Paint.Lamplight.Lighter(0.25f), 8).AsStreetLamp().At(0, 0.055f, 0),
        Cylinder(0.04f, 0.025f, Paint.Ink, 0.01f).At(0, 0.09f, 0),
        Shape.Light(0.5f, 1.1f, outdoors: true).At(0, 0.05f, 0.2f),
    ];
}
