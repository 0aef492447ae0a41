using Drossmere.Game.Data.Tables;

namespace Drossmere.Game.Data;

/// <summary>What a claim gave; empty when it gave nothing.</summary>
public sealed class RewardReplyMessage
{
    public List<Reward> Rewards = [];
}
