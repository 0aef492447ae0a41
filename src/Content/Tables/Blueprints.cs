/*
 * Turns the houses of the road and of the side trip into tables and plans. Floors builds the rows
 * that say what a room costs, yields and looks like; Layouts yields the plans that say which room
 * stands in which cell and at what level. The two meet only by id, so a cell's itemID has to match
 * the ItemID of a floor row. Rows point to abilities, gifts and bare rooms in the same way, with
 * BareId and GiftId spelling those ids for both ends.
 */
using System.Globalization;
using Drossmere.Content.Tables.Houses;
using Drossmere.Core;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Content.Tables;

/// <summary>The rooms of all houses as rows, and the layouts in which they stand.</summary>
public static class Blueprints
{
    private const int Looks = 3;

    /// <summary>Rows that say nothing, for rooms that do nothing of the kind.</summary>
    private const string Nothing = nameof(Nothing);

    /// <summary>The stages that must be won before a room's second level.</summary>
    private static readonly Dictionary<Room, int> Guarded = new() { [MoonbeamCinema.CineDynamo] = 1, [TheMarigold.ShipEngine] = 3 };

    public static FloorDataContainer Floors()
    {
        // Road and side trip get separate floor lists but share the tables of abilities, gifts and
        // turrets, so room ids must differ across both.
        var main = Road.Houses.SelectMany(house => house.Rooms.Select(room => (house, room))).ToArray();
        var side = GullLight.House.Rooms.Select(room => (house: GullLight.House, room)).ToArray();
        var all = main.Concat(side).ToArray();
        return new FloorDataContainer
        {
            FloorDatas = Rows(main),
            BranchFloorDatas = Rows(side),
            UpgradeRewradDatas = [.. all.SelectMany(each => Gifts(each.house, each.room))],
            FloorAbilityDatas =
            [
                BareAbility(Nothing, 0, 0),
                .. all.SelectMany(each => new[] { BareAbility(BareId(each.room), each.house.BarePrice(each.room), each.house.StepTime(0)), Ability(each.house, each.room) }),
            ],
            FloorExAbilityDatas = [Outdoors(Nothing, 1, 1), .. Road.Houses.Append(GullLight.House).Select(house => Outdoors(house.Id, house.OutdoorGrowth, house.Rooms.Max(house.TopLevel)))],
            WeaponFloorDatas = [.. all.Where(each => each.room.Kind == FloorType.Attack).Select(each => new WeaponFloorData
            {
                ItemID = each.room.Id,
                EffectDesc = Names.Text("Turret", each.room.Id),
                CoolDown = 1,
                Rewards = [Money.Gold.Times(each.house.Value(each.room, 1))],
            })],
        };

        static List<FloorData> Rows((House House, Room Room)[] rooms) =>
            [Walkway(), .. rooms.SelectMany(each => new[] { Bare(each.House, each.Room), Floor(each.House, each.Room) })];
    }

    /// <summary>Every layout by name: one a round, one that shows the whole house, and those of the side trip.</summary>
    public static IEnumerable<(string Name, BuildingTableContainer Layout)> Layouts()
    {
        foreach (var house in Road.Houses)
        {
            // Under the plain house id the rooms start as in round 0 but may grow to their top
            // level, while a round stops at its own targets.
            yield return (house.Id, Layout(house, house.Plan, room => house.InitLevel(room, 0), house.TopLevel));
        }

        foreach (var (house, round) in Road.Stretches)
        {
            // Rounds count from 0 and names from 1, so round 0 ends in "_1".
            yield return ($"{house.Id}_{round + 1}", Layout(house, house.Plan, room => house.InitLevel(room, round), room => house.TargetLevel(room, round)));
        }

        var light = GullLight.House;
        yield return (light.Id, Layout(light, light.Plan, room => light.InitLevel(room, 0), light.TopLevel));
        // The annex is a second plan with the same levels. This house must have one, or reading
        // Value throws.
        yield return (light.Annex!.Value.Id, Layout(light, light.Annex.Value.Plan, room => light.InitLevel(room, 0), light.TopLevel));
    }

    /// <summary>Which of its looks a room has at a level; the first ones come with the first levels.</summary>
    public static int Look(House house, Room room, int level)
    {
        var top = house.TopLevel(room);
        var looks = Math.Min(Looks, top);
        // Rounds up, so level 1 already has look 1 and the top level has the last. With 5 levels
        // and 3 looks, levels 1 to 5 give 7/5, 10/5, 13/5, 16/5 and 19/5, cut to 1, 2, 2, 3 and 3;
        // level 0 gives 4/5, which is 0. A top level of 0 would divide by zero.
        return ((looks * level) + top - 1) / top;
    }

    /// <summary>The number by which missions know that a room is built.</summary>
    public static int BuiltNumber(Room room)
    {
        // Only houses of the road are searched, and First throws for a room in none of them. Floor
        // asks only where the house's level is above 0.
        var house = Road.Houses.First(house => house.Rooms.Contains(room));
        // Room 3 of a house with level 2 gets 203. Numbers stay distinct while room numbers are
        // below 100.
        return (house.Level * 100) + house.NumberOf(room);
    }

    private static BuildingTableContainer Layout(House house, PlanRow[] plan, Func<Room, int> initLevel, Func<Room, int> targetLevel)
    {
        // Plan rows may come in any order: they are grouped by storey and sorted from the lowest
        // up, and rows of one storey at different depths share one list.
        return new BuildingTableContainer
        {
            BuildingFloorConfigs = [.. plan.GroupBy(row => row.Storey).OrderBy(storey => storey.Key).Select(storey => new BuildingFloorConfig
            {
                height = BuildingPlan.StoreyHeight,
                floorConfigs = [.. storey.SelectMany(Cells)],
            })],
        };

        IEnumerable<FloorConfig> Cells(PlanRow row)
        {
            foreach (var (index, room) in row.Rooms.Index())
            {
                // An empty place is skipped but still counted, so later rooms keep their column:
                // with Left 2, the third entry stands at x 4 even if the second is null.
                if (room == null)
                {
                    continue;
                }

                var cell = new Vec3PosInt(row.Left + index, row.Storey, row.Depth);
                // The invariant culture keeps keys the same on every machine, since some cultures
                // write the minus sign differently. Ways get level 0 and no options, so the two
                // level functions are not asked about them.
                yield return new FloorConfig
                {
                    key = string.Create(CultureInfo.InvariantCulture, $"{cell.x}_{cell.y}_{cell.z}"),
                    posInt = cell,
                    position = house.PlaceOf(cell) + new Vector3(0, 0, BuildingPlan.Aisle),
                    itemID = room.Id,
                    initLevel = room.IsWay ? 0 : initLevel(room),
                    targetLevel = room.IsWay ? 0 : targetLevel(room),

                    // Bare rooms are offered in the order of this number.
                    baseFloorOptions = room.IsWay ? [] : [new LevelBaseOption { level = 0, OptionCount = house.NumberOf(room) }],
                };
            }
        }
    }

    /// <summary>
    /// The lists have one entry a level, with level 1 at index 0, and "" or 0 where a level has no
    /// reward, challenge or mission. House level 2, room number 3 and room level 4 make the
    /// analytics number 20304.
    /// </summary>
    private static FloorData Floor(House house, Room room)
    {
        var levels = Enumerable.Range(1, house.TopLevel(room)).ToArray();
        var turret = room.Kind == FloorType.Attack;
        // RewardIDs may name only rows that Gifts yields, so the ids are taken from there and not
        // worked out a second time.
        var gifts = Gifts(house, room).Select(gift => gift.ItemID).ToHashSet();
        return new FloorData
        {
            ItemID = room.Id,
            BaseFloorID = BareId(room),
            Name = [.. levels.Select(_ => Names.Text("Room", room.Id))],
            Description = [.. levels.Select(level => Names.RoomLook(room, Look(house, room, level)))],
            IconName = [.. levels.Select(_ => room.Id)],
            PrefabNames = [.. levels.Select(level => Names.RoomModel(room, level))],
            ChallengeMissionID = [.. levels.Select(level => level == 2 && Guarded.TryGetValue(room, out var stage) ? Stages.StageId(stage) : "")],
            Type = room.Kind,
            MaxLevel = levels.Length,
            AbilityID = room.Id,
            ExAbilityID = house.Id,
            RewardIDs = [.. levels.Select(level => gifts.Contains(GiftId(room, level)) ? GiftId(room, level) : "")],
            AnalyticsIDs = [.. levels.Select(level => (((house.Level * 100) + house.NumberOf(room)) * 100) + level)],
            AnalyticsType = turret ? FloorAnalyticsType.Weapon : FloorAnalyticsType.Building,
            MissionIDs = [.. levels.Select(level => level == 1 && house.Level > 0 ? BuiltNumber(room) : 0)],
            ContentType = turret ? FloorContentType.Weapon : room == GullLight.LightStore ? FloorContentType.SaveNPC : FloorContentType.Normal,
            DevilReward = turret && house.Level > 1 && room == house.Rooms.First(each => each.Kind == FloorType.Attack),
        };
    }

    /// <summary>
    /// The number ends in 00 where those of the finished room end in its level: 20300 for room 3 of
    /// a house with level 2.
    /// </summary>
    private static FloorData Bare(House house, Room room) =>
        Bare(BareId(room), room, "Room.Bare", BareId(room), ((house.Level * 100) + house.NumberOf(room)) * 100);

    private static FloorData Walkway() => Bare(Room.Hall.Id, Room.Hall, "Room.Walkway", Nothing, 1);

    private static FloorData Bare(string id, Room room, string text, string ability, int analyticsID) => new()
    {
        ItemID = id,
        BaseFloorID = id,
        Name = [text],
        Description = [$"{text}.Desc"],
        IconName = ["BareRoom"],
        PrefabNames = [Names.RoomModel(room, 0)],
        ChallengeMissionID = [""],
        Type = FloorType.BaseFloor,
        MaxLevel = 1,
        AbilityID = ability,
        ExAbilityID = Nothing,
        RewardIDs = [""],
        AnalyticsIDs = [analyticsID],
        MissionIDs = [0],
    };

    private static FloorAbilityData Ability(House house, Room room)
    {
        // Steps count from the level a room leaves, values from the level it reaches: row 0 holds
        // price and time of the step from 0 to 1, and the value of level 1. Columns.Of reads the
        // last entry, so a top level of 0 would throw.
        var steps = Enumerable.Range(0, house.TopLevel(room)).ToArray();
        return new FloorAbilityData
        {
            ItemID = room.Id,
            UpgradeCost = Columns.Of(steps.Select(level => house.StepPrice(room, level))),
            UpgradeTime = Columns.Of(steps.Select(house.StepTime)),
            AbilityType = room.Kind switch
            {
                FloorType.Production => ModifyDataType.MaterialIncome,
                FloorType.Buff => ModifyDataType.IncomeAddition,
                _ => ModifyDataType.None,
            },
            AttributeValue = Columns.Of(steps.Select(row => house.Value(room, row + 1))),
            CoolDown = Columns.Of(steps.Select(row => (float)house.CoolDown(room, row + 1))),
            SpendTime = Columns.Same(1f),
            Completion = Columns.Same(1f),
        };
    }

    /// <summary>A room that only costs its price and some work.</summary>
    private static FloorAbilityData BareAbility(string id, int price, float seconds) => new()
    {
        ItemID = id,
        UpgradeCost = Columns.Same(price),
        UpgradeTime = Columns.Same(seconds),
        AttributeValue = Columns.Same(0f),
        CoolDown = Columns.Same(0f),
        SpendTime = Columns.Same(0f),
        Completion = Columns.Same(1f),
    };

    /// <summary>Each level above the first multiplies what is earned outdoors.</summary>
    private static FloorExAbilityData Outdoors(string id, double growth, int levels) => new()
    {
        ItemID = id,
        BranchValue = Columns.Same(0f),
        BranchScale = Columns.Of(Enumerable.Range(0, levels).Select(row => (float)Math.Pow(growth, row))),
        SpecialValue = Columns.Same(0f),
        SpecialScale = Columns.Same(1f),
    };

    /// <summary>A better look pays a diamond.</summary>
    private static IEnumerable<FloorUpgradeRewradData> Gifts(House house, Room room)
    {
        // Compares a level with the next, so level 1 brings no gift. With 5 levels the look
        // changes at 2 and 4, which makes two gifts.
        for (var level = 1; level < house.TopLevel(room); level++)
        {
            var look = Look(house, room, level + 1);
            if (look > Look(house, room, level))
            {
                yield return new FloorUpgradeRewradData
                {
                    ItemID = GiftId(room, level + 1),

                    // A room tells of its first gift.
                    Rewards = [.. room == HaltNine.HaltToys && look == Looks ? [Gear.PotHat.Once()] : Array.Empty<Reward>(), Money.Diamond.Times(1)],
                };
            }
        }
    }

    private static string BareId(Room room) => $"{room.Id}Base";

    private static string GiftId(Room room, int level) => $"{room.Id}_{level}";
}
