using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Game.Client.Screens.Rewards;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Presentation.Audio;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.Screens.SignIn;

/// <summary>The calendar: a present a day, seven in turn, the last one the largest.</summary>
public sealed class SignViewModel : BindableObject, IViewModel
{
    /// <summary>No mission has this number, so nothing holds the calendar back.</summary>
    private const int UnlockMissionID = 0;

    /// <summary>So long the stamp on the claimed day can be seen before the present comes, in seconds.</summary>
    private const double StampTime = 0.9;

    private bool isClaiming;
    private DateTime lastSeen;

    public SignViewModel() => ExitCommand = new RelayCommand(CloseBox);

    public ObservableList<SignItemModel> SignItemModels { get; } = [];

    /// <summary>Today's entry, or the one that was today's last.</summary>
    public SignItemModel? CurrentItem { get; private set => SetProperty(ref field, value); }

    public MissionItemModel? UnlockMission { get; private set; }

    /// <summary>Today's present can be claimed.</summary>
    public bool ShowSign { get; private set => SetProperty(ref field, value); }

    /// <summary>How long until the next present.</summary>
    public string NextDesc => TimeUtility.Countdown(TimeUtility.LeftToday);

    public ICommand ExitCommand { get; }

    /// <summary>The present may be claimed.</summary>
    public bool pendingSign => UnlockMission is null or { IsDone: true };

    private static SignStateMessage Record => PlayerCharacter.Instance.PlayerMsg.SignState;

    public void Initialize()
    {
        Record.PropertyChanged += OnRecordChanged;
        LoadData();
        ClientService.Instance.ReplyClaimSignRewardEvent += OnClaimed;
        Localization.Instance.LanguageChanged += OnLanguageChanged;
        TimeService.Instance?.OnSecondEvent += OnSecond;
        MessageBoxManager.Instance.RegisterStateEvent(ScreenStates.SignMessageBox, () => lastSeen = TimeUtility.Now.Date, null);
    }

    public void Release()
    {
        Record.PropertyChanged -= OnRecordChanged;
        ClientService.Instance.ReplyClaimSignRewardEvent -= OnClaimed;
        Localization.Instance.LanguageChanged -= OnLanguageChanged;
        TimeService.Instance?.OnSecondEvent -= OnSecond;
        foreach (var item in SignItemModels)
        {
            item.Release();
        }

        SignItemModels.Clear();
    }

    /// <summary>Whether today's present is there to be claimed.</summary>
    public bool CheckSignValid() => ShowSign = pendingSign && CurrentItem is { State: SignState.Current };

    /// <summary>The box may open by itself: not when the player has seen it today, since whoever has left it knows where it is.</summary>
    public bool CheckPendingSign() => pendingSign && CheckSignValid() && lastSeen != TimeUtility.Now.Date;

    private static void CloseBox() => MessageBoxManager.Instance.CloseIfOpen(ScreenStates.SignMessageBox);

    private void LoadData()
    {
        foreach (var row in GameDataSet.Instance.normalSignDataDictionary.Values)
        {
            var item = new SignItemModel(row, Record);
            item.ClaimCommand = new RelayCommand(() => Claim(viewAd: false), () => CanClaim(item));
            item.AdClaimCommand = new RelayCommand(() => Claim(viewAd: true), () => CanClaim(item));
            item.RefreshRedPoint();
            SignItemModels.Add(item);
        }

        UnlockMission = GameStateManager.Instance.TryGetMissionModel(UnlockMissionID);
        FindCurrent();
    }

    private void FindCurrent()
    {
        CurrentItem = SignItemModels.LastOrDefault(item => item.State == SignState.Current) ?? CurrentItem ?? SignItemModels.FirstOrDefault();
        CheckSignValid();
    }

    private bool CanClaim(SignItemModel item) => !isClaiming && item.State == SignState.Current;

    private void Claim(bool viewAd)
    {
        isClaiming = true;
        ClientService.Instance.ServerService?.ClaimSignReward(viewAd);
    }

    private void OnClaimed(InventoryResult result, RewardReplyMessage? reply)
    {
        isClaiming = false;
        CurrentItem?.PublicNotifyAllPropertiesChanged();
        if (result == InventoryResult.ViewAdFailed)
        {
            ToastController.Instance.ShowViewFailed();
        }

        if (result != InventoryResult.Success)
        {
            return;
        }

        ShowSign = false;
        CurrentItem?.DoItemFly();
        GameAudioManager.Instance.PlaySingleAudio(AudioName.Stamp);
        TimeService.Instance?.StartTask(TimeService.CreateScheduledAction(() => Hand(reply?.Rewards ?? []), StampTime));
    }

    private static void Hand(IReadOnlyList<Reward> rewards)
    {
        // What he may be reading of a present lies over the calendar.
        MessageBoxManager.Instance.CloseIfOpen(ScreenStates.UnlockDetailMessageBox);
        CloseBox();
        RewardBox.Show(rewards);
    }

    private void OnRecordChanged(object sender, string? name)
    {
        if (name is nameof(SignStateMessage.CurrentState) or nameof(SignStateMessage.SignStateFlag))
        {
            FindCurrent();
        }
    }

    private void OnLanguageChanged()
    {
        NotifyAllPropertiesChanged();
        foreach (var item in SignItemModels)
        {
            item.PublicNotifyAllPropertiesChanged();
        }
    }

    private void OnSecond()
    {
        if (MessageBoxManager.Instance.IsOpen(ScreenStates.SignMessageBox))
        {
            NotifyPropertyChanged(nameof(NextDesc));
        }
    }
}
