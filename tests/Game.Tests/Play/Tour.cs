using Drossmere.Content.Panels;
using Drossmere.Core.Languages;
using Drossmere.Game.Client.Shell;

namespace Drossmere.Game.Tests.Play;

/// <summary>Opens all screens and boxes one after another, with something to read in each.</summary>
internal static class Tour
{
    /// <summary>Tells the name of each panel while it is open.</summary>
    public static IEnumerable<string> Through(WholeGame game)
    {
        foreach (var name in PanelCatalogue.Names)
        {
            Open(name);
            Live(game.App, 1);
            yield return name;
            MessageBoxManager.Instance.ClearMessageBox(false, MessageBoxResult.Cancel);
            ScreenManagerEx.Instance.ClosePanel(name);
            ScreenManagerEx.Instance.PushState(ScreenStates.MainMenu);
            Live(game.App, 0.5);
        }
    }

    /// <summary>Without the watchman, to whom so many boxes would look odd.</summary>
    private static void Live(App app, double seconds)
    {
        for (var left = seconds; left > 0; left -= 1 / 30.0)
        {
            app.Frame(1 / 30.0);
        }
    }

    private static void Open(string name)
    {
        if (ScreenManagerEx.Instance.Knows(name))
        {
            ScreenManagerEx.Instance.PushState(name);
            return;
        }

        var texts = Localization.Instance;
        MessageBoxManager.Instance.Open(name, new MessageBoxArgs
        {
            titleText = texts.Get("Start.NewerSave"),
            messageText = texts.Get("Start.NewerSave.Desc"),
            yesText = texts.Get(TranslationID.ConfirmButton),
            noText = texts.Get("Start.Quit"),
            level = "12",
            count = "12",
            iconName = "Marlo",
        });
    }
}
