/*
 * Numbers the tutorial's stages as single bits, so that one ulong, the saved State.TutorialFlag,
 * can hold any set of them.
 */
namespace Drossmere.Rules.Data;

/// <summary>The parts of the tutorial, each a bit of the flag that remembers which are done.</summary>
[Flags]
public enum ConditionTutorialStage : ulong
{
    None = 0,
    FirstEnterLevel = 1 << 0,
    CharacterEnter = 1 << 1,
    Collect = 1 << 2,
    BaseFloor = 1 << 3,
    BagZombie = 1 << 4,
    CameraRot = 1 << 5,
    Evacuate = 1 << 6,
    EvacuateBomb = 1 << 7,
    SaveNpc = 1 << 8,
    BuildingProgress = 1 << 9,
    BranchBegin = 1 << 10,
    OtherBuilding = 1 << 11,
    UnlockOtherFloor = 1 << 12,
    DevilZombie = 1 << 13,
    UpgradeWeapon = 1 << 14,
    DailyMission = 1 << 15,
    MapMission = 1 << 16,
    StartBattle = 1 << 17,
    EndBattle = 1 << 18,
    Equipment = 1 << 19,
    UpgradeCharacter = 1 << 20,
    UpgradeEquipment = 1 << 21,
    SelectMember = 1 << 22,
    ShopTreasure = 1 << 23,
    LevelUpReward = 1 << 24,
    /// <summary>
    /// The flag is saved as a number, so a stage must keep its bit: Collect and BaseFloor together
    /// are 4 + 8 = 12. From bit 31 on, the shift needs 1UL.
    /// </summary>
    Airdrop = 1 << 25,
}
