/*
 * Builds what is shown while patients are treated on a side trip, and the two rewards that follow.
 * Progress and Reward are tied to RescueSurvivorViewModel; the doctor's bar and hints sit under an
 * inner model and follow his ScreenPos. TideReward reads its words and its command from
 * MessageBoxViewModel, which it does not set itself, and turns to BombRewardViewModel only for the
 * flight of diamonds.
 */
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Content.Panels.Rewards;
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Screens.Evacuation;
using Drossmere.Game.Client.Screens.Rescue;
using Drossmere.Game.Client.Shell;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.World;

/// <summary>What happens on a side trip: ten patients and one doctor, and the reward for the tide.</summary>
internal static class RescuePanels
{
    /// <summary>On the empty screen while patients are here: the clock, how many are well, and a hint to tap.</summary>
    public static SceneObject Progress() => Group("Rescue").Model(nameof(RescueSurvivorViewModel)).With(
        Group("Patients").ShowWhen(nameof(RescueSurvivorViewModel.ShowSaveProgress)).With(
            Pill("clock", "").Bind(nameof(RescueSurvivorViewModel.TimerNumber)).At(Spot.Top, -170, 70, 300, 92).Pops(),
            Pill("heart", "").Bind(nameof(RescueSurvivorViewModel.SurvivalNumber), "{0}/10").At(Spot.Top, 170, 70, 260, 92).Pops()),
        Group("Tap").ShowWhen(nameof(RescueSurvivorViewModel.ShowProcess)).With(
            Group("Doctor").InnerModel(nameof(RescueSurvivorViewModel.Doctor)).With(
                Group("Place").Sized(0, 0).Follow(nameof(CharacterItemModel.ScreenPos)).With(
                    Bar(Role.Free, 0, height: 34).Share(nameof(CharacterItemModel.TaskProgress)).At(Spot.Bottom, 0, 0, 170, 34),
                    Icon("teapot").At(Spot.Bottom, 0, 40, 84, 84).Has(new Bob()),
                    Group("Faster").At(Spot.Middle, 0, 40, 260, 260).With(Sparkles.On(nameof(CharacterItemModel.HintTrigger))))),
            Words(Lettering.Over(Tone.Ink, 64, 6)).Localize("Rescue.Tap").At(Spot.Bottom, 0, 220, 900, 90),
            Icon("hand").At(Spot.Bottom, 0, 70, 150, 150).Has(new Bob())))
        .Untouchable();

    /// <summary>Lets a value jump a little whenever it is another one.</summary>
    private static SceneObject Pops(this SceneObject pill)
    {
        // The jump is added to the object that holds the text, not to the pill. Hidden objects are
        // searched too, since the pill may not be showing yet when this runs, and a pill without
        // any text would fail here.
        pill.GetBelow<Text>(includeInactive: true)!.Object.Add(new PopsWhenNew());
        return pill;
    }

    /// <summary>
    /// Binds no value and offers no button. Untouchable is set on the panel, inside WithContent,
    /// and not on the screen with its dim ground.
    /// </summary>
    public static SceneObject Intro() => Screen(ScreenStates.RescueMessageBox, 0, Dim(0.3f))
        .WithContent(Panel().At(Spot.Middle, 0, 260, 940, 300).Has(new Opening()).With(
            Icon("Bram").At(Spot.Left, -8, 30, 320, 320).Has(new Bob()),
            Words(Lettering.Heading.Sized(56), Align.Left).Localize("Rescue").At(Spot.TopLeft, 340, 44, 560, 80),
            Words(Lettering.Body.Sized(40), Align.Left).Localize(nameof(TranslationID.TreatmentIcon)).At(Spot.TopLeft, 340, 130, 560, 110)).Untouchable());

    /// <summary>
    /// The count is passed as the name of a property, not as a number, so the model set at the end
    /// must be the one that has SavedNumber. Progress shows a different property, SurvivalNumber.
    /// </summary>
    public static SceneObject Reward() =>
        CountedRewardPanel.Build(ScreenStates.RescueRewardMessageBox, Icon("prize-diamonds"), "Rescue.Reward", "Rescue.Well", "heart", nameof(RescueSurvivorViewModel.SavedNumber))
            .Model(nameof(RescueSurvivorViewModel));

    /// <summary>The tide of the side trip sleeps.</summary>
    public static SceneObject TideReward() => MessageBoxes.Prize(
        ScreenStates.EndRewardMessageBox,
        Icon("prize-diamonds"),
        Sign().Bind(nameof(MessageBoxViewModel.TitleText)),
        900,
        Words(Lettering.Body.Sized(42)).Localize("Tide.AllAsleep").AcrossTop(390, 110, 70, 70),
        Group("Prize").Model(nameof(BombRewardViewModel)).With(
            Group("Flight").AcrossTop(510, 160, 60, 60).Flies(nameof(BombRewardViewModel.BranchMissionRewardTrigger), type: TargetType.Diamond)),
        Words(Lettering.Reward).Bind(nameof(MessageBoxViewModel.MessageText), "<icon=diamond> {0}").AcrossTop(510, 160, 60, 60),
        Button(Role.Free).Named("Claim").Localize("Tide.Reward.Yes").Command(nameof(MessageBoxViewModel.YesCommand)).At(Spot.Bottom, 0, 60, 440, 130)).Leavable(nameof(MessageBoxViewModel.YesCommand));
}
