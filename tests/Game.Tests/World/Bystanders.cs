using Drossmere.Content.Panels;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Engine.Graphics;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Presentation.Audio;
using Drossmere.Rules.Data;

namespace Drossmere.Game.Tests.World;

/// <summary>The managers that everybody counts on, for tests of a single scene: they are there, do nothing by themselves, and whoever plays knows all lessons.</summary>
internal static class Bystanders
{
    /// <param name="models">The models of screens that the scene asks for.</param>
    public static void Join(params IReadOnlyList<Func<IViewModel>> models)
    {
        var lessons = new SceneObject("Lessons").Add(new TutorialManager { Enabled = false });
        Array.ForEach(Enum.GetValues<ConditionTutorialStage>(), lessons.SaveConditonTutorialState);
        var managers = new SceneObject("Managers");
        managers.Has(
            new ScreenManagerEx { screenStates = [.. PanelCatalogue.Screens.Select(static screen => new ScreenState(screen.name))] },
            new MessageBoxManager(),
            new ToastController(),
            new RewardPopManager { Show = static (_, _, _) => { } },
            new UIPopManager { Show = static (_, _, _) => { } },
            new GameAudioManager(),
            new UpdateMono(),
            new SceneSwitchController { Enabled = false });
        managers.Add(new ViewModelManager { Recipes = models });
        if (App.Current.Scenes.Single<SceneCameraController>() == null)
        {
            new SceneObject("Nobody's camera").Add(new SceneCameraController { Enabled = false, sceneCamera = new Camera { Enabled = false } });
        }
    }
}
