using System.Globalization;
using Drossmere.Core;
using Drossmere.Game.Client.Screens.Rewards;
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Server;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.Screens.Wheel;

/// <summary>
/// The wheel: a turn for a commercial or for diamonds. The slice is drawn as soon as the turn is paid; its prize comes
/// when the needle rests, or when the player leaves before that.
/// </summary>
public sealed class LuckySpinViewModel : BindableObject, IViewModel
{
    private LuckySpinItemModel? currentItem;
    private bool isBusy;

    public LuckySpinViewModel()
    {
        AdLuckSpin = new RelayCommand(() => Pay(OfflineRewardState.ViewAd), () => !isBusy);
        CostDiamondCommand = new RelayCommand(() => Pay(OfflineRewardState.Buy), () => !isBusy && PlayerCharacter.Instance.Diamond >= Price);
        CloseCommand = new RelayCommand(Close);
    }

    /// <summary>The slices, clockwise from the top.</summary>
    public ObservableList<LuckySpinItemModel> CurLuckySpinItemModels { get; } = [];

    /// <summary>Sends the needle off to <see cref="TargetIndex"/>.</summary>
    public PlayableTrigger LuckySpin { get; } = new();

    /// <summary>The slice at which the needle will rest.</summary>
    public int TargetIndex { get; private set; }

    /// <summary>What a turn costs in diamonds.</summary>
    public string DiamondCostNum => Price.ToString(CultureInfo.InvariantCulture);

    public ICommand AdLuckSpin { get; }

    public ICommand CostDiamondCommand { get; }

    public ICommand CloseCommand { get; }

    private static LevelMessage Level => PlayerCharacter.Instance.PlayerMsg.LevelState;

    private static LevelData? Row => GameDataSet.Instance.GetLevelData(Level.ItemID);

    private static int Price => Row?.DiamondCost ?? 0;

    private static MessageBoxManager Boxes => MessageBoxManager.Instance;

    private static ClientService Client => ClientService.Instance;

    public void Initialize()
    {
        Client.ReplyClaimLuckySpinEvent += OnPaid;
        Client.ReplyGetLuckySpinRewardEvent += OnPrize;
        Level.PropertyChanged += OnLevelChanged;
        Boxes.RegisterStateEvent(ScreenStates.LuckySpinMessageBox, null, TakePrize);
        App.Current.Quitting += TakePrize;
        LoadData();
    }

    public void Release()
    {
        Client.ReplyClaimLuckySpinEvent -= OnPaid;
        Client.ReplyGetLuckySpinRewardEvent -= OnPrize;
        Level.PropertyChanged -= OnLevelChanged;
        Boxes.UnregisterStateEvent(ScreenStates.LuckySpinMessageBox, null, TakePrize);
        App.Current.Quitting -= TakePrize;
        CurLuckySpinItemModels.Clear();
    }

    /// <summary>Asks for the prize of a turn that is paid, once.</summary>
    public void TakePrize()
    {
        if (currentItem is { } slice)
        {
            currentItem = null;
            Client.ServerService?.GetLuckySpinReward(slice.ItemID);
        }
    }

    private static void Close() => Boxes.CloseIfOpen(ScreenStates.LuckySpinMessageBox);

    private static void SayItFailed() => ToastController.Instance.ShowViewFailed();

    private void LoadData()
    {
        CurLuckySpinItemModels.Clear();
        foreach (var id in Row?.SpinID ?? [])
        {
            if (GameDataSet.Instance.GetLuckySpinData(id) is { } slice)
            {
                CurLuckySpinItemModels.Add(new LuckySpinItemModel(slice));
            }
        }

        NotifyPropertyChanged(nameof(DiamondCostNum));
    }

    private void Pay(OfflineRewardState way)
    {
        isBusy = true;
        Client.ServerService?.ClaimLuckySpinReward(way);
    }

    private void OnPaid(InventoryResult result)
    {
        if (result != InventoryResult.Success || WeightedDraw.Pick(App.Current.Get<Random>(), CurLuckySpinItemModels, static slice => slice.Weight) is not { } drawn)
        {
            isBusy = false;
            SayItFailed();
            return;
        }

        currentItem = drawn;
        TargetIndex = CurLuckySpinItemModels.IndexOf(drawn);
        if (Boxes.IsOpen(ScreenStates.LuckySpinMessageBox))
        {
            LuckySpin.Invoke(PlayableAction.Play);
        }
        else
        {
            TakePrize();
        }
    }

    private void OnPrize(InventoryResult result, int itemID)
    {
        isBusy = false;
        if (result == InventoryResult.Success && GameDataSet.Instance.GetLuckySpinData(itemID) is { } slice)
        {
            RewardBox.Show([new LuckySpinItemModel(slice).Reward]);
        }
        else
        {
            SayItFailed();
        }
    }

    private void OnLevelChanged(object sender, string? name)
    {
        if (name == nameof(LevelMessage.ItemID))
        {
            LoadData();
        }
    }
}
