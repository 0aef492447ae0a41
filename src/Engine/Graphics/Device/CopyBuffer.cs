using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Drossmere.Engine.Graphics.Device;

/// <summary>A draw list on the graphics card: the copies of each model lie together, so that one call draws them all.</summary>
internal sealed unsafe class CopyBuffer : IDisposable
{
    /// <summary>The processor keeps triangles until it draws them, a third of a kilobyte each.</summary>
    private const int MostAtOnce = 5000;

    private readonly List<Run> runs = [];
    private readonly List<ModelCopy> copies = [];
    private uint buffer;
    private int room;
    private int gathered;

    public FlatPictureBuffer FlatPictures { get; } = new();

    /// <summary>Takes over a list, or what a <paramref name="sight"/> reaches of it.</summary>
    public void Upload(DrawList list, Sight? sight = null)
    {
        FlatPictures.Upload(list.FlatPictures);
        runs.Clear();
        copies.Clear();
        foreach (var model in list.Models)
        {
            var (centre, half) = model.Box;
            var first = copies.Count;
            foreach (ref readonly var copy in CollectionsMarshal.AsSpan(list.Copies[model]))
            {
                if (sight?.Shows(copy, centre - half, centre + half) != false)
                {
                    copies.Add(copy);
                }
            }

            if (copies.Count > first)
            {
                runs.Add(new Run(model, first * sizeof(ModelCopy), copies.Count - first, copies[first]));
            }
        }

        if (copies.Count > room)
        {
            Rlgl.UnloadVertexBuffer(buffer);
            room = copies.Count * 2;
            buffer = Rlgl.LoadVertexBuffer(null, room * sizeof(ModelCopy), true);
        }

        fixed (ModelCopy* start = CollectionsMarshal.AsSpan(copies))
        {
            Rlgl.UpdateVertexBuffer(buffer, start, copies.Count * sizeof(ModelCopy), 0);
        }
    }

    /// <summary>Has the solid ones drawn first that end nearest to a place: what they hide costs little then.</summary>
    public void PutNearestFirst(Vector3 place)
    {
        Run[] sorted = [.. runs.OrderBy(run => run.Model.Blend == Blend.Solid ? FarEnd(run) : 0)];
        runs.Clear();
        runs.AddRange(sorted);

        float FarEnd(in Run run)
        {
            var (centre, half) = run.Model.Box;
            return Vector3.Distance(run.First.ToWorld(centre), place) + half.Length();
        }
    }

    /// <summary>Says that its models will be drawn again, however long it takes.</summary>
    public void Keep(ModelStore store)
    {
        foreach (var run in runs)
        {
            store.Keep(run.Model);
        }
    }

    /// <summary>Draws the models that mix with their background in one way; only what is seen.</summary>
    public void Draw(ModelStore store, Blend blend, bool onlyCasters = false, Sight? sight = null)
    {
        foreach (var run in runs)
        {
            if (run.Model.Blend != blend || (onlyCasters && !run.Model.CastsShadow))
            {
                continue;
            }

            var model = store.Get(run.Model);
            for (var piece = 0; piece < model.PieceCount; piece++)
            {
                Draw(model, piece, run, sight);
            }
        }
    }

    /// <summary>
    /// Draws the solid ones from the place <paramref name="next"/> on, until <paramref name="triangles"/> are used up;
    /// true when none is left.
    /// </summary>
    public bool DrawSome(ModelStore store, Sight sight, ref (int Run, int Piece) next, ref int triangles)
    {
        while (next.Run < runs.Count)
        {
            var run = runs[next.Run];
            var model = run.Model.Blend == Blend.Solid ? store.Get(run.Model) : null;
            for (; next.Piece < model?.PieceCount; next.Piece++)
            {
                if (triangles <= 0)
                {
                    return false;
                }

                triangles -= Draw(model, next.Piece, run, sight);
            }

            next = (next.Run + 1, 0);
        }

        return true;
    }

    public void Dispose()
    {
        Rlgl.UnloadVertexBuffer(buffer);
        FlatPictures.Dispose();
    }

    private int Draw(ModelBuffers model, int piece, in Run run, Sight? sight)
    {
        var triangles = model.Draw(piece, buffer, run.Offset, run.Count, run.Count == 1 ? sight : null, run.First);
        gathered += triangles;
        if (gathered > MostAtOnce)
        {
            SoftwareDriver.DrawNow();
            gathered = 0;
        }

        return triangles;
    }

    private readonly record struct Run(Model Model, int Offset, int Count, ModelCopy First);
}
