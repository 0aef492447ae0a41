using Drossmere.Core;

namespace Drossmere.Game.Client.World.Building;

/// <summary>A ladder or stair between two floors on different storeys. People face the same way up and down.</summary>
public sealed class StairPath : CreatePosition
{
    private static readonly EngineLogger Logger = new(typeof(StairPath));

    public required FloorEntity pathEnd1 { get; init; }

    public required FloorEntity pathEnd2 { get; init; }

    /// <summary>Whether it is climbed; otherwise it is only a change of storey.</summary>
    public bool notWalk { get; init; } = true;

    /// <summary>Holds the model of a door on the stair.</summary>
    public SceneObject? doorContent { get; init; }

    public FloorEntity Higher => pathEnd1.posInt.y > pathEnd2.posInt.y ? pathEnd1 : pathEnd2;

    public FloorEntity Lower => pathEnd1.posInt.y > pathEnd2.posInt.y ? pathEnd2 : pathEnd1;

    public IReadOnlyList<PathPosInfo> High2LowPaths { get; private set; } = [];

    public IReadOnlyList<PathPosInfo> Low2HighPaths { get; private set; } = [];

    protected override SceneObject? DoorPlace => doorContent;

    /// <summary>Lays out the way up and down; false, with a line in the log, when the stair leads nowhere.</summary>
    public bool Initialize(FloorEntityManager buildingManager)
    {
        if (savePositions.Count == 0)
        {
            Logger.Error("Stair {0} has no path!", Object.Name);
            return false;
        }

        if (Higher.posInt.y == Lower.posInt.y)
        {
            Logger.Error("Stair {0} PathEnds at same stage!", Object.Name);
            return false;
        }

        High2LowPaths = [.. Flight(buildingManager.buildingName, Lower.posInt, notWalk, up: false), End(Lower)];
        Low2HighPaths = [.. Flight(buildingManager.buildingName, Higher.posInt, notWalk, up: true), End(Higher)];
        return true;

        PathPosInfo End(FloorEntity floor) => new() { buildingName = buildingManager.buildingName, posInt = floor.posInt, pos = floor.position };
    }

    /// <summary>Whether something stands in the way at one of its ends.</summary>
    public bool CheckBlock(FloorEntityManager manager) => manager.IsBlocked(pathEnd1.posInt) || manager.IsBlocked(pathEnd2.posInt);

    /// <summary>Whether it joins two storeys and is free.</summary>
    public bool CheckStair(int stage1, int stage2, FloorEntityManager manager) =>
        !CheckBlock(manager) && Lower.posInt.y == Math.Min(stage1, stage2) && Higher.posInt.y == Math.Max(stage1, stage2);

    /// <summary>The storey at the other end, -1 when it does not begin on this one.</summary>
    public int GetTargetStage(int startStage) =>
        startStage == pathEnd1.posInt.y ? pathEnd2.posInt.y : startStage == pathEnd2.posInt.y ? pathEnd1.posInt.y : -1;
}
