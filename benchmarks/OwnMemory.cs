using System.Globalization;
using Raylib_cs;

namespace Drossmere.Benchmarks;

/// <summary>
/// The memory that a program has for itself, in MB. Where no card draws, the driver keeps its own things there too: as
/// much as a window takes in which nothing is drawn.
/// </summary>
internal static class OwnMemory
{
    private const double Limit = 130;

    /// <summary>Prints it beside all that is resident, in which the files of libraries are that other programs share.</summary>
    public static void Report(string where, int process, double driver)
    {
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"Resident {where}: {Read(process, "Rss:"):0} MB, of which an empty window has {driver:0} for itself"));
        Benchmark.Report($"The game's own memory {where}", Of(process) - driver, Limit, "MB");
    }

    /// <summary>What an empty window adds to this program.</summary>
    public static double OfEmptyWindow()
    {
        var before = Of(Environment.ProcessId);
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        Raylib.InitWindow(540, 960, "Empty");
        for (var frame = 0; frame < 10; frame++)
        {
            Raylib.BeginDrawing();
            Raylib.ClearBackground(Color.Black);
            Raylib.EndDrawing();
        }

        var after = Of(Environment.ProcessId);
        Raylib.CloseWindow();
        return after - before;
    }

    private static double Of(int process) => Read(process, "Private_Dirty:");

    private static double Read(int process, string name)
    {
        var line = File.ReadLines($"/proc/{process}/smaps_rollup").First(line => line.StartsWith(name, StringComparison.Ordinal));
        return long.Parse(line[name.Length..^"kB".Length], CultureInfo.InvariantCulture) / 1024.0;
    }
}
