using Drossmere.Game.Client.World.Building;

namespace Drossmere.Game.Client.World.Rescue;

/// <summary>Brings patients as soon as a floor has been improved and the player has nothing else to look at.</summary>
public sealed class RescueSurvivorBinder : FloorLevelBinder
{
    protected override void CheckActive(bool init)
    {
        if (!init && floorEntity.CurLevel == targetLevel)
        {
            AfterLook(static () => SaveSurvivorController.Instance?.StartSaveSurvivorMission());
        }
    }
}
