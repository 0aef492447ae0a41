namespace Drossmere.Rules.Data.Tables;

/// <summary>One round of a main level. The order of the rows is the player's road.</summary>
public sealed class LevelData
{
    public string ItemID = "";

    /// <summary>The branch level that can be visited from here; the same in every round of a level.</summary>
    [IdOf<LevelBranchData>]
    public string BranchID = "";

    public int Level;
    public int Round;

    [TextKey]
    public string Title = "";

    [TextKey]
    public string Description = "";

    /// <summary>Whether the story moves on to another building after this round.</summary>
    public bool ChapterChange;

    /// <summary>Shown after the evacuation; its end loads the next round.</summary>
    [IdOf<DialogueData>]
    public string DialogueID = "";

    /// <summary>Whether night falls.</summary>
    public bool TimeRefresh;

    [Sprite]
    public string IconName = "";

    [SceneName]
    public string LevelSceneName = "";

    /// <summary>The building, and the layout that the client builds it from.</summary>
    [Layout]
    public string BuildingName = "";

    /// <summary>The layout with the levels that this round asks for.</summary>
    [Layout]
    public string BuildingConfig = "";

    /// <summary>Gold a minute away, before any room.</summary>
    public float BaseOfflineIncome;

    public float MathfA;
    public int AnalyticsID;

    /// <summary>Slots of the lucky spin.</summary>
    [IdOf<LuckySpinData>]
    public List<int> SpinID = [];

    /// <summary>Price of a turn of the lucky spin.</summary>
    public int DiamondCost;

    /// <summary>Who arrives in this round.</summary>
    [IdOf<CharacterData>]
    public List<string> UnlockCharactersID = [];

    /// <summary>Position on the road, set when the table is loaded.</summary>
    public int Index;

    /// <summary>Gold a minute away, by the steps made in this round.</summary>
    public ListDataColumn<float> offlineRewardMain = new();

    /// <summary>The same while the player is in a branch level.</summary>
    public ListDataColumn<float> offlineRewardBranch = new();
}
