using Drossmere.Rules.Data.Tables;

namespace Drossmere.Rules.Data;

/// <summary>Rewards that grow with the building. The rules pay them and the screens show them, so both ask here.</summary>
public static class BuildingRewards
{
    /// <summary>The row of something done outdoors, where the player is now.</summary>
    public static BranchMissionItemData? GetOutdoorRow(PlayerMessage player, int level, int round, BranchMission mission) => player.LevelState.State == LevelState.InMain
        ? GameDataSet.Instance.GetBranchMissionData(level, round, mission)
        : GameDataSet.Instance.GetBranchMissionDataEx(level, round, mission);

    /// <summary>What it pays: a base value, which may be raised by the rooms of the building in which the player is.</summary>
    public static int GetOutdoorReward(BranchMissionItemData row, PlayerMessage player, InventoryMessage inventory)
    {
        if (!row.Impact)
        {
            return row.RewardCount;
        }

        var tables = GameDataSet.Instance;
        var sum = (float)row.RewardCount;
        var scale = 1f;
        foreach (var floor in inventory.FloorItems.Values)
        {
            if (floor.Level < 2 || !BuidlingTypeSuitable(floor.Type, player.LevelState.State) ||
                tables.GetFloorData(floor.ItemID, floor.Type == FloorBuildingType.MainBuilding) is not { } room ||
                tables.GetFloorExAbilityData(room.ExAbilityID) is not { } ability)
            {
                continue;
            }

            var (value, factor) = row.Formula == Formula.Old ? (ability.BranchValue, ability.BranchScale) : (ability.SpecialValue, ability.SpecialScale);
            sum += value.GetValue(floor.Level - 1) * (row.Divide ? 0.5f : 1);
            scale *= factor.GetValue(floor.Level - 1);
        }

        return (int)(sum * scale);
    }

    /// <summary>Gold for each unit of an airdrop, by the steps made in this round or in the branch level.</summary>
    private static float GetAirDropReward(PlayerMessage player)
    {
        var main = player.LevelState;
        var branch = player.LevelBranchState;
        return main.State == LevelState.InMain
            ? GameDataSet.Instance.GetAirDropData(main.Level, main.Round)?.K.GetValue(main.UpgradeCount - main.FloorCount) ?? 0
            : GameDataSet.Instance.GetAirDropDataEX(main.Level, main.Round)?.K.GetValue(branch.UpgradeCount - branch.FloorCount) ?? 0;
    }

    /// <summary>Gold of an airdrop.</summary>
    public static long GetAirDropGold(AirDropItemData row, PlayerMessage player) => (long)(GetAirDropReward(player) * row.RewardCount);

    /// <summary>What a step of the reward for time played pays.</summary>
    public static int GetLevelUpReward(LevelUpRewardData row, PlayerMessage player) =>
        (int)(GetAirDropReward(player) * (GameDataSet.Instance.GetAirDropData(player.LevelState.Level, player.LevelState.Round)?.RewardCount ?? 0) * row.Ratio);

    /// <summary>The longest absence that is paid in full: a few hours, and one more for each that was bought.</summary>
    public static TimeSpan GetLongestAbsence(StateMessage state) =>
        TimeSpan.FromHours(Config.MaxOfflineTime + Math.Min(state.AdItemStates.GetValueOrDefault(Config.AddOfflineTimeAds)?.TotalViewCount ?? 0, Config.AddOfflineTimes));

    /// <summary>Whether a building of this kind counts where the player is now.</summary>
    public static bool BuidlingTypeSuitable(FloorBuildingType type, LevelState state) => type switch
    {
        FloorBuildingType.MainBuilding => state == LevelState.InMain,
        FloorBuildingType.BranchBuilding => state == LevelState.InBranch,
        _ => false,
    };
}
