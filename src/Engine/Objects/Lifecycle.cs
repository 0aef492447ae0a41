/*
 * Brings components to life, gives them their turns and ends them, with the flags in
 * ComponentState deciding which callbacks are still due. Components arrive through Added, Refresh
 * or Build, and Awaken creates and enables them and puts newcomers into the starting list.
 * StartWaiting moves these on into the turn lists that FixedUpdate, Update and LateUpdate run, so
 * it must come first if newcomers are to take part in a frame. Destruction goes through Destroy,
 * at once or by way of Doom and DestroyWaiting. Callbacks may call back into this code, so flags
 * are set before a callback runs.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Drossmere.Engine;

/// <summary>How far a component has come in its life.</summary>
[Flags]
internal enum ComponentState
{
    /// <summary>
    /// Flags add up: a running component has 1 + 2 + 4 = 7, and switching it off leaves 5, so it is
    /// neither created nor started again.
    /// </summary>
    New = 0,
    Created = 1,
    Enabled = 2,
    Started = 4,
    Ended = 8,
}

/// <summary>Calls the components at the moments of their life, each at most as often as promised and in order.</summary>
internal sealed class Lifecycle
{
    private static readonly ConcurrentDictionary<Type, Turns> TurnsOfTypes = new();

    private readonly List<Component> starting = [];
    private readonly TurnList fixedUpdates = new();
    private readonly TurnList updates = new();
    private readonly TurnList lateUpdates = new();
    private readonly List<(Mortal What, double Due)> doomed = [];
    /// <summary>
    /// Components that wait for the outermost Build to finish; holds counts how deeply Build calls
    /// are nested.
    /// </summary>
    private List<Component> held = [];
    private int holds;

    /// <summary>What a component wants to be called for, so that nobody is called in vain.</summary>
    [Flags]
    private enum Turns
    {
        None = 0,
        FixedUpdate = 1,
        Update = 2,
        LateUpdate = 4,
    }

    /// <summary>Builds a tree of objects whole before any of its components comes to life.</summary>
    public void Build(Action recipe)
    {
        // Remembers where this recipe's components begin, so that a failed inner Build drops its
        // own and keeps those of the outer one.
        var before = held.Count;
        holds++;
        try
        {
            recipe();
        }
        catch
        {
            // What a failed recipe leaves behind never comes to life.
            held.RemoveRange(before, held.Count - before);
            throw;
        }
        finally
        {
            holds--;
        }

        if (holds > 0)
        {
            return;
        }

        // The list is swapped first because callbacks in Awaken may call Build again, which must
        // not change the list being walked.
        var built = held;
        held = [];
        Awaken(built);
    }

    public void Added(Component component) => AwakenOrHold([component]);

    /// <summary>Follows a change of the object's activity through its whole tree.</summary>
    public void Refresh(SceneObject root)
    {
        // Collected beforehand, since callbacks may change the tree during the loop.
        var components = new List<Component>();
        root.Collect(components);
        if (root.ActiveInHierarchy)
        {
            AwakenOrHold(components);
            return;
        }

        foreach (var component in components)
        {
            // One of those before may have switched the object on again.
            if (!component.Object.ActiveInHierarchy)
            {
                Disable(component);
                component.OnHidden();
            }
        }

        App.Current.Routines.StopInactive();
    }

    public void Refresh(Component component)
    {
        if (component.Enabled)
        {
            AwakenOrHold([component]);
        }
        else
        {
            Disable(component);
        }
    }

    /// <summary>
    /// Walks by index because OnStarted may add components, which then start in this same call. One
    /// that was switched off and on while waiting is listed twice; the Started flag skips the
    /// second entry.
    /// </summary>
    public void StartWaiting()
    {
        for (var i = 0; i < starting.Count; i++)
        {
            var component = starting[i];
            if (!component.IsActiveAndEnabled || component.State.HasFlag(ComponentState.Started))
            {
                continue;
            }

            component.State |= ComponentState.Started;
            Call(component, static c => c.OnStarted());
            Enlist(component);
        }

        starting.Clear();
    }

    public void FixedUpdate() => fixedUpdates.Run(static component => component.OnFixedUpdate());

    public void Update() => updates.Run(static component => component.OnUpdate());

    public void LateUpdate() => lateUpdates.Run(static component => component.OnLateUpdate());

    /// <summary>Destroys at the end of a frame, the current one or the first after <paramref name="delay"/> seconds of game time.</summary>
    public void Doom(Mortal what, double delay) => doomed.Add((what, App.Current.Clock.GameTime + delay));

    /// <summary>
    /// With a delay of 2 at game time 10 an entry is due at 12 and stays while the clock shows
    /// 11.9. Entries destroyed by other means are dropped early.
    /// </summary>
    public void DestroyWaiting()
    {
        for (var i = 0; i < doomed.Count; i++)
        {
            var (what, due) = doomed[i];
            if (due > App.Current.Clock.GameTime && !what.IsDestroyed)
            {
                continue;
            }

            // Stepping back keeps the entry that slides into this place from being skipped.
            doomed.RemoveAt(i--);
            Destroy(what);
        }
    }

    public void Destroy(Mortal what)
    {
        if (what.IsDestroyed)
        {
            return;
        }

        if (what is Component component)
        {
            component.Object.Remove(component);
            End(component);
            return;
        }

        var target = (SceneObject)what;
        if (target.IsEnding)
        {
            return;
        }

        // From here on the whole tree counts as inactive, so no callback can awaken a part of it
        // again, and a nested Destroy of it returns above.
        target.BeginEnd();
        var components = new List<Component>();
        target.Collect(components);
        // Disabling everything first lets OnDisabled still find the other parts before the loop
        // below ends them.
        foreach (var part in components)
        {
            Disable(part);
        }

        foreach (var part in components)
        {
            End(part);
        }

        target.Detach();
    }

    /// <summary>
    /// An exception stops here only if Guard.Report returns true; otherwise it reaches the caller.
    /// </summary>
    private static void Call(Component component, Action<Component> callback)
    {
        try
        {
            callback(component);
        }
        catch (Exception exception) when (Guard.Report(component, exception))
        {
            // The others go on.
        }
    }

    /// <summary>
    /// Reflection finds the most derived version of each method, so an override in a base class
    /// counts too. Walker overrides only OnUpdate and gets Update.
    /// </summary>
    private static Turns TurnsOf(Type type)
    {
        bool Overrides(string name) => type.GetMethod(name, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public)!.DeclaringType != typeof(Component);
        return (Overrides(nameof(Component.OnFixedUpdate)) ? Turns.FixedUpdate : 0)
            | (Overrides(nameof(Component.OnUpdate)) ? Turns.Update : 0)
            | (Overrides(nameof(Component.OnLateUpdate)) ? Turns.LateUpdate : 0);
    }

    private void AwakenOrHold(List<Component> components)
    {
        if (holds > 0)
        {
            held.AddRange(components);
        }
        else
        {
            Awaken(components);
        }
    }

    /// <summary>
    /// Two passes, so that OnEnabled finds the whole batch created. Creation needs only an active
    /// object, enabling also the component's own switch. Whatever is skipped here comes back
    /// through a later Refresh.
    /// </summary>
    private void Awaken(List<Component> components)
    {
        foreach (var component in components)
        {
            if (component.Object.ActiveInHierarchy && !component.IsDestroyed && !component.State.HasFlag(ComponentState.Created))
            {
                component.State |= ComponentState.Created;
                Call(component, static c => c.OnCreated());
            }
        }

        foreach (var component in components)
        {
            if (!component.IsActiveAndEnabled || !component.State.HasFlag(ComponentState.Created) || component.State.HasFlag(ComponentState.Enabled))
            {
                continue;
            }

            component.State |= ComponentState.Enabled;
            Call(component, static c => c.OnEnabled());
            if (component.State.HasFlag(ComponentState.Started))
            {
                Enlist(component);
            }
            else
            {
                starting.Add(component);
            }
        }
    }

    private void Disable(Component component)
    {
        if (!component.State.HasFlag(ComponentState.Enabled))
        {
            return;
        }

        // Cleared before OnDisabled, so that a nested call returns at once.
        component.State &= ~ComponentState.Enabled;
        fixedUpdates.Remove(component);
        updates.Remove(component);
        lateUpdates.Remove(component);
        Call(component, static c => c.OnDisabled());
    }

    private void End(Component component)
    {
        if (component.State.HasFlag(ComponentState.Ended))
        {
            return;
        }

        component.State |= ComponentState.Ended;
        Disable(component);
        if (component.State.HasFlag(ComponentState.Created))
        {
            Call(component, static c => c.OnDestroyed());
        }

        App.Current.Routines.StopAll(component);
        // Set last, because a destroyed component equals null and OnDestroyed may still compare
        // it.
        component.IsDestroyed = true;
    }

    /// <summary>
    /// OnStarted may have switched the component off, hence the check for Enabled.
    /// </summary>
    private void Enlist(Component component)
    {
        if (!component.State.HasFlag(ComponentState.Enabled))
        {
            return;
        }

        var turns = TurnsOfTypes.GetOrAdd(component.GetType(), TurnsOf);
        if (turns.HasFlag(Turns.FixedUpdate))
        {
            fixedUpdates.Add(component);
        }

        if (turns.HasFlag(Turns.Update))
        {
            updates.Add(component);
        }

        if (turns.HasFlag(Turns.LateUpdate))
        {
            lateUpdates.Add(component);
        }
    }

    /// <summary>Components in the order in which they joined; may change while it runs.</summary>
    private sealed class TurnList
    {
        private readonly List<Component?> components = [];
        /// <summary>
        /// Maps each member to its index in components; gaps counts the empty places there.
        /// </summary>
        private readonly Dictionary<Component, int> places = [];
        private int gaps;

        public void Add(Component component)
        {
            if (places.TryAdd(component, components.Count))
            {
                components.Add(component);
            }
        }

        public void Remove(Component component)
        {
            if (places.Remove(component, out var place))
            {
                // Leaves a gap instead of closing up, so that a loop in Run keeps its indexes.
                components[place] = null;
                gaps++;
            }
        }

        public void Run(Action<Component> turn)
        {
            // Who joins in the middle gets the first turn in the next frame.
            var count = components.Count;
            for (var i = 0; i < count; i++)
            {
                if (components[i] is { } component)
                {
                    Call(component, turn);
                }
            }

            // Closes up only after the loop and when more than half is empty: of 10 places, 5 gaps
            // stay and 6 are removed.
            if (gaps * 2 > components.Count)
            {
                Close();
            }
        }

        private void Close()
        {
            components.RemoveAll(static component => component is null);
            for (var i = 0; i < components.Count; i++)
            {
                // Indexes have shifted: with three gaps between A and B, B moves from 4 to 1.
                places[components[i]!] = i;
            }

            gaps = 0;
        }
    }
}
