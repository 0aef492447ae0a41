namespace Drossmere.Content.Levels;

/// <summary>Lakes and the sea, and what floats on them. Boats lie on the water at their origin and head to the right.</summary>
public static class Waterside
{
    /// <summary>How high still water lies above flat ground: so little that it throws no shade on the shore.</summary>
    public const float Level = 0.0045f;

    /// <summary>
    /// Water that mirrors the hour's sky. It dives under the ground where <paramref name="depth"/> is below zero, so the
    /// shore runs where it is zero.
    /// </summary>
    public static Shape Water(Vector2 from, Vector2 to, Func<float, float, float> depth, Func<float, float, Colour> colour, float step)
    {
        var (size, middle) = (to - from, (from + to) / 2);
        return Sheet(size.X, size.Y, (x, z) => colour(from.X + (x * size.X), to.Y - (z * size.Y)), step).At(middle.X, 0, middle.Y)
            .Bend(point => point with { Y = Math.Clamp(depth(point.X, point.Z) * 0.3f, -0.3f, Level) }).Flat().AsWindow(0.82f);
    }

    /// <summary>How deep somebody wades so far from the shore: up to his knees.</summary>
    public static float Wading(float offshore) => Math.Clamp(offshore * 0.4f, 0, 0.17f);

    /// <summary>A boulder with a flat side or two.</summary>
    public static Shape Rock(float size, int seed = 0, Colour? colour = null) =>
        Box(size * 1.2f, size * 0.9f, size, (colour ?? 0xA59C9E).Tone(Chance(seed) * 0.1f), size * 0.27f).Taper(0.72f).Lean(Chance(seed * 3) * 13).Tip(Chance(seed * 5) * 13).Turn(seed * 53).At(0, -size * 0.14f, 0);

    /// <summary>Planks on posts, from its foot at the origin towards the viewer.</summary>
    public static Shape Jetty(float length, float width = 0.5f) =>
    [
        Each((int)(length / 0.13f), i => Box(width + (Chance(i) * 0.03f), 0.03f, 0.115f, Paint.Wood.Lighter(0.16f + (Chance(i * 3) * 0.1f))).At(0, 0.1f, (i + 0.5f) * 0.13f)),
        Each((int)(length / 0.7f) + 1, i => Both(side => Cylinder(0.04f, i % 2 == 0 ? 0.3f : 0.16f, Paint.Wood.Darker(0.1f)).At(side * ((width / 2) + 0.02f), -0.04f, (i * 0.7f) + 0.05f))),
    ];

    /// <summary>A pedal boat that thinks it is a swan.</summary>
    public static Shape SwanBoat(Colour seat) =>
    [
        Plate(0.86f, 0.13f, 0.5f, 0.22f, Paint.White, 0.03f),
        Plate(0.7f, 0.03f, 0.36f, 0.12f, Paint.Sky.Darker(0.1f)).At(0, 0.12f, 0),
        Both(side => Board(0.05f, Paint.White, (-0.4f, 0.05f), (0.3f, 0.05f), (0.22f, 0.2f), (0, 0.27f), (-0.28f, 0.3f), (-0.48f, 0.4f)).At(0, 0, side * 0.23f)),
        Both(side => Cushion(0.16f, 0.06f, 0.15f, seat, 0.025f).At(-0.12f, 0.15f, side * 0.09f)),
        Cushion(0.06f, 0.2f, 0.36f, seat.Lighter(0.1f), 0.025f).Lean(12).At(-0.22f, 0.15f, 0),
        SwanNeck(Paint.White).Scale(1.7f).At(0.3f, 0.1f, 0),
    ];

    /// <summary>Goes up and down a little, as everything does that floats.</summary>
    public static Shape Afloat(this Shape boat, float start = 0) =>
        boat.Moving(Motions.Swing(4.6f, x: 2, z: 1.5f, start: start).Then(Motions.Sway(5.8f, x: 0.05f, y: 0.012f, start: start)));
}
