/*
 * Works out what the squad has earned from the time that has passed, not from stored amounts.
 * CheckHookTime is the centre: it turns the time since HookStartTime into the fill, the amounts
 * and the texts, and runs again when a stage is loaded, the limit changes or a claim succeeds.
 * ClaimHookReward asks the server, and OnHookRewardClaimed takes the answer. LoadHoodReward has to
 * come before Initialize for the limit to be known at once.
 */
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Game.Client.Battle;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Rules.Data;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.Screens.Battle;

/// <summary>What the squad brings in while it is left alone.</summary>
public sealed class BattleTinModel : BindableObject
{
    private readonly BattleTeamModel team;
    private ChallengeMissionItemModel? stage;
    /// <summary>
    /// Zero until GetMaxHookTime has run with a stage, and until then the tin stays empty.
    /// </summary>
    private TimeSpan maxHookTimeSpan;
    /// <summary>
    /// The time that pays, cut to the limit, as of the last CheckHookTime.
    /// </summary>
    private TimeSpan hookTimeSpan;
    /// <summary>
    /// Set from the request until the reply, so that one filling is not claimed twice.
    /// </summary>
    private bool lockClaim;

    public BattleTinModel(BattleTeamModel team)
    {
        this.team = team;
        HookMsgBoxCommand = new RelayCommand(static () => MessageBoxManager.Instance.Open(ScreenStates.BattleHookMessageBox));
        ClaimCommand = new RelayCommand(() => ClaimHookReward(viewAd: false), () => CanClaim);
        AdClaimCommand = new RelayCommand(() => ClaimHookReward(viewAd: true), () => CanClaim && !IsResting);
        CloseCommand = new RelayCommand(static () => MessageBoxManager.Instance.CancelCurrent());
    }

    /// <summary>How long a reward flies before what shows it may go.</summary>
    public static double FlightSeconds => 1.1;

    public ObservableList<RewardItemModel> HookRewards { get; } = [];

    public RewardItemModel? FirstHookReward { get; private set => SetProperty(ref field, value); }

    /// <summary>How full the tin is, from 0 to 1.</summary>
    public float HookFill { get; private set => SetProperty(ref field, value); }

    public string HookTimeDesc => TimeUtility.Countdown(hookTimeSpan);

    public string HookTimeHour => string.Format(Localization.Instance.CurrentCulture, "{0:N0}h", hookTimeSpan.TotalHours);

    /// <summary>
    /// Hours are not broken into days: 1590 minutes read as 26 hours and 30 minutes.
    /// </summary>
    public string MaxHookTimeDesc => Localization.Instance.Format(TranslationID.Manager_MAXTime, (int)maxHookTimeSpan.TotalHours, maxHookTimeSpan.Minutes);

    /// <summary>There is something in the tin.</summary>
    public bool CanClaim => !lockClaim && hookTimeSpan.TotalMinutes > Config.BattleHookInterval;

    /// <summary>How much of it people can learn from.</summary>
    public int Experience => HookRewards.Where(static reward => reward.TargetType == TargetType.Exp).Sum(static reward => reward.ViewAmount);

    /// <summary>The commercial for twice as much, which has to rest after it was watched.</summary>
    public AdvertisementItemModel? Doubling => GameStateManager.Instance.GetAdvertisementItemModel(AdCategory.BattleDoubleReward);

    public bool IsResting => Doubling is { IsCountDown: true };

    public ICommand HookMsgBoxCommand { get; }

    public ICommand ClaimCommand { get; }

    public ICommand AdClaimCommand { get; }

    public ICommand CloseCommand { get; }

    private static bool HasFought => TutorialManager.Instance.CheckConditionStageStateComplete(ConditionTutorialStage.StartBattle);

    public void Initialize()
    {
        GetMaxHookTime();
        team.HasGrown += GetMaxHookTime;
        ClientService.Instance.ReplyClaimBattleHookRewardEvent += OnHookRewardClaimed;
        Localization.Instance.LanguageChanged += NotifyAllPropertiesChanged;
    }

    public void Release()
    {
        team.HasGrown -= GetMaxHookTime;
        ClientService.Instance.ReplyClaimBattleHookRewardEvent -= OnHookRewardClaimed;
        Localization.Instance.LanguageChanged -= NotifyAllPropertiesChanged;
    }

    /// <summary>Fills the tin with what this stage pays.</summary>
    public void LoadHoodReward(ChallengeMissionItemModel stage)
    {
        this.stage = stage;
        HookRewards.Clear();
        HookRewards.AddRange(stage.NestData.HookRewards.Select(static reward => new RewardItemModel(reward)));
        FirstHookReward = HookRewards.FirstOrDefault();
        CheckHookTime();
    }

    public void CheckHookTime()
    {
        // Nothing is earned until the tutorial has recorded a first battle. A start time in the
        // future gives 0, and time beyond the limit is lost: 12 hours with a limit of 10 count as
        // 10.
        var seconds = HasFought ? Math.Clamp((TimeUtility.Now - PlayerCharacter.Instance.PlayerMsg.BattleState.HookStartTime).TotalSeconds, 0, maxHookTimeSpan.TotalSeconds) : 0;
        hookTimeSpan = TimeSpan.FromSeconds(seconds);
        // The test also keeps a limit of zero from being divided by.
        HookFill = seconds > 0 ? (float)(seconds / maxHookTimeSpan.TotalSeconds) : 0;
        foreach (var reward in HookRewards)
        {
            // Only whole intervals pay: with an interval of 10, 37 minutes count 3 times, so an
            // amount of 5 becomes 15.
            reward.ViewAmount = reward.Amount * ((int)hookTimeSpan.TotalMinutes / Config.BattleHookInterval);
        }

        NotifyPropertyChanged(nameof(HookTimeDesc));
        NotifyPropertyChanged(nameof(HookTimeHour));
        NotifyPropertyChanged(nameof(CanClaim));
        NotifyPropertyChanged(nameof(IsResting));
    }

    /// <summary>Lets the picture of the squad go on while it is seen.</summary>
    public void CheckHookShow()
    {
        // Does nothing while another screen is on top or there is no show to update.
        if (ScreenManagerEx.Instance.GetPeekStateName() == ScreenStates.BattleEnterMenu && BattleHookShow.Instance is { } show)
        {
            show.ShowTeam([.. team.HookMembers.Where(static member => member.JoinBattle).Select(static member => member.HookIconName)]);
            show.BattleShowUpdate(team.TeamMembers.Count);
        }
    }

    private void GetMaxHookTime()
    {
        if (stage != null)
        {
            // Everybody unlocked adds to the limit, in the team or not: 480 minutes and 4 people
            // at 30 each make 600, which is ten hours.
            maxHookTimeSpan = TimeSpan.FromMinutes(stage.NestData.HookDuration + (Config.BattleHookTimePer * team.Members.Count(static member => member.Unlocked)));
            NotifyPropertyChanged(nameof(MaxHookTimeDesc));
            // The cut and the fill both depend on the limit, so they are reckoned again.
            CheckHookTime();
        }
    }

    private void ClaimHookReward(bool viewAd)
    {
        if (!lockClaim)
        {
            lockClaim = true;
            // The reply comes through the event that Initialize subscribes to, and only that opens
            // the lock again.
            ClientService.Instance.ServerService?.ClaimBattleHookReward(viewAd, (int)hookTimeSpan.TotalMinutes);
        }
    }

    private void OnHookRewardClaimed(InventoryResult result, RewardReplyMessage? reply)
    {
        // Opened whatever the result, and before CheckHookTime, which has CanClaim read again.
        lockClaim = false;
        if (result == InventoryResult.Success)
        {
            foreach (var reward in HookRewards)
            {
                reward.CollectTrigger.Invoke(PlayableAction.Play);
            }

            // Reckons from HookStartTime again, so the tin shows empty only if that has been moved
            // on by now.
            CheckHookTime();
            // Leaves the rewards time to fly. The player may have closed the box himself by then,
            // hence CloseIfOpen and not CancelCurrent, which could hit another box.
            TimeService.Instance?.StartTask(TimeService.CreateScheduledAction(static () => MessageBoxManager.Instance.CloseIfOpen(ScreenStates.BattleHookMessageBox), FlightSeconds));
        }
        else if (result == InventoryResult.ViewAdFailed)
        {
            ToastController.Instance.ShowViewFailed();
        }
    }
}
