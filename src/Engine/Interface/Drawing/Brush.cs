using System.Numerics;
using Drossmere.Engine.Graphics;

namespace Drossmere.Engine.Interface.Drawing;

/// <summary>What holds for an object and all below it.</summary>
/// <param name="View">From the units of the interface to the pixels of the window.</param>
/// <param name="Clip">Where something can be seen.</param>
/// <param name="Faded">None while the controls can be used.</param>
internal record struct PaintState(Matrix3x2 View, PixelArea Clip, float Opacity, FadedText? Faded);

/// <summary>Puts quads where the object lies that is being painted.</summary>
internal sealed class Brush
{
    private readonly InterfaceScreen screen = App.Current.Get<InterfaceScreen>();
    private readonly QuadCutter cutter = new(App.Current.Get<RenderWorld>().Interface);
    private Matrix3x2 toPixels;
    private Matrix3x2 straight;

    /// <summary>What whoever paints may change for the object and all below it.</summary>
    public PaintState State;

    public Bakery Bakery { get; } = new();

    /// <summary>Pixels to one unit of the object, as far as pictures are baked for it.</summary>
    public float Scale { get; private set; }

    /// <summary>Whether the object is neither turned nor stretched at the moment: then its edges lie on whole pixels.</summary>
    public bool IsAtRest { get; private set; }

    /// <summary>The pixel on which the object's pivot lies.</summary>
    public Vector2 Origin => toPixels.Translation;

    /// <summary>A white spot of the atlas, for plain colours.</summary>
    public Vector2 White => new(Bakery.White.X + 2, Bakery.White.Y + 2);

    /// <summary>Goes on with another object.</summary>
    public void Enter(SceneObject place)
    {
        var world = place.World;
        Scale = screen.ScaleFactor * Step(new Vector2(world.M11, world.M12).Length());
        var step = 1 / Scale;
        straight = new Matrix3x2(world.M11 * step, world.M12 * step, -world.M21 * step, -world.M22 * step, world.M41, world.M42) * State.View;
        toPixels = straight;
        IsAtRest = IsPlain(straight);
    }

    /// <summary>Turns what comes next about a point of the object; zero puts it straight again.</summary>
    public void Turn(float angle, Vector2 about)
    {
        toPixels = Matrix3x2.CreateRotation(-angle, new Vector2(about.X, -about.Y) * Scale) * straight;
        IsAtRest = angle == 0 && IsPlain(straight);
    }

    /// <summary>Lets nothing be seen outside a rectangle.</summary>
    public void Narrow(in Rect area)
    {
        var place = Pixels(area);
        if (!IsAtRest)
        {
            var (a, b) = (Vector2.Transform(place.From, toPixels), Vector2.Transform(place.To, toPixels));
            place = new PixelArea(Vector2.Min(a, b), Vector2.Max(a, b));
        }

        State.Clip = State.Clip.Intersect(place);
    }

    /// <summary>The sides of a rectangle: whole pixels of the window at rest, else pixels before the object's own motion.</summary>
    public PixelArea Pixels(in Rect area)
    {
        var (from, to) = (new Vector2(area.X, -area.Top) * Scale, new Vector2(area.Right, -area.Y) * Scale);
        return IsAtRest ? new(Vector2.Round(from + Origin), Vector2.Round(to + Origin)) : new(from, to);
    }

    /// <summary>Red, green, blue, opacity, a byte each, the colours already faded.</summary>
    public uint Ink(Colour colour, float opacity = 1)
    {
        var alpha = Math.Clamp(colour.A * opacity * State.Opacity, 0, 1) * 255;
        var parts = Vector4.Clamp(new Vector4(colour.R, colour.G, colour.B, 1) * alpha, Vector4.Zero, new Vector4(255)) + new Vector4(0.5f);
        return (uint)parts.X | ((uint)parts.Y << 8) | ((uint)parts.Z << 16) | ((uint)parts.W << 24);
    }

    /// <summary>Puts a piece of the atlas at a place that <see cref="Pixels"/> has told, coloured from top to bottom.</summary>
    public void Quad(in PixelArea place, in PixelArea piece, uint top, uint bottom)
    {
        var texel = Vector2.One / new Vector2(Atlas.Width, Bakery.Atlas.Height);
        Quad(Bakery.Atlas.Picture, place, new PixelArea(piece.From * texel, piece.To * texel), top, bottom);
    }

    /// <summary>The same for a picture of its own, of which <paramref name="part"/> tells the sides in shares of its size.</summary>
    public void Quad(Graphics.PixelPicture picture, in PixelArea place, in PixelArea part, uint top, uint bottom)
    {
        // Quite clear: it is only there to be tapped.
        if ((top | bottom) == 0)
        {
            return;
        }

        Span<PaintVertex> quad =
        [
            Vertex(place.From, part.From, top),
            Vertex(new(place.To.X, place.From.Y), new(part.To.X, part.From.Y), top),
            Vertex(place.To, part.To, bottom),
            Vertex(new(place.From.X, place.To.Y), new(part.From.X, part.To.Y), bottom),
        ];
        if (!IsAtRest)
        {
            foreach (ref var corner in quad)
            {
                corner.Position = Vector2.Transform(corner.Position, toPixels);
            }
        }

        cutter.Add(picture, quad, State.Clip);
    }

    /// <summary>A corner at a point of the object that shows a point of the atlas.</summary>
    public PaintVertex Corner(Vector2 point, Vector2 texel, uint colour) => Vertex(
        Vector2.Transform(new Vector2(point.X, -point.Y) * Scale, toPixels),
        texel / new Vector2(Atlas.Width, Bakery.Atlas.Height),
        colour);

    public void Add(ReadOnlySpan<PaintVertex> corners) => cutter.Add(Bakery.Atlas.Picture, corners, State.Clip);

    private static PaintVertex Vertex(Vector2 pixel, Vector2 texel, uint colour) => new() { Position = pixel, Texel = texel, Colour = colour };

    /// <summary>Whether a matrix only moves things.</summary>
    private static bool IsPlain(in Matrix3x2 matrix)
    {
        return Near(matrix.M11, 1) && Near(matrix.M22, 1) && Near(matrix.M12, 0) && Near(matrix.M21, 0);

        static bool Near(float value, float wanted) => MathF.Abs(value - wanted) < 1e-4f;
    }

    /// <summary>Things that grow and shrink a little are not painted anew each frame: only their quads are stretched.</summary>
    private static float Step(float size)
    {
        if (size is > 0.75f and < 1.3f || size <= 0)
        {
            return 1;
        }

        var rounded = MathF.Round(size * 1000) / 1000;
        return size < 1 ? rounded : MathF.Min(rounded, 4);
    }
}
