/*
 * Checks the reward for time played: when it is due, how advertisements change it, and that it is
 * not paid twice. The constructor adds a second reward row and the airdrop amount, from which 250
 * and 125 gold follow. The tests set Ads.Outcome before a claim to decide how its advertisement
 * ends.
 */
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Server;

/// <summary>An airdrop is 2.5 x 100 gold; the first reward takes a minute and pays it whole, the second pays half.</summary>
public sealed class LevelUpRewardTests : IDisposable
{
    private readonly RulesGame game = new(world =>
    {
        world.Table<LevelUpContainer>().LevelUpRewardDatas.Add(
            new LevelUpRewardData { ItemID = "Second", Level = 2, SpendTime = 90, Ratio = 0.5f, CurrencyID = "Gold" });
        world.Table<AirDropRewardContainer>().AirDropItemDatas.Add(
            new AirDropItemData { Level = 1, Round = 1, RewardCount = 100, K = new() { defaultValue = 2.5f } });
    });

    private static RuledAdProvider Ads => (RuledAdProvider)AdvertisementManager.Instance.Provider;

    public void Dispose() => game.Dispose();

    [Fact]
    public void TimePlayedPaysAgainAndAgain()
    {
        game.Ask(server => server.SyncLevelUpTime(59));
        Assert.Equal(InventoryResult.NotEnoughRuble, Claim());
        game.Ask(server => server.SyncLevelUpTime(1));
        Ads.Outcome = AdsResult.Skipped;
        // The first claim succeeds although advertisements are set to be skipped, so it does not
        // depend on one. Gold becomes 300 + 250 = 550.
        Assert.Equal(InventoryResult.Success, Claim());
        Assert.Equal((550, 2, 0f), (game.PlayerCopy.Gold, game.PlayerCopy.LevelUpState.Level, game.PlayerCopy.LevelUpState.Duration));

        game.Ask(server => server.SyncLevelUpTime(90));
        // The second claim does need an advertisement that is watched to its end. A skipped one
        // leaves the reward unclaimed, and the retry pays 125.
        Assert.Equal(InventoryResult.ViewAdFailed, Claim());
        Ads.Outcome = AdsResult.Finished;
        Assert.Equal(InventoryResult.Success, Claim());
        Assert.Equal((675, 3, 1), (game.Player.Gold, game.Player.LevelUpState.Level, game.Player.AdState.TotalfullScreenCount));
        Assert.Equal("Second", game.Player.LevelUpState.ItemID);
    }

    [Fact]
    public void AnAdvertisementTriplesItAndPaysNothingThatWasClaimedMeanwhile()
    {
        game.Ask(server => server.SyncLevelUpTime(60));
        Assert.Equal(InventoryResult.Success, Claim(viewAd: true));
        Assert.Equal(1050, game.Player.Gold);

        // At level 1 a plain claim passes without an advertisement, which the claim below needs
        // while another one is open.
        game.Player.LevelUpState.Level = 1;
        game.Ask(server => server.SyncLevelUpTime(90));
        // With no outcome the advertisement stays open until Close. The plain claim pays 125
        // meanwhile, so the late one finds no time left and gold stays at 1175.
        Ads.Outcome = null;
        game.Ask(server => server.ClaimLevelUpReward(viewAd: true));
        Assert.Equal(InventoryResult.Success, Claim());
        Assert.Equal(InventoryResult.NotEnoughRuble, game.Catch(_ => Ads.Close(AdsResult.Finished))[^1].Get<InventoryResult>());
        Assert.Equal(1175, game.Player.Gold);
    }

    private InventoryResult Claim(bool viewAd = false) => game.Ask<InventoryResult>(server => server.ClaimLevelUpReward(viewAd));
}
