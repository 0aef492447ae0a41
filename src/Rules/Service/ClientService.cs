/*
 * Carries answers from whichever server is in use to the game's listeners. Each event has a
 * raising method, which a local server calls directly and which RegisterHandlers connects to the
 * messages of a remote one. The raises go through Tell, which runs them under Guard so that a
 * failing listener does not stop the caller. PaidUnclaimedEvent differs from the rest: with nobody
 * listening, its reply is kept in a field and handed over on the next subscription.
 */
using Drossmere.Core;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Rules.Service;

/// <summary>
/// The client's way to the server and back: requests go out through <see cref="ServerService"/>, replies and pushes
/// come in as events. Whoever plays the server raises them; subscribers run before the raise returns.
/// </summary>
public sealed class ClientService
{
    /// <summary>
    /// PaidUnclaimedEvent has its own add and remove, so the compiler makes no delegate field for
    /// it and this one holds its subscribers.
    /// </summary>
    private Action<RewardReplyMessage>? paidUnclaimed;
    /// <summary>
    /// Filled only by a raise that finds no subscriber, and emptied by the next raise that finds
    /// one. It holds a single reply, so it is null whenever nothing waits to be heard.
    /// </summary>
    private RewardReplyMessage? unheard;

    /// <summary>
    /// Looked up in the App on each access and not cached here, so it can be used only once
    /// App.Current exists.
    /// </summary>
    public static ClientService Instance => App.Current.Get<ClientService>();

    /// <summary>Where requests go; none until a server host has started.</summary>
    public IServerService? ServerService { get; set; }

    public event Action<ServerError>? NotifyErrorEvent;

    /// <summary>
    /// The text is the uid of the account, as the raising method names it.
    /// </summary>
    public event Action<AccountResult, string>? ReplyCreateAccountEvent;

    /// <summary>
    /// The text is the session id. ReplyLogoutEvent has the result alone, so a listener that needs
    /// the id later must keep it from here.
    /// </summary>
    public event Action<LoginResult, string>? ReplyLoginEvent;

    public event Action<LoginResult>? ReplyLogoutEvent;

    public event Action<AccountResult>? ReplySetUsernameEvent;

    public event Action<AccountResult>? ReplySetUserIconEvent;

    /// <summary>
    /// All subscribers get the same BitBuffer object, and reading moves its position. A second
    /// reader therefore starts where the first one stopped unless the position is set back; this
    /// holds for the inventory and state pushes too.
    /// </summary>
    public event Action<BitBuffer>? PushPlayerDataEvent;

    public event Action<BitBuffer>? PushInventoryDataEvent;

    public event Action<BitBuffer>? PushStateDataEvent;

    /// <summary>
    /// The arguments depend on the outcome. For an unknown shop item both the error and the message
    /// are null; other refusals by Shop carry an error text and a message without rewards; a
    /// success carries a text too, so a non-null error does not mean failure.
    /// </summary>
    public event Action<InventoryResult, string, string?, ReplyBuyShopItemMessage?>? ReplyBuyShopItemEvent;

    public event Action<InventoryResult, ItemType, string>? ReplyBuyItemEvent;

    /// <summary>
    /// Has no arguments: a listener learns only that the answer has come and must read the
    /// countdown elsewhere.
    /// </summary>
    public event Action? ReplyGetViewAdCountDownEvent;

    public event Action<ViewAdResult, ViewAdReplyMessage>? ReplyViewAdEvent;

    public event Action<MissionResult, int>? ReplySetTutorialStateEvent;

    public event Action<int>? ReplyGetTutorialStateEvent;

    public event Action<MissionResult, ulong>? ReplySetTutorialFlagEvent;

    public event Action<ulong>? ReplyGetTutorialFlagEvent;

    public event Action<bool, TimeSpan>? ReplyHeartRefillCountdownEvent;

    public event Action? ReplyRestoreHeartEvent;

    public event Action<InventoryResult, string?, Vec3PosInt>? ReplyCheckFloorCollectEvent;

    /// <summary>
    /// The two numbers are the level and then the round. Both are int, so the compiler accepts a
    /// handler that swaps them; the airdrop and load-level replies use the same order.
    /// </summary>
    public event Action<InventoryResult, int, int, BranchMission>? ReplyGetBranchMissionRewardEvent;

    public event Action<OfflineRewardMessage>? ReplyOfflineGoldEvent;

    /// <summary>
    /// The last value is the amount of gold, a double, so a handler that needs whole numbers has to
    /// round it itself.
    /// </summary>
    public event Action<OfflineRewardResult, OfflineRewardState, double>? ReplyClaimOfflineGoldEvent;

    public event Action<InventoryResult, string>? ReplyUnlockCharacterEvent;

    public event Action<InventoryResult, int, int, OfflineRewardState>? ReplyClaimAirdropRewardEvent;

    public event Action<LevelResult, int, int>? ReplyLoadLevelEvent;

    /// <summary>
    /// The scene id comes before the result here, whereas most replies put the result first. The
    /// main mission, daily mission and activity replies also begin with their id.
    /// </summary>
    public event Action<string, InventoryResult, ViewAdReplyMessage?>? ReplyClaimAdRewardEvent;

    public event Action<int, InventoryResult, RewardReplyMessage?>? ReplyClaimMainMissionRewardEvent;

    public event Action<InventoryResult, LevelState>? ReplyChangeLevelStateEvent;

    public event Action<InventoryResult>? ReplyClaimLuckySpinEvent;

    /// <summary>
    /// The number is an item id, although the request GetLuckySpinReward names the prize by its
    /// index, so the two must not be compared.
    /// </summary>
    public event Action<InventoryResult, int>? ReplyGetLuckySpinRewardEvent;

    /// <summary>
    /// SignIn sends null for the reply when it refuses a claim and a filled message on success, so
    /// check the result before reading the rewards.
    /// </summary>
    public event Action<InventoryResult, RewardReplyMessage?>? ReplyClaimSignRewardEvent;

    /// <summary>
    /// What was earned in a round and not claimed has been paid at its end. That may be while the game starts: then the first
    /// who listens hears it.
    /// </summary>
    public event Action<RewardReplyMessage>? PaidUnclaimedEvent
    {
        // Subscribing can raise the event at once, inside the += itself, so a subscriber must be
        // ready to handle it before it subscribes.
        add
        {
            // The subscriber is added before the kept reply is raised. In the other order the
            // raise would find nobody, store the reply again and leave the new subscriber without
            // it.
            paidUnclaimed += value;
            if (unheard is { } reply)
            {
                // Goes through the ordinary raise, which empties the field and runs under the
                // guard. If a reply came during start, the first subscriber hears it here, and a
                // second one subscribing later finds the field null and hears nothing old.
                RaisePaidUnclaimedEvent(reply);
            }
        }
        // Once the last subscriber is gone the delegate is null again, so the next reply is kept
        // for whoever subscribes after that.
        remove => paidUnclaimed -= value;
    }

    public event Action<InventoryResult>? ReplyAddBulletAdsEvent;

    public event Action<OfflineRewardResult>? ReplyAddOfflineTimeEvent;

    public event Action<InventoryResult, string>? ReplyUnlockZombieEvent;

    /// <summary>
    /// The number at the end is the level of the floor. The building name may be null, so a handler
    /// cannot rely on it to find the floor.
    /// </summary>
    public event Action<InventoryResult, string?, Vec3PosInt, int>? ReplyUpgradeFloorEvent;

    public event Action<InventoryResult, string?, Vec3PosInt>? ReplyCheckCheckDevilRewardEvent;

    public event Action<InventoryResult, string?, Vec3PosInt>? ReplyStartDevilRewardEvent;

    public event Action<InventoryResult, RewardReplyMessage?>? ReplySettleDevilRewardEvent;

    /// <summary>
    /// The number is the level of the map mission, the same value that the request takes, which
    /// lets a listener match the answer to its mission.
    /// </summary>
    public event Action<OfflineRewardResult, int>? ReplyClaimMapMissionRewardEvent;

    /// <summary>
    /// Spelled Replay here and in its raising method, unlike the other replies, so a search for
    /// names that begin with Reply misses both.
    /// </summary>
    public event Action<OfflineRewardResult>? ReplayAddAutoTimeEvent;

    public event Action<OfflineRewardResult>? ReplyReduceMapMissionTimeEvent;

    public event Action<InventoryResult, RewardReplyMessage?>? ReplyClaimDiscordRewardEvent;

    public event Action<InventoryResult, RewardReplyMessage?>? ReplyClaimBattleHookRewardEvent;

    public event Action<InventoryResult>? ReplyStartBattleEvent;

    public event Action<InventoryResult>? ReplySettlementBattleEvent;

    public event Action<InventoryResult, RewardReplyMessage?>? ReplyRecoverEquipmentEvent;

    public event Action<InventoryResult, RewardReplyMessage?>? ReplyClaimLevelUpRewardEvent;

    public event Action<int, InventoryResult, RewardReplyMessage?>? ReplyClaimDailyMissionRewardEvent;

    public event Action<string, InventoryResult, RewardReplyMessage?>? ReplyClaimActivityRewardEvent;

    public event Action<InventoryResult, string?, RewardReplyMessage?>? ReplyOpenBattleTreasureEvent;

    /// <summary>From now on the answers of a server elsewhere are heard.</summary>
    public void RegisterHandlers(NetworkMessageHandlers handlers) => ReplyHandlers.Register<ClientServiceMsgType>(handlers, this);

    /// <summary>
    /// The null check lets a raise without subscribers pass silently, and the same pattern is used
    /// below. Subscribers run one after another within a single guarded call, so an exception in
    /// one ends this raise for those behind it, while the server's code goes on.
    /// </summary>
    public void RaiseNotifyErrorEvent(ServerError error) => Tell(() => NotifyErrorEvent?.Invoke(error));

    public void RaiseReplyCreateAccountEvent(AccountResult result, string uid) => Tell(() => ReplyCreateAccountEvent?.Invoke(result, uid));

    public void RaiseReplyLoginEvent(LoginResult result, string sessionId) => Tell(() => ReplyLoginEvent?.Invoke(result, sessionId));

    public void RaiseReplyLogoutEvent(LoginResult result) => Tell(() => ReplyLogoutEvent?.Invoke(result));

    public void RaiseReplySetUsernameEvent(AccountResult result) => Tell(() => ReplySetUsernameEvent?.Invoke(result));

    public void RaiseReplySetUserIconEvent(AccountResult result) => Tell(() => ReplySetUserIconEvent?.Invoke(result));

    /// <summary>
    /// The lambda runs inside Tell before this method returns, so the buffer is read by subscribers
    /// while the caller still waits.
    /// </summary>
    public void RaisePushPlayerDataEvent(BitBuffer buffer) => Tell(() => PushPlayerDataEvent?.Invoke(buffer));

    public void RaisePushInventoryDataEvent(BitBuffer buffer) => Tell(() => PushInventoryDataEvent?.Invoke(buffer));

    public void RaisePushStateDataEvent(BitBuffer buffer) => Tell(() => PushStateDataEvent?.Invoke(buffer));

    /// <summary>
    /// Passes the arguments on unchecked: whoever raises it must keep error and message in step
    /// with the result, as Shop does.
    /// </summary>
    public void RaiseReplyBuyShopItemEvent(InventoryResult result, string id, string? error, ReplyBuyShopItemMessage? replyMsg) => Tell(() => ReplyBuyShopItemEvent?.Invoke(result, id, error, replyMsg));

    public void RaiseReplyBuyItemEvent(InventoryResult result, ItemType itemType, string itemID) => Tell(() => ReplyBuyItemEvent?.Invoke(result, itemType, itemID));

    public void RaiseReplyGetViewAdCountDownEvent() => Tell(() => ReplyGetViewAdCountDownEvent?.Invoke());

    public void RaiseReplyViewAdEvent(ViewAdResult result, ViewAdReplyMessage replyMsg) => Tell(() => ReplyViewAdEvent?.Invoke(result, replyMsg));

    public void RaiseReplySetTutorialStateEvent(MissionResult result, int state) => Tell(() => ReplySetTutorialStateEvent?.Invoke(result, state));

    public void RaiseReplyGetTutorialStateEvent(int state) => Tell(() => ReplyGetTutorialStateEvent?.Invoke(state));

    public void RaiseReplySetTutorialFlagEvent(MissionResult result, ulong flag) => Tell(() => ReplySetTutorialFlagEvent?.Invoke(result, flag));

    public void RaiseReplyGetTutorialFlagEvent(ulong flag) => Tell(() => ReplyGetTutorialFlagEvent?.Invoke(flag));

    public void RaiseReplyHeartRefillCountdownEvent(bool result, TimeSpan timeSpan) => Tell(() => ReplyHeartRefillCountdownEvent?.Invoke(result, timeSpan));

    public void RaiseReplyRestoreHeartEvent() => Tell(() => ReplyRestoreHeartEvent?.Invoke());

    public void RaiseReplyCheckFloorCollectEvent(InventoryResult result, string? buildingName, Vec3PosInt pos) => Tell(() => ReplyCheckFloorCollectEvent?.Invoke(result, buildingName, pos));

    public void RaiseReplyGetBranchMissionRewardEvent(InventoryResult result, int level, int round, BranchMission mission) => Tell(() => ReplyGetBranchMissionRewardEvent?.Invoke(result, level, round, mission));

    public void RaiseReplyOfflineGoldEvent(OfflineRewardMessage message) => Tell(() => ReplyOfflineGoldEvent?.Invoke(message));

    public void RaiseReplyClaimOfflineGoldEvent(OfflineRewardResult result, OfflineRewardState state, double gold) => Tell(() => ReplyClaimOfflineGoldEvent?.Invoke(result, state, gold));

    public void RaiseReplyUnlockCharacterEvent(InventoryResult result, string itemID) => Tell(() => ReplyUnlockCharacterEvent?.Invoke(result, itemID));

    public void RaiseReplyClaimAirdropRewardEvent(InventoryResult result, int level, int round, OfflineRewardState state) => Tell(() => ReplyClaimAirdropRewardEvent?.Invoke(result, level, round, state));

    public void RaiseReplyLoadLevelEvent(LevelResult result, int level, int round) => Tell(() => ReplyLoadLevelEvent?.Invoke(result, level, round));

    public void RaiseReplyClaimAdRewardEvent(string adSceneID, InventoryResult result, ViewAdReplyMessage? reply) => Tell(() => ReplyClaimAdRewardEvent?.Invoke(adSceneID, result, reply));

    public void RaiseReplyClaimMainMissionRewardEvent(int missionID, InventoryResult result, RewardReplyMessage? reply) => Tell(() => ReplyClaimMainMissionRewardEvent?.Invoke(missionID, result, reply));

    public void RaiseReplyChangeLevelStateEvent(InventoryResult result, LevelState state) => Tell(() => ReplyChangeLevelStateEvent?.Invoke(result, state));

    public void RaiseReplyClaimLuckySpinEvent(InventoryResult result) => Tell(() => ReplyClaimLuckySpinEvent?.Invoke(result));

    public void RaiseReplyGetLuckySpinRewardEvent(InventoryResult result, int itemID) => Tell(() => ReplyGetLuckySpinRewardEvent?.Invoke(result, itemID));

    public void RaiseReplyClaimSignRewardEvent(InventoryResult result, RewardReplyMessage? reply) => Tell(() => ReplyClaimSignRewardEvent?.Invoke(result, reply));

    /// <summary>
    /// Unlike the other raises this one does not lose a reply that nobody hears. It serves both the
    /// server, with a new reply, and the add accessor, with the kept one.
    /// </summary>
    public void RaisePaidUnclaimedEvent(RewardReplyMessage reply)
    {
        // Decided before the subscribers run. With none, the reply is kept and the call below does
        // nothing; with one or more, the field is already null when they run, so a handler that
        // subscribes another handler during the raise does not set off the same reply again.
        unheard = paidUnclaimed == null ? reply : null;
        Tell(() => paidUnclaimed?.Invoke(reply));
    }

    public void RaiseReplyAddBulletAdsEvent(InventoryResult result) => Tell(() => ReplyAddBulletAdsEvent?.Invoke(result));

    public void RaiseReplyAddOfflineTimeEvent(OfflineRewardResult result) => Tell(() => ReplyAddOfflineTimeEvent?.Invoke(result));

    public void RaiseReplyUnlockZombieEvent(InventoryResult result, string itemID) => Tell(() => ReplyUnlockZombieEvent?.Invoke(result, itemID));

    public void RaiseReplyUpgradeFloorEvent(InventoryResult result, string? buildingName, Vec3PosInt posInt, int level) => Tell(() => ReplyUpgradeFloorEvent?.Invoke(result, buildingName, posInt, level));

    public void RaiseReplyCheckCheckDevilRewardEvent(InventoryResult result, string? buildingName, Vec3PosInt pos) => Tell(() => ReplyCheckCheckDevilRewardEvent?.Invoke(result, buildingName, pos));

    public void RaiseReplyStartDevilRewardEvent(InventoryResult result, string? buildingName, Vec3PosInt pos) => Tell(() => ReplyStartDevilRewardEvent?.Invoke(result, buildingName, pos));

    public void RaiseReplySettleDevilRewardEvent(InventoryResult result, RewardReplyMessage? reply) => Tell(() => ReplySettleDevilRewardEvent?.Invoke(result, reply));

    public void RaiseReplyClaimMapMissionRewardEvent(OfflineRewardResult result, int level) => Tell(() => ReplyClaimMapMissionRewardEvent?.Invoke(result, level));

    /// <summary>
    /// Keeps the Replay spelling of its event; both names have to change together.
    /// </summary>
    public void RaiseReplayAddAutoTimeEvent(OfflineRewardResult result) => Tell(() => ReplayAddAutoTimeEvent?.Invoke(result));

    public void RaiseReplyReduceMapMissionTimeEvent(OfflineRewardResult result) => Tell(() => ReplyReduceMapMissionTimeEvent?.Invoke(result));

    public void RaiseReplyClaimDiscordRewardEvent(InventoryResult result, RewardReplyMessage? reply) => Tell(() => ReplyClaimDiscordRewardEvent?.Invoke(result, reply));

    public void RaiseReplyClaimBattleHookRewardEvent(InventoryResult result, RewardReplyMessage? reply) => Tell(() => ReplyClaimBattleHookRewardEvent?.Invoke(result, reply));

    public void RaiseReplyStartBattleEvent(InventoryResult result) => Tell(() => ReplyStartBattleEvent?.Invoke(result));

    public void RaiseReplySettlementBattleEvent(InventoryResult result) => Tell(() => ReplySettlementBattleEvent?.Invoke(result));

    public void RaiseReplyRecoverEquipmentEvent(InventoryResult result, RewardReplyMessage? reply) => Tell(() => ReplyRecoverEquipmentEvent?.Invoke(result, reply));

    public void RaiseReplyClaimLevelUpRewardEvent(InventoryResult result, RewardReplyMessage? reply) => Tell(() => ReplyClaimLevelUpRewardEvent?.Invoke(result, reply));

    public void RaiseReplyClaimDailyMissionRewardEvent(int missionID, InventoryResult result, RewardReplyMessage? reply) => Tell(() => ReplyClaimDailyMissionRewardEvent?.Invoke(missionID, result, reply));

    public void RaiseReplyClaimActivityRewardEvent(string itemID, InventoryResult result, RewardReplyMessage? reply) => Tell(() => ReplyClaimActivityRewardEvent?.Invoke(itemID, result, reply));

    public void RaiseReplyOpenBattleTreasureEvent(InventoryResult result, string? itemID, RewardReplyMessage? reply) => Tell(() => ReplyOpenBattleTreasureEvent?.Invoke(result, itemID, reply));

    /// <summary>A listener that fails must not keep the server from finishing what it does: what is announced may not be paid yet.</summary>
    private void Tell(Action raise) => Guard.Run(this, raise);
}
