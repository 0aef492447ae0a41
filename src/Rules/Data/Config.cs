namespace Drossmere.Rules.Data;

/// <summary>Numbers and names that the rules, the world and the screens share and that no table holds.</summary>
public static class Config
{
    // Hearts
    public const int NormalHeartCapacity = 5;
    public const int SupplyHeartCount = 3;

    // Away from the game: hours that pay, extensions and what they cost in diamonds
    public const int MaxOfflineTime = 2;
    public const int ManagerOfflineTime = 8;
    public const int AddOfflineTimes = 2;
    public const int AddOfflineTimeDiamond = 30;
    public const string AddOfflineTimeAds = "IncreaseMaxAwayTime";

    /// <summary>Diamonds for three times what was earned while away.</summary>
    public const int OfflineRewardPrice = 100;

    /// <summary>Seconds of pause from which a return counts as coming back.</summary>
    public const float OfflineTime = 300;

    // Boosts: how many minutes ahead they can be stocked up
    public const float MaxDoubleIncomeMinutes = 60;
    public const float MaxCutTimeCostMinutes = 60;
    public const float MaxAutoCollectMinutes = 120;

    // Day and night
    public const string DayStartTime = "5:00:00";
    public const string NightStartTime = "23:00:00";

    /// <summary>Real seconds in an hour of the game.</summary>
    public const long SecondPerHour = 30;

    // Battles
    public const int BattleHookInterval = 10;
    public const string NoWeaponHit = "NormalHit";

    /// <summary>Minutes of idle battle that each unlocked member of the team adds.</summary>
    public const float BattleHookTimePer = 30;

    /// <summary>The stage from which a battle can run at double speed.</summary>
    public const int SpeedUpUnlock = 10;

    // Play
    public const long InitGoldNum = 300;
    public const int DailyMissionCount = 5;
    public const int DigMaxCount = 79;
    public const int MaxHamburgerCount = 3;
    public const float TakeWaitTime = 60;
    public const string RecoveryItemId = "Material";

    /// <summary>Seconds between two commercials that nobody asked for.</summary>
    public const float InterstitialDelay = 300;

    // Tutorial
    public const int Tutorial_1_4 = 3;
    public const int Tutorial_1_9 = 8;
    public const string Tutorial_Equipment = "futou1";
    public const string TutorialShopItem = "Shop_1";
    public const string TutorialTreasure = "TreasureBox_Free";

    // Dialogues
    public const string MainEvacuate = "Evacuate_1";
    public const string RobotDialouge = "Evacuate_4";
    public const string CompleteEvacuate = "Evacuate_9";
    public const string BranchSaveNew = "Evacuate_12";
    public const string BranchEvacuate_Success = "EvacuatePart_Branch_win";
    public const string BranchEvacuate_Fail = "EvacuatePart_Branch_lost";

    // Pictures
    public const string RobotIcon = "PIC_FXJS_JiQiRen";
    public const string GoldIcon = "ICON_ZJM_MuCai";
    public const string DiamondIcon = "ICON_ZJM_ZuanShi";
    public const string TreatmentIcon = "TreatmentIcon";

    // Stored switches
    public const string UserRateKey = "UserRate";
    public const string InterstitialABKey = "InterstitialABKey";
    public const string DiscordABKey = "Discord";
    public const string AdsABKey = "AdsEnable";
    public const string LevelUpABKey = "LevelUpEnable";
    public const string BattleABKey = "BattleABKey";
    public const string BattleAdABKey = "BattleAd";

    /// <summary>Rewards come from the alternative lists.</summary>
    public const string DiamondABKey = "DiamondABKey";

    /// <summary>The player has been through the last house.</summary>
    public const string RoadDoneKey = "RoadDone";

    /// <summary>Stands before the name of somebody, or of a kind of zombies, of whom the player still has to be told.</summary>
    public const string ToMeetKey = "ToMeet.";

    /// <summary>The time in which a heart comes back.</summary>
    public static readonly TimeSpan HeartRefillTime = TimeSpan.FromMinutes(15);

    /// <summary>What a level earns while the player is away, before its upgrades: the same however many there are.</summary>
    public static float GetMathfOffline(float baseValue, float mathfA, int advanceCount) => baseValue;
}
