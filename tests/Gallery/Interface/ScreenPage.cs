using Drossmere.Content;
using Drossmere.Content.Panels;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Scene;

namespace Drossmere.Gallery.Interface;

/// <summary>The screens and boxes of the running game, over the first house.</summary>
internal static class ScreenPage
{
    /// <summary>A page for each, by the name under which the game opens it.</summary>
    public static IEnumerable<KeyValuePair<string, Page>> All => PanelCatalogue.Names.Select(static name => KeyValuePair.Create(name, new Page(() => Show(name))));

    /// <summary>The game at its first house. The preferences stay, since they hold the language.</summary>
    public static void Play()
    {
        var app = App.Current;
        foreach (var earlier in Directory.GetFiles(app.Folders.Data, "*.json").Where(static file => Path.GetFileName(file) != "preferences.json"))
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

    public static void Show(string name)
    {
        Play();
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
