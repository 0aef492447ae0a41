namespace Drossmere.Rules.Data.Tables;

/// <summary>What a character does in the building by itself.</summary>
public sealed class SkillData
{
    public string ItemID = "";
    public SkillCategory Category;

    /// <summary>Seconds between two uses.</summary>
    public float CoolDown;

    public float MathfA;

    [TextKey]
    public string SkillDesc = "";
}

public enum SkillCategory
{
    Hamburger,
    Mining,
}
