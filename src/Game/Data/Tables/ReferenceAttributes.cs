namespace Drossmere.Game.Data.Tables;

/// <summary>Tells what the names in a column stand for, so that one that leads nowhere is found before a player meets it.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public abstract class ReferenceAttribute : Attribute;

/// <summary>Ids of rows.</summary>
public sealed class IdOfAttribute<TRow> : ReferenceAttribute;

/// <summary>Keys of texts.</summary>
public sealed class TextKeyAttribute : ReferenceAttribute;

/// <summary>Names of sprites.</summary>
public sealed class SpriteAttribute : ReferenceAttribute;

/// <summary>Names of scenes.</summary>
public sealed class SceneNameAttribute : ReferenceAttribute;

/// <summary>Names of building layouts.</summary>
public sealed class LayoutAttribute : ReferenceAttribute;

/// <summary>Names of templates, each to be found in every one of the folders.</summary>
public sealed class TemplateInAttribute(params string[] folders) : ReferenceAttribute
{
    public IReadOnlyList<string> Folders { get; } = folders;
}
