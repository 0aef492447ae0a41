using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;

namespace Drossmere.Content.Panels.PanelKit;

/// <summary>The strokes that all parts of the kit share.</summary>
internal static class Strokes
{
    private static readonly Colour ShadowColour = 0x341C14;

    /// <summary>A shadow that falls straight down.</summary>
    public static void DropShadow(this Painter painter, in Rect area, Corners radius, float down, float softness, float strength) =>
        painter.Shadow(area.Move(0, -down), radius, softness, ShadowColour.WithAlpha(strength));

    /// <summary>A box with a frame; the frame covers the box's own edge.</summary>
    public static void Framed(this Painter painter, in Rect area, float radius, Colour top, Colour bottom, float width, Colour rimTop, Colour rimBottom)
    {
        painter.Box(area.Inset(width / 2), MathF.Max(0, radius - (width / 2)), top, bottom);
        painter.Rim(area, radius, width, rimTop, rimBottom);
    }

    /// <summary>A box within the dark outline that marks things one would pick up.</summary>
    public static void Outlined(this Painter painter, in Rect area, float radius, float width, Colour top, Colour bottom)
    {
        painter.Box(area, radius, Tone.Ink, Tone.Ink);
        painter.Box(area.Inset(width), MathF.Max(0, radius - width), top, bottom);
    }

    /// <summary>Light caught by the upper inner edge; gone at the bottom.</summary>
    public static void InnerLight(this Painter painter, in Rect area, float radius, float width, float strength) =>
        painter.Rim(area, radius, width, Colour.White.WithAlpha(strength), Colour.Clear);

    /// <summary>A straight stroke with soft sides.</summary>
    public static void Line(this Painter painter, Vector2 from, Vector2 to, float width, Colour colour)
    {
        var side = Vector2.Normalize(new Vector2(from.Y - to.Y, to.X - from.X));
        var (core, edge) = (side * width / 2, side * ((width / 2) + painter.Pixel));
        var clear = colour.WithAlpha(0);
        painter.Shape(from - core, to - core, to + core, from + core, colour, colour, colour, colour);
        painter.Shape(from + core, to + core, to + edge, from + edge, colour, colour, clear, clear);
        painter.Shape(from - core, to - core, to - edge, from - edge, colour, colour, clear, clear);
    }

    /// <summary>A part of a ring, clockwise from twelve.</summary>
    public static void Arc(this Painter painter, Vector2 centre, float radius, float width, float share, Colour from, Colour to)
    {
        var steps = (int)MathF.Ceiling(64 * share);
        var pixel = painter.Pixel;
        for (var i = 0; i < steps; i++)
        {
            var (start, end) = (Direction(share * i / steps), Direction(share * (i + 1) / steps));
            var colour = from.Mix(to, (float)i / steps);
            var clear = colour.WithAlpha(0);
            Band(radius - width, radius - width + pixel, clear, colour);
            Band(radius - width + pixel, radius - pixel, colour, colour);
            Band(radius - pixel, radius, colour, clear);

            void Band(float inner, float outer, Colour within, Colour without) =>
                painter.Shape(centre + (start * inner), centre + (start * outer), centre + (end * outer), centre + (end * inner), within, without, without, within);
        }

        static Vector2 Direction(float way) => new(MathF.Sin(way * MathF.Tau), MathF.Cos(way * MathF.Tau));
    }

    /// <summary>Beams of light about a point, fading outwards from a share of their length on. They begin at a share of the radius, to leave free what stands in their middle.</summary>
    public static void Rays(this Painter painter, Vector2 centre, float radius, int count, float turn, Colour inner, Colour outer, float fadeFrom, float beginAt = 0)
    {
        ReadOnlySpan<float> rings = [0, 0.12f, 0.3f, 0.55f, 0.8f, 1];
        var half = MathF.PI / count / 2;
        for (var i = 0; i < count; i++)
        {
            var middle = ((i + 0.5f) * MathF.Tau / count) + turn;
            var (left, right) = (Direction(middle - half), Direction(middle + half));
            var (leftSide, rightSide) = (new Vector2(left.Y, -left.X) * painter.Pixel * 1.2f, new Vector2(-right.Y, right.X) * painter.Pixel * 1.2f);
            for (var ring = 0; ring + 1 < rings.Length; ring++)
            {
                var (nearColour, farColour) = (Fading(rings[ring]), Fading(rings[ring + 1]));
                var (near, far) = (float.Lerp(beginAt, 1, rings[ring]), float.Lerp(beginAt, 1, rings[ring + 1]));
                var (a, b, c, d) = (centre + (left * near * radius), centre + (left * far * radius), centre + (right * far * radius), centre + (right * near * radius));
                painter.Shape(a, b, c, d, nearColour, farColour, farColour, nearColour);
                painter.Shape(a + leftSide, b + leftSide, b, a, Colour.Clear, Colour.Clear, farColour, nearColour);
                painter.Shape(d, c, c + rightSide, d + rightSide, nearColour, farColour, Colour.Clear, Colour.Clear);
            }
        }

        Colour Fading(float way)
        {
            var share = Math.Clamp((1 - way) / (1 - MathF.Min(0.99f, fadeFrom)), 0, 1);
            var colour = inner.Mix(outer, way);
            return way == 0 ? colour.WithAlpha(0) : colour.WithAlpha(colour.A * share * share * (3 - (2 * share)));
        }

        static Vector2 Direction(float angle) => new(MathF.Cos(angle), MathF.Sin(angle));
    }
}
