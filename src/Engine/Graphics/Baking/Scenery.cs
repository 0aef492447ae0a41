using Drossmere.Engine.Graphics.Modelling;

namespace Drossmere.Engine.Graphics.Baking;

/// <summary>
/// A thing that stands still: a room, a yard, a house. Its shape is made when it is first seen, so that a game without a
/// window never makes it, and its light is baked once for all places where it stands.
/// </summary>
/// <param name="name">Names its light on disk: one thing, one name.</param>
/// <param name="around">What stands around it in the light and is no part of it.</param>
public sealed class Scenery(string name, Func<Shape> shape, Func<Shape>? around = null)
{
    /// <summary>Made by whoever needs it first, the game or the baker.</summary>
    private readonly Lazy<Looks> looks = new(() => new Looks(name, Flattened.From(shape())));
    private bool isBegun;

    /// <summary>Lies so far away that nobody would see its shade.</summary>
    public bool IsFar { get; init; }

    /// <summary>What it looks like now, at first without its light.</summary>
    public Model Model
    {
        get
        {
            var model = looks.Value.Model;
            Begin();
            return model;
        }
    }

    public IReadOnlyList<Lamp> Lamps => looks.Value.Lamps;

    public MovingPart[] MovingParts => looks.Value.MovingParts;

    /// <summary>Has it made beside the game.</summary>
    internal void Begin()
    {
        if (isBegun)
        {
            return;
        }

        isBegun = true;
        var baker = App.Current.Get<Baker>();
        baker.Start(() =>
        {
            var made = looks.Value;
            made.Model = IsFar ? Baker.Sketch(name, made.Flat!) : baker.Bake(name, made.Flat!, Flattened.From(around?.Invoke() ?? Shape.None));
            made.Flat = null;
        });
    }

    private sealed class Looks(string name, Flattened flat)
    {
        public Model Model { get; set; } = new(name, flat.ShadedVertices(), flat.Indices);

        /// <summary>Its triangles until they are baked.</summary>
        public Flattened? Flat { get; set; } = flat;

        public Lamp[] Lamps { get; } = [.. flat.Lamps];

        public MovingPart[] MovingParts { get; } = [.. flat.Moving.Select((part, i) => new MovingPart(Baker.BakeAlone($"{name} {i}", part.Part), part.Motion, part.Place))];
    }
}
