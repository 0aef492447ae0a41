using Drossmere.Content;
using Drossmere.Core;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Benchmarks;

/// <summary>The configuration tables, as they are read at every start.</summary>
internal static class Tables
{
    public static void Run()
    {
        DataPackage.Write(App.Current.Folders.Data);

        // Other programs may hold the processors just then, and once is not enough for a median.
        var before = Environment.CpuUsage.TotalTime;
        new GameDataSet().Init();
        Benchmark.Report("Load and link all tables for the first time, processor time", (Environment.CpuUsage.TotalTime - before).TotalMilliseconds, 300, "ms");
        Benchmark.Measure("Load and link all tables", 300_000, () => new GameDataSet().Init(), () => App.Current.Provide(new DataManager()));

        var tables = new GameDataSet();
        tables.Init();
        Benchmark.Measure("Read the layouts of all houses and trips", 20_000, tables.ReadLayouts, () => App.Current.Provide(new DataManager()));
    }
}
