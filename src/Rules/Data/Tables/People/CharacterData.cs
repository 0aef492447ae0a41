namespace Drossmere.Rules.Data.Tables;

/// <summary>Somebody who lives in the building, fights, or both.</summary>
public sealed class CharacterData : IItemData, IRewardItemData
{
    /// <summary>Shown in the team that fights while the player is away.</summary>
    [Sprite]
    public string HookIconName = "";

    /// <summary>A fighter also has a template of this name in "Battle/Member/".</summary>
    [TemplateIn("Character/")]
    public string PrefabName = "";

    /// <summary>Owned from the start.</summary>
    public bool Default;

    /// <summary>Tells how to meet this character.</summary>
    [TextKey]
    public string UnlockOption = "";

    public bool IsLead;

    /// <summary>Place in the list.</summary>
    public int OrderBy;

    /// <summary>Greeted by a box.</summary>
    public bool UseMsgBox;

    public CharacterType Type;
    public CharacterCategory Category;

    [IdOf<SkillData>]
    public string SkillID = "";

    [IdOf<CaptainSkillData>]
    public string CaptainSkillID = "";

    public bool CanJoinBattle;

    /// <summary>Worn from the start, one piece a slot.</summary>
    [IdOf<EquipmentData>]
    public List<string> EquipmentList = [];

    /// <summary>One row a star.</summary>
    [IdOf<StarUpgradeData>]
    public List<string> StarUpgradeList = [];

    /// <summary>First and last index of the attribute rows, such as "100,170". Level L reads entry L.</summary>
    public string AttributeRange = "";

    public int AnalyticsID;

    /// <summary>Set when the table is loaded.</summary>
    public List<string> AttributeIDList = [];

    public ItemType ItemType => ItemType.Character;

    public string ItemID { get; set; } = "";

    [TextKey]
    public string Name { get; set; } = "";

    [Sprite]
    public string IconName { get; set; } = "";

    [Sprite]
    public string Picture { get; set; } = "";

    [TextKey]
    public string Description { get; set; } = "";

    public Grade Grade { get; set; }
}

public enum CharacterCategory
{
    Human,
    Robot,
    Zombie,
}
