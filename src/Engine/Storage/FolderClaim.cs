namespace Drossmere.Engine;

/// <summary>Keeps the player's files for one program: of two that write there, one would lose what was played in the other.</summary>
public sealed class FolderClaim : IDisposable
{
    private readonly string path = Path.Combine(App.Current.Folders.Data, "in-use");
    private FileStream? file;
    private bool isWanted;

    /// <summary>False while another program that runs has them. However that one ends, they are free again.</summary>
    public bool Take()
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            file ??= new FileStream(path, FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
            isWanted = true;
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    /// <summary>Whether files that were taken are still this program's. When somebody has deleted them, they belong to whoever comes first.</summary>
    public bool Keep()
    {
        if (!isWanted || (file != null && File.GetLastWriteTimeUtc(file.SafeFileHandle) == File.GetLastWriteTimeUtc(path)))
        {
            return true;
        }

        file?.Dispose();
        file = null;
        return Take();
    }

    public void Dispose() => file?.Dispose();
}
