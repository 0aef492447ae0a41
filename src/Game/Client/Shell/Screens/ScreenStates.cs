/*
 * Holds the strings by which screens and message boxes are found. Through nameof the value of each
 * constant is its own identifier, so renaming a constant changes the string as well.
 * ScreenManagerEx looks a screen up by name among its screenStates, while PanelPile loads the
 * template "Menu/" plus the panel's name and gives that name to the panel it makes. A constant and
 * its template must therefore be renamed together.
 */
namespace Drossmere.Game.Client.Shell;

/// <summary>Names of all screens and message boxes. A panel carries the name under which it is opened.</summary>
public static class ScreenStates
{
    /// <summary>
    /// Default of ScreenManagerEx.startState, the screen entered by Initialize. AllClose compares
    /// the top of the stack with it, and PushState lets a stopped clock run again when it is the
    /// target.
    /// </summary>
    public const string MainMenu = nameof(MainMenu);
    public const string EmptyMenu = nameof(EmptyMenu);
    public const string ChapterInfoMenu = nameof(ChapterInfoMenu);
    public const string FloorMenu = nameof(FloorMenu);
    public const string CharacterMenu = nameof(CharacterMenu);
    public const string BuildProgressMenu = nameof(BuildProgressMenu);
    public const string NewsMenu = nameof(NewsMenu);
    /// <summary>
    /// A pushed name is moved, not doubled: with MainMenu, MapMenu and ShopMenu on the stack, none
    /// of them Temporary, PushState(MapMenu) leaves MainMenu, ShopMenu, MapMenu.
    /// </summary>
    public const string MapMenu = nameof(MapMenu);
    public const string MissionMenu = nameof(MissionMenu);
    public const string ShopMenu = nameof(ShopMenu);
    public const string DevilRewardMenu = nameof(DevilRewardMenu);
    public const string BattleMenu = nameof(BattleMenu);
    public const string BattleEnterMenu = nameof(BattleEnterMenu);
    public const string DailyMissionMenu = nameof(DailyMissionMenu);

    /// <summary>
    /// Boxes and the panels of screens share one set of names. CloseOthers spares a panel whose
    /// name MessageBoxManager reports as open, and MenuPanelItem.Leave asks the same question to
    /// choose between cancelling a box and going back a screen. A box must therefore not bear the
    /// name of a screen's panel.
    /// </summary>
    public const string MaskMessageBox = nameof(MaskMessageBox);
    public const string OfflineIncomeMessageBox = nameof(OfflineIncomeMessageBox);
    public const string UnlockDetailMessageBox = nameof(UnlockDetailMessageBox);
    public const string SettingMessageBox = nameof(SettingMessageBox);
    public const string ComingSoonMessageBox = nameof(ComingSoonMessageBox);
    public const string BuyHeartMessageBox = nameof(BuyHeartMessageBox);
    public const string BattlePathMessageBox = nameof(BattlePathMessageBox);
    public const string MainMissionMessageBox = nameof(MainMissionMessageBox);
    public const string SystemUnlockMessageBox = nameof(SystemUnlockMessageBox);
    public const string DoubleIncomeMessageBox = nameof(DoubleIncomeMessageBox);
    public const string DoubleSpeedMessageBox = nameof(DoubleSpeedMessageBox);
    public const string TreasureBoxMessageBox = nameof(TreasureBoxMessageBox);
    public const string LevelUpMessageBox = nameof(LevelUpMessageBox);
    public const string TutorialHintMessageBox = nameof(TutorialHintMessageBox);
    public const string FreeGoodsMessageBox = nameof(FreeGoodsMessageBox);
    public const string LoadingMessageBox = nameof(LoadingMessageBox);
    public const string EvacuateMessageBox = nameof(EvacuateMessageBox);
    public const string BuildingDescMessageBox = nameof(BuildingDescMessageBox);
    public const string NewMemberMessageBox = nameof(NewMemberMessageBox);
    public const string InterstitialAdsMessageBox = nameof(InterstitialAdsMessageBox);
    /// <summary>
    /// PanelPile keeps one panel for a name. Opening the same name again brings that panel to the
    /// top instead of making a second, so boxes that are to lie on each other need different names.
    /// </summary>
    public const string RewardMessageBox = nameof(RewardMessageBox);
    public const string EventMessageBox = nameof(EventMessageBox);
    public const string EndRewardMessageBox = nameof(EndRewardMessageBox);
    public const string LuckySpinMessageBox = nameof(LuckySpinMessageBox);
    public const string SignMessageBox = nameof(SignMessageBox);
    public const string UserCommentMessageBox = nameof(UserCommentMessageBox);
    public const string BranchRewardMessageBox = nameof(BranchRewardMessageBox);
    public const string BackToMainMessageBox = nameof(BackToMainMessageBox);
    public const string BombRewardMessageBox = nameof(BombRewardMessageBox);
    public const string DialogueMessageBox = nameof(DialogueMessageBox);
    public const string FloorDetailMessageBox = nameof(FloorDetailMessageBox);
    public const string WarnMessageBox = nameof(WarnMessageBox);
    public const string NewZombieMessageBox = nameof(NewZombieMessageBox);
    public const string AddBulletAdsMessageBox = nameof(AddBulletAdsMessageBox);
    public const string NewFloorMessageBox = nameof(NewFloorMessageBox);
    public const string AddMaxOfflineTimeMessageBox = nameof(AddMaxOfflineTimeMessageBox);
    public const string RescueMessageBox = nameof(RescueMessageBox);
    public const string RescueRewardMessageBox = nameof(RescueRewardMessageBox);
    public const string NewWeaponMessageBox = nameof(NewWeaponMessageBox);
    public const string NewChapterMessageBox = nameof(NewChapterMessageBox);
    public const string AutoMissionMessageBox = nameof(AutoMissionMessageBox);
    public const string AdsMessageBox = nameof(AdsMessageBox);
    public const string DiscordMessageBox = nameof(DiscordMessageBox);
    public const string CharacterDetailMessageBox = nameof(CharacterDetailMessageBox);
    public const string RobotMessageBox = nameof(RobotMessageBox);
    public const string EquipmentMessageBox = nameof(EquipmentMessageBox);
    public const string EquipmentDetailMessageBox = nameof(EquipmentDetailMessageBox);
    public const string TeamMessageBox = nameof(TeamMessageBox);
    public const string CaptainMessageBox = nameof(CaptainMessageBox);
    public const string BattleWinMessageBox = nameof(BattleWinMessageBox);
    public const string BattleFailMessageBox = nameof(BattleFailMessageBox);
    public const string BattleHookMessageBox = nameof(BattleHookMessageBox);
    public const string NotEnoughMessageBox = nameof(NotEnoughMessageBox);
    /// <summary>
    /// The spelling is part of the key, since names are compared letter by letter: this one and
    /// LevelUpMessageBox lead to two different templates.
    /// </summary>
    public const string LvUpRewardMessageBox = nameof(LvUpRewardMessageBox);
    public const string DailyRewardMessageBox = nameof(DailyRewardMessageBox);
    public const string FloorRewardMessageBox = nameof(FloorRewardMessageBox);
    /// <summary>
    /// A constant alone makes no panel. Without a template under its name PanelPile.Find returns
    /// null, and logs an error unless the name is in StillToCome.
    /// </summary>
    public const string BattleTreasureMessageBox = nameof(BattleTreasureMessageBox);

    /// <summary>For boxes that need no arguments. Shared: never write to it.</summary>
    public static MessageBoxArgs DummyMsgboxArgs { get; } = new();
}
