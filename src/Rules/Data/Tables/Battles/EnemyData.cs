/*
 * Describes an enemy by joining rows: MissionConfigData.EnemyList names it, and it names its
 * strength and skill in turn.
 */
namespace Drossmere.Rules.Data.Tables;

/// <summary>An enemy of the challenge stages.</summary>
public sealed class EnemyData
{
    public string ItemID = "";

    [TextKey]
    public string Name = "";

    [Sprite]
    public string IconName = "";

    [TextKey]
    public string Description = "";

    [TemplateIn("Battle/Enemy/")]
    public string PrefabName = "";

    public EnemyType Type;

    /// <summary>
    /// Strength lives in its own row, so several enemies can share one.
    /// </summary>
    [IdOf<EnemyAttributeData>]
    public string AttributeID = "";

    [IdOf<EnemySkillData>]
    public string SkillID = "";
}

public enum EnemyType
{
    Normal,
    Boss,
}
