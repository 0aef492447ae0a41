using Drossmere.Game.Tests.Balance;
using Drossmere.Game.Tests.Server;

namespace Drossmere.Benchmarks;

/// <summary>How the road feels to somebody who plays like most people: what a changed price does is seen here.</summary>
internal static class Road
{
    private const int Rounds = 16;

    /// <summary>Buys a single thing every twenty seconds, and takes no offers.</summary>
    private static readonly Habits Slow = new() { LooksEvery = 20, BuysOneByOne = true };

    public static void Run()
    {
        Habits[] players = [Habits.Human, Slow, new Habits(), new Habits { Reckons = 1 }];
        var roads = players.AsParallel().AsOrdered().WithDegreeOfParallelism(players.Length).Select(Play).ToArray();
        Console.WriteLine("""
            | round | minutes | could pay for all | for some | for nothing | gold left over | first purchase | longest wait | all, if he buys every 20 s | a good order saves |
            |---|---|---|---|---|---|---|---|---|---|
            """);
        for (var i = 0; i < Rounds; i++)
        {
            var (human, slow, cheapest, best) = (roads[0][i], roads[1][i], roads[2][i], roads[3][i]);
            Console.WriteLine(FormattableString.Invariant(
                $"| {human.Round[5..].Replace('_', '-')} | {human.Minutes:0} | {human.All:P0} | {1 - human.All - human.None:P0} | {human.None:P0} | {human.LeftOver:P0} | {human.FirstWait} s | {human.LongestWait} s | {slow.All:P0} | {1 - (best.Minutes / cheapest.Minutes):P0} |"));
        }

        Console.WriteLine(FormattableString.Invariant($"{roads[0].Sum(pace => pace.Minutes) / 60:0.0} hours; a good order saves {1 - (roads[3].Sum(pace => pace.Minutes) / roads[2].Sum(pace => pace.Minutes)):P0}"));
    }

    private static Pace[] Play(Habits habits)
    {
        using var game = RulesGame.InDrossmere();
        var player = new AutomaticPlayer(game, habits);
        return [.. Enumerable.Range(0, Rounds).Select(_ => player.PlayRound())];
    }
}
