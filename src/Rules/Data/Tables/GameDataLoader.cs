/*
 * Fills an empty GameDataSet from the table files and throws when keys clash or a range cannot be
 * read. Load takes one file after another through Read, which notes the path in a field and hands
 * the table to the reference check. The private Load methods then index the rows with Add and
 * write derived links into the rows themselves. Fault puts the noted path into its messages, so a
 * table has to be worked through before the next Read. Some steps lean on earlier ones, as
 * LoadProgress does on the levels.
 */
using System.Globalization;
using System.Runtime.CompilerServices;
using Drossmere.Core;

namespace Drossmere.Rules.Data.Tables;

/// <summary>Reads the table files into a <see cref="GameDataSet"/> and links the rows that belong together.</summary>
internal sealed class GameDataLoader(GameDataSet data)
{
    /// <summary>
    /// Gathers the tables as Read gets them. Load questions it only once the last one is in, so the
    /// answer covers the whole set.
    /// </summary>
    private readonly ReferenceCheck references = new();

    /// <summary>The file being read, for messages about it.</summary>
    private string file = "";

    /// <summary>
    /// The order of the calls matters: LoadProgress copies from levelDataKeyDictionary, which
    /// LoadLevels fills, and OfferItems lets the first owner of an ID keep it, so currencies win
    /// over hearts and hearts over fragments. The set must be empty at the start, since Add takes a
    /// key that is already there for a double.
    /// </summary>
    public void Load()
    {
        // Read runs while the arguments are worked out, before Add starts, so the file that Add
        // would name in an error is already the right one.
        Add(data.kpiConfigDictionary, Read<KPIContainer>().Configs, row => row.Type);
        LoadCurrencies(Read<CurrencyItemContainer>());
        Add(data.heartDataDictionary, Read<HeartDataContainer>().HeartItems, row => row.ItemID);
        OfferItems(data.heartDataDictionary.Values);
        LoadMissions(Read<MissionContainer>());
        LoadAdvertisements(Read<AdvertisementContainer>());
        LoadShop(Read<ShopItemContainer>());
        Add(data.fragmentItemDataDictionary, Read<FragmentItemContainer>().FragmentItems, row => row.ItemID);
        OfferItems(data.fragmentItemDataDictionary.Values);
        LoadFloors(Read<FloorDataContainer>());
        LoadLevels(Read<LevelDataContainer>());
        LoadCharacters(Read<CharacterDataContainer>());
        LoadEquipment(Read<EquipmentDataContainer>());
        // The key joins three columns, so only a second row with the same level, round and mission
        // counts as a double. The error names just the last of them, Mission.
        Add(data.branchDataDictionary, Read<MissionRewardContainer>().BranchMissionDatas, row => GameDataSet.CombineBranchKey(row.Level, row.Round, row.Mission));
        Add(data.zombieDataDictionary, Read<ZombieMessageContainer>().ZombieKindsDatas, row => row.ZombieId);
        Add(data.luckySpinDataDictionary, Read<LuckySpinDataContainer>().LuckySpinDatas, row => row.ItemID);
        Add(data.branchMissionItemDataEx, Read<MissionRewardContainerEx>().BranchMissionItemDataExes, row => GameDataSet.CombineBranchKey(row.Level, row.Round, row.Mission));
        LoadProgress(Read<BuildingProcessContainer>());
        Add(data.mapDataDictionary, Read<MapDataContainer>().MapDatas, row => row.Level);
        Add(data.airDropDataDictionary, Read<AirDropRewardContainer>().AirDropItemDatas, row => GameDataSet.CombineBranchKey(row.Level, row.Round));
        Add(data.airDropDataDictionaryEX, Read<AirdropRewardContainerEX>().AirDropItemDataExes, row => GameDataSet.CombineBranchKey(row.Level, row.Round));
        LoadDialogues(Read<DialogueDataContainer>());
        Add(data.normalSignDataDictionary, Read<SignDataContainer>().NormalSignItems, row => row.ItemID);
        LoadChallenges(Read<ChallengeMissionContainer>());
        LoadEnemies(Read<EnemyDataContainer>());
        LoadLevelUps(Read<LevelUpContainer>());

        // The game goes on without the thing that is missing; only who made the tables can mend it.
        foreach (var broken in references.Find(static (_, _) => true))
        {
            Log.Error(broken.ToString());
        }
    }

    private void LoadCurrencies(CurrencyItemContainer table)
    {
        Add(data.currencyItemDataDictionary, table.CurrencyItems, row => row.ItemID);
        OfferItems(table.CurrencyItems);

        // Each row grants the one named by its extra: a circle would pay for ever.
        foreach (var row in table.CurrencyItems)
        {
            var next = row;
            // An open chain meets each row once at most: with 3 rows, next is null by the time
            // steps is 3. In a circle the walk goes on until steps is 4, more than the count, and
            // throws. The walk starts anew from each row, so the error names the first one in the
            // table whose chain never ends.
            for (var steps = 0; next != null; steps++)
            {
                if (steps > table.CurrencyItems.Count)
                {
                    throw Fault(nameof(table.CurrencyItems), table.CurrencyItems.IndexOf(row), nameof(row.Extra), $"{row.Extra} leads back to itself");
                }

                // An Extra that is no currency's ID gives null here and ends the chain; this loop
                // does not count that as an error.
                next = data.currencyItemDataDictionary.GetValueOrDefault(next.Extra);
            }
        }
    }

    private void LoadMissions(MissionContainer table)
    {
        Add(data.achievementMissionDataDictionary, table.AchievementMissions, row => row.MissionID);
        Add(data.unlockMissionDictionary, table.UnlockMission, row => row.MissionID);
        Add(data.mainMissionDictionary, table.MainMissions, row => row.MissionID);
        // The forward link is written from the backward one. The dictionary has to hold all main
        // missions first, as a row may name one further down. If two missions name the same
        // previous one, the later row's ID stays.
        foreach (var mission in table.MainMissions.Where(row => row.PrevMissionID != 0))
        {
            if (data.mainMissionDictionary.TryGetValue(mission.PrevMissionID, out var previous))
            {
                previous.NextMissionID = mission.MissionID;
            }
            else
            {
                // A missing predecessor costs only the link; the mission itself stays in the
                // table.
                Log.Warning($"Invalid MainMissionID:[{mission.PrevMissionID}]");
            }
        }

        Add(data.dailyMissionDataDictionary, table.DailyMissions, row => row.MissionID);
        foreach (var mission in table.DailyMissions)
        {
            // Distinct keeps a mission that lists a level twice from standing twice in that
            // level's group.
            foreach (var level in mission.LevelIDs.Distinct())
            {
                // The group is made when a level first turns up, so a level that no daily mission
                // lists has no entry at all.
                if (!data.dailyMissionGroupDictionary.TryGetValue(level, out var group))
                {
                    data.dailyMissionGroupDictionary[level] = group = [];
                }

                group.Add(mission);
            }
        }

        // The link comes from the order of the rows: with A, B, C, row B gets A and row C gets B,
        // while A keeps the PrevItemID it was read with.
        foreach (var (previous, row) in Pairs(table.ActivityRewardDatas))
        {
            row.PrevItemID = previous.ItemID;
        }

        Add(data.activityRewardDictionary, table.ActivityRewardDatas, row => row.ItemID);
    }

    private void LoadAdvertisements(AdvertisementContainer table)
    {
        Add(data.advertiseMissionDictionary, table.MissionItems, row => row.MissionID);
        var switched = App.Current.Preferences.GetInt(Config.AdsABKey) != 0;
        foreach (var row in table.AdvertisementItems)
        {
            // With the preference at another value than 0, a report ID found in adEnableDictionary
            // decides, and one that is not there leaves the row's own value. With 0 the row's own
            // value counts, except that the three categories named here are off whatever the table
            // says. Remote switches must be set before Load to have a say at this point.
            row.AdEnable = switched
                ? data.adEnableDictionary.GetValueOrDefault(row.AnalyticsID, row.AdEnable)
                : row.AdEnable && row.Category is not (AdCategory.DoubleIncome or AdCategory.CutTimeCost or AdCategory.GoldenZombie);
            // The missions were indexed above so that they can be found here. One listed by two
            // advertisements ends up with the ID of the later. Unlike a missing main mission, an
            // unknown one stops the load.
            foreach (var mission in row.AdMissions)
            {
                if (!data.advertiseMissionDictionary.TryGetValue(mission, out var found))
                {
                    throw Fault(nameof(table.AdvertisementItems), table.AdvertisementItems.IndexOf(row), nameof(row.AdMissions), $"there is no mission {mission}");
                }

                found.AdItemID = row.ItemID;
            }
        }

        Add(data.advertisementItemDictionary, table.AdvertisementItems, row => row.ItemID);
        // Indexing by category as well makes the category unique: a second advertisement of the
        // same one throws, even under another ItemID.
        Add(data.advertisementItemCategoryDictionary, table.AdvertisementItems, row => row.Category);
    }

    private void LoadShop(ShopItemContainer table)
    {
        // The bounds come from a text column: "2,5" gives MinChallenge 2 and MaxChallenge 5. The
        // index is carried along only for the error about a text that cannot be read.
        foreach (var (index, row) in table.ShopItems.Index())
        {
            // Without a range the entry is always offered; -1 stands for "no open stage".
            (row.MinChallenge, row.MaxChallenge) = string.IsNullOrEmpty(row.ChallengeRange)
                ? (-1, int.MaxValue)
                : ReadRange(row.ChallengeRange, nameof(table.ShopItems), index, nameof(row.ChallengeRange));
        }

        Add(data.shopItemDataDictionary, table.ShopItems, row => row.ItemID);
        Add(data.treasureBoxDataDictionary, table.TreasureBoxDatas, row => row.ItemID);
    }

    private void LoadFloors(FloorDataContainer table)
    {
        Add(data.floorDataDictionary, table.FloorDatas, row => row.ItemID);
        Add(data.branchFloorDataDictionary, table.BranchFloorDatas, row => row.ItemID);
        Add(data.upgradeRewardDiciontary, table.UpgradeRewradDatas, row => row.ItemID);
        Add(data.floorAbilityDictionary, table.FloorAbilityDatas, row => row.ItemID);
        Add(data.floorExAbilityDictionary, table.FloorExAbilityDatas, row => row.ItemID);
        Add(data.weaponFloorDictionary, table.WeaponFloorDatas, row => row.ItemID);
        // Main floors come before branch floors and TryAdd keeps the first, so a mission ID listed
        // by both leads to the main floor.
        foreach (var floor in table.FloorDatas.Concat(table.BranchFloorDatas))
        {
            foreach (var mission in floor.MissionIDs.Where(id => id != 0))
            {
                data.missionIDFloorDic.TryAdd(mission, floor);
            }
        }
    }

    private void LoadLevels(LevelDataContainer table)
    {
        Add(data.devilRewradDictionary, table.DevilRewardDatas, row => row.ItemID);
        foreach (var (index, row) in table.LevelDatas.Index())
        {
            if (!data.levelDataDictionary.TryGetValue(row.Level, out var rounds))
            {
                data.levelDataDictionary[row.Level] = rounds = [];
            }

            // TryAdd keeps the first row for a level and round, and the first for an ItemID,
            // without an error. The index counts each row all the same, so it follows the place in
            // the table, from 0 and without gaps.
            rounds.TryAdd(row.Round, row);
            data.levelDataKeyDictionary.TryAdd(row.ItemID, row);
            row.Index = index;
            data.levelDataIndexDictionary.Add(index, row);
        }

        Add(data.levelBranchDataDictionary, table.LevelBranchDatas, row => row.ItemID);
        foreach (var (index, row) in table.OtherBuildingDatas.Index())
        {
            row.Index = index;
        }

        Add(data.otherBuildingDictionary, table.OtherBuildingDatas, row => row.ItemID);
    }

    private void LoadCharacters(CharacterDataContainer table)
    {
        Add(data.starUpgradeDictionary, table.StarUpgradeDatas, row => row.ItemID);
        Add(data.attributeDataDictionary, table.AttributeDatas, row => row.ItemID);
        // The same rows are indexed again by number, which has to happen before the ranges below
        // can be turned into IDs.
        Add(data.indexAttributeDictionary, table.AttributeDatas, row => row.Index);
        Add(data.skillDataDictionary, table.SkillDatas, row => row.ItemID);
        Add(data.captainSkillDictionary, table.CaptainSkillDatas, row => row.ItemID);
        foreach (var (index, row) in table.CharacterDatas.Index())
        {
            // A range takes in both ends: "3,5" picks the attributes with Index 3, 4 and 5, in
            // that order. Numbers that no row has are passed over, and a range with the larger
            // number first gives an empty list.
            var range = ReadRange(row.AttributeRange, nameof(table.CharacterDatas), index, nameof(row.AttributeRange));
            row.AttributeIDList = [.. InRange(data.indexAttributeDictionary, range).Select(found => found.ItemID)];
        }

        Add(data.characterDataDictionary, table.CharacterDatas, row => row.ItemID);
    }

    private void LoadEquipment(EquipmentDataContainer table)
    {
        Add(data.equipmentDataDictionary, table.EquipmentDatas, row => row.ItemID);
        Add(data.additionExDataDictionary, table.AdditionExDatas, row => row.ItemID);
        Add(data.indexAdditionDictionary, table.AdditionExDatas, row => row.Index);
        // Resolved in the same way as a character's AttributeRange, so indexAdditionDictionary
        // must be full by now.
        foreach (var (index, row) in table.AdditionDatas.Index())
        {
            var range = ReadRange(row.AdditionExRange, nameof(table.AdditionDatas), index, nameof(row.AdditionExRange));
            row.AdditionExIDList = [.. InRange(data.indexAdditionDictionary, range).Select(found => found.ItemID)];
        }

        Add(data.additionDataDictionary, table.AdditionDatas, row => row.ItemID);
        Add(data.affixDataDictionary, table.AffixDatas, row => row.ItemID);
        Add(data.outfitSkillDictionary, table.OutfitSkillDatas, row => row.ItemID);
        foreach (var row in table.OutfitDatas)
        {
            // The list in the row is replaced by one with the highest Num first. The sort is
            // stable, so of two entries with the same Num the one listed first reaches TryAdd
            // first and keeps the place.
            row.NumUnlockSillList = [.. row.NumUnlockSillList.OrderByDescending(entry => entry.Num)];
            foreach (var entry in row.NumUnlockSillList)
            {
                // An entry whose skill is unknown stays in the list but gets no place in
                // Num2SkillDic.
                if (data.outfitSkillDictionary.TryGetValue(entry.Skill, out var skill))
                {
                    row.Num2SkillDic.TryAdd(entry.Num, skill);
                }
            }
        }

        Add(data.outfitDictionary, table.OutfitDatas, row => row.ItemID);
        Add(data.attackConfigDictionary, table.AttackConfigDatas, row => row.ItemID);
    }

    private void LoadProgress(BuildingProcessContainer table)
    {
        foreach (var row in table.BuildingProcessData)
        {
            // A progress row shares its ItemID with a level, and GetLevelBuildingProgress selects
            // by the Level copied here. A row that matches no level keeps the values it was read
            // with.
            if (data.levelDataKeyDictionary.TryGetValue(row.ItemID, out var level))
            {
                (row.Level, row.Round) = (level.Level, level.Round);
            }
        }

        Add(data.progressDataDictionary, table.BuildingProcessData, row => row.ItemID);
    }

    private void LoadDialogues(DialogueDataContainer table)
    {
        Add(data.dialogueDataDictionary, table.DialogueDatas, row => row.ItemID);
        Add(data.dialoguePartDictionary, table.DialogueParts, row => row.ItemID);
        Add(data.speakerDataDictionary, table.SpeakerDatas, row => row.ItemID);
    }

    private void LoadChallenges(ChallengeMissionContainer table)
    {
        // The pattern needs at least one row, so an empty table marks nothing.
        if (table.ChallengeMissionDatas is [var first, ..])
        {
            first.Default = true;
        }

        // Here the link runs forward: each row gets the ID of the one after it, and the last keeps
        // its NextItemID as read.
        foreach (var (previous, row) in Pairs(table.ChallengeMissionDatas))
        {
            previous.NextItemID = row.ItemID;
        }

        Add(data.challengeMissionDictionary, table.ChallengeMissionDatas, row => row.ItemID);
        Add(data.missionConfigDictionary, table.MissionConfigDatas, row => row.ItemID);
        Add(data.battleTreasureDictionary, table.BattleTreasureDatas, row => row.ItemID);
        Add(data.battleTreasureBoxDictionary, table.BattleTreasureBoxDatas, row => row.ItemID);
    }

    private void LoadEnemies(EnemyDataContainer table)
    {
        Add(data.enemyDictionary, table.EnemyDatas, row => row.ItemID);
        Add(data.enemyAttributeDictionary, table.EnemyAttributeDatas, row => row.ItemID);
        Add(data.enemySkillDictionary, table.EnemySkillDatas, row => row.ItemID);
    }

    private void LoadLevelUps(LevelUpContainer table)
    {
        // As with the challenges, moving a row in the table changes the chain.
        foreach (var (previous, row) in Pairs(table.LevelUpRewardDatas))
        {
            previous.NextItemID = row.ItemID;
        }

        Add(data.lvUpRewardDictioanry, table.LevelUpRewardDatas, row => row.ItemID);
    }

    /// <summary>
    /// Pairs each row with the next: A, B, C gives (A, B) and (B, C). Zip stops at the shorter
    /// side, so a list of one row or none gives no pairs.
    /// </summary>
    private static IEnumerable<(T Previous, T Row)> Pairs<T>(List<T> rows) => rows.Zip(rows.Skip(1));

    /// <summary>
    /// Sorts by key because a dictionary promises no order of its own.
    /// </summary>
    private static IEnumerable<TRow> InRange<TRow>(Dictionary<int, TRow> rows, (int First, int Last) range) =>
        rows.Where(row => row.Key >= range.First && row.Key <= range.Last).OrderBy(row => row.Key).Select(row => row.Value);

    private T Read<T>() where T : TableFile
    {
        // Set before the loading, so that the error for an empty file names it too.
        file = TableFile.PathOf(typeof(T));
        var table = DataManager.Instance.Load<T>(file) ?? throw new InvalidDataException($"{file} holds nothing");
        references.Add(file, table);
        return table;
    }

    /// <summary>
    /// Stops at the first double and reports the later of the two rows. The compiler passes the
    /// caller's source text as list and column, and Fault keeps what follows the last dot, less any
    /// closing brackets: "table.MainMissions" becomes "MainMissions", and "row =&gt; row.MissionID"
    /// becomes "MissionID". Both expressions should therefore end in the name that the message is
    /// to show.
    /// </summary>
    private void Add<TKey, TRow>(
        Dictionary<TKey, TRow> table,
        List<TRow> rows,
        Func<TRow, TKey> keyOf,
        [CallerArgumentExpression(nameof(rows))] string list = "",
        [CallerArgumentExpression(nameof(keyOf))] string column = "") where TKey : notnull
    {
        for (var index = 0; index < rows.Count; index++)
        {
            var key = keyOf(rows[index]);
            if (!table.TryAdd(key, rows[index]))
            {
                throw Fault(list, index, column, $"{key} stands twice");
            }
        }
    }

    /// <summary>
    /// Add has already thrown on a double within one kind, so a clash here is between two kinds.
    /// The later row is still found in the dictionary of its own kind.
    /// </summary>
    private void OfferItems(IEnumerable<IItemData> rows)
    {
        foreach (var row in rows)
        {
            if (!data.totalItemDataDictionary.TryAdd(row.ItemID, row))
            {
                Log.Warning($"Double key [{row.ItemID}] In [{data.totalItemDataDictionary[row.ItemID].ItemType}] and [{row.ItemType}]");
            }
        }
    }

    /// <summary>
    /// Takes exactly two whole numbers with a comma between: "3", "3,4,5" and "a,5" all throw.
    /// Spaces around a number and a leading minus are accepted. Whether the first number is the
    /// smaller is not checked.
    /// </summary>
    private (int First, int Last) ReadRange(string text, string list, int index, string column)
    {
        var parts = text.Split(',');
        return parts.Length == 2 &&
            int.TryParse(parts[0], CultureInfo.InvariantCulture, out var first) &&
            int.TryParse(parts[1], CultureInfo.InvariantCulture, out var last)
            ? (first, last)
            : throw Fault(list, index, column, $"\"{text}\" is not two numbers");
    }

    /// <summary>An error that names the place as one would look for it: file, list, row from 1, column.</summary>
    private InvalidDataException Fault(string list, int index, string column, string problem) =>
        new($"{file}, {list[(list.LastIndexOf('.') + 1)..]}, row {index + 1}, {column[(column.LastIndexOf('.') + 1)..].TrimEnd(')')}: {problem}");
}
