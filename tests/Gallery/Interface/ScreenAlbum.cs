/*
 * Runs a whole game in a window of the given size, tours its panels in one language and saves each
 * as a PNG named after it.
 */
using Drossmere.Core.Languages;
using Drossmere.Engine.Graphics.Baking;
using Drossmere.Engine.Window;
using Drossmere.Game.Tests.Play;

namespace Drossmere.Gallery.Interface;

/// <summary>Draws every screen and box of a language into a file of its own.</summary>
internal static class ScreenAlbum
{
    public static void Write(string folder, int width, int height, Language language)
    {
        Directory.CreateDirectory(folder);
        using var game = WholeGame.WithSquad();
        // Made after the game and so disposed before it, since it uses the game's app.
        using var window = new GameWindow(game.App, new WindowOptions("Gallery", game.App.Folders, width, height));
        Localization.Instance.Language = language;
        foreach (var panel in Tour.Through(game))
        {
            window.Frame(0.02);
            // Comes after the frame and before saving, so that baking is finished when the picture
            // is taken.
            game.App.Get<Baker>().Finish();
            window.Save(Path.Combine(folder, $"{panel.Name}.png"));
        }
    }
}
