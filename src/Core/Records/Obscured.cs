using System.Globalization;
using System.Numerics;
using System.Runtime.CompilerServices;

namespace Drossmere.Core;

/// <summary>
/// A number of 32 or 64 bits that stands masked in memory, under a new key whenever it is stored, so that nobody finds
/// it by searching for its value.
/// </summary>
public readonly struct Obscured<T> : IEquatable<Obscured<T>>
    where T : unmanaged, INumber<T>
{
    /// <summary>An odd number of mixed bits: every sum is a new key, and none looks like the one before.</summary>
    private const long KeyStep = -0x61C8864680B583EB;

    private static long lastKey;

    private readonly long value;
    private readonly long key;

    private Obscured(long bits, long key)
    {
        value = bits ^ key;
        this.key = key;
    }

    public static implicit operator Obscured<T>(T plain)
    {
        var bits = Unsafe.SizeOf<T>() == sizeof(int) ? Unsafe.BitCast<T, int>(plain) : Unsafe.BitCast<T, long>(plain);
        return new(bits, Interlocked.Add(ref lastKey, KeyStep));
    }

    public static implicit operator T(Obscured<T> masked)
    {
        var bits = masked.value ^ masked.key;
        return Unsafe.SizeOf<T>() == sizeof(int) ? Unsafe.BitCast<int, T>((int)bits) : Unsafe.BitCast<long, T>(bits);
    }

    public static bool operator ==(Obscured<T> left, Obscured<T> right) => left.Equals(right);

    public static bool operator !=(Obscured<T> left, Obscured<T> right) => !left.Equals(right);

    public bool Equals(Obscured<T> other) => (T)this == (T)other;

    public override bool Equals(object? obj) => obj is Obscured<T> other && Equals(other);

    public override int GetHashCode() => ((T)this).GetHashCode();

    public override string ToString() => ((T)this).ToString(null, CultureInfo.InvariantCulture);
}
