/*
 * Fires the first switched-off bullet in its list and makes another only when all are in flight,
 * so the list grows to the most that were ever in the air together.
 */
using Drossmere.Engine.Physics;

namespace Drossmere.Game.Client.World.Zombies;

/// <summary>A turret's bullets: those that have hit something are fired again.</summary>
internal sealed class Magazine
{
    private readonly List<SceneObject> bulletList = [];

    public void Fire(Turret turret, Template bullet, SceneObject shootPoint, float speed, int value = 0, WeaponKind kind = WeaponKind.Gun)
    {
        var fired = bulletList.Find(static each => !each.Active);
        if (fired is null)
        {
            fired = bullet.Make(turret.Object);
            fired.Active = false;
            // Set only here: a reused bullet keeps the value and kind of its first shot.
            fired.Get<IBullet>()?.BulletValue(value, kind);
            bulletList.Add(fired);
        }

        (fired.Position, fired.Rotation) = (shootPoint.Position, shootPoint.Rotation);
        fired.Get<Body>()!.Velocity = shootPoint.Forward * speed;
        fired.Active = true;
    }
}
