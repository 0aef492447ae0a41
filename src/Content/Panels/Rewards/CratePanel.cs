/*
 * Offers the content of a crate for a commercial or for diamonds, in a prize box bound to
 * FreeGoodsViewModel.
 */
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Game.Client.Screens.Crates;
using Drossmere.Game.Client.Shell;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Rewards;

/// <summary>A crate has come from the sky: what is in it, and two ways to open it.</summary>
internal static class CratePanel
{
    /// <summary>
    /// The two ways to pay take 2 × 360 + 40 = 760 of the row. Asking and the close button name the
    /// same CloseCommand, so that both ways of leaving reach the model alike; change them together.
    /// </summary>
    public static SceneObject Build() => MessageBoxes.Prize(
        ScreenStates.FreeGoodsMessageBox,
        Icon("prize-crate"),
        Sign().Localize(nameof(TranslationID.Airdrop_Title)),
        900,
        Words(Lettering.Body).Localize("Airdrop.Desc").AcrossTop(374, 84, 80, 80),
        Words(Lettering.Reward).Bind(nameof(FreeGoodsViewModel.RewardNumber), "<icon=gold> {0}").AcrossTop(462, 160, 60, 60),
        Row(40).AcrossBottom(56, 130).With(
            Watch(nameof(FreeGoodsViewModel.FreeGetCommand)).Sized(360, 126),
            Button(Role.Diamonds).Named("Buy").Sized(360, 126).Bind(nameof(FreeGoodsViewModel.DiamondCostNum), "<icon=diamond> {0}").Command(nameof(FreeGoodsViewModel.CostDiamondCommand))),
        CloseButton().Command(nameof(FreeGoodsViewModel.CloseCommand)))
        .Model(nameof(FreeGoodsViewModel)).Asking(nameof(FreeGoodsViewModel.CloseCommand));
}
