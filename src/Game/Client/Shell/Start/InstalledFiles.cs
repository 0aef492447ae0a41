using System.Security.Cryptography;
using Newtonsoft.Json;

namespace Drossmere.Game.Client.Shell;

/// <summary>
/// Knows by one number whether the data files in the player's folder are still those that were installed: most are read
/// only when they are needed, when it is too late to bring them anew.
/// </summary>
internal static class InstalledFiles
{
    public const string List = "Data/filelist.json";

    private const string NoteKey = "installed_files";

    private static string Folder => App.Current.Folders.Data;

    public static bool AreWhole => App.Current.Preferences.GetText(NoteKey) is { Length: > 0 } note && note == Measure();

    /// <summary>What lies there now is as it should be: it has just been installed, by the program or by an update.</summary>
    public static void Note() => App.Current.Preferences.Set(NoteKey, Measure());

    /// <summary>Empty when a file is missing or the list cannot be read.</summary>
    private static string Measure()
    {
        try
        {
            using var sum = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
            foreach (var file in JsonConvert.DeserializeObject<string[]>(File.ReadAllText(Path.Combine(Folder, List))) ?? [])
            {
                sum.AppendData(SHA256.HashData(File.ReadAllBytes(Path.Combine(Folder, file))));
            }

            return Convert.ToHexString(sum.GetHashAndReset());
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or JsonException)
        {
            return "";
        }
    }
}
