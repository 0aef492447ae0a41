using Drossmere.Game.Tests.Server;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Server;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Balance;

/// <summary>Everything that a sensible player takes along: rewards to claim, offers to watch, expeditions to send.</summary>
/// <param name="shops">He watches commercials for what the shop has.</param>
internal sealed class Errands(RulesGame game, bool shops = true)
{
    private const int DiamondsKept = 60;

    private readonly Random wheel = new(1);
    private readonly HashSet<string> bought = [];
    private readonly HashSet<int> claimed = [];

    /// <summary>The shop's entries that were bought at least once.</summary>
    public IReadOnlySet<string> Bought => bought;

    /// <summary>The main missions that were finished and paid at least once.</summary>
    public IReadOnlySet<int> Claimed => claimed;

    /// <summary>On coming back to the game.</summary>
    public void Return()
    {
        game.Ask(server => server.GetOfflineGold());
        game.Ask(server => server.ClaimOfflineGold(game.Player.Diamond > Config.OfflineRewardPrice + DiamondsKept ? OfflineRewardState.Buy : OfflineRewardState.Normal));
        game.Ask(server => server.ClaimSignReward(viewAd: false));
        foreach (var place in game.State.MapMissionDatas.Values.Where(place => place.Level < game.Player.LevelState.Level).ToList())
        {
            if (place.State == MapMissionState.Doing && place.CompleteTime <= RuleBook.Now)
            {
                game.Ask(server => server.GetMapMissionReward(OfflineRewardState.Normal, place.Level));
            }

            game.Ask(server => server.StartMapMission(place.Level));
        }

        if (shops)
        {
            Shop();
        }
    }

    /// <summary>Every minute of play.</summary>
    public void LookAround()
    {
        Learn();
        game.Ask(server => server.SyncLevelUpTime(60));
        if (game.Player.LevelUpState.Duration >= game.Tables.GetLevelUpData(game.Player.LevelUpState.ItemID)!.SpendTime)
        {
            game.Ask(server => server.ClaimLevelUpReward(viewAd: false));
        }

        // Those of other rounds count along, but he does not see them.
        foreach (var mission in game.Tables.GetBuildingProgressData(game.Player.LevelState.ItemID)!.MissionID.ConvertAll(id => game.State.MainMissions[id]))
        {
            GoOutFor(mission);
            if (mission.State == MissionState.Completed)
            {
                game.Ask(server => server.ClaimMainMissionReward(mission.MissionID));
            }
        }

        // What was not claimed in time is paid when its round ends.
        claimed.UnionWith(game.State.MainMissions.Values.Where(mission => mission.State == MissionState.Claimed).Select(mission => mission.MissionID));

        foreach (var mission in game.State.DailyMissions.Values.Where(mission => mission.State == MissionState.Completed).ToList())
        {
            game.Ask(server => server.ClaimDailyMissionReward(mission.MissionID, viewAd: false));
        }

        foreach (var chest in game.State.ActivityStates.Values.Where(chest => chest.State == MissionState.Completed).ToList())
        {
            game.Ask(server => server.ClaimActivityReward(chest.ItemID));
        }

        ChaseDevil();
    }

    /// <summary>A crate from the sky: who has diamonds to spare watches no commercial for it.</summary>
    public void OpenCrate()
    {
        var level = game.Player.LevelState;
        game.Ask(server => server.ClaimAirdropReward(level.Level, level.Round, game.Player.Diamond > DiamondsKept ? OfflineRewardState.Buy : OfflineRewardState.ViewAd));
    }

    /// <summary>Now and then a turn of the wheel, for diamonds to spare or for a commercial.</summary>
    public void TurnWheel(OfflineRewardState price)
    {
        var level = game.Player.LevelState;
        if ((price != OfflineRewardState.Buy || game.Player.Diamond > DiamondsKept) && game.Ask<InventoryResult>(server => server.ClaimLuckySpinReward(price)) == InventoryResult.Success)
        {
            var slots = game.Tables.GetLevelData(level.ItemID)!.SpinID.ConvertAll(slot => game.Tables.GetLuckySpinData(slot)!);
            var stop = wheel.Next(slots.Sum(slot => slot.Weight));
            game.Ask(server => server.GetLuckySpinReward(slots.First(slot => (stop -= slot.Weight) < 0).ItemID));
        }
    }

    /// <summary>For a goal of the round somebody drops his other work once in a while.</summary>
    private void GoOutFor(MissionMessage mission)
    {
        BranchMission? errand = game.Tables.GetMainMissionData(mission.MissionID)!.Type switch
        {
            KPIType.NormalMushroom => BranchMission.GetMushroom,
            KPIType.DiamondMushroom => BranchMission.GoldMushroom,
            KPIType.BagZombie => BranchMission.GetBagZombie,
            _ => null,
        };
        if (errand is { } what && mission.State == MissionState.Uncompleted)
        {
            game.Ask(server => server.GetBranchMissionReward(game.Player.LevelState.Level, game.Player.LevelState.Round, what));
        }
    }

    /// <summary>The tutorial goes on by one part.</summary>
    private void Learn()
    {
        var next = ~game.State.TutorialFlag & (game.State.TutorialFlag + 1);
        if (next <= (ulong)ConditionTutorialStage.Airdrop)
        {
            game.Ask(server => server.SetTutorialFlag(game.State.TutorialFlag | next));
        }
    }

    public void ChaseDevil()
    {
        var floor = game.Inventory.FloorItems.Values.FirstOrDefault(floor =>
            floor.Type == FloorBuildingType.MainBuilding && floor.Level > 0 && game.Tables.GetFloorData(floor.ItemID, mainBuilding: true)!.DevilReward);
        if (floor != null && game.Ask<InventoryResult>(server => server.CheckDevilReward(floor.InstanceID)) == InventoryResult.Success)
        {
            game.Ask(server => server.StartDevilReward(floor.InstanceID));
            game.Ask(server => server.SettleDevilReward(floor.InstanceID, success: true));
        }
    }

    private bool IsUnlocked(ShopItemData item) => item.ChallengeMissionID.Length == 0
        || game.State.ChallengeMissions.Values.Any(stage => stage.ItemID == item.ChallengeMissionID && stage.State is MissionState.Completed or MissionState.Claimed);

    private void Shop()
    {
        var open = game.State.ChallengeMissions.Values.FirstOrDefault(stage => stage.State == MissionState.Uncompleted);
        var index = open == null ? -1 : game.Tables.GetChallengeMissionData(open.ItemID)!.Index;
        foreach (var item in game.Tables.shopItemDataDictionary.Values.Where(item => item.MinChallenge <= index && index <= item.MaxChallenge && IsUnlocked(item)))
        {
            if (game.Ask<InventoryResult>(server => server.BuyShopItem(item.ItemID)) == InventoryResult.Success)
            {
                bought.Add(item.ItemID);
            }
        }
    }
}
