namespace Drossmere.Engine.Animation;

/// <summary>Plays clips on children at set times, once: openings, farewells, everything that runs like a short film.</summary>
public sealed class Timeline : Component
{
    private readonly List<(double At, string Child, Clip Clip)> clips = [];
    private readonly List<(double At, Action Action)> actions = [];

    /// <summary>Time up to which the actions have had their turn.</summary>
    private double done = -1;

    /// <summary>Whether it starts with its object.</summary>
    public bool PlaysAtOnce { get; init; }

    public double Length { get; private set; }

    public double Time { get; private set; }

    public bool IsPlaying { get; private set; }

    /// <summary>It has come to its end by itself.</summary>
    public event Action? Ended;

    /// <summary>Plays a clip on a child, or on the object itself when the name is empty. At its end the child stays where it is.</summary>
    public Timeline With(double at, string child, Clip clip)
    {
        clips.Add((at, child, clip));
        Length = Math.Max(Length, at + clip.Length);
        return this;
    }

    public Timeline With(double at, Action action)
    {
        actions.Add((at, action));
        Length = Math.Max(Length, at);
        return this;
    }

    /// <summary>Starts, or goes on after a pause.</summary>
    public void Play()
    {
        IsPlaying = true;
        Show();
    }

    public void Pause() => IsPlaying = false;

    /// <summary>Ends and goes back to the start.</summary>
    public void Stop()
    {
        IsPlaying = false;
        Time = 0;
        done = -1;
    }

    protected internal override void OnEnabled()
    {
        if (PlaysAtOnce)
        {
            Play();
        }
    }

    protected internal override void OnUpdate()
    {
        if (!IsPlaying)
        {
            return;
        }

        var before = done;
        Time = done = Math.Min(Length, Time + Clock.FrameTime);
        Show();
        foreach (var (at, action) in actions)
        {
            if (at > before && at <= Time)
            {
                Guard.Run(this, action);
            }
        }

        if (IsPlaying && Time >= Length)
        {
            Stop();
            Guard.Run(this, () => Ended?.Invoke());
        }
    }

    private void Show()
    {
        foreach (var (at, child, clip) in clips)
        {
            if (Time >= at && (child.Length == 0 ? Object : Object.Find(child)) is { } target)
            {
                clip.Sample(target, Time - at);
            }
        }
    }
}
