using Drossmere.Content.Tables.Houses;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Content.Tables;

/// <summary>What people set out to do: to open something new, in a round, in a day.</summary>
public static class MissionTable
{
    /// <summary>Points that each mission of a day brings towards its chests.</summary>
    private const int Points = 20;

    /// <summary>The missions that open something, in the order in which they come true.</summary>
    private static readonly MissionItemData[] Unlocks =
    [
        Built(Milestone.Garden, CloverFarm.FarmGarden),
        Learnt(Milestone.FirstSack, ConditionTutorialStage.BagZombie),
        Built(Milestone.Dairy, CloverFarm.FarmDairy),
        Built(Milestone.Tools, CloverFarm.FarmTools),
        Learnt(Milestone.Rescue, ConditionTutorialStage.SaveNpc),
        Built(Milestone.Radio, CloverFarm.FarmRadio),
        Learnt(Milestone.FirstGun, ConditionTutorialStage.UpgradeWeapon),
        Built(Milestone.Tickets, HaltNine.HaltTickets),
        Built(Milestone.Boiler, HaltNine.HaltBoiler),
        Built(Milestone.Toys, HaltNine.HaltToys),
        Learnt(Milestone.BattleSeen, ConditionTutorialStage.StartBattle),
        Learnt(Milestone.BattleWon, ConditionTutorialStage.EndBattle),
    ];

    /// <summary>A round draws only one size of each kind, so that no day asks twice for the same.</summary>
    private static readonly DailyMissionData[] Dailies =
    [
        Daily(9, KPIType.NormalBuilding, 5, IsEasy),
        Daily(11, KPIType.NormalBuilding, 15, IsHard),
        Daily(12, KPIType.NormalMushroom, 3, IsEasy),
        Daily(13, KPIType.NormalMushroom, 8, IsHard),
        Daily(14, KPIType.DiamondMushroom, 1),
        Daily(15, KPIType.BagZombie, 3, IsEasy),
        Daily(16, KPIType.BagZombie, 8, IsHard),

        // Crates come once the lesson about them has been given, on the farm at its end.
        Daily(17, KPIType.AirDrop, 1, static stretch => stretch.House.Level >= HaltNine.House.Level),
        Daily(18, KPIType.WatchVideoAdAmount, 2),

        // The wheel takes them, from the cinema on.
        Daily(19, KPIType.ConsumeDiamond, 10, static stretch => stretch.House.Level >= MoonbeamCinema.House.Level),
        Daily(20, KPIType.CompletedDailyMission, 3),
    ];

    /// <summary>The third mission of the rounds, in turn. Who is quick, or new, has time for no more than that.</summary>
    private static readonly (KPIType Type, int Count)[] Thirds =
    [
        (KPIType.NormalMushroom, 3),
        (KPIType.WeaponBuilding, 3),
        (KPIType.BagZombie, 3),
        (KPIType.DiamondMushroom, 2),
    ];

    /// <summary>The three missions of a round: build its new rooms, improve, and one more.</summary>
    public static IEnumerable<MainMissionItemData> Of(Stretch stretch)
    {
        var (house, round) = stretch;
        var third = Thirds[Road.Stretches.ToList().IndexOf(stretch) % Thirds.Length];
        var newRooms = house.Rounds[round].NewRooms.Count(room => house.InitLevel(room, round) < 0);
        return new[] { (KPIType.BaseFloor, newRooms), (KPIType.NormalBuilding, 15), third }.Select((goal, index) => new MainMissionItemData
        {
            MissionID = (house.Level * 1000) + (stretch.Number * 100) + index + 1,
            Category = MissionCategory.Main,
            IconName = $"{goal.Item1}",
            AchievmentName = Names.Text("Mission", $"{goal.Item1}.Goal"),
            Description = Names.Text("Mission", $"{goal.Item1}"),
            ShortDesc = Names.Text("Mission", $"{goal.Item1}"),
            Type = goal.Item1,
            SortOrder = index + 1,
            TargetValue = goal.Item2,
            DisPlayTargetValue = goal.Item2,
            Rewards = [Money.Diamond.Times(3)],
            Rewards_B = [Money.Diamond.Times(3)],
            RewardDetailIcon = Money.Diamond.IconName,
        });
    }

    public static MissionContainer All() => new()
    {
        UnlockMission = [.. Unlocks.Select((mission, index) =>
        {
            mission.SortOrder = index + 1;
            return mission;
        })],
        MainMissions = [.. Road.Stretches.SelectMany(Of)],
        DailyMissions = [.. Dailies],
        ActivityRewardDatas =
        [
            Chest(1, Money.Diamond.Times(3)),
            Chest(2, Money.Exp.Times(300)),
            Chest(3, Money.Diamond.Times(5)),
            Chest(4, Money.Material.Times(200)),
            Chest(5, Money.Diamond.Times(8), Residents.Nilo.Snapshots(10), Residents.Fenn.Snapshots(10), Residents.Dorle.Snapshots(10)),
        ],
    };

    public static KPIContainer Counters() => new()
    {
        Configs = [.. new[]
        {
            KPIType.ConsumeDiamond, KPIType.CompletedTutorial, KPIType.GoldIncome, KPIType.ConsumeGold, KPIType.BaseFloor,
            KPIType.CompletedDailyMission, KPIType.BagZombie, KPIType.WatchVideoAdAmount, KPIType.NormalMushroom,
            KPIType.DiamondMushroom, KPIType.AirDrop, KPIType.Buildings, KPIType.NormalBuilding, KPIType.WeaponBuilding,
        }.Select(type => new KPIConfig { Type = type, Operation = KPIValueOperation.Add, Function = KPICompleteFunction.GreaterEqual })
         .Prepend(new KPIConfig { Type = KPIType.DiamondIncome, Operation = KPIValueOperation.OverTop, Function = KPICompleteFunction.GreaterEqual })],
    };

    /// <summary>The day asks for little until the cinema, and from there on in every second round.</summary>
    private static bool IsEasy(Stretch stretch) => stretch.House.Level < MoonbeamCinema.House.Level || stretch.Number % 2 == 1;

    private static bool IsHard(Stretch stretch) => !IsEasy(stretch);

    private static MissionItemData Built(int id, Room room) => Unlock(id, KPIType.Buildings, Blueprints.BuiltNumber(room), room.Id);

    private static MissionItemData Learnt(int id, ConditionTutorialStage stage) =>
        Unlock(id, KPIType.CompletedTutorial, BitOperations.Log2((ulong)stage), $"{stage}");

    private static MissionItemData Unlock(int id, KPIType type, int target, string icon) => new()
    {
        MissionID = id,
        Category = MissionCategory.Unlock,
        IconName = icon,
        AchievmentName = Names.Text("Unlock", $"{id}"),
        Description = Names.Description("Unlock", $"{id}"),
        ShortDesc = Names.Description("Unlock", $"{id}"),
        Type = type,
        TargetID = target,
        TargetValue = 1,
        DisPlayTargetValue = 1,
    };

    private static DailyMissionData Daily(int id, KPIType type, int target, Func<Stretch, bool>? isDrawnIn = null) => new()
    {
        MissionID = id,
        Category = MissionCategory.Daily,
        IconName = $"{type}",
        AchievmentName = Names.Text("Mission", $"{type}.Goal"),
        Description = Names.Text("Mission", $"{type}"),
        ShortDesc = Names.Text("Mission", $"{type}"),
        Type = type,
        SortOrder = id,
        TargetValue = target,
        DisPlayTargetValue = target,
        Rewards = [Money.Diamond.Times(2)],
        RewardDetailIcon = Money.Diamond.IconName,
        LevelIDs = [.. Road.Stretches.Where(stretch => isDrawnIn?.Invoke(stretch) != false).Select(stretch => stretch.Id)],
        Weight = 1,
        ActivityValue = Points,
    };

    private static ActivityRewardData Chest(int number, params Reward[] rewards) => new()
    {
        ItemID = $"Chest_{number}",
        OptionValue = number * Points,
        Rewards = [.. rewards],
        Rewards_B = [.. rewards],
    };
}
