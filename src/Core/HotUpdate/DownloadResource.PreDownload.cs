using System.Globalization;

namespace Drossmere.Core.HotUpdate;

/// <summary>Fetches the archives of a version that is still to come, so that they are there on its first day.</summary>
public sealed partial class DownloadResource
{
    /// <summary>They wait behind whatever is needed now.</summary>
    private const int Patience = 50_000;

    private readonly HashSet<string> fetched = [];
    private DownloadResourcesDescription? coming;
    private DownloadResourceHandle? preDownload;
    private DownloadResourceHandle? preUnZip;

    public int TotalPreFileCount { get; private set; }

    public long TotalPreFileSize { get; private set; }

    /// <summary>Learns what the next version changes, and answers whether any of it is still to be fetched.</summary>
    public void CheckPreAddRes(string resVersion, Action<bool> action)
    {
        if (servers.GetCDN() is not { } server || !SafeNames.IsVersion(resVersion))
        {
            Log.Warning("CheckPreAddRes cdn is null, Please to check GM CDNPath ");
            action(false);
            return;
        }

        var (web, address) = (App.Current.Get<Web>(), new Uri($"{server.CdnPath}{resVersion}/file_list.json"));
        App.Current.Background.Start(JobKind.Long, this, ending => GetList(web, address, ending), list => action(list != null && CheckPrefileList(list, resVersion)));
    }

    public DownloadResourceHandle StartPreDownload(Action<DownloadResourceHandle>? callback = null, Action<DownloadResourceHandle>? progress = null)
    {
        if (preDownload != null)
        {
            return preDownload;
        }

        preDownload = new DownloadResourceHandle("");
        if (coming == null)
        {
            Log.Warning("There is no list of what is to come.");
            preDownload.Status = DownloadStatus.Failed;
            return preDownload;
        }

        preDownload.Callbacks += callback;
        preDownload.Progress += progress;
        foreach (var file in coming.fileList.Where(static file => file.priority <= DEFAULT_PRIORITY))
        {
            preDownload.NeedDownloadFileCount++;
            Push(file, preDownload, file.priority + Patience);
        }

        return Begin(preDownload);
    }

    public void ClearPredownload()
    {
        failures.Clear();
        preDownload = null;
    }

    /// <summary>Takes over what was fetched for this version before it came. Whether there is any.</summary>
    public bool CheckPreRes()
    {
        if (!Inited)
        {
            return false;
        }

        var folder = Path.Combine(config.PrePath, files.version);
        ClearOldPreDownload(folder);
        fetched.Clear();
        fetched.UnionWith(FilesBelow(folder));
        return fetched.Count > 0;
    }

    /// <summary>Installs what was fetched before. What turns out to be damaged is downloaded anew.</summary>
    public DownloadResourceHandle StartUnZipPreRes(Action<DownloadResourceHandle>? callback = null, Action<DownloadResourceHandle>? progress = null)
    {
        if (preUnZip != null)
        {
            return preUnZip;
        }

        preUnZip = new DownloadResourceHandle("");
        if (fetched.Count == 0)
        {
            preUnZip.Status = DownloadStatus.Failed;
            return preUnZip;
        }

        preUnZip.Callbacks += callback;
        preUnZip.Progress += progress;
        foreach (var file in files.fileList.Where(file => fetched.Contains(file.zipPath)))
        {
            preUnZip.NeedDownloadFileCount++;
            preUnZip.NeedDownloadSize += file.fileSize;
            preUnZip.WaitDownloadFile.Add(file.resPath);
            handlesOfFile[file.resPath] = [preUnZip];
            Start(file, Path.Combine(config.PrePath, files.version, file.zipPath));
        }

        return preUnZip;
    }

    private static DownloadResourcesDescription? GetList(Web web, Uri address, CancellationToken ending)
    {
        try
        {
            return DownloadResourcesDescription.Read(web.GetText(address, ending).GetAwaiter().GetResult());
        }
        catch (Exception problem) when (problem is HttpRequestException or IOException or OperationCanceledException)
        {
            Log.Info($"PreDownload get file_list.json failed:{problem.Message}");
            return null;
        }
    }

    private static IEnumerable<string> FilesBelow(string folder) => Directory.Exists(folder)
        ? Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Select(file => Path.GetRelativePath(folder, file).Replace('\\', '/'))
        : [];

    private bool CheckPrefileList(DownloadResourcesDescription next, string version)
    {
        var there = FilesBelow(Path.Combine(config.PrePath, version)).ToHashSet();
        var changed = next.fileList.FindAll(file => !files.fileMap.TryGetValue(file.resPath, out var known) || known.zipMD5 != file.zipMD5);
        (TotalPreFileCount, TotalPreFileSize) = (changed.Count, changed.Sum(static file => file.fileSize));
        coming = new DownloadResourcesDescription { version = version, zipEnabled = true };
        foreach (var file in changed.Where(file => !there.Contains(file.zipPath)))
        {
            file.bPreDownload = true;
            coming.fileList.Add(file);
            coming.Add(file);
        }

        return coming.fileList.Count > 0;
    }

    /// <summary>Earlier versions leave what this one can use, and nothing else. Later ones stay.</summary>
    private void ClearOldPreDownload(string target)
    {
        foreach (var folder in Directory.Exists(config.PrePath) ? Directory.GetDirectories(config.PrePath) : [])
        {
            if (folder == target || (Number(Path.GetFileName(folder)) is > 0 and var number && number >= Number(files.version)))
            {
                continue;
            }

            foreach (var path in FilesBelow(folder).ToArray())
            {
                if (files.zipMap.TryGetValue(path, out var file) && new FileInfo(Path.Combine(folder, path)).Length == file.fileSize)
                {
                    DownloadResourceFinalStep.Deal(Path.Combine(folder, path), Path.Combine(target, path));
                }
            }

            Guard.Run(folder, () => Directory.Delete(folder, recursive: true));
        }

        static int Number(string version) => int.TryParse(version, NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : 0;
    }
}
