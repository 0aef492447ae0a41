using Drossmere.Engine.Audio;
using Drossmere.Rules.Platform;

namespace Drossmere.Game.Presentation.Audio;

/// <summary>The music, which fades in real time from one piece to the next and goes on in the next scene.</summary>
public sealed partial class GameAudioManager
{
    /// <summary>Preference: which piece of <see cref="loopBgmArray"/> plays.</summary>
    private const string GameBGMAudioKey = "Game.CurrentBGM.Audio";

    /// <summary>Music that goes on while all other sounds are paused.</summary>
    private const string LastingMusic = "InGame_BGM";

    private const float bgmFadeInTime = 2;

    private AudioSource? loopBgm;
    private AudioSource? pendingBgm;

    /// <summary>Loudness of the music at the end of a fade.</summary>
    public float maxSfxVolume { get; init; } = 1;

    /// <summary>Whether the music starts with the scene.</summary>
    public bool bgmOnEnable { get; init; } = true;

    public IReadOnlyList<AudioSource> loopBgmArray { get; init; } = [];

    private static MusicMemory Memory => App.Current.Get<MusicMemory>();

    /// <summary>Switches the music, and what is just taking over from it.</summary>
    public void SetSoundSwitch(bool on)
    {
        Switch(loopBgm, on);
        Switch(pendingBgm, on);
    }

    /// <summary>Follows the stored switches; true when the music is off.</summary>
    public bool UpdateSetting()
    {
        IsSoundMute = !AudioSwitches.Effects;
        if (loopBgm == null)
        {
            return false;
        }

        loopBgm.IsMuted = !AudioSwitches.Music;
        loopBgm.IgnoresPause |= loopBgm.Object.Name == LastingMusic;
        return loopBgm.IsMuted;
    }

    /// <summary>Lets another piece take over; ignored while a fade is under way.</summary>
    public void FadeBgm(float duration, string? dest)
    {
        if (dest == null || pendingBgm != null || loopBgm?.Object.Name == dest || Find(dest) is not { } next)
        {
            return;
        }

        pendingBgm = next;
        next.IsMuted = !AudioSwitches.Music;
        if (loopBgm == null)
        {
            loopBgm = next;
            StartRoutine(XIn(duration, next, () => pendingBgm = null));
            return;
        }

        StartRoutine(XFade(duration, loopBgm, next, () => (loopBgm, pendingBgm) = (next, null)));
    }

    public void FadeOutBgm()
    {
        if (loopBgm != null)
        {
            StartRoutine(XOut(bgmFadeInTime, loopBgm));
        }
    }

    /// <summary>Plays the next piece of the list, the first after the last.</summary>
    public void ChangeBGMAudio()
    {
        loopBgm?.Stop();
        if (loopBgmArray.Count == 0)
        {
            return;
        }

        var index = (StoredIndex() + 1) % loopBgmArray.Count;
        StoredInt.SetValue(GameBGMAudioKey, index);
        loopBgm = loopBgmArray[index];
        UpdateSetting();
        loopBgm.Play();
    }

    /// <summary>Remembers the music, so that the next scene can go on with it.</summary>
    public void StoreBgmState()
    {
        if (loopBgm != null)
        {
            (Memory.previousBgm, Memory.bgmPlayTime) = (loopBgm.Clip?.Name, loopBgm.Time);
        }
    }

    public void ResumeAudioPlay()
    {
        if (loopBgm != null && !UpdateSetting() && !loopBgm.IsPlaying)
        {
            loopBgm.Play();
        }
    }

    protected override void OnEnabled()
    {
        if (!bgmOnEnable)
        {
            return;
        }

        if (loopBgm is { IsPlaying: false })
        {
            if (Memory.previousBgm == loopBgm.Clip?.Name && Memory.previousBgm != null)
            {
                loopBgm.Time = Memory.bgmPlayTime;
                StartRoutine(XIn(bgmFadeInTime, loopBgm));
            }
            else
            {
                loopBgm.Play();
            }
        }

        UpdateSetting();
    }

    protected override void OnStarted() => UpdateSetting();

    /// <summary>A fade that is cut short must not keep later music out.</summary>
    protected override void OnDisabled() => pendingBgm = null;

    /// <summary>The stored piece, or the first when the list has become shorter.</summary>
    private int StoredIndex()
    {
        var index = StoredInt.GetValue(GameBGMAudioKey);
        return index >= 0 && index < loopBgmArray.Count ? index : 0;
    }

    private IEnumerator<Wait> XIn(float duration, AudioSource source, Action? callback = null)
    {
        source.Volume = 0;
        if (!source.IsPlaying)
        {
            source.Play();
        }

        return Fade(duration, time => source.Volume = time * maxSfxVolume, callback);
    }

    private IEnumerator<Wait> XOut(float duration, AudioSource source)
    {
        var loud = source.Volume;
        return Fade(duration, time => source.Volume = loud * (1 - time), () =>
        {
            source.Stop();
            source.Volume = maxSfxVolume;

            // The same piece may begin again.
            loopBgm = loopBgm == source ? null : loopBgm;
        });
    }

    private IEnumerator<Wait> XFade(float duration, AudioSource from, AudioSource to, Action callback)
    {
        if (!to.IsPlaying)
        {
            to.Volume = 0;
            to.Play();
        }

        var loud = from.Volume;
        return Fade(duration, time => (from.Volume, to.Volume) = (loud * (1 - time), time * maxSfxVolume), () =>
        {
            from.Stop();
            callback();
        });
    }

    private static IEnumerator<Wait> Fade(float duration, Action<float> step, Action? callback)
    {
        for (var start = Clock.RealTime; Clock.RealTime < start + duration;)
        {
            step((float)((Clock.RealTime - start) / duration));
            yield return Wait.Frame;
        }

        step(1);
        callback?.Invoke();
    }

    /// <summary>Outlives the scenes.</summary>
    private sealed class MusicMemory
    {
        public string? previousBgm { get; set; }

        public double bgmPlayTime { get; set; }
    }
}
