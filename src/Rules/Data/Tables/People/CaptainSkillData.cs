namespace Drossmere.Rules.Data.Tables;

/// <summary>What the team gains from its captain.</summary>
public sealed class CaptainSkillData
{
    public string ItemID = "";

    [TextKey]
    public string Name = "";

    [Sprite]
    public string IconName = "";

    /// <summary>A text whose places take the values.</summary>
    [TextKey]
    public string DescFormat = "";

    /// <summary>How each value is written.</summary>
    public List<string> ValueFormats = [];

    public CaptainSkillType Category;

    /// <summary>The first is the share that is added.</summary>
    public List<float> ValueList = [];
}

public enum CaptainSkillType
{
    AddHp,
    AddAtk,
    AddHp_Atk,
}
