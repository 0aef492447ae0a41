/*
 * Checks what advertisement offers pay and when they are refused. The game is built with changed
 * table rows, so amounts, counts and rests are known to the tests. Ads.Outcome decides how the
 * next views end, View or Ask sends the request, and the tests then compare results with the
 * player's documents, the pushes or the recorded events.
 */
using Drossmere.Game.Tests.Platform;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Server;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Server;

public sealed class AdvertisementRuleTests : IDisposable
{
    private readonly RulesGame game = new(world =>
    {
        Row(world, AdCategory.AdHeart, row =>
        {
            row.RewardItems = [new(ItemType.Currency, "Exp", 100)];
            // The entry with weight 0 cannot be drawn, so the multiplier is 3 for sure and a view
            // pays 300 experience.
            row.RewardTimesWeight = [new() { Times = 9, Weight = 0 }, new() { Times = 3, Weight = 1 }];
            (row.FreeCount, row.DailyResetFree, row.EnableDailyCount, row.DailyCount) = (1, true, true, 3);
        });
        Row(world, AdCategory.GoldenZombie, row => (row.EnableCountdown, row.CountDown) = (true, TimeSpan.FromMinutes(10)));
        Row(world, AdCategory.DoubleIncome, row => (row.RewardCategory, row.RewardItems) = (AdsRewardCategory.DoubleIncome, [Minutes(30)]));
        Row(world, AdCategory.AutoCollectAndKill, row => (row.RewardCategory, row.RewardItems) = (AdsRewardCategory.AutoCollectAndKill, [Minutes(30)]));
        Row(world, AdCategory.SkipNight, row => row.RewardCategory = AdsRewardCategory.SkipNight);
        Row(world, AdCategory.DefaultInterstitial, row => row.RewardItems = [new(ItemType.Currency, "Gold", 20)]);
    });

    private static RuledAdProvider Ads => (RuledAdProvider)AdvertisementManager.Instance.Provider;

    public void Dispose() => game.Dispose();

    [Fact]
    public void AnOfferIsFreeAtFirstThenCostsAViewUntilItsDailyCountIsUsedUp()
    {
        // Skipping does not hurt the first request, because the free one needs no view; the second
        // needs one and fails.
        Ads.Outcome = AdsResult.Skipped;
        Assert.Equal([ViewAdResult.Finished, ViewAdResult.Failed], View(AdCategory.AdHeart, times: 2));

        Ads.Outcome = AdsResult.Finished;
        // The failed view did not count, so the free one and two more reach the daily count of 3
        // and the next is refused. Three payments of 3 times 100 make 900.
        Assert.Equal([ViewAdResult.Finished, ViewAdResult.Finished, ViewAdResult.Failed], View(AdCategory.AdHeart, times: 3));
        Assert.Equal(900, game.PlayerCopy.CurrencyState.Exp);

        // Twelve hours bring a new day, which gives the free one back; the request after it
        // depends on the provider again.
        game.Wait(hours: 12);
        Ads.Outcome = AdsResult.NotReady;
        Assert.Equal([ViewAdResult.Finished, ViewAdResult.NotReady], View(AdCategory.AdHeart, times: 2));
    }

    [Fact]
    public void TheReplyListsTheRewardsBeforeTheyAreMultiplied()
    {
        var reply = game.Ask(server => server.ViewAd(AdCategory.AdHeart))[^1].Get<ViewAdReplyMessage>();
        // The reply names the plain 100, while the player receives 300.
        Assert.Equal((AdCategory.AdHeart, 100), (reply.Category, Assert.Single(reply.EntryList).Amount));
        Assert.Equal(300, game.Player.CurrencyState.Exp);
    }

    [Fact]
    public void ARestingOfferOpensAgainWhenTheClientAsksOrTheGameStarts()
    {
        Assert.Equal([ViewAdResult.Finished, ViewAdResult.Failed], View(AdCategory.GoldenZombie, times: 2));
        // At nine minutes the ten-minute rest still holds, and the refused request does not start
        // it anew, since one more minute is enough.
        game.Wait(minutes: 9).Ask(server => server.GetViewAdCountDown());
        Assert.Equal([ViewAdResult.Failed], View(AdCategory.GoldenZombie));
        game.Wait(minutes: 1).Ask(server => server.GetViewAdCountDown());
        Assert.Equal([ViewAdResult.Finished], View(AdCategory.GoldenZombie));
        // No countdown request is sent here: the start itself has to reopen the offer.
        game.Restart(minutes: 10);
        Assert.Equal([ViewAdResult.Finished], View(AdCategory.GoldenZombie));
    }

    [Theory]
    [InlineData(-5, 30)]
    [InlineData(20, 50)]
    [InlineData(45, 60)]
    public void ABoostGoesOnForLongerUpToAnHourFromNow(int left, int expected)
    {
        // A boost that ran out five minutes ago counts from now and gives 30. With 20 minutes left
        // it becomes 50, and with 45 left the sum of 75 is cut to 60.
        game.Player.AdbuffState.DoubleIncomeDate = RuleBook.Now.AddMinutes(left);
        View(AdCategory.DoubleIncome);
        Assert.Equal(RuleBook.Now.AddMinutes(expected), game.PlayerCopy.AdbuffState.DoubleIncomeDate);
    }

    [Fact]
    public void TheCollectingBoostCanBeStopped()
    {
        View(AdCategory.AutoCollectAndKill);
        game.Wait(minutes: 1).Ask(server => server.StopAutoCollectTime());
        Assert.Equal(RuleBook.Now, game.PlayerCopy.AdbuffState.AutoCollectDate);
        // The boost has already ended by now, so a second stop must change nothing and push
        // nothing.
        game.Wait(minutes: 1).Ask(server => server.StopAutoCollectTime());
        Assert.Empty(game.Pushes);
    }

    [Fact]
    public void TheNightCanBeSkipped()
    {
        game.Wait(minutes: 9).Ask(server => server.CheckGameTime());
        Assert.Equal(TimeRange.Night, game.PlayerCopy.TimeState.TimeRange);
        View(AdCategory.SkipNight);
        // Skipping also sets the start time to now, so the new day has its full length ahead.
        Assert.Equal((TimeRange.Day, RuleBook.Now), (game.PlayerCopy.TimeState.TimeRange, game.PlayerCopy.TimeState.StartTime));
    }

    [Fact]
    public void AnInterstitialThatTheClientHasShownPaysWhateverItsState()
    {
        var events = EventRecorder.Start();
        Assert.Equal(InventoryResult.Success, game.Ask<InventoryResult>(server => server.ClaimAdReward("DefaultInterstitial")));
        // The 20 gold from the table row come on top of the 300 the player starts with.
        Assert.Equal((320, 1, 1), (game.Player.Gold, game.Player.AdState.TotalVideoCount, game.Player.AdState.TotalfullScreenCount));
        // Event lines are compared by their first word, so their arguments may vary.
        Assert.Equal(["autoads", "1ad", "adv_action", "FullScreen", "in_res"], events.Select(line => line.Split(' ')[0]));
        Assert.Equal(InventoryResult.InvalidItemID, game.Ask<InventoryResult>(server => server.ClaimAdReward("?")));
    }

    [Fact]
    public void BombsAreForAdvertisementsOnly()
    {
        // Asking to buy brings no reply at all, not even a failure.
        Assert.Empty(game.Ask(server => server.WatchAddBulletAds(OfflineRewardState.Buy)));
        Assert.Equal(InventoryResult.Success, game.Ask<InventoryResult>(server => server.WatchAddBulletAds(OfflineRewardState.ViewAd)));
        Ads.Outcome = AdsResult.Skipped;
        Assert.Equal(InventoryResult.ViewAdFailed, game.Ask<InventoryResult>(server => server.WatchAddBulletAds(OfflineRewardState.ViewAd)));
        // The skipped view is not counted, so the total stays at 1.
        Assert.Equal(1, game.StateCopy.AdItemStates["AddBullets"].TotalViewCount);
    }

    [Fact]
    public void MilestonesAreReportedOnce()
    {
        var events = EventRecorder.Start();
        // Eleven views go past the last milestone at 10, so a milestone reported twice would show
        // up in the list.
        for (var i = 0; i < 11; i++)
        {
            game.Ask(server => server.SavePlayAdEvent(AdCategory.DailyFreeHeart));
        }

        Assert.Equal(["1ad", "rads 1", "3ad", "rads 3", "5_ads", "rads 5", "rads 7", "10_ads"], events.Where(line => line != "rewardads"));

        game.Restart(hours: 30);
        // Recording starts anew after the restart, so the list below holds what LoginEvent itself
        // reports.
        events = EventRecorder.Start();
        game.Rules.Reports.LoginEvent();
        Assert.Equal(["login", "login"], events.Select(line => line.Split(' ')[0]));
    }

    /// <summary>
    /// Changes the row in place while the world is being set up; Single throws if the category is
    /// missing or occurs twice.
    /// </summary>
    private static void Row(SmallWorld world, AdCategory category, Action<AdvertisementItem> change) =>
        change(world.Table<AdvertisementContainer>().AdvertisementItems.Single(row => row.Category == category));

    /// <summary>
    /// For the boosts the amount of an advertisement reward is read as minutes.
    /// </summary>
    private static Reward Minutes(int amount) => new(ItemType.Advertisement, "", amount);

    private List<ViewAdResult> View(AdCategory category, int times = 1) =>
        [.. Enumerable.Range(0, times).Select(_ => game.Ask<ViewAdResult>(server => server.ViewAd(category)))];
}
