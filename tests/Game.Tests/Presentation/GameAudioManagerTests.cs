/*
 * Checks the music, effects and speech of a GameAudioManager by the state of its sources.
 * EnterScene builds a manager with a source for each AudioName, and Sound finds such a source by
 * that name. Run lets frames of 0.05 seconds pass, as fades and speech take time. Effects and
 * their switch are checked without a frame in between, so they have to act at once.
 */
using Drossmere.Engine.Audio;
using Drossmere.Game.Presentation.Audio;

namespace Drossmere.Game.Tests.Presentation;

public sealed class GameAudioManagerTests : GameTest
{
    private GameAudioManager manager;

    public GameAudioManagerTests() => manager = EnterScene();

    [Fact]
    public void MusicFadesOverInRealTimeAndOnlyOnce()
    {
        // Stops game time, so the fade has to run on real time.
        App.Clock.TimeScale = 0;
        manager.FadeBgm(1.5f, "BattleBGM");
        // Comes while the first fade is running and must be dropped: Chapter1BGM does not play at
        // the end.
        manager.FadeBgm(1.5f, "Chapter1BGM");
        Run(0.75);
        Assert.InRange(Sound("BGM").Volume, 0.4f, 0.6f);
        Assert.InRange(Sound("BattleBGM").Volume, 0.4f, 0.6f);

        // Makes 1.55 seconds in all, just past the 1.5 of the fade.
        Run(0.8);
        Assert.Equal((false, true, false), (Sound("BGM").IsPlaying, Sound("BattleBGM").IsPlaying, Sound("Chapter1BGM").IsPlaying));
    }

    [Fact]
    public void MusicThatIsSwitchedOffWhileItChangesStaysOff()
    {
        manager.FadeBgm(1, "BattleBGM");
        Run(0.5);
        // Falls in the middle of the fade, whose second half must not bring the sound back.
        manager.SetSoundSwitch(false);
        Run(1);
        Assert.True(Sound("BattleBGM").IsMuted);
    }

    [Fact]
    public void AFadeThatIsCutShortDoesNotKeepLaterMusicOut()
    {
        manager.FadeBgm(2, "BattleBGM");
        // Breaks off the fade. Were it still held to be running, the next FadeBgm would be dropped
        // like a second one.
        manager.Object.Active = false;
        manager.Object.Active = true;

        manager.FadeBgm(1, "Chapter1BGM");
        Run(1.1);

        Assert.True(Sound("Chapter1BGM").IsPlaying);
    }

    [Fact]
    public void TheSwitchesActAloneAndLast()
    {
        App.Preferences.Set("SettingConfig", 1);
        App.Preferences.Set("SoundSwitch", 0);
        App.Preferences.Set("EffectSwitch", 1);
        // The first manager came in before these settings were made, so a new one has to start
        // with them.
        SceneObject.DestroyNow(manager.Object);
        manager = EnterScene();

        Assert.True(Sound("BGM").IsMuted);
        manager.PlaySingleAudio(AudioName.GetGold);
        Assert.True(Sound("GetGold").IsPlaying);

        manager.SetEffectSwitch(false);
        manager.PlaySingleAudio(AudioName.Boom);
        manager.PlayMultipleAudio(AudioName.Building, this);
        Assert.False(Sound("Boom").IsPlaying);
        Assert.False(Sound("Building").IsPlaying);
    }

    [Fact]
    public void WhatRoarsInTheWorldIsSilentWhileEffectsAreOff()
    {
        var engine = new SceneObject("Helicopter").Add(new AudioSource { Clip = new SoundClip("Helicopter", 10, () => []), IsLooped = true });
        // The source is none of the manager's own, so this has to carry the effect switch to it.
        engine.Object.Add(new AudioSourceController());
        Run(0.1);
        Assert.Equal((true, false), (engine.IsPlaying, engine.IsMuted));
        manager.SetEffectSwitch(false);
        Assert.True(engine.IsMuted);
        manager.SetEffectSwitch(true);
        Assert.Equal((true, false), (engine.IsPlaying, engine.IsMuted));
    }

    [Fact]
    public void MusicThatHasEndedCanBeginAgain()
    {
        manager.FadeOutBgm();
        Run(2.1);
        Assert.False(Sound("BGM").IsPlaying);
        // The fade-out has brought the volume down, so a new start has to bring it back to 1 as
        // well.
        manager.FadeBgm(1, "BGM");
        Run(1.1);
        Assert.Equal((true, 1), (Sound("BGM").IsPlaying, Sound("BGM").Volume));
    }

    [Fact]
    public void EverybodyWhoWorksIsHeardUpToTen()
    {
        // Each is an owner with a voice of his own. One of the eleven goes without, and stopping
        // the sound for one owner silences only his voice.
        var workers = Enumerable.Range(0, 11).Select(_ => new object()).ToArray();
        foreach (var worker in workers)
        {
            manager.PlayMultipleAudio(AudioName.Building, worker);
        }

        Assert.Equal(10, Voices().Count(voice => voice.IsPlaying));
        manager.StopMultipleAudio(AudioName.Building, workers[3]);
        Assert.Equal(9, Voices().Count(voice => voice.IsPlaying));

        IEnumerable<AudioSource> Voices() => Sound("Building").Object.GetAllBelow<AudioSource>();
    }

    /// <summary>A syllable for three letters; the music steps back for it.</summary>
    [Fact]
    public void TalkIsAsLongAsItsText()
    {
        // 30 letters make 10 syllables, which have to last longer than 0.9 seconds and less than
        // 3.9.
        manager.Speak("Marlo", new string('z', 30));
        Run(0.9);
        Assert.Equal((true, 0.5f), (Sound("Speak").IsPlaying, App.Get<Mixer>().MusicVolume));
        // Kept to show that Juno speaks at another pitch than Marlo.
        var height = Sound("Speak").Pitch;
        Run(3);
        Assert.Equal((false, 1), (Sound("Speak").IsPlaying, App.Get<Mixer>().MusicVolume));

        manager.Speak("Juno", "Hello!");
        Assert.NotEqual(height, Sound("Speak").Pitch);
        manager.Hush();
        Run(0.5);
        Assert.False(Sound("Speak").IsPlaying);
    }

    private static GameAudioManager EnterScene()
    {
        // Inactive until everything is in place, so that the manager wakes to a scene that has its
        // sources.
        var root = new SceneObject("Audio") { Active = false };
        foreach (var name in Enum.GetNames<AudioName>())
        {
            // Looped, so a source that has fallen silent did not simply reach its end.
            new SceneObject(name, root).Add(new AudioSource { Clip = new SoundClip(name, 10, () => []), IsLooped = true });
        }

        var made = root.Add(new GameAudioManager { loopBgmArray = [root.Find("BGM")!.Get<AudioSource>()!] });
        root.Active = true;
        return made;
    }

    private AudioSource Sound(string name) => manager.Object.Find(name)!.Get<AudioSource>()!;

    private void Run(double seconds)
    {
        for (var time = 0.0; time < seconds; time += 0.05)
        {
            App.Frame(0.05);
        }
    }
}
