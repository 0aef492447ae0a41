using System.Numerics;
using Drossmere.Engine.Graphics;

namespace Drossmere.Engine.Interface.Drawing;

/// <summary>Radii of the four corners of a box.</summary>
public readonly record struct Corners(float TopLeft, float TopRight, float BottomRight, float BottomLeft)
{
    public static implicit operator Corners(float radius) => new(radius, radius, radius, radius);

    public static Corners Top(float radius) => new(radius, radius, 0, 0);

    public static Corners Bottom(float radius) => new(0, 0, radius, radius);
}

/// <summary>
/// What graphics and effects can do while they are painted. Places are in the space of the object that is being
/// painted: its pivot is zero, Y goes up.
/// </summary>
public sealed class Painter
{
    private readonly InterfaceScreen screen = App.Current.Get<InterfaceScreen>();
    private readonly Brush brush;
    private readonly BoxBrush boxes;
    private readonly PictureBrush pictures;
    private readonly LetterBrush letters;

    internal Painter(Brush brush)
    {
        this.brush = brush;
        boxes = new BoxBrush(brush);
        pictures = new PictureBrush(brush);
        letters = new LetterBrush(brush, pictures);
    }

    /// <summary>Seconds of real time, for motion that only the eye needs.</summary>
    public double Time => App.Current.Clock.RealTime;

    /// <summary>Size of a pixel of the window in the units of the object that is being painted.</summary>
    public float Pixel => 1 / brush.Scale;

    /// <summary>Fades the object and all below it.</summary>
    public void Fade(float opacity) => brush.State.Opacity *= opacity;

    /// <summary>Takes the colours from all below the object, since it cannot be used.</summary>
    public void Grey(FadedText text) => brush.State.Faded = text;

    /// <summary>Shows the object and all below it elsewhere; taps still find them where they are.</summary>
    public void Move(Vector2 way)
    {
        var pixels = way * screen.ScaleFactor;
        brush.State.View *= Matrix3x2.CreateTranslation(MathF.Round(pixels.X), -MathF.Round(pixels.Y));
    }

    /// <summary>Shows the object and all below it shifted by less than a pixel, so that its pivot lies on a whole one.</summary>
    public void Settle(LayoutRect rect)
    {
        var pixel = Vector2.Transform(new Vector2(rect.Object.World.M41, rect.Object.World.M42), brush.State.View);
        brush.State.View *= Matrix3x2.CreateTranslation(MathF.Round(pixel.X) - pixel.X, MathF.Round(pixel.Y) - pixel.Y);
    }

    /// <summary>Shows the object and all below it larger or smaller, turned or not, about the middle of its rectangle.</summary>
    public void Grow(float factor, LayoutRect rect, float angle = 0)
    {
        var centre = rect.Object.ToWorld(new Vector3(rect.Area.Centre, 0));
        var about = new Vector2(centre.X, centre.Y);
        brush.State.View = Matrix3x2.CreateScale(factor, about) * Matrix3x2.CreateRotation(angle, about) * brush.State.View;
    }

    /// <summary>Turns what the present object paints next about a point of it; zero puts it straight again.</summary>
    public void Turn(float angle, Vector2 about) => brush.Turn(angle, about);

    /// <summary>Paints only within a rectangle until the answer is disposed.</summary>
    public Opening Within(in Rect area)
    {
        var opening = new Opening(brush);
        brush.Narrow(area);
        return opening;
    }

    /// <summary>A box with round corners, coloured from top to bottom.</summary>
    public void Box(in Rect area, Corners radius, Colour top, Colour bottom)
    {
        if (radius == default)
        {
            Area(area, top, bottom);
        }
        else
        {
            boxes.Paint(area, radius, 0, 0, isInner: false, top, bottom, leavesMiddle: false);
        }
    }

    /// <summary>A frame along the inside of a box's edge.</summary>
    public void Rim(in Rect area, Corners radius, float width, Colour top, Colour bottom) =>
        boxes.Paint(area, radius, width, 0, isInner: false, top, bottom, leavesMiddle: true);

    /// <summary>The soft shadow of a box; its middle is left out when it lies hidden under the box anyway.</summary>
    public void Shadow(in Rect area, Corners radius, float softness, Colour colour, bool isHidden = true)
    {
        var edge = 3 * (radius.TopLeft + softness);
        boxes.Paint(area, radius, 0, softness, isInner: false, colour, colour, isHidden && area.Width > edge && area.Height > edge);
    }

    /// <summary>The shade that a sunk box's edges throw into it.</summary>
    public void InnerShadow(in Rect area, Corners radius, float softness, Colour colour) =>
        boxes.Paint(area, radius, 0, softness, isInner: true, colour, colour, leavesMiddle: true);

    /// <summary>A plain rectangle, coloured from top to bottom.</summary>
    public void Area(in Rect area, Colour top, Colour bottom) => brush.Quad(brush.Pixels(area), new PixelArea(brush.White, brush.White), brush.Ink(top), brush.Ink(bottom));

    /// <summary>Any four-cornered shape of plain colours, one for each corner.</summary>
    public void Shape(Vector2 a, Vector2 b, Vector2 c, Vector2 d, Colour colourA, Colour colourB, Colour colourC, Colour colourD)
    {
        brush.Add([Corner(a, colourA), Corner(b, colourB), Corner(c, colourC), Corner(d, colourD)]);

        PaintVertex Corner(Vector2 point, Colour colour) => brush.Corner(point, brush.White, brush.Ink(colour));
    }

    /// <summary>A sprite, stretched over a rectangle.</summary>
    public void Picture(Sprite sprite, in Rect area, Colour colour, bool isGrey = false) => Picture(sprite, area, new Rect(0, 0, 1, 1), colour, isGrey);

    /// <summary>The <paramref name="part"/> of a sprite, in shares of its size, stretched over a rectangle.</summary>
    public void Picture(Sprite sprite, in Rect area, in Rect part, Colour colour, bool isGrey = false) =>
        pictures.Paint(sprite, area, part, new Vector2(area.Width / part.Width, area.Height / part.Height), colour, isGrey);

    /// <summary>A part of a sprite that is painted at the sprite's own size and then stretched.</summary>
    public void PictureAtOwnSize(Sprite sprite, in Rect area, in Rect part, Colour colour, bool isGrey = false) =>
        pictures.Paint(sprite, area, part, sprite.Size, colour, isGrey);

    /// <summary>A sprite of which a clockwise share can be seen, from twelve on.</summary>
    public void Pie(Sprite sprite, in Rect area, float share, Colour colour, bool isGrey = false) => pictures.PaintPie(sprite, area, share, colour, isGrey);

    internal void Letters(Text text) => letters.Paint(text);

    /// <summary>Lets nothing below the object be painted outside its rectangle.</summary>
    internal void Clip(LayoutRect rect)
    {
        brush.Enter(rect.Object);
        brush.Narrow(rect.Area);
    }

    /// <summary>Ends a <see cref="Within"/>.</summary>
    public readonly ref struct Opening
    {
        private readonly Brush brush;
        private readonly PixelArea before;

        internal Opening(Brush brush) => (this.brush, before) = (brush, brush.State.Clip);

        public void Dispose() => brush.State.Clip = before;
    }
}
