using System.Numerics;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Interface.Drawing;

namespace Drossmere.Engine.Interface;

/// <summary>
/// Covers its rectangle but for a hole, through which taps fall. The hole is told by <see cref="RenderWorld.Values"/>, so
/// that whoever wants to point at something can move it; <see cref="Round"/> as its material makes it an ellipse.
/// </summary>
public sealed class HoleShade : Graphic
{
    /// <summary>The value with the hole's middle, in the object's space, and its width and height.</summary>
    public const string HoleValue = "_CircleMask";

    /// <summary>The value with the radius of a rectangular hole's corners.</summary>
    public const string CornerValue = "_CornerRadius";

    public static Material Rectangular { get; } = new("Rectangular hole");

    public static Material Round { get; } = new("Round hole");

    private static ShaderValues Values => App.Current.Get<RenderWorld>().Values;

    private static Rect Hole
    {
        get
        {
            var hole = Values.Get(HoleValue);
            return new(hole.X - (hole.Z / 2), hole.Y - (hole.W / 2), hole.Z, hole.W);
        }
    }

    private bool IsRound => ReferenceEquals(Material, Round);

    public override bool Contains(Vector2 point)
    {
        var hole = Hole;
        var isInHole = hole.Contains(point) && (!IsRound || ((point - hole.Centre) / (hole.Size / 2)).LengthSquared() < 1);
        return base.Contains(point) && !isInHole;
    }

    protected internal override void Draw(Painter painter)
    {
        var (area, hole) = (Rect.Area, Hole);
        if (!hole.Overlaps(area))
        {
            painter.Area(area, Colour, Colour);
            return;
        }

        using var within = painter.Within(area);
        Fill(painter, area.X, hole.Top, area.Right, area.Top);
        Fill(painter, area.X, area.Y, area.Right, hole.Y);
        Fill(painter, area.X, hole.Y, hole.X, hole.Top);
        Fill(painter, hole.Right, hole.Y, area.Right, hole.Top);
        var half = hole.Size / 2;
        var corner = IsRound ? half : new Vector2(MathF.Min(Values.GetNumber(CornerValue), MathF.Min(half.X, half.Y)));
        for (var i = 0; i < 4; i++)
        {
            var side = new Vector2(i is 0 or 3 ? -1 : 1, i < 2 ? 1 : -1);
            FillCorner(painter, hole.Centre + (half * side), side * corner);
        }

        // The straight sides are as soft as the corners.
        Soften(painter, new(hole.X + corner.X, hole.Top), new(hole.Right - corner.X, hole.Top), new(0, -painter.Pixel));
        Soften(painter, new(hole.X + corner.X, hole.Y), new(hole.Right - corner.X, hole.Y), new(0, painter.Pixel));
        Soften(painter, new(hole.X, hole.Y + corner.Y), new(hole.X, hole.Top - corner.Y), new(painter.Pixel, 0));
        Soften(painter, new(hole.Right, hole.Y + corner.Y), new(hole.Right, hole.Top - corner.Y), new(-painter.Pixel, 0));
    }

    private void Fill(Painter painter, float left, float bottom, float right, float top)
    {
        if (right > left && top > bottom)
        {
            painter.Shape(new(left, top), new(right, top), new(right, bottom), new(left, bottom), Colour, Colour, Colour, Colour);
        }
    }

    private void Soften(Painter painter, Vector2 from, Vector2 to, Vector2 inwards) =>
        painter.Shape(from, from + inwards, to + inwards, to, Colour, Colour.WithAlpha(0), Colour.WithAlpha(0), Colour);

    /// <summary>Fills what a round corner leaves of a square one, with a soft edge.</summary>
    private void FillCorner(Painter painter, Vector2 tip, Vector2 reach)
    {
        var (centre, clear) = (tip - reach, Colour.WithAlpha(0));
        var inner = reach - (new Vector2(MathF.Sign(reach.X), MathF.Sign(reach.Y)) * painter.Pixel);

        // So many that nobody sees where one straight piece ends.
        var steps = 4 + (int)MathF.Sqrt(reach.Length() / painter.Pixel);
        for (var i = 0; i < steps; i++)
        {
            var (from, to) = (Way(i), Way(i + 1));
            painter.Shape(tip, centre + (reach * from), centre + (reach * to), tip, Colour, Colour, Colour, Colour);
            painter.Shape(centre + (reach * from), centre + (inner * from), centre + (inner * to), centre + (reach * to), Colour, clear, clear, Colour);
        }

        Vector2 Way(int step)
        {
            var (sine, cosine) = MathF.SinCos(step * MathF.PI / 2 / steps);
            return new(cosine, sine);
        }
    }
}
