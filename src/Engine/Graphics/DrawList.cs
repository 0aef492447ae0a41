using System.Numerics;

namespace Drossmere.Engine.Graphics;

/// <summary>What one copy of a model has of its own.</summary>
/// <param name="First">Colour of the parts with <see cref="Surface.FirstTint"/>.</param>
/// <param name="Second">Colour of the parts with <see cref="Surface.SecondTint"/>.</param>
/// <param name="LampLight">Light of the lamps around a thing that moves, 0 to 1. For light itself: 1 if it is that of a street lamp, 0 if it shines at all hours.</param>
/// <param name="Flash">White flash of something just hit, 0 to 1.</param>
public readonly record struct Tint(Colour First, Colour Second, float LampLight = 1, float Flash = 0);

/// <summary>A copy of a model as the shaders read it: three rows of its place, then what it has of its own.</summary>
public readonly struct ModelCopy
{
    public readonly Vector4 X;
    public readonly Vector4 Y;
    public readonly Vector4 Z;

    /// <summary>
    /// First and second colour packed into whole numbers, lamp light, and 1 plus its flash for a thing that moves. For a
    /// soft one: colour, whether it is lit like the street lamps, how much it covers.
    /// </summary>
    public readonly Vector4 Own;

    public ModelCopy(in Matrix4x4 world, in Tint tint, bool isStill, bool isSolid)
    {
        X = new Vector4(world.M11, world.M21, world.M31, world.M41);
        Y = new Vector4(world.M12, world.M22, world.M32, world.M42);
        Z = new Vector4(world.M13, world.M23, world.M33, world.M43);
        Own = isSolid
            ? new Vector4(Pack(tint.First), Pack(tint.Second), tint.LampLight, isStill ? 0 : 1 + tint.Flash)
            : new Vector4(Pack(tint.First), tint.LampLight, tint.First.A, 0);
    }

    public Vector3 Position => new(X.W, Y.W, Z.W);

    internal Vector3 ToWorld(Vector3 point)
    {
        var place = new Vector4(point, 1);
        return new Vector3(Vector4.Dot(X, place), Vector4.Dot(Y, place), Vector4.Dot(Z, place));
    }

    /// <summary>An edge of the model on the way to the screen.</summary>
    internal Vector4 Turn(Vector3 edge, in Matrix4x4 view) =>
        Vector4.Transform(new Vector4(Vector3.Dot(new Vector3(X.X, X.Y, X.Z), edge), Vector3.Dot(new Vector3(Y.X, Y.Y, Y.Z), edge), Vector3.Dot(new Vector3(Z.X, Z.Y, Z.Z), edge), 0), view);

    private static float Pack(Colour colour)
    {
        static float Part(float share) => MathF.Round(Math.Clamp(share, 0, 1) * 255);
        return Part(colour.R) + (Part(colour.G) * 256) + (Part(colour.B) * 65536);
    }
}

/// <summary>The copies of models that a frame shows, gathered by model so that each is drawn in one go.</summary>
public sealed class DrawList
{
    private readonly Dictionary<Model, List<ModelCopy>> copies = [];
    private readonly Stack<List<ModelCopy>> spare = [];

    public IReadOnlyDictionary<Model, List<ModelCopy>> Copies => copies;

    /// <summary>Turns a thing's forward side to the viewer.</summary>
    public Matrix4x4 Facing { get; internal set; } = Matrix4x4.Identity;

    /// <summary>The models in the order in which they first appeared.</summary>
    internal List<Model> Models { get; } = [];

    public List<FlatCopy> FlatPictures { get; } = [];

    /// <summary>Whether what is added keeps its place; then it takes the lamp light baked into its corners.</summary>
    internal bool IsStill { get; init; }

    public void Add(Model model, in Matrix4x4 world, in Tint tint)
    {
        if (!copies.TryGetValue(model, out var list))
        {
            copies[model] = list = spare.TryPop(out var kept) ? kept : [];
            Models.Add(model);
        }

        list.Add(new ModelCopy(world, tint, IsStill, model.Blend == Blend.Solid));
    }

    /// <summary>Adds a part of a picture; those of a higher <paramref name="order"/> lie over the others, and nearer ones over farther ones.</summary>
    public void Add(PixelPicture picture, in FlatPicture shape, int order) => Add(picture, shape, order, shape.Centre);

    /// <summary>The same for a part of something larger, all of which is as near as <paramref name="place"/>.</summary>
    public void Add(PixelPicture picture, in FlatPicture shape, int order, Vector3 place) =>
        FlatPictures.Add(new FlatCopy(picture, shape, order, Vector3.Dot(place, new Vector3(Facing.M31, Facing.M32, Facing.M33)), FlatPictures.Count));

    /// <summary>Forgets models and copies and keeps the memory for the next frame.</summary>
    public void Clear()
    {
        // In the next frame each model gets its own list back, or all would grow as long as the longest.
        for (var i = Models.Count - 1; i >= 0; i--)
        {
            copies[Models[i]].Clear();
            spare.Push(copies[Models[i]]);
        }

        copies.Clear();
        Models.Clear();
        FlatPictures.Clear();
    }
}
