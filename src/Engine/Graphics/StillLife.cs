using System.Numerics;
using System.Runtime.InteropServices;

namespace Drossmere.Engine.Graphics;

/// <summary>
/// A small picture of a few models, painted by the processor on any thread and without a window: portraits, things in
/// a list. Light comes from the upper left; there is no ground and no shadow.
/// </summary>
public sealed class StillLife
{
    /// <summary>Each pixel is the mean of so many by so many.</summary>
    private const int Fineness = 3;

    private static readonly Daylight Light = Daylight.Day;
    private static readonly Vector3 Sun = Vector3.Normalize(new Vector3(-0.5f, 0.75f, 0.75f));

    private readonly List<(Model Model, Matrix4x4 Place, Tint Tint)> things = [];

    /// <summary>How far the things are turned to the viewer's left and seen from above, in degrees.</summary>
    public Vector2 Turn { get; init; } = new(24, 8);

    public void Add(Model model, in Matrix4x4 place, in Tint tint)
    {
        if (model.Blend == Blend.Solid)
        {
            things.Add((model, place, tint));
        }
    }

    /// <summary>The box that everything added so far fills, as the viewer sees it: left, lower, right and upper end.</summary>
    public Vector4 Measure()
    {
        var (low, high) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        var view = View();
        foreach (var (model, place, _) in things)
        {
            var toView = place * view;
            foreach (var vertex in model.Vertices)
            {
                var seen = Vector3.Transform(vertex.Position, toView);
                (low, high) = (Vector2.Min(low, new(seen.X, seen.Y)), Vector2.Max(high, new(seen.X, seen.Y)));
            }
        }

        return new Vector4(low, high.X, high.Y);
    }

    /// <summary>Paints everything added so far, with a margin as a share of its size.</summary>
    public PixelPicture Paint(int size, float margin = 0.06f)
    {
        var box = Measure();
        return Paint(size, new Vector2(box.X + box.Z, box.Y + box.W) / 2, MathF.Max(box.Z - box.X, box.W - box.Y) * (1 + margin));
    }

    /// <summary>Paints what lies in a square about a point of the view.</summary>
    /// <param name="roundBottom">Radius, as a share of the picture, of the two lower corners: a bust ends softly.</param>
    public PixelPicture Paint(int size, Vector2 centre, float side, float roundBottom = 0)
    {
        using var canvas = new Canvas(size * Fineness);
        var view = View();
        var scale = canvas.Size / side;
        foreach (var (model, place, tint) in things)
        {
            Draw(canvas, model, place * view, tint, centre, scale);
        }

        return canvas.Shrink(size, roundBottom * size);
    }

    private static void Draw(Canvas canvas, Model model, in Matrix4x4 toView, in Tint tint, Vector2 centre, float scale)
    {
        var corners = new List<Corner>();
        foreach (var vertex in model.Vertices)
        {
            var place = Vector3.Transform(vertex.Position, toView);
            var normal = Vector3.Normalize(Vector3.TransformNormal(vertex.Normal, toView));
            corners.Add(new Corner(
                new Vector3(((place.X - centre.X) * scale) + (canvas.Size / 2f), (canvas.Size / 2f) - ((place.Y - centre.Y) * scale), place.Z),
                Shine(vertex, normal, tint)));
        }

        foreach (var triangle in model.Indices.Chunk(3))
        {
            canvas.Fill(corners[triangle[0]], corners[triangle[1]], corners[triangle[2]]);
        }
    }

    private static Vector3 Shine(in ModelVertex vertex, Vector3 normal, in Tint tint)
    {
        var colour = vertex.Surface switch
        {
            Surface.FirstTint => vertex.Colour * tint.First.ToVector3(),
            Surface.SecondTint => vertex.Colour * tint.Second.ToVector3(),
            _ => vertex.Colour,
        };
        colour *= colour;
        var open = vertex.Openness > 0 ? vertex.Openness : 1;
        var light = Vector3.Lerp(Light.Below, Light.Above, (normal.Y * 0.5f) + 0.5f) + (Light.Fill * MathF.Max(0, normal.Z));
        light = (light * float.Lerp(0.6f, 1, open)) + (Light.Sun * MathF.Max(0, Vector3.Dot(normal, Sun)));
        var shining = (colour * light) + (colour * vertex.Glow);
        return Vector3.SquareRoot(Vector3.Min(shining, Vector3.One));
    }

    private Matrix4x4 View() =>
        Matrix4x4.CreateFromQuaternion(Turning.FromDegrees(0, -Turn.X, 0)) * Matrix4x4.CreateFromQuaternion(Turning.FromDegrees(Turn.Y, 0, 0));

    private readonly record struct Corner(Vector3 Place, Vector3 Colour);

    private record struct Dot(Vector3 Colour, float Nearness);

    /// <summary>The fine picture. Its memory is the system's: the runtime would stop the game again and again to collect it.</summary>
    private sealed unsafe class Canvas : IDisposable
    {
        /// <summary>A share below this is outside; a little less than 0, so that no gap opens between neighbours.</summary>
        private const float Outside = -1e-5f;

        private readonly Dot* dots;

        public Canvas(int size)
        {
            Size = size;
            dots = (Dot*)NativeMemory.Alloc((nuint)(size * size), (nuint)sizeof(Dot));
            Dots.Fill(new Dot(default, float.MinValue));
        }

        public int Size { get; }

        private Span<Dot> Dots => new(dots, Size * Size);

        public void Dispose() => NativeMemory.Free(dots);

        public void Fill(in Corner a, in Corner b, in Corner c)
        {
            var area = Cross(a.Place, b.Place, c.Place);
            if (MathF.Abs(area) < 1e-6f)
            {
                return;
            }

            var left = Math.Max(0, (int)MathF.Min(a.Place.X, MathF.Min(b.Place.X, c.Place.X)));
            var right = Math.Min(Size - 1, (int)MathF.Max(a.Place.X, MathF.Max(b.Place.X, c.Place.X)));
            var top = Math.Max(0, (int)MathF.Min(a.Place.Y, MathF.Min(b.Place.Y, c.Place.Y)));
            var bottom = Math.Min(Size - 1, (int)MathF.Max(a.Place.Y, MathF.Max(b.Place.Y, c.Place.Y)));

            // The corners' shares change by the same amount from dot to dot.
            var (stepA, stepB) = ((b.Place.Y - c.Place.Y) / area, (c.Place.Y - a.Place.Y) / area);
            for (var y = top; y <= bottom; y++)
            {
                var row = Dots.Slice(y * Size, Size);
                var point = new Vector3(left + 0.5f, y + 0.5f, 0);
                var (shareA, shareB) = (Cross(point, b.Place, c.Place) / area, Cross(a.Place, point, c.Place) / area);
                for (var x = left; x <= right; x++, shareA += stepA, shareB += stepB)
                {
                    var shareC = 1 - shareA - shareB;
                    if (shareA < Outside || shareB < Outside || shareC < Outside)
                    {
                        continue;
                    }

                    var nearness = (a.Place.Z * shareA) + (b.Place.Z * shareB) + (c.Place.Z * shareC);
                    if (nearness > row[x].Nearness)
                    {
                        row[x] = new Dot((a.Colour * shareA) + (b.Colour * shareB) + (c.Colour * shareC), nearness);
                    }
                }
            }
        }

        public PixelPicture Shrink(int target, float radius)
        {
            var picture = new PixelPicture(target, target);
            var all = Dots;
            for (var y = 0; y < target; y++)
            {
                for (var x = 0; x < target; x++)
                {
                    var sum = Vector4.Zero;
                    for (var part = 0; part < Fineness * Fineness; part++)
                    {
                        var dot = all[(((y * Fineness) + (part / Fineness)) * Size) + (x * Fineness) + (part % Fineness)];
                        sum += dot.Nearness > float.MinValue ? new Vector4(dot.Colour, 1) : Vector4.Zero;
                    }

                    sum *= Inside(x + 0.5f, y + 0.5f, target, radius) * 255f / (Fineness * Fineness);
                    var start = ((y * target) + x) * 4;
                    (picture.Pixels[start], picture.Pixels[start + 1], picture.Pixels[start + 2], picture.Pixels[start + 3]) = ((byte)sum.X, (byte)sum.Y, (byte)sum.Z, (byte)sum.W);
                }
            }

            return picture;
        }

        /// <summary>How much of a pixel lies within the round lower corners, with a margin for an outline.</summary>
        private static float Inside(float x, float y, int size, float radius)
        {
            if (radius == 0)
            {
                return 1;
            }

            var margin = size * 0.04f;
            var fromSide = MathF.Min(x, size - x) - margin;
            var fromBottom = size - y - margin;
            var (across, down) = (MathF.Max(0, radius - fromSide), MathF.Max(0, radius - fromBottom));
            return across > 0 && down > 0
                ? Math.Clamp(radius - MathF.Sqrt((across * across) + (down * down)) + 0.5f, 0, 1)
                : Math.Clamp(MathF.Min(fromSide, fromBottom) + 0.5f, 0, 1);
        }

        private static float Cross(Vector3 a, Vector3 b, Vector3 c) => ((b.X - a.X) * (c.Y - a.Y)) - ((c.X - a.X) * (b.Y - a.Y));
    }
}
