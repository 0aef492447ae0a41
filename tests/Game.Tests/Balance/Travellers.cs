using Drossmere.Game.Tests.Server;

namespace Drossmere.Game.Tests.Balance;

/// <summary>Several players who go the whole road at once, each with luck of his own.</summary>
internal static class Travellers
{
    public const int Rounds = 16;

    /// <summary>So many people are asked before something is said about most of them.</summary>
    private const int People = 5;

    public static Pace[][] Go(params IEnumerable<Habits> players) =>
        [.. players.Select(static (habits, seed) => (habits, seed)).ToArray().AsParallel().AsOrdered().WithDegreeOfParallelism(8).Select(static player => Go(player.habits, player.seed))];

    /// <summary>Round by round, how it went for each of some people.</summary>
    public static Pace[][] GoAsPeopleDo()
    {
        var roads = Go(Enumerable.Repeat(Habits.Human, People));
        return [.. Enumerable.Range(0, Rounds).Select(round => roads.Select(road => road[round]).ToArray())];
    }

    private static Pace[] Go(Habits habits, int seed)
    {
        using var game = RulesGame.InDrossmere();
        var player = new AutomaticPlayer(game, habits, new Random(seed));
        return [.. Enumerable.Range(0, Rounds).Select(_ => player.PlayRound())];
    }
}
