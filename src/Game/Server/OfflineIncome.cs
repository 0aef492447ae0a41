/*
 * Works out and pays the gold for an absence. Begin takes over the stored save point and starts
 * the wait, GetOfflineGold computes the amount from that point, and ClaimOfflineGold pays it
 * through Pay, which ends the wait and restarts the count. AddOfflineTime raises the limit on paid
 * hours and has the amount computed again from the same save point. The methods share
 * goldSavePoint, offlineGold and IsWaiting, so a claim pays whatever the last computation left
 * behind. Advertisement paths finish later, in a callback.
 */
using Drossmere.Game.Data;
using Drossmere.Game.Data.Tables;
using Drossmere.Game.Platform;
using Drossmere.Game.Service;

namespace Drossmere.Game.Server;

/// <summary>The gold that a house earns while the player is away, up to a few hours.</summary>
public sealed class OfflineIncome(Rules rules) : RuleFamily(rules)
{
    private const int TripledFactor = 3;

    /// <summary>Since when the player has been away.</summary>
    private DateTime goldSavePoint;

    /// <summary>Computed and not yet paid.</summary>
    private double offlineGold;

    /// <summary>A player who has only just begun has not been away.</summary>
    private bool isNewSave;

    /// <summary>Gold waits to be claimed; until then the player's save point stays where it is.</summary>
    public bool IsWaiting { get; private set; }

    private AdvertisementItem? MoreTime => Tables.GetAdvertisementItemData(AdCategory.IncreaseMaxAwayTime);

    /// <summary>Called when the game begins, before anything is saved.</summary>
    public void Begin(bool newSave)
    {
        // The wait starts here, before any amount is known, so that SaveGoldSaveTime cannot move
        // the save point forward and wipe out the absence before it is computed.
        isNewSave = newSave;
        goldSavePoint = Player.GoldSavePoint;
        IsWaiting = true;
    }

    /// <summary>From this part of the tutorial on, time away counts.</summary>
    public void StartCounting()
    {
        IsWaiting = false;
        Player.GoldSavePoint = Now;
    }

    /// <summary>
    /// Ignored while gold waits: a later time would shorten the absence that GetOfflineGold still
    /// has to measure, also when it computes a second time.
    /// </summary>
    public void SaveGoldSaveTime(DateTime time)
    {
        if (!IsWaiting)
        {
            goldSavePoint = time;
        }
    }

    /// <summary>
    /// Can be called again before the claim: it replaces offlineGold and does not add to it, and
    /// the save point stays put. AddOfflineTime relies on this to show the larger amount.
    /// </summary>
    public void GetOfflineGold()
    {
        var message = new OfflineRewardMessage();
        // A new save gets one reply with an untouched message. The flag is cleared first, so the
        // next call computes normally.
        if (isNewSave)
        {
            isNewSave = false;
            Client.RaiseReplyOfflineGoldEvent(message);
            return;
        }

        // A clock that was set back would give a negative span; it counts as no absence.
        var away = Now > goldSavePoint ? Now - goldSavePoint : TimeSpan.Zero;
        // Two hours are the base and at most two more can be added, so the limit lies between 2
        // and 4 hours: a count of 5 still gives 4.
        var longest = TimeSpan.FromHours(Config.MaxOfflineTime + Math.Min(AddedHours(), Config.AddOfflineTimes));
        var paid = away < longest ? away : longest;
        var rate = GetOfflineGoldProduction();
        // For example, 3 hours away with a limit of 2 pay 120 minutes. At a rate of 10 and with
        // income doubled for the first 60 of them, the share is 0.5 and the gold 10 * 120 * 1.5 =
        // 1800.
        offlineGold = Math.Max(rate * paid.TotalMinutes * (1 + GetDoubledShare(paid)), 0);
        message.offlineGold = (long)offlineGold;
        message.scale = 1;
        // This is the same rate that was multiplied by minutes above, so the value sent is gold a
        // minute.
        message.goldPerSecond = rate;
        message.ticks = away.Ticks;
        message.totalTicks = longest.Ticks;
        message.offlineTicks = paid.Ticks;
        message.overNormalMaxTime = away > longest;
        // Only ever switches the wait on: a computation that finds no absence must not end a wait
        // that is already running. Pay and StartCounting end it.
        IsWaiting |= away > TimeSpan.Zero;
        All.SaveAndSync(Document.Player);
        Client.RaiseReplyOfflineGoldEvent(message);
    }

    /// <summary>Pays what <see cref="GetOfflineGold"/> has computed: once, twice for an advertisement, three times for diamonds.</summary>
    public void ClaimOfflineGold(OfflineRewardState state)
    {
        if (state == OfflineRewardState.ViewAd)
        {
            ClaimWithAd();
            return;
        }

        var factor = 1;
        if (state == OfflineRewardState.Buy)
        {
            // A refusal leaves offlineGold and the wait as they are, so the player can still claim
            // in another way.
            if (!All.Currencies.CanAfford(CurrencyType.Diamond, Config.OfflineRewardPrice))
            {
                Client.RaiseReplyClaimOfflineGoldEvent(OfflineRewardResult.NotEnoughRuble, state, offlineGold);
                return;
            }

            // The diamonds go before Pay, whose save of the player then covers both the price and
            // the gold.
            All.Currencies.SpendDiamond(Config.OfflineRewardPrice);
            factor = TripledFactor;
        }

        Pay(factor, OfflineRewardResult.Success, state);
    }

    /// <summary>One more hour for good, for nothing, diamonds or an advertisement.</summary>
    public void AddOfflineTime(OfflineRewardState rewardState)
    {
        // Looked up before anything is charged, so that a missing row or state costs the player no
        // diamonds.
        var result = FindMoreTime(out var row, out var state);
        if (rewardState == OfflineRewardState.ViewAd)
        {
            AddOfflineTimeWithAd(result, row, state);
            return;
        }

        if (result == OfflineRewardResult.Success && rewardState == OfflineRewardState.Buy)
        {
            result = Buy(Config.AddOfflineTimeDiamond);
        }

        if (result == OfflineRewardResult.Success)
        {
            // A result of Success means that FindMoreTime has set the state, hence no null check.
            // AddedHours reads the total count.
            state!.ViewCount++;
            state.TotalViewCount++;
            All.SaveAndSync(Document.State, Document.Player);
            // Runs after the count is raised, so the new limit applies. It sends its own reply,
            // and the client therefore has the new amount before it hears that this request
            // succeeded.
            GetOfflineGold();
        }

        Client.RaiseReplyAddOfflineTimeEvent(result);
    }

    /// <summary>Gold a minute.</summary>
    private double GetOfflineGoldProduction()
    {
        var level = Player.LevelState;
        var branch = Player.LevelBranchState;
        // Without a row for the level and round the rate is 0, and so is the offline gold.
        if (Tables.GetLevelData(level.Level, level.Round) is not { } row)
        {
            return 0;
        }

        // The row comes from the main level in both cases; only the column and the counts differ.
        // With 12 upgrades and 5 floors the column is read at 7.
        return row.BaseOfflineIncome + (level.State == LevelState.InMain
            ? row.offlineRewardMain.GetValue(level.UpgradeCount - level.FloorCount)
            : row.offlineRewardBranch.GetValue(branch.UpgradeCount - branch.FloorCount));
    }

    /// <summary>The share of the paid time in which income was doubled.</summary>
    private double GetDoubledShare(TimeSpan paid)
    {
        // Measured from the start of the absence, not from now. A boost that ran 30 minutes past
        // the save point covers a quarter of 120 paid minutes, and one that outlasts them counts
        // as 1. If it ended before the player left, the share is 0.
        var doubled = Player.AdbuffState.DoubleIncomeDate - goldSavePoint;
        return doubled <= TimeSpan.Zero || paid == TimeSpan.Zero ? 0 : Math.Min(doubled / paid, 1);
    }

    /// <summary>
    /// No state yet, or a negative count, means no added hours. The caller applies the upper limit.
    /// </summary>
    private int AddedHours() =>
        State.AdItemStates.TryGetValue(Config.AddOfflineTimeAds, out var state) ? Math.Max(state.TotalViewCount, 0) : 0;

    private void ClaimWithAd()
    {
        var result = CheckAd(out var row, out var state);
        if (result != OfflineRewardResult.Success)
        {
            // The client does not ask again: without an advertisement the player gets at least what he has earned.
            Pay(1, result, OfflineRewardState.ViewAd);
            return;
        }

        // Nothing is paid until the callback runs; Pay reads offlineGold at that moment.
        All.Advertisements.Show(row!, shown =>
        {
            if (shown != AdsResult.Finished)
            {
                Pay(1, OfflineRewardResult.AdNotReady, OfflineRewardState.ViewAd);
                return;
            }

            All.Advertisements.CountView(row!);
            All.Reports.Watched(scene: 1, AnalyticsEvent._offlineDoubleIncome);
            Pay(2, OfflineRewardResult.Success, OfflineRewardState.ViewAd);
        });
    }

    /// <summary>
    /// Success guarantees that row and state are set. The finished state refuses only where the row
    /// has a daily count.
    /// </summary>
    private OfflineRewardResult CheckAd(out AdvertisementItem? row, out AdvertisementItemState? state)
    {
        state = null;
        row = Tables.GetAdvertisementItemData(AdCategory.OfflineReward);
        if (row == null)
        {
            return OfflineRewardResult.InvalidAdID;
        }

        if (!AdvertisementManager.Instance.IsRewardVideoAvailable(row.AdSceneID))
        {
            return OfflineRewardResult.AdNotReady;
        }

        if (!State.AdItemStates.TryGetValue(row.ItemID, out state))
        {
            return OfflineRewardResult.InvalidAdID;
        }

        return row.EnableDailyCount && state.ItemState == AdsItemState.Finish ? OfflineRewardResult.AdAlreadyFinish : OfflineRewardResult.Success;
    }

    /// <summary>Pays the main purse, wherever the player is, and begins to count anew.</summary>
    private void Pay(int factor, OfflineRewardResult result, OfflineRewardState state)
    {
        var gold = offlineGold;
        // The fraction is dropped after multiplying: 10.5 pays 10 once, but 21 twice.
        var paid = (long)(gold * factor);
        // Emptied so that a second claim finds nothing left to pay.
        offlineGold = 0;
        goldSavePoint = Now;
        IsWaiting = false;
        // Adds no more than still fits, so the purse stops at the largest long and does not wrap
        // round to a negative number.
        Player.Gold += Math.Min(paid, long.MaxValue - Player.Gold);
        All.Reports.Gained(CurrencyType.Gold, paid, scene: 7);
        All.SaveAndSync(Document.State, Document.Player);
        // Sends the amount before the factor; the client gets the factor only through the result
        // and state.
        Client.RaiseReplyClaimOfflineGoldEvent(result, state, gold);
    }

    /// <summary>
    /// Takes the diamonds but saves nothing; AddOfflineTime saves the player afterwards.
    /// </summary>
    private OfflineRewardResult Buy(int price)
    {
        if (!All.Currencies.CanAfford(CurrencyType.Diamond, price))
        {
            return OfflineRewardResult.NotEnoughRuble;
        }

        All.Currencies.SpendDiamond(price);
        All.Reports.Spent(CurrencyType.Diamond, price, scene: 3);
        return OfflineRewardResult.Success;
    }

    private OfflineRewardResult FindMoreTime(out AdvertisementItem? row, out AdvertisementItemState? state)
    {
        // Set first because the lookup is skipped when there is no row.
        state = null;
        row = MoreTime;
        return row != null && State.AdItemStates.TryGetValue(row.ItemID, out state) ? OfflineRewardResult.Success : OfflineRewardResult.InvalidAdID;
    }

    /// <summary>
    /// Answers each outcome itself, since AddOfflineTime returns right after calling it. Without a
    /// finished video the limit and the amount stay as they were.
    /// </summary>
    private void AddOfflineTimeWithAd(OfflineRewardResult found, AdvertisementItem? row, AdvertisementItemState? state)
    {
        if (found == OfflineRewardResult.Success && !AdvertisementManager.Instance.IsRewardVideoAvailable(row!.AdSceneID))
        {
            found = OfflineRewardResult.AdNotReady;
        }

        if (found != OfflineRewardResult.Success)
        {
            Client.RaiseReplyAddOfflineTimeEvent(found);
            return;
        }

        All.Advertisements.Show(row!, shown =>
        {
            if (shown != AdsResult.Finished)
            {
                Client.RaiseReplyAddOfflineTimeEvent(OfflineRewardResult.InvalidAdID);
                return;
            }

            // The view is counted before the gold is computed again, so that the computation works
            // with the updated state.
            All.Advertisements.CountView(row!);
            All.Reports.Watched(scene: 8, AnalyticsEvent._increaseofflinetime);
            All.SaveAndSync(Document.State);
            GetOfflineGold();
            Client.RaiseReplyAddOfflineTimeEvent(OfflineRewardResult.Success);
        });
    }
}
