using System.Numerics;
using System.Runtime.Intrinsics;

namespace Drossmere.Engine.Graphics.Baking;

/// <summary>Takes corners out of a model wherever the picture stays the same without them.</summary>
internal sealed class Thinning
{
    private const int Passes = 24;

    /// <summary>Corners where more triangles meet stay.</summary>
    private const int MostSides = 16;

    /// <summary>The longest side that may come about: haze and grazing light are worked out at corners only.</summary>
    private const float LongestSide = 1.2f;

    /// <summary>How far faces, normals, colours and light may be from what they were; a third of a pixel for a near camera.</summary>
    private const float PlaceTolerance = 0.002f;
    private const float NormalTolerance = 0.12f;
    private const float ColourTolerance = 0.02f;
    private const float LightTolerance = 0.04f;

    private readonly float coarseness;
    private readonly Vector3[] places;

    /// <summary>All that is seen of each corner; a difference of 1 is too much.</summary>
    private readonly Vector512<float>[] looks;

    /// <summary>Corners around which something has changed since they were last tried.</summary>
    private readonly bool[] isWaiting;
    private int[] indices;

    private Thinning(ModelVertex[] vertices, int[] indices, float coarseness)
    {
        (this.indices, this.coarseness) = (indices, coarseness);
        places = [.. vertices.Select(static vertex => vertex.Position)];
        looks = [.. vertices.Select(vertex => LookOf(vertex) / coarseness)];
        isWaiting = new bool[vertices.Length];
        Array.Fill(isWaiting, true);
    }

    /// <param name="coarseness">How many times more may change than in what the camera comes near.</param>
    public static (ModelVertex[] Vertices, int[] Indices) Thin(ModelVertex[] vertices, int[] indices, float coarseness = 1)
    {
        var thinning = new Thinning(vertices, indices, coarseness);
        for (var pass = 0; pass < Passes && thinning.TakeOut(); pass++)
        {
        }

        return SeenFaces.Packed(vertices, thinning.indices);
    }

    private static Vector512<float> LookOf(ModelVertex vertex)
    {
        var (place, normal, colour) = (vertex.Position / PlaceTolerance, vertex.Normal / NormalTolerance, vertex.Colour / ColourTolerance);
        var light = new Vector3(vertex.Openness, vertex.LampLight, vertex.StreetLight) / LightTolerance;
        return Vector512.Create(
            place.X, place.Y, place.Z, normal.X, normal.Y, normal.Z, colour.X, colour.Y, colour.Z, light.X, light.Y, light.Z,
            vertex.Glow / ColourTolerance, (int)vertex.Surface * 1000, 0, 0);
    }

    /// <summary>Tries each corner once, but none beside one that has just gone; false when all stay.</summary>
    private bool TakeOut()
    {
        var (starts, uses) = Uses();
        var isTaken = new bool[places.Length];
        var hasChanged = false;
        Span<Side> ring = stackalloc Side[MostSides];
        for (var corner = 0; corner < places.Length; corner++)
        {
            var own = uses.AsSpan(starts[corner]..starts[corner + 1]);
            if (!isWaiting[corner] || own.Length is 0 or > MostSides)
            {
                continue;
            }

            var around = ring[..own.Length];
            var isFree = true;
            for (var i = 0; i < own.Length; i++)
            {
                var (triangle, turn) = (own[i] / 3 * 3, own[i] % 3);
                around[i] = new Side(indices[triangle + ((turn + 1) % 3)], indices[triangle + ((turn + 2) % 3)]);
                isFree &= !isTaken[around[i].From] && !isTaken[around[i].To];
            }

            if (!isFree)
            {
                continue;
            }

            isWaiting[corner] = false;
            if (FindGoal(corner, around) is not { } goal)
            {
                continue;
            }

            hasChanged = true;
            foreach (var use in own)
            {
                indices[use] = goal;
            }

            foreach (var (from, to) in around)
            {
                isTaken[from] = isTaken[to] = isWaiting[from] = isWaiting[to] = true;
            }
        }

        DropCollapsed();
        return hasChanged;
    }

    /// <summary>Of a triangle two of whose corners became one, nothing is left.</summary>
    private void DropCollapsed()
    {
        var left = 0;
        for (var i = 0; i < indices.Length; i += 3)
        {
            var (a, b, c) = (indices[i], indices[i + 1], indices[i + 2]);
            if (a != b && b != c && c != a)
            {
                (indices[left], indices[left + 1], indices[left + 2]) = (a, b, c);
                left += 3;
            }
        }

        indices = indices[..left];
    }

    /// <summary>Where each corner is used in the indices: the uses of the first one, then those of the second and so on.</summary>
    private (int[] Starts, int[] Uses) Uses()
    {
        var (starts, uses) = (new int[places.Length + 1], new int[indices.Length]);
        foreach (var corner in indices)
        {
            starts[corner]++;
        }

        for (var corner = 1; corner < starts.Length; corner++)
        {
            starts[corner] += starts[corner - 1];
        }

        for (var i = 0; i < indices.Length; i++)
        {
            uses[--starts[indices[i]]] = i;
        }

        return (starts, uses);
    }

    /// <summary>The neighbour into which a corner can move with the least change, if there is any.</summary>
    private int? FindGoal(int corner, ReadOnlySpan<Side> around)
    {
        // On a rim the sides around it have a beginning and an end, and it may only move along the rim.
        var (begin, end) = (-1, -1);
        foreach (var side in around)
        {
            var (before, after) = (0, 0);
            foreach (var other in around)
            {
                before += other.To == side.From ? 1 : 0;
                after += other.From == side.To ? 1 : 0;
            }

            if (before > 1 || after > 1 || (before == 0 && begin >= 0) || (after == 0 && end >= 0))
            {
                return null;
            }

            (begin, end) = (before == 0 ? side.From : begin, after == 0 ? side.To : end);
        }

        if (begin >= 0 && !IsBetween(places[corner], places[begin], places[end]))
        {
            return null;
        }

        int? best = null;
        var least = 1f;
        foreach (var side in around)
        {
            if (begin < 0 || side.From == begin)
            {
                Try(side.From, around);
            }

            if (side.To == end)
            {
                Try(side.To, around);
            }
        }

        return best;

        void Try(int goal, ReadOnlySpan<Side> around)
        {
            var change = Change(corner, goal, around, least);
            if (change < least)
            {
                (best, least) = (goal, change);
            }
        }
    }

    private bool IsBetween(Vector3 place, Vector3 begin, Vector3 end)
    {
        var side = end - begin;
        return Vector3.Cross(place - begin, side).Length() < PlaceTolerance * coarseness * side.Length();
    }

    /// <summary>How much the picture changes when a corner moves into another one; 1 if that is as much as <paramref name="most"/>.</summary>
    private float Change(int corner, int goal, ReadOnlySpan<Side> around, float most)
    {
        Span<Facet> facets = stackalloc Facet[MostSides];
        var count = 0;
        foreach (var (from, to) in around)
        {
            if (from != goal && to != goal)
            {
                if (!IsSound(corner, goal, from, to))
                {
                    return 1;
                }

                facets[count++] = new Facet(places[goal], places[from], places[to], from, to);
            }
        }

        var change = ChangeAt(places[corner], looks[corner], goal, facets[..count]);
        foreach (var (from, _) in around)
        {
            if (change >= most)
            {
                return 1;
            }

            // Halfway to the neighbours the new faces may be farther off.
            change = MathF.Max(change, ChangeAt((places[corner] + places[from]) / 2, (looks[corner] + looks[from]) * 0.5f, goal, facets[..count]));
        }

        return change;
    }

    /// <summary>Whether a triangle still faces where it did when its first corner moves, and does not get too large.</summary>
    private bool IsSound(int corner, int goal, int from, int to)
    {
        var (first, second) = (places[from] - places[goal], places[to] - places[goal]);
        var (face, old) = (Vector3.Cross(first, second), Vector3.Cross(places[from] - places[corner], places[to] - places[corner]));
        var area = face.Length();
        return area > 1e-7f && Vector3.Dot(face, old) > 0.9f * area * old.Length()
            && MathF.Max(first.Length(), second.Length()) < LongestSide * coarseness;
    }

    /// <summary>How much otherwise a place looks on the new facets, which all meet in the goal.</summary>
    private float ChangeAt(Vector3 place, Vector512<float> look, int goal, ReadOnlySpan<Facet> facets)
    {
        var (nearest, share, deepest) = (default(Facet), Vector2.Zero, float.MinValue);
        foreach (ref readonly var facet in facets)
        {
            var found = facet.ShareOf(place - places[goal]);
            var depth = MathF.Min(MathF.Min(found.X, found.Y), 1 - found.X - found.Y);
            if (depth > deepest)
            {
                (nearest, share, deepest) = (facet, Vector2.Clamp(found, Vector2.Zero, Vector2.One), depth);
            }
        }

        var now = (looks[goal] * (1 - share.X - share.Y)) + (looks[nearest.From] * share.X) + (looks[nearest.To] * share.Y);
        var change = Vector512.Abs(now - look);
        var half = Vector256.Max(change.GetLower(), change.GetUpper());
        var quarter = Vector128.Max(half.GetLower(), half.GetUpper());
        return MathF.Max(MathF.Max(quarter[0], quarter[1]), MathF.Max(quarter[2], quarter[3]));
    }

    /// <summary>What lies opposite a corner in one of its triangles.</summary>
    private readonly record struct Side(int From, int To);

    /// <summary>A triangle that has its first corner in the goal.</summary>
    private readonly struct Facet
    {
        private readonly Vector3 first;
        private readonly Vector3 second;

        public Facet(Vector3 goal, Vector3 from, Vector3 to, int fromNumber, int toNumber)
        {
            (From, To) = (fromNumber, toNumber);
            var face = Vector3.Cross(from - goal, to - goal);
            first = Vector3.Cross(to - goal, face) / face.LengthSquared();
            second = Vector3.Cross(face, from - goal) / face.LengthSquared();
        }

        public int From { get; }

        public int To { get; }

        /// <summary>How far a way from the goal leads towards each of the other corners.</summary>
        public Vector2 ShareOf(Vector3 way) => new(Vector3.Dot(way, first), Vector3.Dot(way, second));
    }
}
