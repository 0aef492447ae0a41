/*
 * Runs the downloader against a real local web server, from the list of files to the unpacked
 * content. The constructor publishes version 7 and starts an app whose package holds that list;
 * tests then request files and turn the app's frames until the handle is done. The server outlives
 * a restart of the app, so its request count shows what was fetched again. Publish builds the
 * archives and lists, while Wait and Until drive the frames.
 */
using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;
using Drossmere.Core.HotUpdate;
using Drossmere.Tools.Server;
using Newtonsoft.Json;

namespace Drossmere.Game.Tests.HotUpdate;

/// <summary>Single files of the game, each in an archive of its own on a server.</summary>
public sealed class DownloadResourceTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("drossmere").FullName;
    private readonly WebServer server;
    private App app;

    public DownloadResourceTests()
    {
        // The folder must exist before the server opens on it, and the list must be in the package
        // before Start sets up the downloader.
        Directory.CreateDirectory(Path.Combine(folder, "web"));
        server = new WebServer(Path.Combine(folder, "web"));
        Publish("7", "package/Download/file_list", ("a/one", "one"), ("b/two", "two"), ("b/three", "three"));
        app = Start();
    }

    private static DownloadResource Files => DownloadResource.Instance;

    /// <summary>
    /// The contents of the unpacked files, sorted, so neither their paths nor the order of arrival
    /// matters.
    /// </summary>
    private string[] Installed => [.. new DirectoryInfo(Path.Combine(folder, "data/assets")).GetFiles("*", SearchOption.AllDirectories).Select(static file => File.ReadAllText(file.FullName)).Order()];

    /// <summary>
    /// Cuts the leading slash and the query. A request without a question mark would throw here, so
    /// each one is expected to carry a query.
    /// </summary>
    private string[] Asked => [.. server.Requests.Select(static request => request[1..request.IndexOf('?', StringComparison.Ordinal)])];

    public void Dispose()
    {
        app.Dispose();
        server.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>
    /// The second app works on the same data folder and must find the three files there, so the
    /// count stays at 3. A name that is not in the list fails at once, without a frame.
    /// </summary>
    [Fact]
    public void WhatIsMissingIsFetchedOnce()
    {
        Wait(Files.StartBackgroundDownload());
        Assert.Equal(["one", "three", "two"], Installed);
        app.Dispose();
        app = Start();
        Wait(Files.StartBackgroundDownload());
        Wait(Files.DownloadFile("b/two"));
        Assert.Equal(3, server.Requests.Count);
        Assert.Equal(DownloadStatus.Failed, Files.DownloadFile("nowhere").Status);
    }

    [Fact]
    public void TheMostUrgentComesFirst()
    {
        // While paused, nothing starts before the queue is complete. With MaxParallel at 1, the
        // server then sees the files in the order of the queue: the lowest number first, and
        // b/three once although it was asked for twice.
        Files.PauseAllDownload();
        var last = Files.DownloadFile("a/one", priority: 9);
        Files.DownloadFile("b/two", priority: 5);
        Files.DownloadFile("b/three", priority: 7);
        Files.DownloadFile("b/three", priority: 7);
        Files.ResumeAllDownload();
        Wait(last);
        Assert.Equal(["7/b/two.zip", "7/b/three.zip", "7/a/one.zip"], Asked);
    }

    /// <summary>
    /// If every second request is refused, three files take 5: the second and fourth fail and are
    /// repeated. If each one is refused, three files with three tries make 9.
    /// </summary>
    [Theory]
    [InlineData(2, DownloadStatus.Success, 5)]
    [InlineData(1, DownloadStatus.Failed, 9)]
    public void AFileIsGivenUpAfterThreeFailures(int refusesEvery, DownloadStatus status, int requests)
    {
        server.Mischief.RefusesEvery = refusesEvery;
        Wait(Files.StartBackgroundDownload(), status);
        Assert.Equal(requests, server.Requests.Count);
    }

    [Fact]
    public void TheNextVersionIsFetchedBeforeItComes()
    {
        Publish("8", "web/8/file_list.json", ("a/one", "one"), ("b/two", "two, but better"));
        // Null means not answered yet, which keeps Until waiting for either answer.
        bool? isSomethingNew = null;
        Files.CheckPreAddRes("8", answer => isSomethingNew = answer);
        Until(() => isSomethingNew != null);
        // Only b/two differs from version 7, so one file is to be fetched ahead.
        Assert.Equal((true, 1), (isSomethingNew, Files.TotalPreFileCount));
        Wait(Files.StartPreDownload());

        app.Dispose();
        // Putting the new list into the package stands for the game's own update; the next app
        // starts as version 8.
        File.Copy(Path.Combine(folder, "web/8/file_list.json"), Path.Combine(folder, "package/Download/file_list"), overwrite: true);
        app = Start();
        Assert.True(Files.CheckPreRes());
        var before = server.Requests.Count;
        Wait(Files.StartUnZipPreRes());
        // Version 7 was never downloaded in this test, so a/one is absent and only the file
        // fetched ahead is installed. Unpacking it must not ask the server again.
        Assert.Equal(["two, but better"], Installed);
        Assert.Equal(before, server.Requests.Count);
    }

    private App Start()
    {
        var started = new App(new AppFolders(Path.Combine(folder, "data"), Path.Combine(folder, "package")));
        Files.InitDownload(new DownloadResConfig(started.Folders.Data) { CDNList = [server.Address.AbsoluteUri], MaxParallel = 1 });
        return started;
    }

    private void Publish(string version, string list, params (string Path, string Content)[] files)
    {
        // Select is lazy: the archives are built and written only when the list is serialized at
        // the end. Going through infos a second time would write them again.
        var infos = files.Select(file =>
        {
            using var content = new MemoryStream();
            // The archive's directory is written when the ZipArchive is disposed, so the block
            // must end before the bytes are read; leaveOpen keeps the stream usable.
            using (var zip = new ZipArchive(content, ZipArchiveMode.Create, leaveOpen: true))
            {
                // An archive of the same file is the same archive, whenever it is made.
                var entry = zip.CreateEntry(file.Path);
                entry.LastWriteTime = new DateTimeOffset(2030, 5, 1, 0, 0, 0, TimeSpan.Zero);
                using var writer = new StreamWriter(entry.Open());
                writer.Write(file.Content);
            }

            // The mark is taken over the bare archive and then appended as 32 characters, hence
            // the 32 added to fileSize. resMD5 belongs to the unpacked content.
            var md5 = Md5(content.ToArray());
            var archive = Path.Combine(folder, "web", version, file.Path + ".zip");
            Directory.CreateDirectory(Path.GetDirectoryName(archive)!);
            File.WriteAllBytes(archive, [.. content.ToArray(), .. Encoding.UTF8.GetBytes(md5)]);
            return new DownloadFileInfo { fileName = file.Path, fileSize = content.Length + 32, resPath = file.Path, resMD5 = Md5(Encoding.UTF8.GetBytes(file.Content)), zipPath = file.Path + ".zip", zipMD5 = md5 };
        });
        var path = Path.Combine(folder, list);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, JsonConvert.SerializeObject(new { version, zipEnabled = true, fileList = infos }));
    }

#pragma warning disable CA5351 // It is the mark that the lists carry.
    private static string Md5(byte[] bytes) => Convert.ToHexStringLower(MD5.HashData(bytes));
#pragma warning restore CA5351

    /// <summary>
    /// A handle counts as done only when it has a status and no file is left waiting.
    /// </summary>
    private void Wait(DownloadResourceHandle handle, DownloadStatus expected = DownloadStatus.Success)
    {
        Until(() => handle.Status != DownloadStatus.None && handle.WaitDownloadFile.Count == 0);
        Assert.Equal(expected, handle.Status);
    }

    /// <summary>
    /// Frames turn only here, so the downloader's progress depends on this loop. It reads the app
    /// field each time and so follows a restart; after 20 seconds the test fails instead of
    /// hanging.
    /// </summary>
    private void Until(Func<bool> condition) => Assert.True(SpinWait.SpinUntil(
        () =>
        {
            app.Frame(0.001);
            return condition();
        },
        TimeSpan.FromSeconds(20)));
}
