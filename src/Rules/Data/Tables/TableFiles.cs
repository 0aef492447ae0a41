/*
 * Maps the JSON table files to classes: each container is one file, and each of its public lists
 * is one table in it. PathOf reads a container's path from its TableFile attribute. Json.NET by
 * default takes the field names as keys, so renaming a list here without the file makes reading
 * fail, since required lists may be neither missing nor null. That demand covers the lists, not
 * the columns of their rows. ReferenceCheck.Add relies on the same shape, public fields that are
 * generic lists.
 */
using System.Reflection;
using Newtonsoft.Json;

namespace Drossmere.Rules.Data.Tables;

/// <summary>The data path of the file that a type describes.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class TableFileAttribute(string path) : Attribute
{
    public string Path { get; } = path;
}

/// <summary>The whole of one table file. Every list must be there, empty or not.</summary>
[JsonObject(ItemRequired = Required.Always)]
public abstract class TableFile
{
    /// <summary>
    /// The type must carry the attribute. BuildingTableContainer has none, as its layouts lie in
    /// many files, so asking for its path throws.
    /// </summary>
    public static string PathOf(Type type) => type.GetCustomAttribute<TableFileAttribute>()!.Path;
}

[TableFile("Common/KPIConfig")]
public sealed class KPIContainer : TableFile
{
    public List<KPIConfig> Configs = [];
}

[TableFile("Common/CurrencyItems")]
public sealed class CurrencyItemContainer : TableFile
{
    /// <summary>
    /// Extra points back into this list, and ReferenceCheck then searches no other, so the further
    /// row must stand here too.
    /// </summary>
    public List<CurrencyItemData> CurrencyItems = [];
}

[TableFile("Common/HeartData")]
public sealed class HeartDataContainer : TableFile
{
    public List<HeartItemData> HeartItems = [];
}

[TableFile("Common/MissionData")]
public sealed class MissionContainer : TableFile
{
    /// <summary>
    /// Shares its row type with UnlockMission, so a reference to such a row from another list of
    /// this file may match an id in either.
    /// </summary>
    public List<MissionItemData> AchievementMissions = [];
    public List<MissionItemData> UnlockMission = [];
    public List<MainMissionItemData> MainMissions = [];
    public List<DailyMissionData> DailyMissions = [];
    public List<ActivityRewardData> ActivityRewardDatas = [];
}

[TableFile("Common/AdvertisementData")]
public sealed class AdvertisementContainer : TableFile
{
    public List<AdvertisementItem> AdvertisementItems = [];
    /// <summary>
    /// AdMissions holds numbers that are matched as text with the ids of these rows; a 0 there is
    /// skipped.
    /// </summary>
    public List<AdvertiseMissionData> MissionItems = [];
}

[TableFile("Common/ShopItems")]
public sealed class ShopItemContainer : TableFile
{
    /// <summary>
    /// AdItemID names rows of another file, so AdvertisementContainer must be added to the
    /// ReferenceCheck as well, or each such id is reported.
    /// </summary>
    public List<ShopItemData> ShopItems = [];
    public List<TreasureBoxData> TreasureBoxDatas = [];
}

[TableFile("Common/FragmentItems")]
public sealed class FragmentItemContainer : TableFile
{
    public List<FragmentItemData> FragmentItems = [];
}

[TableFile("Common/FloorData")]
public sealed class FloorDataContainer : TableFile
{
    /// <summary>Rooms of the main buildings.</summary>
    public List<FloorData> FloorDatas = [];

    /// <summary>Rooms of branch levels and their other buildings.</summary>
    public List<FloorData> BranchFloorDatas = [];

    public List<FloorUpgradeRewradData> UpgradeRewradDatas = [];
    public List<FloorAbilityData> FloorAbilityDatas = [];
    public List<FloorExAbilityData> FloorExAbilityDatas = [];
    public List<WeaponFloorData> WeaponFloorDatas = [];
}

[TableFile("Common/LevelData")]
public sealed class LevelDataContainer : TableFile
{
    public List<LevelData> LevelDatas = [];
    public List<LevelBranchData> LevelBranchDatas = [];
    public List<OtherBuildingData> OtherBuildingDatas = [];
    public List<DevilRewardData> DevilRewardDatas = [];
}

[TableFile("Common/CharacterData")]
public sealed class CharacterDataContainer : TableFile
{
    public List<CharacterData> CharacterDatas = [];
    public List<StarUpgradeData> StarUpgradeDatas = [];
    public List<AttributeData> AttributeDatas = [];
    public List<SkillData> SkillDatas = [];
    public List<CaptainSkillData> CaptainSkillDatas = [];
}

[TableFile("Common/EquipmentData")]
public sealed class EquipmentDataContainer : TableFile
{
    public List<EquipmentData> EquipmentDatas = [];
    public List<AttackConfig> AttackConfigDatas = [];
    public List<AdditionData> AdditionDatas = [];
    public List<AdditionExData> AdditionExDatas = [];
    public List<AffixData> AffixDatas = [];
    /// <summary>
    /// The skills named in NumUnlockSillList are looked up in OutfitSkillDatas below.
    /// </summary>
    public List<OutfitData> OutfitDatas = [];
    public List<OutfitSkillData> OutfitSkillDatas = [];
}

[TableFile("Common/BranchMissionData")]
public sealed class MissionRewardContainer : TableFile
{
    public List<BranchMissionItemData> BranchMissionDatas = [];
}

[TableFile("Common/ZombieData")]
public sealed class ZombieMessageContainer : TableFile
{
    public List<ZombieKindsData> ZombieKindsDatas = [];
}

[TableFile("Common/LuckySpinData")]
public sealed class LuckySpinDataContainer : TableFile
{
    public List<LuckySpinData> LuckySpinDatas = [];
}

[TableFile("Common/BranchMissionDataEX")]
public sealed class MissionRewardContainerEx : TableFile
{
    public List<BranchMissionItemDataEX> BranchMissionItemDataExes = [];
}

[TableFile("Common/BuildingProgressData")]
public sealed class BuildingProcessContainer : TableFile
{
    public List<BuildingProgressData> BuildingProcessData = [];
}

[TableFile("Common/MapData")]
public sealed class MapDataContainer : TableFile
{
    public List<ChapterData> MapDatas = [];
}

[TableFile("Common/AirDropData")]
public sealed class AirDropRewardContainer : TableFile
{
    /// <summary>
    /// With no ItemID, these rows are keyed by Level in ReferenceCheck, so the rounds of one level
    /// share a single key.
    /// </summary>
    public List<AirDropItemData> AirDropItemDatas = [];
}

[TableFile("Common/AirDropDataEX")]
public sealed class AirdropRewardContainerEX : TableFile
{
    /// <summary>
    /// ReferenceCheck compares row types exactly, so these rows do not answer for AirDropItemData
    /// although they derive from it.
    /// </summary>
    public List<AirDropItemDataEX> AirDropItemDataExes = [];
}

[TableFile("Common/DialgoueData")]
public sealed class DialogueDataContainer : TableFile
{
    /// <summary>
    /// Each conversation names its lines in DialogueParts, and those name their portraits and
    /// speaker in SpeakerDatas, so removing a row means checking the list before it.
    /// </summary>
    public List<DialogueData> DialogueDatas = [];
    public List<DialoguePartData> DialogueParts = [];
    public List<SpeakerData> SpeakerDatas = [];
}

[TableFile("Common/SignData")]
public sealed class SignDataContainer : TableFile
{
    /// <summary>
    /// A day without Reward_B is fine for ReferenceCheck, which passes over null parts.
    /// </summary>
    public List<SignRewardItemData> NormalSignItems = [];
}

[TableFile("Common/ChallengeMissionData")]
public sealed class ChallengeMissionContainer : TableFile
{
    public List<ChallengeMissionData> ChallengeMissionDatas = [];
    public List<MissionConfigData> MissionConfigDatas = [];
    public List<BattleTreasureBoxData> BattleTreasureDatas = [];
    /// <summary>
    /// Has the row type of TreasureBoxDatas in ShopItemContainer. A box named in this file is
    /// searched among these, one named in the shop file among those.
    /// </summary>
    public List<TreasureBoxData> BattleTreasureBoxDatas = [];
}

[TableFile("Common/EnemyData")]
public sealed class EnemyDataContainer : TableFile
{
    public List<EnemyData> EnemyDatas = [];
    public List<EnemyAttributeData> EnemyAttributeDatas = [];
    public List<EnemySkillData> EnemySkillDatas = [];
}

[TableFile("Common/LevelUpData")]
public sealed class LevelUpContainer : TableFile
{
    /// <summary>
    /// NextItemID is filled after reading; while it is still empty, ReferenceCheck skips it.
    /// </summary>
    public List<LevelUpRewardData> LevelUpRewardDatas = [];
}

/// <summary>A building layout; there is one file for each.</summary>
public sealed class BuildingTableContainer : TableFile
{
    /// <summary>
    /// Entries may be null, so test each one before use.
    /// </summary>
    public List<BuildingFloorConfig?> BuildingFloorConfigs = [];
}
