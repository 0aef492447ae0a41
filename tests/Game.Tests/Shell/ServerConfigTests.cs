/*
 * Tests two tasks of the start. DownloadConfigTask judges by a notice's kind, its version and the
 * time whether to show it, and it reads a config from a server. CheckPatchTask then takes the
 * manifest from the server or from the package, so it has to run after the config task is done.
 */
using Drossmere.Core.HotUpdate;
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Platform;
using Drossmere.Tools.Server;

namespace Drossmere.Game.Tests.Shell;

/// <summary>Steps that a start can take when servers decide about it.</summary>
public sealed class ServerConfigTests : GameTest
{
    /// <summary>
    /// The visits come at hours 0, 1, 25, 26, 27 and 28, the last two with version 6.
    /// FirstEnterGame shows version 5 at 0 and 1 but no longer a day later; EveryDay shows it once
    /// a day; a new version starts both afresh.
    /// </summary>
    [Theory]
    [InlineData(NoticePushType.FirstEnterGame, "110011")]
    [InlineData(NoticePushType.EveryDay, "101010")]
    [InlineData(NoticePushType.EnterGame, "111111")]
    [InlineData(NoticePushType.None, "000000")]
    public void ANoticeIsShownAsOftenAsItsKindSays(NoticePushType type, string shown)
    {
        (int Hours, int Version)[] visits = [(0, 5), (1, 5), (24, 5), (1, 5), (1, 6), (1, 6)];
        var seen = "";
        foreach (var (hours, version) in visits)
        {
            App.Clock.Skip(TimeSpan.FromHours(hours));
            seen += DownloadConfigTask.ProcessNotice(type, version) ? '1' : '0';
        }

        Assert.Equal(shown, seen);
    }

    /// <summary>
    /// The server's manifest holds if patches are enabled and 100 is among the versions; an answer
    /// that is not JSON falls back on the package.
    /// </summary>
    [Theory]
    [InlineData("""{"enablePatchServer":true,"patchVersions":[99,100]}""", "server")]
    [InlineData("""{"enablePatchServer":true,"patchVersions":[99]}""", "package")]
    [InlineData("""{"enablePatchServer":false,"patchVersions":[100]}""", "package")]
    [InlineData("<html>", "package")]
    public void TheServersSayWhoseManifestHolds(string config, string from)
    {
        var folder = App.Folders.Data;
        Write("config/serverConfig_x.json", config);
        Write("bundles/v100/manifest.json", """{"a":["a","server"]}""");
        Write("package/bundles/manifest.json", """{"a":["a","package"]}""");
        using var server = new WebServer(folder);
        using var app = new App(new AppFolders(folder, Path.Combine(folder, "package")));
        CDNUtility.Instance.Server = server.Address;
        var settings = new SceneObject("Config").Add(new DownloadConfigTask { ConfigAffix = "x" });
        settings.StartRoutine(settings.DoWork());
        Until(() => settings.IsDone);
        var patch = new SceneObject("Patch").Add<CheckPatchTask>();
        patch.StartTask();
        Until(() => patch.IsDone);
        Assert.Equal(["a", from], ContentBundles.Instance.GetAllDependencies("a")!);

        // Requests take real time, so frames are run until the task is done, for at most twenty
        // seconds.
        void Until(Func<bool> condition) => Assert.True(SpinWait.SpinUntil(
            () =>
            {
                app.Frame(0.01);
                return condition();
            },
            TimeSpan.FromSeconds(20)));

        void Write(string path, string text)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.Combine(folder, path))!);
            File.WriteAllText(Path.Combine(folder, path), text);
        }
    }
}
