/*
 * Adds quick shots from a Magazine to what Turret does. Zombies register themselves through
 * IWeapon; Turret chooses one, turns to him and calls Shoot after each coolingTime while he is its
 * target. OnUpdate keeps the hit effect on him meanwhile, and Aimed takes it off when he is lost.
 */
using System.Numerics;
using Drossmere.Engine.Animation;
using Drossmere.Game.Presentation.Audio;
using Drossmere.Game.Presentation.Effects;

namespace Drossmere.Game.Client.World.Zombies;

/// <summary>A gun: quick single shots, straight at somebody.</summary>
public sealed class MiniGunController : Turret, IWeapon
{
    private readonly Magazine magazine = new();
    private float startTime;

    public WeaponKind weaponKind { get; init; } = WeaponKind.Gun;

    /// <summary>Gold for each zombie.</summary>
    public int costValue { get; init; } = 1;

    public required SceneObject shootPoint { get; init; }

    public float bulletSpeed { get; init; } = 12;

    /// <summary>Flashes at the muzzle with every shot.</summary>
    public SceneObject? specialEffects { get; init; }

    public FireEffect hitEffectType { get; init; } = FireEffect.Bullet;

    /// <summary>Seconds until a new gun acts.</summary>
    public float aniTime { get; init; }

    public Animator? animator { get; init; }

    protected override bool IsHeld => base.IsHeld || startTime < aniTime;

    public void RegisterZombie(ZombieController zombie) => Add(zombie);

    public void UnRegisterZombie(ZombieController zombie) => Remove(zombie);

    protected override void OnUpdate()
    {
        // Counted before the base update, which does nothing while IsHeld is true: with an aniTime
        // of 1, the gun neither turns nor fires for about its first second.
        startTime += Clock.FrameTime;
        base.OnUpdate();
        if (IsAttack)
        {
            // Asked again in every frame, because another weapon whose range he leaves closes his
            // effects.
            Target?.UnderFire.OpenSpecialEffects(true, hitEffectType);
        }
    }

    protected override Vector3 AimPoint(ZombieController zombie) => zombie.Object.Position + zombie.EffectOffset;

    protected override void Shoot(ZombieController zombie)
    {
        magazine.Fire(this, bullet, shootPoint, bulletSpeed, costValue, weaponKind);
        ParticleHelper.PlayFx(specialEffects);
        animator?.Set("Fire");
        GameAudioManager.Instance.PlayMultipleAudio(AudioName.Gun, this);
    }

    protected override void Aimed(bool isAimed)
    {
        if (!isAimed)
        {
            // Turret calls this before it clears Target, so the one who was lost can still be
            // reached.
            Target?.UnderFire.OpenSpecialEffects(false, FireEffect.All);
            ParticleHelper.StopFx(specialEffects);
        }
    }
}
