namespace Drossmere.Engine.Animation;

/// <summary>How a value goes from 0 to 1 while time does.</summary>
public delegate float Curve(float time);

/// <summary>The usual curves, and curves through points of one's own.</summary>
public static class Curves
{
    public static readonly Curve Linear = static t => t;

    /// <summary>Starts slowly.</summary>
    public static readonly Curve In = static t => t * t * t;

    /// <summary>Ends slowly.</summary>
    public static readonly Curve Out = static t => 1 - In(1 - t);

    /// <summary>Starts and ends slowly.</summary>
    public static readonly Curve InOut = static t => t * t * (3 - (2 * t));

    /// <summary>Goes a little too far and comes back.</summary>
    public static readonly Curve Overshoot = static t => 1 + (2.7f * MathF.Pow(t - 1, 3)) + (1.7f * MathF.Pow(t - 1, 2));

    /// <summary>Falls and bounces twice.</summary>
    public static readonly Curve Bounce = static t => t switch
    {
        < 0.5f => 4 * t * t,
        < 0.82f => 1 - (0.22f * (1 - MathF.Pow((t - 0.66f) / 0.16f, 2))),
        < 1 => 1 - (0.06f * (1 - MathF.Pow((t - 0.91f) / 0.09f, 2))),
        _ => 1,
    };

    /// <summary>There and back: 0, 1, 0.</summary>
    public static readonly Curve Pulse = static t => MathF.Sin(t * MathF.PI);

    /// <summary>Runs through points in the order of their time, smoothly between, and rests outside them.</summary>
    public static Curve Through(params (float Time, float Value)[] points) => time =>
    {
        var next = Array.FindIndex(points, point => point.Time > time);
        if (next <= 0)
        {
            return next < 0 ? points[^1].Value : points[0].Value;
        }

        var (from, to) = (points[next - 1], points[next]);
        return float.Lerp(from.Value, to.Value, InOut((time - from.Time) / (to.Time - from.Time)));
    };
}
