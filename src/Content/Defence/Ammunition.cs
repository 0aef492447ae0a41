using Drossmere.Core;
using Drossmere.Engine.Graphics.Baking;
using Drossmere.Engine.Physics;
using Drossmere.Game.Client.World.Zombies;

namespace Drossmere.Content.Defence;

/// <summary>What flies out of turrets. Everything flies along z.</summary>
internal static class Ammunition
{
    private static readonly string[] Targets = [Tag.Enemy, Tag.Floor];

    /// <summary>The streak that a quick thing draws through the air.</summary>
    private static readonly Prop Tracer = new("Tracer", () => Cylinder(0.06f, 0.7f, Paint.Gold, 0.002f, sides: 8).Tip(-90).Shining(0.6f));

    /// <summary>A small thing that flies straight, larger than life: it must be seen from across the street.</summary>
    public static Template Shot(string name, Func<Shape> thing)
    {
        var prop = new Prop(name, () => Group(thing()).Scale(1.7f));
        return new Template(name, () =>
        {
            var shot = Thing(name, prop, 0.09f);
            new SceneObject("Tracer", shot).Add(new PropRenderer { Prop = Tracer });
            shot.Add(new Body { UsesGravity = false, GroundHeight = -9 });
            shot.Add(new Bullet { delayTime = 1.2f, hitEffect = Clouds.Hit });
            return shot;
        });
    }

    /// <summary>The same thing, blown up until it can hold no more.</summary>
    public static Template BigShot(string name, Func<Shape> thing)
    {
        var prop = new Prop(name, () => Group(thing()).Scale(4.6f));
        return new Template(name, () =>
        {
            var shot = new SceneObject(name);
            shot.Add(new PropRenderer { Prop = prop });
            Clouds.Trail(shot);
            shot.Add(new DevilRewardBullet { hitEffect = Clouds.Blast });
            return shot;
        });
    }

    /// <summary>A big thing that comes down on a crowd.</summary>
    public static Template Lob(string name, Func<Shape> thing)
    {
        var prop = new Prop(name, () => Group(thing()).Scale(1.6f));
        return new Template(name, () =>
        {
            var lob = Thing(name, prop, 0.12f);
            lob.Add(new MortarBullet { isBombWeapon = true, speed = 4.2f, speedUpOverTime = 1.5f, ballisticOffset = 0.42f, bombRadius = 0.9f, explosionRadius = 2, strength = 330, specialEffects = Clouds.Blast });
            return lob;
        });
    }

    /// <summary>Something that finds its way.</summary>
    public static Template Rocket(string name, Func<Shape> thing)
    {
        var prop = new Prop(name, () => Group(thing()).Scale(1.6f));
        return new Template(name, () =>
        {
            var rocket = Thing(name, prop, 0.1f);
            Clouds.Trail(rocket);
            rocket.Add(new TrackMissilesBullet
            {
                MaximumRotationSpeed = 620,
                AcceleratedVeocity = 8,
                MaximumVelocity = 7,
                CurrentVelocity = 2.2f,
                AccelerationPeriod = 0.3f,
                MaximumLifeTime = 5,
                bombRadius = 0.55f,
                explosionRadius = 2,
                strength = 260,
                specialEffects = Clouds.Blast,
            });
            return rocket;
        });
    }

    private static SceneObject Thing(string name, Prop prop, float radius)
    {
        var thing = new SceneObject(name);
        thing.Add(new PropRenderer { Prop = prop });
        thing.Add(new SphereCollider { Radius = radius, Watches = Targets });
        return thing;
    }
}
