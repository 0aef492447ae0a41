/*
 * Walks a tree of shapes and gathers its meshes into one list of vertices and one of indices. One
 * Add goes down the tree and hands place, surface, glow and flatness on to the parts; the other
 * copies a single mesh. Both fill the lists that everything else reads, so an instance is useful
 * only once From has made it. Shading and bending return new data and leave those lists alone.
 */
using System.Numerics;

namespace Drossmere.Engine.Graphics.Modelling;

/// <summary>A shape with all its parts in place, as one list of triangles, and the lamps and moving parts found on the way.</summary>
internal sealed class Flattened
{
    /// <summary>
    /// Shares of a part's brightness: a tall part is 13 % darker at its foot and 5 % lighter at its
    /// top, and chance shifts the whole part by up to 3 % either way.
    /// </summary>
    private const float FootShade = 0.13f;
    private const float TopLight = 0.05f;
    private const float Chance = 0.03f;

    /// <summary>A part lower than this gets only its share of the darker foot.</summary>
    private const float FullShadeHeight = 0.12f;

    private readonly Mesh mesh = new();
    /// <summary>
    /// One entry for each mesh, in the order of its vertices; a part ends where the next one
    /// starts.
    /// </summary>
    private readonly List<(int Start, bool IsFlat)> parts = [];

    public List<ModelVertex> Vertices => mesh.Vertices;

    public int[] Indices => [.. mesh.Indices];

    public List<Lamp> Lamps { get; } = [];

    public List<(Shape Part, Motion Motion, Matrix4x4 Place)> Moving { get; } = [];

    /// <summary>
    /// Worked out anew at each read, without the moving parts. With no vertices both corners are
    /// zero.
    /// </summary>
    public (Vector3 Low, Vector3 High) Bounds
    {
        get
        {
            var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
            foreach (var vertex in Vertices)
            {
                (low, high) = (Vector3.Min(low, vertex.Position), Vector3.Max(high, vertex.Position));
            }

            return Vertices.Count == 0 ? default : (low, high);
        }
    }

    public static Flattened From(Shape shape)
    {
        var flat = new Flattened();
        flat.mesh.Expect(Size(shape));
        flat.Add(shape, Matrix4x4.Identity, null, null, false);
        return flat;
    }

    /// <summary>The vertices, each part a little darker at its foot, lighter at its top and different by chance.</summary>
    public ModelVertex[] ShadedVertices()
    {
        var shaded = Vertices.ToArray();
        // A fixed seed, so that the same shape gets the same shades each time.
        var chance = new Random(parts.Count);
        for (var i = 0; i < parts.Count; i++)
        {
            var end = i + 1 < parts.Count ? parts[i + 1].Start : shaded.Length;
            if (!parts[i].IsFlat)
            {
                Shade(shaded.AsSpan(parts[i].Start..end), 1 + (((chance.NextSingle() * 2) - 1) * Chance));
            }
        }

        return shaded;
    }

    /// <summary>The same triangles with every point put elsewhere.</summary>
    public Mesh Bent(Func<Vector3, Vector3> place)
    {
        const float step = 0.001f;
        var bent = new Mesh();
        bent.Expect((Vertices.Count, mesh.Indices.Count));
        foreach (var vertex in Vertices)
        {
            var position = place(vertex.Position);
            // Two short steps along the surface are bent as well, and their cross product gives
            // the new normal. A nearly upright normal takes X as helper, because its cross product
            // with Y would be close to zero.
            var side = Vector3.Normalize(Vector3.Cross(vertex.Normal, MathF.Abs(vertex.Normal.Y) < 0.9f ? Vector3.UnitY : Vector3.UnitX));
            var up = Vector3.Cross(vertex.Normal, side);
            var normal = Vector3.Cross(place(vertex.Position + (side * step)) - position, place(vertex.Position + (up * step)) - position);
            // Where the bend squeezes the steps to nothing, they give no direction and the old
            // normal stays.
            bent.Vertices.Add(vertex with
            {
                Position = position,
                Normal = normal.LengthSquared() > 1e-20f ? Vector3.Normalize(normal) : vertex.Normal,
            });
        }

        bent.Indices.AddRange(mesh.Indices);
        return bent;
    }

    private static (int Vertices, int Indices) Size(Shape shape)
    {
        // Add puts a moving part into Moving and not into the mesh, so it needs no room.
        if (shape.Motion is not null)
        {
            return default;
        }

        var size = (Vertices: shape.Mesh?.Vertices.Count ?? 0, Indices: shape.Mesh?.Indices.Count ?? 0);
        foreach (var part in shape.Parts)
        {
            var (vertices, indices) = Size(part);
            size = (size.Vertices + vertices, size.Indices + indices);
        }

        return size;
    }

    private static void Shade(Span<ModelVertex> part, float brightness)
    {
        var (low, high) = (float.MaxValue, float.MinValue);
        foreach (ref readonly var vertex in part)
        {
            low = MathF.Min(low, vertex.Position.Y);
            high = MathF.Max(high, vertex.Position.Y);
        }

        // The lower limit keeps a level part from dividing by zero.
        var height = MathF.Max(high - low, 1e-4f);
        // A part 0.06 high gets half the effect: 6.5 % darker at the foot, 2.5 % lighter at the
        // top.
        var amount = MathF.Min(1, height / FullShadeHeight);
        foreach (ref var vertex in part)
        {
            var rise = (vertex.Position.Y - low) / height;
            var light = brightness * (1 + (amount * float.Lerp(-FootShade, TopLight, rise)));

            // Shade leans to a warm violet, so that it never looks grey.
            var tint = new Vector3(0.006f, 0, 0.009f) * (1 - rise) * amount;
            vertex.Colour = Vector3.Clamp((vertex.Colour * light) + tint, Vector3.Zero, Vector3.One);
        }
    }

    private void Add(Shape shape, Matrix4x4 above, Surface? surface, float? glow, bool isFlat)
    {
        // The shape's own place applies first, then those above it. The nearest shape that names a
        // surface or a glow wins, while flatness, once set, holds for all below.
        var place = shape.Place * above;
        surface = shape.Surface ?? surface;
        glow = shape.Glow ?? glow;
        isFlat |= shape.IsFlat;
        if (shape.Motion is { } motion)
        {
            // Only the first part is taken, so a shape with a motion must have one. The walk ends
            // here, and lamps further down are not gathered.
            Moving.Add((shape.Parts[0], motion, place));
            return;
        }

        if (shape.Lamp is { } lamp)
        {
            Lamps.Add(lamp with { Position = place.Translation, Reach = lamp.Reach * place.GetScale() });
        }

        if (shape.Mesh is { } own)
        {
            Add(own, place, surface, glow, isFlat);
        }

        foreach (var part in shape.Parts)
        {
            Add(part, place, surface, glow, isFlat);
        }
    }

    private void Add(Mesh part, Matrix4x4 place, Surface? surface, float? glow, bool isFlat)
    {
        var start = Vertices.Count;
        parts.Add((start, isFlat));
        // The transposed inverse keeps normals at right angles to their faces when the place
        // stretches unevenly.
        Matrix4x4.Invert(place, out var inverse);
        var normals = Matrix4x4.Transpose(inverse);
        foreach (var vertex in part.Vertices)
        {
            Vertices.Add(vertex with
            {
                Position = Vector3.Transform(vertex.Position, place),
                Normal = Vector3.Normalize(Vector3.TransformNormal(vertex.Normal, normals)),
                Surface = vertex.Surface == Surface.Own ? surface ?? Surface.Own : vertex.Surface,
                Glow = vertex.Glow > 0 ? vertex.Glow : glow ?? 0,
            });
        }

        // A mirrored part would show its inside: turn its triangles round.
        var isMirrored = place.GetDeterminant() < 0;
        // A mesh counts its vertices from 0, hence the shift: with start 10, the triangle 0, 1, 2
        // becomes 10, 11, 12, or 10, 12, 11 when mirrored.
        for (var i = 0; i < part.Indices.Count; i += 3)
        {
            mesh.Indices.Add(start + part.Indices[i]);
            mesh.Indices.Add(start + part.Indices[isMirrored ? i + 2 : i + 1]);
            mesh.Indices.Add(start + part.Indices[isMirrored ? i + 1 : i + 2]);
        }
    }
}
