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

/// <summary>How texts look on a control that cannot be used; words of a colour of their own keep it.</summary>
/// <param name="SmallLetters">Colour of texts no larger than <paramref name="SmallSize"/>, which have no outline then.</param>
public sealed record FadedText(Colour Letters, Colour OutlineColour, float Outline, Colour SmallLetters, float SmallSize);

/// <summary>
/// Turns what graphics want to show into quads. Places are in the space of the object that is being painted: its pivot
/// is zero, Y goes up.
/// </summary>
public sealed class Painter
{
    /// <summary>Letters smaller than this, in pixels, may stand between two pixels.</summary>
    private const float FineSpacing = 30;

    private readonly Bakery bakery = new();
    private readonly InterfaceScreen screen = App.Current.Get<InterfaceScreen>();
    private readonly PaintList list = App.Current.Get<RenderWorld>().Interface;
    private readonly QuadCutter cutter;
    private State state;
    private Matrix3x2 toPixels;
    private Matrix3x2 straight;
    private Vector2 origin;
    private float scale;
    private bool isAtRest;

    public Painter() => cutter = new QuadCutter(list);

    /// <summary>What holds for an object and all below it.</summary>
    private record struct State(Matrix3x2 View, PixelClip Clip, float Opacity, FadedText? Faded);

    private float AtlasHeight => bakery.Atlas.Height;

    /// <summary>Seconds of real time, for motion that only the eye needs.</summary>
    public double Time => App.Current.Clock.RealTime;

    /// <summary>Size of a pixel of the window in the units of the object that is being painted.</summary>
    public float Pixel => 1 / scale;

    /// <summary>Lists everything that the canvases show now.</summary>
    public void PaintAll()
    {
        var version = -1;

        // When the atlas overflows on the way, what was listed before has lost its pictures: once more from the start. It may grow twice.
        for (var attempt = 0; attempt < 3 && version != bakery.Atlas.Version; attempt++)
        {
            list.Clear();
            bakery.Follow();
            version = bakery.Atlas.Version;
            var size = screen.Size * screen.ScaleFactor;
            state = new State(
                new Matrix3x2(screen.ScaleFactor, 0, 0, -screen.ScaleFactor, 0, size.Y),
                new PixelClip(0, 0, size.X, size.Y),
                1,
                null);
            var canvases = App.Current.Get<CanvasList>().BackToFront;
            for (var i = 0; i < canvases.Count; i++)
            {
                Paint(canvases[i].Object);
            }
        }
    }

    /// <summary>Fades the object and all below it.</summary>
    public void Fade(float opacity) => state.Opacity *= opacity;

    /// <summary>Takes the colours from all below the object, since it cannot be used.</summary>
    public void Grey(FadedText text) => state.Faded = text;

    /// <summary>Shows the object and all below it elsewhere; taps still find them where they are.</summary>
    public void Move(Vector2 way)
    {
        var pixels = way * screen.ScaleFactor;
        state.View *= Matrix3x2.CreateTranslation(MathF.Round(pixels.X), -MathF.Round(pixels.Y));
    }

    /// <summary>Shows the object and all below it shifted by less than a pixel, so that its pivot lies on a whole one.</summary>
    public void Settle(LayoutRect rect)
    {
        var pixel = Vector2.Transform(new Vector2(rect.Object.World.M41, rect.Object.World.M42), state.View);
        state.View *= Matrix3x2.CreateTranslation(MathF.Round(pixel.X) - pixel.X, MathF.Round(pixel.Y) - pixel.Y);
    }

    /// <summary>Shows the object and all below it larger or smaller, turned or not, about the middle of its rectangle.</summary>
    public void Grow(float factor, LayoutRect rect, float angle = 0)
    {
        var centre = rect.Object.ToWorld(new Vector3(rect.Area.Centre, 0));
        var about = new Vector2(centre.X, centre.Y);
        state.View = Matrix3x2.CreateScale(factor, about) * Matrix3x2.CreateRotation(angle, about) * state.View;
    }

    /// <summary>Turns what the present object paints next about a point of it; zero puts it straight again.</summary>
    public void Turn(float angle, Vector2 about)
    {
        var point = new Vector2(about.X, -about.Y) * scale;
        toPixels = Matrix3x2.CreateRotation(-angle, point) * straight;
        isAtRest = angle == 0 && IsPlain(straight);
    }

    /// <summary>Paints only within a rectangle until the answer is disposed.</summary>
    public Opening Within(in Rect area)
    {
        var before = state.Clip;
        Narrow(area);
        return new Opening(this, before);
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
            Stretch(area, radius, 0, 0, isInner: false, top, bottom, leavesMiddle: false);
        }
    }

    /// <summary>A frame along the inside of a box's edge.</summary>
    public void Rim(in Rect area, Corners radius, float width, Colour top, Colour bottom) =>
        Stretch(area, radius, width, 0, isInner: false, top, bottom, leavesMiddle: true);

    /// <summary>The soft shadow of a box; its middle is left out when it lies hidden under the box anyway.</summary>
    public void Shadow(in Rect area, Corners radius, float softness, Colour colour, bool isHidden = true)
    {
        var edge = 3 * (radius.TopLeft + softness);
        Stretch(area, radius, 0, softness, isInner: false, colour, colour, isHidden && area.Width > edge && area.Height > edge);
    }

    /// <summary>The shade that a sunk box's edges throw into it.</summary>
    public void InnerShadow(in Rect area, Corners radius, float softness, Colour colour) =>
        Stretch(area, radius, 0, softness, isInner: true, colour, colour, leavesMiddle: true);

    /// <summary>A plain rectangle, coloured from top to bottom.</summary>
    public void Area(in Rect area, Colour top, Colour bottom)
    {
        var (left, up, right, down) = Pixels(area);
        var (u, v) = WhitePoint();
        Quad(left, up, right, down, u, v, u, v, Pack(top, state.Opacity), Pack(bottom, state.Opacity));
    }

    /// <summary>A sprite, stretched over a rectangle.</summary>
    public void Picture(Sprite sprite, in Rect area, Colour colour, bool isGrey = false) => Picture(sprite, area, new Rect(0, 0, 1, 1), colour, isGrey);

    /// <summary>The <paramref name="part"/> of a sprite, in shares of its size, stretched over a rectangle.</summary>
    public void Picture(Sprite sprite, in Rect area, in Rect part, Colour colour, bool isGrey = false) =>
        Picture(sprite, area, part, new Vector2(area.Width / part.Width, area.Height / part.Height), colour, isGrey);

    /// <summary>A part of a sprite that is painted at the sprite's own size and then stretched.</summary>
    public void PictureAtOwnSize(Sprite sprite, in Rect area, in Rect part, Colour colour, bool isGrey = false) =>
        Picture(sprite, area, part, sprite.Size, colour, isGrey);

    /// <summary>A sprite of which a clockwise share can be seen, from twelve on.</summary>
    public void Pie(Sprite sprite, in Rect area, float share, Colour colour, bool isGrey = false)
    {
        const int Slices = 24;
        var packed = Pack(colour, state.Opacity);
        var piece = bakery.Sprite(sprite, (int)MathF.Round(area.Width * scale), (int)MathF.Round(area.Height * scale), isGrey || state.Faded != null);
        var (centre, half) = (area.Centre, area.Size / 2);
        for (var i = 0; i < Slices && i < share * Slices; i++)
        {
            var (from, to) = ((float)i / Slices, MathF.Min(share, (i + 1f) / Slices));
            Span<PaintVertex> slice = [Corner(Vector2.Zero), Corner(Edge(from)), Corner(Edge((from + to) / 2)), Corner(Edge(to))];
            cutter.Add(bakery.Atlas.Picture, slice, state.Clip);
        }

        // The point of a square's edge at a share of the way round, for a square from -1 to 1.
        static Vector2 Edge(float way)
        {
            var direction = new Vector2(MathF.Sin(way * MathF.Tau), MathF.Cos(way * MathF.Tau));
            return direction / MathF.Max(MathF.Abs(direction.X), MathF.Abs(direction.Y));
        }

        PaintVertex Corner(Vector2 place)
        {
            var point = centre + (place * half);
            var pixel = Vector2.Transform(new Vector2(point.X, -point.Y) * scale, toPixels);
            var (u, v) = (piece.X + ((place.X + 1) / 2 * piece.Width), piece.Y + ((1 - place.Y) / 2 * piece.Height));
            return Vertex(pixel, u / Atlas.Width, v / AtlasHeight, packed);
        }
    }

    private void Picture(Sprite sprite, in Rect area, in Rect part, Vector2 paintedSize, Colour colour, bool isGrey)
    {
        var packed = Pack(colour, state.Opacity);
        if (packed == 0 || area.Width <= 0 || area.Height <= 0)
        {
            return;
        }

        var (left, up, right, down) = Pixels(area);
        if (sprite.Live is { } live)
        {
            var seen = live is DrawnPicture ? new SpritePart(area, part).UpsideDown.Part : part;
            Quad(left, up, right, down, seen.X, 1 - seen.Top, seen.Right, 1 - seen.Y, packed, packed, live);
            return;
        }

        var piece = bakery.Sprite(sprite, (int)MathF.Round(paintedSize.X * scale), (int)MathF.Round(paintedSize.Y * scale), isGrey || state.Faded != null);
        var (x, y) = (piece.X + (part.X * piece.Width), piece.Y + ((1 - part.Top) * piece.Height));
        Quad(left, up, right, down, x / Atlas.Width, y / AtlasHeight, (x + (part.Width * piece.Width)) / Atlas.Width, (y + (part.Height * piece.Height)) / AtlasHeight, packed, packed);
    }

    /// <summary>Any four-cornered shape of plain colours, one for each corner.</summary>
    public void Shape(Vector2 a, Vector2 b, Vector2 c, Vector2 d, Colour colourA, Colour colourB, Colour colourC, Colour colourD)
    {
        var (u, v) = WhitePoint();
        Span<PaintVertex> quad = [Corner(a, colourA), Corner(b, colourB), Corner(c, colourC), Corner(d, colourD)];
        cutter.Add(bakery.Atlas.Picture, quad, state.Clip);

        PaintVertex Corner(Vector2 point, Colour colour)
        {
            var pixel = Vector2.Transform(new Vector2(point.X, -point.Y) * scale, toPixels);
            return Vertex(pixel, u, v, Pack(colour, state.Opacity));
        }
    }

    internal void Letters(Text text)
    {
        var layout = text.Arrange();
        var (colour, outline, outlineColour) = (text.Colour, text.Outline, text.OutlineColour);
        if (state.Faded is { } faded && !text.KeepsColours)
        {
            var isSmall = text.FontSize <= faded.SmallSize;
            (colour, outline, outlineColour) = (isSmall ? faded.SmallLetters : faded.Letters, isSmall ? 0 : MathF.Max(outline, faded.Outline), faded.OutlineColour);
        }

        var around = Pack(outlineColour, colour.A * state.Opacity);
        if (outline > 0 && text.Drop > 0)
        {
            Pass(layout, outline, -text.Drop, around, null);
        }

        if (outline > 0)
        {
            Pass(layout, outline, 0, around, null);
        }

        Pass(layout, 0, 0, Pack(colour, state.Opacity), colour);
    }

    private static PaintVertex Vertex(Vector2 pixel, float u, float v, uint colour) => new() { Position = pixel, Texel = new Vector2(u, v), Colour = colour };

    /// <summary>Red, green, blue, opacity, a byte each, the colours already faded.</summary>
    private static uint Pack(Colour colour, float opacity)
    {
        var alpha = Math.Clamp(colour.A * opacity, 0, 1) * 255;
        return Byte(colour.R * alpha) | (Byte(colour.G * alpha) << 8) | (Byte(colour.B * alpha) << 16) | (Byte(alpha) << 24);

        static uint Byte(float value) => (uint)(Math.Clamp(value, 0, 255) + 0.5f);
    }

    private void Paint(SceneObject place)
    {
        if (!place.Active)
        {
            return;
        }

        var before = state;
        Mask? mask = null;
        for (var i = 0; i < place.Components.Count; i++)
        {
            if (place.Components[i] is PaintEffect { Enabled: true } effect)
            {
                mask ??= effect as Mask;
                if (effect is not Mask)
                {
                    Try(effect, static (part, painter) => ((PaintEffect)part).Apply(painter));
                }
            }
        }

        if (state.Opacity > 0.002f)
        {
            PaintOwn(place);
            mask?.Apply(this);
            for (var i = 0; i < place.Children.Count; i++)
            {
                var child = place.Children[i];
                if (child.Get<Canvas>() is not { HasOwnOrder: true, IsActiveAndEnabled: true })
                {
                    Paint(child);
                }
            }
        }

        state = before;
    }

    private void PaintOwn(SceneObject place)
    {
        for (var i = 0; i < place.Components.Count; i++)
        {
            if (place.Components[i] is Graphic { Enabled: true } graphic)
            {
                Enter(place);
                Try(graphic, static (part, painter) => ((Graphic)part).Draw(painter));
            }
        }
    }

    /// <summary>Something that cannot be painted is switched off, so that the rest is seen.</summary>
    private void Try(Component part, Action<Component, Painter> paint)
    {
        try
        {
            paint(part, this);
        }
        catch (Exception exception) when (Guard.Report(part, exception))
        {
            part.Enabled = false;
        }
    }

    /// <summary>Lets nothing below the object be painted outside its rectangle.</summary>
    internal void Clip(LayoutRect rect)
    {
        Enter(rect.Object);
        Narrow(rect.Area);
    }

    private void Narrow(in Rect area)
    {
        var (left, top, right, bottom) = Pixels(area);
        if (!isAtRest)
        {
            var (a, b) = (Vector2.Transform(new Vector2(left, top), toPixels), Vector2.Transform(new Vector2(right, bottom), toPixels));
            (left, top, right, bottom) = (MathF.Min(a.X, b.X), MathF.Min(a.Y, b.Y), MathF.Max(a.X, b.X), MathF.Max(a.Y, b.Y));
        }

        state.Clip = state.Clip.Intersect(new PixelClip(left, top, right, bottom));
    }

    /// <summary>Ends a <see cref="Within"/>.</summary>
    public readonly ref struct Opening
    {
        private readonly Painter painter;
        private readonly PixelClip before;

        internal Opening(Painter painter, PixelClip before) => (this.painter, this.before) = (painter, before);

        public void Dispose() => painter.state.Clip = before;
    }

    private void Enter(SceneObject place)
    {
        var world = place.World;
        var size = new Vector2(world.M11, world.M12).Length();
        scale = screen.ScaleFactor * Step(size);
        var step = 1 / scale;
        toPixels = new Matrix3x2(world.M11 * step, world.M12 * step, -world.M21 * step, -world.M22 * step, world.M41, world.M42) * state.View;
        straight = toPixels;
        origin = toPixels.Translation;
        isAtRest = IsPlain(toPixels);
    }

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

    /// <summary>The sides of a rectangle: whole pixels of the window at rest, else pixels before the object's own motion.</summary>
    private (float Left, float Top, float Right, float Bottom) Pixels(in Rect area)
    {
        var (left, top, right, bottom) = (area.X * scale, -area.Top * scale, area.Right * scale, -area.Y * scale);
        return isAtRest
            ? (MathF.Round(left + origin.X), MathF.Round(top + origin.Y), MathF.Round(right + origin.X), MathF.Round(bottom + origin.Y))
            : (left, top, right, bottom);
    }

    private (float U, float V) WhitePoint() => ((bakery.White.X + 2f) / Atlas.Width, (bakery.White.Y + 2f) / AtlasHeight);

    private void Quad(float left, float top, float right, float bottom, float u0, float v0, float u1, float v1, uint up, uint down, Graphics.Picture? live = null)
    {
        // Quite clear: it is only there to be tapped.
        if ((up | down) == 0)
        {
            return;
        }

        Span<PaintVertex> quad = [Vertex(new(left, top), u0, v0, up), Vertex(new(right, top), u1, v0, up), Vertex(new(right, bottom), u1, v1, down), Vertex(new(left, bottom), u0, v1, down)];
        if (!isAtRest)
        {
            foreach (ref var corner in quad)
            {
                corner.Position = Vector2.Transform(corner.Position, toPixels);
            }
        }

        cutter.Add(live ?? bakery.Atlas.Picture, quad, state.Clip);
    }

    /// <summary>Stretches a baked box over a rectangle: corners keep their size, sides and middle grow.</summary>
    private void Stretch(in Rect area, Corners radius, float rim, float softness, bool isInner, Colour top, Colour bottom, bool leavesMiddle)
    {
        if ((top.A <= 0 && bottom.A <= 0) || area.Width <= 0 || area.Height <= 0)
        {
            return;
        }

        var (left, up, right, down) = Pixels(area);
        var limit = MathF.Min(right - left, down - up) / 2;
        if (limit <= 0)
        {
            return;
        }

        var box = bakery.Box(new BoxShape(
            MathF.Min(radius.TopLeft * scale, limit),
            MathF.Min(radius.TopRight * scale, limit),
            MathF.Min(radius.BottomRight * scale, limit),
            MathF.Min(radius.BottomLeft * scale, limit),
            rim * scale,
            softness * scale,
            isInner));
        Span<float> x = stackalloc float[4];
        Span<float> u = stackalloc float[6];
        Span<float> y = stackalloc float[4];
        Span<float> v = stackalloc float[6];
        Divide(box, left, right, box.Piece.X, Atlas.Width, x, u);
        Divide(box, up, down, box.Piece.Y, AtlasHeight, y, v);
        Span<uint> colours = stackalloc uint[4];
        for (var i = 0; i < 4; i++)
        {
            colours[i] = Pack(top == bottom ? top : top.Mix(bottom, Math.Clamp((y[i] - up) / (down - up), 0, 1)), state.Opacity);
        }

        for (var row = 0; row < 3; row++)
        {
            for (var column = 0; column < 3; column++)
            {
                if (x[column + 1] > x[column] && y[row + 1] > y[row] && !(leavesMiddle && row == 1 && column == 1))
                {
                    Quad(x[column], y[row], x[column + 1], y[row + 1], u[2 * column], v[2 * row], u[(2 * column) + 1], v[(2 * row) + 1], colours[row], colours[row + 1]);
                }
            }
        }
    }

    /// <summary>The four places along one axis between which the parts of a box lie, and those in the atlas.</summary>
    private static void Divide(in BakedBox box, float from, float to, int start, float atlasSize, Span<float> places, Span<float> texture)
    {
        var (size, middle) = (box.Piece.Width, (from + to) / 2);
        places[0] = from - box.Overhang;
        places[1] = MathF.Min(from + box.Corner, middle);
        places[2] = MathF.Max(to - box.Corner, middle);
        places[3] = to + box.Overhang;
        texture[0] = start;
        texture[1] = start + ((places[1] - places[0]) / box.Grain);
        texture[2] = texture[3] = start + (size / 2f);
        texture[4] = start + size - ((places[3] - places[2]) / box.Grain);
        texture[5] = start + size;
        foreach (ref var place in texture)
        {
            place /= atlasSize;
        }
    }

    /// <summary>Paints all letters once: the drop, the outline, or with their own colours and pictures the text itself.</summary>
    private void Pass(TextLayout layout, float outline, float shift, uint colour, Colour? full)
    {
        var glyphs = layout.Glyphs;
        for (var i = 0; i < glyphs.Count; i++)
        {
            var glyph = glyphs[i];
            if (glyph.Face is null)
            {
                if (full is { } tint && glyph.Icon is { } icon)
                {
                    var half = glyph.Size / 2;
                    Picture(icon, new Rect(glyph.X - half, glyph.Y - half, glyph.Size, glyph.Size), Colour.White.WithAlpha(tint.A));
                }

                continue;
            }

            if (full is null && glyph.Colour is not null && state.Faded is not null)
            {
                continue;
            }

            var (x, y, size, quarters) = (glyph.X * scale, -(glyph.Y + shift) * scale, glyph.Size * scale, 0);
            if (isAtRest)
            {
                // Whole pixels keep letters sharp; small ones need finer steps for an even spacing.
                var exact = x + origin.X;
                (x, y) = (MathF.Round(exact), MathF.Round(y + origin.Y));
                if (size < FineSpacing)
                {
                    x = MathF.Floor(exact);
                    quarters = (int)((exact - x) * 4);
                }
            }

            var baked = bakery.Glyph(glyph.Face, glyph.Id, size, outline * scale, quarters);
            if (baked.Piece.Width == 0)
            {
                continue;
            }

            (x, y) = (x + baked.Left, y + baked.Top);
            var own = full is { } whole && glyph.Colour is { } dressed ? Pack(dressed, whole.A * state.Opacity) : colour;
            var (u, v) = ((float)baked.Piece.X / Atlas.Width, baked.Piece.Y / AtlasHeight);
            Quad(x, y, x + baked.Piece.Width, y + baked.Piece.Height, u, v, u + ((float)baked.Piece.Width / Atlas.Width), v + (baked.Piece.Height / AtlasHeight), own, own);
        }
    }
}
