using System.Numerics;
using Drossmere.Engine.Graphics.Modelling;

namespace Drossmere.Engine.Graphics.Baking;

/// <summary>Finds out how much sky and how much lamp light reaches points of a surface.</summary>
/// <param name="rays">How many directions are looked in; more give finer steps.</param>
/// <param name="background">Looks at many points at once.</param>
internal sealed class LightSampler(Blockers blockers, IReadOnlyList<Lamp> lamps, float reach, int rays = 64, BackgroundWork? background = null)
{
    /// <summary>A lamp is a ball of this size, so that its shadows have soft edges.</summary>
    private const float LampSize = 0.15f;

    /// <summary>Lamp light fainter than this is not looked for.</summary>
    private const float Faintest = 0.004f;

    /// <summary>Places on a lamp, each half of them spread over all of it.</summary>
    private static readonly RayBundle[] Bulb = [BulbHalf(0), BulbHalf(1)];

    /// <summary>Directions about the normal, more of them near it, each with its own reach. A bundle is a sector.</summary>
    private readonly RayBundle[] sky = [.. Enumerable.Range(0, rays / RayBundle.Size).Select(sector => RayBundle.Of(i => SkyRay((i * rays / RayBundle.Size) + sector, rays, reach)))];

    public LightAtPoint[] Sample(IReadOnlyList<SurfacePoint> points)
    {
        var light = new LightAtPoint[points.Count];
        const int batch = 128;
        background!.Spread((points.Count + batch - 1) / batch, part =>
        {
            for (var i = part * batch; i < Math.Min(points.Count, (part + 1) * batch); i++)
            {
                light[i] = Sample(points[i]);
            }
        });
        return light;
    }

    private static (Vector3 Way, float Reach) SkyRay(int i, int rays, float reach)
    {
        var (distance, angle) = (MathF.Sqrt((i + 0.5f) / rays), MathF.Tau * Scattered(i));
        var up = MathF.Sqrt(MathF.Max(0.02f, 1 - (distance * distance)));
        return (new Vector3(distance * MathF.Cos(angle), distance * MathF.Sin(angle), up), reach * (0.12f + (0.88f * (i * 37 % rays) / rays)));
    }

    private static RayBundle BulbHalf(int half) => RayBundle.Of(i =>
    {
        const int all = 2 * RayBundle.Size;
        var point = (2 * i) + half;
        var height = 1 - (2 * (point + 0.5f) / all);
        var (width, angle) = (MathF.Sqrt(1 - (height * height)), point * 2.39996f);
        return (new Vector3(width * MathF.Cos(angle), height * 0.6f, width * MathF.Sin(angle)) * LampSize, 0);
    });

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

    public LightAtPoint Sample(SurfacePoint point)
    {
        var normal = point.Normal;
        var inwards = point.Inside - point.Position;
        var distance = inwards.Length();
        var start = point.Position + (normal * 0.006f) + (distance > 1e-4f ? inwards / distance * MathF.Min(0.05f, distance / 2) : Vector3.Zero);
        var side = Vector3.Normalize(Vector3.Cross(normal, MathF.Abs(normal.Y) < 0.9f ? Vector3.UnitY : Vector3.UnitX));
        var other = Vector3.Cross(normal, side);
        var hits = 0;
        foreach (var sector in sky)
        {
            hits += blockers.Hits(start, sector.Along(side, other, normal));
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
        if (lamp.LightAt(distance) < Faintest)
        {
            return 0;
        }

        var facing = Vector3.Dot(normal, way / distance);
        var seen = facing > -0.2f ? SeenOf(lamp, start) : 0;

        // What the walls throw back reaches corners that the lamp does not see.
        var thrownBack = 0.16f * openness * (0.5f + (seen / 2));
        return lamp.LightAt(distance) * ((MathF.Max(0, (facing + 0.2f) / 1.2f) * seen) + thrownBack);
    }

    /// <summary>The share of a lamp that is seen. Only where half of its points disagree, the others are asked too.</summary>
    private float SeenOf(Lamp lamp, Vector3 start)
    {
        var hits = blockers.Hits(start, Bulb[0].Towards(lamp.Position - start, LampSize));
        return hits is 0 or RayBundle.Size
            ? 1 - (hits / RayBundle.Size)
            : 1 - ((hits + blockers.Hits(start, Bulb[1].Towards(lamp.Position - start, LampSize))) / (2f * RayBundle.Size));
    }
}
