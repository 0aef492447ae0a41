namespace Drossmere.Core.HotUpdate;

/// <summary>Chooses the server for the next download: each is tried once, then the fastest. When that has become slow too, all are tried anew.</summary>
public sealed class DownloadResourceCDNStrategy(IEnumerable<string> cdnList)
{
    private readonly List<CDNInfo> servers = [.. cdnList.Select(path => new CDNInfo(path))];

    /// <summary>In bytes a millisecond.</summary>
    public float DownloadMinSpeed { get; init; } = 25;

    public IReadOnlyList<CDNInfo> CDNList => servers;

    /// <summary>None only when there is no server at all.</summary>
    public CDNInfo? GetCDN()
    {
        if (servers.Find(static server => server.Speed < 0) is { } unknown)
        {
            return unknown;
        }

        servers.Sort();
        if (servers is [var fastest, ..] && fastest.Speed < DownloadMinSpeed)
        {
            servers.ForEach(static server => (server.DownloadSize, server.DownloadTime) = (0, 0));
        }

        return servers.FirstOrDefault();
    }
}
