/*
 * Draws a finished list of triangles over whatever is bound, one run after another, each with its
 * own picture and clip rectangle. Paint first has Upload copy the corners and indices into two
 * buffers on the graphics card, then sets the blending and the program and issues one draw call a
 * run. The buffers hang on a single vertex array, are filled afresh on every call and are only
 * replaced when a list outgrows them. Everything here needs the thread that owns the graphics
 * context.
 */
using System.Numerics;
using Raylib_cs;

namespace Drossmere.Engine.Graphics.Device;

/// <summary>Paints a <see cref="PaintList"/> over what the window shows.</summary>
internal sealed unsafe class InterfacePainter : IDisposable
{
    private const int GlUnsignedByte = 0x1401;
    private const int GlFloat = 0x1406;
    private const int MostCorners = ushort.MaxValue;

    private readonly ShaderProgram program = new("paint.vert", "paint.frag");
    private readonly uint array = Rlgl.LoadVertexArray();
    private uint vertexBuffer;
    private uint indexBuffer;
    /// <summary>
    /// Corners, not bytes, that the vertex buffer can hold; 0 until the first upload, which makes
    /// the first list create the buffer.
    /// </summary>
    private int vertexRoom;
    private int indexRoom;
    private ushort[] indices = new ushort[4096];

    public void Paint(PaintList list, PictureStore pictures, ShaderValues values, Vector2 window)
    {
        if (list.IndexCount == 0)
        {
            return;
        }

        Upload(list);
        values.Set("windowSize", window);
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableColorBlend();
        // Chosen before the program, because a change of blend mode makes the library put its own
        // program in use.
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        program.Use(values);
        Rlgl.EnableScissorTest();
        Rlgl.EnableVertexArray(array);
        foreach (var run in list.Runs)
        {
            // A run without a picture gets the library's white texture of one pixel, so the same
            // program serves both kinds.
            program.SetTexture("picture", run.Picture is null ? Rlgl.GetTextureIdDefault() : pictures.Get(run.Picture), 0);
            var (left, top) = (Math.Max(0, run.Clip.X), Math.Max(0, run.Clip.Y));
            // The sum is made in 64 bits so that a huge clip rectangle cannot overflow. With X -10
            // and Width 30 the left edge becomes 0 and the right edge 20.
            var right = (int)Math.Min(window.X, (long)run.Clip.X + run.Clip.Width);
            var bottom = (int)Math.Min(window.Y, (long)run.Clip.Y + run.Clip.Height);
            // OpenGL counts rows from the bottom: in a window 720 high, a clip from 100 to 150
            // starts at row 570. A clip outside the window gets size 0, as negative sizes are an
            // error.
            Rlgl.Scissor(left, (int)window.Y - bottom, Math.Max(0, right - left), Math.Max(0, bottom - top));
            Rlgl.DrawVertexArrayElements(run.Start, run.Count, null);
        }

        // Depth test and culling stay off; later drawing that wants them has to turn them on.
        Rlgl.DisableVertexArray();
        Rlgl.DisableScissorTest();
        Rlgl.SetBlendMode(BlendMode.Alpha);
    }

    public void Dispose()
    {
        program.Dispose();
        Rlgl.UnloadVertexArray(array);
        Rlgl.UnloadVertexBuffer(vertexBuffer);
        Rlgl.UnloadVertexBuffer(indexBuffer);
    }

    private void Upload(PaintList list)
    {
        // 16 bits count the corners; a screen has a few thousand of them.
        var source = list.Indices;
        if (list.VertexCount > MostCorners)
        {
            throw new InvalidOperationException($"The interface has {list.VertexCount} corners, more than {MostCorners}.");
        }

        if (indices.Length < source.Length)
        {
            indices = new ushort[source.Length * 2];
        }

        for (var i = 0; i < source.Length; i++)
        {
            // The check above keeps corner numbers at 65534 or less, so the cast loses nothing for
            // indices that point into the list.
            indices[i] = (ushort)source[i];
        }

        // Bound before the buffers are made, because the array remembers the index buffer and the
        // attributes set while it is bound.
        Rlgl.EnableVertexArray(array);
        if (vertexRoom < list.VertexCount)
        {
            Rlgl.UnloadVertexBuffer(vertexBuffer);
            vertexRoom = list.VertexCount * 2;
            vertexBuffer = Rlgl.LoadVertexBuffer(null, vertexRoom * sizeof(PaintVertex), true);
            // The attributes refer to the buffer bound at this moment, so a new buffer needs them
            // described again. The offsets are two floats, two floats, then four bytes that arrive
            // as 0 to 1.
            Rlgl.SetVertexAttribute(0, 2, GlFloat, false, sizeof(PaintVertex), 0);
            Rlgl.SetVertexAttribute(1, 2, GlFloat, false, sizeof(PaintVertex), 8);
            Rlgl.SetVertexAttribute(2, 4, GlUnsignedByte, true, sizeof(PaintVertex), 16);
            for (var attribute = 0u; attribute < 3; attribute++)
            {
                Rlgl.EnableVertexAttribute(attribute);
            }
        }

        if (indexRoom < source.Length)
        {
            Rlgl.UnloadVertexBuffer(indexBuffer);
            indexRoom = source.Length * 2;
            indexBuffer = Rlgl.LoadVertexBufferElement(null, indexRoom * sizeof(ushort), true);
        }

        fixed (PaintVertex* vertices = list.Vertices)
        {
            Rlgl.UpdateVertexBuffer(vertexBuffer, vertices, list.VertexCount * sizeof(PaintVertex), 0);
        }

        fixed (ushort* start = indices)
        {
            Rlgl.UpdateVertexBufferElements(indexBuffer, start, source.Length * sizeof(ushort), 0);
        }
    }
}
