using System.Numerics;

namespace Drossmere.Core.Helpers;

public static class MathUtility
{
    public static bool Approximately(float a, float b, float epsilon) => MathF.Abs(a - b) < epsilon;

    public static bool Approximately(double a, double b, double epsilon) => Math.Abs(a - b) < epsilon;

    /// <summary>The value between two bounds; the lower one wins when they cross.</summary>
    public static long ClampLong(long value, long min, long max) => value < min ? min : Math.Min(value, max);

    public static void Shuffle<T>(IList<T> list)
    {
        var dice = App.Current.Get<Random>();
        for (var left = list.Count; left > 1; left--)
        {
            var chosen = dice.Next(left);
            (list[chosen], list[left - 1]) = (list[left - 1], list[chosen]);
        }
    }

    public static void Swap<T>(ref T lhs, ref T rhs) => (lhs, rhs) = (rhs, lhs);

    /// <summary>Whether a point lies in a triangle or on its edge.</summary>
    public static bool CheckPointInTriangle(Vector3 point, Vector3 a, Vector3 b, Vector3 c)
    {
        var (e0, e1, e2) = (c - a, b - a, point - a);
        var (d00, d01, d02) = (Vector3.Dot(e0, e0), Vector3.Dot(e0, e1), Vector3.Dot(e0, e2));
        var (d11, d12) = (Vector3.Dot(e1, e1), Vector3.Dot(e1, e2));
        var inverse = 1 / ((d00 * d11) - (d01 * d01));
        var u = ((d11 * d02) - (d01 * d12)) * inverse;
        var v = ((d00 * d12) - (d01 * d02)) * inverse;
        return u is >= 0 and <= 1 && v is >= 0 and <= 1 && u + v <= 1;
    }
}
