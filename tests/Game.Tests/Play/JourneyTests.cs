/*
 * Plays whole rounds and checks what happens at their joints: evacuation, the helicopter, the map
 * and the arrival in the next house. A test builds a WholeGame, lets a RichPlayer tap until a
 * condition holds, then reads the client's singletons for its assertions. PlayUntil checks the
 * condition before each tap, so the player stops before he reacts to the awaited moment. From
 * there game.Run and game.Until pass the time without his taps. PlayUntil and FinishRound throw
 * when their time runs out, so merely getting through them is a check too.
 */
using System.Numerics;
using Drossmere.Core.Languages;
using Drossmere.Game.Client.Screens.Map;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Client.World.Evacuation;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Client.World.Zombies;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Tests.Play;

public sealed class JourneyTests
{
    private static CharacterEntityController People => CharacterEntityController.Instance!;

    /// <summary>
    /// Follows the level table to its end. The game starts in the round of the first key, so the
    /// expected rounds begin with the second, and the appended Level6_1 is what must follow the
    /// last one.
    /// </summary>
    [Fact]
    public void EveryRoundEndsInTheNext()
    {
        using var game = WholeGame.WithMarlo();
        var player = new RichPlayer(game);

        // Behind the last house there is always another wing of it.
        foreach (var round in GameDataSet.Instance.levelDataKeyDictionary.Keys.Skip(1).Append("Level6_1").ToArray())
        {
            player.FinishRound();
            Assert.Equal(round, PlayerCharacter.Instance.PlayerMsg.LevelState.ItemID);
        }

        // The neighbours write what is so, and the news end as they began.
        Assert.All(["End_5_4", "News_Asleep", "End_6_3"], talk => Assert.Single(player.HasRead, Localization.Instance.Get($"Dialogue.{talk}.1")));
        Assert.Equal(1, ViewModelManager.Model<MapViewModel>().RoadProgress);
        // An entry in HasRead joins the name of the open box, the lesson and the talk, so only its
        // end is compared here. The three talks above must match a whole entry, and exactly one.
        player.PlayUntil(() => player.HasRead.Exists(static text => text.EndsWith(Localization.Instance.Get("Dialogue.Open_6Again.1")!, StringComparison.Ordinal)), minutes: 2);
    }

    /// <summary>Today's present comes first, but nothing is left to do that it would have to wait for.</summary>
    [Fact]
    public void WhoeverComesBackToAFinishedHouseSoonLeavesIt()
    {
        using var before = WholeGame.WithMarlo();
        new RichPlayer(before).PlayUntil(() => PlayerCharacter.Instance.PlayerMsg.LevelState.CompletionState == CompletionState.Completed);
        using var game = before.Restart(TimeSpan.FromDays(1));
        // No player taps any more: the evacuation has to start by itself within 12 seconds of the
        // return, although a day has passed.
        game.Until(() => game.Listened() && People.StartEvacuate, seconds: 12);
    }

    /// <summary>He still collects what lies about, and would tap away what people say.</summary>
    [Fact]
    public void NobodyDepartsUnderATappingFinger()
    {
        using var before = WholeGame.WithMarlo();
        new RichPlayer(before).PlayUntil(() => PlayerCharacter.Instance.PlayerMsg.LevelState.CompletionState == CompletionState.Completed);
        using var game = before.Restart();
        // Six taps, each followed by 0.6 seconds, keep the finger busy for 3.6 seconds. The
        // evacuation must not have begun by then, but has to begin within 3 seconds once the taps
        // stop.
        for (var taps = 0; taps < 6; taps++)
        {
            game.TapAt(default).Run(0.6);
        }

        Assert.False(People.StartEvacuate);
        game.Until(() => People.StartEvacuate, seconds: 3);
        // The same again for what people say: four taps over 2.8 seconds hold the dialogue back,
        // and it opens within 2 seconds of the last pause.
        for (var taps = 0; taps < 4; taps++)
        {
            game.TapAt(default).Run(0.7);
        }

        Assert.True(ScreenManagerEx.Instance.AllClose());
        game.Until(() => MessageBoxManager.Instance.IsOpen(ScreenStates.DialogueMessageBox), seconds: 2);
    }

    /// <summary>After a round in the middle of a house only those leave who were called.</summary>
    [Fact]
    public void WhoStaysSaysGoodbyeAndGoesBackToWork()
    {
        using var game = WholeGame.WithMarlo();
        var player = new RichPlayer(game);
        player.FinishRound();
        // FinishRound has already led into the next round, while the helicopter of the old one may
        // still be there; this waits until its passengers are gone.
        player.PlayUntil(() => HelicopterController.Instance!.SurvivorHadLeave);
        Assert.All(People.characters, body => Assert.True(body.LockAction && body.Object.Find("Goodbye") != null));
        player.FinishRound();
        // The lock set for the goodbye has to be released by the end of the following round, or
        // these people would stay unable to work.
        Assert.DoesNotContain(People.characters, body => body.LockAction);
        Assert.DoesNotContain(App.Current.Scenes.FindAll<ZombieController>(), zombie => zombie is { zombieKinds: ZombieKinds.CrazyZombie, IsAwake: true });
    }

    /// <summary>He looks for a good place each time.</summary>
    [Fact]
    public void WhoeverThrowsSlowlyIsOfferedMorePillows()
    {
        using var game = WholeGame.WithMarlo();
        new RichPlayer(game).PlayUntil(() => ClickExplosion.Instance is { IsActiveAndEnabled: true });
        for (var pillow = 0; pillow < 5; pillow++)
        {
            // The pause comes before each throw, so five pillows take 5.5 seconds. All go to the
            // same point, halfway across the screen.
            game.Run(1.1).TapAt(game.App.Input.ScreenSize * new Vector2(0.5f, 0.7f));
        }

        Assert.True(ClickExplosion.Instance!.IsEmpty);
        game.Until(() => MessageBoxManager.Instance.IsOpen(ScreenStates.AddBulletAdsMessageBox), seconds: 1);
    }

    /// <summary>Half of them have their turn, one after the other as new rooms are built; the others only pay.</summary>
    [Fact]
    public void OldRoomsPayAndCanBeImprovedInTheNextRound()
    {
        using var game = WholeGame.WithMarlo();
        var player = new RichPlayer(game);
        player.FinishRound();
        player.FinishRound();
        // FindAll returns a new list, so taking rooms out of it further down changes neither the
        // house nor the list of open rooms.
        var rooms = FloorEntityManagerController.Instance!.mainManager!.floorEntitys.FindAll(room => room.CurLevel > 0);
        var open = rooms.FindAll(room => room.floorModel!.NestMessage.TargetLevel > room.CurLevel);
        // Whole-number division rounds down: of five old rooms, two may be improved.
        Assert.Equal(rooms.Count / 2, open.Count);
        // The player stops as soon as one of the open rooms can be upgraded, before he orders
        // anything there, so all of them must still be idle.
        player.PlayUntil(() => open.Exists(room => room.CanUpgrade), minutes: 10);
        Assert.All(open, room => Assert.Equal(FloorUpgradeState.None, room.UpgradeState));
        rooms.RemoveAll(room => !room.floorModel!.CanProduct);
        // TrueForAll holds for an empty list, so without this check the wait below could pass with
        // no paying room at all.
        Assert.NotEmpty(rooms);
        var begun = game.App.Clock.UtcNow;
        // Each producing room must have been collected from after the moment noted above; an
        // earlier collection does not count.
        game.Until(() => rooms.TrueForAll(room => room.floorModel!.NestMessage.LastCollectTime > begun), seconds: 240);
    }

    [Fact]
    public void NothingInterruptsTheArrivalInANewHouse()
    {
        using var game = WholeGame.WithMarlo();
        var (player, screens) = (new RichPlayer(game), ScreenManagerEx.Instance);
        // The player would press Escape on the map himself. He stops here first, so that the test
        // can press it and see that the map stays open.
        player.PlayUntil(() => PlayerCharacter.Instance.PlayerMsg.LevelState.ItemID == "Level2_1" && screens.GetPeekStateName() == ScreenStates.MapMenu);
        game.Press(Key.Escape).Run(0.5);
        Assert.Equal(ScreenStates.MapMenu, screens.GetPeekStateName());
        game.Until(() => game.Find("Place 2").Find("Rays")!.Active);

        // Whoever builds on as fast as he can is asked later how he likes it.
        player.PlayUntil(() => SceneSwitchController.Instance.IsReady && screens.AllClose(), minutes: 5);
        // The player is left out of this wait, since he might open menus or answer the box before
        // it is seen.
        game.Until(() => game.Listened() && MessageBoxManager.Instance.IsOpen(ScreenStates.UserCommentMessageBox), seconds: 600);
        Assert.True(SceneSwitchController.Instance.IsReady);
        Assert.All(GameDataSet.Instance.GetLevelData("Level2_1")!.UnlockCharactersID, id => Assert.True(BagManager.Instance.CharacterItemModels[id].Unlocked, id));
    }

    [Fact]
    public void TheCameraStepsBackAsTheHouseGrows()
    {
        using var game = WholeGame.WithMarlo();
        var camera = SceneCameraController.Instance.sceneCamera;
        var distances = new List<float>();
        // The first distance is taken at once, because a count of 0 is reached without a single
        // step. The others wait for at least 3 and 7 floors.
        foreach (var rooms in new[] { 0, 3, 7 })
        {
            new RichPlayer(game).PlayUntil(() => PlayerCharacter.Instance.PlayerMsg.LevelState.FloorCount >= rooms);
            game.Run(3);
            distances.Add(camera.FocusDistance);
        }

        // Holds only if the distances strictly grow: 10, 12, 12 loses a value to Distinct, and 10,
        // 14, 12 changes its order.
        Assert.Equal(distances.Distinct().Order(), distances);
    }

    /// <summary>On his way to the house, in it, or one of those who live there: the helicopter waits a while, and no longer.</summary>
    [Theory]
    [InlineData("outside")]
    [InlineData("inside")]
    [InlineData("at home")]
    public void NobodyIsKeptWaitingForSomebodyWhoIsStuck(string place)
    {
        // Blocks one person in one of three ways and then simply finishes the round. There is no
        // assertion at the end: if the helicopter waited for ever, FinishRound would throw.
        using var game = WholeGame.WithMarlo();
        game.Watchman.Overlook("Nobody comes aboard any more");
        var player = new RichPlayer(game);
        player.PlayUntil(() => App.Current.Scenes.FindAll<Survival>().Any());
        if (place == "outside")
        {
            App.Current.Scenes.FindAll<Survival>().First().Enabled = false;
        }
        else
        {
            // Both remaining cases wait until a survivor is in the list, so that there is an
            // element 0 to lock and the lead character is locked at the same stage.
            player.PlayUntil(() => People.Survivals.Count > 0);
            (place == "inside" ? People.Survivals[0] : People.LeadEntity!).LockAction = true;
        }

        player.FinishRound();
    }

    [Fact]
    public void WhenTheHouseIsFinishedEverybodyFliesToTheNextOne()
    {
        using var game = WholeGame.WithMarlo();
        var player = new RichPlayer(game);
        player.PlayUntil(() => People.StartEvacuate);
        // Once the evacuation has started, new jobs are refused, even an ordinary Collect.
        Assert.False(People.AddCharacterAction(CharacterActionType.Collect, "Level1", default));

        var helicopter = HelicopterController.Instance!;
        player.PlayUntil(() => helicopter.State == FlyState.FlyOut);
        // Everybody is counted aboard at take-off: survivors, residents and robots. With 4, 3 and
        // 1 of them the helicopter must report 8.
        Assert.Equal(helicopter.survivorNum + People.characters.Count + People.robots.Count, helicopter.EvacuateNum);
        Assert.All(People.characters, body => Assert.False(body.Object.Active));

        player.FinishRound();
        Assert.False(People.StartEvacuate);
        // The input locks may outlast the change of round, so they get some time to go.
        game.Until(() => !ScreenManagerEx.Instance.InputLocks.Any());
    }
}
