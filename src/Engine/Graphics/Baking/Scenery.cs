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
    private Lamp[] lamps = [];
    private MovingPart[] movingParts = [];
    private volatile Model? model;

    /// <summary>Lies so far away that nobody would see its shade.</summary>
    public bool IsFar { get; init; }

    /// <summary>What it looks like now, at first without its light.</summary>
    public Model Model
    {
        get
        {
            Make();
            return model!;
        }
    }

    public IReadOnlyList<Lamp> Lamps
    {
        get
        {
            Make();
            return lamps;
        }
    }

    public MovingPart[] MovingParts
    {
        get
        {
            Make();
            return movingParts;
        }
    }

    private void Make()
    {
        if (model is null)
        {
            MakeNow();
        }
    }

    private void MakeNow()
    {
        var flat = Flattened.From(shape());
        lamps = [.. flat.Lamps];
        movingParts = [.. flat.Moving.Select((part, i) => new MovingPart(Baker.BakeAlone($"{name} {i}", part.Part), part.Motion, part.Place))];
        model = new Model(name, flat.ShadedVertices(), flat.Indices);
        if (!IsFar)
        {
            var baker = App.Current.Get<Baker>();
            baker.Start(() => model = baker.Bake(name, flat, Flattened.From(around?.Invoke() ?? Shape.None)));
        }
    }
}
