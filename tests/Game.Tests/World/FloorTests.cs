using Drossmere.Content.Tables.Houses;
using Drossmere.Engine.Animation;
using Drossmere.Game.Client.World.Building;

namespace Drossmere.Game.Tests.World;

public sealed class FloorTests : GameTest
{
    [Fact]
    public void AFloorShowsItsLevelAndWhatCanBeDoneWithIt()
    {
        var level = new TestLevel(App, CloverFarm.House.Id);
        var (kitchen, garden) = (TestLevel.Floor(CloverFarm.FarmKitchen.Id), TestLevel.Floor(CloverFarm.FarmGarden.Id));
        Finish(garden, 1);
        Assert.Equal((FloorEntity.Unbuilt, true), (kitchen.CurLevel, kitchen.CanUpgrade));
        Assert.True(Shows(kitchen, "BuildHint") && Shows(kitchen, "Ruin"));

        kitchen.StartUpgrade(FloorEntity.Unbuilt);
        kitchen.CompleteUpgrade(0, showComplete: false);
        level.Run(0.1);
        Assert.True(Shows(kitchen, "Site"));
        Assert.False(Shows(kitchen, "Ruin"));
        kitchen.BaseFloorCompleted();
        level.Run(0.1);
        Assert.True(Shows(kitchen, "FarmKitchen_0") && !Shows(kitchen, "Site"));

        // Paid and done, but not seen yet: the sign waits for a tap.
        kitchen.StartUpgrade(0);
        Assert.True(Shows(kitchen, "UpgradingHint"));
        kitchen.floorModel!.NestMessage.RealLevel = 1;
        kitchen.CompleteUpgrade(0, showComplete: true);
        level.Run(0.1);
        Assert.True(Shows(kitchen, "CompleteHint") && !Shows(kitchen, "UpgradingHint"));
        kitchen.floorModel.NestMessage.Level = 1;
        kitchen.CompleteUpgrade(1, showComplete: false);
        level.Run(0.1);
        Assert.Equal(1, kitchen.CurLevel);
        Assert.True(Shows(kitchen, "FarmKitchen_1") && !Shows(kitchen, "CompleteHint"));

        kitchen.SetCD(30);
        Assert.Equal(0.667f / 30, kitchen.entityRoot!.Find("FarmKitchen_1")!.GetBelow<Animator>()!.GetFloat("Speed"));

        Finish(kitchen, CloverFarm.House.TopLevel(CloverFarm.FarmKitchen));
        level.Run(0.1);
        Assert.Equal((FloorUpgradeState.MaxLevel, false), (kitchen.UpgradeState, kitchen.CanUpgrade));
        Assert.False(Shows(kitchen, "BuildHint") || kitchen.selectCollider!.Enabled);
    }

    [Fact]
    public void ARoomThatNeedsAnotherOneWaitsForIt()
    {
        _ = new TestLevel(App, GullLight.House.Id);
        var (hull, store) = (TestLevel.Floor(GullLight.BoatHull.Id), TestLevel.Floor(GullLight.LightStore.Id));
        Assert.False(hull.CanUpgrade);
        Assert.Equal(store, hull.NeedAdvanceFloor(0));
        Assert.Contains(GullLight.LightStore.Id, hull.GetUpgradeOption(1), StringComparison.Ordinal);
        Assert.Equal(GullLight.LightStore.Id, hull.GetUpgradeOptionIconName(1, out var building));
        Assert.Equal(GullLight.House.Id, building);

        Finish(store, 1);
        Assert.True(hull.CanUpgrade);
        Assert.Null(hull.NeedAdvanceFloor(0));
    }

    /// <summary>So that a new round begins with what is new.</summary>
    [Fact]
    public void AnOldRoomRestsUntilANewOneStands()
    {
        var house = HaltNine.House;
        var (room, before, needed) = house.Waits.First(wait => wait.Level > 0);
        _ = new TestLevel(App, house.Id, cell => house.Rooms.FirstOrDefault(each => each.Id == cell.itemID) is { } each ? house.InitLevel(each, 1) : cell.initLevel);
        var (old, news) = (TestLevel.Floor(room.Id), TestLevel.Floor(needed.Id));
        Assert.Equal((before, false), (old.CurLevel, old.CanUpgrade));
        Assert.Contains(needed.Id, old.floorModel!.UnlockOptionDesc, StringComparison.Ordinal);

        Finish(news, 1);
        Assert.True(old.CanUpgrade);
    }

    [Fact]
    public void DecorationsComeWithTheirLevelAndEffectsOnlyForThoseWhoSeeIt()
    {
        var level = new TestLevel(App, CloverFarm.House.Id);
        var (hens, garden) = (TestLevel.Floor(CloverFarm.FarmHens.Id), TestLevel.Floor(CloverFarm.FarmGarden.Id));
        var (flag, sparks) = (new SceneObject("Flag"), new SceneObject("Sparks"));
        new SceneObject("Decoration").Add(new BuildingActiveBinder { floorEntity = garden, targetLevel = 1, gameObjects = [flag], effects = [sparks] });
        level.Run(0.1);
        Assert.False(flag.Active || sparks.Active);
        garden.CompleteUpgrade(0, false);
        Assert.False(flag.Active);
        garden.CompleteUpgrade(1, false);
        Assert.True(flag.Active && sparks.Active);
        Assert.Equal(1, hens.CurLevel);
    }

    private static void Finish(FloorEntity floor, int level)
    {
        floor.floorModel!.NestMessage.Level = floor.floorModel.NestMessage.RealLevel = level;
        floor.CompleteUpgrade(level, showComplete: false);
    }

    private static bool Shows(FloorEntity floor, string name) =>
        floor.Object.GetAllBelow<Component>().Any(component => component.Object.Name == name || component.Object.Parent?.Name == name || component.Object.Parent?.Parent?.Name == name);
}
