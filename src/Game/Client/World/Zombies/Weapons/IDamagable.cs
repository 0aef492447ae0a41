namespace Drossmere.Game.Client.World.Zombies;

/// <summary>With what somebody was hit.</summary>
public enum WeaponKind
{
    /// <summary>Takes as many hits as the zombie has health.</summary>
    Gun,
    Cannon,
    Other,
}

/// <summary>Something that can be hit.</summary>
public interface IDamagable
{
    /// <param name="cost">Gold that it is worth if this hit is the last.</param>
    void OnDamage(WeaponKind weapon, int cost);
}
