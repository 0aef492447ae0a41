namespace Drossmere.Game.Client.World.Scene;

/// <summary>How far away the camera stands in a level, by the floors that have been built there.</summary>
/// <param name="configs">From so many floors on, so far.</param>
public sealed record LevelCameraConfig(string itemID, params IReadOnlyList<(int baseFloorNum, float distance)> configs)
{
    /// <summary>None when the level says nothing for so few floors.</summary>
    public float? DistanceFor(int floors)
    {
        var known = configs.Where(step => step.baseFloorNum <= floors).ToList();
        return known.Count > 0 ? known.MaxBy(static step => step.baseFloorNum).distance : null;
    }
}
