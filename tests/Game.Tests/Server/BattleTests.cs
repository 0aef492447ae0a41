/*
 * Checks stages, idle earnings and treasure boxes with a small table of three stages. Start and
 * Settle play a stage, ClaimBattleHookReward pays for idle minutes, and Open opens the box that
 * the second stage leaves. Ads.Outcome decides how a view ends; set to null, it keeps the
 * advertisement open until Ads.Close, which lets a test do something else in between.
 */
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Server;

/// <summary>Three stages: a win pays 2 diamonds, ten idle minutes pay 5 experience, the second stage leaves a box for half an hour.</summary>
public sealed class BattleTests : IDisposable
{
    private readonly RulesGame game = new(world =>
    {
        var stages = world.Table<ChallengeMissionContainer>();
        // Idle pay grows with the stage: ten minutes bring 5 experience on the first, 10 on the
        // second and 15 on the third.
        stages.ChallengeMissionDatas.AddRange(Enumerable.Range(1, 3).Select(stage => new ChallengeMissionData
        {
            ItemID = $"Stage{stage}",
            TreasureConfigID = stage == 2 ? "Chest" : "",
            Rewards = [new(ItemType.Currency, "Diamond", 2)],
            SpecialRewards = [new(ItemType.Equipment, "Hat", 1)],
            HookRewards = [new(ItemType.Currency, "Exp", 5 * stage)],
        }));
        stages.BattleTreasureDatas.Add(new BattleTreasureBoxData { ItemID = "Chest", TreasureBoxID = "Box", CountDown = 30 });
        // The box gives two items, and Bow has weight 0, so they can only be Hat and Coat.
        stages.BattleTreasureBoxDatas.Add(new TreasureBoxData { ItemID = "Box", RewardCount = 2, EquipmentIDList = ["Hat", "Coat", "Bow"], WeightList = [1, 1, 0] });
        world.Table<EquipmentDataContainer>().EquipmentDatas.AddRange(new[] { "Hat", "Coat", "Bow" }.Select(id => new EquipmentData { ItemID = id }));
    });

    private static RuledAdProvider Ads => (RuledAdProvider)AdvertisementManager.Instance.Provider;

    private IEnumerable<MissionState> Stages => game.StateCopy.ChallengeMissions.Values.Select(stage => stage.State);

    public void Dispose() => game.Dispose();

    [Fact]
    public void AWonStagePaysAndOpensTheNext()
    {
        Assert.Equal([MissionState.Uncompleted, MissionState.Lock, MissionState.Lock], Stages);
        Assert.Equal(InventoryResult.Success, Start("Stage1"));
        // A lost battle pays nothing but leaves the stage open: it is settled again below without
        // another start.
        Assert.Equal(InventoryResult.Fail, Settle(BattleSettlement.Fail));
        Assert.Equal(50, game.Player.Diamond);
        Assert.Equal(InventoryResult.Success, Settle(BattleSettlement.Success));
        // The 50 diamonds at the start and the reward of 2 make 52; the hat is the stage's special
        // reward.
        Assert.Equal((52, "Hat"), (game.PlayerCopy.Diamond, Assert.Single(game.InventoryCopy.EquipmentItems.Values).ItemID));
        Assert.Equal([MissionState.Completed, MissionState.Uncompleted, MissionState.Lock], Stages);

        game.Restart();
        Assert.Equal("Stage2", game.PlayerCopy.BattleState.CurChallengeID);
    }

    [Fact]
    public void AStageThatDoesNotExistIsReplacedByTheFirstAndNoTeamGoesWithoutACaptain()
    {
        Assert.Equal(InventoryResult.Success, Start("Nowhere"));
        Assert.Equal("Stage1", game.PlayerCopy.BattleState.CurChallengeID);
        // The refused start must leave both the stage and the captain of the start before it.
        Assert.Equal(InventoryResult.Fail, Start("Stage2", captain: ""));
        Assert.Equal(("Stage1", "Marlo"), (game.Player.BattleState.CurChallengeID, game.Player.BattleState.CaptainID));
    }

    /// <summary>
    /// Full tens are paid: 9 minutes give nothing, 25 count as two tens and give 10, and a view
    /// doubles that to 20. A negative number gives nothing.
    /// </summary>
    [Theory]
    [InlineData(9, false, 0)]
    [InlineData(25, false, 10)]
    [InlineData(25, true, 20)]
    [InlineData(-25, false, 0)]
    public void TheTeamEarnsWhileItIsLeftAlone(int minutes, bool viewAd, int paid)
    {
        game.Player.BattleState.HookStartTime = App.Current.Clock.UtcNow;
        game.Wait(hours: 1).Ask(server => server.ClaimBattleHookReward(viewAd, minutes));
        // The idle clock starts again at each claim, even when nothing was paid.
        Assert.Equal((paid, App.Current.Clock.UtcNow), (game.PlayerCopy.CurrencyState.Exp, game.PlayerCopy.BattleState.HookStartTime));
    }

    [Fact]
    public void TwiceAsMuchHasToRest()
    {
        var offer = game.Tables.GetAdvertisementItemData(AdCategory.BattleDoubleReward)!;
        (offer.EnableCountdown, offer.CountDown) = (true, TimeSpan.FromHours(44));
        InventoryResult Claim(double afterHours, bool viewAd = true)
        {
            // The idle clock is set before each wait, so at least half an hour has passed and the
            // ten claimed minutes are covered.
            game.Player.BattleState.HookStartTime = App.Current.Clock.UtcNow;
            game.Wait(hours: afterHours).Ask(server => server.GetViewAdCountDown());
            return game.Ask<InventoryResult>(server => server.ClaimBattleHookReward(viewAd, 10));
        }

        Assert.Equal([InventoryResult.Success, InventoryResult.ViewAdFailed, InventoryResult.Success, InventoryResult.Success], [Claim(1), Claim(43), Claim(0.5, viewAd: false), Claim(0.5)]);
        // Doubled 10, nothing for the refused claim, plain 5 and doubled 10 make 25.
        Assert.Equal(25, game.Player.CurrencyState.Exp);
    }

    [Fact]
    public void WhoHasWonAStageEarnsWhatTheNextOnePromises()
    {
        Start("Stage1");
        Settle(BattleSettlement.Success);
        game.Player.BattleState.HookStartTime = App.Current.Clock.UtcNow;
        game.Wait(hours: 1).Ask(server => server.ClaimBattleHookReward(viewAd: false, 10));
        // Ten minutes now bring the 10 of Stage2 instead of the 5 of Stage1, although Stage2 has
        // not been started.
        Assert.Equal(10, game.PlayerCopy.CurrencyState.Exp);
    }

    [Fact]
    public void MinutesClaimedWhileTheAdvertisementRunsAreNotPaidAgain()
    {
        game.Player.BattleState.HookStartTime = App.Current.Clock.UtcNow;
        game.Wait(hours: 1);
        // The first claim now hangs on an open advertisement while the second takes the same hour.
        Ads.Outcome = null;
        game.Ask(server => server.ClaimBattleHookReward(viewAd: true, 60));
        game.Ask(server => server.ClaimBattleHookReward(viewAd: false, 60));
        game.Catch(_ => Ads.Close(AdsResult.Finished));
        // The second claim pays six tens at 5 each, 30 in all. Closing the advertisement adds
        // nothing, since those minutes are spent.
        Assert.Equal(30, game.Player.CurrencyState.Exp);
    }

    [Fact]
    public void ABoxOpensByItselfInTimeOrForAnAdvertisement()
    {
        Assert.Equal(InventoryResult.InvalidItemID, Open());
        WinBox();
        Ads.Outcome = AdsResult.Skipped;
        Assert.Equal(InventoryResult.ViewAdFailed, Open());
        // The advertisement would still be skipped, so this opening succeeds by time alone.
        game.Wait(minutes: 30);
        var reply = game.Ask(server => server.OpenBattleTreasure())[^1];
        // Two distinct items show that one opening does not draw the same item twice.
        Assert.Equal(("Box", 2), (reply.Get<string>(), reply.Get<RewardReplyMessage>().Rewards.Select(reward => reward.ItemID).Distinct().Count()));
        Assert.Equal(InventoryResult.InvalidItemID, Open());

        WinBox();
        Ads.Outcome = AdsResult.Finished;
        Assert.Equal(InventoryResult.Success, Open());
        // Two wins with a hat each and two boxes with two items each make six.
        Assert.Equal(("", 6), (game.PlayerCopy.BattleTreasure.ItemID, game.InventoryCopy.EquipmentItems.Count));
    }

    [Fact]
    public void ABoxIsOpenedOnce()
    {
        WinBox();
        Ads.Outcome = null;
        game.Ask(server => server.OpenBattleTreasure());
        game.Wait(minutes: 30);
        Assert.Equal(InventoryResult.Success, Open());
        // The box was opened by time while the advertisement ran, so its end finds no box and must
        // not pay a second one.
        Assert.Equal(InventoryResult.InvalidItemID, game.Catch(_ => Ads.Close(AdsResult.Finished))[^1].Get<InventoryResult>());
        // One hat for the win and two items from the box.
        Assert.Equal(3, game.Inventory.EquipmentItems.Count);
    }

    private InventoryResult Start(string stage, string captain = "Marlo") =>
        game.Ask<InventoryResult>(server => server.StartChallengeMission(stage, new BattleRequestMessage { Captain = captain }));

    private InventoryResult Settle(BattleSettlement settlement) => game.Ask<InventoryResult>(server => server.ChallengeSettlement(settlement));

    private InventoryResult Open() => game.Ask<InventoryResult>(server => server.OpenBattleTreasure());

    /// <summary>
    /// Goes straight to Stage2, the one stage with a box, without winning Stage1. It may be called
    /// again, since a stage that was won can be played once more for a new box.
    /// </summary>
    private void WinBox()
    {
        Start("Stage2");
        Settle(BattleSettlement.Success);
    }
}
