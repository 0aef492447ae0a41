/*
 * Hands its stored gold and weapon kind to whatever it hits, then switches itself off instead of
 * being destroyed, so that Magazine can fire it again. Magazine calls BulletValue once, when it
 * makes the bullet, while OnEnabled restarts the lifetime for each shot.
 */
using Drossmere.Engine.Physics;
using Drossmere.Game.Presentation.Effects;

namespace Drossmere.Game.Client.World.Zombies;

/// <summary>Flies straight on until it hits a zombie or the ground.</summary>
public sealed class Bullet : Component, IBullet, IContactListener
{
    private Timer hideTimer;
    private int money;
    private WeaponKind weaponKind;

    /// <summary>Seconds after which it is lost.</summary>
    public float delayTime { get; init; } = 2;

    /// <summary>Seen where it hits.</summary>
    public Template? hitEffect { get; init; }

    public void BulletValue(int value, WeaponKind weapon) => (money, weaponKind) = (value, weapon);

    public void OnContactBegan(Collider other)
    {
        // The first contact switches it off, so a second one in the same flight does no damage.
        if (Object.Active && other.Get<IDamagable>() is { } hit)
        {
            hit.OnDamage(weaponKind, money);
        }

        if (Object.Active && hitEffect != null)
        {
            ParticlePool.Instance?.CreateFxDynamic(hitEffect, Object.Position);
        }

        Object.Active = false;
    }

    public void OnContactEnded(Collider other)
    {
    }

    protected override void OnEnabled() => hideTimer = new Timer(delayTime);

    protected override void OnUpdate()
    {
        hideTimer.Update();
        Object.Active = !hideTimer.IsEnd;
    }
}
