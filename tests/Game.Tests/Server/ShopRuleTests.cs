/*
 * Checks when a shop item is free, when it costs an advertisement and when it must wait. The
 * constructor call ties two shop items to advertisement rows that hold the free counts and the
 * waiting time. Tests set the outcome of the next advertisement through Ads, move the clock with
 * Wait and read result, error text and reward through Buy. The game starts at noon, so the hours
 * waited decide whether midnight is passed.
 */
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Server;

/// <summary>"Shop_1" is free once and rests four hours after each box; "Exp" is free twice a day and never sold otherwise.</summary>
public sealed class ShopRuleTests : IDisposable
{
    private readonly RulesGame game = new(world =>
    {
        var ads = world.Table<AdvertisementContainer>().AdvertisementItems;
        var boxAd = ads.Single(row => row.Category == AdCategory.Shop_Treasure1);
        (boxAd.FreeCount, boxAd.EnableCountdown, boxAd.CountDown) = (1, true, TimeSpan.FromHours(4));
        (boxAd.EnableDailyCount, boxAd.DailyCount) = (true, 6);
        var packAd = ads.Single(row => row.Category == AdCategory.Shop_Exp);
        (packAd.FreeCount, packAd.DailyResetFree) = (2, true);

        var shop = world.Table<ShopItemContainer>();
        shop.ShopItems.Add(new() { ItemID = "Shop_1", AdItemID = boxAd.ItemID, Reward = new(ItemType.TreasureBox, "Box", 1) });
        shop.ShopItems.Add(new() { ItemID = "Pack", AdItemID = packAd.ItemID, Reward = new(ItemType.Currency, "Exp", 70) });
        // One entry in each box makes the draw certain, so the item tells which box was opened:
        // Hat for the shop's own, Bow for the free one.
        shop.TreasureBoxDatas.Add(new() { ItemID = "Box", RewardCount = 1, EquipmentIDList = ["Hat"], WeightList = [1] });
        shop.TreasureBoxDatas.Add(new() { ItemID = "TreasureBox_Free", RewardCount = 1, EquipmentIDList = ["Bow"], WeightList = [1] });
        world.Table<EquipmentDataContainer>().EquipmentDatas.AddRange([new() { ItemID = "Hat" }, new() { ItemID = "Bow" }]);
        // A target of 9 keeps the mission open while it counts.
        world.Table<MissionContainer>().MainMissions.Add(new() { MissionID = 1, Type = KPIType.WatchVideoAdAmount, TargetValue = 9 });
    });

    private static RuledAdProvider Ads => (RuledAdProvider)AdvertisementManager.Instance.Provider;

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheFirstBoxIsFreeAndItsOwnTheNextCostsAViewAndAWait()
    {
        // No advertisement is to be had, yet the free box must still open.
        Ads.Outcome = AdsResult.NotReady;
        Assert.Equal((InventoryResult.Success, "Success", "Bow"), Buy("Shop_1"));
        // Refused because the four hours have just begun.
        Assert.Equal((InventoryResult.PurchaseFailed, "AdFail", null), Buy("Shop_1"));
        game.Wait(hours: 4);
        // Once the wait is over, a missing advertisement gives NeedOnline and a skipped one
        // PurchaseFailed. Neither starts a new wait, as the next purchase succeeds at the same
        // hour.
        Assert.Equal((InventoryResult.NeedOnline, "AdFail", null), Buy("Shop_1"));
        Ads.Outcome = AdsResult.Skipped;
        Assert.Equal((InventoryResult.PurchaseFailed, "AdFail", null), Buy("Shop_1"));
        Ads.Outcome = AdsResult.Finished;
        Assert.Equal((InventoryResult.Success, "Success", "Hat"), Buy("Shop_1"));
        // The video total is 2 after two boxes, while the mission counts 1.
        Assert.Equal((2, 1), (game.PlayerCopy.AdState.TotalVideoCount, game.StateCopy.MainMissions[1].CurrentValue));
    }

    [Fact]
    public void ANewDayEndsAWait()
    {
        // From noon to 23:00; one more hour brings midnight, which ends the wait three hours
        // early.
        game.Wait(hours: 11);
        Buy("Shop_1");
        Assert.Equal(InventoryResult.PurchaseFailed, Buy("Shop_1").Result);
        game.Wait(hours: 1);
        Assert.Equal(InventoryResult.Success, Buy("Shop_1").Result);
    }

    [Fact]
    public void WhatIsFreeEveryDayIsNeverSoldForAnAdvertisement()
    {
        Assert.Equal((InventoryResult.Success, "Success", "Exp"), Buy("Pack"));
        Assert.Equal((InventoryResult.Success, "Success", "Exp"), Buy("Pack"));
        Assert.Equal((InventoryResult.AlreadyBought, "BuyHeart", null), Buy("Pack"));
        // Midnight renews the two free packs, and three packs of 70 make 210.
        game.Wait(hours: 12);
        Assert.Equal((InventoryResult.Success, "Success", "Exp"), Buy("Pack"));
        Assert.Equal(210, game.PlayerCopy.CurrencyState.Exp);
    }

    [Fact]
    public void NobodySellsWhatDoesNotExist() =>
        Assert.Equal(InventoryResult.InvalidItemID, game.Ask<InventoryResult>(server => server.BuyShopItem("?")));

    /// <summary>
    /// Reads the result and error by their place in the reply. Item is null when nothing was given,
    /// and more than one reward would throw.
    /// </summary>
    private (InventoryResult Result, string Error, string? Item) Buy(string shopID)
    {
        var reply = game.Ask(server => server.BuyShopItem(shopID))[^1];
        return ((InventoryResult)reply.Values[0]!, (string)reply.Values[2]!, reply.Get<ReplyBuyShopItemMessage>().Rewards.SingleOrDefault()?.ItemID);
    }
}
