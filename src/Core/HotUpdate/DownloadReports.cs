using System.Globalization;
using System.Net.NetworkInformation;
using System.Text.Encodings.Web;

namespace Drossmere.Core.HotUpdate;

/// <summary>What those who run the servers want to know about downloads. It is written to the log.</summary>
public static class DownloadReports
{
    private const int Megabyte = 1 << 20;

    /// <summary>Tells how fast a server is, once so many megabytes have come from it since the last report.</summary>
    public static void Speed(CDNInfo server, int megabytes)
    {
        if (server.ReportSize < megabytes * (long)Megabyte || server.ReportTime < 1)
        {
            return;
        }

        Report(
            "cdn_speed",
            ("cdn", server.CdnRoot),
            ("cdn_ip", server.CdnIP),
            ("net_type", NetworkType()),
            ("download_size", Text(server.ReportSize)),
            ("average_speed", Text(server.ReportSize / server.ReportTime)),
            ("failed_count", Text(server.FailedCount)),
            ("used_count", Text(server.UsedCount)));
        server.ForgetReport();
    }

    public static void Error(string file, DownloadFileErrorCode code, string problem, CDNInfo? server = null) => Report(
        "cdn_error",
        ("file_name", file),
        ("error_code", Text((int)code)),
        ("error_msg", problem),
        ("net_type", NetworkType()),
        ("cdn", server?.CdnPath ?? ""),
        ("cdn_ip", server?.CdnIP ?? ""));

    private static void Report(string title, params ReadOnlySpan<(string Key, string Value)> data)
    {
        var members = new List<string>();
        foreach (var (key, value) in data)
        {
            members.Add($"\"{key}\":\"{UrlEncoder.Default.Encode(value)}\"");
        }

        Log.Info($"{title} {{{string.Join(',', members)}}}");
    }

    private static string Text(long number) => number.ToString(CultureInfo.InvariantCulture);

    private static string NetworkType() => NetworkInterface.GetIsNetworkAvailable() ? "wifi" : "offline";
}
