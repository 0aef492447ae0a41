using System.Numerics;
using Drossmere.Core;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Evacuation;
using Drossmere.Game.Presentation.Figures;

namespace Drossmere.Game.Client.World.Characters;

/// <summary>
/// One of the player's people in the level: takes one job after another, walks to it and does it. How he does each of these,
/// his parts know; here is what others can ask of him.
/// </summary>
public sealed class CharacterEntity : Actor
{
    // What the animators of people understand.

    /// <summary>One of the three values below.</summary>
    public const string StairAnim = "Stair";

    /// <summary>0 to 1: calls for help.</summary>
    public const string HelpAnim = "Help";
    public const string CollectAnim = "Work";
    public const string UpgradeAnim = "Knock";
    public const string Attack = nameof(Attack);
    public const string Happy = nameof(Happy);
    public const string Sleep = nameof(Sleep);

    internal const float ClimbsUp = 0;
    internal const float OnLevelGround = 0.5f;
    internal const float ClimbsDown = 1;

    /// <summary>So far before his work, or before a blocked cell, somebody stops.</summary>
    internal const float WorkDistance = 0.4f;

    private const float TakeDistance = 0.2f;

    /// <summary>Lies there at once, without lying down.</summary>
    private const string SleepNow = nameof(SleepNow);

    private readonly JobQueue jobs;
    private readonly Handiwork work;
    private readonly Outing outing;
    private readonly HouseWalker walker;
    private readonly Stroll stroll;
    private Action<string, Vec3PosInt>? pathEndCallback;
    private SceneObject? emojiContent;

    public CharacterEntity()
    {
        (jobs, work, outing) = (new JobQueue(this), new Handiwork(this), new Outing(this));
        (walker, stroll) = (new HouseWalker(this, Route), new Stroll(this));
    }

    /// <summary>The body.</summary>
    public SceneObject root => Object;

    /// <summary>In his hand while he improves a room.</summary>
    public SceneObject? workTool { get; init; }

    /// <summary>In his hand while he is outdoors.</summary>
    public SceneObject? attackTool { get; init; }

    /// <summary>From his feet to where his bubble floats.</summary>
    public Vector3 uiOffset { get; init; } = new(0, 0.95f, 0);

    public float moveSpeed { get; init; } = 1;

    public float rotateSpeed { get; init; } = 2;

    /// <summary>Makes somebody walk and turn faster, never slower.</summary>
    public float ActionSpeed { get; set => field = Math.Max(1, value); } = 1;

    /// <summary>What he does by himself now and then.</summary>
    public Skill? skill { get; set; }

    public CharacterItemModel? characterModel { get; set; }

    /// <summary>The building somebody is in.</summary>
    public FloorEntityManager? buildingManager { get; set; }

    /// <summary>Somebody from outside who only came for the helicopter.</summary>
    public bool isSurvival { get; private set; }

    public PathState pathState { get; private set; }

    /// <summary>Neither strolls nor takes a job.</summary>
    public bool LockAction { get; set; }

    public IReadOnlyList<CharacterAction> ActionQueue => jobs.All;

    /// <summary>The point reached last: where somebody stands.</summary>
    public PathPosInfo PosInfo => Route.Here;

    /// <summary>Whether there is still some way to go.</summary>
    public bool HasPath => Route.Next != null;

    internal Route Route { get; } = new();

    /// <summary>Whether he has nothing to do.</summary>
    internal bool IsFree => pathState == PathState.None && jobs.All.Count == 0;

    /// <summary>Leads him over open ground.</summary>
    internal BranchNPC? branchNpc { get; private set; }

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

    public void SetPathState(PathState state) => pathState = state;

    /// <summary>Wakes the skill that his row names.</summary>
    public void InitSkill()
    {
        if (skill != null && characterModel is { NestData.SkillID: { Length: > 0 } skillID })
        {
            skill.Initialize(this, skillID);
        }
    }

    public void UnlockCharacter() => characterModel?.UnlockCharacter();

    public void SetAnimatorSpeed(float speed) => animator.Alive()?.Speed = speed;

    /// <summary>Says something without words: a picture over his head for some seconds.</summary>
    public void SetEmoji(Template emoji, float emojiDuration)
    {
        SceneObject.Destroy(emojiContent);
        emojiContent = emoji.Make(Object);
        emojiContent.LocalPosition = uiOffset;
        SceneObject.Destroy(emojiContent, emojiDuration);
    }

    /// <summary>Takes a new way; somebody on a ladder first climbs to its end. False when there is no way to go.</summary>
    /// <param name="newPath">Leaves even a ladder at once.</param>
    public bool SetPath(IReadOnlyList<PathPosInfo> infos, CharacterActionType actionType, bool newPath = false) => Route.Take(infos, leavesLadder: newPath, stopBefore: actionType switch
    {
        CharacterActionType.UpgradeFloor or CharacterActionType.Collect => WorkDistance,
        CharacterActionType.TakeHamburger => TakeDistance,
        _ => 0,
    });

    /// <summary>Told once, with the building and the cell, when the current way ends.</summary>
    public void SetPathEndAction(Action<string, Vec3PosInt>? action) => pathEndCallback = action ?? pathEndCallback;

    /// <summary>Puts somebody on a cell of his building at once.</summary>
    public void InitPosition(Vec3PosInt pos)
    {
        buildingManager!.GetPathPos(pos, out var place);
        root.Position = place;
        Route.Stand(new PathPosInfo { buildingName = buildingManager.buildingName, posInt = pos, pos = place });
    }

    /// <summary>Strolls on without a pause.</summary>
    public void PatrolAtOnce()
    {
        if (IsFree)
        {
            stroll.Go();
        }
    }

    /// <summary>Goes to a free cell that is no room to be improved.</summary>
    public bool RandomBaseFloorPath() => WalkTo(buildingManager!.FindPathRandomPos(ignoreAdvance: true));

    /// <summary>Crosses the ground between two buildings.</summary>
    public void GoOtherBuilding(Vector3 target, Action onReach)
    {
        ShowWalking();
        branchNpc!.Landed(target, onReach);
    }

    public void BackMainBuilding()
    {
        var main = FloorEntityManagerController.Instance!.mainManager!;
        GoOtherBuilding(main.door!.OutPostion, () => buildingManager = main);
    }

    /// <summary>Brings somebody who is outdoors in through the door of the main building, and tells when he is inside.</summary>
    public void GoBackBuilding(Action<CharacterEntity>? action = null)
    {
        if (pathState != PathState.Outside || !outing.ComeIn())
        {
            return;
        }

        pathState = PathState.OnDoorPath;
        SetPathEndAction((_, _) =>
        {
            Finish();
            action?.Invoke(this);
        });
    }

    /// <summary>Queues a job, last unless a place is given.</summary>
    public void AddAction(CharacterActionType actionType, string buildingName, Vec3PosInt posInt, IPathTarget? target = null, int index = -1) =>
        jobs.Add(new CharacterAction { actionType = actionType, buildingName = buildingName, posInt = posInt, target = target }, index);

    /// <summary>The job at hand is over, done or not.</summary>
    public void ClearCurAction() => jobs.End();

    /// <summary>Gives up the job at hand; sleepers and those on their way to the helicopter are left alone.</summary>
    public void CancelCurAction()
    {
        if (jobs.Current is not { } action || (pathState == PathState.DoAction && action.actionType is CharacterActionType.Evacuate or CharacterActionType.Sleep))
        {
            return;
        }

        var isCrossing = walker.IsCrossing;
        work.Stop();
        ForgetWay();
        Finish();
        GiveUp(action);
        if (isCrossing)
        {
            ComeHome();
        }
    }

    /// <summary>Forgets all jobs but the one at hand.</summary>
    public void RemoveAllAction() => jobs.DropWaiting().ForEach(GiveUp);

    /// <summary>Goes to bed after the job at hand, or lies down at once, wherever he is.</summary>
    public void GoSleep(bool rightNow)
    {
        var bed = buildingManager!.FindPathRandomPos(buildingManager.idlePoints, ignoreAdvance: false);
        var isBusy = jobs.Current != null || pathState != PathState.None;
        AddAction(CharacterActionType.Sleep, buildingManager.buildingName, bed, index: isBusy && !rightNow ? 1 : 0);
        if (!rightNow)
        {
            return;
        }

        ForgetWay();
        InitPosition(bed);
        jobs.Begin();
        characterModel?.CurTaskType = TaskType.Sleep;
        LieDown();
        Turn(1);
        SetTrigger(SleepNow);
    }

    public void CancelSleep()
    {
        if (jobs.Current is { actionType: CharacterActionType.Sleep })
        {
            SetBool(Sleep, false);
            Finish();
        }

        jobs.DropSleep();
    }

    /// <summary>Drops everything but the job at hand and goes aboard.</summary>
    public void Evacuate()
    {
        RemoveAllAction();
        if (HelicopterController.Instance?.CurEvacuateConfig is { } config)
        {
            AddAction(CharacterActionType.Evacuate, config.evacuatePointFloor.manager!.buildingName, config.evacuatePointFloor.posInt);
        }
    }

    /// <summary>He is in the cabin, and no longer to be seen.</summary>
    public void GoAboard(HelicopterController helicopter)
    {
        Finish();
        Object.Active = false;
        if (isSurvival)
        {
            CharacterEntityController.Instance?.RemoveSurvival(this);
            SceneObject.Destroy(Object);
        }

        helicopter.EvacuateSuccess();
    }

    /// <summary>Waits inside for the helicopter.</summary>
    public void JoinEvacuateQueue()
    {
        isSurvival = true;
        CharacterEntityController.Instance?.AddSurvival(this);
    }

    /// <summary>Comes back to the main building from anywhere on open ground, and tells when he is inside.</summary>
    internal void ComeHome(Action<CharacterEntity>? action = null)
    {
        pathState = PathState.Outside;
        GoOtherBuilding(FloorEntityManagerController.Instance!.mainManager!.door!.OutPostion, () => GoBackBuilding(action));
    }

    /// <summary>Moves his legs, on level ground or on a ladder.</summary>
    internal void ShowWalking(float stair = OnLevelGround)
    {
        SetFloat(StairAnim, stair);
        SetSpeed(1, showEffect: stair == OnLevelGround);
    }

    internal bool WalkTo(Vec3PosInt cell) => SetPath(buildingManager!.FindPath(PosInfo.posInt, cell, force: false), CharacterActionType.None);

    /// <summary>Lets the time pass that some work takes, and shows in his bubble how far he is.</summary>
    internal IEnumerator<Wait> SpendTime(float seconds) => work.SpendTime(seconds, canSpeedUp: true);

    /// <summary>He is free again, and takes the next job if there is one.</summary>
    internal void Finish()
    {
        if (jobs.Current != null)
        {
            ClearCurAction();
        }

        pathState = PathState.None;
        characterModel?.TaskProgress = 0;
        if (jobs.All.Count == 0)
        {
            characterModel?.CurTaskType = TaskType.None;
        }
    }

    internal FloorItemModel? FloorOf(CharacterAction action) =>
        BagManager.Instance.GetFloorEntity(action.buildingName.Length > 0 ? action.buildingName : buildingManager!.buildingName, action.posInt);

    protected override void OnCreated()
    {
        base.OnCreated();
        branchNpc = Object.GetBelow<BranchNPC>(includeInactive: true);
        skill ??= Object.Get<Skill>();
    }

    protected override void OnUpdate()
    {
        if (pathState != PathState.Outside)
        {
            Turn(ActionSpeed * rotateSpeed * Clock.FrameTime);
        }

        if (pathState == PathState.LockOnFloor)
        {
            return;
        }

        if (pathState != PathState.Outside && walker.Walk(ActionSpeed * moveSpeed * Clock.FrameTime))
        {
            Arrive();
        }

        stroll.Update(Clock.FrameTime);
        jobs.Update(Clock.FrameTime);
    }

    protected override void OnDestroyed() => work.StopHammering();

    /// <summary>His way has ended, and he does what he came for.</summary>
    private void Arrive()
    {
        SetSpeed(0, showEffect: false);
        if (pathEndCallback is { } told)
        {
            told(buildingManager?.buildingName ?? "", PosInfo.posInt);
            pathEndCallback = null;
        }

        if (pathState != PathState.DoAction)
        {
            return;
        }

        if (jobs.Current is not { } action)
        {
            pathState = PathState.None;
            return;
        }

        var building = action.buildingName.Length > 0 ? FloorEntityManagerController.Instance?.GetManager(action.buildingName) : buildingManager;
        if (building != null && building.GetPathPos(action.posInt, out var place))
        {
            SetRotation(place);
        }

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
            case CharacterActionType.Sleep:
                LieDown();
                return true;
            case CharacterActionType.Evacuate:
                return outing.ClimbAboard();
            default:
                return action.IsOutdoors ? outing.GoOut(action.target) : work.Begin(action);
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

    /// <summary>Forgets the way and whoever waits for its end.</summary>
    private void ForgetWay()
    {
        walker.Stop();
        pathEndCallback = null;
    }

    /// <summary>Along the room, so that neither feet nor head are in a wall.</summary>
    private void LieDown()
    {
        SetRotation(Quaternion.Identity);
        SetBool(Sleep, true);
    }
}
