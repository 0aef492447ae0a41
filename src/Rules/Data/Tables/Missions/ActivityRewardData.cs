using Drossmere.Rules.Platform;

namespace Drossmere.Rules.Data.Tables;

/// <summary>A chest for a day's points.</summary>
public sealed class ActivityRewardData
{
    public string ItemID = "";

    /// <summary>Set when the table is loaded.</summary>
    [IdOf<ActivityRewardData>]
    public string PrevItemID = "";

    /// <summary>Points needed.</summary>
    public int OptionValue;

    public List<Reward> Rewards = [];

    /// <summary>Paid in place of the others while the switch for them is on, unless it is empty.</summary>
    public List<Reward> Rewards_B = [];

    /// <summary>What it holds now.</summary>
    public List<Reward> GetRewards() => Rewards_B.Count > 0 && StoredBool.IsTriggered(Config.DiamondABKey) ? Rewards_B : Rewards;
}
