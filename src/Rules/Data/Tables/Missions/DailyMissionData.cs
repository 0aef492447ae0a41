namespace Drossmere.Rules.Data.Tables;

/// <summary>A mission that may be drawn for a day.</summary>
public sealed class DailyMissionData : MissionItemData
{
    /// <summary>Where it can be drawn.</summary>
    [IdOf<LevelData>]
    public List<string> LevelIDs = [];

    /// <summary>Its chance in the draw.</summary>
    public float Weight;

    /// <summary>Points towards the day's chests.</summary>
    public int ActivityValue;
}
