/*
 * Pairs an item's type and id with an amount; ReferenceCheck looks ItemID up in the table that
 * ItemType picks.
 */
namespace Drossmere.Rules.Data.Tables;

/// <summary>So many units of an item, given to the player.</summary>
public class Reward : IItemData
{
    public int Amount;

    public Reward()
    {
    }

    public Reward(ItemType itemType, string itemID, int amount)
    {
        ItemType = itemType;
        ItemID = itemID;
        Amount = amount;
    }

    public Reward(ItemReferenceData item, int amount) : this(item.ItemType, item.ItemID, amount)
    {
    }

    public Reward(Reward other) : this(other.ItemType, other.ItemID, other.Amount)
    {
    }

    public ItemType ItemType { get; set; }

    [ItemId]
    public string ItemID { get; set; } = "";

    /// <summary>
    /// Returns this same object, so later changes to its type or id show through the result.
    /// </summary>
    public IItemData GetItemRef() => this;
}
