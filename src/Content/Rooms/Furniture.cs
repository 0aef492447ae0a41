/*
 * Builds furniture from boxes, cushions, rods and cylinders, as static functions that take sizes
 * and colours and return a Shape. A piece is modelled around x 0 and z 0 with its front towards
 * positive z, and the caller places it, as the recipes of FarmRooms do. Parts are given by their
 * lower edge, so a top of thickness t under height h is placed at h - t. Some pieces build on
 * others: Bed lays Bedding in its frame, Bunk leans a Ladder on its side, and BoardOn and Rack
 * take shapes from the caller.
 */
namespace Drossmere.Content.Rooms;

/// <summary>Furniture that many rooms share. Beds are 0.2 high, worktops 0.34.</summary>
public static class Furniture
{
    /// <summary>
    /// Default height of Table and basis of Cupboard, and rooms put things down at it, so they line
    /// up when it changes. Literal heights don't follow, such as 0.365 for the rod lying on the
    /// table in FarmKitchen.
    /// </summary>
    public const float WorktopHeight = 0.34f;

    /// <summary>A plain table; things can be put on it at <paramref name="height"/>.</summary>
    public static Shape Table(float width, float depth, Colour colour, float height = WorktopHeight) =>
    [
        Box(width, 0.04f, depth, colour.Lighter(0.2f)).At(0, height - 0.04f, 0),
        Corners((x, z) => Box(0.05f, height - 0.04f, 0.05f, colour).At(x * ((width / 2) - 0.05f), 0, z * ((depth / 2) - 0.04f))),
        Box(width - 0.1f, 0.035f, 0.02f, colour.Darker(0.1f)).At(0, height - 0.085f, (depth / 2) - 0.04f),
    ];

    /// <summary>A board on two crates, barrels or whatever was found.</summary>
    public static Shape BoardOn(float width, Shape support)
    {
        // Measured before the support is moved, so it equals the support's height if that stands
        // on y 0.
        var top = support.Bounds.High.Y;
        // One support serves twice, turned 6 degrees either way so the pair doesn't look copied.
        // The board adds 0.035: on crates of 0.25 things stand at 0.285, the height FarmRadio
        // uses.
        return
        [
            Both(side => support.Turn(side * 6).At(side * width * 0.32f)),
            Box(width, 0.035f, 0.3f, Paint.Wood.Lighter(0.18f)).Turn(1.5f).At(0, top, 0),
        ];
    }

    /// <summary>A cupboard with a door and a worktop.</summary>
    public static Shape Cupboard(float width, Colour colour, Colour? top = null) =>
    [
        Box(width - 0.03f, 0.03f, 0.26f, Paint.Ink.Lighter(0.1f)).At(0, 0, -0.01f),
        Box(width - 0.006f, WorktopHeight - 0.06f, 0.3f, colour).At(0, 0.03f, 0),
        Box(width - 0.05f, WorktopHeight - 0.13f, 0.014f, colour.Lighter(0.18f), 0.005f).At(0, 0.06f, 0.155f),
        Box(0.014f, 0.06f, 0.014f, Paint.Gold, 0.004f).At(width * 0.28f, 0.2f, 0.167f),
        Box(width, 0.03f, 0.33f, top ?? Paint.Cream).At(0, WorktopHeight - 0.03f, 0.005f),
    ];

    /// <summary>A chest of drawers.</summary>
    public static Shape Drawers(float width, float height, Colour colour, int count) =>
    [
        Box(width, height, 0.24f, colour),
        Each(count, i => Group(
            Box(width - 0.04f, (height / count) - 0.03f, 0.014f, colour.Lighter(0.15f), 0.004f),
            Ball(0.012f, Paint.Gold, 6).At(0, (height / count / 2) - 0.015f, 0.014f))
            .At(0, (i * height / count) + 0.015f, 0.122f)),
    ];

    /// <summary>Straw with a blanket, then a wooden bed, then a painted one with a starry quilt.</summary>
    public static Shape Bed(int look, Colour blanket)
    {
        // Look 1 returns early; any other value gets a framed bed.
        if (look == 1)
        {
            // Planks 0.1 deep at steps of 0.125 leave gaps of 0.025. Each layer starts below the
            // top of the one beneath, the straw at 0.045 on planks of 0.05, so no slit shows.
            return
            [
                Each(4, i => Box(0.86f, 0.05f, 0.1f, Paint.Wood.Mix(Paint.Concrete, 0.3f).Darker(i % 2 * 0.05f)).At(0, 0, (i * 0.125f) - 0.19f)),
                Cushion(0.84f, 0.1f, 0.42f, Paint.Straw, 0.045f).At(0, 0.045f, 0),
                Cushion(0.5f, 0.06f, 0.45f, blanket.Mix(Paint.Concrete, 0.25f), 0.03f).At(0.17f, 0.105f, 0.01f),
                Cushion(0.17f, 0.07f, 0.3f, Paint.Cream, 0.033f).At(-0.32f, 0.125f, 0),
            ];
        }

        // Any look but 2 gives the pale frame, while the tall headboard and the stars below need
        // exactly 3.
        var frame = look == 2 ? Paint.Wood : 0xFFF1DA;
        // The headboard is at negative x because Bedding puts its pillow there. The bedding starts
        // at 0.15, sunk 0.02 into a frame that ends at 0.17.
        return
        [
            Corners((x, z) => Box(0.05f, 0.14f, 0.05f, frame.Darker(0.15f)).At(x * 0.41f, 0, z * 0.2f)),
            Box(0.88f, 0.07f, 0.46f, frame).At(0, 0.1f, 0),
            Box(0.045f, look == 3 ? 0.46f : 0.36f, 0.48f, frame, 0.018f).At(-0.44f, 0.05f, 0),
            Box(0.04f, 0.22f, 0.48f, frame, 0.014f).At(0.44f, 0.05f, 0),
            Bedding(0.84f, 0.43f, blanket, hasStars: look == 3).At(0, 0.15f, 0),
        ];
    }

    /// <summary>Two beds one above the other, with a ladder on the right or the left.</summary>
    public static Shape Bunk(Colour frame, Colour lower, Colour upper, int side) =>
    [
        Corners((x, z) => Box(0.035f, 0.62f, 0.035f, frame).At(x * 0.26f, 0, z * 0.15f)),
        Each(2, storey => Group(
            Box(0.54f, 0.035f, 0.33f, frame.Darker(0.08f)),
            Cushion(0.5f, 0.06f, 0.3f, Paint.Cream, 0.027f).At(0, 0.035f, 0),
            Cushion(0.11f, 0.05f, 0.22f, Paint.White, 0.024f).At(-0.18f, 0.075f, 0),
            Cushion(0.35f, 0.06f, 0.33f, storey == 0 ? lower : upper, 0.026f).At(0.075f, 0.06f, 0.005f)).At(0, 0.08f + (storey * 0.3f), 0)),
        Ladder(0.56f, frame.Darker(0.12f), 0.13f).Tip(-6).At(-side * 0.16f, 0, 0.2f),
    ];

    /// <summary>Striped cloth that swings between two ropes; the middle of its bottom is the origin.</summary>
    public static Shape Hammock(float length, Colour stripe, Colour pillow)
    {
        // Keep this odd, and keep the 3 in (i - 3) at half of one less, or the cloth is no longer
        // centred. With seven, both outer strips are cream.
        const int stripes = 7;
        // A parabola with its lowest point at x 0, shared by cloth, cords, pillow and ropes so
        // that they meet. At the ends it gives 0.225 times the length, which must be above zero.
        float Rise(float x) => 0.9f / length * x * x;
        // Bend runs after the strips are placed, as it needs their final x; it replaces y
        // outright. Range(-4, 9) gives -4 to 4, so the cords reach from end to end. The ropes
        // leave with slope 0.9, the same as the curve's at its ends, so there is no kink. They are
        // outside the swinging group.
        return
        [
            Group(
                Each(stripes, i => Sheet(length / stripes, 0.26f, i % 2 == 0 ? Paint.Cream : stripe, 0.06f).At((i - 3) * length / stripes, 0, 0)).Bend(point => point with { Y = Rise(point.X) }),
                Both(side => Tube(0.012f, stripe.Lighter(0.1f), [.. Enumerable.Range(-4, 9).Select(i => i * length / 8).Select(x => new Vector3(x, Rise(x), side * 0.13f))])),
                Cushion(length * 0.22f, 0.06f, 0.2f, pillow, 0.028f).Lean(-30).At(length * -0.3f, Rise(length * 0.3f), 0)).Moving(Motions.Swing(3.6f, x: 8)),
            Both(side => Rod(new(side * length * 0.5f, Rise(length / 2), 0), new(side * length * 0.75f, length * 0.45f, -0.04f), 0.007f, Paint.Sand)),
        ];
    }

    /// <summary>Mattress, pillow and quilt.</summary>
    public static Shape Bedding(float width, float depth, Colour quilt, bool hasStars = false) =>
    [
        Cushion(width, 0.1f, depth, Paint.Cream, 0.045f),
        Cushion(0.17f, 0.08f, depth * 0.77f, Paint.White, 0.038f).At((-width / 2) + 0.12f, 0.075f, 0),
        Cushion(width * 0.69f, 0.085f, depth + 0.045f, quilt, 0.035f).At(width * 0.145f, 0.045f, 0.005f),
        Cushion(0.09f, 0.07f, depth + 0.048f, quilt.Lighter(0.45f), 0.03f).At(-width * 0.16f, 0.07f, 0.005f),
        hasStars ? Each(5, i => Board(0.008f, Paint.Gold.Lighter(0.2f), Outline.Star(5, 0.032f, 0.014f)).Tip(-90).At((i * 0.117f) - 0.04f, 0.127f, 0.06f - (i % 2 * 0.13f))) : Shape.None,
    ];

    /// <summary>
    /// The two seat cushions keep a gap of 0.01 at any width: at 0.8 they are 0.29 wide and centred
    /// at 0.15 either side. A width of 0.22 or less leaves them nothing.
    /// </summary>
    public static Shape Sofa(float width, Colour colour) =>
    [
        Cushion(width, 0.18f, 0.34f, colour, 0.05f).At(0, 0.04f, 0),
        Cushion(width, 0.3f, 0.12f, colour.Lighter(0.06f), 0.055f).At(0, 0.14f, -0.13f),
        Both(side => Cushion(0.12f, 0.22f, 0.36f, colour.Lighter(0.1f), 0.055f).At(side * ((width / 2) - 0.02f), 0.08f, 0)),
        Both(side => Cushion((width - 0.22f) / 2, 0.07f, 0.26f, colour.Lighter(0.18f), 0.033f).At(side * (width - 0.2f) / 4, 0.2f, 0.04f)),
        Both(side => Cylinder(0.02f, 0.05f, Paint.Wood.Darker(0.2f)).At(side * ((width / 2) - 0.06f), 0, 0.12f)),
    ];

    /// <summary>
    /// The angle is in radians: 2.1 is close to a third of a turn. Both ends of a leg use the same
    /// angle with radii 0.068 and 0.038, so legs splay outward without twisting.
    /// </summary>
    public static Shape Stool(float height, Colour colour) =>
    [
        Cylinder(0.075f, 0.03f, colour.Lighter(0.08f)).At(0, height - 0.03f, 0),
        Each(3, i => Rod(new(MathF.Cos(i * 2.1f) * 0.068f, 0, MathF.Sin(i * 2.1f) * 0.068f), new(MathF.Cos(i * 2.1f) * 0.038f, height - 0.03f, MathF.Sin(i * 2.1f) * 0.038f), 0.011f, colour.Darker(0.1f))),
    ];

    /// <summary>Three legs under something that stands so high.</summary>
    public static Shape Tripod(float height, float spread, float leg, Colour colour) =>
        Each(3, i => Rod(new(0, height, 0), new(MathF.Sin((i * 2.1f) + 0.4f) * spread, 0, MathF.Cos((i * 2.1f) + 0.4f) * spread * 0.85f), leg, colour));

    /// <summary>
    /// The legs at negative z run up to 0.4 and carry the back; the front ones end inside the seat.
    /// The chair thus faces positive z, and FarmRadio turns it by 200 to face the table.
    /// </summary>
    public static Shape Chair(Colour colour) =>
    [
        Corners((x, z) => Box(0.026f, z < 0 ? 0.4f : 0.19f, 0.026f, colour.Darker(0.1f)).At(x * 0.08f, 0, z * 0.075f)),
        Box(0.2f, 0.028f, 0.19f, colour).At(0, 0.18f, 0),
        Box(0.17f, 0.09f, 0.02f, colour.Lighter(0.1f)).At(0, 0.29f, -0.075f),
    ];

    /// <summary>An iron stove with a fire behind its door.</summary>
    public static Shape Stove(Colour colour, float pipe = RoomKit.Height) =>
    [
        Corners((x, z) => Box(0.035f, 0.05f, 0.035f, Paint.Iron).At(x * 0.13f, 0, z * 0.1f)),
        Box(0.34f, 0.27f, 0.28f, colour, 0.024f).At(0, 0.045f, 0),
        Box(0.38f, 0.03f, 0.32f, Paint.Iron).At(0, 0.31f, 0),
        Box(0.2f, 0.12f, 0.014f, Paint.Lamplight.Mix(Paint.Terracotta, 0.45f), 0.005f).At(0, 0.1f, 0.142f).AsLamp(0.7f),
        Each(4, i => Box(0.014f, 0.13f, 0.014f, Paint.Iron).At((i - 1.5f) * 0.05f, 0.095f, 0.15f)),
        Each(3, i => Cylinder(0.016f, 0.02f, Paint.Brass).Tip(90).At((i - 1) * 0.08f, 0.265f, 0.138f)),
        Rod(new(0.11f, 0.33f, -0.08f), new(0.11f, pipe, -0.08f), 0.035f, Paint.Iron),
        Shape.Light(0.3f, 0.5f).At(0, 0.16f, 0.3f),
    ];

    /// <summary>Shelves up to the ceiling, filled by the caller: height and place by row and column.</summary>
    public static Shape Rack(float width, int rows, int columns, Colour colour, Func<int, int, Shape> content)
    {
        // With 4 rows the step is 0.21 and the shelves are at 0.07, 0.28, 0.49 and 0.70, which
        // leaves the top row as much room as the others below the posts' end at 0.92.
        var step = 0.84f / rows;
        // Row 0 is the lowest, and content stands on the shelf, 0.03 above its underside. Dividing
        // by 2f keeps odd counts centred. For width 0.72 and 4 columns x is -0.24, -0.08, 0.08 and
        // 0.24.
        return
        [
            Corners((x, z) => Box(0.04f, 0.92f, 0.04f, colour).At(x * width / 2, 0, z * 0.13f)),
            Each(rows, row => Box(width, 0.03f, 0.3f, colour.Lighter(0.15f)).At(0, 0.07f + (row * step), 0)),
            Each(rows, row => Each(columns, column => content(row, column).At((column + 0.5f - (columns / 2f)) * (width - 0.08f) / columns, 0.1f + (row * step), 0))),
        ];
    }

    /// <summary>A bed for plants, filled with soil.</summary>
    public static Shape Planter(float width, float height, float depth, Colour colour) =>
    [
        Both(side => Box(width, height, 0.028f, colour).At(0, 0, side * ((depth / 2) - 0.014f))),
        Both(side => Box(0.028f, height, depth - 0.056f, colour.Darker(0.05f)).At(side * ((width / 2) - 0.014f), 0, 0)),
        Box(width - 0.056f, height - 0.025f, depth - 0.056f, Paint.Soil, 0.01f),
        Both(side => Box(0.04f, height + 0.02f, 0.04f, colour.Lighter(0.12f)).At(side * ((width / 2) - 0.01f), 0, (depth / 2) - 0.01f)),
    ];

    /// <summary>
    /// The cast rounds down: 0.56 gives 4 rungs, the last at 0.495. The top rung therefore ends
    /// below the rails' ends, and a ladder under 0.135 has none.
    /// </summary>
    public static Shape Ladder(float height, Colour colour, float width = 0.25f) =>
    [
        Both(side => Box(0.035f, height, 0.04f, colour).At(side * width / 2, 0, 0)),
        Each((int)(height / 0.135f), i => Box(width, 0.024f, 0.026f, colour.Lighter(0.16f)).At(0, 0.09f + (i * 0.135f), 0)),
    ];

    /// <summary>A counter with a striped awning above it, as on a market.</summary>
    public static Shape Stall(float width, Colour counter, Colour stripe) =>
    [
        Box(width, 0.3f, 0.24f, counter),
        Box(width + 0.06f, 0.03f, 0.3f, counter.Lighter(0.25f)).At(0, 0.3f, 0),
        Both(side => Cylinder(0.014f, 0.5f, Paint.Cream).At(side * width / 2, 0.3f, -0.08f)),
        Each(6, i => Box((width + 0.1f) / 6, 0.02f, 0.36f, i % 2 == 0 ? stripe : Paint.Cream, 0.005f).Tip(22).At((i - 2.5f) * (width + 0.1f) / 6, 0.78f, 0.05f)),
    ];

    /// <summary>
    /// The first two crates stand side by side at 0.53 sizes from the middle, and the third goes on
    /// top, since i / 2 is whole-number division. Each is 8 percent of size smaller, so count must
    /// stay below 13. The remainder gives uneven but repeatable angles: -10, -7, -4.
    /// </summary>
    public static Shape Boxes(int count, float size, Colour? colour = null) => Each(count, i => Crate(size * (1 - (i * 0.08f)), (colour ?? Paint.Wood).Lighter(i % 2 * 0.1f)).Turn((i * 23 % 20) - 10)
        .At(i < 2 ? (i - 0.5f) * size * 1.06f : (i % 2 * 0.03f) - 0.01f, i / 2 * size, 0));
}
