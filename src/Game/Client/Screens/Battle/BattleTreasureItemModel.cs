using Drossmere.Core;
using Drossmere.Game.Client.Screens.Shop;
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.Screens.Battle;

/// <summary>The chest that a won stage has left. It opens by itself after a while, or earlier for a commercial.</summary>
public sealed class BattleTreasureItemModel : BindableObject
{
    private BattleTreasureBoxData? nestData;

    public BattleTreasureItemModel()
    {
        ShowDetailCommand = new RelayCommand(static () => MessageBoxManager.Instance.Open(ScreenStates.BattleTreasureMessageBox));
        OpenCommand = new RelayCommand(static () => ClientService.Instance.ServerService?.OpenBattleTreasure());
        CloseCommand = new RelayCommand(static () => MessageBoxManager.Instance.CancelCurrent());
        SetData();
        Record.PropertyChanged += OnRecordChanged;
        ClientService.Instance.ReplyOpenBattleTreasureEvent += OnOpened;
    }

    public bool IsWaiting => Record.ItemID.Length > 0;

    /// <summary>It waits, and the player has seen it come.</summary>
    public bool ShowTreasure => IsWaiting && !NewFlag;

    public string? IconName => nestData?.IconName;

    /// <summary>Time until it opens by itself; empty when it can be opened.</summary>
    public string CountDownDesc { get; private set => SetProperty(ref field, value); } = "";

    public bool CanFree => TimeUtility.Now >= Record.EndTime;

    public bool NewFlag => Record.NewFlag;

    /// <summary>Lets a new chest fly in.</summary>
    public PlayableTrigger FlyTrigger { get; } = new();

    /// <summary>The view says so when the new chest has landed.</summary>
    public bool FlyDone
    {
        get;
        set
        {
            if (SetProperty(ref field, value) && value)
            {
                CheckTreasureNewFlag();
            }
        }
    }

    public ICommand ShowDetailCommand { get; }

    public ICommand OpenCommand { get; }

    public ICommand CloseCommand { get; }

    private static BattleTreasureMessage Record => PlayerCharacter.Instance.PlayerMsg.BattleTreasure;

    public void UpdateCountDown()
    {
        if (Record.ItemID.Length > 0)
        {
            var left = Record.EndTime - TimeUtility.Now;
            CountDownDesc = CanFree ? "" : $"{left.Minutes:00}:{left.Seconds:00}";
            NotifyPropertyChanged(nameof(CanFree));
        }
    }

    public void GetNewTreasureBox()
    {
        if (NewFlag)
        {
            FlyTrigger.Invoke(PlayableAction.Play);
        }
    }

    public void Release()
    {
        Record.PropertyChanged -= OnRecordChanged;
        ClientService.Instance.ReplyOpenBattleTreasureEvent -= OnOpened;
    }

    private static void OnOpened(InventoryResult result, string? itemID, RewardReplyMessage? reply)
    {
        if (result == InventoryResult.ViewAdFailed)
        {
            ToastController.Instance.ShowViewFailed();
        }
        else if (result == InventoryResult.Success)
        {
            MessageBoxManager.Instance.CloseIfOpen(ScreenStates.BattleTreasureMessageBox);
            if (itemID != null && GameDataSet.Instance.GetBattleTreasureBoxData(itemID) is { } row)
            {
                ViewModelManager.Model<TreasureBoxViewModel>().OpenMessageBox(row, reply?.Rewards ?? []);
            }
        }
    }

    private static void CheckTreasureNewFlag()
    {
        if (Record.NewFlag)
        {
            ClientService.Instance.ServerService?.CheckBattleTreasureNewFlag();
        }
    }

    private void SetData()
    {
        if (Record.ItemID.Length > 0 && GameDataSet.Instance.GetBattleTreasureData(Record.ItemID) is { } row)
        {
            nestData = row;
            NotifyPropertyChanged(nameof(IconName));
        }
    }

    private void OnRecordChanged(object sender, string? name)
    {
        switch (name)
        {
            case nameof(BattleTreasureMessage.ItemID):
                SetData();
                NotifyPropertyChanged(nameof(ShowTreasure));
                break;
            case nameof(BattleTreasureMessage.EndTime):
                UpdateCountDown();
                break;
            case nameof(BattleTreasureMessage.NewFlag):
                NotifyPropertyChanged(nameof(ShowTreasure));
                break;
        }
    }
}
