using System.Numerics;
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.Shell;

/// <summary>Somebody whom the player has or can have: row, record, what he wears, and what he is doing in the house.</summary>
public sealed class CharacterItemModel : BindableObject
{
    private readonly EquipmentItemModel emptyEquipmentModel = new();
    private readonly SkillData? buildSkillData;
    private readonly CaptainSkillData? skillData;
    private Vector2 announcedPos;

    public CharacterItemModel(CharacterData data, CharacterItem message)
    {
        (NestData, NestMessage) = (data, message);
        buildSkillData = data.SkillID.Length > 0 ? GameDataSet.Instance.GetSkillData(data.SkillID) : null;
        skillData = data.CaptainSkillID.Length > 0 ? GameDataSet.Instance.GetCaptainSkillData(data.CaptainSkillID) : null;
        message.PropertyChanged += OnRecordChanged;
        Localization.Instance.LanguageChanged += NotifyAllPropertiesChanged;
    }

    public CharacterData NestData { get; }

    public CharacterItem NestMessage { get; }

    /// <summary>His body in the level, if he is there.</summary>
    public CharacterEntity? characterEntity { get; set; }

    public event Action<CharacterState>? OnStateChanged;

    public string ItemID => NestData.ItemID;

    public string PrefabName => NestData.PrefabName;

    public Grade Grade => NestData.Grade;

    public bool IsLead => NestData.IsLead;

    public bool CanJoinBattle => NestData.CanJoinBattle;

    public CharacterCategory CharacterCategory => NestData.Category;

    public CharacterType CharacterType => NestData.Type;

    public CharacterState State => NestMessage.State;

    public bool Unlocked => State > CharacterState.Lock;

    public string? Name => Unlocked ? Localization.Instance.Get(NestData.Name) : "???";

    public string? Description => Unlocked ? Localization.Instance.Get(NestData.Description) : "??????";

    public string IconName => Unlocked ? NestData.IconName : "";

    public string Picture => Unlocked ? NestData.Picture + Clothes : "";

    /// <summary>What he has on, as it ends the names of his pictures and figures; empty for his own things.</summary>
    public string Clothes => Head.ItemID.Length + Body.ItemID.Length > 0 ? $" {Head.ItemID}+{Body.ItemID}" : "";

    /// <summary>Where to meet him.</summary>
    public string? UnlockOptionDesc => Localization.Instance.Get(NestData.UnlockOption);

    public string HookIconName { get; set => SetProperty(ref field, value); } = "";

    public bool ShowSkillText => buildSkillData != null;

    /// <summary>What he does in the house.</summary>
    public string BuildSkillDesc => Localization.Instance.Get(buildSkillData?.SkillDesc) ?? "";

    /// <summary>What he does for his team as its captain.</summary>
    public string SkillDesc => skillData is { } skill ? ValueText.Of(skill.DescFormat, skill.ValueFormats, skill.ValueList) : "";

    /// <summary>Whether he is where the player is now: at home, or on a side trip that takes him along.</summary>
    public bool IsHere => Player.LevelState.State switch
    {
        LevelState.InMain => CharacterType == CharacterType.Main,
        LevelState.InBranch => CharacterType == CharacterType.Branch && showInBranch,
        _ => true,
    };

    /// <summary>False for those whom the player's side trip leaves out.</summary>
    public bool showInBranch => Player.LevelState.State != LevelState.InBranch
        || GameDataSet.Instance.GetLevelData(Player.LevelState.ItemID)?.BranchID is not { Length: > 0 } branch
        || GameDataSet.Instance.GetLevelBranchData(branch) is not { BranchCharacters.Count: > 0 } row
        || row.BranchCharacters.Contains(ItemID);

    /// <summary>The player has not looked at him yet, or can improve him.</summary>
    public bool NewFlag => NestMessage.NewFlag || CanUpgrade;

    public bool NewMember => NestMessage.NewFlag && CanJoinBattle;

    public int Level => NestMessage.Level;

    public int MaxLevel => StarData?.MaxLevel ?? 0;

    public bool FullLevel => Level >= MaxLevel;

    public string LevelDesc => $"{Localization.Instance.Get("Level.Short")} {Level}/{MaxLevel}";

    public int UpgradeCost => Attribute?.ExpCost ?? 0;

    /// <summary>How much of the experience for the next level there is, from 0 to 1.</summary>
    public float UpgradeShare => UpgradeCost > 0 ? Math.Min(1, (float)PlayerCharacter.Instance.Exp / UpgradeCost) : 1;

    public string UpgradeCostDesc => $"<icon=experience> {PlayerCharacter.Instance.ViewExp}/{UpgradeCost}";

    public bool CanUpgrade => PlayerCharacter.Instance.Exp >= UpgradeCost && !FullLevel && Unlocked && CanJoinBattle;

    /// <summary>How much experience the next level still takes.</summary>
    public string MissingExp => Localization.Instance.Format("Floor.Missing", GoldNumberJsonConverter.ConvertDoubleToString(Math.Max(0, UpgradeCost - PlayerCharacter.Instance.Exp)));

    public int Star => NestMessage.Star;

    public int StarUpgradeCost => StarData?.FragmentCost ?? 0;

    /// <summary>What there is towards the next star, and what it takes.</summary>
    public string StarUpgradeCostDesc => $"{Fragments}/{StarUpgradeCost}";

    public float StarUpgradeShare => StarUpgradeCost > 0 ? Math.Min(1, (float)Fragments / StarUpgradeCost) : 1;

    public bool HasNextStar => Star < NestData.StarUpgradeList.Count - 1;

    public bool CanStarUpgrade => HasNextStar && Fragments >= StarUpgradeCost;

    /// <summary>What buys his stars; none for those who have none.</summary>
    public FragmentItemModel? FragmentModel => BagManager.Instance.FragmentItemModels.GetValueOrDefault(ItemID);

    public long BaseHp => Attribute?.HpValue ?? 0;

    public long BaseAtk => Attribute?.AttackValue ?? 0;

    /// <summary>With all that he wears, like the next two.</summary>
    public long Hp { get; private set => SetProperty(ref field, value); }

    public long Atk { get; private set => SetProperty(ref field, value); }

    public long Power { get; private set => SetProperty(ref field, value); }

    public EquipmentItemModel Head => Worn(NestMessage.Head);

    public EquipmentItemModel Body => Worn(NestMessage.Body);

    public EquipmentItemModel Weapon => Worn(NestMessage.Weapon);

    public IReadOnlyDictionary<EquipmentType, EquipmentItemModel> EquipmentDictionary => new Dictionary<EquipmentType, EquipmentItemModel>
    {
        [EquipmentType.Head] = Head,
        [EquipmentType.Body] = Body,
        [EquipmentType.Weapon] = Weapon,
    };

    /// <summary>The rows of what he wears.</summary>
    public IReadOnlyList<string> EquipmentList => [.. Pieces.Select(piece => piece.ItemID)];

    /// <summary>What he is busy with.</summary>
    public TaskType CurTaskType { get; set => SetProperty(ref field, value); }

    /// <summary>From 0 to 1.</summary>
    public float TaskProgress
    {
        get;
        set
        {
            var wasAtWork = IsAtWork;
            if (SetProperty(ref field, value))
            {
                NotifyPropertyChanged(nameof(TaskProgressDesc));
            }

            if (IsAtWork != wasAtWork)
            {
                NotifyPropertyChanged(nameof(IsAtWork));
            }
        }
    }

    /// <summary>He has come to where his task is, and it takes a while.</summary>
    public bool IsAtWork => TaskProgress > 0;

    public string TaskProgressDesc => ValueText.Percent(TaskProgress);

    public string TaskIconName { get; set => SetProperty(ref field, value); } = "";

    /// <summary>Where he appears on the screen; far off it when he is not in the level.</summary>
    public Vector2 ScreenPos => characterEntity.Alive() is { root: { } body } somebody
        ? SceneCameraController.Instance.ToScreen(body.Position + somebody.uiOffset)
        : SceneCameraController.OffScreen;

    /// <summary>The player has made him work faster.</summary>
    public PlayableTrigger HintTrigger { get; } = new();

    /// <summary>He has reached a new level.</summary>
    public PlayableTrigger UpgradeComplete { get; } = new();

    /// <summary>The screen that shows him.</summary>
    public MenuType CurMenu { get; set => SetProperty(ref field, value); }

    public bool IsCaptain { get; set => SetProperty(ref field, value); }

    public bool JoinBattle { get; set => SetProperty(ref field, value); }

    public bool LockSelect { get; set => SetProperty(ref field, value); }

    // The screens that list him say what these do.
    public Action? NewFlagRefreshed { get; set; }

    public Action? StarGained { get; set; }

    public ICommand? BattleSelectCommand { get; set; }

    public ICommand? CaptainSelectCommand { get; set; }

    public ICommand? ShowDetailCommand { get; set; }

    public ICommand? UpgradeCommand { get; set; }

    public ICommand? UpgradeStarCommand { get; set; }

    public ICommand? HeadCommand { get; set; }

    public ICommand? BodyCommand { get; set; }

    public ICommand? WeaponCommand { get; set; }

    private static PlayerMessage Player => PlayerCharacter.Instance.PlayerMsg;

    private long Fragments => FragmentModel?.Count ?? 0;

    private StarUpgradeData? StarData => StarDataAt(Star);

    private AttributeData? Attribute => AttributeAt(Level);

    private IEnumerable<EquipmentItemModel> Pieces => new[] { Head, Body, Weapon }.Where(piece => piece.NestData != null);

    /// <summary>Shows a new task in his bubble, with its picture if it has one.</summary>
    public void ShowTask(TaskType task, string? icon)
    {
        TaskIconName = string.IsNullOrEmpty(icon) ? TaskIconName : icon;
        TaskProgress = 0;
        CurTaskType = task;
    }

    /// <summary>He wears other pieces, or they have become better.</summary>
    public void LoadEquipment()
    {
        var worn = EquipmentList;
        foreach (var piece in Pieces)
        {
            piece.OutfitModel?.InitOutfit(worn);
        }

        SetAttribute();
        NotifyPropertyChanged(nameof(Head));
        NotifyPropertyChanged(nameof(Body));
        NotifyPropertyChanged(nameof(Weapon));
        NotifyPropertyChanged(nameof(Picture));
    }

    /// <summary>How strong he would be at another level.</summary>
    public long PowerAt(int level) => StrengthWith(level, [.. Pieces]).Power;

    /// <summary>How strong he would be with this piece in its place.</summary>
    public long PowerWith(EquipmentItemModel piece) => StrengthWith(Level, [.. Pieces.Where(worn => worn.EquipmentType != piece.EquipmentType), piece]).Power;

    /// <summary>The highest level for which there is experience now, or with so much more; a star that is paid for opens more of them.</summary>
    public int LevelInReach(long more = 0)
    {
        var most = CanStarUpgrade ? StarDataAt(Star + 1)?.MaxLevel ?? MaxLevel : MaxLevel;
        var (level, exp) = (Level, PlayerCharacter.Instance.Exp + more);
        for (; level < most && AttributeAt(level) is { } row && exp >= row.ExpCost; level++)
        {
            exp -= row.ExpCost;
        }

        return level;
    }

    public void UnlockCharacter()
    {
        if (!Unlocked)
        {
            ClientService.Instance.ServerService?.UnlockCharacter(ItemID);
        }
    }

    /// <summary>Calls attention to him as long as he is new or can be improved, where the player can do it.</summary>
    public void RefreshRedPoint()
    {
        var points = RedPointViewModel.Current;
        points?.Mark(RedPointType.UnlockCharacter, ItemID, NewFlag && IsHere);
        points?.Mark(RedPointType.UpgradeCharacter, ItemID, CanUpgrade && IsHere);
        points?.Mark(RedPointType.NewMember, ItemID, NewMember);
        NewFlagRefreshed?.Invoke();
    }

    public void OnExpChanged()
    {
        NotifyPropertyChanged(nameof(CanUpgrade));
        NotifyPropertyChanged(nameof(UpgradeCostDesc));
        NotifyPropertyChanged(nameof(UpgradeShare));
        NotifyPropertyChanged(nameof(MissingExp));
        NotifyPropertyChanged(nameof(NewFlag));
        RefreshRedPoint();
    }

    public void OnFragmentsChanged()
    {
        NotifyPropertyChanged(nameof(CanStarUpgrade));
        NotifyPropertyChanged(nameof(StarUpgradeCostDesc));
        NotifyPropertyChanged(nameof(StarUpgradeShare));
    }

    public void RefreshScreenPos()
    {
        if (CurTaskType != TaskType.None)
        {
            SetProperty(ref announcedPos, ScreenPos, nameof(ScreenPos));
        }
    }

    /// <summary>Reports how strong he has become.</summary>
    public void SendCharacterEvent() => PlayerCharacter.Instance.Report(new character(NestData.AnalyticsID, Level, Power, Star, Weapon.InstanceID, Head.InstanceID, Body.InstanceID));

    public void Release()
    {
        NestMessage.PropertyChanged -= OnRecordChanged;
        Localization.Instance.LanguageChanged -= NotifyAllPropertiesChanged;
        characterEntity = null;
    }

    private void OnRecordChanged(object sender, string? name)
    {
        switch (name)
        {
            case nameof(CharacterItem.State):
                NotifyAllPropertiesChanged();
                OnStateChanged?.Invoke(State);
                break;
            case nameof(CharacterItem.NewFlag):
                NotifyPropertyChanged(nameof(NewFlag));
                NotifyPropertyChanged(nameof(NewMember));
                RefreshRedPoint();
                break;
            case nameof(CharacterItem.Level):
                UpgradeComplete.Invoke(PlayableAction.Play);
                SetAttribute();
                NotifyAllPropertiesChanged();
                RefreshRedPoint();
                if (Level == 2)
                {
                    TutorialManager.Instance.SaveConditonTutorialState(ConditionTutorialStage.UpgradeCharacter);
                }

                SendCharacterEvent();
                break;
            case nameof(CharacterItem.Star):
                NotifyAllPropertiesChanged();
                StarGained?.Invoke();
                SendCharacterEvent();
                break;
            case nameof(CharacterItem.Head) or nameof(CharacterItem.Body) or nameof(CharacterItem.Weapon):
                LoadEquipment();
                break;
        }
    }

    private EquipmentItemModel Worn(long instanceID) =>
        BagManager.Instance.EquipmentItemModels.GetValueOrDefault(instanceID) ?? emptyEquipmentModel;

    private void SetAttribute()
    {
        (Hp, Atk, Power) = StrengthWith(Level, [.. Pieces]);
        foreach (var piece in Pieces)
        {
            piece.PublicNotifyPropertyChanged(nameof(EquipmentItemModel.PowerChange));
        }
    }

    private (long Hp, long Atk, long Power) StrengthWith(int level, EquipmentItemModel[] pieces)
    {
        var row = AttributeAt(level);
        var hp = Raised(row?.HpValue ?? 0, static piece => piece.AdditionHp);
        var atk = Raised(row?.AttackValue ?? 0, static piece => piece.AdditionAtk);
        return (hp, atk, (long)Math.Sqrt((1 + pieces.Sum(static piece => piece.NestData!.PowerAddition)) * (float)(hp * atk) * (1 + OutfitPower(pieces))));

        long Raised(long value, Func<EquipmentItemModel, float> share) => value + pieces.Sum(piece => (long)(share(piece) * value));
    }

    /// <summary>The last row serves all levels past the list.</summary>
    private AttributeData? AttributeAt(int level) => GameDataSet.Instance.GetAttributeData(NestData.AttributeIDList[Math.Clamp(level, 0, NestData.AttributeIDList.Count - 1)]);

    private StarUpgradeData? StarDataAt(int star) => GameDataSet.Instance.GetStarUpgradeData(NestData.StarUpgradeList[Math.Clamp(star, 0, NestData.StarUpgradeList.Count - 1)]);

    /// <summary>What the sets add of which enough is worn.</summary>
    private static float OutfitPower(IEnumerable<EquipmentItemModel> pieces) => pieces
        .Where(static piece => piece.NestData!.OutfitID.Length > 0)
        .GroupBy(static piece => piece.NestData!.OutfitID)
        .Sum(static set => GameDataSet.Instance.GetOutfitData(set.Key)?.Num2SkillDic.Where(skill => skill.Key <= set.Count()).Sum(static skill => skill.Value.PowerAddition) ?? 0);
}
