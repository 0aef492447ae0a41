/*
 * Shows advertisements through the manager with a provider that ends them by rule: at once with
 * its Outcome, or, when that is null, when the test calls Close.
 */
using Drossmere.Rules.Data;
using Drossmere.Rules.Platform;

namespace Drossmere.Game.Tests.Platform;

public sealed class AdvertisementTests : GameTest
{
    private readonly RuledAdProvider provider = new();
    private readonly List<AdsResult> answers = [];

    public AdvertisementTests() => Ads.Provider = provider;

    private static AdvertisementManager Ads => AdvertisementManager.Instance;

    [Theory]
    [InlineData(AdsResult.Finished)]
    [InlineData(AdsResult.Skipped)]
    [InlineData(AdsResult.NotReady)]
    public void AnAdvertisementEndsAsTheRuleSays(AdsResult outcome)
    {
        provider.Outcome = outcome;
        Ads.Show("Spin", AdsType.RewardedVideo, answers.Add);
        Assert.Equal([outcome], answers);
        Assert.False(Ads.ShowingAd);
    }

    [Fact]
    public void OnlyOnePlaysAtATimeAndEverybodyGetsOneAnswer()
    {
        provider.Outcome = null;
        Ads.Show("Spin", AdsType.RewardedVideo, result =>
        {
            answers.Add(result);
            // Asked for from within the answer, so the first must count as over before its caller
            // is told; otherwise this one would be NotReady.
            Ads.Show("Shop", AdsType.RewardedVideo, answers.Add);
        });
        Ads.Show("Airdrop", AdsType.RewardedVideo, answers.Add);
        Assert.Equal([AdsResult.NotReady], answers);

        provider.Close(AdsResult.Finished);
        provider.Close(AdsResult.Skipped);
        // Nothing is open any more, so this must not bring a fourth answer.
        provider.Close(AdsResult.Finished);
        Assert.Equal([AdsResult.NotReady, AdsResult.Finished, AdsResult.Skipped], answers);
    }
}
