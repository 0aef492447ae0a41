/*
 * Plays the stages day by day with a BattlePlayer on a RulesGame and checks the pace. The set-up
 * opens battles and tries the first four stages with Marlo before Catherine and Ombrak join. Each
 * day then has three visits, eight hours apart, until a hundred stages are won.
 */
using Drossmere.Game.Tests.Server;
using Drossmere.Rules.Data;
using Xunit.Abstractions;

namespace Drossmere.Game.Tests.Playthroughs;

/// <summary>The hundred stages for a player who looks in three times a day.</summary>
public sealed class StageTests(ITestOutputHelper output)
{
    [Fact]
    public void All_stages_are_won_in_about_a_month_and_none_for_nothing()
    {
        using var game = RulesGame.InDrossmere();
        game.Rules.Developer.GMLoadLevel(6);
        game.Ask(server => server.SetTutorialFlag((ulong)ConditionTutorialStage.StartBattle));
        game.Ask(server => server.UnlockCharacter("Marlo"));
        var player = new BattlePlayer(game);
        Assert.All(game.Tables.challengeMissionDictionary.Values.Take(4), stage => Assert.True(player.Wins(stage), $"{stage.ItemID} is too hard for a beginner"));
        game.Ask(server => server.UnlockCharacter("Catherine"));
        game.Ask(server => server.UnlockCharacter("Ombrak"));

        var (day, lastWin, wonAtHalf) = (0, 0, 0);
        for (; player.StagesWon < 100; day++)
        {
            var won = player.StagesWon;
            for (var visit = 0; visit < 3; visit++)
            {
                player.Visit();
                game.Wait(hours: 8);
            }

            lastWin = player.StagesWon > won ? day : lastWin;
            // Tries the day's new stages again at half strength. With 10 won before and 13 after,
            // Skip and Take pick the 11th to the 13th, so the values must stand in playing order.
            wonAtHalf += game.Tables.challengeMissionDictionary.Values.Skip(won).Take(player.StagesWon - won).Count(stage => player.Wins(stage, strength: 0.5));
            output.WriteLine($"day {day + 1}: {player.StagesWon} stages, levels {string.Join(", ", game.Inventory.CharacterItems.Values.Where(each => each.Level > 1).Select(each => each.Level))}");
            // After a win on day 4, days 5 and 6 may bring none, but day 7 fails.
            Assert.InRange(day - lastWin, 0, 2);
        }

        Assert.InRange(day, 23, 40);
        Assert.InRange(wonAtHalf, 0, 5);
    }
}
