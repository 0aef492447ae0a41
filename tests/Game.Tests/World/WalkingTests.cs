using System.Numerics;
using Drossmere.Content.Tables;
using Drossmere.Content.Tables.Houses;
using Drossmere.Core;
using Drossmere.Game.Client.World.Characters;

namespace Drossmere.Game.Tests.World;

public sealed class WalkingTests : GameTest
{
    private static readonly Vec3PosInt Kitchen = new(-1, 0, 0);
    private static readonly Vec3PosInt Radio = new(1, 1, 0);

    private readonly TestLevel level;
    private readonly CharacterEntity marlo;

    public WalkingTests()
    {
        level = new TestLevel(App, CloverFarm.House.Id);
        marlo = App.Resources.Load<Template>("Character/Marlo")!.Make().Get<CharacterEntity>()!;
        marlo.LockAction = true;
        marlo.buildingManager = TestLevel.Main;
        marlo.InitPosition(Kitchen);
    }

    private Vector3 Place => marlo.Object.Position;

    private float Stair => marlo.animator!.GetFloat("Stair");

    [Fact]
    public void PeopleWalkOnFloorsAndClimbOnLadders()
    {
        (string, Vec3PosInt)? end = null;
        Assert.True(Go(Radio));
        marlo.SetPathEndAction((building, cell) => end = (building, cell));
        var climbed = 0f;
        for (var seconds = 0.0; end == null && seconds < 20; seconds += 1 / 60.0)
        {
            var before = Place;
            level.Run(1 / 60.0);
            var step = Place - before;
            Assert.InRange(step.Length(), 0, 0.018f);
            if (step.Y > 0.001f)
            {
                climbed += step.Y;
                Assert.Equal(0, Stair);
            }
            else if (step.Length() > 0.001f)
            {
                Assert.Equal(0.5f, Stair);
            }
        }

        Assert.Equal(("Level1", Radio), end);
        Assert.Equal(BuildingPlan.StoreyHeight, climbed, 0.02f);
        Assert.Equal(0, marlo.animator!.GetInt("Speed"));
        Assert.False(marlo.HasPath);
    }

    [Fact]
    public void SomebodyOnALadderClimbsToItsEndBeforeHeFollowsANewWay()
    {
        Go(Radio);
        Until(() => Place.Y > 0.8f);
        Go(Kitchen);
        Until(() => Place.Y > 1.5f);
        Until(() => !marlo.HasPath);
        Assert.Equal(Kitchen, marlo.PosInfo.posInt);

        Go(Radio);
        Until(() => Place.Y > 0.8f);
        Assert.True(marlo.SetPath(TestLevel.Main.FindPath(Kitchen, Kitchen, force: false), CharacterActionType.None, newPath: true));
        level.Run(0.5);
        Assert.True(Place.Y < 0.8f, "He leaves the ladder at once when he must.");
    }

    [Theory]
    [InlineData(CharacterActionType.Collect, false, 0.41f)]
    [InlineData(CharacterActionType.TakeHamburger, false, 0.21f)]
    [InlineData(CharacterActionType.None, false, 0.01f)]
    [InlineData(CharacterActionType.None, true, 0.41f)]
    public void PeopleStopBeforeTheirWorkAndBeforeBlockedCells(CharacterActionType job, bool isBlocked, float distance)
    {
        var (building, dairy) = (TestLevel.Main, new Vec3PosInt(1, 0, 0));
        if (isBlocked)
        {
            building.AddBlock(dairy, building.floorEntitys[0]);
        }

        marlo.SetPath(building.FindPath(Kitchen, dairy, force: true), job);
        Until(() => !marlo.HasPath);
        building.GetPathPos(dairy, out var goal);
        Assert.InRange(Vector3.Distance(Place, goal), distance - 0.03f, distance);
        Assert.Equal(isBlocked ? new Vec3PosInt(0, 0, 0) : dairy, marlo.PosInfo.posInt);
    }

    [Fact]
    public void TheDoorStaysOpenUntilTheLastOneHasPassed()
    {
        var (door, leaf) = (TestLevel.Main.door!, TestLevel.Main.door!.Object.Find("Hinge")!);
        bool IsOpen() => MathF.Abs(Turning.Yaw(leaf.LocalRotation)) > 60;

        marlo.SetPath([.. TestLevel.Main.FindPath(Kitchen, door.OutPosInt, force: false), .. door.OutPaths], CharacterActionType.None);
        Assert.False(IsOpen());
        Until(() => marlo.PosInfo.doorID != null);
        level.Run(0.5);
        Assert.True(IsOpen());
        door.OpenDelayClose();
        level.Run(1.9);
        Assert.True(IsOpen());
        level.Run(0.6);
        Assert.False(IsOpen());
        Assert.Equal(0, Place.Y, 0.01f);
    }

    [Fact]
    public void WhoHasNothingToDoStrolls()
    {
        marlo.LockAction = false;
        var start = marlo.PosInfo.posInt;
        Until(() => marlo.PosInfo.posInt != start);
    }

    private bool Go(Vec3PosInt cell) => marlo.SetPath(TestLevel.Main.FindPath(marlo.PosInfo.posInt, cell, force: false), CharacterActionType.None);

    private void Until(Func<bool> condition)
    {
        for (var seconds = 0.0; !condition(); seconds += 1 / 60.0)
        {
            Assert.True(seconds < 30, "It takes too long.");
            level.Run(1 / 60.0);
        }
    }
}
