using Drossmere.Content.Lessons;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Content.Panels.Rewards;
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Screens.Missions;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Rules.Data;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Progress;

/// <summary>The missions of the day with their chests, and the box in which a mission's reward is taken.</summary>
internal static class DailyMissionPanels
{
    public static SceneObject Menu() => Screen(ScreenStates.DailyMissionMenu, 0, Dim())
        .Model(nameof(DailyMissionViewModel)).Leavable(nameof(DailyMissionViewModel.CloseCommand))
        .WithContent(
            Counters.Build(),
            Panel().At(Spot.Middle, 0, -36, 1000, 1484).Has(new Opening()).With(
                Sign().Localize(nameof(TranslationID.DailyMission_Title)),
                Row(0).AcrossTop(90, 200, 40, 30).Items(nameof(DailyMissionViewModel.ActivityRewardModels), Chest),
                Words(Lettering.Note.Sized(32)).Localize(nameof(TranslationID.DailyMission_Refresh), nameof(DailyMissionViewModel.NextDesc)).AcrossTop(298, 46, 60, 60),
                Well().Fill(26, 44, 26, 356).With(
                    List().Fill(0, 4, 0, 4).Items(nameof(DailyMissionViewModel.DailyMissions), Mission)),
                CloseButton().Command(nameof(DailyMissionViewModel.CloseCommand))));

    public static SceneObject Reward() => MessageBoxes.Prize(
        ScreenStates.DailyRewardMessageBox,
        Item(RewardParts.Prize()),
        Sign().Localize("Missions.Reward"),
        1010,
        Group("Mission").InnerModel(nameof(DailyMissionViewModel.CurModel)).With(
            Words(Lettering.Body.Sized(38)).Bind(nameof(DailyMissionItemModel.MissionDesc)).AcrossTop(384, 60, 60, 60),
            Way(Role.Free, "×1", Button(Role.Free, size: 40).Named("Claim").Localize(nameof(TranslationID.Order_Claim)).Command(nameof(DailyMissionItemModel.ClaimCommand))).At(Spot.Bottom, -190, 56, 340, 240),
            Way(Role.Commercial, "×2", Watch(nameof(DailyMissionItemModel.AdClaimCommand), size: 40)).At(Spot.Bottom, 190, 56, 340, 260)),
        Item(Words(Lettering.Reward).Bind(nameof(RewardItemModel.RewardDesc)).AcrossTop(460, 160, 60, 60).FliesHome()))
        .Model(nameof(DailyMissionViewModel)).Asking().Has(new Counters.Waiting());

    private static SceneObject Item(SceneObject part) =>
        Group("Mission").InnerModel(nameof(DailyMissionViewModel.CurModel)).With(Group("Item").InnerModel(nameof(DailyMissionItemModel.CurReward)).With(part));

    /// <summary>A chest at the end of its stretch of the bar.</summary>
    private static SceneObject Chest() => new SceneObject("Chest").Sized(184, 200).With(
        Bar(Role.Gold, 0, height: 34).Share(nameof(ActivityItemModel.FillAmount)).At(Spot.Left, 0, -26, 156, 34),
        Group("Shut").At(Spot.Right, 0, 0, 124, 200).ShowFor(nameof(ActivityItemModel.State), (int)MissionState.Lock, (int)MissionState.Uncompleted).With(Lid()),
        Group("Ready").At(Spot.Right, 0, 0, 124, 200).ShowFor(nameof(ActivityItemModel.State), (int)MissionState.Completed).With(
            Rays(230).At(Spot.Middle, 0, 4, 230, 230),
            new SceneObject("Open").Fill().Has(new Picture { Colour = Colour.Clear }, new Bob()).Pressable().Command(nameof(ActivityItemModel.ClaimCommand)).With(
                Lid(),
                Badge().At(Spot.TopRight, -6, 24, 46, 46))),
        Group("Taken").At(Spot.Right, 0, 0, 124, 200).ShowFor(nameof(ActivityItemModel.State), (int)MissionState.Claimed).With(
            Group("Empty").With(Lid()).Has(new Greyed()),
            Icon("tick").At(Spot.Middle, 0, 0, 84, 84)),
        new SceneObject("Points").At(Spot.BottomRight, 20, 8, 84, 40).Has(new PlateFace()).With(
            Words(Lettering.Value.Sized(26)).Bind(nameof(ActivityItemModel.ActivityValue))));

    private static SceneObject Lid() => Icon("chest").Bind(nameof(ActivityItemModel.ItemID)).At(Spot.Middle, 0, 6, 118, 118);

    private static SceneObject Mission() => Card().Sized(916, 196).With(
        Group("Mission").InnerModel(nameof(DailyMissionItemModel.Mission)).With(
            Tile("missions", 0xFFDF8E, 0xF5B65A, 140).Bind(nameof(MissionItemModel.IconName)).At(Spot.TopLeft, 22, 22, 140, 140),
            Words(Lettering.Name.Sized(36), Align.Left).Bind(nameof(MissionItemModel.Description)).At(Spot.TopLeft, 184, 20, 452, 88),
            Bar(Role.Gold, 0).Share(nameof(MissionItemModel.Progress)).Bind(nameof(MissionItemModel.ProgressDesc)).At(Spot.TopLeft, 184, 118, 452, 42)),
        Row(14).At(Spot.TopRight, 18, 16, 244, 52).With(
            new SceneObject("Diamonds").Sized(110, 52).With(Words(Lettering.Value.Sized(36)).Bind($"{nameof(DailyMissionItemModel.CurReward)}.{nameof(RewardItemModel.RewardDesc)}")),
            new SceneObject("Points").Sized(110, 52).With(Words(Lettering.Value.Sized(36)).Bind(nameof(DailyMissionItemModel.ActivityValue), "<icon=chest>\u2009+{0}"))),
        Button(Role.Free).Named("TakeReward").Localize(nameof(TranslationID.Order_Claim)).Command(nameof(DailyMissionItemModel.ShowDetailCommand)).Teaches(GuideStepType.ClaimDialyMission).At(Spot.BottomRight, 20, 24, 236, 100)
            .ShowFor(nameof(DailyMissionItemModel.State), (int)MissionState.Completed),
        Button(Role.Neutral).Named("Go").Localize(nameof(TranslationID.DailyMission_Goto)).Command(nameof(DailyMissionItemModel.GoCommand)).At(Spot.BottomRight, 20, 24, 236, 100)
            .ShowFor(nameof(DailyMissionItemModel.State), (int)MissionState.Lock, (int)MissionState.Uncompleted),
        Icon("tick", 100).At(Spot.BottomRight, 88, 26, 100, 100).ShowFor(nameof(DailyMissionItemModel.State), (int)MissionState.Claimed));
}
