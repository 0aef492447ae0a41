/*
 * Carries type, id and amount like Reward, but with Amount as a property, because IAmountItemData
 * asks for one and a field cannot implement it.
 */
namespace Drossmere.Rules.Data.Tables;

/// <summary>So many units of an item, for those who only read them.</summary>
public sealed class SimpleReward : IAmountItemData
{
    public SimpleReward()
    {
    }

    public SimpleReward(ItemType itemType, string itemID, int amount)
    {
        ItemType = itemType;
        ItemID = itemID;
        Amount = amount;
    }

    public SimpleReward(ItemReferenceData item, int amount) : this(item.ItemType, item.ItemID, amount)
    {
    }

    public ItemType ItemType { get; set; }

    [ItemId]
    public string ItemID { get; set; } = "";

    public int Amount { get; set; }

    /// <summary>
    /// Hands out this object itself, not a copy.
    /// </summary>
    public IItemData GetItemRef() => this;
}
