using Drossmere.Core;
using Drossmere.Rules.Data;

namespace Drossmere.Game.Client.World.Building;

/// <summary>The buildings of a level: starts them together and finds them by name.</summary>
public sealed class FloorEntityManagerController : Component
{
    private readonly Dictionary<string, FloorEntityManager> managerDictionary = [];
    private FloorEntity? lastSelectedEntity;

    public static FloorEntityManagerController? Instance => App.Current.Scenes.Single<FloorEntityManagerController>();

    /// <summary>The folder of the floors' models.</summary>
    public string path { get; init; } = "Build/";

    /// <summary>Where the leader stops in the opening of the level.</summary>
    public Vec3PosInt leadIdlePoint { get; init; }

    /// <summary>Where a newcomer waits in the opening of the level.</summary>
    public Vec3PosInt npcIdlePoint { get; init; }

    public List<FloorEntityManager> managers { get; } = [];

    /// <summary>The building that the level is about; the last one, if there are several main or branch buildings.</summary>
    public FloorEntityManager? mainManager { get; private set; }

    public IReadOnlyDictionary<string, FloorEntityManager> ManagerDictionary => managerDictionary;

    /// <summary>Whether all floors stand; nobody starts working before.</summary>
    public bool InitCompleted { get; set; }

    public FloorEntityManager? GetManager(string managerName) => managerDictionary.GetValueOrDefault(managerName);

    public Template? GetFloorPrefab(string prefabName) => App.Current.Resources.Load<Template>(path + prefabName);

    /// <summary>Remembers the floor that the player chose and takes the marker from the one before.</summary>
    public void SelectEntity(FloorEntity entity)
    {
        if (lastSelectedEntity is { CurLevel: not FloorEntity.Unbuilt } last)
        {
            last.ShowSelectHint(false);
        }

        lastSelectedEntity = entity;
    }

    public void CheckAllUpgradeState()
    {
        foreach (var floor in managerDictionary.Values.SelectMany(manager => manager.FloorEntityDictionary.Values))
        {
            floor.CheckUpgradeState(false);
        }
    }

    /// <summary>Whether a cell was ever blocked in this scene, even if it is free again.</summary>
    public bool CheckBlack(string buildingName, Vec3PosInt posInt) => GetManager(buildingName)?.BlockDic.ContainsKey(posInt) ?? true;

    protected override void OnStarted()
    {
        foreach (var manager in managers)
        {
            if (manager.buildingType is FloorBuildingType.MainBuilding or FloorBuildingType.BranchBuilding)
            {
                mainManager = manager;
            }

            managerDictionary.Add(manager.buildingName, manager);
            manager.Initialize();
        }

        InitCompleted = true;
    }
}
