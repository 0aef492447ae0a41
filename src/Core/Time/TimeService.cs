namespace Drossmere.Core;

/// <summary>Lives through all scenes, counts the seconds for everybody and runs what is to happen later.</summary>
public sealed class TimeService : Component
{
    private float sinceSecond;

    /// <summary>Once a second while game time runs; the time over is dropped, so show times from the clock and not by counting.</summary>
    public event Action? OnSecondEvent;

    /// <summary>Once a second of game time, without a drift.</summary>
    public event Action? OnRealSecondEvent;

    /// <summary>Null, with a line in the log, before the start scene has made it.</summary>
    public static TimeService? Instance
    {
        get
        {
            var service = App.Current.Scenes.Single<TimeService>();
            if (!service.IsAlive())
            {
                Log.Error("Can not find TimeService instance");
            }

            return service;
        }
    }

    /// <summary>
    /// Waits in real time, whatever the game's speed, and runs the action. After the computer has slept the time of day
    /// decides, so that nothing comes late by the length of the sleep.
    /// </summary>
    public static IEnumerator<Wait> CreateScheduledAction(Action action, TimeSpan delay)
    {
        var clock = Clock;
        var due = clock.RealTime + delay.TotalSeconds;
        var timeOfDay = clock.UtcNow + delay;
        yield return Wait.Until(() => clock.RealTime >= due || clock.UtcNow >= timeOfDay);
        action();
    }

    public static IEnumerator<Wait> CreateScheduledAction(Action action, double seconds) => CreateScheduledAction(action, TimeSpan.FromSeconds(seconds));

    /// <summary>Runs the action when the other routine has ended.</summary>
    public static IEnumerator<Wait> CreateScheduledAction(IEnumerator<Wait> handler, Action action)
    {
        yield return Wait.For(handler);
        action();
    }

    /// <summary>Runs a routine that goes on when the caller's object is gone; stop it by its handle.</summary>
    public Routine StartTask(IEnumerator<Wait> routine) => StartRoutine(routine);

    public void StopTask(Routine? routine) => routine?.Stop();

    protected override void OnStarted() => Every(1, () => Guard.Raise(OnRealSecondEvent, static listener => listener()), delay: 1);

    protected override void OnUpdate()
    {
        sinceSecond += Clock.FrameTime;
        if (sinceSecond > 1)
        {
            sinceSecond = 0;
            Guard.Raise(OnSecondEvent, static listener => listener());
        }
    }
}
