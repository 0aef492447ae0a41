/*
 * Hurts what it touches first and switches its object off, then or when its time is up, without
 * destroying it.
 */
using Drossmere.Engine.Physics;

namespace Drossmere.Game.Client.World.Zombies;

/// <summary>Flies straight on until it hits a zombie or the ground.</summary>
public sealed class Bullet : Component, IBullet, IContactListener
{
    private Timer hideTimer;
    private int money;
    private WeaponKind weaponKind;

    /// <summary>Seconds after which it is lost.</summary>
    public float delayTime { get; init; } = 2;

    public void BulletValue(int value, WeaponKind weapon) => (money, weaponKind) = (value, weapon);

    public void OnContactBegan(Collider other)
    {
        // Touching two bodies at once hurts only the first, since the object is no longer active
        // by the second call.
        if (Object.Active && other.Get<IDamagable>() is { } hit)
        {
            hit.OnDamage(weaponKind, money);
        }

        Object.Active = false;
    }

    public void OnContactEnded(Collider other)
    {
    }

    /// <summary>
    /// Switched on again, it gets its full time anew.
    /// </summary>
    protected override void OnEnabled() => hideTimer = new Timer(delayTime);

    protected override void OnUpdate()
    {
        hideTimer.Update();
        Object.Active = !hideTimer.IsEnd;
    }
}
