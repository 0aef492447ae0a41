using System.Numerics;
using Drossmere.Engine.Graphics.Modelling;

namespace Drossmere.Engine.Graphics.Baking;

/// <summary>Finds out how much sky and how much lamp light reaches points of a surface.</summary>
/// <param name="rays">How many directions are looked in; more give finer steps.</param>
internal sealed class LightSampler(Blockers blockers, IReadOnlyList<Lamp> lamps, float reach, int rays = 64)
{
    private const int LampRays = 12;

    /// <summary>A lamp is a ball of this size, so that its shadows have soft edges.</summary>
    private const float LampSize = 0.15f;

    /// <summary>Directions about the normal, more of them near it, each with its own reach.</summary>
    private readonly (Vector3 Way, float Reach)[] sky = [.. Enumerable.Range(0, rays).Select(i => SkyRay(i, rays))];

    private static readonly Vector3[] Bulb = [.. Enumerable.Range(0, LampRays).Select(BulbPoint)];

    public LightAtPoint[] Sample(IReadOnlyList<SurfacePoint> points)
    {
        var light = new LightAtPoint[points.Count];
        const int batch = 128;
        Parallel.For(0, (points.Count + batch - 1) / batch, Baker.Beside, part =>
        {
            for (var i = part * batch; i < Math.Min(points.Count, (part + 1) * batch); i++)
            {
                light[i] = Sample(points[i]);
            }
        });
        return light;
    }

    private static (Vector3 Way, float Reach) SkyRay(int i, int rays)
    {
        var (distance, angle) = (MathF.Sqrt((i + 0.5f) / rays), MathF.Tau * Scattered(i));
        var up = MathF.Sqrt(MathF.Max(0.02f, 1 - (distance * distance)));
        return (new Vector3(distance * MathF.Cos(angle), distance * MathF.Sin(angle), up), 0.12f + (0.88f * (i * 37 % rays) / rays));
    }

    private static Vector3 BulbPoint(int i)
    {
        var height = 1 - (2 * (i + 0.5f) / LampRays);
        var (width, angle) = (MathF.Sqrt(1 - (height * height)), i * 2.39996f);
        return new Vector3(width * MathF.Cos(angle), height * 0.6f, width * MathF.Sin(angle)) * LampSize;
    }

    /// <summary>The bits of a number mirrored behind the point: 0, 1/2, 1/4, 3/4, 1/8...</summary>
    private static float Scattered(int i)
    {
        var (value, share) = (0f, 0.5f);
        for (; i > 0; i >>= 1, share /= 2)
        {
            value += (i & 1) * share;
        }

        return value;
    }

    private LightAtPoint Sample(SurfacePoint point)
    {
        var normal = point.Normal;
        var inwards = point.Inside - point.Position;
        var distance = inwards.Length();
        var start = point.Position + (normal * 0.006f) + (distance > 1e-4f ? inwards / distance * MathF.Min(0.05f, distance / 2) : Vector3.Zero);
        var side = Vector3.Normalize(Vector3.Cross(normal, MathF.Abs(normal.Y) < 0.9f ? Vector3.UnitY : Vector3.UnitX));
        var other = Vector3.Cross(normal, side);
        var hits = 0;
        foreach (var (way, length) in sky)
        {
            hits += blockers.Hit(start, (side * way.X) + (other * way.Y) + (normal * way.Z), length * reach) ? 1 : 0;
        }

        var openness = 1 - ((float)hits / rays);
        var (inside, outside) = (0f, 0f);
        foreach (var lamp in lamps)
        {
            var light = LightOf(lamp, point.Position, normal, start, openness);
            inside += lamp.IsOutdoors ? 0 : light;
            outside += lamp.IsOutdoors ? light : 0;
        }

        return new LightAtPoint(openness, inside, outside);
    }

    private float LightOf(Lamp lamp, Vector3 position, Vector3 normal, Vector3 start, float openness)
    {
        var way = lamp.Position - position;
        var distance = way.Length();
        if (distance >= lamp.End)
        {
            return 0;
        }

        var facing = Vector3.Dot(normal, way / distance);
        var seen = 0f;
        if (facing > -0.25f)
        {
            foreach (var point in Bulb)
            {
                var ray = lamp.Position + point - start;
                var length = ray.Length();
                seen += blockers.Hit(start, ray / length, MathF.Max(0.02f, length - LampSize)) ? 0 : 1f / LampRays;
            }
        }

        // What the walls throw back reaches corners that the lamp does not see.
        var thrownBack = 0.16f * openness * (0.5f + (seen / 2));
        return lamp.LightAt(distance) * ((MathF.Max(0, (facing + 0.2f) / 1.2f) * seen) + thrownBack);
    }
}
