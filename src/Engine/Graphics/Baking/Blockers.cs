/*
 * Builds a tree of boxes over triangles once, then counts how many rays of a bundle, all leaving
 * one start point, hit a triangle within their reach. The constructor gathers corners and edges,
 * and Divide splits them recursively at the places that Cut picks. Triangles are then stored in
 * the order that the splitting left, so each leaf is a run of neighbours in one array. Hits walks
 * this tree from node 0 and tests triangles only in leaves whose box some ray still reaches.
 * Nothing changes after construction.
 */
using System.Numerics;
using System.Runtime.Intrinsics;

namespace Drossmere.Engine.Graphics.Baking;

/// <summary>Triangles that stand in the light, in a tree that is asked one thing only: which of these short rays hit anything?</summary>
internal sealed class Blockers
{
    private const int MostInLeaf = 4;

    /// <summary>In how many places a box may be cut in two.</summary>
    private const int Slices = 12;

    /// <summary>
    /// Both arrays stay empty when there are no triangles, and Hits must check for that before it
    /// reads the root.
    /// </summary>
    private readonly Triangle[] triangles = [];
    private readonly Node[] nodes = [];

    public Blockers(IEnumerable<(IReadOnlyList<ModelVertex> Vertices, IReadOnlyList<int> Indices)> things)
    {
        var (found, boxes) = (new List<Triangle>(), new List<Box>());
        foreach (var (vertices, indices) in things)
        {
            for (var i = 0; i < indices.Count; i += 3)
            {
                var (a, b, c) = (vertices[indices[i]].Position, vertices[indices[i + 1]].Position, vertices[indices[i + 2]].Position);
                // One corner and the two edges that leave it are the form the hit test needs, so
                // no edge is worked out again per ray.
                found.Add(new Triangle(a, b - a, c - a));
                boxes.Add(new Box(Vector3.Min(a, Vector3.Min(b, c)), Vector3.Max(a, Vector3.Max(b, c))));
            }
        }

        if (found.Count > 0)
        {
            var (order, tree) = (Enumerable.Range(0, found.Count).ToArray(), new List<Node>());
            // Divide rearranges order in place, so it has to run before the triangles are copied
            // in that order; otherwise the ranges in the leaves would point at the wrong ones.
            Divide([.. boxes], order, 0, tree);
            triangles = [.. order.Select(i => found[i])];
            nodes = [.. tree];
        }
    }

    /// <summary>How many of the rays hit something.</summary>
    public int Hits(Vector3 start, in RayBundle rays)
    {
        if (nodes.Length == 0)
        {
            return 0;
        }

        var (x, y, z) = (Inverse(rays.X), Inverse(rays.Y), Inverse(rays.Z));

        // A ray that has hit something gets no reach any more.
        var reach = rays.Reach;
        // Each inner node takes one entry off and puts two on, so the stack grows by at most one
        // per level of the tree.
        Span<int> waiting = stackalloc int[128];
        var count = 1;
        waiting[0] = 0;
        while (count > 0)
        {
            ref readonly var node = ref nodes[waiting[--count]];
            var (low, high) = (node.Box.Low - start, node.Box.High - start);
            var (lowX, highX) = (x * low.X, x * high.X);
            var (lowY, highY) = (y * low.Y, y * high.Y);
            var (lowZ, highZ) = (z * low.Z, z * high.Z);
            // The latest entry into the three pairs of planes, but not before 0, so a box behind
            // the start is missed and one around the start is entered at once.
            var near = Vector256.MaxNative(
                Vector256.MaxNative(Vector256.MinNative(lowX, highX), Vector256.MinNative(lowY, highY)),
                Vector256.MaxNative(Vector256.MinNative(lowZ, highZ), Vector256<float>.Zero));
            // The earliest exit, cut off at the reach. A ray that has already hit has reach -1,
            // which lies below any near, so it opens no more boxes.
            var far = Vector256.MinNative(
                Vector256.MinNative(Vector256.MaxNative(lowX, highX), Vector256.MaxNative(lowY, highY)),
                Vector256.MinNative(Vector256.MaxNative(lowZ, highZ), reach));
            if (!Vector256.LessThanOrEqualAny(near, far))
            {
                continue;
            }

            if (node.Count == 0)
            {
                // The second child goes on first, so that the first is taken off next.
                waiting[count++] = node.Second;
                waiting[count++] = node.First;
                continue;
            }

            for (var i = node.First; i < node.First + node.Count; i++)
            {
                reach = Vector256.ConditionalSelect(triangles[i].Hits(start, rays, reach), Vector256.Create(-1f), reach);
            }

            if (Vector256.LessThanAll(reach, Vector256<float>.Zero))
            {
                return RayBundle.Size;
            }
        }

        // Rays that hit carry -1, so counting sign bits counts hits. This needs reaches that do
        // not start out negative.
        return BitOperations.PopCount(reach.ExtractMostSignificantBits());
    }

    /// <summary>
    /// A zero component becomes a tiny one, since an infinite inverse times a distance of 0 would
    /// give NaN in the box test.
    /// </summary>
    private static Vector256<float> Inverse(Vector256<float> way) =>
        Vector256<float>.One / Vector256.ConditionalSelect(Vector256.Equals(way, Vector256<float>.Zero), Vector256.Create(1e-9f), way);

    /// <summary>Cuts where the two halves will be asked least: small boxes, the larger one with fewer triangles.</summary>
    private static int Divide(Box[] boxes, Span<int> order, int start, List<Node> tree)
    {
        var (all, middles) = (Box.None, Box.None);
        foreach (var i in order)
        {
            all = all.With(boxes[i]);
            middles = middles.With(new Box(boxes[i].Middle, boxes[i].Middle));
        }

        var index = tree.Count;
        // The node takes its place before its children do, which puts the root at 0. It stands as
        // a leaf unless it is replaced below.
        tree.Add(new Node(all, start, 0, order.Length));
        if (order.Length > MostInLeaf)
        {
            // Cut returns neither 0 nor the full length, so both halves are smaller and the
            // recursion ends.
            var middle = Cut(boxes, order, middles);
            var first = Divide(boxes, order[..middle], start, tree);
            var second = Divide(boxes, order[middle..], start + middle, tree);
            tree[index] = new Node(all, first, second, 0);
        }

        return index;
    }

    /// <summary>Puts the triangles of the first half before those of the second and says how many they are.</summary>
    private static int Cut(Box[] boxes, Span<int> order, Box middles)
    {
        var size = middles.High - middles.Low;
        var axis = size.X > size.Y && size.X > size.Z ? 0 : size.Y > size.Z ? 1 : 2;
        // With middles from 2 to 8 the scale is 12 / 6 = 2: a middle at 5 falls in slice 6, and
        // one at 8 gives 12, which is clamped to 11.
        var (from, scale) = (middles.Low[axis], Slices / MathF.Max(size[axis], 1e-9f));
        Span<Box> slices = stackalloc Box[Slices];
        Span<int> counts = stackalloc int[Slices];
        slices.Fill(Box.None);
        counts.Clear();
        foreach (var i in order)
        {
            var slice = SliceOf(boxes[i]);
            slices[slice] = slices[slice].With(boxes[i]);
            counts[slice]++;
        }

        Span<float> costs = stackalloc float[Slices];
        costs.Clear();
        var (before, behind, countBefore, countBehind) = (Box.None, Box.None, 0, 0);
        for (var i = 0; i < Slices - 1; i++)
        {
            (before, countBefore) = (before.With(slices[i]), countBefore + counts[i]);
            (behind, countBehind) = (behind.With(slices[Slices - 1 - i]), countBehind + counts[Slices - 1 - i]);
            // costs[n] adds up both sides of a cut before slice n. An empty side costs the
            // maximum, which also keeps the infinite surface of an empty box out of the sum.
            costs[i + 1] += countBefore == 0 ? float.MaxValue : before.Surface * countBefore;
            costs[Slices - 1 - i] += countBehind == 0 ? float.MaxValue : behind.Surface * countBehind;
        }

        // Entry 0 is never filled and would win with its cost of 0, so the search starts at 1.
        var cut = 1;
        for (var i = 2; i < Slices; i++)
        {
            cut = costs[i] < costs[cut] ? i : cut;
        }

        // Everything before middle belongs to the first half, and each find is swapped to that
        // border.
        var middle = 0;
        for (var i = 0; i < order.Length; i++)
        {
            if (SliceOf(boxes[order[i]]) < cut)
            {
                (order[middle], order[i]) = (order[i], order[middle]);
                middle++;
            }
        }

        // Triangles that all lie in one place cannot be told apart.
        return middle == 0 || middle == order.Length ? order.Length / 2 : middle;

        int SliceOf(Box box) => Math.Clamp((int)((box.Middle[axis] - from) * scale), 0, Slices - 1);
    }

    /// <summary>A box round triangles from <c>First</c> on, or, when <c>Count</c> is 0, round two smaller boxes.</summary>
    private readonly record struct Node(Box Box, int First, int Second, int Count);

    private readonly record struct Box(Vector3 Low, Vector3 High)
    {
        /// <summary>
        /// Turned inside out, so that joining it with any box gives just that box.
        /// </summary>
        public static readonly Box None = new(new Vector3(float.MaxValue), new Vector3(float.MinValue));

        public Vector3 Middle => (Low + High) / 2;

        /// <summary>
        /// Half the true surface, which is enough because costs are only compared with each other.
        /// </summary>
        public float Surface
        {
            get
            {
                var size = High - Low;
                return (size.X * size.Y) + (size.Y * size.Z) + (size.Z * size.X);
            }
        }

        public Box With(Box other) => new(Vector3.Min(Low, other.Low), Vector3.Max(High, other.High));
    }

    private readonly struct Triangle(Vector3 corner, Vector3 first, Vector3 second)
    {
        /// <summary>The rays that hit it before their reach ends.</summary>
        public Vector256<float> Hits(Vector3 start, in RayBundle rays, Vector256<float> reach)
        {
            var crossX = (rays.Y * second.Z) - (rays.Z * second.Y);
            var crossY = (rays.Z * second.X) - (rays.X * second.Z);
            var crossZ = (rays.X * second.Y) - (rays.Y * second.X);
            // Near 0 when a ray runs along the triangle's plane. Its sign tells the side, and the
            // test below takes the absolute value, so both sides block.
            var area = (crossX * first.X) + (crossY * first.Y) + (crossZ * first.Z);
            var share = Vector256<float>.One / area;
            var way = start - corner;
            var other = Vector3.Cross(way, first);
            var u = ((crossX * way.X) + (crossY * way.Y) + (crossZ * way.Z)) * share;
            var v = ((rays.X * other.X) + (rays.Y * other.Y) + (rays.Z * other.Z)) * share;
            // Measured in lengths of the ray's direction. Hits closer than 1e-4 do not count, so a
            // ray does not hit the face it starts on.
            var distance = share * Vector3.Dot(second, other);
            return Vector256.GreaterThan(Vector256.Abs(area), Vector256.Create(1e-12f))
                & Vector256.GreaterThanOrEqual(Vector256.MinNative(u, v), Vector256<float>.Zero)
                & Vector256.LessThanOrEqual(u + v, Vector256<float>.One)
                & Vector256.GreaterThan(distance, Vector256.Create(1e-4f))
                & Vector256.LessThan(distance, reach);
        }
    }
}
