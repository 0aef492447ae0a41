namespace Drossmere.Content.Rooms;

/// <summary>What hangs on walls. Its back is at z = 0, its foot at the origin.</summary>
public static class Walls
{
    public static Shape Window(float width, float height, Colour frame, int columns = 2, int rows = 2, Colour? curtain = null) =>
    [
        Box(width, height, 0.01f, Paint.White, 0.001f).At(0, 0, 0.005f).AsWindow(),
        Box(width + 0.072f, 0.03f, 0.055f, frame).At(0, -0.03f, 0.02f),
        Box(width + 0.06f, 0.03f, 0.045f, frame).At(0, height, 0.018f),
        Both(side => Box(0.03f, height, 0.04f, frame).At(side * (width + 0.03f) / 2, 0, 0.018f)),
        Each(columns - 1, i => Box(0.016f, height, 0.018f, frame).At(((i + 1f) / columns * width) - (width / 2), 0, 0.012f)),
        Each(rows - 1, i => Box(width, 0.016f, 0.018f, frame).At(0, ((i + 1f) / rows * height) - 0.008f, 0.012f)),
        curtain is { } cloth
            ?
            [
                Rod(new(-width * 0.75f, height + 0.05f, 0.045f), new(width * 0.75f, height + 0.05f, 0.045f), 0.008f, Paint.Gold),
                Both(side => Each(3, i => Cushion(0.045f, height * 1.2f, 0.035f, cloth.Lighter(i % 2 * 0.07f), 0.017f).At(side * ((width / 2) + 0.045f - (i * 0.036f)), -height * 0.14f, 0.045f))),
            ]
            : Shape.None,
    ];

    /// <summary>A round window; its middle is the origin.</summary>
    public static Shape Porthole(float radius) =>
    [
        Cylinder(radius, 0.012f, Paint.White, bevel: 0.001f).Tip(90).AsWindow(),
        Ring(radius * 1.08f, radius * 0.26f, Paint.Brass).Tip(90).At(0, 0, -0.004f),
        Each(4, i => Ball(radius * 0.1f, Paint.Brass.Darker(0.25f), 5).At(0, radius * 1.08f, radius * 0.24f).Lean((i * 90) + 45)),
    ];

    public static Shape Picture(float width, float height, Colour frame, Colour above, Colour below) =>
    [
        Box(width, height, 0.025f, frame).At(0, 0, 0.012f),
        Box(width - 0.036f, height - 0.036f, 0.006f, above, 0.001f).At(0, 0.018f, 0.025f),
        Box(width - 0.036f, (height - 0.036f) * 0.42f, 0.006f, below, 0.001f).At(0, 0.018f, 0.028f),
    ];

    public static Shape Shelf(float width, Colour colour, float depth = 0.12f) =>
    [
        Box(width, 0.022f, depth, colour).At(0, -0.022f, depth / 2),
        Both(side => Box(0.018f, 0.05f, depth * 0.55f, colour.Darker(0.2f)).At(side * width * 0.38f, -0.07f, depth * 0.28f)),
    ];

    /// <summary>A board with tools in a row.</summary>
    public static Shape Pegboard(float width, float height)
    {
        var top = height * 0.78f;
        return
        [
            Box(width, height, 0.02f, Paint.Cream, 0.006f).At(0, 0, 0.01f),
            Group(Box(0.018f, 0.14f, 0.016f, Paint.Wood.Lighter(0.25f)).At(0, -0.14f, 0), Box(0.07f, 0.034f, 0.026f, Paint.Steel).At(0, -0.01f, 0)).At(-width * 0.37f, top, 0.03f),
            Group(
                Box(0.018f, 0.13f, 0.012f, Paint.Steel.Lighter(0.25f)).At(0, -0.13f, 0),
                Board(0.014f, Paint.Steel.Lighter(0.25f), (-0.03f, -0.01f), (0.03f, -0.01f), (0.034f, 0.04f), (0.012f, 0.05f), (0.01f, 0.02f), (-0.01f, 0.02f), (-0.012f, 0.05f), (-0.034f, 0.04f))).At(-width * 0.2f, top, 0.03f),
            Group(
                Board(0.008f, Paint.Steel.Lighter(0.35f), (-0.1f, 0.03f), (0.1f, 0.05f), (0.1f, -0.02f), (-0.1f, 0.01f)),
                Box(0.05f, 0.09f, 0.02f, Paint.Terracotta).At(0.12f, -0.035f, 0)).At(0.01f, height * 0.45f, 0.03f),
            Rod(new(width * 0.32f, height * 0.25f, 0.03f), new(width * 0.32f, height * 0.78f, 0.03f), 0.01f, Paint.Red),
            Rod(new(width * 0.41f, height * 0.3f, 0.03f), new(width * 0.41f, height * 0.72f, 0.03f), 0.01f, Paint.Gold),
        ];
    }

    /// <summary>A map or plan on paper, with a red way.</summary>
    public static Shape Map(float width, float height) =>
    [
        Box(width, height, 0.008f, Paint.Paper, 0.002f).At(0, 0, 0.006f),
        Box(width * 0.34f, height * 0.3f, 0.006f, Paint.Leaf.Lighter(0.3f), 0.001f).At(-width * 0.2f, height * 0.16f, 0.01f),
        Box(width * 0.36f, height * 0.26f, 0.006f, Paint.Sky, 0.001f).At(width * 0.22f, height * 0.6f, 0.01f),
        Tube(0.005f, Paint.Red, new(-width * 0.34f, height * 0.3f, 0.016f), new(-width * 0.08f, height * 0.64f, 0.016f), new(width * 0.14f, height * 0.4f, 0.016f), new(width * 0.36f, height * 0.8f, 0.016f)),
        Both(side => Ball(0.012f, Paint.Red, 7).At(side * width * 0.35f, height * (side < 0 ? 0.3f : 0.8f), 0.018f)),
    ];

    /// <summary>Pans, ladles or keys on a rail.</summary>
    public static Shape HookRail(float width, params Colour[] pans) =>
    [
        Rod(new(-width / 2, 0, 0.04f), new(width / 2, 0, 0.04f), 0.008f, Paint.Brass),
        Each(pans.Length, i => Group(Rod(new(0, -0.11f, 0), new(0, 0, 0), 0.007f, Paint.Iron), Cylinder(0.046f, 0.022f, pans[i]).Tip(90).At(0, -0.145f, -0.008f))
            .At((i + 0.5f - (pans.Length / 2f)) * width / pans.Length, 0, 0.04f)),
    ];
}
