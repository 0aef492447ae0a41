/*
 * Builds the game's tables in memory and writes them as JSON files that the rules can load. The
 * constructor makes an empty table for each marked type and fills those the tests need; house
 * layouts are kept apart, by name. Rows refer to each other by string ids, so an id changed in one
 * table must be changed wherever it is named. Tests adjust the world through Table, Place and
 * Player, and must do so before Install, which writes what stands there at that moment.
 */
using System.Reflection;
using Drossmere.Core;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace Drossmere.Game.Tests.Server;

/// <summary>
/// The least set of tables in which the rules can be played, with numbers that are easy to reckon with. Every building
/// has a stall that earns 10 gold a level and minute, beds that add a tenth a level, and from its second round on a gun.
/// A step from level L costs 100 x (L + 1), a bare room 50.
/// </summary>
internal sealed class SmallWorld
{
    /// <summary>
    /// Each of these names serves as the id of the room's row, of its ability and in the layout
    /// slots.
    /// </summary>
    public const string Stall = "Stall";
    public const string Beds = "Beds";
    public const string Gun = "Gun";

    /// <summary>
    /// Number of rounds in each level, level 1 first: 16 rounds over 6 levels.
    /// </summary>
    private static readonly int[] Rounds = [1, 2, 3, 3, 4, 3];

    /// <summary>
    /// Found by attribute, so a new table type gets its file, if only an empty one, without a
    /// change here. It needs a constructor without parameters.
    /// </summary>
    private readonly Dictionary<Type, TableFile> tables = typeof(TableFile).Assembly.GetTypes()
        .Where(type => type.GetCustomAttribute<TableFileAttribute>() != null)
        .ToDictionary(type => type, type => (TableFile)Activator.CreateInstance(type)!);

    /// <summary>
    /// Keyed by the name that a BuildingConfig gives, such as Level2_1 or Lighthouse; Install uses
    /// the same name for the file.
    /// </summary>
    private readonly Dictionary<string, BuildingTableContainer> layouts = [];

    public SmallWorld()
    {
        // The id is the enum's name, which is how "Gold" and "Diamond" in the rewards below find
        // their currency.
        Table<CurrencyItemContainer>().CurrencyItems.AddRange(Enum.GetValues<CurrencyType>()
            .Select(currency => new CurrencyItemData { ItemID = $"{currency}", CurrencyType = currency, Amount = 1 }));
        Table<KPIContainer>().Configs.AddRange(Enum.GetValues<KPIType>()
            .Select(type => new KPIConfig { Type = type, Operation = KPIValueOperation.Add, Function = KPICompleteFunction.GreaterEqual }));
        Table<AdvertisementContainer>().AdvertisementItems.AddRange(Enum.GetValues<AdCategory>().Where(category => category != AdCategory.None)
            .Select(category => new AdvertisementItem
            {
                ItemID = $"{category}",
                Category = category,
                AdSceneID = $"{category}",
                AnalyticsID = (int)category,
                ItemAdsType = category == AdCategory.DefaultInterstitial ? AdsType.InterstitialAds : AdsType.RewardedVideo,
                AdEnable = true,
            }));
        Table<LevelUpContainer>().LevelUpRewardDatas.Add(new LevelUpRewardData { ItemID = "First", Level = 1, SpendTime = 60, Ratio = 1, CurrencyID = "Gold" });
        AddRooms();
        AddRoad();
        AddBranch();
    }

    /// <summary>What a new player starts with.</summary>
    public Player Player { get; } = new()
    {
        Gold = 300,
        Diamond = 50,
        LevelState = { Level = 1, Round = 1 },
        HeartState = { Amount = 5, Capacity = 5 },
    };

    /// <summary>
    /// Hands out the table itself, so rows added to it are installed. A type without the table
    /// attribute throws.
    /// </summary>
    public T Table<T>() where T : TableFile => (T)tables[typeof(T)];

    /// <summary>Puts a room into a house, instead of what stands there.</summary>
    public void Place(string layout, string room, int x, int from, int to)
    {
        // Only the first storey in the list is touched, and the new slot has storey 0. In the
        // road's houses the beds lie one storey up, so placing a room at x 1 leaves them alone; an
        // x where nothing stands simply gains a room.
        var storey = layouts[layout].BuildingFloorConfigs[0]!;
        storey.floorConfigs = [.. storey.floorConfigs.Where(slot => slot.posInt.x != x), Slot(room, x, from, to)];
    }

    /// <summary>Writes the files as the installation would.</summary>
    public void Install(string folder)
    {
        foreach (var (type, table) in tables)
        {
            Write(TableFile.PathOf(type), table);
        }

        foreach (var (name, layout) in layouts)
        {
            Write($"Common/{name}", layout);
        }

        // The starting player is the Player above, with whatever a test has changed in it;
        // inventory and state begin empty.
        Write("Local/NewUserData", new { player = Player, inventory = new { }, state = new { }, version = new { saveVersion = "1.0.4" } });

        void Write(string path, object content)
        {
            var file = Path.Combine(folder, DataManager.BaseDirectory, $"{path}.bytes");
            // The paths contain subfolders, and WriteAllText does not create them.
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            // Enums are written by name, not by number.
            File.WriteAllText(file, JsonConvert.SerializeObject(content, new StringEnumConverter()));
        }
    }

    /// <summary>
    /// Needs at least one value, since the last one becomes the default. The values share one type:
    /// in Column(6f, 16, 26) the first makes them all floats.
    /// </summary>
    private static ListDataColumn<T> Column<T>(params List<T> values) where T : struct => new() { valueList = values, defaultValue = values[^1] };

    private static FloorConfig Slot(string room, int x, int from, int to, int storey = 0) =>
        new() { itemID = room, posInt = new Vec3PosInt(x, storey, 0), initLevel = from, targetLevel = to };

    private void AddRooms()
    {
        var floors = Table<FloorDataContainer>();
        foreach (var (room, type, worth) in new[]
        {
            (Stall, ModifyDataType.MaterialIncome, new List<float> { 10, 20, 30, 40, 50, 60, 70, 80 }),
            (Beds, ModifyDataType.IncomeAddition, [0.1f, 0.2f, 0.3f, 0.4f, 0.5f, 0.6f, 0.7f, 0.8f]),
            (Gun, ModifyDataType.None, [0]),
        })
        {
            // Worth starts at level 1 and cost at level 0: a stall at level 1 earns the first
            // worth, 10, while its step to level 2 costs the second price, 200.
            floors.FloorAbilityDatas.Add(new FloorAbilityData
            {
                ItemID = room,
                AbilityType = type,
                AttributeValue = Column(worth),
                UpgradeCost = Column(100, 200, 300, 400, 500, 600, 700, 800),
                CoolDown = Column(60f),
                Completion = Column(1f),
            });
            var row = new FloorData
            {
                ItemID = room,
                BaseFloorID = "Base",
                AbilityID = room,
                ExAbilityID = "None",
                MaxLevel = 8,
                AnalyticsType = room == Gun ? FloorAnalyticsType.Weapon : FloorAnalyticsType.Building,
                AnalyticsIDs = [11, 12, 13, 14, 15, 16, 17, 18],
                RewardIDs = room == Beds ? ["", "Bonus"] : [],
                MissionIDs = room == Stall ? [101, 102, 103] : room == Beds ? [201, 202] : [],
            };
            // The same row object goes into both lists, so a test that changes it changes the
            // house and the branch alike.
            floors.FloorDatas.Add(row);
            floors.BranchFloorDatas.Add(row);
        }

        // The bare room that the rows above name as their BaseFloorID; its single price of 50
        // stands in the ability of the same id.
        var bare = new FloorData { ItemID = "Base", AbilityID = "Base", ExAbilityID = "None", Type = FloorType.BaseFloor };
        floors.FloorDatas.Add(bare);
        floors.BranchFloorDatas.Add(bare);
        floors.FloorAbilityDatas.Add(new FloorAbilityData { ItemID = "Base", UpgradeCost = Column(50), Completion = Column(0.5f) });
        // Named by the ExAbilityID of each row here. Values of 0 and scales of 1 are the numbers
        // that leave a sum and a product as they were.
        floors.FloorExAbilityDatas.Add(new FloorExAbilityData
        {
            ItemID = "None",
            BranchValue = Column(0f),
            BranchScale = Column(1f),
            SpecialValue = Column(0f),
            SpecialScale = Column(1f),
        });
        // Reached through the second entry of the beds' RewardIDs; the first entry is empty.
        floors.UpgradeRewradDatas.Add(new FloorUpgradeRewradData
        {
            ItemID = "Bonus",
            Rewards = [new(ItemType.Currency, "Gold", 100), new(ItemType.Currency, "Diamond", 2)],
        });
    }

    private void AddRoad()
    {
        for (var level = 1; level <= Rounds.Length; level++)
        {
            for (var round = 1; round <= Rounds[level - 1]; round++)
            {
                // One id joins the round's row, its devil reward, its building process and its
                // layout. Scene and building name depend on the level alone, so the rounds of a
                // level share them.
                var id = $"Level{level}_{round}";
                Table<LevelDataContainer>().LevelDatas.Add(new LevelData
                {
                    ItemID = id,
                    Level = level,
                    Round = round,
                    BranchID = level == 3 ? "Trip" : "",
                    LevelSceneName = $"Scene{level}",
                    BuildingName = $"House{level}",
                    BuildingConfig = id,
                    AnalyticsID = (level * 100) + round,
                    BaseOfflineIncome = 4,
                    offlineRewardMain = Column(6f, 16, 26),
                    offlineRewardBranch = Column(1f),
                });
                Table<LevelDataContainer>().DevilRewardDatas.Add(new DevilRewardData
                {
                    ItemID = id,
                    CoolDown = 900,
                    Rewards = [new(ItemType.Currency, "Gold", 30), new(ItemType.Currency, "Diamond", 3)],
                });
                Table<BuildingProcessContainer>().BuildingProcessData.Add(new BuildingProgressData { ItemID = id });
                // A round starts at the levels where the one before ended. The stall goes 1 to 3,
                // then 3 to 5; the beds -1 to 2, then 2 to 4; the gun stays at -1 in round 1, then
                // goes -1 to 1 and 1 to 2. Whoever changes a target must change the next round's
                // start with it.
                layouts[id] = Layout(
                    Slot(Stall, 0, round == 1 ? 1 : (2 * round) - 1, (2 * round) + 1),
                    Slot(Beds, 1, round == 1 ? -1 : (2 * round) - 2, 2 * round, storey: 1),
                    round == 1 ? Slot(Gun, 2, -1, -1) : Slot(Gun, 2, round == 2 ? -1 : round - 2, round - 1));
            }
        }
    }

    private void AddBranch()
    {
        var levels = Table<LevelDataContainer>();
        // "Trip" is the BranchID of level 3's rounds. It leads to the Lighthouse layout directly
        // and to the Boathouse through the OtherBuildingData row below.
        levels.LevelBranchDatas.Add(new LevelBranchData
        {
            ItemID = "Trip",
            LevelSceneName = "TripScene",
            BuildingConfig = "Lighthouse",
            OtherBuildingIDs = ["Boathouse"],
            Duation = 600,
            CoolDown = 3600,
            Rewards = [new(ItemType.Currency, "Diamond", 15)],
        });
        levels.OtherBuildingDatas.Add(new OtherBuildingData { ItemID = "Boathouse", BuidlingConfig = "Boathouse" });
        layouts["Lighthouse"] = Layout(Slot(Stall, 0, 1, 2), Slot(Beds, 1, -1, 1));
        layouts["Boathouse"] = Layout(Slot(Beds, 10, 0, 1));
    }

    /// <summary>
    /// Storeys are listed in the order in which their first slot appears, not by height. Place
    /// takes the first one for the ground floor, so a slot of storey 0 must come first.
    /// </summary>
    private static BuildingTableContainer Layout(params FloorConfig[] slots) => new()
    {
        BuildingFloorConfigs = [.. slots.GroupBy(slot => slot.posInt.y).Select(storey => new BuildingFloorConfig { floorConfigs = [.. storey] })],
    };
}
