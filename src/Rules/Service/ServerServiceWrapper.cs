using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Rules.Service;

/// <summary>
/// The queue between the client and the server in the same process: a request made in this frame runs at the
/// server's next update, never inside the client's call.
/// </summary>
public sealed class ServerServiceWrapper(IServerService serverService) : IServerService
{
    private Queue<Action> writeQueue = new();
    private Queue<Action> readQueue = new();

    /// <summary>The calls made since this was last asked; new ones gather in the other queue.</summary>
    public Queue<Action> GetQueue()
    {
        (writeQueue, readQueue) = (readQueue, writeQueue);
        return readQueue;
    }

    public void CreateAccount(string username, string password) => SendMessage(() => serverService.CreateAccount(username, password));

    public void Login(string username, string password) => SendMessage(() => serverService.Login(username, password));

    public void Logout() => SendMessage(() => serverService.Logout());

    public void SetUsername(string username) => SendMessage(() => serverService.SetUsername(username));

    public void SetUserIcon(string icon) => SendMessage(() => serverService.SetUserIcon(icon));

    public void GetPlayerData() => SendMessage(() => serverService.GetPlayerData());

    public void GetInventoryData() => SendMessage(() => serverService.GetInventoryData());

    public void GetStateData() => SendMessage(() => serverService.GetStateData());

    public void BuyShopItem(string shopID) => SendMessage(() => serverService.BuyShopItem(shopID));

    public void GetViewAdCountDown() => SendMessage(() => serverService.GetViewAdCountDown());

    public void ViewAd(AdCategory category) => SendMessage(() => serverService.ViewAd(category));

    public void SetTutorialState(int stateCount) => SendMessage(() => serverService.SetTutorialState(stateCount));

    public void GetTutorialState() => SendMessage(() => serverService.GetTutorialState());

    public void SetTutorialFlag(ulong flag) => SendMessage(() => serverService.SetTutorialFlag(flag));

    public void GetTutorialFlag() => SendMessage(() => serverService.GetTutorialFlag());

    public void UpgradeFloorLevel(long instanceID, bool sync) => SendMessage(() => serverService.UpgradeFloorLevel(instanceID, sync));

    public void SyncFloorLevel(long instanceID) => SendMessage(() => serverService.SyncFloorLevel(instanceID));

    public void CheckFloorCollect(long instanceID) => SendMessage(() => serverService.CheckFloorCollect(instanceID));

    public void CollectFloor(long instanceID) => SendMessage(() => serverService.CollectFloor(instanceID));

    public void UnlockCharacter(string itemID) => SendMessage(() => serverService.UnlockCharacter(itemID));

    public void GetBranchMissionReward(int level, int round, BranchMission mission) => SendMessage(() => serverService.GetBranchMissionReward(level, round, mission));

    public void GetOfflineGold() => SendMessage(() => serverService.GetOfflineGold());

    public void ClaimOfflineGold(OfflineRewardState state) => SendMessage(() => serverService.ClaimOfflineGold(state));

    public void ClaimAirdropReward(int level, int round, OfflineRewardState state) => SendMessage(() => serverService.ClaimAirdropReward(level, round, state));

    public void CheckNewCharacter(string itemID) => SendMessage(() => serverService.CheckNewCharacter(itemID));

    public void LoadNextLevel() => SendMessage(() => serverService.LoadNextLevel());

    public void ClaimAdReward(string adSceneID) => SendMessage(() => serverService.ClaimAdReward(adSceneID));

    public void SaveGoldSaveTime(DateTime time) => SendMessage(() => serverService.SaveGoldSaveTime(time));

    public void CheckGameTime() => SendMessage(() => serverService.CheckGameTime());

    public void ClaimMainMissionReward(int missionID) => SendMessage(() => serverService.ClaimMainMissionReward(missionID));

    public void ChangeLevelState(LevelState state) => SendMessage(() => serverService.ChangeLevelState(state));

    public void CheckLevelBranchState() => SendMessage(() => serverService.CheckLevelBranchState());

    public void ClaimLevelBranchReward() => SendMessage(() => serverService.ClaimLevelBranchReward());

    public void ClaimLuckySpinReward(OfflineRewardState state) => SendMessage(() => serverService.ClaimLuckySpinReward(state));

    public void GetLuckySpinReward(int index) => SendMessage(() => serverService.GetLuckySpinReward(index));

    public void ClaimSignReward(bool viewAd) => SendMessage(() => serverService.ClaimSignReward(viewAd));

    public void CheckLevelNewFlag(LevelState levelState) => SendMessage(() => serverService.CheckLevelNewFlag(levelState));

    public void SaveZombieMoney(long gold) => SendMessage(() => serverService.SaveZombieMoney(gold));

    public void SavaZombieDiamond(int diamond) => SendMessage(() => serverService.SavaZombieDiamond(diamond));

    public void WatchAddBulletAds(OfflineRewardState state) => SendMessage(() => serverService.WatchAddBulletAds(state));

    public void AddOfflineTime(OfflineRewardState rewardState) => SendMessage(() => serverService.AddOfflineTime(rewardState));

    public void UnLockZombie(string zombieName) => SendMessage(() => serverService.UnLockZombie(zombieName));

    public void SavaRescueSurvivorDiamond(int diamond) => SendMessage(() => serverService.SavaRescueSurvivorDiamond(diamond));

    public void CheckDevilReward(long instanceID) => SendMessage(() => serverService.CheckDevilReward(instanceID));

    public void StartDevilReward(long instanceID) => SendMessage(() => serverService.StartDevilReward(instanceID));

    public void SettleDevilReward(long instanceID, bool success) => SendMessage(() => serverService.SettleDevilReward(instanceID, success));

    public void StartMapMission(int level) => SendMessage(() => serverService.StartMapMission(level));

    public void GetMapMissionReward(OfflineRewardState rewardState, int level) => SendMessage(() => serverService.GetMapMissionReward(rewardState, level));

    public void ReduceMapMissionTime(int level) => SendMessage(() => serverService.ReduceMapMissionTime(level));

    public void StopAutoCollectTime() => SendMessage(() => serverService.StopAutoCollectTime());

    public void CheckPlayerFlag(PlayerFlagType flagType) => SendMessage(() => serverService.CheckPlayerFlag(flagType));

    public void ClaimDiscordReward() => SendMessage(() => serverService.ClaimDiscordReward());

    public void UpgradeCharacter(string itemID) => SendMessage(() => serverService.UpgradeCharacter(itemID));

    public void UpgradeCharacterStar(string itemID) => SendMessage(() => serverService.UpgradeCharacterStar(itemID));

    public void SetEquipment(string characterID, long instanceID) => SendMessage(() => serverService.SetEquipment(characterID, instanceID));

    public void UpgradeEquipment(long instanceID, RequestEquipment spendEquipment) => SendMessage(() => serverService.UpgradeEquipment(instanceID, spendEquipment));

    public void RecoverEquipment(RequestEquipment recoveryRequest) => SendMessage(() => serverService.RecoverEquipment(recoveryRequest));

    public void StartChallengeMission(string challengeID, BattleRequestMessage request) => SendMessage(() => serverService.StartChallengeMission(challengeID, request));

    public void ChallengeSettlement(BattleSettlement settlement) => SendMessage(() => serverService.ChallengeSettlement(settlement));

    public void ClaimBattleHookReward(bool viewAd, int minute) => SendMessage(() => serverService.ClaimBattleHookReward(viewAd, minute));

    public void GetEquipment(RequestEquipment equipmentRequest) => SendMessage(() => serverService.GetEquipment(equipmentRequest));

    public void ChangeChallengeTeam(BattleRequestMessage request) => SendMessage(() => serverService.ChangeChallengeTeam(request));

    public void CheckNewEquipment(long instanceID) => SendMessage(() => serverService.CheckNewEquipment(instanceID));

    public void SyncLevelUpTime(float timeSpan) => SendMessage(() => serverService.SyncLevelUpTime(timeSpan));

    public void ClaimLevelUpReward(bool viewAd) => SendMessage(() => serverService.ClaimLevelUpReward(viewAd));

    public void ClaimDailyMissionReward(int missionID, bool viewAd) => SendMessage(() => serverService.ClaimDailyMissionReward(missionID, viewAd));

    public void ClaimActivityReward(string itemID) => SendMessage(() => serverService.ClaimActivityReward(itemID));

    public void CheckBattleTreasureNewFlag() => SendMessage(() => serverService.CheckBattleTreasureNewFlag());

    public void OpenBattleTreasure() => SendMessage(() => serverService.OpenBattleTreasure());

    public void SavePlayAdEvent(AdCategory adCategory) => SendMessage(() => serverService.SavePlayAdEvent(adCategory));

    private void SendMessage(Action action) => writeQueue.Enqueue(action);
}
