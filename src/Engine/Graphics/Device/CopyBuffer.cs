using System.Runtime.InteropServices;
using Raylib_cs;

namespace Drossmere.Engine.Graphics.Device;

/// <summary>A draw list on the graphics card: the copies of each model lie together, so that one call draws them all.</summary>
internal sealed unsafe class CopyBuffer : IDisposable
{
    private readonly List<(Model Model, int Offset, int Count)> runs = [];
    private uint buffer;
    private int size;

    public FlatPictureBuffer FlatPictures { get; } = new();

    public void Upload(DrawList list)
    {
        FlatPictures.Upload(list.FlatPictures);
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
            Rlgl.UnloadVertexBuffer(buffer);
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
        foreach (var run in runs)
        {
            if (run.Model.Blend == blend && (run.Model.CastsShadow || !onlyCasters))
            {
                Draw(store, run);
            }
        }
    }

    /// <summary>
    /// Draws the solid ones from the one at <paramref name="next"/> on, until <paramref name="triangles"/> are used up;
    /// true when none is left.
    /// </summary>
    public bool DrawSome(ModelStore store, ref int next, ref int triangles)
    {
        while (next < runs.Count && triangles > 0)
        {
            var run = runs[next++];
            triangles -= run.Model.Blend == Blend.Solid ? Draw(store, run) : 0;
        }

        return next >= runs.Count;
    }

    public void Dispose()
    {
        Rlgl.UnloadVertexBuffer(buffer);
        FlatPictures.Dispose();
    }

    private int Draw(ModelStore store, (Model Model, int Offset, int Count) run)
    {
        var buffers = store.Get(run.Model);
        buffers.Draw(buffer, run.Offset, run.Count);
        return buffers.Triangles * run.Count;
    }
}
