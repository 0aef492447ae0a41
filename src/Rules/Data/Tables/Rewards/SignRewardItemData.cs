using Drossmere.Rules.Platform;

namespace Drossmere.Rules.Data.Tables;

/// <summary>A day of the sign-in.</summary>
public sealed class SignRewardItemData
{
    public SignStateFlag ItemID;

    [TextKey]
    public string ItemName = "";

    public Reward Reward = new();

    /// <summary>Paid in place of the other while the switch for it is on.</summary>
    public Reward? Reward_B;

    /// <summary>What it pays now.</summary>
    public Reward GetReward() => Reward_B != null && StoredBool.IsTriggered(Config.DiamondABKey) ? Reward_B : Reward;
}
