using System.Diagnostics;
using Drossmere.Core;
using Drossmere.Rules.Data;

namespace Drossmere.Game.Tests.Data;

/// <summary>A game whose three documents count together, so that a mixed save shows.</summary>
internal static class SavedGame
{
    public static void WriteTemplate(string folder)
    {
        Directory.CreateDirectory(Path.Combine(folder, "Data/Local"));
        var template = new NewUserData { inventory = { FragmentItems = { ["counter"] = new FragmentItem() } } };
        File.WriteAllText(Path.Combine(folder, "Data/Local/NewUserData.bytes"), template.ToJson());
    }

    public static App Open(string folder) => new(new AppFolders(folder, ""), new Clock(new DateTime(2030, 5, 1)));

    public static void Advance(DatabaseService database)
    {
        lock (database.Lock)
        {
            database.Player.Gold++;
            database.Inventory.FragmentItems["counter"].Count++;
            database.State.TutorialState++;
            database.Update(database.Player);
            database.Update(database.Inventory);
            database.Update(database.State);
        }
    }

    /// <summary>How often it was advanced, as each document has it.</summary>
    public static long[] Counts(DatabaseService database) =>
        [database.Player.Gold, database.Inventory.FragmentItems["counter"].Count, database.State.TutorialState];

    /// <summary>Plays in a process of its own that is killed at some moment after its first save.</summary>
    public static void PlayAndKill(string folder)
    {
        var file = Path.Combine(folder, "Player.json");
        var before = File.GetLastWriteTimeUtc(file);
        using var game = Process.Start("dotnet", [typeof(SavedGame).Assembly.Location, folder]);
        SpinWait.SpinUntil(() => File.GetLastWriteTimeUtc(file) > before || game.HasExited);
        Thread.Sleep(Random.Shared.Next(50));
        game.Kill();
        game.WaitForExit();
    }

    public static void PlayForever(string folder)
    {
        using var app = Open(folder);
        var database = DatabaseService.Instance;
        database.Load();
        while (true)
        {
            Advance(database);
            Thread.Sleep(1);
        }
    }
}
