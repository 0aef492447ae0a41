using System.Globalization;
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Game.Client.Screens.Battle;
using Drossmere.Game.Client.Screens.Characters;
using Drossmere.Game.Client.Screens.Map;
using Drossmere.Game.Client.Screens.Missions;
using Drossmere.Game.Client.Screens.Offers;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Game.Presentation.Audio;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.Screens.Menu;

/// <summary>What stands around the world on the main screen: the level's name, the clock, and the ways to all other screens.</summary>
public sealed partial class MainMenuViewModel : BindableObject, IViewModel, IMissionOwner
{
    private const string FirstLevel = "Level1_1";
    private const float ClockInterval = 0.5f;

    private MissionItemModel? unlockMission;
    private string lastEnterMenu = "";

    public MainMenuViewModel()
    {
        FloorMenuCommand = Push(ScreenStates.FloorMenu);
        CharacterMenuCommand = new RelayCommand(static () => ViewModelManager.Model<CharacterViewModel>().OpenMenu());
        MapCommand = new RelayCommand(static () => ViewModelManager.Model<MapViewModel>().EnterMapMenu());
        ShopCommand = Push(ScreenStates.ShopMenu);
        ShutShopCommand = new RelayCommand(() => Say(ShowBattleBtn ? "Trip.NoShop" : "Menu.Shop.Shut"));
        BattleCommand = new RelayCommand(static () => ViewModelManager.Model<ChallengeMissionViewModel>().EnterMenu());
        MissionCommand = new RelayCommand(static () => ViewModelManager.Model<DailyMissionViewModel>().EnterMenuCommand.Execute());
        BuildProgressCommand = new RelayCommand(OpenProgressMenu);
        ClockCommand = new RelayCommand(TellTime);
        SettingCommand = OpenBox(ScreenStates.SettingMessageBox);
        SignCommand = OpenBox(ScreenStates.SignMessageBox, new sign_data(click: 1));
        LuckySpinCommand = OpenBox(ScreenStates.LuckySpinMessageBox, new click(clickturntable: 1));
        BagCommand = new RelayCommand(static () => ViewModelManager.Model<EquipmentViewModel>().OpenEquipmentMsgBox(EquipmentType.None, null, resetModel: false));
        IntersitialADCommand = new RelayCommand(() => ShowInterstitialFunc(reward: true));
        AutoCollectCommand = new RelayCommand(() => OpenAdsMsgBox(AdCategory.AutoCollectAndKill));
        DoubleIncomeCommand = new RelayCommand(() => OpenAdsMsgBox(AdCategory.DoubleIncome));
        CutTimeCostCommand = new RelayCommand(() => OpenAdsMsgBox(AdCategory.CutTimeCost));
        GoldenZombieCommand = new RelayCommand(() => OpenAdsMsgBox(AdCategory.GoldenZombie));
    }

    public ICommand FloorMenuCommand { get; }

    public ICommand CharacterMenuCommand { get; }

    public ICommand MapCommand { get; }

    public ICommand ShopCommand { get; }

    /// <summary>Says when the shop opens.</summary>
    public ICommand ShutShopCommand { get; }

    public ICommand MissionCommand { get; }

    /// <summary>Says when there are missions.</summary>
    public ICommand ShutMissionCommand { get; } = new RelayCommand(static () => Say(IsGunUpgraded ? "Menu.NotYet" : "Menu.Missions.Shut"));

    public ICommand BattleCommand { get; }

    public ICommand BuildProgressCommand { get; }

    /// <summary>Says how long it is until bedtime or morning.</summary>
    public ICommand ClockCommand { get; }

    public ICommand SettingCommand { get; }

    public ICommand SignCommand { get; }

    public ICommand LuckySpinCommand { get; }

    public ICommand BagCommand { get; }

    public ICommand AutoCollectCommand { get; }

    public ICommand DoubleIncomeCommand { get; }

    public ICommand CutTimeCostCommand { get; }

    public ICommand GoldenZombieCommand { get; }

    /// <summary>The information of a floor lies over the main screen.</summary>
    public bool ShowFloorInfo { get; set => SetProperty(ref field, value); }

    /// <summary>Hour of the game's day, from 0 to 24; noon where there is none.</summary>
    public float Hour { get; private set; } = 12;

    /// <summary>Hour and minute of the game's day; empty where there is none.</summary>
    public string GameTimeDesc { get; private set => SetProperty(ref field, value); } = "";

    /// <summary>How much of the day or night has passed, from 0 to 1.</summary>
    public float TimeShare { get; private set => SetProperty(ref field, value); }

    public TimeRange TimeRange => Time.TimeRange;

    public bool ShowClock => LevelData?.TimeRefresh == true && Level.State != LevelState.InBranch;

    public bool IsDay => TimeRange != TimeRange.Night;

    public bool IsNight => TimeRange == TimeRange.Night;

    /// <summary>The very first level, where the screen is still simple.</summary>
    public bool ShowBlue => Level.ItemID == FirstLevel;

    public bool ShowSkipNightAd => ShowClock && IsNight;

    public AdvertisementItemModel? SkipNightADItem { get; private set; }

    public string LevelTitle => Localization.Instance.Get(Level.State switch
    {
        LevelState.InBranch => GameDataSet.Instance.GetLevelBranchData(Player.LevelBranchState.ItemID)?.Title,
        LevelState.InMain => IsLastWork ? "Round.LastWork" : LevelData?.Title,
        _ => null,
    }) ?? "";

    /// <summary>All of the house is paid for, and the player only waits for those who still work.</summary>
    public bool IsLastWork
    {
        get;
        private set
        {
            if (SetProperty(ref field, value))
            {
                NotifyPropertyChanged(nameof(LevelTitle));
                if (value)
                {
                    Say("Round.LastWork.Desc");
                }
            }
        }
    }

    public int LevelNumber => Level.Level;

    public bool IsOnTrip => Level.State == LevelState.InBranch;

    public bool ShowLuckySpin => Level is { Level: >= 3, State: LevelState.InMain };

    /// <summary>Gold may be offered to collect itself.</summary>
    public bool ShowAutoBtn => GameDataSet.Instance.GetAdvertisementItemData(AdCategory.AutoCollectAndKill) is { AdEnable: true };

    public bool Discord => StoredBool.IsTriggered(Config.DiscordABKey);

    public bool ShowBattleBtn
    {
        get;
        set
        {
            SetProperty(ref field, value);
            NotifyPropertyChanged(nameof(ShowShopBtn));
        }
    }

    /// <summary>The missions of the day are there, and the player has been shown the way to them.</summary>
    public bool ShowMissionBtn { get; private set => SetProperty(ref field, value); }

    public bool ShowShopBtn => ShowBattleBtn && Level.State == LevelState.InMain;

    private static PlayerMessage Player => PlayerCharacter.Instance.PlayerMsg;

    private static LevelMessage Level => Player.LevelState;

    private static TimeSpan Passed => (TimeUtility.Now - Time.StartTime) * GameDay.Speed;

    private static TimeMessage Time => Player.TimeState;

    /// <summary>It brings the missions of the day, which are introduced at the next quiet moment.</summary>
    private static bool IsGunUpgraded => GameStateManager.Instance.TryGetMissionModel(Milestone.FirstGun) is { IsDone: true };

    private static LevelData? LevelData => GameDataSet.Instance.GetLevelData(Level.ItemID);

    public void Initialize()
    {
        SkipNightADItem = GameStateManager.Instance.GetAdvertisementItemModel(AdCategory.SkipNight);
        Time.PropertyChanged += OnPlaceOrTimeChanged;
        Level.PropertyChanged += OnPlaceOrTimeChanged;
        Player.LevelBranchState.PropertyChanged += OnPlaceOrTimeChanged;
        Localization.Instance.LanguageChanged += NotifyAllPropertiesChanged;
        Localization.Instance.LanguageChanged += PlayerCharacter.Instance.ShowAgain;
        UpdateMono.RegisterUpdate(nameof(MainMenuViewModel), CheckGameTime, TimeSpan.FromSeconds(ClockInterval));
        UpdateMono.RegisterUpdate(nameof(ShowMissionBtn), CheckMissions);
        UpdateMono.RegisterUpdate(nameof(IsLastWork), () => IsLastWork = BagManager.Instance.IsLastWork, TimeSpan.FromSeconds(ClockInterval));
        ScreenManagerEx.Instance.OnMenuChange += PlayMenuSound;
        ScreenManagerEx.Instance.RegisterStateEvent(ScreenStates.MainMenu, null, () => ShowFloorInfo = false);
        MessageBoxManager.Instance.EnterMsgBox += name => PlayBoxSound(name, AudioName.Open);
        MessageBoxManager.Instance.ExitMsgBox += name => PlayBoxSound(name, AudioName.Close);

        unlockMission = GameStateManager.Instance.TryGetMissionModel(Milestone.BattleSeen);
        unlockMission?.SetMissionOwner(this);
        OnMissionStateChange();
        UpdateGameTime();
        BeginBreaks();
    }

    public void Release()
    {
        Time.PropertyChanged -= OnPlaceOrTimeChanged;
        Level.PropertyChanged -= OnPlaceOrTimeChanged;
        Player.LevelBranchState.PropertyChanged -= OnPlaceOrTimeChanged;
        Localization.Instance.LanguageChanged -= NotifyAllPropertiesChanged;
        Localization.Instance.LanguageChanged -= PlayerCharacter.Instance.ShowAgain;
        UpdateMono.UnegisterUpdate(nameof(MainMenuViewModel));
        UpdateMono.UnegisterUpdate(nameof(ShowMissionBtn));
        UpdateMono.UnegisterUpdate(nameof(IsLastWork));
        unlockMission?.SetMissionOwner(null);
        EndBreaks();
    }

    public void OnMissionStateChange() => ShowBattleBtn |= unlockMission is { IsDone: true };

    /// <summary>Opens the box in which an offer can be taken.</summary>
    public static void OpenAdsMsgBox(AdCategory adCategory)
    {
        if (adCategory == AdCategory.AutoCollectAndKill)
        {
            MessageBoxManager.Instance.Open(ScreenStates.AutoMissionMessageBox);
            return;
        }

        AdvertisementViewModel.Instance.CurrentItem = GameStateManager.Instance.GetAdvertisementItemModel(adCategory);
        MessageBoxManager.Instance.Open(ScreenStates.AdsMessageBox);
    }

    private static RelayCommand Tell(string key) => new(() => Say(key));

    private static void Say(string key) => ToastController.Tell(key);

    private static void Say(string key, TimeSpan left) =>
        ToastController.Tell(key, TimeUtility.ShortCountdown(left));

    private static RelayCommand Push(string state) => new(() =>
    {
        ScreenManagerEx.Instance.PushState(state);
        SayNotYetUnless(ScreenManagerEx.Instance.GetPeekStateName() == state);
    });

    private static RelayCommand OpenBox(string name, object? report = null) => new(() =>
    {
        MessageBoxManager.Instance.Open(name);
        SayNotYetUnless(MessageBoxManager.Instance.IsOpen(name));
        if (report != null)
        {
            PlayerCharacter.Instance.Report(report);
        }
    });

    /// <summary>A tap that leads nowhere yet is answered all the same.</summary>
    private static void SayNotYetUnless(bool isThere)
    {
        if (!isThere)
        {
            ToastController.Tell("Menu.NotYet");
        }
    }

    private void TellTime() => Say(IsNight ? "Clock.Night" : "Clock.Day", (GameDay.LengthOf(TimeRange) - Passed) / GameDay.Speed);

    private static void OpenProgressMenu()
    {
        if (Level.State == LevelState.InMain && ScreenManagerEx.Instance.GetPeekStateName() == ScreenStates.MainMenu)
        {
            ScreenManagerEx.Instance.PushState(ScreenStates.BuildProgressMenu);
        }
    }

    private static void PlayBoxSound(string box, AudioName sound)
    {
        if (box != ScreenStates.LoadingMessageBox)
        {
            GameAudioManager.Instance.PlaySingleAudio(sound);
        }
    }

    /// <summary>Going further on sounds like opening, going back like closing.</summary>
    private void PlayMenuSound(string left, string entered)
    {
        static bool IsSilent(string menu) => menu is ScreenStates.ChapterInfoMenu or ScreenStates.EmptyMenu;

        if (left.Length == 0 || IsSilent(entered) || (IsSilent(left) && entered == ScreenStates.MainMenu))
        {
            return;
        }

        var isBack = left != ScreenStates.MainMenu && (entered == ScreenStates.MainMenu || left == lastEnterMenu);
        GameAudioManager.Instance.PlaySingleAudio(isBack ? AudioName.Close : AudioName.Open);
        if (left != ScreenStates.MainMenu && entered != ScreenStates.MainMenu)
        {
            lastEnterMenu = entered;
        }
    }

    private void OnPlaceOrTimeChanged(object sender, string? name)
    {
        // Only changes that the menu shows: others come every second.
        if (name is nameof(LevelMessage.ItemID) or nameof(LevelMessage.Level) or nameof(LevelMessage.State) or nameof(TimeMessage.TimeRange) or nameof(TimeMessage.StartTime))
        {
            NotifyAllPropertiesChanged();
            UpdateGameTime();
        }
    }

    /// <summary>Asks for the next part of the day when this one is over. While a push arrives, the old start stands beside the new part.</summary>
    private void CheckGameTime()
    {
        UpdateGameTime();
        if (ShowClock && Passed >= GameDay.LengthOf(TimeRange))
        {
            ClientService.Instance.ServerService?.CheckGameTime();
        }
    }

    private void CheckMissions() =>
        ShowMissionBtn = IsGunUpgraded && !TutorialManager.Instance.IsStillToCome(ConditionTutorialStage.DailyMission);

    private void UpdateGameTime()
    {
        if (!ShowClock)
        {
            GameTimeDesc = "";
            Hour = 12;
            return;
        }

        var duration = GameDay.LengthOf(TimeRange);
        var passed = Passed;
        var hour = GameDay.StartOf(TimeRange) + passed;
        Hour = (float)(hour.TotalHours % 24);
        GameTimeDesc = string.Create(CultureInfo.InvariantCulture, $"{hour.Hours:00}:{hour.Minutes:00}");
        TimeShare = (float)Math.Clamp(passed / duration, 0, 1);
    }
}
