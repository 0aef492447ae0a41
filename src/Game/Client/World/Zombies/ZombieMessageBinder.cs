using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Data.Tables;

namespace Drossmere.Game.Client.World.Zombies;

/// <summary>Introduces a kind of zombie when a floor reaches a level before the player's eyes.</summary>
public sealed class ZombieMessageBinder : FloorLevelBinder
{
    public ZombieKinds zombieKind { get; init; }

    protected override void CheckActive(bool init)
    {
        if (init || floorEntity.CurLevel != targetLevel || CreateEnemy.Introduction($"{zombieKind}") is not { } args)
        {
            return;
        }

        // Somebody may tap two finished rooms at once: each newcomer has a box to himself.
        if (MessageBoxManager.Instance?.IsOpen(ScreenStates.NewZombieMessageBox) == true)
        {
            ScreenManagerEx.Instance?.PendingAction(Open);
        }
        else
        {
            Open();
        }

        void Open() => MessageBoxManager.Instance?.Open(ScreenStates.NewZombieMessageBox, args);
    }
}
