namespace Drossmere.Rules.Data.Tables;

/// <summary>Pieces that buy a character's stars; named like the character.</summary>
public sealed class FragmentItemData : IItemData, IRewardItemData
{
    public FragmentCatgory Catgory;

    /// <summary>The most a player can hold, 0 for no limit.</summary>
    public int MaxCount;

    [TextKey]
    public string CountFormat = "";

    public ItemType ItemType => ItemType.Fragment;

    public string ItemID { get; set; } = "";

    [Sprite]
    public string IconName { get; set; } = "";

    [TextKey]
    public string Name { get; set; } = "";

    [TextKey]
    public string Description { get; set; } = "";
}

/// <summary>What the pieces belong to.</summary>
public enum FragmentCatgory
{
    Character,
}
