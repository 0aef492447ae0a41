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
    private Flattened? flat;
    private MovingPart[] movingParts = [];
    private volatile Model? model;

    /// <summary>Lies so far away that nobody would see its shade.</summary>
    public bool IsFar { get; init; }

    /// <summary>What it looks like now, at first without its light.</summary>
    public Model Model
    {
        get
        {
            _ = Flat;
            return model!;
        }
    }

    public IReadOnlyList<Lamp> Lamps => Flat.Lamps;

    public MovingPart[] MovingParts
    {
        get
        {
            _ = Flat;
            return movingParts;
        }
    }

    private Flattened Flat
    {
        get
        {
            if (flat is null)
            {
                flat = Flattened.From(shape());
                movingParts = [.. flat.Moving.Select((part, i) => new MovingPart(Baker.BakeAlone($"{name} {i}", part.Part), part.Motion, part.Place))];
                model = new Model(name, flat.ShadedVertices(), flat.Indices);
                if (!IsFar)
                {
                    var baker = App.Current.Get<Baker>();
                    baker.Start(() => model = baker.Bake(name, flat, Flattened.From(around?.Invoke() ?? Shape.None)));
                }
            }

            return flat;
        }
    }
}
