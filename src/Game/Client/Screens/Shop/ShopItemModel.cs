using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.Screens.Shop;

/// <summary>Something in the shop: a treasure box, or a pack of a currency.</summary>
public sealed class ShopItemModel : BindableObject
{
    private readonly ChallengeMissionItemModel? unlockMission;
    private readonly Action changed;

    public ShopItemModel(ShopItemData data, Action changed)
    {
        this.changed = changed;
        NestData = data;
        AdModel = GameStateManager.Instance.GetAdvertisementItemModel(data.AdItemID)!;
        Reward = data.Type == ShopType.CurrencyShop ? new RewardItemModel(data.Reward) : null;
        unlockMission = GameStateManager.Instance.ChallengeDictionary.Values.FirstOrDefault(stage => stage.NestData.ItemID == data.ChallengeMissionID);
        AdModel.PropertyChanged += OnChanged;
        unlockMission?.PropertyChanged += OnChanged;
    }

    public ShopItemData NestData { get; }

    public string ItemID => NestData.ItemID;

    public string? Name => Localization.Instance.Get(NestData.Name);

    public string? Description => Localization.Instance.Get(NestData.Description);

    public string IconName => NestData.IconName;

    /// <summary>The commercial that pays for it.</summary>
    public AdvertisementItemModel AdModel { get; }

    /// <summary>What a pack holds; none for a box.</summary>
    public RewardItemModel? Reward { get; }

    public bool Unlocked => NestData.ChallengeMissionID.Length == 0 || unlockMission is { State: MissionState.Completed or MissionState.Claimed };

    /// <summary>Tells what opens it.</summary>
    public string? UnlockOption => Localization.Instance.Format(NestData.UnlockOpen, unlockMission?.Name);

    public bool CanViewAd => AdModel.CanViewAd && Unlocked;

    /// <summary>It costs nothing this time.</summary>
    public bool IsFree => CanViewAd && AdModel.IsFree;

    /// <summary>It costs a commercial.</summary>
    public bool IsOffered => CanViewAd && !AdModel.IsFree;

    /// <summary>It has to rest.</summary>
    public bool IsResting => Unlocked && AdModel.IsCountDown;

    /// <summary>There is no more of it today.</summary>
    public bool IsSoldOut => Unlocked && !CanViewAd && !IsResting;

    /// <summary>How many are left today, out of all.</summary>
    public string DailyLimitDesc => AdModel.ViewCountDesc;

    public ICommand? BuyCommand { get; set; }

    public void Release()
    {
        AdModel.PropertyChanged -= OnChanged;
        unlockMission?.PropertyChanged -= OnChanged;
    }

    public void LanguageChanged() => NotifyAllPropertiesChanged();

    private void OnChanged(object sender, string? name)
    {
        // The wait counts down every second, which only its own words show.
        if (name != nameof(AdvertisementItemModel.CountDownFormat))
        {
            NotifyAllPropertiesChanged();
            changed();
        }
    }
}
