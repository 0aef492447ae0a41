/*
 * Answers a request to buy a shop item that is paid for with an advertisement view. BuyShopItem
 * finds the item, then its advertisement, and refuses at the first check that fails. Otherwise
 * Deliver runs, at once for a free view or later as the success callback of Watch. Deliver grants
 * the reward, saves and reports it, and raises the same reply event that the refusals use.
 */
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Service;

namespace Drossmere.Rules.Server;

/// <summary>Goods for watching advertisements; the first ones may be free.</summary>
public sealed class Shop(RuleBook rules) : RuleFamily(rules)
{
    /// <summary>
    /// These texts travel as the error argument of the reply, so a listener receives the value and
    /// not the name.
    /// </summary>
    private const string AdFail = "AdFail";
    private const string SoldOut = "BuyHeart";
    private const string Bought = "Success";

    public void BuyShopItem(string shopID)
    {
        if (Tables.GetShopItemData(shopID) is not { } item)
        {
            Client.RaiseReplyBuyShopItemEvent(InventoryResult.InvalidItemID, shopID, null, null);
            return;
        }

        if (Tables.GetAdvertisementItemData(item.AdItemID) is not { } ad)
        {
            Refuse(InventoryResult.InvalidItemID, AdFail);
        }
        else if (ad.IsUsedUp(All.Advertisements.GetState(ad)))
        {
            Refuse(InventoryResult.AlreadyBought, SoldOut);
        }
        else if (!All.Advertisements.HasRested(ad))
        {
            Refuse(InventoryResult.PurchaseFailed, AdFail);
        }
        else if (All.Advertisements.HasFreeView(ad))
        {
            // Counted before Deliver, which looks at TotalViewCount to recognise the first view.
            All.Advertisements.CountView(ad, forMissions: false);
            Deliver(item, ad);
        }
        else if (ad.DailyResetFree)
        {
            // Reached only when no free view is left: an advertisement with this flag then counts
            // as sold out and never goes on to Watch.
            Refuse(InventoryResult.AlreadyBought, SoldOut);
        }
        else
        {
            All.Advertisements.Watch(ad, () => Deliver(item, ad), result => Refuse(
                result is AdsResult.NotReady or AdsResult.NetworkNotReachable ? InventoryResult.NeedOnline : InventoryResult.PurchaseFailed,
                AdFail));
        }

        void Refuse(InventoryResult result, string error) =>
            Client.RaiseReplyBuyShopItemEvent(result, shopID, error, new ReplyBuyShopItemMessage());
    }

    private void Deliver(ShopItemData item, AdvertisementItem ad)
    {
        All.Advertisements.Rest(ad);
        var reply = new ReplyBuyShopItemMessage();
        if (item.Reward.ItemType == ItemType.TreasureBox)
        {
            // The tutorial item opens TutorialTreasure only while the total view count is exactly
            // 1; at 2 it opens the box named by its own reward.
            var isFirst = item.ItemID == Config.TutorialShopItem && All.Advertisements.GetState(ad).TotalViewCount == 1;
            reply.Rewards = All.Equipment.OpenTreasureBox(Tables.GetTreasureBoxData(isFirst ? Config.TutorialTreasure : item.Reward.ItemID));
        }
        else if (item.Reward.ItemType == ItemType.Currency)
        {
            reply.Rewards = All.Currencies.Pay([item.Reward]);
            All.Reports.Gained(reply.Rewards, GainedBy.Shop);
        }

        // Saving comes before the reply, so the documents are dealt with when listeners hear of
        // the success.
        All.SaveAndSync(Document.Inventory, Document.Player, Document.State);
        Report(ad.Category);
        Client.RaiseReplyBuyShopItemEvent(InventoryResult.Success, item.ItemID, Bought, reply);
    }

    private void Report(AdCategory category)
    {
        switch (category)
        {
            // The range compares enum numbers, so the treasure categories must stay contiguous;
            // categories without a case go unreported.
            case >= AdCategory.Shop_Treasure1 and <= AdCategory.Shop_Treasure5:
                All.Reports.Watched(WatchedFor.ShopEquipment, AnalyticsEvent._mallequipment);
                break;
            case AdCategory.Shop_Exp:
                All.Reports.Watched(WatchedFor.ShopExperience, AnalyticsEvent._mallexperience);
                break;
            case AdCategory.Shop_Material:
                All.Reports.Watched(WatchedFor.ShopMaterial, AnalyticsEvent._mallmaterials);
                break;
        }
    }
}
