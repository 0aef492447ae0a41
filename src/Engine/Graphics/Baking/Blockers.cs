using System.Numerics;

namespace Drossmere.Engine.Graphics.Baking;

/// <summary>Triangles that stand in the light, in a tree that is asked one thing only: does this short ray hit anything?</summary>
internal sealed class Blockers
{
    private const int MostInLeaf = 4;

    private readonly Triangle[] triangles;
    private readonly Node[] nodes = [];

    public Blockers(IEnumerable<(IReadOnlyList<ModelVertex> Vertices, IReadOnlyList<int> Indices)> things)
    {
        var found = new List<Triangle>();
        foreach (var (vertices, indices) in things)
        {
            for (var i = 0; i < indices.Count; i += 3)
            {
                var corner = vertices[indices[i]].Position;
                found.Add(new Triangle(corner, vertices[indices[i + 1]].Position - corner, vertices[indices[i + 2]].Position - corner));
            }
        }

        triangles = [.. found];
        if (triangles.Length > 0)
        {
            var tree = new List<Node>();
            Divide(0, triangles.Length, tree);
            nodes = [.. tree];
        }
    }

    public bool Hit(Vector3 start, Vector3 direction, float reach)
    {
        if (nodes.Length == 0)
        {
            return false;
        }

        var inverse = Vector3.One / new Vector3(Safe(direction.X), Safe(direction.Y), Safe(direction.Z));
        Span<int> waiting = stackalloc int[64];
        var count = 1;
        waiting[0] = 0;
        while (count > 0)
        {
            ref readonly var node = ref nodes[waiting[--count]];
            var (a, b) = ((node.Low - start) * inverse, (node.High - start) * inverse);
            var (near, far) = (Vector3.Min(a, b), Vector3.Max(a, b));
            if (MathF.Max(MathF.Max(near.X, near.Y), MathF.Max(near.Z, 0)) > MathF.Min(MathF.Min(far.X, far.Y), MathF.Min(far.Z, reach)))
            {
                continue;
            }

            if (node.Count == 0)
            {
                waiting[count++] = node.First;
                waiting[count++] = node.Second;
                continue;
            }

            for (var i = node.First; i < node.First + node.Count; i++)
            {
                if (triangles[i].IsHit(start, direction, reach))
                {
                    return true;
                }
            }
        }

        return false;
    }

    private static float Safe(float part) => part == 0 ? 1e-9f : part;

    private int Divide(int start, int end, List<Node> tree)
    {
        var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        var (lowMiddle, highMiddle) = (low, high);
        foreach (var triangle in triangles.AsSpan(start..end))
        {
            low = Vector3.Min(low, triangle.Low);
            high = Vector3.Max(high, triangle.High);
            lowMiddle = Vector3.Min(lowMiddle, triangle.Middle);
            highMiddle = Vector3.Max(highMiddle, triangle.Middle);
        }

        var index = tree.Count;
        tree.Add(new Node(low, high, start, 0, end - start));
        if (end - start > MostInLeaf)
        {
            var size = highMiddle - lowMiddle;
            var axis = size.X > size.Y && size.X > size.Z ? 0 : size.Y > size.Z ? 1 : 2;
            var places = new float[end - start];
            for (var i = start; i < end; i++)
            {
                places[i - start] = triangles[i].Middle[axis];
            }

            places.AsSpan().Sort(triangles.AsSpan(start..end));
            var middle = (start + end) / 2;
            tree[index] = new Node(low, high, Divide(start, middle, tree), Divide(middle, end, tree), 0);
        }

        return index;
    }

    /// <summary>A box round triangles from <c>First</c> on, or, when <c>Count</c> is 0, round two smaller boxes.</summary>
    private readonly record struct Node(Vector3 Low, Vector3 High, int First, int Second, int Count);

    private readonly struct Triangle(Vector3 corner, Vector3 first, Vector3 second)
    {
        public readonly Vector3 Low = corner + Vector3.Min(Vector3.Zero, Vector3.Min(first, second));
        public readonly Vector3 High = corner + Vector3.Max(Vector3.Zero, Vector3.Max(first, second));
        public readonly Vector3 Middle = corner + ((first + second) / 3);

        public bool IsHit(Vector3 start, Vector3 direction, float reach)
        {
            var cross = Vector3.Cross(direction, second);
            var area = Vector3.Dot(first, cross);
            if (MathF.Abs(area) < 1e-12f)
            {
                return false;
            }

            var way = start - corner;
            var u = Vector3.Dot(way, cross) / area;
            var other = Vector3.Cross(way, first);
            var v = Vector3.Dot(direction, other) / area;
            var distance = Vector3.Dot(second, other) / area;
            return u >= 0 && v >= 0 && u + v <= 1 && distance > 1e-4f && distance < reach;
        }
    }
}
