using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Content.Tables;

/// <summary>Three pieces that do more together: something when two are worn, something else with the third.</summary>
public sealed record Outfit(string Id, Grade Grade, bool Shoots, OutfitGift Two, OutfitGift Three)
{
    /// <summary>What each piece does alone, whatever else is worn: head, body, weapon. Plain grades do nothing.</summary>
    public IReadOnlyList<AffixType> Affixes { get; init; } = [];
}

/// <summary>What an outfit does, with its numbers as its type asks for them.</summary>
public sealed record OutfitGift(OutfitType Type, params float[] Values);
