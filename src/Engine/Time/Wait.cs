namespace Drossmere.Engine;

internal enum WaitKind
{
    Frame,
    FixedStep,
    EndOfFrame,
    Seconds,
    RealSeconds,
    Until,
    Routine,
}

/// <summary>What a routine yields: for what it waits before it goes on.</summary>
public readonly struct Wait
{
    private Wait(WaitKind kind, double seconds = 0, object? subject = null)
    {
        Kind = kind;
        Time = seconds;
        Subject = subject;
    }

    /// <summary>Goes on in the next frame.</summary>
    public static Wait Frame => default;

    /// <summary>Goes on with the next step of the physics.</summary>
    public static Wait FixedStep => new(WaitKind.FixedStep);

    /// <summary>Goes on when all updates of this frame are done.</summary>
    public static Wait EndOfFrame => new(WaitKind.EndOfFrame);

    internal WaitKind Kind { get; }

    internal double Time { get; }

    internal object? Subject { get; }

    /// <summary>Waits in game time, which the time scale stretches.</summary>
    public static Wait Seconds(double seconds) => new(WaitKind.Seconds, seconds);

    /// <summary>Waits in real time, also while the game stands still.</summary>
    public static Wait RealSeconds(double seconds) => new(WaitKind.RealSeconds, seconds);

    /// <summary>Looks once a frame and goes on when the condition holds.</summary>
    public static Wait Until(Func<bool> condition) => new(WaitKind.Until, 0, condition);

    /// <summary>Goes on when another routine has run to its end.</summary>
    public static Wait For(IEnumerator<Wait> routine) => new(WaitKind.Routine, 0, routine);
}
