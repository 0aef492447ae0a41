namespace Drossmere.Game.Client.World.Zombies;

/// <summary>What is seen on a zombie while a turret fires at it.</summary>
public enum FireEffect
{
    Fire,
    Bullet,
    All,
}
