/*
 * Keeps a state for each advertisement offer, keyed by the row's ItemID, and decides from it
 * whether the offer is open, resting or used up. ViewAd shows an offer and pays it in
 * HandleRewarded, while Watch and Claim let other rule families pay through their own callbacks.
 * An advertisement watched to its end is counted by CountView before it pays. Rest has to follow
 * CountView, since it judges the offer by the state that the count has just changed. Time alone
 * opens nothing: BeginInitAd, GetViewAdCountDown or the daily reset must first rewrite the state.
 */
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Service;

namespace Drossmere.Rules.Server;

/// <summary>Which advertisements can be watched, how often, and what they pay.</summary>
public sealed class Advertisements(RuleBook rules) : RuleFamily(rules)
{
    /// <summary>
    /// Offers without either daily flag keep both their count and their rest. Nothing is saved
    /// here; that is left to the caller.
    /// </summary>
    public void ResetDailyAdState()
    {
        foreach (var state in State.AdItemStates.Values)
        {
            // A null row matches neither pattern, so a state without a row stays as it is.
            if (Tables.GetAdvertisementItemData(state.ItemID) is { EnableDailyCount: true } or { DailyResetFree: true })
            {
                state.ViewCount = 0;
                state.StartTime = default;
                state.ItemState = AdsItemState.CountDownComplete;
            }
        }
    }

    /// <summary>At the start of the game every row has its state, and offers that have rested are open again.</summary>
    public void BeginInitAd()
    {
        // The loop runs over the table and not over the states, because GetState may add a state
        // on the way and a dictionary must not grow while it is enumerated.
        foreach (var row in Tables.advertisementItemDictionary.Values)
        {
            var state = GetState(row);
            if (state.MissionState == AdMissionState.CoolDown && Now >= state.MissionRefreshTime)
            {
                state.MissionState = AdMissionState.Doing;
            }

            if (state.ItemState == AdsItemState.CountDown && HasRested(row, state))
            {
                state.ItemState = AdsItemState.CountDownComplete;
            }
        }
    }

    /// <summary>
    /// The reply is raised in any case, but the documents are saved only if some state changed, so
    /// a call that finds nothing new costs no save.
    /// </summary>
    public void GetViewAdCountDown()
    {
        var changed = false;
        foreach (var state in State.AdItemStates.Values.Where(state => state.ItemState == AdsItemState.CountDown))
        {
            if (Tables.GetAdvertisementItemData(state.ItemID) is { } row && (row.IsUsedUp(state) || HasRested(row, state)))
            {
                // Being used up wins over having rested: an offer to which both apply becomes
                // Finish and does not open again.
                state.ItemState = row.IsUsedUp(state) ? AdsItemState.Finish : AdsItemState.CountDownComplete;
                changed = true;
            }
        }

        if (changed)
        {
            All.SaveAndSync(Document.State);
        }

        Client.RaiseReplyGetViewAdCountDownEvent();
    }

    public void ViewAd(AdCategory category)
    {
        if (Tables.GetAdvertisementItemData(category) is not { } row || !IsOpen(row))
        {
            Client.RaiseReplyViewAdEvent(ViewAdResult.Failed, new ViewAdReplyMessage { Category = category });
            return;
        }

        // A free view shows nothing and goes on as if an advertisement had been watched to its
        // end, so it too is counted and puts the offer to rest.
        if (HasFreeView(row))
        {
            HandleRewarded(row, AdsResult.Finished);
            return;
        }

        Show(row, result => HandleRewarded(row, result));
    }

    /// <summary>Pays for an advertisement that the client has shown by itself.</summary>
    public void ClaimAdReward(string adItemID)
    {
        if (Tables.GetAdvertisementItemData(adItemID) is not { } row)
        {
            Client.RaiseReplyClaimAdRewardEvent(adItemID, InventoryResult.InvalidItemID, null);
            return;
        }

        CountView(row);
        Rest(row);
        // DrawTimes gives 1 when nothing can be drawn, so the rewards are then paid once. The
        // reports below get what Pay returns, while the reply lists the rewards as the row has
        // them.
        var paid = All.Currencies.Pay(row.RewardItems, DrawTimes(row));
        if (row.Category == AdCategory.DefaultInterstitial)
        {
            Player.AdState.TotalfullScreenCount++;
            All.Reports.Watched(WatchedFor.ShortBreak, AnalyticsEvent._fullScreen);
            All.Reports.Gained(paid, GainedBy.ShortBreak);
        }

        // CountView has already saved, but the rest, the payment and the full-screen count came
        // after it, so a second save is needed.
        All.SaveAndSync(Document.Player, Document.State, Document.Inventory);
        Client.RaiseReplyClaimAdRewardEvent(adItemID, InventoryResult.Success, Describe(row, row.RewardItems));
    }

    /// <summary>Counts an advertisement that the client has shown by itself and that pays nothing.</summary>
    public void SavePlayAdEvent(AdCategory category)
    {
        if (Tables.GetAdvertisementItemData(category) is { } row)
        {
            // CountView saves by itself. The offer is not put to rest, so its ItemState stays as
            // it was.
            CountView(row);
        }
    }

    /// <summary>More bombs for an advertisement; the client hands them out.</summary>
    public void WatchAddBulletAds(OfflineRewardState claimState)
    {
        // With another claim state nothing happens and no reply is raised.
        if (claimState == OfflineRewardState.ViewAd)
        {
            Watch(AdCategory.AddBullets, Pay, _ => Client.RaiseReplyAddBulletAdsEvent(InventoryResult.ViewAdFailed));
        }

        void Pay()
        {
            All.Reports.Watched(WatchedFor.Bombs, AnalyticsEvent._addBullets);
            Client.RaiseReplyAddBulletAdsEvent(InventoryResult.Success);
        }
    }

    /// <summary>
    /// Creates the state on first use, open and with no views, and stores it at once, so that
    /// changes made to the returned object are changes to State. It does not save.
    /// </summary>
    public AdvertisementItemState GetState(AdvertisementItem row)
    {
        if (!State.AdItemStates.TryGetValue(row.ItemID, out var state))
        {
            State.AdItemStates[row.ItemID] = state = new AdvertisementItemState { ItemID = row.ItemID, ItemState = AdsItemState.CountDownComplete };
        }

        return state;
    }

    /// <summary>It neither rests nor is used up for the day.</summary>
    public bool IsOpen(AdvertisementItem row)
    {
        var state = GetState(row);
        // IsUsedUp is asked as well as ItemState, because Watch counts a view without calling
        // Rest: the last view may be gone while the state still says CountDownComplete.
        return state.ItemState == AdsItemState.CountDownComplete && !row.IsUsedUp(state) && row.ItemAdsType != AdsType.None;
    }

    public bool HasFreeView(AdvertisementItem row) => row.IsFree(GetState(row));

    public bool HasRested(AdvertisementItem row) => HasRested(row, GetState(row));

    /// <summary>Shows an advertisement; its end runs like a request.</summary>
    public void Show(AdvertisementItem row, Action<AdsResult> closed) =>
        AdvertisementManager.Instance.Show(row.AdSceneID, row.ItemAdsType, result => All.Run(() => closed(result)));

    /// <summary>Shows the advertisement for which a request asks. Once watched to its end it is counted, then it pays.</summary>
    public void Watch(AdCategory category, Action pay, Action<AdsResult> refuse)
    {
        if (Tables.GetAdvertisementItemData(category) is { } row)
        {
            Watch(row, pay, refuse);
        }
        else
        {
            // A category without a row is refused like a failed advertisement, so the caller gets
            // an answer here too.
            refuse(AdsResult.NotReady);
        }
    }

    /// <summary>
    /// Neither asks IsOpen nor calls Rest. A caller whose offer has to pause between views does
    /// both itself, as Battles.ClaimBattleHookReward does.
    /// </summary>
    public void Watch(AdvertisementItem row, Action pay, Action<AdsResult> refuse) => Show(row, result =>
    {
        if (result == AdsResult.Finished)
        {
            // The two battle categories count for the offer and the player but post no mission
            // event.
            CountView(row, forMissions: row.Category is not (AdCategory.BattleDoubleReward or AdCategory.BattleTreasure));
            pay();
        }
        else
        {
            refuse(result);
        }
    });

    /// <summary>
    /// Pays a claim, at once or after an advertisement of the given category. Much can happen while that is watched, so
    /// the claim is checked again after it.
    /// </summary>
    public void Claim(AdCategory category, Func<InventoryResult> check, Action pay, Action<InventoryResult> refuse)
    {
        if (category == AdCategory.None)
        {
            PayIfDue();
        }
        else if (IsDue())
        {
            // IsDue has just run, so no advertisement is shown for a claim that would fail anyway.
            // If the second check fails, the view stays counted but nothing is paid.
            Watch(category, PayIfDue, _ => refuse(InventoryResult.ViewAdFailed));
        }

        void PayIfDue()
        {
            if (IsDue())
            {
                pay();
            }
        }

        // Not a plain question: on failure it calls refuse itself, so its callers must not answer
        // again when it returns false.
        bool IsDue()
        {
            var result = check();
            if (result != InventoryResult.Success)
            {
                refuse(result);
            }

            return result == InventoryResult.Success;
        }
    }

    /// <summary>After a view an offer rests, is used up for the day, or stays open.</summary>
    public void Rest(AdvertisementItem row)
    {
        var state = GetState(row);
        // The order matters: a used-up offer becomes Finish even if its row has a countdown, and
        // only a row with EnableCountdown and views left starts to rest.
        state.ItemState = row.IsUsedUp(state) ? AdsItemState.Finish : row.EnableCountdown ? AdsItemState.CountDown : AdsItemState.CountDownComplete;
        if (state.ItemState == AdsItemState.CountDown)
        {
            state.StartTime = Now;
        }
    }

    /// <summary>Counts a view for the offer, for the player and, unless it was free or for a battle, for his missions.</summary>
    public void CountView(AdvertisementItem row, bool forMissions = true)
    {
        var state = GetState(row);
        state.ViewCount++;
        // Adding 1L makes the sum a long, so a total of 2147483647 becomes 2147483648 without
        // overflow and is cut back to 2147483647 instead of turning negative.
        state.TotalViewCount = (int)Math.Min(state.TotalViewCount + 1L, int.MaxValue);
        Player.AdState.ChapterVideoCount++;
        Player.AdState.TotalVideoCount++;
        if (forMissions)
        {
            All.Objectives.PostEvent(KPIType.WatchVideoAdAmount, 1, 0);
        }

        All.SaveAndSync(Document.Player, Document.State);
        All.Reports.PlayAdEvent(row.ItemAdsType);
    }

    /// <summary>
    /// A row without a countdown counts as rested. The end is inclusive: with a start at 10:00 and
    /// a countdown of five minutes, the offer has rested at exactly 10:05. A default StartTime lies
    /// so far back that normal countdowns are over.
    /// </summary>
    private static bool HasRested(AdvertisementItem row, AdvertisementItemState state) => !row.EnableCountdown || Now - state.StartTime >= row.CountDown;

    /// <summary>
    /// The spread copies the rewards into a new collection, so that adding to or removing from the
    /// message's list leaves the table's list alone.
    /// </summary>
    private static ViewAdReplyMessage Describe(AdvertisementItem row, List<Reward> rewards) => new() { Category = row.Category, EntryList = [.. rewards] };

    private void HandleRewarded(AdvertisementItem row, AdsResult result)
    {
        if (result != AdsResult.Finished)
        {
            // Only two causes are told apart; other results that are not Finished become Failed.
            // The offer is neither counted nor put to rest, so it stays open for another try.
            var answer = result switch
            {
                AdsResult.NotReady => ViewAdResult.NotReady,
                AdsResult.NetworkNotReachable => ViewAdResult.NetworkNotReachable,
                _ => ViewAdResult.Failed,
            };
            Client.RaiseReplyViewAdEvent(answer, Describe(row, []));
            return;
        }

        CountView(row);
        Rest(row);
        // Only the Legacy category pays its rewards as items. For the timed boosts the first
        // reward's amount is a length in minutes, which Boosts.Start reads, so paying it out too
        // would be wrong, and the reply lists no items.
        var paysItems = row.RewardCategory == AdsRewardCategory.Legacy;
        if (paysItems)
        {
            All.Currencies.Pay(row.RewardItems, DrawTimes(row));
        }

        ReportView(row.Category);
        // Called for every row, since Start does nothing for a category it does not know. It
        // changes the player's boost times without saving them, so it must come before the save.
        All.Boosts.Start(row);
        All.SaveAndSync(Document.Player, Document.State, Document.Inventory);
        Client.RaiseReplyViewAdEvent(ViewAdResult.Finished, Describe(row, paysItems ? row.RewardItems : []));
    }

    /// <summary>How many times over the rewards are paid, drawn by weight.</summary>
    private float DrawTimes(AdvertisementItem row) =>
        WeightedDraw.Pick(All.Random, row.RewardTimesWeight, entry => entry.Weight)?.Times ?? 1;

    private void ReportView(AdCategory category)
    {
        (int Scene, string Name)? report = category switch
        {
            AdCategory.OfflineReward => (WatchedFor.Absence, AnalyticsEvent._offlineDoubleIncome),
            AdCategory.Airdrop => (WatchedFor.Airdrop, AnalyticsEvent._airdropFreeSupplies),
            AdCategory.DoubleIncome => (WatchedFor.DoubleIncome, AnalyticsEvent._timberdoubled),
            AdCategory.SkipNight => (WatchedFor.Morning, AnalyticsEvent._skipTheNight),
            AdCategory.GoldenZombie => (WatchedFor.GoldenZombies, AnalyticsEvent._bountyzombies),
            AdCategory.AutoCollectAndKill => (WatchedFor.AutoCollect, AnalyticsEvent._automaticacquisition),
            AdCategory.CutTimeCost => (WatchedFor.ShorterPauses, AnalyticsEvent._shortertime),
            _ => null,
        };
        // Categories that the switch does not name give null and send no report from here.
        if (report is { } known)
        {
            All.Reports.Watched(known.Scene, known.Name);
        }
    }
}
