/*
 * Claims the daily sign-in reward through a RulesGame and compares the answers and the diamonds.
 * Claim asks without an advertisement, while the advertisement tests call the server themselves
 * and steer the provider through Ads. xUnit builds a new instance for each test case, so no claim
 * carries over from one case to another.
 */
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Server;

/// <summary>Day n pays n diamonds; the player starts with 50.</summary>
public sealed class SignInTests : IDisposable
{
    /// <summary>
    /// The flag is 1 &lt;&lt; day, so day 1 has the value 2 and day 7 the value 128; bit 0 belongs
    /// to no item.
    /// </summary>
    private readonly RulesGame game = new(world => world.Table<SignDataContainer>().NormalSignItems.AddRange(Enumerable.Range(1, 7)
        .Select(day => new SignRewardItemData { ItemID = (SignStateFlag)(1 << day), Reward_B = new(ItemType.Currency, "Diamond", day) })));

    private static RuledAdProvider Ads => (RuledAdProvider)AdvertisementManager.Instance.Provider;

    public void Dispose() => game.Dispose();

    [Fact]
    public void EachDayPaysOnceMissedDaysAreNotLostAndTheEighthBeginsAnew()
    {
        var paid = new List<long>();
        // Steps count from the visit before, so the claims fall on days 0, 1, 4, 5, 6, 7, 8 and 9.
        // After the gap of three days the third reward is still the next in line.
        foreach (var daysLater in new[] { 0, 1, 3, 1, 1, 1, 1, 1 })
        {
            game.Restart(hours: 24 * daysLater);
            var before = game.Player.Diamond;
            Assert.Equal(InventoryResult.Success, Claim());
            Assert.Equal(InventoryResult.AlreadyBought, Claim());
            // The balance before comes from Player and the one after from PlayerCopy, so a payment
            // that did not reach the copy fails here too.
            paid.Add(game.PlayerCopy.Diamond - before);
        }

        Assert.Equal([1, 2, 3, 4, 5, 6, 7, 1], paid);
        Assert.Equal((1, SignStateFlag.Day1), (game.Player.SignState.NormalSignDays, game.Player.SignState.SignStateFlag));
    }

    [Fact]
    public void AClockThatWasADayAheadNeitherPaysTodayAgainNorRefusesTomorrow()
    {
        Assert.Equal(InventoryResult.Success, Claim());
        game.Restart(hours: 24);
        Assert.Equal(InventoryResult.Success, Claim());
        // Back on the first day the claim is refused, yet the day after, already claimed once
        // under the fast clock, pays.
        game.Restart(hours: -24);
        Assert.Equal(InventoryResult.AlreadyBought, Claim());
        game.Restart(hours: 24);
        Assert.Equal(InventoryResult.Success, Claim());
    }

    [Fact]
    public void AnAdvertisementDoublesTheReward()
    {
        var reply = game.Ask(server => server.ClaimSignReward(viewAd: true))[^1];
        Assert.Equal((2, 52), (Assert.Single(reply.Get<RewardReplyMessage>().Rewards).Amount, game.Player.Diamond));
    }

    [Theory]
    [InlineData(AdsResult.Finished, InventoryResult.AlreadyBought)]
    [InlineData(AdsResult.Skipped, InventoryResult.ViewAdFailed)]
    public void ADayClaimedWhileTheAdvertisementRunsIsNotPaidAgain(AdsResult end, InventoryResult answer)
    {
        // Without an outcome the advertisement stays open, so the request has no reply until
        // Close. The plain claim in between pays 1, and 50 + 1 = 51 must stand however the
        // advertisement ends.
        Ads.Outcome = null;
        Assert.Empty(game.Ask(server => server.ClaimSignReward(viewAd: true)));
        Assert.Equal(InventoryResult.Success, Claim());
        Assert.Equal(answer, game.Catch(_ => Ads.Close(end))[^1].Get<InventoryResult>());
        Assert.Equal(51, game.Player.Diamond);
    }

    private InventoryResult Claim() => game.Ask<InventoryResult>(server => server.ClaimSignReward(viewAd: false));
}
