/*
 * Sends records through the statistics manager to a local server and checks which arrive, in what
 * order and how often. The tests move game time forward by playing frames, and start a second app
 * on the same folder to see what was kept on disk.
 */
using System.Text;
using Drossmere.Rules.Platform;
using Drossmere.Tools.Server;
using Newtonsoft.Json.Linq;

namespace Drossmere.Game.Tests.Platform;

public sealed class StatisticTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("drossmere").FullName;
    private readonly WebServer server;
    private App app;

    public StatisticTests()
    {
        server = new WebServer(folder);
        File.WriteAllText(Path.Combine(folder, "settings.json"), $$$"""{"Statistics": {"Address": "{{{server.Address}}}statistics/", "Key": "abcdefghijklmnopqrstuvwxyz"}}""");
        app = Start();
    }

    private static VorrelStatisticManager Manager => VorrelStatisticManager.Instance!;

    /// <summary>
    /// A post to /statistics/AdEvent/ with an UpTime of 1 becomes AdEvent/1.
    /// </summary>
    private string[] Arrived => [.. server.Posted.Select(static post => $"{post.Path["/statistics/".Length..]}{JObject.Parse(Encoding.UTF8.GetString(post.Body))["UpTime"]}")];

    public void Dispose()
    {
        // The app goes first, as it uses both the server and the folder.
        app.Dispose();
        server.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>
    /// None of these is an acceptance: that takes status 200 with exactly 0 as its text, so even a
    /// space behind it counts as a refusal.
    /// </summary>
    [Theory]
    [InlineData(200, "1")]
    [InlineData(200, "0 ")]
    [InlineData(204, "")]
    [InlineData(500, "0")]
    public void ARecordIsSentUntilItIsAccepted(int status, string text)
    {
        server.Receipt = (status, text);
        Manager.SendAdEvent(new AdEventParam { UpTime = 1 });
        Manager.SendUserEvent(new UserEventParam { UpTime = 2 });
        Manager.SendAdEvent(new AdEventParam { UpTime = 3 });
        app.Frame(0.1);
        Assert.Empty(server.Posted);
        // Grouped by kind, so the third record sent arrives before the second.
        string[] all = ["AdEvent/1", "AdEvent/3", "UserEvent/2"];
        PassTime(all);

        app.Dispose();
        app = Start();
        server.Receipt = (200, "0");
        Manager.SendUserEvent(new UserEventParam { UpTime = 4 });
        // The three refused records come once more from the file, followed by the new one.
        all = [.. all, .. all, "UserEvent/4"];
        PassTime(all);
        // Expects nothing further: what has been accepted is not sent again.
        PassTime(all);
    }

    [Fact]
    public void ADamagedFileIsReportedOnceAndAMissingOneIsNot()
    {
        var log = Log.Record();
        Manager.SendUserEvent(new UserEventParam());
        Assert.Empty(log);
        app.Dispose();
        // Done between two apps, so the next one finds the damaged file when it loads.
        File.AppendAllText(Path.Combine(folder, "Event.bin"), "?");
        app = Start();
        Manager.SendUserEvent(new UserEventParam());
        Manager.SendUserEvent(new UserEventParam());
        Assert.Contains("corrupted", Assert.Single(log).Text, StringComparison.Ordinal);
    }

    [Fact]
    public void OfWhatIsNeverAcceptedTheLastThousandAreKept()
    {
        var store = StatisticStore.Load(Path.Combine(folder, "Event.bin"), "key");
        for (var i = 0; i < 1003; i++)
        {
            store.Add(i % 2 == 0 ? EventType.UserEvent : EventType.AdEvent, "record");
        }

        // Loaded afresh, so that the file is checked and not the memory.
        store = StatisticStore.Load(Path.Combine(folder, "Event.bin"), "key");
        // Of the numbers 1 to 1003 the oldest three are gone, which leaves 4 to 1003. Both kinds
        // share one count and one limit.
        Assert.Equal(Enumerable.Range(4, 1000), store.Waiting.Select(static record => (int)record.Id).Order());
    }

    private App Start()
    {
        var started = new App(new AppFolders(folder, folder), new Clock(new DateTime(2030, 5, 1)));
        new SceneObject("Statistics").Add<VorrelStatisticManager>();
        return started;
    }

    /// <summary>Lets it be time to send, and gives the server some to answer.</summary>
    private void PassTime(string[] expected)
    {
        // Makes 150 seconds of game time, whereas the loops below wait in real time for the
        // server.
        for (var i = 0; i < 500; i++)
        {
            app.Frame(0.3);
        }

        SpinWait.SpinUntil(
            () =>
            {
                app.Frame(0.001);
                return Arrived.Length >= expected.Length;
            },
            TimeSpan.FromSeconds(10));
        // Leaves a moment for surplus posts to arrive, which the comparison would then reveal.
        for (var i = 0; i < 20; i++)
        {
            Thread.Sleep(5);
            app.Frame(0.001);
        }

        Assert.Equal(expected, Arrived);
    }
}
