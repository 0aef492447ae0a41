namespace Drossmere.Rules.Data.Tables;

/// <summary>Tells what the names in a column stand for, so that one that leads nowhere is found before a player meets it.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public abstract class ReferenceAttribute : Attribute
{
    /// <summary>The kind of row that has this id, or none when the name is not one of a row.</summary>
    public virtual Type? RowType(object owner) => null;

    /// <summary>The name as it is looked up.</summary>
    public virtual string FullName(string name) => name;
}

/// <summary>Ids of rows.</summary>
public sealed class IdOfAttribute<TRow> : ReferenceAttribute
{
    public override Type RowType(object owner) => typeof(TRow);
}

/// <summary>Ids of items of the type that stands beside them.</summary>
public sealed class ItemIdAttribute : ReferenceAttribute
{
    public override Type? RowType(object owner) => ((IItemData)owner).ItemType switch
    {
        ItemType.Currency => typeof(CurrencyItemData),
        ItemType.Fragment => typeof(FragmentItemData),
        ItemType.Advertisement => typeof(AdvertisementItem),
        ItemType.Heart => typeof(HeartItemData),
        ItemType.Character => typeof(CharacterData),
        ItemType.Equipment => typeof(EquipmentData),
        ItemType.TreasureBox => typeof(TreasureBoxData),
        _ => null,
    };
}

/// <summary>Keys of texts.</summary>
public sealed class TextKeyAttribute : ReferenceAttribute;

/// <summary>Names of sprites.</summary>
public sealed class SpriteAttribute : ReferenceAttribute;

/// <summary>Names of scenes.</summary>
public sealed class SceneNameAttribute : ReferenceAttribute;

/// <summary>Names of building layouts.</summary>
public sealed class LayoutAttribute : ReferenceAttribute;

/// <summary>Names of templates in a folder.</summary>
public sealed class TemplateInAttribute(string folder) : ReferenceAttribute
{
    public override string FullName(string name) => folder + name;
}
