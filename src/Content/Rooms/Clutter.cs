/*
 * Makes small props by joining simple solids in local coordinates, which the caller then turns and
 * places. Transforms act in the order written: a part moved and then turned travels round the
 * origin, while one turned first keeps its spot. Many offsets repeat a factor of the solid they
 * touch, so such numbers change in pairs. Nothing is stored between calls, and what looks random
 * is worked out from the loop counter, so equal arguments give equal props.
 */
namespace Drossmere.Content.Rooms;

/// <summary>Small things that stand about. All stand on their middle.</summary>
public static class Clutter
{
    /// <summary>
    /// The core is only 0.94 of the size and darker, so the posts and rails stand out from it like
    /// a frame.
    /// </summary>
    public static Shape Crate(float size, Colour? colour = null)
    {
        // Core, rails and brace take their shades from this one colour, so a single argument
        // repaints the whole crate.
        var wood = colour ?? Paint.Wood;
        // For a size of 1 the board is 0.13 and the edge 0.455, so a post reaches 0.455 + 0.065 =
        // 0.52 and the crate ends up 1.04 wide.
        var (board, edge) = (size * 0.13f, (size / 2) - (size * 0.045f));
        // The counter top is 0 or 1 and sets the rails at the floor or under the upper edge. The
        // brace is first lowered by half its height, so that Lean turns it about its middle, and
        // only then raised to the centre of the front.
        return
        [
            Box(size * 0.94f, size * 0.94f, size * 0.94f, wood.Darker(0.22f)),
            Corners((x, z) => Box(board, size, board, wood).At(x * edge, 0, z * edge)),
            Each(2, top => Both(side => Group(
                Box(size - (board * 1.4f), board, board, wood.Lighter(0.06f)).At(0, top * (size - board), side * edge),
                Box(board, board, size - (board * 1.4f), wood.Lighter(0.06f)).At(side * edge, top * (size - board), 0)))),
            Box(size * 1.02f, board * 0.9f, board * 0.6f, wood.Lighter(0.03f)).At(0, -board * 0.45f, 0).Lean(40).At(0, size / 2, edge + 0.002f),
        ];
    }

    /// <summary>
    /// The profile lists radius and height from the axis at the floor back to the axis 0.012 below
    /// the rim, which closes the barrel with a sunken lid. The hoops sit at 0.24 and 0.68 of the
    /// height and are wider than the widest stave radius, 0.97, so they show.
    /// </summary>
    public static Shape Barrel(float radius, float height, Colour colour, Colour? hoops = null) =>
    [
        Lathe(colour, (0, 0), (radius * 0.9f, 0), (radius * 0.97f, height * 0.36f), (radius * 0.97f, height * 0.64f), (radius * 0.88f, height), (radius * 0.8f, height), (radius * 0.8f, height - 0.012f), (0, height - 0.012f)),
        Each(2, i => Cylinder(radius * 1.02f, height * 0.07f, hoops ?? Paint.Iron).At(0, height * (0.24f + (i * 0.44f)), 0)),
    ];

    /// <summary>A tub or pail with something in it up to the brim.</summary>
    public static Shape Tub(float radius, float height, Colour colour, Colour content) =>
    [
        Cylinder(radius * 0.82f, height, colour, radius),
        Cylinder(radius * 0.9f, 0.008f, content).At(0, height - 0.002f, 0),
        Cylinder(radius * 0.9f, height * 0.1f, colour.Darker(0.25f), radius * 0.93f).At(0, height * 0.45f, 0),
    ];

    /// <summary>A pail with its handle.</summary>
    public static Shape Bucket(float size, Colour colour, Colour content) =>
    [
        Tub(size * 0.5f, size * 0.85f, colour, content),
        Tube(size * 0.03f, Paint.Iron, new(-size * 0.5f, size * 0.8f, 0), new(-size * 0.42f, size * 1.1f, 0), new(0, size * 1.28f, 0), new(size * 0.42f, size * 1.1f, 0), new(size * 0.5f, size * 0.8f, 0)),
    ];

    /// <summary>A travelling trunk with two straps and brass corners.</summary>
    public static Shape Trunk(float width, float height, Colour colour) =>
    [
        Box(width, height, 0.26f, colour, 0.018f),
        Box(width + 0.012f, 0.022f, 0.272f, colour.Darker(0.25f)).At(0, height * 0.66f, 0),
        Both(side => Box(0.03f, height + 0.01f, 0.275f, Paint.Wood.Darker(0.15f)).At(side * width * 0.27f, -0.002f, 0)),
        Both(side => Box(0.036f, 0.03f, 0.01f, Paint.Brass).At(side * width * 0.27f, height * 0.6f, 0.14f)),
    ];

    /// <summary>
    /// The ribbon is 0.226 deep against a box 0.22 across, so it shows on the sides, but it
    /// disappears within the lid, which is 0.236 across and ends higher.
    /// </summary>
    public static Shape HatBox(Colour box, Colour lid, Colour ribbon) =>
    [
        Cylinder(0.11f, 0.13f, box),
        Cylinder(0.118f, 0.04f, lid).At(0, 0.11f, 0),
        Box(0.03f, 0.14f, 0.226f, ribbon, 0.004f),
    ];

    /// <summary>
    /// The outline climbs the right side and returns down the left with x negated, so a change to
    /// one half needs its mirror in the other. The spike is 0.05 long and reaches into the body,
    /// which starts at 0.03.
    /// </summary>
    public static Shape DoubleBass() =>
    [
        Board(0.08f, 0xB5622F, (0, 0.03f), (0.11f, 0.05f), (0.13f, 0.14f), (0.075f, 0.22f), (0.1f, 0.31f), (0.06f, 0.37f), (0, 0.38f), (-0.06f, 0.37f), (-0.1f, 0.31f), (-0.075f, 0.22f), (-0.13f, 0.14f), (-0.11f, 0.05f)),
        Box(0.03f, 0.5f, 0.03f, Paint.Ink.Lighter(0.08f)).At(0, 0.2f, 0.045f), Ball(0.028f, 0xB5622F, 7).At(0, 0.71f, 0.045f),
        Box(0.07f, 0.02f, 0.03f, Paint.Oak).At(0, 0.16f, 0.05f), Cylinder(0.008f, 0.05f, Paint.Steel),
    ];

    /// <summary>
    /// Size is a scale and not the exact height: the neck begins at 0.8 and adds 0.14, so the sack
    /// ends at 0.94 of it.
    /// </summary>
    public static Shape Sack(float size, Colour? colour = null)
    {
        var cloth = colour ?? Paint.Sand;
        // The neck starts below the top of the body, 0.8 against 0.84, so no gap opens between
        // them.
        return
        [
            Cushion(size * 0.9f, size * 0.84f, size * 0.7f, cloth, size * 0.3f).Taper(0.72f),
            Cylinder(size * 0.1f, size * 0.14f, cloth.Darker(0.12f), size * 0.2f).At(0, size * 0.8f, 0),
            Cylinder(size * 0.13f, size * 0.04f, Paint.Terracotta).At(0, size * 0.81f, 0),
        ];
    }

    /// <summary>
    /// The lid overlaps the body by 0.02 of the size and ends at 0.8 + 0.2, so the jar is exactly
    /// as high as size.
    /// </summary>
    public static Shape Jar(float size, Colour content, Colour? lid = null) =>
    [
        Cylinder(size * 0.42f, size * 0.82f, content),
        Cylinder(size * 0.37f, size * 0.2f, lid ?? Paint.Cream).At(0, size * 0.8f, 0),
    ];

    /// <summary>
    /// The label is a slightly wider sleeve, 0.435 against 0.42, because at equal radii the two
    /// surfaces would coincide.
    /// </summary>
    public static Shape Can(float size, Colour label) =>
    [
        Cylinder(size * 0.42f, size, Paint.Steel.Lighter(0.3f)),
        Cylinder(size * 0.435f, size * 0.62f, label, bevel: 0.001f).At(0, size * 0.18f, 0),
    ];

    /// <summary>
    /// Starting and ending at radius 0 closes the bottom and the top; the last point makes size the
    /// full height.
    /// </summary>
    public static Shape Bottle(float size, Colour glass) =>
        Lathe(glass, (0, 0), (size * 0.2f, 0), (size * 0.23f, size * 0.05f), (size * 0.23f, size * 0.55f), (size * 0.09f, size * 0.75f), (size * 0.09f, size * 0.97f), (0, size));

    /// <summary>
    /// The body is solid, so the dark disc has to end above it, at 0.82 against 0.8, to be seen.
    /// The handle points along positive x.
    /// </summary>
    public static Shape Cup(float size, Colour colour) =>
    [
        Cylinder(size * 0.36f, size * 0.8f, colour, size * 0.46f),
        Cylinder(size * 0.38f, size * 0.05f, colour.Darker(0.3f)).At(0, size * 0.77f, 0),
        Tube(size * 0.06f, colour, new(size * 0.4f, size * 0.62f, 0), new(size * 0.66f, size * 0.5f, 0), new(size * 0.6f, size * 0.24f, 0), new(size * 0.36f, size * 0.18f, 0)),
    ];

    /// <summary>A cooking pot with two ears and a lid.</summary>
    public static Shape Pot(float size, Colour colour) =>
    [
        Cylinder(size * 0.46f, size * 0.56f, colour, size * 0.5f),
        Cylinder(size * 0.5f, size * 0.1f, colour.Lighter(0.2f), size * 0.36f).At(0, size * 0.55f, 0),
        Ball(size * 0.08f, Paint.Ink, 7).At(0, size * 0.7f, 0),
        Both(side => Box(size * 0.16f, size * 0.08f, size * 0.2f, colour.Darker(0.2f)).At(side * size * 0.54f, size * 0.4f, 0)),
    ];

    public static Shape Books(int count, float height)
    {
        // The index advances by 3, so keep the length from being a multiple of 3: with seven all
        // colours appear, with nine only three would.
        Colour[] colours = [Paint.Terracotta, Paint.Teal, Paint.Gold, 0x6A67B5, Paint.Leaf, Paint.Brick, Paint.Paper];
        // Heights cycle through 0.8, 0.87, 0.94 and 1.01 of the height given, and colours run 0,
        // 3, 6, 2, 5, 1, 4. The last book leans by 9, and the step of 0.029 leaves 0.003 between
        // books 0.026 thick.
        return Each(count, i => Box(0.026f, height * (0.8f + (i * 5 % 4 * 0.07f)), height * 0.7f, colours[i * 3 % colours.Length], 0.004f).Lean(i == count - 1 ? 9 : 0).At((i - (count / 2f)) * 0.029f, 0, 0));
    }

    /// <summary>A flower pot with long leaves, or with a round bush.</summary>
    public static Shape Plant(float size, Colour? pot = null, bool isBush = false)
    {
        var clay = pot ?? Paint.Terracotta;
        // Seven leaves turned by 51 degrees each nearly fill the circle, and i % 3 tips them by
        // 28, 40 or 52.
        return
        [
            Cylinder(size * 0.28f, size * 0.4f, clay, size * 0.38f),
            Cylinder(size * 0.42f, size * 0.08f, clay.Lighter(0.12f)).At(0, size * 0.36f, 0),
            Cylinder(size * 0.34f, size * 0.02f, Paint.Soil).At(0, size * 0.43f, 0),
            isBush
                ? [Ball(size * 0.42f, Paint.Leaf).At(0, size * 0.8f, 0), Ball(size * 0.26f, Paint.Leaf.Lighter(0.1f)).At(size * 0.22f, size * 0.62f, size * 0.1f)]
                : Each(7, i => Leaf(size * 0.66f, Paint.Leaf.Tone(((i % 3) - 1) * 0.08f)).Tip(28 + (i % 3 * 12)).Turn((i * 51) + 10).At(0, size * 0.42f, 0)),
        ];
    }

    /// <summary>A single leaf that stands upright.</summary>
    public static Shape Leaf(float length, Colour? colour = null) => Ball(length * 0.17f, length / 2, length * 0.06f, colour ?? Paint.Leaf, 7).At(0, length * 0.46f, 0);

    /// <summary>
    /// The discs share a centre and get thicker towards the middle, so each shows in front of the
    /// wider one. Only the radii scale; the thicknesses stay fixed.
    /// </summary>
    public static Shape Gear(float radius, Colour colour, int teeth = 9) =>
    [
        Board(0.035f, colour, Outline.Gear(teeth, radius)),
        Board(0.045f, colour.Darker(0.25f), Outline.Polygon(12, radius * 0.42f)),
        Board(0.06f, colour.Lighter(0.3f), Outline.Polygon(8, radius * 0.18f)),
    ];

    /// <summary>A dial with a red hand, to hang on a wall.</summary>
    public static Shape Dial(float radius, float hand = 40) =>
    [
        Cylinder(radius, 0.02f, Paint.Steel).Tip(90),
        Cylinder(radius * 0.82f, 0.024f, Paint.Cream).Tip(90),
        Box(0.008f, radius * 0.72f, 0.006f, Paint.Red, 0.001f).Lean(hand).At(0, 0, 0.026f),
    ];

    /// <summary>
    /// All three layers rest on the floor, and each inner one is 0.002 higher; with equal heights
    /// their tops would share a plane.
    /// </summary>
    public static Shape Rug(float width, float depth, Colour border, Colour middle) =>
    [
        Box(width, 0.014f, depth, border, 0.005f),
        Box(width * 0.82f, 0.016f, depth * 0.72f, middle, 0.003f),
        Box(width * 0.62f, 0.018f, depth * 0.44f, border.Lighter(0.14f), 0.003f),
    ];

    /// <summary>
    /// Lies flat, as the ring in Lifebuoy does before its Tip(90).
    /// </summary>
    public static Shape Tyre(float radius) => Ring(radius * 0.78f, radius * 0.5f, Paint.Rubber);

    /// <summary>A white and red ring that stands upright.</summary>
    public static Shape Lifebuoy(float radius) => Group(
        Ring(radius * 0.78f, radius * 0.42f, Paint.White).At(0, radius * -0.21f, 0),
        Each(4, i => Box(radius * 0.47f, radius * 0.47f, radius * 0.4f, Paint.Red, 0.012f).At(radius * 0.78f, radius * -0.235f, 0).Turn((i * 90) + 45))).Tip(90).At(0, radius, 0);

    /// <summary>Coins in a heap: gold that somebody may take.</summary>
    public static Shape Coins(float size, int count = 18) => Each(count, i =>
    {
        // The square root spreads the coins evenly over the area, and 2.4 radians, close to the
        // golden angle, keeps them from lining up. Without the cast to float the division would
        // give 0 for every coin.
        var (distance, angle) = (MathF.Sqrt((float)i / count) * size, i * 2.4f);
        // Forms a cone: the first coin lies at 0.6 of the size, and one halfway through the count
        // at about 0.18.
        var height = MathF.Max(0, 1 - (distance / size)) * size * 0.6f;
        // The remainders keep Tip within -25 to 24 and Lean within -22 to 21; coin 1 gets 12 and
        // -13.
        return Cylinder(size * 0.24f, size * 0.085f, Paint.Gold.Lighter(i * 7 % 5 * 0.03f)).Shining(0.1f)
            .Tip((i * 37 % 50) - 25).Lean((i * 53 % 44) - 22).At(MathF.Cos(angle) * distance, height, MathF.Sin(angle) * distance * 0.8f);
    });

    /// <summary>The gold that waits in every yard.</summary>
    public static Shape GoldHeap() => [Coins(0.42f, 56), Coins(0.2f, 16).At(0.46f, 0, 0.1f)];

    /// <summary>A heap of straw.</summary>
    public static Shape Straw(float width, float height) =>
    [
        Ball(width / 2, height, width * 0.34f, Paint.Straw.Darker(0.06f), 12).Bend(p => p with { Y = MathF.Max(0, p.Y) }),
        Each(14, i => Box(width * 0.3f, 0.012f, 0.014f, Paint.Straw.Tone((i % 4 * 0.06f) - 0.05f), 0.003f).Lean((i * 47 % 60) - 30).Turn(i * 67)
            .At(MathF.Cos(i * 2.4f) * width * 0.3f, height * (0.5f + (i % 3 * 0.14f)), MathF.Sin(i * 2.4f) * width * 0.2f)),
    ];

    /// <summary>A bale of straw with two strings.</summary>
    public static Shape Bale(float width, float height) =>
    [
        Box(width, height, height * 1.1f, Paint.Straw, 0.02f),
        Both(side => Box(0.014f, height + 0.008f, (height * 1.1f) + 0.008f, Paint.Terracotta).At(side * width * 0.25f, -0.001f, 0)),
    ];

    /// <summary>
    /// The spout starts at 0.3, inside the wall, so the joint is closed.
    /// </summary>
    public static Shape WateringCan(float size, Colour colour) =>
    [
        Cylinder(size * 0.4f, size * 0.72f, colour, size * 0.35f),
        Rod(new(size * 0.3f, size * 0.22f, 0), new(size * 0.94f, size * 0.8f, 0), size * 0.08f, colour.Lighter(0.1f)),
        Ball(size * 0.16f, size * 0.1f, size * 0.16f, colour.Lighter(0.2f), 8).At(size * 0.97f, size * 0.82f, 0),
        Tube(size * 0.06f, colour.Darker(0.15f), new(-size * 0.33f, size * 0.2f, 0), new(-size * 0.64f, size * 0.5f, 0), new(-size * 0.44f, size * 0.86f, 0), new(0, size * 0.8f, 0)),
    ];

    /// <summary>A wheel of cheese.</summary>
    public static Shape Cheese(float radius, Colour? rind = null) => Cylinder(radius, radius * 0.95f, rind ?? 0xF2CE6B, bevel: radius * 0.22f);

    /// <summary>What is left of a tree, to work on.</summary>
    public static Shape Stump() =>
    [
        Cylinder(0.14f, 0.24f, Paint.Wood.Darker(0.12f), 0.125f),
        Cylinder(0.112f, 0.006f, Paint.Oak.Lighter(0.3f)).At(0, 0.238f, 0),
        Each(3, i => Ball(0.06f, 0.035f, 0.04f, Paint.Wood.Darker(0.15f), 7).At(0.13f, 0.015f, 0).Turn(i * 120)),
    ];

    /// <summary>
    /// The horn reaches 0.15 to the right and the heel 0.1 to the left, so the outline is not
    /// symmetrical. PeakBells enlarges it by 1.5 and sets it at 0.25, just above the 0.244 of
    /// Stump.
    /// </summary>
    public static Shape Anvil() => Board(0.1f, Paint.Iron, (-0.09f, 0), (0.09f, 0), (0.05f, 0.05f), (0.06f, 0.09f), (0.15f, 0.13f), (0.15f, 0.15f), (-0.1f, 0.15f), (-0.1f, 0.1f), (-0.05f, 0.08f), (-0.05f, 0.05f));
}
