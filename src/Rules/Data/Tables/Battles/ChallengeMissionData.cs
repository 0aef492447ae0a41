namespace Drossmere.Rules.Data.Tables;

/// <summary>A challenge stage. Each opens the one in the row below.</summary>
public sealed class ChallengeMissionData
{
    public string ItemID = "";

    /// <summary>Set when the table is loaded, as is <see cref="Default"/> of the first row.</summary>
    [IdOf<ChallengeMissionData>]
    public string NextItemID = "";

    public bool Default;

    /// <summary>The level and round of the building from which the stage can be played.</summary>
    public int Level;

    public int Round;

    /// <summary>Number of the stage, from 0.</summary>
    public int Index;

    [TextKey]
    public string Title = "";

    [TextKey]
    public string Name = "";

    [Sprite]
    public string IconName = "";

    [SceneName]
    public string LevelSceneName = "";

    [IdOf<MissionConfigData>]
    public string SceneConfig = "";

    /// <summary>Seconds until the stage is lost.</summary>
    public float Duration;

    /// <summary>The largest team.</summary>
    public int CharacterNum;

    public List<Reward> Rewards = [];
    public List<Reward> SpecialRewards = [];

    [IdOf<BattleTreasureBoxData>]
    public string TreasureConfigID = "";

    /// <summary>Earned in ten minutes away once the stage is won.</summary>
    public List<Reward> HookRewards = [];

    /// <summary>Minutes away that are stored.</summary>
    public float HookDuration;

    public int MissionValue;
    public int AnalyticsID;
}
