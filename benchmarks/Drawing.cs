/*
 * Plays the game in a real window and prints how long its start and its frames take. Run has
 * another process write the player's files, times the way to the first picture and to the house,
 * and then measures several scenes. Play drives the window until a condition holds, Settle uses it
 * to let the light come to rest, and Measure takes the numbers of one scene. The frame limit is
 * lifted only after the start, and Battles uses Settle and Measure too.
 */
using System.Diagnostics;
using System.Globalization;
using Drossmere.Content;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Graphics.Baking;
using Drossmere.Engine.Interface.Drawing;
using Drossmere.Engine.Window;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Scene;

namespace Drossmere.Benchmarks;

/// <summary>Plays the game in its window, in the last house on its worst night, as fast as it can be drawn.</summary>
internal static class Drawing
{
    private const double FrameTime = 1.0 / 60;
    /// <summary>
    /// Serves three times: as the length of each round of settling on the app's clock, as the real
    /// length of a measurement, and, times 60, as the number of frames without a window.
    /// </summary>
    private const int Seconds = 5;
    private const int LongestWait = 60;

    public static void Run(AppFolders folders)
    {
        // In a process of its own, so that this one starts as cold as the game does.
        using (var writer = Process.Start(Path.Combine(AppContext.BaseDirectory, "Drossmere.Benchmarks"), ["house", folders.Data, folders.Package, $"{FullHouse.Last}"]))
        {
            // The files must be complete before the app opens the same folders.
            writer.WaitForExit();
        }

        // Started before the app is made, so that both start times include building it and
        // registering the content.
        var start = Stopwatch.StartNew();
        using var app = new App(folders);
        using var window = new GameWindow(app, new WindowOptions("Benchmark", folders));
        GameContent.Register(app);
        app.Scenes.Load(GameContent.FirstScene);
        window.Frame(0);
        Print("First picture", start.Elapsed.TotalMilliseconds, "ms");
        Play(window, () => app.Scenes.Single<SceneSwitchController>() is { IsReady: true });
        Print("The house is seen after", start.Elapsed.TotalMilliseconds, "ms");
        Play(window, () => ScreenManagerEx.Instance.AllClose());
        Settle(app, window);

        window.FramesPerSecond = 0;
        Measure(app, window, "Camera at rest");
        var turn = 0f;
        // The angle grows by 0.2 before each timed frame, so the view is a new one each time.
        Measure(app, window, "Camera turning", () => Turn(turn += 0.2f));
        Turn(0);
        ScreenManagerEx.Instance.PushState(ScreenStates.FloorMenu);
        Settle(app, window);
        Measure(app, window, "List of rooms");
        ScreenManagerEx.Instance.PopState();
        Measure(app, window, "Worst night", WorstNight.FillUp);
    }

    private static void Turn(float angle) =>
        SceneCameraController.Instance.SetFocusTarget(new FocusTarget { targetAngle = new(SceneCameraController.RestingPitch, angle) });

    /// <summary>
    /// The condition is checked before the first frame, so none is drawn if it holds already. Game
    /// time moves by a sixtieth of a second a frame, but patience is counted in real seconds; after
    /// 60 the exception names the screen and message that are open.
    /// </summary>
    private static void Play(GameWindow window, Func<bool> until)
    {
        for (var patience = Stopwatch.StartNew(); !until();)
        {
            window.Frame(FrameTime);
            if (patience.Elapsed.TotalSeconds > LongestWait)
            {
                throw new TimeoutException($"The game waits at {ScreenManagerEx.Instance.GetPeekStateName()} {MessageBoxManager.Instance.CurrentOpenMSG}");
            }
        }
    }

    /// <summary>Waits until all light is worked out and the picture of it is done.</summary>
    internal static void Settle(App app, GameWindow window)
    {
        // The second round plays on with the light that the first has finished, and then finishes
        // what has come up since.
        for (var round = 0; round < 2; round++)
        {
            var end = app.Clock.RealTime + Seconds;
            Play(window, () => app.Clock.RealTime > end);
            app.Get<Baker>().Finish();
        }
    }

    internal static void Measure(App app, GameWindow window, string name, Action? before = null)
    {
        var (times, own, garbage) = (new List<double>(), new List<double>(), new List<double>());
        // Made once, outside the loop, so that no new delegate counts as garbage of a frame.
        Action frame = () => window.Frame(FrameTime);
        var processor = Process.GetCurrentProcess().TotalProcessorTime;
        for (var clock = Stopwatch.StartNew(); clock.Elapsed.TotalSeconds < Seconds;)
        {
            before?.Invoke();
            // Read after the preparation, whose garbage is thus left out. Only this thread's
            // allocations count. Now and then the growing list of times falls into the span too,
            // but the median passes over such rare frames.
            var bytes = GC.GetAllocatedBytesForCurrentThread();
            times.Add(Time(frame));
            garbage.Add(GC.GetAllocatedBytesForCurrentThread() - bytes);
        }

        // Taken before the second loop, which must not count. It covers all threads and the
        // preparation as well: 900 ms over 300 frames give 3 ms a frame.
        processor = Process.GetCurrentProcess().TotalProcessorTime - processor;
        Print($"{name}, of all processors", processor.TotalMilliseconds / times.Count, "ms");
        var world = app.Get<RenderWorld>();
        var list = new DrawList();
        // The same work without showing it in the window: the frame of the game, collecting what
        // moves for the first camera, and painting the canvases.
        for (var i = 0; i < 60 * Seconds; i++)
        {
            own.Add(Time(() =>
            {
                app.Frame(FrameTime);
                world.Collect(world.Moving, world.Cameras[0], list);
                app.Get<CanvasPainter>().PaintAll();
            }));
        }

        Print($"{name}, a frame", Median(times), "ms");
        Print($"{name}, the game's own work in it", Median(own), "ms");
        Print($"{name}, garbage", Median(garbage), "bytes a frame");
    }

    private static double Time(Action work)
    {
        var start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    /// <summary>
    /// Sorts a copy and leaves the list as it is. Of an even number it takes the upper middle, the
    /// third of four; an empty list throws.
    /// </summary>
    private static double Median(List<double> times) => times.Order().ElementAt(times.Count / 2);

    private static void Print(string name, double value, string unit) =>
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name,-70} {value,10:N1} {unit}"));
}
