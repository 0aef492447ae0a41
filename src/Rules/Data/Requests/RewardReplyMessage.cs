using Drossmere.Rules.Data.Tables;

namespace Drossmere.Rules.Data;

/// <summary>What a claim gave; empty when it gave nothing.</summary>
public sealed class RewardReplyMessage
{
    public List<Reward> Rewards = [];
}
