/*
 * Adds to the inventory message the numbers that belong to the save alone, and a lookup for
 * fragments.
 */
using Drossmere.Core;
using Newtonsoft.Json;

namespace Drossmere.Rules.Data;

/// <summary>The rules' document of what the player owns.</summary>
public sealed class Inventory : InventoryMessage, ISavedDocument
{
    /// <summary>
    /// Left out of the JSON while it is 0, and reads back as 0 when absent.
    /// </summary>
    [SavedOnly]
    [JsonProperty(DefaultValueHandling = DefaultValueHandling.Ignore)]
    public int Era { get; set; }

    [SavedOnly]
    [JsonProperty(DefaultValueHandling = DefaultValueHandling.Ignore)]
    public long GameID { get; set; }

    [SavedOnly]
    [JsonProperty(DefaultValueHandling = DefaultValueHandling.Ignore)]
    public long SaveNumber { get; set; }

    /// <summary>
    /// Gives null for an unknown ID and adds no empty stack.
    /// </summary>
    public FragmentItem? GetFragmentItem(string itemID) => FragmentItems.GetValueOrDefault(itemID);
}
