namespace Drossmere.Rules.Data;

/// <summary>The rules' document of what the player owns.</summary>
public sealed class Inventory : InventoryMessage
{
    public FragmentItem? GetFragmentItem(string itemID) => FragmentItems.GetValueOrDefault(itemID);
}
