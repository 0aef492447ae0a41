namespace Drossmere.Core;

/// <summary>Counts seconds up to a duration; its owner moves it on. A value: a copy counts for itself.</summary>
public struct Timer(float duration, bool ignoreScale = false)
{
    public float Elapsed { get; private set; }

    public float Duration { get; set; } = duration;

    /// <summary>Below zero once it has run past its end.</summary>
    public readonly float RemainTime => Duration - Elapsed;

    /// <summary>From 0 to 1.</summary>
    public readonly float NormalizedTime => Math.Clamp(Elapsed / Duration, 0, 1);

    public readonly bool IsEnd => Elapsed >= Duration;

    /// <summary>Moves on by the current frame.</summary>
    public void Update() => Update(ignoreScale ? App.Current.Clock.UnscaledFrameTime : App.Current.Clock.FrameTime);

    public void Update(float deltaTime) => Elapsed += deltaTime;

    public void Reset() => Elapsed = 0;

    public readonly bool Exceed(float time) => Elapsed >= time;

    public readonly bool NormalizedExceed(float time) => NormalizedTime > time;
}
