using System.Diagnostics;
using System.Globalization;
using System.Numerics;
using Drossmere.Content.Levels;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Graphics.Baking;
using Drossmere.Engine.Navigation;
using Drossmere.Engine.Window;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Tests.World;

namespace Drossmere.Benchmarks;

/// <summary>Plays a finished house with people and zombies in a window, as fast as it can be drawn.</summary>
internal static class Drawing
{
    private const int Seconds = 5;

    public static void Run(AppFolders folders)
    {
        using var app = new App(folders);
        using var window = new GameWindow(app, new WindowOptions("Benchmark", folders));
        window.Frame(0);
        Print("First picture after the program's start", (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds, "ms");

        new SceneObject("Camera").Add<SceneCameraController>();
        var level = LevelCatalogue.All[0];
        _ = new TestLevel(app, level.House.Id, cell => cell.targetLevel);
        SceneCameraController.Instance!.FoucsCenterMoveTo(level.Focus, rightNow: true);
        TestLevel.Settle("Marlo", "Catherine", "Ombrak", "Nilo", "Fenn", "Dorle");
        Crowd();
        Play(window, Seconds);
        app.Get<Baker>().Finish();
        Play(window, Seconds);

        window.FramesPerSecond = 0;
        Measure(window, "Camera at rest");
        var camera = app.Get<RenderWorld>().Cameras[0].Object;
        var turn = 0f;
        Measure(window, "Camera turning", () => SceneCameraController.Instance!.SetFocusTarget(new FocusTarget { targetAngle = new(SceneCameraController.RestingPitch, turn += 0.2f) }));
        Print("Memory", Environment.WorkingSet >> 20, "MB");
    }

    /// <summary>Ten zombies who walk up and down before the wall.</summary>
    private static void Crowd()
    {
        string[] kinds = ["NormalZombie", "BagZombie", "CrazyZombie", "StupidZombie"];
        for (var i = 0; i < 10; i++)
        {
            var zombie = App.Current.Resources.Load<Template>($"Figure/{kinds[i % kinds.Length]}")!.MakeAt(new Vector3(i - 4.5f, 0, 6 + (i % 3)));
            zombie.Get<Animator>()!.Set("Speed", 1);
            zombie.Add(new Walker { Speed = 0.05f, Destination = new Vector3(4.5f - i, 0, 7) });
        }
    }

    private static void Play(GameWindow window, double seconds)
    {
        for (var frame = 0; frame < seconds * 60; frame++)
        {
            window.Frame(1.0 / 60);
        }
    }

    private static void Measure(GameWindow window, string name, Action? before = null)
    {
        var times = new List<double>();
        var bytes = GC.GetAllocatedBytesForCurrentThread();
        for (var clock = Stopwatch.StartNew(); clock.Elapsed.TotalSeconds < Seconds;)
        {
            before?.Invoke();
            var start = Stopwatch.GetTimestamp();
            window.Frame(1.0 / 60);
            times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }

        bytes = (GC.GetAllocatedBytesForCurrentThread() - bytes) / times.Count;
        times.Sort();
        Print($"{name}, median frame", times[times.Count / 2], "ms");
        Print($"{name}, garbage", bytes, "bytes a frame");
    }

    private static void Print(string name, double value, string unit) =>
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name,-70} {value,10:N1} {unit}"));
}
