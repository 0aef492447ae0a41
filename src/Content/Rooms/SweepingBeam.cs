namespace Drossmere.Content.Rooms;

/// <summary>Two cones of light that turn about the upright axis, as those of a lighthouse. They can be seen by day as well.</summary>
public sealed class SweepingBeam : Drawable
{
    private const int Sides = 12;
    private const int Rings = 5;

    private static readonly Colour Light = 0xFFF3B8;
    private static readonly Model Cone = MakeCone();

    /// <summary>How far it is seen.</summary>
    public float Length { get; init; } = 5;

    /// <summary>Seconds for a turn.</summary>
    public float Period { get; init; } = 12;

    public override void Collect(DrawList list)
    {
        var turn = (float)(Clock.GameTime / Period % 1) * MathF.Tau;
        for (var side = 0; side < 2; side++)
        {
            list.Add(Cone, Matrix4x4.CreateScale(Length) * Matrix4x4.CreateRotationY(turn + (side * MathF.PI)) * Object.World, new Tint(Light.WithAlpha(0.62f), Light));
        }
    }

    /// <summary>Along x, of length 1, thinner and thinner to the eye.</summary>
    private static Model MakeCone()
    {
        var (vertices, indices) = (new List<ModelVertex>(), new List<int>());
        for (var ring = 0; ring <= Rings; ring++)
        {
            var way = (float)ring / Rings;
            for (var side = 0; side < Sides; side++)
            {
                var (sin, cos) = MathF.SinCos(side * MathF.Tau / Sides);
                var radius = 0.02f + (0.1f * way);
                vertices.Add(new ModelVertex { Position = new Vector3(way, sin * radius, cos * radius), Normal = Vector3.UnitY, Colour = Vector3.One, Glow = 0.75f * (1 - way), Openness = 1 });
                if (ring < Rings)
                {
                    var (here, next) = ((ring * Sides) + side, (ring * Sides) + ((side + 1) % Sides));
                    indices.AddRange([here, here + Sides, next + Sides, here, next + Sides, next]);
                }
            }
        }

        return new Model("Lighthouse beam", [.. vertices], [.. indices]) { Blend = Blend.Soft, CastsShadow = false };
    }
}
