namespace Drossmere.Rules.Data.Tables;

/// <summary>Hearts, or room for more of them.</summary>
public sealed class HeartItemData : IItemData, IRewardItemData
{
    /// <summary>Hearts a unit.</summary>
    public int Amount;

    public AddHeartType AddHeartType;

    /// <summary>Whether <see cref="HeartPrice"/> sets the price.</summary>
    public bool GradientPrice;

    /// <summary>Price of a heart by how many were bought.</summary>
    public GradientDataColumn HeartPrice = new();

    public ItemType ItemType => ItemType.Heart;

    public string ItemID { get; set; } = "";

    [Sprite]
    public string IconName { get; set; } = "";

    [TextKey]
    public string Name { get; set; } = "";

    [TextKey]
    public string Description { get; set; } = "";
}

/// <summary>What hearts are added to.</summary>
public enum AddHeartType
{
    /// <summary>Those held.</summary>
    Count,

    /// <summary>The room for them.</summary>
    Cap,
    Both,
}
