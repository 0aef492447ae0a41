using Drossmere.Content.Levels;
using Drossmere.Content.Tables;
using Drossmere.Core;
using Drossmere.Engine.Physics;
using Drossmere.Game.Client.World.Zombies;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Content.Defence;

/// <summary>Who comes to a level, from where, and how often. They come out of the dark beside and before the picture.</summary>
internal static class Horde
{
    /// <summary>What taps on the ground hit.</summary>
    public const int GroundLayer = 12;

    /// <summary>Places in which the tide begins, and at which it breaks against the wall.</summary>
    private const int Tide = 20;

    /// <summary>On a side trip the same come as in the level from which it leads.</summary>
    private const int SideTrip = 3;

    /// <summary>How high above the highest floor somebody hovers.</summary>
    private const float Overhead = 1.1f;

    /// <summary>
    /// Harmless kinds that the spawner does not introduce, and how many rooms stand when they first come. The first house
    /// has enough to tell without them.
    /// </summary>
    public static IEnumerable<(ZombieKinds Kind, int Rooms)> Unannounced(int level) =>
        ZombieTable.All.Where(row => level > 1 && row.Level == level && !row.IsIntroduced).Select(static row => (row.Kind, row.Rooms));

    /// <param name="level">Its place on the road; 0 for a side trip.</param>
    /// <param name="aside">So much of the ground is seen to each side.</param>
    /// <param name="edge">Where the ground leaves the picture, towards the viewer.</param>
    /// <param name="roof">Height of the highest floor.</param>
    public static void Build(int level, Plot plot, float aside, float edge, float roof)
    {
        var (middle, front) = ((plot.Low.X + plot.High.X) / 2, plot.High.Y);

        // So much of the ground before the wall is in the picture.
        var ahead = edge - front;
        var depth = (plot.High.Y - plot.Low.Y) / 2;
        var kit = new ZombieKit(new Vector3(middle, 0, front - depth), depth);
        var known = ZombieTable.All.Where(row => row.Level <= (level > 0 ? level : SideTrip)).ToArray();
        var others = Math.Max(6, known.Count(static row => row is { IsTide: false, Kind: not ZombieKinds.NormalZombie }));
        var spawner = new SceneObject("Zombies");
        spawner.Add(new CreateEnemy
        {
            objectPool = spawner.Add(new ObjectPool { TemplateConfigList = [] }),
            ground = new ZombieGround(
                Yard: (plot.Low, plot.High),
                Street: (new(middle - aside, front + 0.45f), new(middle + aside, front + ahead - 0.1f)),
                Garden: (new(plot.Low.X + 0.4f, front - 1.7f), new(plot.High.X - 0.4f, front - 0.4f))),
            createPosition = [.. Each(6, i => new(middle + ((i % 2 == 0 ? -1 : 1) * (aside + 1.5f)), 0, front + 0.8f + (i / 2 * 0.3f * ahead))), .. Each(3, i => new(middle + ((i - 1) * aside * 0.8f), 0, front + ahead + 1.8f))],
            spanZombieCreatePos = [.. Each(4, i => new(middle + ((i - 1.5f) * aside * 0.6f), 0, front + ahead + 1.8f))],
            flyingZombieCreatePos = [.. Each(2, i => new(middle + (((i * 2) - 1) * (aside + 2)), roof + Overhead, front))],
            stupidPosition = [.. Each(4, i => new(middle + ((i - 1.5f) * aside * 0.55f), 0, front + (ahead * (i % 2 == 0 ? 0.5f : 0.75f))))],
            tideWaterPosition = [.. Each(Tide, i => new(middle + ((i - ((Tide - 1) / 2f)) * aside * 2.6f / Tide), 0, front + ahead + 1.2f + (i % 3 * 0.5f)))],
            wallPosition = AlongWall(plot, 6),
            crazyTarget = AlongWall(plot, Tide),
            overTheWallPoint = AlongWall(plot, 5),
            zombie = [.. known.Select(row => new ZombieConfig
            {
                Habits = row,
                templates = kit.Make(row),
                roundRange = new Vector2(row.Level == level ? row.Round : 1, float.MaxValue),
                minFloorCount = row.Rooms,

                // Six drifters a minute, and at most as many of all other kinds together.
                timeRange = row.IsTide ? new Vector2(0.2f, 0.4f) : new Vector2(6, 14) * (row.Kind == ZombieKinds.NormalZombie ? 1 : others),
            })],
        });

        spawner.Add(new ZombieIntroduction());

        // A young turret earns a coin at a time, and the player waits for each.
        spawner.Add(new ZombieMoney { SaveLessMoney = 0 });

        var ground = new SceneObject("Floor") { Tag = Tag.Floor, Layer = GroundLayer, Position = new Vector3(middle, -0.5f, 0) };
        ground.Add(new BoxCollider { Size = new Vector3(60, 1, 60) });
        new SceneObject("Pillows") { Active = false }.Add(new ClickExplosion
        {
            groundLayer = GroundLayer,
            specialEffects = Clouds.Pillows,
            helicopter = level == 0 ? HelicopterKit.Bomber(new Vector3(middle + (0.62f * aside), 2.5f, front - 0.4f)) : null,
        });
    }

    private static IEnumerable<Vector3> Each(int count, Func<int, Vector3> place) => Enumerable.Range(0, count).Select(place);

    /// <summary>Places before the front wall, left and right of the gate.</summary>
    private static Vector3[] AlongWall(Plot plot, int count)
    {
        const float corner = 0.35f;
        const float gate = 0.7f;
        var length = plot.High.X - plot.Low.X - (2 * (corner + gate));
        return [.. Each(count, i =>
        {
            var x = plot.Low.X + corner + (length * (i + 0.5f) / count);
            return new Vector3(x > plot.Gate.X - gate ? x + (2 * gate) : x, 0, plot.High.Y + 0.3f);
        })];
    }
}
