namespace Drossmere.Rules.Data.Tables;

/// <summary>A mission: something to be counted up to a target.</summary>
public class MissionItemData
{
    public int MissionID;

    [Sprite]
    public string IconName = "";

    [TextKey]
    public string AchievmentName = "";

    [TextKey]
    public string Description = "";

    /// <summary>A text whose place takes the target.</summary>
    [TextKey]
    public string ShortDesc = "";

    /// <summary>What is counted.</summary>
    public KPIType Type;

    public int SortOrder;
    public int InitialValue;
    public int TargetValue;

    /// <summary>The target as it is shown.</summary>
    public int DisPlayTargetValue;

    /// <summary>Which room level, tutorial and the like counts; 0 for any.</summary>
    public int TargetID;

    public List<Reward> Rewards = [];
    public MissionCategory Category;

    [Sprite]
    public string RewardDetailIcon = "";

    /// <summary>What it pays now.</summary>
    public virtual List<Reward> GetRewards() => Rewards;
}

public enum MissionCategory
{
    Unlock,
    Achievement,
    Daily,
    Activity,
    BattlePath,
    Main,
}
