/*
 * Keeps the tally of a round second by second: Pass lets a second go by, Buy closes the wait that
 * has run up since the last purchase, and ToString sums up both.
 */
namespace Drossmere.Game.Tests.Playthroughs;

/// <summary>How a round went: its time, its purchases and the waits between them, nights aside.</summary>
internal sealed class Pace(string round)
{
    private readonly List<int> waits = [];
    private readonly List<string> purchases = [];
    private int wait;

    public string Round { get; } = round;

    public int Seconds { get; private set; }

    public double Minutes => Seconds / 60.0;

    public int Purchases => waits.Count;

    public double MeanWait => waits.Average();

    /// <summary>From the second purchase on.</summary>
    public int LongestWait => waits.Skip(1).Max();

    public int FirstWait => waits[0];

    public void Pass(bool night)
    {
        Seconds++;
        // Nights count towards Seconds but not towards a wait.
        wait += night ? 0 : 1;
    }

    public void Buy(string what)
    {
        waits.Add(wait);
        wait = 0;
        purchases.Add($"{Seconds / 60}:{Seconds % 60:00} {what}");
    }

    /// <summary>
    /// Needs two purchases or more, as LongestWait leaves out the first and Max fails on nothing.
    /// </summary>
    public override string ToString() => FormattableString.Invariant(
        $"{Round,-10} {Minutes,6:0} min {Purchases,4} purchases, first after {FirstWait,3} s, then every {MeanWait,4:0} s, at most {LongestWait,4} s\n    {string.Join(", ", purchases)}");
}
