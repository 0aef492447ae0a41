namespace Drossmere.Engine.Tests;

/// <summary>An app of its own for each test, with a clock that only its frames turn.</summary>
public abstract class EngineTest : IDisposable
{
    protected App App { get; } = new(new AppFolders(Path.Combine(Path.GetTempPath(), Path.GetRandomFileName()), ""), new Clock(DateTime.UnixEpoch));

    public void Dispose()
    {
        App.Dispose();
        if (Directory.Exists(App.Folders.Data))
        {
            Directory.Delete(App.Folders.Data, recursive: true);
        }

        GC.SuppressFinalize(this);
    }

    protected void Run(double seconds)
    {
        for (var time = 0.0; time < seconds; time += 1.0 / 60)
        {
            App.Frame(1.0 / 60);
        }
    }
}
