using System.Globalization;
using Drossmere.Core;
using Drossmere.Core.HotUpdate;
using Drossmere.Core.Languages;

namespace Drossmere.Game.Client.Shell;

/// <summary>
/// Start-up step: brings newer data than those that came with the program, if a server has any. Whatever fails on that
/// way, the game starts with whole data.
/// </summary>
public sealed class HotFixTask : BindableBehaviour, ITask
{
    /// <summary>Name under which the start picture asks for it.</summary>
    public const string BindingName = "HotFix";

    private const int ListRetries = 10;

    /// <summary>For so long the start waits for the list of patches.</summary>
    private static readonly TimeSpan ListPatience = TimeSpan.FromSeconds(5);

    /// <summary>So many seconds without a new byte, and the player reads why; then, and he plays without the patch.</summary>
    private const double StuckAfter = 5;
    private const double GivesUpAfter = 15;

    /// <summary>So many seconds the start waits for a patch in all. What has come by then stays, and the next start goes on with it.</summary>
    private const double Patience = 60;

    /// <summary>The full bar is seen for so many seconds, and it takes as many to fill: a quick download must look calm too.</summary>
    private const double Rest = 0.5;

    /// <summary>Then what was seen of the download fades for so many seconds.</summary>
    private const double Fading = 0.2;

    private Task<CheckCDNInfo.PatchData?>? list;
    private string[] roots = [];
    private UpgradePatch? patch;

    public bool IsDone { get; private set; }

    public float Progress => IsDone ? 1 : 0;

    public bool IsPatching { get; private set => SetProperty(ref field, value); }

    /// <summary>From 0 to 1.</summary>
    public float DownloadShare { get; private set => SetProperty(ref field, value); }

    public string DownloadText { get; private set => SetProperty(ref field, value); } = "";

    /// <summary>What the house is about, under its name; empty until the texts are there to read.</summary>
    public string Motto { get; private set => SetProperty(ref field, value); } = "";

    /// <summary>How much is still to be seen of the download: 1 until it is over.</summary>
    public float Presence { get; private set; } = 1;

    /// <summary>Nothing has come for a while.</summary>
    public bool IsStuck { get; private set => SetProperty(ref field, value); }

    public void StartTask() => StartRoutine(Run());

    /// <summary>The list is asked for at once, so that it is there when its turn comes.</summary>
    protected override void OnCreated()
    {
        BindingManager.Instance.AddSource(this, BindingName);
        if (VersionData.Instance.Servers.patch_list_cdn_path is [var root, ..])
        {
            roots = [$"{root}{VersionData.Program}{(VersionData.IsDebugModel ? "_test/" : "/")}"];
            var web = App.Current.Get<Web>();
            list = App.Current.Background.Start(JobKind.Long, this, ending => UpgradePatch.GetUpgradeInfo(web, roots, ListRetries, ListPatience, ending));
        }
    }

    protected override void OnDestroyed()
    {
        patch?.Cancel();
        BindingManager.Instance.RemoveSource(this);
    }

    /// <summary>Whatever fails while a patch is brought, the game goes on without it.</summary>
    private IEnumerator<Wait> Run()
    {
        var work = StartRoutine(BringPatch());
        yield return Wait.Until(() => !work.IsRunning);
        IsPatching = false;
        IsDone = patch == null || ReadTextsAgain();
    }

    private IEnumerator<Wait> BringPatch()
    {
        Motto = StartMessage.Text("Start.Motto", "Where everybody gets some sleep");
        var single = new DownloadResConfig(App.Current.Folders.Data) { CDNList = [.. VersionData.Instance.Servers.res_cdn_path.Select(static server => server.AbsoluteUri)] };
        Guard.Run(nameof(DownloadResource), () => DownloadResource.Instance.InitDownload(single));
        if (list != null)
        {
            yield return Wait.Until(() => list.IsCompleted);
            patch = Choose();
        }

        if (patch != null)
        {
            IsPatching = true;
            yield return Wait.For(Fetch(patch));
            if (patch.Handle.Status == DownloadStatus.Success)
            {
                yield return Wait.For(Install(patch));
            }

            for (; Presence > 0; Presence -= (float)(Clock.UnscaledFrameTime / Fading))
            {
                yield return Wait.Frame;
            }
        }
    }

    /// <summary>An earlier message may have read the old ones. What this program cannot read is not fetched a second time.</summary>
    private static bool ReadTextsAgain()
    {
        if (StartMessage.Try(Localization.Instance.UpdateDataWithBundle, VersionData.Refuse))
        {
            return true;
        }

        InstallTask.InstallAgain();
        return false;
    }

    /// <summary>What leads to the newest data; none when the player has them, or cannot get them.</summary>
    private UpgradePatch? Choose()
    {
        var (offered, current) = (list!.IsCompletedSuccessfully ? list.Result : null, VersionData.Instance.HotFixVersion);
        if (offered?.all.target_version is not { } target || target == current || VersionData.IsRefused(target))
        {
            return null;
        }

        if (offered.all.zip_list.Find(zip => zip.curr_version == current) is { } archive)
        {
            return VersionData.IsPutOff(archive) ? null : new UpgradePatch(App.Current.Get<Web>(), App.Current.Folders.Data, offered, archive, roots);
        }

        Log.Warning($"The servers have data {target}, but nothing that leads there from {current}");
        return null;
    }

    private IEnumerator<Wait> Fetch(UpgradePatch patch)
    {
        var work = App.Current.Background.Start(JobKind.Long, this, ending =>
        {
            using (patch)
            {
                patch.Fetch(ending);
            }
        });
        var (most, latestNews, latest) = (0L, Clock.RealTime, Clock.RealTime + Patience);
        while (!work.IsCompleted && patch.Handle.Status == DownloadStatus.None)
        {
            var bytes = patch.Handle.CurrDownloadSize;
            if (bytes > most)
            {
                (most, latestNews) = (bytes, Clock.RealTime);
            }

            IsStuck = Clock.RealTime - latestNews > StuckAfter;
            Show((float)most / patch.Handle.NeedDownloadSize);
            if (Clock.RealTime - latestNews > GivesUpAfter || Clock.RealTime > latest)
            {
                Log.Warning($"{patch.Handle.Name} does not come; the game starts without it");
                patch.Cancel();
            }

            yield return Wait.Frame;
        }

        if (patch.Handle.Status != DownloadStatus.Success && patch.IsHopeless)
        {
            VersionData.PutOff(patch.Archive);
        }

        while (patch.Handle.Status == DownloadStatus.Success && DownloadShare < 1)
        {
            Show(1);
            yield return Wait.Frame;
        }
    }

    /// <summary>Whoever is interrupted here gets the packaged files back at his next start.</summary>
    private IEnumerator<Wait> Install(UpgradePatch patch)
    {
        InstallTask.InstallAgain();
        var work = App.Current.Background.Start(JobKind.Long, this, _ => patch.Install());
        yield return Wait.RealSeconds(Rest);
        yield return Wait.Until(() => work.IsCompleted);
        if (work.IsCompletedSuccessfully && work.Result)
        {
            VersionData.Take(list!.Result!.all.target_version!);
            InstallTask.Confirm();
        }
        else
        {
            var packaged = Get<InstallTask>()!;
            StartMessage.Try(packaged.StartTask);
            yield return Wait.Until(() => packaged.IsDone);
        }
    }

    /// <summary>The bar glides to where the download is.</summary>
    private void Show(float share)
    {
        DownloadShare = Math.Min(share, DownloadShare + (float)(Clock.UnscaledFrameTime / Rest));
        DownloadText = IsStuck
            ? StartMessage.Text("Start.Download.Stuck", "The server isn't answering. Trying again.")
            : StartMessage.Text("Start.Download", "Download ({0}%)").Replace("{0}", ((int)(DownloadShare * 100)).ToString(CultureInfo.InvariantCulture), StringComparison.Ordinal);
    }
}
