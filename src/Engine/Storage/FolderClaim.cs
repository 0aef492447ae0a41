namespace Drossmere.Engine;

/// <summary>Keeps the player's files for one program: of two that write there, one would lose what was played in the other.</summary>
public sealed class FolderClaim : IDisposable
{
    private FileStream? file;

    /// <summary>False while another program that runs has them. However that one ends, they are free again.</summary>
    public bool Take()
    {
        try
        {
            Directory.CreateDirectory(App.Current.Folders.Data);
            file ??= new FileStream(Path.Combine(App.Current.Folders.Data, "in-use"), FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    public void Dispose() => file?.Dispose();
}
