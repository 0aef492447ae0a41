using Drossmere.Core;

namespace Drossmere.Rules.Data;

/// <summary>The main level that the player is in.</summary>
public sealed class LevelMessage : MarkableObject
{
    public string ItemID { get; set => SetProperty(ref field, value); } = "";

    public int Level { get; set => SetProperty(ref field, value); }

    /// <summary>The same level comes again in later rounds.</summary>
    public int Round { get; set => SetProperty(ref field, value); }

    public string SceneName { get; set => SetProperty(ref field, value); } = "";

    /// <summary>Levels that the floors have risen so far.</summary>
    public int UpgradeCount { get; set => SetProperty(ref field, value); }

    public int TotalUpgradeCount { get; set => SetProperty(ref field, value); }

    /// <summary>Floors built so far.</summary>
    public int FloorCount { get; set => SetProperty(ref field, value); }

    public int TotalFloorCount { get; set => SetProperty(ref field, value); }

    /// <summary>Storeys of the building.</summary>
    public int StageCount { get; set => SetProperty(ref field, value); }

    /// <summary>Points for what was built, out of the total.</summary>
    public float Completion { get; set => SetProperty(ref field, value); }

    public float TotalCompletion { get; set => SetProperty(ref field, value); }

    /// <summary>The evacuation at the end of the level was paid out.</summary>
    public bool Evacuate { get; set => SetProperty(ref field, value); }

    public LevelState State { get; set => SetProperty(ref field, value); }

    /// <summary>Rewards of branch levels claimed during this level.</summary>
    public int BranchCompleteCount { get; set => SetProperty(ref field, value); }

    public bool NewFlag { get; set => SetProperty(ref field, value); }

    public CompletionState CompletionState { get; set => SetProperty(ref field, value); }
}
