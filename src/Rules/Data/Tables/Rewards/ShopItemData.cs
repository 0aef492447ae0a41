namespace Drossmere.Rules.Data.Tables;

/// <summary>Something in the shop, paid by watching a commercial.</summary>
public sealed class ShopItemData
{
    public string ItemID = "";

    [TextKey]
    public string Name = "";

    [Sprite]
    public string IconName = "";

    [TextKey]
    public string Description = "";

    public ShopType Type;

    [IdOf<AdvertisementItem>]
    public string AdItemID = "";

    public Reward Reward = new();
    public bool Default;

    /// <summary>Tells how the entry is unlocked.</summary>
    [TextKey]
    public string UnlockOpen = "";

    /// <summary>The open challenge stages between which it is offered, such as "0,19"; always when empty.</summary>
    public string ChallengeRange = "";

    /// <summary>The stage that must be won first.</summary>
    [IdOf<ChallengeMissionData>]
    public string ChallengeMissionID = "";

    /// <summary>Read from <see cref="ChallengeRange"/> when the table is loaded.</summary>
    public int MinChallenge;

    public int MaxChallenge;
}

/// <summary>A page of the shop.</summary>
public enum ShopType
{
    TreasureBoxShop,
    CurrencyShop,
}
