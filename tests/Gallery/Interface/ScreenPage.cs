using Drossmere.Content;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Rules.Core.Languages;

namespace Drossmere.Gallery.Interface;

/// <summary>A screen of the running game, over the first house.</summary>
internal static class ScreenPage
{
    public static Action Shop(Language language) => () => Show(language, static () => ScreenManagerEx.Instance!.PushState(ScreenStates.ShopMenu));

    public static Action Wheel(Language language) => () => Show(language, static () => MessageBoxManager.Instance!.Open(ScreenStates.LuckySpinMessageBox));

    private static void Show(Language language, Action open)
    {
        var app = App.Current;
        foreach (var earlier in Directory.GetFiles(app.Folders.Data, "*.json"))
        {
            File.Delete(earlier);
        }

        DataPackage.Write(app.Folders.Package);
        GameContent.Register(app, lessons: []);
        app.Scenes.Load(GameContent.FirstScene);
        while (app.Scenes.Single<StartupController>() != null || SceneSwitchController.Instance is not { IsReady: true })
        {
            app.Frame(1.0 / 30);
        }

        Localization.Instance.SetLanguage(language);
        open();
        for (var frame = 0; frame < 30; frame++)
        {
            app.Frame(1.0 / 30);
        }
    }
}
