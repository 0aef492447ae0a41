/*
 * Holds the configuration tables as dictionaries and answers lookups by key. Init has a
 * GameDataLoader fill them once; until then they are empty and lookups miss. Getters for a single
 * row go through Find, which turns a miss into a warning and null. The loader and the getters
 * build joined keys with the same CombineBranchKey, so both sides agree. ReadLayouts checks
 * building layouts against the room tables and belongs after Init. Rows are shared objects, so a
 * change to one, such as SetAdEnable makes, is seen by whoever holds it.
 */
using System.Globalization;
using Drossmere.Core;
using Newtonsoft.Json;

namespace Drossmere.Rules.Data.Tables;

/// <summary>
/// Every configuration table, indexed once when the game starts. A lookup that finds nothing answers null and says so
/// in the log; only the loading itself can fail.
/// </summary>
public sealed class GameDataSet
{
    private static readonly EngineLogger Logger = new(typeof(GameDataSet));

    /// <summary>Remote switches of commercials, by their report id.</summary>
    public Dictionary<int, bool> adEnableDictionary = [];

    /// <summary>Currencies, hearts and fragments together.</summary>
    public readonly Dictionary<string, IItemData> totalItemDataDictionary = [];

    /// <summary>
    /// The loader has made sure that no chain of Extra IDs runs in a circle, so code that follows
    /// one comes to an end.
    /// </summary>
    public readonly Dictionary<string, CurrencyItemData> currencyItemDataDictionary = [];
    public readonly Dictionary<KPIType, KPIConfig> kpiConfigDictionary = [];
    /// <summary>
    /// Achievement and unlock missions share a row type but not a table: the same number may stand
    /// in both, so a caller must know which kind it is asking for.
    /// </summary>
    public readonly Dictionary<int, MissionItemData> achievementMissionDataDictionary = [];
    public readonly Dictionary<int, MissionItemData> unlockMissionDictionary = [];
    /// <summary>
    /// NextMissionID in these rows is set by the loader, from the PrevMissionID of the row that
    /// follows.
    /// </summary>
    public readonly Dictionary<int, MainMissionItemData> mainMissionDictionary = [];
    public readonly Dictionary<int, DailyMissionData> dailyMissionDataDictionary = [];
    /// <summary>
    /// PrevItemID in these rows comes from their order in the table, so moving a row changes the
    /// chain.
    /// </summary>
    public readonly Dictionary<string, ActivityRewardData> activityRewardDictionary = [];

    /// <summary>The daily missions that can be drawn in each level.</summary>
    public readonly Dictionary<string, List<DailyMissionData>> dailyMissionGroupDictionary = [];

    public readonly Dictionary<string, FragmentItemData> fragmentItemDataDictionary = [];
    public readonly Dictionary<string, ShopItemData> shopItemDataDictionary = [];
    public readonly Dictionary<string, TreasureBoxData> treasureBoxDataDictionary = [];
    /// <summary>
    /// Holds the same row objects as the dictionary by category, so a switch that SetAdEnable sets
    /// through this one shows in both.
    /// </summary>
    public readonly Dictionary<string, AdvertisementItem> advertisementItemDictionary = [];
    /// <summary>
    /// Has one advertisement at most for a category, since the loader throws on a second.
    /// </summary>
    public readonly Dictionary<AdCategory, AdvertisementItem> advertisementItemCategoryDictionary = [];
    /// <summary>
    /// The loader writes into these rows the AdItemID of the advertisement that lists them; a
    /// mission that none lists keeps what it was read with.
    /// </summary>
    public readonly Dictionary<int, AdvertiseMissionData> advertiseMissionDictionary = [];
    public readonly Dictionary<string, HeartItemData> heartDataDictionary = [];
    /// <summary>
    /// Rooms of the main building. Branch rooms have the same row type but a dictionary of their
    /// own, so an ID is unique only within each of the two.
    /// </summary>
    public readonly Dictionary<string, FloorData> floorDataDictionary = [];
    public readonly Dictionary<string, FloorData> branchFloorDataDictionary = [];
    public readonly Dictionary<string, FloorUpgradeRewradData> upgradeRewardDiciontary = [];
    public readonly Dictionary<string, FloorAbilityData> floorAbilityDictionary = [];
    public readonly Dictionary<string, FloorExAbilityData> floorExAbilityDictionary = [];
    public readonly Dictionary<string, WeaponFloorData> weaponFloorDictionary = [];

    /// <summary>The room that a mission's target number stands for.</summary>
    public readonly Dictionary<int, FloorData> missionIDFloorDic = [];

    /// <summary>Levels by number, then by round.</summary>
    public readonly Dictionary<int, Dictionary<int, LevelData>> levelDataDictionary = [];

    /// <summary>
    /// The level rows by ItemID. The layout check and the progress table go by this one, so a later
    /// row with an ItemID already taken plays no part in them.
    /// </summary>
    public readonly Dictionary<string, LevelData> levelDataKeyDictionary = [];
    /// <summary>
    /// Levels by their place in the table, from 0 and without gaps, so the next level in the table
    /// is one index further on.
    /// </summary>
    public readonly Dictionary<int, LevelData> levelDataIndexDictionary = [];
    public readonly Dictionary<string, LevelBranchData> levelBranchDataDictionary = [];
    public readonly Dictionary<string, OtherBuildingData> otherBuildingDictionary = [];
    public readonly Dictionary<string, DevilRewardData> devilRewradDictionary = [];
    /// <summary>
    /// AttributeIDList in these rows is worked out at loading from the text in AttributeRange, in
    /// the order of the attributes' Index.
    /// </summary>
    public readonly Dictionary<string, CharacterData> characterDataDictionary = [];
    public readonly Dictionary<string, StarUpgradeData> starUpgradeDictionary = [];
    public readonly Dictionary<string, AttributeData> attributeDataDictionary = [];
    /// <summary>
    /// The attribute rows once more, by the number that AttributeRange refers to. Index must
    /// therefore be as unique as ItemID.
    /// </summary>
    public readonly Dictionary<int, AttributeData> indexAttributeDictionary = [];
    public readonly Dictionary<string, SkillData> skillDataDictionary = [];
    public readonly Dictionary<string, CaptainSkillData> captainSkillDictionary = [];
    public readonly Dictionary<string, EquipmentData> equipmentDataDictionary = [];
    public readonly Dictionary<string, AttackConfig> attackConfigDictionary = [];
    public readonly Dictionary<string, AdditionExData> additionExDataDictionary = [];
    /// <summary>
    /// Serves AdditionExRange as indexAttributeDictionary serves a character's range.
    /// </summary>
    public readonly Dictionary<int, AdditionExData> indexAdditionDictionary = [];
    public readonly Dictionary<string, AdditionData> additionDataDictionary = [];
    public readonly Dictionary<string, AffixData> affixDataDictionary = [];
    /// <summary>
    /// NumUnlockSillList in these rows stands with the highest Num first, and Num2SkillDic leads to
    /// the row objects of outfitSkillDictionary.
    /// </summary>
    public readonly Dictionary<string, OutfitData> outfitDictionary = [];
    public readonly Dictionary<string, OutfitSkillData> outfitSkillDictionary = [];

    /// <summary>Outdoor rewards by level, round and what was done.</summary>
    public readonly Dictionary<string, BranchMissionItemData> branchDataDictionary = [];

    public readonly Dictionary<int, LuckySpinData> luckySpinDataDictionary = [];
    /// <summary>
    /// Keyed like branchDataDictionary, by the joined text of level, round and mission.
    /// </summary>
    public readonly Dictionary<string, BranchMissionItemDataEX> branchMissionItemDataEx = [];
    /// <summary>
    /// Level and Round in these rows are copied from the level with the same ItemID, if there is
    /// one.
    /// </summary>
    public readonly Dictionary<string, BuildingProgressData> progressDataDictionary = [];
    public readonly Dictionary<int, ChapterData> mapDataDictionary = [];
    public readonly Dictionary<string, ZombieKindsData> zombieDataDictionary = [];
    /// <summary>
    /// Keyed by level and round joined into one text. The EX dictionary has the same form of key
    /// but rows from another file, so an entry in one does not promise one in the other.
    /// </summary>
    public readonly Dictionary<string, AirDropItemData> airDropDataDictionary = [];
    public readonly Dictionary<string, AirDropItemDataEX> airDropDataDictionaryEX = [];
    public readonly Dictionary<string, DialogueData> dialogueDataDictionary = [];
    public readonly Dictionary<string, DialoguePartData> dialoguePartDictionary = [];
    public readonly Dictionary<string, SpeakerData> speakerDataDictionary = [];
    public readonly Dictionary<SignStateFlag, SignRewardItemData> normalSignDataDictionary = [];
    /// <summary>
    /// The first row of the table is marked Default, and NextItemID leads from each row to the one
    /// after it, so the table can be walked from the start.
    /// </summary>
    public readonly Dictionary<string, ChallengeMissionData> challengeMissionDictionary = [];
    public readonly Dictionary<string, MissionConfigData> missionConfigDictionary = [];
    /// <summary>
    /// Easily mixed up with battleTreasureBoxDictionary: the row types differ, and that one shares
    /// its type, TreasureBoxData, with treasureBoxDataDictionary, though not its rows.
    /// </summary>
    public readonly Dictionary<string, BattleTreasureBoxData> battleTreasureDictionary = [];
    public readonly Dictionary<string, TreasureBoxData> battleTreasureBoxDictionary = [];
    public readonly Dictionary<string, EnemyData> enemyDictionary = [];
    public readonly Dictionary<string, EnemyAttributeData> enemyAttributeDictionary = [];
    public readonly Dictionary<string, EnemySkillData> enemySkillDictionary = [];
    /// <summary>
    /// The rows form a chain through NextItemID, in the order of the table.
    /// </summary>
    public readonly Dictionary<string, LevelUpRewardData> lvUpRewardDictioanry = [];

    /// <summary>
    /// Says nothing about whether the tables are loaded; Initialized tells that.
    /// </summary>
    public static GameDataSet Instance => App.Current.Get<GameDataSet>();

    /// <summary>
    /// Turns true only when the loader has come to its end without an error. LoadBuildingConfig
    /// answers null until then.
    /// </summary>
    public bool Initialized { get; private set; }

    /// <summary>
    /// Level 3 and round 2 give "3_2_" and then the mission's text. The separators keep level 1,
    /// round 12 apart from level 11, round 2. A change of the form has to be made here, so that
    /// stored keys and asked keys stay alike.
    /// </summary>
    public static string CombineBranchKey(int level, int round, BranchMission mission) =>
        string.Create(CultureInfo.InvariantCulture, $"{level}_{round}_{mission}");

    /// <summary>
    /// The form for tables that have no mission column: level 3 and round 2 give "3_2".
    /// </summary>
    public static string CombineBranchKey(int level, int round) => string.Create(CultureInfo.InvariantCulture, $"{level}_{round}");

    /// <summary>A column of amounts that are written as text, such as 1.5K.</summary>
    public static ListDataColumn<double> ConvertGold(ObjectListDataColumn<string>? source) => source == null ? new() : new()
    {
        rowStart = source.rowStart,
        defaultValue = GoldNumberJsonConverter.ConvertStringToNumber(source.defaultValue),
        valueList = source.valueList?.ConvertAll(GoldNumberJsonConverter.ConvertStringToNumber),
    };

    /// <summary>Loads all tables, once. A table that is missing or not sound ends it with the file, row and column at fault.</summary>
    public void Init()
    {
        // A second run of the loader would meet its own keys in the dictionaries and throw on them
        // as doubles, so a repeated call has to end here.
        if (Initialized)
        {
            return;
        }

        new GameDataLoader(this).Load();
        Initialized = true;
    }

    /// <summary>Takes the remote switches of commercials, as a JSON object of report id to on or off.</summary>
    public void SetAdEnable(string adEnableInfo)
    {
        // The JSON text null gives an empty dictionary. Text that cannot be parsed throws before
        // the old switches are replaced.
        adEnableDictionary = JsonConvert.DeserializeObject<Dictionary<int, bool>>(adEnableInfo) ?? [];
        // Before Init this loop finds no rows, and the switches wait for the loader, which uses
        // them only if its preference is set. After Init they go straight into the rows: 7 mapped
        // to false turns off the advertisement with AnalyticsID 7. A row whose ID is not named
        // keeps what it has, even if that came from an earlier call.
        foreach (var item in advertisementItemDictionary.Values)
        {
            item.AdEnable = adEnableDictionary.GetValueOrDefault(item.AnalyticsID, item.AdEnable);
        }
    }

    /// <summary>The cells of a building layout, in a map of the caller's own.</summary>
    public Dictionary<Vec3PosInt, FloorConfig>? LoadBuildingConfig(string configDataName)
    {
        // Null covers three cases that the caller cannot tell apart: no name, tables not loaded
        // yet, and a layout that DataManager does not give.
        if (string.IsNullOrEmpty(configDataName) || !Initialized ||
            DataManager.Instance.Load<BuildingTableContainer>($"Common/{configDataName}") is not { } layout)
        {
            return null;
        }

        var cells = new Dictionary<Vec3PosInt, FloorConfig>();
        // A storey that is null or has no list counts as one without cells, not as an error. The
        // cells in the new map are the objects of the loaded layout, not copies.
        foreach (var cell in layout.BuildingFloorConfigs.SelectMany(storey => storey?.floorConfigs ?? []))
        {
            // A position holds one room. The first stays in the map when the second is refused,
            // which is how the message can name both.
            if (!cells.TryAdd(cell.posInt, cell))
            {
                throw new InvalidDataException($"Common/{configDataName}: two rooms stand at {cell.posInt}, {cells[cell.posInt].itemID} and {cell.itemID}");
            }
        }

        return cells;
    }

    /// <summary>Reads the layouts of all houses and trips. One without rooms, or with some that nobody can build, would never be finished.</summary>
    public void ReadLayouts()
    {
        // A level names two layouts, and both may use only main rooms, while trips and other
        // buildings may use only branch rooms. With empty tables there are no names to go through,
        // so a call before Init would pass without having looked at anything.
        ReadLayouts(levelDataKeyDictionary.Values.SelectMany(static level => new[] { level.BuildingName, level.BuildingConfig }), floorDataDictionary);
        ReadLayouts(levelBranchDataDictionary.Values.Select(static trip => trip.BuildingConfig), branchFloorDataDictionary);
        ReadLayouts(otherBuildingDictionary.Values.Select(static building => building.BuidlingConfig), branchFloorDataDictionary);
    }

    /// <summary>The mission pages of a level's rounds, in order.</summary>
    public List<BuildingProgressData> GetLevelBuildingProgress(int level) => [.. progressDataDictionary.Values.Where(row => row.Level == level)];

    public CurrencyItemData? GetCurrencyItemData(string itemID) => Find(currencyItemDataDictionary, itemID, "itemID");

    public ShopItemData? GetShopItemData(string id) => Find(shopItemDataDictionary, id, "ShopItem ID");

    public TreasureBoxData? GetTreasureBoxData(string itemID) => Find(treasureBoxDataDictionary, itemID, "TreasureBoxData ID");

    public HeartItemData? GetHeartItemData(string id) => Find(heartDataDictionary, id, "Heart ID");

    public FragmentItemData? GetFragmentItemData(string itemID) => Find(fragmentItemDataDictionary, itemID, "itemID");

    public KPIConfig? GetKPIConfig(KPIType type) => Find(kpiConfigDictionary, type, "kpi type");

    public AdvertisementItem? GetAdvertisementItemData(AdCategory category) => Find(advertisementItemCategoryDictionary, category, "AdCategory");

    public AdvertisementItem? GetAdvertisementItemData(string itemID) => Find(advertisementItemDictionary, itemID, "itemID");

    public AdvertiseMissionData? GetAdvertisementMissionData(int missionID) => Find(advertiseMissionDictionary, missionID, "advertisement missionID");

    public MissionItemData? GetAchievementMissionData(int missionID) => Find(achievementMissionDataDictionary, missionID, "mission ID");

    /// <summary>
    /// Finds only the kinds that the loader offers to the shared dictionary; shop items, boxes and
    /// equipment have getters of their own. For an ID that two kinds share it gives the one loaded
    /// first.
    /// </summary>
    public IItemData? GetItem(string itemID) => Find(totalItemDataDictionary, itemID, "ID");

    public MissionItemData? GetUnlockMissionData(int missionID) => Find(unlockMissionDictionary, missionID, "mission ID");

    public MainMissionItemData? GetMainMissionData(int missionID) => Find(mainMissionDictionary, missionID, "MainMissionID");

    public DailyMissionData? GetDailyMissionData(int missionID) => Find(dailyMissionDataDictionary, missionID, "mission ID");

    /// <summary>
    /// Looks in one table only: a branch room asked for with mainBuilding true is a miss, unless
    /// the main table happens to have the same ID.
    /// </summary>
    public FloorData? GetFloorData(string itemID, bool mainBuilding) =>
        Find(mainBuilding ? floorDataDictionary : branchFloorDataDictionary, itemID, "FloorData ID");

    public FloorUpgradeRewradData? GetFloorUpgradeRewardData(string itemID) => Find(upgradeRewardDiciontary, itemID, "FloorRewrad ID");

    public FloorAbilityData? GetFloorAbilityData(string itemID) => Find(floorAbilityDictionary, itemID, "FloorAbilityData ID");

    public FloorExAbilityData? GetFloorExAbilityData(string itemID) => Find(floorExAbilityDictionary, itemID, "FloorExAbilityData ID");

    public WeaponFloorData? GetWeaponFloorData(string itemID) => Find(weaponFloorDictionary, itemID, "WeaponFloorData ID");

    /// <summary>
    /// Goes down in two steps, so that the warning tells what is missing: without a level 9 it
    /// reads "Invalid Level 9", and with a level 3 that has no round 7 "Invalid Level 3,Round 7". A
    /// missing level ends the search, so there is one warning, not two.
    /// </summary>
    public LevelData? GetLevelData(int level, int round) => Find(levelDataDictionary, level, "Level") is { } rounds
        ? Find(rounds, round, "Level", $"{level},Round {round}")
        : null;

    public LevelData? GetLevelData(string itemID) => Find(levelDataKeyDictionary, itemID, "LevelData ItemID");

    /// <summary>
    /// An index one past the last level is an ordinary miss, with a warning and null, so a caller
    /// stepping to the next level must check for it.
    /// </summary>
    public LevelData? GetIndexLevelData(int index) => Find(levelDataIndexDictionary, index, "LevelData ItemID");

    public LevelBranchData? GetLevelBranchData(string itemID) => Find(levelBranchDataDictionary, itemID, "LevelBranchData ItemID");

    public OtherBuildingData? GetOtherBuildingData(string itemID) => Find(otherBuildingDictionary, itemID, "OtherBuilding ItemID");

    public CharacterData? GetCharacterData(string itemID) => Find(characterDataDictionary, itemID, "CharacterData ID");

    public StarUpgradeData? GetStarUpgradeData(string itemID) => Find(starUpgradeDictionary, itemID, "StarUpgradeData ID");

    public AttributeData? GetAttributeData(string itemID) => Find(attributeDataDictionary, itemID, "Attribute ID");

    public AdditionExData? GetAdditionExData(string itemID) => Find(additionExDataDictionary, itemID, "AdditionExData ID");

    public EquipmentData? GetEquipmentData(string itemID) => Find(equipmentDataDictionary, itemID, "EquipmentData ID");

    public AdditionData? GetAdditionData(string itemID) => Find(additionDataDictionary, itemID, "AdditionData ID");

    public AffixData? GetAffixData(string itemID) => Find(affixDataDictionary, itemID, "AffixData ID");

    public OutfitSkillData? GetOutfitSkillData(string itemID) => Find(outfitSkillDictionary, itemID, "OutfitSkillData ID");

    public OutfitData? GetOutfitData(string itemID) => Find(outfitDictionary, itemID, "OutfitData ID");

    public AttackConfig? GetAttackConfigData(string itemID) => Find(attackConfigDictionary, itemID, "AttackConfig ID");

    public SkillData? GetSkillData(string itemID) => Find(skillDataDictionary, itemID, "Skill ID");

    public CaptainSkillData? GetCaptainSkillData(string itemID) => Find(captainSkillDictionary, itemID, "CaptainSkillData ID");

    /// <summary>
    /// The warning shows the level in place of the joined key: a miss at level 3 reads "Invalid
    /// Level 3" even if only the round or the mission is unknown.
    /// </summary>
    public BranchMissionItemData? GetBranchMissionData(int level, int round, BranchMission mission) =>
        Find(branchDataDictionary, CombineBranchKey(level, round, mission), "Level", $"{level}");

    public BranchMissionItemDataEX? GetBranchMissionDataEx(int level, int round, BranchMission mission) =>
        Find(branchMissionItemDataEx, CombineBranchKey(level, round, mission), "Level", $"{level}");

    public ZombieKindsData? GetZombieData(string zombieID) => Find(zombieDataDictionary, zombieID, "zobmieKind");

    public LuckySpinData? GetLuckySpinData(int itemID) => Find(luckySpinDataDictionary, itemID, "LuckySpinData ID");

    /// <summary>
    /// Level and round must both match; there is no falling back to another round. The warning
    /// names the level alone, as for branch missions.
    /// </summary>
    public AirDropItemData? GetAirDropData(int level, int round) => Find(airDropDataDictionary, CombineBranchKey(level, round), "Level", $"{level}");

    public AirDropItemDataEX? GetAirDropDataEX(int level, int round) => Find(airDropDataDictionaryEX, CombineBranchKey(level, round), "Level", $"{level}");

    public ChapterData? GetChapterData(int level) => Find(mapDataDictionary, level, "Level");

    /// <summary>
    /// Takes the ItemID that a progress row shares with its level. For all rows of a level number
    /// there is GetLevelBuildingProgress.
    /// </summary>
    public BuildingProgressData? GetBuildingProgressData(string itemId) => Find(progressDataDictionary, itemId, "itemID");

    /// <summary>None, and no complaint, where nobody says anything.</summary>
    public DialogueData? GetDialogueData(string itemID) => itemID.Length == 0 ? null : Find(dialogueDataDictionary, itemID, "dialgoueData id");

    public DialoguePartData? GetDialoguePartData(string itemID) => Find(dialoguePartDictionary, itemID, "dialgouePartData id");

    /// <summary>
    /// Having no speaker is an ordinary case, so null and empty IDs are sorted out before Find,
    /// which would throw on the first and warn about the second.
    /// </summary>
    public SpeakerData? GetSpeakerData(string? itemID) => string.IsNullOrEmpty(itemID) ? null : Find(speakerDataDictionary, itemID, "SpeakerData id");

    public SignRewardItemData? GetSignRewardItemData(SignStateFlag itemID) => Find(normalSignDataDictionary, itemID, "SignRewardItemData ID");

    public DevilRewardData? GetDevilRewardData(string itemID) => Find(devilRewradDictionary, itemID, "DevilRewardData ID");

    public ChallengeMissionData? GetChallengeMissionData(string itemID) => Find(challengeMissionDictionary, itemID, "ChallengeMissionData ID");

    public MissionConfigData? GetMissionConfigData(string itemID) => Find(missionConfigDictionary, itemID, "MissionConfigData ID");

    public BattleTreasureBoxData? GetBattleTreasureData(string itemID) => Find(battleTreasureDictionary, itemID, "BattleTreasureData ID");

    public TreasureBoxData? GetBattleTreasureBoxData(string itemID) => Find(battleTreasureBoxDictionary, itemID, "BattleTreasureBoxData ID");

    public EnemyData? GetEnemyData(string itemID) => Find(enemyDictionary, itemID, "EnemyData ID");

    public EnemyAttributeData? GetEnemyAttributeData(string itemID) => Find(enemyAttributeDictionary, itemID, "EnemyAttributeData ID");

    public EnemySkillData? GetEnemySkillData(string itemID) => Find(enemySkillDictionary, itemID, "EnemySkillData ID");

    public LevelUpRewardData? GetLevelUpData(string itemID) => Find(lvUpRewardDictioanry, itemID, "LevelUpRewardData ID");

    public ActivityRewardData? GetActivityRewardData(string itemID) => Find(activityRewardDictionary, itemID, "ActivityRewardData ID");

    /// <summary>
    /// Distinct has each layout read once in a call, however many levels share it. Nothing is
    /// handed back: the result is either an exception at the first bad layout or none.
    /// </summary>
    private void ReadLayouts(IEnumerable<string> names, Dictionary<string, FloorData> rooms)
    {
        foreach (var name in names.Distinct())
        {
            // The pattern fails for null as well as for an empty map, so a layout that is missing
            // and one without cells give the same message.
            if (LoadBuildingConfig(name) is not { Count: > 0 } layout)
            {
                throw new InvalidDataException($"Common/{name} has no rooms");
            }

            // The table to check against is the caller's choice, so a room that is known only to
            // the other table counts as unknown here.
            if (layout.Values.FirstOrDefault(cell => !rooms.ContainsKey(cell.itemID)) is { } unknown)
            {
                throw new InvalidDataException($"Common/{name}: no table knows {unknown.itemID}, which stands at {unknown.posInt}");
            }
        }
    }

    /// <summary>
    /// The class constraint lets null stand for a miss. The key itself must not be null, as the
    /// dictionary throws on that. In the log, what names the kind of key, and shown replaces the
    /// key where that alone would say too little, such as a round without its level.
    /// </summary>
    private static TRow? Find<TKey, TRow>(Dictionary<TKey, TRow> rows, TKey key, string what, FormattableString? shown = null)
        where TKey : notnull where TRow : class
    {
        if (rows.TryGetValue(key, out var row))
        {
            return row;
        }

        // As a FormattableString, shown need not be turned into text on a hit, so lookups that
        // succeed are spared the formatting.
        Logger.Warn("Invalid {0} {1}", what, shown ?? $"{key}");
        return null;
    }
}
