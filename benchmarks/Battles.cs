using Drossmere.Engine.Window;
using Drossmere.Game.Client.Battle;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Tests.Battle;

namespace Drossmere.Benchmarks;

/// <summary>Three against four and a boss, who never tire.</summary>
internal static class Battles
{
    private const int LastStage = 100;

    /// <summary>So short that the battle is not over before it has been measured.</summary>
    private const double Moment = 1e-5;

    public static void Run()
    {
        var folder = Directory.CreateTempSubdirectory("drossmere");
        using (var app = new App(new AppFolders(folder.FullName, "")))
        {
            Begin(app, LastStage);
            Benchmark.Measure("A frame without a window of a battle, three against five", 1_000, () => app.Frame(Moment), Refresh);
            Benchmark.MeasureGarbage("What such a frame leaves behind", 2_000, () => app.Frame(Moment));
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
            Drawing.Measure(app, window, $"Battle, stage {stage}", Refresh);
        }
    }

    private static void Begin(App app, int stage)
    {
        var battle = new TestBattle(app);
        battle.Join("Marlo", 50, "Broom");
        battle.Join("Catherine", 50, "StarWeapon");
        battle.Join("Ombrak", 50, "FireWeapon");
        battle.Begin(stage);
        battle.Run(4);
    }

    private static void Refresh()
    {
        foreach (var unit in TestBattle.Field.memberManager.Units.Concat<BattleUnit>(TestBattle.Field.enemyManager.Units))
        {
            unit.Status.AddHp(unit.Status.maxHp);
        }
    }
}
