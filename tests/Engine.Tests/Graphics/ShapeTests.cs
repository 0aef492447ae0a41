/*
 * Turns shapes into models and checks them as closed solids. One test goes through the triangles
 * of each entry in Solids and gathers the extent, the enclosed volume and the edges in a single
 * pass. The other checks which surface the parts of a tinted shape end up with.
 */
using System.Numerics;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Graphics.Modelling;
using static Drossmere.Engine.Graphics.Modelling.Shapes;

namespace Drossmere.Engine.Tests.Graphics;

public sealed class ShapeTests
{
    private static readonly Colour Red = 0xFF0000;

    /// <summary>Shape, width, height, depth, and the volume it should roughly enclose.</summary>
    public static TheoryData<string, Shape, Vector3, float> Solids => new()
    {
        { "box", Box(2, 1, 3, Red), new(2, 1, 3), 6 },
        { "mirrored box", Box(2, 1, 3, Red).Scale(-1, 1, 1), new(2, 1, 3), 6 },
        { "cushion", Cushion(2, 1, 3, Red, 0.3f), new(2, 1, 3), 5.4f },
        { "drum", Cylinder(1, 2, Red), new(2, 2, 2), 6.2f },
        { "cone", Cylinder(1, 3, Red, 0.01f), new(2, 3, 2), 3.1f },
        { "egg", Ball(1, 2, 1, Red), new(2, 4, 2), 8 },
        { "plate", Plate(2, 1, 2, 0.3f, Red), new(2, 1, 2), 3.9f },
        { "lying rod", Rod(new(0, 0, 0), new(4, 0, 0), 0.5f, Red), new(4, 1, 1), 3 },
        { "bent pipe", Tube(0.5f, Red, new(0, 0, 0), new(4, 0, 0), new(4, 4, 0)), new(4.5f, 4.5f, 1), 6 },
        { "pipe that comes back", Tube(0.5f, Red, new(0, 0, 0), new(0, 4, 0), new(4, 4, 0), new(4, 0, 0)), new(5, 4.5f, 1), 9 },
        { "hollow board", Board(1, Red, (0, 0), (3, 0), (3, 3), (2, 3), (2, 1), (1, 1), (1, 3), (0, 3)), new(3, 3, 1), 7 },
        { "clockwise board", Board(1, Red, (0, 0), (0, 2), (2, 2), (2, 0)), new(2, 2, 1), 4 },
        { "star", Board(1, Red, Outline.Star(5, 1, 0.5f)), new(1.9f, 1.8f, 1), 1.47f },
    };

    [Theory]
    [MemberData(nameof(Solids))]
    public void ASolidHasItsSizeAndNoHolesAndShowsItsOutside(string name, Shape shape, Vector3 size, float volume)
    {
        var model = shape.ToModel(name);
        // The bounds start the wrong way round, so the first corner sets both of them.
        var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        // Counts each edge by its direction. Two triangles that meet and face the same way run
        // along their common edge in opposite directions.
        var edges = new Dictionary<(Vector3 From, Vector3 To), int>();
        var enclosed = 0f;
        var vertices = model.Vertices.ToArray();
        foreach (var triangle in model.Indices.Chunk(3))
        {
            // Vertices at the same place may differ in their last digits. Rounding makes them
            // equal, so that their edges can be matched.
            var corners = triangle.Select(index => Rounded(vertices[index].Position)).ToArray();
            // The signed volume between the triangle and the origin: (1,0,0), (0,1,0), (0,0,1)
            // gives 1/6. The sum is positive if the triangles face outwards and negative if the
            // solid is inside out.
            enclosed += Vector3.Dot(corners[0], Vector3.Cross(corners[1], corners[2])) / 6;
            for (var k = 0; k < 3; k++)
            {
                (low, high) = (Vector3.Min(low, corners[k]), Vector3.Max(high, corners[k]));
                var edge = (corners[k], corners[(k + 1) % 3]);
                edges[edge] = edges.GetValueOrDefault(edge) + 1;
            }
        }

        // A hole or a flipped triangle leaves an edge without its counterpart.
        Assert.All(edges, edge => Assert.Equal(edge.Value, edges.GetValueOrDefault((edge.Key.To, edge.Key.From))));
        // Round shapes made of flat triangles enclose less than the ideal, so more room is left
        // below: a volume of 6 allows 5.1 to 6.3.
        Assert.InRange(enclosed, volume * 0.85f, volume * 1.05f);
        Assert.True(Vector3.Distance(size, high - low) < 0.12f, $"{name} measures {high - low}");
    }

    [Fact]
    public void PartsKeepTheirOwnSurfaceInsideATintedWhole()
    {
        Shape face = [Box(1, 1, 1, Red), Ball(0.1f, Red).AsLamp()];
        // Only the box takes the tint, as the ball was already made a lamp.
        var surfaces = face.InFirstTint().ToModel("face").Vertices.Select(vertex => vertex.Surface).Distinct();
        Assert.Equal([Surface.FirstTint, Surface.Lamp], surfaces);
    }

    /// <summary>
    /// Adding 0 turns a negative zero into a plain one, so that a point has one form as a key.
    /// </summary>
    private static Vector3 Rounded(Vector3 point) => new(MathF.Round(point.X, 4) + 0f, MathF.Round(point.Y, 4) + 0f, MathF.Round(point.Z, 4) + 0f);
}
