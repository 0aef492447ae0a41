using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Game.Presentation.Audio;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.Screens.Offline;

/// <summary>What the house has earned while the player was away: how he takes it, and how more of his next absence counts.</summary>
public sealed class OfflineIncomeViewModel : BindableObject, IViewModel
{
    private const float OpenDelay = 1;

    /// <summary>The box waits so long for a commercial to be ready, counted over all boxes.</summary>
    private const float LongestAdWait = 10;

    private const double AdCheckInterval = 5;

    private OfflineRewardMessage reward = new();
    private float timer;
    private bool lockInput;
    private bool claimed = true;

    public OfflineIncomeViewModel()
    {
        NormalOfflineIncome = new RelayCommand(() => Claim(OfflineRewardState.Normal), () => !lockInput);
        AdOfflineIncome = new RelayCommand(() => Claim(OfflineRewardState.ViewAd), () => !lockInput && IsAdReady);
        BuyOfflineIncome = new RelayCommand(() => Claim(OfflineRewardState.Buy), () => !lockInput && CanAfford);
        AddMaxOfflineTimeCommand = new RelayCommand(() => MessageBoxManager.Instance.Open(ScreenStates.AddMaxOfflineTimeMessageBox), () => CanAddTime);
        CostDiamondCommand = new RelayCommand(() => AddTime(OfflineRewardState.Buy), () => PlayerCharacter.Instance.Diamond >= Config.AddOfflineTimeDiamond);
        WatchAdsAddOfflineTime = new RelayCommand(() => AddTime(OfflineRewardState.ViewAd));
        ExitCommand = new RelayCommand(() => MessageBoxManager.Instance.CancelCurrent());
    }

    public string OfflineGold => GoldNumberJsonConverter.ConvertNumberToString(reward.offlineGold, 1000, 2);

    public string OfflineTime => Write(TranslationID.Offline_TimeFormat, reward.ticks);

    /// <summary>The longest absence that counts.</summary>
    public string ManagerMaxTime => Write(TranslationID.Manager_TimeHM, reward.totalTicks);

    public int MaxHours => (int)BuildingRewards.GetLongestAbsence(GameStateManager.Instance.StateMsg).TotalHours;

    public string MaxOfflineDesc => Localization.Instance.Format(TranslationID.Manu_offline, MaxHours);

    /// <summary>How much of the longest absence was used, from 0 to 1.</summary>
    public float Progress => (float)Math.Clamp(TimeSpan.FromTicks(reward.ticks).TotalHours / MaxHours, 0, 1);

    /// <summary>The box is about to open.</summary>
    public bool IsAwaited { get; private set; }

    public bool OverNormalMaxTime => reward.overNormalMaxTime;

    public string? AddOfflineTimeBtnDesciption => Localization.Instance.Get(CanAddTime ? TranslationID.AD_offline1 : TranslationID.AD_offline4);

    public int OfflineRewardPrice => Config.OfflineRewardPrice;

    public int DiamondCostNum => Config.AddOfflineTimeDiamond;

    public bool CanAfford => PlayerCharacter.Instance.Diamond >= Config.OfflineRewardPrice;

    public bool CanAddTime => MaxHours < Config.MaxOfflineTime + Config.AddOfflineTimes;

    public bool IsAdReady { get; private set => SetProperty(ref field, value); }

    /// <summary>The gold is on its way to the purse.</summary>
    public PlayableTrigger GetRewardTrigger { get; } = new();

    public ICommand NormalOfflineIncome { get; }

    public ICommand AdOfflineIncome { get; }

    public ICommand BuyOfflineIncome { get; }

    public ICommand AddMaxOfflineTimeCommand { get; }

    public ICommand CostDiamondCommand { get; }

    public ICommand WatchAdsAddOfflineTime { get; }

    /// <summary>Closes the box on top. Whoever does not choose gets the plain amount.</summary>
    public ICommand ExitCommand { get; }

    /// <summary>He has hardly been away, perhaps only watched the game start, or has nothing left to buy: the gold goes to his purse without a word.</summary>
    private bool IsTrifle => TimeSpan.FromTicks(reward.ticks).TotalSeconds <= Config.OfflineTime || IsHouseDone;

    /// <summary>All rounds of the house are built, and the next house has a purse of its own.</summary>
    private static bool IsHouseDone => PlayerCharacter.Instance.PlayerMsg.LevelState is { CompletionState: CompletionState.Completed } level
        && GameDataSet.Instance.GetLevelData(level.ItemID) is { ChapterChange: true };

    private static IServerService? Server => ClientService.Instance.ServerService;

    private static bool IsTutorialIdle => TutorialManager.Instance.IsTutorialIdle();

    /// <summary>The clock of a side trip would run on behind the box.</summary>
    private static bool IsAtHome => PlayerCharacter.Instance.PlayerMsg.LevelState.State == LevelState.InMain;

    public void Initialize()
    {
        ClientService.Instance.ReplyOfflineGoldEvent += OnOfflineGold;
        ClientService.Instance.ReplyClaimOfflineGoldEvent += OnClaimed;
        ClientService.Instance.ReplyAddOfflineTimeEvent += OnTimeAdded;
        MessageBoxManager.Instance.RegisterStateEvent(ScreenStates.OfflineIncomeMessageBox, OnBoxOpened, OnBoxClosed);
        Localization.Instance.LanguageChanged += NotifyAllPropertiesChanged;
        App.Current.Quitting += ClaimWhatIsDue;
    }

    public void Release()
    {
        ClientService.Instance.ReplyOfflineGoldEvent -= OnOfflineGold;
        ClientService.Instance.ReplyClaimOfflineGoldEvent -= OnClaimed;
        ClientService.Instance.ReplyAddOfflineTimeEvent -= OnTimeAdded;
        MessageBoxManager.Instance.UnregisterStateEvent(ScreenStates.OfflineIncomeMessageBox, OnBoxOpened, OnBoxClosed);
        Localization.Instance.LanguageChanged -= NotifyAllPropertiesChanged;
        App.Current.Quitting -= ClaimWhatIsDue;
    }

    private static string Write(int text, long ticks)
    {
        var time = TimeSpan.FromTicks(ticks);
        return Localization.Instance.Format(text, (int)time.TotalHours, time.Minutes, time.Seconds);
    }

    private static void AddTime(OfflineRewardState state)
    {
        PlayerCharacter.Instance.Report(state == OfflineRewardState.Buy ? new click(usediamond: 1) : new click(addtime: 1));
        Server?.AddOfflineTime(state);
    }

    private void OnOfflineGold(OfflineRewardMessage message)
    {
        if (message.ticks == 0)
        {
            return;
        }

        reward = message;
        NotifyAllPropertiesChanged();
        if (IsTrifle)
        {
            Server?.ClaimOfflineGold(OfflineRewardState.Normal);
            return;
        }

        // One box pays all that has come together until it opens.
        if (!IsAwaited && !MessageBoxManager.Instance.IsOpen(ScreenStates.OfflineIncomeMessageBox))
        {
            IsAwaited = true;
            claimed = false;
            TimeService.Instance?.StartTask(OpenAfterTutorial());
        }
    }

    /// <summary>Waits outside the queue, in which others may be part of the tutorial.</summary>
    private IEnumerator<Wait> OpenAfterTutorial()
    {
        yield return Wait.Until(static () => IsTutorialIdle && IsAtHome);
        Turns.Instance.Ask(this, Open, CanOpenMsgBox, OpenDelay);
    }

    private bool CanOpenMsgBox()
    {
        timer += App.Current.Clock.FrameTime;
        CheckAd();
        return IsTutorialIdle && (timer >= LongestAdWait || IsAdReady);
    }

    private void Open()
    {
        if (!IsAtHome)
        {
            TimeService.Instance?.StartTask(OpenAfterTutorial());
            return;
        }

        IsAwaited = false;
        MessageBoxManager.Instance.Open(ScreenStates.OfflineIncomeMessageBox);
    }

    private void CheckAd() => IsAdReady =
        GameStateManager.Instance.GetAdvertisementItemModel(AdCategory.OfflineReward) is { } offer && AdvertisementManager.Instance.IsRewardVideoAvailable(offer.NestData.AdSceneID);

    private void OnBoxOpened()
    {
        CheckAd();
        UpdateMono.RegisterUpdate(nameof(OfflineIncomeViewModel), CheckAd, TimeSpan.FromSeconds(AdCheckInterval));
    }

    private void OnBoxClosed()
    {
        UpdateMono.UnegisterUpdate(nameof(OfflineIncomeViewModel));
        lockInput = false;
        ClaimWhatIsDue();
    }

    /// <summary>The plain amount for whoever leaves the box, or the game, without a choice, or before his commercial has ended.</summary>
    private void ClaimWhatIsDue()
    {
        if (!claimed || lockInput)
        {
            claimed = true;
            Server?.ClaimOfflineGold(OfflineRewardState.Normal);
        }
    }

    private void Claim(OfflineRewardState state)
    {
        lockInput = true;
        claimed = true;
        Server?.ClaimOfflineGold(state);
    }

    private void OnClaimed(OfflineRewardResult result, OfflineRewardState state, double gold)
    {
        lockInput = false;
        if (IsTrifle)
        {
            return;
        }

        if (MessageBoxManager.Instance is { CurrentOpenMSG: ScreenStates.OfflineIncomeMessageBox } boxes)
        {
            boxes.CancelCurrent();
        }

        if (result != OfflineRewardResult.Success)
        {
            ToastController.Instance.ShowViewFailed();
        }

        // Without its commercial the plain amount is paid all the same.
        if (result == OfflineRewardResult.NotEnoughRuble)
        {
            return;
        }

        GetRewardTrigger.Invoke(PlayableAction.Play);
        GameAudioManager.Instance.PlaySingleAudio(AudioName.GetGold);
    }

    private void OnTimeAdded(OfflineRewardResult result)
    {
        switch (result)
        {
            case OfflineRewardResult.Success:
                NotifyAllPropertiesChanged();
                MessageBoxManager.Instance.CancelCurrent();
                break;
            case OfflineRewardResult.AdNotReady:
                ToastController.Tell(nameof(TranslationID.ViewAdResult_NotReady));
                break;
            case OfflineRewardResult.InvalidAdID:
                ToastController.Instance.ShowViewFailed();
                break;
        }
    }
}
