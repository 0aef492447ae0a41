using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Game.Client.Screens.Rewards;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Rescue;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.Screens.Rescue;

/// <summary>What is seen while patients are treated against the clock, and the reward for those who are well again.</summary>
public sealed class RescueSurvivorViewModel() : CountedRewardViewModel(ScreenStates.RescueRewardMessageBox)
{
    /// <summary>How many are well again.</summary>
    public string SurvivalNumber { get; set => SetProperty(ref field, value); } = "0";

    /// <summary>The time that is left.</summary>
    public string TimerNumber { get; private set => SetProperty(ref field, value); } = "00:00:00";

    /// <summary>Those who were saved, counted up before the reward.</summary>
    public string SavedNumber { get; private set => SetProperty(ref field, value); } = "0";

    public string TreatmentIcon => Localization.Instance.Get(nameof(TreatmentIcon)) ?? "";

    /// <summary>Patients are coming, or are here.</summary>
    public bool ShowSaveProgress { get; private set => SetProperty(ref field, value); }

    /// <summary>They are being treated: taps help.</summary>
    public bool ShowProcess { get; set => SetProperty(ref field, value); }

    /// <summary>Who treats them.</summary>
    public CharacterItemModel? Doctor { get; set => SetProperty(ref field, value); }

    public void RefreshTimerText(int seconds) => TimerNumber = TimeUtility.Countdown(TimeSpan.FromSeconds(seconds));

    internal void Begin(int seconds)
    {
        RefreshTimerText(seconds);
        (SurvivalNumber, ShowSaveProgress) = ("0", true);
    }

    /// <summary>A diamond for each who is well again.</summary>
    internal void OpenReward(int saved)
    {
        (ShowProcess, ShowSaveProgress) = (false, false);
        OpenReward(saved, saved);
    }

    /// <summary>The level is being left: nothing of the rescue stays on the screen.</summary>
    internal void Leave()
    {
        StopCounting();
        (ShowProcess, ShowSaveProgress, Doctor) = (false, false, null);
        if (ScreenManagerEx.Instance.GetPeekStateName() == ScreenStates.EmptyMenu)
        {
            ScreenManagerEx.Instance.PopState();
        }
    }

    protected override void ShowDeeds(string number) => SavedNumber = number;

    protected override void Pay(int diamonds) => ClientService.Instance.ServerService?.SavaRescueSurvivorDiamond(diamonds);

    protected override void End()
    {
        SaveSurvivorController.Instance?.ResetMission();
        Leave();
    }
}
