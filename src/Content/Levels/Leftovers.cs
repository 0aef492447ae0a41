namespace Drossmere.Content.Levels;

/// <summary>What is found where nobody has lived for years. All of it stands on its middle and takes few triangles.</summary>
internal static class Leftovers
{
    /// <summary>An armchair under a dust sheet.</summary>
    public static Shape Armchair() => Draped(0.58f, 0.46f, (x, z) => z < -0.6f ? 0.44f : MathF.Abs(x) > 0.6f ? 0.3f : 0.17f);

    /// <summary>A chest under a dust sheet, with a round lid.</summary>
    public static Shape Chest() => Draped(0.62f, 0.34f, (x, _) => 0.34f + (0.03f * MathF.Cos(x * 5)));

    public static Shape Rubble(Colour stone, int seed) => Each(9, i => Box(0.15f, 0.07f, 0.09f, stone.Tone(0.04f + (Chance(i + seed) * 0.12f)), 0)
        .Lean(Chance((i * 3) + seed) * 24).Turn(i * 67).At(Chance((i * 5) + seed) * 0.2f * (1 - (i / 12f)), i / 4 * 0.06f, Chance((i * 11) + seed) * 0.12f));

    /// <summary>Somebody has begun to paint, once.</summary>
    public static Shape Stepladder(Colour wood, Colour paint) =>
    [
        Both(leg => Group(
            Both(side => Box(0.035f, 0.56f, 0.03f, wood, 0).Lean(side * 4).At(side * 0.13f, 0, 0)),
            Each(leg < 0 ? 1 : 4, i => Box(0.25f - (i * 0.015f), 0.022f, 0.05f, wood.Lighter(0.14f), 0).At(0, 0.1f + (i * 0.12f), 0))).Tip(leg * -17).At(0, 0, leg * 0.16f)),
        Cylinder(0.055f, 0.1f, Paint.Steel.Lighter(0.2f), sides: 8).At(0.26f, 0, 0.1f),
        Cylinder(0.045f, 0.01f, paint, sides: 8).At(0.26f, 0.1f, 0.1f),
    ];

    /// <summary>A little tree that has come up between the boards.</summary>
    public static Shape Sapling(int seed) =>
    [
        Tube(0.014f, Paint.Wood.Darker(0.1f), new(0, -0.1f, 0), new(0.02f, 0.2f, 0), new(-0.02f, 0.44f, 0.02f)),
        Each(4, i => Ball(0.13f, 0.1f, 0.11f, Paint.Leaf.Tone((i * 0.07f) - 0.08f), 7).At(MathF.Cos((i * 2.1f) + seed) * 0.1f, 0.36f + (i * 0.07f), MathF.Sin((i * 2.1f) + seed) * 0.06f)),
    ];

    /// <summary>A flat heap that the wind has carried in, with some of it scattered round.</summary>
    public static Shape Drift(Colour colour, Colour petals, int seed) =>
    [
        Sheet(0.6f, 0.4f, (x, _) => colour.Tone(Chance((int)(x * 9) + seed) * 0.07f), 0.12f)
            .Bend(point => point with { Y = (0.085f * MathF.Max(0, 1 - (point.X * point.X * 12) - (point.Z * point.Z * 26))) - 0.004f }),
        Each(9, i => Sheet(0.05f, 0.05f, (i % 3 == 0 ? petals : colour).Tone(Chance(i + seed) * 0.12f), 1).Tip(30).Turn(i * 41)
            .At(Chance((i * 5) + seed) * 0.42f, 0.03f, Chance((i * 7) + seed) * 0.26f)),
    ];

    /// <summary>A leaf of ivy, or a petal, that looks at the viewer.</summary>
    public static Shape IvyLeaf(Colour colour, int seed) =>
        Sheet(0.07f, 0.07f, colour, 1).Turn(45).Scale(1, 1, 1.25f).Tip(68).Turn(Chance(seed * 5) * 28).Lean(Chance(seed * 3) * 26);

    /// <summary>Hangs in an upper left corner, its origin.</summary>
    public static Shape Cobweb(float size)
    {
        Vector2 Knot(int spoke, int ring) => new Vector2(MathF.Cos(spoke * MathF.PI / 6), -MathF.Sin(spoke * MathF.PI / 6)) * size * ring / 4;
        return
        [
            Each(4, i => Thread(default, Knot(i, 4))),
            Each(9, i => Thread(Knot(i / 3, (i % 3) + 1), Knot((i / 3) + 1, (i % 3) + 1))),
        ];
    }

    private static Shape Thread(Vector2 from, Vector2 to)
    {
        var (way, middle) = (to - from, (from + to) / 2);
        return Sheet(way.Length(), 0.007f, Paint.Cream, 1).Tip(90).Lean(float.RadiansToDegrees(MathF.Atan2(way.Y, way.X))).At(middle.X, middle.Y, 0);
    }

    /// <summary>Every other corner of the hem lies in a fold, and what lies low is darker.</summary>
    private static float Fold(float x, float z)
    {
        var (column, row) = ((int)MathF.Round(x * 8), (int)MathF.Round(z * 8));
        var isHem = column is 0 or 8 || row is 0 or 8;
        return isHem ? (column + row) % 2 * 0.2f : column is > 2 and < 6 && row is > 1 and < 6 ? 0.12f : 0.02f;
    }

    /// <summary>Flat on top, and falls to the floor in folds. The height is told from -1 to 1 across and along.</summary>
    private static Shape Draped(float width, float depth, Func<float, float, float> height) => Sheet(1, 1, (x, z) => Paint.Cream.Darker(Fold(x, z)), 0.125f).Bend(point =>
    {
        const float top = 0.375f;
        var (across, along) = (Math.Clamp(point.X / top, -1, 1), Math.Clamp(point.Z / top, -1, 1));
        var fall = Math.Clamp((MathF.Max(MathF.Abs(point.X), MathF.Abs(point.Z)) - top) / (0.5f - top), 0, 1);
        var flare = 0.43f + (fall * (0.05f + (0.025f * MathF.Sin(MathF.Atan2(point.Z, point.X) * 9))));
        return new Vector3(across * width * flare, height(across, along) * (1 - fall), along * depth * flare);
    });
}
