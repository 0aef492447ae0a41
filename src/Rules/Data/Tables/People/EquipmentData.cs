namespace Drossmere.Rules.Data.Tables;

/// <summary>A piece of equipment.</summary>
public sealed class EquipmentData : IItemData, IRewardItemData
{
    public EquipmentType Type;
    public Grade Grade;

    /// <summary>Added to the shown power.</summary>
    public float PowerAddition;

    [TemplateIn("Battle/Weapon/")]
    public string PrefabName = "";

    public CharacterClass Class;

    [IdOf<AttackConfig>]
    public string ConfigID = "";

    public List<LevelAffix> AffixID = [];
    public int MaxLevel;

    [IdOf<AdditionData>]
    public string AdditionID = "";

    [IdOf<OutfitData>]
    public string OutfitID = "";

    public int AnalyticsID;

    public ItemType ItemType => ItemType.Equipment;

    public string ItemID { get; set; } = "";

    [TextKey]
    public string Name { get; set; } = "";

    [Sprite]
    public string IconName { get; set; } = "";

    [TextKey]
    public string Description { get; set; } = "";
}

/// <summary>How a weapon is used.</summary>
public enum CharacterClass
{
    None,
    Melee,
    Shooter,
}

/// <summary>An affix of a piece.</summary>
public sealed class LevelAffix
{
    /// <summary>The level from which it is shown.</summary>
    public int Level;

    [IdOf<AffixData>]
    public string ItemID = "";
}
