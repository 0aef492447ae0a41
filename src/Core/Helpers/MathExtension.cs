using System.Numerics;

namespace Drossmere.Core.Helpers;

public static class MathExtension
{
    /// <summary>The exponent of a power of two, -1 for any other number.</summary>
    public static int Get2Pow(int num) => num > 0 && BitOperations.IsPow2(num) ? BitOperations.Log2((uint)num) : -1;

    /// <summary>A number from the smaller to below the larger.</summary>
    public static long NextLong(long a, long b)
    {
        var (min, max) = (Math.Min(a, b), Math.Max(a, b));
        return min == max ? min : App.Current.Get<Random>().NextInt64(min, max);
    }

    /// <summary>A fresh id that the filter does not hold.</summary>
    public static long GetRandomInstanceID(ICollection<long>? filter = null)
    {
        long id;
        do
        {
            id = NextLong(0, long.MaxValue);
        }
        while (filter != null && filter.Contains(id));

        return id;
    }
}
