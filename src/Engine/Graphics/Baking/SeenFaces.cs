using System.Numerics;
using System.Runtime.InteropServices;

namespace Drossmere.Engine.Graphics.Baking;

/// <summary>
/// Tells which triangles of a scenery can ever be seen. Cameras, sun and moon stay in front of it, so that backs are
/// neither drawn nor throw a shadow.
/// </summary>
internal static class SeenFaces
{
    /// <summary>Of a face that looks down, a lower camera sees no more than a strip as narrow as a pixel.</summary>
    private const float NarrowestStrip = 0.008f;

    /// <summary>Towards the outermost places of cameras, sun and moon.</summary>
    private static readonly Vector4[] Above = [Way(-60, 0), Way(60, 0), Way(-60, 50), Way(60, 50)];

    /// <summary>Towards cameras that stand lower than what they see.</summary>
    private static readonly Vector4[] Below = [Way(-60, -8), Way(60, -8)];

    /// <summary>The corners of the space in which cameras move.</summary>
    private static readonly Vector4[] Cameras = [.. from x in new[] { -30, 30 } from y in new[] { 2, 30 } from z in new[] { 7, 50 } select new Vector4(x, y, z, 1)];

    /// <summary>Leaves out the others, and corners that are not needed.</summary>
    /// <param name="isFar">Stands where it is shown, behind or beside everything that matters; nobody looks at its shadow.</param>
    public static (ModelVertex[] Vertices, int[] Indices) Of(ModelVertex[] vertices, ReadOnlySpan<int> indices, bool isFar = false)
    {
        var seen = new List<int>(indices.Length);
        for (var i = 0; i < indices.Length; i += 3)
        {
            var (a, b, c) = (vertices[indices[i]].Position, vertices[indices[i + 1]].Position, vertices[indices[i + 2]].Position);
            var face = Vector3.Cross(b - a, c - a);
            var plane = new Vector4(face, -Vector3.Dot(face, a));
            var longest = MathF.Sqrt(MathF.Max((b - a).LengthSquared(), MathF.Max((c - b).LengthSquared(), (a - c).LengthSquared())));
            if (isFar ? IsBefore(plane, Cameras, 0) : IsBefore(plane, Above, 0) || IsBefore(plane, Below, NarrowestStrip * longest))
            {
                seen.AddRange(indices.Slice(i, 3));
            }
        }

        return Packed(vertices, CollectionsMarshal.AsSpan(seen));
    }

    /// <summary>Only the corners that are used.</summary>
    public static (ModelVertex[] Vertices, int[] Indices) Packed(ModelVertex[] vertices, ReadOnlySpan<int> indices)
    {
        var (numbers, used, packed) = (new int[vertices.Length], new List<ModelVertex>(vertices.Length), indices.ToArray());
        foreach (ref var index in packed.AsSpan())
        {
            if (numbers[index] == 0)
            {
                used.Add(vertices[index]);
                numbers[index] = used.Count;
            }

            index = numbers[index] - 1;
        }

        return ([.. used], packed);
    }

    private static Vector4 Way(float beside, float height) => new(Daylight.Direction(beside, height), 0);

    private static bool IsBefore(Vector4 plane, Vector4[] places, float least)
    {
        foreach (var place in places)
        {
            if (Vector4.Dot(place, plane) > least)
            {
                return true;
            }
        }

        return false;
    }
}
