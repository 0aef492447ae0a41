using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Rules.Core;
using Drossmere.Rules.Core.Languages;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.Screens.Characters;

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

    public string LevelDesc => NestData == null ? "" : $"LV:{Level}/{NestData.MaxLevel}";

    /// <summary>Share of his health that it adds to its wearer's.</summary>
    public float AdditionHp => HpAt(Level);

    public float AdditionAtk => AtkAt(Level);

    public string AdditionHpDesc => ValueText.Percent(AdditionHp);

    public string AdditionAtkDesc => ValueText.Percent(AdditionAtk);

    public string NextAdditionHpDesc => ValueText.Percent(HpAt(Level + 1));

    public string NextAdditionAtkDesc => ValueText.Percent(AtkAt(Level + 1));

    public bool ShowAdditionHp => AdditionHp > 0;

    public bool ShowAdditionAtk => AdditionAtk > 0;

    /// <summary>Material for the next level.</summary>
    public long UpgradeCost => LevelData?.MaterialCost ?? 0;

    public string UpgradeCostDesc => $"<icon=planks> {PlayerCharacter.Instance.ViewMaterial}/{UpgradeCost}";

    public bool CanUpgrade => !FullLevel && UpgradeCost <= PlayerCharacter.Instance.Material;

    /// <summary>Who wears it.</summary>
    public CharacterItemModel? OwnerItemModel => NestMessage is { Owner.Length: > 0 } ? BagManager.Instance.CharacterItemModels.GetValueOrDefault(NestMessage.Owner) : null;

    public bool ShowOwner => OwnerItemModel != null;

    public ObservableList<AffixItemModel> AffixItemModels { get; } = [];

    public OutfitItemModel? OutfitModel { get; }

    /// <summary>Against what the chosen character wears in its place.</summary>
    public AttributeCompare Compare { get; private set => SetProperty(ref field, value); }

    public bool Selected { get; set => SetProperty(ref field, value); }

    public bool CanSelect { get; set => SetProperty(ref field, value); }

    public bool CanEquip { get; set => SetProperty(ref field, value); }

    public bool NewFlag => NestMessage?.NewFlag ?? false;

    public PlayableTrigger UpgradeComplete { get; } = new();

    // The equipment screen says what these do.
    public ICommand? ShowDetailCommand { get; set; }

    public ICommand? EquipCommand { get; set; }

    public ICommand? UpgradeCommand { get; set; }

    public ICommand? SelectCommand { get; set; }

    public ICommand? ChangeCommand { get; set; }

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

    /// <summary>Calls attention to a piece that the player has not looked at.</summary>
    public void RefreshRedPoint(bool enable) =>
        ViewModelManager.Instance?.GetViewModel<RedPointViewModel>()?.Mark(RedPointType.NewEquipment, ItemID, enable && NewFlag);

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
        if (NewFlag)
        {
            RefreshRedPoint(false);
        }
    }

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
                    TutorialManager.Instance?.SaveConditonTutorialState(ConditionTutorialStage.UpgradeCharacter);
                }

                break;
            case nameof(EquipmentItem.NewFlag):
                RefreshRedPoint(true);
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
