namespace Drossmere.Engine.Animation;

/// <summary>Plays clips at set times, once: openings, farewells, everything that runs like a short film.</summary>
public sealed class Timeline : Component
{
    private readonly List<(double At, Clip Clip)> clips = [];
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

    /// <summary>Plays a clip on the object, which stays as it is at the clip's end.</summary>
    public Timeline With(double at, Clip clip)
    {
        clips.Add((at, clip));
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
        foreach (var (at, clip) in clips)
        {
            if (Time >= at)
            {
                clip.Sample(Object, Time - at);
            }
        }
    }
}
