using System.Numerics;
using Drossmere.Content.Tables.Houses;
using Drossmere.Core;
using Drossmere.Game.Client.Screens.Floors;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Characters;

namespace Drossmere.Game.Tests.World;

public sealed class PetTests : GameTest
{
    private readonly TestLevel level;

    public PetTests() => level = new TestLevel(App, CloverFarm.House.Id);

    private static FloorViewModel Floors => ViewModelManager.Model<FloorViewModel>();

    [Fact]
    public void TheCookMakesThreeBurgersAndSomebodyTakesThemWhenTappedOrHungry()
    {
        TestLevel.Settle("Crumpet", "Marlo");
        var marlo = TestLevel.People.characters[0];
        marlo.LockAction = true;
        level.Run(310);
        Assert.Equal(3, Floors.HamburgerModels.Count);
        level.Run(100);
        Assert.Equal(3, Floors.HamburgerModels.Count);

        // After a minute somebody was sent for each of them. He forgets it, and then the player wants the last one first.
        marlo.RemoveAllAction();
        Assert.All(Floors.HamburgerModels, burger => Assert.False(burger.hamburger.RgisterAction));
        Floors.HamburgerModels[2].TakeCommand.Execute();
        Assert.False(Floors.HamburgerModels[2].ShowHint);
        Assert.Equal(CharacterActionType.TakeHamburger, marlo.ActionQueue[0].actionType);
        marlo.LockAction = false;
        level.Run(40);
        Assert.Empty(Floors.HamburgerModels);
        Assert.Null(App.Scenes.FindObject("Hamburger"));
    }

    [Fact]
    public void ACookWithAJobDoesNotLeaveItForABurger()
    {
        TestLevel.Settle("Crumpet");
        var cook = TestLevel.People.robots[0];
        level.Run(80);
        cook.AddAction(CharacterActionType.Sleep, "", new Vec3PosInt(0, 0, 0));
        level.Run(20);
        Assert.Equal((PathState.DoAction, "Sleep"), (cook.pathState, cook.animator!.StateOf()));
        Assert.Empty(Floors.HamburgerModels);
    }

    [Fact]
    public void APetFloatsDownAndLivesInTheHouseOnceItStands()
    {
        var waffle = TestLevel.Settle("Waffle")[0];
        var (cell, parachute) = (new Vec3PosInt(1, 1, 0), waffle.Object.Find("Parachute")!);
        TestLevel.Main.GetPathPos(cell, out var ground);
        waffle.Object.Position = ground + new Vector3(0, 4, 0);
        waffle.Get<ILanding>()!.OnLanding("Waffle", cell);
        level.Run(1);
        Assert.True(parachute.Active && waffle.Object.Position.Y > ground.Y + 1);
        level.Run(2);
        Assert.False(parachute.Active);
        Assert.Equal((cell, PathState.None), (waffle.PosInfo.posInt, waffle.pathState));
    }
}
