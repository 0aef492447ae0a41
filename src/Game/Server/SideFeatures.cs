/*
 * Takes the requests for rewards earned outside the rooms: branch and map missions, airdrops, the
 * lucky spin and smaller extras. Each method throws NotImplementedException as soon as it is
 * called, so no document is changed, nothing is saved and the client gets no reply event.
 */
using Drossmere.Game.Data;
using Drossmere.Game.Data.Tables;
using Drossmere.Game.Service;

namespace Drossmere.Game.Server;

/// <summary>What can be earned outside the rooms.</summary>
public sealed class SideFeatures(Rules rules) : RuleFamily(rules)
{
    public void GetBranchMissionReward(int level, int round, BranchMission mission) => throw new NotImplementedException();

    /// <summary>
    /// The state is the enum that OfflineIncome also uses, where ViewAd stands for paying with an
    /// advertisement and Buy for paying with diamonds.
    /// </summary>
    public void ClaimAirdropReward(int level, int round, OfflineRewardState state) => throw new NotImplementedException();

    public void ClaimLuckySpinReward(OfflineRewardState state) => throw new NotImplementedException();

    public void GetLuckySpinReward(int index) => throw new NotImplementedException();

    public void WatchAddBulletAds(OfflineRewardState state) => throw new NotImplementedException();

    public void StartMapMission(int level) => throw new NotImplementedException();

    public void GetMapMissionReward(OfflineRewardState rewardState, int level) => throw new NotImplementedException();

    public void ReduceMapMissionTime(int level) => throw new NotImplementedException();

    public void StopAutoCollectTime() => throw new NotImplementedException();

    public void CheckPlayerFlag(PlayerFlagType flagType) => throw new NotImplementedException();

    public void ClaimDiscordReward() => throw new NotImplementedException();
}
