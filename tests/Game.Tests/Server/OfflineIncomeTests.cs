/*
 * Checks what the server offers and pays for time away. The tests let time pass with Restart or
 * Wait, have the absence reckoned through Offer, and compare the gold offered or, after a claim,
 * the gold and diamonds held. An offer stays open until it is claimed, so tests that need a clean
 * start claim first.
 */
using Drossmere.Rules.Data;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Server;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Server;

/// <summary>A new building earns 10 gold a minute while the player is away.</summary>
public sealed class OfflineIncomeTests : IDisposable
{
    private readonly RulesGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// At 10 gold a minute two hours count, plus one for each extension up to two: 5 hours with 9
    /// extensions pay 4 * 600 = 2400. The boost doubles only the minutes it covers: 10 hours with
    /// 90 boosted minutes pay 1200 + 900 = 2100.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 0, 600)]
    [InlineData(5, 0, 0, 1200)]
    [InlineData(5, 2, 0, 2400)]
    [InlineData(5, 9, 0, 2400)]
    [InlineData(10, 0, 90, 2100)]
    [InlineData(10, 0, 600, 2400)]
    public void UpToSomeHoursCountAndTheBoostDoublesItsPartOfThem(int hours, int extensions, int boostMinutes, long gold)
    {
        game.State.AdItemStates[Config.AddOfflineTimeAds] = new AdvertisementItemState { ItemID = Config.AddOfflineTimeAds, TotalViewCount = extensions };
        game.Restart();
        game.Ask(server => server.ClaimOfflineGold(OfflineRewardState.Normal));
        // Set before the absence begins, so the boost runs from its first minute.
        game.Player.AdbuffState.DoubleIncomeDate = RuleBook.Now.AddMinutes(boostMinutes);

        game.Restart(hours: hours);

        var offer = Offer();
        Assert.Equal((gold, hours > 2 + Math.Min(extensions, 2)), (offer.offlineGold, offer.overNormalMaxTime));
    }

    [Fact]
    public void ANewPlayerHasNotBeenAway()
    {
        game.Wait(hours: 1);
        Assert.Equal(0, Offer().ticks);
    }

    [Fact]
    public void OnceHisTimeAwayCountsANewPlayerIsPaidForIt()
    {
        // The same hour as for the new player above, but with this tutorial flag set it is paid.
        game.Ask(server => server.SetTutorialFlag((ulong)ConditionTutorialStage.BagZombie));
        game.Wait(hours: 1);
        game.Ask(server => server.SaveGoldSaveTime(RuleBook.Now.AddHours(-1)));

        Assert.Equal(600, Offer().offlineGold);
    }

    [Theory]
    [InlineData(OfflineRewardState.Normal, 600, 0)]
    [InlineData(OfflineRewardState.Buy, 1800, 100)]
    [InlineData(OfflineRewardState.ViewAd, 1200, 0)]
    public void AnAbsenceIsPaidOnce(OfflineRewardState payment, long gold, long diamonds)
    {
        game.Restart(hours: 1);
        // Enough for two purchases at 100, so a second charge would show.
        game.Player.Diamond = 250;
        Offer();

        var reply = game.Ask(server => server.ClaimOfflineGold(payment))[^1];
        // The reply names the plain 600 for each way of paying; the factor of 3 for diamonds or 2
        // for a view shows only in the gold received.
        Assert.Equal((OfflineRewardResult.Success, 600.0), (reply.Get<OfflineRewardResult>(), reply.Get<double>()));

        game.Ask(server => server.ClaimOfflineGold(payment));
        Offer();
        game.Ask(server => server.ClaimOfflineGold(payment));
        Assert.Equal((300 + gold, 250 - diamonds), (game.Player.Gold, game.Player.Diamond));
    }

    [Theory]
    [InlineData(AdsResult.NotReady)]
    [InlineData(AdsResult.Skipped)]
    public void WithoutAnAdvertisementThePlainGoldIsPaid(AdsResult outcome)
    {
        game.Restart(hours: 1);
        ((RuledAdProvider)AdvertisementManager.Instance.Provider).Outcome = outcome;
        Offer();

        Assert.Equal(OfflineRewardResult.AdNotReady, game.Ask<OfflineRewardResult>(server => server.ClaimOfflineGold(OfflineRewardState.ViewAd)));
        Assert.Equal(900, game.Player.Gold);
    }

    [Fact]
    public void AnUnclaimedAbsenceIsOfferedAgainAtTheNextStart()
    {
        game.Restart(hours: 1);
        // One diamond short of the price of 100, so the claim is refused and the offer has to
        // survive the restart.
        game.Player.Diamond = 99;
        Offer();
        Assert.Equal(OfflineRewardResult.NotEnoughRuble, game.Ask<OfflineRewardResult>(server => server.ClaimOfflineGold(OfflineRewardState.Buy)));

        game.Restart();

        Assert.Equal(600, Offer().offlineGold);
    }

    [Fact]
    public void ALongerAbsenceCanBeBoughtAndIsReckonedAtOnce()
    {
        game.Restart(hours: 5);
        Offer();

        // The first answer is the new offer, three hours instead of two, and the second the result
        // code. The purchase takes 30 of the 50 diamonds, and the 20 left cannot pay for another.
        var replies = game.Ask(server => server.AddOfflineTime(OfflineRewardState.Buy));
        Assert.Equal((1800, 20), (replies[0].Get<OfflineRewardMessage>().offlineGold, game.Player.Diamond));
        Assert.Equal(OfflineRewardResult.Success, replies[1].Get<OfflineRewardResult>());
        Assert.Equal(OfflineRewardResult.NotEnoughRuble, game.Ask<OfflineRewardResult>(server => server.AddOfflineTime(OfflineRewardState.Buy)));
        Assert.Equal(OfflineRewardResult.Success, game.Ask<OfflineRewardResult>(server => server.AddOfflineTime(OfflineRewardState.ViewAd)));
        Assert.Equal(2400, Offer().offlineGold);

        game.Player.Diamond = 50;
        // Two extensions are the limit; a third is refused without a charge, though 50 diamonds
        // would pay for it.
        Assert.Equal(OfflineRewardResult.AdAlreadyFinish, game.Ask<OfflineRewardResult>(server => server.AddOfflineTime(OfflineRewardState.Buy)));
        Assert.Equal(50, game.Player.Diamond);
    }

    [Fact]
    public void APauseCountsFromWhenTheClientSays()
    {
        game.Restart();
        Offer();
        game.Ask(server => server.ClaimOfflineGold(OfflineRewardState.Normal));
        game.Wait(minutes: 20);

        // Ten minutes count, not the twenty that the clock moved.
        game.Ask(server => server.SaveGoldSaveTime(RuleBook.Now.AddMinutes(-10)));

        Assert.Equal(100, Offer().offlineGold);
    }

    /// <summary>
    /// Takes the last answer to the request, as more than one may arrive.
    /// </summary>
    private OfflineRewardMessage Offer() => game.Ask(server => server.GetOfflineGold())[^1].Get<OfflineRewardMessage>();
}
