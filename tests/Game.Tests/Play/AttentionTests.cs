using System.Globalization;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Rules.Data;
using Xunit.Abstractions;

namespace Drossmere.Game.Tests.Play;

/// <summary>Somebody who reads what he is told, as long as people do. The watchman sees to it that nothing comes between.</summary>
public sealed class AttentionTests(ITestOutputHelper output)
{
    private const double Reading = 3;

    /// <summary>The environment variable DROSSMERE_ROUNDS lets it go on: 17 are the whole road.</summary>
    private static readonly int Rounds = int.TryParse(Environment.GetEnvironmentVariable("DROSSMERE_ROUNDS"), CultureInfo.InvariantCulture, out var rounds) ? rounds : 4;

    private static LevelMessage Level => PlayerCharacter.Instance.PlayerMsg.LevelState;

    [Fact]
    public void FromTheFarmToTheStationItIsAShortWay()
    {
        using var game = WholeGame.Pupil();
        var player = new HastyPlayer(game) { ReadsFor = Reading };
        player.PlayUntil(() => Level.CompletionState == CompletionState.Completed, minutes: 60);
        var begun = game.App.Clock.RealTime;
        player.HasRead.Clear();
        player.PlayUntil(() => Level.ItemID == "Level2_1" && SceneSwitchController.IsQuiet && Turns.Instance!.IsQuiet, minutes: 10);
        output.WriteLine($"{game.App.Clock.RealTime - begun:0} s\n{string.Join('\n', player.HasRead)}");
    }

    [Fact]
    public void OneThingComesAtATime()
    {
        using var game = WholeGame.Pupil();
        var player = new RichPlayer(game) { ReadsFor = Reading };
        for (var round = 0; round < Rounds; round++)
        {
            player.FinishRound();
            output.WriteLine($"{Level.ItemID} {game.App.Clock.GameTime / 60:0}");
        }
    }
}
