using System.Numerics;
using System.Runtime.InteropServices;
using Drossmere.Engine.Graphics;
using Raylib_cs;

namespace Drossmere.Engine.Window;

/// <summary>The window in which an app is seen and played: one frame after another, at most 60 a second.</summary>
public sealed class GameWindow : IDisposable
{
    private const double SecondsBetweenLooksWhilePaused = 0.05;

    private readonly App app;
    private readonly Renderer renderer;
    private readonly Hands hands;
    private readonly MemorySweeper sweeper = new();
    private readonly WakefulScreen screen = new();
    private double lastFrame;
    private bool paused;
    private bool focused = true;

    public GameWindow(App app, WindowOptions options)
    {
        this.app = app;
        DriverLog.Listen();
        // The library would hold a window that is put away, without telling anybody, and not let it be closed.
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.AlwaysRunWindow);
        Raylib.InitWindow(options.Width, options.Height, options.Title);
        FitScreen(options);
        Raylib.SetWindowMinSize(270, 400);
        Raylib.SetExitKey(KeyboardKey.Null);
        FramesPerSecond = 60;
        var world = app.Get<RenderWorld>();
        world.HasGraphicsCard = DriverLog.HasGraphicsCard;
        world.Quality = world.HasGraphicsCard ? Quality.Normal : Quality.Low;
        renderer = new Renderer(app);
        hands = new Hands(app.Input);
        app.Provide<Clipboard>(new SystemClipboard());
        app.Provide<Links>(new SystemLinks());
        var notices = new SystemNotices(options.Title, outlivesProgram: options.Folders.Data == AppFolders.Usual(options.Title).Data, options.Folders.Data);
        notices.TakeBack();
        app.Provide<Notices>(notices);
        app.Get<Screenshots>().Draw = Save;
        app.Input.ScreenSize = new Vector2(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        lastFrame = Raylib.GetTime();
    }

    /// <summary>The most frames that it shows in a second; 0 as many as it can.</summary>
    public int FramesPerSecond
    {
        get;
        set
        {
            field = value;
            Raylib.SetTargetFPS(value);
        }
    }

    /// <summary>Plays until the player closes the window, the system ends its programs or the game asks to end.</summary>
    public void Run()
    {
        using var termination = PosixSignalRegistration.Create(PosixSignal.SIGTERM, EndInPeace);
        using var interruption = PosixSignalRegistration.Create(PosixSignal.SIGINT, EndInPeace);
        using var hangUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, EndInPeace);
        while (!app.IsQuitting && !Raylib.WindowShouldClose())
        {
            if (Raylib.IsWindowMinimized())
            {
                Pause(true);
                LookForFocus();
                app.Get<Notices>().ShowDue(app.Clock.UtcNow);
                Raylib.WaitTime(SecondsBetweenLooksWhilePaused);
                Raylib.PollInputEvents();
                continue;
            }

            Pause(false);
            var now = Raylib.GetTime();
            Frame(now - lastFrame);
            lastFrame = now;
        }
    }

    /// <summary>Lives through one frame and shows it.</summary>
    public void Frame(double seconds)
    {
        LookForFocus();
        hands.Report();
        app.Frame(seconds);
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Color.Black);
        renderer.Draw(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        Raylib.EndDrawing();
        app.Get<Screenshots>().Save();
        sweeper.Look(app.Clock.RealTime);
        screen.Look(app.Clock.RealTime, focused);
    }

    /// <summary>Draws the present moment into a file.</summary>
    public void Save(string path)
    {
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Color.Black);
        renderer.Draw(Raylib.GetScreenWidth(), Raylib.GetScreenHeight(), inOneGo: true);
        var picture = Raylib.LoadImageFromScreen();
        Raylib.EndDrawing();
        Raylib.ExportImage(picture, path);
        Raylib.UnloadImage(picture);
    }

    public void Dispose()
    {
        renderer.Dispose();
        hands.Dispose();
        Raylib.CloseWindow();
    }

    private static void FitScreen(WindowOptions options)
    {
        var monitor = Raylib.GetCurrentMonitor();
        var (screenWidth, screenHeight) = (Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
        var (width, height) = options.SizeOn(screenHeight);
        if (height != options.Height)
        {
            var corner = Raylib.GetMonitorPosition(monitor);
            Raylib.SetWindowSize(width, height);
            Raylib.SetWindowPosition((int)corner.X + ((screenWidth - width) / 2), (int)corner.Y + ((screenHeight - height) / 2));
        }
    }

    /// <summary>The game is saved first. Whoever asks a second time does not want to wait for that.</summary>
    private void EndInPeace(PosixSignalContext signal)
    {
        signal.Cancel = !app.IsQuitting;
        app.Quit();
    }

    private void LookForFocus()
    {
        if (focused != Raylib.IsWindowFocused())
        {
            focused = !focused;
            app.NotifyFocus(focused);
        }
    }

    private void Pause(bool pause)
    {
        if (paused != pause)
        {
            paused = pause;
            app.NotifyPaused(pause);
        }
    }
}
