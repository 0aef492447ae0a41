/*
 * Opens and closes a small saved game again and again, harms its files in between and reads how
 * far each document has come. Visit with an action opens the App, loads the database, runs the
 * action, advances all documents by one and closes the App. Visit without one answers the count
 * found before that advance, so the first gives 0 and the next 1. Most tests set up a history with
 * a few visits, change files in the folder, and judge by the count of the next visit whether the
 * newest save, the backup or a new game was used.
 */
using Drossmere.Rules.Data;
using Version = Drossmere.Rules.Data.Version;

namespace Drossmere.Game.Tests.Data;

/// <summary>A game that is closed, damaged and opened again; each visit adds one to what every document holds.</summary>
public sealed class SaveTests : IDisposable
{
    /// <summary>
    /// Player.json has to stay first: ASaveCutShortCountsWholeOrNotAtAll skips the first entry and
    /// treats it as the file already in place.
    /// </summary>
    private static readonly string[] Files = ["Player.json", "Inventory.json", "State.json", "Version.json", "Metadata.json"];

    private readonly string folder = Directory.CreateTempSubdirectory("drossmere").FullName;

    public SaveTests() => SavedGame.WriteTemplate(folder);

    public static TheoryData<string, string> SingleFaults()
    {
        var cases = new TheoryData<string, string> { { "Player.json", "cut" }, { "Player.json", "empty" }, { "_Player.json", "gone" } };
        foreach (var file in Files)
        {
            cases.Add(file, "gone");
            cases.Add(file, "flipped");
        }

        return cases;
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void AGameGoesOnWhereItWasLeft()
    {
        Assert.Equal(0, Visit());
        Assert.All(Files, file => Assert.True(File.Exists(PathOf(file))));
        Assert.Equal([1, 2], [Visit(), Visit()]);
        // Values with the highest bit and with several flags at once, to show that they come back
        // unchanged from the file.
        Visit(static database => (database.State.TutorialFlag, database.Player.SignState.SignStateFlag) = (ulong.MaxValue, SignStateFlag.Day1 | SignStateFlag.Day7));
        Visit(database =>
        {
            Assert.Equal((ulong.MaxValue, SignStateFlag.Day1 | SignStateFlag.Day7), (database.State.TutorialFlag, database.Player.SignState.SignStateFlag));
            Assert.Equal(-1, database.Player.DirtyFlags);
            // This is the fifth visit, so four have advanced the player before it, while
            // Version.json still counts one.
            Assert.InRange(database.Metadata.playerDocVersion, 4, 5);
            Assert.Equal(1, database.Metadata.versionDocVersion);
        });
    }

    [Theory]
    [MemberData(nameof(SingleFaults))]
    public void ADamagedFileCostsNoMoreThanTheLastVisit(string file, string fault)
    {
        Visit();
        Visit();
        Visit();
        var path = PathOf(file);
        var whole = File.ReadAllBytes(path);
        File.Delete(path);
        if (fault != "gone")
        {
            // Cut loses the last seven bytes, flipped changes one bit of the sixth byte, and the
            // remaining case leaves a file without content.
            File.WriteAllBytes(path, fault switch
            {
                "flipped" => [.. whole[..5], (byte)(whole[5] ^ 1), .. whole[6..]],
                "cut" => whole[..^7],
                _ => [],
            });
        }

        // Three visits have left a count of 3, and the backup may be one behind. Losing more than
        // that one step fails here, and the next visit must go on from there.
        Visit(database => Assert.All(SavedGame.Counts(database), count => Assert.InRange(count, 2, 3)));
        Visit(database => Assert.All(SavedGame.Counts(database), count => Assert.InRange(count, 3, 4)));
        // A damaged file is set aside under an .old name; one that is gone leaves nothing to set
        // aside.
        Assert.Equal(fault != "gone", Directory.GetFiles(folder, file + ".old*").Length == 1);
    }

    [Fact]
    public void AGameThatCannotBeReadIsKeptBesideTheNewOne()
    {
        Visit();
        Visit();
        var player = File.ReadAllBytes(PathOf("Player.json"));
        File.WriteAllText(PathOf("State.json"), "?");
        File.WriteAllText(PathOf("_State.json"), "?");

        // With neither State.json nor its backup readable, the whole game starts at 0, although
        // Player.json was sound. That file must then be found unchanged under .old1.
        Assert.Equal(0, Visit());
        Assert.Equal(player, File.ReadAllBytes(PathOf("Player.json.old1")));
        Assert.Equal("?", File.ReadAllText(PathOf("State.json.old1")));
        Assert.Equal(1, Visit());
    }

    [Fact]
    public void ADocumentUnderTheNameOfAnotherIsKeptAsideAndTheBackupCounts()
    {
        Visit();
        Visit();
        File.Copy(PathOf("State.json"), PathOf("Player.json"), overwrite: true);
        // The file can be read but holds the wrong kind of document, so the player comes from the
        // backup, at most one visit behind.
        Visit(database => Assert.InRange(database.Player.Gold, 1, 2));
        Assert.Equal(File.ReadAllBytes(PathOf("Player.json.old1")).Length, new FileInfo(PathOf("_State.json")).Length);
        Visit(database => Assert.InRange(database.Player.Gold, 2, 3));
    }

    [Theory]
    [InlineData("Player.json")]
    [InlineData("Inventory.json")]
    [InlineData("State.json")]
    public void AnOldCopyOfAFileIsKeptAsideAndTheBackupCounts(string file)
    {
        Visit();
        // The count in this copy is 1. After three more visits the file is sound but outdated, and
        // taking it would throw the game back from 4 to 1.
        var old = File.ReadAllBytes(PathOf(file));
        Visit();
        Visit();
        Visit();
        File.WriteAllBytes(PathOf(file), old);
        Visit(static database => Assert.All(SavedGame.Counts(database), static count => Assert.InRange(count, 3, 4)));
        Assert.Equal(old, File.ReadAllBytes(PathOf(file + ".old1")));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AFolderThatWasDeletedBelongsToWhoeverMakesItAnew(bool isOtherFirst)
    {
        using var refused = new ManualResetEventSlim();
        void Watch(LogEntry entry)
        {
            // A save that is refused shows itself as a logged IOException, which is what the test
            // waits for.
            if (entry.Exception is IOException)
            {
                refused.Set();
            }
        }

        Visit();
        using var otherWindow = SavedGame.Open(folder);
        // Fetched before Visit opens an App of its own; afterwards App.Current leads to the claim
        // of the game.
        var other = otherWindow.Get<FolderClaim>();
        Log.Written += Watch;
        Visit(database =>
        {
            Assert.True(App.Current.Get<FolderClaim>().Take());
            Assert.False(other.Take());
            Directory.Delete(folder, recursive: true);
            // Take is called only if the other window is to be first, and must then succeed; in
            // the other case both sides are simply false.
            Assert.Equal(isOtherFirst, isOtherFirst && other.Take());
            SavedGame.Advance(database);
            // The save runs in the background, so the test waits for its outcome: refused if the
            // folder belongs to the other window, otherwise written down to Metadata.json.
            Assert.True(SpinWait.SpinUntil(() => isOtherFirst ? refused.IsSet : File.Exists(PathOf("Metadata.json")), TimeSpan.FromMinutes(1)));
            // The holder may take its claim again and hears true; the one who came second hears
            // false.
            Assert.Equal(isOtherFirst, other.Take());
        });
        Log.Written -= Watch;
        Assert.Equal(!isOtherFirst, File.Exists(PathOf("Player.json")));
    }

    [Fact]
    public void AFolderThatIsDeletedWhileTheGameRunsComesBackWhole()
    {
        Visit();
        Visit(database =>
        {
            Directory.Delete(folder, recursive: true);
            lock (database.Lock)
            {
                database.Player.Gold = 70;
                // Only the player is reported as changed, yet all five files have to come back,
                // since none is left in the folder.
                database.Update(database.Player);
            }

            Assert.True(SpinWait.SpinUntil(() => Array.TrueForAll(Files, file => File.Exists(PathOf(file))), TimeSpan.FromMinutes(1)));
        });
        // The template went with the folder and is needed before the game can be opened again.
        SavedGame.WriteTemplate(folder);
        // 70 plus the one that the second visit added on closing; the state has simply counted two
        // visits.
        Visit(static database => Assert.Equal((71, 2), (database.Player.Gold, database.State.TutorialState)));
    }

    [Theory]
    [InlineData(true, 2)]
    [InlineData(false, 1)]
    public void ASaveCutShortCountsWholeOrNotAtAll(bool allWritten, int expected)
    {
        Visit();
        var before = Files.ToDictionary(file => file, file => File.ReadAllBytes(PathOf(file)));
        Visit();
        // Rebuilds a save stopped halfway through its renaming: Player.json is already the new
        // one, while the others still lie as .new beside their old versions. All of the new save
        // exists, so it must be completed and count 2.
        foreach (var (file, old) in before.Skip(1))
        {
            File.Move(PathOf(file), PathOf(file + ".new"));
            File.WriteAllBytes(PathOf(file), old);
        }

        // Here the writing itself was cut off: Player.json is old again and the new metadata is
        // empty, so the prepared files must be dropped and the count stays 1.
        if (!allWritten)
        {
            File.WriteAllBytes(PathOf("Player.json"), before["Player.json"]);
            File.WriteAllText(PathOf("Metadata.json.new"), "");
        }

        Assert.Equal(expected, Visit());
        Assert.Empty(Directory.GetFiles(folder, "*.new"));
    }

    [Fact]
    public void AFullDiskLosesNothingOnceThereIsRoom()
    {
        if (!OperatingSystem.IsLinux())
        {
            return; // Only there is a disk that is always full.
        }

        Visit();
        using var refused = new ManualResetEventSlim();
        void Watch(LogEntry entry)
        {
            if (entry.Exception is IOException)
            {
                refused.Set();
            }
        }

        Log.Written += Watch;
        Visit(database =>
        {
            // Writing to this name now fails as on a full disk, while the other files can still be
            // written.
            File.CreateSymbolicLink(PathOf("State.json.new"), "/dev/full");
            SavedGame.Advance(database);
            Assert.True(refused.Wait(TimeSpan.FromMinutes(1)));
            // With the link gone there is room again, and what was refused must be saved later.
            // The count of 3 comes from the first visit, the Advance above and the one at the end
            // of this visit.
            File.Delete(PathOf("State.json.new"));
        });
        Log.Written -= Watch;
        Assert.Equal(3, Visit());
    }

    [Fact]
    public void AKilledGameHasLostAMomentAndItsDocumentsAgree()
    {
        var last = Visit();
        for (var kill = 0; kill < 6; kill++)
        {
            SavedGame.PlayAndKill(folder);
            var progress = Visit();
            // The visit before has already brought the count to last + 1, so anything above that
            // was saved by the killed game. Visit also fails if the documents disagree.
            Assert.True(progress > last + 1, $"{last} before, {progress} after");
            last = progress;
        }
    }

    [Theory]
    [InlineData("1.0.0", 1)]
    [InlineData("1.0.1", 1)]
    [InlineData("0.9", 0)]
    public void OlderGamesAreReadIfTheirFormIsKnown(string version, int expected)
    {
        Visit();
        SaveHelper.Save(new Version { saveVersion = version }, PathOf("Version.json"), new EncryptionService(new()));
        // A known version goes on with the count of 1; for an unknown one the game starts at 0.
        // Either way the file names the current version afterwards.
        Assert.Equal(expected, Visit());
        Assert.Equal(Version.CurrentVersion, SaveHelper.Load<Version>(PathOf("Version.json"), new EncryptionService(new()))!.saveVersion);
    }

    [Fact]
    public void FilesHaveTheFormThatOtherProgramsKnow()
    {
        var path = PathOf("file");
        var keys = new EncryptionSettings { Password = "word", PasswordSalt = "grain", IvPassword = "other word", IvSalt = "sand" };
        SaveHelper.Save(new Version(), path, new EncryptionService(keys));
        // The exact bytes are fixed for these passwords and salts, so any change to the JSON, the
        // derivation of the keys or the encryption shows here, before existing saves become
        // unreadable.
        Assert.Equal("40B9FDDAA485EFCB357CEDAA29AD964CD9F2D1E69F2248B537823976D2BA4E425DF541BB956D9B0C8DC844504F3E272FA978E021", Convert.ToHexString(File.ReadAllBytes(path)));

        var player = new Player { FirstLogin = new DateTime(2030, 5, 1, 12, 0, 0, 250, DateTimeKind.Utc), Gold = 300 };
        SaveHelper.Save(player, path, new EncryptionService(keys with { UseEncryption = false }));
        // Without encryption the file is plain JSON. Only its beginning is compared: the order of
        // the fields, the unset dates and the 250 milliseconds written as .25.
        Assert.StartsWith(
            """{"FirstLogin":"2030-05-01T12:00:00.25Z","LastLogin":"0001-01-01T00:00:00","LoginCount":0,"UserID":"","Username":"","UserIcon":"","Gold":300,"Diamond":0,"GoldSavePoint":"0001-01-01T00:00:00","CurrencyState":{"BattleGold":0,""",
            File.ReadAllText(path),
            StringComparison.Ordinal);
    }

    /// <summary>Opens the game, advances it by one and closes it; answers how far it was, the same in all its documents.</summary>
    private long Visit()
    {
        long[] counts = [];
        Visit(database => counts = SavedGame.Counts(database));
        // Fails if the documents differ in their counts, so each call also checks that they come
        // from the same save.
        return Assert.Single(counts.Distinct());
    }

    private void Visit(Action<DatabaseService> play)
    {
        using var app = SavedGame.Open(folder);
        var database = DatabaseService.Instance;
        // Load comes before play, which needs the documents, and Advance after it, so play sees
        // the state the last visit left.
        database.Load();
        play(database);
        SavedGame.Advance(database);
    }

    private string PathOf(string file) => Path.Combine(folder, file);
}
