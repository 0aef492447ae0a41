namespace Drossmere.Engine;

/// <summary>Keeps the running routines and gives each its turn, in the order in which they were started.</summary>
internal sealed class RoutineRunner
{
    private readonly List<Routine> routines = [];

    public Routine Start(Component owner, IEnumerator<Wait> steps)
    {
        var routine = new Routine(owner, steps);
        if (owner.IsDestroyed || !owner.Object.ActiveInHierarchy)
        {
            Log.Warning($"{owner} is switched off and cannot start a routine");
            routine.Stop();
            return routine;
        }

        routines.Add(routine);
        routine.Advance(App.Current.Clock);
        return routine;
    }

    public void Step(WaitKind moment)
    {
        var clock = App.Current.Clock;
        for (var (i, count) = (0, routines.Count); i < count; i++)
        {
            routines[i].Step(moment, clock);
        }

        routines.RemoveAll(static routine => !routine.IsRunning);
    }

    public void StopAll(Component owner) => Stop(routine => ReferenceEquals(routine.Owner, owner));

    /// <summary>A routine ends when its object is switched off, not when only its component is.</summary>
    public void StopInactive() => Stop(static routine => !routine.Owner.Object.ActiveInHierarchy);

    private void Stop(Predicate<Routine> which)
    {
        foreach (var routine in routines)
        {
            if (which(routine))
            {
                routine.Stop();
            }
        }
    }
}
