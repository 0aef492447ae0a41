/*
 * Draws flat pictures with one instanced call per run of neighbours that share a picture. Upload
 * sorts the list, builds the runs and copies the shapes into one vertex buffer; Draw walks the
 * same runs twice, first for colour and then for depth. Runs index into the buffer, so the two are
 * replaced together, and Draw does nothing while there are no runs.
 */
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Drossmere.Engine.Graphics.Device;

/// <summary>The flat pictures of a draw list on the graphics card, in the order in which they lie over each other.</summary>
internal sealed unsafe class FlatPictureBuffer : IDisposable
{
    private const int GlFloat = 0x1406;

    /// <summary>Numbers in each part of a <see cref="FlatPicture"/>.</summary>
    private static readonly int[] Parts = [3, 3, 3, 4, 4, 1];

    /// <summary>
    /// Start and Count are in shapes, not bytes; Draw multiplies by the size of a shape.
    /// </summary>
    private readonly List<(PixelPicture Picture, int Start, int Count)> runs = [];
    private readonly List<FlatPicture> shapes = [];
    private uint array;
    private uint buffer;
    private int room;

    public void Upload(List<FlatCopy> pictures)
    {
        runs.Clear();
        shapes.Clear();
        // Sorts the caller's own list in place.
        pictures.Sort();
        foreach (var (picture, shape, _, _, _) in pictures)
        {
            // Joins neighbours alone, so the order of overlap survives: pictures A, A, B, A make
            // three runs, not two.
            if (runs.Count > 0 && ReferenceEquals(runs[^1].Picture, picture))
            {
                runs[^1] = runs[^1] with { Count = runs[^1].Count + 1 };
            }
            else
            {
                runs.Add((picture, shapes.Count, 1));
            }

            shapes.Add(shape);
        }

        if (shapes.Count > room)
        {
            // Has to come before the new room is set, as it frees by the old room and then resets
            // it to 0. Doubling spares later uploads: 10 shapes make room for 20.
            Dispose();
            room = shapes.Count * 2;
            array = Rlgl.LoadVertexArray();
            buffer = Rlgl.LoadVertexBuffer(null, room * sizeof(FlatPicture), true);
        }

        fixed (FlatPicture* start = CollectionsMarshal.AsSpan(shapes))
        {
            Rlgl.UpdateVertexBuffer(buffer, start, shapes.Count * sizeof(FlatPicture), 0);
        }
    }

    /// <summary>Lays them over what is there, then lets them hide what is drawn behind them later.</summary>
    public void Draw(ShaderProgram program, ShaderValues values, PictureStore store)
    {
        const int one = 1, lessSourceAlpha = 0x0303, zero = 0, add = 0x8006;
        if (runs.Count == 0)
        {
            return;
        }

        Rlgl.EnableDepthTest();
        Rlgl.DisableDepthMask();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableColorBlend();
        // The picture's alpha tells what glows: no longer what is covered now.
        Rlgl.SetBlendFactorsSeparate(one, lessSourceAlpha, zero, lessSourceAlpha, add, add);
        // Colour becomes source + target * (1 - alpha), so the source's colour is not multiplied
        // by its alpha here. A target alpha of 0.8 under a shape of alpha 0.5 drops to 0.4.
        Rlgl.SetBlendMode(BlendMode.CustomSeparate);
        Draw(program, values, store, isOnlyDepth: false);
        // Depth waits until the colours are down; written earlier, it could make one picture cut
        // away another that should show through it.
        Rlgl.EnableDepthMask();
        Rlgl.ColorMask(false, false, false, false);
        Draw(program, values, store, isOnlyDepth: true);
        Rlgl.ColorMask(true, true, true, true);
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Rlgl.EnableBackfaceCulling();
    }

    public void Dispose()
    {
        if (room > 0)
        {
            Rlgl.UnloadVertexArray(array);
            Rlgl.UnloadVertexBuffer(buffer);
            room = 0;
        }
    }

    private void Draw(ShaderProgram program, ShaderValues values, PictureStore store, bool isOnlyDepth)
    {
        values.Set("isOnlyDepth", isOnlyDepth ? 1 : 0);
        program.Use(values);
        Rlgl.EnableVertexArray(array);
        Rlgl.EnableVertexBuffer(buffer);
        foreach (var (picture, start, count) in runs)
        {
            program.SetTexture("picture", store.Get(picture), 0);
            // Starting the attributes at the run's first shape lets the instances count from 0.
            // The parts add up to 18 floats, 72 bytes, and must follow the order of fields in the
            // shape.
            var offset = start * sizeof(FlatPicture);
            for (var i = 0u; i < Parts.Length; i++)
            {
                Rlgl.SetVertexAttribute(i, Parts[i], GlFloat, false, sizeof(FlatPicture), offset);
                Rlgl.EnableVertexAttribute(i);
                // Moves on once per shape, so the six vertices of an instance share the same
                // values.
                Rlgl.SetVertexAttributeDivisor(i, 1);
                offset += Parts[i] * sizeof(float);
            }

            Rlgl.DrawVertexArrayInstanced(0, 6, count);
        }

        Rlgl.DisableVertexArray();
    }
}
