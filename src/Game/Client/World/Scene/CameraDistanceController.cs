/*
 * Keeps the scene camera's target distance in step with the player's current level and its floor
 * count: changes in either level state lead to a check, whose result SceneCameraController glides
 * to unless another distance is locked.
 */
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Data;

namespace Drossmere.Game.Client.World.Scene;

/// <summary>Steps back with the camera as the house grows.</summary>
public sealed class CameraDistanceController : Component
{
    /// <summary>For each round of a house, and for side trips.</summary>
    public required IReadOnlyList<LevelCameraConfig> levelCameraConfigs { get; init; }

    private static PlayerMessage Player => PlayerCharacter.Instance.PlayerMsg;

    protected override void OnStarted()
    {
        Player.LevelState.PropertyChanged += OnLevelChanged;
        Player.LevelBranchState.PropertyChanged += OnLevelChanged;
        // The events tell only of later changes, so the present level is looked up once here.
        Check();
    }

    protected override void OnDestroyed()
    {
        Player.LevelState.PropertyChanged -= OnLevelChanged;
        Player.LevelBranchState.PropertyChanged -= OnLevelChanged;
    }

    private void OnLevelChanged(object sender, string? name)
    {
        // State counts too, because it decides which of the two levels is read.
        if (name is nameof(LevelMessage.ItemID) or nameof(LevelMessage.FloorCount) or nameof(LevelMessage.State))
        {
            Check();
        }
    }

    private void Check()
    {
        var (id, floors) = Player.LevelState switch
        {
            { State: LevelState.InBranch } => (Player.LevelBranchState.ItemID, Player.LevelBranchState.FloorCount),
            { State: LevelState.InMain } level => (level.ItemID, level.FloorCount),
            _ => ("", 0),
        };
        // With steps (1, 20) and (4, 30), 3 floors give 20; 0 floors or an unlisted level give
        // null, and the last distance stays.
        if (levelCameraConfigs.FirstOrDefault(config => config.itemID == id)?.DistanceFor(floors) is { } distance)
        {
            SceneCameraController.Instance.SetDistance(distance);
        }
    }
}
