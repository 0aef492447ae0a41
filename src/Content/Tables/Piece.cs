using Drossmere.Rules.Data;

namespace Drossmere.Content.Tables;

/// <summary>A piece of equipment: soft, wet or loud, never sharp.</summary>
public sealed record Piece(string Id, EquipmentType Slot, Grade Grade, bool Shoots = false)
{
    public Outfit? Outfit { get; init; }
}
