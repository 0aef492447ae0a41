namespace Drossmere.Rules.Data.Tables;

/// <summary>The place and the enemies of a challenge stage.</summary>
public sealed class MissionConfigData
{
    public string ItemID = "";

    [TemplateIn("Battle/City/")]
    public string ScenePrefab = "";

    /// <summary>In the order in which they are placed.</summary>
    [IdOf<EnemyData>]
    public List<string> EnemyList = [];

    /// <summary>The power that a team should have.</summary>
    public long PowerValue;
}
