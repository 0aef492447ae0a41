/*
 * Moves its object along the line from where it was fired to where the target is now, and tells
 * DevilRewardController when it arrives. It does nothing until ShootTarget has been called.
 */
using System.Numerics;
using Drossmere.Game.Presentation.Effects;

namespace Drossmere.Game.Client.World.Zombies;

/// <summary>The one big shot at the troublemaker: it follows him and always hits.</summary>
public sealed class DevilRewardBullet : Component
{
    private const float Near = 0.01f;

    private SceneObject? target;
    private Vector3 originPoint;
    private Vector3 aimPoint;
    private float counter;

    /// <summary>Units a second at first.</summary>
    public float speed { get; set; } = 7;

    /// <summary>Units a second that it gains in a second.</summary>
    public float speedUpOverTime { get; init; } = 6;

    /// <summary>Seen where it hits.</summary>
    public Template? hitEffect { get; init; }

    public void ShootTarget(SceneObject somebody) => (target, originPoint, aimPoint, counter) = (somebody, Object.Position, somebody.Position, 0);

    protected override void OnUpdate()
    {
        if (target is null)
        {
            return;
        }

        // Once the target is gone, the last place it was seen at is still flown to, so the hit is
        // reported all the same.
        aimPoint = target.Alive()?.Position ?? aimPoint;
        speed += speedUpOverTime * Clock.FrameTime;
        counter += speed * Clock.FrameTime;
        var (before, distance) = (Object.Position, Vector3.Distance(originPoint, aimPoint));
        // The path flown is a share of the whole line: 1 unit of 4 gives 0.25. A distance of zero
        // takes the other branch and is never divided by.
        Object.Position = distance > counter ? Vector3.Lerp(originPoint, aimPoint, counter / distance) : aimPoint;
        if (Object.Position != before)
        {
            Object.Rotation = Turning.LookRotation(Object.Position - before);
        }

        if (Vector3.Distance(Object.Position, aimPoint) > Near)
        {
            return;
        }

        if (hitEffect != null)
        {
            ParticlePool.Instance?.CreateFxDynamic(hitEffect, Object.Position);
        }

        DevilRewardController.Instance?.ShootDevilSuccess();
        SceneObject.Destroy(Object);
    }
}
