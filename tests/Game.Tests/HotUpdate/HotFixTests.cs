/*
 * Plays whole games against a local web server that offers patches, and checks which words are
 * installed after each kind of trouble. The constructor starts the server, writes a package with
 * the old words and points its settings at the server; Publish then makes an archive that leads
 * from that package to the new words. Start is one launch on the shared data folder, so several
 * calls in a test are successive starts of the same installation. Trouble is set through
 * server.Mischief and lasts until a test takes it back; server.Requests and WordsInForce show what
 * came of it.
 */
using System.Globalization;
using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;
using Drossmere.Content;
using Drossmere.Core.HotUpdate;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Tests.Play;
using Drossmere.Tools.Server;
using Newtonsoft.Json;

namespace Drossmere.Game.Tests.HotUpdate;

/// <summary>New data reach the player, and whatever a server, a line or a disk does, he plays with whole ones.</summary>
public sealed class HotFixTests : IDisposable
{
    /// <summary>
    /// None of the three texts contains another, so WordsInForce can tell them apart by a plain
    /// search.
    /// </summary>
    private const string OldWords = "A Roof with Holes";
    private const string NewWords = "A Roof without Holes";
    private const string NewestWords = "A Roof with a View";

    private readonly string folder = Directory.CreateTempSubdirectory("drossmere").FullName;
    private readonly WebServer server;
    /// <summary>
    /// The date that Start gives to the next game; moving it between two starts lets a day pass for
    /// the player.
    /// </summary>
    private DateTime day = new(2030, 5, 1, 12, 0, 0);

    public HotFixTests()
    {
        Directory.CreateDirectory(Web);
        server = new WebServer(Web);
        DataPackage.Write(Package);
        // Replaces the settings of the package, which must therefore be written first, and needs
        // the running server, whose address goes into both entries.
        File.WriteAllText(Path.Combine(Package, "settings.json"), JsonConvert.SerializeObject(new
        {
            HotFix = new { patch_list_cdn_path = new[] { Updates } },
            ContentServer = new { Address = server.Address },
        }));
    }

    private string Data => Path.Combine(folder, "data");

    private string Package => Path.Combine(folder, "package");

    private string Web => Path.Combine(folder, "web");

    private Uri Updates => new(server.Address, "updates/");

    /// <summary>
    /// Fails unless exactly one archive is published, so it can be used after a single Publish. The
    /// list lies one folder deeper, in updates/1.0.0, and is not searched.
    /// </summary>
    private string Archive => Assert.Single(Directory.GetFiles(Path.Combine(Web, "updates"), "*.zip"));

    /// <summary>The requests for archives.</summary>
    private List<string> Fetches => [.. server.Requests.Where(static request => request.Contains(".zip", StringComparison.Ordinal))];

    public void Dispose()
    {
        server.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void NewWordsStandOnTheMainScreenAndTheNextStartFetchesNothing()
    {
        Publish();
        Start(game =>
        {
            game.UntilServed(() => game.Sees("Download ("));
            game.UntilServed(() => game.Sees(NewWords));
        });
        Start(game =>
        {
            game.UntilServed(() => game.Sees(NewWords));
            Assert.Equal(PatchMaker.VersionOf(Path.Combine(folder, "changed")), VersionData.Instance.HotFixVersion);
        });
        // Counts the requests of both starts together: the first fetched the archive, so the
        // second asked for none.
        Assert.Single(Fetches);
    }

    [Fact]
    public void ASecondUpdateReachesAlsoThoseWhoMissedTheFirst()
    {
        Publish();
        var newest = Path.Combine(folder, "newest");
        PatchMaker.Change(Path.Combine(folder, "changed"), newest, NewWords, NewestWords);
        // Makes an archive to the newest data from either older state. The player here has not
        // started before, so he stands at the package and needs the one that leads from there.
        foreach (var package in new[] { Package, Path.Combine(folder, "changed") })
        {
            PatchMaker.Publish(package, newest, Path.Combine(Web, "updates"), Updates, "1.0.0");
        }

        Start(game => game.UntilServed(() => IsOver(game)));
        Assert.Equal(NewestWords, WordsInForce());
    }

    [Fact]
    public void WhoFollowsTheTestChannelGetsItsDataFirst()
    {
        Publish("1.0.0_test");
        Start(game =>
        {
            game.UntilServed(() => IsOver(game));
            Assert.Equal(OldWords, WordsInForce());
            // Set when the check for patches is already over, so this start keeps the old words
            // and the next one follows the other channel.
            VersionData.IsDebugModel = true;
        });
        Start(game => game.UntilServed(() => IsOver(game)));
        Assert.Equal(NewWords, WordsInForce());
    }

    [Theory]
    [InlineData(nameof(Mischief.CutsAfter), 3000)]
    [InlineData(nameof(Mischief.RefusesEvery), 2)]
    public void ABadLineBringsTheDataToo(string mischief, int value)
    {
        Publish();
        // The trouble stays for the whole start, so the data must come in spite of it and not
        // after it.
        Misbehave(mischief, value);
        Start(game => game.UntilServed(() => IsOver(game)));
        Assert.Equal(NewWords, WordsInForce());
    }

    [Fact]
    public void WhatDoesNotComeIsNotWaitedFor()
    {
        Publish();
        Start(game =>
        {
            // Slows the line first, so that the silence falls into a running download; at full
            // speed the archive could be complete before the server goes silent.
            server.Mischief.Speed = 1;
            game.UntilServed(() => game.Sees("Download (1"));
            server.Mischief.IsSilent = true;
            game.Until(() => game.Sees("Trying again"), seconds: 10).Until(() => IsOver(game), seconds: 15);
        });
        Assert.Equal(OldWords, WordsInForce());

        (server.Mischief.IsSilent, server.Mischief.Speed) = (false, 0);
        // The day is the same: an archive that merely failed to arrive is asked for at the very
        // next start, unlike one that came damaged.
        Start(game => game.UntilServed(() => IsOver(game)));
        Assert.Equal(NewWords, WordsInForce());
    }

    [Fact]
    public void WhatComesDamagedIsAskedForAgainTheNextDay()
    {
        Publish();
        server.Mischief.DamagesByte = 900;
        Start(game =>
        {
            // More than one request shows that the damaged archive was fetched again within the
            // same start.
            game.UntilServed(() => Fetches.Count > 1);
            game.Until(() => game.Sees("Trying again"), seconds: 10).Run(10);
            game.UntilServed(() => IsOver(game));
        });
        server.Mischief.DamagesByte = 0;
        // The server is sound from here on, so an unchanged count shows that the game itself holds
        // back until the date changes.
        var before = Fetches.Count;
        Start(game => game.UntilServed(() => IsOver(game)));
        Assert.Equal((OldWords, before), (WordsInForce(), Fetches.Count));

        day = day.AddDays(1);
        Start(game => game.UntilServed(() => IsOver(game)));
        Assert.Equal(NewWords, WordsInForce());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhatTheServerDoesNotHaveHoldsUpNobody(bool isGone)
    {
        Publish();
        if (isGone)
        {
            File.Delete(Archive);
        }
        else
        {
            // The list still names the size from publishing, so the file no longer agrees with it.
            File.AppendAllText(Archive, "another length");
        }

        Start(game =>
        {
            game.UntilServed(() => IsOver(game));
            Assert.InRange(game.App.Clock.RealTime, 0, 5);
        });
        Start(game => game.UntilServed(() => IsOver(game)));
        Assert.Equal(OldWords, WordsInForce());
        // One request for two starts on the same day: the second does not ask again for what the
        // first could not get.
        Assert.Single(Fetches);
    }

    [Fact]
    public void WhatTheDiskDoesNotTakeLeavesItsRoomToThePlayer()
    {
        Publish();
        // A name of 300 characters is longer than the 255 that common file systems take, so
        // unpacking fails. Repack renews the marks, so the archive passes its check and gets that
        // far.
        Repack(static zip => zip.CreateEntry($"Data/{new string('a', 300)}"));
        Start(game => game.UntilServed(() => IsOver(game)));
        Assert.Equal(OldWords, WordsInForce());
        Assert.False(Directory.Exists(Path.Combine(Data, "Patch_temp")));
    }

    [Fact]
    public void ALineThatDripsHoldsUpTheStartForAMinuteAndTheNextOneGoesOn()
    {
        Publish();
        (server.Mischief.Speed, server.Mischief.Drips) = (1, 5);
        Start(game =>
        {
            game.UntilServed(() => game.Sees("Download ("));
            // Waits for a byte really to arrive before four seconds of game time pass. The line is
            // thus never quite silent, and what ends the patching is the limit on the whole
            // download.
            while (game.App.Scenes.Single<HotFixTask>() is { IsPatching: true })
            {
                // One byte every four seconds.
                var bytes = Fetched();
                SpinWait.SpinUntil(() => Fetched() > bytes, TimeSpan.FromSeconds(20));
                game.Run(4);
            }

            // The loop moves in steps of four seconds, so a limit of a minute may be overrun by a
            // few.
            Assert.InRange(game.App.Clock.RealTime, 59, 70);
        });
        Assert.Equal(OldWords, WordsInForce());

        (server.Mischief.Speed, server.Mischief.Drips) = (0, 0);
        Start(game => game.UntilServed(() => IsOver(game)));
        Assert.Equal(NewWords, WordsInForce());
        // A range that starts above zero shows that the download went on from the bytes kept by
        // the start before.
        Assert.Matches("bytes=[1-9]", Fetches[^1]);

        long Fetched() => Directory.GetFiles(Data, "*.zip", SearchOption.AllDirectories).Sum(static file => new FileInfo(file).Length);
    }

    [Fact]
    public void ServersThatSayNothingHoldUpTheStartOnceAndNotLong()
    {
        server.Mischief.IsSilent = true;
        Start(game =>
        {
            game.UntilServed(() => game.App.Scenes.Single<StartupController>() is { Progress: > 0.5f });
            // The lower bound shows that the start does wait for an answer, the upper one that the
            // silence of the server behind both addresses does not add up to a long delay.
            Assert.InRange(game.App.Clock.RealTime, 3, 9.5);
        });
    }

    /// <summary>
    /// A log-in page in place of JSON, a readable list without any archive, and, for null, no list
    /// at all.
    /// </summary>
    [Theory]
    [InlineData("<html>Please log in</html>")]
    [InlineData("{\"all\":{\"target_version\":\"99999999\",\"zip_list\":[]}}")]
    [InlineData(null)]
    public void WithoutAListThatLeadsSomewhereTheGameStarts(string? list)
    {
        Publish();
        var file = Path.Combine(Web, "updates/1.0.0/patch_list.json");
        File.Delete(file);
        if (list != null)
        {
            File.WriteAllText(file, list);
        }

        Start(game => game.UntilServed(() => IsOver(game)));
        Assert.Equal(OldWords, WordsInForce());
        Assert.Empty(Fetches);
    }

    /// <summary>
    /// Names that climb out of the folder, start at the root, use backslashes, leave Data and end
    /// beside it, lie outside it from the start, or put a file where Data has a folder.
    /// </summary>
    [Theory]
    [InlineData("../evil")]
    [InlineData("/tmp/evil")]
    [InlineData("Data\\..\\..\\evil")]
    [InlineData("Data/../Player.json")]
    [InlineData("Player.json")]
    [InlineData("Data/Common")]
    public void AnArchiveThatReachesBeyondTheDataIsRefusedWhole(string path)
    {
        Publish();
        Repack(zip =>
        {
            using var entry = new StreamWriter(zip.CreateEntry(path).Open());
            entry.Write("evil");
        });
        Start(game => game.UntilServed(() => IsOver(game)));
        // The archive also holds the sound new words, so old ones show that nothing of it was
        // installed, not just that the bad entry was left out.
        Assert.Equal(OldWords, WordsInForce());
        Assert.False(File.Exists("/tmp/evil"));
        // Looks for files that consist of the word alone; the archive merely contains it and does
        // not match.
        Assert.DoesNotContain(Directory.GetFiles(folder, "*", SearchOption.AllDirectories), static file => File.ReadAllText(file) == "evil");
    }

    [Theory]
    [InlineData("LevelData", "{\"LevelDatas\":[{\"Type\":\"FromTheFuture\"}]}")]
    [InlineData("Level1", "{}")]
    [InlineData("other3_1_1", "{}")]
    public void DataThatThisProgramCannotPlayWithStopOneStart(string table, string content)
    {
        Publish();
        // The archive itself stays valid, marks included, so the fault shows only when the tables
        // are read.
        Repack(zip =>
        {
            using var entry = new StreamWriter(zip.CreateEntry($"Data/Common/{table}.bytes").Open());
            entry.Write(content);
        });
        Start(game =>
        {
            game.UntilServed(() => game.Sees("install it again"));
            game.Tap("OK");
            Assert.True(game.App.IsQuitting);
        });
        // The same archive is still on the server, yet this start runs with the old words.
        Start(game => game.UntilServed(() => game.Sees(OldWords)));
    }

    [Fact]
    public void AFileThatCannotBeMovedBringsTheOldOnesBack()
    {
        Publish();
        Start(game =>
        {
            server.Mischief.Speed = 2;
            game.UntilServed(() => game.Sees("Download ("));
            var obstacle = Path.Combine(Data, "Data/Client/Languages_ENU.bytes");
            File.Delete(obstacle);
            // A folder under the name of a file keeps the new file from being moved there. The
            // slow line leaves time to put it in place before the download ends.
            Directory.CreateDirectory(obstacle);
            server.Mischief.Speed = 0;
            // The folder itself does not count as a file, so a number above zero means that old
            // files are back in place.
            game.UntilServed(() => Directory.GetFiles(Path.Combine(Data, "Data"), "*", SearchOption.AllDirectories).Length > 0 && game.Sees("No room"));
            Directory.Delete(obstacle);
        });
        Start(game => game.UntilServed(() => IsOver(game)));
        Assert.Equal(NewWords, WordsInForce());
    }

    /// <summary>
    /// False as long as the task does not exist, so it can be asked from the first frame on.
    /// </summary>
    private static bool IsOver(WholeGame game) => game.App.Scenes.Single<HotFixTask>() is { IsDone: true };

    /// <summary>Players have the data of the package, the server newer ones.</summary>
    private void Publish(string program = "1.0.0")
    {
        var changed = Path.Combine(folder, "changed");
        PatchMaker.Change(Package, changed, OldWords, NewWords);
        PatchMaker.Publish(Package, changed, Path.Combine(Web, "updates"), Updates, program);
    }

    /// <summary>Changes the published archive, and its marks with it.</summary>
    private void Repack(Action<ZipArchive> change)
    {
        var file = Archive;
        using var content = new MemoryStream();
        // An archive ends with the MD5 of the zip before it, as 32 hexadecimal digits. They are
        // cut off here, and new ones are appended after the change.
        content.Write(File.ReadAllBytes(file).AsSpan()[..^32]);
        // The zip writes its directory when it is disposed, so the block must end before the
        // content is hashed; leaveOpen keeps the stream usable after that.
        using (var zip = new ZipArchive(content, ZipArchiveMode.Update, leaveOpen: true))
        {
            change(zip);
        }

#pragma warning disable CA5351 // It is the mark that the archive carries.
        var md5 = Convert.ToHexStringLower(MD5.HashData(content.ToArray()));
#pragma warning restore CA5351
        File.WriteAllBytes(file, [.. content.ToArray(), .. Encoding.UTF8.GetBytes(md5)]);
        var list = Path.Combine(Web, "updates/1.0.0/patch_list.json");
        // The name holds both versions: 1--2.zip leads from 1 to 2.
        var names = Path.GetFileNameWithoutExtension(file).Split("--");
        File.WriteAllText(list, JsonConvert.SerializeObject(new
        {
            all = new { target_version = names[1], zip_list = new[] { new { curr_version = names[0], md5, size = content.Length + 32 } } },
            cdn_list = new { path = new[] { Updates } },
        }));
    }

    private void Misbehave(string mischief, int value)
    {
        // Attributes take only constants, so a case names the property, and the number is
        // converted to whatever type that property has.
        var property = typeof(Mischief).GetProperty(mischief)!;
        property.SetValue(server.Mischief, Convert.ChangeType(value, property.PropertyType, CultureInfo.InvariantCulture));
    }

    private void Start(Action<WholeGame> play)
    {
        using var game = WholeGame.FirstFrame(Data, Package, day);
        play(game);
    }

    /// <summary>What the installed files say, which are either all old or all new.</summary>
    private string WordsInForce()
    {
        // Throws if no start has installed the data yet. Words that are none of the three give an
        // empty text, which fails the comparison in the test.
        var installed = File.ReadAllText(Path.Combine(Data, "Data/Client/Languages_ENU.bytes"));
        return Array.Find([OldWords, NewWords, NewestWords], words => installed.Contains(words, StringComparison.Ordinal)) ?? "";
    }
}
