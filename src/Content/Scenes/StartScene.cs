using Drossmere.Content.Panels;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Game.Core;
using Drossmere.Game.Platform;
using Drossmere.Game.Service;

namespace Drossmere.Content.Scenes;

/// <summary>The logo and the loading bar, the steps behind them, and what lives on from here through all scenes.</summary>
internal static class StartScene
{
    private const string Name = "Start";

    public static SceneRecipe Recipe => new(Name, Build);

    private static void Build()
    {
        App.Current.Scenes.Keep(new SceneObject("Time").Add<TimeService>().Object);
        App.Current.Scenes.Keep(new SceneObject("Pictures").Add(new SpriteNameConverter
        {
            Atlases = [new SpriteAtlas("Icons")],
            MissingSprite = App.Current.Resources.Load<Sprite>("Icons/gift"),
        }).Object);
        new SceneObject("Server").Add<ServerManager>();
        new SceneObject("Tutorial").Add<TutorialManager>();
        var screens = new SceneObject("Screens");
        screens.Add(new ScreenManagerEx { startState = PanelCatalogue.StartMenu, screenStates = [new ScreenState(PanelCatalogue.StartMenu, PanelCatalogue.StartMenu)] });
        screens.Add<MessageBoxManager>();

        var steps = new SceneObject("Steps");
        steps.Add(new StartupController
        {
            configs =
            [
                new TaskConfig(steps.Add<OpenStartMenu>(), 0.5f, 1),
                new TaskConfig(steps.Add<VerifyGameDoc>(), 0.5f),
                new TaskConfig(steps.Add<InstallTask>(), 2, 2),
                new TaskConfig(steps.Add<CheckAdEnableTask>(), 0.5f),
                new TaskConfig(steps.Add<StartLogin>(), 3, 3),
                new TaskConfig(steps.Add(new SceneLoadingTask { sceneName = GameScene.Name }), 4, 4),
            ],
        });
    }

    /// <summary>Start-up step: shows the logo.</summary>
    private sealed class OpenStartMenu : Component, ITask
    {
        public bool IsDone { get; private set; }

        public float Progress => IsDone ? 1 : 0;

        public void StartTask()
        {
            ScreenManagerEx.Instance!.Initialize();
            IsDone = true;
        }
    }
}
