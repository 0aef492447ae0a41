namespace Drossmere.Rules.Data.Tables;

/// <summary>A room of a building. The lists hold one entry a level.</summary>
public sealed class FloorData
{
    public string ItemID = "";

    /// <summary>The row of the bare room on which this one is built, in the same list.</summary>
    [IdOf<FloorData>]
    public string BaseFloorID = "";

    [TextKey]
    public List<string> Name = [];

    [TextKey]
    public List<string> Description = [];

    [Sprite]
    public List<string> IconName = [];

    [TemplateIn("Build/")]
    public List<string> PrefabNames = [];

    /// <summary>Entry L: the challenge stage to be won before level L+1.</summary>
    [IdOf<ChallengeMissionData>]
    public List<string> ChallengeMissionID = [];

    public FloorType Type;
    public int MaxLevel;

    /// <summary>Seconds before its box opens.</summary>
    public float MsgOpenDelay;

    [IdOf<FloorAbilityData>]
    public string AbilityID = "";

    [IdOf<FloorExAbilityData>]
    public string ExAbilityID = "";

    /// <summary>Entry L: what the step from level L to L+1 pays, or nothing.</summary>
    [IdOf<FloorUpgradeRewradData>]
    public List<string> RewardIDs = [];

    public List<int> AnalyticsIDs = [];
    public FloorAnalyticsType AnalyticsType;

    /// <summary>Numbers by which missions know each level, 0 for none.</summary>
    public List<int> MissionIDs = [];

    public FloorContentType ContentType;

    /// <summary>Whether its turret chases the troublemaker away.</summary>
    public bool DevilReward;
}

public enum FloorType
{
    None,

    /// <summary>Earns gold.</summary>
    Production,

    /// <summary>Raises all gold of the building.</summary>
    Buff,

    /// <summary>Carries a turret.</summary>
    Attack,

    /// <summary>A bare room.</summary>
    BaseFloor,
}

/// <summary>Chooses a room's marker and box.</summary>
public enum FloorContentType
{
    Normal,
    Clear,
    SaveNPC,
    Weapon,
}

/// <summary>As what a room counts in missions and reports.</summary>
public enum FloorAnalyticsType
{
    Building,
    Weapon,
}
