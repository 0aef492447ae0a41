using Drossmere.Core;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Service;

namespace Drossmere.Rules.Server;

/// <summary>
/// The player's road: one building after the other, each in rounds that ask for more of the same rooms. At its end the
/// road leads back to the last building, which then starts afresh.
/// </summary>
public sealed class Levels(RuleBook rules) : RuleFamily(rules)
{
    private const int LastOfRoad = 15;
    private const int BackTo = 13;

    /// <summary>Puts the player where he left, or into the next level if he had left this one.</summary>
    public void BeginLevel()
    {
        CheckLevel();
        All.Floors.CheckFloor();
        All.Floors.CheckStage();
        All.Branches.CheckBranchSettlement();
        if (All.Branches.NeedsLoading)
        {
            if (Tables.GetLevelData(Player.LevelState.ItemID) is not { } row)
            {
                return;
            }

            All.Branches.LoadLevelBranch(row.BranchID, newData: true);
        }

        CheckFirst(FloorBuildingType.MainBuilding);
        CheckFirst(FloorBuildingType.BranchBuilding);
    }

    /// <summary>
    /// Sets up a level. With <paramref name="newData"/> its building is put up from the ground; without, the standing
    /// rooms get the goals of the next round. False, and nothing changed, when the tables lack the level.
    /// </summary>
    public bool LoadLevel(int level, int round, bool newData, bool first)
    {
        if (Tables.GetLevelData(level, round) is not { } row || Tables.LoadBuildingConfig(row.BuildingConfig) is not { } layout)
        {
            return false;
        }

        All.BeginEra();
        Player.RoundEra = Player.Era;
        var goal = newData ? StartBuilding(row, layout) : StartRound(layout);
        if (newData && !first)
        {
            Player.Gold = Config.InitGoldNum;
        }

        var state = Player.LevelState;
        state.ItemID = row.ItemID;
        state.Level = row.Level;
        state.Round = row.Round;
        state.SceneName = row.LevelSceneName;
        state.TotalFloorCount = goal.Floors;
        state.FloorCount = 0;
        state.TotalUpgradeCount = goal.Upgrades;
        state.UpgradeCount = 0;
        state.StageCount = goal.Storeys;
        state.Completion = 0;
        state.TotalCompletion = goal.Completion;
        state.BranchCompleteCount = 0;
        state.NewFlag = true;
        state.CompletionState = CompletionState.NotCompleted;
        All.GameClock.StartDay();
        if (newData)
        {
            state.State = LevelState.InMain;
            PostBuildings(layout.Values);
            if (!All.Branches.LoadLevelBranch(row.BranchID, newData: true))
            {
                Player.LevelBranchState.State = LevelBranchState.None;
            }
        }

        Player.AdState.ChapterVideoCount = 0;
        All.GameClock.Report();
        All.Reports.Send(new process(house_start: row.AnalyticsID));
        return true;
    }

    /// <summary>Moves on along the road.</summary>
    public void LoadNextLevel() => MoveTo(GetNextLevelData(out var afresh), afresh);

    /// <summary>Moves to any level; its building is put up <paramref name="afresh"/>, or goes on in another round.</summary>
    public void MoveTo(LevelData? next, bool afresh)
    {
        if (next == null || Tables.LoadBuildingConfig(next.BuildingConfig) == null)
        {
            Client.RaiseReplyLoadLevelEvent(LevelResult.InvalidLevelID, next?.Level ?? 0, next?.Round ?? 0);
            return;
        }

        Enter(next, afresh);
        All.Missions.ResetDailyMission(sameDay: true);
        All.Reports.TessalyCompleteLevel(next.Level);
        All.SaveAndSync(Document.Player, Document.Inventory, Document.State);
        Client.RaiseReplyLoadLevelEvent(LevelResult.Success, next.Level, next.Round);
    }

    /// <summary>Goes into the branch level, back out of it, or into a battle.</summary>
    public void ChangeLevelState(LevelState state)
    {
        var result = state == Player.LevelState.State ? InventoryResult.AlreadyBought
            : state == LevelState.InBranch ? All.Branches.CheckEntry()
            : InventoryResult.Success;
        if (result == InventoryResult.Success)
        {
            if (state == LevelState.InBranch)
            {
                All.Reports.Send(new click(clicksaving: 1), branch: true);
                All.Branches.StartLevelBranch();
            }

            Player.LevelState.State = state;
            All.SaveAndSync(Document.Player);
        }

        Client.RaiseReplyChangeLevelStateEvent(result, state);
    }

    public void CheckLevelNewFlag(LevelState levelState)
    {
        if (levelState == LevelState.InMain)
        {
            Player.LevelState.NewFlag = false;
        }
        else if (levelState == LevelState.InBranch)
        {
            Player.LevelBranchState.NewFlag = false;
        }

        All.SaveAndSync(Document.Player);
    }

    /// <summary>Notes whether the building of a floor is finished.</summary>
    public void CheckLevelCompletionState(FloorItem floor)
    {
        if (floor.Type != FloorBuildingType.MainBuilding)
        {
            All.Branches.CheckCompletion(floor);
            return;
        }

        var finished = IsFinished(other => other.Type == FloorBuildingType.MainBuilding);
        Player.LevelState.CompletionState = finished ? CompletionState.Completed : CompletionState.NotCompleted;
        if (finished)
        {
            var id = Tables.GetLevelData(Player.LevelState.ItemID)?.AnalyticsID ?? 0;
            All.Reports.Send(new process(house_finish: id));
            All.Reports.TessalyLevelComplete(id);
        }
    }

    /// <summary>Whether every floor of a kind has reached its goal.</summary>
    public bool IsFinished(Func<FloorItem, bool> kind) =>
        Inventory.FloorItems.Values.Where(kind).All(static floor => floor.Level >= floor.TargetLevel);

    /// <summary>False for rooms of the time before the player came to this round.</summary>
    private bool HasRoomsOfRound => Inventory.Era >= Player.RoundEra;

    private void CheckLevel()
    {
        var state = Player.LevelState;
        if (Inventory.FloorItems.Count == 0)
        {
            LoadLevel(state.Level, state.Round, newData: true, first: true);
            return;
        }

        if (State.Era < Player.RoundEra)
        {
            All.Missions.LeaveEarlierRound();
        }

        var row = Tables.GetLevelData(state.Level, state.Round);
        if (row != null && string.IsNullOrEmpty(state.ItemID))
        {
            state.ItemID = row.ItemID;
            All.Branches.NeedsLoading = true;
        }

        state.State = LevelState.InMain;
        if (row != null && Tables.LoadBuildingConfig(row.BuildingConfig) is { } layout)
        {
            CheckHouse(row, layout);
        }

        if (!All.IsOfOneEra)
        {
            All.BeginEra();
            All.Branches.NeedsLoading = true;
        }

        All.Branches.NeedsLoading |= row != null && Player.LevelBranchState.ItemID != row.BranchID;
        if (state.Evacuate)
        {
            BeginLoadNextLevel();
        }
    }

    /// <summary>Sees to it that the player has the rooms that his round is about. Those of the first versions do not know their house.</summary>
    private void CheckHouse(LevelData row, Dictionary<Vec3PosInt, FloorConfig> layout)
    {
        var rooms = Inventory.FloorItems.Values.Where(floor => floor.Type == FloorBuildingType.MainBuilding && floor.BuildingName == row.BuildingName).ToList();
        var goals = rooms.ToLookup(static floor => (floor.Pos, floor.ItemID), static floor => floor.TargetLevel);
        if (string.IsNullOrEmpty(Inventory.FloorItems.First().Value.BuildingName)
            || (HasRoomsOfRound && layout.Values.All(slot => goals[(slot.posInt, slot.itemID)].Contains(slot.targetLevel))))
        {
            return;
        }

        if (All.IsOfOneEra && rooms.Count > 0)
        {
            Log.Info($"{row.ItemID} has new rooms or goals");
            Rebuild(row, layout, rooms);
            return;
        }

        Log.Error($"The rooms are not those of {row.ItemID}, which is put up again");
        PutUpAgain(row, layout);
    }

    /// <summary>
    /// For an update in the middle of a round: all that was done stays, and only the rest of the way is another one. What was
    /// paid for and has no place any more is paid back, with the gold that lay in it, and when nothing is left to do the round is won.
    /// </summary>
    private void Rebuild(LevelData row, Dictionary<Vec3PosInt, FloorConfig> layout, List<FloorItem> rooms)
    {
        All.BeginEra();
        var missing = new Dictionary<Vec3PosInt, FloorConfig>(layout);
        foreach (var floor in rooms)
        {
            if (!layout.TryGetValue(floor.Pos, out var slot))
            {
                Limit(floor, floor.Level);
            }
            else if (slot.itemID == floor.ItemID)
            {
                Limit(floor, slot.targetLevel);
                missing.Remove(floor.Pos);
            }
            else
            {
                Player.Gold += floor.CollectState == CollectState.CanCollect ? (long)FloorSums.GetIncome(floor, Player, Inventory) : 0;
                Limit(floor, floor.InitLevel);
                Inventory.FloorItems.Remove(floor.InstanceID);
            }
        }

        All.Layouts.Build(missing.Values, row.BuildingName, FloorBuildingType.MainBuilding);
        All.Layouts.BuildStoreys(missing.Values, row.BuildingName, FloorBuildingType.MainBuilding, static slot => slot.targetLevel >= 0);
        var rest = Inventory.FloorItems.Values.Where(static floor => floor.Type == FloorBuildingType.MainBuilding)
            .Select(static floor => new FloorConfig { itemID = floor.ItemID, posInt = floor.Pos, initLevel = floor.Level, targetLevel = floor.TargetLevel });
        var (state, goal) = (Player.LevelState, All.Layouts.Measure(rest, mainBuilding: true));
        state.StageCount = goal.Storeys;
        state.TotalFloorCount = state.FloorCount + goal.Floors;
        state.TotalUpgradeCount = state.UpgradeCount + goal.Upgrades;
        state.TotalCompletion = state.Completion + goal.Completion;
        CheckLevelCompletionState(Inventory.FloorItems.Values.First(static floor => floor.Type == FloorBuildingType.MainBuilding));
    }

    /// <summary>Gives a room another goal, and the player the price of each step beyond it.</summary>
    private void Limit(FloorItem floor, int goal)
    {
        for (var level = goal; level < floor.RealLevel; level++)
        {
            Player.Gold += FloorSums.GetPrice(floor, level) ?? 0;
        }

        floor.TargetLevel = goal;
        (floor.Level, floor.RealLevel) = (Math.Min(floor.Level, goal), Math.Min(floor.RealLevel, goal));
    }

    /// <summary>For files that were damaged: the house of the round stands again, each room at the level that is still known.</summary>
    private void PutUpAgain(LevelData row, Dictionary<Vec3PosInt, FloorConfig> layout)
    {
        var known = Inventory.FloorItems.Values.Where(floor => HasRoomsOfRound && floor.BuildingName == row.BuildingName).ToLookup(static floor => floor.Pos, static floor => floor.Level);
        All.BeginEra();
        var goal = StartBuilding(row, layout);
        var state = Player.LevelState;
        (state.TotalFloorCount, state.TotalUpgradeCount, state.StageCount, state.TotalCompletion) = (goal.Floors, goal.Upgrades, goal.Storeys, goal.Completion);
        (state.FloorCount, state.UpgradeCount, state.Completion) = (0, 0, 0);
        foreach (var floor in Inventory.FloorItems.Values)
        {
            var level = known[floor.Pos].DefaultIfEmpty(floor.InitLevel).Max();
            All.Floors.Raise(floor, Math.Clamp(level, floor.InitLevel, Math.Max(floor.InitLevel, floor.TargetLevel)));
        }

        All.Branches.NeedsLoading = true;
    }

    /// <summary>The level was evacuated, but the game closed before the next one.</summary>
    private void BeginLoadNextLevel()
    {
        if (GetNextLevelData(out var afresh) is { } next)
        {
            Enter(next, afresh);
        }
    }

    private void Enter(LevelData next, bool afresh)
    {
        All.Missions.PayUnclaimed();
        if (afresh || next.ItemID != Player.LevelState.ItemID)
        {
            All.Missions.RestartMainMissions(next.ItemID);
        }

        if (next.Level == Player.LevelState.Level && next.Round < Player.LevelState.Round)
        {
            StoredBool.SetTriggered(Config.RoadDoneKey, true);
        }

        LoadLevel(next.Level, next.Round, afresh, first: false);
        Player.LevelState.Evacuate = false;
    }

    /// <summary>The next round, or the next building, which is put up <paramref name="afresh"/>.</summary>
    private LevelData? GetNextLevelData(out bool afresh)
    {
        afresh = false;
        if (Tables.GetLevelData(Player.LevelState.ItemID) is not { } current)
        {
            return null;
        }

        var isLast = current.Index >= LastOfRoad;
        var next = Tables.GetIndexLevelData(isLast ? BackTo : current.Index + 1) ?? current;
        afresh = isLast || next.Level != Player.LevelState.Level;
        return next;
    }

    private LayoutGoal StartBuilding(LevelData row, Dictionary<Vec3PosInt, FloorConfig> layout)
    {
        Inventory.FloorItems.Clear();
        Inventory.StageItems.Clear();
        var lastRound = Tables.levelDataDictionary[row.Level].Values.Last();
        var final = Tables.LoadBuildingConfig(lastRound.BuildingConfig) ?? layout;
        All.Layouts.Build(layout.Values, row.BuildingName, FloorBuildingType.MainBuilding);
        All.Layouts.BuildStoreys(
            layout.Values,
            row.BuildingName,
            FloorBuildingType.MainBuilding,
            slot => final.TryGetValue(slot.posInt, out var last) && last.targetLevel >= 0);
        return All.Layouts.Measure(layout.Values, mainBuilding: true);
    }

    private LayoutGoal StartRound(Dictionary<Vec3PosInt, FloorConfig> layout)
    {
        var slots = new List<FloorConfig>();
        foreach (var floor in Inventory.FloorItems.Values)
        {
            if (floor.Type == FloorBuildingType.MainBuilding && layout.TryGetValue(floor.Pos, out var slot))
            {
                Layouts.Aim(floor, slot);
                slots.Add(slot);
            }
        }

        return All.Layouts.Measure(slots, mainBuilding: true);
    }

    /// <summary>Floors that stand from the start count for missions too.</summary>
    private void PostBuildings(IEnumerable<FloorConfig> layout)
    {
        foreach (var slot in layout)
        {
            if (Tables.GetFloorData(slot.itemID, mainBuilding: true) is { } row && slot.initLevel >= 1 && slot.initLevel <= row.MissionIDs.Count)
            {
                All.Objectives.PostEvent(KPIType.Buildings, 1, row.MissionIDs[slot.initLevel - 1]);
            }
        }
    }

    private void CheckFirst(FloorBuildingType type)
    {
        if (Inventory.FloorItems.Values.FirstOrDefault(floor => floor.Type == type) is { } floor)
        {
            CheckLevelCompletionState(floor);
        }
    }
}
