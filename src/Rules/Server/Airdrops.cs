/*
 * Answers a request for an airdrop by finding its row, taking diamonds or showing an
 * advertisement, and then paying gold. Both ways end in the local Pay, which adds the gold, posts
 * the mission event, saves and replies. Each refusal replies without paying.
 */
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Service;

namespace Drossmere.Rules.Server;

/// <summary>A crate of gold from the sky, for diamonds or an advertisement.</summary>
public sealed class Airdrops(RuleBook rules) : RuleFamily(rules)
{
    public void ClaimAirdropReward(int level, int round, OfflineRewardState claimState)
    {
        // Outside the main building the row comes from a second table with the same level and
        // round.
        if ((Player.LevelState.State == LevelState.InMain ? Tables.GetAirDropData(level, round) : Tables.GetAirDropDataEX(level, round)) is not { } row)
        {
            Reply(InventoryResult.Fail);
        }
        else if (claimState != OfflineRewardState.Buy)
        {
            // Everything but Buy takes this way, not only ViewAd; PayForView tells them apart
            // again for the report.
            All.Advertisements.Watch(AdCategory.Airdrop, PayForView, _ => Reply(InventoryResult.ViewAdFailed));
        }
        else if (!All.Currencies.CanAfford(CurrencyType.Diamond, row.DiamondCost))
        {
            Reply(InventoryResult.NotEnoughRuble);
        }
        else
        {
            All.Reports.Spent(CurrencyType.Diamond, row.DiamondCost, SpentOn.Airdrop);
            All.Currencies.SpendDiamond(row.DiamondCost);
            Pay();
        }

        void PayForView()
        {
            All.Reports.TessalyAirdropAdCount();
            if (claimState == OfflineRewardState.ViewAd)
            {
                All.Reports.Watched(WatchedFor.Airdrop, AnalyticsEvent._airdropFreeSupplies);
            }

            Pay();
        }

        void Pay()
        {
            // The gold is worked out from the player as he is when it is paid, which may be after
            // an advertisement.
            var gold = BuildingRewards.GetAirDropGold(row, Player);
            All.Currencies.AddGold(gold);
            All.Objectives.PostEvent(KPIType.AirDrop, 1, 0);
            All.Reports.Gained(CurrencyType.Gold, gold, GainedBy.Airdrop);
            All.SaveAndSync(Document.Player);
            Reply(InventoryResult.Success);
        }

        void Reply(InventoryResult result) => Client.RaiseReplyClaimAirdropRewardEvent(result, level, round, claimState);
    }
}
