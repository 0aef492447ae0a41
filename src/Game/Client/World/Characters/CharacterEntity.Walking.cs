using System.Numerics;
using Drossmere.Core;
using Drossmere.Game.Client.World.Building;

namespace Drossmere.Game.Client.World.Characters;

/// <summary>How people walk from point to point, climb, open doors, and stroll when they have nothing to do.</summary>
public sealed partial class CharacterEntity
{
    private const float normalDic = 0.01f;
    private const float blockDis = 0.4f;
    private const float TakeDistance = 0.2f;

    /// <summary>A point on another height than the body is not reached, however near it is.</summary>
    private const float SameHeight = 0.02f;

    private const float PatrolPause = 2;

    /// <summary>Each waits a little longer than the one before him: those who set out together would walk in each other.</summary>
    private const float PatrolDelay = 0.5f;

    private const float OnLevelGround = 0.5f;

    private readonly List<PathPosInfo> pathInfos = [];
    private BranchNPC? branchNpc;
    private PathPosInfo? lastPosInfo;
    private Action<string, Vec3PosInt>? pathEndCallback;
    private Quaternion targetRotation = Quaternion.Identity;
    private string lastOpenDoor = "";
    private bool lastPathBlock;
    private bool betweenBuilding;
    private float reachOffset;
    private float timer;

    public float moveSpeed { get; init; } = 1;

    public float rotateSpeed { get; init; } = 2;

    /// <summary>Makes somebody walk and turn faster, never slower.</summary>
    public float ActionSpeed { get; set => field = Math.Max(1, value); } = 1;

    /// <summary>The point reached last: where somebody stands.</summary>
    public PathPosInfo PosInfo { get; private set; } = new();

    /// <summary>Whether there is still some way to go.</summary>
    public bool HasPath => pathInfos.Count > 0;

    /// <summary>How far it is to the rungs or steps ahead; 0 on them.</summary>
    internal float WayToLadder =>
        HasPath && PosInfo.onStair ? 0
        : pathInfos is [{ onStair: true } rung, ..] ? Vector3.Distance(root!.Position, rung.pos)
        : float.PositiveInfinity;

    /// <summary>Takes a new way; somebody on a ladder first climbs to its end. False when there is no way to go.</summary>
    /// <param name="newPath">Leaves even a ladder at once.</param>
    public bool SetPath(IReadOnlyList<PathPosInfo> infos, CharacterActionType actionType, bool newPath = false)
    {
        lastOpenDoor = "";
        if (infos.Count == 0)
        {
            return false;
        }

        var flight = newPath || !PosInfo.onStair ? 0 : pathInfos.TakeWhile(point => point.onStair).Count();
        pathInfos.RemoveRange(flight, pathInfos.Count - flight);
        foreach (var point in infos)
        {
            if (point.onStair || pathInfos is not [.., { onStair: false } last] || last.posInt != point.posInt)
            {
                pathInfos.Add(point);
            }
        }

        var end = pathInfos[^1];
        lastPathBlock = FloorEntityManagerController.Instance?.GetManager(end.buildingName)?.IsBlocked(end.posInt) ?? false;
        lastPosInfo = !lastPathBlock ? null : pathInfos.Count > 1 ? pathInfos[^2] : PosInfo;
        reachOffset = actionType switch
        {
            _ when lastPathBlock => blockDis,
            CharacterActionType.UpgradeFloor or CharacterActionType.Collect => blockDis,
            CharacterActionType.TakeHamburger => TakeDistance,
            _ => 0,
        };
        return true;
    }

    /// <summary>Told once, with the building and the cell, when the current way ends.</summary>
    public void SetPathEndAction(Action<string, Vec3PosInt>? action) => pathEndCallback = action ?? pathEndCallback;

    /// <summary>Puts somebody on a cell of his building at once.</summary>
    public void InitPosition(Vec3PosInt pos)
    {
        buildingManager!.GetPathPos(pos, out var place);
        root!.Position = place;
        PosInfo = new PathPosInfo { buildingName = buildingManager.buildingName, posInt = pos, pos = place };
        pathInfos.Clear();
    }

    public void SetRotation(Quaternion rotation) => targetRotation = rotation;

    /// <summary>Turns to a point of the scene.</summary>
    public void SetRotation(Vector3 targetPos)
    {
        var way = (targetPos - root!.Position) with { Y = 0 };
        if (way.Length() > 0.001f)
        {
            targetRotation = Turning.LookRotation(way);
        }
    }

    /// <summary>Strolls on without a pause.</summary>
    public void PatrolAtOnce()
    {
        if (actionQueue.Count == 0 && pathState == PathState.None)
        {
            Patrol();
        }
    }

    /// <summary>Goes to a free cell that is no room to be improved.</summary>
    public bool RandomBaseFloorPath() => WalkTo(buildingManager!.FindPathRandomPos(ignoreAdvance: true));

    /// <summary>Crosses the ground between two buildings.</summary>
    public void GoOtherBuilding(Vector3 target, Action onReach)
    {
        SetFloat(StairAnim, OnLevelGround);
        SetSpeed(1, showEffect: true);
        branchNpc!.Landed(target, onReach);
    }

    public void BackMainBuilding()
    {
        var main = FloorEntityManagerController.Instance!.mainManager!;
        GoOtherBuilding(main.door!.OutPostion, () => buildingManager = main);
    }

    /// <summary>Forgets the way and whoever waits for its end.</summary>
    private void ClearPath()
    {
        pathInfos.Clear();
        pathEndCallback = null;
        betweenBuilding = false;
    }

    private void RotateBody()
    {
        if (pathState != PathState.Outside)
        {
            var share = Math.Min(1, ActionSpeed * rotateSpeed * Clock.FrameTime);
            root!.LocalRotation = Quaternion.Slerp(root.LocalRotation, targetRotation, share);
        }
    }

    private void MovePath()
    {
        if (pathInfos.Count == 0 || pathState == PathState.Outside || betweenBuilding)
        {
            return;
        }

        var goal = pathInfos[0];
        var reach = normalDic + (pathInfos.Count == 1 ? reachOffset : 0);
        if (MayReach(goal) && Vector3.Distance(root!.Position, goal.pos) < reach)
        {
            Reach(goal);
        }
        else
        {
            WalkTowards(goal);
        }
    }

    private bool MayReach(PathPosInfo goal) =>
        (goal.buildingName.Length == 0 || goal.buildingName == buildingManager?.buildingName) &&
        (goal.onStair || goal.posInt.y != PosInfo.posInt.y || MathF.Abs(root!.Position.Y - goal.pos.Y) < SameHeight);

    private void Reach(PathPosInfo goal)
    {
        if (goal.doorID is { Length: > 0 } door && door != lastOpenDoor)
        {
            FloorEntityManagerController.Instance?.GetManager(goal.buildingName)?.DoorDictionary.GetValueOrDefault(door)?.OpenDelayClose();
            lastOpenDoor = door;
        }

        PosInfo = goal;
        pathInfos.RemoveAt(0);
        if (goal.outPos && pathInfos is [{ outPos: true } outside, ..])
        {
            betweenBuilding = true;
            GoOtherBuilding(outside.pos, EnterNextBuilding);
        }
        else if (pathInfos.Count == 0)
        {
            EndPath();
        }
    }

    /// <summary>Stands before the door of the other building.</summary>
    private void EnterNextBuilding()
    {
        betweenBuilding = false;
        PosInfo = pathInfos[0];
        pathInfos.RemoveAt(0);
        if (pathInfos is [{ buildingName.Length: > 0 } next, ..])
        {
            buildingManager = FloorEntityManagerController.Instance!.GetManager(next.buildingName);
        }
        else
        {
            pathInfos.Clear();
            BackMainBuilding();
        }
    }

    private void EndPath()
    {
        if (lastPathBlock && lastPosInfo is { } before)
        {
            PosInfo = before;
            lastPosInfo = null;
        }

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

        if (curAction is not { } action)
        {
            pathState = PathState.None;
            return;
        }

        var building = action.buildingName.Length > 0 ? FloorEntityManagerController.Instance?.GetManager(action.buildingName) : buildingManager;
        if (building != null && building.GetPathPos(action.posInt, out var place))
        {
            SetRotation(place);
        }

        DoAction(action);
    }

    private void WalkTowards(PathPosInfo goal)
    {
        var way = goal.pos - root!.Position;
        var ground = way with { Y = 0 };

        // Rungs are climbed; steps, and the floor before a ladder, are walked.
        if (goal.onStair && MathF.Abs(way.Y) > ground.Length())
        {
            SetSpeed(1, showEffect: false);
            SetFloat(StairAnim, way.Y > 0 ? 0 : 1);
            targetRotation = Turning.FromDegrees(0, goal.rotEuler.Y, 0);
        }
        else
        {
            SetSpeed(1, showEffect: true);
            SetFloat(StairAnim, OnLevelGround);
            SetRotation(goal.pos);
        }

        root.Position = Turning.MoveTowards(root.Position, goal.pos, ActionSpeed * moveSpeed * Clock.FrameTime);
    }

    private void AutoPatrol()
    {
        if (LockAction || actionQueue.Count > 0 || pathState != PathState.None)
        {
            return;
        }

        timer = pathInfos.Count > 0 ? 0 : timer + Clock.FrameTime;
        if (timer > PatrolPause && timer > PatrolPause + (PatrolDelay * (CharacterEntityController.Instance?.characters.IndexOf(this) ?? 0)))
        {
            Patrol();
        }
    }

    private void Patrol()
    {
        timer = 0;
        if (buildingManager.Alive() is { } building)
        {
            WalkTo(building.FindPathRandomPos(ignoreAdvance: false));
        }
    }

    private bool WalkTo(Vec3PosInt cell) => SetPath(buildingManager!.FindPath(PosInfo.posInt, cell, force: false), CharacterActionType.None);
}
