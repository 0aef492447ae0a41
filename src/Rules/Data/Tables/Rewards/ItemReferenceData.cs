namespace Drossmere.Rules.Data.Tables;

/// <summary>Names an item by its type and id; equal to every other that names the same.</summary>
public sealed record ItemReferenceData(ItemType ItemType, string ItemID) : IItemData
{
    public override string ToString() => $"[ItemReferenceData: ItemType={ItemType}, ItemID={ItemID}]";
}
