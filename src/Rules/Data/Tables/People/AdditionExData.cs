namespace Drossmere.Rules.Data.Tables;

/// <summary>A step of a piece's level.</summary>
public sealed class AdditionExData
{
    /// <summary>Unique over all steps.</summary>
    public int Index;

    public string ItemID = "";
    public long MaterialCost;
    public long BattleGoldCost;

    /// <summary>What breaking the piece down gives back.</summary>
    public long MaterialRecovery;
}
