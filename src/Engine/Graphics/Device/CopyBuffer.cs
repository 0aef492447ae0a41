using System.Runtime.InteropServices;
using Raylib_cs;

namespace Drossmere.Engine.Graphics.Device;

/// <summary>A draw list on the graphics card: the copies of each model lie together, so that one call draws them all.</summary>
internal sealed unsafe class CopyBuffer : IDisposable
{
    private readonly List<(Model Model, int Offset, int Count)> runs = [];
    private uint buffer;
    private int size;

    /// <summary>Triangles that one drawing of the list takes.</summary>
    public int Triangles { get; private set; }

    public int Calls { get; private set; }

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

    /// <summary>Draws the models that mix with their background in one way.</summary>
    public void Draw(ModelStore store, Blend blend, bool onlyCasters = false)
    {
        (Triangles, Calls) = (0, 0);
        foreach (var (model, offset, count) in runs)
        {
            if (model.Blend != blend || (onlyCasters && !model.CastsShadow))
            {
                continue;
            }

            var buffers = store.Get(model);
            buffers.Draw(buffer, offset, count);
            Triangles += buffers.Triangles * count;
            Calls++;
        }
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
