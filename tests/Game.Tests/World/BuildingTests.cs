using System.Numerics;
using Drossmere.Content.Levels;
using Drossmere.Content.Tables;
using Drossmere.Core;
using Drossmere.Engine.Graphics.Baking;
using Drossmere.Engine.Navigation;
using Drossmere.Engine.Physics;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Scene;

namespace Drossmere.Game.Tests.World;

public sealed class BuildingTests : GameTest
{
    public static TheoryData<string> AllLevels => [.. LevelCatalogue.All.Select(level => level.House.Id)];

    [Theory]
    [MemberData(nameof(AllLevels))]
    public void InEveryHousePeopleComeFromTheDoorToEveryCellAndBack(string scene)
    {
        var log = Log.Record();
        _ = new TestLevel(App, scene);
        Assert.DoesNotContain(log, entry => entry.Level >= LogLevel.Warning);
        foreach (var building in TestLevel.Buildings.managers)
        {
            Assert.Equal(building.BuildingConfigDictionary.Keys.ToHashSet(), [.. building.FloorEntityDictionary.Keys]);
            var door = building.door!;
            Assert.True(door.OutPaths[^1].outPos && door.OutPaths[^1].pos.Y == 0);
            Assert.Equal(door.OutPaths[^1], door.InPaths[0]);
            foreach (var cell in building.FloorEntityDictionary.Keys)
            {
                AssertWalk(building, [.. door.InPaths, .. building.FindPath(door.OutPosInt, cell, force: false)], cell);
                AssertWalk(building, [.. building.FindPath(cell, door.OutPosInt, force: false), .. door.OutPaths], door.OutPosInt);
            }
        }
    }

    [Theory]
    [MemberData(nameof(AllLevels))]
    public void FromEveryDoorAWayLeadsThroughTheGateAndAllAroundTheWall(string scene)
    {
        _ = new TestLevel(App, scene);
        var ground = App.Scenes.Single<WalkableGround>()!;
        var plot = LevelCatalogue.All.First(level => level.House.Id == scene).Plot;
        foreach (var building in TestLevel.Buildings.managers)
        {
            var door = building.door!.OutPostion;
            Assert.Equal(door, ground.Nearest(door, 1));
            foreach (var place in plot.Around(2.5f, 12))
            {
                var end = ground.FindWay(door, place)[^1];
                Assert.True(Vector3.Distance(end, place) < 1, $"{building.buildingName}: on the way to {place} people get stuck at {end}");
            }
        }
    }

    /// <summary>Seen from where the camera rests, a tap on a sign is meant for the room that carries it.</summary>
    [Theory]
    [MemberData(nameof(AllLevels))]
    public void EverySignTakesItsTap(string scene)
    {
        var camera = new SceneObject("Camera").Add<SceneCameraController>();
        var level = new TestLevel(App, scene);
        camera.SetDistance(LevelCatalogue.All.First(each => each.House.Id == scene).CameraDistance);
        foreach (var building in TestLevel.Buildings.managers)
        {
            building.Focus(true);
            level.Run(3);
            foreach (var floor in building.floorEntitys.Where(floor => floor.CanUpgrade))
            {
                var sign = floor.entityRoot!.Children.First(child => child.Name.EndsWith("Hint", StringComparison.Ordinal)).GetBelow<PropRenderer>()!.Object;
                var ray = camera.sceneCamera.RayThrough(camera.ToScreen(sign.Position));
                var tapped = App.Get<PhysicsWorld>().Ray(ray.Start, ray.Direction).Select(hit => hit.Collider.Object).First(hit => hit.Tag == Tag.HandlePointer);
                Assert.Equal(floor.itemID, tapped.Get<FloorEntity>()?.itemID);
            }
        }
    }

    /// <summary>A way ends where it should, jumps nowhere, and climbs only where rungs or steps are.</summary>
    private static void AssertWalk(FloorEntityManager building, List<PathPosInfo> way, Vec3PosInt end)
    {
        Assert.Equal(end, way[^1].posInt);
        foreach (var (from, to) in way.Zip(way.Skip(1)))
        {
            var step = to.pos - from.pos;
            Assert.True(new Vector2(step.X, step.Z).Length() < 2, $"{building.buildingName}: from {from.pos} to {to.pos}");
            Assert.True(MathF.Abs(step.Y) < 0.01f || to.onStair, $"{building.buildingName}: flies from {from.pos} to {to.pos}");
            Assert.InRange(MathF.Abs(step.Y), 0, BuildingPlan.StoreyHeight + 0.01f);
        }
    }
}
