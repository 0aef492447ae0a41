using System.Numerics;
using Drossmere.Core;
using Drossmere.Game.Client.Screens.Branch;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.World.Building;

/// <summary>
/// A building: floors on a grid, stairs between its storeys and a door to the outside. People stand on its floors only,
/// and ask it for their ways.
/// </summary>
public sealed class FloorEntityManager : Component
{
    private static readonly EngineLogger Logger = new(typeof(FloorEntityManager));

    private const int NoStair = -1;

    private readonly Dictionary<Vec3PosInt, FloorEntity> floorEntityDictionary = [];
    private readonly Dictionary<Vec3PosInt, List<FloorEntity>> blockDic = [];
    private readonly Dictionary<string, IDoor> doorDictionary = [];
    private readonly HashSet<int> stageStairs = [];
    private Dictionary<Vec3PosInt, FloorConfig> buildingConfigDictionary = [];

    /// <summary>Its name, which is that of its layout too.</summary>
    public required string buildingName { get; init; }

    public FloorBuildingType buildingType { get; init; } = FloorBuildingType.MainBuilding;

    /// <summary>Where the camera looks; the building's own object unless another is set.</summary>
    public SceneObject? focusCenter { get; set; }

    public List<FloorEntity> floorEntitys { get; } = [];

    public List<StairPath> stairs { get; } = [];

    public Door? door { get; set; }

    /// <summary>How far above the points of the layout people walk.</summary>
    public float floorThickness { get; init; } = 0.1f;

    /// <summary>Shown while a bare room is being built.</summary>
    public Template? baseFloorHint { get; init; }

    /// <summary>Markers of floors that can be improved, by what the floor holds. The first one serves all other kinds.</summary>
    public IReadOnlyList<BuildHintConfig> buildHintConfigs { get; init; } = [];

    public Template? selectHint { get; init; }

    public Template? upgradingHint { get; init; }

    public Template? completeHint { get; init; }

    /// <summary>Played where a floor is finished.</summary>
    public Template? completeEffect { get; init; }

    /// <summary>Played besides at every level above the bare room.</summary>
    public Template? firstCompleteEffect { get; init; }

    /// <summary>Played when the whole building is finished.</summary>
    public Template? buildingCompeleteEffects { get; init; }

    /// <summary>Cells that were given to people who wait or sleep; see <see cref="FindPathRandomPos(List{Vec3PosInt}, bool)"/>.</summary>
    public List<Vec3PosInt> idlePoints { get; } = [];

    public IReadOnlyDictionary<Vec3PosInt, FloorEntity> FloorEntityDictionary => floorEntityDictionary;

    public IReadOnlyDictionary<Vec3PosInt, FloorConfig> BuildingConfigDictionary => buildingConfigDictionary;

    public IReadOnlyDictionary<string, IDoor> DoorDictionary => doorDictionary;

    /// <summary>The floors that stand in the way of each cell. A cell that is free again keeps its empty list.</summary>
    public IReadOnlyDictionary<Vec3PosInt, List<FloorEntity>> BlockDic => blockDic;

    /// <summary>Called once all objects of the scene exist.</summary>
    public void Initialize()
    {
        foreach (var floor in floorEntitys)
        {
            // One floor that no table knows must not take the whole building with it.
            if (!buildingConfigDictionary.ContainsKey(floor.posInt) || !floor.Initialize())
            {
                Logger.Error("{0} stands in no layout or has no record", floor);
                continue;
            }

            floorEntityDictionary.TryAdd(floor.posInt, floor);
        }

        stairs.RemoveAll(stair => !stair.Initialize(this));
        stageStairs.UnionWith(stairs.SelectMany(stair => new[] { stair.Lower.posInt.y, stair.Higher.posInt.y }));
        door?.Initialize();
        foreach (var opening in stairs.Cast<CreatePosition>().Append(door))
        {
            if (opening is { DoorID.Length: > 0 })
            {
                doorDictionary.TryAdd(opening.DoorID, opening);
            }
        }

        Trip?.RegisterBuilding(this);
    }

    public void AddBlock(Vec3PosInt pos, FloorEntity floorEntity)
    {
        if (!blockDic.TryGetValue(pos, out var floors))
        {
            blockDic[pos] = floors = [];
        }

        if (!floors.Contains(floorEntity))
        {
            floors.Add(floorEntity);
        }
    }

    public void RemoveBlock(Vec3PosInt pos, FloorEntity floorEntity) => blockDic.GetValueOrDefault(pos)?.Remove(floorEntity);

    public bool IsBlocked(Vec3PosInt pos) => blockDic.GetValueOrDefault(pos) is { Count: > 0 };

    public bool CheckPathable(Vec3PosInt pos, bool ignoreBlock) => floorEntityDictionary.ContainsKey(pos) && (ignoreBlock || !IsBlocked(pos));

    /// <summary>Where people stand on a cell; false when the building has no such cell.</summary>
    public bool GetPathPos(Vec3PosInt posInt, out Vector3 pos)
    {
        var found = buildingConfigDictionary.TryGetValue(posInt, out var cell);
        if (!found)
        {
            Logger.Warn("{0} has no cell {1}", buildingName, posInt);
        }

        pos = (cell?.position ?? Vector3.Zero) + new Vector3(0, floorThickness, 0);
        return found;
    }

    /// <summary>The way from one cell to another, over the stairs if need be; empty when there is none.</summary>
    /// <param name="force">Goes through blocked cells when there is no other way. Blocked stairs stay closed.</param>
    public List<PathPosInfo> FindPath(Vec3PosInt start, Vec3PosInt target, bool force)
    {
        if (start == target)
        {
            return PointsOf([target]);
        }

        if (start.y == target.y)
        {
            return Walk(start, target, force);
        }

        if (!stageStairs.Contains(start.y) || !stageStairs.Contains(target.y))
        {
            return force ? PointsOf([target]) : [];
        }

        return GetStairsEx(start.y, target.y, out var route) ? FindPathStairs(start, target, route, force) : [];
    }

    /// <summary>The way to a place on a cell that is shared with somebody else.</summary>
    public List<PathPosInfo> FindPathBeside(Vec3PosInt start, Vec3PosInt target, Vector3 aside)
    {
        var way = FindPath(start, target, force: true);
        return way is [.., var end] ? [.. way[..^1], end with { pos = end.pos + aside }] : way;
    }

    /// <summary>The stairs from one storey to another, in the order in which they are taken.</summary>
    public bool GetStairsEx(int startStage, int targetStage, out List<StairPath> pathStairList)
    {
        pathStairList = StagePathfinding.FindPath(startStage, targetStage, Matrix(), out var stages)
            ? [.. stages.Zip(stages.Skip(1)).Select(step => stairs.Find(stair => stair.CheckStair(step.First, step.Second, this))).OfType<StairPath>()]
            : [];
        return pathStairList.Count > 0;
    }

    /// <summary>Any free cell.</summary>
    /// <param name="ignoreAdvance">Leaves out rooms that the round wants to see improved.</param>
    public Vec3PosInt FindPathRandomPos(bool ignoreAdvance) => Any(FreeCells(ignoreAdvance)) ?? OutsideCell;

    /// <summary>A free cell that nobody was given yet, which is then added to the list.</summary>
    public Vec3PosInt FindPathRandomPos(List<Vec3PosInt> blockList, bool ignoreAdvance)
    {
        var cell = Any([.. FreeCells(ignoreAdvance).Except(blockList)]) ?? Any(blockList) ?? OutsideCell;
        blockList.Add(cell);
        return cell;
    }

    public Template GetBuildHint(FloorContentType contentType) =>
        (buildHintConfigs.FirstOrDefault(config => config.contentType == contentType) ?? buildHintConfigs[0]).buildHint;

    /// <summary>Brings the building to the middle of the picture.</summary>
    public void Focus(bool rightNow)
    {
        SceneCameraController.Instance.FoucsCenterMoveTo(focusCenter!.Position, rightNow);
        Trip?.MarkSelected(buildingName);
    }

    /// <summary>Shows the finished building off.</summary>
    public void CompleteEffects() => buildingCompeleteEffects?.MakeAt(Vector3.Zero, Quaternion.Identity, FloorEntityManagerController.Instance?.Object);

    protected override void OnCreated()
    {
        focusCenter ??= Object;
        buildingConfigDictionary = GameDataSet.Instance.LoadBuildingConfig(buildingName) ?? [];
    }

    protected override void OnDestroyed() => Trip?.UnRegisterBuilding(this);

    private static LevelBranchViewModel? Trip => ViewModelManager.Instance.GetViewModel<LevelBranchViewModel>();

    private static Vec3PosInt? Any(List<Vec3PosInt> cells) => cells.Count > 0 ? cells[Dice.Next(cells.Count)] : null;

    private Vec3PosInt OutsideCell => door?.OutPosInt ?? default;

    private List<Vec3PosInt> FreeCells(bool ignoreAdvance) =>
        [.. floorEntityDictionary.Keys.Where(cell => !IsBlocked(cell) && !(ignoreAdvance && buildingConfigDictionary[cell].targetLevel > 0))];

    /// <summary>What it costs to change between two storeys. A stair over several storeys is cheaper than several stairs.</summary>
    private int[,] Matrix()
    {
        var size = stageStairs.Max() + 1;
        var matrix = new int[size, size];
        foreach (var stair in stairs)
        {
            var (low, high) = (stair.Lower.posInt.y, stair.Higher.posInt.y);
            matrix[low, high] = matrix[high, low] = stair.CheckBlock(this) ? NoStair : size - (high - low);
        }

        return matrix;
    }

    private List<PathPosInfo> FindPathStairs(Vec3PosInt start, Vec3PosInt target, List<StairPath> stairList, bool force)
    {
        var way = new List<PathPosInfo>();
        var place = start;
        foreach (var stair in stairList)
        {
            var up = place.y < stair.Higher.posInt.y;
            var (entry, exit) = up ? (stair.Lower, stair.Higher) : (stair.Higher, stair.Lower);
            if (!WalkTo(entry.posInt))
            {
                return [];
            }

            way.AddRange(up ? stair.Low2HighPaths : stair.High2LowPaths);
            place = exit.posInt;
        }

        return WalkTo(target) ? way : [];

        bool WalkTo(Vec3PosInt cell)
        {
            var steps = Walk(place, cell, force);
            way.AddRange(steps);
            return force || steps.Count > 0 || place == cell;
        }
    }

    private List<PathPosInfo> Walk(Vec3PosInt start, Vec3PosInt target, bool force)
    {
        var found = Pathfinding.FindPath(start, target, cell => CheckPathable(cell, ignoreBlock: false), out var cells) ||
            (force && Pathfinding.FindPath(start, target, cell => CheckPathable(cell, ignoreBlock: true), out cells));
        return found ? PointsOf(cells) : [];
    }

    private List<PathPosInfo> PointsOf(IEnumerable<Vec3PosInt> cells)
    {
        var points = new List<PathPosInfo>();
        foreach (var cell in cells)
        {
            if (GetPathPos(cell, out var place))
            {
                points.Add(new PathPosInfo { buildingName = buildingName, posInt = cell, pos = place });
            }
        }

        return points;
    }
}
