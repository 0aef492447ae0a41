using System.Diagnostics;
using System.Net;

namespace Drossmere.Core.HotUpdate;

/// <summary>
/// Brings newer data to the player's folder: asks which there are, fetches the archive that leads to them, checks and
/// unpacks it, and puts its files in their place. Everything here waits, so it belongs on a thread of its own.
/// </summary>
public sealed class UpgradePatch : IDisposable
{
    private const int MaxRetries = 500;
    private const int MaxUnpackings = 11;

    /// <summary>So much more room than the archive its files may take, and so many bytes stay free for the player's saves.</summary>
    private const int Growth = 6;
    private const int RoomForSaves = 1 << 20;

    /// <summary>A report is sent for each so many failures, and for each so many megabytes.</summary>
    private const int FailuresPerReport = 10;
    private const int MegabytesPerReport = 5;

    private readonly XUNDWebReqeust client;
    private readonly DownloadResourceCDNStrategy servers;
    private readonly string folder;
    private readonly string data;
    private readonly CancellationTokenSource cancellation = new();

    /// <summary>Servers that don't have the archive.</summary>
    private readonly HashSet<CDNInfo> without = [];

    /// <summary>Guards the moment from which on the patch is whole and no longer given up.</summary>
    private readonly Lock end = new();

    /// <summary>All that went wrong, and what did since the last new bytes came.</summary>
    private int failures;
    private int failuresInARow;

    /// <param name="web">The way to the servers.</param>
    /// <param name="data">The player's folder.</param>
    /// <param name="list">What the servers offer.</param>
    /// <param name="archive">What leads there from the data that the player has.</param>
    /// <param name="roots">Where the list came from; the archive lies there too unless the list names other places.</param>
    public UpgradePatch(Web web, string data, CheckCDNInfo.PatchData list, CheckCDNInfo.ZipInfo archive, IEnumerable<string> roots)
    {
        client = new XUNDWebReqeust(web);
        servers = new DownloadResourceCDNStrategy(list.cdn_list.path.Count > 0 ? list.cdn_list.path : roots);
        folder = FolderIn(data);
        this.data = data;
        Archive = archive;
        Handle = new DownloadResourceHandle($"{archive.curr_version}--{list.all.target_version}.zip") { NeedDownloadSize = archive.size };
    }

    public CheckCDNInfo.ZipInfo Archive { get; }

    public DownloadResourceHandle Handle { get; }

    /// <summary>There is no use in asking for it again today.</summary>
    public bool IsHopeless { get; private set; }

    private string ArchiveFile => Path.Combine(folder, Handle.Name);

    private string Unpacked => Path.Combine(folder, "Unpacked");

    /// <summary>Gives back the room that an unfinished patch takes.</summary>
    public static void DropUnfinished(string data) => Drop(FolderIn(data));

    /// <summary>Asks for the newest list, one server after another and then again, until one answers or time is up.</summary>
    public static CheckCDNInfo.PatchData? GetUpgradeInfo(Web web, IReadOnlyList<string> roots, int retryTimes, TimeSpan patience, CancellationToken ending)
    {
        using var timeUp = CancellationTokenSource.CreateLinkedTokenSource(ending);
        timeUp.CancelAfter(patience);
        var time = Stopwatch.StartNew();
        for (var attempt = 0; attempt <= retryTimes && time.Elapsed + PauseBefore(attempt) < patience; attempt++)
        {
            var address = roots[attempt % roots.Count] + "patch_list.json";
            try
            {
                if (timeUp.Token.WaitHandle.WaitOne(PauseBefore(attempt)))
                {
                    break;
                }

                if (CheckCDNInfo.Read(web.GetText(new Uri(address), timeUp.Token).GetAwaiter().GetResult()) is { } list)
                {
                    return list;
                }

                Log.Info($"UpgradePatch {address} is no list of patches");
            }
            catch (HttpRequestException problem) when (problem.StatusCode == HttpStatusCode.NotFound && attempt >= roots.Count - 1)
            {
                // The server has no update for this version.
                break;
            }
            catch (Exception problem) when (problem is HttpRequestException or IOException or NotSupportedException or OperationCanceledException)
            {
                Log.Info($"UpgradePatch {address} {problem.Message}");
            }
        }

        return null;
    }

    /// <summary>Fetches, checks and unpacks the archive. The handle then tells how it went.</summary>
    public void Fetch(CancellationToken ending)
    {
        using var appEnds = ending.Register(Cancel);
        try
        {
            CheckRoom();
            Tidy();
            while (!Download() || !Check())
            {
                cancellation.Token.WaitHandle.WaitOne(PauseBefore(failuresInARow));
                cancellation.Token.ThrowIfCancellationRequested();
            }

            Unpack();
            Finish(DownloadStatus.Success);
        }
        catch (OperationCanceledException)
        {
            // The caller cancelled it, so there is nothing to report.
        }
        catch (PatchException problem)
        {
            Fail(problem.Code, problem.Message);
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            Fail(DownloadFileErrorCode.SpaceNotEnoughError, problem.Message);
        }
        finally
        {
            if (Handle.Status != DownloadStatus.Success)
            {
                Drop(Unpacked);
            }
        }
    }

    /// <summary>Puts the files in their place. False when some are not: the data are then a mixture that nobody may play with.</summary>
    public bool Install()
    {
        var problems = DownloadResourceFinalStep.Deal(Unpacked, data);
        if (problems.Length > 0)
        {
            DownloadReports.Error(Handle.Name, DownloadFileErrorCode.FinalStepError, problems);
        }

        Drop(folder);
        return problems.Length == 0;
    }

    /// <summary>Gives the patch up, unless it is already there. What has come of the archive stays on the disk.</summary>
    public void Cancel()
    {
        lock (end)
        {
            if (Handle.Status == DownloadStatus.None)
            {
                Handle.Status = DownloadStatus.Cancel;
                cancellation.Cancel();
            }
        }
    }

    /// <summary>Once it has been fetched, nothing can be given up any more.</summary>
    public void Dispose() => cancellation.Dispose();

    /// <summary>The first repetition follows at once, each further one later than the one before.</summary>
    private static TimeSpan PauseBefore(int attempt) => TimeSpan.FromSeconds(attempt < 2 ? 0 : 1 << (Math.Min(attempt, 5) - 2));

    private static string FolderIn(string data) => Path.Combine(data, "Patch_temp");

    private static void Drop(string folder) => Guard.Run(folder, () =>
    {
        if (Directory.Exists(folder))
        {
            Directory.Delete(folder, recursive: true);
        }
    });

    private static long FreeRoom(string folder)
    {
        try
        {
            return new DriveInfo(Path.GetFullPath(folder)).AvailableFreeSpace;
        }
        catch (ArgumentException)
        {
            // A folder on another machine does not tell.
            return long.MaxValue;
        }
    }

    /// <summary>Only tables and texts are patched: the folder also holds the player's house.</summary>
    private static bool IsData(string path) => path.StartsWith("Data/", StringComparison.Ordinal) && SafeNames.IsPath(path);

    private void CheckRoom()
    {
        if (FreeRoom(data) is var room && room < (Growth * Archive.size) + RoomForSaves)
        {
            throw new PatchException(DownloadFileErrorCode.SpaceNotEnoughError, $"only {room} bytes are free");
        }
    }

    /// <summary>Nothing stays of earlier patches but what has come of this archive.</summary>
    private void Tidy()
    {
        Directory.CreateDirectory(folder);
        foreach (var left in new DirectoryInfo(folder).GetFileSystemInfos())
        {
            if (left is DirectoryInfo inner)
            {
                inner.Delete(recursive: true);
            }
            else if (left.FullName != ArchiveFile || ((FileInfo)left).Length > Archive.size)
            {
                left.Delete();
            }
        }
    }

    private bool Download()
    {
        var server = servers.GetCDN() ?? throw new PatchException(DownloadFileErrorCode.WebRequestError, "there is no server");
        server.UsedCount++;
        var download = client.Request(new Uri($"{server.CdnPath}{Handle.Name}?md5={Archive.md5}"), ArchiveFile, Archive.size, bytes => Handle.CurrDownloadSize = bytes, cancellation.Token);
        server.Add(download);
        server.CdnIP = client.GetIp(new Uri(server.CdnPath));
        DownloadReports.Speed(server, MegabytesPerReport);
        cancellation.Token.ThrowIfCancellationRequested();
        if (download.Status == XUNDWebRequestStatus.Success)
        {
            return true;
        }

        if (download.IsDiskAtFault)
        {
            throw new PatchException(DownloadFileErrorCode.WebRequestError, download.ErrorMsg);
        }

        if (download.IsNotThere && without.Add(server) && without.Count == servers.CDNList.Count)
        {
            throw new PatchException(DownloadFileErrorCode.WebRequestError, download.ErrorMsg);
        }

        if (download.Size > 0)
        {
            failuresInARow = 0;
        }

        CountFailure(DownloadFileErrorCode.WebRequestError, download.ErrorMsg, server);
        return false;
    }

    private bool Check()
    {
        var (result, problem) = DownloadResourceMD5Checker.CheckFileMD5(ArchiveFile, Archive.md5, checksBackend: true);
        if (result == MD5CheckResult.Same)
        {
            return true;
        }

        IsHopeless = true;
        File.Delete(ArchiveFile);
        CountFailure(DownloadFileErrorCode.CheckMD5Error, problem);
        return false;
    }

    private void Unpack()
    {
        for (var attempt = 1; ; attempt++)
        {
            try
            {
                if (UnZipHelper.UnZipFile(ArchiveFile, Unpacked, IsData).Count > 0)
                {
                    return;
                }

                throw new InvalidDataException("The archive is empty");
            }
            catch (InvalidDataException problem)
            {
                Drop(Unpacked);
                if (attempt == MaxUnpackings)
                {
                    throw new PatchException(DownloadFileErrorCode.UnzipError, problem.Message);
                }
            }
        }
    }

    private void CountFailure(DownloadFileErrorCode code, string problem, CDNInfo? server = null)
    {
        failuresInARow++;
        if (++failures > MaxRetries)
        {
            throw new PatchException(code, problem);
        }

        if (failures % FailuresPerReport == 0)
        {
            DownloadReports.Error(Handle.Name, code, problem, server);
        }
    }

    private void Fail(DownloadFileErrorCode code, string problem)
    {
        DownloadReports.Error(Handle.Name, code, problem);
        IsHopeless = true;
        Drop(folder);
        Finish(DownloadStatus.Failed);
    }

    private void Finish(DownloadStatus status)
    {
        lock (end)
        {
            if (Handle.Status == DownloadStatus.None)
            {
                Handle.Status = status;
            }
        }
    }

    private sealed class PatchException(DownloadFileErrorCode code, string message) : Exception(message)
    {
        public DownloadFileErrorCode Code => code;
    }
}
