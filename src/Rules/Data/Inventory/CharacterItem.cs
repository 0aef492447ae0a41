/*
 * Holds the progress and the worn equipment of one character. Each setter goes through SetProperty
 * of MarkableObject, so change values through the properties.
 */
using Drossmere.Core;

namespace Drossmere.Rules.Data;

/// <summary>A character that the player has or can unlock.</summary>
public sealed class CharacterItem : MarkableObject
{
    public string ItemID { get; set => SetProperty(ref field, value); } = "";

    public CharacterState State { get; set => SetProperty(ref field, value); }

    public bool NewFlag { get; set => SetProperty(ref field, value); }

    /// <summary>
    /// Starts as Main, the enum's zero value.
    /// </summary>
    public CharacterType CharacterType { get; set => SetProperty(ref field, value); }

    public int Level { get; set => SetProperty(ref field, value); }

    public int Star { get; set => SetProperty(ref field, value); }

    /// <summary>The equipment worn, -1 for none.</summary>
    public long Head { get; set => SetProperty(ref field, value); } = -1;

    /// <summary>
    /// Holds an instance ID, as Head does; the piece names its wearer in Owner, so both sides must
    /// agree.
    /// </summary>
    public long Body { get; set => SetProperty(ref field, value); } = -1;

    public long Weapon { get; set => SetProperty(ref field, value); } = -1;
}
