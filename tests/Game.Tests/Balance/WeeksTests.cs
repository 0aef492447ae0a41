using Drossmere.Content.Tables;
using Drossmere.Game.Tests.Server;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Xunit.Abstractions;

namespace Drossmere.Game.Tests.Balance;

/// <summary>The first weeks of somebody who looks in three times a day for five minutes.</summary>
public sealed class WeeksTests(ITestOutputHelper output)
{
    private const int Weeks = 5;

    [Fact]
    public void EachOfFiveWeeksBringsSomethingNew()
    {
        var seen = new HashSet<string>();
        var news = new int[Weeks];
        foreach (var (day, game, _, gear) in Travellers.ShortVisits().TakeWhile(static visit => visit.Day <= 7 * Weeks))
        {
            var unseen = Sights(game).Concat(gear).Where(seen.Add).ToList();
            news[(day - 1) / 7] += unseen.Count;
            if (unseen.Count > 0)
            {
                output.WriteLine($"day {day}: {string.Join(", ", unseen)}");
            }
        }

        Assert.All(news, static things => Assert.InRange(things, 3, int.MaxValue));
    }

    /// <summary>The round, whoever comes in it, and the places and bosses of all stages that are open or won.</summary>
    private static IEnumerable<string> Sights(RulesGame game)
    {
        var level = game.Player.LevelState;
        var stages = game.State.ChallengeMissions.Values.Where(static stage => stage.State != MissionState.Lock)
            .Select(stage => game.Tables.GetChallengeMissionData(stage.ItemID)!).Where(stage => stage.Level <= level.Level).ToList();
        return
        [
            level.ItemID,
            .. game.Tables.GetLevelData(level.ItemID)!.UnlockCharactersID,
            .. game.Inventory.CharacterItems.Values.Where(static person => person.State == CharacterState.Unlock).Select(static person => person.ItemID),
            .. ZombieTable.All.Where(zombie => (zombie.Level, zombie.Round) == (level.Level, level.Round) && zombie.Rooms <= level.FloorCount).Select(static zombie => zombie.Figure.Name),
            .. stages.Select(static stage => stage.IconName),
            .. stages.SelectMany(stage => game.Tables.GetMissionConfigData(stage.SceneConfig)!.EnemyList)
                .Select(enemy => game.Tables.GetEnemyData(enemy)!).Where(static enemy => enemy.Type == EnemyType.Boss).Select(static enemy => enemy.PrefabName),
        ];
    }
}
