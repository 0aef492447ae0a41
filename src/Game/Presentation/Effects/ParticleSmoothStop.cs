using Drossmere.Core;
using Drossmere.Engine.Graphics;

namespace Drossmere.Game.Presentation.Effects;

/// <summary>Lets an effect begin late, and fade before its object is switched off.</summary>
public sealed class ParticleSmoothStop : Component
{
    private Routine? pending;

    public required ParticleSystem fx { get; init; }

    /// <summary>Seconds in which what flies may fade after a stop.</summary>
    public float scheduleTime { get; init; }

    /// <summary>Whether it waits for <see cref="delayTime"/> before it plays.</summary>
    public bool enableDelay { get; init; }

    public float delayTime { get; init; }

    public void Play()
    {
        if (enableDelay)
        {
            Later(delayTime, DelayPlay);
        }
        else
        {
            DelayPlay();
        }
    }

    /// <summary>Plays from the start, whatever was to happen.</summary>
    public void DelayPlay()
    {
        pending?.Stop();
        Object.Active = true;
        fx.Clear();
        fx.Play();
    }

    public void Stop()
    {
        if (Object.Active)
        {
            fx.Stop();
            Later(scheduleTime, () => Object.Active = false);
        }
    }

    protected override void OnDestroyed() => pending?.Stop();

    /// <summary>The wait goes on while the object is switched off.</summary>
    private void Later(float seconds, Action action)
    {
        pending?.Stop();
        pending = TimeService.Instance?.After(seconds, action);
    }
}
