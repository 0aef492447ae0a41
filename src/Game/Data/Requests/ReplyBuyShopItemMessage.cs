using Drossmere.Game.Data.Tables;

namespace Drossmere.Game.Data;

/// <summary>What an offer of the shop gave.</summary>
public sealed class ReplyBuyShopItemMessage
{
    public List<Reward> Rewards = [];
}
