using Drossmere.Content.Tables;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Rules.Data;

namespace Drossmere.Content.Lessons;

/// <summary>What a player is taught, in the order in which lessons lead on to each other.</summary>
internal static class Lessons
{
    private static readonly string Marlo = Residents.Marlo.Id;
    private static readonly string Catherine = Residents.Catherine.Id;
    private static readonly string Greta = Residents.Greta.Id;
    private static readonly string Ombrak = Residents.Ombrak.Id;

    public static IReadOnlyList<TutorialStageTable> All { get; } =
    [
        Lesson(
            ConditionTutorialStage.FirstEnterLevel,
            leadsOn: true,
            Tell(GuideStepType.FirstEnterIntro, Dialogues.Dot),
            Step(GuideStepType.IntroLead, StepAction.Dialogue) with { dialogueID = "News_1" },
            Step(GuideStepType.LeadTalk, StepAction.PicDialogue) with { dialogueID = "Lead_Intro" },
            Tell(GuideStepType.EndIntro, Dialogues.Dot)),
        Lesson(
            ConditionTutorialStage.CharacterEnter,
            leadsOn: true,
            TellAndTap(GuideStepType.ClickLead, Dialogues.Dot) with { disableUI = true }),
        Lesson(
            ConditionTutorialStage.Collect,
            leadsOn: true,
            Tell(GuideStepType.IntroCollect, Marlo) with { activeDelay = 1 },
            Tap(GuideStepType.ClickFloor)),
        Lesson(
            ConditionTutorialStage.BaseFloor,
            leadsOn: false,
            Tell(GuideStepType.IntroBuild, Marlo) with { activeDelay = 4 },
            Tap(GuideStepType.ClickBaseFloor),
            Tap(GuideStepType.ClickBuild)),
        Lesson(
            ConditionTutorialStage.BagZombie,
            leadsOn: false,
            Tell(GuideStepType.IntroBagZombie, Marlo),
            Tap(GuideStepType.ClickZombie)),
        Lesson(
            ConditionTutorialStage.SaveNpc,
            leadsOn: false,
            Tell(GuideStepType.IntroSaveNpc, Marlo),
            Tap(GuideStepType.ClickNpc)),
        Lesson(
            ConditionTutorialStage.BuildingProgress,
            leadsOn: false,
            Tell(GuideStepType.IntroBuildingProgress, Catherine),
            Tap(GuideStepType.ClickBuildingProgress),
            Tap(GuideStepType.ClaimProgressRewrad) with { relateMenu = ScreenStates.BuildProgressMenu }) with
        {
            conditionMission = Milestone.Tools,
            pointType = RedPointType.MainMissionReward,
        },
        Lesson(ConditionTutorialStage.Evacuate, leadsOn: false, Step(GuideStepType.CallSurvivor, StepAction.None) with { tutorialHint = true }) with
        {
            conditionMission = Milestone.Radio,
            tutorialHintConfig = new TutorialHintConfig { title = "Hint.Evacuate", description = "Hint.Evacuate.Desc", animTemplate = "helicopter" },
        },
        Lesson(
            ConditionTutorialStage.EvacuateBomb,
            leadsOn: false,
            Tell(GuideStepType.HintBomb, Marlo, ScreenStates.EmptyMenu) with { skipDelay = 3 },
            Tap(GuideStepType.ClickBomb) with { relateMenu = ScreenStates.EmptyMenu }),
        Lesson(
            ConditionTutorialStage.UpgradeWeapon,
            leadsOn: false,
            TellAndTap(GuideStepType.ClickKRVA, Marlo) with { disableUI = true },
            Tap(GuideStepType.UpgradeKRVA),
            Tap(GuideStepType.CompleteKRVA) with { interrupt = true }),
        Lesson(
            ConditionTutorialStage.MapMission,
            leadsOn: false,
            Tell(GuideStepType.IntroMapMission, Ombrak),
            Tap(GuideStepType.ClickMapMission),
            Tap(GuideStepType.OpenMapMission) with { relateMenu = ScreenStates.MapMenu },
            Tap(GuideStepType.StartMapMission) with { relateMenu = ScreenStates.MapMenu, checkPoint = true },
            TellAndTap(GuideStepType.IntroClaimMapMission, Ombrak) with { isNews = true }) with
        {
            conditionMission = Milestone.Boiler,
        },
        Lesson(
            ConditionTutorialStage.BranchBegin,
            leadsOn: false,
            Tap(GuideStepType.BranchBuilding),
            TellAndLook(GuideStepType.IntroBranch, Greta)),
        Lesson(
            ConditionTutorialStage.OtherBuilding,
            leadsOn: false,
            Tell(GuideStepType.IntroOther, Greta),
            Tap(GuideStepType.ClickOther),
            Tap(GuideStepType.ClickOtherFloor),
            Tap(GuideStepType.UpgradeOtherFloor)),
        Lesson(
            ConditionTutorialStage.UnlockOtherFloor,
            leadsOn: false,
            Tell(GuideStepType.IntroUnlockOption, Greta),
            Tap(GuideStepType.ClickLockFloor) with { checkPoint = true },
            Tap(GuideStepType.ClickMain) with { activeDelay = 2 },
            Tap(GuideStepType.ClickMainFloor),
            Tap(GuideStepType.UpgradeLockFloor)),
        Lesson(
            ConditionTutorialStage.Airdrop,
            leadsOn: false,
            Tell(GuideStepType.IntroAirdrop, Catherine)),
        Lesson(
            ConditionTutorialStage.DevilZombie,
            leadsOn: false,
            Tell(GuideStepType.IntroWeapon, Ombrak) with { activeDelay = 300 },
            Tap(GuideStepType.ClickWeapon),
            Tell(GuideStepType.IntroDevil, Ombrak, ScreenStates.DevilRewardMenu) with { isTextLow = true, interrupt = true },
            Tell(GuideStepType.IntroDevilCD, Ombrak) with { interrupt = true }),
        Lesson(
            ConditionTutorialStage.DailyMission,
            leadsOn: false,
            Step(GuideStepType.IntroDailyMission, StepAction.None) with { systemUnlock = true },
            Tap(GuideStepType.ClickDailyMission),
            Tap(GuideStepType.ClaimDialyMission) with { relateMenu = ScreenStates.DailyMissionMenu }) with
        {
            conditionMission = Milestone.FirstGun,
            pointType = RedPointType.DailyMission,
            systemUnlockConfig = new SystemUnlockConfig
            {
                title = "Unlock.7",
                description = "Tutorial.IntroDailyMission",
                introTip = "Unlock.Show",
                iconName = "missions",
                nextStep = GuideStepType.ClickDailyMission,
            },
        },
        Lesson(
            ConditionTutorialStage.LevelUpReward,
            leadsOn: false,
            Tap(GuideStepType.ClickLevelUpReward),
            Tell(GuideStepType.IntroLevelUpReward, Marlo, box: ScreenStates.LvUpRewardMessageBox)),
        .. Battles,
    ];

    /// <summary>What comes with the squad; a stage that is won opens one after another.</summary>
    private static TutorialStageTable[] Battles =>
    [
        Lesson(
            ConditionTutorialStage.StartBattle,
            leadsOn: false,
            Tell(GuideStepType.IntroBattle, Marlo),
            Tap(GuideStepType.ClickBattle),
            Tap(GuideStepType.StartBattle) with { relateMenu = ScreenStates.BattleEnterMenu }),
        Lesson(
            ConditionTutorialStage.EndBattle,
            leadsOn: false,
            Tell(GuideStepType.IntroBuildDynamo, Marlo, ScreenStates.BattleEnterMenu) with { checkPoint = true },
            Tap(GuideStepType.CloseBattle) with { relateMenu = ScreenStates.BattleEnterMenu },
            Tap(GuideStepType.ClickBuildMenu) with { interrupt = true },
            Tap(GuideStepType.BuildDynamo) with { relateMenu = ScreenStates.FloorMenu }),
        Lesson(
            ConditionTutorialStage.Equipment,
            leadsOn: false,
            Tell(GuideStepType.IntroEquipment, Catherine),
            Tap(GuideStepType.ClickCharacterMenu),
            Tap(GuideStepType.ClickLeader) with { relateMenu = ScreenStates.CharacterMenu },
            Tap(GuideStepType.ChangeWeapon) with { relateMenu = ScreenStates.CharacterMenu, relateMsgBox = ScreenStates.CharacterDetailMessageBox },
            Tap(GuideStepType.ClickChange) with { relateMenu = ScreenStates.CharacterMenu, relateMsgBox = ScreenStates.EquipmentDetailMessageBox },
            Tap(GuideStepType.EquipWeapon) with { relateMenu = ScreenStates.CharacterMenu, relateMsgBox = ScreenStates.EquipmentMessageBox, checkPoint = true },
            Tell(GuideStepType.IntroUpgradeWeapon, Marlo, ScreenStates.CharacterMenu, ScreenStates.CharacterDetailMessageBox)) with
        {
            conditionMission = Milestone.BattleWon,
        },
        Lesson(
            ConditionTutorialStage.ShopTreasure,
            leadsOn: false,
            Tell(GuideStepType.IntroShop, Catherine),
            Tap(GuideStepType.ClickShop),
            Tap(GuideStepType.ClickTreasure) with { relateMenu = ScreenStates.ShopMenu },
            Tell(GuideStepType.IntroTreasure, Catherine, ScreenStates.ShopMenu, ScreenStates.TreasureBoxMessageBox) with { isTextLow = true }) with
        {
            conditionMission = Milestone.BattleWon,
        },
        Lesson(
            ConditionTutorialStage.UpgradeCharacter,
            leadsOn: false,
            Tell(GuideStepType.IntroUpgrade, Marlo),
            Tap(GuideStepType.ClickMenu_UpCharacter),
            Tap(GuideStepType.ClickLeader_UpCharacter) with { relateMenu = ScreenStates.CharacterMenu },
            Tell(GuideStepType.IntroUpgradeCharacter, Marlo, ScreenStates.CharacterMenu, ScreenStates.CharacterDetailMessageBox),
            Tap(GuideStepType.UpgradeBattleLeader) with { relateMenu = ScreenStates.CharacterMenu, relateMsgBox = ScreenStates.CharacterDetailMessageBox }),
        Lesson(
            ConditionTutorialStage.UpgradeEquipment,
            leadsOn: false,
            Tap(GuideStepType.ClickMenu_UpEquipment),
            Tap(GuideStepType.ClickLeader_UpEquipment) with { relateMenu = ScreenStates.CharacterMenu },
            Tap(GuideStepType.ClickWeapon_UpEquipment) with { relateMenu = ScreenStates.CharacterMenu, relateMsgBox = ScreenStates.CharacterDetailMessageBox },
            Tell(GuideStepType.IntroUpgradeEquipment, Marlo, ScreenStates.CharacterMenu, ScreenStates.EquipmentDetailMessageBox),
            Tap(GuideStepType.UpgradeEquipment) with { relateMenu = ScreenStates.CharacterMenu, relateMsgBox = ScreenStates.EquipmentDetailMessageBox }) with
        {
            conditionMission = Milestone.BattleWon,
        },
        Lesson(
            ConditionTutorialStage.SelectMember,
            leadsOn: false,
            Tell(GuideStepType.IntroMember, Marlo, ScreenStates.BattleEnterMenu),
            Tap(GuideStepType.ClickSelectMember) with { relateMenu = ScreenStates.BattleEnterMenu },
            Tap(GuideStepType.SelectMember) with { relateMenu = ScreenStates.BattleEnterMenu, relateMsgBox = ScreenStates.TeamMessageBox },
            Tap(GuideStepType.CloseSelectMember) with { relateMenu = ScreenStates.BattleEnterMenu, relateMsgBox = ScreenStates.TeamMessageBox }),
    ];

    /// <summary>After its last step the player knows what it teaches.</summary>
    /// <param name="leadsOn">Whether the next lesson follows at once.</param>
    private static TutorialStageTable Lesson(ConditionTutorialStage stage, bool leadsOn, params TutorialStepConfig[] steps) =>
        new() { stage = stage, stepConfigs = [.. steps[..^1], steps[^1] with { checkPoint = true, autoLinkNextStage = leadsOn }] };

    private static TutorialStepConfig Step(GuideStepType step, StepAction action) => new() { stepType = step, introStep = action };

    /// <summary>Somebody talks about a screen or a box that lies open; or about the world, and then nothing lies before it.</summary>
    private static TutorialStepConfig Tell(GuideStepType step, string speaker, string menu = ScreenStates.MainMenu, string box = "") =>
        Step(step, StepAction.Intro) with { speaker = speaker, relateMenu = menu, relateMsgBox = box, disableUI = menu == ScreenStates.MainMenu && box.Length == 0 };

    private static TutorialStepConfig Tap(GuideStepType step) => Step(step, StepAction.Interaction) with { repeatCount = 1 };

    /// <summary>What the camera looks at stands in the world.</summary>
    private static TutorialStepConfig TellAndLook(GuideStepType step, string speaker) => Tell(step, speaker) with { introStep = StepAction.Intro | StepAction.Interaction, disableUI = true };

    private static TutorialStepConfig TellAndTap(GuideStepType step, string speaker) => Tap(step) with { introStep = StepAction.Intro | StepAction.Interaction, speaker = speaker };
}
