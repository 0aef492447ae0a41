namespace Drossmere.Rules.Data;

/// <summary>
/// A file of the save with its backup. What is new is first written beside them, so that at any moment one whole file
/// is there; what cannot be read is never overwritten.
/// </summary>
internal sealed class SaveFile(string folder, string name, EncryptionService encryption)
{
    private readonly string path = Path.Combine(folder, name);
    private readonly string backup = Path.Combine(folder, "_" + name);
    private readonly string prepared = Path.Combine(folder, name + ".new");

    /// <summary>What the game goes on without, and nobody may overwrite.</summary>
    private readonly List<string> leftOut = [];

    private (ISavedDocument? InPlace, ISavedDocument? Backup) read;

    public bool Exists => File.Exists(path) || File.Exists(backup);

    public bool IsPrepared => SaveHelper.IsWhole(prepared, encryption);

    public bool LeavesOut => leftOut.Count > 0;

    /// <summary>Whether the file itself is there, not only its backup.</summary>
    public bool IsInPlace => File.Exists(path);

    /// <summary>The document, from the backup if need be.</summary>
    public T? Read<T>() where T : class
    {
        if (SaveHelper.Load<T>(path, encryption) is { } document)
        {
            return document;
        }

        leftOut.Add(path);
        return SaveHelper.Load<T>(backup, encryption);
    }

    /// <summary>The document in the file and that in the backup, as far as they can be read.</summary>
    public List<T> ReadBoth<T>() where T : class, ISavedDocument
    {
        read = (SaveHelper.Load<T>(path, encryption), SaveHelper.Load<T>(backup, encryption));
        return [.. new[] { read.InPlace, read.Backup }.OfType<T>()];
    }

    /// <summary>Goes on with one of those that were read. The other one is left out, unless it is a backup as it should be: an earlier save of the same game.</summary>
    public void Choose(ISavedDocument chosen)
    {
        if (chosen != read.InPlace)
        {
            leftOut.Add(path);
        }
        else if (read.Backup is { } other && (!other.IsOf(chosen.GameID) || other.SaveNumber > chosen.SaveNumber || other.Era > chosen.Era))
        {
            leftOut.Add(backup);
        }

        read = default;
    }

    /// <summary>Writes what the file will hold next. What was left out makes room for it.</summary>
    public void Prepare(object document)
    {
        leftOut.ForEach(SetAside);
        leftOut.Clear();
        SaveHelper.Write(document, prepared, encryption);
    }

    public void DropPrepared() => File.Delete(prepared);

    /// <summary>Puts what was prepared in place. False when something newer lies there, or another game.</summary>
    public bool Finish<T>() where T : class, ISavedDocument
    {
        if (!IsPrepared)
        {
            return true;
        }

        var isNext = SaveHelper.Load<T>(prepared, encryption) is { } next && ReadBoth<T>().TrueForAll(last => last.IsOf(next.GameID) && last.SaveNumber <= next.SaveNumber);
        if (isNext)
        {
            Replace();
        }

        return isNext;
    }

    /// <summary>Puts what was prepared in the file's place, and the file in the backup's.</summary>
    public void Replace()
    {
        if (SaveHelper.IsWhole(path, encryption))
        {
            File.Move(path, backup, overwrite: true);
        }

        SetAside(path);
        File.Move(prepared, path);
    }

    public void SetAside()
    {
        SetAside(path);
        SetAside(backup);
    }

    private static void SetAside(string file)
    {
        if (!File.Exists(file))
        {
            return;
        }

        var number = 1;
        while (File.Exists($"{file}.old{number}"))
        {
            number++;
        }

        File.Move(file, $"{file}.old{number}");
        Log.Warning($"{file} cannot be used and is kept as {Path.GetFileName(file)}.old{number}");
    }
}
