namespace Drossmere.Content.Levels;

/// <summary>Land with water all around: a wavy oval that knows how far away its shore is, and wears surf along it.</summary>
/// <param name="Middle">Where it lies, x and z.</param>
/// <param name="Size">From its middle to its shores.</param>
public sealed record Sandbank(Vector2 Middle, Vector2 Size, float Seed = 0)
{
    private static readonly Colour Foam = 0xF6FFFA;
    private static readonly Colour WetSand = 0xD9BE8C;
    private static readonly Colour Lagoon = 0x86D8CE;
    private static readonly Colour Shallows = 0x66C6D2;

    /// <summary>How far out at sea a place is; less than 0 on land.</summary>
    public float Offshore(float x, float z)
    {
        var way = new Vector2(x, z) - Middle;
        return way.Length() - ReachAt(MathF.Atan2(way.Y / Size.Y, way.X / Size.X));
    }

    /// <summary>Wet sand, foam that comes and goes, and shallows that glow at night.</summary>
    public Shape Surf() =>
    [
        Band(-0.34f, -0.12f, WetSand),
        Band(-0.12f, 0, WetSand.Darker(0.08f)),
        Band(0, 0.06f, Foam),
        Band(0.06f, 0.34f, Lagoon).Shining(0.42f),
        Band(0.34f, 0.72f, Lagoon.Mix(Shallows, 0.45f)).Shining(0.27f),
        Band(0.72f, 1.15f, Shallows).Shining(0.14f),
        Band(0.2f, 0.235f, Foam, isMoving: true).Moving(Breath(0)).At(Middle.X, 0, Middle.Y),
        Band(0.5f, 0.525f, Foam.Mix(Lagoon, 0.4f), isMoving: true).Moving(Breath(0.4f)).At(Middle.X, 0, Middle.Y),
    ];

    /// <summary>A strip along the shore between two distances from it, so low that it throws no shade. One that moves lies round the origin.</summary>
    private Shape Band(float from, float to, Colour colour, bool isMoving = false)
    {
        var steps = (int)(24 + (6 * (Size.X + Size.Y)));
        var (place, height) = isMoving ? (Vector2.Zero, 0.02f) : (Middle, 0.0045f);
        return Sheet(steps, 1, colour, 1).Bend(point =>
        {
            var angle = ((point.X / steps) + 0.5f) * MathF.Tau;
            var way = Vector2.Normalize(new Vector2(MathF.Cos(angle) * Size.X, MathF.Sin(angle) * Size.Y));
            var at = place + (way * (ReachAt(angle) + float.Lerp(to, from, point.Z + 0.5f)));
            return new Vector3(at.X, height, at.Y);
        }).Flat();
    }

    /// <summary>From the middle to the shore in a direction, as told on a circle.</summary>
    private float ReachAt(float angle) =>
        (Size * new Vector2(MathF.Cos(angle), MathF.Sin(angle))).Length() * (1 + (0.035f * MathF.Sin((3 * angle) + Seed)) + (0.02f * MathF.Sin((7 * angle) + (2 * Seed))));

    /// <summary>Waves run up the shore and back.</summary>
    private Motion Breath(float start) => seconds =>
    {
        var way = 0.07f * MathF.Sin((float)(((seconds / 5) + start) % 1) * MathF.Tau);
        return Matrix4x4.CreateScale(1 + (way / Size.X), 1, 1 + (way / Size.Y));
    };
}
