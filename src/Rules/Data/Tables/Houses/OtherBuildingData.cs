namespace Drossmere.Rules.Data.Tables;

/// <summary>A further building of a branch level. Its id is the name of its layout.</summary>
public sealed class OtherBuildingData
{
    public string ItemID = "";

    /// <summary>The building that must be finished first.</summary>
    [IdOf<OtherBuildingData>]
    public string OptionItemID = "";

    [Sprite]
    public string IconName = "";

    [Layout]
    public string BuidlingConfig = "";

    public List<Reward> Rewards = [];

    /// <summary>Position in the table, set when it is loaded.</summary>
    public int Index;
}
