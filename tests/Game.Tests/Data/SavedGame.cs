using System.Diagnostics;
using Drossmere.Game.Core;
using Drossmere.Game.Data;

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
        }

        database.Update(database.Player);
        database.Update(database.Inventory);
        database.Update(database.State);
    }

    /// <summary>How often it was advanced, as each document has it.</summary>
    public static long[] Counts(DatabaseService database) =>
        [database.Player.Gold, database.Inventory.FragmentItems["counter"].Count, database.State.TutorialState];

    /// <summary>Plays in a process of its own, without a pause, until it is killed.</summary>
    public static void PlayAndKill(string folder, int milliseconds)
    {
        using var game = Process.Start(new ProcessStartInfo("dotnet", [typeof(SavedGame).Assembly.Location, folder]) { RedirectStandardOutput = true })!;
        game.StandardOutput.ReadLine();
        Thread.Sleep(milliseconds);
        game.Kill();
        game.WaitForExit();
    }

    public static void PlayForever(string folder)
    {
        using var app = Open(folder);
        var database = DatabaseService.Instance;
        database.Load();
        Console.WriteLine("playing");
        while (true)
        {
            Advance(database);
            Thread.Yield();
        }
    }
}
