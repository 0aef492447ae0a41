namespace Drossmere.Rules.Data.Tables;

/// <summary>A reward for watching an offer several times.</summary>
public sealed class AdvertiseMissionData
{
    public int MissionID;
    public int TargetCount;
    public int BaseCount;
    public ItemType ItemType;
    public int Amount;
    public string ItemID = "";

    [TextKey]
    public string ItemName = "";

    [TextKey]
    public string Description = "";

    /// <summary>The offer that lists it, set when the table is loaded.</summary>
    [IdOf<AdvertisementItem>]
    public string AdItemID = "";
}
