namespace Drossmere.Game.Server;

/// <summary>A reward for each of seven days on which the player comes back.</summary>
public sealed class SignIn(Rules rules) : RuleFamily(rules)
{
    public void ClaimSignReward(bool viewAd) => throw new NotImplementedException();

    public void ResetDailySign()
    {
    }
}
