using Drossmere.Core;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Game.Client.World.Scene;

namespace Drossmere.Game.Client.Shell;

/// <summary>Last start-up step: loads the game scene, which replaces the start, and waits for its first level.</summary>
public sealed class SceneLoadingTask : Component, ITask
{
    private SceneLoading? loading;

    public required string sceneName { get; init; }

    public bool IsDone => loading is { IsDone: true } && SceneSwitchController.Instance.IsLevelThere;

    public float Progress => (loading?.Progress ?? 0) / 2;

    public void StartTask()
    {
        TutorialManager.Instance.Init();
        loading = App.Current.Scenes.Load(sceneName);
    }
}
