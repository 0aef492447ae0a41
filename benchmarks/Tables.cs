using Drossmere.Content;
using Drossmere.Game.Core;
using Drossmere.Game.Data.Tables;

namespace Drossmere.Benchmarks;

/// <summary>The configuration tables, as they are read at every start.</summary>
internal static class Tables
{
    public static void Run()
    {
        DataPackage.Write(App.Current.Folders.Data);
        Benchmark.Measure("Load and link all tables", 300_000, () => new GameDataSet().Init(), () => App.Current.Provide(new DataManager()));
    }
}
