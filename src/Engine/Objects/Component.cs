namespace Drossmere.Engine;

/// <summary>
/// Something that an object is or does. Its settings are properties, given before it is added. Its life: created,
/// enabled, started before its first frame, updated, updated late, disabled, destroyed.
/// </summary>
public abstract class Component : Mortal
{
    private SceneObject? owner;
    private bool enabled = true;

    /// <summary>The object it belongs to.</summary>
    public SceneObject Object => owner ?? throw new InvalidOperationException($"{GetType().Name} was not added to an object.");

    public bool HasObject => owner is not null;

    /// <summary>Its own switch; it lives only while its object is active too.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value)
            {
                return;
            }

            enabled = value;
            if (owner is { ActiveInHierarchy: true })
            {
                App.Current.Lifecycle.Refresh(this);
            }
        }
    }

    public bool IsActiveAndEnabled => enabled && !IsDestroyed && owner is { ActiveInHierarchy: true };

    internal ComponentState State { get; set; }

    protected static Clock Clock => App.Current.Clock;

    /// <summary>The app's dice; a test may give it loaded ones.</summary>
    protected static Random Dice => App.Current.Get<Random>();

    /// <summary>Runs the script until its first wait, then frame by frame.</summary>
    public Routine StartRoutine(IEnumerator<Wait> steps) => App.Current.Routines.Start(this, steps);

    public void StopRoutines() => App.Current.Routines.StopAll(this);

    /// <summary>Calls <paramref name="action"/> once after some game time.</summary>
    public Routine After(double seconds, Action action) => StartRoutine(Delayed(seconds, action));

    /// <summary>Calls <paramref name="action"/> again and again, first after <paramref name="delay"/> seconds of game time.</summary>
    public Routine Every(double seconds, Action action, double delay = 0) => StartRoutine(Repeated(seconds, action, delay));

    public T? Get<T>() where T : class => Object.Get<T>();

    public override string ToString() => $"{GetType().Name} of {owner?.Path ?? "no object"}";

    /// <summary>Once, when the object is active for the first time; in a loaded scene on all objects before any of them starts.</summary>
    protected internal virtual void OnCreated()
    {
    }

    protected internal virtual void OnEnabled()
    {
    }

    /// <summary>Once, before its first frame.</summary>
    protected internal virtual void OnStarted()
    {
    }

    protected internal virtual void OnFixedUpdate()
    {
    }

    protected internal virtual void OnUpdate()
    {
    }

    /// <summary>After all updates and routines of the frame.</summary>
    protected internal virtual void OnLateUpdate()
    {
    }

    protected internal virtual void OnDisabled()
    {
    }

    /// <summary>Only for components that were created.</summary>
    protected internal virtual void OnDestroyed()
    {
    }

    /// <summary>Its object has been switched off, whether the component itself was enabled or not.</summary>
    internal virtual void OnHidden()
    {
    }

    internal void Attach(SceneObject target)
    {
        if (owner is not null)
        {
            throw new InvalidOperationException($"{this} belongs to an object already.");
        }

        owner = target;
    }

    private static IEnumerator<Wait> Delayed(double seconds, Action action)
    {
        yield return Wait.Seconds(seconds);
        action();
    }

    private static IEnumerator<Wait> Repeated(double seconds, Action action, double delay)
    {
        // Counted from call to call, so that the rest of a frame is not lost each time.
        for (var due = Clock.GameTime + delay; ; due = Math.Max(due + seconds, Clock.GameTime))
        {
            yield return Wait.Seconds(due - Clock.GameTime);
            action();
        }
    }
}
