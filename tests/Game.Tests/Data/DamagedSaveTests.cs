using System.Globalization;
using Drossmere.Content;
using Drossmere.Rules.Data;
using Drossmere.Rules.Server;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Data;

/// <summary>Real games whose files come to harm in the ways that disks, other programs and curious players know.</summary>
public sealed class DamagedSaveTests : IDisposable
{
    private static readonly string[] Names = ["Player.json", "Inventory.json", "State.json", "Version.json", "Metadata.json"];

    /// <summary>The environment variable DROSSMERE_DAMAGES lets more games come to harm.</summary>
    private static readonly int Games = int.TryParse(Environment.GetEnvironmentVariable("DROSSMERE_DAMAGES"), CultureInfo.InvariantCulture, out var games) ? games : 30;

    private readonly string folder = Directory.CreateTempSubdirectory("drossmere").FullName;
    private readonly Random dice = Luck.Dice();

    private static RuleBook Rules => LocalServerService.Instance.Rules;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void NoDamageLeavesAHouseWithoutItsRoomsOrEatsAGoodFile()
    {
        DataPackage.Write(folder);
        var saves = PlayAndCopy();
        for (var game = 0; game < Games; game++)
        {
            Array.ForEach(Directory.GetFiles(folder, "*.json*"), File.Delete);
            var (moment, files) = saves[game % saves.Count];
            foreach (var (name, content) in files)
            {
                File.WriteAllBytes(Path.Combine(folder, name), content);
            }

            var damages = Enumerable.Range(0, dice.Next(1, 4)).Select(_ => Damage()).ToList();
            Check($"{moment}: {string.Join(", ", damages)}");
        }
    }

    /// <summary>The files of a player at home, of one who has only just moved, and of one who has lived there for a moment.</summary>
    private List<(string Moment, Dictionary<string, byte[]> Files)> PlayAndCopy()
    {
        var saves = new List<(string, Dictionary<string, byte[]>)>();
        Play(static _ => { });
        Play(static _ => { });
        saves.Add(("at home", Copy()));
        Play(ask =>
        {
            foreach (var moment in new[] { "in a new house", "in another round", "in the third house" })
            {
                saves.Add((moment, CopyAfter(() => Rules.Run(() => Rules.Levels.LoadNextLevel()))));
                saves.Add(($"{moment} for a moment", CopyAfter(() => ask(static server => server.SaveZombieMoney(1)))));
            }
        });
        return saves;
    }

    /// <summary>The files as soon as what was done is written, as somebody leaves them who pulls the plug.</summary>
    private Dictionary<string, byte[]> CopyAfter(Action play)
    {
        var metadata = Path.Combine(folder, Names[^1]);
        var before = File.GetLastWriteTimeUtc(metadata);
        play();
        Assert.True(SpinWait.SpinUntil(() => File.GetLastWriteTimeUtc(metadata) > before, TimeSpan.FromMinutes(1)));
        do
        {
            before = File.GetLastWriteTimeUtc(metadata);
            Thread.Sleep(50);
        }
        while (File.GetLastWriteTimeUtc(metadata) != before || Directory.GetFiles(folder, "*.new").Length > 0);
        return Copy();
    }

    /// <summary>Opens the game twice and plays for a moment each time.</summary>
    private void Check(string what)
    {
        var before = Copy();
        var eras = before.Keys.ToDictionary(static name => name, EraOf);
        var used = new Dictionary<string, int>();
        for (var start = 0; start < 2; start++)
        {
            if (start == 0)
            {
                Load(database => (used[Names[0]], used[Names[1]], used[Names[2]]) = (database.Player.Era, database.Inventory.Era, database.State.Era));
            }

            Play(ask =>
            {
                var (player, rooms) = (Rules.Player.LevelState, Rules.Inventory.FloorItems.Values.Where(floor => floor.Type == FloorBuildingType.MainBuilding).ToList());
                var level = Rules.Tables.GetLevelData(player.ItemID)!;
                var layout = Rules.Tables.LoadBuildingConfig(level.BuildingConfig)!;
                Assert.True(
                    rooms.Count >= layout.Count && rooms.TrueForAll(room => room.BuildingName == level.BuildingName && (!layout.TryGetValue(room.Pos, out var slot) || slot.targetLevel == room.TargetLevel)),
                    $"{what}: {player.ItemID} has the rooms of another round");
                Assert.True(player.CompletionState != CompletionState.Completed || rooms.TrueForAll(room => room.Level >= room.TargetLevel), $"{what}: {player.ItemID} counts as finished");
                ask(static server => server.SaveZombieMoney(1));
            });
        }

        // What the game could not go on with is still there.
        var after = Copy().Values.Select(Convert.ToHexString).ToHashSet();
        Assert.All(before.Where(file => eras[file.Key] > used.GetValueOrDefault(file.Key.TrimStart('_'), -1)), file => Assert.True(after.Contains(Convert.ToHexString(file.Value)), $"{what}: nothing is left of {file.Key}"));
    }

    /// <summary>Whoever has lost his game has used none of its files.</summary>
    private void Load(Action<DatabaseService> read)
    {
        using var app = new App(new AppFolders(folder, ""), new Clock(new DateTime(2030, 5, 1)));
        if (!DatabaseService.Instance.IsDamaged)
        {
            read(DatabaseService.Instance);
        }
    }

    private void Play(Action<Action<Action<IServerService>>> play)
    {
        using var app = new App(new AppFolders(folder, ""), new Clock(new DateTime(2030, 5, 1)));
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

    private string Damage()
    {
        var file = Path.Combine(folder, (dice.Next(3) == 0 ? "_" : "") + Names[dice.Next(Names.Length)]);
        if (!File.Exists(file))
        {
            return "nothing";
        }

        var (how, content) = ("", File.ReadAllBytes(file));
        switch (dice.Next(5))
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
                File.WriteAllBytes(file, new byte[content.Length]);
                how = "empty";
                break;
            default:
                var other = Names[dice.Next(Names.Length)];
                File.WriteAllBytes(file, File.Exists(Path.Combine(folder, other)) ? File.ReadAllBytes(Path.Combine(folder, other)) : []);
                how = $"now {other}";
                break;
        }

        return $"{Path.GetFileName(file)} {how}";
    }

    private Dictionary<string, byte[]> Copy() => Directory.GetFiles(folder, "*.json*").ToDictionary(file => Path.GetFileName(file), File.ReadAllBytes);

    /// <summary>Of a document that can be read; -1 for all other files.</summary>
    private int EraOf(string name)
    {
        using var app = new App(new AppFolders(folder, ""));
        var (file, keys) = (Path.Combine(folder, name), EncryptionService.Instance);
        ISavedDocument? document = name.TrimStart('_') switch
        {
            "Player.json" => SaveHelper.Load<Player>(file, keys),
            "Inventory.json" => SaveHelper.Load<Inventory>(file, keys),
            "State.json" => SaveHelper.Load<State>(file, keys),
            _ => null,
        };
        return document?.Era ?? -1;
    }
}
