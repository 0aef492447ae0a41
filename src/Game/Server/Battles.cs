/*
 * Takes the requests for the challenge stages and the idle battle reward, with the rules object
 * handed straight on to RuleFamily for access to the documents and tables. Each request throws
 * NotImplementedException at once, before a document is touched; CheckChallengeMission alone
 * returns normally, and it changes nothing.
 */
using Drossmere.Game.Data;

namespace Drossmere.Game.Server;

/// <summary>The challenge stages, what they pay, and what the team earns while it is left alone.</summary>
public sealed class Battles(Rules rules) : RuleFamily(rules)
{
    public void StartChallengeMission(string challengeID, BattleRequestMessage request) => throw new NotImplementedException();

    public void ChallengeSettlement(BattleSettlement settlement) => throw new NotImplementedException();

    public void ClaimBattleHookReward(bool viewAd, int minute) => throw new NotImplementedException();

    public void ChangeChallengeTeam(BattleRequestMessage request) => throw new NotImplementedException();

    public void CheckBattleTreasureNewFlag() => throw new NotImplementedException();

    public void OpenBattleTreasure() => throw new NotImplementedException();

    public void CheckChallengeMission()
    {
    }
}
