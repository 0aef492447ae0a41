/*
 * Fills the largest house with people and times a second of their life without a window. The app
 * lives in a temporary folder, which is deleted only after the app has been disposed of.
 */
using Drossmere.Content.Tables.Houses;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Tests.World;

namespace Drossmere.Benchmarks;

/// <summary>Ten times as many people as ever live in a house, all busy in the largest one.</summary>
internal static class Household
{
    public static void Run()
    {
        var folder = Directory.CreateTempSubdirectory("drossmere");
        using (var app = new App(new AppFolders(folder.FullName, "")))
        {
            var level = new TestLevel(app, HotelDrossmere.House.Id, cell => cell.targetLevel);
            PlayerCharacter.Instance.PlayerMsg.LevelState.ItemID = $"{HotelDrossmere.House.Id}_1";
            // Six names, settled ten times over, make sixty people.
            for (var i = 0; i < 10; i++)
            {
                TestLevel.Settle("Marlo", "Catherine", "Ombrak", "Nilo", "Fenn", "Dorle");
            }

            var people = app.Scenes.FindAll<CharacterEntity>().ToArray();
            // 30,000 µs for 60 frames allow 500 µs for each.
            Benchmark.Measure($"A second, 60 frames, in which {people.Length} people stroll through a house", 30_000, () => level.Run(1));
        }

        folder.Delete(recursive: true);
    }
}
