namespace Drossmere.Rules.Data.Tables;

/// <summary>An offer that a commercial pays for, or a place where commercials are shown.</summary>
public sealed class AdvertisementItem
{
    public string ItemID = "";
    public AdCategory Category;
    public AdsType ItemAdsType;
    public string AdSceneID = "";

    [Sprite]
    public string ItemIcon = "";

    /// <summary>Whether the offer rests after a view, for <see cref="CountDown"/>.</summary>
    public bool EnableCountdown;

    public TimeSpan CountDown;

    /// <summary>Whether the views of a day are limited, to <see cref="DailyCount"/>.</summary>
    public bool EnableDailyCount;

    public int DailyCount;

    /// <summary>What a view pays. For timed boosts the first amount is minutes.</summary>
    public List<Reward> RewardItems = [];

    [TextKey]
    public string Description = "";

    [TextKey]
    public string ItemName = "";

    public AdsRewardCategory RewardCategory;

    /// <summary>Its box closes when the view fails.</summary>
    public bool EnableMsgBox;

    /// <summary>Flies to the counter when the reward is paid.</summary>
    [Sprite]
    public string FlyRewardIcon = "";

    [IdOf<AdvertiseMissionData>]
    public List<int> AdMissions = [];

    /// <summary>From which the reward's multiplier is drawn; 1 when empty.</summary>
    public List<TimesWeigth> RewardTimesWeight = [];

    public bool SupportRemove;

    /// <summary>Views that pay without a commercial.</summary>
    public int FreeCount;

    /// <summary>Whether the free views come back every day.</summary>
    public bool DailyResetFree;

    public string MediationID = "";

    /// <summary>Also the key of the remote switch.</summary>
    public int AnalyticsID;

    public bool AdEnable;

    /// <summary>Whether the next view pays without a commercial. Free views count for a day or for ever.</summary>
    public bool IsFree(AdvertisementItemState state) => (DailyResetFree ? state.ViewCount : state.TotalViewCount) < FreeCount;

    /// <summary>Whether the player has had all views of the day.</summary>
    public bool IsUsedUp(AdvertisementItemState state) => EnableDailyCount && state.ViewCount >= DailyCount;
}

/// <summary>A multiplier and its chance.</summary>
public sealed class TimesWeigth
{
    public float Times;
    public float Weight;
}

/// <summary>What a view does; <see cref="Legacy"/> pays the row's items.</summary>
public enum AdsRewardCategory
{
    Legacy,
    DoubleSpeed,
    DoubleIncome,
    GoldIncome,
    SkipNight,
    CutTimeCost,
    AutoCollectAndKill,
    GoldenZombie,
}
