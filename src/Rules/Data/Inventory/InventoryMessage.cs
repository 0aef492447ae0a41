using Drossmere.Core;

namespace Drossmere.Rules.Data;

/// <summary>What the player owns, as the client knows it.</summary>
public class InventoryMessage : MarkableObject
{
    public ObservableDictionary<string, FragmentItem> FragmentItems { get; set; } = [];

    public ObservableDictionary<long, FloorItem> FloorItems { get; set; } = [];

    public ObservableDictionary<string, CharacterItem> CharacterItems { get; set; } = [];

    public ObservableDictionary<long, EquipmentItem> EquipmentItems { get; set; } = [];

    /// <summary>Storeys by the name of their building, an underscore and their number.</summary>
    public ObservableDictionary<string, StageItem> StageItems { get; set; } = [];
}
