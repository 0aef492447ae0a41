using Drossmere.Core;
using Drossmere.Game.Client.Screens.Floors;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Building;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.Screens.Branch;

/// <summary>A building of the side trip in the list from which the player chooses where to look.</summary>
public sealed class BuildingItemModel : BindableObject
{
    private readonly LevelBranchViewModel vm;
    private readonly LevelBranchMessage branchMessage = PlayerCharacter.Instance.PlayerMsg.LevelBranchState;
    private readonly LevelBranchData? branchData;
    private readonly List<FloorItemModel> floorItemModels = [];
    private readonly HashSet<string> redPointList = [];
    private FloorEntityManager buildingManager;
    private OtherBuildingData? buildingData;
    private BuildingItem? buildingMessage;
    private BuildingItemModel? optionItemModel;

    public BuildingItemModel(FloorEntityManager manager, LevelBranchViewModel owner)
    {
        (buildingManager, vm, BuildingType) = (manager, owner, manager.buildingType);
        branchData = GameDataSet.Instance.GetLevelBranchData(branchMessage.ItemID);
        branchMessage.PropertyChanged += OnBranchChanged;
        foreach (var (place, floor) in ViewModelManager.Model<FloorViewModel>().FloorModelsDic ?? new Dictionary<FloorInfo, FloorItemModel>())
        {
            if (place.BuildingName == manager.buildingName)
            {
                floor.OnRedPointRefresh += OnRedPointRefresh;
                floorItemModels.Add(floor);
                floor.RefreshRedPoint();
            }
        }

        LoadRecord();
    }

    public string BuildingName => buildingManager.Alive()?.buildingName ?? "";

    public FloorBuildingType BuildingType { get; }

    public string IconName => BuildingType switch
    {
        FloorBuildingType.OtherBuilding => buildingData?.IconName ?? "",
        FloorBuildingType.BranchBuilding => branchData?.IconName ?? "",
        _ => "",
    };

    public int Index => buildingData?.Index ?? -1;

    public float Completion => BuildingType == FloorBuildingType.BranchBuilding
        ? Share(branchMessage.Completion, branchMessage.TotalCompletion)
        : Share(buildingMessage?.Completion ?? 0, buildingMessage?.TotalCompletion ?? 0);

    public string CompletionDesc => ValueText.Percent(Completion);

    public CompletionState CompletionState => BuildingType == FloorBuildingType.BranchBuilding
        ? branchMessage.CompletionState
        : buildingMessage?.CompletionState ?? CompletionState.None;

    /// <summary>The player looks at it.</summary>
    public bool Selected { get; set => SetProperty(ref field, value); }

    /// <summary>How many of its rooms could be improved now.</summary>
    public int RedPointValue
    {
        get;
        private set
        {
            SetProperty(ref field, value);
            ShowRedPoint = value > 0;
        }
    }

    public bool ShowRedPoint { get; private set => SetProperty(ref field, value); }

    public bool ShowRatio => BuildingType == FloorBuildingType.OtherBuilding && !Locked;

    /// <summary>Another building must be finished first.</summary>
    public bool Locked
    {
        get;
        private set
        {
            if (SetProperty(ref field, value))
            {
                NotifyPropertyChanged(nameof(ShowRatio));
            }
        }
    }

    public ICommand? FoucsBuildingCommand { get; set; }

    /// <summary>Shows another building from now on.</summary>
    public void SetData(FloorEntityManager manager)
    {
        buildingManager = manager;
        LoadRecord();
        NotifyAllPropertiesChanged();
    }

    public void Release()
    {
        foreach (var floor in floorItemModels)
        {
            floor.OnRedPointRefresh -= OnRedPointRefresh;
        }

        branchMessage.PropertyChanged -= OnBranchChanged;
        buildingMessage?.PropertyChanged -= OnBuildingChanged;
    }

    /// <summary>Brings it into the picture.</summary>
    public void Focus() => buildingManager.Alive()?.Focus(false);

    public void CheckLocked()
    {
        if (buildingData is { OptionItemID.Length: > 0 } row)
        {
            optionItemModel ??= vm.GetBuildingItem(GameDataSet.Instance.GetOtherBuildingData(row.OptionItemID)?.BuidlingConfig ?? "");
            Locked = optionItemModel is { CompletionState: < CompletionState.Completed };
        }
    }

    private static float Share(float part, float whole) => whole > 0 ? part / whole : 0;

    private void LoadRecord()
    {
        if (BuildingType != FloorBuildingType.OtherBuilding)
        {
            return;
        }

        buildingMessage?.PropertyChanged -= OnBuildingChanged;
        buildingData = GameDataSet.Instance.GetOtherBuildingData(BuildingName);
        buildingMessage = GameStateManager.Instance.StateMsg.BuildingStates.GetValueOrDefault(BuildingName);
        buildingMessage?.PropertyChanged += OnBuildingChanged;
    }

    private void OnRedPointRefresh(string id, bool flag)
    {
        if (flag ? redPointList.Add(id) : redPointList.Remove(id))
        {
            RedPointValue = redPointList.Count;
        }
    }

    private void OnBranchChanged(object sender, string? name)
    {
        if (name == nameof(LevelBranchMessage.Completion))
        {
            NotifyCompletion();
        }
    }

    private void OnBuildingChanged(object sender, string? name)
    {
        if (name == nameof(BuildingItem.Completion))
        {
            NotifyCompletion();
            vm.CheckMissionCompleted();
        }
        else if (name == nameof(BuildingItem.CompletionState))
        {
            vm.CheckAllBuildingLocked();
        }
    }

    private void NotifyCompletion()
    {
        NotifyPropertyChanged(nameof(Completion));
        NotifyPropertyChanged(nameof(CompletionDesc));
        vm.NotifyCompletion();
    }
}
