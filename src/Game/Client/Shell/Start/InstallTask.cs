using Drossmere.Core;
using Drossmere.Core.HotUpdate;
using Newtonsoft.Json;

namespace Drossmere.Game.Client.Shell;

/// <summary>Start-up step: brings the data files that came with the program to the player's folder whenever they are others than last time, or have come to harm.</summary>
public sealed class InstallTask : Component, ITask
{
    private const string KEY_APP_VERSION = "app_version";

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

    /// <summary>The files that are installed now are those with which the game starts, also next time.</summary>
    public static void Confirm()
    {
        App.Current.Preferences.Set(KEY_APP_VERSION, PackagedVersion);
        InstalledFiles.Note();
        App.Current.Preferences.Save();
    }

    public void StartTask()
    {
        IsDone = false;
        if (!Guard.Run(this, CheckFolder))
        {
            UpgradePatch.DropUnfinished(Folders.Data);
            CheckFolder();
        }

        StartRoutine(Install());
    }

    /// <summary>A folder that takes no files, or has no room for them, would lose all that the player does.</summary>
    internal static void CheckFolder()
    {
        using var probe = new FileStream(Path.Combine(Folders.Data, "probe"), FileMode.Create, FileAccess.Write, FileShare.ReadWrite | FileShare.Delete, 0, FileOptions.DeleteOnClose);
        probe.Write(new byte[RoomForSaves]);
    }

    private static string PackagedVersion => File.ReadAllText(Path.Combine(Folders.Package, "Data/version.txt"));

    private static string[] FilesToCopy() =>
        App.Current.Preferences.GetText(KEY_APP_VERSION) == PackagedVersion && InstalledFiles.AreWhole
            ? []
            : [.. JsonConvert.DeserializeObject<string[]>(File.ReadAllText(Path.Combine(Folders.Package, InstalledFiles.List)))!, InstalledFiles.List];

    private static void Copy(string path) =>
        WholeFile.Replace(Path.Combine(Folders.Data, path), unfinished => File.Copy(Path.Combine(Folders.Package, path), unfinished, overwrite: true));

    private IEnumerator<Wait> Install()
    {
        var files = Array.Empty<string>();
        if (!StartMessage.Try(() => files = FilesToCopy()))
        {
            yield break;
        }

        if (files.Length > 0)
        {
            UpgradePatch.DropUnfinished(Folders.Data);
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
            // A patch belongs to the files that it was made for.
            VersionData.Forget();
            Confirm();
        }

        IsDone = true;
    }
}
