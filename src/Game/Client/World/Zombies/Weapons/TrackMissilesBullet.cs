using Drossmere.Engine.Physics;

namespace Drossmere.Game.Client.World.Zombies;

/// <summary>A rocket that rises first and then steers after its zombie.</summary>
public sealed class TrackMissilesBullet : Shell, IContactListener
{
    private float lifeTime;
    private bool isSpent;

    /// <summary>Degrees that it turns in a second at full speed; slower, it turns less.</summary>
    public float MaximumRotationSpeed { get; init; } = 120;

    public float AcceleratedVeocity { get; init; } = 12.8f;

    public float MaximumVelocity { get; init; } = 30;

    /// <summary>Seconds after which it is burnt out.</summary>
    public float MaximumLifeTime { get; init; } = 8;

    /// <summary>Seconds for which it rises.</summary>
    public float AccelerationPeriod { get; init; } = 0.5f;

    public float CurrentVelocity { get; set; } = 1;

    public void OnContactBegan(Collider other) => End();

    public void OnContactEnded(Collider other)
    {
    }

    protected override void OnUpdate()
    {
        lifeTime += Clock.FrameTime;
        if (target is not { IsAwake: true } zombie || lifeTime > MaximumLifeTime || Object.Position.Y < 0)
        {
            End();
            return;
        }

        var way = lifeTime < AccelerationPeriod ? Object.Up : zombie.Object.Position + zombie.EffectOffset - Object.Position;
        var degrees = MaximumRotationSpeed * CurrentVelocity / MaximumVelocity * Clock.FrameTime;
        Object.Rotation = Turning.TurnTowards(Object.Rotation, Turning.LookRotation(way), degrees);
        CurrentVelocity = MathF.Min(MaximumVelocity, CurrentVelocity + (AcceleratedVeocity * Clock.FrameTime));
        Object.Position += Object.Forward * (CurrentVelocity * Clock.FrameTime);
    }

    private void End()
    {
        if (!isSpent)
        {
            isSpent = true;
            Explode();
        }
    }
}
