using Drossmere.Content.Panels.PanelKit;
using Drossmere.Core;
using Drossmere.Game.Client.Screens.Rewards;
using Drossmere.Game.Client.Shell;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Rewards;

/// <summary>The box of a <see cref="CountedRewardViewModel"/>.</summary>
internal static class CountedRewardPanel
{
    /// <param name="title">The key of its title, and with ".Yes" that of the answer; <paramref name="praise"/> is that of the words above the numbers.</param>
    /// <param name="deeds">Where the model counts what was done; <paramref name="icon"/> stands before it.</param>
    public static SceneObject Build(string state, SceneObject picture, string title, string praise, string icon, string deeds) => MessageBoxes.Prize(
        state,
        picture,
        Sign().Localize(title),
        1010,
        Words(Lettering.Body.Sized(42)).Localize(praise).AcrossTop(384, 60, 60, 60),
        Words(Lettering.Value.Sized(64)).Bind(deeds, $"<icon={icon}> {{0}}").AcrossTop(446, 90, 60, 60),
        Words(Lettering.Reward).Bind(nameof(CountedRewardViewModel.RewardCount), "<icon=diamond> {0}").AcrossTop(550, 160, 60, 60).Flies(nameof(CountedRewardViewModel.GetRewardTrigger), type: TargetType.Diamond).ShowWhen(nameof(CountedRewardViewModel.HasReward)),
        Button(Role.Neutral).Named("Skip").Localize("Tide.Skip").Command(nameof(CountedRewardViewModel.QuickCommand)).At(Spot.Bottom, 0, 70, 440, 130).ShowWhen(nameof(CountedRewardViewModel.ShowQuickButton)),
        Button(Role.Free).Named("Claim").Localize($"{title}.Yes").Command(nameof(CountedRewardViewModel.ClaimCommand)).At(Spot.Bottom, 0, 70, 440, 130).HideWhen(nameof(CountedRewardViewModel.ShowQuickButton))).Leavable(nameof(CountedRewardViewModel.LeaveCommand));
}
