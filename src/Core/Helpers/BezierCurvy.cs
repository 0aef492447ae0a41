using System.Numerics;

namespace Drossmere.Core.Helpers;

public static class BezierCurvy
{
    /// <summary>The point at <paramref name="f"/> on the curve from P0 to P1, drawn towards T0 as it leaves and T1 as it arrives.</summary>
    public static Vector3 Bezier(Vector3 T0, Vector3 P0, Vector3 P1, Vector3 T1, float f) =>
        P0 + (3 * f * (T0 - P0)) + (3 * f * f * (P0 - (2 * T0) + T1)) + (f * f * f * (P1 - (3 * T1) + (3 * T0) - P0));
}
