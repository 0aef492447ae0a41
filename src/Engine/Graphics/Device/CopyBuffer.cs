using System.Runtime.InteropServices;
using Raylib_cs;

namespace Drossmere.Engine.Graphics.Device;

/// <summary>A draw list on the graphics card: the copies of each model lie together, so that one call draws them all.</summary>
internal sealed unsafe class CopyBuffer : IDisposable
{
    private readonly List<(Model Model, int Offset, int Count)> runs = [];
    private uint buffer;
    private int size;

    public void Upload(DrawList list)
    {
        runs.Clear();
        var needed = 0;
        foreach (var model in list.Models)
        {
            var count = list.Copies[model].Count;
            if (count > 0)
            {
                runs.Add((model, needed, count));
                needed += count * sizeof(ModelCopy);
            }
        }

        if (needed > size)
        {
            Dispose();
            size = needed * 2;
            buffer = Rlgl.LoadVertexBuffer(null, size, true);
        }

        foreach (var (model, offset, count) in runs)
        {
            fixed (ModelCopy* copies = CollectionsMarshal.AsSpan(list.Copies[model]))
            {
                Rlgl.UpdateVertexBuffer(buffer, copies, count * sizeof(ModelCopy), offset);
            }
        }
    }

    /// <summary>
    /// Draws the models that mix with their background in one way, from the one at <paramref name="next"/> on until
    /// <paramref name="triangles"/> are used up; true when none is left.
    /// </summary>
    public bool Draw(ModelStore store, Blend blend, ref int next, ref int triangles, bool onlyCasters = false)
    {
        while (next < runs.Count && triangles > 0)
        {
            var (model, offset, count) = runs[next++];
            if (model.Blend == blend && (model.CastsShadow || !onlyCasters))
            {
                var buffers = store.Get(model);
                buffers.Draw(buffer, offset, count);
                triangles -= buffers.Triangles * count;
            }
        }

        return next >= runs.Count;
    }

    /// <summary>Draws all models that mix with their background in one way.</summary>
    public void Draw(ModelStore store, Blend blend)
    {
        var (next, triangles) = (0, int.MaxValue);
        Draw(store, blend, ref next, ref triangles);
    }

    public void Dispose()
    {
        if (buffer != 0)
        {
            Rlgl.UnloadVertexBuffer(buffer);
            buffer = 0;
        }
    }
}
