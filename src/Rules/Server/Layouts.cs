using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Rules.Server;

/// <summary>Turns the layouts of buildings into the floors and storeys of the player's inventory.</summary>
public sealed class Layouts(RuleBook rules) : RuleFamily(rules)
{
    /// <summary>Puts up every floor of a layout at the level at which it begins.</summary>
    public void Build(IEnumerable<FloorConfig> layout, string buildingName, FloorBuildingType type)
    {
        foreach (var slot in layout)
        {
            var id = All.GetRandomInstanceID(Inventory.FloorItems.Keys);
            Inventory.FloorItems[id] = new FloorItem
            {
                InstanceID = id,
                BuildingName = buildingName,
                Type = type,
            };
            Aim(Inventory.FloorItems[id], slot);
        }
    }

    /// <summary>Gives a floor the levels at which it begins and ends in a round.</summary>
    public static void Aim(FloorItem floor, FloorConfig slot)
    {
        floor.ItemID = slot.itemID;
        floor.Pos = slot.posInt;
        floor.InitLevel = slot.initLevel;
        floor.Level = slot.initLevel;
        floor.RealLevel = slot.initLevel;
        floor.TargetLevel = slot.targetLevel;
    }

    /// <summary>Notes the storeys of a building, and on each how many floors are still to be built.</summary>
    public void BuildStoreys(IEnumerable<FloorConfig> layout, string buildingName, FloorBuildingType type, Func<FloorConfig, bool> isToBeBuilt)
    {
        foreach (var slot in layout)
        {
            var key = StageItem.KeyOf(buildingName, slot.posInt.y);
            if (!Inventory.StageItems.TryGetValue(key, out var stage))
            {
                Inventory.StageItems[key] = stage = new StageItem { BuildingName = buildingName, StageNum = slot.posInt.y, Type = type };
            }

            if (slot.initLevel < 0 && isToBeBuilt(slot))
            {
                stage.TotalBaseFloorCount++;
            }
        }
    }

    /// <summary>All that a layout asks of the player.</summary>
    public LayoutGoal Measure(IEnumerable<FloorConfig> layout, bool mainBuilding)
    {
        var goal = new LayoutGoal();
        foreach (var slot in layout)
        {
            goal.Storeys = Math.Max(goal.Storeys, slot.posInt.y + 1);
            goal.Floors += slot.initLevel < 0 && slot.targetLevel >= 0 ? 1 : 0;
            for (var level = slot.initLevel; level < slot.targetLevel; level++)
            {
                goal.Upgrades++;
                goal.Completion += FloorSums.GetCompletion(slot.itemID, mainBuilding, level);
            }
        }

        return goal;
    }
}

/// <summary>Steps, progress points, bare rooms and storeys of a layout.</summary>
public struct LayoutGoal
{
    public int Upgrades;
    public float Completion;
    public int Floors;
    public int Storeys;
}
