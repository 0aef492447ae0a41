namespace Drossmere.Game.Server;

/// <summary>A reward for time played, again and again.</summary>
public sealed class LevelUpRewards(Rules rules) : RuleFamily(rules)
{
    public void SyncLevelUpTime(float timeSpan) => throw new NotImplementedException();

    public void ClaimLevelUpReward(bool viewAd) => throw new NotImplementedException();

    /// <summary>A new player starts with the first reward.</summary>
    public void CheckLevelUpState()
    {
        var state = Player.LevelUpState;
        if (state.ItemID == "" && Tables.lvUpRewardDictioanry.Values.FirstOrDefault() is { } first)
        {
            state.ItemID = first.ItemID;
            state.Level = first.Level;
            state.Duration = 0;
        }
    }
}
