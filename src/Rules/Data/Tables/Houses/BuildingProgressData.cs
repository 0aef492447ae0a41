namespace Drossmere.Rules.Data.Tables;

/// <summary>A round's page in the list of missions.</summary>
public sealed class BuildingProgressData
{
    [IdOf<LevelData>]
    public string ItemID = "";

    /// <summary>Taken from the level's row when the table is loaded, as is the round.</summary>
    public int Level;

    public int Round;

    [IdOf<MainMissionItemData>]
    public List<int> MissionID = [];

    /// <summary>Shown as it stands.</summary>
    public string ChapterTitle = "";

    [TextKey]
    public string ChapterName = "";

    [TextKey]
    public string MissionDescription = "";

    [Sprite]
    public string IconName = "";

    [TextKey]
    public string LockDescription = "";
}
