namespace Drossmere.Rules.Data;

/// <summary>The slot of a character that a piece of equipment fits.</summary>
public enum EquipmentType
{
    None,
    Head,
    Body,
    Weapon,
}
