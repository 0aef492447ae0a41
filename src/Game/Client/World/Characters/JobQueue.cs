using Drossmere.Game.Client.Screens.Menu;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Building;
using Drossmere.Rules.Data;

namespace Drossmere.Game.Client.World.Characters;

/// <summary>What somebody has been asked to do. Once he is free he sets out for the first job, which stays the first until it is over.</summary>
internal sealed class JobQueue(CharacterEntity person)
{
    /// <summary>After a job to which no way leads, the others get their turn so many seconds later.</summary>
    private const float RetryPause = 2;

    private readonly List<CharacterAction> jobs = [];
    private float pause;

    public IReadOnlyList<CharacterAction> All => jobs;

    /// <summary>The job at hand.</summary>
    public CharacterAction? Current { get; private set; }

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

        PutGoldOff();
        var job = jobs[0];
        if (job.IsOutdoors)
        {
            job.posInt = person.buildingManager!.door!.OutPosInt;
        }

        var way = WayTo(job);
        if (way == null || !person.SetPath(way, job.actionType))
        {
            jobs.RemoveAt(0);
            jobs.Add(job);
            pause = way == null ? 0 : RetryPause;
            return;
        }

        Begin();
        person.characterModel?.ShowTask(CharacterEntity.GetActionTaskType(job.actionType), job.actionType switch
        {
            CharacterActionType.Collect => Config.GoldIcon,
            CharacterActionType.UpgradeFloor => "hammer",
            _ => job.target?.RewardIcon,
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

    /// <summary>When the player only waits for the last rooms, nobody lets him wait for gold that he has no more use for.</summary>
    private void PutGoldOff()
    {
        if (jobs[0].actionType == CharacterActionType.Collect && ViewModelManager.Instance.GetViewModel<MainMenuViewModel>() is { IsLastWork: true }
            && jobs.Find(static job => job.actionType == CharacterActionType.UpgradeFloor) is { } work)
        {
            jobs.Remove(work);
            jobs.Insert(0, work);
        }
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
