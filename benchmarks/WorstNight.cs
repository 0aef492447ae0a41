/*
 * Measures how long a frame takes in an overfull level, and how much garbage it leaves. Run gives
 * the app a folder of its own, Begin builds the house and adds turrets and people, and FillUp
 * brings the zombies up to number. Begin has to come first, because FillUp takes the spawner from
 * CreateEnemy.Instance and counts on its being there.
 */
using System.Numerics;
using Drossmere.Content.Tables;
using Drossmere.Content.Tables.Houses;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Client.World.Zombies;
using Drossmere.Game.Tests.World;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Benchmarks;

/// <summary>More of everything than a level ever sees at a time: 40 zombies awake, 4 turrets, 8 people outdoors.</summary>
internal static class WorstNight
{
    private const int Zombies = 40;

    private static readonly Room[] MoreTurrets = [MoonbeamCinema.CineGun, MoonbeamCinema.CineRockets];
    private static readonly string[] People = ["Marlo", "Catherine", "Ombrak", "Nilo", "Fenn", "Dorle", "Greta", "Bram"];

    public static void Run()
    {
        var folder = Directory.CreateTempSubdirectory("drossmere");
        using (var app = new App(new AppFolders(folder.FullName, "")))
        {
            Begin(app);
            Benchmark.Measure($"A frame without a window with {Zombies} zombies, 4 turrets and 8 people", 5_000, () => app.Frame(1.0 / 60), FillUp);
            // MeasureGarbage is handed no FillUp, so zombies lost during the timing are replaced
            // here.
            FillUp();
            Benchmark.MeasureGarbage("What such a frame leaves behind", 10_000, () => app.Frame(1.0 / 60));
        }

        // Waits until the using block has disposed of the app, which was given this folder.
        folder.Delete(recursive: true);
    }

    /// <summary>Cloudnest, finished, with two turrets more than its own.</summary>
    public static void Begin(App app)
    {
        PlayerCharacter.Instance.PlayerMsg.LevelState.State = LevelState.InMain;
        PlayerCharacter.Instance.PlayerMsg.LevelState.Round = 2;
        _ = new TestLevel(app, Cloudnest.House.Id, cell => cell.targetLevel);
        foreach (var (i, turret) in MoreTurrets.Index())
        {
            app.Resources.Load<Template>($"Build/{Names.RoomModel(turret, MoonbeamCinema.House.TopLevel(turret))}")!.MakeAt(new Vector3(i, 0, 4));
        }

        // With i - 4 the eight stand in a row from x = -4 to x = 3.
        foreach (var (i, name) in People.Index())
        {
            app.Resources.Load<Template>($"Character/{name}")!.MakeAt(new Vector3(i - 4, 0, 8)).Get<CharacterEntity>()!.SetPathState(PathState.Outside);
        }
    }

    /// <summary>Sends more of everybody than would come by themselves.</summary>
    public static void FillUp()
    {
        var spawner = CreateEnemy.Instance!;
        var kinds = spawner.zombie.Where(config => config.type != ZombieKinds.CrazyZombie).ToArray();
        // Counting starts from those awake, so only the missing ones are made: with 37 awake, i
        // runs through 37, 38 and 39. At least one kind besides CrazyZombie must exist, or i %
        // kinds.Length would divide by zero.
        for (var i = kinds.Sum(config => config.zombieInstances.Count(zombie => zombie.IsAwake)); i < Zombies; i++)
        {
            var config = kinds[i % kinds.Length];
            var zombie = config.templates[0].MakeAt(spawner.createPosition[i % spawner.createPosition.Count], parent: spawner.Object).Get<ZombieController>()!;
            (zombie.zombieConfig, zombie.owner) = (config, spawner);
            zombie.ResetZombieState();
            // On this list the next FillUp can count it; left out, later calls would send too
            // many.
            config.zombieInstances.Add(zombie);
        }
    }
}
