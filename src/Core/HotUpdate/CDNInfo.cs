namespace Drossmere.Core.HotUpdate;

/// <summary>A server that holds downloads, and how it has done so far.</summary>
public sealed class CDNInfo(string path) : IComparable<CDNInfo>
{
    /// <summary>Ends with a slash.</summary>
    public string CdnPath { get; } = path.EndsWith('/') ? path : path + "/";

    /// <summary>The server's own address; empty when it has none.</summary>
    public string CdnRoot { get; } = RootOf(path);

    /// <summary>To which machine its name led last.</summary>
    public string CdnIP { get; set; } = "";

    /// <summary>In bytes.</summary>
    public long DownloadSize { get; set; }

    /// <summary>In milliseconds.</summary>
    public long DownloadTime { get; set; }

    public long ReportSize { get; set; }

    public long ReportTime { get; set; }

    public int UsedCount { get; set; }

    public int FailedCount { get; set; }

    /// <summary>In bytes a millisecond; -1 while nobody knows.</summary>
    public float Speed => DownloadTime < 1 ? -1 : DownloadSize / DownloadTime;

    /// <summary>The fastest comes first.</summary>
    public int CompareTo(CDNInfo? other) => (other?.Speed ?? -1).CompareTo(Speed);

    /// <summary>Counts a download that has ended. One that was refused at once also tells how fast the server is.</summary>
    public void Add(XUNDWebRequestData download)
    {
        DownloadSize += download.Size;
        DownloadTime += Math.Max(1, download.Time);
        ReportSize += download.Size;
        ReportTime += download.Time;
        FailedCount += download.Status == XUNDWebRequestStatus.Failed ? 1 : 0;
    }

    /// <summary>What the next report will tell begins anew.</summary>
    public void ForgetReport() => (ReportSize, ReportTime, UsedCount, FailedCount) = (0, 0, 0, 0);

    private static string RootOf(string path)
    {
        if (Uri.TryCreate(path, UriKind.Absolute, out var address))
        {
            return address.GetLeftPart(UriPartial.Authority) + "/";
        }

        Log.Warning($"This is no server's address: {path}");
        return "";
    }
}
