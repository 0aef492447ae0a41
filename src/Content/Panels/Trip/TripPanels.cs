/*
 * Builds the scene objects of the side trip as trees of parts whose words, shares, commands and
 * visibility are tied by name to view models, mostly LevelBranchViewModel. CanClaim splits both
 * the button and the invitation in two: parts with HideWhen belong to setting out, parts with
 * ShowWhen to the reward, so only one half is seen. OnTheWay depends on IsOnTrip and sets no model
 * for it, so it has to hang where MainMenuViewModel is the model. Rows receive Building and Reward
 * as methods, not as finished objects, and the names inside Building refer to BuildingItemModel
 * instead.
 */
using Drossmere.Content.Lessons;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Content.Panels.Rewards;
using Drossmere.Content.Tables.Houses;
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Screens.Branch;
using Drossmere.Game.Client.Screens.Menu;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Trip;

/// <summary>The side trip: the invitation on the main screen, what is seen on the way, and the reward at home.</summary>
internal static class TripPanels
{
    /// <summary>Its button on the main screen. A reward that waits there shines until somebody takes it.</summary>
    public static SceneObject Offer() => Group("Trip").Sized(134, 134).Model(nameof(LevelBranchViewModel)).ShowWhen(nameof(LevelBranchViewModel.ShowBranchBtn)).With(
        Rays(460).At(Spot.Middle, 0, 0, 460, 460).ShowWhen(nameof(LevelBranchViewModel.CanClaim)),
        WithClock(Kit.Offer("lighthouse", Role.Diamonds, "0")).Named("Lighthouse").Command(nameof(LevelBranchViewModel.GoLevelBranchCommand)).At(Spot.Middle, 0, 0, 134, 134).HideWhen(nameof(LevelBranchViewModel.CanClaim)),
        Kit.Offer("lighthouse", Role.Gold, size: 172).Named("Trip reward").Command(nameof(LevelBranchViewModel.GoLevelBranchCommand)).At(Spot.Right, -14, 0, 172, 172).ShowWhen(nameof(LevelBranchViewModel.CanClaim)).With(
            Badge().At(Spot.TopRight, 0, 0, 54, 54),
            Tag(role: Role.Free, size: 34).Localize("Trip.Reward").At(Spot.Bottom, 0, -22, 100, 52)));

    /// <summary>What belongs to the trip on the main screen: goal and clock, the way home, and the buildings.</summary>
    public static SceneObject OnTheWay() => Group("On the way").ShowWhen(nameof(MainMenuViewModel.IsOnTrip)).With(
        Group("Trip").Model(nameof(LevelBranchViewModel)).With(
            Goal(),
            Kit.Offer("home", Role.Neutral).Named("Way home").Command(nameof(LevelBranchViewModel.GoLevelMainCommand)).At(Spot.TopLeft, 28, 126, 124, 124)),
        Group("Buildings").HideWhen(nameof(MainMenuViewModel.ShowFloorInfo)).With(
            Group("Trip").Model(nameof(LevelBranchViewModel)).With(
                Row(24).AcrossBottom(258, 116).Items(nameof(LevelBranchViewModel.BuildingItemModels), Building))));

    /// <summary>One box for setting out and for the reward.</summary>
    public static SceneObject Invitation() => MessageBoxes.Prize(
        ScreenStates.BranchRewardMessageBox,
        Icon("prize-lighthouse"),
        Sign().Bind(nameof(LevelBranchViewModel.ShortTitle)),
        1120,
        Group("Before").HideWhen(nameof(LevelBranchViewModel.CanClaim)).With(
            Words(Lettering.Body).Bind(nameof(LevelBranchViewModel.Description)).AcrossTop(372, 136, 60, 60),
            Words(Lettering.Name.Sized(40)).Bind(nameof(LevelBranchViewModel.GoalDesc), "<icon=lighthouse> {0}").AcrossTop(516, 62, 60, 60),
            Words(Lettering.Value.Sized(40).In(Tone.SecondInk)).Bind(nameof(LevelBranchViewModel.DurationDesc), "<icon=clock> {0}").AcrossTop(580, 60, 60, 60)),
        Group("After").ShowWhen(nameof(LevelBranchViewModel.CanClaim)).With(
            Words(Lettering.Name.Sized(50)).Localize("Trip.Won").AcrossTop(384, 80, 60, 60),
            Words(Lettering.Body).Localize("Trip.Won.Desc").AcrossTop(474, 130, 80, 80)),
        Row(28).AcrossTop(660, 190, 40, 40).Items(nameof(LevelBranchViewModel.Rewards), Reward),
        Button(Role.Free).Named("Set out").Localize("Trip.Go").Command(nameof(LevelBranchViewModel.LoadBranchCommand)).At(Spot.Bottom, 0, 62, 470, 136).HideWhen(nameof(LevelBranchViewModel.CanClaim)),
        Button(Role.Gold).Named("Claim").Localize(nameof(TranslationID.Order_Claim)).Command(nameof(LevelBranchViewModel.ClaimCommand)).At(Spot.Bottom, 0, 62, 470, 136).ShowWhen(nameof(LevelBranchViewModel.CanClaim)),
        CloseButton().Command(nameof(LevelBranchViewModel.ExitMsgCommand)))
        .Model(nameof(LevelBranchViewModel)).Asking();

    /// <summary>
    /// Sets no model, words or commands of its own, unlike Invitation. Whatever the box says or
    /// does comes from MessageBoxes.Plain and the screen state it is given.
    /// </summary>
    public static SceneObject WayHome() => MessageBoxes.Plain(ScreenStates.BackToMainMessageBox).Asking();

    /// <summary>
    /// Handed to the row in Invitation as the way to make a tile for an entry of Rewards. The size
    /// of 170 has to stay within the row's height of 190, so change the two together.
    /// </summary>
    private static SceneObject Reward() => RewardParts.Tile(170);

    /// <summary>
    /// Changes the offer it is given and hands the same object back, so that the call can stand at
    /// the head of a chain in Offer. The offer must contain a part called Plate: the exclamation
    /// mark only quiets the compiler, so a new name for that part in the kit has to be followed
    /// here.
    /// </summary>
    private static SceneObject WithClock(SceneObject offer)
    {
        // The condition is put on the plate and not on the whole offer. Without a clock only the
        // plate goes, while picture and command stay; whether the button itself is seen is decided
        // by CanClaim in Offer.
        offer.Find("Plate")!.Bind(nameof(LevelBranchViewModel.ClockDesc)).ShowWhen(nameof(LevelBranchViewModel.ShowsClock));
        return offer;
    }

    /// <summary>In place of the house's name and progress.</summary>
    private static SceneObject Goal() => new SceneObject("Goal").At(Spot.Top, 0, 128, 540, 116).Has(new PanelFace { Radius = 34, Edge = 10 }, new Button()).Command(nameof(LevelBranchViewModel.TellCommand)).With(
        Words(Lettering.Name.Sized(34)).Bind(nameof(LevelBranchViewModel.GoalDesc)).At(Spot.TopLeft, 88, 8, 436, 50),
        Bar(Role.Chosen, 0).Named("Time").Share(nameof(LevelBranchViewModel.TimeShare)).Bind(nameof(LevelBranchViewModel.DurationDesc)).At(Spot.TopLeft, 92, 60, 424, 36).HideWhen(nameof(LevelBranchViewModel.IsLate)),
        Bar(Role.Close, 0).Named("Last time").Share(nameof(LevelBranchViewModel.TimeShare)).Bind(nameof(LevelBranchViewModel.DurationDesc)).At(Spot.TopLeft, 92, 60, 424, 36).ShowWhen(nameof(LevelBranchViewModel.IsLate)),
        new SceneObject("Lamp").At(Spot.TopLeft, -26, 4, 104, 104).Has(new CoinFace()).With(
            Icon("lighthouse").At(Spot.Middle, 0, 8, 66, 66),
            Tag(role: Role.Free, size: 26).Bind(nameof(LevelBranchViewModel.LeastCompletionDesc)).At(Spot.Bottom, 0, -16, 80, 40)));

    /// <summary>A tap brings the building into the picture.</summary>
    private static SceneObject Building() => Group("Building").Sized(300, 116).With(
        Face(Role.Chosen).ShowWhen(nameof(BuildingItemModel.Selected)),
        Face(Role.Neutral).HideWhen(nameof(BuildingItemModel.Selected)),
        Icon("lighthouse").Bind(nameof(BuildingItemModel.IconName)).At(Spot.Left, 18, 8, 78, 78),
        Bar(Role.Gold, 0, height: 40).Share(nameof(BuildingItemModel.Completion)).Bind(nameof(BuildingItemModel.CompletionDesc)).At(Spot.Left, 108, 8, 168, 40).HideWhen(nameof(BuildingItemModel.Locked)),
        Icon("lock").At(Spot.Middle, 40, 8, 60, 60).ShowWhen(nameof(BuildingItemModel.Locked)),
        Group("Attention").ShowWhen(nameof(BuildingItemModel.ShowRedPoint)).With(
            Badge("0", height: 46).At(Spot.TopRight, -8, -14, 46, 46).Bind(nameof(BuildingItemModel.RedPointValue))).Untouchable());

    /// <summary>
    /// Building makes two of these with opposite conditions on Selected, so each look carries the
    /// command and the guide marks itself, and a tap or a guide step finds its target whichever
    /// look is shown. The building's name is set against the id of the house for BranchBuilding,
    /// and against the id of its annex for ClickOther and ClickMain. The house of GullLight must
    /// therefore have an annex, or making the tile fails.
    /// </summary>
    private static SceneObject Face(Role role) => new SceneObject("Look").Fill().Has(new ButtonFace { Role = role, Radius = 36 }).Pressable().Command(nameof(BuildingItemModel.FoucsBuildingCommand))
        .Teaches(GuideStepType.BranchBuilding, nameof(BuildingItemModel.BuildingName), GullLight.House.Id)
        .Teaches(GuideStepType.ClickOther, nameof(BuildingItemModel.BuildingName), GullLight.House.Annex!.Value.Id)
        .Teaches(GuideStepType.ClickMain, nameof(BuildingItemModel.BuildingName), GullLight.House.Annex!.Value.Id);
}
