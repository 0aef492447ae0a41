/*
 * Builds two message boxes whose title, message and icon are bound by name to MessageBoxViewModel,
 * so the same tree serves any news or hint. Both take their button from Answer, which settles its
 * name, place and YesCommand but leaves the label open.
 */
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Core;
using Drossmere.Game.Client.Shell;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Lessons;

/// <summary>Boxes that announce what the player can do from now on, or explain something with a picture.</summary>
internal static class LessonPanels
{
    /// <summary>
    /// The label of the button comes from the model here, while Hint always takes it from the text
    /// "Hint.Yes".
    /// </summary>
    public static SceneObject Unlocked() => MessageBoxes.Prize(
        ScreenStates.SystemUnlockMessageBox,
        Icon("star").Bind(nameof(MessageBoxViewModel.IconName)),
        Sign().Bind(nameof(MessageBoxViewModel.TitleText)),
        780,
        Words(Lettering.Body.Sized(42)).Bind(nameof(MessageBoxViewModel.MessageText)).AcrossTop(380, 170, 80, 80),
        Answer().Bind(nameof(MessageBoxViewModel.YesText))).Leavable();

    public static SceneObject Hint() => MessageBoxes.Box(
        ScreenStates.TutorialHintMessageBox,
        Sign().Bind(nameof(MessageBoxViewModel.TitleText)),
        900,
        Well().At(Spot.Top, 0, 110, 820, 360).With(Icon("star").Bind(nameof(MessageBoxViewModel.IconName)).At(Spot.Middle, 0, 0, 300, 300).Has(new Bob())),
        Words(Lettering.Body.Sized(42)).Bind(nameof(MessageBoxViewModel.MessageText)).AcrossTop(500, 170, 80, 80),
        Answer().Localize("Hint.Yes")).Leavable();

    /// <summary>
    /// Sets no text, so a caller has to add Bind or Localize itself.
    /// </summary>
    private static SceneObject Answer() => Button(Role.Free).Named("Yes").Command(nameof(MessageBoxViewModel.YesCommand)).At(Spot.Bottom, 0, 60, 460, 130);
}
