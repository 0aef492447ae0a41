/*
 * Drives the present for playing on. RefreshTime adds each frame's time to a local count, so that
 * the ring grows smoothly, and reports the time to the server service about once a second. Only
 * the player's record decides, through LevelUp, whether the present is ready; its changes arrive
 * in OnRecordChanged, which puts the local count back in line. A claim leaves through Claim and
 * ends in OnClaimed, with isClaiming and isTrebled kept between the two. Release takes off the
 * handlers that Initialize hangs on shared objects, so the two belong together.
 */
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Game.Presentation.Audio;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.Screens.Rewards;

/// <summary>The present for playing on: a ring that fills with the time, and gold when it is full.</summary>
public sealed class LevelUpViewModel : BindableObject, IViewModel
{
    /// <summary>So much time is reported at once, in seconds.</summary>
    private const float SyncInterval = 1;

    /// <summary>Nobody sees the ring grow by less.</summary>
    private const float SmallestStep = 0.002f;

    /// <summary>
    /// Null while the record names no present; then the ring is at 0, LevelUp is false and
    /// RefreshTime does nothing.
    /// </summary>
    private LevelUpRewardData? nestData;
    private float syncTimer;
    /// <summary>
    /// Seconds counted here frame by frame. It may run ahead of Record.Duration until the next
    /// change of the record overwrites it.
    /// </summary>
    private float duration;
    private bool isClaiming;
    /// <summary>
    /// Kept from Claim for OnClaimed, whose arguments do not tell which of the two claims was made.
    /// </summary>
    private bool isTrebled;
    /// <summary>
    /// Spares CheckTutorial its lookups once the lesson has been started or found complete.
    /// </summary>
    private bool isTaught;

    public LevelUpViewModel()
    {
        LevelUpCommand = new RelayCommand(OpenMsgBox);
        ClaimCommand = new RelayCommand(() => Claim(viewAd: false), () => !isClaiming);
        AdClaimCommand = new RelayCommand(() => Claim(viewAd: true), () => !isClaiming);
        CloseCommand = new RelayCommand(CloseBox);
    }

    /// <summary>How full the ring is, from 0 to 1.</summary>
    public float FillAmount { get; private set => SetProperty(ref field, value); }

    /// <summary>The present is ready.</summary>
    public bool LevelUp => nestData != null && Record.Duration >= nestData.SpendTime;

    public int Level => Record.Level;

    /// <summary>From the second present on, the plain claim costs a short break, which the rules show.</summary>
    public bool HasBreak => Level > 1;

    public string LevelDesc => Localization.Instance.Format(TranslationID.LvUp_LV, Level);

    /// <summary>What a plain claim would pay.</summary>
    public RewardItemModel? RewardModel { get; private set => SetProperty(ref field, value); }

    /// <summary>
    /// Needs both the stored switch and the main state; a change of the state is passed on by
    /// OnLevelChanged.
    /// </summary>
    public bool ShowLevelUp => StoredBool.IsTriggered(Config.LevelUpABKey) && Player.LevelState.State == LevelState.InMain;

    /// <summary>Opens the present, or says when it is ready.</summary>
    public ICommand LevelUpCommand { get; }

    public ICommand ClaimCommand { get; }

    /// <summary>Three times as much for a commercial.</summary>
    public ICommand AdClaimCommand { get; }

    /// <summary>Leaves the present for later.</summary>
    public ICommand CloseCommand { get; }

    private static PlayerMessage Player => PlayerCharacter.Instance.PlayerMsg;

    private static LevelUpMessage Record => Player.LevelUpState;

    private static ClientService Client => ClientService.Instance;

    public void Initialize()
    {
        // Starts from the recorded time; from zero, the ring would stand still until the local
        // count had caught up with the record.
        duration = Record.Duration;
        LoadData();
        Record.PropertyChanged += OnRecordChanged;
        Player.LevelState.PropertyChanged += OnLevelChanged;
        Client.ReplyClaimLevelUpRewardEvent += OnClaimed;
        Client.ReplyLoadLevelEvent += OnLevelLoaded;
        Localization.Instance.LanguageChanged += OnLanguageChanged;
        // The update is registered under this name, and Release has to give the same one to end
        // it.
        UpdateMono.RegisterUpdate(nameof(LevelUpViewModel), RefreshTime);
    }

    public void Release()
    {
        Record.PropertyChanged -= OnRecordChanged;
        Player.LevelState.PropertyChanged -= OnLevelChanged;
        Client.ReplyClaimLevelUpRewardEvent -= OnClaimed;
        Client.ReplyLoadLevelEvent -= OnLevelLoaded;
        Localization.Instance.LanguageChanged -= OnLanguageChanged;
        UpdateMono.UnegisterUpdate(nameof(LevelUpViewModel));
    }

    private void LoadData()
    {
        // An empty ItemID means that there is no present, so the table is not asked.
        nestData = Record.ItemID.Length > 0 ? GameDataSet.Instance.GetLevelUpData(Record.ItemID) : null;
        ShowFill();
        LoadReward();
    }

    /// <summary>
    /// The amount is worked out from the player's state as well as from the row, so it can go stale
    /// and is loaded again when a level loads and before the box opens.
    /// </summary>
    private void LoadReward() => RewardModel = nestData == null ? null : new RewardItemModel(
        new Reward(ItemType.Currency, nestData.CurrencyID, BuildingRewards.GetLevelUpReward(nestData, Player)));

    private void ShowFill()
    {
        // The larger count wins, so the ring does not lag behind the record. With a SpendTime of
        // 300, 150 seconds give 0.5, and anything over 300 stays at 1.
        var share = nestData == null ? 0 : Math.Clamp(Math.Max(duration, Record.Duration) / nestData.SpendTime, 0, 1);
        // Exactly 0 and 1 pass whatever the step, so an emptied or full ring is never left
        // slightly off. In between, with a SpendTime of 300, the ring moves only after more than
        // 0.6 seconds of change.
        if (share is 0 or 1 || MathF.Abs(share - FillAmount) > SmallestStep)
        {
            FillAmount = share;
        }
    }

    private void RefreshTime()
    {
        if (nestData == null || LevelUp)
        {
            return;
        }

        var passed = App.Current.Clock.FrameTime;
        // The local count stops just past the goal, but the reports below go on, because LevelUp
        // waits for the record to get there.
        if (duration <= nestData.SpendTime)
        {
            duration += passed;
            ShowFill();
        }

        syncTimer += passed;
        if (syncTimer >= SyncInterval)
        {
            syncTimer = 0;
            Client.ServerService?.SyncLevelUpTime(SyncInterval);
        }
    }

    private void OpenMsgBox()
    {
        if (!LevelUp)
        {
            // Takes the larger count, as the ring does, so that the words and the ring agree.
            var left = TimeSpan.FromSeconds((nestData?.SpendTime ?? 0) - Math.Max(duration, Record.Duration));
            ToastController.Tell("LvUp_Wait", TimeUtility.ShortCountdown(left));
            return;
        }

        PlayerCharacter.Instance.Report(new adv_action(click: 1, level: Level));
        // Loaded afresh so that the box shows the amount that fits the player's state now.
        LoadReward();
        MessageBoxManager.Instance.Open(ScreenStates.LvUpRewardMessageBox);
    }

    private static void CloseBox() => MessageBoxManager.Instance.CloseIfOpen(ScreenStates.LvUpRewardMessageBox);

    private void Claim(bool viewAd)
    {
        (isClaiming, isTrebled) = (true, viewAd);
        Client.ServerService?.ClaimLevelUpReward(viewAd);
    }

    private void OnClaimed(InventoryResult result, RewardReplyMessage? reply)
    {
        // Cleared for every result, so that the player can try again after a failed commercial.
        isClaiming = false;
        if (result == InventoryResult.Success)
        {
            TutorialManager.Instance.SaveConditonTutorialState(ConditionTutorialStage.LevelUpReward);
        }

        // A plain claim needs no second box: the reward flies straight from the model that the
        // open box shows, and is started before that box closes.
        if (result == InventoryResult.Success && !isTrebled)
        {
            // The box has told what is in it.
            RewardModel?.CollectTrigger.Invoke(PlayableAction.Play);
            GameAudioManager.Instance.PlaySingleAudio(AudioName.GetGold);
        }

        // Closes on failure too, and before RewardBox opens with the trebled reward.
        CloseBox();
        if (result == InventoryResult.ViewAdFailed)
        {
            ToastController.Instance.ShowViewFailed();
        }
        else if (result == InventoryResult.Success && isTrebled)
        {
            // Shows what the reply lists rather than RewardModel, which holds only the plain
            // amount. Without a reply the list is empty, and RewardBox opens nothing.
            RewardBox.Show(reply?.Rewards ?? []);
        }
    }

    private void OnRecordChanged(object sender, string? name)
    {
        switch (name)
        {
            case nameof(LevelUpMessage.Duration):
                // Has to come before ShowFill, which takes the larger count: when the recorded
                // time drops, the old local count would otherwise keep the ring full.
                duration = Record.Duration;
                ShowFill();
                NotifyPropertyChanged(nameof(LevelUp));
                CheckTutorial();
                break;
            case nameof(LevelUpMessage.ItemID):
                // Another present brings its own SpendTime and currency, so the row, ring and
                // reward are all loaded again.
                LoadData();
                break;
            case nameof(LevelUpMessage.Level):
                NotifyPropertyChanged(nameof(Level));
                NotifyPropertyChanged(nameof(HasBreak));
                NotifyPropertyChanged(nameof(LevelDesc));
                break;
        }
    }

    private void CheckTutorial()
    {
        // The lesson belongs to the first present only.
        if (Level > 1 || isTaught)
        {
            return;
        }

        var tutorial = TutorialManager.Instance;
        if (tutorial.CheckConditionStageStateComplete(ConditionTutorialStage.LevelUpReward))
        {
            isTaught = true;
        }
        else if (LevelUp && tutorial.CheckConditionStageStateComplete(ConditionTutorialStage.BagZombie))
        {
            // Stays false when the tutorial does not take the step, so a later change of Duration
            // can offer it again.
            isTaught = tutorial.TryNotifyTutorial(GuideStepType.ClickLevelUpReward);
        }
    }

    private void OnLevelChanged(object sender, string? name)
    {
        if (name == nameof(LevelMessage.State))
        {
            NotifyPropertyChanged(nameof(ShowLevelUp));
        }
    }

    private void OnLevelLoaded(LevelResult result, int level, int round)
    {
        if (result == LevelResult.Success)
        {
            LoadReward();
        }
    }

    private void OnLanguageChanged() => NotifyPropertyChanged(nameof(LevelDesc));
}
