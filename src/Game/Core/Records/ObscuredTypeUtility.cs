namespace Drossmere.Game.Core;

/// <summary>Keys for numbers that are not to be found in memory.</summary>
public static class ObscuredTypeUtility
{
    public static int GetRandomKeyInt32() => Guid.NewGuid().GetHashCode();

    public static long GetRandomKeyInt64() => GetRandomKeyInt32() | GetRandomKeyInt32();
}
