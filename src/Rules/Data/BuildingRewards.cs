using Drossmere.Rules.Data.Tables;

namespace Drossmere.Rules.Data;

/// <summary>Rewards that grow with the building. The rules pay them and the screens show them, so both ask here.</summary>
public static class BuildingRewards
{
    /// <summary>What something done outdoors pays: a base value, raised by the rooms of the building in which the player is.</summary>
    public static int GetRewardCount(float baseValue, BranchMissionItemData row, PlayerMessage player, InventoryMessage inventory)
    {
        var tables = GameDataSet.Instance;
        var sum = baseValue;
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
    public static float GetAirDropReward(PlayerMessage player)
    {
        var main = player.LevelState;
        var branch = player.LevelBranchState;
        return main.State == LevelState.InMain
            ? GameDataSet.Instance.GetAirDropData(main.Level, main.Round)?.K.GetValue(main.UpgradeCount - main.FloorCount) ?? 0
            : GameDataSet.Instance.GetAirDropDataEX(main.Level, main.Round)?.K.GetValue(branch.UpgradeCount - branch.FloorCount) ?? 0;
    }

    /// <summary>Whether a building of this kind counts where the player is now.</summary>
    public static bool BuidlingTypeSuitable(FloorBuildingType type, LevelState state) => type switch
    {
        FloorBuildingType.MainBuilding => state == LevelState.InMain,
        FloorBuildingType.BranchBuilding => state == LevelState.InBranch,
        _ => false,
    };
}
