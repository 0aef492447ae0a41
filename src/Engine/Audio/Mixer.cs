namespace Drossmere.Engine.Audio;

/// <summary>Brings all that sounds together. With no device attached, the voices only keep time.</summary>
public sealed class Mixer
{
    private readonly Lock gate = new();
    private readonly List<Voice> voices = [];

    public Mixer() => App.Current.Every(FramePhase.BeforeDrawing, () =>
    {
        if (HasOutput)
        {
            LookAhead();
        }
        else
        {
            Pass(App.Current.Clock.UnscaledFrameTime);
        }
    });

    /// <summary>Silences every source that does not ignore it; they go on where they were.</summary>
    public bool IsPaused { get; set; }

    /// <summary>Loudness of everything, from 0 to 1.</summary>
    public float Volume { get; set; } = 1;

    /// <summary>Loudness of the music, beside that of its source.</summary>
    public float MusicVolume { get; set; } = 1;

    /// <summary>Whether somebody calls <see cref="Mix"/>.</summary>
    public bool HasOutput { get; set; }

    /// <summary>Tells what begins to sound.</summary>
    public event Action<SoundClip>? Begins;

    /// <summary>Fills the buffer with the next moments, left and right in turn. May run on the device's own thread.</summary>
    public void Mix(Span<float> output)
    {
        output.Clear();
        lock (gate)
        {
            for (var i = voices.Count - 1; i >= 0; i--)
            {
                if (!voices[i].Mix(output, IsPaused, voices[i].Clip is Music ? MusicVolume : 1))
                {
                    Remove(i);
                }
            }
        }

        foreach (ref var sample in output)
        {
            sample = Limit(sample * Volume);
        }
    }

    /// <summary>Waits until everything that is heard has its samples: for recordings that run faster than the music is composed.</summary>
    public void CatchUp()
    {
        lock (gate)
        {
            Task.WaitAll(voices.Select(static voice => voice.Clip.Prepare()));
        }
    }

    internal void Add(Voice voice, SoundClip clip)
    {
        Begins?.Invoke(clip);
        if (HasOutput)
        {
            clip.Prepare();
        }

        lock (gate)
        {
            voices.Add(voice);
        }
    }

    /// <summary>Rounds off what is too loud: many coins at once must not crackle.</summary>
    private static float Limit(float sample)
    {
        const float Knee = 0.7f;
        var size = MathF.Abs(sample);
        return size <= Knee ? sample : MathF.CopySign(Knee + ((1 - Knee) * MathF.Tanh((size - Knee) / (1 - Knee))), sample);
    }

    private void LookAhead()
    {
        lock (gate)
        {
            foreach (var voice in voices)
            {
                voice.LookAhead();
            }
        }
    }

    private void Remove(int place)
    {
        var clip = voices[place].Clip;
        voices.RemoveAt(place);
        foreach (var other in voices)
        {
            if (other.Clip == clip)
            {
                return;
            }
        }

        clip.LetGo();
    }

    private void Pass(double seconds)
    {
        lock (gate)
        {
            for (var i = voices.Count - 1; i >= 0; i--)
            {
                if ((!IsPaused || voices[i].IgnoresPause) && !voices[i].Pass(seconds))
                {
                    Remove(i);
                }
            }
        }
    }
}
