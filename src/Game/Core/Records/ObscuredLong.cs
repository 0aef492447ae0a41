namespace Drossmere.Game.Core;

/// <summary>A number that stands masked in memory, under a new key whenever it is stored; equal when the plain numbers are.</summary>
public readonly struct ObscuredLong(long value, long key) : IEquatable<ObscuredLong>
{
    public readonly long value = value;
    public readonly long key = key;

    public static implicit operator ObscuredLong(long plain)
    {
        var key = ObscuredTypeUtility.GetRandomKeyInt64();
        return new(plain ^ key, key);
    }

    public static implicit operator long(ObscuredLong masked) => masked.value ^ masked.key;

    public static bool operator ==(ObscuredLong left, ObscuredLong right) => left.Equals(right);

    public static bool operator !=(ObscuredLong left, ObscuredLong right) => !left.Equals(right);

    public bool Equals(ObscuredLong other) => (long)this == (long)other;

    public override bool Equals(object? obj) => obj is ObscuredLong other && Equals(other);

    public override int GetHashCode() => ((long)this).GetHashCode();

    public override string ToString() => ((long)this).ToString(System.Globalization.CultureInfo.InvariantCulture);
}
