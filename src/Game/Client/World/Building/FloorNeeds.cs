using System.Globalization;
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.World.Building;

/// <summary>What must be done elsewhere before a floor can reach a level.</summary>
public static class FloorNeeds
{
    /// <summary>The floor that must first be improved before this one can reach a level.</summary>
    public static FloorEntity? NeedAdvanceFloor(this FloorEntity floor, int level) => Unmet(floor, level).FirstOrDefault()?.targetEntity;

    /// <summary>What a level still needs, as a picture with a number; none when nothing is known of it.</summary>
    public static string? GetUpgradeOption(this FloorEntity floor, int level) => FindOption(floor, level) is { } option
        ? string.Create(CultureInfo.InvariantCulture, $"<color=\"#00000000\"><quad name={option.IconName} size=65 offsety=-6 scale=1 mode=1 /></color> X {option.Count}")
        : null;

    /// <summary>The picture of what a level still needs, and the building where it is to be done.</summary>
    public static string? GetUpgradeOptionIconName(this FloorEntity floor, int level, out string buildingName)
    {
        var option = FindOption(floor, level);
        buildingName = option?.BuildingName ?? "";
        return option is { } found ? string.Format(CultureInfo.InvariantCulture, found.IconName, found.Count) : null;
    }

    /// <summary>How many choices the bare room offers at a level.</summary>
    public static int GetBaseFloorOptionCount(this FloorEntity floor, int level) => OptionAt(floor, level)?.OptionCount ?? 0;

    /// <summary>Whether the records of all other floors are far enough for a level.</summary>
    internal static bool AreMet(FloorEntity floor, int level) => floor.upgradeConfigs.Where(config => config.targetLevel == level).All(config =>
        BagManager.Instance.GetFloorEntity(config.targetEntity.manager!.buildingName, config.targetEntity.posInt) is not { } other || other.Level >= config.targetEntityLevel);

    private static IEnumerable<FloorUpgradeConfig> Unmet(FloorEntity floor, int level) =>
        floor.upgradeConfigs.Where(config => config.targetLevel == level && config.targetEntityLevel > 0 && config.targetEntityLevel > config.targetEntity.CurLevel);

    private static LevelBaseOption? OptionAt(FloorEntity floor, int level) =>
        floor.manager!.BuildingConfigDictionary.GetValueOrDefault(floor.posInt)?.baseFloorOptions.LastOrDefault(option => option.level == level);

    /// <summary>The first floor that is not far enough yet; without one, the bare rooms that must be built.</summary>
    private static (string IconName, int Count, string BuildingName)? FindOption(FloorEntity floor, int level)
    {
        foreach (var config in Unmet(floor, level))
        {
            if (config.targetEntity is { Row: { } row, manager: { } building })
            {
                return (row.IconName[Math.Min(row.IconName.Count, config.targetEntityLevel) - 1], 1, building.buildingName);
            }
        }

        if (floor.manager!.BuildingConfigDictionary.GetValueOrDefault(floor.posInt) is not { baseFloorOptions.Length: > 0 })
        {
            return null;
        }

        return (floor.BareRow?.IconName.FirstOrDefault() ?? "", OptionAt(floor, level)?.OptionCount ?? 1, floor.manager.buildingName);
    }
}
