using System.Numerics;
using Drossmere.Engine.Graphics;

namespace Drossmere.Engine.Interface.Drawing;

/// <summary>Paints sprites, which are baked at the size at which they are seen.</summary>
internal sealed class PictureBrush(Brush brush)
{
    private const int SlicesOfPie = 24;

    /// <param name="part">What is shown of the sprite, in shares of its size.</param>
    /// <param name="wholeSize">The size at which the whole sprite is baked.</param>
    public void Paint(Sprite sprite, in Rect area, in Rect part, Vector2 wholeSize, Colour colour, bool isGrey)
    {
        var ink = brush.Ink(colour);
        if (ink == 0 || area.Width <= 0 || area.Height <= 0)
        {
            return;
        }

        var place = brush.Pixels(area);
        if (sprite.Live is { } live)
        {
            var seen = live is DrawnPicture ? new SpritePart(area, part).UpsideDown.Part : part;
            brush.Quad(live, place, new PixelArea(seen.X, 1 - seen.Top, seen.Right, 1 - seen.Y), ink, ink);
            return;
        }

        var piece = Bake(sprite, wholeSize, isGrey);
        var (x, y) = (piece.X + (part.X * piece.Width), piece.Y + ((1 - part.Top) * piece.Height));
        brush.Quad(place, new PixelArea(x, y, x + (part.Width * piece.Width), y + (part.Height * piece.Height)), ink, ink);
    }

    /// <summary>Paints only a clockwise share, from twelve on.</summary>
    public void PaintPie(Sprite sprite, in Rect area, float share, Colour colour, bool isGrey)
    {
        var ink = brush.Ink(colour);
        var piece = Bake(sprite, area.Size, isGrey);
        var (centre, half) = (area.Centre, area.Size / 2);
        for (var i = 0; i < SlicesOfPie && i < share * SlicesOfPie; i++)
        {
            var (from, to) = ((float)i / SlicesOfPie, MathF.Min(share, (i + 1f) / SlicesOfPie));
            brush.Add([Corner(Vector2.Zero), Corner(Edge(from)), Corner(Edge((from + to) / 2)), Corner(Edge(to))]);
        }

        PaintVertex Corner(Vector2 place) => brush.Corner(
            centre + (place * half),
            new Vector2(piece.X + ((place.X + 1) / 2 * piece.Width), piece.Y + ((1 - place.Y) / 2 * piece.Height)),
            ink);
    }

    /// <summary>The point of a square's edge at a share of the way round, for a square from -1 to 1.</summary>
    private static Vector2 Edge(float way)
    {
        var direction = new Vector2(MathF.Sin(way * MathF.Tau), MathF.Cos(way * MathF.Tau));
        return direction / MathF.Max(MathF.Abs(direction.X), MathF.Abs(direction.Y));
    }

    private AtlasPiece Bake(Sprite sprite, Vector2 size, bool isGrey) => brush.Bakery.Sprite(
        sprite,
        (int)MathF.Round(size.X * brush.Scale),
        (int)MathF.Round(size.Y * brush.Scale),
        isGrey || brush.State.Faded is not null);
}
