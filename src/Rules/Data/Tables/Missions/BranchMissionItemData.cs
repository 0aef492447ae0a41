namespace Drossmere.Rules.Data.Tables;

/// <summary>What something done outdoors pays in a round.</summary>
public class BranchMissionItemData
{
    public int Level;
    public int Round;
    public BranchMission Mission;
    public int RewardCount;
    public CurrencyType RewardType;

    /// <summary>Whether the rooms raise the reward.</summary>
    public bool Impact;

    /// <summary>Whether what the rooms add counts half.</summary>
    public bool Divide;

    /// <summary>Which of the rooms' columns count.</summary>
    public Formula Formula;

    public IconName IconName { get; set; }

    [TextKey]
    public string MissionDesc { get; set; } = "";
}

/// <summary>The same while the player is in a branch level.</summary>
public sealed class BranchMissionItemDataEX : BranchMissionItemData;

/// <summary>What can be done outdoors.</summary>
public enum BranchMission
{
    GetMushroom,
    GetBagZombie,
    SaveNPC,
    GoldMushroom,
    NormalZombie,
    EndReward,
    Hamburger,
}

/// <summary>The sprite of an outdoor reward.</summary>
public enum IconName
{
    /// <summary>Diamonds.</summary>
    ICON_ZJM_ZuanShi,

    /// <summary>Gold.</summary>
    ICON_ZJM_MuCai,
}

public enum Formula
{
    Old,
    New,
}
