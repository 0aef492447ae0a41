using Drossmere.Game.Client.Shell;

namespace Drossmere.Game.Client.Tutorial;

/// <summary>Shows parts of a screen only once a mission is done, or only until then.</summary>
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
        mission?.PropertyChanged += OnChanged;
        Show();
    }

    protected override void OnDestroyed() => mission?.PropertyChanged -= OnChanged;

    private void OnChanged(object sender, string? name) => Show();

    private void Show()
    {
        foreach (var part in contents)
        {
            part.Active = mission is { IsDone: true } != inverse;
        }
    }
}
