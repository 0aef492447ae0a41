using System.Net.NetworkInformation;
using Drossmere.Core;
using Drossmere.Core.HotUpdate;
using Drossmere.Core.Languages;
using Drossmere.Rules.Platform;

namespace Drossmere.Game.Client.Shell;

/// <summary>Start-up step that learns which files belong together: from the server if it has this edition, else from the package.</summary>
public sealed class CheckPatchTask : Component, ITask
{
    /// <summary>The folder of the files, on the server and in the package.</summary>
    public string bundleUri { get; init; } = "bundles";

    /// <summary>The edition for which this program was made.</summary>
    public int currentPatchVersion { get; init; } = 100;

    public bool IsDone { get; private set; }

    public float Progress => IsDone ? 1 : 0;

    private static ContentBundles Bundles => ContentBundles.Instance;

    public void StartTask() => StartRoutine(Initialize());

    private IEnumerator<Wait> Initialize()
    {
        var config = MasterServer.Instance.Current;
        if (CDNUtility.Instance.Server is { } server && config.enablePatchServer && config.patchVersions.Contains(currentPatchVersion) && NetworkInterface.GetIsNetworkAvailable())
        {
            yield return Wait.For(Bundles.Initialize(new Uri(server, $"{bundleUri}/v{currentPatchVersion}/")));
        }

        if (!Bundles.IsLoaded)
        {
            yield return Wait.For(Bundles.Initialize(new Uri(Path.GetFullPath(Path.Combine(App.Current.Folders.Package, bundleUri)) + "/")));
        }

        IsDone = Bundles.IsLoaded;
        if (!IsDone)
        {
            StartMessage.Show(
                StartMessage.Both("数据错误", nameof(TranslationID.ProgressErrorTitle), "Something is missing", " "),
                StartMessage.Both("游戏资源错误\n请重新安装游戏！", nameof(TranslationID.ProgressErrorDesc), "The game couldn't start. Close it and try again. If that doesn't help, install it again. Your house is safe.", "\n\n"),
                StartMessage.Both("确定", nameof(TranslationID.ConfirmButton), "OK", " "));
        }
    }
}
