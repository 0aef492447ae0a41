namespace Drossmere.Game.Client.World.Zombies;

/// <summary>Something that was fired: takes along what its hit is worth.</summary>
public interface IBullet
{
    void BulletValue(int value, WeaponKind weapon);
}
