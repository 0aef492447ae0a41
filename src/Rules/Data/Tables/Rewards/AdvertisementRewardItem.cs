namespace Drossmere.Rules.Data.Tables;

/// <summary>How the reward of a commercial is shown, made from the commercial's row.</summary>
public sealed class AdvertisementRewardItem : IRewardItemData
{
    public static AdvertisementRewardItem? Of(AdvertisementItem? row) =>
        row == null ? null : new() { Name = row.ItemName, IconName = row.ItemIcon, Description = row.Description };

    public string Name { get; set; } = "";

    public string IconName { get; set; } = "";

    public string Description { get; set; } = "";
}
