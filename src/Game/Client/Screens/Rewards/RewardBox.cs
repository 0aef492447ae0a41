using Drossmere.Core;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Game.Presentation.Audio;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.Screens.Rewards;

/// <summary>Shows what the player has just got. The first reward is the big one, the others lie below it; all fly home when the box closes.</summary>
public sealed class RewardBox : BindableObject
{
    private RewardBox(IReadOnlyList<Reward> rewards)
    {
        Main = new RewardItemModel(rewards[0]);
        foreach (var reward in rewards.Skip(1))
        {
            Others.Add(new RewardItemModel(reward));
        }
    }

    public RewardItemModel Main { get; }

    public ObservableList<RewardItemModel> Others { get; } = [];

    public bool HasOthers => Others.Count > 0;

    /// <summary>Opens the box, after a lesson or the one that may still be open. With nothing to show, <paramref name="closed"/> runs at once.</summary>
    public static void Show(IReadOnlyList<Reward> rewards, Action? closed = null)
    {
        if (rewards.Count == 0)
        {
            closed?.Invoke();
            return;
        }

        var box = new RewardBox(rewards);
        var args = new MessageBoxArgs
        {
            iconName = box.Main.IconName,
            messageText = box.Main.AmountDesc,
            context = box,
            resultCallback = _ => box.LetFly(),
            delayedCallback = _ => closed?.Invoke(),
        };
        if (MessageBoxManager.Instance.IsOpen(ScreenStates.RewardMessageBox) || !TutorialManager.Instance.IsTutorialIdle())
        {
            Turns.Instance.Answer(box, Open);
        }
        else
        {
            Open();
        }

        void Open()
        {
            MessageBoxManager.Instance.Open(ScreenStates.RewardMessageBox, args);
            GameAudioManager.Instance.PlaySingleAudio(AudioName.Fanfare);
        }
    }

    private void LetFly()
    {
        foreach (var reward in Others.Prepend(Main))
        {
            reward.CollectTrigger.Invoke(PlayableAction.Play);
        }

        GameAudioManager.Instance.PlaySingleAudio(Main.TargetType == TargetType.Diamond ? AudioName.GetDiamond : AudioName.GetGold);
    }
}
