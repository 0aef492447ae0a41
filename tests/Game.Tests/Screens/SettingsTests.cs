using Drossmere.Engine.Audio;
using Drossmere.Game.Presentation.Audio;
using Drossmere.Game.Tests.Play;

namespace Drossmere.Game.Tests.Screens;

public sealed class SettingsTests
{
    [Fact]
    public void SettingsWorkAtOnceAndLast()
    {
        var game = WholeGame.NewPlayer();
        game.Run(3);
        Assert.Equal([("Chapter1BGM", false)], Music(game));

        game.Tap("settings").Run(0.5).Tap("Switch", beside: "Music").Tap("next", beside: "Language").Run(0.5);
        Assert.True(game.Sees("Français") && game.Sees("Réglages") && game.Sees("Carte"));
        Assert.Equal([("Chapter1BGM", true)], Music(game));

        using var later = game.Restart();
        later.Run(3);
        Assert.True(later.Sees("Carte"));
        Assert.Equal([("Chapter1BGM", true)], Music(later));
        later.Tap("settings").Run(0.5).Tap("Switch", beside: "Musique").Run(0.1);
        Assert.Equal([("Chapter1BGM", false)], Music(later));
    }

    /// <summary>What is playing, and whether it is silent.</summary>
    private static (string, bool)[] Music(WholeGame game) => [.. GameAudioManager.Instance.Object.Children
        .Where(sound => sound.Name.EndsWith("BGM", StringComparison.Ordinal) && sound.Get<AudioSource>()!.IsPlaying)
        .Select(sound => (sound.Name, sound.Get<AudioSource>()!.IsMuted))];
}
