/*
 * Shows a bought treasure box in three steps: shut, shaking, open. OpenMessageBox fills the list
 * and resets the state before the box appears, Open starts the shaking, and a scheduled action
 * reveals the rewards after RevealTime. LetFly hangs on the box's state event, so Initialize must
 * have run for the rewards to fly.
 */
using Drossmere.Core;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Presentation.Audio;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;

namespace Drossmere.Game.Client.Screens.Shop;

/// <summary>A treasure box, shut at first, and what is in it.</summary>
public sealed class TreasureBoxViewModel : BindableObject, IViewModel
{
    /// <summary>Seconds in which the box shakes before its lid flies up.</summary>
    private const double RevealTime = 0.75;

    private TreasureBoxData? nestData;
    /// <summary>
    /// True only while the box shakes. Together with ShowRewards it disables OpenCommand from the
    /// first click on, so the opening cannot be started twice.
    /// </summary>
    private bool inOpen;

    public TreasureBoxViewModel()
    {
        OpenCommand = new RelayCommand(Open, () => !inOpen && !ShowRewards);
        CloseCommand = new RelayCommand(Close);
    }

    /// <summary>How the box looks.</summary>
    public string Skin => nestData?.Skin ?? "";

    public ObservableList<RewardItemModel> RewardList { get; } = [];

    /// <summary>It is open.</summary>
    public bool ShowRewards { get; private set => SetProperty(ref field, value); }

    /// <summary>It begins to shake.</summary>
    public PlayableTrigger OpenTrigger { get; } = new();

    public ICommand OpenCommand { get; }

    public ICommand CloseCommand { get; }

    public void Initialize() => MessageBoxManager.Instance.RegisterStateEvent(ScreenStates.TreasureBoxMessageBox, null, LetFly);

    public void Release() => MessageBoxManager.Instance.UnregisterStateEvent(ScreenStates.TreasureBoxMessageBox, null, LetFly);

    /// <summary>Shows a box with what the player has got in it.</summary>
    public void OpenMessageBox(TreasureBoxData box, IReadOnlyList<Reward> rewards)
    {
        // Nothing to show, so no box opens and the previous contents stay.
        if (rewards.Count == 0)
        {
            return;
        }

        nestData = box;
        RewardList.Clear();
        foreach (var reward in rewards)
        {
            RewardList.Add(new RewardItemModel(reward));
        }

        (ShowRewards, inOpen) = (false, false);
        // Skin is read from nestData and has no setter to announce the change.
        NotifyPropertyChanged(nameof(Skin));
        MessageBoxManager.Instance.Open(ScreenStates.TreasureBoxMessageBox);
    }

    private void Open()
    {
        inOpen = true;
        AnalyticsManager.Instance.SendGuide("209");
        OpenTrigger.Invoke(PlayableAction.Play);
        GameAudioManager.Instance.PlaySingleAudio(AudioName.ChestOpen);
        // Both flags change together: the rewards appear as the shaking ends, and OpenCommand
        // stays disabled because ShowRewards takes over from inOpen.
        TimeService.Instance?.StartTask(TimeService.CreateScheduledAction(() => (ShowRewards, inOpen) = (true, false), RevealTime));
    }

    private static void Close()
    {
        MessageBoxManager.Instance.CloseIfOpen(ScreenStates.TreasureBoxMessageBox);
        AnalyticsManager.Instance.SendGuide("210");
    }

    private void LetFly()
    {
        foreach (var reward in RewardList)
        {
            reward.CollectTrigger.Invoke(PlayableAction.Play);
        }
    }
}
