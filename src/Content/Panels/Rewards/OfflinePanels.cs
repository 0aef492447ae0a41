/*
 * Builds two boxes for the time the player was away, both bound to OfflineIncomeViewModel. Income
 * shows the gold and the time it came from, and lets him take it once, twice or three times over.
 * Its plus button runs AddMaxOfflineTimeCommand; MoreTime offers a longer limit for a commercial
 * or for diamonds. Both read MaxOfflineDesc, so the limit is told in the same words in either box.
 */
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Game.Client.Screens.Offline;
using Drossmere.Game.Client.Shell;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Rewards;

/// <summary>What came together while the player was away, and the box that makes more of his absence count.</summary>
internal static class OfflinePanels
{
    /// <summary>
    /// Two notes share one place under the bar, and OverNormalMaxTime picks between them:
    /// MaxOfflineDesc while it is false, the text with MaxHours once it is true. Both conditions
    /// must keep naming the same property, or the notes overlap or vanish together. No close button
    /// is added here; Asking names ExitCommand, and the three ways below run commands of their own.
    /// </summary>
    public static SceneObject Income() => MessageBoxes.Prize(
        ScreenStates.OfflineIncomeMessageBox,
        Icon("prize-gold"),
        Sign().Localize(nameof(TranslationID.Offline_Title)),
        1090,
        Words(Lettering.Body.Sized(33)).Localize(nameof(TranslationID.Offline_Desc)).AcrossTop(370, 80, 50, 50),
        Words(Lettering.Reward).Bind(nameof(OfflineIncomeViewModel.OfflineGold), "<icon=gold> {0}").AcrossTop(444, 150, 60, 60).Flies(nameof(OfflineIncomeViewModel.GetRewardTrigger)),
        Icon("clock").At(Spot.TopLeft, 110, 616, 62, 62),
        Bar(Role.Chosen, 0).Share(nameof(OfflineIncomeViewModel.Progress)).Bind(nameof(OfflineIncomeViewModel.OfflineTime)).At(Spot.TopLeft, 184, 624, 570, 46),
        IconButton("plus", 88, Role.Free).Command(nameof(OfflineIncomeViewModel.AddMaxOfflineTimeCommand)).At(Spot.TopRight, 118, 604, 88, 88),
        Words(Lettering.Note).Bind(nameof(OfflineIncomeViewModel.MaxOfflineDesc)).At(Spot.TopLeft, 184, 678, 500, 44).HideWhen(nameof(OfflineIncomeViewModel.OverNormalMaxTime)),
        Words(Lettering.Note.In(Tone.Ink)).Localize("Offline_Full", nameof(OfflineIncomeViewModel.MaxHours)).At(Spot.TopLeft, 184, 678, 500, 44).ShowWhen(nameof(OfflineIncomeViewModel.OverNormalMaxTime)),
        Words(Lettering.Note.Sized(26)).Bind(nameof(OfflineIncomeViewModel.AddOfflineTimeBtnDesciption)).At(Spot.TopRight, 32, 694, 260, 60),
        Way(Role.Free, "×1", Button(Role.Free, size: 40).Named("Collect").Localize(nameof(TranslationID.Offline_Continue)).Command(nameof(OfflineIncomeViewModel.NormalOfflineIncome))).At(Spot.BottomLeft, 34, 56, 292, 240),
        Way(Role.Commercial, "×2", Watch(nameof(OfflineIncomeViewModel.AdOfflineIncome), size: 40)).At(Spot.Bottom, 0, 56, 292, 260),
        Way(Role.Diamonds, "×3", Button(Role.Diamonds, size: 40).Named("Buy").Bind(nameof(OfflineIncomeViewModel.OfflineRewardPrice), "<icon=diamond> {0}").Command(nameof(OfflineIncomeViewModel.BuyOfflineIncome))).At(Spot.BottomRight, 34, 56, 292, 240))
        .Model(nameof(OfflineIncomeViewModel)).Asking(nameof(OfflineIncomeViewModel.ExitCommand));

    /// <summary>
    /// The commands for more time are not those that pay out the income, though both sets sit on
    /// one type of model. The two buttons take 2 × 340 + 40 = 720 of the row.
    /// </summary>
    public static SceneObject MoreTime() => MessageBoxes.Box(
        ScreenStates.AddMaxOfflineTimeMessageBox,
        Sign().Localize("Offline_More"),
        760,
        Icon("clock").At(Spot.Top, 0, 104, 190, 190),
        Words(Lettering.Body.Sized(38)).Localize("Offline_More.Desc").AcrossTop(310, 130, 80, 80),
        Words(Lettering.Value.Sized(40).In(Tone.Gain)).Bind(nameof(OfflineIncomeViewModel.MaxOfflineDesc)).AcrossTop(450, 60, 80, 80),
        Row(40).AcrossBottom(56, 130).With(
            Watch(nameof(OfflineIncomeViewModel.WatchAdsAddOfflineTime)).Sized(340, 126),
            Button(Role.Diamonds).Named("Buy").Sized(340, 126).Bind(nameof(OfflineIncomeViewModel.DiamondCostNum), "<icon=diamond> {0}").Command(nameof(OfflineIncomeViewModel.CostDiamondCommand))),
        CloseButton().Command(nameof(OfflineIncomeViewModel.ExitCommand)))
        .Model(nameof(OfflineIncomeViewModel)).Leavable();
}
