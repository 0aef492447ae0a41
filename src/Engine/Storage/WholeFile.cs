namespace Drossmere.Engine;

/// <summary>Writes files of which nobody ever finds a half, even after a program that was ended in the middle.</summary>
public static class WholeFile
{
    public static void Write(string path, string text) => Replace(path, unfinished => File.WriteAllText(unfinished, text));

    public static void Write(string path, byte[] content) => Replace(path, unfinished => File.WriteAllBytes(unfinished, content));

    /// <summary>Puts a file in place, with its folder, once <paramref name="write"/> has written it elsewhere.</summary>
    public static void Replace(string path, Action<string> write)
    {
        var unfinished = path + ".new";
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        write(unfinished);
        File.Move(unfinished, path, overwrite: true);
    }
}
