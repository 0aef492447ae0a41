using Drossmere.Core;
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.Screens.Wheel;

/// <summary>A slice of the wheel.</summary>
public sealed class LuckySpinItemModel(LuckySpinData nestData) : BindableObject
{
    public int ItemID => nestData.ItemID;

    public int Weight => nestData.Weight;

    public RewardType RewardType => nestData.RewardType;

    public string IconName => nestData.IconName;

    public int RewardNumber => nestData.RewardNumber;

    public string AmountDesc => PlayerCharacter.ShortFrom10000(RewardNumber);

    /// <summary>What it pays, as a box shows it.</summary>
    public Reward Reward => new(ItemType.Currency, RewardType == RewardType.Diamond ? nameof(CurrencyType.Diamond) : nameof(CurrencyType.Gold), RewardNumber);
}
