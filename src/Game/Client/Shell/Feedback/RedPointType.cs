namespace Drossmere.Game.Client.Shell;

/// <summary>What a badge can call attention to.</summary>
[Flags]
public enum RedPointType
{
    None = 0,
    DailyMission = 1,
    AchievementMission = 2,
    BattlePath = 4,
    UnlockCharacter = 8,
    BuildFloor = 16,
    ClaimSign = 32,
    MainMissionReward = 64,
    NewEquipment = 128,
    ShopAd = 256,
    ChallengeMission = 512,
    NewMember = 1024,
    ActivityReward = 2048,
    UpgradeCharacter = 4096,
}
