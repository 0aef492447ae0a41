/*
 * Handles the two halves of a wheel turn. ClaimLuckySpinReward settles the price, a commercial or
 * diamonds, and tells the client whether it may turn; GetLuckySpinReward then pays the prize in
 * the slot that the client names.
 */
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Service;

namespace Drossmere.Rules.Server;

/// <summary>A wheel that the client turns. The turn is paid for here, and so is the prize at which it stops.</summary>
public sealed class LuckySpin(RuleBook rules) : RuleFamily(rules)
{
    public void ClaimLuckySpinReward(OfflineRewardState claimState)
    {
        // Every state except Buy leads to a commercial. StartTurn runs once it has been watched,
        // and any failure is answered as ViewAdFailed.
        if (claimState != OfflineRewardState.Buy)
        {
            All.Advertisements.Watch(AdCategory.LuckySpin, StartTurn, _ => Client.RaiseReplyClaimLuckySpinEvent(InventoryResult.ViewAdFailed));
            return;
        }

        // The price stands in the row of the player's current level. A missing row gets the same
        // answer as too few diamonds.
        if (Tables.GetLevelData(Player.LevelState.ItemID) is not { } level || !All.Currencies.CanAfford(CurrencyType.Diamond, level.DiamondCost))
        {
            Client.RaiseReplyClaimLuckySpinEvent(InventoryResult.NotEnoughRuble);
            return;
        }

        All.Currencies.SpendDiamond(level.DiamondCost);
        All.Reports.Spent(CurrencyType.Diamond, level.DiamondCost, SpentOn.LuckySpin);
        All.SaveAndSync(Document.Player);
        Client.RaiseReplyClaimLuckySpinEvent(InventoryResult.Success);

        void StartTurn()
        {
            All.Reports.Watched(WatchedFor.LuckySpin, AnalyticsEvent._luckywheel, AnalyticsEvent._luckyTurntable);
            Client.RaiseReplyClaimLuckySpinEvent(InventoryResult.Success);
        }
    }

    /// <summary>Answers before it pays: the screen shows the prize, then the purse fills.</summary>
    public void GetLuckySpinReward(int slot)
    {
        // Only gold and diamonds can be won. A slot without a row, or with another type of reward,
        // is answered with Fail and pays nothing.
        if (Tables.GetLuckySpinData(slot) is not { RewardType: RewardType.Gold or RewardType.Diamond } row)
        {
            Client.RaiseReplyGetLuckySpinRewardEvent(InventoryResult.Fail, slot);
            return;
        }

        Client.RaiseReplyGetLuckySpinRewardEvent(InventoryResult.Success, slot);
        // The check above leaves two types, so whatever isn't gold is diamonds.
        var currency = row.RewardType == RewardType.Gold ? CurrencyType.Gold : CurrencyType.Diamond;
        All.Currencies.AddCurrency(currency, row.RewardNumber);
        All.Reports.Gained(currency, row.RewardNumber, GainedBy.LuckySpin);
        All.SaveAndSync(Document.Player);
    }
}
