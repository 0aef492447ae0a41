#pragma warning disable RS0030 // Everybody else comes here for the time.
namespace Drossmere.Engine;

/// <summary>
/// The only source of time. In the window it follows the system; a test holds it and turns it frame by frame.
/// </summary>
public sealed class Clock
{
    /// <summary>After a standstill (a dragged window, a sleeping computer) the game goes on from where it stood.</summary>
    private const double LongestFrame = 1.0 / 3;

    private readonly DateTime? heldStart;
    private double fixedTimeLeft;
    private TimeSpan turned;

    /// <summary>A clock that follows the system's time of day.</summary>
    public Clock()
    {
    }

    /// <summary>A clock whose time of day starts at <paramref name="startUtc"/> and moves only with the frames.</summary>
    public Clock(DateTime startUtc) => heldStart = DateTime.SpecifyKind(startUtc, DateTimeKind.Utc);

    /// <summary>The time of day, UTC.</summary>
    public DateTime UtcNow => heldStart is { } start ? start + TimeSpan.FromSeconds(RealTime) + turned : DateTime.UtcNow + turned;

    /// <summary>Seconds that the current frame adds to game time.</summary>
    public float FrameTime { get; private set; }

    /// <summary>Seconds that the current frame took, whatever the time scale.</summary>
    public float UnscaledFrameTime { get; private set; }

    /// <summary>Seconds of game time since the start.</summary>
    public double GameTime { get; private set; }

    /// <summary>Seconds of real time since the start.</summary>
    public double RealTime { get; private set; }

    public long FrameNumber { get; private set; }

    /// <summary>How fast game time runs; 0 stands still.</summary>
    public float TimeScale { get; set; } = 1;

    /// <summary>Seconds of game time between two steps of the physics.</summary>
    public float FixedStep { get; set; } = 0.02f;

    /// <summary>Moves the time of day on without playing the frames between, as if the game had been closed or asleep.</summary>
    public void Skip(TimeSpan time) => turned += time;

    internal void Advance(double seconds)
    {
        FrameNumber++;
        RealTime += seconds;
        var frame = Math.Min(seconds, LongestFrame);
        UnscaledFrameTime = (float)frame;
        FrameTime = (float)(frame * TimeScale);
        GameTime += frame * TimeScale;
        fixedTimeLeft += frame * TimeScale;
    }

    internal bool TakeFixedStep()
    {
        if (fixedTimeLeft < FixedStep)
        {
            return false;
        }

        fixedTimeLeft -= FixedStep;
        return true;
    }
}
