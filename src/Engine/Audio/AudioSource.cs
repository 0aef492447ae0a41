namespace Drossmere.Engine.Audio;

/// <summary>Plays a clip. Without a sound device it keeps time all the same.</summary>
public sealed class AudioSource : Component
{
    private Voice? voice;
    private float volume = 1;
    private float pitch = 1;
    private bool isMuted;
    private bool isLooped;
    private bool ignoresPause;

    public SoundClip? Clip { get; set; }

    /// <summary>From 0 to 1.</summary>
    public float Volume
    {
        get => volume;
        set
        {
            volume = value;
            Tune();
        }
    }

    /// <summary>Speed and height of the sound; 1 as recorded.</summary>
    public float Pitch
    {
        get => pitch;
        set
        {
            pitch = value;
            Tune();
        }
    }

    public bool IsMuted
    {
        get => isMuted;
        set
        {
            isMuted = value;
            Tune();
        }
    }

    public bool IsLooped
    {
        get => isLooped;
        set
        {
            isLooped = value;
            Tune();
        }
    }

    /// <summary>Goes on while all other sounds are paused.</summary>
    public bool IgnoresPause
    {
        get => ignoresPause;
        set
        {
            ignoresPause = value;
            Tune();
        }
    }

    /// <summary>Starts by itself when it is switched on.</summary>
    public bool PlaysWhenEnabled { get; set; }

    public bool IsPlaying => voice is { IsOver: false };

    /// <summary>Where in the clip it is, in seconds; a sound that plays goes on from there.</summary>
    public double Time
    {
        get => voice?.Time ?? field;
        set
        {
            field = value;
            var isPlaying = IsPlaying;
            voice?.End();
            voice = null;
            if (isPlaying)
            {
                Play();
            }
        }
    }

    /// <summary>Plays from <see cref="Time"/>, or from the start when it plays already or came to its end.</summary>
    public void Play()
    {
        if (Clip == null || !IsActiveAndEnabled || (IsPlaying && Time < Clip.SharedFor))
        {
            return;
        }

        var start = voice == null && Time < Clip.Seconds ? Time : 0;
        voice?.End();
        voice = new Voice(Clip, start, App.Current.Get<Variety>().Next(Clip));
        Tune();
        App.Current.Get<Mixer>().Add(voice, Clip);
    }

    /// <summary>Falls silent without a click.</summary>
    public void Stop()
    {
        voice?.End();
        Time = 0;
    }

    protected internal override void OnEnabled()
    {
        if (PlaysWhenEnabled)
        {
            Play();
        }
    }

    protected internal override void OnDisabled() => Stop();

    private void Tune() => voice?.Tune(isMuted ? 0 : volume, pitch, isLooped, ignoresPause);
}
