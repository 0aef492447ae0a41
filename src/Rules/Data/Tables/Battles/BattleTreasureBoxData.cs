namespace Drossmere.Rules.Data.Tables;

/// <summary>A box that a won stage leaves behind.</summary>
public sealed class BattleTreasureBoxData
{
    public string ItemID = "";

    [Sprite]
    public string IconName = "";

    /// <summary>The box, from the battle's own list.</summary>
    [IdOf<TreasureBoxData>]
    public string TreasureBoxID = "";

    /// <summary>Minutes until it opens by itself.</summary>
    public float CountDown;
}
