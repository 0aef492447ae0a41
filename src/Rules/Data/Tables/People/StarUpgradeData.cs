namespace Drossmere.Rules.Data.Tables;

/// <summary>What a star allows, and what the next one costs.</summary>
public sealed class StarUpgradeData
{
    public string ItemID = "";

    /// <summary>The highest level at this star.</summary>
    public int MaxLevel;

    public int FragmentCost;
}
