using Drossmere.Game.Core;
using Drossmere.Game.Core.Languages;
using Newtonsoft.Json;

namespace Drossmere.Game.Client.Shell;

/// <summary>Start-up step: brings the data files that came with the program to the player's folder whenever they are others than last time.</summary>
public sealed class InstallTask : Component, ITask
{
    private const string KEY_APP_VERSION = "app_version";

    /// <summary>A patch belongs to the files that it was made for.</summary>
    private const string PatchVersionKey = "hotfix_version";

    private const string ListFile = "Data/filelist.json";

    public bool IsDone { get; private set; }

    public float Progress { get; private set; }

    /// <summary>Reads pictures from the installed files, so it wakes when they are there.</summary>
    public Component? LanguageController { get; init; }

    private static string PackageVersion => File.ReadAllText(Path.Combine(App.Current.Folders.Package, "Data/version.txt"));

    public void StartTask() => StartRoutine(CheckInstall());

    private static void Copy(string path)
    {
        var source = Path.Combine(App.Current.Folders.Package, path);
        var target = Path.GetFullPath(Path.Combine(App.Current.Folders.Data, path));
        Directory.CreateDirectory(Path.GetDirectoryName(target)!);
        File.Copy(source, target + ".new", overwrite: true);
        File.Move(target + ".new", target, overwrite: true);
    }

    private IEnumerator<Wait> CheckInstall()
    {
        string? problem = null;
        string[] files = [];
        var version = "";
        try
        {
            version = PackageVersion;
            if (App.Current.Preferences.GetText(KEY_APP_VERSION) != version || !File.Exists(Path.Combine(App.Current.Folders.Data, ListFile)))
            {
                files = [.. JsonConvert.DeserializeObject<string[]>(File.ReadAllText(Path.Combine(App.Current.Folders.Package, ListFile)))!, ListFile];
            }
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or JsonException)
        {
            problem = exception.Message;
        }

        for (var i = 0; i < files.Length && problem == null; i++)
        {
            problem = TryCopy(files[i]);
            Progress = (float)i / files.Length;
            if (i % 8 == 7)
            {
                yield return Wait.Frame;
            }
        }

        if (problem != null)
        {
            Log.Error($"The data files cannot be installed: {problem}");
            StartMessage.Show("Something is missing", $"The game's files could not be read or written. Is there room on the disk, and may the game write to {App.Current.Folders.Data}? If so, install the game again.", "Close");
            yield break;
        }

        if (files.Length > 0)
        {
            App.Current.Preferences.Remove(PatchVersionKey);
            App.Current.Preferences.Set(KEY_APP_VERSION, version);
            App.Current.Preferences.Save();
        }

        if (LanguageController != null)
        {
            LanguageController.Enabled = true;
        }

        Progress = 1;
        IsDone = true;
    }

    private static string? TryCopy(string path)
    {
        try
        {
            Copy(path);
            return null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return exception.Message;
        }
    }
}
