using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Drossmere.Engine.Graphics.Device;

/// <summary>A model on the graphics card, in pieces whose corners 16 bits can count.</summary>
internal sealed unsafe class ModelBuffers : IDisposable
{
    /// <summary>The first of the four attributes that differ from copy to copy; the same in every shader.</summary>
    private const uint CopyAttribute = 8;
    private const int GlUnsignedByte = 0x1401;
    private const int GlByte = 0x1400;
    private const int GlUnsignedShort = 0x1403;
    private const int GlFloat = 0x1406;
    private const int MostCorners = 65000;

    private readonly List<Piece> pieces = [];

    /// <summary>
    /// Uploads a model; corners that lie within <paramref name="grain"/> of each other become one if they look alike, or
    /// if <paramref name="isOnlyShape"/> in any case.
    /// </summary>
    public ModelBuffers(Model model, float grain, bool isOnlyShape)
    {
        var corners = new List<PackedVertex>();
        var indices = new List<ushort>();
        var places = new Dictionary<(Cell, (uint, uint, ulong)), ushort>();
        Span<Cell> cells = stackalloc Cell[3];
        for (var i = 0; i < model.TriangleCount * 3; i += 3)
        {
            for (var k = 0; k < 3; k++)
            {
                cells[k] = new Cell(model.Corner(i + k).Position, grain);
            }

            if (cells[0] == cells[1] || cells[1] == cells[2] || cells[2] == cells[0])
            {
                continue;
            }

            for (var k = 0; k < 3; k++)
            {
                ref readonly var corner = ref model.Corner(i + k);
                var key = (cells[k], isOnlyShape ? default : corner.Looks);
                if (!places.TryGetValue(key, out var place))
                {
                    places[key] = place = (ushort)corners.Count;
                    corners.Add(corner);
                }

                indices.Add(place);
            }

            if (corners.Count > MostCorners)
            {
                Finish();
            }
        }

        Finish();

        void Finish()
        {
            if (indices.Count > 0)
            {
                pieces.Add(Upload(corners, indices));
                Triangles += indices.Count / 3;
            }

            corners.Clear();
            indices.Clear();
            places.Clear();
        }
    }

    public int Triangles { get; private set; }

    /// <summary>The frame in which it was last drawn.</summary>
    public long LastUsed { get; set; }

    /// <summary>Draws copies whose data start at <paramref name="offset"/> bytes of a buffer.</summary>
    public void Draw(uint copies, int offset, int count)
    {
        foreach (var piece in pieces)
        {
            Rlgl.EnableVertexArray(piece.Array);
            Rlgl.EnableVertexBuffer(copies);
            for (var row = 0; row < 4; row++)
            {
                Rlgl.SetVertexAttribute(CopyAttribute + (uint)row, 4, GlFloat, false, sizeof(ModelCopy), offset + (row * sizeof(Vector4)));
            }

            Rlgl.DrawVertexArrayElementsInstanced(0, piece.Count, null, count);
        }

        Rlgl.DisableVertexArray();
    }

    public void Dispose()
    {
        foreach (var piece in pieces)
        {
            Rlgl.UnloadVertexArray(piece.Array);
            Rlgl.UnloadVertexBuffer(piece.Corners);
            Rlgl.UnloadVertexBuffer(piece.Indices);
        }
    }

    private static Piece Upload(List<PackedVertex> corners, List<ushort> indices)
    {
        var array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        uint cornerBuffer;
        uint indexBuffer;
        fixed (PackedVertex* start = CollectionsMarshal.AsSpan(corners))
        {
            cornerBuffer = Rlgl.LoadVertexBuffer(start, corners.Count * sizeof(PackedVertex), false);
        }

        fixed (ushort* start = CollectionsMarshal.AsSpan(indices))
        {
            indexBuffer = Rlgl.LoadVertexBufferElement(start, indices.Count * sizeof(ushort), false);
        }

        Describe(0, 3, GlFloat, 0);
        Describe(1, 4, GlByte, 12);
        Describe(2, 4, GlUnsignedByte, 16);
        Describe(3, 4, GlUnsignedShort, 20);
        for (var row = 0u; row < 4; row++)
        {
            Rlgl.EnableVertexAttribute(CopyAttribute + row);
            Rlgl.SetVertexAttributeDivisor(CopyAttribute + row, 1);
        }

        Rlgl.DisableVertexArray();
        return new Piece(array, cornerBuffer, indexBuffer, indices.Count);
    }

    private static void Describe(uint attribute, int numbers, int type, int offset)
    {
        Rlgl.SetVertexAttribute(attribute, numbers, type, type != GlFloat, sizeof(PackedVertex), offset);
        Rlgl.EnableVertexAttribute(attribute);
    }

    private readonly record struct Piece(uint Array, uint Corners, uint Indices, int Count);

    /// <summary>A small cube of space.</summary>
    private readonly record struct Cell(int X, int Y, int Z)
    {
        public Cell(Vector3 place, float grain)
            : this((int)MathF.Round(place.X / grain), (int)MathF.Round(place.Y / grain), (int)MathF.Round(place.Z / grain))
        {
        }
    }
}
