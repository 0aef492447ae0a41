using Drossmere.Rules.Core;
using Newtonsoft.Json;

namespace Drossmere.Game.Client.Shell;

/// <summary>Start-up step: brings the data files that came with the program to the player's folder whenever they are others than last time.</summary>
public sealed class InstallTask : Component, ITask
{
    private const string KEY_APP_VERSION = "app_version";

    /// <summary>A patch belongs to the files that it was made for.</summary>
    private const string PatchVersionKey = "hotfix_version";

    private const string ListFile = "Data/filelist.json";

    private const int RoomForSaves = 1 << 18;

    public bool IsDone { get; private set; }

    public float Progress { get; private set; }

    private static AppFolders Folders => App.Current.Folders;

    /// <summary>Has the files brought anew at the next start: those that are installed are of no use.</summary>
    public static void InstallAgain()
    {
        App.Current.Preferences.Remove(KEY_APP_VERSION);
        App.Current.Preferences.Save();
    }

    public void StartTask()
    {
        CheckFolder();
        StartRoutine(Install());
    }

    /// <summary>A folder that takes no files, or has no room for them, would lose all that the player does.</summary>
    internal static void CheckFolder()
    {
        using var probe = new FileStream(Path.Combine(Folders.Data, "probe"), FileMode.Create, FileAccess.Write, FileShare.ReadWrite | FileShare.Delete, 0, FileOptions.DeleteOnClose);
        probe.Write(new byte[RoomForSaves]);
    }

    private static string[] FilesToCopy(string version) =>
        App.Current.Preferences.GetText(KEY_APP_VERSION) == version && File.Exists(Path.Combine(Folders.Data, ListFile))
            ? []
            : [.. JsonConvert.DeserializeObject<string[]>(File.ReadAllText(Path.Combine(Folders.Package, ListFile)))!, ListFile];

    private static void Copy(string path)
    {
        var target = Path.Combine(Folders.Data, path);
        Directory.CreateDirectory(Path.GetDirectoryName(target)!);
        File.Copy(Path.Combine(Folders.Package, path), target + ".new", overwrite: true);
        File.Move(target + ".new", target, overwrite: true);
    }

    private IEnumerator<Wait> Install()
    {
        var (version, files) = ("", Array.Empty<string>());
        if (!StartMessage.Try(() => files = FilesToCopy(version = File.ReadAllText(Path.Combine(Folders.Package, "Data/version.txt")))))
        {
            yield break;
        }

        for (var i = 0; i < files.Length; i++)
        {
            if (!StartMessage.Try(() => Copy(files[i])))
            {
                yield break;
            }

            Progress = (float)i / files.Length;
            if (i % 8 == 7)
            {
                yield return Wait.Frame;
            }
        }

        if (files.Length > 0)
        {
            App.Current.Preferences.Remove(PatchVersionKey);
            App.Current.Preferences.Set(KEY_APP_VERSION, version);
            App.Current.Preferences.Save();
        }

        IsDone = true;
    }
}
