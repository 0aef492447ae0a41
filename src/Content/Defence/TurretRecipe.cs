using Drossmere.Content.Levels;
using Drossmere.Content.Tables;
using Drossmere.Core;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Graphics.Baking;
using Drossmere.Engine.Physics;
using Drossmere.Game.Client.World.Zombies;

namespace Drossmere.Content.Defence;

/// <summary>A turret: its room, what turns and shoots at each of its three looks, and how it is put together.</summary>
internal sealed class TurretRecipe
{
    /// <summary>It reaches so far beyond the wall.</summary>
    private const float Reach = 1.1f;

    /// <summary>The axis above the floor.</summary>
    private const float Height = 0.36f;

    private const float Size = 1.25f;

    private static readonly Prop[] Feet = [.. Enumerable.Range(1, 3).Select(look => new Prop($"Turret foot {look}", () => Turrets.Foot(look)))];

    private static readonly Prop CannonCarriage = new("Cannon carriage", Turrets.Carriage);
    private static readonly Prop CannonBarrel = new("Cannon barrel", Turrets.CannonBarrel);

    /// <summary>The barrel jerks back and comes to rest.</summary>
    private static readonly AnimatorController Recoil = new(new AnimationLayer(
        new AnimationState("Rest"),
        new AnimationState("Fire", new ObjectClip("Fire", 0.32f).Place(t => new Vector3(0, 0, -0.09f * Curves.Pulse(MathF.Sqrt(t))), "Model")).Then("Rest", blend: 0))
    {
        Anywhere = new AnimationState("").On("Fire", "Fire", blend: 0),
    });

    private readonly Prop[] heads;
    private readonly Action<SceneObject, SceneObject, int, int> arm;

    private TurretRecipe(Room room, Func<int, Shape> head, Action<SceneObject, SceneObject, int, int> arm)
    {
        Room = room;
        heads = [.. Enumerable.Range(1, 3).Select(look => new Prop($"{room.Id} turret {look}", () => head(look)))];
        this.arm = arm;
    }

    public Room Room { get; }

    public static TurretRecipe Gun(Room room, Func<int, Shape> head, Func<Shape> shot)
    {
        var bullet = Ammunition.Shot($"{room.Id} shot", shot);
        var bigShot = Ammunition.BigShot($"{room.Id} big shot", shot);
        return new TurretRecipe(room, head, (turret, muzzle, look, gold) =>
        {
            var mouth = new SceneObject("Mouth", muzzle) { LocalPosition = new Vector3(0, 0, Turrets.Barrel) };
            var gun = turret.Add(new MiniGunController
            {
                muzzle = muzzle,
                shootPoint = mouth,
                specialEffects = Clouds.Flash(mouth),
                animator = muzzle.Add(new Animator { Controller = Recoil }),
                bullet = bullet,
                costValue = gold,
                bulletSpeed = 9,
                coolingTime = 1.1f - (0.1f * look),
                aniTime = 0.6f,
            });
            turret.Add(new DevilRewardWeapon { turret = gun, animator = gun.animator, shootPoint = mouth, bullet = bigShot, holdEffect = Clouds.Glow(mouth), shootEffect = Clouds.Hit });
        });
    }

    public static TurretRecipe Mortar(Room room, Func<int, Shape> head, Func<Shape> shell)
    {
        var bullet = Ammunition.Lob($"{room.Id} shell", shell);
        return new TurretRecipe(room, head, (turret, muzzle, look, gold) =>
        {
            // It never tips: what turns after the zombie is the foot of the whole thing.
            var mouth = new SceneObject("Mouth", muzzle) { LocalPosition = new Vector3(0, 0.2f, 0.12f) };
            turret.Add(new Mortar
            {
                muzzle = new SceneObject("Sight", turret) { LocalPosition = muzzle.LocalPosition },
                mortarBaseSupport = muzzle.Add(new MortarBaseSupport()),
                shootPoint = mouth,
                specialEffects = Clouds.Flash(mouth, 1.7f),
                animator = muzzle.Add(new Animator { Controller = Recoil }),
                bullet = bullet,
                costValue = gold,
                coolingTime = 2.6f - (0.3f * look),
            });
        });
    }

    public static TurretRecipe Rack(Room room, Func<int, Shape> head, Func<Shape> rocket)
    {
        var bullet = Ammunition.Rocket($"{room.Id} rocket", rocket);
        return new TurretRecipe(room, head, (turret, muzzle, look, gold) => turret.Add(new TrackMissilesWeapon
        {
            muzzle = muzzle,
            bulletPos = [.. Enumerable.Range(0, look + 1).Select(i => new SceneObject("Place", muzzle) { LocalPosition = new Vector3((i - (look / 2f)) * 0.11f, 0.2f, 0.05f) })],
            bullet = bullet,
            costValue = gold,
            coolingTime = 3,
        }));
    }

    /// <summary>An old signal cannon that nobody has paid for, and that pays nobody: it fires at whoever comes near.</summary>
    public static SceneObject Cannon(Vector3 place, float range, Func<Shape> shot)
    {
        var cannon = new SceneObject("Cannon") { LocalPosition = place };
        cannon.Add(new SphereCollider { Radius = range, Watches = [Tag.Enemy] });
        new SceneObject("Carriage", cannon).Add(new PropRenderer { Prop = CannonCarriage });
        var muzzle = new SceneObject("Muzzle", cannon) { LocalPosition = new Vector3(0, Turrets.CannonHeight, 0) };
        new SceneObject("Model", muzzle).Add(new PropRenderer { Prop = CannonBarrel });
        cannon.Add(new Cannon
        {
            muzzle = muzzle,
            shootPoint = new SceneObject("Mouth", muzzle) { LocalPosition = new Vector3(0, 0, Turrets.Barrel) },
            bullet = Ammunition.Shot("Cannon shot", shot),
            bulletSpeed = 9,
            coolingTime = 1.2f,
        });
        return cannon;
    }

    /// <summary>Puts the turret into its room.</summary>
    /// <param name="look">1 to 3.</param>
    public void Build(SceneObject room, House house, int level, int look)
    {
        var turret = new SceneObject("Turret", room) { Tag = Tag.Weapon, LocalPosition = new Vector3(0, 0, -0.16f), LocalScale = new Vector3(Size) };
        turret.Add(new SphereCollider { Radius = RangeIn(house) / Size });
        new SceneObject("Foot", turret).Add(new PropRenderer { Prop = Feet[look - 1] });
        var muzzle = new SceneObject("Muzzle", turret) { LocalPosition = new Vector3(0, Height, 0) };
        new SceneObject("Model", muzzle).Add(new PropRenderer { Prop = heads[look - 1] });
        arm(turret, muzzle, look, (int)house.Value(Room, level));
    }

    private float RangeIn(House house)
    {
        var plan = new FloorPlan(house, house.Plan);
        var place = plan.PlaceOf(plan.Rooms.First(each => each.Value == Room).Key);
        return Vector2.Distance(new Vector2(place.Y, place.Z), new Vector2(0, plan.Footprint.High.Y + Plot.FrontYard + Reach));
    }
}
