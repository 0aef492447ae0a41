/*
 * Lays out the attack rooms of all the road's houses and of one more house in a grid, two turrets
 * to a row and three levels of each side by side. Build registers the models and figures first,
 * since the templates are then loaded by name from the same resources. StandUp puts one enemy in
 * front of the middle look of each turret.
 */
using System.Numerics;
using Drossmere.Content.Characters;
using Drossmere.Content.Rooms;
using Drossmere.Content.Tables;
using Drossmere.Content.Tables.Houses;
using Drossmere.Core;
using Drossmere.Engine.Physics;
using Drossmere.Game.Client.World.Zombies;
using Drossmere.Game.Presentation.Effects;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Gallery.World;

/// <summary>Every turret in its three looks, each with somebody to fire at.</summary>
internal static class TurretsPage
{
    private const int Looks = 3;

    public static void Build()
    {
        var resources = App.Current.Resources;
        RoomModels.AddTo(resources);
        Cast.AddTo(resources);
        var effects = new SceneObject("Effects");
        effects.Add(new ParticlePool { fxPool = effects.Add<ObjectPool>() });
        var turrets = Road.Houses.Append(GullLight.House).SelectMany(house => house.Rooms.Where(room => room.Kind == FloorType.Attack).Select(room => (house, room))).ToArray();
        // Rounds up, so that an odd last turret gets its own row: 5 turrets make 3 rows.
        var rows = (turrets.Length + 1) / 2;
        Studio.Camera(new Vector3(0, (rows - 1) * 0.85f, 0), (rows * 1.72f) + 0.6f, pitch: 20);
        foreach (var (i, (house, room)) in turrets.Index())
        {
            for (var look = 0; look < Looks; look++)
            {
                // A third, two thirds and all of the top level, rounded down but at least 1: 10
                // gives 3, 6 and 10, while 2 gives 1, 1 and 2.
                var level = Math.Max(1, house.TopLevel(room) * (look + 1) / Looks);
                // Even turrets take x = -4, -2.4 and -0.8, odd ones 0.8, 2.4 and 4; the first row
                // is the highest.
                var place = new Vector3(((i % 2 * Looks) + look - 2.5f) * 1.6f, (rows - 1 - (i / 2)) * 1.7f, 0);
                resources.Load<Template>($"Build/{Names.RoomModel(room, level)}")!.MakeAt(place);
                if (look == 1)
                {
                    StandUp(place + new Vector3(0.75f, 0, 0.9f));
                }
            }
        }
    }

    private static void StandUp(Vector3 place)
    {
        var target = App.Current.Resources.Load<Template>("Figure/NormalZombie")!.Make();
        (target.Tag, target.Position) = (Tag.Enemy, place);
        target.Add(new SphereCollider { Radius = 0.26f, Offset = new Vector3(0, 0.3f, 0), Watches = [Tag.Weapon] });
        target.Add(new ZombieController { tutorialZombie = true, Habits = new(ZombieKinds.StandingZombie, ZombieWay.Stand) { Health = 1000 }, centerPosition = place + Vector3.UnitZ });
    }
}
