/*
 * Maps the name of each panel to the recipe that builds it, and derives from that one table what
 * the rest of the program asks for. AddTo hands the recipes to the resources, where a panel is
 * then found by its path. Names and Screens are computed from the table's keys on each read, and
 * StillToCome compares the constants of ScreenStates with the same keys, so an entry added to the
 * table reaches all of them without further work. Models stands apart: it is a list of factories,
 * made once, whose order counts because a model finds only those before it during set-up.
 */
using Drossmere.Content.Panels.Battle;
using Drossmere.Content.Panels.Commercials;
using Drossmere.Content.Panels.Floors;
using Drossmere.Content.Panels.Lessons;
using Drossmere.Content.Panels.Map;
using Drossmere.Content.Panels.Menu;
using Drossmere.Content.Panels.People;
using Drossmere.Content.Panels.Progress;
using Drossmere.Content.Panels.Rewards;
using Drossmere.Content.Panels.Shop;
using Drossmere.Content.Panels.Start;
using Drossmere.Content.Panels.Story;
using Drossmere.Content.Panels.Trip;
using Drossmere.Content.Panels.World;
using Drossmere.Game.Client.Screens.Battle;
using Drossmere.Game.Client.Screens.Branch;
using Drossmere.Game.Client.Screens.Characters;
using Drossmere.Game.Client.Screens.Commercials;
using Drossmere.Game.Client.Screens.Community;
using Drossmere.Game.Client.Screens.Crates;
using Drossmere.Game.Client.Screens.Devil;
using Drossmere.Game.Client.Screens.Dialogue;
using Drossmere.Game.Client.Screens.Evacuation;
using Drossmere.Game.Client.Screens.Floors;
using Drossmere.Game.Client.Screens.Map;
using Drossmere.Game.Client.Screens.Menu;
using Drossmere.Game.Client.Screens.Missions;
using Drossmere.Game.Client.Screens.Offers;
using Drossmere.Game.Client.Screens.Offline;
using Drossmere.Game.Client.Screens.Progress;
using Drossmere.Game.Client.Screens.Rescue;
using Drossmere.Game.Client.Screens.Rewards;
using Drossmere.Game.Client.Screens.Shop;
using Drossmere.Game.Client.Screens.SignIn;
using Drossmere.Game.Client.Screens.Wheel;
using Drossmere.Game.Client.Shell;

namespace Drossmere.Content.Panels;

/// <summary>
/// All panels by the name under which they are opened, the screens that they make up, and the models behind them. A new
/// screen is one recipe in a file of its own and one line here.
/// </summary>
public static class PanelCatalogue
{
    /// <summary>
    /// The keys do double duty: they name a panel and also decide its kind, since Screens picks
    /// those that end in "Menu", with case respected. A name such as "ShopMenu" therefore becomes a
    /// screen state, while "ShopMenuBox" would not, so renaming a key can turn a screen into a
    /// message box. The values are methods that have not been called, so filling the table builds
    /// no panel. Each key must be unique: with this way of filling a dictionary, a repeated key
    /// raises no error, and the later recipe quietly replaces the earlier one. Nothing changes the
    /// table after this.
    /// </summary>
    private static readonly Dictionary<string, Func<SceneObject>> Panels = new()
    {
        [StartMessage.BoxName] = StartPanels.Message,
        [ScreenStates.MainMenu] = MainMenuPanel.Build,
        [ScreenStates.SettingMessageBox] = SettingsPanel.Build,
        [ScreenStates.AdsMessageBox] = OfferPanels.Offer,
        [ScreenStates.AutoMissionMessageBox] = OfferPanels.AutoMission,
        [ScreenStates.MaskMessageBox] = OfferPanels.Mask,
        [CommercialScreen.BoxName] = CommercialPanel.Build,
        [ScreenStates.DiscordMessageBox] = InvitationPanel.Build,
        [ScreenStates.UserCommentMessageBox] = CommentPanel.Build,
        [ScreenStates.FloorMenu] = FloorPanels.Menu,
        [ScreenStates.FloorDetailMessageBox] = FloorPanels.Detail,
        [ScreenStates.BuildingDescMessageBox] = FinishedPanel.Build,
        [ScreenStates.NewWeaponMessageBox] = FloorPanels.NewWeapon,
        [ScreenStates.FloorRewardMessageBox] = FloorPanels.Reward,
        [ScreenStates.NewFloorMessageBox] = FloorPanels.NewFloor,
        [ScreenStates.NewZombieMessageBox] = ZombiePanels.NewZombie,
        [ScreenStates.CharacterMenu] = PeoplePanels.Menu,
        [ScreenStates.CharacterDetailMessageBox] = PersonPanel.Build,
        [CharacterViewModel.StarBox] = PeoplePanels.NewStar,
        [ScreenStates.RobotMessageBox] = PeoplePanels.Pet,
        [ScreenStates.EquipmentMessageBox] = WardrobePanels.Bag,
        [ScreenStates.EquipmentDetailMessageBox] = WardrobePanels.Detail,
        [ScreenStates.NewMemberMessageBox] = PeoplePanels.Newcomer,
        [ScreenStates.BattleEnterMenu] = BattleEnterPanel.Build,
        [ScreenStates.BattlePathMessageBox] = BattlePathPanel.Build,
        [ScreenStates.BattleMenu] = BattlePanels.Fight,
        [ScreenStates.BattleWinMessageBox] = BattlePanels.Win,
        [ScreenStates.BattleFailMessageBox] = BattlePanels.Fail,
        [ScreenStates.TeamMessageBox] = TeamPanels.Team,
        [ScreenStates.CaptainMessageBox] = TeamPanels.Leader,
        [ScreenStates.BattleHookMessageBox] = IdlePanels.Tin,
        [ScreenStates.BattleTreasureMessageBox] = IdlePanels.Chest,
        [ScreenStates.NotEnoughMessageBox] = MessageBoxes.NotEnough,
        [ScreenStates.BuildProgressMenu] = ProgressPanel.Build,
        [ScreenStates.DailyMissionMenu] = DailyMissionPanels.Menu,
        [ScreenStates.DailyRewardMessageBox] = DailyMissionPanels.Reward,
        [ScreenStates.OfflineIncomeMessageBox] = OfflinePanels.Income,
        [ScreenStates.AddMaxOfflineTimeMessageBox] = OfflinePanels.MoreTime,
        [ScreenStates.SignMessageBox] = SignPanel.Build,
        [ScreenStates.LvUpRewardMessageBox] = LevelUpPanel.Box,
        [ScreenStates.LuckySpinMessageBox] = WheelPanel.Build,
        [ScreenStates.ShopMenu] = ShopPanels.Menu,
        [ScreenStates.TreasureBoxMessageBox] = ShopPanels.Chest,
        [ScreenStates.RewardMessageBox] = RewardPanel.Build,
        [ScreenStates.UnlockDetailMessageBox] = DetailPanel.Build,
        [ScreenStates.RescueMessageBox] = RescuePanels.Intro,
        [ScreenStates.RescueRewardMessageBox] = RescuePanels.Reward,
        [ScreenStates.EndRewardMessageBox] = RescuePanels.TideReward,
        [ScreenStates.DevilRewardMenu] = DevilPanel.Build,
        [ScreenStates.FreeGoodsMessageBox] = CratePanel.Build,
        [ScreenStates.BranchRewardMessageBox] = TripPanels.Invitation,
        [ScreenStates.BackToMainMessageBox] = TripPanels.WayHome,
        [ScreenStates.SystemUnlockMessageBox] = LessonPanels.Unlocked,
        [ScreenStates.TutorialHintMessageBox] = LessonPanels.Hint,
        [ScreenStates.NewsMenu] = StoryPanels.News,
        [ScreenStates.DialogueMessageBox] = StoryPanels.Conversation,
        [ScreenStates.ChapterInfoMenu] = StoryPanels.Chapter,
        [ScreenStates.LoadingMessageBox] = StoryPanels.Loading,
        [ScreenStates.MapMenu] = MapPanels.Map,
        [ScreenStates.NewChapterMessageBox] = MapPanels.NewPlace,
        [ScreenStates.EmptyMenu] = EvacuationPanels.Pillows,
        [ScreenStates.WarnMessageBox] = EvacuationPanels.Warning,
        [ScreenStates.BombRewardMessageBox] = EvacuationPanels.Reward,
        [ScreenStates.AddBulletAdsMessageBox] = EvacuationPanels.MorePillows,
    };

    /// <summary>
    /// The bare names, without the "Menu/" that AddTo puts in front, so a caller that wants to load
    /// a panel by path has to add it. This is a view of the table's keys and not a copy, and it
    /// holds message boxes as well as screens. Don't rely on the order in which the names come, as
    /// a dictionary promises none.
    /// </summary>
    public static IEnumerable<string> Names => Panels.Keys;

    /// <summary>A screen is a panel whose name ends so; all others are message boxes.</summary>
    public static IReadOnlyList<ScreenState> Screens =>
    [
        .. Panels.Keys.Where(static name => name.EndsWith("Menu", StringComparison.Ordinal)).Select(static name => new ScreenState(name, name)),
    ];

    /// <summary>In their order: while a model is set up, it finds only those before it.</summary>
    public static IReadOnlyList<Func<IViewModel>> Models { get; } =
    [
        () => new MainMenuViewModel(),
        () => new RedPointViewModel(),
        () => new FloorViewModel(),
        () => new EquipmentViewModel(),
        () => new CharacterViewModel(),
        () => new FreeGoodsViewModel(),
        () => new DoubleIncomeViewModel(),
        () => new OfflineIncomeViewModel(),
        () => new DialogueViewModel(),
        () => new MapViewModel(),
        () => new BuildingProgressViewModel(),
        () => new LevelBranchViewModel(),
        () => new LuckySpinViewModel(),
        () => new SignViewModel(),
        () => new BombRewardViewModel(),
        () => new RescueSurvivorViewModel(),
        () => new DevilViewModel(),
        () => new AutoCollectAndKillViewModel(),
        () => new CutTimeCostViewModel(),
        () => new DiscordViewModel(),
        () => new ChallengeMissionViewModel(),
        () => new TreasureBoxViewModel(),
        () => new ShopViewModel(),
        () => new LevelUpViewModel(),
        () => new DailyMissionViewModel(),
        () => new ItemUnlockDetailViewModel(),
    ];

    /// <summary>Panels that the game can ask for and that are not drawn yet. To open one does nothing.</summary>
    public static IEnumerable<string> StillToCome => typeof(ScreenStates).GetFields()
        .Where(member => member.IsLiteral)
        .Select(member => member.Name)
        .Where(name => name != ScreenStates.EmptyMenu && !Panels.ContainsKey(name));

    /// <summary>
    /// Makes the panels known to the given resources, and has to run before a panel is looked up
    /// there by its path. It passes on the recipes themselves and calls none of them, so its cost
    /// is one entry for each panel and no scene objects come into being here. It keeps no record of
    /// having run: a second call with the same resources adds the same paths again.
    /// </summary>
    public static void AddTo(Resources resources)
    {
        // The order of this loop carries no meaning, because each recipe goes under a path of its
        // own. The models are not touched here and are set up separately through Models.
        foreach (var (name, recipe) in Panels)
        {
            // The path is the folder and the name, so "ShopMenu" goes under "Menu/ShopMenu".
            // Message boxes get the same folder as screens; it has nothing to do with the ending
            // that Screens looks for. Code that loads panels must build the path in just this way,
            // or it will not find them.
            resources.Add($"Menu/{name}", recipe);
        }
    }
}
