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
    public static readonly Model Beam = Fading("Beam", Blend.Light, (0.08f, 0, 0.62f), (0.61f, -1, 0), isFlat: false);

    /// <summary>A square of side 1 that faces forward and shows its colour as it is, whatever the light. Its left edge is at the origin.</summary>
    public static readonly Model Plate = new(
        "Plate",
        [.. new[] { (0f, -0.5f), (1, -0.5f), (1, 0.5f), (0, 0.5f) }.Select(corner => new ModelVertex { Position = new(corner.Item1, corner.Item2, 0), Normal = Vector3.UnitZ, Colour = Vector3.One, Glow = 1 })],
        [0, 1, 2, 2, 3, 0]) { Blend = Blend.Soft, CastsShadow = false };

    private static Model Disc(string name, Blend blend) => Fading(name, blend, (0, 0, 1), (1, 0, 0), isFlat: true);

    /// <summary>What lies between two rings around an axis, each with its radius, its height and how far it covers.</summary>
    private static Model Fading(string name, Blend blend, (float Radius, float Height, float Cover) from, (float Radius, float Height, float Cover) to, bool isFlat)
    {
        var vertices = new List<ModelVertex>();
        var indices = new List<int>();
        for (var side = 0; side < Sides; side++)
        {
            var (sin, cos) = MathF.SinCos(side * MathF.Tau / Sides);
            foreach (var (radius, height, cover) in new[] { from, to })
            {
                var place = isFlat ? new Vector3(cos * radius, sin * radius, 0) : new Vector3(cos * radius, height, sin * radius);
                vertices.Add(new ModelVertex { Position = place, Normal = isFlat ? Vector3.UnitZ : Vector3.UnitY, Colour = Vector3.One, Glow = cover, Openness = 1 });
            }

            var (here, next) = (side * 2, (side + 1) % Sides * 2);
            indices.AddRange([here, here + 1, next + 1]);
            if (from.Radius > 0)
            {
                indices.AddRange([here, next + 1, next]);
            }
        }

        return new Model(name, [.. vertices], [.. indices]) { Blend = blend, CastsShadow = false };
    }
}
