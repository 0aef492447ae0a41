namespace Drossmere.Game.Data.Tables;

/// <summary>How the reward of a commercial is shown, made from the commercial's row.</summary>
public sealed class AdvertisementRewardItem : IRewardItemData
{
    public string Name { get; set; } = "";

    public string IconName { get; set; } = "";

    public string Description { get; set; } = "";
}
