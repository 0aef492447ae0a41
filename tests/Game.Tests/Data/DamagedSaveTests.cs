/*
 * Plays real games in a temporary folder, harms their files and checks what the game makes of them
 * when it is opened again. Play runs one session with its own App and LocalServer; PlayAndCopy and
 * CopyAfter keep the files of chosen moments in memory as Save records, and PutBack restores them.
 * The first test lets Damage harm such a save and Check judge the outcome, while the other two use
 * MoveAndLose to leave a single backup from an earlier round. Folder, dice and day are shared by
 * all sessions of a test, and the services are reached through the App that is open.
 */
using System.Globalization;
using Drossmere.Content;
using Drossmere.Core;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Server;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Data;

/// <summary>Real games whose files come to harm in the ways that disks, other programs and curious players know.</summary>
public sealed class DamagedSaveTests : IDisposable
{
    /// <summary>
    /// Metadata.json has to stay last, because CopyAfter watches Names[^1] to see when a save is
    /// finished.
    /// </summary>
    private static readonly string[] Names = ["Player.json", "Inventory.json", "State.json", "Version.json", "Metadata.json"];

    /// <summary>The environment variable DROSSMERE_DAMAGES lets more games come to harm.</summary>
    private static readonly int Games = int.TryParse(Environment.GetEnvironmentVariable("DROSSMERE_DAMAGES"), CultureInfo.InvariantCulture, out var games) ? games : 30;

    /// <summary>How far the players go along their road.</summary>
    private static readonly int Moves = Games > 100 ? 17 : 3;

    private readonly string folder = Directory.CreateTempSubdirectory("drossmere").FullName;
    private readonly Random dice = Luck.Dice();
    /// <summary>
    /// The date on which every session starts. PlayAndCopy moves it on, so the two players begin on
    /// different days.
    /// </summary>
    private DateTime day = new(2030, 5, 1);

    /// <summary>
    /// Looked up at each use, because every Play opens another App; it is meant for code that runs
    /// inside Play.
    /// </summary>
    private static RuleBook Rules => LocalServerService.Instance.Rules;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void NoDamageLeavesAHouseWithoutItsRoomsOrBringsBackWhatIsOldOrSomebodyElses()
    {
        DataPackage.Write(folder);
        List<Save>[] players = [PlayAndCopy(), PlayAndCopy()];
        for (var game = 0; game < Games; game++)
        {
            var saves = players[game % players.Length];
            // Players alternate, and both go through their moments in turn: with 7 saves each,
            // game 15 takes the second player (15 % 2 = 1) and the first moment (15 / 2 % 7 = 0).
            var now = game / players.Length % saves.Count;
            var (moment, files) = saves[now];
            PutBack(files);
            // Old leaves out what this player saves after the chosen moment, so a save that Damage
            // prepares again does not come from this game's future.
            List<Save> all = [.. players.SelectMany(static player => player)], old = [.. all.Except(saves[(now + 1)..])];
            var damages = Enumerable.Range(0, dice.Next(1, 4)).Select(_ => Damage(all, old)).ToList();
            // The ID comes from the unharmed bytes in memory, so Check knows the owner even if no
            // file in the folder can be read any more.
            Check($"{game}, {moment}: {string.Join(", ", damages)}", ReadAll(files).First().Value.GameID);
        }
    }

    [Fact]
    public void AfterAMoveNothingOfTheRoundBeforeIsPaidTwice()
    {
        // Before the move all missions are completed but unclaimed. With State.json gone, its
        // backup still offers those rewards, and taking it over as it stands would pay them in the
        // new round.
        MoveAndLose("State.json", static rules => rules.Tables.GetIndexLevelData(1)!, static rules =>
        {
            foreach (var mission in rules.State.MainMissions.Values.Concat(rules.State.DailyMissions.Values))
            {
                mission.State = MissionState.Completed;
            }
        });
        Play(ask =>
        {
            var diamonds = Rules.Player.Diamond;
            Assert.NotEqual(0, diamonds);
            foreach (var mission in Rules.Tables.mainMissionDictionary.Keys)
            {
                ask(server => server.ClaimMainMissionReward(mission));
            }

            // The keys are copied first, since a claim may change the dictionary that is being
            // walked through.
            foreach (var mission in Rules.State.DailyMissions.Keys.ToList())
            {
                ask(server => server.ClaimDailyMissionReward(mission, viewAd: false));
            }

            Assert.Equal(diamonds, Rules.Player.Diamond);
        });
    }

    [Fact]
    public void AHouseThatBeginsAfreshIsNotTheFinishedOneOfTheRoundBefore()
    {
        // The round before is the level with the highest index, with each floor raised to its
        // target. The backup of Inventory.json shows this finished house, but after the move every
        // floor must stand at its InitLevel.
        MoveAndLose("Inventory.json", static rules => rules.Tables.levelDataKeyDictionary.Values.MaxBy(static level => level.Index)!, static rules =>
        {
            foreach (var floor in rules.Inventory.FloorItems.Values)
            {
                rules.Floors.Raise(floor, floor.TargetLevel);
            }
        });
        Play(_ => Assert.All(Rules.Inventory.FloorItems.Values, static floor => Assert.Equal(floor.InitLevel, floor.Level)));
    }

    /// <summary>A player moves on from a round and plays for a moment; then one file is gone, whose backup is still of the time before.</summary>
    private void MoveAndLose(string name, Func<RuleBook, LevelData> round, Action<RuleBook> finish)
    {
        DataPackage.Write(folder);
        Dictionary<string, byte[]> before = [], after = [];
        Play(ask =>
        {
            // Taken while the old round is finished and saved; one file of this copy later serves
            // as the outdated backup.
            before = CopyAfter(() => Rules.Run(() =>
            {
                Rules.Levels.MoveTo(round(Rules), afresh: true);
                finish(Rules);
                Rules.SaveAndSync(Document.Player, Document.Inventory, Document.State);
            }));
            // The copy is thrown away, but the wait in CopyAfter matters: the move is on disk
            // before the next request, which so becomes a save of its own.
            CopyAfter(() => Rules.Run(() => Rules.Levels.LoadNextLevel()));
            after = CopyAfter(() => ask(static server => server.SaveZombieMoney(1)));
        });
        after.Remove(name);
        // The main file is missing and the backup is a whole round older than the other documents,
        // so the game has to notice that they do not belong together.
        after["_" + name] = before[name];
        // Comes after Play has closed the game, so that nothing written on closing can replace
        // these files.
        PutBack(after);
    }

    private void PutBack(Dictionary<string, byte[]> files)
    {
        // Without this, files such as *.new or *.old1 from the game before would mix with the
        // restored save.
        Clear();
        foreach (var (name, content) in files)
        {
            File.WriteAllBytes(Path.Combine(folder, name), content);
        }
    }

    /// <summary>
    /// The pattern also takes in backups, prepared files and those set aside; files without .json
    /// in their names stay.
    /// </summary>
    private void Clear() => Array.ForEach(Directory.GetFiles(folder, "*.json*"), File.Delete);

    /// <summary>The files of a new player at home, of one who has only just moved, and of one who has lived there for a moment.</summary>
    private List<Save> PlayAndCopy()
    {
        Clear();
        day = day.AddDays(1);
        var saves = new List<Save>();
        Play(static _ => { });
        Play(static _ => { });
        saves.Add(new("at home", Copy()));
        Play(ask =>
        {
            for (var move = 0; move < Moves; move++)
            {
                // Copied before any other request, so these files show the first save after the
                // move. The request that follows adds a later one, and each move thus gives two
                // saves: 1 + 2 * 3 = 7 with three moves.
                var before = CopyAfter(() => Rules.Run(() => Rules.Levels.LoadNextLevel()));
                saves.Add(new($"just moved to {Rules.Player.LevelState.ItemID}", before));
                saves.Add(new($"in {Rules.Player.LevelState.ItemID}", CopyAfter(() => ask(static server => server.SaveZombieMoney(1)))));
            }
        });
        return saves;
    }

    /// <summary>The files as soon as what was done is written, as somebody leaves them who pulls the plug.</summary>
    private Dictionary<string, byte[]> CopyAfter(Action play)
    {
        var metadata = Path.Combine(folder, Names[^1]);
        // Read before play, or a quick save could slip by unnoticed. Play has to cause a save;
        // otherwise the wait below fails after a minute.
        var before = File.GetLastWriteTimeUtc(metadata);
        play();
        Assert.True(SpinWait.SpinUntil(() => File.GetLastWriteTimeUtc(metadata) > before, TimeSpan.FromMinutes(1)));
        // One save may follow another, so it waits until the time has held still for 50
        // milliseconds and no *.new file is left. A copy taken earlier could mix two saves.
        do
        {
            before = File.GetLastWriteTimeUtc(metadata);
            Thread.Sleep(50);
        }
        while (File.GetLastWriteTimeUtc(metadata) != before || Directory.GetFiles(folder, "*.new").Length > 0);
        return Copy();
    }

    /// <summary>Opens the game twice and plays for a moment each time.</summary>
    private void Check(string what, long gameID)
    {
        // Everything is read before Load, because opening the game may already change the folder.
        var before = Copy();
        var whole = ReadAll(before);
        var own = whole.Values.Where(document => document.GameID == gameID).ToLookup(static document => document.GetType());
        // Prepared files are kept apart from whole: ReadAll knows documents by their plain names,
        // so the four characters of ".new" are cut off here and such files are skipped above.
        var prepared = ReadAll(before.Where(static file => file.Key.EndsWith(".new", StringComparison.Ordinal)).ToDictionary(static file => file.Key[..^4], static file => file.Value));
        var used = Load();
        if (used.Length == 0)
        {
            // Giving up is allowed only if at least one of the three kinds of document has no
            // readable copy of this game.
            Assert.True(own.Count < 3, $"{what}: the game is lost, though it can be read");
        }
        else
        {
            var newest = own.Select(static copies => copies.MaxBy(static document => document.SaveNumber)!).ToList();
            // If the newest copies of all three kinds share an era, nothing older than them will
            // do. Otherwise a document is measured only against copies of its own era, since a
            // newer one may not fit the rest.
            var agree = newest.Count == 3 && newest.TrueForAll(document => document.Era == newest[0].Era);
            foreach (var document in used)
            {
                var best = own[document.GetType()].Where(copy => agree || copy.Era == document.Era).Select(static copy => copy.SaveNumber).DefaultIfEmpty().Max();
                // The content must equal a copy that lay in the folder, readable and of this game,
                // whether main file, backup or prepared.
                Assert.True(own[document.GetType()].Concat(prepared.Values).Any(copy => copy.GameID == gameID && copy.ToJson() == document.ToJson()), $"{what}: the {document.GetType().Name} is somebody else's");
                Assert.True(document.SaveNumber >= best, $"{what}: the {document.GetType().Name} is of save {document.SaveNumber}, not {best}");
            }
        }

        // The second start shows that what the first one saved can be played on as well.
        for (var start = 0; start < 2; start++)
        {
            Play(ask =>
            {
                var (player, rooms) = (Rules.Player.LevelState, Rules.Inventory.FloorItems.Values.Where(floor => floor.Type == FloorBuildingType.MainBuilding).ToList());
                var level = Rules.Tables.GetLevelData(player.ItemID)!;
                var layout = Rules.Tables.LoadBuildingConfig(level.BuildingConfig)!;
                // The house must fit the level the player is in: at least as many main rooms as
                // the layout has, the building of that level, and the target levels of its slots.
                Assert.True(
                    rooms.Count >= layout.Count && rooms.TrueForAll(room => room.BuildingName == level.BuildingName && (!layout.TryGetValue(room.Pos, out var slot) || slot.targetLevel == room.TargetLevel)),
                    $"{what}: {player.ItemID} has the rooms of another round");
                Assert.True(player.CompletionState != CompletionState.Completed || rooms.TrueForAll(room => room.Level >= room.TargetLevel), $"{what}: {player.ItemID} counts as finished");
                ask(static server => server.SaveZombieMoney(1));
            });
        }

        // What the game could not go on with is still there.
        var after = Copy().Values.Select(Convert.ToHexString).ToHashSet();
        foreach (var (name, document) in whole)
        {
            var chosen = Array.Find(used, other => other.GetType() == document.GetType());
            // A document must survive if nothing of its kind was chosen, if it is another game's,
            // if it is newer than the chosen one, or if it is an older main file. An older backup
            // may go: with save 12 chosen, _State.json of save 11 may be overwritten, but
            // State.json of save 9 may not. Contents are compared, so a new name does no harm.
            var isNeeded = chosen == null || document.GameID != gameID || document.SaveNumber > chosen.SaveNumber || (name[0] != '_' && document.SaveNumber < chosen.SaveNumber);
            Assert.True(!isNeeded || after.Contains(Convert.ToHexString(before[name])), $"{what}: nothing is left of {name}");
        }
    }

    /// <summary>The documents with which the game would go on; none when it cannot.</summary>
    private ISavedDocument[] Load()
    {
        using var app = new App(new AppFolders(folder, ""), new Clock(day));
        var database = DatabaseService.Instance;
        return database.IsDamaged ? [] : [database.Player, database.Inventory, database.State];
    }

    /// <summary>
    /// The code given to play receives a function, named ask by the callers, that sends one request
    /// to the server and then runs server.Update, so the request is dealt with before the next
    /// line. BeginGame has to come first, and Shutdown runs while the App is still open.
    /// </summary>
    private void Play(Action<Action<Action<IServerService>>> play)
    {
        using var app = new App(new AppFolders(folder, ""), new Clock(day));
        app.Provide(dice);
        var server = new LocalServer();
        server.Init();
        LocalServerService.Instance.BeginGame();
        play(request =>
        {
            request(ClientService.Instance.ServerService!);
            server.Update();
        });
        server.Shutdown();
    }

    /// <summary>
    /// Harms one file in the folder and answers what was done, for the message of a failed check.
    /// One time in three it is the backup; if the file does not exist, nothing happens.
    /// </summary>
    private string Damage(List<Save> saves, List<Save> old)
    {
        var file = Path.Combine(folder, (dice.Next(3) == 0 ? "_" : "") + Names[dice.Next(Names.Length)]);
        if (!File.Exists(file))
        {
            return "nothing";
        }

        var (how, content) = ("", File.ReadAllBytes(file));
        switch (dice.Next(9))
        {
            case 0:
                File.Delete(file);
                how = "gone";
                break;
            case 1:
                File.WriteAllBytes(file, content[..dice.Next(content.Length)]);
                how = "cut";
                break;
            case 2:
                content[dice.Next(content.Length)] ^= 1;
                File.WriteAllBytes(file, content);
                how = "flipped";
                break;
            case 3:
                // The length stays and every byte becomes zero, unlike a file of no length.
                File.WriteAllBytes(file, new byte[content.Length]);
                how = "empty";
                break;
            case 4 or 5 or 6:
                // May come from either player and from any moment, even a later one, so three
                // cases in nine bring a sound document that may not belong here.
                var save = saves[dice.Next(saves.Count)];
                if (!save.Files.TryGetValue(Path.GetFileName(file), out var copy))
                {
                    return "nothing";
                }

                File.WriteAllBytes(file, copy);
                how = $"of save {saves.IndexOf(save)}";
                break;
            case 7:
                var unfinished = old[dice.Next(old.Count)];
                // Looks like a save that was fully written but not yet put in place; it covers all
                // five files, whichever file was drawn above.
                Array.ForEach(Names, name => File.WriteAllBytes(Path.Combine(folder, name + ".new"), unfinished.Files[name]));
                return $"save {saves.IndexOf(unfinished)} prepared again";
            default:
                var other = Names[dice.Next(Names.Length)];
                // A sound document under the wrong name, or an empty file if the other one is
                // missing. Drawing the same name changes nothing.
                File.WriteAllBytes(file, File.Exists(Path.Combine(folder, other)) ? File.ReadAllBytes(Path.Combine(folder, other)) : []);
                how = $"now {other}";
                break;
        }

        return $"{Path.GetFileName(file)} {how}";
    }

    private Dictionary<string, byte[]> Copy() => Directory.GetFiles(folder, "*.json*").ToDictionary(file => Path.GetFileName(file), File.ReadAllBytes);

    /// <summary>The documents that can be read, by the names of their files.</summary>
    private Dictionary<string, ISavedDocument> ReadAll(Dictionary<string, byte[]> files)
    {
        // The App is opened for its EncryptionService, so callers use this outside Play. Each
        // content goes through the file probe, because SaveHelper reads from a path, and that name
        // escapes the pattern of Copy and Clear.
        using var app = new App(new AppFolders(folder, ""));
        var (probe, keys) = (Path.Combine(folder, "probe"), EncryptionService.Instance);
        var documents = new Dictionary<string, ISavedDocument>();
        foreach (var (name, content) in files)
        {
            File.WriteAllBytes(probe, content);
            ISavedDocument? document = name.TrimStart('_') switch
            {
                "Player.json" => SaveHelper.Load<Player>(probe, keys),
                "Inventory.json" => SaveHelper.Load<Inventory>(probe, keys),
                "State.json" => SaveHelper.Load<State>(probe, keys),
                _ => null,
            };
            if (document != null)
            {
                documents.Add(name, document);
            }
        }

        return documents;
    }

    /// <summary>
    /// Except compares these records by value, but the dictionaries by reference, so equal moments
    /// of two players remain different saves.
    /// </summary>
    private sealed record Save(string Moment, Dictionary<string, byte[]> Files);
}
