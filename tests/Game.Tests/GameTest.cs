namespace Drossmere.Game.Tests;

/// <summary>An app of its own for each test, with an empty data folder and a clock that only its frames turn.</summary>
public abstract class GameTest : IDisposable
{
    protected App App { get; } = new(new AppFolders(Directory.CreateTempSubdirectory("drossmere").FullName, ""), new Clock(new DateTime(2030, 5, 1, 12, 0, 0)));

    protected GameTest() => App.Provide(Luck.Dice());

    public virtual void Dispose()
    {
        App.Dispose();
        Directory.Delete(App.Folders.Data, recursive: true);
        GC.SuppressFinalize(this);
    }
}
