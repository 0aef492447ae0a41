using Drossmere.Game.Client.World.Building;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.World.Zombies;

/// <summary>Introduces a kind of zombie when a floor reaches a level before the player's eyes.</summary>
public sealed class ZombieMessageBinder : FloorLevelBinder
{
    public ZombieKinds zombieKind { get; init; }

    protected override void CheckActive(bool init)
    {
        if (!init && floorEntity.CurLevel == targetLevel)
        {
            ZombieIntroduction.OpenZombieKindMessageBox(this, $"{zombieKind}");
        }
    }
}
