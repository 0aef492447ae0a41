namespace Drossmere.Engine.Audio;

/// <summary>One clip being played. The game tunes it, the sound device's thread reads it.</summary>
internal sealed class Voice(SoundClip clip, double start, Take take)
{
    /// <summary>Loudness never jumps: a full change takes this many samples, about 6 ms.</summary>
    private const float Ramp = 1f / 256;

    private double place = start * SoundClip.Rate;
    private float gain = start > 0 ? 0 : -1;
    private volatile float volume;
    private volatile float pitch = 1;
    private volatile bool isLooped;
    private volatile bool ignoresPause;
    private volatile bool isEnding;
    private volatile bool isOver;

    public bool IsOver => isOver || isEnding;

    public double Time => place / SoundClip.Rate;

    public SoundClip Clip => clip;

    public bool IgnoresPause => ignoresPause;

    public void Tune(float newVolume, float newPitch, bool loop, bool ignorePause) => (volume, pitch, isLooped, ignoresPause) = (newVolume, newPitch * take.Pitch, loop, ignorePause);

    /// <summary>Has made what is heard next. What is switched off goes round and round.</summary>
    public void LookAhead()
    {
        if (volume > 0)
        {
            clip.LookAhead((clip.Frames - place) / SoundClip.Rate);
        }
    }

    public void End() => isEnding = true;

    /// <summary>Adds a share of its sound to both sides; false when it has nothing more to say.</summary>
    public bool Mix(Span<float> output, bool paused, float share)
    {
        if (clip.Ready is not { } samples)
        {
            return !isEnding;
        }

        // A sound that begins at its beginning needs no ramp: its attack would be lost.
        gain = gain < 0 ? volume * share : gain;
        var isSilent = paused && !ignoresPause;
        for (var i = 0; i < output.Length; i += 2)
        {
            var target = isEnding || isSilent ? 0 : volume * share;
            gain += Math.Clamp(target - gain, -Ramp, Ramp);
            if (gain <= 0 && (isEnding || isSilent))
            {
                break;
            }

            output[i] += Read(samples, 0) * gain;
            output[i + 1] += Read(samples, clip.Channels - 1) * gain;
            place += pitch;
            if (place < clip.Frames)
            {
                continue;
            }

            if (!StartAgain())
            {
                return false;
            }

            clip.GoOn();
            samples = clip.Ready ?? samples;
        }

        isOver = isEnding && gain <= 0;
        return !isOver;
    }

    /// <summary>Lets time pass where nobody listens.</summary>
    public bool Pass(double seconds)
    {
        place += seconds * SoundClip.Rate * pitch;
        return !isEnding && (place < clip.Frames || StartAgain());
    }

    private bool StartAgain()
    {
        if (isLooped && clip.Frames > 0)
        {
            place %= clip.Frames;
            return true;
        }

        isOver = true;
        return false;
    }

    /// <summary>The sound at its place, between two samples when the pitch is changed.</summary>
    private float Read(short[] samples, int side)
    {
        var frame = (int)place;
        var next = frame + 1 < clip.Frames ? frame + 1 : isLooped ? 0 : frame;
        var share = (float)(place - frame);
        var first = take.Number * clip.Frames;
        var (here, there) = (samples[((first + frame) * clip.Channels) + side], samples[((first + next) * clip.Channels) + side]);
        return (here + ((there - here) * share)) / short.MaxValue;
    }
}
