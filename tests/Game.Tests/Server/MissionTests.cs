/*
 * Checks main, unlock and daily missions and the activity chests, from progress through claims to
 * the change of round or day. The constructor fills the tables with small goals, so that one
 * upgrade, 100 gold or one spent diamond completes a mission. Play posts progress, a claim pays
 * diamonds, and daily claims also add the points that open chests. Restart, Wait and LoadNextLevel
 * then show which progress is kept and which begins again. Ads.Outcome decides whether an
 * advertisement ends at once or stays open.
 */
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Server;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Server;

/// <summary>Daily missions ask for one thing each, pay 3 diamonds and 30 points; chests open at 30 and 60.</summary>
public sealed class MissionTests : IDisposable
{
    private readonly RulesGame game = new(world =>
    {
        var missions = world.Table<MissionContainer>();
        missions.MainMissions.Add(new() { MissionID = 1, Type = KPIType.Buildings, TargetID = 102, TargetValue = 1, Rewards = Diamonds(5) });
        // Has two reward lists with different amounts, so the balance shows which was paid. The
        // tests expect the 7 of Rewards_B.
        missions.MainMissions.Add(new() { MissionID = 2, Type = KPIType.GoldIncome, TargetValue = 100, Rewards = Diamonds(1), Rewards_B = Diamonds(7) });
        missions.UnlockMission.Add(new() { MissionID = 4, Type = KPIType.CompletedTutorial, TargetID = 4, TargetValue = 1 });
        missions.UnlockMission.Add(new() { MissionID = 5, Type = KPIType.Buildings, TargetID = 102, TargetValue = 1 });
        missions.UnlockMission.Add(new() { MissionID = 6, Type = KPIType.BaseFloor, TargetValue = 1 });
        // A row of type None must not become a mission; the tests expect the IDs 4, 5 and 6.
        missions.UnlockMission.Add(new() { MissionID = 7, Type = KPIType.None });
        // Eight rows, 9 to 16, with equal weight, of which five are drawn for a day. They share
        // one goal, so a single spent diamond completes whichever were drawn.
        missions.DailyMissions.AddRange(Enumerable.Range(9, 8).Select(id => new DailyMissionData
        {
            MissionID = id,
            Type = KPIType.ConsumeDiamond,
            TargetValue = 1,
            Weight = 1,
            ActivityValue = 30,
            Rewards = Diamonds(3),
            LevelIDs = ["Level1_1"],
        }));
        missions.ActivityRewardDatas.Add(new() { ItemID = "Small", OptionValue = 30, Rewards = Diamonds(1), Rewards_B = Diamonds(10) });
        missions.ActivityRewardDatas.Add(new() { ItemID = "Large", OptionValue = 60, Rewards = Diamonds(1) });
        // The last building needs the same two missions as the first, so that a test can see them
        // start again when the road returns to it.
        foreach (var levelID in new[] { "Level1_1", "Level6_1" })
        {
            world.Table<BuildingProcessContainer>().BuildingProcessData.Single(row => row.ItemID == levelID).MissionID = [1, 2];
        }
    });

    private static RuledAdProvider Ads => (RuledAdProvider)AdvertisementManager.Instance.Provider;

    public void Dispose() => game.Dispose();

    [Fact]
    public void AMainMissionIsCompletedByPlayAndPaidOnce()
    {
        // The answer is the same for a mission not yet completed and for one already paid; an
        // unknown ID gets InvalidItemID.
        Assert.Equal(InventoryResult.NotEnoughFrag, Claim(1));
        game.Ask(server => server.UpgradeFloorLevel(game.Floor(SmallWorld.Stall).InstanceID, sync: true));
        Assert.Equal(MissionState.Completed, game.StateCopy.MainMissions[1].State);
        Assert.Equal(InventoryResult.Success, Claim(1));
        Assert.Equal(InventoryResult.NotEnoughFrag, Claim(1));
        Assert.Equal(InventoryResult.InvalidItemID, Claim(99));

        game.Ask(server => server.SaveZombieMoney(100));
        Assert.Equal(InventoryResult.Success, Claim(2));
        // 50 at the start, 5 for mission 1 and 7 for mission 2 make 62.
        Assert.Equal(62, game.PlayerCopy.Diamond);
    }

    [Fact]
    public void ProgressOutlivesTheGameAndCountsOnceAfterIt()
    {
        game.Ask(server => server.SaveZombieMoney(60));
        game.Restart(hours: 24);
        game.Ask(server => server.SaveZombieMoney(30));
        // 60 from before the restart and 30 after it make 90. If the restored mission counted the
        // second sum twice, it would reach 120 and be completed.
        Assert.Equal((90, MissionState.Uncompleted), (game.State.MainMissions[2].CurrentValue, game.State.MainMissions[2].State));
        Assert.All(game.State.DailyMissions.Values, mission => Assert.Equal(0, mission.CurrentValue));
        // Diamonds received must not count as diamonds spent, so the daily missions stand at 1
        // after the next line.
        game.Ask(server => server.SavaRescueSurvivorDiamond(5));
        SpendDiamond();
        Assert.All(game.State.DailyMissions.Values, mission => Assert.Equal(1, mission.CurrentValue));
    }

    [Fact]
    public void UnlockMissionsKnowWhatWasDoneBeforeTheyCame()
    {
        Assert.Equal([4, 5, 6], game.StateCopy.UnlockMissions.Keys);
        // Removes the missions so that the restart creates them after the play below. They must
        // then take over what was already done.
        game.State.UnlockMissions.Clear();
        game.Ask(server => server.SetTutorialFlag((ulong)ConditionTutorialStage.BagZombie));
        game.Ask(server => server.UpgradeFloorLevel(game.Floor(SmallWorld.Beds).InstanceID, sync: true));
        game.Restart();
        Assert.Equal([MissionState.Completed, MissionState.Uncompleted, MissionState.Completed], States());

        // Mission 5 asks for a building upgrade that was not made, but it counts as done once the
        // player is at a later level.
        game.Player.LevelState.Level = 2;
        game.Restart();
        Assert.Equal(MissionState.Completed, States()[1]);

        // Reads the copy again at each call, in the order of the IDs, so index 1 is mission 5.
        MissionState[] States() => [.. game.StateCopy.UnlockMissions.Values.Select(mission => mission.State)];
    }

    [Fact]
    public void FiveMissionsAreDrawnEachDayWithTheEasyOneUntilItIsKnown()
    {
        var first = game.StateCopy.DailyMissions.Keys.ToList();
        Assert.Equal((5, 9), (first.Count, first[0]));

        // Until this flag is set, mission 9 comes first in the draw. Afterwards it is drawn like
        // the others.
        game.Ask(server => server.SetTutorialFlag((ulong)ConditionTutorialStage.DailyMission));
        var later = new HashSet<int>();
        for (var day = 0; day < 20; day++)
        {
            game.Wait(hours: 24);
            Assert.Equal(5, game.StateCopy.DailyMissions.Count);
            later.UnionWith(game.StateCopy.DailyMissions.Keys);
        }

        // If all are drawn evenly, one mission is missing on a given day with a chance of 3/8, so
        // in twenty days all eight should turn up.
        Assert.Equal(Enumerable.Range(9, 8), later.Order());
    }

    [Fact]
    public void DailyMissionsFillTheChests()
    {
        SpendDiamond();
        var missions = game.StateCopy.DailyMissions.Keys.ToList();
        // Completed missions give no points until they are claimed, so the chest is still closed
        // here.
        Assert.Equal(InventoryResult.NotEnoughRuble, OpenChest("Small"));
        // The advertisement doubles the diamonds from 3 to 6 but not the points, which reach 60
        // after two claims.
        Assert.Equal(6, game.Ask(server => server.ClaimDailyMissionReward(missions[0], viewAd: true))[^1].Get<RewardReplyMessage>().Rewards[0].Amount);
        Assert.Equal(InventoryResult.Success, OpenChest("Small"));
        Assert.Equal(InventoryResult.NotEnoughRuble, OpenChest("Small"));
        Assert.Equal(InventoryResult.Success, ClaimDaily(missions[1]));
        Assert.Equal(InventoryResult.NotEnoughFrag, ClaimDaily(missions[1]));
        Assert.Equal(InventoryResult.Success, OpenChest("Large"));
        // 50 - 1 spent + 6 + 10 for the small chest + 3 + 1 for the large one = 69. Opening chests
        // uses up no points.
        Assert.Equal((69, 60), (game.PlayerCopy.Diamond, game.PlayerCopy.SignState.ActivityValue));

        // Twelve hours lead into the next day, which sets the points to 0 and closes the chests
        // again.
        game.Wait(hours: 12);
        Assert.Equal(0, game.PlayerCopy.SignState.ActivityValue);
        Assert.All(game.StateCopy.ActivityStates.Values, chest => Assert.Equal(MissionState.Uncompleted, chest.State));
    }

    [Theory]
    [InlineData(false, InventoryResult.NotEnoughFrag)]
    [InlineData(true, InventoryResult.InvalidItemID)]
    public void ADailyMissionThatIsGoneWhenTheAdvertisementEndsIsNotPaid(bool dayEnds, InventoryResult answer)
    {
        SpendDiamond();
        // Keeps the advertisement open, so that the mission can be claimed or replaced before
        // Close ends it.
        Ads.Outcome = null;
        game.Ask(server => server.ClaimDailyMissionReward(9, viewAd: true));
        if (dayEnds)
        {
            // Without this flag mission 9 would be in the draw day after day, and the loop below
            // would not end.
            game.State.TutorialFlag = (ulong)ConditionTutorialStage.DailyMission;
            do
            {
                game.Wait(hours: 24);
            }
            while (game.State.DailyMissions.ContainsKey(9));
        }
        else
        {
            // The plain claim takes the reward first. The mission still exists, so the late answer
            // is NotEnoughFrag, whereas a mission that was replaced gives InvalidItemID.
            ClaimDaily(9);
        }

        var diamonds = game.Player.Diamond;
        Assert.Equal(answer, game.Catch(_ => Ads.Close(AdsResult.Finished))[^1].Get<InventoryResult>());
        Assert.Equal(diamonds, game.Player.Diamond);
    }

    [Fact]
    public void TheMainMissionsOfTheLastBuildingBeginAnewWhenTheRoadComesBackToIt()
    {
        game.Ask(server => server.SaveZombieMoney(100));
        Claim(2);
        (game.Player.LevelState.ItemID, game.Player.LevelState.Level, game.Player.LevelState.Round) = ("Level6_3", 6, 3);
        // Leads from Level6_3 back to Level6_1. Mission 2, paid before, must be open again and
        // count from 0, so 40 gold give 40.
        game.Ask(server => server.LoadNextLevel());
        game.Ask(server => server.SaveZombieMoney(40));
        Assert.Equal((40, MissionState.Uncompleted), (game.State.MainMissions[2].CurrentValue, game.State.MainMissions[2].State));
    }

    [Fact]
    public void WhatWasEarnedAndNotClaimedIsPaidWhenTheRoundEnds()
    {
        game.Ask(server => server.SaveZombieMoney(100));
        SpendDiamond();
        // The balance is read after the diamond was spent, so the difference further down is the
        // payment alone.
        var (missions, before) = (game.State.DailyMissions.Count, game.Player.Diamond);
        var answers = game.Ask(server => server.LoadNextLevel());
        var paid = Assert.Single(answers, static answer => answer.Event == "PaidUnclaimedEvent").Get<RewardReplyMessage>();
        // Mission 2 pays 7, each daily mission 3, and the chests 10 and 1, since the unclaimed
        // missions' points open both. With five missions that is 33, joined into one reward.
        Assert.Equal(7 + (missions * 3) + 10 + 1, Assert.Single(paid.Rewards).Amount);
        Assert.Equal(paid.Rewards[0].Amount, game.PlayerCopy.Diamond - before);
        Assert.DoesNotContain(game.Ask(server => server.LoadNextLevel()), static answer => answer.Event == "PaidUnclaimedEvent");
    }

    [Fact]
    public void AMissionThatIsBegunGoesOnInTheNextRoundAndNotOnTheNextDay()
    {
        game.Tables.GetDailyMissionData(9)!.TargetValue = 5;
        game.Ask(server => server.LoadNextLevel());
        SpendDiamond();
        game.Ask(server => server.LoadNextLevel());
        // One of five is kept across the round, and the next diamond makes it 2. The new day then
        // sets it back to 0.
        Assert.Equal((1, MissionState.Uncompleted), (game.State.DailyMissions[9].CurrentValue, game.State.DailyMissions[9].State));
        SpendDiamond();
        Assert.Equal(2, game.State.DailyMissions[9].CurrentValue);
        game.Restart(hours: 24);
        Assert.Equal(0, game.State.DailyMissions[9].CurrentValue);
    }

    [Fact]
    public void AMissionThatCountsMissionsCountsThoseOfItsRound()
    {
        var row = game.Tables.GetDailyMissionData(9)!;
        (row.Type, row.TargetValue) = (KPIType.CompletedDailyMission, 5);
        game.Ask(server => server.LoadNextLevel());
        // Posts the event directly with an amount of 3, so no missions have to be claimed for it.
        // Unlike spent diamonds, this count goes back to 0 with the next round.
        game.Catch(static rules => rules.Run(() => rules.Objectives.PostEvent(KPIType.CompletedDailyMission, 3, 0)));
        Assert.Equal(3, game.State.DailyMissions[9].CurrentValue);
        game.Ask(server => server.LoadNextLevel());
        Assert.Equal(0, game.State.DailyMissions[9].CurrentValue);
    }

    [Fact]
    public void EveryStepOfAMissionIsToldAndKept()
    {
        game.Ask(server => server.SaveZombieMoney(30));
        // A step that does not complete the mission must still push the state, and just once.
        Assert.Equal((30, 1), (game.StateCopy.MainMissions[2].CurrentValue, game.Pushes.Count(static document => document == Document.State)));
        game.Ask(server => server.GetViewAdCountDown());
        // A request that changes no mission must not push the state.
        Assert.DoesNotContain(Document.State, game.Pushes);
    }

    private static List<Reward> Diamonds(int amount) => [new(ItemType.Currency, "Diamond", amount)];

    /// <summary>Completes every daily mission.</summary>
    private void SpendDiamond() => game.Catch(rules => rules.Run(() => rules.Currencies.SpendDiamond(1)));

    private InventoryResult Claim(int missionID) => game.Ask<InventoryResult>(server => server.ClaimMainMissionReward(missionID));

    private InventoryResult ClaimDaily(int missionID) => game.Ask<InventoryResult>(server => server.ClaimDailyMissionReward(missionID, viewAd: false));

    private InventoryResult OpenChest(string itemID) => game.Ask<InventoryResult>(server => server.ClaimActivityReward(itemID));
}
