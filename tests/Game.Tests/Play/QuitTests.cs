/*
 * Ends the game at chosen or random moments, starts it again and compares what the player owns
 * before and after. A RichPlayer plays up to the moment, QuitAndReturn notes the house, the people
 * and the gold, restarts, and checks them against the new game. Each restart gives a new
 * WholeGame, so the tests carry on with the returned one and a new player for it. A last finished
 * round shows that the saved state can still be played.
 */
using Drossmere.Engine.Graphics;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Evacuation;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Client.World.Zombies;
using Drossmere.Rules.Data;
using Drossmere.Rules.Server;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Play;

/// <summary>Somebody who ends the program whenever he likes, and finds everything as it was.</summary>
public sealed class QuitTests
{
    /// <summary>What happens while a house is finished and left, in its order.</summary>
    private static readonly Func<bool>[] Moments =
    [
        () => Floors.Any(floor => floor.UpgradeState == FloorUpgradeState.Upgrading),
        () => MessageBoxManager.Instance.CurrentOpenMSG.Length > 0,
        () => Screens.GetPeekStateName() == ScreenStates.FloorMenu,
        () => Screens.GetPeekStateName() == ScreenStates.NewsMenu,
        () => Flight == FlyState.FlyIn,
        () => HelicopterController.Instance!.EvacuateNum > 0,
        () => Flight == FlyState.FlyOut,
        () => Screens.GetPeekStateName() == ScreenStates.MapMenu,
    ];

    /// <summary>
    /// This and the two properties below look up the current instance at each call. The conditions
    /// in Moments are created once but used across many restarts, so they must not hold on to
    /// objects of an earlier game.
    /// </summary>
    private static ScreenManagerEx Screens => ScreenManagerEx.Instance;

    private static FlyState Flight => HelicopterController.Instance!.State;

    private static IEnumerable<FloorEntity> Floors => FloorEntityManagerController.Instance!.mainManager!.floorEntitys;

    [Fact]
    public void NothingIsLostAtAnyMomentOfARound()
    {
        // The variable is replaced after each restart, which a using declaration would not allow;
        // the last game is therefore disposed by hand.
        var game = WholeGame.WithMarlo();
        foreach (var moment in Moments)
        {
            new RichPlayer(game).PlayUntil(moment);
            game = QuitAndReturn(game);
        }

        new RichPlayer(game).FinishRound();
        game.Dispose();
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void NothingIsLostByQuittingNowAndThen(int seed)
    {
        // The test and the game each get their own Random from the same seed, so the moments of
        // quitting do not depend on how many numbers the game draws.
        var dice = new Random(seed);
        var game = WholeGame.WithMarlo(new Random(seed));
        for (var quits = 0; quits < 10; quits++)
        {
            // Up to 90 seconds from now, measured on the clock of the game that is running at
            // present.
            var end = game.App.Clock.GameTime + (dice.NextDouble() * 90);
            new RichPlayer(game).PlayUntil(() => App.Current.Clock.GameTime >= end);
            game = QuitAndReturn(game);
        }

        new RichPlayer(game).FinishRound();
        game.Dispose();
    }

    /// <summary>The diamonds in the box are his, and the next house waits for him.</summary>
    [Fact]
    public void WhoQuitsBeforeHisRewardHasIt()
    {
        var game = WholeGame.WithMarlo();
        var player = new RichPlayer(game);
        player.PlayUntil(() => ClickExplosion.Instance is { IsActiveAndEnabled: true });
        game.Run(2);
        Assert.True(App.Current.Get<RenderWorld>().IsCrowded);
        // ToArray fixes the three targets before the first throw, since a hit may change the lists
        // they come from.
        foreach (var zombie in CreateEnemy.Instance!.zombie.SelectMany(config => config.zombieInstances).Take(3).ToArray())
        {
            game.TapAt(SceneCameraController.Instance.ToScreen(zombie.Object.Position)).Run(0.3);
        }

        // The player stops while the box is open and unanswered; one step more and he could tap it
        // away and take the reward in the ordinary way.
        player.PlayUntil(() => MessageBoxManager.Instance.IsOpen(ScreenStates.BombRewardMessageBox));
        Assert.False(App.Current.Get<RenderWorld>().IsCrowded);

        // The next round pays what is left of its missions; here only the box counts.
        var rules = LocalServerService.Instance.Rules;
        rules.Run(() =>
        {
            rules.Missions.PayUnclaimed();
            rules.SaveAndSync(Document.Player, Document.State);
        });
        // Noted after the missions are paid, so the difference below holds only the 10 to 14
        // diamonds of the box.
        var (round, diamonds) = (PlayerCharacter.Instance.PlayerMsg.LevelState.ItemID, PlayerCharacter.Instance.Diamond);
        using var later = game.Restart();
        Assert.NotEqual(round, PlayerCharacter.Instance.PlayerMsg.LevelState.ItemID);
        Assert.InRange(PlayerCharacter.Instance.Diamond - diamonds, 10, 14);
    }

    private static WholeGame QuitAndReturn(WholeGame game)
    {
        // What was asked for in the last moment counts too.
        ServerManager.Instance!.ServerInstance!.Update();
        // Must be read before the restart, because all three come from singletons that show the
        // new game afterwards.
        var (house, people, gold) = (House(), People(), PlayerCharacter.Instance.CurGold);
        var later = game.Restart();
        Assert.Equal(house, House());

        // Somebody may just have moved in, and the last gold have been brought.
        Assert.Subset(People(), people);
        // Gold may grow by up to a million on the way, but not a single piece may be missing.
        Assert.InRange(PlayerCharacter.Instance.CurGold, gold, gold + 1_000_000);
        return later;
    }

    /// <summary>
    /// Puts round, completion, diamonds and floors into one text, so that a failed comparison shows
    /// what differs. Level and RealLevel both count: a floor with 1 and 2 reads "1, paid 2" and
    /// must come back so. Sorting makes the order of the dictionary irrelevant.
    /// </summary>
    private static string House()
    {
        var player = PlayerCharacter.Instance.PlayerMsg;
        var floors = BagManager.Instance.InventoryMsg.FloorItems.Values.Select(floor => $"{floor.BuildingName} {floor.ItemID} {floor.Pos}: {floor.Level}, paid {floor.RealLevel}");
        return string.Join('\n', [$"{player.LevelState.ItemID} {player.LevelState.CompletionState}, {player.Diamond} diamonds", .. floors.Order()]);
    }

    /// <summary>
    /// The level is part of each entry, so an unlocked person who returns with another level counts
    /// as missing in the subset check.
    /// </summary>
    private static HashSet<string> People() =>
        [.. BagManager.Instance.InventoryMsg.CharacterItems.Values.Where(person => person.State == CharacterState.Unlock).Select(person => $"{person.ItemID} {person.Level}")];
}
