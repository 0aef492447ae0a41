namespace Drossmere.Content.Rooms;

/// <summary>What boils, turns and carries. Everything stands on its middle and looks towards the viewer.</summary>
public static class Machines
{
    /// <summary>Puffs that rise and fade.</summary>
    public static Shape Steam(float height, int puffs = 3, float size = 0.04f) => Each(puffs, i =>
        Ball(size, Paint.White, 7).Shining(0.15f).Moving(Motions.Travel(2.4f, new Vector3(height * 0.16f, height, 0), start: (float)i / puffs, shrinks: true)));

    /// <summary>A tall pot with a tap for tea by the dozen.</summary>
    public static Shape Urn(float height, Colour metal) =>
    [
        Lathe(metal, (height * 0.2f, 0), (height * 0.24f, height * 0.04f), (height * 0.15f, height * 0.1f), (height * 0.27f, height * 0.24f), (height * 0.29f, height * 0.62f), (height * 0.2f, height * 0.76f), (height * 0.07f, height * 0.84f), (0, height * 0.86f)),
        Ball(height * 0.05f, Paint.Ink, 7).At(0, height * 0.89f, 0),
        Both(side =>
            Tube(height * 0.024f, Paint.Ink, new(side * height * 0.27f, height * 0.6f, 0), new(side * height * 0.4f, height * 0.58f, 0), new(side * height * 0.28f, height * 0.4f, 0))),
        Rod(new(0, height * 0.28f, height * 0.24f), new(0, height * 0.25f, height * 0.4f), height * 0.035f, Paint.Brass),
        Box(height * 0.12f, height * 0.03f, height * 0.03f, Paint.Red).At(0, height * 0.31f, height * 0.34f),
        Steam(height * 0.5f, 2, height * 0.09f).At(0, height * 0.9f, 0),
    ];

    /// <summary>A wheel with a tyre, upright, as seen from the side of a cart.</summary>
    public static Shape SpokedWheel(float radius, Colour colour, float width = 0.03f, int spokes = 6) => Group(
        Ring(radius * 0.9f, radius * 0.2f, Paint.Iron).Scale(1, width / (radius * 0.2f), 1),
        Each(spokes, i => Box(radius * 1.7f, width * 0.5f, radius * 0.1f, colour).At(0, width * 0.25f, 0).Turn(i * 180f / spokes)),
        Cylinder(radius * 0.24f, width * 1.2f, colour.Lighter(0.15f))).At(0, -width / 2, 0).Tip(90);

    /// <summary>Sews on and on.</summary>
    public static Shape SewingMachine() =>
    [
        Box(0.28f, 0.025f, 0.12f, Paint.Wood.Lighter(0.2f)),
        Board(0.055f, Paint.Ink.Lighter(0.06f), (0.05f, 0), (0.12f, 0), (0.12f, 0.17f), (-0.12f, 0.17f), (-0.12f, 0.07f), (-0.085f, 0.07f), (-0.085f, 0.12f), (0.05f, 0.12f)).At(0, 0.025f, 0),
        Group(Cylinder(0.045f, 0.018f, Paint.Brass), Box(0.08f, 0.02f, 0.014f, Paint.Iron)).Lean(90).Moving(Motions.Spin(x: 200)).At(0.15f, 0.15f, 0),
        Cylinder(0.006f, 0.07f, Paint.Steel.Lighter(0.3f)).Moving(Motions.Sway(0.4f, y: 0.014f)).At(-0.103f, 0.03f, 0),
        Cylinder(0.018f, 0.04f, Paint.Red).At(0.02f, 0.195f, 0),
        Box(0.12f, 0.006f, 0.16f, Paint.Teal, 0.002f).At(-0.1f, 0.028f, 0.04f),
    ];

    /// <summary>A belt on rollers along x that carries the same thing again and again.</summary>
    public static Shape Conveyor(float length, float height, Colour colour, int loads, Func<int, Shape> load) =>
    [
        Each(2, i => Corners((x, z) => Box(0.03f, height - 0.03f, 0.03f, colour.Darker(0.15f)).At(x * ((length / 2) - 0.05f), 0, z * 0.09f))),
        Box(length, 0.045f, 0.25f, colour).At(0, height - 0.06f, 0),
        Box(length - 0.02f, 0.012f, 0.2f, Paint.Rubber).At(0, height - 0.012f, 0),
        Each((int)(length / 0.1f), i => Cylinder(0.014f, 0.012f, Paint.Brass).Tip(90).At(((i + 0.5f) * 0.1f) - (length / 2), height - 0.038f, 0.122f)),
        Each(loads, i => load(i).Moving(Motions.Travel(loads * 1.5f, new Vector3(length - 0.12f, 0, 0), start: (float)i / loads)).At((-length / 2) + 0.06f, height, 0)),
    ];
}
