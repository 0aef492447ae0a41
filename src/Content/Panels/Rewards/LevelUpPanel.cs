/*
 * Shows the present for playing on in two places, both bound to LevelUpViewModel. Ring gives a
 * button whose rim RingFace fills by FillAmount, with a badge once LevelUp is true. Box offers the
 * reward plain or threefold and reaches RewardModel through the helper Reward. What is shown is
 * decided by the view model; no state is kept here.
 */
using Drossmere.Content.Lessons;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Engine.Interface.Drawing;
using Drossmere.Game.Client.Screens.Rewards;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Rewards;

/// <summary>The present for playing on: the ring on the main screen that fills, and the box in which it is unwrapped.</summary>
internal static class LevelUpPanel
{
    /// <summary>
    /// ShowLevelUp governs the whole button, LevelUp just the badge on it. Ring and plate lie over
    /// the button and are untouchable, so that they don't take the tap meant for LevelUpCommand.
    /// </summary>
    public static SceneObject Ring() => Group("PresentPlace").Sized(134, 134).Model(nameof(LevelUpViewModel)).With(
        Offer("gift", Role.Gold).Named("Present").Command(nameof(LevelUpViewModel.LevelUpCommand)).Teaches(GuideStepType.ClickLevelUpReward).At(Spot.Middle, 0, 0, 134, 134).With(
            new SceneObject("Ring").Fill().Has(new RingFace()).Share(nameof(LevelUpViewModel.FillAmount)).Untouchable(),
            new SceneObject("Plate").At(Spot.Bottom, 0, -16, 100, 40).Has(new PlateFace()).With(
                Words(Lettering.Value.Sized(26)).Bind(nameof(LevelUpViewModel.LevelDesc))).Has(new HugWords { Margin = 15, Widest = 166 }).Untouchable(),
            Group("Ready").At(Spot.TopRight, -8, -14, 48, 48).ShowWhen(nameof(LevelUpViewModel.LevelUp)).With(Badge(height: 48).At(Spot.Middle, 0, 0, 48, 48))))
        .ShowWhen(nameof(LevelUpViewModel.ShowLevelUp));

    /// <summary>
    /// The two ways stand 190 to either side of the middle and are 340 wide, which leaves 40
    /// between them. HasBreak brings both the tag and the close button.
    /// </summary>
    public static SceneObject Box() => MessageBoxes.Prize(
        ScreenStates.LvUpRewardMessageBox,
        Reward(RewardParts.Prize()),
        Sign().Localize(nameof(TranslationID.LvUp_Title)),
        1010,
        Words(Lettering.Body.Sized(36)).Localize(nameof(TranslationID.LvUp_Up)).AcrossTop(384, 60, 60, 60),
        Reward(Words(Lettering.Reward).Bind(nameof(RewardItemModel.RewardDesc)).AcrossTop(460, 160, 60, 60).FliesHome()),
        Way(Role.Free, "×1", Button(Role.Free, size: 40).Named("Claim").Localize(nameof(TranslationID.Order_Claim)).Command(nameof(LevelUpViewModel.ClaimCommand))).At(Spot.Bottom, -190, 56, 340, 240).With(
            Tag(role: Role.Commercial, size: 25).Localize("LvUp_Break").At(Spot.Top, 0, -32, 100, 40).ShowWhen(nameof(LevelUpViewModel.HasBreak))),
        Way(Role.Commercial, "×3", Watch(nameof(LevelUpViewModel.AdClaimCommand), size: 40)).At(Spot.Bottom, 190, 56, 340, 260),
        CloseButton().Command(nameof(LevelUpViewModel.CloseCommand)).ShowWhen(nameof(LevelUpViewModel.HasBreak)))
        .Model(nameof(LevelUpViewModel)).Asking().Has(new Counters.Waiting());

    /// <summary>
    /// Prize takes picture and words as separate parts, so both are wrapped in a group of their own
    /// that switches to RewardModel.
    /// </summary>
    private static SceneObject Reward(SceneObject part) => Group("Reward").InnerModel(nameof(LevelUpViewModel.RewardModel)).With(part);

    /// <summary>Fills the rim of an offer clockwise.</summary>
    private sealed class RingFace : Picture
    {
        protected override void Draw(Painter painter)
        {
            var (centre, radius) = (Rect.Area.Centre, Rect.Width / 2);
            var track = Tone.Ink.WithAlpha(0.35f);
            // The track goes a full turn and is drawn first, so the filled part covers it.
            painter.Arc(centre, radius - 5, 13, 1, track, track);
            // A share outside 0 to 1 is cut off: 1.2 draws a full ring and no more.
            painter.Arc(centre, radius - 5, 13, Math.Clamp(FillAmount, 0, 1), Tone.Of(Role.Free).Light, Tone.Of(Role.Free).Main);
        }
    }
}
