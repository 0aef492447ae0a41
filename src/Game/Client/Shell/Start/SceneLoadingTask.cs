using Drossmere.Game.Client.Tutorial;
using Drossmere.Game.Core;

namespace Drossmere.Game.Client.Shell;

/// <summary>Last start-up step: loads the game scene, which then replaces the start.</summary>
public sealed class SceneLoadingTask : Component, ITask
{
    private SceneLoading? loading;

    public required string sceneName { get; init; }

    public bool IsDone { get; private set; }

    public float Progress => IsDone ? 1 : Math.Min(1, (loading?.Progress ?? 0) + 0.1f);

    public void StartTask()
    {
        TutorialManager.Instance?.Init();
        loading = App.Current.Scenes.Load(sceneName);
        loading.MayAppear = false;
    }

    protected override void OnUpdate()
    {
        if (loading is { Progress: >= SceneLoading.Ready } && !IsDone)
        {
            loading.MayAppear = true;
            IsDone = true;
        }
    }
}
