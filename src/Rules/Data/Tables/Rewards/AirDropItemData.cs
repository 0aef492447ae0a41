namespace Drossmere.Rules.Data.Tables;

/// <summary>The airdrop of a round. It pays <see cref="K"/> times <see cref="RewardCount"/> gold.</summary>
public class AirDropItemData
{
    public int Level;
    public int Round;

    /// <summary>Price without a commercial.</summary>
    public int DiamondCost;

    public int RewardCount;

    [TextKey]
    public string GoodsDescription = "";

    [IdOf<AdvertisementItem>]
    public string AdvertisementID = "";

    /// <summary>Gold a unit, by the steps made in the round.</summary>
    public ListDataColumn<float> K = new();

    [Sprite]
    public string IconName { get; set; } = "";

    public int BuildingNumber { get; set; }
}

/// <summary>The airdrop while the player is in a branch level.</summary>
public sealed class AirDropItemDataEX : AirDropItemData;
