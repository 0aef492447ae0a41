namespace Drossmere.Rules.Data.Tables;

/// <summary>A gift that comes with a piece of equipment.</summary>
public sealed class AffixData
{
    public string ItemID = "";

    /// <summary>A text whose places take the values.</summary>
    [TextKey]
    public string DescFormat = "";

    /// <summary>How each value is written.</summary>
    public List<string> ValueFormats = [];

    public AffixType Type;

    /// <summary>Shares.</summary>
    public List<float> ValueList = [];
}

public enum AffixType
{
    AddAtk,
    AddMaxHp,
    AddAtkAndMaxHp,

    /// <summary>Seconds and share.</summary>
    AddRestoreHp,
    AddCritHitChance,
    AddCritHitDamage,
    AddAttackSpeed,
    AddHurtReduceRatio,
}
