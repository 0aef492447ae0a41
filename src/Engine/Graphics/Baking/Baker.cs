using System.Runtime.InteropServices;
using System.Security.Cryptography;
using Drossmere.Engine.Graphics.Modelling;

namespace Drossmere.Engine.Graphics.Baking;

/// <summary>
/// Works out the shade between things that stand still and the light of their lamps, once, and keeps it in the data
/// folder. The work runs beside the game; what is not ready is drawn without shade.
/// </summary>
public sealed class Baker
{
    /// <summary>Counts up when light is worked out otherwise, so that kept light is not used any more.</summary>
    private const int Version = 5;

    /// <summary>How far shade reaches in and around a building.</summary>
    private const float RoomReach = 0.75f;

    /// <summary>How far it reaches within a small thing that moves.</summary>
    private const float PartReach = 0.12f;

    private readonly string folder = Path.Combine(App.Current.Folders.Data, "Light");
    private readonly BackgroundWork background = App.Current.Background;
    private readonly RenderWorld world = App.Current.Get<RenderWorld>();
    private readonly List<Task> jobs = [];

    /// <summary>Some light is still being worked out.</summary>
    public bool IsBusy => jobs.Exists(static job => !job.IsCompleted);

    /// <summary>Waits for all the light that is being worked out.</summary>
    public void Finish() => Task.WaitAll(jobs);

    /// <summary>Makes a model with its light.</summary>
    public Model Bake(string name, Shape shape) => Bake(name, Flattened.From(shape), Flattened.From(Shape.None));

    /// <summary>Makes a model of something that moves: it shades only itself and takes the lamp light of the place it is at.</summary>
    public static Model BakeAlone(string name, Shape shape)
    {
        var flat = Flattened.From(shape);
        var (vertices, indices) = (flat.ShadedVertices(), flat.Indices);
        var sampler = new LightSampler(new Blockers([(vertices, indices)]), [], PartReach, rays: 16);
        foreach (ref var vertex in vertices.AsSpan())
        {
            var openness = sampler.Sample(new SurfacePoint(vertex.Position, vertex.Normal, vertex.Position)).Openness;
            (vertex.Openness, vertex.LampLight) = (0.3f + (0.7f * openness), 0.35f + (0.65f * openness));
        }

        // What lies flat, like foam on water, throws no shadow.
        var (low, high) = flat.Bounds;
        return new Model(name, vertices, indices) { CastsShadow = high.Y - low.Y > 0.001f };
    }

    /// <summary>Makes a model of what is so far away that nobody would see its shade.</summary>
    internal static Model Sketch(string name, Flattened flat)
    {
        const int coarseness = 3;
        var seen = SeenFaces.Of(flat.ShadedVertices(), flat.Indices, isFar: true);
        var (vertices, indices) = Thinning.Thin(seen.Vertices, seen.Indices, coarseness);
        return new Model(name, vertices, indices);
    }

    internal Model Bake(string name, Flattened flat, Flattened around)
    {
        var indices = flat.Indices;
        var file = string.Join('-', name.Split([.. Path.GetInvalidFileNameChars(), '-']));
        var memory = new LightMemory(
            Path.Combine(folder, $"{file}-{Fingerprint(flat, around)}.light"),
            () => new LightSampler(new Blockers([(flat.Vertices, indices), (around.Vertices, around.Indices)]), flat.Lamps, RoomReach, background: background));
        var seen = SeenFaces.Of(flat.ShadedVertices(), indices);
        var baked = new BakedMesh(seen.Vertices, seen.Indices, memory.Sample).Bake();
        memory.Save($"{file}-*.light");
        var (vertices, thinned) = Thinning.Thin(baked.Vertices, baked.Indices);
        return new Model(name, vertices, thinned);
    }

    /// <summary>Works beside the game and tells the drawing when it is done.</summary>
    internal void Start(Action work)
    {
        jobs.RemoveAll(static job => job.IsCompleted);
        jobs.Add(background.Start(JobKind.Heavy, this, _ => work(), world.Touch));
    }

    private static string Fingerprint(Flattened flat, Flattened around)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData([Version]);
        foreach (var thing in new[] { flat, around })
        {
            hash.AppendData(MemoryMarshal.AsBytes(CollectionsMarshal.AsSpan(thing.Vertices)));
            hash.AppendData(MemoryMarshal.AsBytes(CollectionsMarshal.AsSpan(thing.Lamps)));
        }

        return Convert.ToHexString(hash.GetHashAndReset().AsSpan(0, 8));
    }
}
