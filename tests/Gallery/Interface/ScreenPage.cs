using Drossmere.Content;
using Drossmere.Content.Panels;
using Drossmere.Core.Languages;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Scene;

namespace Drossmere.Gallery.Interface;

/// <summary>The screens and boxes of the running game, over the first house.</summary>
internal static class ScreenPage
{
    /// <summary>A page for each, by the name under which the game opens it, and one that says it in German.</summary>
    public static IEnumerable<KeyValuePair<string, Page>> All => PanelCatalogue.Names.SelectMany(static name => new KeyValuePair<string, Page>[]
    {
        new(name, new Page(() => Show(name, Language.ENU))),
        new($"{name}-german", new Page(() => Show(name, Language.DEU))),
    });

    /// <summary>The game at its first house.</summary>
    public static void Play()
    {
        var app = App.Current;
        foreach (var earlier in Directory.GetFiles(app.Folders.Data, "*.json"))
        {
            File.Delete(earlier);
        }

        DataPackage.Write(app.Folders.Package);
        GameContent.Register(app, lessons: []);
        app.Scenes.Load(GameContent.FirstScene);
        while (app.Scenes.Single<StartupController>() != null || app.Scenes.Single<SceneSwitchController>() is not { IsReady: true })
        {
            app.Frame(1.0 / 30);
        }
    }

    public static void Show(string name, Language language)
    {
        Play();
        Localization.Instance.SetLanguage(language);
        if (ScreenManagerEx.Instance.Knows(name))
        {
            ScreenManagerEx.Instance.PushState(name);
        }
        else
        {
            MessageBoxManager.Instance.Open(name);
        }

        for (var frame = 0; frame < 30; frame++)
        {
            App.Current.Frame(1.0 / 30);
        }
    }
}
