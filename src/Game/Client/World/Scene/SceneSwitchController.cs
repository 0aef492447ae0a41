using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Engine.Graphics.Baking;
using Drossmere.Game.Client.Screens.Dialogue;
using Drossmere.Game.Client.Screens.Offline;
using Drossmere.Game.Client.Screens.SignIn;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Client.World.Zombies;
using Drossmere.Game.Presentation.Audio;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.World.Scene;

/// <summary>
/// Puts levels on the screen, one at a time, and then lets happen in order what a fresh level brings: its opening, the
/// card with its name, newcomers, income from the time away.
/// </summary>
public sealed class SceneSwitchController : Component
{
    private const int chapterInfoUnlockMission = Milestone.FirstSack;

    /// <summary>The cover is seen at least so long, in seconds of real time, so that it does not just flash. The map covers the world just as well.</summary>
    private const double CoverTime = 0.6;

    private const double ChapterInfoTime = 3;

    /// <summary>So long the cover waits at most for the shade and the lamp light of a level that was never seen before.</summary>
    private const double LongestBaking = 1;

    /// <summary>Seconds for which he is told where his gold is.</summary>
    private const float GoldTime = 5;

    /// <summary>Seconds of quiet before the calendar opens.</summary>
    private const float SignDelay = 1;

    private readonly Dictionary<string, ILevelBegin> levelBeginDictionary = [];
    private string prevScene = "";
    private bool tutorialComplete;
    private bool offlineReward;
    private DateTime lastFrame;
    private Routine? chapterTask;

    public static SceneSwitchController Instance => App.Current.Scenes.Manager<SceneSwitchController>();

    /// <summary>A level is being loaded or opened: no box opens and nobody works by himself.</summary>
    public bool InLevelBegin { get; private set; }

    /// <summary>A cover hides the scene that is put up behind it.</summary>
    public bool IsLoading { get; private set; }

    /// <summary>A level stands, though its opening may still go on.</summary>
    public bool IsLevelThere => prevScene.Length > 0 && !IsLoading;

    /// <summary>A level stands and the player can play.</summary>
    public bool IsReady => prevScene.Length > 0 && !InLevelBegin;

    /// <summary>No level is being entered or left, and nobody is being taught: a box may introduce somebody.</summary>
    public static bool IsQuiet =>
        Instance is null or { IsReady: true }
        && CharacterEntityController.Instance is not { StartEvacuate: true }
        && TutorialManager.Instance.IsTutorialIdle();

    /// <summary>The scene of the house in which the player lives, or of his side trip.</summary>
    public static string PlayersScene => Player.LevelState.State == LevelState.InBranch ? Player.LevelBranchState.SceneName : Player.LevelState.SceneName;

    /// <summary>Runs once when the next level is ready.</summary>
    public Action? AfterLoadAction { get; set; }

    private static PlayerMessage Player => PlayerCharacter.Instance.PlayerMsg;

    private static bool IsStoryBegun => GameStateManager.Instance.TryGetMissionModel(chapterInfoUnlockMission) is { IsDone: true };

    private static IServerService? Server => ClientService.Instance.ServerService;

    /// <summary>Asks the server to take the player to the main or the branch level.</summary>
    public void LoadLevelMainOrBranch(LevelState state)
    {
        // Gold for zombies belongs into the purse of the place where they were.
        ZombieMoney.Instance?.SaveMoney();
        Server?.ChangeLevelState(state);
    }

    /// <summary>Replaces the level on the screen.</summary>
    public void LoadLevel(string sceneName, Action? loadCompleted = null, bool enterGame = false, bool skipChapterInfo = false) =>
        StartRoutine(Load(sceneName, () =>
        {
            loadCompleted?.Invoke();
            LoadLevelCompleted(enterGame, skipChapterInfo);
        }));

    /// <summary>Puts a battle in the place of the house.</summary>
    public void LoadBattleScene(ChallengeMissionData stage) => StartRoutine(Load(
        stage.LevelSceneName,
        () =>
        {
            InLevelBegin = false;
            LevelBgmController.Instance?.ResetBgm();
        },
        static () => ScreenManagerEx.Instance.PushState(ScreenStates.BattleMenu)));

    /// <summary>Shows the card of the level and what is due after it.</summary>
    public void ShowChapterInfo() => ShowChapterInfo(skipChapterInfo: false);

    public void RegisterLevelBegin(ILevelBegin begin) => levelBeginDictionary.TryAdd(begin.LevelID, begin);

    public void UnRegisterLevelBegin(ILevelBegin begin)
    {
        if (levelBeginDictionary.GetValueOrDefault(begin.LevelID) == begin)
        {
            levelBeginDictionary.Remove(begin.LevelID);
        }
    }

    protected override void OnStarted()
    {
        App.Current.Paused += OnPaused;
        LoadLevel(PlayersScene, enterGame: true);
        lastFrame = TimeUtility.Now;
    }

    /// <summary>No frames come while the window is put away or the computer sleeps: whoever is back after that has been away.</summary>
    protected override void OnUpdate()
    {
        var left = lastFrame;
        lastFrame = TimeUtility.Now;
        if ((lastFrame - left).TotalSeconds <= Config.OfflineTime)
        {
            return;
        }

        CheckTutorialComplete();
        if (tutorialComplete)
        {
            CloseOfflineMsg();
            Server?.SaveGoldSaveTime(left);
            Server?.GetOfflineGold();
        }
    }

    protected override void OnDestroyed() => App.Current.Paused -= OnPaused;

    /// <param name="underCover">What the player must not see before the cover is there.</param>
    private IEnumerator<Wait> Load(string sceneName, Action loadCompleted, Action? underCover = null)
    {
        yield return Wait.Until(() => !IsLoading);
        IsLoading = InLevelBegin = true;
        underCover?.Invoke();
        if (ScreenManagerEx.Instance.GetPeekStateName() != ScreenStates.MapMenu)
        {
            MessageBoxManager.Instance.Open(ScreenStates.LoadingMessageBox);
        }

        if (prevScene.Length > 0)
        {
            yield return Wait.RealSeconds(CoverTime);
            App.Current.Scenes.Unload(prevScene);
        }

        var camera = SceneCameraController.Instance;
        camera.IsLevelHidden = true;
        var loading = App.Current.Scenes.Load(sceneName, additive: true);
        yield return Wait.Until(() => loading.IsDone);

        // The objects of the new scene start before anybody asks for them.
        yield return Wait.Frame;
        LookAtHouse();

        var latest = Clock.RealTime + LongestBaking;
        yield return Wait.Until(() => !App.Current.Get<Baker>().IsBusy || Clock.RealTime > latest);

        // The first picture of it takes long; the cover hides that too.
        camera.IsLevelHidden = false;
        yield return Wait.Frame;
        prevScene = sceneName;
        IsLoading = false;
        if (MessageBoxManager.Instance.IsOpen(ScreenStates.LoadingMessageBox))
        {
            MessageBoxManager.Instance.Close(ScreenStates.LoadingMessageBox, false, MessageBoxResult.Cancel);
        }

        loadCompleted();
    }

    /// <summary>The house has brought somebody who is not there yet.</summary>
    private static bool IsSomebodyComing =>
        Player.LevelState.State == LevelState.InMain
        && GameDataSet.Instance.GetLevelData(Player.LevelState.ItemID)?.UnlockCharactersID is { } newcomers
        && newcomers.Exists(static id => BagManager.Instance.InventoryMsg.CharacterItems.TryGetValue(id, out var item) && item.State != CharacterState.Unlock);

    private static void LookAtHouse()
    {
        if (FloorEntityManagerController.Instance?.mainManager?.focusCenter is { } focus)
        {
            SceneCameraController.Instance.FoucsCenterMoveTo(focus.Position, true);
        }
    }

    private void LoadLevelCompleted(bool enterGame, bool skipChapterInfo)
    {
        CheckTutorialComplete();
        PlayerCharacter.Instance.Refresh();
        CharacterEntityController.Instance?.LoadCharacter();
        offlineReward = enterGame && tutorialComplete;
        if (NewLevelID() is { } levelID && levelBeginDictionary.TryGetValue(levelID, out var begin))
        {
            Turns.Instance.Answer(begin, () => begin.Begin(MoveIn), ScreenManagerEx.Instance.AllClose);
        }
        else if (ScreenManagerEx.Instance.GetPeekStateName() == ScreenStates.MapMenu)
        {
            Turns.Instance.Ask(this, () => ShowChapterInfo(skipChapterInfo));
        }
        else
        {
            ShowChapterInfo(skipChapterInfo);
        }
    }

    /// <summary>The player sees his new house for the first time, and a purse that is nearly empty. The map has told him where he is.</summary>
    private void MoveIn()
    {
        var isHouse = Player.LevelState.State == LevelState.InMain;
        ShowChapterInfo(skipChapterInfo: isHouse);
        if (isHouse)
        {
            Turns.Instance.SettleIn();
            ToastController.Instance.ShowInPassing(Localization.Instance.Get("House.GoldStays"), GoldTime);
        }
    }

    /// <summary>The level's id if the player has never been there.</summary>
    private static string? NewLevelID() => Player.LevelState switch
    {
        { State: LevelState.InMain, NewFlag: true } level => level.ItemID,
        { State: LevelState.InBranch } when Player.LevelBranchState.NewFlag => Player.LevelBranchState.ItemID,
        _ => null,
    };

    private void CheckTutorialComplete() =>
        tutorialComplete |= TutorialManager.Instance.CheckConditionStageStateComplete(ConditionTutorialStage.BaseFloor);

    private void ShowChapterInfo(bool skipChapterInfo)
    {
        InLevelBegin = false;
        LevelBgmController.Instance?.ResetBgm();
        if (!IsStoryBegun)
        {
            return;
        }

        chapterTask?.Stop();
        if (!skipChapterInfo)
        {
            ScreenManagerEx.Instance.PushState(ScreenStates.ChapterInfoMenu);
        }

        chapterTask = StartRoutine(AfterChapterInfo(skipChapterInfo));
        var action = AfterLoadAction;
        AfterLoadAction = null;
        action?.Invoke();
    }

    private IEnumerator<Wait> AfterChapterInfo(bool skipChapterInfo)
    {
        if (skipChapterInfo)
        {
            yield return Wait.Frame;
        }
        else
        {
            yield return Wait.Seconds(ChapterInfoTime);
            if (ScreenManagerEx.Instance.GetPeekStateName() == ScreenStates.ChapterInfoMenu)
            {
                ScreenManagerEx.Instance.PopState();
            }
        }

        if (IsSomebodyComing)
        {
            Turns.Instance.AskLater(this, TellWhoComes);
        }

        if (offlineReward)
        {
            offlineReward = false;
            Server?.GetOfflineGold();
        }

        CheckDaySign();
        TutorialManager.Instance.UpdateNow();
    }

    /// <summary>The calendar opens by itself while today's present waits in it, but not while the clock of a side trip runs.</summary>
    public static void CheckDaySign()
    {
        if (IsStoryBegun && Player.LevelState.State == LevelState.InMain && ViewModelManager.Model<SignViewModel>().CheckPendingSign())
        {
            Turns.Instance.AskLater(Instance, OpenSign, static () => IsQuiet, SignDelay);
        }
    }

    /// <summary>Whoever comes back gets his gold first, and may have found the calendar by himself meanwhile.</summary>
    private static void OpenSign()
    {
        if (ViewModelManager.Instance.GetViewModel<OfflineIncomeViewModel>() is { IsAwaited: true })
        {
            CheckDaySign();
        }
        else if (ViewModelManager.Model<SignViewModel>().CheckPendingSign())
        {
            MessageBoxManager.Instance.Open(ScreenStates.SignMessageBox);
        }
    }

    /// <summary>Tells in the news who is about to fall from the sky.</summary>
    private static void TellWhoComes()
    {
        if (IsSomebodyComing)
        {
            ViewModelManager.Model<DialogueViewModel>().OpenNewsMenu(Config.RobotDialouge, () => CreateSurvival.Instance?.CheckUnlockCharacter());
        }
    }

    private static void OnPaused(bool isPaused)
    {
        if (isPaused)
        {
            CloseOfflineMsg();
        }
    }

    private static void CloseOfflineMsg()
    {
        if (MessageBoxManager.Instance is { CurrentOpenMSG: ScreenStates.OfflineIncomeMessageBox } boxes)
        {
            boxes.CancelCurrent();
        }
    }
}
