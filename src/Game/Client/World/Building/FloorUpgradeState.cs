namespace Drossmere.Game.Client.World.Building;

/// <summary>What can be done with a floor, or is being done.</summary>
public enum FloorUpgradeState
{
    None,
    CanUpgrade,
    Upgrading,
    UpgradeComplete,
    MaxLevel,
}
