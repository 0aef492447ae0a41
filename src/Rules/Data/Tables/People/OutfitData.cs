namespace Drossmere.Rules.Data.Tables;

/// <summary>A set of pieces that do more when worn together.</summary>
public sealed class OutfitData
{
    public string ItemID = "";
    public List<OutfitNumSkill> NumUnlockSillList = [];

    /// <summary>Skill by number of pieces, set when the table is loaded.</summary>
    public Dictionary<int, OutfitSkillData> Num2SkillDic = [];
}

/// <summary>The skill that a number of pieces wakes.</summary>
public sealed class OutfitNumSkill
{
    public int Num;

    [IdOf<OutfitSkillData>]
    public string Skill = "";
}
