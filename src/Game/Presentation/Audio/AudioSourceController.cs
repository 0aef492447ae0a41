using Drossmere.Engine.Audio;

namespace Drossmere.Game.Presentation.Audio;

/// <summary>Plays the sound of its object by itself: after a delay, once or again and again.</summary>
public sealed class AudioSourceController : Component
{
    private AudioSource? sound;
    private Timer delayTimer;
    private float loopTimer;
    private bool playing;

    public float delayTime { get; init; }

    public float loopTime { get; init; }

    public bool loop { get; init; }

    public void StartPlaying() => sound?.Play();

    public void StopPlaying()
    {
        playing = false;
        sound?.Stop();
    }

    public void MuteMode()
    {
        if (sound != null)
        {
            sound.IsMuted = !sound.IsMuted;
        }
    }

    protected override void OnEnabled()
    {
        sound = Get<AudioSource>();
        FollowSwitch(AudioSwitches.Effects);
        (delayTimer, loopTimer, playing) = (new Timer(delayTime), loopTime, true);
    }

    protected override void OnUpdate()
    {
        if (!playing)
        {
            return;
        }

        delayTimer.Update();
        if (!delayTimer.IsEnd)
        {
            return;
        }

        loopTimer += Clock.FrameTime;
        if (!loop || loopTimer >= loopTime)
        {
            loopTimer = 0;
            playing = loop;
            StartPlaying();
        }
    }

    protected override void OnDisabled() => playing = false;

    /// <summary>Things in the world follow the player's switch like all other effects, also while they are heard.</summary>
    internal void FollowSwitch(bool on) => sound?.IsMuted = !on;
}
