using Drossmere.Content.Panels.PanelKit;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Screens.Map;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Core;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Map;

/// <summary>The road from house to house, and the expeditions along it.</summary>
internal static class MapPanels
{
    public static SceneObject Map()
    {
        var screen = Screen(ScreenStates.MapMenu, 0, new SceneObject("Land").Fill().Has(new Picture { Colour = 0x8FBF5A })).Model(nameof(MapViewModel));
        screen.Has(new MenuPanelItem { exitCommandPath = nameof(MapViewModel.CloseCommand) }).Content().With(
            List().Fill(66, 260, 66, 190).Items(nameof(MapViewModel.ChapterItemModels), Place),
            Sign("The road").At(Spot.Top, 0, 40, 640, 124),
            CloseButton().Command(nameof(MapViewModel.CloseCommand)).At(Spot.TopRight, 24, 40, 96, 96).ShowWhen(nameof(MapViewModel.ShowCloseBtn)),
            Button(Role.Free, "Go on").Named("Enter").Command(nameof(MapViewModel.EnterCommand)).At(Spot.Bottom, 0, 70, 460, 150).ShowWhen(nameof(MapViewModel.CanEnter)),
            Group("Expedition").ShowWhen(nameof(MapViewModel.ShowMission)).With(Dim(), Expedition()));
        return screen;
    }

    /// <summary>A new house: where the helicopter has taken everybody.</summary>
    public static SceneObject NewPlace() => MessageBoxes.Box(
        ScreenStates.NewChapterMessageBox,
        Sign("").Bind(nameof(MessageBoxViewModel.TitleText)),
        900,
        Icon("home").Bind(nameof(MessageBoxViewModel.IconName)).At(Spot.Top, 0, 130, 300, 300),
        Words("", Lettering.Body.Sized(42)).Bind(nameof(MessageBoxViewModel.YesText)).At(Spot.Top, 0, 450, 800, 200),
        Button(Role.Free, "Move in").Named("Yes").Command(nameof(MessageBoxViewModel.YesCommand)).At(Spot.Bottom, 0, 56, 440, 130));

    private static SceneObject Place() => Card().With(
        Tile("home", 0xFFDF8E, 0xF5B65A, 170).Bind(nameof(ChapterItemModel.IconName)).At(Spot.TopLeft, 22, 20, 170, 170),
        Words("", Lettering.Name, Align.Left).Bind(nameof(ChapterItemModel.Name)).At(Spot.TopLeft, 220, 18, 480, 56),
        Words("", Lettering.Note.Sized(30), Align.Left).Bind(nameof(ChapterItemModel.Description)).At(Spot.TopLeft, 220, 76, 480, 74),
        Row(10, Align.Left).At(Spot.TopLeft, 220, 160, 480, 30).Items(nameof(ChapterItemModel.LevelItemModels), Round),
        Icon("tick", 70).At(Spot.TopRight, 24, 16, 70, 70).ShowWhen(nameof(ChapterItemModel.AlwaysShowClear)),
        Button(Role.Chosen, "", null, 32).Named("Expedition").Bind(nameof(ChapterItemModel.Expedition)).Command(nameof(ChapterItemModel.OpenMissionMessageBox)).At(Spot.BottomRight, 20, 24, 220, 92).ShowWhen(nameof(ChapterItemModel.ShowChapterMission)).With(
            Badge().At(Spot.TopRight, -8, -12, 46, 46).ShowWhen(nameof(ChapterItemModel.RedPoint))));

    private static SceneObject Round() => Group("Round").Sized(110, 30).With(
        Bar(Role.Free, 0, height: 30).Share(nameof(LevelItemModel.TaskProgress)).Fill());

    private static SceneObject Expedition() => Panel().At(Spot.Middle, 0, 0, 940, 900).InnerModel(nameof(MapViewModel.CurChapterModel)).Has(new Opening()).With(
        Sign("").Bind(nameof(ChapterItemModel.Name)),
        Icon("map").Bind(nameof(ChapterItemModel.IconName)).At(Spot.Top, 0, 130, 260, 260),
        Words("", Lettering.Value.Sized(60)).Bind(nameof(ChapterItemModel.DiamondReward)).At(Spot.Top, 40, 410, 200, 80),
        Icon("diamond", 80).At(Spot.Top, -80, 410, 80, 80),
        Bar(Role.Chosen, 0).Share(nameof(ChapterItemModel.Progress)).Bind(nameof(ChapterItemModel.MissionTime)).At(Spot.Top, 0, 520, 640, 56),
        Button(Role.Free, "Send them off").Named("Start").Command(nameof(ChapterItemModel.StartMission)).At(Spot.Bottom, 0, 60, 460, 130).ShowWhen(nameof(ChapterItemModel.CanStart)),
        Button(Role.Commercial, "<icon=video> 30 min less").Named("Shorten").Command(nameof(ChapterItemModel.ReduceMissionTime)).At(Spot.Bottom, 0, 60, 500, 130).ShowWhen(nameof(ChapterItemModel.IsDoing)),
        Group("Claims").AcrossBottom(60, 130).ShowWhen(nameof(ChapterItemModel.CanClaim)).With(
            Button(Role.Gold, "Take").Named("Take").Command(nameof(ChapterItemModel.NormalClaim)).At(Spot.Bottom, -200, 0, 340, 130),
            Button(Role.Commercial, "<icon=video> x2").Named("Double").Command(nameof(ChapterItemModel.AdsClaim)).At(Spot.Bottom, 200, 0, 340, 130)),
        CloseButton().Command(nameof(ChapterItemModel.CloseCommand)));
}
