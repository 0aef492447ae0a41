/*
 * Sends simulated players down the road and prints a table of how each round feels to them, with a
 * summary and a line of numbers to paste into a test. Run gets two crowds, grouped by round, and a
 * set of single travellers, grouped by person, and joins them by the index of the round. Its local
 * functions Both and Saved format the pairs of numbers and work out what a good order of buying is
 * worth.
 */
using System.Globalization;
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
        // Indexed by round first and then by person, while the roads below are indexed by person
        // first and then by round.
        var (rounds, eager) = (Travellers.GoAlike(Habits.Human), Travellers.GoAlike(Habits.Eager));
        var roads = Travellers.Go([Slow, new Habits(), .. Enumerable.Repeat(Thrifty, Alike), .. Enumerable.Repeat(Clever, Alike)]);
        // Follows the order of the list above: 0 is slow, 1 has the default habits, 2 to 6 are
        // thrifty and 7 to 11 clever. Whoever adds a traveller must move these ranges too.
        var (slow, refusing, thrifty, clever) = (roads[0], roads[1], roads[2..(2 + Alike)], roads[(2 + Alike)..]);
        Console.WriteLine("""
            Where there are two numbers, the second is for somebody who takes every offer, the first for one who takes half.

            | round | minutes | can pay for all | in the last quarter | for one to three | for more | for nothing | gold left over | what he brings pays for | the cheapest is not the best | first purchase | longest wait | longest with nothing to pay for | who buys every 20 s can pay for all | a good order saves |
            |---|---|---|---|---|---|---|---|---|---|---|---|---|---|---|
            """);
        foreach (var (i, people) in rounds.Index())
        {
            // The name of the round loses its first five characters, and its underscores become
            // hyphens. Columns with one number take it from the crowd that accepts half the
            // offers, except for the last two, which come from the single travellers.
            Console.WriteLine(FormattableString.Invariant(
                $"| {slow[i].Round[5..].Replace('_', '-')} | {Both(i, static pace => pace.Minutes, "0")} | {Both(i, static pace => pace.All, "P0")} | {Both(i, static pace => pace.AllAtLast, "P0")} | {people.Average(pace => pace.Few):P0} | {people.Average(pace => pace.Many):P0} | {people.Average(pace => pace.None):P0} | {Both(i, static pace => pace.LeftOver, "P0")} | {Both(i, static pace => pace.PaidWithBrought, "0.0")} | {Both(i, static pace => pace.Dilemmas, "P0")} | {people.Average(pace => pace.FirstWait):0} s | {people.Max(pace => pace.LongestWait)} s | {people.Max(pace => pace.Drought)} s | {slow[i].All:P0} | {Saved(i, 1):P0} |"));
        }

        Console.WriteLine(FormattableString.Invariant($"{rounds.Sum(people => people.Average(pace => pace.Minutes)) / 60:0.0} hours, or {Travellers.DaysOfShortVisits()} days with three visits of five minutes; a good order saves {Saved(0, rounds.Length):P0}"));
        Console.WriteLine($"\nFor RoadTests, if prices have changed:\n    private static readonly int[] Plan = [{string.Join(", ", refusing.Select(static pace => FormattableString.Invariant($"{pace.Minutes:0}")))}];");

        // Averages one property over the people of a round, in both crowds. The invariant culture
        // keeps the decimal point the same on all machines.
        string Both(int round, Func<Pace, double> what, string format) =>
            $"{rounds[round].Average(what).ToString(format, CultureInfo.InvariantCulture)}, {eager[round].Average(what).ToString(format, CultureInfo.InvariantCulture)}";

        // The share of time that the clever save: 900 against 1000 gives 0.1, printed as ten
        // percent, and a negative number means they were slower. Without the cast the division
        // would drop the fraction.
        double Saved(int first, int count) => 1 - ((double)Time(clever, first, count) / Time(thrifty, first, count));
    }

    /// <summary>
    /// Adds up whole groups without averaging, which is fair only because both have the same number
    /// of travellers.
    /// </summary>
    private static int Time(Pace[][] roads, int first, int count) => roads.Sum(road => road.Skip(first).Take(count).Sum(pace => pace.Day));
}
