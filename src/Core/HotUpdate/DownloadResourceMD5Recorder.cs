namespace Drossmere.Core.HotUpdate;

/// <summary>Remembers which version of each file is installed. The file behind it is written beside the game.</summary>
public sealed class DownloadResourceMD5Recorder
{
    private const string FILE_NAME = "DownloadResourceMD5.txt";

    private readonly string path = Path.Combine(App.Current.Folders.Data, FILE_NAME);
    private readonly Dictionary<string, string> known = [];
    private readonly Lock disk = new();

    /// <summary>What the file is to hold, until somebody writes it.</summary>
    private string? waiting;

    public DownloadResourceMD5Recorder()
    {
        App.Current.Quitting += Flush;
        if (!File.Exists(path))
        {
            return;
        }

        Guard.Run(nameof(DownloadResourceMD5Recorder), () =>
        {
            foreach (var line in File.ReadLines(path))
            {
                if (line.Split(',') is [var name, var md5])
                {
                    known[name] = md5;
                }
            }
        });
    }

    /// <summary>The check sum of a file as it was installed; empty when it was not.</summary>
    public string this[string name]
    {
        get => known.GetValueOrDefault(name, "");
        set
        {
            if (value == this[name])
            {
                return;
            }

            if (value.Length == 0)
            {
                known.Remove(name);
            }
            else
            {
                known[name] = value;
            }

            Write();
        }
    }

    /// <summary>Forgets everything until the next start.</summary>
    public void Clear() => known.Clear();

    /// <summary>Many changes in a row cost one file, and the last is written even when the game ends.</summary>
    private void Write()
    {
        var text = string.Concat(known.Select(static entry => $"{entry.Key},{entry.Value}\n"));
        if (Interlocked.Exchange(ref waiting, text) == null)
        {
            App.Current.Background.Start(JobKind.Quick, this, _ => Flush());
        }
    }

    private void Flush()
    {
        lock (disk)
        {
            if (Interlocked.Exchange(ref waiting, null) is { } text)
            {
                Guard.Run(nameof(DownloadResourceMD5Recorder), () => WholeFile.Write(path, text));
            }
        }
    }
}
