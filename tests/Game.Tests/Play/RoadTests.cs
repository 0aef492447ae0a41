/*
 * Lets a hasty player finish one round after another and checks that each leads to the next level
 * in the order of the table.
 */
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Data.Tables;

namespace Drossmere.Game.Tests.Play;

public sealed class RoadTests
{
    [Fact]
    public void EveryRoundEndsInTheNext()
    {
        using var game = WholeGame.NewPlayer();
        game.TapWorld("Marlo").Until(() => CharacterEntityController.Instance!.LeadEntity != null);
        var player = new HastyPlayer(game);
        // The first key is skipped because the new player already stands in that level; each later
        // key is where the round just finished must lead.
        foreach (var round in GameDataSet.Instance.levelDataKeyDictionary.Keys.Skip(1).ToArray())
        {
            player.FinishRound();
            Assert.Equal(round, PlayerCharacter.Instance.PlayerMsg.LevelState.ItemID);
        }
    }
}
