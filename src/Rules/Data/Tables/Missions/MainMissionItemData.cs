using Drossmere.Rules.Platform;

namespace Drossmere.Rules.Data.Tables;

/// <summary>A mission of a round.</summary>
public sealed class MainMissionItemData : MissionItemData
{
    [IdOf<MissionItemData>]
    public int[] UnlockMissionIDs = [];

    /// <summary>The mission before this one, 0 for none.</summary>
    [IdOf<MainMissionItemData>]
    public int PrevMissionID;

    [IdOf<DialogueData>]
    public string StartDialogueID = "";

    [IdOf<DialogueData>]
    public string EndDialogueID = "";

    /// <summary>Set when the table is loaded.</summary>
    [IdOf<MainMissionItemData>]
    public int NextMissionID;

    /// <summary>Paid in place of the others while the switch for them is on and there are any.</summary>
    public List<Reward> Rewards_B = [];

    public override List<Reward> GetRewards() => Rewards_B.Count > 0 && StoredBool.IsTriggered(Config.DiamondABKey) ? Rewards_B : Rewards;
}
