using Drossmere.Core;

namespace Drossmere.Rules.Data;

/// <summary>A kind of zombie.</summary>
public sealed class ZombieMessage : MarkableObject
{
    public string ZombieKinds { get; set => SetProperty(ref field, value); } = "";

    /// <summary>True once the player has met the kind.</summary>
    public bool IsNew { get; set => SetProperty(ref field, value); }
}
