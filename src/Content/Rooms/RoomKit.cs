using Drossmere.Content.Levels;
using Drossmere.Content.Tables;

namespace Drossmere.Content.Rooms;

/// <summary>
/// The shell of a room: floor, back wall, side walls and a lamp, poor at its first look and loved at its third. The middle
/// of the floor is the origin. Furniture keeps to the back; people walk in front of z = 0.1.
/// </summary>
public static class RoomKit
{
    public const float Width = BuildingPlan.CellWidth;
    public const float Depth = BuildingPlan.CellDepth;

    /// <summary>The floor of the room above is this thick.</summary>
    public const float Slab = 0.12f;

    /// <summary>From the floor to the ceiling.</summary>
    public const float Height = BuildingPlan.StoreyHeight - Slab;

    /// <summary>The face of the back wall.</summary>
    public const float Back = -0.63f;

    /// <summary>Where the panelling ends, and the eye: the floor above hides the wall from about 0.85 up.</summary>
    public const float PanelHeight = 0.42f;

    private const float Front = Depth / 2;

    private static readonly Colour BareWood = Paint.Wood.Mix(Paint.Concrete, 0.45f).Darker(0.1f);

    /// <summary>Puts a thing with its back against the back wall, so high above the floor.</summary>
    public static Shape AtWall(this Shape thing, float x = 0, float y = 0) => thing.At(x, y, Back - thing.Bounds.Low.Z);

    /// <summary>The whole shell. What stands in it is added: <c>[Shell(Wallpaper.Lilac, look), Bed(look).AtWall()]</c>.</summary>
    public static Shape Shell(Wallpaper paper, int look) =>
    [
        Floor(paper, look),
        BackWall(paper, look),
        Both(side => SideWall(paper, look).At(side * ((Width / 2) - 0.015f))),
    ];

    /// <summary>The shell of a cell without walls: boards, a low rail at the sides, nothing that hides the rooms behind.</summary>
    public static Shape Deck(Wallpaper paper, int look) =>
    [
        Floor(paper with { Flooring = Flooring.Boards }, look),
        Both(side => Corner(paper, look).At(side * ((Width / 2) - 0.035f), 0, 0)),
        Each(look - 1, i => Lantern(0.11f).At((i == 0 ? -1 : 1) * ((Width / 2) - 0.035f), 0.26f, -0.2f)),
    ];

    /// <summary>A room that was cleared and not yet furnished: a swept floor with a rolled-up rug and a broom, and on the wall the colours that somebody is trying out.</summary>
    public static Shape Bare(Wallpaper paper, bool hasWalls) =>
    [
        hasWalls ? Shell(paper, 1) : Deck(paper, 1),
        hasWalls
            ?
            [
                Each(3, i => Sheet(0.17f, 0.3f - (i % 2 * 0.05f), (i == 1 ? paper.Panel : paper.Wall).Lighter(i * 0.1f), 0.2f).Tip(90).Lean((i * 5) - 4).At(-0.2f + (i * 0.19f), 0.5f, Back + 0.012f)),
                Leftovers.Stepladder(Paint.Wood.Lighter(0.35f), paper.Wall).At(-0.42f, 0, -0.36f),
            ]
            : Shape.None,
        Group(
            Cylinder(0.07f, 0.7f, paper.Panel.Lighter(0.15f)),
            Each(2, i => Cylinder(0.073f, 0.03f, Paint.Cream).At(0, 0.16f + (i * 0.35f), 0)),
            Cylinder(0.03f, 0.704f, Paint.Paper)).Lean(90).At(0.3f, 0.07f, -0.38f),
        Group(
            Rod(new(0, 0.1f, 0), new(0, 0.72f, 0), 0.014f, Paint.Wood.Lighter(0.2f)),
            Cylinder(0.055f, 0.12f, Paint.Straw, 0.02f),
            Cylinder(0.026f, 0.02f, Paint.Red).At(0, 0.11f, 0)).Tip(-14).Lean(8).At(0.5f, 0, -0.42f),
    ];

    /// <summary>The floor of halls, landings and porches, which nobody improves.</summary>
    public static Shape Walkway() =>
    [
        Box(Width - 0.004f, Slab - 0.012f, Depth - 0.06f, Paint.Concrete.Darker(0.1f)).At(0, -Slab, -0.02f),
        Box(Width - 0.006f, Slab + 0.004f, 0.05f, Paint.Cream.Darker(0.1f)).At(0, -Slab - 0.004f, Front - 0.035f),
        Tiles(Width, Depth - 0.06f, 1, 8, 0.01f, Paint.Oak.Darker(0.45f), (_, row) => Paint.Oak.Tone(((row % 3) - 1) * 0.06f)).At(0, 0, -0.03f),
    ];

    /// <summary>The shell of a hall or a landing, panelled in the house's colours.</summary>
    public static Shape Passage(Wallpaper paper) =>
    [
        Walkway(),
        BackWall(paper, 2),
        Both(side => SideWall(paper, 2).At(side * ((Width / 2) - 0.015f))),
    ];

    /// <summary>What lies above a room and keeps the sky out.</summary>
    public static Shape Ceiling() => Box(Width, Slab, Depth, Paint.Wood).At(0, Height, 0);

    /// <summary>A board on the floor's edge with a bulb for each level: lit ones for those that are reached.</summary>
    public static Shape NameBoard(int level, int topLevel)
    {
        var step = MathF.Min(0.05f, 0.62f / topLevel);
        var width = (topLevel * step) + 0.04f;
        return Group(
            Box(width, 0.062f, 0.02f, Paint.Ink.Lighter(0.08f)),
            Box(width - 0.016f, 0.046f, 0.022f, 0x6A4638).At(0, 0.008f, 0),
            Each(topLevel, i => Bulb(i < level, MathF.Min(0.015f, step * 0.42f)).At((i + 0.5f - (topLevel / 2f)) * step, 0.031f, 0.014f)))
            .At((Width / 2) - (width / 2) - 0.05f, -Slab + 0.03f, Front - 0.002f);

        static Shape Bulb(bool isLit, float radius) => isLit ? Ball(radius, Paint.Lamplight, 7).AsLamp() : Ball(radius, Paint.Iron, 6);
    }

    /// <summary>The floor slab. Its front edge tells the look: raw with a stud, boarded with two, painted with three stars.</summary>
    private static Shape Floor(Wallpaper paper, int look)
    {
        Colour edge = look switch { 1 => Paint.Concrete.Darker(0.06f), 2 => 0xBC8A60, _ => paper.Panel.Mix(paper.Wall, 0.15f) };
        return
        [
            Box(Width - 0.004f, Slab - 0.012f, Depth - 0.06f, Paint.Concrete.Darker(0.12f)).At(0, -Slab, -0.02f),
            Box(Width - 0.006f, Slab + 0.004f, 0.05f, edge).At(0, -Slab - 0.004f, Front - 0.035f),
            look == 2 ? Box(Width - 0.02f, 0.012f, 0.004f, Paint.Wood.Darker(0.3f)).At(0, -(Slab / 2) - 0.006f, Front - 0.01f) : Shape.None,
            look == 3 ? Box(Width - 0.006f, 0.026f, 0.062f, Paint.Cream).At(0, -0.022f, Front - 0.03f) : Shape.None,
            Each(look, i => Star(look).At((-Width / 2) + 0.09f + (i * 0.085f), -Slab * 0.56f, Front - 0.004f)),
            Covering(paper, look).At(0, 0, -0.03f),
        ];
    }

    private static Shape Star(int look) => look < 3
        ? Board(0.018f, look == 1 ? Paint.Steel.Lighter(0.25f) : Paint.Gold.Lighter(0.15f), Outline.Polygon(4, 0.028f))
        : Board(0.018f, Paint.Gold.Lighter(0.15f), Outline.Star(5, 0.034f, 0.016f));

    private static Shape Covering(Wallpaper paper, int look)
    {
        const float depth = Depth - 0.06f;
        if (look == 1)
        {
            var raw = paper.Flooring == Flooring.Boards ? BareWood : Paint.Concrete.Darker(0.1f);
            return paper.Flooring == Flooring.Boards
                ? Tiles(Width, depth, 1, 8, 0.012f, raw.Darker(0.55f), (_, row) => raw.Tone(Chance(row) * 0.13f))
                : Tiles(Width, depth, 4, 4, 0.008f, raw.Darker(0.35f), (column, row) => raw.Tone(Chance((column * 5) + row) * 0.06f));
        }

        return paper.Flooring switch
        {
            Flooring.Boards => Tiles(Width, depth, 2, 9, 0.007f, paper.Floor.Darker(0.5f), (column, row) => paper.Floor.Tone(((((column + (row * 2)) % 3) - 1) * 0.07f) + (look == 3 ? 0.1f : 0))),
            Flooring.Plates => Tiles(Width, depth, 5, 4, 0.01f, paper.Floor.Darker(0.45f), (column, row) => paper.Floor.Tone(((column + row) % 2 * 0.1f) - 0.05f)),
            _ => Tiles(Width, depth, look == 3 ? 9 : 7, look == 3 ? 8 : 6, 0.006f, paper.Panel.Darker(0.2f), (column, row) =>
                (column + row) % 2 == 0 ? paper.Floor : paper.Panel.Mix(paper.Wall, look == 3 ? 0.25f : 0.55f).Lighter(0.1f)),
        };
    }

    /// <summary>Plaster that is off in places, then panelling, then striped paper with a cream trim.</summary>
    private static Shape BackWall(Wallpaper paper, int look)
    {
        var inside = Box(Width, Height + 0.01f, 0.06f, paper.Panel.Darker(0.2f), 0.004f).At(0, -0.01f, Back - 0.05f);
        if (look == 1)
        {
            var plaster = paper.Wall.Mix(Paint.Concrete, 0.62f).Darker(0.05f);
            return
            [
                inside,
                Sheet(Width, Height, (x, y) => plaster.Tone(-0.1f + (0.12f * y) + (0.05f * MathF.Sin((x * 9) + (y * 7))))).Tip(90).At(0, Height / 2, Back - 0.016f),
                Each(3, i => Patch(paper.Behind, i + look).At(-0.46f + (i * 0.45f), 0.14f + (Chance(i * 3) * 0.05f) + (i % 2 * 0.34f), Back - 0.01f)),
            ];
        }

        var trim = look == 3 ? Paint.Cream : Paint.Wood.Lighter(0.1f);
        var boards = look == 3 ? 9 : 11;
        const float papered = Height - PanelHeight - 0.026f;

        var papering = look == 3
            ? Sheet(Width, papered / 2, (x, _) => (int)(x * 13.999f) % 2 == 1 ? paper.Wall.Lighter(0.16f) : paper.Wall, 0.05f).Scale(1, 1, 2)
            : Sheet(Width, papered, paper.Wall);
        return
        [
            inside,
            papering.Tip(90).At(0, Height - (papered / 2), Back - 0.016f),
            Each(boards, i => Box((Width / boards) - 0.006f, PanelHeight, 0.02f, paper.Panel.Lighter(look == 3 ? 0.04f : i % 2 * 0.07f), 0.004f).At((i + 0.5f - (boards / 2f)) * Width / boards, 0, Back - 0.018f)),
            Box(Width, 0.034f, 0.034f, trim).At(0, PanelHeight - 0.01f, Back - 0.008f),
            Box(Width, 0.05f, 0.03f, look == 3 ? trim : Paint.Wood.Darker(0.12f)).At(0, 0, Back - 0.006f),
        ];
    }

    private static Shape Patch(Walling walling, int seed) => walling switch
    {
        Walling.Boards => Each(4, i => Box(0.3f + (Chance(seed + (i * 3)) * 0.07f), 0.052f, 0.014f, Paint.Wood.Tone((Chance(i + seed) * 0.1f) + 0.08f), 0.005f).At(Chance((i * 5) + seed) * 0.04f, i * 0.058f, 0)),
        Walling.Plates => Group(
            Box(0.34f, 0.2f, 0.012f, Paint.Copper.Mix(Paint.Concrete, 0.3f + (seed % 2 * 0.2f)), 0.005f),
            Each(8, i => Ball(0.011f, Paint.Iron.Lighter(0.15f), 5).At(((i % 4) - 1.5f) * 0.1f, 0.022f + (i / 4 * 0.156f), 0.008f))).Lean(Chance(seed) * 5),
        _ => Bricks(seed),
    };

    private static Shape Bricks(int seed) =>
    [
        .. from row in Enumerable.Range(0, 4)
           from column in Enumerable.Range(0, 3)
           where (column == 1 && row is 1 or 2) || Chance((seed * 31) + (row * 3) + column) > -0.1f
           select Box(0.115f, 0.05f, 0.02f, Paint.Brick.Lighter(0.1f + (Chance(row + (column * 7) + seed) * 0.1f)), 0.006f).At(((column - 1) * 0.125f) + (row % 2 * 0.06f), row * 0.058f, 0),
    ];

    /// <summary>Reaches half the depth and is cut low in front, so that both rooms stay open to the eye.</summary>
    private static Shape SideWall(Wallpaper paper, int look) =>
    [
        Board(0.03f, look == 1 ? Paint.Concrete.Darker(0.05f) : paper.Wall.Darker(0.1f), (-Front, 0), (-0.12f, 0), (-0.12f, PanelHeight), (-0.27f, 0.54f), (-0.27f, Height - 0.02f), (-Front, Height - 0.02f)).Turn(-90),
        Box(0.042f, PanelHeight + 0.01f, 0.03f, look == 1 ? Paint.Wood.Darker(0.1f) : look == 2 ? Paint.Wood.Lighter(0.1f) : Paint.Cream, 0.006f).At(0, 0, -0.12f),
        Post(look).At(0, 0, Front - 0.045f),
    ];

    /// <summary>The thin post that carries the storey above.</summary>
    private static Shape Post(int look) => look == 1
        ? Box(0.03f, Height, 0.045f, Paint.Wood.Lighter(0.08f))
        :
        [
            Box(0.028f, Height, 0.045f, Paint.Cream.Darker(0.06f)),
            Box(0.03f, 0.05f, 0.065f, Paint.Cream.Darker(0.2f)).At(0, Height - 0.05f, 0),
            Box(0.03f, 0.035f, 0.065f, Paint.Cream.Darker(0.2f)),
        ];

    /// <summary>Low rails at the back half of a deck's side.</summary>
    private static Shape Corner(Wallpaper paper, int look)
    {
        var wood = look == 3 ? Paint.Cream.Darker(0.04f) : Paint.Wood.Lighter(0.1f);
        return
        [
            Each(2, i => Box(0.045f, 0.26f, 0.045f, wood).At(0, 0, -0.56f + (i * 0.36f))),
            Box(0.03f, 0.03f, 0.4f, wood.Lighter(0.1f)).At(0, 0.2f, -0.38f),
            look > 1 ? Box(0.022f, 0.022f, 0.4f, look == 3 ? paper.Panel : wood).At(0, 0.1f, -0.38f) : Shape.None,
        ];
    }
}
