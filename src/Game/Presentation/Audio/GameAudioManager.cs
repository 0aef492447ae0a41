/*
 * Keeps the scene's sounds in a dictionary that OnCreated fills from the child objects, keyed by
 * their names. Plain play and stop calls reach a child's own source through Find, while
 * PlayMultipleAudio adds voices to the same list so that a sound can overlap itself. IsSoundMute
 * holds back new effects, and Switch silences voices that already exist. The music is kept apart
 * through loopBgm and pendingBgm.
 */
using Drossmere.Engine.Audio;

namespace Drossmere.Game.Presentation.Audio;

/// <summary>
/// Everything that a scene lets be heard. Each child object is a sound, found by its name; one of them is the music.
/// </summary>
public sealed partial class GameAudioManager : Component
{
    /// <summary>
    /// Each list starts with the child's own source and only grows, so voices[0] can be read
    /// without a check.
    /// </summary>
    private readonly Dictionary<string, List<MultipleAudioUnit>> mutipleAudioDictionary = [];

    public static GameAudioManager Instance => App.Current.Scenes.Manager<GameAudioManager>();

    /// <summary>The most voices that one sound may have at a time.</summary>
    public int maxAudioCount { get; init; } = 10;

    /// <summary>Effects are switched off.</summary>
    public bool IsSoundMute { get; private set; }

    public void PlaySingleAudio(AudioName name) => PlaySingleAudio(name.ToString());

    /// <summary>Plays a sound from its start.</summary>
    public void PlaySingleAudio(string name)
    {
        if (!IsSoundMute)
        {
            Find(name)?.Play();
        }
    }

    public void PlayAudioIgnorePause(AudioName name) => PlayAudioIgnorePause(name.ToString());

    /// <summary>Plays a sound that is not playing yet, also while all others are paused.</summary>
    public void PlayAudioIgnorePause(string name)
    {
        if (!IsSoundMute && Find(name) is { IsPlaying: false } audio)
        {
            // Stays set on the source after this play.
            audio.IgnoresPause = true;
            audio.Play();
        }
    }

    public void PlayeInterruptSingleAudio(AudioName name) => InterruptPlaySingleAudio(name.ToString());

    public void InterruptPlaySingleAudio(string name)
    {
        Find(name)?.Stop();
        Find(name)?.Play();
    }

    public void RandomPitchPlayAudio(AudioName name) => PlayRandomPitchAudio(name.ToString());

    public void PlayRandomPitchAudio(string name)
    {
        if (Find(name) is { IsPlaying: false } audio)
        {
            // A draw of 0.5 gives a pitch of 0.75; the source keeps it until something sets
            // another.
            audio.Pitch = 0.5f + (Dice.NextSingle() / 2);
            audio.Play();
        }
    }

    public void StopSingleAudio(AudioName name) => StopSingleAudio(name.ToString());

    public void StopSingleAudio(string name) => Find(name)?.Stop();

    public void PlayMultipleAudio(AudioName name, object owner) => PlayMultipleAudio(name.ToString(), owner);

    /// <summary>Plays a sound for somebody beside those that already play it.</summary>
    public void PlayMultipleAudio(string name, object owner)
    {
        if (IsSoundMute || !mutipleAudioDictionary.TryGetValue(name, out var voices))
        {
            return;
        }

        var voice = voices.FindLast(unit => !unit.audio.IsPlaying);
        if (voice == null)
        {
            // The child's own source counts too: with a limit of 10, nine are added, and an
            // eleventh sound at the same time is dropped.
            if (voices.Count >= maxAudioCount)
            {
                return;
            }

            var first = voices[0].audio;
            voice = new MultipleAudioUnit(name, new SceneObject(name, first.Object).Add(new AudioSource { Clip = first.Clip, IsLooped = first.IsLooped }));
            voices.Add(voice);
        }

        // A reused voice changes hands, so its former owner can no longer stop it.
        voice.owner = owner;
        // The child's source may still have the pitch of a random play or of speech.
        voice.audio.Pitch = 1;
        voice.audio.Play();
    }

    public void StopMultipleAudio(AudioName name, object owner) => StopMultipleAudio(name.ToString(), owner);

    public void StopMultipleAudio(string name, object owner)
    {
        foreach (var voice in mutipleAudioDictionary.GetValueOrDefault(name) ?? [])
        {
            if (ReferenceEquals(voice.owner, owner))
            {
                voice.audio.Stop();
            }
        }
    }

    /// <summary>Switches every voice but the music, those included that are made later or belong to things in the world.</summary>
    public void SetEffectSwitch(bool on)
    {
        IsSoundMute = !on;
        foreach (var voice in mutipleAudioDictionary.Values.SelectMany(voices => voices))
        {
            // Music can be a child as well, and during a fade two pieces sound; switching either
            // here would upset its volume.
            if (!ReferenceEquals(voice.audio, loopBgm) && !ReferenceEquals(voice.audio, pendingBgm))
            {
                Switch(voice.audio, on);
            }
        }

        // Their sources need not be children of this object, so the dictionary may not hold them.
        foreach (var thing in App.Current.Scenes.FindAll<AudioSourceController>())
        {
            thing.FollowSwitch(on);
        }
    }

    public void MuteAllAudio()
    {
        SetSoundSwitch(false);
        SetEffectSwitch(false);
    }

    public void ResumeAllAudio()
    {
        // The stored choice decides, so what the player had switched off stays off.
        SetSoundSwitch(AudioSwitches.Music);
        SetEffectSwitch(AudioSwitches.Effects);
    }

    protected override void OnCreated()
    {
        loopBgm = loopBgmArray.Count > 0 ? loopBgmArray[StoredIndex()] : null;
        foreach (var child in Object.Children)
        {
            if (child.Get<AudioSource>() is { } audio)
            {
                // If two children share a name, the first is kept and the second cannot be found.
                mutipleAudioDictionary.TryAdd(child.Name, [new MultipleAudioUnit(child.Name, audio)]);
            }
        }
    }

    private static void Switch(AudioSource? audio, bool on)
    {
        if (audio != null)
        {
            audio.IsMuted = !on;
            // Switching on sets full volume, whatever it was before.
            audio.Volume = on ? 1 : 0;
        }
    }

    /// <summary>
    /// Gives only the first voice, so added ones are stopped through StopMultipleAudio; an unknown
    /// name gives null, and callers then do nothing.
    /// </summary>
    private AudioSource? Find(string name) => mutipleAudioDictionary.TryGetValue(name, out var voices) ? voices[0].audio : null;
}
