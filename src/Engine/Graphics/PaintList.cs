using System.Numerics;

namespace Drossmere.Engine.Graphics;

/// <summary>A corner of something flat: where it lies in the window, where in the picture (0 to 1 from the upper left), and its tint.</summary>
public struct PaintVertex(Vector2 position, Vector2 texel, Colour colour)
{
    public Vector2 Position = position;
    public Vector2 Texel = texel;

    /// <summary>Red, green, blue and alpha, a byte each, the colours multiplied by alpha.</summary>
    public uint Colour = Pack(colour);

    private static uint Pack(Colour colour)
    {
        static uint Part(float share) => (uint)((Math.Clamp(share, 0, 1) * 255) + 0.5f);
        return Part(colour.R * colour.A) | Part(colour.G * colour.A) << 8 | Part(colour.B * colour.A) << 16 | Part(colour.A) << 24;
    }
}

/// <summary>A part of the window in pixels from its upper left corner, beyond which nothing is painted.</summary>
public readonly record struct PaintArea(int X, int Y, int Width, int Height)
{
    public static readonly PaintArea None = new(0, 0, int.MaxValue, int.MaxValue);
}

/// <summary>
/// Flat triangles over the world, in painting order: the interface. Neighbours with the same picture and clip are
/// painted in one go. It keeps its memory from frame to frame.
/// </summary>
public sealed class PaintList
{
    private readonly List<Run> runs = [];
    private PaintVertex[] vertices = new PaintVertex[1024];
    private int[] indices = new int[2048];

    public int VertexCount { get; private set; }

    public int IndexCount { get; private set; }

    internal ReadOnlySpan<PaintVertex> Vertices => vertices.AsSpan(0, VertexCount);

    internal ReadOnlySpan<int> Indices => indices.AsSpan(0, IndexCount);

    internal List<Run> Runs => runs;

    /// <summary>Adds triangles; <paramref name="picture"/> null paints their plain colours.</summary>
    public void Add(PixelPicture? picture, ReadOnlySpan<PaintVertex> corners, ReadOnlySpan<int> triangles, in PaintArea clip)
    {
        Grow(ref vertices, VertexCount + corners.Length);
        Grow(ref indices, IndexCount + triangles.Length);
        corners.CopyTo(vertices.AsSpan(VertexCount));
        for (var i = 0; i < triangles.Length; i++)
        {
            indices[IndexCount + i] = triangles[i] + VertexCount;
        }

        if (runs.Count > 0 && ReferenceEquals(runs[^1].Picture, picture) && runs[^1].Clip == clip)
        {
            runs[^1] = runs[^1] with { Count = runs[^1].Count + triangles.Length };
        }
        else
        {
            runs.Add(new Run(picture, clip, IndexCount, triangles.Length));
        }

        VertexCount += corners.Length;
        IndexCount += triangles.Length;
    }

    public void Clear()
    {
        runs.Clear();
        VertexCount = IndexCount = 0;
    }

    private static void Grow<T>(ref T[] array, int length)
    {
        if (array.Length < length)
        {
            Array.Resize(ref array, Math.Max(length, array.Length * 2));
        }
    }

    /// <summary>Triangles that share picture and clip.</summary>
    internal readonly record struct Run(PixelPicture? Picture, PaintArea Clip, int Start, int Count);
}
