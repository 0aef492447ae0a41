using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Service;

namespace Drossmere.Rules.Server;

/// <summary>The gold that a house earns while the player is away, up to a few hours.</summary>
public sealed class OfflineIncome(RuleBook rules) : RuleFamily(rules)
{
    /// <summary>Since when the player has been away.</summary>
    private DateTime goldSavePoint;

    /// <summary>Computed and not yet paid.</summary>
    private double offlineGold;

    /// <summary>A player who has only just begun has not been away.</summary>
    private bool isNewSave;

    /// <summary>
    /// Gold waits to be claimed; until then the player's save point stays where it is. So it does from the start on, also
    /// for a player who closes the game while it loads.
    /// </summary>
    public bool IsWaiting { get; private set; } = true;

    private AdvertisementItem? MoreTime => Tables.GetAdvertisementItemData(AdCategory.IncreaseMaxAwayTime);

    /// <summary>Called when the game begins, before anything is saved.</summary>
    public void Begin(bool newSave)
    {
        isNewSave = newSave;
        goldSavePoint = Player.GoldSavePoint;
    }

    /// <summary>From this part of the tutorial on, time away counts.</summary>
    public void StartCounting()
    {
        IsWaiting = isNewSave = false;
        All.SaveAndSync(Document.Player);
    }

    public void SaveGoldSaveTime(DateTime time)
    {
        if (!IsWaiting)
        {
            goldSavePoint = time;
        }
    }

    public void GetOfflineGold()
    {
        var message = new OfflineRewardMessage();
        if (isNewSave)
        {
            isNewSave = false;
            Client.RaiseReplyOfflineGoldEvent(message);
            return;
        }

        var away = Now > goldSavePoint ? Now - goldSavePoint : TimeSpan.Zero;
        var longest = BuildingRewards.GetLongestAbsence(State);
        var paid = away < longest ? away : longest;
        var rate = GetOfflineGoldProduction();
        offlineGold = Math.Max(rate * paid.TotalMinutes * (1 + GetDoubledShare(paid)), 0);
        message.offlineGold = (long)offlineGold;
        message.scale = 1;
        message.goldPerSecond = rate;
        message.ticks = away.Ticks;
        message.totalTicks = longest.Ticks;
        message.offlineTicks = paid.Ticks;
        message.overNormalMaxTime = away > longest;
        IsWaiting = away > TimeSpan.Zero;
        All.SaveAndSync(Document.Player);
        Client.RaiseReplyOfflineGoldEvent(message);
    }

    /// <summary>Pays what <see cref="GetOfflineGold"/> has computed: once, twice for an advertisement, three times for diamonds.</summary>
    public void ClaimOfflineGold(OfflineRewardState state)
    {
        if (state == OfflineRewardState.ViewAd)
        {
            ClaimWithAd();
        }
        else if (state != OfflineRewardState.Buy || offlineGold == 0)
        {
            // A second tap on the button for diamonds finds nothing left, and costs none.
            Pay(1, OfflineRewardResult.Success, state);
        }
        else if (All.Currencies.CanAfford(CurrencyType.Diamond, Config.OfflineRewardPrice))
        {
            All.Currencies.SpendDiamond(Config.OfflineRewardPrice);
            Pay(3, OfflineRewardResult.Success, state);
        }
        else
        {
            Client.RaiseReplyClaimOfflineGoldEvent(OfflineRewardResult.NotEnoughRuble, state, offlineGold);
        }
    }

    /// <summary>One more hour for good, for nothing, diamonds or an advertisement.</summary>
    public void AddOfflineTime(OfflineRewardState state)
    {
        if (MoreTime is not { } row)
        {
            Client.RaiseReplyAddOfflineTimeEvent(OfflineRewardResult.InvalidAdID);
        }
        else if (state != OfflineRewardState.Normal && All.Advertisements.GetState(row).TotalViewCount >= Config.AddOfflineTimes)
        {
            // There is no further hour, so it must not cost anything.
            Client.RaiseReplyAddOfflineTimeEvent(OfflineRewardResult.AdAlreadyFinish);
        }
        else if (state == OfflineRewardState.ViewAd)
        {
            All.Advertisements.Watch(row, ExtendForView, Refuse);
        }
        else if (state == OfflineRewardState.Buy && !All.Currencies.CanAfford(CurrencyType.Diamond, Config.AddOfflineTimeDiamond))
        {
            Client.RaiseReplyAddOfflineTimeEvent(OfflineRewardResult.NotEnoughRuble);
        }
        else
        {
            if (state == OfflineRewardState.Buy)
            {
                All.Currencies.SpendDiamond(Config.AddOfflineTimeDiamond);
                All.Reports.Spent(CurrencyType.Diamond, Config.AddOfflineTimeDiamond, SpentOn.LongerAbsence);
            }

            var views = All.Advertisements.GetState(row);
            views.ViewCount++;
            views.TotalViewCount++;
            Extend();
        }

        void ExtendForView()
        {
            All.Reports.Watched(WatchedFor.LongerAbsence, AnalyticsEvent._increaseofflinetime);
            Extend();
        }

        void Extend()
        {
            All.SaveAndSync(Document.State, Document.Player);
            GetOfflineGold();
            Client.RaiseReplyAddOfflineTimeEvent(OfflineRewardResult.Success);
        }

        void Refuse(AdsResult result) => Client.RaiseReplyAddOfflineTimeEvent(
            result == AdsResult.NotReady ? OfflineRewardResult.AdNotReady : OfflineRewardResult.InvalidAdID);
    }

    /// <summary>Gold a minute.</summary>
    private double GetOfflineGoldProduction()
    {
        var level = Player.LevelState;
        var branch = Player.LevelBranchState;
        if (Tables.GetLevelData(level.Level, level.Round) is not { } row)
        {
            return 0;
        }

        var (rewards, upgrades) = level.State == LevelState.InMain
            ? (row.offlineRewardMain, level.UpgradeCount - level.FloorCount)
            : (row.offlineRewardBranch, branch.UpgradeCount - branch.FloorCount);
        return Config.GetMathfOffline(row.BaseOfflineIncome, row.MathfA, upgrades) + rewards.GetValue(upgrades);
    }

    /// <summary>The share of the paid time in which income was doubled.</summary>
    private double GetDoubledShare(TimeSpan paid)
    {
        var doubled = Player.AdbuffState.DoubleIncomeDate - goldSavePoint;
        return doubled <= TimeSpan.Zero || paid == TimeSpan.Zero ? 0 : Math.Min(doubled / paid, 1);
    }

    /// <summary>The client does not ask again: without an advertisement the player gets at least what he has earned.</summary>
    private void ClaimWithAd()
    {
        if (Tables.GetAdvertisementItemData(AdCategory.OfflineReward) is not { } row)
        {
            Pay(1, OfflineRewardResult.InvalidAdID, OfflineRewardState.ViewAd);
            return;
        }

        if (row.EnableDailyCount && All.Advertisements.GetState(row).ItemState == AdsItemState.Finish)
        {
            Pay(1, OfflineRewardResult.AdAlreadyFinish, OfflineRewardState.ViewAd);
            return;
        }

        All.Advertisements.Watch(row, PayDouble, _ => Pay(1, OfflineRewardResult.AdNotReady, OfflineRewardState.ViewAd));

        void PayDouble()
        {
            All.Advertisements.Rest(row);
            All.Reports.Watched(WatchedFor.Absence, AnalyticsEvent._offlineDoubleIncome);
            Pay(2, OfflineRewardResult.Success, OfflineRewardState.ViewAd);
        }
    }

    /// <summary>Pays the main purse, wherever the player is, and begins to count anew.</summary>
    private void Pay(int factor, OfflineRewardResult result, OfflineRewardState state)
    {
        var gold = offlineGold;
        var paid = (long)(gold * factor);
        offlineGold = 0;
        goldSavePoint = Now;
        IsWaiting = false;
        Player.Gold = Currencies.Sum(Player.Gold, paid);
        All.Reports.Gained(CurrencyType.Gold, paid, GainedBy.Absence);
        All.SaveAndSync(Document.State, Document.Player);
        Client.RaiseReplyClaimOfflineGoldEvent(result, state, gold);
    }
}
