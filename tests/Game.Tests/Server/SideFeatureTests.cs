/*
 * Checks four side incomes and the Discord invitation: finds outdoors, expeditions on the map,
 * airdrops and the lucky wheel. The constructor call adds one small set of rows for each, and the
 * tests claim against them. Most claims take an OfflineRewardState that says whether the player
 * pays nothing, diamonds or a view, and Ads decides how a view ends. Purse shows what was gained
 * or spent since the start, so the expected pairs add up over a test.
 */
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Server;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Server;

/// <summary>What can be earned besides the rooms: outdoors, on the map, from the sky and at the wheel.</summary>
public sealed class SideFeatureTests : IDisposable
{
    private readonly RulesGame game = new(world =>
    {
        world.Table<MissionRewardContainer>().BranchMissionDatas.AddRange(
        [
            new() { Level = 1, Round = 1, Mission = BranchMission.GetMushroom, RewardCount = 20, Impact = true },
            new() { Level = 1, Round = 1, Mission = BranchMission.GetBagZombie, RewardCount = 20, Impact = true, Divide = true, Formula = Formula.New },
            new() { Level = 1, Round = 1, Mission = BranchMission.GoldMushroom, RewardCount = 2, RewardType = CurrencyType.Diamond },
        ]);
        // The lists are read by room level less one: level 1 finds 0 and 1, which change nothing,
        // and level 3 finds the last entries.
        var ability = world.Table<FloorDataContainer>().FloorExAbilityDatas[0];
        ability.BranchValue = new() { valueList = [0, 0, 10], defaultValue = 0 };
        ability.BranchScale = new() { valueList = [1, 1, 1.5f], defaultValue = 1 };
        ability.SpecialValue = new() { valueList = [0, 0, 10], defaultValue = 0 };
        ability.SpecialScale = new() { valueList = [1, 1, 2], defaultValue = 1 };

        world.Table<CurrencyItemContainer>().CurrencyItems.Add(new() { ItemID = "DiscordReward", CurrencyType = CurrencyType.Diamond, Amount = 30, Extra = "Gold" });
        world.Table<MapDataContainer>().MapDatas.Add(new() { Level = 1, CountDown = TimeSpan.FromHours(1), Diamond = 5 });
        // The pay is K times RewardCount, rounded down: 10.25 * 6 = 61.5 gives 61. UpgradeCount
        // picks the entry of K, so one upgrade gives 20 * 6 = 120.
        world.Table<AirDropRewardContainer>().AirDropItemDatas.Add(
            new() { Level = 1, Round = 1, DiamondCost = 8, RewardCount = 6, K = new() { valueList = [10.25f, 20], defaultValue = 99 } });
        world.Table<LuckySpinDataContainer>().LuckySpinDatas.AddRange(
        [
            new() { ItemID = 1, RewardNumber = 40 },
            new() { ItemID = 2, RewardNumber = 4, RewardType = RewardType.Diamond },
            new() { ItemID = 3, RewardType = RewardType.Other },
        ]);
        // The price of one turn of the wheel.
        world.Table<LevelDataContainer>().LevelDatas[0].DiamondCost = 10;
    });

    private static RuledAdProvider Ads => (RuledAdProvider)AdvertisementManager.Instance.Provider;

    /// <summary>
    /// Taken from the client's copy, so a change that the server did not push would not show. A new
    /// player has 300 gold and 50 diamonds.
    /// </summary>
    private (long Gold, long Diamond) Purse => (game.PlayerCopy.Gold - 300, game.PlayerCopy.Diamond - 50);

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Mushrooms at level 3 pay (20 + 10) * 1.5 = 45, and 90 with the boost. The zombie's 50 fits
    /// the special lists with the scale applied first, 20 * 2 + 10; adding first would give 60. The
    /// golden mushroom has no Impact and pays its 2 diamonds whatever the room or the boost.
    /// </summary>
    [Theory]
    [InlineData(BranchMission.GetMushroom, 1, false, 20, 0)]
    [InlineData(BranchMission.GetMushroom, 3, false, 45, 0)]
    [InlineData(BranchMission.GetMushroom, 3, true, 90, 0)]
    [InlineData(BranchMission.GetBagZombie, 3, false, 50, 0)]
    [InlineData(BranchMission.GoldMushroom, 3, true, 0, 2)]
    public void RoomsAndTheBoostRaiseWhatIsFoundOutdoors(BranchMission mission, int roomLevel, bool doubled, long gold, long diamonds)
    {
        game.Floor(SmallWorld.Stall).Level = roomLevel;
        // One minute ahead or one minute past switches the boost on or off.
        game.Player.AdbuffState.DoubleIncomeDate = RuleBook.Now.AddMinutes(doubled ? 1 : -1);
        Assert.Equal(InventoryResult.Success, game.Ask<InventoryResult>(server => server.GetBranchMissionReward(1, 1, mission)));
        Assert.Equal((gold, diamonds), Purse);
        Assert.Equal(InventoryResult.InvalidItemID, game.Ask<InventoryResult>(server => server.GetBranchMissionReward(1, 1, BranchMission.EndReward)));
    }

    [Fact]
    public void TheFirstExpeditionIsSoonBack()
    {
        // Sent before the tutorial flag is set, so it takes 3 minutes instead of the hour in the
        // table. The second start, with the flag set, takes the full hour.
        game.Ask(server => server.StartMapMission(1));
        game.Ask(server => server.SetTutorialFlag((ulong)ConditionTutorialStage.MapMission));
        Assert.Equal(RuleBook.Now.AddMinutes(3), game.State.MapMissionDatas[1].CompleteTime);
        game.Wait(minutes: 3).Ask(server => server.GetMapMissionReward(OfflineRewardState.Normal, 1));
        game.Ask(server => server.StartMapMission(1));
        Assert.Equal(RuleBook.Now.AddHours(1), game.State.MapMissionDatas[1].CompleteTime);
    }

    [Fact]
    public void AnExpeditionComesBackWithDiamondsEarlierAndWithMoreForAdvertisements()
    {
        // Sets the flag beforehand, so that this first expedition already takes its full hour.
        game.State.TutorialFlag = (ulong)ConditionTutorialStage.MapMission;
        game.Ask(server => server.StartMapMission(1));
        var back = RuleBook.Now.AddHours(1);
        Assert.Equal((MapMissionState.Doing, back), (game.StateCopy.MapMissionDatas[1].State, game.StateCopy.MapMissionDatas[1].CompleteTime));
        // A start while one is under way is ignored. Ask clears Pushes first, so the empty list
        // speaks for this request alone.
        game.Wait(minutes: 1).Ask(server => server.StartMapMission(1));
        Assert.Empty(game.Pushes);
        // Takes 30 minutes off the time of return.
        game.Ask(server => server.ReduceMapMissionTime(1));
        Assert.Equal(back.AddMinutes(-30), game.StateCopy.MapMissionDatas[1].CompleteTime);

        // Neither before it is back nor twice.
        Assert.Equal(OfflineRewardResult.AdNotValid, Claim(OfflineRewardState.Normal));
        // With the minute above, 31 minutes have passed, just beyond the shortened 30.
        game.Wait(minutes: 30);
        Assert.Equal(OfflineRewardResult.Success, Claim(OfflineRewardState.Normal));
        Assert.Equal(OfflineRewardResult.AdNotValid, Claim(OfflineRewardState.Normal));
        Assert.Equal((0, 5), Purse);
        // A claim sets the state back to None, which lets the same map be started again.
        Assert.Equal(MapMissionState.None, game.StateCopy.MapMissionDatas[1].State);

        game.Ask(server => server.StartMapMission(1));
        // Waiting exactly the hour is enough; the moment of return already counts as back.
        game.Wait(minutes: 60);
        Assert.Equal(OfflineRewardResult.Success, Claim(OfflineRewardState.ViewAd));
        // A view doubles the 5 diamonds, and the 10 join the 5 from before.
        Assert.Equal((0, 15), Purse);

        game.Ask(server => server.StartMapMission(1));
        game.Wait(minutes: 60);
        Ads.Outcome = AdsResult.NotReady;
        Assert.Equal(OfflineRewardResult.AdNotReady, Claim(OfflineRewardState.ViewAd));
        Assert.Equal(OfflineRewardResult.InvalidAdID, game.Ask<OfflineRewardResult>(server => server.ReduceMapMissionTime(1)));
        Assert.Equal(OfflineRewardResult.InvalidAdID, game.Ask<OfflineRewardResult>(server => server.GetMapMissionReward(OfflineRewardState.Normal, 9)));

        OfflineRewardResult Claim(OfflineRewardState state) => game.Ask<OfflineRewardResult>(server => server.GetMapMissionReward(state, 1));
    }

    [Fact]
    public void AnAirdropCostsDiamondsOrAViewAndGrowsWithTheBuilding()
    {
        Assert.Equal(InventoryResult.Success, Claim(OfflineRewardState.Buy));
        Assert.Equal((61, -8), Purse);
        // Moves K on to its second entry; 61 + 120 makes 181, and the Normal claim takes no
        // diamonds.
        game.Player.LevelState.UpgradeCount = 1;
        Assert.Equal(InventoryResult.Success, Claim(OfflineRewardState.Normal));
        Assert.Equal((181, -8), Purse);

        Ads.Outcome = AdsResult.Skipped;
        Assert.Equal(InventoryResult.ViewAdFailed, Claim(OfflineRewardState.ViewAd));
        // One short of the price of 8.
        game.Player.Diamond = 7;
        Assert.Equal(InventoryResult.NotEnoughRuble, Claim(OfflineRewardState.Buy));
        // No airdrop row was added for this level and round.
        Assert.Equal(InventoryResult.Fail, game.Ask<InventoryResult>(server => server.ClaimAirdropReward(9, 9, OfflineRewardState.Buy)));

        InventoryResult Claim(OfflineRewardState state) => game.Ask<InventoryResult>(server => server.ClaimAirdropReward(1, 1, state));
    }

    [Fact]
    public void TheWheelCostsDiamondsOrAViewAndPaysWhereItStops()
    {
        // The claim only pays for a turn; what is won comes later through GetLuckySpinReward.
        Assert.Equal(InventoryResult.Success, game.Ask<InventoryResult>(server => server.ClaimLuckySpinReward(OfflineRewardState.Buy)));
        Assert.Equal((0, -10), Purse);
        Assert.Equal(InventoryResult.Success, game.Ask<InventoryResult>(server => server.ClaimLuckySpinReward(OfflineRewardState.ViewAd)));
        Assert.Equal((0, -10), Purse);
        // Slot 1 pays 40 gold and slot 2 pays 4 diamonds, which brings -10 up to -6. Slot 3, of
        // type Other, and slot 4, which has no row here, answer Fail and pay nothing.
        Assert.Equal(
            [InventoryResult.Success, InventoryResult.Success, InventoryResult.Fail, InventoryResult.Fail],
            Enumerable.Range(1, 4).Select(slot => game.Ask<InventoryResult>(server => server.GetLuckySpinReward(slot))));
        Assert.Equal((40, -6), Purse);

        // One short of the price of 10.
        game.Player.Diamond = 9;
        Assert.Equal(InventoryResult.NotEnoughRuble, game.Ask<InventoryResult>(server => server.ClaimLuckySpinReward(OfflineRewardState.Buy)));
    }

    [Fact]
    public void InvitationsAreFollowedAndPayOnlyWithoutTheSecondRewardLists()
    {
        game.Ask(server => server.CheckPlayerFlag(PlayerFlagType.Discord));
        Assert.Equal((false, true), (game.PlayerCopy.FlagState.DiscordFlag, game.PlayerCopy.FlagState.JoinNowFlag));
        // The claim gets no reply at all, not even a refusal.
        Assert.Empty(game.Ask(server => server.ClaimDiscordReward()));

        // Only this stored switch differs between the two claims; once it is off, the same request
        // pays 30 diamonds and 1 gold.
        StoredBool.SetTriggered(Config.DiamondABKey, false);
        // Read before the claim, so the check holds whatever the player owns by then.
        var (gold, diamonds) = (game.Player.Gold, game.Player.Diamond);
        game.Ask(server => server.ClaimDiscordReward());
        Assert.Equal((gold + 1, diamonds + 30), (game.Player.Gold, game.Player.Diamond));
    }
}
