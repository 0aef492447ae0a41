namespace Drossmere.Rules.Data.Tables;

/// <summary>What a boss does from time to time.</summary>
public sealed class EnemySkillData
{
    public string ItemID = "";

    [TextKey]
    public string Name = "";

    [Sprite]
    public string IconName = "";

    [TextKey]
    public string Description = "";

    public EnemySkillCategory Category;

    /// <summary>Seconds between two uses.</summary>
    public float CoolDown;

    /// <summary>Seconds of one use.</summary>
    public float Duration;

    /// <summary>Seconds between the hits of one use.</summary>
    public float Interval;

    /// <summary>How each value is written.</summary>
    public List<string> valueFormatList = [];

    /// <summary>The first is the damage, in blows.</summary>
    public List<float> ValueList = [];
}

public enum EnemySkillCategory
{
    Damage,
    IgnoreHurt,
}
