/*
 * Trims textured quads to a clip rectangle on the CPU and hands what is left to the paint list as
 * triangles. `Add` drops a quad that cannot be seen, passes on one that lies wholly inside, and
 * sends the rest through `Cut` once for each side of the clip. `Cut` works on the polygon left by
 * the side before and blends position, texel and colour wherever an edge crosses. The two corner
 * buffers are shared by all calls, so one cutter cannot serve two threads at once.
 */
using System.Numerics;
using Drossmere.Engine.Graphics;

namespace Drossmere.Engine.Interface.Drawing;

/// <summary>An upright rectangle from its upper left to its lower right corner, in pixels; Y goes down.</summary>
internal readonly record struct PixelArea(Vector2 From, Vector2 To)
{
    public PixelArea(float left, float top, float right, float bottom)
        : this(new Vector2(left, top), new Vector2(right, bottom))
    {
    }

    /// <summary>
    /// Areas that do not overlap give a `From` beyond `To`; no corner can then pass both opposite
    /// sides, so nothing is painted.
    /// </summary>
    public PixelArea Intersect(in PixelArea other) => new(Vector2.Max(From, other.From), Vector2.Min(To, other.To));
}

/// <summary>Cuts quads to what may be seen of them before they are listed: clips then cost no draw call of their own.</summary>
internal sealed class QuadCutter(PaintList list)
{
    /// <summary>As many corners as sixteen bits can name, and some room.</summary>
    private const int MostCorners = 65_000;

    /// <summary>
    /// Triangles that all start at corner 0, which suits convex shapes only. Each of four cuts adds
    /// at most one corner to a convex quad, so 8 corners are the most: (8 - 2) * 3 = 18 indices.
    /// </summary>
    private static readonly int[] Fan = [0, 1, 2, 0, 2, 3, 0, 3, 4, 0, 4, 5, 0, 5, 6, 0, 6, 7];

    private PaintVertex[] polygon = new PaintVertex[12];
    private PaintVertex[] cut = new PaintVertex[12];

    public void Add(Graphics.PixelPicture picture, ReadOnlySpan<PaintVertex> quad, in PixelArea clip)
    {
        var (low, high) = (quad[0].Position, quad[0].Position);
        for (var i = 1; i < quad.Length; i++)
        {
            low = Vector2.Min(low, quad[i].Position);
            high = Vector2.Max(high, quad[i].Position);
        }

        if (low.X >= clip.To.X || high.X <= clip.From.X || low.Y >= clip.To.Y || high.Y <= clip.From.Y || low.X >= high.X || low.Y >= high.Y || list.VertexCount > MostCorners)
        {
            return;
        }

        if (low.X >= clip.From.X && high.X <= clip.To.X && low.Y >= clip.From.Y && high.Y <= clip.To.Y)
        {
            list.Add(picture, quad, Fan.AsSpan(0, 6), PaintArea.None);
            return;
        }

        quad.CopyTo(polygon);
        var count = quad.Length;
        for (var side = 0; side < 4 && count > 2; side++)
        {
            count = Cut(count, side, clip);
        }

        if (count > 2)
        {
            list.Add(picture, polygon.AsSpan(0, count), Fan.AsSpan(0, (count - 2) * 3), PaintArea.None);
        }
    }

    /// <summary>
    /// Distance to one side of the clip, negative outside it.
    /// </summary>
    private static float Inside(Vector2 corner, int side, in PixelArea clip) => side switch
    {
        0 => corner.X - clip.From.X,
        1 => corner.Y - clip.From.Y,
        2 => clip.To.X - corner.X,
        _ => clip.To.Y - corner.Y,
    };

    private static PaintVertex Between(in PaintVertex a, in PaintVertex b, float share) => new()
    {
        Position = Vector2.Lerp(a.Position, b.Position, share),
        Texel = Vector2.Lerp(a.Texel, b.Texel, share),
        Colour = Mix(a.Colour, b.Colour, share),
    };

    private static uint Mix(uint a, uint b, float share)
    {
        if (a == b)
        {
            return a;
        }

        var mixed = 0u;
        for (var shift = 0; shift < 32; shift += 8)
        {
            var (from, to) = ((float)(a >> shift & 255), (float)(b >> shift & 255));
            // The cast drops the fraction, so 0.5 is added to round: halfway from 0 to 255 gives
            // 128.
            mixed |= (uint)(from + ((to - from) * share) + 0.5f) << shift;
        }

        return mixed;
    }

    private int Cut(int count, int side, in PixelArea clip)
    {
        var kept = 0;
        for (var i = 0; i < count; i++)
        {
            ref var from = ref polygon[i];
            ref var to = ref polygon[(i + 1) % count];
            var (a, b) = (Inside(from.Position, side, clip), Inside(to.Position, side, clip));
            if (a >= 0)
            {
                cut[kept++] = from;
            }

            if (a >= 0 != b >= 0)
            {
                // The signs differ, so the divisor is never zero; distances 3 and -1 give a share
                // of 0.75.
                cut[kept++] = Between(from, to, a / (a - b));
            }
        }

        (polygon, cut) = (cut, polygon);
        return kept;
    }
}
