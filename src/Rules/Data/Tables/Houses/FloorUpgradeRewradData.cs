namespace Drossmere.Rules.Data.Tables;

/// <summary>What a step of a room pays.</summary>
public sealed class FloorUpgradeRewradData
{
    public string ItemID = "";
    public List<Reward> Rewards = [];
}
