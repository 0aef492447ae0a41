using Drossmere.Engine.Animation;
using Drossmere.Game.Presentation.Effects;

namespace Drossmere.Game.Client.World.Zombies;

/// <summary>Lets a turret aim at the troublemaker and fire one big shot at him. Zombies have peace from it meanwhile.</summary>
public sealed class DevilRewardWeapon : Component
{
    /// <summary>From the trigger to the shot.</summary>
    private const double shootDelayTimer = 0.4;

    private SceneObject? target;

    /// <summary>The turret whose barrel it borrows.</summary>
    public required Turret turret { get; init; }

    public Animator? animator { get; init; }

    public required SceneObject shootPoint { get; init; }

    /// <summary>Carries a <see cref="DevilRewardBullet"/>.</summary>
    public required Template bullet { get; init; }

    /// <summary>Glows at the muzzle while it charges.</summary>
    public SceneObject? holdEffect { get; init; }

    public required Template shootEffect { get; init; }

    /// <summary>Degrees a second.</summary>
    public float perSecondRotate { get; init; } = 180;

    public void StartAim(SceneObject somebody)
    {
        target = somebody;
        turret.IsBorrowed = true;
        holdEffect?.Active = true;
    }

    /// <summary>Fires, or gives up.</summary>
    public void ShootBullet(bool success)
    {
        if (success && target.Alive() is { } goal)
        {
            animator?.Set("Fire");
            After(shootDelayTimer, () => Fire(goal));
        }
        else
        {
            Forget();
        }
    }

    protected override void OnUpdate()
    {
        if (target.Alive() is { } goal)
        {
            turret.muzzle.Rotation = Turning.TurnTowards(turret.muzzle.Rotation, Turning.LookRotation(goal.Position - turret.muzzle.Position), perSecondRotate * Clock.FrameTime);
        }
    }

    private void Fire(SceneObject goal)
    {
        ParticlePool.Instance?.CreateFxDynamic(shootEffect, shootPoint.Position);
        bullet.MakeAt(shootPoint.Position, shootPoint.Rotation).Get<DevilRewardBullet>()!.ShootTarget(goal);
        Forget();
    }

    private void Forget()
    {
        target = null;
        turret.IsBorrowed = false;
        holdEffect?.Active = false;
    }
}
