/*
 * Keeps a zombie and the weapons that cover him in step. Contact with a weapon's range registers
 * him there and the end of contact takes him out, while enemyWeapons remembers who has him, so
 * that a weapon is told only once. RemoveZombieFromWeapons takes him out of all of them together.
 * The weapons in turn call OpenSpecialEffects, which makes or recycles the effects attached to
 * him.
 */
using Drossmere.Core;
using Drossmere.Engine.Physics;
using Drossmere.Game.Presentation.Effects;

namespace Drossmere.Game.Client.World.Zombies;

/// <summary>Tells the weapons into whose range a zombie comes, and shows that he is being fired at.</summary>
public sealed class UnderFire : Component, IContactListener
{
    private readonly HashSet<IWeapon> enemyWeapons = [];
    private ZombieController zombie = null!;
    private SceneObject? bulletEffectEntity;
    private SceneObject? fireEffectEntity;
    private bool effectOpen;

    public Template? bulletEffects { get; init; }

    public Template? fireEffects { get; init; }

    /// <summary>Shows that he is being fired at, or no longer.</summary>
    public void OpenSpecialEffects(bool open, FireEffect kind)
    {
        // Closing goes through at any time, but opening is refused for one who flies, is dead or
        // already shows something. A firing gun asks in every frame, and without effectOpen each
        // call would recycle and remake the effect.
        if (open && (zombie.ZombieFlying() || zombie.IsDead || effectOpen))
        {
            return;
        }

        effectOpen = open;
        if (kind is FireEffect.Bullet or FireEffect.All)
        {
            Show(ref bulletEffectEntity, open ? bulletEffects : null);
        }

        if (kind is FireEffect.Fire or FireEffect.All)
        {
            Show(ref fireEffectEntity, open ? fireEffects : null);
        }
    }

    public void OnContactBegan(Collider other)
    {
        if (Tag.CheckTag(other, Tag.Weapon) && zombie.IsAwake && !zombie.ZombieFlying() && other.Object.GetAbove<IWeapon>() is { } weapon && enemyWeapons.Add(weapon))
        {
            weapon.RegisterZombie(zombie);
        }
    }

    public void OnContactEnded(Collider other)
    {
        if (Tag.CheckTag(other, Tag.Weapon) && other.Object.GetAbove<IWeapon>() is { } weapon && enemyWeapons.Remove(weapon))
        {
            OpenSpecialEffects(false, FireEffect.All);
            weapon.UnRegisterZombie(zombie);
        }
    }

    /// <summary>He is no target any more.</summary>
    internal void RemoveZombieFromWeapons()
    {
        // Unregistering can lead back into OpenSpecialEffects, but that doesn't touch this set,
        // which is cleared only after the loop.
        foreach (var weapon in enemyWeapons)
        {
            weapon.UnRegisterZombie(zombie);
        }

        enemyWeapons.Clear();
        OpenSpecialEffects(false, FireEffect.All);
    }

    protected override void OnCreated() => zombie = Get<ZombieController>()!;

    protected override void OnDestroyed() => OpenSpecialEffects(false, FireEffect.All);

    private void Show(ref SceneObject? effect, Template? template)
    {
        if (effect.IsAlive())
        {
            ParticlePool.Instance?.RecycleFx(effect);
        }

        effect = template == null ? null : ParticlePool.Instance?.CreateFxDynamic(template, Object.Position + zombie.EffectOffset, Object.Rotation, Object);
    }
}
