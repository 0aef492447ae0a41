namespace Drossmere.Content.Rooms;

/// <summary>What is found aboard ships. Everything stands on its middle and looks towards the viewer.</summary>
public static class Seafaring
{
    /// <summary>Its middle is the origin; it looks to the right.</summary>
    public static Shape Fish(float size, Colour colour) =>
    [
        Ball(size * 0.36f, size * 0.2f, size * 0.1f, colour, 8),
        Board(size * 0.05f, colour.Darker(0.1f), (size * -0.28f, 0), (size * -0.54f, size * 0.17f), (size * -0.47f, 0), (size * -0.54f, size * -0.17f)),
        Board(size * 0.05f, colour.Lighter(0.2f), (size * -0.12f, size * 0.15f), (size * 0.1f, size * 0.17f), (size * -0.14f, size * 0.28f)),
        Ball(size * 0.05f, Paint.White, 5).At(size * 0.2f, size * 0.05f, size * 0.075f),
        Ball(size * 0.026f, Paint.Ink, 4).At(size * 0.21f, size * 0.05f, size * 0.12f),
    ];

    /// <summary>A steering wheel with eight handles; its hub is the origin.</summary>
    public static Shape Helm(float radius, Colour wood) =>
    [
        Ring(radius * 0.74f, radius * 0.16f, wood).At(0, radius * -0.08f, 0).Tip(90),
        Each(4, i => Rod(new(-radius, 0, 0), new(radius, 0, 0), radius * 0.05f, wood.Lighter(0.12f)).Lean(i * 45)),
        Cylinder(radius * 0.2f, radius * 0.2f, Paint.Brass).At(0, radius * -0.1f, 0).Tip(90),
    ];

    /// <summary>A bell that hangs from the origin and rings now and then.</summary>
    public static Shape Bell(float size) => Group(
        Lathe(Paint.Brass, (size * 0.5f, size * -0.92f), (size * 0.52f, size * -0.88f), (size * 0.36f, size * -0.6f), (size * 0.3f, size * -0.26f), (size * 0.16f, size * -0.1f), (0, size * -0.08f)),
        Ball(size * 0.11f, Paint.Iron, 7).At(0, size * -0.93f, 0),
        Ring(size * 0.08f, size * 0.05f, Paint.Iron).Tip(90).At(0, size * -0.03f, 0)).Moving(Motions.Swing(2.4f, z: 14));

    /// <summary>Twine in meshes; it hangs from the origin and faces the viewer.</summary>
    public static Shape Net(float width, float height, Colour twine)
    {
        var (columns, rows) = ((int)(width / 0.065f), (int)(height / 0.065f));
        return Group(
            Each(columns + 1, i => Sheet(height, 0.011f, twine, 0.08f).Turn(90).At((i - (columns / 2f)) * width / columns, 0, 0)),
            Each(rows + 1, i => Sheet(width, 0.011f, twine, 0.08f).At(0, 0, (i - (rows / 2f)) * height / rows))).Tip(90).At(0, -height / 2, 0);
    }

    /// <summary>Rope laid down in rings.</summary>
    public static Shape RopeCoil(float radius, int turns = 3) =>
        Each(turns, i => Ring(radius * (1 - (i * 0.07f)), radius * 0.3f, Paint.Sand.Tone(i % 2 * -0.06f)).At(0, i * radius * 0.27f, 0));

    /// <summary>Brass, three windows, a wide collar: for walks on the ground of the sea.</summary>
    public static Shape DivingHelmet(float size) =>
    [
        Cylinder(size * 0.5f, size * 0.16f, Paint.Brass.Darker(0.1f), size * 0.4f),
        Each(8, i => Ball(size * 0.035f, Paint.Copper, 5).At(size * 0.46f, size * 0.09f, 0).Turn((i * 45) + 22)),
        Ball(size * 0.38f, size * 0.4f, size * 0.38f, Paint.Brass.Lighter(0.08f)).At(0, size * 0.5f, 0),
        Each(3, i => Group(
            Cylinder(size * 0.18f, size * 0.08f, Paint.Copper),
            Cylinder(size * 0.13f, size * 0.09f, 0x2F5F78)).Tip(90).At(0, size * 0.52f, size * 0.32f).Turn((i - 1) * 82)),
        Cylinder(size * 0.07f, size * 0.12f, Paint.Copper).At(0, size * 0.86f, 0),
    ];
}
