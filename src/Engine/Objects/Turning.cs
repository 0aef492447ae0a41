using System.Numerics;

namespace Drossmere.Engine;

/// <summary>Rotations as people think of them: angles in degrees and directions to look in.</summary>
public static class Turning
{
    private const float Degree = MathF.PI / 180;

    /// <summary>Turned about Z, then X, then Y, in degrees.</summary>
    public static Quaternion FromDegrees(float x, float y, float z) => Quaternion.CreateFromYawPitchRoll(y * Degree, x * Degree, z * Degree);

    public static Quaternion FromDegrees(Vector3 angles) => FromDegrees(angles.X, angles.Y, angles.Z);

    /// <summary>The rotation whose forward side points in <paramref name="direction"/>, with its head up.</summary>
    public static Quaternion LookRotation(Vector3 direction)
    {
        var forward = Vector3.Normalize(direction);
        var yaw = MathF.Atan2(forward.X, forward.Z);
        var pitch = -MathF.Asin(Math.Clamp(forward.Y, -1, 1));
        return Quaternion.CreateFromYawPitchRoll(yaw, pitch, 0);
    }

    /// <summary>Degrees about the upright axis, from -180 to 180.</summary>
    public static float Yaw(Quaternion rotation)
    {
        var forward = Vector3.Transform(Vector3.UnitZ, rotation);
        return MathF.Atan2(forward.X, forward.Z) / Degree;
    }

    /// <summary>Turns towards another rotation by at most so many degrees.</summary>
    public static Quaternion TurnTowards(Quaternion from, Quaternion to, float degrees)
    {
        var angle = 2 * MathF.Acos(Math.Clamp(MathF.Abs(Quaternion.Dot(from, to)), 0, 1)) / Degree;
        return angle <= degrees ? to : Quaternion.Slerp(from, to, degrees / angle);
    }

    /// <summary>Moves towards a point without passing it.</summary>
    public static Vector3 MoveTowards(Vector3 from, Vector3 to, float distance)
    {
        var way = to - from;
        var length = way.Length();
        return length <= distance || length < 1e-9f ? to : from + (way / length * distance);
    }
}

/// <summary>What the library's matrices leave out.</summary>
public static class MatrixExtensions
{
    /// <summary>The scale of a matrix whose three axes are scaled alike.</summary>
    public static float GetScale(this Matrix4x4 matrix) => new Vector3(matrix.M11, matrix.M12, matrix.M13).Length();
}
