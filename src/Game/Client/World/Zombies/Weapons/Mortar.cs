/*
 * Makes a new MortarBullet for each shot and lets it find its own way to the zombie. Turret asks
 * AimPoint where to turn while it has a target, and calls Shoot when it is aimed and cooled. Shoot
 * starts the animation and leaves the rest to Fire, which may run later.
 */
using System.Numerics;
using Drossmere.Engine.Animation;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Presentation.Audio;
using Drossmere.Game.Presentation.Effects;

namespace Drossmere.Game.Client.World.Zombies;

/// <summary>Lobs one big thing at a time into a crowd.</summary>
public sealed class Mortar : Turret, IWeapon
{
    public WeaponKind weaponKind { get; init; } = WeaponKind.Cannon;

    public int costValue { get; init; } = 1;

    public required SceneObject shootPoint { get; init; }

    public float zombieHeight { get; init; }

    /// <summary>Seen at the muzzle for <see cref="effectsTimer"/> seconds.</summary>
    public SceneObject? specialEffects { get; init; }

    public float effectsTimer { get; init; } = 0.8f;

    public Animator? animator { get; init; }

    /// <summary>It swings first, and fires after <see cref="shootDelayTimer"/> seconds.</summary>
    public bool shootDelay { get; init; }

    public float shootDelayTimer { get; init; } = 0.4f;

    public MortarBaseSupport? mortarBaseSupport { get; init; }

    /// <summary>
    /// The timer runs on without a target and isn't reset when one is lost. With a coolingTime of 1
    /// and nobody in range for 3 seconds, it fires in the update after the barrel comes to point at
    /// somebody.
    /// </summary>
    protected override bool CoolsForTarget => false;

    public void RegisterZombie(ZombieController zombie) => Add(zombie);

    public void UnRegisterZombie(ZombieController zombie) => Remove(zombie);

    protected override Vector3 AimPoint(ZombieController zombie)
    {
        var point = zombie.Object.Position with { Y = zombieHeight };
        mortarBaseSupport?.target = point;
        return point;
    }

    protected override void Shoot(ZombieController zombie)
    {
        animator?.Set("Fire");
        After(shootDelay ? shootDelayTimer : 0, () => Fire(zombie));
    }

    private void Fire(ZombieController zombie)
    {
        // He may have fallen asleep during the delay, and a MortarBullet without an awake target
        // destroys itself as it starts.
        if (!zombie.IsAwake)
        {
            return;
        }

        var shell = bullet.MakeAt(shootPoint.Position, shootPoint.Rotation, FloorEntityManagerController.Instance?.Object);
        var flight = shell.Get<MortarBullet>()!;
        flight.BulletValue(costValue, weaponKind);
        flight.target = zombie;
        GameAudioManager.Instance.PlayMultipleAudio(AudioName.Gun, this);
        ParticleHelper.PlayFx(specialEffects);
        After(effectsTimer, () => ParticleHelper.StopFx(specialEffects));
    }
}
