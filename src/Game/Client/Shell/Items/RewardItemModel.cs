/*
 * Turns a reward into what a screen draws: item row, icon, texts, grade and the counter its icon
 * flies to. The constructor picks row and target by item type, then refines the target for
 * currencies. After that the row and the granted amount stay fixed, while the shown amount, the
 * fly target and the looks may be changed by screens.
 */
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.Shell;

/// <summary>Where the icon of a reward flies to.</summary>
public enum TargetType
{
    Diamond,
    Gold,
    Heart,
    Exp,
    Completion,
    Custom,
    Material,
    BattleGold,
}

/// <summary>So many of something, as screens show it.</summary>
public sealed class RewardItemModel : BindableObject, IItemDetail
{
    public RewardItemModel(Reward reward)
    {
        // A type outside the list gets no row, so its name, description and icon come from null,
        // and it flies to Diamond.
        var tables = GameDataSet.Instance;
        (NestData, Amount, ViewAmount) = (reward, reward.Amount, reward.Amount);
        (ItemData, TargetType) = reward.ItemType switch
        {
            ItemType.Currency => (tables.GetCurrencyItemData(reward.ItemID), TargetType.Gold),
            ItemType.Fragment => (tables.GetFragmentItemData(reward.ItemID), TargetType.Exp),
            ItemType.Advertisement => (AdvertisementRewardItem.Of(tables.GetAdvertisementItemData(reward.ItemID)), TargetType.Diamond),
            ItemType.Heart => (tables.GetHeartItemData(reward.ItemID), TargetType.Heart),
            ItemType.Equipment => (tables.GetEquipmentData(reward.ItemID), TargetType.Custom),
            _ => ((IRewardItemData?)null, TargetType.Diamond),
        };
        // Gold was only provisional for currencies: a row of type Exp now flies to Exp. Without a
        // row, Gold stays.
        if (ItemData is CurrencyItemData currency)
        {
            TargetType = currency.CurrencyType switch
            {
                CurrencyType.Gold => TargetType.Gold,
                CurrencyType.Diamond => TargetType.Diamond,
                CurrencyType.Exp => TargetType.Exp,
                CurrencyType.Material => TargetType.Material,
                CurrencyType.BattleGold => TargetType.BattleGold,
                _ => TargetType.Custom,
            };
        }

        // Only equipment has a grade of its own; everything else counts as D.
        Grade = (ItemData as EquipmentData)?.Grade ?? Grade.D;
        ShowDetailCommand = new RelayCommand(() => ViewModelManager.Model<ItemUnlockDetailViewModel>().PopItemDetailSimple(this));
    }

    public Reward NestData { get; }

    /// <summary>
    /// Stays as granted when ViewAmount is multiplied: a reward of 50 shown doubled has 100 in its
    /// texts and still 50 here.
    /// </summary>
    public int Amount { get; }

    /// <summary>What is shown; a screen may multiply it.</summary>
    public int ViewAmount
    {
        get;
        set
        {
            // Both texts are built from this value on each read, so bindings to them must be told,
            // but only if it really changed.
            if (SetProperty(ref field, value))
            {
                NotifyPropertyChanged(nameof(AmountDesc));
                NotifyPropertyChanged(nameof(RewardDesc));
            }
        }
    }

    public IRewardItemData? ItemData { get; }

    public TargetType TargetType { get; private set; }

    public Grade Grade { get; }

    public string? IconName => ItemData?.IconName;

    public string? ItemName => Localization.Instance.Get(ItemData?.Name);

    public string? Description => Localization.Instance.Get(ItemData?.Description);

    public string AmountDesc => GoldNumberJsonConverter.ConvertDoubleToString(ViewAmount);

    /// <summary>The icon and what is added, for a line of text.</summary>
    public string RewardDesc => $"<icon={IconName}>\u2009+{AmountDesc}";

    public string DetailIconName { get; set => SetProperty(ref field, value); } = "";

    public bool Gray { get; set => SetProperty(ref field, value); }

    /// <summary>Tells what it is.</summary>
    public ICommand ShowDetailCommand { get; }

    public PlayableTrigger CollectTrigger { get; } = new();

    /// <summary>
    /// Raises no notification, so the new target counts only for those who read it afterwards.
    /// </summary>
    public void UpdateFlyTargetType(TargetType type) => TargetType = type;
}
