/*
 * Runs the game's rules inside the client's own process and answers the requests that a remote
 * server would otherwise get. Init has to come first, since it builds the RuleBook that nearly all
 * other members reach through Rules; BeginGame then prepares the documents, Update is called again
 * and again, and EndGame and Shutdown close the session. Update lets due alarms ring before it
 * works through the queued requests, whose actions call the one-line methods here, and these hand
 * over to a family of rules. Results don't come back as return values: the families raise events
 * on the client or push whole documents to it. The change of day hangs on an alarm that sets
 * itself again each time it rings.
 */
using Drossmere.Core;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Service;

namespace Drossmere.Rules.Server;

/// <summary>
/// The server that runs in the same process and owns the player's documents. It hands each request to the family of
/// rules that it belongs to.
/// </summary>
public sealed class LocalServerService : IServerService
{
    /// <summary>Made once, since every frame asks.</summary>
    private readonly Action followClock;

    /// <summary>
    /// Null until Init has built it; other members go through Rules, which turns a call made too
    /// early into a clear exception.
    /// </summary>
    private RuleBook? rules;
    /// <summary>
    /// What Load returned in Init, kept until BeginGame passes it on to the offline income.
    /// </summary>
    private bool newSave;

    public LocalServerService() => followClock = FollowClock;

    public static LocalServerService Instance => App.Current.Get<LocalServerService>();

    public RuleBook Rules => rules ?? throw new InvalidOperationException("The server has not been started.");

    /// <summary>Loads the player's documents and the tables.</summary>
    public void Init(ClientService clientService)
    {
        // The documents and the tables are loaded before the rule book is made, because its rules
        // read both. Its last argument is a number drawn from the app's Random.
        var database = DatabaseService.Instance;
        newSave = database.Load();
        GameDataSet.Instance.Init();
        rules = new RuleBook(clientService, database, GameDataSet.Instance, App.Current.Get<Random>().Next());
        if (newSave)
        {
            // Now is read once in this chained assignment, so both fields hold exactly the same
            // instant.
            Rules.Player.GoldSavePoint = Rules.Player.FirstLogin = RuleBook.Now;
        }

        // Nothing is saved here. The raised count reaches the disk and the client with the push of
        // the player document at the end of BeginGame.
        Rules.Player.LoginCount++;
        Rules.Reports.LoginEvent();
    }

    /// <summary>Prepares the documents for play and pushes them whole. The game's start calls it, once.</summary>
    public void BeginGame() => Rules.Run(() =>
    {
        var player = Rules.Player;
        // The clock is corrected before any stored time is compared with now, as the day check
        // below and the later steps depend on both.
        Rules.ClockCorrection.Correct();
        // Compares with the previous login, so LastLogin may be overwritten only afterwards. A
        // player last seen at 23:50 who returns at 00:10 gets a reset; one who returns at 23:55
        // doesn't.
        if (!TimeUtility.IsSameDay(player.LastLogin, RuleBook.Now))
        {
            DailyReset();
        }

        player.LastLogin = RuleBook.Now;
        Rules.OfflineIncome.Begin(newSave);
        Rules.Advertisements.BeginInitAd();
        Rules.Levels.BeginLevel();
        // Comes after BeginLevel because the missions read the player's level state. A daily reset
        // above has already registered its new missions, but BeginMission empties the objectives
        // first and registers them again, so they don't count twice.
        Rules.Missions.BeginMission();
        Rules.MapMissions.CheckMapMissions();
        Rules.Characters.CheckZombies();
        Rules.LevelUpRewards.CheckLevelUpState();
        Rules.Characters.CheckCharacter();
        Rules.Characters.CheckInitFragment();
        Rules.GameClock.CheckTimeState();
        Rules.Battles.CheckChallengeMission();
        Rules.Hearts.BeginHeart();
        // One push after all the steps, so the client receives the finished state and not the
        // stages in between.
        Rules.SaveAndSync(Document.Player, Document.State, Document.Inventory);
        SetDailyReset();
    });

    /// <summary>Does what has become due, then the given requests in their order.</summary>
    public void Update(Queue<Action> requests)
    {
        // The clock goes first, so a request queued just after midnight already meets the new
        // day's missions. This happens even when the queue is empty.
        Rules.Run(followClock);
        // Runs until the queue is empty, so a request that is added while another is being
        // answered is still done in this call.
        while (requests.TryDequeue(out var request))
        {
            Answer(request);
        }
    }

    /// <summary>
    /// Stops what BeginGame set going, then saves. Saving comes last so that the documents include
    /// whatever the steps before it have changed; the client gets no push.
    /// </summary>
    public void EndGame() => Rules.Run(() =>
    {
        Rules.Hearts.EndHeart();
        Rules.Alarms.Clear();
        Rules.Objectives.Reset();
        Rules.Save(Document.Player);
        Rules.Save(Document.Inventory);
        Rules.Save(Document.State);
    });

    /// <summary>Waits until everything is written.</summary>
    public void Shutdown() => DatabaseService.Instance.Shutdown();

    /// <summary>
    /// The name and password go no further: the account rules take neither.
    /// </summary>
    public void CreateAccount(string username, string password) => Rules.Accounts.CreateAccount();

    public void Login(string username, string password) => Rules.Accounts.Login();

    public void Logout() => Rules.Accounts.Logout();

    public void SetUsername(string username)
    {
        // There are no accounts here.
    }

    public void SetUserIcon(string icon)
    {
        // There are no accounts here.
    }

    /// <summary>
    /// The answer is a push of the whole document to the client; nothing is changed or saved. The
    /// two requests below work alike.
    /// </summary>
    public void GetPlayerData() => Rules.Sync(Document.Player);

    public void GetInventoryData() => Rules.Sync(Document.Inventory);

    public void GetStateData() => Rules.Sync(Document.State);

    public void BuyShopItem(string shopID) => Rules.Shop.BuyShopItem(shopID);

    public void GetViewAdCountDown() => Rules.Advertisements.GetViewAdCountDown();

    public void ViewAd(AdCategory category) => Rules.Advertisements.ViewAd(category);

    public void SetTutorialState(int stateCount) => Rules.Accounts.SetTutorialState(stateCount);

    public void GetTutorialState() => Rules.Accounts.GetTutorialState();

    public void SetTutorialFlag(ulong flag) => Rules.Accounts.SetTutorialFlag(flag);

    public void GetTutorialFlag() => Rules.Accounts.GetTutorialFlag();

    public void UpgradeFloorLevel(long instanceID, bool sync) => Rules.Floors.UpgradeFloorLevel(instanceID, sync);

    public void SyncFloorLevel(long instanceID) => Rules.Floors.SyncFloorLevel(instanceID);

    public void CheckFloorCollect(long instanceID) => Rules.Floors.CheckFloorCollect(instanceID);

    public void CollectFloor(long instanceID) => Rules.Floors.CollectFloor(instanceID);

    public void UnlockCharacter(string itemID) => Rules.Characters.UnlockCharacter(itemID);

    public void GetBranchMissionReward(int level, int round, BranchMission mission) => Rules.OutdoorRewards.GetBranchMissionReward(level, round, mission);

    public void GetOfflineGold() => Rules.OfflineIncome.GetOfflineGold();

    public void ClaimOfflineGold(OfflineRewardState state) => Rules.OfflineIncome.ClaimOfflineGold(state);

    public void ClaimAirdropReward(int level, int round, OfflineRewardState state) => Rules.Airdrops.ClaimAirdropReward(level, round, state);

    public void CheckNewCharacter(string itemID) => Rules.Characters.CheckNewCharacter(itemID);

    public void LoadNextLevel() => Rules.Levels.LoadNextLevel();

    public void ClaimAdReward(string adSceneID) => Rules.Advertisements.ClaimAdReward(adSceneID);

    public void SaveGoldSaveTime(DateTime time) => Rules.OfflineIncome.SaveGoldSaveTime(time);

    public void CheckGameTime() => Rules.GameClock.CheckGameTime();

    public void ClaimMainMissionReward(int missionID) => Rules.Missions.ClaimMainMissionReward(missionID);

    public void ChangeLevelState(LevelState state) => Rules.Levels.ChangeLevelState(state);

    public void CheckLevelBranchState() => Rules.Branches.CheckLevelBranchState();

    public void ClaimLevelBranchReward() => Rules.Branches.ClaimLevelBranchReward();

    public void ClaimLuckySpinReward(OfflineRewardState state) => Rules.LuckySpin.ClaimLuckySpinReward(state);

    public void GetLuckySpinReward(int index) => Rules.LuckySpin.GetLuckySpinReward(index);

    public void ClaimSignReward(bool viewAd) => Rules.SignIn.ClaimSignReward(viewAd);

    public void CheckLevelNewFlag(LevelState levelState) => Rules.Levels.CheckLevelNewFlag(levelState);

    public void SaveZombieMoney(long gold) => Rules.Accounts.SaveZombieMoney(gold);

    public void SavaZombieDiamond(int diamond) => Rules.Accounts.SavaZombieDiamond(diamond);

    public void WatchAddBulletAds(OfflineRewardState state) => Rules.Advertisements.WatchAddBulletAds(state);

    public void AddOfflineTime(OfflineRewardState rewardState) => Rules.OfflineIncome.AddOfflineTime(rewardState);

    public void UnLockZombie(string zombieName) => Rules.Characters.UnLockZombie(zombieName);

    public void SavaRescueSurvivorDiamond(int diamond) => Rules.Accounts.SavaRescueSurvivorDiamond(diamond);

    public void CheckDevilReward(long instanceID) => Rules.DevilRewards.CheckDevilReward(instanceID);

    public void StartDevilReward(long instanceID) => Rules.DevilRewards.StartDevilReward(instanceID);

    public void SettleDevilReward(long instanceID, bool success) => Rules.DevilRewards.SettleDevilReward(success);

    public void StartMapMission(int level) => Rules.MapMissions.StartMapMission(level);

    public void GetMapMissionReward(OfflineRewardState rewardState, int level) => Rules.MapMissions.GetMapMissionReward(rewardState, level);

    public void ReduceMapMissionTime(int level) => Rules.MapMissions.ReduceMapMissionTime(level);

    public void StopAutoCollectTime() => Rules.Boosts.StopAutoCollectTime();

    public void CheckPlayerFlag(PlayerFlagType flagType) => Rules.Community.CheckPlayerFlag(flagType);

    public void ClaimDiscordReward() => Rules.Community.ClaimDiscordReward();

    public void UpgradeCharacter(string itemID) => Rules.Characters.UpgradeCharacter(itemID);

    public void UpgradeCharacterStar(string itemID) => Rules.Characters.UpgradeCharacterStar(itemID);

    public void SetEquipment(string characterID, long instanceID) => Rules.Equipment.SetEquipment(characterID, instanceID);

    public void UpgradeEquipment(long instanceID, RequestEquipment spendEquipment) => Rules.Equipment.UpgradeEquipment(instanceID, spendEquipment);

    public void RecoverEquipment(RequestEquipment recoveryRequest) => Rules.Equipment.RecoverEquipment(recoveryRequest);

    public void StartChallengeMission(string challengeID, BattleRequestMessage request) => Rules.Battles.StartChallengeMission(challengeID, request);

    public void ChallengeSettlement(BattleSettlement settlement) => Rules.Battles.ChallengeSettlement(settlement);

    public void ClaimBattleHookReward(bool viewAd, int minute) => Rules.Battles.ClaimBattleHookReward(viewAd, minute);

    public void GetEquipment(RequestEquipment equipmentRequest) => Rules.Equipment.GetEquipment(equipmentRequest);

    public void ChangeChallengeTeam(BattleRequestMessage request) => Rules.Battles.ChangeChallengeTeam(request);

    public void CheckNewEquipment(long instanceID) => Rules.Equipment.CheckNewEquipment(instanceID);

    public void SyncLevelUpTime(float timeSpan) => Rules.LevelUpRewards.SyncLevelUpTime(timeSpan);

    public void ClaimLevelUpReward(bool viewAd) => Rules.LevelUpRewards.ClaimLevelUpReward(viewAd);

    public void ClaimDailyMissionReward(int missionID, bool viewAd) => Rules.Missions.ClaimDailyMissionReward(missionID, viewAd);

    public void ClaimActivityReward(string itemID) => Rules.Missions.ClaimActivityReward(itemID);

    public void CheckBattleTreasureNewFlag() => Rules.Battles.CheckBattleTreasureNewFlag();

    public void OpenBattleTreasure() => Rules.Battles.OpenBattleTreasure();

    public void SavePlayAdEvent(AdCategory adCategory) => Rules.Advertisements.SavePlayAdEvent(adCategory);

    /// <summary>Does what is due. When the clock was set back, whatever waits for a time of day is set anew.</summary>
    private void FollowClock()
    {
        // On an ordinary frame this is false and only the alarms are looked at.
        if (Rules.ClockCorrection.IsDue())
        {
            Rules.ClockCorrection.Correct();
            Rules.Hearts.EndHeart();
            // Clear also drops the alarm for the daily reset, so SetDailyReset has to follow it.
            // The hearts are ended before and begun after, so that nothing they set up anew is
            // wiped.
            Rules.Alarms.Clear();
            Rules.Hearts.BeginHeart();
            SetDailyReset();
            Rules.SaveAndSync(Document.Player, Document.State, Document.Inventory);
        }

        // Comes after the correction, so that alarms set for the old clock are gone before any is
        // compared with the new time.
        Rules.Alarms.RingDue(RuleBook.Now);
    }

    /// <summary>
    /// Saves nothing and leaves LastLogin alone; both callers set LastLogin and push the documents
    /// afterwards.
    /// </summary>
    private void DailyReset()
    {
        Rules.Advertisements.ResetDailyAdState();
        Rules.SignIn.ResetDailySign();
        Rules.Missions.ResetDailyMission();
    }

    /// <summary>
    /// Rings at the next midnight: set at 18:40, Date cuts the time off and AddDays(1) gives 00:00
    /// of the following day. The action sets the next alarm itself, counted from the moment it
    /// runs, so after a gap of three days there is one reset and not three.
    /// </summary>
    private void SetDailyReset() => Rules.Alarms.Set(RuleBook.Now.Date.AddDays(1), () =>
    {
        DailyReset();
        // Marks the new day as begun; otherwise a restart later the same day would find
        // yesterday's login and reset the missions once more.
        Rules.Player.LastLogin = RuleBook.Now;
        Rules.SaveAndSync(Document.Inventory, Document.Player, Document.State);
        SetDailyReset();
    });

    /// <summary>
    /// Each request gets a Run of its own inside the guard, while the clock, the start and the end
    /// of the game call Run without one.
    /// </summary>
    private void Answer(Action request) => Guard.Run("A request", () => Rules.Run(request));
}
