/*
 * Builds the menu of the round's missions and the banner for a finished one. Build lays out a
 * header with name, description and progress, and below it a list whose rows come from Mission; a
 * row fills its own strip of rewards from Reward. Build and Banner bind to the same type of model,
 * BuildingProgressViewModel, while a row binds to a ProgressMissionModel and, inside it, to a
 * MissionItemModel. The code keeps no state, so what is seen changes with the models.
 */
using Drossmere.Content.Lessons;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Screens.Progress;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Rules.Data;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Progress;

/// <summary>The missions of the round, with what they bring; and the banner that names one when it comes true.</summary>
internal static class ProgressPanel
{
    /// <summary>
    /// The close button and Leavable name the same command, so both ways out end in CloseCommand.
    /// The header ends at 286 (its tile stands at 96 and is 190 high) and the well leaves 338 free
    /// for it, so a taller header needs a larger margin there.
    /// </summary>
    public static SceneObject Build() => Screen(ScreenStates.BuildProgressMenu, 0, Dim())
        .Model(nameof(BuildingProgressViewModel)).Leavable(nameof(BuildingProgressViewModel.CloseCommand))
        .WithContent(
            Counters.Build(),
            Panel().At(Spot.Middle, 0, -20, 1000, 1140).Has(new Opening()).With(
                Sign().Localize(nameof(TranslationID.MainMission_Title)),
                Tile("building", 0xBFE9E4, 0x63C3BB, 190).Bind(nameof(BuildingProgressViewModel.IconName)).At(Spot.TopLeft, 48, 96, 190, 190).With(
                    Tag().Bind(nameof(BuildingProgressViewModel.ChapterTitle)).At(Spot.Bottom, 0, -16, 80, 46)),
                Words(Lettering.Heading, Align.Left).Bind(nameof(BuildingProgressViewModel.TitleName)).At(Spot.TopLeft, 270, 82, 680, 60),
                Words(Lettering.Note.Sized(32), Align.Left).Bind(nameof(BuildingProgressViewModel.Description)).At(Spot.TopLeft, 270, 142, 680, 82),
                Bar(Role.Free, 0, height: 50).Share(nameof(BuildingProgressViewModel.TaskProgress)).Localize("Round.Goals", nameof(BuildingProgressViewModel.TaskProgressDesc)).At(Spot.TopLeft, 270, 234, 680, 50),
                Well().Fill(26, 44, 26, 338).With(
                    List().Fill(0, 4, 0, 4).Items(nameof(BuildingProgressViewModel.CurMissionItemModels), Mission)),
                CloseButton().Command(nameof(BuildingProgressViewModel.CloseCommand))));

    /// <summary>Comes from below the plate with the round's name.</summary>
    public static SceneObject Banner() => Group("Banner").Model(nameof(BuildingProgressViewModel)).With(
        Group("Done").ShowWhen(nameof(BuildingProgressViewModel.ShowComplete)).With(
            Kit.Toast("", "tick").Bind(nameof(BuildingProgressViewModel.CompleteName)).At(Spot.Top, 0, 258, 400, 84))).Untouchable();

    /// <summary>
    /// The group in the middle switches to the inner Mission model. The claim button stays outside
    /// it, since ClaimCommand belongs to the row's own model, and so reaches the state by the path
    /// Mission.State. Tick and button share the lower right corner and exclude each other: Claimed
    /// shows the tick; Lock, Uncompleted and Completed show the button. A new MissionState shows
    /// neither until it is listed here.
    /// </summary>
    private static SceneObject Mission() => Card().Sized(916, 236).Flies(nameof(ProgressMissionModel.GetRewardTrigger), nameof(ProgressMissionModel.TargetType), nameof(ProgressMissionModel.RewardReach), nameof(ProgressMissionModel.FlyingIcon)).With(
        Words(Lettering.Name.Sized(38), Align.Left).Bind(nameof(ProgressMissionModel.Description)).At(Spot.TopLeft, 208, 26, 436, 104),
        Row().At(Spot.TopRight, 20, 26, 226, 56).Items(nameof(ProgressMissionModel.CurRewardItemModels), Reward),
        Group("Mission").InnerModel(nameof(ProgressMissionModel.Mission)).With(
            Tile("missions", 0xFFDF8E, 0xF5B65A).Bind(nameof(MissionItemModel.IconName)).At(Spot.TopLeft, 24, 26, 160, 160),
            Bar(Role.Gold, 0).Share(nameof(MissionItemModel.Progress)).Bind(nameof(MissionItemModel.ProgressDesc)).At(Spot.TopLeft, 208, 146, 436, 42),
            Icon("tick", 110).At(Spot.BottomRight, 78, 32, 110, 110).ShowFor(nameof(MissionItemModel.State), (int)MissionState.Claimed)),
        Button(Role.Free).Named("Claim").Localize(nameof(TranslationID.Order_Claim)).Command(nameof(ProgressMissionModel.ClaimCommand)).At(Spot.BottomRight, 20, 32, 226, 112).Teaches(GuideStepType.ClaimProgressRewrad)
            .ShowFor($"{nameof(ProgressMissionModel.Mission)}.{nameof(MissionItemModel.State)}", (int)MissionState.Lock, (int)MissionState.Uncompleted, (int)MissionState.Completed));

    /// <summary>
    /// The picture is clear, so a reward is seen as its words alone, yet the 110 by 56 around them
    /// take the tap that shows its detail.
    /// </summary>
    private static SceneObject Reward() => new SceneObject("Reward").Sized(110, 56).Has(new Picture { Colour = Colour.Clear }).Pressable().Command(nameof(RewardItemModel.ShowDetailCommand)).With(
        Words(Lettering.Value.Sized(40)).Bind(nameof(RewardItemModel.RewardDesc)));
}
