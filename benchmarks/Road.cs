using Drossmere.Game.Tests.Balance;

namespace Drossmere.Benchmarks;

/// <summary>How the road feels to people: what a changed price does is seen here.</summary>
internal static class Road
{
    /// <summary>Buys a single thing every twenty seconds, and takes no offers.</summary>
    private static readonly Habits Slow = new() { LooksEvery = 20, BuysOneByOne = true };

    /// <summary>Buys what is cheapest, as soon as he sees that he can.</summary>
    private static readonly Habits Thrifty = new() { LooksEvery = 4, Dawdles = 4 };

    /// <summary>The same, but always saves for what pays back soonest.</summary>
    private static readonly Habits Clever = Thrifty with { Reckons = 1 };

    /// <summary>Luck alone makes one of them a tenth quicker than another.</summary>
    private const int Alike = 5;

    public static void Run()
    {
        var rounds = Travellers.GoAsPeopleDo();
        var roads = Travellers.Go([Slow, .. Enumerable.Repeat(Thrifty, Alike), .. Enumerable.Repeat(Clever, Alike)]);
        var (slow, thrifty, clever) = (roads[0], roads[1..(1 + Alike)], roads[(1 + Alike)..]);
        Console.WriteLine("""
            | round | minutes | can pay for all | for one to three | for more | for nothing | gold left over | first purchase | longest wait | longest with nothing to pay for | who buys every 20 s can pay for all | a good order saves |
            |---|---|---|---|---|---|---|---|---|---|---|---|
            """);
        foreach (var (i, people) in rounds.Index())
        {
            Console.WriteLine(FormattableString.Invariant(
                $"| {slow[i].Round[5..].Replace('_', '-')} | {people.Average(pace => pace.Minutes):0} | {people.Average(pace => pace.All):P0} | {people.Average(pace => pace.Few):P0} | {people.Average(pace => pace.Many):P0} | {people.Average(pace => pace.None):P0} | {people.Average(pace => pace.LeftOver):P0} | {people.Average(pace => pace.FirstWait):0} s | {people.Max(pace => pace.LongestWait)} s | {people.Max(pace => pace.Drought)} s | {slow[i].All:P0} | {Saved(i, 1):P0} |"));
        }

        Console.WriteLine(FormattableString.Invariant($"{rounds.Sum(people => people.Average(pace => pace.Minutes)) / 60:0.0} hours, or {Travellers.DaysOfShortVisits()} days with three visits of five minutes; a good order saves {Saved(0, rounds.Length):P0}"));

        double Saved(int first, int count) => 1 - ((double)Time(clever, first, count) / Time(thrifty, first, count));
    }

    private static int Time(Pace[][] roads, int first, int count) => roads.Sum(road => road.Skip(first).Take(count).Sum(pace => pace.Day));
}
