/*
 * Shows name, picture and description of one reward in a plain box bound to
 * ItemUnlockDetailViewModel.
 */
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Core;
using Drossmere.Game.Client.Shell;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Rewards;

/// <summary>Tells what a reward is, after a tap on it.</summary>
internal static class DetailPanel
{
    /// <summary>
    /// The group switches to ItemDetail, so its three parts bind to IItemDetail; the close button
    /// stands outside it, because ExitCommand belongs to the outer model.
    /// </summary>
    public static SceneObject Build() => MessageBoxes.Box(
        ScreenStates.UnlockDetailMessageBox,
        Group("Item").InnerModel(nameof(ItemUnlockDetailViewModel.ItemDetail)).With(
            Sign().Bind(nameof(IItemDetail.ItemName)),
            Icon("gift").Bind(nameof(IItemDetail.IconName)).At(Spot.Top, 0, 110, 230, 230),
            Words(Lettering.Body.Sized(40)).Bind(nameof(IItemDetail.Description)).At(Spot.Top, 0, 360, 820, 150)),
        560,
        CloseButton().Command(nameof(ItemUnlockDetailViewModel.ExitCommand)))
        .Model(nameof(ItemUnlockDetailViewModel)).Leavable(nameof(ItemUnlockDetailViewModel.ExitCommand));
}
