using Drossmere.Engine.Graphics;

namespace Drossmere.Engine.Interface.Drawing;

/// <summary>Stretches baked boxes over rectangles: corners keep their size, sides and middle grow.</summary>
internal sealed class BoxBrush(Brush brush)
{
    /// <param name="rim">Width of a hollow frame; solid when zero.</param>
    /// <param name="softness">Width over which the edge fades.</param>
    /// <param name="isInner">Whether it is the shade that the box's edges throw into it.</param>
    public void Paint(in Rect area, in Corners radius, float rim, float softness, bool isInner, in Colour top, in Colour bottom, bool leavesMiddle)
    {
        if ((top.A <= 0 && bottom.A <= 0) || area.Width <= 0 || area.Height <= 0)
        {
            return;
        }

        var place = brush.Pixels(area);
        var size = place.To - place.From;
        var limit = MathF.Min(size.X, size.Y) / 2;
        if (limit <= 0)
        {
            return;
        }

        var scale = brush.Scale;
        var box = brush.Bakery.Box(new BoxShape(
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
        Divide(box, place.From.X, place.To.X, box.Piece.X, x, u);
        Divide(box, place.From.Y, place.To.Y, box.Piece.Y, y, v);
        Span<uint> colours = stackalloc uint[4];
        for (var i = 0; i < 4; i++)
        {
            colours[i] = brush.Ink(top == bottom ? top : top.Mix(bottom, Math.Clamp((y[i] - place.From.Y) / size.Y, 0, 1)));
        }

        for (var row = 0; row < 3; row++)
        {
            for (var column = 0; column < 3; column++)
            {
                if (x[column + 1] > x[column] && y[row + 1] > y[row] && !(leavesMiddle && row == 1 && column == 1))
                {
                    brush.Quad(
                        new PixelArea(x[column], y[row], x[column + 1], y[row + 1]),
                        new PixelArea(u[2 * column], v[2 * row], u[(2 * column) + 1], v[(2 * row) + 1]),
                        colours[row],
                        colours[row + 1]);
                }
            }
        }
    }

    /// <summary>The four places along one axis between which the parts of a box lie, and where each part begins and ends in the atlas.</summary>
    private static void Divide(in BakedBox box, float from, float to, int start, Span<float> places, Span<float> texels)
    {
        var (size, middle) = (box.Piece.Width, (from + to) / 2);
        places[0] = from - box.Overhang;
        places[1] = MathF.Min(from + box.Corner, middle);
        places[2] = MathF.Max(to - box.Corner, middle);
        places[3] = to + box.Overhang;
        texels[0] = start;
        texels[1] = start + ((places[1] - places[0]) / box.Grain);
        texels[2] = texels[3] = start + (size / 2f);
        texels[4] = start + size - ((places[3] - places[2]) / box.Grain);
        texels[5] = start + size;
    }
}
