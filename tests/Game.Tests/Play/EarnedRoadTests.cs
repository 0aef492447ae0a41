using System.Globalization;
using Drossmere.Game.Client.Shell;
using Xunit.Abstractions;

namespace Drossmere.Game.Tests.Play;

public sealed class EarnedRoadTests(ITestOutputHelper output)
{
    /// <summary>The environment variable DROSSMERE_ROUNDS lets it go on: 17 are the whole road, which takes some minutes.</summary>
    private static readonly int Rounds = int.TryParse(Environment.GetEnvironmentVariable("DROSSMERE_ROUNDS"), CultureInfo.InvariantCulture, out var rounds) ? rounds : 1;

    [Fact]
    public void TheRoadCanBeGoneFromTheFirstCoin()
    {
        using var game = WholeGame.WithMarlo();
        var player = new HastyPlayer(game);
        for (var round = 0; round < Rounds; round++)
        {
            var (name, begun) = (PlayerCharacter.Instance.PlayerMsg.LevelState.ItemID, game.App.Clock.GameTime);
            player.FinishRound();
            output.WriteLine($"{name}: {(game.App.Clock.GameTime - begun) / 60:0} min");
        }
    }
}
