namespace Drossmere.Game.Client.World.Zombies;

/// <summary>A turret. Zombies tell it themselves when they come into its range and when they leave or fall asleep.</summary>
public interface IWeapon
{
    void RegisterZombie(ZombieController zombie);

    void UnRegisterZombie(ZombieController zombie);
}
