using System.Numerics;
using Drossmere.Engine.Physics;

namespace Drossmere.Game.Client.World.Zombies;

/// <summary>Flies in a high arc after its target and comes down on it.</summary>
public sealed class MortarBullet : Shell, IContactListener
{
    private const float Near = 0.01f;

    private Vector3 originPoint;
    private Vector3 aimPoint;
    private float counter;
    private float pace;
    private bool isSpent;

    /// <summary>Goes off among a crowd; otherwise it hits only whom it meets.</summary>
    public bool isBombWeapon { get; init; }

    /// <summary>How high above his feet it aims.</summary>
    public float y_offset { get; init; }

    public float speed { get; init; } = 0.5f;

    public float speedUpOverTime { get; init; } = 0.1f;

    /// <summary>Height of the arc, as a share of the way.</summary>
    public float ballisticOffset { get; init; } = 0.5f;

    /// <summary>Lies about for <see cref="delayTimer"/> seconds when it has hit.</summary>
    public bool delayDestroy { get; init; }

    public float delayTimer { get; init; } = 2;

    public void OnContactBegan(Collider other)
    {
        if (isSpent)
        {
            return;
        }

        if (isBombWeapon)
        {
            isSpent = true;
            Explode();
        }
        else
        {
            Hit(other.Get<IDamagable>());
        }
    }

    public void OnContactEnded(Collider other)
    {
    }

    protected override void OnStarted()
    {
        (originPoint, pace) = (Object.Position, speed);
        if (target is { IsAwake: true })
        {
            aimPoint = target.Object.Position + new Vector3(0, y_offset, 0);
        }
        else
        {
            SceneObject.Destroy(Object);
            isSpent = true;
        }
    }

    protected override void OnFixedUpdate()
    {
        if (isSpent)
        {
            return;
        }

        counter += Clock.FixedStep;
        pace += Clock.FixedStep * speedUpOverTime;
        if (target is { IsAwake: true } zombie)
        {
            aimPoint = zombie.Object.Position + new Vector3(0, y_offset, 0);
        }

        var length = Vector3.Distance(aimPoint, originPoint);
        var share = length < Near ? 1 : Math.Min(1, counter * pace / length);
        var place = Vector3.Lerp(originPoint, aimPoint, share) + new Vector3(0, MathF.Sin(share * MathF.PI) * length * MathF.Max(0, ballisticOffset), 0);
        Object.LookAt((2 * place) - Object.Position);
        Object.Position = place;
        if (share >= 1)
        {
            // It has come down, whether anybody is still there or not.
            isSpent = isBombWeapon;
            if (isBombWeapon)
            {
                Explode();
            }
            else
            {
                Hit(target is { IsAwake: true } ? target : null);
            }
        }
    }

    private void Hit(IDamagable? somebody)
    {
        isSpent = true;
        somebody?.OnDamage(WeaponKind, Money);
        ShowBlast();
        SceneObject.Destroy(Object, delayDestroy ? delayTimer : 0);
    }
}
