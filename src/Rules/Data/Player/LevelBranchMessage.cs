using Drossmere.Core;

namespace Drossmere.Rules.Data;

/// <summary>The branch level beside the current main level; while the player is in it, its own purse earns and pays.</summary>
public sealed class LevelBranchMessage : MarkableObject
{
    private Obscured<long> branchGold;

    /// <summary>Empty when the main level has no branch level.</summary>
    public string ItemID { get; set => SetProperty(ref field, value); } = "";

    public string SceneName { get; set => SetProperty(ref field, value); } = "";

    public DateTime StartTime { get; set => SetProperty(ref field, value); }

    /// <summary>When play ended and the wait for the next one began.</summary>
    public DateTime EndTime { get; set => SetProperty(ref field, value); }

    public LevelBranchState State { get; set => SetProperty(ref field, value); }

    /// <summary>Points for what was built, out of the total.</summary>
    public float Completion { get; set => SetProperty(ref field, value); }

    public float TotalCompletion { get; set => SetProperty(ref field, value); }

    public int FloorCount { get; set => SetProperty(ref field, value); }

    public int TotalFloorCount { get; set => SetProperty(ref field, value); }

    /// <summary>Points for the other buildings.</summary>
    public float RewardCompletion { get; set => SetProperty(ref field, value); }

    public float RewardTotalCompletion { get; set => SetProperty(ref field, value); }

    public long BranchGold { get => branchGold; set => SetProperty(ref branchGold, value); }

    public int UpgradeCount { get; set => SetProperty(ref field, value); }

    public bool NewFlag { get; set => SetProperty(ref field, value); }

    public CompletionState CompletionState { get; set => SetProperty(ref field, value); }

    public BranchSettlement Settlement { get; set => SetProperty(ref field, value); }
}
