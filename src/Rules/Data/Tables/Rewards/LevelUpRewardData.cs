namespace Drossmere.Rules.Data.Tables;

/// <summary>A step of the reward for time played; the last one repeats.</summary>
public sealed class LevelUpRewardData
{
    public string ItemID = "";

    /// <summary>Set when the table is loaded.</summary>
    [IdOf<LevelUpRewardData>]
    public string NextItemID = "";

    public int Level;

    /// <summary>Seconds of play until it can be claimed.</summary>
    public float SpendTime;

    /// <summary>Share of an airdrop's gold.</summary>
    public float Ratio;

    [IdOf<CurrencyItemData>]
    public string CurrencyID = "";
}
