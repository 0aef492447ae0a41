using System.Numerics;

namespace Drossmere.Core;

/// <summary>A place on a building's grid: x to the right, y the storey, z to the back.</summary>
public struct Vec3PosInt(int x, int y, int z) : IEquatable<Vec3PosInt>
{
    public int x = x;
    public int y = y;
    public int z = z;

    public static explicit operator Vec3PosInt(Vector3 point) => new((int)point.X, (int)point.Y, (int)point.Z);

    public static implicit operator Vector2(Vec3PosInt position) => new(position.x, position.y);

    public static Vec3PosInt operator +(Vec3PosInt position) => position;

    public static Vec3PosInt operator -(Vec3PosInt position) => new(-position.x, -position.y, -position.z);

    public static Vec3PosInt operator +(Vec3PosInt left, Vec3PosInt right) => new(left.x + right.x, left.y + right.y, left.z + right.z);

    public static Vec3PosInt operator -(Vec3PosInt left, Vec3PosInt right) => new(left.x - right.x, left.y - right.y, left.z - right.z);

    public static bool operator ==(Vec3PosInt left, Vec3PosInt right) => left.Equals(right);

    public static bool operator !=(Vec3PosInt left, Vec3PosInt right) => !left.Equals(right);

    public readonly bool Equals(Vec3PosInt other) => x == other.x && y == other.y && z == other.z;

    public override readonly bool Equals(object? obj) => obj is Vec3PosInt other && Equals(other);

    public override readonly int GetHashCode() => HashCode.Combine(x, y, z);

    public override readonly string ToString() => $$"""{"x":{{x}},"y":{{y}},"z":{{z}}}""";
}
