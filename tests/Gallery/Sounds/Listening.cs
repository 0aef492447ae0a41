using Drossmere.Engine.Audio;
using Drossmere.Game.Presentation.Audio;
using Drossmere.Game.Tests.Play;

namespace Drossmere.Gallery.Sounds;

/// <summary>Records 25 minutes of play: what a new player hears, then his music and his effects alone, then a later player's days with their battles. Tells how loud it is and how often each sound is heard.</summary>
internal static class Listening
{
    private const double Minutes = 25;

    public static void Write(string folder)
    {
        Directory.CreateDirectory(folder);
        Play(folder, "play", WholeGame.Pupil);
        Play(folder, "play-music", WholeGame.Pupil, effects: false);
        Play(folder, "play-effects", WholeGame.Pupil, music: false);
        Play(folder, "play-battles", WholeGame.AtTheCinema);
    }

    private static void Play(string folder, string name, Func<WholeGame> begin, bool music = true, bool effects = true)
    {
        using var game = begin();
        game.App.Preferences.Set("SettingConfig", 1);
        game.App.Preferences.Set("SoundSwitch", music ? 1 : 0);
        game.App.Preferences.Set("EffectSwitch", effects ? 1 : 0);
        GameAudioManager.Instance.UpdateSetting();
        GameAudioManager.Instance.ResumeAllAudio();

        var heard = new Dictionary<string, int>();
        game.App.Get<Mixer>().Begins += clip => heard[clip.Name] = heard.GetValueOrDefault(clip.Name) + 1;
        using var recorder = new Recorder(game.App, Path.Combine(folder, name + ".wav"));
        var end = game.App.Clock.GameTime + (Minutes * 60);
        new HastyPlayer(game).PlayUntil(() => game.App.Clock.GameTime > end);
        Console.WriteLine($"{name,-14} {recorder}");
        Console.WriteLine(string.Join(", ", heard.OrderByDescending(static sound => sound.Value).Select(static sound => $"{sound.Key} {sound.Value}")));
    }
}
