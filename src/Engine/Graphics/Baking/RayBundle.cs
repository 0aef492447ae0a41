using System.Numerics;
using System.Runtime.Intrinsics;

namespace Drossmere.Engine.Graphics.Baking;

/// <summary>Eight rays from one point that are followed together, which is quick when they lead much the same way.</summary>
internal readonly record struct RayBundle(Vector256<float> X, Vector256<float> Y, Vector256<float> Z, Vector256<float> Reach)
{
    public const int Size = 8;

    public static RayBundle Of(Func<int, (Vector3 Way, float Reach)> ray)
    {
        Span<float> x = stackalloc float[Size], y = stackalloc float[Size], z = stackalloc float[Size], reach = stackalloc float[Size];
        for (var i = 0; i < Size; i++)
        {
            (var way, reach[i]) = ray(i);
            (x[i], y[i], z[i]) = (way.X, way.Y, way.Z);
        }

        return new RayBundle(Vector256.Create<float>(x), Vector256.Create<float>(y), Vector256.Create<float>(z), Vector256.Create<float>(reach));
    }

    /// <summary>The same rays when their axes point elsewhere.</summary>
    public RayBundle Along(Vector3 x, Vector3 y, Vector3 z) => this with
    {
        X = (X * x.X) + (Y * y.X) + (Z * z.X),
        Y = (X * x.Y) + (Y * y.Y) + (Z * z.Y),
        Z = (X * x.Z) + (Y * y.Z) + (Z * z.Z),
    };

    /// <summary>Rays that end on a ball round a point. The bundle holds places on the ball, not ways.</summary>
    public RayBundle Towards(Vector3 middle, float size)
    {
        var (x, y, z) = (X + Vector256.Create(middle.X), Y + Vector256.Create(middle.Y), Z + Vector256.Create(middle.Z));
        var length = Vector256.Sqrt((x * x) + (y * y) + (z * z));
        return new RayBundle(x / length, y / length, z / length, Vector256.MaxNative(Vector256.Create(0.02f), length - Vector256.Create(size)));
    }
}
