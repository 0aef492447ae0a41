using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.Shell;

/// <summary>An offer to watch a commercial, and whether it can be taken now.</summary>
public sealed class AdvertisementItemModel : BindableObject
{
    public AdvertisementItemModel(AdvertisementItem data)
    {
        NestData = data;
        RewardItemModel = data.RewardItems.Count > 0 ? new RewardItemModel(data.RewardItems[0]) : null;
        Localization.Instance.LanguageChanged += NotifyAllPropertiesChanged;
    }

    public AdvertisementItem NestData { get; }

    public AdCategory Category => NestData.Category;

    /// <summary>An empty one until the server has told of it.</summary>
    public AdvertisementItemState NestState { get; private set; } = new();

    public RewardItemModel? RewardItemModel { get; }

    public string? ItemName => Localization.Instance.Get(NestData.ItemName);

    public string? Description => Localization.Instance.Get(NestData.Description);

    public string IconName => NestData.ItemIcon;

    public AdsItemState ItemState => NestState.ItemState;

    public bool IsCountDown => ItemState == AdsItemState.CountDown;

    public bool CanViewAd => ItemState == AdsItemState.CountDownComplete;

    /// <summary>Views that are left today, out of all.</summary>
    public string ViewCountDesc => $"{NestData.DailyCount - NestState.ViewCount}/{NestData.DailyCount}";

    /// <summary>There are so many a day, and one of them can be had now.</summary>
    public bool ShowViewCount => NestData.EnableDailyCount && !IsCountDown;

    public bool IsFree => NestData.IsFree(NestState);

    public bool Valid => !NestData.IsUsedUp(NestState) && !IsCountDown;

    /// <summary>Whether it pays without a commercial.</summary>
    public bool AdRemoved => NestData.SupportRemove || IsFree;

    public string RewardIcon => RewardItemModel?.IconName ?? "";

    public int RewardAmount => RewardItemModel?.Amount ?? 0;

    public TargetType TargetType => RewardItemModel?.TargetType ?? TargetType.Gold;

    /// <summary>What flies to the player's purse; empty for a boost, which is no thing.</summary>
    public string FlyRewardIcon => RewardItemModel is null or { NestData.ItemType: ItemType.Advertisement } ? "" : NestData.FlyRewardIcon.Length > 0 ? NestData.FlyRewardIcon : TargetType switch
    {
        TargetType.Diamond => "Icon_zuanshi",
        TargetType.Gold => "ICON_jinbi",
        _ => RewardIcon,
    };

    /// <summary>Time until it can be taken again.</summary>
    public string CountDownFormat { get; set => SetProperty(ref field, value); } = "";

    public ICommand? ClaimCommand { get; set => SetProperty(ref field, value); }

    /// <summary>Asked once before the next commercial; false gives it up.</summary>
    public Func<bool>? CheckConfirm { get; set; }

    /// <summary>Whether the reward was earned.</summary>
    public Action<bool>? BuyCallback { get; set; }

    /// <summary>The offer was left; true when the player did so.</summary>
    public Action<bool>? CancelCallback { get; set; }

    /// <summary>The reward is paid: its icons may fly.</summary>
    public PlayableTrigger GetRewardTrigger { get; } = new();

    public void SetItemState(AdvertisementItemState state)
    {
        NestState.PropertyChanged -= OnStateChanged;
        NestState = state;
        state.PropertyChanged += OnStateChanged;
        ShowWait(NestData.CountDown);
        NotifyAllPropertiesChanged();
    }

    public void Release()
    {
        NestState.PropertyChanged -= OnStateChanged;
        Localization.Instance.LanguageChanged -= NotifyAllPropertiesChanged;
    }

    internal void ShowWait(TimeSpan left) => CountDownFormat = TimeUtility.Countdown(left);

    private void OnStateChanged(object sender, string? name)
    {
        if (name == nameof(AdvertisementItemState.ItemState) && IsCountDown)
        {
            ShowWait(NestData.CountDown);
        }

        NotifyAllPropertiesChanged();
    }
}
