using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Rules.Service;

/// <summary>
/// Everything that the client can ask of the server. A request returns nothing: its outcome arrives as events of
/// <see cref="ClientService"/>, first the pushes of the changed documents, then the reply, if it has one.
/// </summary>
public interface IServerService
{
    // Account
    void CreateAccount(string username, string password);

    void Login(string username, string password);

    void Logout();

    void SetUsername(string username);

    void SetUserIcon(string icon);

    // Documents
    void GetPlayerData();

    void GetInventoryData();

    void GetStateData();

    // Shop and advertisements
    void BuyShopItem(string shopID);

    void GetViewAdCountDown();

    void ViewAd(AdCategory category);

    // Tutorial
    void SetTutorialState(int stateCount);

    void GetTutorialState();

    void SetTutorialFlag(ulong flag);

    void GetTutorialFlag();

    // Floors
    /// <summary>Pays for one more level; with <paramref name="sync"/> the floor has it at once.</summary>
    void UpgradeFloorLevel(long instanceID, bool sync);

    /// <summary>Gives the floor the levels that are paid for.</summary>
    void SyncFloorLevel(long instanceID);

    void CheckFloorCollect(long instanceID);

    void CollectFloor(long instanceID);

    void UnlockCharacter(string itemID);

    void GetBranchMissionReward(int level, int round, BranchMission mission);

    // Offline income
    void GetOfflineGold();

    void ClaimOfflineGold(OfflineRewardState state);

    void ClaimAirdropReward(int level, int round, OfflineRewardState state);

    void CheckNewCharacter(string itemID);

    void LoadNextLevel();

    /// <summary>Pays for an advertisement that the client has shown by itself.</summary>
    void ClaimAdReward(string adSceneID);

    /// <summary>Tells since when the player has been away.</summary>
    void SaveGoldSaveTime(DateTime time);

    void CheckGameTime();

    void ClaimMainMissionReward(int missionID);

    void ChangeLevelState(LevelState state);

    void CheckLevelBranchState();

    void ClaimLevelBranchReward();

    /// <summary>Pays for a turn of the lucky spin.</summary>
    void ClaimLuckySpinReward(OfflineRewardState state);

    /// <summary>Takes the prize at which the lucky spin has stopped.</summary>
    void GetLuckySpinReward(int index);

    void ClaimSignReward(bool viewAd);

    void CheckLevelNewFlag(LevelState levelState);

    // Earned in play
    void SaveZombieMoney(long gold);

    void SavaZombieDiamond([Obscured] int diamond);

    void WatchAddBulletAds(OfflineRewardState state);

    void AddOfflineTime(OfflineRewardState rewardState);

    void UnLockZombie(string zombieName);

    void SavaRescueSurvivorDiamond([Obscured] int diamond);

    // Devil reward
    void CheckDevilReward(long instanceID);

    void StartDevilReward(long instanceID);

    void SettleDevilReward(long instanceID, bool success);

    // Map missions
    void StartMapMission(int level);

    void GetMapMissionReward(OfflineRewardState rewardState, int level);

    void ReduceMapMissionTime(int level);

    void StopAutoCollectTime();

    void CheckPlayerFlag(PlayerFlagType flagType);

    void ClaimDiscordReward();

    // Characters and equipment
    void UpgradeCharacter(string itemID);

    void UpgradeCharacterStar(string itemID);

    void SetEquipment(string characterID, long instanceID);

    void UpgradeEquipment(long instanceID, RequestEquipment spendEquipment);

    void RecoverEquipment(RequestEquipment recoveryRequest);

    // Challenge battles
    void StartChallengeMission(string challengeID, BattleRequestMessage request);

    void ChallengeSettlement(BattleSettlement settlement);

    void ClaimBattleHookReward(bool viewAd, int minute);

    void GetEquipment(RequestEquipment equipmentRequest);

    void ChangeChallengeTeam(BattleRequestMessage request);

    void CheckNewEquipment(long instanceID);

    // Level-up reward
    void SyncLevelUpTime(float timeSpan);

    void ClaimLevelUpReward(bool viewAd);

    // Daily missions
    void ClaimDailyMissionReward(int missionID, bool viewAd);

    void ClaimActivityReward(string itemID);

    void CheckBattleTreasureNewFlag();

    void OpenBattleTreasure();

    void SavePlayAdEvent(AdCategory adCategory);
}
