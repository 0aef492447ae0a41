using System.IO.Compression;
using System.Runtime.InteropServices;

namespace Drossmere.Engine.Graphics;

/// <summary>The corners of a model's triangles, as the shaders read them.</summary>
/// <param name="Indices">Three of them for each triangle.</param>
internal sealed record ModelCorners(PackedVertex[] Vertices, int[] Indices)
{
    private const int PackingEffort = 1;
    private const int PackingWindow = 18;

    private Span<byte> VertexBytes => MemoryMarshal.AsBytes(Vertices.AsSpan());

    private Span<byte> IndexBytes => MemoryMarshal.AsBytes(Indices.AsSpan());

    public ref readonly PackedVertex this[int corner] => ref Vertices[Indices[corner]];

    /// <summary>Both lists in a quarter of their size; what <see cref="Unpack"/> takes.</summary>
    public (byte[] Vertices, byte[] Indices) Pack()
    {
        // Triangles lie beside each other, so the steps from corner to corner are few and small.
        var steps = new int[Indices.Length];
        for (var i = 0; i < steps.Length; i++)
        {
            steps[i] = Indices[i] - (i > 0 ? Indices[i - 1] : 0);
        }

        return (Pack(VertexBytes), Pack(MemoryMarshal.AsBytes(steps.AsSpan())));
    }

    public static ModelCorners Unpack((byte[] Vertices, byte[] Indices) packed, int vertexCount, int indexCount)
    {
        var corners = new ModelCorners(new PackedVertex[vertexCount], new int[indexCount]);
        BrotliDecoder.TryDecompress(packed.Vertices, corners.VertexBytes, out _);
        BrotliDecoder.TryDecompress(packed.Indices, corners.IndexBytes, out _);
        for (var i = 1; i < indexCount; i++)
        {
            corners.Indices[i] += corners.Indices[i - 1];
        }

        return corners;
    }

    private static byte[] Pack(ReadOnlySpan<byte> bytes)
    {
        var packed = new byte[BrotliEncoder.GetMaxCompressedLength(bytes.Length)];
        BrotliEncoder.TryCompress(bytes, packed, out var size, PackingEffort, PackingWindow);
        return packed[..size];
    }
}
