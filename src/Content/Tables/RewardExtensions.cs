using Drossmere.Rules.Data.Tables;

namespace Drossmere.Content.Tables;

internal static class RewardExtensions
{
    /// <summary>So many units of an item, as a reward.</summary>
    public static Reward Times(this IItemData item, double amount) => new(item.ItemType, item.ItemID, (int)Math.Round(amount));
}
