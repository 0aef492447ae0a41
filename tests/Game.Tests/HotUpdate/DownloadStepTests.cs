/*
 * Tests the parts of a download separately: fetching over a faulty line, choosing a server,
 * comparing an archive with its mark, and unpacking. Fetching tests serve the same 50,000 bytes
 * from a local web server whose Mischief settings spoil the transfer, and then look at the status
 * and at the file under Target. The other tests need no server and work on hand-made results or
 * archives.
 */
using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;
using Drossmere.Core.HotUpdate;
using Drossmere.Tools.Server;

namespace Drossmere.Game.Tests.HotUpdate;

/// <summary>Fetching, checking and unpacking, each alone.</summary>
public sealed class DownloadStepTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("drossmere").FullName;
    private readonly byte[] content = new byte[50_000];
    private readonly Web web = new();

    /// <summary>
    /// The seed is fixed, so the content is the same in each run.
    /// </summary>
    public DownloadStepTests() => new Random(1).NextBytes(content);

    /// <summary>
    /// Nothing here creates the target folder, so the request has to do it.
    /// </summary>
    private string Target => Path.Combine(folder, "target/file");

    public void Dispose()
    {
        web.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void ALineThatBreaksAgainAndAgainBringsTheWholeFile()
    {
        using var server = Serve();
        // The line breaks after 5,000 bytes, so 50,000 need at least 10 requests, and only if each
        // goes on where the last one stopped. Starting over would never finish, and the limit of
        // 30 ends the loop.
        server.Mischief.CutsAfter = content.Length / 10;
        var (client, attempts) = (new XUNDWebReqeust(web), 0);
        while (Fetch(client, server, content.Length).Status != XUNDWebRequestStatus.Success)
        {
            Assert.InRange(++attempts, 1, 30);
        }

        Assert.Equal(content, File.ReadAllBytes(Target));
        Assert.InRange(server.Requests.Count, 10, 30);
        Assert.Equal(XUNDWebRequestStatus.Success, Fetch(client, server, content.Length).Status);
        // Each failed attempt made one request and the successful one another. The last Fetch
        // finds the file whole and must add none.
        Assert.Equal(attempts + 1, server.Requests.Count);
    }

    /// <summary>Also one that refuses at once is tried only once; then the fastest serves, until another one is faster.</summary>
    [Fact]
    public void EachServerIsTriedBeforeTheFastestServes()
    {
        var servers = new DownloadResourceCDNStrategy(["http://refusing", "http://slow", "http://fast"]);
        // Each entry is the server expected next and the result then reported for it. Slow brings
        // 30 bytes per unit of time and fast 90, so fast serves. After its failure fast has 90,000
        // bytes in 10,000, or 9 per unit, and slow is next.
        foreach (var (server, size, time) in new[] { ("refusing", 0, 0), ("slow", 30_000, 1000), ("fast", 90_000, 1000), ("fast", 0, 9000), ("slow", 30_000, 1000) })
        {
            var next = servers.GetCDN()!;
            Assert.Equal($"http://{server}/", next.CdnPath);
            next.Add(new XUNDWebRequestData(size > 0 ? XUNDWebRequestStatus.Success : XUNDWebRequestStatus.Failed, Size: size, Time: time));
        }
    }

    /// <summary>
    /// The server sends 50,000 bytes: one more or one fewer than announced is enough to fail and
    /// leave no file.
    /// </summary>
    [Theory]
    [InlineData(49_999)]
    [InlineData(50_001)]
    public void AFileOfAnotherLengthIsNotKept(int length)
    {
        using var server = Serve();
        Assert.Equal(XUNDWebRequestStatus.Failed, Fetch(new XUNDWebReqeust(web), server, length).Status);
        Assert.False(File.Exists(Target));
    }

    [Fact]
    public void AServerThatNeverEndsFillsNoDisk()
    {
        using var server = Serve();
        server.Mischief.NeverEnds = true;
        // Holds the last figure reported; the transfer must stop before it passes the announced
        // length.
        var most = 0L;
        var download = new XUNDWebReqeust(web).Request(new Uri(server.Address, "file"), Target, content.Length, bytes => most = bytes);
        Assert.Equal((XUNDWebRequestStatus.Failed, true), (download.Status, most <= content.Length));
        Assert.False(File.Exists(Target));
    }

    /// <summary>
    /// The mark is made over the first hashed bytes, so 40 and 39 do not match; the quick check
    /// does not notice, as it leaves the content unhashed. It still compares the appended mark,
    /// where upper case counts as different. A file with nothing but a mark is an error.
    /// </summary>
    [Theory]
    [InlineData(40, 40, false, false, MD5CheckResult.Same)]
    [InlineData(40, 39, false, false, MD5CheckResult.FileMD5Failed)]
    [InlineData(40, 39, false, true, MD5CheckResult.Same)]
    [InlineData(40, 40, true, true, MD5CheckResult.BackendMD5Failed)]
    [InlineData(1, 1, false, false, MD5CheckResult.Same)]
    [InlineData(0, 0, false, false, MD5CheckResult.UnexpectedError)]
    public void AnArchiveIsComparedWithItsMark(int length, int hashed, bool isUpperCase, bool isQuick, MD5CheckResult result)
    {
#pragma warning disable CA5351 // It is the mark that archives carry.
        var md5 = Convert.ToHexStringLower(MD5.HashData(content.AsSpan(0, hashed)));
#pragma warning restore CA5351
        var file = Path.Combine(folder, "archive");
        File.WriteAllBytes(file, [.. content[..length], .. Encoding.UTF8.GetBytes(isUpperCase ? md5.ToUpperInvariant() : md5)]);
        Assert.Equal(result, DownloadResourceMD5Checker.CheckFileMD5(file, md5, checksBackend: true, isQuick).Result);
    }

    /// <summary>
    /// Noise hardly shrinks while zeros almost vanish. The cases unpack to 4.05, 2.1 and 5.1
    /// million bytes; only the last is refused, although the first grows by a far larger factor.
    /// </summary>
    [Theory]
    [InlineData(50_000, 4_000_000, true)]
    [InlineData(1_100_000, 1_000_000, true)]
    [InlineData(1_100_000, 4_000_000, false)]
    public void AnArchiveMayGrowButNotExplode(int random, int zeros, bool isSound)
    {
        var archive = Path.Combine(folder, "bomb.zip");
        using (var zip = ZipFile.Open(archive, ZipArchiveMode.Create))
        {
            using var entry = zip.CreateEntry("file").Open();
            var noise = new byte[random];
            new Random(2).NextBytes(noise);
            entry.Write([.. noise, .. new byte[zeros]]);
        }

        // The exception is null when unpacking succeeds, which the sound cases expect.
        var problem = Record.Exception(() => UnZipHelper.UnZipFile(archive, Path.Combine(folder, "unpacked"), static _ => true));
        Assert.Equal(isSound ? null : typeof(InvalidDataException), problem?.GetType());
    }

    private WebServer Serve()
    {
        var files = Directory.CreateDirectory(Path.Combine(folder, "web")).FullName;
        File.WriteAllBytes(Path.Combine(files, "file"), content);
        return new WebServer(files);
    }

    /// <summary>
    /// Writes to the same Target each time, so a repeated call meets whatever the previous one left
    /// there.
    /// </summary>
    private XUNDWebRequestData Fetch(XUNDWebReqeust client, WebServer server, long length) => client.Request(new Uri(server.Address, "file"), Target, length, static _ => { });
}
