using System.Numerics;

namespace Drossmere.Engine.Graphics;

/// <summary>Shapes without edges: a puff that covers, a glow that brightens, the beam under a lamp. Their first tint colours them.</summary>
public static class SoftShapes
{
    private const int Sides = 20;

    /// <summary>A disc of radius 1 that faces forward and covers what is behind its middle.</summary>
    public static readonly Model Puff = Disc("Puff", Blend.Soft);

    /// <summary>The same as light.</summary>
    public static readonly Model Glow = Disc("Glow", Blend.Light);

    /// <summary>Light that falls from a lamp at its tip, as wide below as it is high.</summary>
    public static readonly Model Beam = Rings("Beam", Blend.Light, 6, share => (0.08f + (0.53f * share), -share, 0.62f * (1 - share)), isFlat: false);

    /// <summary>A square of side 1 that faces forward and shows its colour as it is, whatever the light. Its left edge is at the origin.</summary>
    public static readonly Model Plate = new(
        "Plate",
        [.. new[] { (0f, -0.5f), (1, -0.5f), (1, 0.5f), (0, 0.5f) }.Select(corner => new ModelVertex { Position = new(corner.Item1, corner.Item2, 0), Normal = Vector3.UnitZ, Colour = Vector3.One, Glow = 1 })],
        [0, 1, 2, 2, 3, 0]) { Blend = Blend.Soft, CastsShadow = false };

    private static Model Disc(string name, Blend blend) => Rings(name, blend, 4, share => (share, 0, 1 - share), isFlat: true);

    /// <summary>Rings around an axis, each with its radius, its height and how far it covers.</summary>
    private static Model Rings(string name, Blend blend, int count, Func<float, (float Radius, float Height, float Cover)> ring, bool isFlat)
    {
        var vertices = new List<ModelVertex>();
        var indices = new List<int>();
        for (var i = 0; i <= count; i++)
        {
            var (radius, height, cover) = ring((float)i / count);
            for (var side = 0; side < Sides; side++)
            {
                var (sin, cos) = MathF.SinCos(side * MathF.Tau / Sides);
                var place = isFlat ? new Vector3(cos * radius, sin * radius, 0) : new Vector3(cos * radius, height, sin * radius);
                vertices.Add(new ModelVertex { Position = place, Normal = isFlat ? Vector3.UnitZ : Vector3.UnitY, Colour = Vector3.One, Glow = cover, Openness = 1 });
                if (i < count)
                {
                    var (here, next) = ((i * Sides) + side, (i * Sides) + ((side + 1) % Sides));
                    indices.AddRange([here, here + Sides, next + Sides, here, next + Sides, next]);
                }
            }
        }

        return new Model(name, [.. vertices], [.. indices]) { Blend = blend, CastsShadow = false };
    }
}
