/*
 * Builds the map screen, with the land from MapCanvas behind it, and the box that announces a new
 * house. The card at the bottom and the expedition box over it both take
 * MapViewModel.CurChapterModel as their inner model, so they show the same house and run the same
 * commands. Deeds and Journey are laid out once and used by both in different sizes, with the
 * flags CanStart, IsDoing and CanClaim choosing what is seen. MapCanvas draws on this class in
 * turn: it takes its stars from Star, and its names fade according to HeaderDepth and CardTop.
 */
using Drossmere.Content.Lessons;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Core;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Screens.Map;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Map;

/// <summary>The road from house to house, and the expeditions along it.</summary>
internal static class MapPanels
{
    /// <summary>From the upper edge to where the land begins to be free, and from the lower one.</summary>
    public const float HeaderDepth = 196;
    /// <summary>
    /// Comes to 336 + 32 = 368. The card stands 28 above the lower edge and so ends at 364, which
    /// leaves 4 between it and where the land counts as free.
    /// </summary>
    public const float CardTop = CardHeight + 32;

    /// <summary>
    /// PlaceCard takes its height from here and CardTop is derived from it, so a taller card also
    /// makes the names on the land fade higher up.
    /// </summary>
    private const float CardHeight = 336;

    /// <summary>
    /// The order is that of the layers: the land, then header, card and buttons, then the
    /// expedition with its dimmed ground, which therefore covers the rest. "Go in" runs the same
    /// CloseCommand as the home button, since the player enters his present place by leaving the
    /// map; only "Enter" has a command of its own. Both large buttons stand on the same spot, so
    /// ShowGoInBtn and CanEnter are expected not to be true together.
    /// </summary>
    public static SceneObject Map() => Screen(ScreenStates.MapMenu, 0, MapCanvas.Build())
        .Model(nameof(MapViewModel)).Leavable(nameof(MapViewModel.CloseCommand))
        .WithContent(
            Header(),
            IconButton("home", 112).Named("Home").Command(nameof(MapViewModel.CloseCommand)).At(Spot.TopLeft, 28, 48, 112, 112).ShowWhen(nameof(MapViewModel.ShowCloseBtn)),
            PlaceCard(),
            FlyOut().ShowWhen(nameof(MapViewModel.ShowGoInBtn)),
            Way(Role.Free, "Map.GoIn", "Go in").Command(nameof(MapViewModel.CloseCommand)).ShowWhen(nameof(MapViewModel.ShowGoInBtn)),
            Way(Role.Free, "Map.GoOn", "Enter").Command(nameof(MapViewModel.EnterCommand)).ShowWhen(nameof(MapViewModel.CanEnter)))
        .With(Group("Expedition").ShowWhen(nameof(MapViewModel.ShowMission)).With(Dim().Has(new LeavesWhenTapped()), Group("Place").Has(new SafePlace()).With(Expedition())));

    /// <summary>A new house: where the helicopter has taken everybody.</summary>
    public static SceneObject NewPlace() => MessageBoxes.Prize(
        ScreenStates.NewChapterMessageBox,
        Icon("home").Bind(nameof(MessageBoxViewModel.IconName)),
        Sign().Bind(nameof(MessageBoxViewModel.TitleText)),
        760,
        Words(Lettering.Body.Sized(44)).Bind(nameof(MessageBoxViewModel.YesText)).AcrossTop(390, 130, 90, 90),
        Button(Role.Free).Named("Yes").Localize("Map.Wonderful").Command(nameof(MessageBoxViewModel.YesCommand)).At(Spot.Bottom, 0, 60, 460, 136)).Leavable(nameof(MessageBoxViewModel.YesCommand));

    /// <summary>What the road is called, and how much of it lies behind the player.</summary>
    private static SceneObject Header() => Panel("Header").At(Spot.Top, 0, 36, 720, 156).With(
        Words(Lettering.Heading).Localize("Map.Title").AcrossTop(14, 62, 40, 40),
        Bar(Role.Gold, 0, height: 44).Share(nameof(MapViewModel.RoadProgress)).Bind(nameof(MapViewModel.RoadProgressDesc)).At(Spot.Top, 22, 82, 540, 44),
        Icon("star", 76).At(Spot.Top, -256, 62, 76, 76)).Untouchable().Has(new Counters.GivesWay());

    /// <summary>The place that the player has tapped, and where he is until he does.</summary>
    private static SceneObject PlaceCard() => Panel("Place").AcrossBottom(28, CardHeight, 24, 24).InnerModel(nameof(MapViewModel.CurChapterModel)).With(
        Tile("lock", 0xFFE7B0, 0xF5BE73, 200).Bind(nameof(ChapterItemModel.IconName)).At(Spot.TopLeft, 32, 30, 200, 200),
        Words(Lettering.Heading.Sized(48), Align.Left).Bind(nameof(ChapterItemModel.Name)).At(Spot.TopLeft, 260, 22, 480, 62),
        Tag(role: Role.Gold, size: 30).Localize("Map.Here").At(Spot.TopRight, 34, 32, 100, 46).ShowWhen(nameof(ChapterItemModel.IsHere)),
        Tag(role: Role.Free, size: 30).Localize("Map.Done").At(Spot.TopRight, 34, 32, 100, 46).ShowWhen(nameof(ChapterItemModel.AlwaysShowClear)),
        Words(Lettering.Note.Sized(32), Align.Left).Bind(nameof(ChapterItemModel.Description)).At(Spot.TopLeft, 260, 82, 730, 70),
        Row(4, Align.Left).At(Spot.TopLeft, 256, 156, 360, 72).Items(nameof(ChapterItemModel.LevelItemModels), () => Star(72)).ShowWhen(nameof(ChapterItemModel.IsKnown)),
        Group("Abroad").ShowWhen(nameof(ChapterItemModel.ShowChapterMission)).With(
            Journey().At(Spot.BottomLeft, 34, 38, 400, 46),
            Words(Lettering.Value.Sized(42)).Bind(nameof(ChapterItemModel.DiamondReward), "<icon=diamond> +{0}").At(Spot.BottomLeft, 440, 34, 130, 54).Flies(nameof(ChapterItemModel.GetRewardTrigger), type: TargetType.Diamond),
            Deeds(410, 140, 36).At(Spot.BottomRight, 34, 34, 410, 140).With(
                Badge().At(Spot.TopRight, -8, -12, 50, 50).ShowWhen(nameof(ChapterItemModel.RedPoint)))));

    /// <summary>What the player can do about an expedition: send somebody, let him hurry, take what he has brought.</summary>
    private static SceneObject Deeds(float width, float height, float size) => Group("Deeds").With(
        Button(Role.Free, size: size).Named("Start").Bind(nameof(ChapterItemModel.Expedition)).Command(nameof(ChapterItemModel.StartMission)).Fill().ShowWhen(nameof(ChapterItemModel.CanStart)),
        Button(Role.Commercial, size: size).Named("Shorten").Bind(nameof(ChapterItemModel.Hurry)).Command(nameof(ChapterItemModel.ReduceMissionTime)).Fill().ShowWhen(nameof(ChapterItemModel.IsDoing)),
        Button(Role.Free, size: size).Named("Take").Bind(nameof(ChapterItemModel.Expedition)).Command(nameof(ChapterItemModel.NormalClaim)).At(Spot.Left, 0, 0, width * 0.49f, height).ShowWhen(nameof(ChapterItemModel.CanClaim)),
        Button(Role.Commercial, size: size).Named("Double").Localize("Map.Double").Command(nameof(ChapterItemModel.AdsClaim)).At(Spot.Right, 0, 0, width * 0.49f, height).ShowWhen(nameof(ChapterItemModel.CanClaim)));

    /// <summary>How long an expedition takes, or still takes; then, that whoever went is back.</summary>
    private static SceneObject Journey() => Group("Journey").With(
        Bar(Role.Chosen, 0).Share(nameof(ChapterItemModel.Progress)).Bind(nameof(ChapterItemModel.MissionTime)).Fill().HideWhen(nameof(ChapterItemModel.CanClaim)),
        Words(Lettering.Value.In(Tone.Gain)).Localize("Map.Back").Fill().ShowWhen(nameof(ChapterItemModel.CanClaim)));

    /// <summary>How soon the helicopter can come.</summary>
    private static SceneObject FlyOut() => Group("Fly out").At(Spot.BottomLeft, 58, 66, 560, 46).With(
        Group("Progress").Model(PlayerCharacter.BindingName).With(
            Bar(Role.Free, 0).Share(nameof(PlayerCharacter.BuildingComletion)).Bind(nameof(PlayerCharacter.CompletionDesc)).Fill()),
        Icon("helicopter", 84).At(Spot.Right, -26, 14, 84, 84));

    /// <summary>The large button on the card.</summary>
    private static SceneObject Way(Role role, string text, string name) => Button(role, size: 50).Named(name).Localize(text).At(Spot.BottomRight, 58, 62, 340, 140);

    /// <summary>A round of a place: its star fills once it is done.</summary>
    public static SceneObject Star(float size) => Group("Round").Sized(size, size).With(
        Rays(size * 2.4f).At(Spot.Middle, 0, 0, size * 2.4f, size * 2.4f).ShowWhen(nameof(LevelItemModel.ShowEffects)),
        Icon("star-empty", size).Fill(),
        StarFill(size).Share(nameof(LevelItemModel.TaskProgress)));

    /// <summary>
    /// Lies over the empty star in Star, which binds TaskProgress to it as a share.
    /// </summary>
    private static SceneObject StarFill(float size)
    {
        var star = Icon("star", size).Fill();
        // Icon yields an ordinary picture; it has to be of the filled kind for a share to show
        // only part of it.
        star.Get<Picture>()!.Kind = PictureKind.Filled;
        return star;
    }

    /// <summary>
    /// The expedition in a box of its own, with the same deeds and journey as on the card but
    /// larger. Since both are bound to one model, what is started here appears on the card too.
    /// </summary>
    private static SceneObject Expedition()
    {
        // Built ahead of the panel because the lesson needs one of its buttons. While CanClaim
        // holds, two buttons share the width: each takes 640 * 0.49 = 313.6, which leaves a gap of
        // 12.8 between them.
        var deeds = Deeds(640, 130, 42).At(Spot.Bottom, 0, 60, 640, 130);
        // Finds the button by the name that Deeds gives it, so the two names must change together,
        // or Find has nothing to return. The lesson is tied to this button and not to its twin on
        // the card.
        deeds.Find("Start")!.Teaches(GuideStepType.StartMapMission);
        // Through the inner model every binding below refers to the chapter, so the cross runs the
        // CloseCommand of ChapterItemModel and not that of the map, which would leave the whole
        // screen.
        return Panel().At(Spot.Middle, 0, 0, 940, 940).InnerModel(nameof(MapViewModel.CurChapterModel)).Has(new Opening()).With(
            Sign().Bind(nameof(ChapterItemModel.Name)),
            Icon("map").Bind(nameof(ChapterItemModel.IconName)).At(Spot.Top, 0, 90, 330, 330),
            Icon("diamond", 80).At(Spot.Top, -60, 420, 80, 80),
            Words(Lettering.Value.Sized(60), Align.Left).Bind(nameof(ChapterItemModel.DiamondReward), "+{0}").At(Spot.Top, 90, 420, 200, 80),
            Journey().At(Spot.Top, 0, 530, 640, 56),
            Words(Lettering.Body).Localize("Map.Start.Desc").AcrossTop(604, 96, 80, 80).ShowWhen(nameof(ChapterItemModel.CanStart)),
            deeds,
            CloseButton().Command(nameof(ChapterItemModel.CloseCommand)));
    }
}
