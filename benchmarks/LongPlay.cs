using Drossmere.Game.Tests.Play;
using Drossmere.Rules.Server;

namespace Drossmere.Benchmarks;

/// <summary>An hour with all that goes on by itself: people work, zombies come and go, days and nights pass.</summary>
internal static class LongPlay
{
    private const int Megabyte = 1 << 20;

    public static void Run()
    {
        var game = WholeGame.WithMarlo();
        LocalServerService.Instance.Rules.Developer.GMLoadLevel(2);
        using var later = game.Restart();
        later.Run(minutes: 1);
        var before = GC.GetTotalMemory(forceFullCollection: true);
        later.Run(minutes: Benchmark.Once ? 0.1 : 59);
        var growth = GC.GetTotalMemory(forceFullCollection: true) - before;
        Benchmark.Report($"Memory that an hour of play adds to the {before / Megabyte} MB after its first minute", (double)growth / Megabyte, 2, "MB");
    }
}
