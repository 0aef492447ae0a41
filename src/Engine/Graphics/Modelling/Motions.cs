using System.Numerics;

namespace Drossmere.Engine.Graphics.Modelling;

/// <summary>The usual ways in which parts move by themselves, about their origin. Angles are in degrees, times in seconds.</summary>
public static class Motions
{
    /// <summary>Turns for ever, so many degrees a second about each axis.</summary>
    public static Motion Spin(float x = 0, float y = 0, float z = 0) => seconds => Turned(new Vector3(x, y, z), (float)(seconds % 3600));

    /// <summary>Turns by a step every so many seconds, as the hand of a clock does.</summary>
    public static Motion Tick(double every, float x = 0, float y = 0, float z = 0) => seconds => Turned(new Vector3(x, y, z), (float)(Math.Floor(seconds / every) % 3600));

    /// <summary>Swings to both sides and back in one period.</summary>
    public static Motion Swing(float period, float x = 0, float y = 0, float z = 0, float start = 0) =>
        seconds => Turned(new Vector3(x, y, z), Wave(seconds, period, start));

    /// <summary>Goes to both sides of where it is and back in one period.</summary>
    public static Motion Sway(float period, float x = 0, float y = 0, float z = 0, float start = 0) =>
        seconds => Matrix4x4.CreateTranslation(new Vector3(x, y, z) * Wave(seconds, period, start));

    /// <summary>Hops: up in an arc, down, a short rest.</summary>
    public static Motion Hop(float period, float height, float start = 0) => seconds =>
    {
        var phase = Phase(seconds, period, start) / 0.7f;
        return Matrix4x4.CreateTranslation(0, phase < 1 ? height * MathF.Sin(phase * MathF.PI) : 0, 0);
    };

    /// <summary>Flies in a ring and looks ahead.</summary>
    public static Motion Circle(float period, float radius, float wobble = 0, float start = 0) => seconds =>
    {
        var angle = Phase(seconds, period, start) * MathF.Tau;
        return Matrix4x4.CreateTranslation(radius, wobble * MathF.Sin(angle * 3), 0) * Matrix4x4.CreateRotationY(-angle);
    };

    /// <summary>Rides round an upright wheel, clockwise, and never turns over.</summary>
    public static Motion Ride(float period, float radius, float start = 0) => seconds =>
    {
        var (sin, cos) = MathF.SinCos(Phase(seconds, period, start) * MathF.Tau);
        return Matrix4x4.CreateTranslation(radius * sin, radius * cos, 0);
    };

    /// <summary>Goes along a straight way and begins again: rolls on a belt, drops, steam.</summary>
    public static Motion Travel(float period, Vector3 way, float start = 0, bool shrinks = false) => seconds =>
    {
        var phase = Phase(seconds, period, start);
        var size = shrinks ? MathF.Max(0.01f, MathF.Sin(phase * MathF.PI)) : 1;
        return Matrix4x4.CreateScale(size) * Matrix4x4.CreateTranslation(way * phase);
    };

    /// <summary>Both at the same time, the first one inside the second.</summary>
    public static Motion Then(this Motion first, Motion second) => seconds => first(seconds) * second(seconds);

    private static float Phase(double seconds, float period, float start)
    {
        var phase = (seconds / period) + start;
        return (float)(phase - Math.Floor(phase));
    }

    private static float Wave(double seconds, float period, float start) => MathF.Sin(Phase(seconds, period, start) * MathF.Tau);

    private static Matrix4x4 Turned(Vector3 degrees, float amount)
    {
        var angle = degrees * (amount * MathF.PI / 180);
        return Matrix4x4.CreateFromYawPitchRoll(angle.Y, angle.X, angle.Z);
    }
}
