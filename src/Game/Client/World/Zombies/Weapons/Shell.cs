using System.Numerics;
using Drossmere.Core;
using Drossmere.Engine.Physics;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Presentation.Audio;
using Drossmere.Game.Presentation.Effects;

namespace Drossmere.Game.Client.World.Zombies;

/// <summary>Something that goes off: throws everybody near it into the air.</summary>
public abstract class Shell : Component, IBullet
{
    protected int Money { get; private set; }

    protected WeaponKind WeaponKind { get; private set; }

    /// <summary>Somebody who is still awake; those who sleep or are gone are no targets.</summary>
    public ZombieController? target { get; set; }

    /// <summary>How far below the ground it throws from.</summary>
    public float offset { get; init; } = 0.5f;

    /// <summary>Layers on which it hits.</summary>
    public int layerMask { get; init; } = -1;

    public float strength { get; init; } = 500;

    /// <summary>Who is nearer than this is thrown.</summary>
    public float bombRadius { get; init; } = 1;

    /// <summary>Where its force ends.</summary>
    public float explosionRadius { get; init; } = 3;

    public Template? specialEffects { get; init; }

    public void BulletValue(int value, WeaponKind weapon) => (Money, WeaponKind) = (value, weapon);

    protected void ShowBlast()
    {
        if (specialEffects != null)
        {
            ParticlePool.Instance?.CreateFxDynamic(specialEffects, Object.Position, Quaternion.Identity, FloorEntityManagerController.Instance?.Object);
        }
    }

    protected void Explode()
    {
        ShowBlast();
        GameAudioManager.Instance.PlayMultipleAudio(AudioName.Boom, this);
        var place = Object.Position;
        foreach (var hit in App.Current.Get<PhysicsWorld>().Within(place, bombRadius, layerMask))
        {
            if (Tag.CheckTag(hit, Tag.Enemy) && hit.Get<ZombieController>() is { IsAwake: true } zombie)
            {
                zombie.ExplosionDead(WeaponKind, Money, place with { Y = -offset }, strength, explosionRadius);
            }
        }

        SceneObject.Destroy(Object);
    }
}
