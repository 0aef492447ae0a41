/*
 * Checks how mushrooms appear on the ground, how somebody is sent to pick one and how the reward
 * is paid. Each test starts from WithPeopleIn, which prepares a level with Marlo in it and
 * restarts the game. The tests then run the clock, watch the list in CreateMushRoom, and count a
 * reward when ClientService raises its reply event.
 */
using System.Numerics;
using Drossmere.Content.Levels;
using Drossmere.Core;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Client.World.PickUps;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Server;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Play;

/// <summary>What grows before the wall, and who picks it.</summary>
public sealed class MushroomTests
{
    private static CreateMushRoom Ground => CreateMushRoom.Instance!;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void SomebodyComesOutForItAndThenItPays(bool boosted)
    {
        using var game = WithPeopleIn(level: 2);
        BranchMission? paid = null;
        // Keeps the mission that was paid, so that the wait at the end accepts only the reward for
        // this mushroom.
        ClientService.Instance.ReplyGetBranchMissionRewardEvent += (_, _, _, mission) => paid = mission;
        game.Until(() => game.Listened() && Ground.Mushrooms.Count == 1, seconds: 70).Run(1);
        var mushroom = Ground.Mushrooms[0];
        if (boosted)
        {
            // With automatic collecting on for a minute, the tapping loop is skipped and somebody
            // must set out within 3 seconds unasked.
            var rules = LocalServerService.Instance.Rules;
            rules.Player.AdbuffState.AutoCollectDate = TimeUtility.Now.AddMinutes(1);
            rules.Sync(Document.Player);
        }

        // Whoever is asked while everybody is busy asks again.
        for (var second = 0; !boosted && !mushroom.isClick && second < 20; second++)
        {
            // Aims 0.2 above the mushroom's own position, and works out the screen point anew for
            // each try.
            game.TapAt(SceneCameraController.Instance.ToScreen(mushroom.Object.Position + new Vector3(0, 0.2f, 0))).Run(1);
        }

        game.Until(() => mushroom.isClick, seconds: 3).Until(() => paid == mushroom.BranchMission, seconds: 90);
        Assert.Empty(Ground.Mushrooms);
    }

    /// <summary>As the doctor is when patients come.</summary>
    [Fact]
    public void WhoeverIsCalledAwayOnHisWayHomeIsPaidForWhatHeHasPicked()
    {
        using var game = WithPeopleIn(level: 2);
        var paid = 0;
        ClientService.Instance.ReplyGetBranchMissionRewardEvent += (_, _, _, _) => paid++;
        game.Until(() => game.Listened() && Ground.Mushrooms.Count == 1, seconds: 70);
        var mushroom = Ground.Mushrooms[0];
        // The condition clicks each time it is checked, until somebody is free to accept the
        // errand.
        game.Until(() =>
        {
            mushroom.OnPointerClick();
            return mushroom.isClick;
        });
        game.Until(() => mushroom.IsDestroyed, seconds: 60).Run(0.1);
        var picker = CharacterEntityController.Instance!.characters.Find(static person => person.pathState == PathState.Outside)!;
        // Recording starts just before the errand is broken off, so that only warnings from the
        // cancelling and what follows it count.
        var log = Log.Record();
        picker.Object.GetBelow<BranchNPC>()!.CancelTask();
        picker.CancelCurAction();
        game.Run(1);
        // Exactly one reply since the start: the reward is neither lost with the errand nor paid a
        // second time.
        Assert.Equal(1, paid);
        Assert.DoesNotContain(log, static entry => entry.Level >= LogLevel.Warning);
    }

    [Fact]
    public void NeverMoreThanThreeStandAndEachIsGoneInTime()
    {
        using var game = WithPeopleIn(level: 2);
        var met = new HashSet<MushRoom>();
        for (var second = 0; second < 400; second++)
        {
            game.Run(1);
            met.UnionWith(Ground.Mushrooms);
            Assert.InRange(Ground.Mushrooms.Count, 0, 3);
        }

        // With at most three standing at once, a fourth one met proves that an earlier one has
        // made room.
        Assert.InRange(met.Count, 4, 7);
        Ground.ReleaseAllMushRoom();
        // The first mushroom comes within 70 seconds in the tests above, so 100 quiet seconds show
        // that none grow after the release.
        game.Run(100);
        Assert.Empty(Ground.Mushrooms);
    }

    [Fact]
    public void EveryLevelHasGroundForThem()
    {
        foreach (var level in Enumerable.Range(1, 6))
        {
            // Declared inside the loop, so each game is disposed before the next level is loaded.
            using var game = WithPeopleIn(level);
            Assert.True(Ground.places.Count >= 8, $"{LevelCatalogue.All[level - 1].House.Id} has only {Ground.places.Count} places");
        }
    }

    /// <summary>
    /// Levels count from 1, so level 1 is LevelCatalogue.All[0]. The level and the character are
    /// set through the rules and the service first; callers must use the returned game, which is
    /// the restarted one.
    /// </summary>
    private static WholeGame WithPeopleIn(int level)
    {
        var game = WholeGame.NewPlayer();
        LocalServerService.Instance.Rules.Developer.GMLoadLevel(level);
        ClientService.Instance.ServerService!.UnlockCharacter("Marlo");
        game.Run(0.1);
        return game.Restart();
    }
}
