using System.Globalization;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Rescue;
using Drossmere.Rules.Core;
using Drossmere.Rules.Core.Languages;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.Screens.Rescue;

/// <summary>What is seen while patients are treated against the clock, and the reward for those who are well again.</summary>
public sealed class RescueSurvivorViewModel : BindableObject, IViewModel
{
    private const double CountStep = 0.1;

    private Routine? counting;
    private bool isSkipped;

    /// <summary>Diamonds that the open box promises.</summary>
    private int unpaid;

    public RescueSurvivorViewModel()
    {
        ClaimCommand = new RelayCommand(Claim);
        QuickCommand = new RelayCommand(() => (isSkipped, ShowQuickButton) = (true, false));
    }

    /// <summary>How many are well again.</summary>
    public string SurvivalNumber { get; set => SetProperty(ref field, value); } = "0";

    /// <summary>The time that is left.</summary>
    public string TimerNumber { get; private set => SetProperty(ref field, value); } = "00:00:00";

    /// <summary>Diamonds, counted up.</summary>
    public string RewardCount { get; private set => SetProperty(ref field, value); } = "0";

    /// <summary>Those who were saved, counted up before the reward.</summary>
    public string SavedNumber { get; private set => SetProperty(ref field, value); } = "0";

    public string TreatmentIcon => Localization.Instance.Get(nameof(TreatmentIcon)) ?? "";

    /// <summary>Patients are coming, or are here.</summary>
    public bool ShowSaveProgress { get; private set => SetProperty(ref field, value); }

    /// <summary>The counting can still be skipped.</summary>
    public bool ShowQuickButton { get; private set => SetProperty(ref field, value); } = true;

    /// <summary>They are being treated: taps help.</summary>
    public bool ShowProcess { get; set => SetProperty(ref field, value); }

    /// <summary>Who treats them.</summary>
    public CharacterItemModel? Doctor { get; set => SetProperty(ref field, value); }

    public PlayableTrigger GetRewardTrigger { get; } = new();

    public ICommand ClaimCommand { get; }

    public ICommand QuickCommand { get; }

    private static MessageBoxManager? Boxes => MessageBoxManager.Instance;

    public void Initialize()
    {
        Localization.Instance.LanguageChanged += NotifyAllPropertiesChanged;
        App.Current.Quitting += PayReward;
    }

    public void Release()
    {
        Localization.Instance.LanguageChanged -= NotifyAllPropertiesChanged;
        App.Current.Quitting -= PayReward;
    }

    public void RefreshTimerText(int seconds) => TimerNumber = TimeUtility.Countdown(TimeSpan.FromSeconds(seconds));

    internal void Begin(int seconds)
    {
        RefreshTimerText(seconds);
        (SurvivalNumber, RewardCount, SavedNumber, ShowQuickButton, ShowSaveProgress) = ("0", "0", "0", true, true);
    }

    /// <summary>However the box is left, the reward is paid and the rescue ends.</summary>
    internal void OpenReward(int saved)
    {
        (ShowProcess, ShowSaveProgress, isSkipped, unpaid) = (false, false, saved == 0, saved);
        counting = TimeService.Instance?.StartTask(CountUp(saved));
        Boxes?.Open(ScreenStates.RescueRewardMessageBox, new MessageBoxArgs { delayedCallback = _ => End() });
    }

    /// <summary>The level is being left: nothing of the rescue stays on the screen.</summary>
    internal void Leave()
    {
        counting?.Stop();
        (ShowProcess, ShowSaveProgress, Doctor) = (false, false, null);
        if (ScreenManagerEx.Instance?.GetPeekStateName() == ScreenStates.EmptyMenu)
        {
            ScreenManagerEx.Instance.PopState();
        }
    }

    private void Claim()
    {
        if (unpaid > 0)
        {
            GetRewardTrigger.Invoke(PlayableAction.Play);
        }

        Boxes?.Close(ScreenStates.RescueRewardMessageBox, true, MessageBoxResult.Cancel);
    }

    /// <summary>Also for those who end the game before the box.</summary>
    private void PayReward()
    {
        if (unpaid > 0)
        {
            ClientService.Instance.ServerService?.SavaRescueSurvivorDiamond(unpaid);
            unpaid = 0;
        }
    }

    private void End()
    {
        PayReward();
        SaveSurvivorController.Instance?.ResetMission();
        Leave();
    }

    private IEnumerator<Wait> CountUp(int saved)
    {
        foreach (var show in new Action<string>[] { text => SavedNumber = text, text => RewardCount = text })
        {
            for (var number = 1; number <= saved && !isSkipped; number++)
            {
                show(number.ToString(CultureInfo.InvariantCulture));
                yield return Wait.Seconds(CountStep);
            }

            show(saved.ToString(CultureInfo.InvariantCulture));
        }

        ShowQuickButton = false;
    }
}
