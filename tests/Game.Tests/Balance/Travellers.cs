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

    /// <summary>Round by round, how it went for each of some people.</summary>
    public static Pace[][] GoAsPeopleDo()
    {
        var roads = Go(Enumerable.Repeat(Habits.Human, People));
        return [.. Enumerable.Range(0, Rounds).Select(round => roads.Select(road => road[round]).ToArray())];
    }

    /// <summary>How many days the road takes somebody who looks in three times a day for five minutes.</summary>
    public static int DaysOfShortVisits()
    {
        const int Visits = 3, Seconds = 5 * 60;
        using var game = RulesGame.InDrossmere();
        var player = new AutomaticPlayer(game, Habits.Human, new Random(1));
        var errands = new Errands(game);
        var visits = 0;
        for (; player.RoundsPlayed < Rounds; visits++)
        {
            errands.Return();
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

            game.Restart(minutes: (24 * 60 / Visits) - (Seconds / 60));
            player.Return();
        }

        return visits / Visits;
    }

    private static Pace[] Go(Habits habits, int seed)
    {
        using var game = RulesGame.InDrossmere();
        var player = new AutomaticPlayer(game, habits, new Random(seed));
        return [.. Enumerable.Range(0, Rounds).Select(_ => player.PlayRound())];
    }
}
