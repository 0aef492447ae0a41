using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Building;
using Drossmere.Rules.Data;

namespace Drossmere.Game.Client.World.Characters;

/// <summary>What somebody has been asked to do. Whatever he sets out for becomes the first job, and stays it until it is over.</summary>
public sealed class JobQueue(CharacterEntity person)
{
    /// <summary>When no way leads to any job, he looks again so many seconds later.</summary>
    private const float RetryPause = 2;

    private readonly List<CharacterAction> jobs = [];
    private float pause;

    public IReadOnlyList<CharacterAction> All => jobs;

    /// <summary>The job at hand.</summary>
    public CharacterAction? Current { get; private set; }

    /// <summary>Who is free does first what he was asked for, and fetches gold when there is nothing else.</summary>
    public static IEnumerable<T> InTurn<T>(IEnumerable<T> jobs, Func<T, CharacterActionType> typeOf) => jobs.OrderBy(job => !IsUrgent(typeOf(job)));

    /// <summary>Whether somebody waits for it.</summary>
    public static bool IsUrgent(CharacterActionType job) => job != CharacterActionType.Collect;

    /// <summary>Adds a job, last unless there is such a place.</summary>
    public void Add(CharacterAction job, int index) => jobs.Insert(index < 0 || index >= jobs.Count ? jobs.Count : index, job);

    /// <summary>Sets out for the next job when he can.</summary>
    public void Update(float seconds)
    {
        if (pause > 0)
        {
            pause -= seconds;
            return;
        }

        if (person.LockAction || person.pathState != PathState.None || Current != null || FloorEntityManagerController.Instance is { InitCompleted: false })
        {
            return;
        }

        if (jobs.Count == 0)
        {
            person.characterModel?.CurTaskType = TaskType.None;
            return;
        }

        if (InTurn(jobs, static job => job.actionType).FirstOrDefault(SetsOutFor) is not { } chosen)
        {
            pause = RetryPause;
            return;
        }

        jobs.Remove(chosen);
        jobs.Insert(0, chosen);
        Begin();
        person.characterModel?.ShowTask(CharacterEntity.GetActionTaskType(chosen.actionType), chosen.actionType switch
        {
            CharacterActionType.Collect => Config.GoldIcon,
            CharacterActionType.UpgradeFloor => "hammer",
            _ => chosen.target?.RewardIcon,
        });
    }

    /// <summary>The first job is at hand now.</summary>
    public void Begin()
    {
        Current = jobs[0];
        person.SetPathState(PathState.DoAction);
    }

    /// <summary>The first job is over, done or not.</summary>
    public void End()
    {
        if (jobs.Count > 0)
        {
            jobs.RemoveAt(0);
        }

        Current = null;
    }

    /// <summary>Forgets all jobs but the one at hand, and tells which they were.</summary>
    public List<CharacterAction> DropWaiting()
    {
        var first = Current == null ? 0 : 1;
        var dropped = jobs.GetRange(first, jobs.Count - first);
        jobs.RemoveRange(first, dropped.Count);
        return dropped;
    }

    public void DropSleep() => jobs.RemoveAll(static job => job.actionType == CharacterActionType.Sleep);

    /// <summary>False when no way leads there now.</summary>
    private bool SetsOutFor(CharacterAction job)
    {
        if (job.IsOutdoors)
        {
            job.posInt = person.buildingManager!.door!.OutPosInt;
        }

        return WayTo(job) is { } way && person.SetPath(way, job.actionType);
    }

    /// <summary>The way to a job, perhaps in another building; none when there is no such building.</summary>
    private List<PathPosInfo>? WayTo(CharacterAction job)
    {
        var (here, start) = (person.buildingManager!, person.PosInfo.posInt);
        if (job.buildingName.Length == 0 || job.buildingName == here.buildingName)
        {
            return here.FindPath(start, job.posInt, force: true);
        }

        return FloorEntityManagerController.Instance?.GetManager(job.buildingName) is { } there
            ? [
                .. here.FindPath(start, here.door!.OutPosInt, force: true), .. here.door.OutPaths,
                .. there.door!.InPaths, .. there.FindPath(there.door.OutPosInt, job.posInt, force: true),
            ]
            : null;
    }
}
