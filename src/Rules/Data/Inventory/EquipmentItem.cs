using Drossmere.Core;

namespace Drossmere.Rules.Data;

/// <summary>A piece of equipment.</summary>
public sealed class EquipmentItem : MarkableObject
{
    public long InstanceID { get; set => SetProperty(ref field, value); }

    public string ItemID { get; set => SetProperty(ref field, value); } = "";

    public bool NewFlag { get; set => SetProperty(ref field, value); }

    public int Level { get; set => SetProperty(ref field, value); }

    /// <summary>The character that wears it, empty for nobody.</summary>
    public string Owner { get; set => SetProperty(ref field, value); } = "";
}
