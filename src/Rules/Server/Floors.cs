using System.Globalization;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Service;

namespace Drossmere.Rules.Server;

/// <summary>The rooms of the buildings: they are paid for level by level, and many of them pay back.</summary>
public sealed class Floors(RuleBook rules) : RuleFamily(rules)
{
    public void UpgradeFloorLevel(long instanceID, bool sync)
    {
        if (!Inventory.FloorItems.TryGetValue(instanceID, out var floor))
        {
            Client.RaiseReplyUpgradeFloorEvent(InventoryResult.InvalidInstanceID, null, default, 0);
            return;
        }

        var result = Pay(floor);
        if (result == InventoryResult.Success)
        {
            if (sync)
            {
                SyncLevel(floor);
            }

            All.SaveAndSync(Document.Player, Document.Inventory, Document.State);
        }

        Client.RaiseReplyUpgradeFloorEvent(result, floor.BuildingName, floor.Pos, floor.Level);
    }

    public void SyncFloorLevel(long instanceID)
    {
        if (Inventory.FloorItems.TryGetValue(instanceID, out var floor) && floor.RealLevel != floor.Level && GetRow(floor) != null)
        {
            SyncLevel(floor);
            All.SaveAndSync(Document.Player, Document.Inventory, Document.State);
        }
    }

    /// <summary>Lets a floor be collected once it has had its time.</summary>
    public void CheckFloorCollect(long instanceID)
    {
        if (!Inventory.FloorItems.TryGetValue(instanceID, out var floor))
        {
            Client.RaiseReplyCheckFloorCollectEvent(InventoryResult.InvalidInstanceID, null, default);
            return;
        }

        if (floor.Level > 0 && floor.CollectState == CollectState.CanCollect)
        {
            Client.RaiseReplyCheckFloorCollectEvent(InventoryResult.AlreadyBought, floor.BuildingName, floor.Pos);
            return;
        }

        if (!FloorSums.HasEarned(floor, Player))
        {
            Client.RaiseReplyCheckFloorCollectEvent(InventoryResult.Fail, null, floor.Pos);
            return;
        }

        floor.CollectState = CollectState.CanCollect;
        All.SaveAndSync(Document.Inventory);
        Client.RaiseReplyCheckFloorCollectEvent(InventoryResult.Success, floor.BuildingName, floor.Pos);
    }

    /// <summary>
    /// Pays what the floor has earned. Whether it had the time for it is the client's affair. Where the player has left, the
    /// gold lies until he is back: the purse he has with him is another one.
    /// </summary>
    public void CollectFloor(long instanceID)
    {
        if (!Inventory.FloorItems.TryGetValue(instanceID, out var floor) || GetRow(floor) == null || !FloorSums.IsWithPlayer(floor, Player))
        {
            return;
        }

        var income = (long)FloorSums.GetIncome(floor, Player, Inventory);
        All.Currencies.AddGold(income);
        All.Reports.Gained(CurrencyType.Gold, income, GainedBy.Room);
        floor.CollectState = CollectState.CoolDown;
        floor.LastCollectTime = Now;
        All.SaveAndSync(Document.Player, Document.Inventory);
    }

    /// <summary>Saves of the first versions know neither the building nor the kind of a floor.</summary>
    public void CheckFloor()
    {
        if (Inventory.FloorItems.Count == 0
            || !string.IsNullOrEmpty(Inventory.FloorItems.First().Value.BuildingName)
            || Tables.GetLevelData(Player.LevelState.ItemID) is not { } row)
        {
            return;
        }

        // The client sees the floors go before they come back, since it looks at their building only when they appear.
        var floors = Inventory.FloorItems.ToList();
        Inventory.FloorItems.Clear();
        All.SaveAndSync(Document.Inventory);
        foreach (var (id, floor) in floors)
        {
            floor.InstanceID = id;
            floor.BuildingName = row.BuildingName;
            floor.Type = FloorBuildingType.MainBuilding;
            Inventory.FloorItems[id] = floor;
        }
    }

    /// <summary>The same for the storeys, whose key was their number alone.</summary>
    public void CheckStage()
    {
        if (Inventory.StageItems.Count == 0
            || !string.IsNullOrEmpty(Inventory.StageItems.First().Value.BuildingName)
            || Tables.GetLevelData(Player.LevelState.ItemID) is not { } row)
        {
            return;
        }

        var stages = Inventory.StageItems.ToList();
        Inventory.StageItems.Clear();
        foreach (var (key, stage) in stages)
        {
            stage.BuildingName = row.BuildingName;
            stage.StageNum = int.Parse(key, CultureInfo.InvariantCulture);
            Inventory.StageItems[StageItem.KeyOf(row.BuildingName, stage.StageNum)] = stage;
        }
    }

    /// <summary>Lets a floor stand at a level that it had reached before, and counts its steps as progress. Nothing is paid for it again.</summary>
    public void Raise(FloorItem floor, int level)
    {
        for (var step = floor.Level; step < level; step++)
        {
            AddProgress(floor, FloorSums.GetCompletion(floor.ItemID, IsMain(floor), step));
        }

        if (floor.Level < 0 && level >= 0)
        {
            AddBaseFloorCount(floor);
        }

        floor.Level = floor.RealLevel = level;
    }

    /// <summary>Gives a floor the levels that are paid for, with all that each of them brings.</summary>
    private void SyncLevel(FloorItem floor)
    {
        var row = GetRow(floor)!;
        var before = floor.Level;
        for (var level = before; level < floor.RealLevel; level++)
        {
            PayReward(row, level);
            AddProgress(floor, FloorSums.GetCompletion(floor.ItemID, IsMain(floor), level));
        }

        if (before < 0 && floor.RealLevel >= 0)
        {
            AddBaseFloorCount(floor);
        }

        floor.Level = floor.RealLevel;
        All.Levels.CheckLevelCompletionState(floor);
        for (var level = Math.Max(before + 1, 1); level <= floor.Level; level++)
        {
            Announce(row, level);
        }
    }

    private static bool IsMain(FloorItem floor) => floor.Type == FloorBuildingType.MainBuilding;

    private FloorData? GetRow(FloorItem floor) => Tables.GetFloorData(floor.ItemID, IsMain(floor));

    /// <summary>Takes the price of the next level. It depends on the level in force, not on those already paid for.</summary>
    private InventoryResult Pay(FloorItem floor)
    {
        if (!FloorSums.IsWithPlayer(floor, Player))
        {
            return InventoryResult.Fail;
        }

        if (floor.RealLevel >= floor.TargetLevel)
        {
            return InventoryResult.AlreadyBought;
        }

        if (FloorSums.GetPrice(floor, floor.Level) is not { } price)
        {
            return InventoryResult.InvalidItemID;
        }

        if (!All.Currencies.CanAfford(CurrencyType.Gold, price))
        {
            return InventoryResult.NotEnoughGold;
        }

        floor.RealLevel++;
        All.Currencies.SpendGold(price);
        All.Reports.Spent(CurrencyType.Gold, price, SpentOn.Room);
        return InventoryResult.Success;
    }

    private void PayReward(FloorData row, int level)
    {
        if (level < 0
            || row.RewardIDs.ElementAtOrDefault(level) is not { Length: > 0 } rewardID
            || Tables.GetFloorUpgradeRewardData(rewardID) is not { } reward)
        {
            return;
        }

        foreach (var entry in reward.Rewards)
        {
            var isGold = entry.ItemType == ItemType.Currency && Tables.GetCurrencyItemData(entry.ItemID)?.CurrencyType == CurrencyType.Gold;
            All.Currencies.AddItem(entry.ItemType, entry.ItemID, isGold && All.Boosts.IsDoubleIncome ? 2L * entry.Amount : entry.Amount);
        }

        All.Reports.Gained(reward.Rewards, GainedBy.RoomLevel);
        All.Reports.Send(new process(clear: 1, building: row.AnalyticsIDs.ElementAtOrDefault(level)));
    }

    private void AddProgress(FloorItem floor, float completion)
    {
        if (floor.Type == FloorBuildingType.MainBuilding)
        {
            Player.LevelState.UpgradeCount++;
            Player.LevelState.Completion += completion;
        }
        else if (floor.Type == FloorBuildingType.BranchBuilding)
        {
            Player.LevelBranchState.UpgradeCount++;
            Player.LevelBranchState.Completion += completion;
        }
        else
        {
            Player.LevelBranchState.RewardCompletion += completion;
            if (State.BuildingStates.TryGetValue(floor.BuildingName, out var building))
            {
                building.Completion += completion;
            }
        }
    }

    /// <summary>A bare room has been built.</summary>
    private void AddBaseFloorCount(FloorItem floor)
    {
        if (Inventory.StageItems.TryGetValue(StageItem.KeyOf(floor.BuildingName, floor.Pos.y), out var stage))
        {
            stage.BaseFloorCount++;
        }

        if (floor.Type == FloorBuildingType.BranchBuilding)
        {
            Player.LevelBranchState.FloorCount++;
        }
        else if (floor.Type == FloorBuildingType.MainBuilding)
        {
            Player.LevelState.FloorCount++;
            All.Objectives.PostEvent(KPIType.BaseFloor, 1, 0);
        }
    }

    /// <summary>Tells the missions and the reports which level a floor has reached.</summary>
    private void Announce(FloorData row, int level)
    {
        var index = level - 1;
        if (index < row.MissionIDs.Count)
        {
            All.Objectives.PostEvent(KPIType.Buildings, 1, row.MissionIDs[index]);
            All.Objectives.PostEvent(row.AnalyticsType == FloorAnalyticsType.Weapon ? KPIType.WeaponBuilding : KPIType.NormalBuilding, 1, 0);
        }

        var id = row.AnalyticsIDs.ElementAtOrDefault(index);
        if (id == 0)
        {
            Log.Error($"Level {Player.LevelState.ItemID}: {row.ItemID} no level={level} AnalyticsID!");
        }

        StoredInt.SetValue(AnalyticsEvent.lastBuildingKey, id);
        All.Reports.Send(new process(building: id));
    }
}
