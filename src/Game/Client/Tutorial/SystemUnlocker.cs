using Drossmere.Game.Client.Shell;

namespace Drossmere.Game.Client.Tutorial;

/// <summary>Shows parts of a screen only once a mission is done, or only until then. Without such a mission they stay as they are.</summary>
public sealed class SystemUnlocker : Component
{
    private MissionItemModel? mission;

    public required int unlockMission { get; init; }

    /// <summary>Shows them as long as the mission is not done.</summary>
    public bool inverse { get; init; }

    public required IReadOnlyList<SceneObject> contents { get; init; }

    protected override void OnStarted()
    {
        mission = GameStateManager.Instance.TryGetMissionModel(unlockMission);
        if (mission != null)
        {
            mission.PropertyChanged += OnChanged;
            Show(mission.IsDone);
        }
    }

    protected override void OnDestroyed() => mission?.PropertyChanged -= OnChanged;

    private void OnChanged(object sender, string? name) => Show(mission!.IsDone);

    private void Show(bool isDone)
    {
        foreach (var part in contents)
        {
            part.Active = isDone != inverse;
        }
    }
}
