using Drossmere.Engine.Audio;

namespace Drossmere.Game.Presentation.Audio;

/// <summary>People talk in no language: a syllable for three letters, each of them at a height of his own.</summary>
public sealed partial class GameAudioManager
{
    /// <summary>Loudness of the music while somebody talks, and how fast it steps back and returns, a second.</summary>
    private const float Behind = 0.5f;
    private const float StepBack = 2;
    private const float Return = 0.4f;

    private const double Syllable = 0.15;
    private const int LettersInSyllable = 3;

    /// <summary>Hertz, as the sound was made, and between which voices lie.</summary>
    private const float UsualHeight = 315;
    private const int LowestVoice = 220;
    private const int HighestVoice = 420;

    private Routine? speech;

    public void Speak(string speaker, string text)
    {
        Hush();
        if (!IsSoundMute && text.Length > 0 && Find(nameof(AudioName.Speak)) is { } voice)
        {
            voice.Pitch = (LowestVoice + (speaker.Sum(static letter => letter * 37) % (HighestVoice - LowestVoice))) / UsualHeight;
            speech = StartRoutine(Talk(voice, Math.Ceiling((double)text.Length / LettersInSyllable) * Syllable / voice.Pitch));
        }
    }

    /// <summary>Whoever talks falls silent.</summary>
    public void Hush()
    {
        speech?.Stop();
        StopSingleAudio(AudioName.Speak);
    }

    protected override void OnUpdate()
    {
        var (mixer, isTalking) = (App.Current.Get<Mixer>(), Find(nameof(AudioName.Speak)) is { IsPlaying: true });
        mixer.MusicVolume = isTalking
            ? MathF.Max(Behind, mixer.MusicVolume - (StepBack * Clock.UnscaledFrameTime))
            : MathF.Min(1, mixer.MusicVolume + (Return * Clock.UnscaledFrameTime));
    }

    /// <summary>The call of the news is heard to its end first.</summary>
    private IEnumerator<Wait> Talk(AudioSource voice, double seconds)
    {
        yield return Wait.Until(() => Find(nameof(AudioName.News)) is not { IsPlaying: true });
        voice.Play();
        for (var end = Clock.RealTime + seconds; Clock.RealTime < end;)
        {
            yield return Wait.Frame;
        }

        voice.Stop();
    }
}
