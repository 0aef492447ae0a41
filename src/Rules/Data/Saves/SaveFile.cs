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

    public bool Exists => File.Exists(path) || File.Exists(backup);

    public bool IsPrepared => SaveHelper.IsWhole(prepared, encryption);

    /// <summary>The game goes on with the backup: the file must not take its place when the next one is written.</summary>
    public bool IsBackupBetter { get; set; }

    /// <summary>Whether the file itself is there, not only its backup.</summary>
    public bool IsInPlace => File.Exists(path);

    /// <summary>The document, from the backup if need be.</summary>
    public T? Read<T>() where T : class
    {
        if (Read<T>(fromBackup: false) is { } document)
        {
            return document;
        }

        var older = Read<T>(fromBackup: true);
        IsBackupBetter = older != null;
        return older;
    }

    public T? Read<T>(bool fromBackup) where T : class => SaveHelper.Load<T>(fromBackup ? backup : path, encryption);

    public void Prepare(object document) => SaveHelper.Write(document, prepared, encryption);

    public void DropPrepared() => File.Delete(prepared);

    /// <summary>Puts what was prepared in the file's place, and the file in the backup's.</summary>
    public void Replace()
    {
        if (!IsBackupBetter && SaveHelper.IsWhole(path, encryption))
        {
            File.Move(path, backup, overwrite: true);
        }

        SetAside(path);
        File.Move(prepared, path);
        IsBackupBetter = false;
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
