using Drossmere.Rules.Data.Tables;

namespace Drossmere.Rules.Data;

/// <summary>What an offer of the shop gave.</summary>
public sealed class ReplyBuyShopItemMessage
{
    public List<Reward> Rewards = [];
}
