namespace Drossmere.Rules.Data.Tables;

/// <summary>What a set does when enough of it is worn.</summary>
public sealed class OutfitSkillData
{
    public string ItemID = "";

    [TextKey]
    public string Name = "";

    [Sprite]
    public string IconName = "";

    /// <summary>A text whose places take the values.</summary>
    [TextKey]
    public string DescFormat = "";

    public OutfitType Type;

    /// <summary>How each value is written.</summary>
    public List<string> valueFormatList = [];

    public List<float> ValueList = [];

    /// <summary>Added to the shown power.</summary>
    public float PowerAddition;
}

public enum OutfitType
{
    HurtRatio,
    HurtReduce,

    /// <summary>Threshold, count, share.</summary>
    RestoreLowHp,
    CriticalDamage,

    /// <summary>Every so many strikes.</summary>
    OneMoreDamage,
    CriticalChance,
    HitSpeed,

    /// <summary>Seconds and share.</summary>
    RestorePerSecond,
}
