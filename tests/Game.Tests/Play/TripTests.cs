using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Screens.Branch;
using Drossmere.Game.Client.Screens.Floors;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Client.World.Zombies;
using Drossmere.Rules.Data;
using Drossmere.Rules.Server;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Play;

public sealed class TripTests
{
    private static PlayerMessage Player => PlayerCharacter.Instance.PlayerMsg;

    private static LevelBranchViewModel Trip => ViewModelManager.Model<LevelBranchViewModel>();

    [Fact]
    public void TheLampIsLitAndTheRewardWaitsAtHome()
    {
        using var game = SetOut();
        var gold = Player.Gold;
        Assert.True(game.Shows("Goal") && game.Shows("Way home"));
        Assert.Equal(["other3_1_1", "GullLight"], Trip.BuildingItemModels.Select(building => building.BuildingName));
        Assert.Equal(["Bram", "Greta"], CharacterEntityController.Instance!.characters.Select(body => body.Object.Name).Order());

        new RichPlayer(game).PlayUntil(() => Player.LevelBranchState.CompletionState == CompletionState.Completed, minutes: 25);
        Assert.True(Trip.BranchCompleted && Trip.OtherCompleted);
        game.Until(() => Trip.CurSettlement == BranchSettlement.Success);
        new RichPlayer(game).PlayUntil(() => Player.LevelState.State == LevelState.InMain && IsQuiet);
        Assert.Equal(0, Player.CurrencyState.Exp);
        Assert.InRange(Player.Gold, gold, gold + 200); // Somebody may have emptied a room meanwhile.
        game.Run(1).Until(() => IsQuiet && ScreenManagerEx.Instance.AllClose()).Run(1);
        Assert.Empty(ScreenManagerEx.Instance.InputLocks);

        var diamonds = Player.Diamond;
        game.Tap("Trip reward").Run(0.5);
        Trip.ClaimCommand.Execute();
        Trip.ClaimCommand.Execute();
        game.Run(1);
        Assert.Equal((diamonds + 15, 300, 1), (Player.Diamond, Player.CurrencyState.Exp, Player.LevelState.BranchCompleteCount));
        game.Tap("Claim").Run(3);

        // Nobody can go again before the place has had its rest; he is told how long that is.
        game.Tap("Lighthouse").Run(0.2);
        Assert.True(game.Sees("Next trip in") && ScreenManagerEx.Instance.AllClose());
    }

    [Fact]
    public void WhoeverIsTooLateIsFlownHomeWithoutReward()
    {
        using var game = SetOut();
        game.Run(minutes: 25);
        new RichPlayer(game).PlayUntil(() => Player.LevelState.State == LevelState.InMain && IsQuiet);
        Assert.Equal(BranchSettlement.Fail, Trip.CurSettlement);
        Assert.False(game.Shows("Trip reward"));
    }

    [Fact]
    public void HomeAndBackWhileTheClockRuns()
    {
        using var game = SetOut();
        GoHome(game);
        Assert.True(game.Shows("Level"));
        game.Run(60).Tap("Lighthouse").Run(0.5).Tap("Set out");

        // However often he taps, he travels once. The watchman sees none of these taps.
        game.Watchman.Overlook("while BranchRewardMessageBox is read");
        for (var i = 0; i < 10; i++)
        {
            Trip.LoadBranchCommand.Execute();
        }

        Arrive(game);
        Assert.Single(Trip.BuildingItemModels, building => building.BuildingName == "GullLight");
        Assert.InRange(Trip.TimeShare, 0.8f, 0.96f);

        // Whoever is at home when the time is over reads of it there.
        GoHome(game);
        game.Until(() => game.Sees("The tide beat us to it"), seconds: 25 * 60);
    }

    /// <summary>Whoever sets out at once after a long absence reads at home what he has earned; the trip's clock would run meanwhile.</summary>
    [Fact]
    public void WhatCameTogetherWaitsAtHome()
    {
        using var game = SetOut(TimeSpan.FromHours(3));
        game.Run(20);
        Assert.True(IsQuiet);
        GoHome(game);
        game.Until(() => MessageBoxManager.Instance.CurrentOpenMSG == ScreenStates.OfflineIncomeMessageBox);
    }

    [Fact]
    public void ARoomThatWaitsForAnotherTellsWhereThatIs()
    {
        using var game = SetOut();
        game.Tap("Floors").Run(0.5);
        ViewModelManager.Model<FloorViewModel>().StageItemModels[^1].SelectStageCommand.Execute();
        game.Run(0.5).Tap("Needs").Run(0.2);
        Assert.True(game.Sees("First: "));
    }

    /// <summary>He sits behind the ropes until the store is tidy; then he works, and is the player's for good.</summary>
    [Fact]
    public void FennIsFreedWithTheStore()
    {
        using var game = SetOut();
        var fenn = BagManager.Instance.CharacterItemModels["Fenn"].characterEntity!;
        Assert.Equal(PathState.LockOnFloor, fenn.pathState);
        Improve("LightStore");

        // With the ropes from there, boats can be built.
        new HastyPlayer(game).PlayUntil(() => game.Sees("Ready to build!") && game.Sees("Hull"), minutes: 5);
        new HastyPlayer(game).PlayUntil(() => CharacterEntityController.Instance!.characters.Contains(fenn), minutes: 5);
        Assert.True(BagManager.Instance.CharacterItemModels["Fenn"].Unlocked);

        // He goes on helping when the player has been home meanwhile.
        new HastyPlayer(game).PlayUntil(() => IsQuiet);
        GoHome(game);
        game.Tap("Lighthouse").Run(0.5).Tap("Set out");
        Arrive(game);
        Assert.Contains(CharacterEntityController.Instance!.characters, body => body.characterModel!.ItemID == "Fenn");
    }

    /// <summary>Only a tapping player helps the doctor to treat all ten in time.</summary>
    [Theory]
    [InlineData(false, 4, 6)]
    [InlineData(true, 9, 10)]
    public void TheDoctorTreatsTenPatientsAgainstTheClock(bool taps, int least, int most)
    {
        using var game = SetOut();
        Improve("LightSickBay");
        var player = new HastyPlayer(game);
        player.PlayUntil(() => ScreenManagerEx.Instance.GetPeekStateName() == ScreenStates.EmptyMenu, minutes: 3);
        var diamonds = Player.Diamond;
        while (!game.Shows("Claim"))
        {
            if (taps)
            {
                game.TapAt(game.App.Input.ScreenSize / 2);
            }

            game.Run(0.6);
        }

        game.Run(2).Tap("Claim").Run(3);
        Assert.InRange(Player.Diamond - diamonds, least, most);
        Assert.True(IsQuiet && CreateEnemy.Instance!.isCreateZomie && !ScreenManagerEx.Instance.InputLocks.Any());
        Assert.All(CharacterEntityController.Instance!.characters, body => Assert.False(body.LockAction));
    }

    [Fact]
    public void TheLampWakesATideThatEnds()
    {
        using var game = SetOut();
        Improve("LightLamp");
        new HastyPlayer(game).PlayUntil(() => ClickExplosion.Instance is { IsActiveAndEnabled: true }, minutes: 3);

        // The signal cannon wakes with the lamp.
        game.Until(() => CreateEnemy.Instance!.zombie.Any(config => config.zombieInstances.Any(zombie => !zombie.IsAwake)));
        var diamonds = Player.Diamond;
        while (!game.Shows("Claim"))
        {
            if (CreateEnemy.Instance!.zombie.SelectMany(config => config.zombieInstances).FirstOrDefault(zombie => zombie.IsAwake) is { } zombie)
            {
                game.TapAt(SceneCameraController.Instance.ToScreen(zombie.Object.Position));
            }

            game.Run(0.4);
        }

        game.Tap("Claim").Run(3);
        Assert.Equal(diamonds + 10, Player.Diamond);
        Assert.True(IsQuiet && !ScreenManagerEx.Instance.InputLocks.Any());
    }

    /// <summary>The tide that the lamp wakes stays behind with the lighthouse.</summary>
    [Fact]
    public void WhoeverGoesHomeRightAfterTheLampCanPlayOn()
    {
        using var game = SetOut();
        Improve("LightLamp");
        var lamp = BagManager.Instance.FloorItemModels.Values.First(static room => room.ItemID == "LightLamp");
        var player = new HastyPlayer(game);
        player.PlayUntil(() => lamp.Level == lamp.RealLevel, minutes: 3);
        game.Tap("Way home").Run(0.5).Tap("Home");
        player.PlayUntil(() => Player.LevelState.State == LevelState.InMain && IsQuiet && Turns.Instance.IsQuiet, minutes: 1);
        game.Tap("Floors").Run(1);
        Assert.Equal(ScreenStates.FloorMenu, ScreenManagerEx.Instance.GetPeekStateName());
    }

    /// <summary>The version before had one room less in the house, and another in the place of a second.</summary>
    [Fact]
    public void ANewVersionLeavesTheTripAndWhatWasPaidForAsTheyAre()
    {
        var game = SetOut();
        GoHome(game);
        var rules = LocalServerService.Instance.Rules;
        rules.Developer.GMAddGold(100_000);
        var rooms = rules.Inventory.FloorItems.Values.Where(static floor => floor.Type == FloorBuildingType.MainBuilding && floor.TargetLevel > floor.Level).ToList();
        var (paid, other, missing) = (rooms[0], rooms[1], rooms[2]);
        LocalServerService.Instance.UpgradeFloorLevel(paid.InstanceID, sync: false);
        var (otherID, step, begun) = (other.ItemID, paid.RealLevel, Player.LevelBranchState.StartTime);
        rules.Run(() =>
        {
            other.ItemID = missing.ItemID;
            rules.Inventory.FloorItems.Remove(missing.InstanceID);
            rules.SaveAndSync(Document.Player, Document.Inventory);
        });

        using var newer = game.Restart();
        var floors = BagManager.Instance.InventoryMsg.FloorItems;
        Assert.Equal((step, step - 1), (floors[paid.InstanceID].RealLevel, floors[paid.InstanceID].Level));
        Assert.Equal([missing.ItemID, otherID], new[] { missing, other }.Select(room => floors.Values.Single(floor => floor.Type == room.Type && floor.Pos.Equals(room.Pos)).ItemID));
        new HastyPlayer(newer).PlayUntil(() => floors[paid.InstanceID].Level >= step && IsQuiet, minutes: 5);
        newer.Tap("Lighthouse").Run(0.5).Tap("Set out");
        Arrive(newer);
        Assert.Equal((LevelBranchState.Playing, begun), (Player.LevelBranchState.State, Player.LevelBranchState.StartTime));
    }

    /// <summary>As if it had been paid and worked for; the player still has to tap it.</summary>
    private static void Improve(string room)
    {
        LocalServerService.Instance.Rules.Developer.GMAddGold(10_000);
        var floor = BagManager.Instance.InventoryMsg.FloorItems.Values.First(floor => floor.ItemID == room);
        LocalServerService.Instance.UpgradeFloorLevel(floor.InstanceID, sync: true);
        LocalServerService.Instance.UpgradeFloorLevel(floor.InstanceID, sync: false);
    }

    private static bool IsQuiet => SceneSwitchController.Instance.IsReady && ScreenManagerEx.Instance.AllClose() && App.Current.Get<EventSystem>().Enabled;

    /// <summary>A player in the third house who has just arrived at the lighthouse.</summary>
    private static WholeGame SetOut(TimeSpan absence = default)
    {
        var game = WholeGame.WithMarlo().Meet("Waffle");
        LocalServerService.Instance.Rules.Developer.GMLoadLevel(3);
        ClientService.Instance.ServerService!.CheckLevelNewFlag(LevelState.InMain);
        game.Run(1);
        game = game.Restart(absence);
        game.Tap("Lighthouse").Run(0.5);
        game.Tap("Set out");
        Arrive(game);
        return game;
    }

    private static void GoHome(WholeGame game)
    {
        game.Tap("Way home").Run(0.5);
        game.Tap("Home");
        game.Until(() => Player.LevelState.State == LevelState.InMain && IsQuiet && game.Listened());
    }

    private static void Arrive(WholeGame game) => game.Until(() => game.Listened() && Trip.BuildingItemModels.Count > 0 && IsQuiet, seconds: 60);
}
