using System.Diagnostics;

namespace Drossmere.Game.Tests;

/// <summary>What is measured is the game as it is now. How long it takes is not looked at here.</summary>
public sealed class BenchmarkTests
{
    [Fact]
    public void AllBenchmarksRunToTheirEnd()
    {
        var program = Path.Combine(AppContext.BaseDirectory.Replace(Path.Combine("tests", "Game.Tests"), "benchmarks", StringComparison.Ordinal), "Drossmere.Benchmarks.dll");
        using var benchmarks = Process.Start(new ProcessStartInfo("dotnet", [program, "once"]) { RedirectStandardOutput = true })!;
        var said = benchmarks.StandardOutput.ReadToEnd();
        benchmarks.WaitForExit();
        Assert.DoesNotContain("Warning", said, StringComparison.Ordinal);
        Assert.True(benchmarks.ExitCode == 0, said);
    }
}
