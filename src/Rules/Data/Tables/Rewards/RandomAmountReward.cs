namespace Drossmere.Rules.Data.Tables;

/// <summary>An item of which the player gets more or less, as luck will have it.</summary>
public sealed class RandomAmountReward : IItemData
{
    public int AmountMin;
    public int AmountMax;
    public float Rate;
    public int PreRandomCount;

    public RandomAmountReward()
    {
    }

    public RandomAmountReward(ItemType itemType, string itemID, int min, int max)
    {
        ItemType = itemType;
        ItemID = itemID;
        AmountMin = min;
        AmountMax = max;
    }

    public RandomAmountReward(ItemReferenceData item, int min, int max) : this(item.ItemType, item.ItemID, min, max)
    {
    }

    public ItemType ItemType { get; set; }

    [ItemId]
    public string ItemID { get; set; } = "";

    public IItemData GetItemRef() => this;
}
