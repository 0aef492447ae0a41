using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Drossmere.Engine.Graphics.Device;

/// <summary>The parts of a picture in which something moves, in squares, so that all else can stay as it is.</summary>
internal sealed unsafe class Tiles : IDisposable
{
    private const int Side = 16;
    private const int GlFloat = 0x1406;

    /// <summary>Small things that are higher stand in the house, where the sun does not reach.</summary>
    private const float TallestCaster = 1.5f;

    /// <summary>Larger things that are high up float in the air.</summary>
    private const float LargestInHouse = 0.5f;

    /// <summary>A low sun draws shadows out.</summary>
    private const float ShadowStretch = 1.6f;

    private readonly int columns;
    private readonly int rows;
    private readonly Vector2 size;
    private readonly bool[] marked;
    private readonly List<Vector4> rectangles = [];
    private readonly uint array = Rlgl.LoadVertexArray();
    private readonly uint buffer;

    public Tiles(int width, int height)
    {
        size = new Vector2(width, height);
        (columns, rows) = ((width + Side - 1) / Side, (height + Side - 1) / Side);
        marked = new bool[columns * rows];
        Rlgl.EnableVertexArray(array);
        buffer = Rlgl.LoadVertexBuffer(null, marked.Length * sizeof(Vector4), true);
        Rlgl.SetVertexAttribute(0, 4, GlFloat, false, 0, 0);
        Rlgl.EnableVertexAttribute(0);
        Rlgl.SetVertexAttributeDivisor(0, 1);
        Rlgl.DisableVertexArray();
    }

    /// <summary>Marks where the copies of a list are seen, and where their shadows fall on the ground if there is a sun.</summary>
    public void Mark(DrawList list, Camera camera, Vector3? sunDirection = null)
    {
        var view = camera.View * camera.Projection;
        foreach (var model in list.Models)
        {
            var (centre, half) = model.Box;
            foreach (ref readonly var copy in CollectionsMarshal.AsSpan(list.Copies[model]))
            {
                // How far the box reaches on the screen, from the three directions of its edges.
                var across = Vector4.Abs(copy.Turn(new Vector3(half.X, 0, 0), view)) + Vector4.Abs(copy.Turn(new Vector3(0, half.Y, 0), view)) + Vector4.Abs(copy.Turn(new Vector3(0, 0, half.Z), view));
                var reach = new Vector2(across.X, across.Y);
                var place = copy.ToWorld(centre);
                Mark(camera.Bend.Apply(place), reach, view);
                if (sunDirection is { Y: > 0.1f } sun && model.Blend == Blend.Solid && (place.Y < TallestCaster || half.Length() > LargestInHouse))
                {
                    Mark(place - (sun * (place.Y / sun.Y)), reach * ShadowStretch, view);
                }
            }
        }

        foreach (ref readonly var picture in CollectionsMarshal.AsSpan(list.FlatPictures))
        {
            var shape = picture.Shape;
            var across = (Vector4.Abs(Vector4.Transform(new Vector4(shape.Across, 0), view)) + Vector4.Abs(Vector4.Transform(new Vector4(shape.Up, 0), view))) / 2;
            Mark(camera.Bend.Apply(shape.Centre), new Vector2(across.X, across.Y), view);
        }
    }

    /// <summary>Joins the marked squares to rectangles and forgets them; says how many squares there were.</summary>
    public int Gather()
    {
        rectangles.Clear();
        var count = 0;
        for (var row = 0; row < rows; row++)
        {
            for (var column = 0; column < columns; column++)
            {
                var first = column;
                while (column < columns && marked[(row * columns) + column])
                {
                    marked[(row * columns) + column++] = false;
                }

                if (column > first)
                {
                    count += column - first;
                    var corner = new Vector2(first, row) * Side;
                    var opposite = Vector2.Min(new Vector2(column, row + 1) * Side, size);
                    rectangles.Add(new Vector4(corner / size, opposite.X / size.X, opposite.Y / size.Y));
                }
            }
        }

        fixed (Vector4* start = CollectionsMarshal.AsSpan(rectangles))
        {
            Rlgl.UpdateVertexBuffer(buffer, start, rectangles.Count * sizeof(Vector4), 0);
        }

        return count;
    }

    /// <summary>Covers the rectangles with the program in use.</summary>
    public void Cover()
    {
        Rlgl.EnableVertexArray(array);
        Rlgl.DrawVertexArrayInstanced(0, 6, rectangles.Count);
        Rlgl.DisableVertexArray();
    }

    public void Dispose()
    {
        Rlgl.UnloadVertexArray(array);
        Rlgl.UnloadVertexBuffer(buffer);
    }

    private void Mark(Vector3 place, Vector2 reach, in Matrix4x4 view)
    {
        var middle = Vector4.Transform(place, view);
        if (middle.W > 0)
        {
            Mark(((new Vector2(middle.X, middle.Y) / middle.W) + Vector2.One) / 2 * size, (reach / middle.W / 2 * size) + Vector2.One);
        }
    }

    private void Mark(Vector2 centre, Vector2 reach)
    {
        var (low, high) = ((centre - reach) / Side, (centre + reach) / Side);
        for (var row = Math.Max(0, (int)low.Y); row <= Math.Min(rows - 1, high.Y); row++)
        {
            for (var column = Math.Max(0, (int)low.X); column <= Math.Min(columns - 1, high.X); column++)
            {
                marked[(row * columns) + column] = true;
            }
        }
    }
}
