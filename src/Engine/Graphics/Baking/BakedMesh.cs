using System.Numerics;

namespace Drossmere.Engine.Graphics.Baking;

/// <summary>Triangles that get corners where their light changes, so that shade falls softly over large faces.</summary>
internal sealed class BakedMesh(ModelVertex[] shaped, int[] triangles, Func<IReadOnlyList<SurfacePoint>, LightAtPoint[]> sample)
{
    private const int Passes = 4;

    /// <summary>Sides shorter than this are left whole.</summary>
    private const float ShortestSplit = 0.16f;

    /// <summary>Bevels are no wider than this.</summary>
    private const float WidestBevel = 0.025f;

    /// <summary>How far the light in the middle of a side may be from the mean of its ends.</summary>
    private const float Tolerance = 0.1f;

    /// <summary>In triangles as narrow as this it may be twice as far.</summary>
    private const float NarrowWidth = 0.05f;

    /// <summary>Twice the area of the largest faces that are looked at for whether something covers them. Through slits between boards one sees the wall behind.</summary>
    private const float LargestCovered = 0.01f;

    private readonly List<ModelVertex> vertices = [.. shaped];
    private readonly List<LightAtPoint> light = [];

    /// <summary>Sides that need no corner between their ends.</summary>
    private readonly HashSet<(int From, int To)> smooth = [];

    private List<int> indices = [.. triangles];

    public (ModelVertex[] Vertices, int[] Indices) Bake()
    {
        LightCorners();
        for (var pass = 0; pass < Passes && Refine(); pass++)
        {
        }

        LeaveOutCovered();
        TurnDiagonals();
        for (var i = 0; i < vertices.Count; i++)
        {
            vertices[i] = vertices[i] with { Openness = light[i].Openness, LampLight = light[i].Lamp, StreetLight = light[i].Street };
        }

        return ([.. vertices], [.. indices]);
    }

    private void LightCorners()
    {
        var (middles, counts) = (new Vector3[vertices.Count], new int[vertices.Count]);
        for (var i = 0; i < indices.Count; i += 3)
        {
            var middle = MiddleOf(i);
            for (var k = 0; k < 3; k++)
            {
                if (IsFlat(i, indices[i + k]))
                {
                    middles[indices[i + k]] += middle;
                    counts[indices[i + k]]++;
                }
            }
        }

        light.AddRange(sample([.. vertices.Select((vertex, i) =>
            new SurfacePoint(vertex.Position, vertex.Normal, counts[i] > 0 ? middles[i] / counts[i] : vertex.Position))]));
    }

    /// <summary>Puts a corner into every long side whose middle is lit otherwise than its ends tell.</summary>
    private bool Refine()
    {
        var sides = new Dictionary<(int From, int To), (int Point, float Tolerance)>();
        var points = new List<SurfacePoint>();
        for (var i = 0; i < indices.Count; i += 3)
        {
            for (var k = 0; k < 3; k++)
            {
                var side = Side(indices[i + k], indices[i + ((k + 1) % 3)]);
                var (from, to) = (vertices[side.From], vertices[side.To]);
                var length = Vector3.Distance(from.Position, to.Position);
                if (length > ShortestSplit && !IsFineEnough(from, to, vertices[indices[i + ((k + 2) % 3)]]) && !smooth.Contains(side)
                    && sides.TryAdd(side, (points.Count, Tolerance * (1 + (NarrowWidth * length / AcrossFace(i).Length())))))
                {
                    points.Add(new SurfacePoint((from.Position + to.Position) / 2, Vector3.Normalize(from.Normal + to.Normal), MiddleOf(i)));
                }
            }
        }

        var found = sample(points);
        var middles = new Dictionary<(int From, int To), int>();
        foreach (var (side, (point, tolerance)) in sides)
        {
            var expected = (light[side.From].Brightness + light[side.To].Brightness) / 2;
            if (MathF.Abs(found[point].Brightness - expected) <= tolerance)
            {
                smooth.Add(side);
            }
            else
            {
                middles[side] = vertices.Count;
                light.Add(found[point]);
                vertices.Add(vertices[side.From] with
                {
                    Position = points[point].Position,
                    Normal = points[point].Normal,
                    Colour = (vertices[side.From].Colour + vertices[side.To].Colour) / 2,
                });
            }
        }

        if (middles.Count > 0)
        {
            Split(middles);
        }

        return middles.Count > 0;
    }

    private void Split(Dictionary<(int From, int To), int> middles)
    {
        var split = new List<int>(indices.Count + (middles.Count * 6));
        var around = new List<int>(6);
        for (var i = 0; i < indices.Count; i += 3)
        {
            // The corners in turn, with the new ones between them: a polygon of three to six.
            around.Clear();
            for (var k = 0; k < 3; k++)
            {
                around.Add(indices[i + k]);
                if (middles.TryGetValue(Side(indices[i + k], indices[i + ((k + 1) % 3)]), out var middle))
                {
                    around.Add(middle);
                }
            }

            while (around.Count > 3)
            {
                var ear = ShortestCut(around);
                split.AddRange([around[(ear + around.Count - 1) % around.Count], around[ear], around[(ear + 1) % around.Count]]);
                around.RemoveAt(ear);
            }

            split.AddRange(around);
        }

        indices = split;
    }

    /// <summary>The corner that is cut off by the shortest line and leaves triangles with some width.</summary>
    private int ShortestCut(List<int> around)
    {
        var (best, shortest) = (0, float.MaxValue);
        for (var i = 0; i < around.Count; i++)
        {
            var before = vertices[around[(i + around.Count - 1) % around.Count]].Position;
            var after = vertices[around[(i + 1) % around.Count]].Position;
            var width = Vector3.Cross(vertices[around[i]].Position - before, after - before).LengthSquared();
            var length = Vector3.DistanceSquared(before, after);
            if (width > length * length * 1e-6f && length < shortest)
            {
                (best, shortest) = (i, length);
            }
        }

        return best;
    }

    /// <summary>Leaves out small faces that lie on something else: no light reaches them anywhere.</summary>
    private void LeaveOutCovered()
    {
        var dark = Enumerable.Range(0, indices.Count / 3).Select(static number => number * 3).Where(IsDark).ToArray();
        var middles = sample([.. dark.Select(triangle => new SurfacePoint(MiddleOf(triangle), Vector3.Normalize(AcrossFace(triangle)), MiddleOf(triangle)))]);
        var covered = dark.Where((_, i) => middles[i].Openness == 0).ToHashSet();
        indices = [.. indices.Where((_, i) => !covered.Contains(i / 3 * 3))];

        bool IsDark(int triangle) => AcrossFace(triangle).Length() < LargestCovered
            && light[indices[triangle]].Openness + light[indices[triangle + 1]].Openness + light[indices[triangle + 2]].Openness == 0;
    }

    /// <summary>
    /// Lets the diagonal of each square join the two corners that are most alike, or shade gets saw teeth.
    /// </summary>
    private void TurnDiagonals()
    {
        for (var i = 0; i + 5 < indices.Count; i += 3)
        {
            var lone = Enumerable.Range(0, 3).Where(k => !indices[(i + 3)..(i + 6)].Contains(indices[i + k])).ToArray();
            if (lone.Length != 1)
            {
                continue;
            }

            var (first, left, right) = (indices[i + lone[0]], indices[i + ((lone[0] + 1) % 3)], indices[i + ((lone[0] + 2) % 3)]);
            var second = indices[(i + 3)..(i + 6)].Find(index => index != left && index != right);
            if (IsSquare(first, left, second, right)
                && MathF.Abs(light[left].Brightness - light[right].Brightness) > MathF.Abs(light[first].Brightness - light[second].Brightness) + 1e-4f)
            {
                (indices[i], indices[i + 1], indices[i + 2]) = (first, left, second);
                (indices[i + 3], indices[i + 4], indices[i + 5]) = (first, second, right);
            }

            i += 3;
        }
    }

    private bool IsSquare(int a, int b, int c, int d) =>
        (vertices[a].Position + vertices[c].Position - vertices[b].Position - vertices[d].Position).LengthSquared() < 1e-7f
        && Vector3.Dot(vertices[a].Normal, vertices[c].Normal) > 0.999f
        && Vector3.Dot(vertices[b].Normal, vertices[d].Normal) > 0.999f;

    private Vector3 MiddleOf(int triangle) =>
        (vertices[indices[triangle]].Position + vertices[indices[triangle + 1]].Position + vertices[indices[triangle + 2]].Position) / 3;

    /// <summary>The way that a triangle faces, as long as twice its area.</summary>
    private Vector3 AcrossFace(int triangle)
    {
        var start = vertices[indices[triangle]].Position;
        return Vector3.Cross(vertices[indices[triangle + 1]].Position - start, vertices[indices[triangle + 2]].Position - start);
    }

    private bool IsFlat(int triangle, int corner) => Vector3.Dot(Vector3.Normalize(AcrossFace(triangle)), vertices[corner].Normal) > 0.995f;

    /// <summary>
    /// Whether nobody would see another corner between two: round things have enough of them, and a line across a bevel
    /// follows the faces on both sides.
    /// </summary>
    private static bool IsFineEnough(in ModelVertex from, in ModelVertex to, in ModelVertex third)
    {
        const float flat = 0.985f, sharp = 0.3f;
        var bend = Vector3.Dot(from.Normal, to.Normal);
        var side = to.Position - from.Position;
        return (bend < flat && Vector3.Dot(from.Normal, third.Normal) < flat && Vector3.Dot(to.Normal, third.Normal) < flat)
            || (bend < sharp && Vector3.Cross(side, third.Position - from.Position).LengthSquared() < WidestBevel * WidestBevel * side.LengthSquared());
    }

    private static (int From, int To) Side(int a, int b) => a < b ? (a, b) : (b, a);
}
