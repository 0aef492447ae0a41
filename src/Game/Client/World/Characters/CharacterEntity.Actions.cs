using System.Numerics;
using Drossmere.Core;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Presentation.Audio;
using Drossmere.Rules.Data;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.World.Characters;

/// <summary>The jobs that people do, one after another: the first of the queue is the one at hand.</summary>
public sealed partial class CharacterEntity
{
    /// <summary>After a job to which no way leads, the others get their turn so many seconds later.</summary>
    private const float RetryPause = 2;

    private const float HamburgerTime = 0.5f;

    private readonly List<CharacterAction> actionQueue = [];
    private CharacterAction? curAction;
    private Routine? task;
    private float checkActionCD;

    public IReadOnlyList<CharacterAction> ActionQueue => actionQueue;

    public static TaskType GetActionTaskType(CharacterActionType actionType) => actionType switch
    {
        CharacterActionType.UpgradeFloor => TaskType.Build,
        CharacterActionType.Collect or CharacterActionType.TakeHamburger => TaskType.Collect,
        CharacterActionType.HelpSomeone => TaskType.HelpSB,
        CharacterActionType.GetMushRoomReward => TaskType.MushRoom,
        CharacterActionType.GetBagZombieReward => TaskType.BagZombie,
        CharacterActionType.Sleep => TaskType.Sleep,
        _ => TaskType.None,
    };

    /// <summary>Queues a job, last unless a place is given.</summary>
    public void AddAction(CharacterActionType actionType, string buildingName, Vec3PosInt posInt, IPathTarget? target = null, int index = -1)
    {
        var action = new CharacterAction { actionType = actionType, buildingName = buildingName, posInt = posInt, target = target };
        actionQueue.Insert(index < 0 || index >= actionQueue.Count ? actionQueue.Count : index, action);
    }

    /// <summary>The job at hand is over, done or not.</summary>
    public void ClearCurAction()
    {
        if (actionQueue.Count > 0)
        {
            actionQueue.RemoveAt(0);
        }

        curAction = null;
    }

    /// <summary>Gives up the job at hand; sleepers and those on their way to the helicopter are left alone.</summary>
    public void CancelCurAction()
    {
        if (curAction is not { } action || (pathState == PathState.DoAction && action.actionType is CharacterActionType.Evacuate or CharacterActionType.Sleep))
        {
            return;
        }

        task?.Stop();
        StopWorking();
        ClearPath();
        Finish();
        GiveUp(action);
    }

    /// <summary>Forgets all jobs but the one at hand.</summary>
    public void RemoveAllAction()
    {
        var first = curAction == null ? 0 : 1;
        var dropped = actionQueue.GetRange(first, actionQueue.Count - first);
        actionQueue.RemoveRange(first, dropped.Count);
        dropped.ForEach(GiveUp);
    }

    /// <summary>Goes to bed after the job at hand, or lies down at once, wherever he is.</summary>
    public void GoSleep(bool rightNow)
    {
        if (rightNow)
        {
            SleepRightNow();
            return;
        }

        var isFree = curAction == null && pathState == PathState.None;
        AddAction(CharacterActionType.Sleep, buildingManager!.buildingName, FreeBed(), index: isFree ? 0 : 1);
    }

    public void CancelSleep()
    {
        if (curAction is { actionType: CharacterActionType.Sleep })
        {
            SetBool(Sleep, false);
            Finish();
        }

        actionQueue.RemoveAll(static action => action.actionType == CharacterActionType.Sleep);
    }

    private void CheckActionQueue()
    {
        if (checkActionCD > 0)
        {
            checkActionCD -= Clock.FrameTime;
            return;
        }

        if (LockAction || pathState != PathState.None || curAction != null || FloorEntityManagerController.Instance is { InitCompleted: false })
        {
            return;
        }

        if (actionQueue.Count == 0)
        {
            characterModel?.CurTaskType = TaskType.None;
            return;
        }

        var action = actionQueue[0];
        if (action.IsOutdoors)
        {
            action.posInt = buildingManager!.door!.OutPosInt;
        }

        var way = WayTo(action);
        if (way == null || !SetPath(way, action.actionType))
        {
            actionQueue.RemoveAt(0);
            actionQueue.Add(action);
            checkActionCD = way == null ? 0 : RetryPause;
            return;
        }

        curAction = action;
        pathState = PathState.DoAction;
        characterModel?.ShowTask(GetActionTaskType(action.actionType), action.actionType switch
        {
            CharacterActionType.Collect => Config.GoldIcon,
            CharacterActionType.UpgradeFloor => "hammer",
            _ => action.target?.RewardIcon,
        });
    }

    /// <summary>The way to a job, perhaps in another building; none when there is no such building.</summary>
    private List<PathPosInfo>? WayTo(CharacterAction action)
    {
        var here = buildingManager!;
        if (action.buildingName.Length == 0 || action.buildingName == here.buildingName)
        {
            return here.FindPath(PosInfo.posInt, action.posInt, force: true);
        }

        return FloorEntityManagerController.Instance?.GetManager(action.buildingName) is { } there
            ? [
                .. here.FindPath(PosInfo.posInt, here.door!.OutPosInt, force: true), .. here.door.OutPaths,
                .. there.door!.InPaths, .. there.FindPath(there.door.OutPosInt, action.posInt, force: true),
            ]
            : null;
    }

    /// <summary>He stands where the current job is.</summary>
    private void DoAction(CharacterAction action)
    {
        task?.Stop();
        if (!Begin(action))
        {
            Finish();
            GiveUp(action);
        }
    }

    /// <summary>False when what the job was about is gone.</summary>
    private bool Begin(CharacterAction action)
    {
        switch (action.actionType)
        {
            case CharacterActionType.UpgradeFloor when FloorOf(action) is { } floor:
                SetBool(UpgradeAnim, true);
                Show(workTool, true);
                GameAudioManager.Instance.PlayMultipleAudio(AudioName.Building, this);
                floor.SetCharacterModel(characterModel);
                task = StartRoutine(Work(() => UpgradeComplete(floor), floor.UpgradeTime, canSpeedUp: false));
                return true;
            case CharacterActionType.Collect when FloorOf(action) is { } floor:
                SetBool(CollectAnim, true);
                task = StartRoutine(Work(() => CollectComplete(floor), floor.SpendTime, canSpeedUp: true));
                return true;
            case CharacterActionType.TakeHamburger when action.target?.Target.IsAlive() == true:
                SetBool(CollectAnim, true);
                task = StartRoutine(Work(() => action.target.OnReached(), HamburgerTime, canSpeedUp: true));
                return true;
            case CharacterActionType.Sleep:
                LieDown();
                return true;
            case CharacterActionType.Evacuate:
                return ClimbAboard();
            default:
                return action.IsOutdoors && GoOut(action.target);
        }
    }

    /// <summary>Lets the time pass that some work takes, twice as fast with the boost for it. His bubble shows how far he is.</summary>
    internal IEnumerator<Wait> SpendTime(float seconds, bool canSpeedUp = true)
    {
        for (var elapsed = 0f; elapsed < seconds;)
        {
            yield return Wait.Frame;
            elapsed += Clock.FrameTime * (canSpeedUp && PlayerCharacter.Instance.IsCutTimeCost ? 2 : 1);
            characterModel?.TaskProgress = Math.Min(1, elapsed / seconds);
        }
    }

    /// <summary>Works for some seconds, then does what the work was for.</summary>
    private IEnumerator<Wait> Work(Action complete, float seconds, bool canSpeedUp)
    {
        yield return Wait.For(SpendTime(seconds, canSpeedUp));
        StopWorking();
        Finish();
        complete();
    }

    private void UpgradeComplete(FloorItemModel floor)
    {
        var gift = floor.NextReward;
        floor.SetCharacterModel(null);
        floor.CompleteUpgrade();
        if (gift is { Amount: > 0, NestData.ItemType: ItemType.Currency })
        {
            RewardPopManager.Instance.DoRewardPop(gift.IconName, gift.Amount, root!.Position, gift.TargetType == TargetType.Gold && PlayerCharacter.Instance.IsDoubleIncome);
        }
    }

    private void CollectComplete(FloorItemModel floor)
    {
        ClientService.Instance.ServerService?.CollectFloor(floor.InstanceID);
        GameAudioManager.Instance.PlaySingleAudio(AudioName.GetGold);
        var isDouble = PlayerCharacter.Instance.IsDoubleIncome;
        RewardPopManager.Instance.DoRewardPop(Config.GoldIcon, floor.AttributeIncome / (isDouble ? 2 : 1), root!.Position, isDouble);
        CharacterEntityController.Instance?.NotifyCollected();
    }

    private void StopWorking()
    {
        if (animBool is CollectAnim or UpgradeAnim)
        {
            SetBool(animBool, false);
        }

        StopHammering();
    }

    private void StopHammering()
    {
        Show(workTool, false);
        GameAudioManager.Instance.StopMultipleAudio(AudioName.Building, this);
    }

    /// <summary>He is free again, and takes the next job if there is one.</summary>
    private void Finish()
    {
        if (curAction != null)
        {
            ClearCurAction();
        }

        pathState = PathState.None;
        characterModel?.TaskProgress = 0;
        if (actionQueue.Count == 0)
        {
            characterModel?.CurTaskType = TaskType.None;
        }
    }

    /// <summary>Nobody does the job any more, so what it was about can be given to others.</summary>
    private void GiveUp(CharacterAction action)
    {
        action.target?.OnCancel();
        if (action.actionType == CharacterActionType.UpgradeFloor)
        {
            FloorOf(action)?.CancelUpgrade();
        }
    }

    private Vec3PosInt FreeBed() => buildingManager!.FindPathRandomPos(buildingManager.idlePoints, ignoreAdvance: false);

    private void SleepRightNow()
    {
        ClearPath();
        var cell = FreeBed();
        InitPosition(cell);
        AddAction(CharacterActionType.Sleep, buildingManager!.buildingName, cell, index: 0);
        curAction = actionQueue[0];
        pathState = PathState.DoAction;
        characterModel?.CurTaskType = TaskType.Sleep;
        LieDown();
        root!.LocalRotation = targetRotation;
        SetTrigger(SleepNow);
    }

    /// <summary>Along the room, so that neither feet nor head are in a wall.</summary>
    private void LieDown()
    {
        targetRotation = Quaternion.Identity;
        SetBool(Sleep, true);
    }

    private FloorItemModel? FloorOf(CharacterAction action) =>
        BagManager.Instance.GetFloorEntity(action.buildingName.Length > 0 ? action.buildingName : buildingManager!.buildingName, action.posInt);
}
