using System.Diagnostics;
using System.Globalization;

namespace Drossmere.Benchmarks;

/// <summary>Measures how long a piece of work takes once the runtime knows it, and holds it against its limit.</summary>
internal static class Benchmark
{
    private static readonly TimeSpan WarmUp = TimeSpan.FromSeconds(2);
    private static readonly TimeSpan Length = TimeSpan.FromSeconds(0.5);

    /// <summary>Everything is done a single time, to see that it still can be, and no limit counts.</summary>
    public static bool Once { get; set; }

    public static bool AllWithinLimits { get; private set; } = true;

    /// <summary>Prints the median of many runs; what <paramref name="prepare"/> does before each is not counted.</summary>
    public static void Measure(string name, double limitInMicroseconds, Action work, Action? prepare = null)
    {
        if (!Once)
        {
            Run(work, prepare, WarmUp);
        }

        var times = Run(work, prepare, Length);
        times.Sort();
        Report(name, times[times.Count / 2].TotalMicroseconds, limitInMicroseconds, "µs");
    }

    /// <summary>Prints how much a piece of work leaves behind for the collector, on average.</summary>
    public static void MeasureGarbage(string name, double limitInBytes, Action work, int times = 600)
    {
        times = Once ? 1 : times;
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < times; i++)
        {
            work();
        }

        Report(name, (double)(GC.GetAllocatedBytesForCurrentThread() - before) / times, limitInBytes, "B");
    }

    public static void Report(string name, double value, double limit, string unit)
    {
        var verdict = Once || value <= limit ? "" : "  TOO MUCH";
        AllWithinLimits &= verdict.Length == 0;
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name,-70} {value,10:N1} {unit}, limit {limit,8:N0}{verdict}"));
    }

    private static List<TimeSpan> Run(Action work, Action? prepare, TimeSpan length)
    {
        var times = new List<TimeSpan>();
        var started = Stopwatch.StartNew();
        do
        {
            prepare?.Invoke();
            var before = Stopwatch.GetTimestamp();
            work();
            times.Add(Stopwatch.GetElapsedTime(before));
        }
        while (!Once && started.Elapsed < length);

        return times;
    }
}
