using System.Globalization;
using System.Numerics;
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.Shell;

/// <summary>
/// A floor as screens, the building and people know it: its record together with its rows in the tables. An upgrade is
/// paid and worked for first (<see cref="RealLevel"/>) and seen only when the player taps the finished floor
/// (<see cref="Level"/>).
/// </summary>
public sealed partial class FloorItemModel : BindableObject
{
    private readonly IFloorScreen screen;
    private StageGate? unlockMission;
    private Vector2 announcedPos;

    public FloorItemModel(IFloorScreen screen, FloorData data, FloorItem message)
    {
        this.screen = screen;
        (NestData, NestMessage) = (data, message);
        AbilityData = GameDataSet.Instance.GetFloorAbilityData(data.AbilityID);
        UpgradeCommand = new RelayCommand(() => screen.UpgradeFloor(this), () => CanAfford && CanUpgarde);
        SelectCommand = new RelayCommand(() => screen.SelectFloor(this));
        UpgradeCompletedCommand = new RelayCommand(() => screen.SyncFloorLevel(this));
        ShowDetailCommand = new RelayCommand(() => screen.ShowFloorDetail(this, showBaseFloor: false));
        ShowBaseDetailCommand = new RelayCommand(() => screen.ShowFloorDetail(this, showBaseFloor: true));
        UpgradeOptionCommand = new RelayCommand(() =>
        {
            if (Player.LevelState.State == LevelState.InBranch)
            {
                ShowUpgradeOption();
            }
            else
            {
                Explain();
            }
        });
        DevilRewardCommand = new RelayCommand(() => ClientService.Instance.ServerService?.StartDevilReward(InstanceID));
        BaseItemModel = data.BaseFloorID.Length > 0 && GameDataSet.Instance.GetFloorData(data.BaseFloorID, message.Type == FloorBuildingType.MainBuilding) is { } bare
            ? new BaseFloorItemModel(this, bare)
            : null;
        message.PropertyChanged += OnRecordChanged;
        Localization.Instance.LanguageChanged += NotifyAllPropertiesChanged;
        PlayerCharacter.Instance.OnGoldChanged += OnGoldChanged;
        LoadCurUpgradeRewrad();
        LoadUnlockMission();
    }

    public FloorData NestData { get; }

    public string ItemID => NestData.ItemID;

    public FloorItem NestMessage { get; }

    public FloorAbilityData? AbilityData { get; }

    /// <summary>The empty room in which it begins.</summary>
    public BaseFloorItemModel? BaseItemModel { get; }

    /// <summary>The floor in the scene, once its building is set up.</summary>
    public FloorEntity? floorEntity { get; set; }

    /// <summary>Whether the floor can be improved now has changed.</summary>
    public event Action<string, bool>? OnRedPointRefresh;

    public ICommand SelectCommand { get; }

    public ICommand UpgradeCommand { get; }

    public ICommand UpgradeCompletedCommand { get; }

    public ICommand ShowDetailCommand { get; }

    public ICommand ShowBaseDetailCommand { get; }

    public ICommand UpgradeOptionCommand { get; }

    public ICommand DevilRewardCommand { get; }

    public long InstanceID => NestMessage.InstanceID;

    /// <summary>The level that the player has seen; below 0 nothing is built.</summary>
    public int Level => NestMessage.Level;

    /// <summary>The level that is paid for.</summary>
    public int RealLevel => NestMessage.RealLevel;

    public int TargetLevel => NestMessage.TargetLevel;

    public bool IsUnbuilt => Level < 0;

    public bool MaxLevel => Level >= TargetLevel;

    /// <summary>Nothing more can be paid for in this round, though the last step may still be worked for.</summary>
    public bool IsPaidFor => Math.Max(Level, RealLevel) + (IsUpgrading && !firstBuild ? 1 : 0) >= TargetLevel;

    public FloorType FloorType => NestData.Type;

    /// <summary>Whoever waits there to be freed is free once the room stands.</summary>
    public FloorContentType ViewContentType => IsUnbuilt || (NestData.ContentType == FloorContentType.SaveNPC && Level > 0) ? FloorContentType.Normal : NestData.ContentType;

    public bool CanProduct => AbilityData?.AbilityType == ModifyDataType.MaterialIncome;

    /// <summary>The player has tapped a place where nothing stands yet, and sees what he can build there first.</summary>
    public bool ShowBaseInfo => Selected && IsUnbuilt && BaseItemModel != null;

    /// <summary>Seconds between two collections.</summary>
    public float CoolDown => (float)FloorSums.GetPause(NestMessage, Player).TotalSeconds;

    /// <summary>Seconds of work for the next level.</summary>
    public float UpgradeTime => (IsUnbuilt ? BaseItemModel?.UpgradeTime : AbilityData?.UpgradeTime.GetValue(AbilityLevel(Level))) ?? 0;

    /// <summary>Seconds that a collection takes.</summary>
    public float SpendTime => AbilityData?.SpendTime.GetValue(AbilityLevel(Level - 1)) ?? 0;

    public int UpgradeCost => FloorSums.GetPrice(NestMessage, Level) ?? 0;

    public bool CanAfford => PlayerCharacter.Instance.Gold >= UpgradeCost;

    /// <summary>It could be improved, if not everybody slept.</summary>
    public bool IsResting => CanUpgarde && IsNight;

    /// <summary>Whether a challenge stage that it waits for is won.</summary>
    public bool Unlocked => unlockMission is not { IsWon: false };

    public bool CanUpgarde => floorEntity.Alive() is { CanUpgrade: true } && Unlocked;

    /// <summary>Gold that one collection yields now.</summary>
    public int AttributeIncome => (int)FloorSums.GetIncome(NestMessage, Player, BagManager.Instance.InventoryMsg);

    /// <summary>Whether its last step has brought something that was not there before: the room itself, a gun of another kind, or something to wear.</summary>
    public bool IsNews => Level <= 1 || IsNewGun || CurUpgradeReward is { Amount: > 0, NestData.ItemType: ItemType.Equipment };

    /// <summary>A turret is described by what stands there now.</summary>
    private bool IsNewGun => NestData.ContentType == FloorContentType.Weapon && NestData.Description.ElementAtOrDefault(Level - 1) != NestData.Description.ElementAtOrDefault(Level - 2);

    public FloorUpgradeState UpgradeShowState => floorEntity.Alive() switch
    {
        null => FloorUpgradeState.None,
        { UpgradeState: FloorUpgradeState.Upgrading } => FloorUpgradeState.Upgrading,
        _ when Level < RealLevel => FloorUpgradeState.UpgradeComplete,
        _ when MaxLevel => FloorUpgradeState.MaxLevel,
        _ => CanUpgarde && (Selected || !IsUnbuilt) ? FloorUpgradeState.CanUpgrade : FloorUpgradeState.None,
    };

    public bool IsUpgrading => UpgradeShowState == FloorUpgradeState.Upgrading;

    /// <summary>Whether a button with a price makes sense.</summary>
    public bool ShowPrice => !IsUnbuilt && UpgradeShowState == FloorUpgradeState.CanUpgrade;

    /// <summary>The same for the empty room.</summary>
    public bool ShowBasePrice => IsUnbuilt && UpgradeShowState == FloorUpgradeState.CanUpgrade;

    public bool IsLocked => UpgradeShowState == FloorUpgradeState.None;

    /// <summary>A paid upgrade waits for the player's tap.</summary>
    public bool ShowCompletedHint
    {
        get;
        set
        {
            if (SetProperty(ref field, value))
            {
                NotifyPropertyChanged(nameof(ShowDevilReward));
            }
        }
    }

    /// <summary>The turret can chase the troublemaker away.</summary>
    public bool ShowDevilReward => NestData.DevilReward && Level > 0 && NestMessage.ShootState == ShootDevilState.CanShoot && !ShowCompletedHint;

    /// <summary>The player has tapped it in the world.</summary>
    public bool Selected
    {
        get;
        set
        {
            if (SetProperty(ref field, value))
            {
                NotifyAllPropertiesChanged();
            }
        }
    }

    /// <summary>Who works here.</summary>
    public CharacterItemModel? CharacterModel { get; private set; }

    public bool ShowProgress => CharacterModel != null;

    /// <summary>What the step pays that comes next, or is being worked for.</summary>
    public RewardItemModel? NextReward => IsUnbuilt || MaxLevel ? null : RewardAt(Level);

    /// <summary>What the step has paid that was finished last.</summary>
    public RewardItemModel? CurUpgradeReward { get; private set; }

    public PlayableTrigger FlyCompletionTrigger { get; } = new();

    public Vector2 ScreenPos => floorEntity.Alive() is { } floor
        ? SceneCameraController.Instance.ToScreen(floor.position + floor.uiOffset)
        : SceneCameraController.OffScreen;

    private static bool IsNight => CharacterEntityController.Instance?.CheckSleeping(showToast: false) == true;

    private static PlayerMessage Player => PlayerCharacter.Instance.PlayerMsg;

    private string OwnKey => InstanceID.ToString(CultureInfo.InvariantCulture);

    private int NextLevel => Math.Min(Math.Max(1, Level + 1), TargetLevel);

    /// <summary>Whether the player is where the floor is.</summary>
    private bool IsHere => (NestMessage.Type == FloorBuildingType.MainBuilding) == (Player.LevelState.State == LevelState.InMain);

    /// <summary>Whether both are on one storey.</summary>
    internal bool IsBeside(FloorItemModel other) => NestMessage.BuildingName == other.NestMessage.BuildingName && NestMessage.Pos.y == other.NestMessage.Pos.y;

    /// <summary>The row of the columns that hold one value a level.</summary>
    public int AbilityLevel(int level) => TargetLevel <= 0 ? 0 : Math.Clamp(level, 0, TargetLevel - 1);

    /// <summary>Joins the screen: what was paid before is still to be seen, and what it earns counts.</summary>
    public void Join()
    {
        SetHintActive(Level < RealLevel || NestData.DevilReward, Level < RealLevel);
        RefreshRedPoint();
    }

    /// <summary>The building has looked again whether the floor can be improved.</summary>
    public void CheckUpgradeState()
    {
        NotifyAllPropertiesChanged();
        RefreshRedPoint();
        screen.DelaySortItemModels();
    }

    public void RefreshScreenPos()
    {
        if (ShowCompletedHint || ShowDevilReward || ShowProgress || Selected)
        {
            SetProperty(ref announcedPos, ScreenPos, nameof(ScreenPos));
        }
    }

    public void Release()
    {
        NestMessage.PropertyChanged -= OnRecordChanged;
        Localization.Instance.LanguageChanged -= NotifyAllPropertiesChanged;
        PlayerCharacter.Instance.OnGoldChanged -= OnGoldChanged;
        PlayerCharacter.Instance.UnregisterAdvance(this);
        unlockMission?.Release();
        floorEntity = null;
        OnRedPointRefresh = null;
    }

    private void SetHintActive(bool isListed, bool isComplete)
    {
        ShowCompletedHint = isComplete;
        screen.ListCompleted(this, isListed && IsHere);
    }

    private void OnGoldChanged()
    {
        NotifyPropertyChanged(nameof(CanAfford));
        NotifyPropertyChanged(nameof(UpgradeDesc));
        RefreshRedPoint();
    }

    /// <summary>Tells once more whether it can be improved now.</summary>
    public void RefreshRedPoint()
    {
        var can = CanAfford && CanUpgarde && !IsUpgrading && !IsNight;
        OnRedPointRefresh?.Invoke(OwnKey, can);
        RedPointViewModel.Current?.Mark(RedPointType.BuildFloor, OwnKey, can && BagManager.BuidlingTypeSuitable(NestMessage.Type));
    }

    private void LoadUnlockMission()
    {
        unlockMission?.Release();
        var row = AbilityLevel(Level);
        unlockMission = Level > 0 && NestData.ChallengeMissionID.ElementAtOrDefault(row) is { Length: > 0 } stage ? new StageGate(stage, NotifyAllPropertiesChanged) : null;
    }

    private void LoadCurUpgradeRewrad() => CurUpgradeReward = RewardAt(Level);

    /// <summary>What the step from a level pays.</summary>
    private RewardItemModel? RewardAt(int level)
    {
        var rewardID = NestData.RewardIDs.Count == 0 ? "" : NestData.RewardIDs[Math.Clamp(level, 0, NestData.RewardIDs.Count - 1)];
        return rewardID.Length > 0 && GameDataSet.Instance.GetFloorUpgradeRewardData(rewardID) is { Rewards: [var first, ..] } ? new RewardItemModel(first) : null;
    }
}
