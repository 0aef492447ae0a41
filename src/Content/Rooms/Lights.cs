namespace Drossmere.Content.Rooms;

/// <summary>Lamps with their light. It is baked into what stands around them.</summary>
public static class Lights
{
    private static readonly Colour Bright = Paint.Lamplight.Lighter(0.25f);

    /// <summary>Hangs from the ceiling: a bare bulb, then an enamel shade, then a fine one.</summary>
    public static Shape CeilingLamp(int look, Colour shade, float x = 0.1f, float z = 0.05f)
    {
        const float drop = 0.34f;
        Shape lamp = look switch
        {
            1 => [Cylinder(0.016f, 0.04f, Paint.Ink).At(0, -0.012f, 0), Bulb(0.033f).At(0, -0.035f, 0)],
            2 =>
            [
                Lathe(shade, (0.085f, -0.004f), (0.105f, 0), (0.1f, 0.012f), (0.05f, 0.055f), (0.022f, 0.075f), (0, 0.08f)).At(0, -0.05f, 0),
                Cylinder(0.085f, 0.012f, Bright, 0.06f).AsLamp().At(0, -0.046f, 0),
            ],
            _ =>
            [
                Lathe(shade, (0.085f, 0), (0.125f, 0.05f), (0.115f, 0.085f), (0.05f, 0.115f), (0, 0.12f)).At(0, -0.085f, 0),
                Ball(0.07f, 0.045f, 0.07f, Bright).AsLamp().At(0, -0.082f, 0),
                Cylinder(0.127f, 0.014f, Paint.Gold, bevel: 0.002f).At(0, -0.045f, 0),
            ],
        };
        return Group(lamp, Rod(new(0, 0, 0), new(0, drop, 0), 0.006f, Paint.Ink), Shape.Light(look == 1 ? 0.8f : 1, 1.15f).At(0, -0.12f, 0)).At(x, RoomKit.Height - drop, z);
    }

    public static Shape TableLamp(float size, Colour foot) =>
    [
        Cylinder(size * 0.3f, size * 0.12f, foot.Darker(0.15f)),
        Cylinder(size * 0.06f, size * 0.7f, foot.Darker(0.15f)),
        Cylinder(size * 0.48f, size * 0.56f, Paint.Lamplight.Lighter(0.3f), size * 0.3f).AsLamp(0.9f).At(0, size * 0.6f, 0),
        Shape.Light(0.5f, 0.7f).At(0, size, 0.06f),
    ];

    /// <summary>Stands on a post outdoors and is lit from dusk on.</summary>
    public static Shape Lantern(float size) =>
    [
        Cylinder(size * 0.34f, size * 0.14f, Paint.Ink),
        Cylinder(size * 0.24f, size * 0.5f, Bright, size * 0.3f).AsStreetLamp().At(0, size * 0.14f, 0),
        Cylinder(size * 0.42f, size * 0.26f, Paint.Ink, size * 0.08f).At(0, size * 0.62f, 0),
        Ring(size * 0.12f, size * 0.06f, Paint.Ink).Tip(90).At(0, size * 0.98f, 0),
        Shape.Light(0.8f, 1, outdoors: true).At(0, size * 0.5f, size),
    ];

    /// <summary>A string of bulbs between two points.</summary>
    public static Shape BulbString(Vector3 from, Vector3 to, int bulbs, float sag = 0.1f) =>
    [
        Line(from, to, sag, 0.005f, bulbs, _ => Bulb(0.02f).At(0, -0.022f, 0)),
        Shape.Light(0.4f, 0.8f).At(0, -0.05f, 0).At(Sagging(from, to, sag, 0.5f)),
    ];

    /// <summary>Little flags on a line.</summary>
    public static Shape Bunting(Vector3 from, Vector3 to, int flags)
    {
        Colour[] colours = [Paint.Terracotta, Paint.Cream, Paint.Teal, Paint.Gold];
        return Line(from, to, 0.08f, 0.004f, flags, i => Board(0.01f, colours[i % 4], (-0.045f, 0), (0, -0.1f), (0.045f, 0)));
    }

    /// <summary>A line between two points that sags in the middle, with things that hang from it.</summary>
    internal static Shape Line(Vector3 from, Vector3 to, float sag, float thickness, int things, Func<int, Shape> thing) =>
    [
        Tube(thickness, Paint.Ink, [.. Enumerable.Range(0, things + 1).Select(i => Sagging(from, to, sag, (float)i / things))]),
        Each(things, i => thing(i).At(Sagging(from, to, sag, (i + 0.5f) / things))),
    ];

    /// <summary>The point of such a line after a share of its way.</summary>
    internal static Vector3 Sagging(Vector3 from, Vector3 to, float sag, float way) => Vector3.Lerp(from, to, way) - new Vector3(0, sag * 4 * way * (1 - way), 0);

    public static Shape Bulb(float radius) => Ball(radius, radius * 1.15f, radius, Bright, 6).AsLamp();

    /// <summary>Fire behind a grate or under a pot.</summary>
    public static Shape Fire(float size) =>
    [
        Each(3, i => Cylinder(size * 0.3f, size * (0.9f - (i * 0.16f)), i == 0 ? Paint.Gold : Paint.Terracotta, 0.004f).Lean((i - 1) * 16).At((i - 1) * size * 0.24f, 0, i % 2 * size * 0.12f)).AsLamp(0.9f),
        Shape.Light(0.35f, 0.55f).At(0, size, size),
    ];
}
