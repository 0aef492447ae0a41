/*
 * Computes the corners of flat figures and prepares such corners for a solid board. Rims gives the
 * outline from which Loft raises the side walls, and Triangles fills the face. Rims puts the
 * corners in order against the clock by itself; Triangles relies on its caller for that. Nothing
 * is kept between calls.
 */
using System.Numerics;

namespace Drossmere.Engine.Graphics.Modelling;

/// <summary>A shape drawn on paper, to be cut out of a board.</summary>
public static class Outline
{
    /// <summary>A regular polygon that stands on a side.</summary>
    public static Vector2[] Polygon(int corners, float radius) =>
        [.. Enumerable.Range(0, corners).Select(i => Loft.Direction(((i + 0.5f) * 360 / corners) - 90) * radius)];

    /// <summary>A star with one point up.</summary>
    public static Vector2[] Star(int points, float radius, float inner) =>
        [.. Enumerable.Range(0, points * 2).Select(i => Loft.Direction((i * 180f / points) + 90) * (i % 2 == 0 ? radius : inner))];

    /// <summary>
    /// Four corners a tooth, as shares of its angle and of the radius. With 8 teeth of 45 degrees,
    /// the first tip runs from 7.2 to 20.7 degrees, and the valley lies at 0.78 of the radius.
    /// </summary>
    public static Vector2[] Gear(int teeth, float radius) =>
        [.. from tooth in Enumerable.Range(0, teeth)
            from corner in new[] { (0f, 0.78f), (0.16f, 1f), (0.46f, 1f), (0.62f, 0.78f) }
            select Loft.Direction((tooth + corner.Item1) * 360 / teeth) * radius * corner.Item2];

    /// <summary>
    /// The curve is 32 units wide before scaling, so size is the full width. Its corners run
    /// clockwise from the notch.
    /// </summary>
    public static Vector2[] Heart(float size) =>
        [.. Enumerable.Range(0, 20).Select(i => i * MathF.Tau / 20).Select(a => new Vector2(
            16 * MathF.Pow(MathF.Sin(a), 3),
            (13 * MathF.Cos(a)) - (5 * MathF.Cos(2 * a)) - (2 * MathF.Cos(3 * a)) - MathF.Cos(4 * a)) * size / 32)];

    /// <summary>A thin moon whose back is to the left, about its middle.</summary>
    public static Vector2[] Crescent(float radius) =>
    [
        .. Enumerable.Range(0, 17).Select(i => (50 + (i * 16.25f)) * MathF.PI / 180).Select(angle => new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * radius),
        .. Enumerable.Range(1, 13).Select(i => (292 - (i * 16.2f)) * MathF.PI / 180).Select(angle => new Vector2((MathF.Cos(angle) * 0.8f) + 0.36f, MathF.Sin(angle) * 0.8f) * radius),
    ];

    /// <summary>The corners with the directions that push each side outwards, against the clock.</summary>
    internal static Rim[] Rims(ReadOnlySpan<Vector2> corners)
    {
        // A copy, so that turning the order round does not touch the caller's corners.
        var points = corners.ToArray();
        if (Area(points) < 0)
        {
            Array.Reverse(points);
        }

        var rims = new List<Rim>();
        for (var i = 0; i < points.Length; i++)
        {
            var before = Normal(points[(i + points.Length - 1) % points.Length], points[i]);
            var after = Normal(points[i], points[(i + 1) % points.Length]);
            var mitre = before + after;
            // Scaled so that one unit of inset moves both sides by one: normals (1, 0) and (0, 1)
            // give (1, 1). At a very sharp point this would grow beyond about six units, so the
            // first side's normal is used instead.
            var outwards = mitre.LengthSquared() < 0.1f ? before : mitre * 2 / mitre.LengthSquared();
            // Each corner comes twice, once with the normal of either side, which keeps the edge
            // between them hard.
            rims.Add(new Rim(points[i], outwards, before));
            rims.Add(new Rim(points[i], outwards, after));
        }

        return [.. rims];
    }

    /// <summary>Cuts a polygon, its corners against the clock, into triangles.</summary>
    internal static List<(int A, int B, int C)> Triangles(IReadOnlyList<Vector2> points)
    {
        var triangles = new List<(int A, int B, int C)>();
        var left = Enumerable.Range(0, points.Count).ToList();
        while (left.Count > 3)
        {
            // The default is -1 because 0 is a valid ear.
            var ear = Enumerable.Range(0, left.Count).FirstOrDefault(i => IsEar(points, left, i), -1);
            if (ear < 0)
            {
                break;
            }

            triangles.Add(Around(left, ear));
            left.RemoveAt(ear);
        }

        // Normally one triangle is left; if no ear was found, the rest becomes a fan. A square
        // gives (3, 0, 1), then (1, 2, 3).
        for (var i = 1; i < left.Count - 1; i++)
        {
            triangles.Add((left[0], left[i], left[i + 1]));
        }

        return triangles;
    }

    private static (int A, int B, int C) Around(List<int> left, int i) =>
        (left[(i + left.Count - 1) % left.Count], left[i], left[(i + 1) % left.Count]);

    private static bool IsEar(IReadOnlyList<Vector2> points, List<int> left, int i)
    {
        var (a, b, c) = Around(left, i);
        // An ear turns left and holds no other remaining corner, not even on its edge; cutting it
        // off then leaves the rest of the outline whole.
        return Turn(points[a], points[b], points[c]) > 1e-9f && !left.Exists(other => other != a && other != b && other != c
            && Turn(points[a], points[b], points[other]) >= 0
            && Turn(points[b], points[c], points[other]) >= 0
            && Turn(points[c], points[a], points[other]) >= 0);
    }

    /// <summary>
    /// Twice the triangle's signed area: above 0 when the way from a over b to c turns left.
    /// </summary>
    private static float Turn(Vector2 a, Vector2 b, Vector2 c) => ((b.X - a.X) * (c.Y - a.Y)) - ((b.Y - a.Y) * (c.X - a.X));

    /// <summary>
    /// Twice the signed area, positive against the clock; only its sign matters to Rims.
    /// </summary>
    private static float Area(Vector2[] points)
    {
        var area = 0f;
        for (var i = 0; i < points.Length; i++)
        {
            var (here, next) = (points[i], points[(i + 1) % points.Length]);
            area += (here.X * next.Y) - (next.X * here.Y);
        }

        return area;
    }

    /// <summary>
    /// Points to the right of the way, which is outside when corners run against the clock. The two
    /// points must differ, or there is no direction.
    /// </summary>
    private static Vector2 Normal(Vector2 from, Vector2 to)
    {
        var way = Vector2.Normalize(to - from);
        return new Vector2(way.Y, -way.X);
    }
}
