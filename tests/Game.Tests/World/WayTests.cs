using System.Numerics;
using Drossmere.Content.Tables.Houses;
using Drossmere.Core;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Characters;

namespace Drossmere.Game.Tests.World;

public sealed class WayTests : GameTest
{
    [Theory]
    [InlineData("0,0", "3,0", "", "1,0 2,0 3,0")]
    [InlineData("0,0", "2,1", "", "1,0 2,1")]
    [InlineData("0,0", "2,2", "1,1", "0,1 1,2 2,2")]
    [InlineData("0,0", "0,2", "0,1", "1,1 0,2")] // past the corner of a blocked cell
    [InlineData("0,0", "3,3", "3,3", "1,1 2,2 3,3")] // the target may be entered in any case
    [InlineData("0,0", "0,0", "", "")]
    [InlineData("0,0", "3,3", "0,1 1,0 1,1", null)]
    public void WithinAStoreyPeopleTakeTheShortestWay(string start, string target, string closed, string? expected)
    {
        var blocked = Cells(closed);
        var found = Pathfinding.FindPath(Cell(start), Cell(target), cell => cell is { x: >= 0 and < 4, z: >= 0 and < 4 } && !blocked.Contains(cell), out var way);
        Assert.Equal(expected != null, found);
        Assert.Equal(Cells(expected ?? ""), way);
    }

    [Theory]
    [InlineData(0, 2, "0-1:2 1-2:2", "0 1 2")]
    [InlineData(2, 0, "0-1:2 1-2:2", "2 1 0")]
    [InlineData(1, 1, "0-1:2", "1")]
    [InlineData(0, 2, "0-1:2 1-2:2 0-2:1", "0 2")]
    [InlineData(0, 2, "0-1:2 1-2:-1", "")]
    public void BetweenStoreysPeopleTakeTheCheapestStairs(int start, int target, string stairs, string expected)
    {
        var matrix = new int[3, 3];
        foreach (var stair in stairs.Split(' '))
        {
            matrix[stair[0] - '0', stair[2] - '0'] = matrix[stair[2] - '0', stair[0] - '0'] = int.Parse(stair[4..], null);
        }

        Assert.Equal(expected.Length > 0, StagePathfinding.FindPath(start, target, matrix, out var storeys));
        Assert.Equal(expected, string.Join(' ', storeys));
    }

    [Fact]
    public void BlockedCellsAreAvoidedAndCrossedOnlyByForce()
    {
        _ = new TestLevel(App, HaltNine.House.Id);
        var (building, floor) = (TestLevel.Main, TestLevel.Floor(HaltNine.HaltTea.Id));
        Vec3PosInt boiler = new(-2, 0, 0), tea = new(-1, 0, 0), parcels = new(-1, 0, -1), hall = new(0, 0, 0), landing = new(0, 1, 0), water = new(-1, 2, 0), clock = new(0, 3, 0);

        building.AddBlock(tea, floor);
        building.AddBlock(tea, floor);
        Assert.Equal([parcels, hall], building.FindPath(boiler, hall, force: false).Select(point => point.posInt));
        building.AddBlock(parcels, floor);
        Assert.Empty(building.FindPath(boiler, hall, force: false));
        Assert.Equal([tea, hall], building.FindPath(boiler, hall, force: true).Select(point => point.posInt));
        Assert.Equal(tea, building.FindPath(tea, tea, force: false).Single().posInt);

        building.RemoveBlock(tea, floor);
        Assert.False(building.IsBlocked(tea));
        Assert.True(TestLevel.Buildings.CheckBlack(building.buildingName, tea), "A cell that was blocked once is never a birthplace.");

        // A ladder whose end is blocked is closed, even by force; those above are not.
        building.AddBlock(landing, floor);
        Assert.Empty(building.FindPath(hall, water, force: true));
        Assert.NotEmpty(building.FindPath(clock, water, force: false));
    }

    [Fact]
    public void EverybodyGetsAPlaceOfHisOwnToWait()
    {
        _ = new TestLevel(App, CloverFarm.House.Id);
        var building = TestLevel.Main;
        var taken = new List<Vec3PosInt>();
        var cells = building.FloorEntityDictionary.Keys.ToHashSet();
        for (var i = 0; i < cells.Count; i++)
        {
            building.FindPathRandomPos(taken, ignoreAdvance: false);
        }

        Assert.Equal(cells, taken.ToHashSet());
        Assert.Contains(building.FindPathRandomPos(taken, ignoreAdvance: false), cells);
        Assert.Equal(0, building.BuildingConfigDictionary[building.FindPathRandomPos(ignoreAdvance: true)].targetLevel);

        foreach (var cell in cells)
        {
            building.AddBlock(cell, building.floorEntitys[0]);
        }

        Assert.Equal(building.door!.OutPosInt, building.FindPathRandomPos(ignoreAdvance: false));
    }

    [Fact]
    public void PeopleCrossTheGroundToAnotherBuilding()
    {
        var trip = new TestLevel(App, GullLight.House.Id);
        var greta = App.Resources.Load<Template>("Character/Greta")!.Make().Get<CharacterEntity>()!;
        var (light, boats) = (TestLevel.Main, TestLevel.Buildings.managers[1]);
        greta.LockAction = true;
        greta.buildingManager = light;
        greta.InitPosition(light.door!.OutPosInt);
        var hull = TestLevel.Floor(GullLight.BoatHull.Id);
        greta.SetPath([.. light.door.OutPaths, .. boats.door!.InPaths, .. boats.FindPath(boats.door.OutPosInt, hull.posInt, force: false)], CharacterActionType.None);
        trip.Run(16);
        Assert.Equal((boats, hull.posInt, false), (greta.buildingManager, greta.PosInfo.posInt, greta.HasPath));
        Assert.InRange(Vector3.Distance(hull.position, greta.Object.Position), 0, 0.01f);
    }

    [Fact]
    public void WhoIsCalledBackBetweenTwoBuildingsComesHomeAndTakesTheNextJob()
    {
        var trip = new TestLevel(App, GullLight.House.Id);
        var greta = TestLevel.Settle("Greta")[0];
        var (light, hull) = (TestLevel.Main, TestLevel.Floor(GullLight.BoatHull.Id));
        greta.InitPosition(light.door!.OutPosInt);
        greta.AddAction(CharacterActionType.Collect, hull.manager!.buildingName, hull.posInt);
        trip.Run(4);
        Assert.True(greta.PosInfo.outPos);

        greta.CancelCurAction();
        greta.AddAction(CharacterActionType.Sleep, light.buildingName, light.door.OutPosInt);
        trip.Run(15);
        Assert.Equal((light, light.door.OutPosInt, false), (greta.buildingManager, greta.PosInfo.posInt, greta.HasPath));
        Assert.Equal("Sleep", greta.animator!.StateOf());
    }

    private static Vec3PosInt Cell(string text) => new(text[0] - '0', 0, text[2] - '0');

    private static List<Vec3PosInt> Cells(string text) => [.. text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Cell)];
}
