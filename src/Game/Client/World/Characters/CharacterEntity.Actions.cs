using Drossmere.Game.Client.Screens.Characters;
using Drossmere.Game.Client.Screens.Floors;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Core;
using Drossmere.Game.Data;
using Drossmere.Game.Presentation.Audio;
using Drossmere.Game.Service;

namespace Drossmere.Game.Client.World.Characters;

/// <summary>The jobs that people do, one after another: the first of the queue is the one at hand.</summary>
public sealed partial class CharacterEntity
{
    private const string CollectAnim = "Work";
    private const string UpgradeAnim = "Knock";
    private const string SleepAnim = "Sleep";
    private const string SleepNow = nameof(SleepNow);

    /// <summary>After a job to which no way leads, the others get their turn so many seconds later.</summary>
    private const float RetryPause = 2;

    private const float HamburgerTime = 0.5f;

    private CharacterAction? curAction;
    private Routine? task;
    private string animBool = "";
    private float checkActionCD;

    private static bool IsDoubleIncome => PlayerCharacter.Instance.PlayerMsg.AdbuffState.DoubleIncomeDate > TimeUtility.Now;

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

    /// <summary>Gives up the job at hand; sleepers and those on their way to the helicopter are left alone.</summary>
    public void CancelCurAction()
    {
        if (curAction == null || (pathState == PathState.DoAction && curAction.actionType is CharacterActionType.Evacuate or CharacterActionType.Sleep))
        {
            return;
        }

        SetBool(animBool, false);
        ShowWorkTool(false);
        GameAudioManager.Instance?.StopMultipleAudio(AudioName.Building, this);
        task?.Stop();
        ClearPath();
        Finish();
    }

    /// <summary>Forgets all jobs but the one at hand.</summary>
    public void RemoveAllAction()
    {
        var first = curAction == null ? 0 : 1;
        actionQueue.RemoveRange(first, actionQueue.Count - first);
    }

    /// <summary>Goes to bed, or lies down where he is put.</summary>
    public void GoSleep(bool rightNow)
    {
        if (rightNow)
        {
            SleepHere();
            return;
        }

        var isFree = curAction == null && pathState == PathState.None;
        AddAction(CharacterActionType.Sleep, buildingManager!.buildingName, buildingManager.FindPathRandomPos(buildingManager.idlePoints, ignoreAdvance: false), index: isFree ? 0 : 1);
    }

    public void CancelSleep()
    {
        if (curAction is { actionType: CharacterActionType.Sleep })
        {
            SetBool(SleepAnim, false);
            Finish();
        }

        actionQueue.RemoveAll(static action => action.actionType == CharacterActionType.Sleep);
    }

    /// <summary>Sets one of the animator's switches and clears the one before.</summary>
    public void SetBool(string param, bool on)
    {
        if (param != animBool && animBool.Length > 0)
        {
            animator.Alive()?.Set(animBool, false);
        }

        if (param.Length > 0)
        {
            animator.Alive()?.Set(param, on);
            animBool = param;
        }
    }

    public void SetTrigger(string param) => animator.Alive()?.Set(param);

    protected override void OnDestroyed() => GameAudioManager.Instance?.StopMultipleAudio(AudioName.Building, this);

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
        if (action.actionType is CharacterActionType.HelpSomeone or CharacterActionType.GetMushRoomReward or CharacterActionType.GetBagZombieReward)
        {
            action.posInt = buildingManager!.door!.OutPosInt;
        }

        if (!SetPath(WayTo(action), action.actionType))
        {
            actionQueue.RemoveAt(0);
            actionQueue.Add(action);
            checkActionCD = RetryPause;
            return;
        }

        curAction = action;
        pathState = PathState.DoAction;
        if (characterModel is { } model)
        {
            model.TaskIconName = action.target?.RewardIcon is { Length: > 0 } icon ? icon : action.actionType == CharacterActionType.Collect ? Config.GoldIcon : model.TaskIconName;
            model.TaskProgress = 0;
            model.CurTaskType = GetActionTaskType(action.actionType);
        }
    }

    private List<PathPosInfo> WayTo(CharacterAction action)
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
            : [];
    }

    /// <summary>He stands where the current job is.</summary>
    private void DoAction(CharacterAction action)
    {
        task?.Stop();
        switch (action.actionType)
        {
            case CharacterActionType.UpgradeFloor when FloorOf(action) is { } floor:
                SetBool(UpgradeAnim, true);
                ShowWorkTool(true);
                GameAudioManager.Instance?.PlayMultipleAudio(AudioName.Building, this);
                floor.SetCharacterModel(characterModel);
                task = StartRoutine(Work(() => CompleteUpgrade(floor), floor.UpgradeTime, canSpeedUp: false));
                break;
            case CharacterActionType.Collect when FloorOf(action) is { } floor:
                SetBool(CollectAnim, true);
                task = StartRoutine(Work(() => CompleteCollect(floor), floor.SpendTime, canSpeedUp: true));
                break;
            case CharacterActionType.TakeHamburger:
                SetBool(CollectAnim, true);
                task = StartRoutine(Work(() => action.target?.OnEnd?.Invoke(), HamburgerTime, canSpeedUp: true));
                break;
            case CharacterActionType.Sleep:
                SetBool(SleepAnim, true);
                break;
            case CharacterActionType.Evacuate:
                ClimbAboard();
                break;
            default:
                // What the job was about is gone.
                Finish();
                break;
        }
    }

    /// <summary>Works for some seconds, twice as fast with the boost for it, then does what the work was for.</summary>
    private IEnumerator<Wait> Work(Action complete, float seconds, bool canSpeedUp)
    {
        for (var elapsed = 0f; elapsed < seconds;)
        {
            yield return Wait.Frame;
            elapsed += Clock.FrameTime * (canSpeedUp && PlayerCharacter.Instance.IsCutTimeCost ? 2 : 1);
            characterModel?.TaskProgress = Math.Min(1, elapsed / seconds);
        }

        SetBool(animBool, false);
        ShowWorkTool(false);
        complete();
        Finish();
    }

    private void CompleteUpgrade(FloorItemModel floor)
    {
        GameAudioManager.Instance?.StopMultipleAudio(AudioName.Building, this);
        floor.SetCharacterModel(null);
        floor.CompleteUpgrade();
        if (floor.CurUpgradeReward is { Amount: > 0, NestData.ItemType: ItemType.Currency } reward)
        {
            RewardPopManager.Instance?.DoRewardPop(reward.IconName, reward.Amount, root!.Position, IsDoubleIncome);
        }
    }

    private void CompleteCollect(FloorItemModel floor)
    {
        ClientService.Instance.ServerService?.CollectFloor(floor.InstanceID);
        GameAudioManager.Instance?.PlaySingleAudio(AudioName.GetGold);
        RewardPopManager.Instance?.DoRewardPop(Config.GoldIcon, floor.AttributeIncome / (IsDoubleIncome ? 2 : 1), root!.Position, IsDoubleIncome);
        CharacterEntityController.Instance?.NotifyCollected();
    }

    /// <summary>The job at hand is over, done or not.</summary>
    private void Finish()
    {
        if (curAction != null)
        {
            actionQueue.Remove(curAction);
            curAction = null;
        }

        pathState = PathState.None;
        if (characterModel is { } model)
        {
            model.TaskProgress = 0;
            model.CurTaskType = actionQueue.Count == 0 ? TaskType.None : model.CurTaskType;
        }
    }

    private void SleepHere()
    {
        ClearPath();
        task?.Stop();
        var cell = buildingManager!.FindPathRandomPos(buildingManager.idlePoints, ignoreAdvance: false);
        InitPosition(cell);
        AddAction(CharacterActionType.Sleep, buildingManager.buildingName, cell, index: 0);
        curAction = actionQueue[0];
        pathState = PathState.DoAction;
        characterModel?.CurTaskType = TaskType.Sleep;
        SetBool(SleepAnim, true);
        SetTrigger(SleepNow);
    }

    private FloorItemModel? FloorOf(CharacterAction action) =>
        BagManager.Instance.GetFloorEntity(action.buildingName.Length > 0 ? action.buildingName : buildingManager!.buildingName, action.posInt);

    private void ShowWorkTool(bool show) => workTool.Alive()?.Active = show;
}
