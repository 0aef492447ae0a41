/*
 * Builds the main screen as one tree of scene objects. Build sets MainMenuViewModel at the root,
 * and the property names given below it are looked up there until a part brings its own model with
 * Model or InnerModel, as the progress bar and the night offer do. The private methods make the
 * pieces and keep no state between calls, so what is visible, written or run is left to the
 * bindings. The dock buttons also carry lessons, whose conditions look at floors, people, map and
 * trip when they are called and not while the tree is built.
 */
using Drossmere.Content.Lessons;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Content.Panels.Progress;
using Drossmere.Content.Panels.Rewards;
using Drossmere.Content.Panels.Trip;
using Drossmere.Content.Tables;
using Drossmere.Content.Tables.Houses;
using Drossmere.Core;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Screens.Floors;
using Drossmere.Game.Client.Screens.Map;
using Drossmere.Game.Client.Screens.Menu;
using Drossmere.Game.Client.Screens.Progress;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Rules.Data;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Menu;

/// <summary>The main screen: counters above, the dock below, and between them nothing but the world and its offers.</summary>
internal static class MainMenuPanel
{
    /// <summary>
    /// Parts listed later lie over earlier ones, so the bubbles of the world come first and the
    /// dock buttons last. The columns at both sides are 134 wide, the size of one offer, and 800
    /// high. The right one holds five offers: at 134 each with gaps of 28 they take 5 × 134 + 4 ×
    /// 28 = 782, so a sixth would no longer fit.
    /// </summary>
    public static SceneObject Build() => Screen(ScreenStates.MainMenu, 0, BreakPrompt.Puppet(), Dock())
        .Model(nameof(MainMenuViewModel))
        .WithContent(
            WorldOverlay.Build(),
            Counters.Build(),
            OfferPanels.Boosts(),
            IconButton("settings").Command(nameof(MainMenuViewModel.SettingCommand)).At(Spot.TopRight, 42, 22, 92, 92),
            LevelPlate().HideWhen(nameof(MainMenuViewModel.IsOnTrip)),
            TripPanels.OnTheWay(),
            Clock(),
            Column(28).Named("Left").At(Spot.TopLeft, 23, 300, 134, 800).With(
                LevelUpPanel.Ring(),
                OfferPanels.Floating(),
                OfferPanels.Helpers(),
                Morning()),
            Side(
                Offer("wheel", Role.Diamonds).Command(nameof(MainMenuViewModel.LuckySpinCommand)).ShowWhen(nameof(MainMenuViewModel.ShowLuckySpin)),
                Offer("calendar", Role.Free).Command(nameof(MainMenuViewModel.SignCommand)).With(Attention(RedPointType.ClaimSign)).UnlockedBy(Milestone.FirstSack),
                Offer("sword", Role.Gold).Command(nameof(MainMenuViewModel.BattleCommand)).Introduces(ConditionTutorialStage.StartBattle, GuideStepType.ClickBattle).ShowWhen(nameof(MainMenuViewModel.ShowBattleBtn)).With(Attention(RedPointType.ChallengeMission)),
                InvitationPanel.Button(),
                TripPanels.Offer()),
            TurningHand().UnlockedBy(Milestone.FirstSack),
            ProgressPanel.Banner(),
            BreakPrompt.Words(),
            DockButtons());

    /// <summary>
    /// Three models meet here: title and number come from the main model, the bar from the player's
    /// character, the reward badge from the building progress. A binding moved out of its group
    /// would be looked up in the wrong one. The coin hangs 26 over the left edge and ends at 78,
    /// just before the title at 88. The bar ends at 482 and the helicopter begins at 468, so the
    /// icon covers the bar's last 14.
    /// </summary>
    private static SceneObject LevelPlate() => new SceneObject("Level").At(Spot.Top, 0, 128, 540, 116)
        .Has(new Counters.GivesWay())
        .Has(new PanelFace { Radius = 34, Edge = 10 })
        .Pressable()
        .Command(nameof(MainMenuViewModel.BuildProgressCommand))
        .Teaches(GuideStepType.ClickBuildingProgress).With(
            Words(Lettering.Name.Sized(40)).Bind(nameof(MainMenuViewModel.LevelTitle)).At(Spot.TopLeft, 88, 8, 376, 52),
            Group("Progress").Model(PlayerCharacter.BindingName).With(
                Bar(Role.Free, 0).Share(nameof(PlayerCharacter.BuildingComletion)).Bind(nameof(PlayerCharacter.CompletionDesc)).At(Spot.TopLeft, 92, 60, 390, 36)),
            Icon("helicopter").At(Spot.TopRight, 12, 52, 60, 60).Has(new FlightTarget { Type = TargetType.Completion, Icon = "star" }),
            new SceneObject("Number").At(Spot.TopLeft, -26, 4, 104, 104).Has(new CoinFace()).With(
                Words(Lettering.Value.Sized(25).In(Tone.Of(Role.Gold).Outline)).Localize("Level.Short").At(Spot.Top, 0, 9, 60, 34),
                Words(Lettering.Over(Tone.Of(Role.Gold).Outline, 56, 4.5f)).Bind(nameof(MainMenuViewModel.LevelNumber)).At(Spot.Middle, 0, -10, 90, 70)),
            Group("Missions").Model(nameof(BuildingProgressViewModel)).With(
                Group("Here").ShowWhen(nameof(BuildingProgressViewModel.ShowRedPoint)).With(Attention(RedPointType.MainMissionReward))));

    /// <summary>
    /// Day and night have a face each in the same place, with the same share and time; IsDay and
    /// IsNight choose between them. The command sits on the group, so a tap works whichever face is
    /// up. Kit has to be written out, because this method's own name hides the imported Clock.
    /// </summary>
    private static SceneObject Clock() => Group("Clocks").At(Spot.TopLeft, 24, 126, 132, 132).Has(new Button()).Command(nameof(MainMenuViewModel.ClockCommand)).ShowWhen(nameof(MainMenuViewModel.ShowClock)).With(
        Kit.Clock("", 0).Share(nameof(MainMenuViewModel.TimeShare)).Bind(nameof(MainMenuViewModel.GameTimeDesc)).At(Spot.Middle, 0, 0, 132, 132).ShowWhen(nameof(MainMenuViewModel.IsDay)),
        Kit.Clock("", 0, isNight: true).Share(nameof(MainMenuViewModel.TimeShare)).Bind(nameof(MainMenuViewModel.GameTimeDesc)).At(Spot.Middle, 0, 0, 132, 132).ShowWhen(nameof(MainMenuViewModel.IsNight)));

    /// <summary>Shows that the world can be turned.</summary>
    private static SceneObject TurningHand()
    {
        // Serves as height of the hand's track and as both sides of the hand itself, so the two
        // grow together.
        const float size = 170;
        // The hand starts in the middle of its track. Adding Stroke.Way on both sides leaves it
        // that much room to the left and to the right without leaving the group.
        var way = Group("Way").At(Spot.Bottom, 0, 330, size + (2 * Stroke.Way), size).With(Icon("hand").At(Spot.Middle, 0, 0, size, size).Has(new Stroke()));
        // The controller is given the same object that becomes the child, not a second hand. The
        // group fills the whole screen, so it must be untouchable; otherwise it would catch the
        // very drag it asks for.
        return Group("Turn").Fill().Has(new SimpleTutorialController { tutorialHand = way, tutorial = ConditionTutorialStage.CameraRot, text = "Menu.Turn" }).With(way).Untouchable();
    }

    /// <summary>While it is night, the sun can be asked to come up early. It has the colour of a commercial only when it costs one.</summary>
    private static SceneObject Morning() => Group("Night").Sized(134, 134).ShowWhen(nameof(MainMenuViewModel.ShowSkipNightAd)).With(
        Group("Item").InnerModel(nameof(MainMenuViewModel.SkipNightADItem)).With(
            Sun(Role.Free).ShowWhen(nameof(AdvertisementItemModel.AdRemoved)),
            Sun(Role.Commercial).HideWhen(nameof(AdvertisementItemModel.AdRemoved)).With(Icon("video").At(Spot.TopRight, -14, -6, 56, 56).Untouchable())));

    /// <summary>
    /// The command belongs to an advertisement item, so a sun works only inside a group whose inner
    /// model is one, as in Morning. Both suns there run the same ClaimCommand, and AdRemoved
    /// decides which is seen.
    /// </summary>
    private static SceneObject Sun(Role role) => Offer("sun", role).Named("Morning").Command(nameof(AdvertisementItemModel.ClaimCommand));

    /// <summary>Offers one below the other at the right; those that are hidden leave no gap.</summary>
    private static SceneObject Side(params SceneObject[] offers) => Column(28).At(Spot.TopRight, 23, 263, 134, 800).With(offers);

    /// <summary>In place of a button whose screen cannot be reached yet. It can be tapped all the same and says why.</summary>
    private static SceneObject Shut(string icon, string key)
    {
        // No command is set here. The caller adds the one that explains why the screen is shut,
        // and also the place and the condition for hiding.
        var button = DockButton(icon, "Shut").Localize(key);
        // DockButton is not told a role, so the face is recoloured afterwards. This relies on
        // DockButton giving its button a ButtonFace; without one this line would throw.
        button.Get<ButtonFace>()!.Role = Role.Impossible;
        // The lock sticks out over the corner, 4 to the right and 14 upwards. It is untouchable so
        // that a tap on it still reaches the button.
        return button.With(Icon("lock").At(Spot.TopRight, -4, -14, 62, 62).Untouchable());
    }

    /// <summary>Whoever has built it by himself need not be shown how.</summary>
    private static bool CanBuildDynamo => ViewModelManager.Model<FloorViewModel>().FloorModelsDic.Values.Any(static floor => floor is { Level: 0, ShowPrice: true, CanAfford: true } && floor.ItemID == MoonbeamCinema.CineDynamo.Id);

    /// <summary>
    /// Looked up again at each read, and null as long as she is not among the characters. Callers
    /// therefore go through ?. and take null as no.
    /// </summary>
    private static CharacterItemModel? Marlo => BagManager.Instance.CharacterItemModels.GetValueOrDefault(Residents.Marlo.Id);

    /// <summary>People come before their gear: whoever has improved a piece is no longer taught how people get better.</summary>
    private static bool MarloCanImproveHerWeapon =>
        Marlo?.Weapon is { ShowIcon: true, CanUpgrade: true } && TutorialManager.Instance.CheckConditionStageStateComplete(ConditionTutorialStage.UpgradeCharacter);

    /// <summary>
    /// The five buttons are made first and placed at the end, because the shut twins of missions
    /// and shop need the finished button they are laid over.
    /// </summary>
    private static SceneObject DockButtons()
    {
        // The lesson asks for two things: an affordable dynamo still at level 0, and somebody
        // awake. Once the dynamo has level 1 the first test fails and the lesson no longer
        // applies.
        var floors = DockButton("building", "Floors").Localize("Menu.Floors").Command(nameof(MainMenuViewModel.FloorMenuCommand))
            .With(Attention(RedPointType.BuildFloor))
            .Teaches(GuideStepType.ClickBuildMenu, when: static () => CanBuildDynamo && LevelLessons.IsAnybodyAwake());
        // One button serves three lessons, each with its own condition: going to the people needs
        // the player to be at home, improving Marlo needs her to be upgradable, and improving her
        // weapon needs the earlier lesson to be complete. The badge for upgrades and new gear is
        // wrapped in a group that follows ShowBattleBtn, so it stays away until there is a battle
        // button.
        var people = DockButton("people", "People").Localize("Menu.People").Command(nameof(MainMenuViewModel.CharacterMenuCommand))
            .With(Group("Fighters").ShowWhen(nameof(MainMenuViewModel.ShowBattleBtn)).With(Attention(RedPointType.UpgradeCharacter | RedPointType.NewEquipment)))
            .Has(new FlightTarget { Type = TargetType.Custom, Icon = "bag" })
            .Teaches(GuideStepType.ClickCharacterMenu, when: static () => !ViewModelManager.Model<MainMenuViewModel>().IsOnTrip) // Marlo stays at home.
            .Teaches(GuideStepType.ClickMenu_UpCharacter, when: static () => Marlo?.CanUpgrade == true)
            .Teaches(GuideStepType.ClickMenu_UpEquipment, when: static () => MarloCanImproveHerWeapon);
        // The badge reads ShowRedPoint from the map's model, hence the group around it; the button
        // itself keeps the main model for its command. The claiming lesson waits for CanClaim, the
        // other one has no condition here.
        var map = DockButton("map", "Map", isMiddle: true).Localize("Menu.Map").Command(nameof(MainMenuViewModel.MapCommand))
            .Teaches(GuideStepType.ClickMapMission)
            .Teaches(GuideStepType.IntroClaimMapMission, when: static () => ViewModelManager.Model<MapViewModel>().CanClaim)
            .With(Group("Expeditions").Model(nameof(MapViewModel)).With(Badge(height: 48).Named("Visits").At(Spot.TopRight, -8, -14, 48, 48).ShowWhen(nameof(MapViewModel.ShowRedPoint))));
        // This button opens by milestone, while its shut twin hides by ShowMissionBtn. Both lie in
        // the same place, so whoever changes one condition must keep the other its opposite.
        var missions = DockButton("missions", "Missions").Localize("Menu.Missions").Command(nameof(MainMenuViewModel.MissionCommand))
            .With(Attention(RedPointType.DailyMission | RedPointType.ActivityReward))
            .Introduces(ConditionTutorialStage.DailyMission, GuideStepType.ClickDailyMission)
            .UnlockedBy(Milestone.FirstGun);
        // Button and shut twin read the same ShowShopBtn, one to show and one to hide, so they
        // take turns in one place.
        var shop = DockButton("shop", "Shop").Localize("Menu.Shop").Command(nameof(MainMenuViewModel.ShopCommand))
            .With(Attention(RedPointType.ShopAd))
            .Teaches(GuideStepType.ClickShop)
            .ShowWhen(nameof(MainMenuViewModel.ShowShopBtn));

        // Badges with many digits lie over the button in the middle.
        return Group("Buttons").AcrossBottom(0, 260).With(
            map.At(Spot.Bottom, 0, 42, 216, 200),
            Beside(floors, -412),
            Beside(people, -208),
            Beside(missions, 208),
            Beside(shop, 412),
            Shut("missions", "Menu.Missions").Command(nameof(MainMenuViewModel.ShutMissionCommand)).Over(missions).HideWhen(nameof(MainMenuViewModel.ShowMissionBtn)),
            Shut("shop", "Menu.Shop").Command(nameof(MainMenuViewModel.ShutShopCommand)).Over(shop).HideWhen(nameof(MainMenuViewModel.ShowShopBtn)));

        // The way is measured from the middle of the bar to the middle of the button. People at
        // -208 with a width of 188 reach from -302 to -114, and the map, 216 wide, begins at -108,
        // which leaves a gap of 6. Arguments are evaluated in order, so missions and shop already
        // have their places when the shut twins are laid over them.
        static SceneObject Beside(SceneObject button, float way) => button.At(Spot.Bottom, way, 24, 188, 164);
    }
}
