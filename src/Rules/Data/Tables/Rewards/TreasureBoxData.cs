namespace Drossmere.Rules.Data.Tables;

/// <summary>A box of equipment.</summary>
public sealed class TreasureBoxData
{
    public string ItemID = "";

    /// <summary>How the box looks.</summary>
    public string Skin = "";

    public Grade Grade;

    /// <summary>Pieces drawn, all different.</summary>
    public int RewardCount;

    [IdOf<EquipmentData>]
    public List<string> EquipmentIDList = [];

    /// <summary>The chance of each piece, in the same order.</summary>
    public List<float> WeightList = [];
}
