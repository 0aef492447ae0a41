/*
 * Goes through a row of screens and notes after each change whether the opening sound, the closing
 * sound or neither is playing. The order of the screens matters, since the sound depends on where
 * the player comes from.
 */
using Drossmere.Engine.Audio;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Presentation.Audio;
using Drossmere.Game.Tests.Play;

namespace Drossmere.Game.Tests.Screens;

public sealed class MenuSoundTests
{
    [Fact]
    public void GoingOnSoundsLikeOpeningAndGoingBackLikeClosing()
    {
        using var game = WholeGame.NewPlayer();
        var heard = new List<string>();
        foreach (var screen in new[]
        {
            ScreenStates.FloorMenu, ScreenStates.MapMenu, ScreenStates.CharacterMenu, ScreenStates.MapMenu,
            ScreenStates.EmptyMenu, ScreenStates.MainMenu, ScreenStates.EmptyMenu, ScreenStates.FloorMenu, ScreenStates.MainMenu,
        })
        {
            // Lets the last sound fade out, or it would be taken for that of the next change.
            game.Run(2);
            ScreenManagerEx.Instance.PushState(screen);
            heard.Add(Playing(AudioName.Open) ? "open" : Playing(AudioName.Close) ? "close" : "");
        }

        Assert.Equal(["open", "open", "close", "close", "", "", "", "open", "close"], heard);
    }

    /// <summary>
    /// The sources are found by name, so each object must be called like its AudioName value.
    /// </summary>
    private static bool Playing(AudioName sound) => GameAudioManager.Instance.Object.Find($"{sound}")!.Get<AudioSource>()!.IsPlaying;
}
