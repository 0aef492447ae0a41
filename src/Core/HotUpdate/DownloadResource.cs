namespace Drossmere.Core.HotUpdate;

/// <summary>Keeps single files of the game in step with a list: fetches what is missing or old, the most urgent first. The game as it is shipped has no such files.</summary>
public sealed partial class DownloadResource
{
    /// <summary>Files with a higher number come only when somebody asks for them.</summary>
    public const int DEFAULT_PRIORITY = 10_241_024;

    private static readonly int ContextKey = typeof(DownloadFileContext).GetHashCode();

    private readonly LRUCacheAllocationStrategy allocator = new(200, 10, 5, 1);
    private readonly ArrayBasedLinkedList<DownloadFileInfo> waiting = new(4);
    private readonly Dictionary<string, ArrayBasedLinkedListNodeHandle> waitingNodes = [];
    private readonly HashSet<string> running = [];
    private readonly Dictionary<string, HashSet<DownloadResourceHandle>> handlesOfFile = [];
    private readonly Dictionary<string, DownloadResourceHandle> handles = [];
    private readonly Dictionary<string, int> failures = [];
    private readonly XUNDWebReqeust client = new(App.Current.Get<Web>());
    private DownloadResConfig config = new(App.Current.Folders.Data);
    private DownloadResourcesDescription files = new();
    private DownloadResourceCDNStrategy servers = new([]);
    private DownloadResourceMD5Recorder? recorder;
    private DownloadResourceHandle? background;
    private CancellationTokenSource? pause;
    private double latestStart;
    private bool isWatched;

    public static DownloadResource Instance => App.Current.Get<DownloadResource>();

    /// <summary>There is a list of files.</summary>
    public bool Inited { get; private set; }

    public DownloadResourcesDescription DownloadResourcesDesc => files;

    public DownloadResourceMD5Recorder Recorder => recorder ??= new();

    /// <summary>Nothing is downloaded, as if all were there.</summary>
    public bool BSkipDownload { get; set; }

    public bool IsBackgroundDownloading => background is { WaitDownloadFile.Count: > 0 };

    /// <summary>Reads the list that came with the program. Without one there are no files.</summary>
    public void InitDownload(DownloadResConfig settings)
    {
        config = settings;
        client.DownloadMinSpeed = config.DownloadMinSpeedPreFile;
        servers = new DownloadResourceCDNStrategy(config.CDNList) { DownloadMinSpeed = config.CDNTestMinSpeed };
        Reload();
    }

    public void Reload()
    {
        var path = Path.Combine(App.Current.Folders.Package, config.DownloadFilePath);
        var list = File.Exists(path) ? DownloadResourcesDescription.Read(File.ReadAllText(path)) : null;
        (files, Inited) = (list ?? new(), list != null);
    }

    /// <summary>Whether a file is missing or old.</summary>
    public bool ShouldDownloadResource(DownloadFileInfo file) => !BSkipDownload && (file.bPreDownload || Recorder[file.resPath] != file.resMD5 || GetFullPath(file.resPath).Length == 0);

    public bool ShouldDownloadResource(string name) => files.fileMap.TryGetValue(name, out var file) && ShouldDownloadResource(file);

    public IEnumerable<DownloadFileInfo> GetUndownloadedFileList() => files.fileList.Where(file => file.priority <= DEFAULT_PRIORITY && ShouldDownloadResource(file));

    public long GetUndownloadFilesSize() => GetUndownloadedFileList().Sum(static file => file.fileSize);

    /// <summary>Where an installed file lies; empty when it does not.</summary>
    public string GetFullPath(string name) => Path.Combine(config.DescPath, name) is var path && File.Exists(path) ? path : "";

    /// <summary>Fetches a file with all that it needs. Who asks again gets the same handle, and another attempt if the last one failed.</summary>
    public DownloadResourceHandle DownloadFile(string name, Action<DownloadResourceHandle>? callback = null, Action<DownloadResourceHandle>? progress = null, int priority = 0)
    {
        var handle = handles.TryGetValue(name, out var known) ? known : handles[name] = new DownloadResourceHandle(name);
        var isUnderWay = known is { Status: not DownloadStatus.Failed };
        handle.Callbacks += callback;
        handle.Progress += progress;
        if (isUnderWay)
        {
            if (handle.Status == DownloadStatus.Success)
            {
                handle.Callback();
            }

            return handle;
        }

        (handle.Status, handle.CurrDownloadFileCount, handle.CurrDownloadSize, handle.NeedDownloadSize) = (DownloadStatus.None, 0, 0, 0);
        var needed = ContentBundles.Instance.GetAllDependencies(name) ?? [name];
        handle.NeedDownloadFileCount = needed.Count;
        foreach (var file in needed)
        {
            if (files.fileMap.TryGetValue(file, out var found))
            {
                Push(found, handle, priority);
            }
            else
            {
                handle.Status = DownloadStatus.Failed;
            }
        }

        return Begin(handle);
    }

    /// <summary>Fetches whatever is missing, in the order of the list, behind what is asked for meanwhile.</summary>
    /// <param name="callback">Hears that it is over.</param>
    /// <param name="progress">Hears of every file.</param>
    /// <param name="range">Only files with such a priority; without it all but those that have to be asked for.</param>
    public DownloadResourceHandle StartBackgroundDownload(Action<DownloadResourceHandle>? callback = null, Action<DownloadResourceHandle>? progress = null, (int Min, int Max)? range = null)
    {
        if (background != null)
        {
            return background;
        }

        background = new DownloadResourceHandle("");
        background.Callbacks += callback;
        background.Progress += progress;
        var (min, max) = range ?? (int.MinValue, DEFAULT_PRIORITY);
        foreach (var file in files.fileMap.Values.Where(file => file.priority >= min && file.priority <= max))
        {
            background.NeedDownloadFileCount++;
            Push(file, background, file.priority);
        }

        Log.Info($"StartBackgroundDownload:{background.Status},{background.WaitDownloadFile.Count}");
        Watch();
        return Begin(background);
    }

    /// <summary>Forgets what the background download has done, so that it can begin anew.</summary>
    public void ClearBackgroundDownload()
    {
        failures.Clear();
        background = null;
    }

    /// <summary>What is under way waits too, and goes on where it was.</summary>
    public void PauseAllDownload()
    {
        pause?.Cancel();
        IsPaused = true;
    }

    public void ResumeAllDownload()
    {
        IsPaused = false;
        StartNext();
    }

    public bool IsPaused { get; private set; }

    private void Push(DownloadFileInfo file, DownloadResourceHandle handle, int priority)
    {
        handle.NeedDownloadSize += file.fileSize;
        if (!ShouldDownloadResource(file))
        {
            handle.CurrDownloadFileCount++;
            handle.CurrDownloadSize += file.fileSize;
            return;
        }

        handle.WaitDownloadFile.Add(file.resPath);
        if (!handlesOfFile.TryGetValue(file.resPath, out var all))
        {
            handlesOfFile[file.resPath] = all = [];
        }

        all.Add(handle);
        if (!running.Contains(file.resPath) && (!waitingNodes.ContainsKey(file.resPath) || file.currPriority != priority))
        {
            file.currPriority = priority;
            Wait(file);
        }
    }

    private DownloadResourceHandle Begin(DownloadResourceHandle handle)
    {
        if (handle.WaitDownloadFile.Count == 0)
        {
            handle.Status = handle.Status == DownloadStatus.None ? DownloadStatus.Success : handle.Status;
            handle.Callback();
        }

        StartNext();
        return handle;
    }

    /// <summary>Puts a file before those that are no more urgent; a background download keeps its own order.</summary>
    private void Wait(DownloadFileInfo file)
    {
        if (waitingNodes.Remove(file.resPath, out var old))
        {
            waiting.Remove(old);
        }

        var (before, next) = (default(ArrayBasedLinkedListNodeHandle), waiting.Head);
        var keepsOrder = background != null && file.currPriority == file.priority;
        while (!next.IsNull() && (waiting.GetValue(next).currPriority < file.currPriority || (keepsOrder && waiting.GetValue(next).currPriority == file.currPriority)))
        {
            (before, next) = (next, waiting.GetNext(next));
        }

        waitingNodes[file.resPath] = waiting.AddAfter(before, file);
    }

    private void StartNext()
    {
        while (!IsPaused && running.Count < config.MaxParallel && waiting.Head is { Invalid: false } head)
        {
            var file = waiting.GetValue(head);
            waiting.Remove(head);
            waitingNodes.Remove(file.resPath);
            latestStart = App.Current.Clock.RealTime;
            Start(file, file.bPreDownload ? Path.Combine(config.PrePath, coming!.version, file.zipPath) : Path.Combine(config.TempPath, files.zipEnabled ? file.zipPath : file.resPath));
        }
    }

    private void Start(DownloadFileInfo file, string localFile)
    {
        running.Add(file.resPath);
        var context = (DownloadFileContext)allocator.New(typeof(DownloadFileContext), ContextKey);
        var list = file.bPreDownload ? coming! : files;
        (context.fileInfo, context.cdn, context.version, context.isZipped) = (file, servers.GetCDN(), list.version, list.zipEnabled);
        (context.localFile, context.descPath) = (localFile, Path.Combine(config.DescPath, file.resPath));
        if (context.cdn is { } server)
        {
            server.UsedCount++;
        }

        pause = pause is { IsCancellationRequested: false } ? pause : new CancellationTokenSource();
        var paused = pause.Token;
        App.Current.Background.Start(
            JobKind.Long,
            file.resPath,
            ending =>
            {
                using var either = CancellationTokenSource.CreateLinkedTokenSource(ending, paused);
                context.Run(client, either.Token);
            },
            () => End(context));
    }

    private void End(DownloadFileContext context)
    {
        var file = context.fileInfo;
        running.Remove(file.resPath);
        if (context is { cdn: { } server, request: { } request })
        {
            server.Add(request);
            server.CdnIP = client.GetIp(new Uri(server.CdnPath));
            DownloadReports.Speed(server, config.ReportFreq);
        }

        if (context.request?.Status == XUNDWebRequestStatus.Canceld || (context.errorCode != DownloadFileErrorCode.None && MayTryAgain(context)))
        {
            Wait(file);
        }
        else
        {
            Finish(file, context.errorCode);
        }

        context.Destroy();
        allocator.Release(ContextKey, context);
        StartNext();
    }

    private bool MayTryAgain(DownloadFileContext context)
    {
        DownloadReports.Error(context.fileInfo.fileName, context.errorCode, context.errorMessage, context.cdn);
        var count = failures[context.fileInfo.resPath] = failures.GetValueOrDefault(context.fileInfo.resPath) + 1;
        return count < config.RetryCount && context.errorCode != DownloadFileErrorCode.SpaceNotEnoughError;
    }

    private void Finish(DownloadFileInfo file, DownloadFileErrorCode error)
    {
        if (error == DownloadFileErrorCode.None && !file.bPreDownload)
        {
            Recorder[file.resPath] = file.resMD5;
        }

        handlesOfFile.Remove(file.resPath, out var all);
        foreach (var handle in all ?? [])
        {
            handle.WaitDownloadFile.Remove(file.resPath);
            if (error == DownloadFileErrorCode.None)
            {
                handle.CurrDownloadFileCount++;
                handle.CurrDownloadSize += file.fileSize;
            }
            else
            {
                (handle.Status, handle.ErrorCode) = (DownloadStatus.Failed, error);
            }

            handle.Update();
            if (handle.WaitDownloadFile.Count == 0)
            {
                handle.Status = handle.Status == DownloadStatus.None ? DownloadStatus.Success : handle.Status;
                handle.Callback();
            }
        }
    }

    /// <summary>Reports a background download in which no new file begins for long.</summary>
    private void Watch()
    {
        latestStart = App.Current.Clock.RealTime;
        if (isWatched)
        {
            return;
        }

        isWatched = true;
        App.Current.Every(FramePhase.Input, () =>
        {
            if (IsBackgroundDownloading && App.Current.Clock.RealTime - latestStart > config.DowntimeTimeout)
            {
                latestStart = App.Current.Clock.RealTime;
                DownloadReports.Error("", DownloadFileErrorCode.DowntimeError, $"waitlist:{waiting.Count}end.running:{running.Count}end.");
            }
        });
    }
}
