namespace Drossmere.Rules.Data.Tables;

/// <summary>A fighter at one level. Its cost is paid to reach the level after the one before.</summary>
public sealed class AttributeData
{
    /// <summary>Unique over all characters.</summary>
    public int Index;

    public string ItemID = "";
    public long HpValue;
    public long AttackValue;
    public int ExpCost;
    public int BattleGoldCost;
}
