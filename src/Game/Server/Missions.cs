namespace Drossmere.Game.Server;

/// <summary>Main, daily and unlock missions, and the chests for a busy day.</summary>
public sealed class Missions(Rules rules) : RuleFamily(rules)
{
    public void ClaimMainMissionReward(int missionID) => throw new NotImplementedException();

    public void ClaimDailyMissionReward(int missionID, bool viewAd) => throw new NotImplementedException();

    public void ClaimActivityReward(string itemID) => throw new NotImplementedException();

    public void BeginMission()
    {
    }

    public void ResetDailyMission()
    {
    }

    /// <summary>Begins the main missions of a level anew, also those already claimed.</summary>
    public void RestartMainMissions(string levelID)
    {
    }

    /// <summary>Sets the unclaimed main missions that count new rooms back to nothing; they are registered when the missions begin.</summary>
    public void ForgetBaseFloors()
    {
    }
}
