/*
 * Keeps the records of main, unlock and daily missions and of the activity chests, and pays their
 * rewards. A record that can still move is wrapped in a Mission and added to the objectives, which
 * feed it events; on completion a handler here saves the documents. Claiming turns Completed into
 * Claimed, and that state alone prevents a second payment. Daily missions also give activity
 * points, which open the chests. BeginMission has to run at the start of a game, since the
 * objectives aren't stored and must be built from the records.
 */
using Drossmere.Core;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Service;

namespace Drossmere.Rules.Server;

/// <summary>Main, daily and unlock missions, and the chests for a busy day.</summary>
public sealed class Missions(RuleBook rules) : RuleFamily(rules)
{
    /// <summary>An easy one that is there every day until the player knows what daily missions are.</summary>
    private const int FirstDailyMission = 9;

    /// <summary>Brings the records in line with the tables, and has the open missions count.</summary>
    public void BeginMission()
    {
        // Starts from nothing, because a record that is registered twice would count each event
        // twice.
        All.Objectives.Reset();
        foreach (var record in State.DailyMissions.Values)
        {
            RegisterDaily(record);
        }

        // Walks through the buildings of all earlier levels, so it is put off until an uncompleted
        // mission about buildings asks, and is then done once for all of them.
        var earlierRooms = new Lazy<HashSet<int>>(GetEarlierRooms);
        // Decides which missions are fulfilled before any event arrives. A buildings mission
        // without a target room has to be counted, so it is never met here.
        Begin(State.UnlockMissions, Tables.unlockMissionDictionary.Values, (row, record) => row.Type switch
        {
            KPIType.Buildings => row.TargetID != 0 && (earlierRooms.Value.Contains(row.TargetID) || IsBuilt(row.TargetID)),
            KPIType.BaseFloor => HasFloors(row, record),
            _ => IsLearnt(row),
        });
        Begin(State.MainMissions, Tables.mainMissionDictionary.Values, (row, _) => IsLearnt(row));
        // The stored points may already be enough for a chest that is still shut.
        CheckActivityReward();
    }

    /// <summary>A new day, or a new level, has its own missions and chests.</summary>
    /// <param name="sameDay">A mission that comes again goes on where the player had left it; only one that counts missions counts those of its own round.</param>
    public void ResetDailyMission(bool sameDay = false)
    {
        // Has to be read before the records are cleared. On the same day, a mission that stood at
        // 3 and is drawn again starts at 3; on a new day this stays empty and each one starts at
        // 0.
        var begun = State.DailyMissions.Values
            .Where(record => sameDay && record.State == MissionState.Uncompleted && Tables.GetDailyMissionData(record.MissionID)?.Type != KPIType.CompletedDailyMission)
            .ToDictionary(static record => record.MissionID, static record => record.CurrentValue);
        foreach (var record in State.DailyMissions.Values)
        {
            // Otherwise the objectives would go on counting into records that are no longer in the
            // state.
            All.Objectives.RemoveObjective(record);
        }

        State.DailyMissions.Clear();
        foreach (var row in DrawDailyMissions())
        {
            var record = new MissionMessage { MissionID = row.MissionID, State = MissionState.Uncompleted, CurrentValue = begun.GetValueOrDefault(row.MissionID) };
            State.DailyMissions.Add(row.MissionID, record);
            RegisterDaily(record);
        }

        Player.SignState.ActivityValue = 0;
        // A chest that is new in the table gets its record here. The others are shut again, even
        // when they were claimed, because the points start from 0 too.
        foreach (var id in Tables.activityRewardDictionary.Keys)
        {
            if (!State.ActivityStates.TryGetValue(id, out var chest))
            {
                State.ActivityStates.Add(id, chest = new ActivityItem { ItemID = id });
            }

            chest.State = MissionState.Uncompleted;
        }
    }

    /// <summary>Begins the main missions of a level anew, also those already claimed.</summary>
    public void RestartMainMissions(string levelID)
    {
        // A level without a row, or a row without missions, gives an empty list, and nothing is
        // restarted.
        foreach (var id in Tables.GetBuildingProgressData(levelID)?.MissionID ?? [])
        {
            if (State.MainMissions.TryGetValue(id, out var record) && Tables.GetMainMissionData(id) is { } row)
            {
                // An uncompleted mission still has its objective, and a second one would double
                // its count.
                All.Objectives.RemoveObjective(record);
                record.CurrentValue = 0;
                // Must be set before Register, which passes over records that are completed or
                // claimed.
                record.State = MissionState.Uncompleted;
                Register(record, row, row.TargetID, HandleMissionCompleted);
            }
        }
    }

    /// <summary>The missions are those of an earlier round, at whose end all that had come true was paid: this round begins with its own.</summary>
    public void LeaveEarlierRound()
    {
        // Closes completed missions of every level without paying. This has to come before the
        // restart, which then opens those of the current level again.
        foreach (var record in State.MainMissions.Values.Where(static record => record.State == MissionState.Completed))
        {
            record.State = MissionState.Claimed;
        }

        RestartMainMissions(Player.LevelState.ItemID);
        ResetDailyMission();
    }

    public void ClaimMainMissionReward(int missionID)
    {
        if (!State.MainMissions.TryGetValue(missionID, out var record) || Tables.GetMainMissionData(missionID) is not { } row)
        {
            Client.RaiseReplyClaimMainMissionRewardEvent(missionID, InventoryResult.InvalidItemID, null);
            return;
        }

        // Also true of a mission that was claimed before, so a repeated request pays nothing.
        if (record.State != MissionState.Completed)
        {
            Client.RaiseReplyClaimMainMissionRewardEvent(missionID, InventoryResult.NotEnoughFrag, null);
            return;
        }

        All.Reports.Send(new quest(claim: missionID));
        // The reply and the report both use what Pay returns, not the row of the table.
        var reply = new RewardReplyMessage { Rewards = All.Currencies.Pay(row.GetRewards()) };
        All.Reports.Gained(reply.Rewards, GainedBy.Mission);
        record.State = MissionState.Claimed;
        All.SaveAndSync(Document.Player, Document.Inventory, Document.State);
        Client.RaiseReplyClaimMainMissionRewardEvent(missionID, InventoryResult.Success, reply);
    }

    /// <summary>
    /// Claim receives the kind of commercial, a check, the payment and the answer for a failure.
    /// The check tells an unknown mission from one that isn't completed, and makes sure of the row
    /// that PayDailyMission takes for granted.
    /// </summary>
    public void ClaimDailyMissionReward(int missionID, bool viewAd) => All.Advertisements.Claim(
        viewAd ? AdCategory.DailyMission : AdCategory.None,
        () => !State.DailyMissions.TryGetValue(missionID, out var record) ? InventoryResult.InvalidItemID
            : record.State != MissionState.Completed ? InventoryResult.NotEnoughFrag
            : Tables.GetDailyMissionData(missionID) == null ? InventoryResult.InvalidItemID
            : InventoryResult.Success,
        () => PayDailyMission(missionID, viewAd),
        result => Client.RaiseReplyClaimDailyMissionRewardEvent(missionID, result, null));

    public void ClaimActivityReward(string itemID)
    {
        if (!State.ActivityStates.TryGetValue(itemID, out var chest) || Tables.GetActivityRewardData(itemID) is not { } row)
        {
            Client.RaiseReplyClaimActivityRewardEvent(itemID, InventoryResult.InvalidItemID, null);
            return;
        }

        // Covers a chest that is still shut as well as one already claimed.
        if (chest.State != MissionState.Completed)
        {
            Client.RaiseReplyClaimActivityRewardEvent(itemID, InventoryResult.NotEnoughRuble, null);
            return;
        }

        var reply = new RewardReplyMessage { Rewards = All.Currencies.Pay(row.GetRewards()) };
        All.Reports.Gained(reply.Rewards, GainedBy.DailyChest);
        chest.State = MissionState.Claimed;
        All.SaveAndSync(Document.Player, Document.Inventory, Document.State);
        Client.RaiseReplyClaimActivityRewardEvent(itemID, InventoryResult.Success, reply);
    }

    /// <summary>
    /// A round ends, and with it the missions of the day: whatever came true in them and was not claimed is paid now, plain.
    /// </summary>
    public void PayUnclaimed()
    {
        // Gathers everything first and pays it in one go. The order matters: daily missions add
        // points, and only then are the chests looked at. With 80 points, an unclaimed mission
        // worth 20 opens the chest at 100, and that chest is paid in the same call.
        var rewards = new List<Reward>();
        foreach (var id in Tables.GetBuildingProgressData(Player.LevelState.ItemID)?.MissionID ?? [])
        {
            if (State.MainMissions.TryGetValue(id, out var record) && record.State == MissionState.Completed && Tables.GetMainMissionData(id) is { } row)
            {
                // Claimed is set while gathering, so nothing collected here can be claimed again
                // later.
                record.State = MissionState.Claimed;
                rewards.AddRange(row.GetRewards());
            }
        }

        foreach (var record in State.DailyMissions.Values.Where(static record => record.State == MissionState.Completed))
        {
            if (Tables.GetDailyMissionData(record.MissionID) is { } row)
            {
                record.State = MissionState.Claimed;
                Player.SignState.ActivityValue += row.ActivityValue;
                rewards.AddRange(row.Rewards);
            }
        }

        CheckActivityReward();
        foreach (var chest in State.ActivityStates.Values.Where(static chest => chest.State == MissionState.Completed))
        {
            if (Tables.GetActivityRewardData(chest.ItemID) is { } row)
            {
                chest.State = MissionState.Claimed;
                rewards.AddRange(row.GetRewards());
            }
        }

        // With nothing to pay, the client hears nothing. This method doesn't save, so that is left
        // to its caller in either case.
        if (rewards.Count == 0)
        {
            return;
        }

        // Adds up equal rewards for the message: 100 and 50 of the same item appear as one entry
        // of 150. The payment itself is made before the grouping, reward by reward.
        var reply = new RewardReplyMessage
        {
            Rewards = [.. All.Currencies.Pay(rewards).GroupBy(static reward => (reward.ItemType, reward.ItemID)).Select(static same => new Reward(same.Key.ItemType, same.Key.ItemID, same.Sum(static reward => reward.Amount)))],
        };
        All.Reports.Gained(reply.Rewards, GainedBy.DailyMission);
        Client.RaisePaidUnclaimedEvent(reply);
    }

    private void PayDailyMission(int missionID, bool viewAd)
    {
        // The row is there because the check in ClaimDailyMissionReward has looked for it; call
        // this only after that check.
        var row = Tables.GetDailyMissionData(missionID)!;
        if (viewAd)
        {
            All.Reports.Watched(WatchedFor.DailyMission, AnalyticsEvent._dailytask);
        }

        // A commercial doubles the rewards but not the activity points added below.
        var reply = new RewardReplyMessage { Rewards = All.Currencies.Pay(row.Rewards, viewAd ? 2 : 1) };
        All.Reports.Gained(row.Rewards, GainedBy.DailyMission);
        State.DailyMissions[missionID].State = MissionState.Claimed;
        Player.SignState.ActivityValue += row.ActivityValue;
        // Comes after the points are added and before the push, so the client sees a newly opened
        // chest together with the claim.
        CheckActivityReward();
        All.SaveAndSync(Document.Player, Document.Inventory, Document.State);
        Client.RaiseReplyClaimDailyMissionRewardEvent(missionID, InventoryResult.Success, reply);
    }

    /// <summary>Opens the chests for which today's points are enough.</summary>
    private void CheckActivityReward()
    {
        foreach (var chest in State.ActivityStates.Values)
        {
            // Relies on the order of the states, in which whatever is below Completed is still
            // shut. A chest at 100 opens with exactly 100 points; one without a row compares null,
            // which is false, and stays shut.
            if (chest.State < MissionState.Completed && Tables.GetActivityRewardData(chest.ItemID)?.OptionValue <= Player.SignState.ActivityValue)
            {
                chest.State = MissionState.Completed;
            }
        }
    }

    private IEnumerable<DailyMissionData> DrawDailyMissions()
    {
        var level = Player.LevelState.ItemID == "" ? Tables.levelDataKeyDictionary.Keys.First() : Player.LevelState.ItemID;
        // A level without a group of its own has nothing to draw from, which leaves at most the
        // first mission.
        var rows = Tables.dailyMissionGroupDictionary.GetValueOrDefault(level) ?? [];
        if (IsLearnt(ConditionTutorialStage.DailyMission) || Tables.GetDailyMissionData(FirstDailyMission) is not { } first)
        {
            return WeightedDraw.PickSeveral(All.Random, rows, static row => row.Weight, Config.DailyMissionCount);
        }

        // The first mission takes one of the places: with a count of 5, four are drawn and it is
        // put in front. It is kept out of the draw because a second copy would make adding the
        // records fail on a duplicate key.
        return WeightedDraw.PickSeveral(All.Random, rows.Where(row => row != first), static row => row.Weight, Config.DailyMissionCount - 1)
            .Prepend(first);
    }

    /// <summary>
    /// Drops the records without a row, adds those that are missing, completes what the player has done already, and
    /// has the rest count.
    /// </summary>
    private void Begin(
        ObservableDictionary<int, MissionMessage> records, IReadOnlyCollection<MissionItemData> rows, Func<MissionItemData, MissionMessage, bool> isMet)
    {
        // Copied to a list because the loop removes from the dictionary that is being read.
        foreach (var id in records.Keys.Except(rows.Select(static row => row.MissionID)).ToList())
        {
            records.Remove(id);
        }

        foreach (var row in rows.Where(static row => row.Type != KPIType.None))
        {
            if (!records.TryGetValue(row.MissionID, out var record))
            {
                // The initial value is for new records only; a stored one keeps its progress.
                record = new MissionMessage { MissionID = row.MissionID, CurrentValue = row.InitialValue, State = MissionState.Uncompleted };
                records.Add(row.MissionID, record);
            }

            // Sets the state directly, without the completion handler, so nothing is saved for
            // each mission. Register then passes over the record because it is completed.
            if (record.State == MissionState.Uncompleted && isMet(row, record))
            {
                record.State = MissionState.Completed;
            }

            Register(record, row, row.TargetID, HandleMissionCompleted);
        }
    }

    private void RegisterDaily(MissionMessage record)
    {
        if (Tables.GetDailyMissionData(record.MissionID) is { } row)
        {
            // The target 0 lets a daily mission count events with any ID.
            Register(record, row, 0, HandleDailyMissionCompleted);
        }
    }

    private void Register(MissionMessage record, MissionItemData row, int targetID, Action completed)
    {
        // Locked records are registered too. Mission reads the state at each event and ignores
        // those that come while it is locked, so a record unlocked later counts without being
        // registered again. A type without a rule isn't counted at all.
        if (record.State < MissionState.Completed && Tables.GetKPIConfig(row.Type) is { } rule)
        {
            All.Objectives.AddObjective(new Mission(record, rule, row.TargetValue, targetID, completed));
        }
    }

    /// <summary>
    /// Mission has set the state to Completed before it calls this, so the save includes it.
    /// </summary>
    private void HandleMissionCompleted() => All.SaveAndSync(Document.State, Document.Player, Document.Inventory);

    private void HandleDailyMissionCompleted()
    {
        HandleMissionCompleted();
        // Tells the missions that count completed daily missions, after the completion itself has
        // been saved.
        All.Objectives.PostEvent(KPIType.CompletedDailyMission, 1, 0);
    }

    private bool IsLearnt(ConditionTutorialStage stage) => (State.TutorialFlag & (ulong)stage) != 0;

    /// <summary>
    /// TargetID is the position of a bit in the tutorial flag: 3 gives 1 shifted by 3, which is 8.
    /// Rows of another type, or with a target value of 0, are never met this way.
    /// </summary>
    private bool IsLearnt(MissionItemData row) =>
        row.Type == KPIType.CompletedTutorial && row.TargetValue > 0 && IsLearnt((ConditionTutorialStage)(1L << row.TargetID));

    private bool HasFloors(MissionItemData row, MissionMessage record)
    {
        // The check also writes the progress, cut off at the target. With a target of 5, seven
        // floors are stored as 5 and meet it; three are stored as 3 and don't.
        record.CurrentValue = Math.Min(Player.LevelState.FloorCount, row.TargetValue);
        return record.CurrentValue >= row.TargetValue;
    }

    /// <summary>Whether a room of this building has reached the level that missions know by this number.</summary>
    private bool IsBuilt(int targetID) => Tables.missionIDFloorDic.TryGetValue(targetID, out var room) &&
        Inventory.FloorItems.Values.Any(floor => floor.ItemID == room.ItemID && floor.Level > room.MissionIDs.IndexOf(targetID));

    /// <summary>The numbers by which missions know the rooms of all buildings that the player has left behind.</summary>
    private HashSet<int> GetEarlierRooms() =>
    [
        .. Tables.levelDataDictionary
            .Where(level => level.Key < Player.LevelState.Level)
            .SelectMany(level => Tables.LoadBuildingConfig(level.Value.Values.First().BuildingConfig)?.Values.AsEnumerable() ?? [])
            .SelectMany(slot => Tables.GetFloorData(slot.itemID, mainBuilding: true)?.MissionIDs ?? [])
            .Where(static id => id != 0),
    ];
}
