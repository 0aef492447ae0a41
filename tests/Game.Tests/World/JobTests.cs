using Drossmere.Content.Tables.Houses;
using Drossmere.Core;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Characters;
using static Drossmere.Game.Client.World.Characters.CharacterActionType;

namespace Drossmere.Game.Tests.World;

/// <summary>Who gets which job, and what becomes of jobs that cannot be done.</summary>
public sealed class JobTests : GameTest
{
    private static readonly Vec3PosInt Hall = new(0, 0, 0);
    private static readonly Vec3PosInt Kitchen = new(-1, 0, 0);
    private static readonly Vec3PosInt Radio = new(1, 1, 0);

    private readonly TestLevel level;
    private readonly CharacterEntity marlo;
    private readonly CharacterEntity nilo;

    public JobTests()
    {
        level = new TestLevel(App, CloverFarm.House.Id);
        var people = TestLevel.Settle("Marlo", "Nilo", "Waffle");
        (marlo, nilo) = (people[0], people[1]);
    }

    private static CharacterEntityController People => TestLevel.People;

    [Fact]
    public void TheIdleGetAJobThenTheLeastBusyAndPetsNever()
    {
        Assert.False(People.AllCharactersInTask());
        Assert.True(Give(TakeHamburger) && Give(UpgradeFloor));
        Assert.Equal((1, 1, true), (marlo.ActionQueue.Count, nilo.ActionQueue.Count, People.AllCharactersInTask()));
        marlo.AddAction(Collect, "", Hall);
        Give(UpgradeFloor);
        Assert.Equal((2, 2), (marlo.ActionQueue.Count, nilo.ActionQueue.Count));
        Give(Collect);
        Assert.Equal((3, 3, 0), (marlo.ActionQueue.Count, nilo.ActionQueue.Count, People.robots[0].ActionQueue.Count));
        Assert.False(Give(Sleep) || Give(Evacuate) || Give(None));
        People.StartEvacuate = true;
        Assert.False(Give(Collect));
        Assert.True(People.AllCharactersInTask());
    }

    /// <summary>Otherwise nobody would begin to build for a minute after one has come back to a large house.</summary>
    [Fact]
    public void WhatThePlayerAsksForComesBeforeAllOtherGold()
    {
        marlo.InitPosition(Hall);
        marlo.AddAction(Collect, "", Kitchen);
        level.Run(0.1);
        marlo.AddAction(Collect, "", Radio);
        marlo.AddAction(UpgradeFloor, "", Radio);
        marlo.AddAction(TakeHamburger, "", Kitchen);
        level.Run(0.1);
        Assert.Equal(Kitchen, marlo.ActionQueue[0].posInt);
        marlo.CancelCurAction();
        level.Run(0.1);
        Assert.Equal([UpgradeFloor, Collect, TakeHamburger], marlo.ActionQueue.Select(job => job.actionType));
        marlo.CancelCurAction();
        level.Run(0.1);
        Assert.Equal([TakeHamburger, Collect], marlo.ActionQueue.Select(job => job.actionType));
    }

    [Fact]
    public void AJobToWhichNoWayLeadsLetsTheOthersPass()
    {
        foreach (var stair in TestLevel.Main.stairs)
        {
            TestLevel.Main.AddBlock(stair.Higher.posInt, stair.Higher);
        }

        marlo.InitPosition(Hall);
        marlo.AddAction(Collect, "", Radio);
        marlo.AddAction(Collect, "Nowhere", Hall);
        marlo.AddAction(Sleep, "", Kitchen);
        level.Run(6);
        Assert.Equal((PathState.DoAction, Kitchen), (marlo.pathState, marlo.PosInfo.posInt));
        Assert.Equal([Sleep, Collect, Collect], marlo.ActionQueue.Select(job => job.actionType));

        // The way is free again, so it is done after all.
        TestLevel.Main.stairs.ForEach(stair => TestLevel.Main.RemoveBlock(stair.Higher.posInt, stair.Higher));
        marlo.CancelSleep();
        level.Run(15);
        Assert.Equal("Nowhere", Assert.Single(marlo.ActionQueue).buildingName);
    }

    [Fact]
    public void SleepComesRightAfterTheJobAtHandAndMorningEndsOnlySleep()
    {
        marlo.InitPosition(Hall);
        marlo.AddAction(UpgradeFloor, "", Radio);
        marlo.AddAction(Collect, "", Kitchen);
        level.Run(0.2);
        marlo.GoSleep(rightNow: false);
        nilo.AddAction(Collect, "", Kitchen);
        nilo.GoSleep(rightNow: false);
        Assert.Equal([UpgradeFloor, Sleep, Collect], marlo.ActionQueue.Select(job => job.actionType));
        Assert.Equal([Sleep, Collect], nilo.ActionQueue.Select(job => job.actionType));
        Assert.NotEqual(marlo.ActionQueue[1].posInt, nilo.ActionQueue[0].posInt);
        marlo.CancelSleep();
        Assert.Equal([UpgradeFloor, Collect], marlo.ActionQueue.Select(job => job.actionType));
    }

    [Fact]
    public void AnUpgradeThatNobodyDoesCanBeOrderedAnew()
    {
        var hens = TestLevel.Floor(CloverFarm.FarmHens.Id);
        hens.floorModel!.StartUpgrade();
        marlo.AddAction(UpgradeFloor, TestLevel.Main.buildingName, hens.posInt);
        for (var i = 0; i < 600 && marlo.animator!.StateOf() != "Build"; i++)
        {
            level.Run(1 / 60.0);
        }

        Assert.True(marlo.workTool!.Active);
        Assert.Equal((FloorUpgradeState.Upgrading, marlo.characterModel), (hens.UpgradeState, hens.floorModel.CharacterModel));
        People.PrepareEvacuate();
        Assert.False(marlo.workTool.Active);
        Assert.Equal((FloorUpgradeState.None, null), (hens.UpgradeState, hens.floorModel.CharacterModel));
        Assert.Empty(marlo.ActionQueue);
        Assert.True(hens.CanUpgrade);
    }

    private static bool Give(CharacterActionType job) => People.AddCharacterAction(job, TestLevel.Main.buildingName, Kitchen);
}
