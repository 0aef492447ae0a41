using Drossmere.Core;

namespace Drossmere.Rules.Data;

/// <summary>What the player has done and can do next, as the client knows it.</summary>
public class StateMessage : MarkableObject
{
    public ObservableDictionary<string, AdvertisementItemState> AdItemStates { get; set; } = [];

    public ObservableDictionary<int, MissionMessage> DailyMissions { get; set; } = [];

    public ObservableDictionary<int, MissionMessage> UnlockMissions { get; set; } = [];

    public ObservableDictionary<int, MissionMessage> AchievementMissions { get; set; } = [];

    public ObservableDictionary<int, MissionMessage> MainMissions { get; set; } = [];

    public ObservableDictionary<int, MissionMessage> TreeNodeMissions { get; set; } = [];

    /// <summary>The other buildings of the branch level.</summary>
    public ObservableDictionary<string, BuildingItem> BuildingStates { get; set; } = [];

    public ObservableDictionary<string, ZombieMessage> ZombieDatas { get; set; } = [];

    /// <summary>Explorations by the level of their chapter.</summary>
    public ObservableDictionary<int, MapMissionMessage> MapMissionDatas { get; set; } = [];

    public ObservableDictionary<string, ChallengeMissionItem> ChallengeMissions { get; set; } = [];

    public ObservableDictionary<string, ActivityItem> ActivityStates { get; set; } = [];
}
