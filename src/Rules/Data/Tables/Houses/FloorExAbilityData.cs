namespace Drossmere.Rules.Data.Tables;

/// <summary>What a room adds to outdoor rewards, by its level; the special pair serves rewards of the new formula.</summary>
public sealed class FloorExAbilityData
{
    public string ItemID = "";
    public ListDataColumn<float> BranchValue = new();
    public ListDataColumn<float> BranchScale = new();
    public ListDataColumn<float> SpecialValue = new();
    public ListDataColumn<float> SpecialScale = new();
}
