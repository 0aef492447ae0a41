/*
 * Times frames of a battle in which three characters meet the enemies of a stage. Run does it
 * without a window at the last stage, in a temporary folder, and holds time and garbage against
 * limits; Draw opens a fresh app and window at each tenth stage and leaves the timing to Drawing.
 * Both go through Begin, which sets up the fight in the app they have just made and stretches it
 * so that it outlasts the measurement.
 */
using Drossmere.Engine.Window;
using Drossmere.Game.Client.Battle;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Tests.Battle;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Benchmarks;

/// <summary>Three against four and a boss, who never tire.</summary>
internal static class Battles
{
    private const int LastStage = 100;

    private const double Frame = 1 / 60.0;

    public static void Run()
    {
        var folder = Directory.CreateTempSubdirectory("drossmere");
        using (var app = new App(new AppFolders(folder.FullName, "")))
        {
            Begin(app, LastStage);
            Benchmark.Measure("A frame without a window of a battle, three against five", 1_000, () => app.Frame(Frame));
            Benchmark.MeasureGarbage("What such a frame leaves behind", 2_000, () => app.Frame(Frame));
        }

        folder.Delete(recursive: true);
    }

    /// <summary>The same in a window, at every place.</summary>
    public static void Draw(AppFolders folders)
    {
        for (var stage = 10; stage <= LastStage; stage += 10)
        {
            using var app = new App(folders);
            using var window = new GameWindow(app, new WindowOptions("Benchmark", folders)) { FramesPerSecond = 0 };
            new SceneObject("Camera").Add<SceneCameraController>();
            Begin(app, stage);
            Drawing.Settle(app, window);
            Drawing.Measure(app, window, $"Battle, stage {stage}");
        }
    }

    private static void Begin(App app, int stage)
    {
        var battle = new TestBattle(app);
        battle.Join("Marlo", 50, "Broom");
        battle.Join("Catherine", 50, "StarWeapon");
        battle.Join("Ombrak", 50, "FireWeapon");
        // Set before the battle begins. It changes the table's own entry, here for instance
        // Stage_100, not something that belongs to this battle.
        GameDataSet.Instance.GetChallengeMissionData($"Stage_{stage}")!.Duration = float.MaxValue;
        battle.Begin(stage);
        // The units are there only once the battle has begun. A sixteenth of the largest long,
        // about 5.8e17, still leaves room for sums and small factors without overflow.
        foreach (var unit in TestBattle.Field.memberManager.Units.Concat<BattleUnit>(TestBattle.Field.enemyManager.Units))
        {
            unit.Status.Initialize(long.MaxValue / 16, 1);
        }

        battle.Run(4);
    }
}
