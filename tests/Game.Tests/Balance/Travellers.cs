using Drossmere.Game.Tests.Server;
using Drossmere.Rules.Data;

namespace Drossmere.Game.Tests.Balance;

/// <summary>Several players who go the whole road at once, each with luck of his own.</summary>
internal static class Travellers
{
    public const int Rounds = 16;

    /// <summary>So many people are asked before something is said about most of them.</summary>
    private const int People = 8;

    public static Pace[][] Go(params IEnumerable<Habits> players) =>
        [.. players.Select(static (habits, seed) => (habits, seed)).ToArray().AsParallel().AsOrdered().WithDegreeOfParallelism(8).Select(static player => Go(player.habits, player.seed))];

    /// <summary>Round by round, how it went for each of some people with the same habits.</summary>
    public static Pace[][] GoAlike(Habits habits)
    {
        var roads = Go(Enumerable.Repeat(habits, People));
        return [.. Enumerable.Range(0, Rounds).Select(round => roads.Select(road => road[round]).ToArray())];
    }

    /// <summary>How many days the road takes somebody who looks in three times a day for five minutes.</summary>
    public static int DaysOfShortVisits() => ShortVisits().TakeWhile(static visit => visit.Rounds < Rounds).Last().Day;

    /// <summary>His game at the end of each visit, how many rounds he has played, and what gear he has found. Fights take him some minutes more.</summary>
    public static IEnumerable<(int Day, RulesGame Game, int Rounds, IReadOnlySet<string> Gear)> ShortVisits()
    {
        const int Visits = 3, Seconds = 5 * 60;
        using var game = RulesGame.InDrossmere();
        var player = new AutomaticPlayer(game, Habits.Human, new Random(1));
        var (errands, battles) = (new Errands(game), new BattlePlayer(game));
        for (var visit = 0; ; visit++)
        {
            errands.Return();
            if (game.Player.LevelState.Level >= 3)
            {
                battles.Visit();
            }

            for (var left = Seconds; left > 0;)
            {
                var pace = new Pace(game.Player.LevelState.ItemID);
                player.Play(pace, () => pace.Seconds >= left || game.Player.LevelState.CompletionState == CompletionState.Completed);
                left -= Math.Max(pace.Seconds, 1);
                if (game.Player.LevelState.CompletionState == CompletionState.Completed)
                {
                    player.MoveOn();
                }
            }

            yield return ((visit / Visits) + 1, game, player.RoundsPlayed, battles.Found);
            game.Restart(minutes: (24 * 60 / Visits) - (Seconds / 60));
            player.Return();
        }
    }

    private static Pace[] Go(Habits habits, int seed)
    {
        using var game = RulesGame.InDrossmere();
        var player = new AutomaticPlayer(game, habits, new Random(seed));
        return [.. Enumerable.Range(0, Rounds).Select(_ => player.PlayRound())];
    }
}
