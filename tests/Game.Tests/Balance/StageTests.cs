using Drossmere.Game.Tests.Battle;
using Drossmere.Game.Tests.Server;
using Drossmere.Rules.Data;
using Xunit.Abstractions;

namespace Drossmere.Game.Tests.Balance;

/// <summary>The hundred stages for a player who looks in three times a day.</summary>
public sealed class StageTests(ITestOutputHelper output)
{
    [Fact]
    public void AllStagesAreWonInAboutAMonthAndNoneForNothing()
    {
        // Every boss is fought in the real scene too, by the team that was strong enough by reckoning, and by one half as strong.
        var fights = PlayThrough().SelectMany(team => new[] { 1, 0.5f }.Select(strength => (Stage: team.Key, Team: team.Value, Strength: strength))).AsParallel().AsOrdered()
            .Select(fight => (fight.Stage, fight.Strength, Result: BattleField.Fight(fight.Stage, fight.Team, fight.Strength))).ToList();
        fights.ForEach(fight => output.WriteLine($"{fight}"));
        Assert.Equal(20, fights.Count);
        Assert.All(fights, fight => Assert.Equal(fight.Strength == 1 ? BattleSettlement.Success : BattleSettlement.Fail, fight.Result.Settlement));
    }

    /// <summary>Plays until all stages are won; tells the team that beat each boss.</summary>
    private Dictionary<int, IReadOnlyList<Recruit>> PlayThrough()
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
        var teams = new Dictionary<int, IReadOnlyList<Recruit>>();
        for (; player.StagesWon < 100; day++)
        {
            var won = player.StagesWon;
            for (var visit = 0; visit < 3; visit++)
            {
                player.Visit();
                game.Wait(hours: 8);
            }

            lastWin = player.StagesWon > won ? day : lastWin;
            foreach (var boss in Enumerable.Range(won + 1, player.StagesWon - won).Where(stage => stage % 10 == 0))
            {
                teams[boss] = player.TeamFor(game.Tables.GetChallengeMissionData($"Stage_{boss}")!);
            }

            wonAtHalf += game.Tables.challengeMissionDictionary.Values.Skip(won).Take(player.StagesWon - won).Count(stage => player.Wins(stage, strength: 0.5));
            output.WriteLine($"day {day + 1}: {player.StagesWon} stages, levels {string.Join(", ", game.Inventory.CharacterItems.Values.Where(each => each.Level > 1).Select(each => each.Level))}");
            Assert.InRange(day - lastWin, 0, 2);
        }

        Assert.InRange(day, 23, 40);
        Assert.InRange(wonAtHalf, 0, 5);
        return teams;
    }
}
