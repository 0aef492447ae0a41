using Drossmere.Game.Tests.Balance;

namespace Drossmere.Benchmarks;

/// <summary>How the road feels to people: what a changed price does is seen here.</summary>
internal static class Road
{
    /// <summary>Buys a single thing every twenty seconds, and takes no offers.</summary>
    private static readonly Habits Slow = new() { LooksEvery = 20, BuysOneByOne = true };

    public static void Run()
    {
        var rounds = Travellers.GoAsPeopleDo();
        var roads = Travellers.Go(Slow, new Habits(), new Habits { Reckons = 1 });
        var (slow, cheapest, best) = (roads[0], roads[1], roads[2]);
        Console.WriteLine("""
            | round | minutes | can pay for all | for one to three | for more | for nothing | gold left over | first purchase | longest wait | who buys every 20 s can pay for all | a good order saves |
            |---|---|---|---|---|---|---|---|---|---|---|
            """);
        foreach (var (i, people) in rounds.Index())
        {
            Console.WriteLine(FormattableString.Invariant(
                $"| {cheapest[i].Round[5..].Replace('_', '-')} | {people.Average(pace => pace.Minutes):0} | {people.Average(pace => pace.All):P0} | {people.Average(pace => pace.Few):P0} | {people.Average(pace => pace.Many):P0} | {people.Average(pace => pace.None):P0} | {people.Average(pace => pace.LeftOver):P0} | {people.Average(pace => pace.FirstWait):0} s | {people.Max(pace => pace.LongestWait)} s | {slow[i].All:P0} | {Saved(best[i].Day, cheapest[i].Day):P0} |"));
        }

        Console.WriteLine(FormattableString.Invariant($"{rounds.Sum(people => people.Average(pace => pace.Minutes)) / 60:0.0} hours; a good order saves {Saved(best.Sum(pace => pace.Day), cheapest.Sum(pace => pace.Day)):P0}"));
    }

    private static double Saved(double time, double before) => 1 - (time / before);
}
