using Drossmere.Core;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Rules.Data;

/// <summary>What rooms cost and earn, from their rows in the tables. The rules reckon with it and the screens show it, so both ask here.</summary>
public static class FloorSums
{
    private static GameDataSet Tables => GameDataSet.Instance;

    /// <summary>The row of a step: from <paramref name="level"/> to the next one. Below level 0 the bare room is built, which has a row of its own.</summary>
    public static FloorAbilityData? GetStep(string itemID, bool isMain, int level)
    {
        var row = Tables.GetFloorData(itemID, isMain);
        if (row != null && level < 0)
        {
            row = Tables.GetFloorData(row.BaseFloorID, isMain);
        }

        return row == null ? null : Tables.GetFloorAbilityData(row.AbilityID);
    }

    /// <summary>How much a step adds to the progress of its building.</summary>
    public static float GetCompletion(string itemID, bool isMain, int level) => GetStep(itemID, isMain, level)?.Completion.GetValue(Math.Max(level, 0)) ?? 0;

    /// <summary>Gold for the step from a level; from the last level on, that of the last step. None when the tables do not know the room.</summary>
    public static int? GetPrice(FloorItem floor, int level) =>
        GetStep(floor.ItemID, IsMain(floor), level)?.UpgradeCost.GetValue(Math.Clamp(level, 0, Math.Max(floor.TargetLevel - 1, 0)));

    /// <summary>How long the room must rest after its gold was collected.</summary>
    public static TimeSpan GetPause(FloorItem floor, PlayerMessage player)
    {
        var pause = TimeSpan.FromSeconds(floor.Level > 0 ? GetAbility(floor)?.CoolDown.GetValue(floor.Level - 1) ?? 0 : 0);
        return player.AdbuffState.IsCutTimeCost() ? pause / 2 : pause;
    }

    /// <summary>Whether the room brings gold, and has rested long enough since it did.</summary>
    public static bool HasEarned(FloorItem floor, PlayerMessage player) =>
        floor.Level > 0 && GetAbility(floor)?.AbilityType == ModifyDataType.MaterialIncome && TimeUtility.Now - floor.LastCollectTime >= GetPause(floor, player);

    /// <summary>
    /// Gold of one collection now: the room's own, raised by what helps the house in which the player is. Reckoned in
    /// decimals, since whoever pays cuts off what is not whole: 10 and seven tenths of it are 17, and never a hair less.
    /// </summary>
    public static decimal GetIncome(FloorItem floor, PlayerMessage player, InventoryMessage inventory)
    {
        var addition = 1m;
        foreach (var other in inventory.FloorItems.Values)
        {
            if (IsWithPlayer(other, player))
            {
                addition += GetValue(other, ModifyDataType.IncomeAddition);
            }
        }

        return GetValue(floor, ModifyDataType.MaterialIncome) * addition * (player.AdbuffState.IsDoubleIncome() ? 2 : 1);
    }

    /// <summary>Whether the room is at home while the player is there, or on the trip while he is on it.</summary>
    public static bool IsWithPlayer(FloorItem floor, PlayerMessage player) => player.LevelState.State == (IsMain(floor) ? LevelState.InMain : LevelState.InBranch);

    private static bool IsMain(FloorItem floor) => floor.Type == FloorBuildingType.MainBuilding;

    private static FloorAbilityData? GetAbility(FloorItem floor) => GetStep(floor.ItemID, IsMain(floor), Math.Max(floor.Level, 0));

    private static decimal GetValue(FloorItem floor, ModifyDataType type) =>
        floor.Level > 0 && GetAbility(floor) is { } ability && ability.AbilityType == type ? (decimal)ability.AttributeValue.GetValue(floor.Level - 1) : 0;
}
