/*
 * Follows the caller at the gate through both endings: somebody is sent and she moves in, or the
 * house is left and she calls again at the next. Scripted players bring the game to the point
 * where she waits, and the tests then read the caller, her pursuers and the household from the
 * live scenes. These lookups hold no state, so they remain valid across a restart.
 */
using System.Numerics;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Client.World.Rescue;
using Drossmere.Game.Client.World.Scene;

namespace Drossmere.Game.Tests.Play;

/// <summary>Catherine, who calls for help until somebody lets her in.</summary>
public sealed class RescueTests
{
    /// <summary>
    /// Null when she is not in the scene, which is how the first test recognises that she has gone
    /// from the gate.
    /// </summary>
    private static NPCController? Caller => App.Current.Scenes.Single<NPCController>();

    private static IEnumerable<FollowNPC> Pursuers => App.Current.Scenes.FindAll<FollowNPC>();

    private static CharacterEntityController People => CharacterEntityController.Instance!;

    private static bool IsWaiting => Caller is { isOver: true };

    [Fact]
    public void ATapSendsSomebodyAndThenSheLivesHere()
    {
        // Not a using declaration, because the variable is replaced by the restarted game, which
        // is disposed at the end.
        var game = WholeGame.WithMarlo();
        new RichPlayer(game).PlayUntil(() => IsWaiting);
        new ClumsyPlayer(game, new Random(1)).GoHome();
        game.Until(() => Pursuers.Count(zombie => Vector3.Distance(zombie.Object.Position, Caller!.Object.Position) < 1) == 3, seconds: 10);

        // Somebody may just walk by in front of her.
        for (var taps = 0; taps < 30 && !People.characters.Exists(static person => person.ActionQueue.Any(static job => job.actionType == CharacterActionType.HelpSomeone)); taps++)
        {
            // Aims 0.4 above the point on which she stands, so that the tap meets her body.
            game.TapAt(SceneCameraController.Instance.ToScreen(Caller!.Object.Position + new Vector3(0, 0.4f, 0))).Run(1);
        }

        Assert.NotNull(Caller!.Object.Find("Joy"));
        game.Until(() => Pursuers.All(zombie => zombie.isDie), seconds: 180);
        game.Until(() => game.Sees("rolls"), seconds: 30);
        game.Until(() => game.Listened() && People.characters.Count == 2);
        game.Until(() => !Pursuers.Any());

        // The restart shows that her moving in was saved: two people live here and nobody calls.
        game = game.Restart();
        game.Run(10);
        Assert.Equal((2, null), (People.characters.Count, Caller));
        game.Dispose();
    }

    [Fact]
    public void WhenTheHouseIsLeftWithoutHerSheCallsAtTheNext()
    {
        using var game = WholeGame.WithMarlo();
        var player = new RichPlayer(game);
        player.PlayUntil(() => IsWaiting);
        player.FinishRound();
        // FinishRound has led to another house, so the wait that ends here is a new call; the
        // level below confirms it.
        player.PlayUntil(() => IsWaiting, minutes: 5);
        Assert.Equal("Level2_1", PlayerCharacter.Instance.PlayerMsg.LevelState.ItemID);
    }
}
