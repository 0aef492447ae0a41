using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Game.Client.Battle;
using Drossmere.Game.Client.Screens.Shop;
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.Screens.Battle;

/// <summary>What the squad brings in while it is left alone, and the chest that a won stage leaves.</summary>
public sealed partial class ChallengeMissionViewModel
{
    private TimeSpan maxHookTimeSpan;
    private TimeSpan hookTimeSpan;
    private bool lockClaim;
    private bool checkNewTreasure;

    /// <summary>The picture of the squad that fights by itself, a place for each member.</summary>
    public ObservableList<HookMemberItemModel> HookMembers { get; } = [];

    public ObservableList<RewardItemModel> HookRewards { get; } = [];

    public RewardItemModel? FirstHookReward { get; private set => SetProperty(ref field, value); }

    /// <summary>How full the tin is, from 0 to 1.</summary>
    public float HookFill { get; private set => SetProperty(ref field, value); }

    public string HookTimeDesc => TimeUtility.Countdown(hookTimeSpan);

    public string HookTimeHour => string.Format(Localization.Instance.CurrentCulture, "{0:N0}h", hookTimeSpan.TotalHours);

    public string MaxHookTimeDesc
    {
        get
        {
            var texts = Localization.Instance;
            return string.Format(texts.CurrentCulture, texts.Get(TranslationID.Manager_MAXTime) ?? "", (int)maxHookTimeSpan.TotalHours, maxHookTimeSpan.Minutes);
        }
    }

    /// <summary>There is something in the tin.</summary>
    public bool CanClaim => !lockClaim && hookTimeSpan.TotalMinutes > Config.BattleHookInterval;

    /// <summary>The chest on the screen; none where there are no commercials.</summary>
    public BattleTreasureItemModel? TreasureModel { get; private set => SetProperty(ref field, value); }

    public ICommand HookMsgBoxCommand { get; }

    public ICommand ClaimCommand { get; }

    public ICommand AdClaimCommand { get; }

    private void GetMaxHookTime()
    {
        if (CurModel is { } stage)
        {
            maxHookTimeSpan = TimeSpan.FromMinutes(stage.NestData.HookDuration + (Config.BattleHookTimePer * Members.Count(static member => member.Unlocked)));
            NotifyPropertyChanged(nameof(MaxHookTimeDesc));
            CheckHookTime();
        }
    }

    private void CheckHookTime()
    {
        var seconds = IsDone(ConditionTutorialStage.StartBattle) ? Math.Clamp((TimeUtility.Now - BattleState.HookStartTime).TotalSeconds, 0, maxHookTimeSpan.TotalSeconds) : 0;
        hookTimeSpan = TimeSpan.FromSeconds(seconds);
        HookFill = seconds > 0 ? (float)(seconds / maxHookTimeSpan.TotalSeconds) : 0;
        foreach (var reward in HookRewards)
        {
            reward.ViewAmount = reward.Amount * ((int)hookTimeSpan.TotalMinutes / Config.BattleHookInterval);
        }

        NotifyPropertyChanged(nameof(HookTimeDesc));
        NotifyPropertyChanged(nameof(HookTimeHour));
        NotifyPropertyChanged(nameof(CanClaim));
    }

    private void LoadHoodReward()
    {
        HookRewards.Clear();
        HookRewards.AddRange((CurModel?.NestData.HookRewards ?? []).Select(static reward => new RewardItemModel(reward)));
        FirstHookReward = HookRewards.FirstOrDefault();
        CheckHookTime();
    }

    private void RefreshHookMembers()
    {
        for (var place = 0; place < HookMembers.Count; place++)
        {
            var member = TeamMembers.ElementAtOrDefault(place);
            HookMembers[place].HookIconName = member?.NestData.HookIconName ?? HookMembers[place].HookIconName;
            HookMembers[place].JoinBattle = member != null;
        }
    }

    /// <summary>Lets the picture of the squad go on while it is seen.</summary>
    private void CheckHookShow()
    {
        if (ScreenManagerEx.Instance?.GetPeekStateName() == ScreenStates.BattleEnterMenu && BattleHookShow.Instance is { } show)
        {
            show.ShowTeam([.. HookMembers.Where(static member => member.JoinBattle).Select(static member => member.HookIconName)]);
            show.BattleShowUpdate(TeamMembers.Count);
        }
    }

    private void ClaimHookReward(bool viewAd)
    {
        if (!lockClaim)
        {
            lockClaim = true;
            Server?.ClaimBattleHookReward(viewAd, (int)hookTimeSpan.TotalMinutes);
        }
    }

    private void OnHookRewardClaimed(InventoryResult result, RewardReplyMessage? reply)
    {
        lockClaim = false;
        if (result == InventoryResult.Success)
        {
            foreach (var reward in HookRewards)
            {
                reward.CollectTrigger.Invoke(PlayableAction.Play);
            }

            CheckHookTime();
            TimeService.Instance?.StartTask(TimeService.CreateScheduledAction(static () => MessageBoxManager.Instance?.CloseIfOpen(ScreenStates.BattleHookMessageBox), FlightSeconds));
        }
        else
        {
            SayAdFailed(result);
        }
    }

    private void LoadTreasure()
    {
        if (HasAds)
        {
            TreasureModel = new BattleTreasureItemModel
            {
                ShowDetailCommand = new RelayCommand(static () => MessageBoxManager.Instance?.Open(ScreenStates.BattleTreasureMessageBox)),
                OpenCommand = new RelayCommand(static () => Server?.OpenBattleTreasure()),
                CloseCommand = new RelayCommand(static () => MessageBoxManager.Instance?.CloseCurrentMessagebox(true, MessageBoxResult.Cancel)),
            };
        }
    }

    private static void OnTreasureOpened(InventoryResult result, string? itemID, RewardReplyMessage? reply)
    {
        if (result != InventoryResult.Success)
        {
            SayAdFailed(result);
            return;
        }

        MessageBoxManager.Instance?.CloseIfOpen(ScreenStates.BattleTreasureMessageBox);
        if (itemID != null && GameDataSet.Instance.GetBattleTreasureBoxData(itemID) is { } row)
        {
            ViewModelManager.Instance?.GetViewModel<TreasureBoxViewModel>()?.OpenMessageBox(row, reply?.Rewards ?? []);
        }
    }

    private static void SayAdFailed(InventoryResult result)
    {
        if (result == InventoryResult.ViewAdFailed)
        {
            ToastController.Instance?.Show(Localization.Instance.Get(TranslationID.ViewAdResult_Fail));
        }
    }

    /// <summary>Once on each visit a chest that is new may fly in, when nothing else wants to be looked at.</summary>
    private void CheckNewTreasure()
    {
        if (checkNewTreasure && HasAds && TreasureModel is { NewFlag: true } treasure && World.Scene.SceneSwitchController.IsQuiet
            && MessageBoxManager.Instance?.CurrentOpenMSG == "" && ScreenManagerEx.Instance?.GetPeekStateName() == ScreenStates.BattleEnterMenu)
        {
            checkNewTreasure = false;
            treasure.GetNewTreasureBox();
        }
    }
}
