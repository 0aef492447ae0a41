using System.Numerics;
using Drossmere.Content.Levels;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Navigation;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Client.World.Zombies;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Tests.World;

public sealed class ZombieTests : GameTest
{
    /// <summary>Before the finished houses everybody who comes is put to sleep sooner or later, and in five minutes about as many as the prices reckon with.</summary>
    [Theory]
    [InlineData("Level2")]
    [InlineData("Level3")]
    [InlineData("Level4")]
    [InlineData("Level5")]
    [InlineData("Level6")]
    public void TwoTurretsPutTenZombiesAMinuteToSleep(string scene)
    {
        var level = Begin(scene, cell => cell.targetLevel);
        PlayerCharacter.Instance.PlayerMsg.LevelState.Round = 9;
        var asleep = new Dictionary<ZombieController, bool>();
        var slept = new List<int>();
        var safe = new[] { ZombieKinds.CrazyZombie, ZombieKinds.StandingZombie, ZombieKinds.StupidZombie };
        var awake = CreateEnemy.Instance!.zombie.Select(config => config.type).Except(safe).ToHashSet();
        for (var second = 0; second < 300 || (second < 1800 && awake.Count > 0); second++)
        {
            level.Run(1);
            foreach (var zombie in Everybody())
            {
                if (zombie.IsDead && !asleep.GetValueOrDefault(zombie))
                {
                    slept.Add(second);
                    awake.Remove(zombie.zombieKinds);
                }

                asleep[zombie] = zombie.IsDead;
            }
        }

        Assert.Empty(awake);
        Assert.InRange(slept.Count(second => second < 300) / 5.0, 5, 14);
    }

    [Fact]
    public void NobodyWalksThroughTheWall()
    {
        var level = Begin("Level1", cell => cell.initLevel);
        var plot = LevelCatalogue.All[0].Plot;
        for (var second = 0; second < 180; second++)
        {
            level.Run(1);
            Assert.DoesNotContain(Everybody(), zombie => plot.Holds(zombie.Object.Position.X, zombie.Object.Position.Z));
        }

        Assert.NotEmpty(Everybody());
    }

    /// <summary>A wide window shows the land beside the yard, from where they come in an upright one.</summary>
    [Fact]
    public void NobodyAppearsBeforeThePlayersEyes()
    {
        App.Input.ScreenSize = new Vector2(1600, 900);
        var camera = new SceneObject("Camera").Add<SceneCameraController>();
        var level = Begin("Level3", cell => cell.initLevel);
        var known = new HashSet<SceneObject>();
        CreateSurvival.Instance!.StartMission(5);
        for (var i = 0; i < 1800; i++)
        {
            level.Run(0.1);
            var walkers = Everybody().Where(zombie => zombie.zombieKinds != ZombieKinds.StandingZombie).Select(zombie => zombie.Object)
                .Concat(App.Scenes.FindAll<Survival>().Select(survivor => survivor.Object)).ToList();
            foreach (var newcomer in walkers.Where(known.Add))
            {
                var head = camera.ToScreen(newcomer.Position + (Vector3.UnitY * 0.6f));
                Assert.False(head.X is > 0 and < 1600 && head.Y is > 0 and < 780, $"{newcomer.Name} appears at {head}");
            }

            known.IntersectWith(walkers);
        }

        Assert.True(known.Count > 3);
    }

    [Fact]
    public void WhoeverComesFromTheSeaWadesAshore()
    {
        var level = Begin("Level4", cell => cell.initLevel);
        var depths = new List<float>();
        for (var second = 0; second < 60; second++)
        {
            level.Run(1);
            depths.AddRange(Everybody().Where(zombie => zombie.Object.Position.Y == 0).Select(zombie => -zombie.Get<Figure>()!.Offset.Y));
        }

        Assert.True(depths.Max() > 0.1f);
        Assert.Contains(0, depths);
    }

    [Fact]
    public void WhoOnlyLooksOnStandsBesideWhatIsInHisWay()
    {
        var level = Begin("Level4", cell => cell.targetLevel);
        foreach (var place in CreateEnemy.Instance!.stupidPosition)
        {
            new SceneObject("Boat") { Position = place }.Add(new Obstacle { Size = new Vector2(1.5f, 0.6f) });
        }

        ZombieController? onlooker = null;
        for (var second = 0; second < 600 && onlooker == null; second++)
        {
            level.Run(1);
            onlooker = Everybody().FirstOrDefault(zombie => zombie.zombieKinds == ZombieKinds.StandingZombie);
        }

        var feet = onlooker!.Object.Position;
        Assert.Equal(feet, App.Scenes.Single<WalkableGround>()!.Nearest(feet, 1));
    }

    [Fact]
    public void AToughOneTakesAsManyHitsInEachOfHisLives()
    {
        var level = Begin("Level5", cell => cell.initLevel);
        var met = new HashSet<ZombieController>();
        for (var life = 0; life < 6; life++)
        {
            ZombieController? constable = null;
            for (var i = 0; i < 300 && constable == null; i++)
            {
                level.Run(1);
                constable = Everybody().FirstOrDefault(zombie => zombie is { zombieKinds: ZombieKinds.PoliceZombie, IsAwake: true });
            }

            constable!.OnDamage(WeaponKind.Gun, 1);
            constable.OnDamage(WeaponKind.Gun, 1);
            Assert.True(constable.IsAwake);
            constable.OnDamage(WeaponKind.Gun, 1);
            Assert.False(constable.IsAwake);
            met.Add(constable);
            level.Run(6);
        }

        Assert.True(met.Count < 6, "Nobody came twice");
    }

    private static IEnumerable<ZombieController> Everybody() => CreateEnemy.Instance!.zombie.SelectMany(config => config.zombieInstances);

    private TestLevel Begin(string scene, Func<FloorConfig, int> levelOf)
    {
        PlayerCharacter.Instance.PlayerMsg.LevelState.State = LevelState.InMain;
        PlayerCharacter.Instance.PlayerMsg.LevelState.Round = 2;
        return new TestLevel(App, scene, levelOf);
    }
}
