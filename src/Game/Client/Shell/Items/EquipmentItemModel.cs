using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.Shell;

/// <summary>A piece of equipment: row, record and wearer. Without them it stands for a place where nothing is worn.</summary>
public sealed class EquipmentItemModel : BindableObject
{
    private readonly AdditionData? nestAddition;

    public EquipmentItemModel(EquipmentData? data = null, EquipmentItem? message = null)
    {
        (NestData, NestMessage) = (data, message);
        message?.PropertyChanged += OnRecordChanged;
        if (data != null)
        {
            nestAddition = GameDataSet.Instance.GetAdditionData(data.AdditionID);
            OutfitModel = new OutfitItemModel(data.OutfitID);
            OutfitModel.InitOutfit([data.ItemID]);
            AffixItemModels.AddRange(data.AffixID.Select(affix => GameDataSet.Instance.GetAffixData(affix.ItemID)).OfType<AffixData>().Select(affix => new AffixItemModel(affix)));
        }
    }

    public EquipmentData? NestData { get; }

    public EquipmentItem? NestMessage { get; }

    public EquipmentType EquipmentType => NestData?.Type ?? EquipmentType.None;

    public long InstanceID => NestMessage?.InstanceID ?? -1;

    public string ItemID => NestData?.ItemID ?? "";

    public string Name => Localization.Instance.Get(NestData?.Name) ?? "";

    public string Description => Localization.Instance.Get(NestData?.Description) ?? "";

    public string IconName => NestData?.IconName ?? "";

    public bool ShowIcon => IconName.Length > 0;

    public Grade Grade => NestData?.Grade ?? default;

    public CharacterClass Class => NestData?.Class ?? default;

    public int Level => NestMessage?.Level ?? 0;

    public bool FullLevel => NestData == null || Level >= NestData.MaxLevel;

    public string LevelDesc => NestData == null ? "" : $"{Localization.Instance.Get("Level.Short")} {Level}/{NestData.MaxLevel}";

    /// <summary>Share of his health that it adds to its wearer's.</summary>
    public float AdditionHp => HpAt(Level);

    public float AdditionAtk => AtkAt(Level);

    public string AdditionHpDesc => ValueText.Percent(AdditionHp);

    public string AdditionAtkDesc => ValueText.Percent(AdditionAtk);

    public string NextAdditionHpDesc => ValueText.Percent(HpAt(Level + 1));

    public string NextAdditionAtkDesc => ValueText.Percent(AtkAt(Level + 1));

    /// <summary>What it gives at its last level. A new piece may be worth more than an old one that is better now.</summary>
    public string TopDesc => $"+{ValueText.Percent(Math.Max(HpAt(TopLevel), AtkAt(TopLevel)))}";

    public bool ShowAdditionHp => AdditionHp > 0;

    public bool ShowAdditionAtk => AdditionAtk > 0;

    /// <summary>Material for the next level.</summary>
    public long UpgradeCost => LevelData?.MaterialCost ?? 0;

    /// <summary>Tin stars for the next level.</summary>
    public long BattleGoldCost => LevelData?.BattleGoldCost ?? 0;

    /// <summary>Both prices; what the player cannot pay is red.</summary>
    public string UpgradeCostDesc =>
        $"{Price("Material", UpgradeCost, PlayerCharacter.Instance.Material)}   {Price("BattleGold", BattleGoldCost, PlayerCharacter.Instance.BattleGold)}";

    public bool CanUpgrade => !FullLevel && HasMaterial && BattleGoldCost <= PlayerCharacter.Instance.BattleGold;

    public bool HasMaterial => UpgradeCost <= PlayerCharacter.Instance.Material;

    /// <summary>What it gives now and with its next level.</summary>
    public string HpChange => Change(AdditionHp, HpAt(Level + 1));

    public string AtkChange => Change(AdditionAtk, AtkAt(Level + 1));

    /// <summary>How strong its wearer is now, and would be with its next level.</summary>
    public string PowerChange
    {
        get
        {
            var culture = Localization.Instance.CurrentCulture;
            return OwnerItemModel is { } owner ? Change(owner.Power.ToString("N0", culture), owner.PowerWith(AtLevel(Level + 1)).ToString("N0", culture)) : "";
        }
    }

    /// <summary>Springs that come out of it when it is broken down.</summary>
    public long MaterialRecovery => LevelData?.MaterialRecovery ?? 0;

    public bool HasOutfit => NestData is { OutfitID.Length: > 0 };

    /// <summary>Somebody is being dressed, and may wear some of its set already.</summary>
    public bool CompletesOutfit => HasOutfit && CanEquip;

    /// <summary>Whoever looks at it is dressing somebody, and he does not wear it yet.</summary>
    public bool CanPutOn => CanEquip && !ShowOwner;

    public bool CanTakeOff => CanEquip && ShowOwner;

    /// <summary>Who wears it.</summary>
    public CharacterItemModel? OwnerItemModel => NestMessage is { Owner.Length: > 0 } ? BagManager.Instance.CharacterItemModels.GetValueOrDefault(NestMessage.Owner) : null;

    public bool ShowOwner => OwnerItemModel != null;

    public ObservableList<AffixItemModel> AffixItemModels { get; } = [];

    public bool HasAffixes => AffixItemModels.Count > 0;

    public OutfitItemModel? OutfitModel { get; }

    /// <summary>Against what the chosen character wears in its place.</summary>
    public AttributeCompare Compare { get; private set => SetProperty(ref field, value); }

    public bool Selected { get; set => SetProperty(ref field, value); }

    public bool CanSelect
    {
        get;
        set
        {
            if (SetProperty(ref field, value))
            {
                NotifyPropertyChanged(nameof(TapCommand));
            }
        }
    }

    public bool CanEquip
    {
        get;
        set
        {
            if (SetProperty(ref field, value))
            {
                NotifyPropertyChanged(nameof(CompletesOutfit));
                NotifyPropertyChanged(nameof(CanPutOn));
                NotifyPropertyChanged(nameof(CanTakeOff));
            }
        }
    }

    public bool NewFlag => NestMessage?.NewFlag ?? false;

    public PlayableTrigger UpgradeComplete { get; } = new();

    // The equipment screen says what these do.
    public ICommand? ShowDetailCommand { get; set; }

    public ICommand? EquipCommand { get; set; }

    public ICommand? UpgradeCommand { get; set; }

    public ICommand? SelectCommand { get; set; }

    public ICommand? ChangeCommand { get; set; }

    /// <summary>What a tap on its card does.</summary>
    public ICommand? TapCommand => CanSelect ? SelectCommand : ShowDetailCommand;

    private AdditionExData? LevelData => nestAddition?.AdditionExIDList.ElementAtOrDefault(Level) is { } step ? GameDataSet.Instance.GetAdditionExData(step) : null;

    /// <summary>Compares it with what somebody wears in the same place. Worse in one thing is worse.</summary>
    public void CompareCharacterEquipment(CharacterItemModel? character)
    {
        if (character?.EquipmentDictionary.GetValueOrDefault(EquipmentType) is not { } worn || (worn.AdditionHp == AdditionHp && worn.AdditionAtk == AdditionAtk))
        {
            Compare = AttributeCompare.Equals;
            return;
        }

        Compare = worn.AdditionHp > AdditionHp || worn.AdditionAtk > AdditionAtk ? AttributeCompare.Down : AttributeCompare.Up;
    }

    /// <summary>Tells how much of its set somebody wears; when nobody is meant, the set begins with it.</summary>
    public void ShowOutfitOf(CharacterItemModel? character) => OutfitModel?.InitOutfit(character?.EquipmentList ?? [ItemID]);

    /// <summary>The same piece as good as the player could make it now.</summary>
    public EquipmentItemModel AtLevelInReach()
    {
        var (piece, material, stars) = (this, PlayerCharacter.Instance.Material, PlayerCharacter.Instance.BattleGold);
        while (!piece.FullLevel && piece.UpgradeCost <= material && piece.BattleGoldCost <= stars)
        {
            (material, stars) = (material - piece.UpgradeCost, stars - piece.BattleGoldCost);
            piece = AtLevel(piece.Level + 1);
        }

        return piece;
    }

    /// <summary>Calls attention to pieces of this kind as long as the bag has one that the player has not looked at.</summary>
    public void RefreshRedPoint() => RedPointViewModel.Current?.Mark(
        RedPointType.NewEquipment,
        ItemID,
        BagManager.Instance.InventoryMsg.EquipmentItems.Values.Any(piece => piece is { NewFlag: true, Owner: not { Length: > 0 } } && piece.ItemID == ItemID));

    /// <summary>The player has looked at it.</summary>
    public void CheckNewFlag()
    {
        if (NewFlag)
        {
            ClientService.Instance.ServerService?.CheckNewEquipment(InstanceID);
        }
    }

    public void OnMaterialChanged()
    {
        NotifyPropertyChanged(nameof(CanUpgrade));
        NotifyPropertyChanged(nameof(UpgradeCostDesc));
    }

    public void OnLanguageChanged()
    {
        NotifyAllPropertiesChanged();
        OutfitModel?.OnLanguageChanged();
    }

    public void Release()
    {
        NestMessage?.PropertyChanged -= OnRecordChanged;
        RefreshRedPoint();
    }

    private EquipmentItemModel AtLevel(int level) => new(NestData, new EquipmentItem { ItemID = ItemID, Level = level });

    private static string Price(string icon, long price, long purse) =>
        price <= purse ? $"<icon={icon}> {price}" : $"<icon={icon}> <color=#C2331F>{price}</color>";

    /// <summary>As exactly as it takes to see a difference: whoever pays for a level wants to get something for it.</summary>
    private string Change(float now, float next)
    {
        var decimals = ValueText.Percent(now) == ValueText.Percent(next) ? 1 : 0;
        return Change($"+{ValueText.Percent(now, decimals)}", $"+{ValueText.Percent(next, decimals)}");
    }

    private string Change(string now, string next) => FullLevel ? now : $"{now} <icon=becomes> <color=#4A9A2C>{next}</color>";

    private int TopLevel => NestData?.MaxLevel ?? 0;

    private float HpAt(int level) => nestAddition?.GetAddHpValue(level) ?? 0;

    private float AtkAt(int level) => nestAddition?.GetAddAttackValue(level) ?? 0;

    private void OnRecordChanged(object sender, string? name)
    {
        NotifyAllPropertiesChanged();
        switch (name)
        {
            case nameof(EquipmentItem.Level):
                OwnerItemModel?.LoadEquipment();
                UpgradeComplete.Invoke(PlayableAction.Play);
                if (Level == 2)
                {
                    TutorialManager.Instance.SaveConditonTutorialState(ConditionTutorialStage.UpgradeCharacter);
                    TutorialManager.Instance.SaveConditonTutorialState(ConditionTutorialStage.UpgradeEquipment);
                }

                break;
            case nameof(EquipmentItem.NewFlag) or nameof(EquipmentItem.Owner):
                RefreshRedPoint();
                break;
        }
    }
}

public enum AttributeCompare
{
    Equals,
    Up,
    Down,
}
