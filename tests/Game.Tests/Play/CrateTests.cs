/*
 * Plays whole games to check the crates that CreateGiftBag lets fall: when they come, when a tap
 * opens their box, what the answer costs and brings, and who gets the tap when a crate hangs
 * before a sack. The tests run the game until `Sky.Airdrops` changes, then tap on the screen where
 * the camera shows the thing. What the rules are to know, such as diamonds or the level, is set
 * through the local server before the crate comes.
 */
using System.Numerics;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.PickUps;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Client.World.Zombies;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Server;

namespace Drossmere.Game.Tests.Play;

public sealed class CrateTests
{
    /// <summary>
    /// Looked up at each use, so that nothing is kept from a game before a restart.
    /// </summary>
    private static CreateGiftBag Sky => CreateGiftBag.Instance!;

    /// <summary>One in three minutes; a tap while it falls does nothing; opened or not, its box uses it up.</summary>
    [Theory]
    [InlineData("Buy")]
    [InlineData("Close")]
    public void ACrateFloatsDownAndIsOpenedOnce(string answer)
    {
        using var game = WholeGame.WithMarlo();
        // Four diamonds are what "Buy" costs, as the last assertion shows.
        LocalServerService.Instance.Rules.Developer.GMAddDiamond(4);
        LocalServerService.Instance.Rules.Player.LevelState.UpgradeCount = 12; // In mid-house a crate is more than a room earns meanwhile.
        // Stops just short of three minutes, so that a crate that comes too early is noticed.
        game.Run(minutes: 2.9);
        Assert.Empty(Sky.Airdrops);
        game.Until(() => Sky.Airdrops.Count == 1);
        var crate = Sky.Airdrops[0];
        game.Run(1);
        Tap(game, crate);
        Assert.True(ScreenManagerEx.Instance.AllClose());

        game.Until(() => crate.isGounded, seconds: 12).Run(1);
        Tap(game, crate);
        game.Run(0.5);
        // Read while the box is open, so that the differences below come from the answer.
        var (gold, diamonds) = (PlayerCharacter.Instance.Gold, PlayerCharacter.Instance.Diamond);
        var worth = BuildingRewards.GetAirDropGold(GameDataSet.Instance.GetAirDropData(1, 1)!, PlayerCharacter.Instance.PlayerMsg);
        game.Tap(answer).Run(0.3);
        Tap(game, crate);
        Assert.True(ScreenManagerEx.Instance.AllClose());
        game.Until(() => Sky.Airdrops.Count == 0, seconds: 5);
        // At least, not exactly: rooms may earn meanwhile. After "Close" the gain has to stay
        // below the worth of the crate.
        Assert.Equal(answer == "Buy", PlayerCharacter.Instance.Gold >= gold + worth);
        Assert.Equal(answer == "Buy" ? diamonds - 4 : diamonds, PlayerCharacter.Instance.Diamond);
    }

    [Theory]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    [InlineData(6)]
    public void TheyComeToEveryHouse(int level)
    {
        var game = WholeGame.WithMarlo();
        LocalServerService.Instance.Rules.Developer.GMLoadLevel(level);
        // The restart builds the game anew in the house that was just loaded.
        using var there = game.Restart();
        there.Run(minutes: 3.2);
        Assert.Single(Sky.Airdrops);
    }

    [Fact]
    public void ItsTimeGoesOnAfterTheGameWasClosed()
    {
        var game = WholeGame.WithMarlo();
        game.Run(minutes: 2);
        using var later = game.Restart();
        // Two minutes before and at most 70 s after make 190 s. A count that began again would
        // need about 180 s after the restart and miss the limit.
        later.Until(() => Sky.Airdrops.Count == 1, seconds: 70);
    }

    /// <summary>Somebody with a sack walks on, and a crate that has come down before him can be opened later.</summary>
    [Fact]
    public void ACrateBeforeASackLeavesItTheTap()
    {
        using var game = WholeGame.WithMarlo();
        game.Until(() => Sky.Airdrops.Count == 1 && Sky.Airdrops[0].isGounded, seconds: 200);
        CreateEnemy.Instance!.ZombiesBecomeBagZombies();
        game.Run(0.1);
        var sacks = game.App.Scenes.FindAll<OnClickMethod>().Where(static sack => sack.IsActiveAndEnabled).ToList();
        // Takes a sack that is hit first at its own place on the screen; one behind something else
        // could not get the tap even without a crate.
        var place = sacks.First(sack => game.App.Get<EventSystem>().HitList(SceneCameraController.Instance.ToScreen(sack.Object.Position))[0] == sack.Object).Object.Position;
        // A tenth of the way to the camera, so that the crate lies over the sack on the screen. It
        // is lowered by the 0.2 that Tap adds, which brings its middle into the line of sight.
        Sky.Airdrops[0].Object.Position = Vector3.Lerp(place, SceneCameraController.Instance.sceneCamera.Object.Position, 0.1f) - new Vector3(0, 0.2f, 0);
        // Runs for a moment only, as the carrier walks on while `place` stays where he was.
        game.Run(0.03).TapAt(SceneCameraController.Instance.ToScreen(place));

        // Those who carry them walk close together, so that another sack may be in front by now.
        Assert.True(sacks.Exists(static sack => sack.isClick) && ScreenManagerEx.Instance.AllClose());
    }

    /// <summary>
    /// Aims 0.2 above the crate's position.
    /// </summary>
    private static void Tap(WholeGame game, GiftBag crate) =>
        game.TapAt(SceneCameraController.Instance.ToScreen(crate.Object.Position + new Vector3(0, 0.2f, 0)));
}
