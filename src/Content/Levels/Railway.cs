/*
 * Builds tracks, vehicles and trackside things as shapes put together from boxes, cylinders and
 * the like, and keeps nothing between calls. Whatever rides on rails counts its heights from
 * RailTop, so a vehicle placed at the same origin as a Track stands on it. Windows, poles and
 * arches are centred by (i + 0.5 - n / 2) * step, and small irregularities come from Chance of the
 * index. Coach and Locomotive share Wheel; otherwise the methods do not call one another. A lamp
 * is a glowing piece with a separate Shape.Light near it, so the two have to be moved together.
 */
namespace Drossmere.Content.Levels;

/// <summary>What stands on and beside rails. Tracks run along x; trains head to the right and have nothing on the side that nobody sees.</summary>
public static class Railway
{
    /// <summary>
    /// Between the middles of the rails, which puts them at z = -0.25 and 0.25. Track and Handcar
    /// read it, but Coach and Locomotive have the z of their wheels written out, so a change here
    /// must be carried over to them by hand.
    /// </summary>
    public const float Gauge = 0.5f;

    /// <summary>
    /// Follows from Track: the rails start at 0.04 and are 0.045 high. If they change there, this
    /// has to change too, or vehicles sink in or float. A wheel touches the rail when its middle is
    /// one radius above this, as with 0.13 in Coach.
    /// </summary>
    private const float RailTop = 0.085f;

    /// <summary>
    /// For the sleepers; Track varies the tone and the angle of each by its index.
    /// </summary>
    private static readonly Colour Tarred = 0x7D6256;
    /// <summary>
    /// The boiler has it as it is, the cab a little darker.
    /// </summary>
    private static readonly Colour Engine = 0x4C7F86;

    /// <param name="bevel">None is enough in the distance.</param>
    public static Shape Track(float length, float bevel = 0.01f) =>
    [
        Each((int)(length / 0.32f), i =>
            Box(0.13f, 0.045f, 0.82f, Tarred.Tone(Chance(i) * 0.12f), bevel).Turn(Chance(i * 3) * 3).At(((i + 0.5f) * 0.32f) - (length / 2), 0.005f, 0)),
        Both(side => Box(length, 0.045f, 0.045f, Paint.Steel.Darker(0.12f)).At(0, 0.04f, side * Gauge / 2)),
    ];

    /// <summary>A carriage with lit windows, though nobody is in.</summary>
    public static Shape Coach(Colour colour, int windows = 6)
    {
        // Each window takes 0.46 and the ends share 0.3 more, so six windows give 3.06. The wheels
        // are placed from the ends: their pairs are centred 0.45 inside, here at 1.08, with axles
        // at 0.92 and 1.24. With two windows the inner axles of both pairs fall together at 0, so
        // three is the least that keeps them apart.
        var length = (windows * 0.46f) + 0.3f;
        return
        [
            Box(length - 0.1f, 0.08f, 0.56f, Paint.Ink.Lighter(0.1f)).At(0, RailTop + 0.12f, 0),
            Both(end => Both(axle => Wheel(0.13f, Paint.Iron).At((end * ((length / 2) - 0.45f)) + (axle * 0.16f), RailTop + 0.13f, 0.22f))),
            Box(length, 0.36f, 0.72f, colour, 0.03f).At(0, RailTop + 0.19f, 0),
            Box(length, 0.36f, 0.7f, Paint.Cream.Darker(0.06f), 0.02f).At(0, RailTop + 0.54f, 0),
            Box(length + 0.02f, 0.03f, 0.74f, Paint.Brass).At(0, RailTop + 0.53f, 0),
            Each(windows, i => Box(0.29f, 0.25f, 0.02f, Paint.Lamplight, 0.006f).AsStreetLamp(0.9f).At((i + 0.5f - (windows / 2f)) * 0.46f, RailTop + 0.6f, 0.3435f)),
            Cushion(length + 0.1f, 0.16f, 0.8f, Paint.Ink.Lighter(0.3f), 0.07f).At(0, RailTop + 0.87f, 0),
            Each(2, i => Cylinder(0.05f, 0.07f, Paint.Iron).At((i - 0.5f) * length * 0.5f, RailTop + 1.02f, 0)),
            Shape.Light(0.8f, 1.1f, outdoors: true).At(0, 0.6f, 0.75f),
        ];
    }

    /// <summary>An engine that has stood so long that birds nest in its chimney.</summary>
    public static Shape Locomotive() =>
    [
        Box(2.3f, 0.09f, 0.56f, Paint.Red.Darker(0.15f)).At(0, RailTop + 0.24f, 0),
        Each(3, i => SpokedWheel(0.21f, Paint.Red.Darker(0.05f), 0.06f, 4).At(-0.5f + (i * 0.45f), RailTop + 0.21f, 0.27f)),
        Wheel(0.12f, Paint.Red.Darker(0.05f)).At(0.86f, RailTop + 0.12f, 0.23f),
        Box(1, 0.04f, 0.02f, Paint.Steel.Lighter(0.2f)).At(-0.05f, RailTop + 0.18f, 0.315f),
        Cylinder(0.29f, 1.5f, Engine, bevel: 0.04f).Lean(90).At(1, RailTop + 0.6f, 0),
        Each(4, i => Cylinder(0.297f, 0.035f, Paint.Brass, bevel: 0.006f).Lean(90).At(-0.28f + (i * 0.38f), RailTop + 0.6f, 0)),
        Cylinder(0.27f, 0.06f, Paint.Ink.Lighter(0.1f)).Lean(90).At(1.05f, RailTop + 0.6f, 0),
        Cylinder(0.09f, 0.3f, Paint.Ink.Lighter(0.12f), 0.13f).At(0.78f, RailTop + 0.85f, 0),
        Cylinder(0.145f, 0.05f, Paint.Brass).At(0.78f, RailTop + 1.13f, 0),
        Ring(0.1f, 0.07f, Paint.Straw.Darker(0.15f)).At(0.78f, RailTop + 1.16f, 0),
        Group(
            Ball(0.075f, 0.06f, 0.055f, 0x6FA7C9, 9),
            Ball(0.045f, 0x6FA7C9, 8).At(0.06f, 0.06f, 0),
            Cylinder(0.012f, 0.04f, Paint.Gold, 0.002f).Lean(-90).At(0.1f, 0.06f, 0),
            Ball(0.04f, 0.016f, 0.03f, 0x5A8FB3, 7).Lean(-24).At(-0.09f, 0.02f, 0)).At(0.78f, RailTop + 1.25f, 0),
        Lathe(Paint.Brass, (0.11f, 0), (0.12f, 0.07f), (0.06f, 0.15f), (0, 0.16f)).At(0.3f, RailTop + 0.86f, 0),
        Ball(0.075f, Paint.Lamplight, 10).AsStreetLamp().At(1.06f, RailTop + 0.94f, 0),
        Box(0.6f, 0.76f, 0.74f, Engine.Darker(0.1f), 0.03f).At(-0.82f, RailTop + 0.3f, 0),
        Box(0.3f, 0.26f, 0.02f, Paint.Lamplight, 0.006f).AsStreetLamp(0.9f).At(-0.82f, RailTop + 0.7f, 0.3635f),
        Cushion(0.78f, 0.1f, 0.86f, Paint.Ink.Lighter(0.25f), 0.045f).At(-0.82f, RailTop + 1.05f, 0),
        Board(0.5f, Paint.Red.Darker(0.1f), (0, 0), (0.22f, 0), (0, 0.2f)).At(1.13f, RailTop + 0.04f, 0),
        Shape.Light(0.7f, 1, outdoors: true).At(-0.6f, 0.7f, 0.8f),
    ];

    /// <summary>A little car that two people pump along.</summary>
    public static Shape Handcar() =>
    [
        Both(end => Both(side => SpokedWheel(0.13f, Paint.Terracotta, 0.045f, 4).At(end * 0.3f, RailTop + 0.13f, side * Gauge / 2))),
        Each(5, i => Box(0.2f, 0.05f, 0.66f, Paint.Wood.Lighter(i % 2 * 0.12f)).At((i - 2) * 0.2f, RailTop + 0.2f, 0)),
        Both(side => Rod(new(side * 0.13f, RailTop + 0.25f, 0), new(0, RailTop + 0.64f, 0), 0.022f, Paint.Teal)),
        Group(
            Rod(new(-0.42f, 0, 0), new(0.42f, 0, 0), 0.02f, Paint.Teal.Lighter(0.1f)),
            Both(end => Rod(new(end * 0.42f, 0, -0.17f), new(end * 0.42f, 0, 0.17f), 0.018f, Paint.Wood.Lighter(0.2f)))).Lean(-13).At(0, RailTop + 0.65f, 0),
    ];

    /// <summary>A signal whose arm still waves, now and then, at nobody.</summary>
    public static Shape Signal(float height = 1.9f) =>
    [
        Box(0.2f, 0.06f, 0.2f, Paint.Concrete),
        Box(0.085f, height, 0.085f, Paint.Cream).At(0, 0.05f, 0),
        Each(5, i => Box(0.2f, 0.02f, 0.02f, Paint.Ink.Lighter(0.1f)).At(0, 0.3f + (i * height * 0.13f), -0.05f)),
        Group(
            Box(0.62f, 0.14f, 0.024f, Paint.Red).At(-0.36f, -0.07f, 0),
            Box(0.07f, 0.145f, 0.028f, Paint.Cream).At(-0.56f, -0.0725f, 0),
            Cylinder(0.05f, 0.04f, Paint.Ink).Tip(90)).Moving(Motions.Swing(3.4f, z: 26)).At(0, height - 0.12f, 0.07f),
        Ball(0.055f, Paint.Lamplight, 9).AsStreetLamp().At(0.1f, height - 0.16f, 0.05f),
        Ball(0.05f, 0.07f, 0.05f, Paint.Teal, 8).At(0, height + 0.08f, 0),
        Shape.Light(0.8f, 1.1f, outdoors: true).At(0.1f, height - 0.2f, 0.2f),
    ];

    /// <summary>Poles along x with a wire from each to the next.</summary>
    public static Shape TelegraphLine(int poles, float step) =>
    [
        Each(poles, i => Group(
            Cylinder(0.045f, 1.9f, Paint.Wood.Darker(0.12f), 0.035f, 6),
            Box(0.05f, 0.05f, 0.6f, Paint.Wood, 0).At(0, 1.66f, 0),
            Both(side => Cylinder(0.03f, 0.07f, Paint.Cream, sides: 5).At(0, 1.71f, side * 0.24f))).Lean(Chance(i * 3) * 4).At((i + 0.5f - (poles / 2f)) * step, 0, 0)),
        Each(poles - 1, i => Both(side => Tube(0.008f, Paint.Ink.Lighter(0.2f), [.. Enumerable.Range(0, 7).Select(k => new Vector3(((i + 0.5f - (poles / 2f)) * step) + (k * step / 6), 1.78f - (0.04f * k * (6 - k)), side * 0.24f))]))),
    ];

    /// <summary>A lamp with a curved neck, as on old platforms.</summary>
    public static Shape PlatformLamp(Colour colour, float height = 1.1f) =>
    [
        Cylinder(0.07f, 0.1f, colour.Darker(0.1f), 0.04f), Cylinder(0.022f, height, colour),
        Tube(0.014f, colour, new(0, height - 0.02f, 0), new(0.04f, height + 0.08f, 0), new(0.14f, height + 0.1f, 0), new(0.2f, height + 0.04f, 0)),
        Lathe(colour, (0.09f, 0), (0.1f, 0.01f), (0.04f, 0.06f), (0, 0.07f)).At(0.2f, height - 0.02f, 0),
        Ball(0.045f, Paint.Lamplight.Lighter(0.25f), 8).AsStreetLamp().At(0.2f, height - 0.03f, 0),
        Shape.Light(1, 1.5f, outdoors: true).At(0.2f, height - 0.1f, 0),
    ];

    /// <summary>A row of arches in the distance.</summary>
    public static Shape Viaduct(int arches)
    {
        // Top of the stone, where the slab is laid. The arch hangs from it: it begins 1.3 below,
        // at 1.2, and its crown is at 2.02. Under 1.3 the arch would begin below the ground.
        const float height = 2.5f;
        // Width of one arch with its piers and also the step between arches, so that neighbours
        // touch without a gap.
        const float span = 2.2f;
        // Half the opening and at the same time the radius of the arch, so the curve ends right
        // above the uprights. It must stay below half the span; the 0.28 left over makes, with the
        // neighbour's, a pier of 0.56.
        const float half = 0.82f;
        Colour stone = 0xD6C4AC;
        // Nine points of a half circle from left to right. The angle runs from -π to 0, where the
        // sine is never positive, so subtracting it lifts the curve: the first point is (-0.82,
        // 1.2), the fifth (0, 2.02), the last (0.82, 1.2).
        var round = Enumerable.Range(0, 9).Select(i => (i * MathF.PI / 8) - MathF.PI).Select(angle => new Vector2(half * MathF.Cos(angle), height - 1.3f - (half * MathF.Sin(angle))));
        // One closed line, counterclockwise from the bottom left: the opening is a notch in the
        // lower edge, not a hole. The order of the points matters, since swapping any would make
        // the line cross itself.
        Vector2[] outline = [new(-span / 2, 0), new(-half, 0), .. round, new(half, 0), new(span / 2, 0), new(span / 2, height), new(-span / 2, height)];
        // Three arches stand at -2.2, 0 and 2.2, with the slab 0.1 longer at both ends.
        return
        [
            Each(arches, i => Board(0.7f, stone.Tone(i % 2 * 0.02f), outline).At((i + 0.5f - (arches / 2f)) * span, 0, 0)),
            Box((arches * span) + 0.2f, 0.16f, 0.86f, stone.Lighter(0.12f)).At(0, height, 0),
        ];
    }

    /// <summary>A plain wheel whose back lies at the origin.</summary>
    internal static Shape Wheel(float radius, Colour colour) =>
        Group(Cylinder(radius, 0.04f, Paint.Iron), Cylinder(radius * 0.72f, 0.05f, colour.Lighter(0.1f)), Cylinder(radius * 0.25f, 0.065f, Paint.Steel.Lighter(0.2f))).Tip(90);
}
