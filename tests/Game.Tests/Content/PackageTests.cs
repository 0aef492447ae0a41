using Drossmere.Content;
using Drossmere.Game.Data.Tables;

namespace Drossmere.Game.Tests.Content;

public sealed class PackageTests : GameTest
{
    [Fact]
    public void The_game_loads_its_own_tables()
    {
        var t=System.Diagnostics.Stopwatch.StartNew();
        DataPackage.Write(App.Folders.Data);
        Console.WriteLine("write "+t.ElapsedMilliseconds); t.Restart();
        var log = Log.Record();
        GameDataSet.Instance.Init();
        Console.WriteLine("load "+t.ElapsedMilliseconds);
        Assert.Empty(log);
    }
}
