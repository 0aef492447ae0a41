namespace Drossmere.Rules.Data.Tables;

/// <summary>A side trip with a purse and a clock of its own.</summary>
public sealed class LevelBranchData
{
    public string ItemID = "";

    [TextKey]
    public string Title = "";

    [TextKey]
    public string ShortTitle = "";

    [Sprite]
    public string GoalIconName = "";

    [TextKey]
    public string Description = "";

    [TextKey]
    public string GoalDesc = "";

    /// <summary>Further buildings, in the order in which they open.</summary>
    [IdOf<OtherBuildingData>]
    public List<string> OtherBuildingIDs = [];

    [Sprite]
    public string IconName = "";

    [SceneName]
    public string LevelSceneName = "";

    [Layout]
    public string BuildingConfig = "";

    /// <summary>Seconds from a settled visit to the next.</summary>
    public float CoolDown;

    /// <summary>Seconds that a visit lasts.</summary>
    public float Duation;

    public List<Reward> Rewards = [];

    [IdOf<CharacterData>]
    public string UnlockCharacterID = "";

    public int AnalyticsID;

    /// <summary>Who can be there; all branch characters when empty.</summary>
    [IdOf<CharacterData>]
    public List<string> BranchCharacters = [];
}
