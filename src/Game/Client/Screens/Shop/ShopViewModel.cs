/*
 * Lists the shop's rows and carries a purchase from click to reward. LoadData builds a
 * ShopItemModel for each row that fits the current challenge, with a command that leads to Buy;
 * the answer comes back as an event in OnBought, which shows the rewards in RewardBox or the
 * treasure box. One lock, lockBuy, is shared by all items from Buy to OnBought, so only one
 * purchase runs at a time. The items listen to longer-lived models and must be released before
 * they are dropped, which Clear does for both LoadData and Release.
 */
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Game.Client.Screens.Rewards;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.Screens.Shop;

/// <summary>The shop, where everything is paid for by watching commercials. What it has depends on the battles that were won.</summary>
public sealed class ShopViewModel : BindableObject, IViewModel
{
    private bool lockBuy;

    public ShopViewModel() => CloseCommand = new RelayCommand(static () => ScreenManagerEx.Instance.PopState());

    public ObservableList<ShopItemModel> TreasureBoxShopModels { get; } = [];

    public ObservableList<ShopItemModel> CurrencyShopModels { get; } = [];

    public ICommand CloseCommand { get; }

    /// <summary>
    /// Put together anew at each use, so it follows whatever the two lists hold.
    /// </summary>
    private IEnumerable<ShopItemModel> Items => TreasureBoxShopModels.Concat(CurrencyShopModels);

    public void Initialize()
    {
        ClientService.Instance.ReplyBuyShopItemEvent += OnBought;
        Localization.Instance.LanguageChanged += OnLanguageChanged;
        ScreenManagerEx.Instance.RegisterStateEvent(ScreenStates.ShopMenu, LoadData, null);
        // Loaded at once as well, so that the red point is right before the shop is first visited.
        LoadData();
    }

    public void Release()
    {
        ClientService.Instance.ReplyBuyShopItemEvent -= OnBought;
        Localization.Instance.LanguageChanged -= OnLanguageChanged;
        ScreenManagerEx.Instance.UnregisterStateEvent(ScreenStates.ShopMenu, LoadData, null);
        Clear();
    }

    /// <summary>Lists what there is at the stage that is open in the battles.</summary>
    public void LoadData()
    {
        Clear();
        var tables = GameDataSet.Instance;
        var open = GameStateManager.Instance.StateMsg.ChallengeMissions.Values.FirstOrDefault(static stage => stage.State == MissionState.Uncompleted);
        // With no uncompleted challenge, or one without a row, the index is -1.
        var index = open == null ? -1 : tables.GetChallengeMissionData(open.ItemID)?.Index ?? -1;
        foreach (var row in tables.shopItemDataDictionary.Values)
        {
            // A row without a range is listed at any stage. One for 2 to 4 is listed at index 3,
            // but not at 5 or -1.
            if (row.ChallengeRange.Length > 0 && (index < row.MinChallenge || index > row.MaxChallenge))
            {
                continue;
            }

            // The item calls RefreshRedPoint when its commercial or its unlocking mission changes,
            // so the mark follows without a reload.
            var item = new ShopItemModel(row, RefreshRedPoint);
            item.BuyCommand = new RelayCommand(() => Buy(item), () => !lockBuy && item.CanViewAd);
            (row.Type == ShopType.CurrencyShop ? CurrencyShopModels : TreasureBoxShopModels).Add(item);
        }

        RefreshRedPoint();
    }

    public void RefreshRedPoint() =>
        RedPointViewModel.Current?.Mark(RedPointType.ShopAd, nameof(ShopViewModel), Items.Any(static item => item.CanViewAd));

    private void Clear()
    {
        // Must run before the lists are emptied, since Items reads them; unreleased items would go
        // on answering to their commercials.
        foreach (var item in Items)
        {
            item.Release();
        }

        TreasureBoxShopModels.Clear();
        CurrencyShopModels.Clear();
    }

    private void Buy(ShopItemModel item)
    {
        lockBuy = true;
        ClientService.Instance.ServerService?.BuyShopItem(item.ItemID);
    }

    private void OnBought(InventoryResult result, string shopID, string? error, ReplyBuyShopItemMessage? reply)
    {
        lockBuy = false;
        // An unknown shop ID is treated like a failed purchase, as its row decides which box to
        // show.
        if (result != InventoryResult.Success || GameDataSet.Instance.GetShopItemData(shopID) is not { } row)
        {
            ToastController.Instance.ShowViewFailed();
            return;
        }

        TutorialManager.Instance.SaveConditonTutorialState(ConditionTutorialStage.ShopTreasure);
        var rewards = reply?.Rewards ?? [];
        if (row.Type == ShopType.CurrencyShop)
        {
            RewardBox.Show(rewards);
        }
        else if (GameDataSet.Instance.GetTreasureBoxData(row.Reward.ItemID) is { } box)
        {
            ViewModelManager.Model<TreasureBoxViewModel>().OpenMessageBox(box, rewards);
        }

        RefreshRedPoint();
    }

    private void OnLanguageChanged()
    {
        // The items look their texts up at each read, so a notification is enough.
        foreach (var item in Items)
        {
            item.LanguageChanged();
        }
    }
}
