/*
 * Launches one rocket from every place in bulletPos at each shot, and the rockets steer themselves
 * from then on. The target that Turret chose decides only where the launcher points and when it
 * fires; the rockets are shared out among those in range.
 */
using System.Numerics;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Presentation.Audio;

namespace Drossmere.Game.Client.World.Zombies;

/// <summary>Sends a whole rack of rockets, and each finds a zombie of its own.</summary>
public sealed class TrackMissilesWeapon : Turret, IWeapon
{
    public WeaponKind weaponKind { get; init; } = WeaponKind.Other;

    public int costValue { get; init; } = 2;

    /// <summary>Where the rockets stand, one on each.</summary>
    public required IReadOnlyList<SceneObject> bulletPos { get; init; }

    protected override bool CoolsForTarget => false;

    public void RegisterZombie(ZombieController zombie) => Add(zombie);

    public void UnRegisterZombie(ZombieController zombie) => Remove(zombie);

    /// <summary>
    /// Taken at the muzzle's own height, so that it turns without tipping.
    /// </summary>
    protected override Vector3 AimPoint(ZombieController zombie) => zombie.Object.Position with { Y = muzzle.Position.Y };

    protected override void Shoot(ZombieController zombie)
    {
        for (var i = 0; i < bulletPos.Count; i++)
        {
            var place = bulletPos[i];
            var missile = bullet.MakeAt(place.Position, place.Rotation, FloorEntityManagerController.Instance?.Object).Get<TrackMissilesBullet>()!;
            missile.BulletValue(costValue, weaponKind);
            // Starts over when there are fewer zombies than rockets: four rockets and three
            // zombies give 0, 1, 2, 0. Turret shoots only at somebody who is in Zombies, so Count
            // isn't zero here.
            missile.target = Zombies[i % Zombies.Count];
        }

        GameAudioManager.Instance.PlayMultipleAudio(AudioName.Gun, this);
    }
}
