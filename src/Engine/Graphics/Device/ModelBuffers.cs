using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Drossmere.Engine.Graphics.Device;

/// <summary>A model on the graphics card, in pieces that are drawn one by one.</summary>
internal sealed unsafe class ModelBuffers : IDisposable
{
    /// <summary>The first of the four attributes that differ from copy to copy; the same in every shader.</summary>
    private const uint CopyAttribute = 8;
    private const int GlUnsignedByte = 0x1401;
    private const int GlByte = 0x1400;
    private const int GlUnsignedShort = 0x1403;
    private const int GlFloat = 0x1406;

    /// <summary>Few enough for a frame that paints a picture little by little.</summary>
    private const int MostCorners = 5000;

    /// <summary>Models that are wider come in parts.</summary>
    private const float WidestWhole = 12;
    private const float LeastPart = 5;
    private const int MostParts = 9;

    private readonly List<Piece> pieces = [];

    /// <summary>
    /// Uploads a model; corners that lie within <paramref name="grain"/> of each other become one if they look alike, or
    /// if <paramref name="isOnlyShape"/> in any case.
    /// </summary>
    public ModelBuffers(Model model, float grain, bool isOnlyShape)
    {
        var whole = model.Unpack();
        var corners = new List<PackedVertex>();
        var indices = new List<ushort>();
        var places = new Dictionary<(Cell, (uint, uint, ulong)), ushort>();
        foreach (var part in Enumerable.Range(0, model.TriangleCount).GroupBy(triangle => PartOf(model, whole[triangle * 3].Position)))
        {
            foreach (var triangle in part)
            {
                Add(triangle * 3);
                if (corners.Count > MostCorners)
                {
                    Finish();
                }
            }

            Finish();
        }

        void Add(int first)
        {
            var (a, b, c) = (CellOf(first), CellOf(first + 1), CellOf(first + 2));
            if (a != b && b != c && c != a)
            {
                indices.AddRange([Place(first, a), Place(first + 1, b), Place(first + 2, c)]);
            }
        }

        Cell CellOf(int number) => new(whole[number].Position, grain);

        ushort Place(int number, Cell cell)
        {
            ref readonly var corner = ref whole[number];
            var key = (cell, isOnlyShape ? default : corner.Looks);
            if (!places.TryGetValue(key, out var place))
            {
                places[key] = place = (ushort)corners.Count;
                corners.Add(corner);
            }

            return place;
        }

        void Finish()
        {
            if (indices.Count > 0)
            {
                pieces.Add(Upload(corners, indices));
            }

            corners.Clear();
            indices.Clear();
            places.Clear();
        }
    }

    /// <summary>When it was last drawn or kept.</summary>
    public double LastUsed { get; set; }

    public int PieceCount => pieces.Count;

    /// <summary>Draws a piece of copies whose data start at <paramref name="offset"/> bytes of a buffer; says how many triangles that took.</summary>
    /// <param name="sight">Leaves it out where it does not reach the <paramref name="first"/> copy.</param>
    public int Draw(int number, uint copies, int offset, int count, Sight? sight, in ModelCopy first)
    {
        var piece = pieces[number];
        if (sight?.Shows(first, piece.Low, piece.High) == false)
        {
            return 0;
        }

        Rlgl.EnableVertexArray(piece.Array);
        Rlgl.EnableVertexBuffer(copies);
        for (var row = 0; row < 4; row++)
        {
            Rlgl.SetVertexAttribute(CopyAttribute + (uint)row, 4, GlFloat, false, sizeof(ModelCopy), offset + (row * sizeof(Vector4)));
        }

        Rlgl.DrawVertexArrayElementsInstanced(0, piece.Count, null, count);
        Rlgl.DisableVertexArray();
        return piece.Count / 3 * count;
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

    /// <summary>The square of ground above which a corner of a wide model lies: of land one only sees a little.</summary>
    private static (int X, int Z) PartOf(Model model, Vector3 corner)
    {
        var width = model.Box.Half.X * 2;
        if (width < WidestWhole)
        {
            return default;
        }

        var place = corner / MathF.Max(LeastPart, width / MostParts);
        return ((int)MathF.Floor(place.X), (int)MathF.Floor(place.Z));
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
        var (low, high) = (corners[0].Position, corners[0].Position);
        foreach (var corner in corners)
        {
            (low, high) = (Vector3.Min(low, corner.Position), Vector3.Max(high, corner.Position));
        }

        return new Piece(array, cornerBuffer, indexBuffer, indices.Count, low, high);
    }

    private static void Describe(uint attribute, int numbers, int type, int offset)
    {
        Rlgl.SetVertexAttribute(attribute, numbers, type, type != GlFloat, sizeof(PackedVertex), offset);
        Rlgl.EnableVertexAttribute(attribute);
    }

    private readonly record struct Piece(uint Array, uint Corners, uint Indices, int Count, Vector3 Low, Vector3 High);

    /// <summary>A small cube of space.</summary>
    private readonly record struct Cell(int X, int Y, int Z)
    {
        public Cell(Vector3 place, float grain)
            : this((int)MathF.Round(place.X / grain), (int)MathF.Round(place.Y / grain), (int)MathF.Round(place.Z / grain))
        {
        }
    }
}
