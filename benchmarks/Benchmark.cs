using System.Diagnostics;
using System.Globalization;

namespace Drossmere.Benchmarks;

/// <summary>Measures how long a piece of work takes once the runtime knows it, and holds it against its limit.</summary>
internal static class Benchmark
{
    private static readonly TimeSpan WarmUp = TimeSpan.FromSeconds(2);
    private static readonly TimeSpan Length = TimeSpan.FromSeconds(0.5);

    public static bool AllWithinLimits { get; private set; } = true;

    /// <summary>Prints the median of many runs; what <paramref name="prepare"/> does before each is not counted.</summary>
    public static void Measure(string name, double limitInMicroseconds, Action work, Action? prepare = null)
    {
        Run(work, prepare, WarmUp);
        var times = Run(work, prepare, Length);
        times.Sort();
        var median = times[times.Count / 2].TotalMicroseconds;
        var verdict = median <= limitInMicroseconds ? "" : "  TOO SLOW";
        AllWithinLimits &= verdict.Length == 0;
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name,-70} {median,10:N1} µs, limit {limitInMicroseconds,8:N0}{verdict}"));
    }

    private static List<TimeSpan> Run(Action work, Action? prepare, TimeSpan length)
    {
        var times = new List<TimeSpan>();
        for (var started = Stopwatch.StartNew(); started.Elapsed < length;)
        {
            prepare?.Invoke();
            var before = Stopwatch.GetTimestamp();
            work();
            times.Add(Stopwatch.GetElapsedTime(before));
        }

        return times;
    }
}
