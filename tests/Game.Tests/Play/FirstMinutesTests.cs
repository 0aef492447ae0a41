/*
 * Plays the first minutes of the game in a whole running client with a local server, mostly by
 * tapping labels and places on the screen, and checks what the player then sees. Each test starts
 * its own game with Marlo in it and disposes it at the end; game time passes as the test asks for
 * it with calls such as Run and Until. Managers and services are reached through static instances,
 * so the game must be up before they are read. The helpers at the end add gold and push rooms
 * through upgrades on the server: with sync true the step is simply taken over, with sync false it
 * is left waiting for the player's tap.
 */
using System.Numerics;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Screens.Floors;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Client.World.PickUps;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Client.World.Zombies;
using Drossmere.Rules.Server;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Play;

public sealed class FirstMinutesTests
{
    [Fact]
    public void TheLeadIsLetInAndBuildsTheFirstRoom()
    {
        using var game = WholeGame.WithMarlo();
        var hens = FloorEntityManagerController.Instance!.mainManager!.floorEntitys.First(floor => floor.itemID == "FarmHens").floorModel!;
        // Brings the purse to exactly the price: with 30 gold and a price of 100 it adds 70.
        // Having less than the price after the tap on Upgrade therefore shows that something was
        // paid.
        LocalServerService.Instance.Rules.Developer.GMAddGold(hens.UpgradeCost - PlayerCharacter.Instance.Gold);
        game.Run(0.1).Tap("Floors").Run(1).Tap("Upgrade").Run(1);
        Assert.True(PlayerCharacter.Instance.Gold < hens.UpgradeCost);
        // TapBubble returns false in either case, so only the flying stars end this wait; it
        // stands here to tap the finished room as soon as its bubble shows.
        game.Until(() => game.Shows("Flying") || TapBubble(game));

        // Drawing the changed house holds a frame up.
        game.App.Frame(2);
        Assert.True(game.Shows("Flying"), "nobody has seen the stars fly");
        game.Until(() => game.Sees("Finished!") && game.Sees("Hen House"));
        // Nothing is tapped here: the card has to close by itself within three seconds.
        game.Until(() => !game.Sees("Finished!"), seconds: 3);

        var gold = PlayerCharacter.Instance.Gold;
        game.Run(minutes: 1);
        // No tap falls in this minute, so the income comes from the running house alone: 250 gold
        // must become more than 350.
        Assert.True(PlayerCharacter.Instance.Gold > gold + 100, $"{gold} has become {PlayerCharacter.Instance.Gold}");
    }

    /// <summary>Where the lead has waited to be let in, others walk by later.</summary>
    [Fact]
    public void NothingAtTheGateTakesTheTapsMeantForASack()
    {
        using var game = WholeGame.WithMarlo();
        var gate = game.App.Scenes.Single<TutorialLeadIn>()!.Object.Position;
        OnClickMethod? sack = null;
        // The condition also acts: at each check it turns the zombies into ones with bags, since
        // there may be none to turn at the first, and keeps the first active click target in sack
        // for the steps below.
        game.Until(() =>
        {
            CreateEnemy.Instance!.ZombiesBecomeBagZombies();
            return (sack = game.App.Scenes.FindAll<OnClickMethod>().FirstOrDefault(static sack => sack.IsActiveAndEnabled)) != null;
        }, seconds: 60);
        // Puts the sack's bearer one unit in front of the gate, and the tap goes 0.4 above that
        // same spot. With the gate at (2, 0, 5) he stands at (2, 0, 4) and the tap aims at (2,
        // 0.4, 4), so anything lying over the gate would take it and isClick would stay false.
        sack!.Object.GetAbove<ZombieController>()!.Object.Position = gate - new Vector3(0, 0, 1);
        game.TapAt(SceneCameraController.Instance.ToScreen(gate + new Vector3(0, 0.4f, -1)));
        Assert.True(sack.isClick);
    }

    [Fact]
    public void WhoeverOpensSomethingNoLongerReadsHowTheHouseIsTurned()
    {
        using var game = WholeGame.WithMarlo();
        // The hint must have been seen first, or its absence at the end would prove nothing.
        game.Until(() => game.Sees("look around"), seconds: 60);
        game.Tap("Floors").Run(0.5);
        Assert.False(game.Sees("look around"));
    }

    [Fact]
    public void ANewRoomIsABuildingSiteUntilSomebodyHasBuiltIt()
    {
        using var game = WholeGame.WithMarlo();
        var garden = FloorEntityManagerController.Instance!.mainManager!.floorEntitys.First(floor => floor.itemID == "FarmGarden");
        game.TapAt(SceneCameraController.Instance.ToScreen(garden.position + new Vector3(0, 0.7f, 0))).Run(1);
        Assert.True(game.Sees("Clear the space") && game.Sees("Garden"));
        game.Tap("Build").Run(1);
        // Paying starts the work but does not raise the level: it is still 0 while the site stands
        // there. Only when the model FarmGarden_0 has replaced it may the state be None and the
        // next step be open.
        Assert.Equal((0, FloorUpgradeState.Upgrading), (garden.CurLevel, garden.UpgradeState));
        Assert.NotNull(garden.entityRoot!.Find("Site"));
        game.Until(() => garden.entityRoot.Find("FarmGarden_0") != null);
        Assert.Equal((FloorUpgradeState.None, true), (garden.UpgradeState, garden.CanUpgrade));
    }

    /// <summary>One that can be paid for; else one for which only another room must be built first.</summary>
    [Fact]
    public void TheScreenOffersTheNextEmptyRoomOfTheStorey()
    {
        using var game = WholeGame.WithMarlo();
        game.Tap("Floors").Run(1);
        Assert.Equal((true, "Garden"), (game.Sees("0/5"), Offered()));
        game.Tap("Build").Run(1);
        // The garden counts as soon as it is begun, so the next empty room is on offer one second
        // after the tap.
        Assert.Equal((true, "Kitchen"), (game.Sees("1/5"), Offered()));

        var floors = ViewModelManager.Model<FloorViewModel>();
        // Registers all the gold as an advance held by the game, then has the rooms sorted again.
        // The kitchen must stay on offer although nothing is left to pay for it.
        PlayerCharacter.Instance.RegisterAdvance(PlayerCharacter.Instance.Gold, game);
        floors.DelaySortItemModels();
        game.Run(0.1);
        Assert.Equal("Kitchen", Offered());

        // Asks for the view model at each call, so every check reads the offer of that moment.
        string? Offered() => ViewModelManager.Model<FloorViewModel>().BaseFloorModel!.Purpose;
    }

    [Fact]
    public void ASignIsGreyUntilItsRoomCanBePaidFor()
    {
        using var game = WholeGame.WithMarlo();
        LocalServerService.Instance.Rules.Developer.GMAddGold(1_000_000);
        game.Run(0.5);
        // The list is taken once, so both checks look at the same signs. The count of one loud
        // sign also shows that it isn't empty; Assert.All would pass on an empty list.
        var signs = game.App.Scenes.FindAll<NextStepSign>().ToList();
        Assert.Equal((1, 0), (signs.Count(static sign => sign.loud.Active), signs.Count(static sign => sign.resting.Active)));
        PlayerCharacter.Instance.RegisterAdvance(PlayerCharacter.Instance.Gold, game);
        game.Run(0.5);
        Assert.All(signs, static sign => Assert.Equal((false, false, true), (sign.loud.Active, sign.quiet.Active, sign.resting.Active)));
    }

    [Fact]
    public void FinishedRoomsInARowHoldNobodyUp()
    {
        using var game = WholeGame.WithMarlo();
        var rooms = FinishSecondSteps(game);
        // With three rooms the count must go 3, 2, 1: each tap settles exactly one room, even
        // while the card of the one before is still open.
        for (var waiting = rooms.Count; waiting > 0; waiting--)
        {
            Assert.Equal(waiting, rooms.Count(room => room.floorModel!.ShowCompletedHint));
            game.Tap(game.Find("Finished").Find("Bubble")!).Run(0.3);
            // Which bubble is found first is left open, so the detail model tells whose name the
            // card has to bear.
            var last = ViewModelManager.Model<FloorViewModel>().ShowDetailModel!;
            Assert.True(game.Sees("Finished!") && game.Sees(last.Name!), last.Name);
        }

        game.Until(() => !game.Sees("Finished!"), seconds: 3);
        Assert.True(ScreenManagerEx.Instance.AllClose());
    }

    /// <summary>There is nothing left to pay for, but something to look at.</summary>
    [Fact]
    public void TheListStaysWhileARoomInItWaitsForATap()
    {
        using var game = WholeGame.WithMarlo();
        var rooms = FinishSecondSteps(game);
        // Equal Level and RealLevel pick a room without a finished step that still waits to be
        // shown, so the one bought here is not among those tapped later.
        var next = FloorEntityManagerController.Instance!.mainManager!.floorEntitys.First(static floor => floor.floorModel is { CanUpgarde: true } room && room.Level == room.RealLevel).floorModel!;
        game.Tap("Floors").Run(1);
        next.UpgradeCommand.Execute();
        // Forty steps of 0.1 make four seconds in which the list must stay open, though the purse
        // is emptied at each check.
        for (var moment = 0; moment < 40; moment++)
        {
            game.Run(0.1);
            Assert.False(HasLeftWithoutGold());
        }

        foreach (var room in rooms)
        {
            game.Tap("Tap it!", beside: room.floorModel!.Name).Run(0.5);
        }

        game.Until(HasLeftWithoutGold, seconds: 10);

        // Does more than ask: it sets the gold to zero on the server and syncs it before looking
        // whether all screens are closed. Income keeps coming in, so once would not be enough;
        // with gold in hand the list could stay open for another reason.
        static bool HasLeftWithoutGold()
        {
            var rules = LocalServerService.Instance.Rules;
            rules.Player.Gold = 0;
            rules.Sync(Document.Player);
            return ScreenManagerEx.Instance.AllClose();
        }
    }

    /// <summary>The box of a new room would take the second tap.</summary>
    [Fact]
    public void ANewRoomKeepsNoTapFromTheNextStar()
    {
        using var game = WholeGame.WithMarlo();
        FinishFirstSteps(game);
        for (var waiting = 2; waiting > 0; waiting--)
        {
            game.Tap(game.Find("Finished").Find("Bubble")!).Run(0.3);
        }

        // Right after the second tap both stars are gone and no card is open yet. The card has to
        // come later, within two seconds, when it can no longer catch a tap.
        Assert.False(game.Shows("Finished") || game.Sees("Finished!"));
        game.Until(() => game.Sees("Finished!"), seconds: 2);
    }

    /// <summary>However slow the machine is: not one frame lies between these taps.</summary>
    [Fact]
    public void FinishedRoomsInTheListWaitForNoOther()
    {
        using var game = WholeGame.WithMarlo();
        var rooms = FinishSecondSteps(game);
        game.Tap("Floors").Run(1);
        foreach (var room in rooms)
        {
            var button = game.Find("Tap it!", beside: room.floorModel!.Name).Get<LayoutRect>()!;
            // Goes to the input directly, with no Run between one room's release and the next
            // one's press, so the list gets no time to answer before the next button is looked up
            // and pressed.
            game.App.Input.Press(button.ToScreen(button.Area.Centre));
            game.App.Input.Release();
        }

        game.Run(0.5);
        Assert.DoesNotContain(rooms, static room => room.floorModel!.ShowCompletedHint);
    }

    /// <summary>His finger is on the next room already when the card of the last one comes.</summary>
    [Fact]
    public void TheCardOfAFinishedRoomLeavesThePricesOfTheNextInSight()
    {
        using var game = WholeGame.WithMarlo();
        FinishSecondSteps(game);
        var bubble = game.Find("Finished").Find("Bubble")!.Get<LayoutRect>()!;
        var shed = FloorEntityManagerController.Instance!.mainManager!.floorEntitys.First(floor => floor.itemID == "FarmTools");
        game.App.Input.Press(bubble.ToScreen(bubble.Area.Centre));
        game.App.Input.Release();
        // This press is held while the card comes up and released only afterwards. The shed is not
        // one of the finished rooms, so its own prices must open from that release and the card
        // must give way.
        game.App.Input.Press(SceneCameraController.Instance.ToScreen(shed.position + new Vector3(0, 0.4f, 0)));
        game.Until(() => game.Sees("Finished!"), seconds: 1);
        game.App.Input.Release();
        game.Run(0.3);
        Assert.True(game.Sees("Clear the space") && !game.Sees("Finished!"));
    }

    [Fact]
    public void WhoeverHasPaidForAllIsToldWhatHeWaitsForAndHasSomethingToPick()
    {
        using var game = WholeGame.WithMarlo();
        var rooms = ImproveAll(game, missing: 1);
        foreach (var room in rooms)
        {
            // Checked before each purchase: with three rooms the hint must be missing after none,
            // one and two of them, and be there after the third.
            Assert.False(game.Sees("The last nails"));
            room.UpgradeCommand.Execute();
            game.Run(1);
        }

        Assert.True(game.Sees("The last nails"));
        Assert.Contains(CreateMushRoom.Instance!.Mushrooms, static mushroom => mushroom.Object.Name == "Golden mushroom");
        var marlo = CharacterEntityController.Instance!.LeadEntity!.characterModel!;
        game.Until(() => marlo.CurTaskType == TaskType.Build);
        var gold = 0;
        // Ends when all rooms have reached their goal or at the first sight of Marlo collecting.
        // Only the second raises gold above zero, so the check below fails if he leaves his
        // building for it.
        game.Until(() => rooms.TrueForAll(static room => room.RealLevel == room.TargetLevel) || (gold += marlo.CurTaskType == TaskType.Collect ? 1 : 0) > 0, seconds: 300);
        Assert.Equal(0, gold);
        game.Run(1);
        Assert.False(game.Sees("The last nails"));
    }

    /// <summary>Even when he looks at once whether another storey has something left for him.</summary>
    [Fact]
    public void WhoeverFinishesTheLastRoomInTheListSeesTheRoundEnd()
    {
        using var game = WholeGame.WithMarlo();
        var hens = ImproveAll(game, missing: 0, except: "FarmHens").Single(static room => room.ItemID == "FarmHens");
        // The last missing step of the round is finished but unsynced, so the round can't end
        // before the tap in the list.
        ClientService.Instance.ServerService!.UpgradeFloorLevel(hens.InstanceID, sync: false);
        game.Run(0.5).Tap("Floors").Run(1).Tap("Tap it!").Run(0.5);
        ViewModelManager.Model<FloorViewModel>().StageItemModels.First(static storey => !storey.Selected).SelectStageCommand.Execute();
        game.Until(static () => CharacterEntityController.Instance!.StartEvacuate, seconds: 15);
    }

    /// <summary>They stand on each other where rooms do, and close up when one has gone, but not before the finger rests.</summary>
    [Fact]
    public void NoStarDropsUnderATappingFinger()
    {
        using var game = WholeGame.WithMarlo();
        FinishSecondSteps(game);
        game.App.Input.Scroll(-20);
        game.Run(2);
        var stars = Stars(game);
        var upper = stars.Single(static star => star.LocalPosition.Y > 0);
        // Stars whose parents lie less than 50 apart across the screen count as one pile: 300 and
        // 340 belong together, 300 and 350 do not.
        var lower = stars.First(star => star != upper && MathF.Abs(star.Parent!.LocalPosition.X - upper.Parent!.LocalPosition.X) < 50);
        var height = upper.LocalPosition.Y;
        // At 0.8 seconds the tapped star is gone and the upper one hasn't moved; at 1.3 seconds it
        // must have come down to zero. A change to the delay of closing up has to keep between
        // these two moments.
        game.Tap(lower).Run(0.8);
        Assert.False(lower.IsAlive() && lower.ActiveInHierarchy);
        Assert.Equal(height, upper.LocalPosition.Y);
        game.Run(0.5);
        Assert.Equal(0, upper.LocalPosition.Y);
    }

    /// <summary>Counters, buttons and the dock lie over the world, and rooms come below them when the player looks closely.</summary>
    [Theory]
    [InlineData(1080, 1920)]
    [InlineData(2560, 1440)]
    public void EveryStarInThePictureCanBeTapped(int width, int height)
    {
        using var game = WholeGame.WithMarlo();
        game.App.Input.ScreenSize = new Vector2(width, height);
        FinishSecondSteps(game);
        var (seen, aside) = (0, 0);
        var house = FloorEntityManagerController.Instance!.mainManager!.focusCenter!.Position;
        // Three turns, three zooms and three heights give 27 views of the house.
        foreach (var view in from yaw in new[] { -20, 0, 20 } from zoom in new[] { 0.3f, 0.5f, 1 } from up in new[] { 0, 1.5f, 3 } select (yaw, zoom, up))
        {
            SceneCameraController.Instance.PlayersView = (new Vector2(15, view.yaw), view.zoom);
            SceneCameraController.Instance.FoucsCenterMoveTo(house - new Vector3(0, view.up, 0), rightNow: true);
            game.Run(0.5);
            foreach (var star in Stars(game).Where(static star => star.ActiveInHierarchy && star.Find("Finished")!.Active))
            {
                var button = star.GetBelow<Button>()!.Object;
                var place = button.Get<LayoutRect>() is { } rect ? rect.ToScreen(rect.Area.Centre) : default;
                // Stars outside the picture are passed over; the far edges are already outside, so
                // a width of 1080 takes X from 0 to just below 1080.
                if (place.X >= 0 && place.Y >= 0 && place.X < width && place.Y < height)
                {
                    seen++;
                    aside += star.LocalPosition.X == 0 ? 0 : 1;
                    // The message is built even when the check passes, so the hit list must have
                    // an entry for each place tested.
                    Assert.True(game.IsReached(button), $"{game.App.Get<EventSystem>().HitList(place)[0]} lies over the star at {place}, seen from {view}");
                }
            }
        }

        // Keeps the loop from passing with nothing to look at: 27 views of three rooms could give
        // 81 stars. At least one must have been moved sideways, or that case would go untested.
        Assert.True(seen > 30 && aside > 0, $"{seen} stars, {aside} of them beside their rooms");
    }

    /// <summary>While the picture of the second one is painted, nothing is told of the first, whose buttons would be dead.</summary>
    [Fact]
    public void TwoNewRoomsAtAMomentAreToldOfOneByOne()
    {
        using var game = WholeGame.WithMarlo();
        var rooms = FinishFirstSteps(game);
        // With a delay of two seconds the first card would be due at 2 and the second at 3,
        // counted from the first command. The check falls at 2.5, when the first alone would be
        // open already, and a card must then come by 4.5.
        rooms.ForEach(static room => room.floorModel!.NestData.MsgOpenDelay = 2);
        rooms[0].floorModel!.UpgradeCompletedCommand.Execute();
        game.Run(1);
        rooms[1].floorModel!.UpgradeCompletedCommand.Execute();
        game.Run(1.5);
        Assert.Equal("", MessageBoxManager.Instance.CurrentOpenMSG);
        game.Until(() => game.Sees("Finished!"), seconds: 2);
    }

    /// <summary>Brings all rooms of the round so near to its goals; one of them to its last step.</summary>
    private static List<FloorItemModel> ImproveAll(WholeGame game, int missing, string except = "")
    {
        LocalServerService.Instance.Rules.Developer.GMAddGold(1_000_000);
        var rooms = BagManager.Instance.FloorItemModels.Values.Where(static room => room.TargetLevel > 0).ToList();
        foreach (var room in rooms)
        {
            // With a goal of 3 and missing 1 a room stops at level 2. The excepted room stops one
            // step short whatever missing says. Level is read again after each short run, so the
            // game must have taken the step over by then.
            while (room.Level < room.TargetLevel - (room.ItemID == except ? 1 : missing))
            {
                ClientService.Instance.ServerService!.UpgradeFloorLevel(room.InstanceID, sync: true);
                game.Run(0.1);
            }
        }

        game.Run(1);
        return rooms;
    }

    /// <summary>Two rooms that were only cleared before.</summary>
    private static List<FloorEntity> FinishFirstSteps(WholeGame game)
    {
        LocalServerService.Instance.Rules.Developer.GMAddGold(1_000_000);
        var rooms = FloorEntityManagerController.Instance!.mainManager!.floorEntitys.FindAll(static floor => floor.itemID is "FarmGarden" or "FarmKitchen");
        // Both rooms take the first step before either takes the second, and the second is left
        // waiting for a tap. The rooms come back in the order of the storey's list.
        foreach (var sync in new[] { true, false })
        {
            foreach (var room in rooms)
            {
                ClientService.Instance.ServerService!.UpgradeFloorLevel(room.floorModel!.InstanceID, sync);
                game.Run(0.1);
            }
        }

        return rooms;
    }

    /// <summary>
    /// Takes bubbles whether their Finished part is active or not, so callers who want only visible
    /// stars must filter. The array is a snapshot: a star in it may be gone after the next run.
    /// </summary>
    private static SceneObject[] Stars(WholeGame game) =>
        [.. game.App.Scenes.FindAll<LayoutRect>().Select(static rect => rect.Object).Where(static star => star.Name == "Bubble" && star.Find("Finished") != null)];

    private static List<FloorEntity> FinishSecondSteps(WholeGame game)
    {
        LocalServerService.Instance.Rules.Developer.GMAddGold(1_000_000);
        var rooms = FloorEntityManagerController.Instance!.mainManager!.floorEntitys.FindAll(floor => floor.itemID is "FarmHens" or "FarmGarden" or "FarmKitchen");
        foreach (var room in rooms)
        {
            while (room.floorModel!.Level < 1)
            {
                ClientService.Instance.ServerService!.UpgradeFloorLevel(room.floorModel.InstanceID, sync: true);
                game.Run(0.1);
            }

            // Each room is at level 1 or above by now; this further step stays unsynced and gives
            // it its star. The second of running after the loop lets the stars appear before a
            // test looks for them.
            ClientService.Instance.ServerService!.UpgradeFloorLevel(room.floorModel.InstanceID, sync: false);
        }

        game.Run(1);
        return rooms;
    }

    private static bool TapBubble(WholeGame game)
    {
        if (game.Shows("Finished"))
        {
            game.Tap("Finished");
        }

        return false;
    }
}
