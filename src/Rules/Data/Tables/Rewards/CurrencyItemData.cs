namespace Drossmere.Rules.Data.Tables;

/// <summary>An item that is money of some kind.</summary>
public sealed class CurrencyItemData : IItemData, IRewardItemData
{
    public CurrencyType CurrencyType;

    /// <summary>What one unit is worth.</summary>
    public int Amount;

    /// <summary>A further currency row that is granted once with this one.</summary>
    [IdOf<CurrencyItemData>]
    public string Extra = "";

    public ItemType ItemType => ItemType.Currency;

    public string ItemID { get; set; } = "";

    [Sprite]
    public string IconName { get; set; } = "";

    [TextKey]
    public string Name { get; set; } = "";

    [TextKey]
    public string Description { get; set; } = "";
}
