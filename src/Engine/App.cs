namespace Drossmere.Engine;

/// <summary>
/// The running program: one clock, one set of scenes, one frame after another. What must be reachable from anywhere
/// hangs on it and ends with it, so that several can run side by side, each on a thread of its own.
/// </summary>
public sealed class App : IDisposable
{
    [ThreadStatic] private static App? current;

    private readonly Dictionary<Type, object> services = [];

    /// <summary>Each keeps its name as an object, which a frame would otherwise make anew.</summary>
    private readonly Dictionary<FramePhase, (object Name, List<Action> Works)> phases = [];

    public App(AppFolders folders, Clock? clock = null)
    {
        current = this;
        Folders = folders;
        Clock = clock ?? new Clock();
        Preferences = new Preferences(folders.Data);
    }

    /// <summary>The app that runs on this thread.</summary>
    public static App Current => current ?? throw new InvalidOperationException("No app runs on this thread.");

    public static bool IsRunning => current != null;

    public AppFolders Folders { get; }

    public Clock Clock { get; }

    public Preferences Preferences { get; }

    public Resources Resources { get; } = new();

    public InputState Input { get; } = new();

    public Scenes Scenes { get; } = new();

    /// <summary>Whatever would hold up a frame.</summary>
    public BackgroundWork Background { get; } = new();

    /// <summary>Set when the game asked to end; the host stops calling <see cref="Frame"/>.</summary>
    public bool IsQuitting { get; private set; }

    internal Lifecycle Lifecycle { get; } = new();

    internal RoutineRunner Routines { get; } = new();

    /// <summary>The window was minimised (true) or restored (false).</summary>
    public event Action<bool>? Paused;

    /// <summary>The window got (true) or lost (false) the player's attention.</summary>
    public event Action<bool>? FocusChanged;

    /// <summary>The last moment at which components are alive.</summary>
    public event Action? Quitting;

    /// <summary>The app's only object of this type, made when it is first asked for.</summary>
    public T Get<T>() where T : class, new()
    {
        if (services.TryGetValue(typeof(T), out var service))
        {
            return (T)service;
        }

        var made = new T();
        services[typeof(T)] = made;
        return made;
    }

    /// <summary>Gives <see cref="Get{T}"/> an object made elsewhere.</summary>
    public void Provide<T>(T service) where T : class, new() => services[typeof(T)] = service;

    /// <summary>Runs <paramref name="work"/> in every frame at the given moment.</summary>
    public void Every(FramePhase phase, Action work)
    {
        if (!phases.TryGetValue(phase, out var group))
        {
            phases[phase] = group = (phase, []);
        }

        group.Works.Add(work);
    }

    /// <summary>Lives through one frame that took <paramref name="seconds"/> of real time.</summary>
    public void Frame(double seconds)
    {
        current = this;
        Clock.Advance(seconds);
        Input.BeginFrame();
        Scenes.Step();
        Background.HandBack();
        Run(FramePhase.Input);
        while (Clock.TakeFixedStep())
        {
            Lifecycle.StartWaiting();
            Lifecycle.FixedUpdate();
            Run(FramePhase.FixedStep);
            Routines.Step(WaitKind.FixedStep);
        }

        Lifecycle.StartWaiting();
        Lifecycle.Update();
        Routines.Step(WaitKind.Frame);
        Lifecycle.LateUpdate();

        // What was made in this frame starts before it is drawn, so that nobody sees it unfinished.
        Lifecycle.StartWaiting();
        Run(FramePhase.BeforeDrawing);
        Routines.Step(WaitKind.EndOfFrame);
        Lifecycle.DestroyWaiting();
        Input.EndFrame();
        Get<Notices>().ShowDue(Clock.UtcNow);
    }

    public void NotifyPaused(bool paused) => Guard.Raise(Paused, listener => listener(paused));

    public void NotifyFocus(bool focused) => Guard.Raise(FocusChanged, listener => listener(focused));

    /// <summary>Asks the host to end the program after this frame.</summary>
    public void Quit() => IsQuitting = true;

    /// <summary>Ends the app: tells everybody, destroys every scene, waits for work in the background and disposes the services, last made first.</summary>
    public void Dispose()
    {
        current = this;
        Guard.Raise(Quitting, static listener => listener());
        Scenes.UnloadAll();
        Background.Dispose();
        Preferences.Save();
        foreach (var service in services.Values.Reverse().OfType<IDisposable>())
        {
            Guard.Run(service, service.Dispose);
        }

        current = null;
    }

    private void Run(FramePhase phase)
    {
        if (!phases.TryGetValue(phase, out var group))
        {
            return;
        }

        // Work may bring along more of it.
        for (var i = 0; i < group.Works.Count; i++)
        {
            Guard.Run(group.Name, group.Works[i]);
        }
    }
}
