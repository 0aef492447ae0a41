/*
 * Builds the layer between the world and the fixed parts of the main screen. Characters, burgers
 * and finished rooms each have a list in their view model, and a template method here makes the
 * mark for one entry, which then follows that entry's position on the screen. The card of the
 * chosen room is different: there is one, fixed near the bottom, and it shows whatever
 * CurrentModel is. Build sets no model for the card's ShowFloorInfo, so the whole must be placed
 * beneath MainMenuViewModel.
 */
using Drossmere.Content.Lessons;
using Drossmere.Content.Panels.Floors;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Core;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Screens.Characters;
using Drossmere.Game.Client.Screens.Floors;
using Drossmere.Game.Client.Screens.Menu;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Game.Presentation.Widgets;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Menu;

/// <summary>What floats over the world: bubbles over finished rooms and busy people, and the card of the room that was tapped.</summary>
internal static class WorldOverlay
{
    /// <summary>
    /// The templates are handed over as methods, and inside them the paths belong to the single
    /// entry, not to the view model named beside them. The card comes last and sorts one above
    /// Pops.Order, so that it is not covered by what uses that order.
    /// </summary>
    public static SceneObject Build() => Group("World").With(
        Group("People").Model(nameof(CharacterViewModel)).Items(nameof(CharacterViewModel.CharacterModels), Busy),
        Group("Burgers").Model(nameof(FloorViewModel)).Items(nameof(FloorViewModel.HamburgerModels), Burger),
        Group("Rooms").Has(new BubblePlaces()).Model(nameof(FloorViewModel)).Items(nameof(FloorViewModel.CompletedItemModels), Sign),
        Group("Card").Has(new SortingGroupModifier { value = Pops.Order + 1 }).ShowWhen(nameof(MainMenuViewModel.ShowFloorInfo)).With(RoomCard()));

    /// <summary>
    /// The group has no size and is a mere point at ScreenPos; the progress stands with its foot on
    /// it. Untouchable, so that a tap on a busy person still reaches the world.
    /// </summary>
    private static SceneObject Busy() => Group("Busy").Sized(0, 0).Follow(nameof(CharacterItemModel.ScreenPos)).ShowWhen(nameof(CharacterItemModel.IsAtWork)).With(
        Group("Progress").At(Spot.Bottom, 0, 0, 150, 60).With(
            Bar(Role.Gold, 0, height: 26).Share(nameof(CharacterItemModel.TaskProgress)).At(Spot.Middle, 14, 0, 100, 26),
            Icon("hammer", 52).Bind(nameof(CharacterItemModel.TaskIconName)).At(Spot.Left, 4, 0, 52, 52))).Untouchable();

    /// <summary>
    /// Star and drum stand on the same point, and each has its own condition. The drum is listed
    /// second and so lies over the star if both are shown.
    /// </summary>
    private static SceneObject Sign()
    {
        // Each bubble's box is 24 higher than the height it is made with: 100 gives 124, 112 gives
        // 136. Keep that difference when changing a size.
        var bubble = Group("Bubble").Sized(0, 0).With(
            Group("Finished").ShowWhen(nameof(FloorItemModel.ShowCompletedHint)).With(
                Bubble("star", height: 100).Command(nameof(FloorItemModel.UpgradeCompletedCommand)).FliesWhenDone().At(Spot.Bottom, 0, 0, 100, 124)),
            Bubble("drum", height: 112, role: Role.Close).Named("Racket").Command(nameof(FloorItemModel.DevilRewardCommand)).Teaches(GuideStepType.ClickWeapon).At(Spot.Bottom, 0, 0, 112, 136).ShowWhen(nameof(FloorItemModel.ShowDevilReward)));
        // Two groups are needed: the outer one follows the room, and the inner one is what
        // KeepsClear is given to work on, so neither has to touch the other's position.
        return Group("Sign").Sized(0, 0).Follow(nameof(FloorItemModel.ScreenPos)).Has(new KeepsClear { Bubble = bubble }).With(bubble);
    }

    /// <summary>
    /// Follows the burger as a point without size, with the bubble standing on it, and shows only
    /// while the burger's ShowHint holds.
    /// </summary>
    private static SceneObject Burger() => Group("Burger").Sized(0, 0).Follow(nameof(HamburgerItemModel.ScreenPos)).ShowWhen(nameof(HamburgerItemModel.ShowHint)).With(
        Bubble("burger", height: 84).Command(nameof(HamburgerItemModel.TakeCommand)).At(Spot.Bottom, 0, 0, 84, 108));

    /// <summary>
    /// ShowBaseInfo swaps the left side between two sets of lines in the same place: what the room
    /// will bring, or its effects, level and pause. The right side is shared too, by the note on
    /// what is missing and the two prices, so the model should raise only one of their flags at a
    /// time. The close button stands outside Chosen, because its command belongs to FloorViewModel.
    /// The card's upper edge is at 250 + 300 = 550 and the button reaches from 510 to 602, so it
    /// sits across that edge.
    /// </summary>
    private static SceneObject RoomCard() => Group("Room").Model(nameof(FloorViewModel)).With(
        Group("Chosen").InnerModel(nameof(FloorViewModel.CurrentModel)).With(
            Panel("Card").AcrossBottom(250, 300, 40, 40).Has(new Opening()).With(
                RoomTile.Make(190).At(Spot.TopLeft, 40, 46, 190, 190),
                Words(Lettering.Name.Sized(46), Align.Left).Bind(nameof(FloorItemModel.Name)).At(Spot.TopLeft, 262, 42, 400, 62),
                FloorPanels.Effects().At(Spot.TopLeft, 262, 112, 400, 48).HideWhen(nameof(FloorItemModel.ShowBaseInfo)),
                Words(Lettering.Value.In(Tone.Gain), Align.Left).Bind(nameof(FloorItemModel.NextEffect), "<icon=becomes> {0}").At(Spot.TopLeft, 262, 112, 400, 48).ShowWhen(nameof(FloorItemModel.ShowBaseInfo)),
                Words(Lettering.Value.In(Tone.Gain), Align.Left).Bind(nameof(FloorItemModel.Promise)).At(Spot.TopLeft, 262, 174, 400, 48).ShowWhen(nameof(FloorItemModel.ShowBaseInfo)),
                Bar(Role.Free, 0).Share(nameof(FloorItemModel.LevelShare)).Bind(nameof(FloorItemModel.LevelDesc)).At(Spot.TopLeft, 262, 182, 260, 42).HideWhen(nameof(FloorItemModel.ShowBaseInfo)),
                Words(Lettering.Small.Sized(28), Align.Right).Bind(nameof(FloorItemModel.PauseDesc)).At(Spot.TopLeft, 530, 180, 132, 46).HideWhen(nameof(FloorItemModel.ShowBaseInfo)),
                Words(Lettering.Note).Localize("Floor.Needs", nameof(FloorItemModel.UnlockOptionDesc)).At(Spot.Right, 30, 0, 300, 160).ShowWhen(nameof(FloorItemModel.IsLocked)),
                FloorPanels.Price("Upgrade").At(Spot.Right, 36, 0, 280, 136).ShowWhen(nameof(FloorItemModel.ShowPrice)).Teaches(GuideStepType.UpgradeKRVA, when: LevelLessons.IsAnybodyAwake).Teaches(GuideStepType.UpgradeLockFloor),
                FloorPanels.Price("Build").At(Spot.Right, 36, 0, 280, 136).ShowWhen(nameof(FloorItemModel.ShowBasePrice)).Teaches(GuideStepType.ClickBuild).Teaches(GuideStepType.UpgradeOtherFloor))),
        CloseButton().Command(nameof(FloorViewModel.CloseFloorInfoCommand)).At(Spot.BottomRight, 20, 510, 92, 92)).Leavable(nameof(FloorViewModel.CloseFloorInfoCommand));
}
