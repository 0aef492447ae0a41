/*
 * Checks the screens as a player meets them: what opens, what closes it, which taps count and when
 * lists reorder themselves. Most tests start a WholeGame, act by tap, key or view-model command,
 * let game time pass and then ask ScreenManagerEx and MessageBoxManager what is open. Much depends
 * on the exact waits, since a tap shortly after a change may be swallowed on purpose and lists
 * move only after a pause. The walk through all buttons relies on the helpers at the end, which
 * name buttons by their path in the scene and find the way home. The test of closing uses Tour to
 * open panels directly.
 */
using System.Numerics;
using Drossmere.Content.Panels;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Screens.Commercials;
using Drossmere.Game.Client.Screens.Floors;
using Drossmere.Game.Client.Screens.Menu;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Server;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Play;

public sealed class ScreensTests
{
    /// <summary>Taps every button that can be seen, and every button that this brings to light, and finds home from everywhere.</summary>
    [Theory]
    [InlineData(false, "settings", "Language")]
    [InlineData(true, "sword", "The squad's tin")]
    public void EveryWayThroughTheScreensLeadsHome(bool hasSquad, string last, string text)
    {
        using var game = hasSquad ? WholeGame.WithSquad() : WholeGame.NewPlayer();
        var log = Log.Record();
        // A search in breadth: a way is the list of buttons to tap from home, and the first is
        // empty, which stands for home itself.
        var ways = new Queue<string[]>([[]]);
        var tried = new HashSet<string>();
        string[] way = [];
        while (ways.Count > 0)
        {
            // Every way starts at home. The way passed here is still the previous one, so that a
            // failure names the taps that led into the dead end.
            GoHome(game, way);
            way = ways.Dequeue();
            // Stops at the first button that is no longer there and gives the way up. Its last
            // button is not tried again, because its path was noted when the way was queued.
            if (!way.All(step => TryTap(game, step)))
            {
                continue;
            }

            // Add is true only for a path not met before, so a button is queued once, by the first
            // way that reaches it, even if it shows on several screens.
            foreach (var next in Buttons(game).Select(PathOf).Where(tried.Add))
            {
                ways.Enqueue([.. way, next]);
            }
        }

        // The loop goes home before a way, not after it, so the last one still has to be left.
        GoHome(game, way);
        Assert.True(game.Tap(last).Run(1).Sees(text));
        Assert.True(tried.Count > 10, $"There were only {tried.Count} buttons");
        // The log has been recorded since before the first tap, so an exception or a missing
        // sprite on any visited screen fails the test here.
        Assert.DoesNotContain(log, entry => entry.Exception != null || entry.Text.Contains("no Sprite", StringComparison.Ordinal));
    }

    /// <summary>A tap takes a frame, and its screen is there within two more.</summary>
    [Theory]
    [InlineData("Floors", ScreenStates.FloorMenu)]
    [InlineData("People", ScreenStates.CharacterMenu)]
    [InlineData("Map", ScreenStates.MapMenu)]
    [InlineData("settings", ScreenStates.SettingMessageBox)]
    public void AScreenFollowsItsTapAtOnce(string button, string screen)
    {
        using var game = WholeGame.NewPlayer();
        game.Tap(button);
        // No Run in between: the frames that Tap itself plays have to be enough.
        Assert.True(ScreenManagerEx.Instance.IsPanelOpened(screen));
    }

    [Fact]
    public void EscapeClosesTheCardOfARoom()
    {
        using var game = WholeGame.WithMarlo();
        var room = FloorEntityManagerController.Instance!.mainManager!.floorEntitys.First(floor => floor.CanUpgrade);
        game.Run(3);
        // The room's position is raised by 0.6 so that the tap lands within the room.
        game.TapAt(SceneCameraController.Instance.ToScreen(room.Object.Position + new Vector3(0, 0.6f, 0))).Run(1);
        Assert.True(game.Shows("Card"));
        Assert.False(game.Press(Key.Escape).Run(0.5).Shows("Card"));
    }

    [Fact]
    public void EscapeLeavesTheListOfRoomsThoughACardPassesOverIt()
    {
        using var game = WholeGame.WithMarlo();
        LocalServerService.Instance.Rules.Developer.GMAddGold(1000);
        game.Run(1).Tap("Floors").Run(1.5).Tap("Upgrade").Until(() => game.Sees("Tap it!"));
        game.Tap("Tap it!").Until(() => MessageBoxManager.Instance.IsOpen(ScreenStates.BuildingDescMessageBox));
        // Escape is pressed once, with the card open over the list, and nothing may remain open.
        game.Run(0.5).Press(Key.Escape).Run(0.5);
        Assert.True(ScreenManagerEx.Instance.AllClose());
    }

    /// <summary>The back key leaves everything; a tap beside it only what tells something, since it must not decide, nor lose a present.</summary>
    [Fact]
    public void WhatOnlyTellsIsLeftByATapBesideIt()
    {
        // These must withstand a tap beside them. A panel of the catalogue that is in neither list
        // is expected to go at such a tap, so a new one has to be entered here if it asks
        // something.
        string[] asking =
        [
            ScreenStates.AdsMessageBox, ScreenStates.AutoMissionMessageBox, ScreenStates.DiscordMessageBox, ScreenStates.UserCommentMessageBox,
            ScreenStates.BattleFailMessageBox, ScreenStates.CaptainMessageBox, ScreenStates.BattleHookMessageBox, ScreenStates.BattleTreasureMessageBox,
            ScreenStates.NotEnoughMessageBox, ScreenStates.DailyRewardMessageBox, ScreenStates.OfflineIncomeMessageBox, ScreenStates.LvUpRewardMessageBox,
            ScreenStates.TreasureBoxMessageBox, ScreenStates.FreeGoodsMessageBox, ScreenStates.BranchRewardMessageBox, ScreenStates.BackToMainMessageBox,
            ScreenStates.AddBulletAdsMessageBox,
        ];
        // Left out of the test altogether, by Except below.
        string[] fillingTheWindowOrGoingByThemselves =
        [
            ScreenStates.MainMenu, ScreenStates.MapMenu, ScreenStates.BattleEnterMenu, ScreenStates.BattleMenu, ScreenStates.DevilRewardMenu, ScreenStates.EmptyMenu,
            ScreenStates.NewsMenu, ScreenStates.DialogueMessageBox, ScreenStates.ChapterInfoMenu, ScreenStates.CharacterDetailMessageBox, ScreenStates.RescueMessageBox,
            ScreenStates.WarnMessageBox, ScreenStates.LoadingMessageBox, ScreenStates.MaskMessageBox, CommercialScreen.BoxName, StartMessage.BoxName,
        ];
        using var game = WholeGame.WithSquad();
        game.Meet("Waffle");
        // Four pixels from the edge of the window, in the middle of its width, where the panels
        // tested do not reach.
        var beside = new Vector2(game.App.Input.ScreenSize.X / 2, 4);
        foreach (var name in PanelCatalogue.Names.Except(fillingTheWindowOrGoingByThemselves))
        {
            Tour.Open(name);
            // For a panel in asking the left side is true, so it must still be open after the tap;
            // for the others it is false, and the tap must have closed it.
            Assert.Equal(asking.Contains(name), !IsLeftBy(() => game.App.Input.Press(beside), name));
            // If the tap has closed the panel, it is opened anew, since Escape needs something to
            // leave.
            if (!ScreenManagerEx.Instance.IsPanelOpened(name))
            {
                Tour.GoHome(game.App);
                Tour.Open(name);
            }

            Assert.True(IsLeftBy(() => game.App.Input.Press(Key.Escape), name), $"Escape does not leave {name}");
            Tour.GoHome(game.App);
        }

        // What is still being counted is first shown whole.
        bool IsLeftBy(Action press, string name)
        {
            // Two presses at most, because the first may only finish the counting. The second
            // before each press lets the panel settle, the 0.1 seconds hold the press, and the
            // last second lets the panel close.
            for (var tries = 0; tries < 2 && ScreenManagerEx.Instance.IsPanelOpened(name); tries++)
            {
                Tour.Live(game.App, 1);
                press();
                Tour.Live(game.App, 0.1);
                game.App.Input.Release();
                Tour.Live(game.App, 1);
            }

            return !ScreenManagerEx.Instance.IsPanelOpened(name);
        }
    }

    /// <summary>What he opens or closes keeps back his next tap only where he has just tapped; what does so by itself, all taps.</summary>
    [Fact]
    public void NoTapIsLostThatAHastyPlayerMeant()
    {
        using var game = WholeGame.WithMarlo();
        // The places are taken while the main menu is uncovered. Later taps go to these points
        // whatever lies over them, as a finger would.
        var (floors, people, beside) = (PlaceOf("Floors"), PlaceOf("People"), new Vector2(game.App.Input.ScreenSize.X / 2, 4));
        var screens = ScreenManagerEx.Instance;
        // The first tap closes the people's screen; the second falls on the same spot 0.2 seconds
        // later and must not open the floors that lie beneath.
        Assert.False(game.Tap("People").Run(1).TapAt(floors).Run(0.2).TapAt(floors).Shows("List"));
        Assert.True(screens.AllClose());
        // Another spot is not held back, so this tap opens its screen at once.
        game.TapAt(people);
        Assert.Equal(ScreenStates.CharacterMenu, screens.GetPeekStateName());

        game.Run(1);
        // Closed by the code and not by a finger, so even 0.3 seconds later a tap is swallowed
        // wherever it falls.
        screens.PopState();
        game.Run(0.3).TapAt(people);
        Assert.True(screens.AllClose());

        // The back key has no finger that could still be tapping.
        game.Run(1).TapAt(people).Run(1);
        game.App.Input.Press(Key.Escape);
        // A single frame, so that the key is taken in and the tap follows as closely as it can.
        game.App.Frame(1 / 60.0);
        game.TapAt(floors);
        Assert.Equal(ScreenStates.FloorMenu, screens.GetPeekStateName());

        // A second tap where the list was just opened neither closes it nor does anything else;
        // the one beside it then closes it at once.
        game.TapAt(floors);
        Assert.Equal(ScreenStates.FloorMenu, screens.GetPeekStateName());
        game.TapAt(beside);
        Assert.True(screens.AllClose());

        game.Run(1);
        // Opened by the code, so a tap 0.1 seconds later is held back even though it falls beside
        // the list.
        screens.PushState(ScreenStates.FloorMenu);
        game.Run(0.1).TapAt(beside);
        Assert.Equal(ScreenStates.FloorMenu, screens.GetPeekStateName());

        Vector2 PlaceOf(string button) => game.Find(button).Get<LayoutRect>() is { } rect ? rect.ToScreen(rect.Area.Centre) : default;
    }

    /// <summary>What looks like a button says something, also when it does nothing.</summary>
    [Theory]
    [InlineData("Clocks", "Bedtime in ")]
    [InlineData("Present", "Keep playing for ")]
    public void WhatCanBeTappedAnswers(string part, string answer)
    {
        using var game = WholeGame.AtTheCinema();
        Assert.True(game.Tap(part).Run(0.2).Sees(answer));
    }

    /// <summary>Whoever compares prices finds each where he has seen it, unless the list hides what he can buy; nor does it move under his finger then.</summary>
    [Fact]
    public void TheListOfRoomsMovesOnlyForWhatItHides()
    {
        using var game = WholeGame.WithMarlo();
        LocalServerService.Instance.Rules.Developer.GMAddGold(1000);
        game.Run(1).Tap("Floors").Run(1.5);
        var list = ViewModelManager.Model<FloorViewModel>();
        // Read anew at each call, since the list is sorted in place.
        string[] Names() => [.. list.CurItemModels.Select(static room => room.ItemID)];
        string[] sorted = Names();
        Assert.Equal("FarmHens", sorted[0]);

        // Only the first two change places: the order is no longer the sorted one, but the room
        // that belongs on top is still in view, so six seconds change nothing.
        string[] seen = [sorted[1], sorted[0], .. sorted[2..]];
        Place(seen);
        game.Run(6);
        Assert.Equal(seen, Names());

        // The room that belongs on top goes to the very end, as [A, B, C] becomes [B, C, A], where
        // the list hides it.
        string[] hidden = [.. sorted[1..], sorted[0]];
        Place(hidden);
        // Each tap starts the wait again, so the order holds through all four.
        for (var taps = 0; taps < 4; taps++)
        {
            game.TapAt(default).Run(0.5);
            Assert.Equal(hidden, Names());
        }

        game.Run(2);
        Assert.Equal(hidden, Names());
        // The last tap was 2.5 seconds ago at the check above and is 4.5 seconds ago after this,
        // so the list is sorted somewhere between the two.
        game.Run(2);
        Assert.Equal(sorted, Names());

        void Place(string[] order)
        {
            // Sorts the live list itself into the given order, then asks for the delayed sorting
            // whose timing is under test.
            list.CurItemModels.Sort((a, b) => Array.IndexOf(order, a.ItemID).CompareTo(Array.IndexOf(order, b.ItemID)));
            list.DelaySortItemModels();
        }
    }

    /// <summary>It leaves by itself when nothing more can be paid, but not from under a hand that is on its way to the close button.</summary>
    [Fact]
    public void TheListOfRoomsLeavesOnceThePlayersHandRests()
    {
        using var game = WholeGame.WithMarlo();
        game.Tap("Floors").Run(1);
        var rooms = ViewModelManager.Model<FloorViewModel>().FloorModelsDic.Values;
        // Buys until no room is both affordable and free to be upgraded. The room is looked for
        // anew each time, because a purchase changes what the rest of the gold can pay for.
        while (rooms.FirstOrDefault(static room => room is { CanUpgarde: true, CanAfford: true, IsUpgrading: false }) is { } next)
        {
            next.UpgradeCommand.Execute();
            MoveOn();
        }

        // Nothing can be paid any more, but a hand that moves every half second keeps the list
        // open for 1.5 seconds.
        for (var moves = 0; moves < 3; moves++)
        {
            MoveOn();
            Assert.Equal(ScreenStates.FloorMenu, ScreenManagerEx.Instance.GetPeekStateName());
        }

        // With the half second at the end of the last move, the hand has now rested for 1.5
        // seconds.
        game.Run(1);
        Assert.True(ScreenManagerEx.Instance.AllClose());

        void MoveOn()
        {
            // Only the pointer moves, by five pixels; nothing is pressed.
            game.App.Input.Pointer += new Vector2(5, 0);
            game.Run(0.5);
        }
    }

    /// <summary>It lies over the gate, where somebody may be waiting.</summary>
    [Fact]
    public void TheCardOfARoomGoesByATapBesideIt()
    {
        using var game = WholeGame.WithMarlo();
        var menu = ViewModelManager.Model<MainMenuViewModel>();
        ViewModelManager.Model<FloorViewModel>().FloorModelsDic.Values.First(static room => room.ItemID == "FarmHens").SelectCommand.Execute();
        var sky = game.App.Input.ScreenSize * new Vector2(0.5f, 0.2f);
        var card = game.Run(1).Find("Hen House").Get<LayoutRect>()!;
        // A tap on the card itself must leave it open; only the one beside it closes it.
        game.TapAt(card.ToScreen(card.Area.Centre)).Run(0.5);
        Assert.True(menu.ShowFloorInfo);
        game.TapAt(sky).Run(0.5);
        Assert.False(menu.ShowFloorInfo);
    }

    /// <summary>Only whoever opens the list anew finds it sorted anew.</summary>
    [Fact]
    public void AStoreyIsAsItWasWhenThePlayerComesBackToIt()
    {
        using var game = WholeGame.WithMarlo();
        game.Tap("Floors").Run(1);
        var list = ViewModelManager.Model<FloorViewModel>();
        var (here, other) = (list.StageItemModels.First(static stage => stage.Selected), list.StageItemModels.First(static stage => !stage.Selected));
        var seen = Names();
        LocalServerService.Instance.Rules.Developer.GMAddGold(1_000_000);
        // Four upgrades of whichever room stands first change what the sorting goes by, so the
        // order kept in seen is out of date from here on.
        for (var steps = 0; steps < 4; steps++)
        {
            ClientService.Instance.ServerService!.UpgradeFloorLevel(list.CurItemModels[0].InstanceID, sync: true);
            game.Run(0.1);
        }

        // Away to another storey and back while the list stays open: the old order must still be
        // there.
        other.SelectStageCommand.Execute();
        game.Run(0.5);
        here.SelectStageCommand.Execute();
        Assert.Equal(seen, Names());
        game.Run(1).Press(Key.Escape).Run(1).Tap("Floors").Run(1);
        // The list may open on another storey, so the first one is chosen again before its order
        // is compared.
        here.SelectStageCommand.Execute();
        Assert.NotEqual(seen, Names());

        string[] Names() => [.. list.CurItemModels.Select(static room => room.ItemID)];
    }

    /// <summary>Near the end of a round he would look for it among finished rooms.</summary>
    [Fact]
    public void WhoeverHasTooLittleGoldSeesWhatHeSavesFor()
    {
        using var game = WholeGame.WithMarlo();
        var rules = LocalServerService.Instance.Rules;
        // Finishes the whole ground storey and takes away all the gold in one go, then saves and
        // sends both documents so that the view models see it.
        rules.Run(() =>
        {
            foreach (var room in rules.Inventory.FloorItems.Values.Where(static room => room.Pos.y == 0))
            {
                room.Level = room.RealLevel = room.TargetLevel;
            }

            rules.Player.Gold = 0;
            rules.SaveAndSync(Document.Player, Document.Inventory);
        });
        game.Run(0.1).Tap("Floors").Run(1);
        // Storey 0 has nothing left to save for, so the list has to open on storey 1.
        Assert.Equal(1, ViewModelManager.Model<FloorViewModel>().StageItemModels.First(static storey => storey.Selected).Stage);
    }

    [Fact]
    public void ShortMessagesPassByThreeAtMost()
    {
        using var game = WholeGame.NewPlayer();
        // Five calls with four different texts: one more than may be seen together, and the last
        // one said twice.
        foreach (var text in new[] { "one", "two", "three", "four", "four" })
        {
            ToastController.Instance.Show(text);
            game.Run(0.1);
        }

        // Texts gives the newest first, hence Reverse. "one" has made room, and the second "four"
        // has not pushed out "two", so a repeated message takes no place of its own.
        Assert.Equal(["two", "three", "four"], game.Texts.Where(text => text is "one" or "two" or "three" or "four").Reverse());
        // With the game's clock standing still, the messages must nevertheless be gone after two
        // seconds.
        game.App.Clock.TimeScale = 0;
        Assert.False(game.Run(2).Sees("two") || game.Sees("four"));
    }

    /// <summary>As a lost player would: Escape, and if that does nothing twice, whatever can be tapped.</summary>
    private static void GoHome(WholeGame game, string[] way)
    {
        // Counts the Escapes in a row after which the same names are on top. The second of them
        // brings it to 2, and from then on a button is tapped as well, until an Escape changes
        // something and sets it back to 0.
        var inVain = 0;
        // Twelve attempts are allowed, and home is looked for at the start of each.
        for (var i = 0; i < 12; i++)
        {
            game.Run(0.5);
            if (ScreenManagerEx.Instance.AllClose())
            {
                return;
            }

            if (AdvertisementManager.Instance.ShowingAd)
            {
                // An advertisement gets 20 seconds to run before Escape is tried.
                game.Run(20);
            }

            var before = Shown();
            game.Press(Key.Escape).Run(0.5);
            inVain = Shown() == before ? inVain + 1 : 0;
            // The last button in the list is taken, whatever it does; the next round looks at
            // where it has led.
            if (inVain > 1 && Buttons(game).LastOrDefault() is { } last)
            {
                game.Tap(last);
            }
        }

        // Compares only the names of the screen and the box, so a change within the same screen
        // still counts as in vain.
        static (string, string) Shown() => (ScreenManagerEx.Instance.GetPeekStateName(), MessageBoxManager.Instance.CurrentOpenMSG);

        Assert.Fail($"No way home after {string.Join(", ", way)}: {ScreenManagerEx.Instance.GetPeekStateName()} {MessageBoxManager.Instance.CurrentOpenMSG} {string.Join(", ", ScreenManagerEx.Instance.InputLocks)}");
    }

    private static bool TryTap(WholeGame game, string path)
    {
        // Takes the first button with this path. Copies in a list share their path, so one of them
        // is tapped for all.
        if (Buttons(game).FirstOrDefault(button => PathOf(button) == path) is not { } button)
        {
            return false;
        }

        game.Tap(button).Run(0.5);
        return true;
    }

    /// <summary>The buttons that a finger can reach. None may be there for the eye alone.</summary>
    private static List<SceneObject> Buttons(WholeGame game)
    {
        // Runs at every call, and so on each screen that the walk visits: a button without any
        // graphic that takes taps, itself or below it, fails the test with its path.
        Assert.All(game.App.Scenes.FindAll<Selectable>(), button =>
            Assert.True(button.Object.GetAllBelow<Graphic>(includeInactive: true).Any(graphic => graphic.TakesTaps), $"{PathOf(button.Object)} takes no taps"));
        return [.. game.Buttons];
    }

    /// <summary>Copies of a list's recipe count as one button.</summary>
    private static string PathOf(SceneObject place) => place.Parent is { } parent ? $"{PathOf(parent)}/{place.Name}" : place.Name;
}
