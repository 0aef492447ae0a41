using System.Collections;
using System.Numerics;
using System.Runtime.CompilerServices;

namespace Drossmere.Engine.Graphics.Modelling;

/// <summary>
/// A thing made of coloured parts, before it becomes a <see cref="Model"/>. A shape never changes: placing, turning and
/// painting give a new one, so that one leg can be used four times. Several together are one shape: <c>[top, leg, leg]</c>.
/// </summary>
[CollectionBuilder(typeof(Shape), nameof(Join))]
public sealed record Shape : IEnumerable<Shape>
{
    private Shape()
    {
    }

    internal Shape(Mesh mesh) => Mesh = mesh;

    /// <summary>Nothing at all, for what is there only at times.</summary>
    public static Shape None { get; } = new();

    /// <summary>The box in which all of it lies.</summary>
    public (Vector3 Low, Vector3 High) Bounds => Flattened.From(this).Bounds;

    internal IReadOnlyList<Shape> Parts { get; private init; } = [];

    internal Mesh? Mesh { get; private init; }

    internal Matrix4x4 Place { get; private init; } = Matrix4x4.Identity;

    internal Surface? Surface { get; private init; }

    internal float? Glow { get; private init; }

    internal Lamp? Lamp { get; private init; }

    internal Motion? Motion { get; private init; }

    internal bool IsFlat { get; private init; }

    public static Shape Join(ReadOnlySpan<Shape> parts) => new() { Parts = parts.ToArray() };

    /// <summary>A light without a body; the lamp around it is made of other parts.</summary>
    public static Shape Light(float strength, float reach, bool outdoors = false) =>
        new() { Lamp = new Lamp(Vector3.Zero, strength, reach, outdoors) };

    public Shape At(float x = 0, float y = 0, float z = 0) => Moved(Matrix4x4.CreateTranslation(x, y, z));

    public Shape At(Vector3 place) => Moved(Matrix4x4.CreateTranslation(place));

    /// <summary>Turns about the upright axis, in degrees; +90 looks to the right.</summary>
    public Shape Turn(float degrees) => Moved(Matrix4x4.CreateRotationY(float.DegreesToRadians(degrees)));

    /// <summary>Tips towards the viewer, in degrees.</summary>
    public Shape Tip(float degrees) => Moved(Matrix4x4.CreateRotationX(float.DegreesToRadians(degrees)));

    /// <summary>Leans to the left, in degrees.</summary>
    public Shape Lean(float degrees) => Moved(Matrix4x4.CreateRotationZ(float.DegreesToRadians(degrees)));

    public Shape Scale(float factor) => Moved(Matrix4x4.CreateScale(factor));

    public Shape Scale(float x, float y, float z) => Moved(Matrix4x4.CreateScale(x, y, z));

    public Shape Moved(Matrix4x4 by) => this with { Place = Place * by };

    /// <summary>Bends every point to another place.</summary>
    public Shape Bend(Func<Vector3, Vector3> place) => new(Flattened.From(this).Bent(place));

    /// <summary>Gets narrower from its foot to its top, or wider above 1.</summary>
    public Shape Taper(float top)
    {
        var flat = Flattened.From(this);
        var (low, high) = (flat.Bounds.Low.Y, flat.Bounds.High.Y);
        return new Shape(flat.Bent(point =>
        {
            var width = float.Lerp(1, top, (point.Y - low) / (high - low));
            return new Vector3(point.X * width, point.Y, point.Z * width);
        }));
    }

    /// <summary>Shines in its own colour at all hours.</summary>
    public Shape Shining(float glow = 1) => this with { Glow = glow };

    /// <summary>Is lit with the lamps indoors.</summary>
    public Shape AsLamp(float glow = 1) => As(Graphics.Surface.Lamp, glow);

    /// <summary>Is lit with the lamps outdoors, from dusk on.</summary>
    public Shape AsStreetLamp(float glow = 1) => As(Graphics.Surface.StreetLamp, glow);

    /// <summary>A pane that shows the hour's sky.</summary>
    public Shape AsWindow(float glow = 1) => As(Graphics.Surface.Window, glow);

    /// <summary>Takes the first colour of each copy that is drawn.</summary>
    public Shape InFirstTint() => As(Graphics.Surface.FirstTint, null);

    /// <summary>Takes the second colour of each copy that is drawn.</summary>
    public Shape InSecondTint() => As(Graphics.Surface.SecondTint, null);

    /// <summary>Keeps its plain colour, without the darker foot: for eyes, labels and paint.</summary>
    public Shape Flat() => this with { IsFlat = true };

    /// <summary>Moves by itself. It is left out of the model and drawn as a thing of its own.</summary>
    public Shape Moving(Motion motion) => new() { Parts = [this], Motion = motion };

    /// <summary>Makes a model without baked light.</summary>
    public Model ToModel(string name, bool castsShadow = true)
    {
        var flat = Flattened.From(this);
        return new Model(name, flat.ShadedVertices(), flat.Indices) { CastsShadow = castsShadow };
    }

    public IEnumerator<Shape> GetEnumerator() => Parts.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private Shape As(Surface surface, float? glow) => this with { Surface = surface, Glow = glow };
}
