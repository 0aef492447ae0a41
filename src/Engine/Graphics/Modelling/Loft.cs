using System.Numerics;

namespace Drossmere.Engine.Graphics.Modelling;

/// <summary>A point of an outline seen from above.</summary>
/// <param name="Outwards">The way to push the point to make the outline one unit larger.</param>
internal readonly record struct Rim(Vector2 Point, Vector2 Outwards, Vector2 Normal);

/// <summary>A step on the way up a side wall.</summary>
/// <param name="Inset">How far it lies inside the outline.</param>
/// <param name="Slope">The side's normal: outwards and upwards.</param>
internal readonly record struct Step(float Inset, float Height, Vector2 Slope);

/// <summary>Walls along an outline with a profile: the common ground of cylinders, plates, balls and cut-out boards.</summary>
internal static class Loft
{
    private static readonly Vector2 Down = new(0, -1);
    private static readonly Vector2 Up = new(0, 1);

    public static Mesh Make(IReadOnlyList<Rim> outline, IReadOnlyList<Step> profile, Colour colour)
    {
        var mesh = new Mesh();
        foreach (var rim in outline)
        {
            foreach (var step in profile)
            {
                var place = rim.Point - (rim.Outwards * step.Inset);
                var normal = new Vector3(rim.Normal.X * step.Slope.X, step.Slope.Y, rim.Normal.Y * step.Slope.X);
                mesh.Add(new Vector3(place.X, step.Height, place.Y), Vector3.Normalize(normal), colour.ToVector3());
            }
        }

        var steps = profile.Count;
        for (var i = 0; i < outline.Count; i++)
        {
            var (here, next) = (i * steps, (i + 1) % outline.Count * steps);
            for (var k = 0; k < steps - 1; k++)
            {
                mesh.Square(here + k, next + k, next + k + 1, here + k + 1);
            }
        }

        return mesh;
    }

    /// <summary>Closes foot and top with fans round the middle.</summary>
    public static Mesh Closed(this Mesh mesh, int rims, int steps)
    {
        foreach (var (step, normal) in new[] { (0, -Vector3.UnitY), (steps - 1, Vector3.UnitY) })
        {
            var ring = Enumerable.Range(0, rims).Select(i => (i * steps) + step).ToArray();
            var middle = ring.Aggregate(Vector3.Zero, (sum, index) => sum + mesh.Vertices[index].Position) / rims;
            var centre = mesh.Add(middle, normal, mesh.Vertices[0].Colour);
            for (var i = 0; i < rims; i++)
            {
                mesh.Triangle(centre, ring[i], ring[(i + 1) % rims]);
            }
        }

        return mesh;
    }

    /// <summary>The profile of a board or a drum: a flat foot and top and a bevelled rim at each.</summary>
    public static Step[] Bevelled(float height, float bevel) =>
    [
        new(bevel, 0, Down),
        new(0, bevel, Vector2.UnitX),
        new(0, height - bevel, Vector2.UnitX),
        new(bevel, height, Up),
    ];

    /// <summary>A circle of radius 1.</summary>
    public static Rim[] Circle(int sides) =>
        [.. Enumerable.Range(0, sides).Select(i => Direction(i * 360f / sides)).Select(way => new Rim(way, way, way))];

    /// <summary>A rectangle whose corners are quarter circles.</summary>
    public static Rim[] RoundedRectangle(float width, float depth, float corner, int sidesOfCorner) =>
        [.. from quarter in Enumerable.Range(0, 4)
            from i in Enumerable.Range(0, sidesOfCorner + 1)
            let way = Direction((quarter + ((float)i / sidesOfCorner)) * 90)
            let middle = new Vector2(
                (quarter is 0 or 3 ? 1 : -1) * ((width / 2) - corner),
                (quarter < 2 ? 1 : -1) * ((depth / 2) - corner))
            select new Rim(middle + (way * corner), way, way)];

    public static Vector2 Direction(float degrees) => new(MathF.Cos(float.DegreesToRadians(degrees)), MathF.Sin(float.DegreesToRadians(degrees)));
}
