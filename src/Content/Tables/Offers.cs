using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Content.Tables;

/// <summary>What can be had for watching a commercial.</summary>
public static class Offers
{
    private static readonly TimeSpan ShopPause = TimeSpan.FromHours(4);

    /// <summary>What differs from a plain offer: one commercial, as often as one likes, paid by whoever asks for it.</summary>
    private static readonly Dictionary<AdCategory, Action<AdvertisementItem>> Terms = new()
    {
        [AdCategory.DailyFreeHeart] = offer => (offer.RewardItems, offer.FreeCount, offer.DailyResetFree) = ([Money.Heart.Times(1)], 1, true),
        [AdCategory.AdHeart] = offer => (offer.RewardItems, offer.CountDown) = ([Money.Heart.Times(1)], TimeSpan.FromMinutes(15)),
        [AdCategory.DoubleIncome] = Boost(AdsRewardCategory.DoubleIncome, pause: 45),
        [AdCategory.CutTimeCost] = Boost(AdsRewardCategory.CutTimeCost, pause: 45),
        [AdCategory.AutoCollectAndKill] = Boost(AdsRewardCategory.AutoCollectAndKill),
        [AdCategory.GoldenZombie] = offer => (offer.RewardCategory, offer.CountDown) = (AdsRewardCategory.GoldenZombie, TimeSpan.FromMinutes(10)),
        [AdCategory.SkipNight] = offer => (offer.RewardCategory, offer.FreeCount, offer.DailyResetFree) = (AdsRewardCategory.SkipNight, 2, true),
        [AdCategory.DefaultInterstitial] = offer => (offer.ItemAdsType, offer.RewardItems) = (AdsType.InterstitialAds, [Money.Diamond.Times(2)]),
        [AdCategory.BattleInterstitial] = offer => offer.ItemAdsType = AdsType.InterstitialAds,
        [AdCategory.BattleBanner] = offer => offer.ItemAdsType = AdsType.BannerAds,
        [AdCategory.Shop_Treasure1] = offer => (offer.CountDown, offer.DailyCount, offer.FreeCount) = (ShopPause, 6, 1),
        [AdCategory.Shop_Treasure2] = offer => offer.DailyCount = 1,
        [AdCategory.Shop_Treasure3] = offer => offer.DailyCount = 1,
        [AdCategory.Shop_Treasure4] = offer => offer.DailyCount = 1,
        [AdCategory.Shop_Treasure5] = offer => offer.DailyCount = 1,
        [AdCategory.Shop_Exp] = offer => offer.DailyCount = 1,
        [AdCategory.Shop_Material] = offer => offer.DailyCount = 1,
        [AdCategory.BattleDoubleReward] = offer => offer.CountDown = TimeSpan.FromHours(44),
    };

    public static AdvertisementContainer All() => new()
    {
        AdvertisementItems = [.. Enum.GetValues<AdCategory>().Where(category => category != AdCategory.None).Select(Offer)],
    };

    private static AdvertisementItem Offer(AdCategory category)
    {
        var id = $"{category}";
        var offer = new AdvertisementItem
        {
            ItemID = id,
            Category = category,
            ItemAdsType = AdsType.RewardedVideo,
            AdSceneID = id,
            MediationID = id,
            AnalyticsID = (int)category,
            AdEnable = true,
            ItemIcon = id,
            ItemName = Names.Text("Offer", id),
            Description = Names.Description("Offer", id),
        };
        Terms.GetValueOrDefault(category)?.Invoke(offer);
        offer.EnableCountdown = offer.CountDown > TimeSpan.Zero;
        offer.EnableDailyCount = offer.DailyCount > 0;
        offer.FlyRewardIcon = offer.RewardItems.Exists(reward => reward.ItemID == Money.Diamond.ItemID) ? "Icon_zuanshi" : "ICON_jinbi";
        return offer;
    }

    /// <summary>
    /// Lasts half an hour; so many minutes after it was taken there is more of it. What raises income rests for a while, or
    /// who takes all offers would have it always, and everybody else would pay prices made for him.
    /// </summary>
    private static Action<AdvertisementItem> Boost(AdsRewardCategory effect, int pause = 5) => offer =>
    {
        offer.RewardCategory = effect;
        offer.RewardItems = [new Reward(ItemType.Advertisement, offer.ItemID, 30)];
        offer.CountDown = TimeSpan.FromMinutes(pause);
        offer.EnableMsgBox = true;
    };
}
