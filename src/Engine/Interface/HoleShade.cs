using System.Numerics;
using Drossmere.Engine.Interface.Drawing;

namespace Drossmere.Engine.Interface;

/// <summary>Covers its rectangle but for a hole with round corners, through which taps fall.</summary>
public class HoleShade : Graphic
{
    /// <summary>The hole, in the object's space.</summary>
    public Rect Hole { get; set; }

    public float CornerRadius { get; set; } = 40;

    public override bool Contains(Vector2 point) => base.Contains(point) && !Hole.Contains(point);

    protected internal override void Draw(Painter painter)
    {
        var area = Rect.Area;
        var hole = Hole.Intersect(area);
        if (hole is not { Width: > 0, Height: > 0 })
        {
            painter.Area(area, Colour, Colour);
            return;
        }

        Fill(painter, area.X, hole.Top, area.Right, area.Top);
        Fill(painter, area.X, area.Y, area.Right, hole.Y);
        Fill(painter, area.X, hole.Y, hole.X, hole.Top);
        Fill(painter, hole.Right, hole.Y, area.Right, hole.Top);
        var radius = MathF.Min(CornerRadius, MathF.Min(hole.Width, hole.Height) / 2);
        for (var corner = 0; corner < 4; corner++)
        {
            var side = new Vector2(corner is 0 or 3 ? -1 : 1, corner < 2 ? 1 : -1);
            FillCorner(painter, hole.Centre + (hole.Size / 2 * side), side * radius);
        }

        // The straight sides are as soft as the corners.
        Soften(painter, new(hole.X + radius, hole.Top), new(hole.Right - radius, hole.Top), new(0, -painter.Pixel));
        Soften(painter, new(hole.X + radius, hole.Y), new(hole.Right - radius, hole.Y), new(0, painter.Pixel));
        Soften(painter, new(hole.X, hole.Y + radius), new(hole.X, hole.Top - radius), new(painter.Pixel, 0));
        Soften(painter, new(hole.Right, hole.Y + radius), new(hole.Right, hole.Top - radius), new(-painter.Pixel, 0));
    }

    private void Fill(Painter painter, float left, float bottom, float right, float top) =>
        painter.Shape(new(left, top), new(right, top), new(right, bottom), new(left, bottom), Colour, Colour, Colour, Colour);

    private void Soften(Painter painter, Vector2 from, Vector2 to, Vector2 inwards) =>
        painter.Shape(from, from + inwards, to + inwards, to, Colour, Colour.WithAlpha(0), Colour.WithAlpha(0), Colour);

    /// <summary>Fills what a round corner leaves of a square one, with a soft edge.</summary>
    private void FillCorner(Painter painter, Vector2 tip, Vector2 reach)
    {
        const int Steps = 8;
        var (centre, soft, clear) = (tip - reach, 1 - (painter.Pixel / MathF.Max(1, MathF.Abs(reach.X))), Colour.WithAlpha(0));
        for (var i = 0; i < Steps; i++)
        {
            var (from, to) = (Round(i), Round(i + 1));
            painter.Shape(tip, centre + from, centre + to, tip, Colour, Colour, Colour, Colour);
            painter.Shape(centre + from, centre + (from * soft), centre + (to * soft), centre + to, Colour, clear, clear, Colour);
        }

        Vector2 Round(int step)
        {
            var (sine, cosine) = MathF.SinCos(step * MathF.PI / 2 / Steps);
            return reach * new Vector2(cosine, sine);
        }
    }
}
