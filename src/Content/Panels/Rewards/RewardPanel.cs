/*
 * Shows a reward just received, and beneath it either the further ones or a description. The data
 * comes from the Context of the message box, which has to be a RewardBox for the bindings to find
 * their values.
 */
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Core;
using Drossmere.Game.Client.Screens.Rewards;
using Drossmere.Game.Client.Shell;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Rewards;

/// <summary>What the player has just got, large; the counters wait until he has closed the box and everything has flown home.</summary>
internal static class RewardPanel
{
    /// <summary>
    /// Row and description take the same place; HasOthers shows one and hides the other. The row is
    /// 150 high, the default size of RewardParts.Tile.
    /// </summary>
    public static SceneObject Build() => MessageBoxes.Prize(
        ScreenStates.RewardMessageBox,
        Reward(RewardParts.Prize()),
        Sign().Localize("Reward.Title"),
        950,
        Reward(
            Words(Lettering.Reward).Bind(nameof(RewardItemModel.RewardDesc)).AcrossTop(386, 160, 60, 60)
                .FliesHome()),
        Group("Box").InnerModel(nameof(MessageBoxViewModel.Context)).With(
            Row(24).AcrossTop(572, 150, 40, 40).Items(nameof(RewardBox.Others), Other).ShowWhen(nameof(RewardBox.HasOthers)),
            Words(Lettering.Body).Bind($"{nameof(RewardBox.Main)}.{nameof(RewardItemModel.Description)}").AcrossTop(574, 110, 110, 110).HideWhen(nameof(RewardBox.HasOthers))),
        Button(Role.Free).Named("Claim").Localize("Reward.Yes").Command(nameof(MessageBoxViewModel.YesCommand)).At(Spot.Bottom, 0, 50, 440, 126))
        .Leavable().Has(new Counters.Waiting());

    /// <summary>
    /// Goes down two models, Context and then its Main, so that the parts can bind straight to
    /// RewardItemModel.
    /// </summary>
    private static SceneObject Reward(params ReadOnlySpan<SceneObject?> parts) =>
        Group("Box").InnerModel(nameof(MessageBoxViewModel.Context)).With(Group("Reward").InnerModel(nameof(RewardBox.Main)).With(parts));

    private static SceneObject Other() => RewardParts.Tile().FliesHome();
}
