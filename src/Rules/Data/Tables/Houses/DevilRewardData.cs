namespace Drossmere.Rules.Data.Tables;

/// <summary>The troublemaker who visits a level from time to time, and what chasing him away pays.</summary>
public sealed class DevilRewardData
{
    [IdOf<LevelData>]
    public string ItemID = "";

    /// <summary>Seconds between two visits.</summary>
    public float CoolDown;

    /// <summary>Seconds that he stays.</summary>
    public float Duration;

    /// <summary>Seconds between two shots at him.</summary>
    public float FireCoolDown;

    public List<Reward> Rewards = [];
}
