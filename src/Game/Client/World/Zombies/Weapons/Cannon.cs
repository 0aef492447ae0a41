using System.Numerics;
using Drossmere.Core;
using Drossmere.Engine.Physics;

namespace Drossmere.Game.Client.World.Zombies;

/// <summary>A simple gun that looks out for zombies with its own collider and earns nothing.</summary>
public sealed class Cannon : Turret, IContactListener
{
    private readonly Magazine magazine = new();

    public required SceneObject shootPoint { get; init; }

    public float bulletSpeed { get; init; } = 12;

    /// <summary>How high above the ground it aims.</summary>
    public float zombieHeight { get; init; } = 0.2f;

    protected override bool IsHeld => false;

    public void OnContactBegan(Collider other)
    {
        if (Tag.CheckTag(other, Tag.Enemy) && other.Get<ZombieController>() is { } zombie)
        {
            Add(zombie);
        }
    }

    public void OnContactEnded(Collider other)
    {
        if (other.Get<ZombieController>() is { } zombie)
        {
            Remove(zombie);
        }
    }

    protected override Vector3 AimPoint(ZombieController zombie) => zombie.Object.Position with { Y = zombieHeight };

    protected override void Shoot(ZombieController zombie) => magazine.Fire(this, bullet, shootPoint, bulletSpeed);
}
