using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Service;

namespace Drossmere.Rules.Server;

/// <summary>
/// The side trip of a level: a small building with further ones beside it, a purse of its own and a time in which all
/// must be finished. After a run it rests, then it is put up anew.
/// </summary>
public sealed class Branches(RuleBook rules) : RuleFamily(rules)
{
    private const float LeastCompletion = 0.01f;

    /// <summary>Whether the branch must be put up anew before the game begins.</summary>
    public bool NeedsLoading { get; set; }

    private LevelBranchMessage Branch => Player.LevelBranchState;

    /// <summary>Most levels have no branch.</summary>
    private LevelBranchData? Row => Branch.ItemID == "" ? null : Tables.GetLevelBranchData(Branch.ItemID);

    private TimeSpan SinceStart => Now - Branch.StartTime;

    private TimeSpan SinceEnd => Now - Branch.EndTime;

    /// <summary>Puts up the branch and its other buildings; false, and nothing changed, when the tables lack it.</summary>
    public bool LoadLevelBranch(string itemID, bool newData)
    {
        NeedsLoading = false;
        if (Branch.CompletionState == CompletionState.Completed && Row is { } won)
        {
            // It was won, and nobody has come for the reward.
            PayReward(won);
        }

        if (string.IsNullOrEmpty(itemID))
        {
            Branch.ItemID = "";
            return false;
        }

        if (Tables.GetLevelBranchData(itemID) is not { } row || Tables.LoadBuildingConfig(row.BuildingConfig) is not { } layout)
        {
            return false;
        }

        All.BeginEra();
        Clear();
        All.Layouts.Build(layout.Values, row.BuildingConfig, FloorBuildingType.BranchBuilding);
        All.Layouts.BuildStoreys(
            layout.Values,
            row.BuildingConfig,
            FloorBuildingType.BranchBuilding,
            slot => Tables.GetFloorData(slot.itemID, mainBuilding: false)?.MaxLevel >= 0);
        var goal = All.Layouts.Measure(layout.Values, mainBuilding: false);
        Branch.ItemID = row.ItemID;
        Branch.SceneName = row.LevelSceneName;
        Branch.State = newData ? LevelBranchState.None : Branch.State;
        Branch.Completion = 0;
        Branch.TotalCompletion = goal.Completion == 0 ? 1 : goal.Completion;
        Branch.FloorCount = 0;
        Branch.TotalFloorCount = goal.Floors;
        Branch.RewardCompletion = 0;
        Branch.UpgradeCount = 0;
        Branch.BranchGold = 0;
        Branch.NewFlag = true;
        Branch.CompletionState = CompletionState.NotCompleted;
        Branch.Settlement = BranchSettlement.None;
        var others = row.OtherBuildingIDs.Sum(LoadOtherBuilding);
        Branch.RewardTotalCompletion = others < LeastCompletion ? 1 : others;
        All.Reports.Send(new process(house_start: row.AnalyticsID), branch: true);
        return true;
    }

    /// <summary>Settles what has happened to the branch while the game was closed.</summary>
    public void CheckBranchSettlement()
    {
        if (Row is not { } row)
        {
            return;
        }

        var play = TimeSpan.FromSeconds(row.Duation);
        var rest = TimeSpan.FromSeconds(row.CoolDown);
        if (Branch.State == LevelBranchState.Playing && SinceStart > play)
        {
            Branch.State = LevelBranchState.CoolDown;
            Branch.EndTime = Branch.StartTime + play;
        }

        if (Branch.State != LevelBranchState.CoolDown)
        {
            // A newer version may have other rooms there. Nobody is disturbed by them while he is at it.
            NeedsLoading |= Branch.State != LevelBranchState.Playing && !HasRoomsOf(row);
            return;
        }

        if (SinceEnd > rest)
        {
            MakeReady();
            NeedsLoading = true;
            return;
        }

        Branch.Settlement = Branch.CompletionState == CompletionState.Completed ? BranchSettlement.Success : BranchSettlement.Fail;
    }

    /// <summary>Whether the player may go there now.</summary>
    public InventoryResult CheckEntry()
    {
        if (Row is not { } row)
        {
            return InventoryResult.InvalidItemID;
        }

        return Branch.State == LevelBranchState.CoolDown && SinceEnd < TimeSpan.FromSeconds(row.CoolDown)
            ? InventoryResult.NotEnoughRuble
            : InventoryResult.Success;
    }

    /// <summary>Starts the time, unless it is running or the branch rests.</summary>
    public void StartLevelBranch()
    {
        if (Branch.State is LevelBranchState.None or LevelBranchState.Ready)
        {
            Branch.StartTime = Now;
            Branch.State = LevelBranchState.Playing;
        }
    }

    /// <summary>Ends the run when all is finished or the time is over, and the rest when it has lasted long enough.</summary>
    public void CheckLevelBranchState()
    {
        if (Row is not { } row || Branch.State == LevelBranchState.Ready)
        {
            return;
        }

        if (Branch.State == LevelBranchState.CoolDown && Player.LevelState.State == LevelState.InBranch)
        {
            // Nothing is put up anew while the player stands in it.
            return;
        }

        if (Branch.State == LevelBranchState.CoolDown && SinceEnd > TimeSpan.FromSeconds(row.CoolDown))
        {
            MakeReady();
            LoadLevelBranch(Tables.GetLevelData(Player.LevelState.ItemID)?.BranchID ?? "", newData: false);
        }
        else if (Branch.State == LevelBranchState.Playing)
        {
            var isCompleted = Branch.CompletionState == CompletionState.Completed;
            if (isCompleted || SinceStart > TimeSpan.FromSeconds(row.Duation))
            {
                Branch.EndTime = Now;
                Branch.State = LevelBranchState.CoolDown;
                Branch.Settlement = isCompleted ? BranchSettlement.Success : BranchSettlement.Fail;
            }
        }

        All.SaveAndSync(Document.Player, Document.Inventory, Document.State);
    }

    public void ClaimLevelBranchReward()
    {
        if (Row is not { } row || Branch.Settlement != BranchSettlement.Success)
        {
            return;
        }

        PayReward(row);
        Player.LevelState.BranchCompleteCount++;
        Branch.Settlement = BranchSettlement.None;
        All.SaveAndSync(Document.Player, Document.Inventory, Document.State);
    }

    /// <summary>Notes whether the branch and the other building of the floor are finished; only a running branch can be, and a resting one stays as it ended.</summary>
    public void CheckCompletion(FloorItem floor)
    {
        if (Branch.State == LevelBranchState.CoolDown)
        {
            return;
        }

        var isPlaying = Branch.State == LevelBranchState.Playing;
        if (isPlaying && floor.Type == FloorBuildingType.OtherBuilding && State.BuildingStates.TryGetValue(floor.BuildingName, out var building))
        {
            building.CompletionState = StateOf(All.Levels.IsFinished(other => other.BuildingName == floor.BuildingName));
        }

        Branch.CompletionState = StateOf(isPlaying && All.Levels.IsFinished(static other => other.Type != FloorBuildingType.MainBuilding));
        if (Branch.CompletionState == CompletionState.Completed)
        {
            All.Reports.Send(new process(house_finish: Tables.GetLevelData(Player.LevelState.ItemID)?.AnalyticsID ?? 0));
        }
    }

    private static CompletionState StateOf(bool isFinished) => isFinished ? CompletionState.Completed : CompletionState.NotCompleted;

    private bool HasRoomsOf(LevelBranchData row)
    {
        var rooms = Inventory.FloorItems.Values.Where(static floor => floor.Type != FloorBuildingType.MainBuilding)
            .Select(static floor => (floor.BuildingName, floor.Pos, floor.ItemID, floor.TargetLevel))
            .ToHashSet();
        return row.OtherBuildingIDs.Select(id => Tables.GetOtherBuildingData(id)?.BuidlingConfig ?? "").Prepend(row.BuildingConfig)
            .All(name => Tables.LoadBuildingConfig(name)?.Values.All(slot => rooms.Contains((name, slot.posInt, slot.itemID, slot.targetLevel))) != false);
    }

    private void PayReward(LevelBranchData row)
    {
        All.Reports.Gained(All.Currencies.Pay(row.Rewards), GainedBy.SideTrip);
        Branch.CompletionState = CompletionState.None;
    }

    private void MakeReady()
    {
        Branch.State = LevelBranchState.Ready;
        Branch.Settlement = BranchSettlement.None;
    }

    private void Clear()
    {
        State.BuildingStates.Clear();
        foreach (var floor in Inventory.FloorItems.Values.Where(floor => floor.Type != FloorBuildingType.MainBuilding).ToList())
        {
            Inventory.FloorItems.Remove(floor.InstanceID);
        }

        foreach (var stage in Inventory.StageItems.Values.Where(stage => stage.Type == FloorBuildingType.BranchBuilding))
        {
            stage.BaseFloorCount = 0;
            stage.TotalBaseFloorCount = 0;
        }
    }

    /// <summary>Puts up a building beside the branch; tells how many progress points it is worth.</summary>
    private float LoadOtherBuilding(string itemID)
    {
        if (Tables.GetOtherBuildingData(itemID) is not { } row || Tables.LoadBuildingConfig(row.BuidlingConfig) is not { } layout)
        {
            return 0;
        }

        All.Layouts.Build(layout.Values, row.BuidlingConfig, FloorBuildingType.OtherBuilding);
        var goal = All.Layouts.Measure(layout.Values, mainBuilding: false);
        var total = goal.Completion == 0 ? 1 : goal.Completion;
        State.BuildingStates[itemID] = new BuildingItem
        {
            ItemID = itemID,
            TotalCompletion = total,
            CompletionState = CompletionState.NotCompleted,
        };
        return total;
    }
}
