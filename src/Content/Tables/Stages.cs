using Drossmere.Content.Battle;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Content.Tables;

/// <summary>A hundred challenge stages, ten to a place, with all that waits and is won there.</summary>
public static class Stages
{
    public const int Count = 100;

    /// <summary>Who comes to a place makes it another fight: those who hold out long ask for people who strike hard before the time is over.</summary>
    public static readonly IReadOnlyList<Place> Places =
    [
        new("CloverLane", 1, "MadamMoo", "Drifter", "TrayGuard", "ClockThrower", "Jogger"),
        new("MarketStreet", 2, "SirLoaf", "Drifter", "ClockThrower", "TrayGuard", "Jogger"),
        new("TramDepot", 2, "Clank", "TrayGuard", "TrayGuard", "Drifter", "TrayGuard"),
        new("Fairground", 2, "LadyWhirl", "Jogger", "ClockThrower", "Drifter", "Jogger"),
        new("FishDocks", 3, "OldHalibut", "ClockThrower", "Drifter", "TrayGuard", "ClockThrower"),
        new("DuneCamp", 3, "SunburntBert", "Jogger", "Jogger", "Drifter"),
        new("PinePass", 3, "GrannyAvalanche", "TrayGuard", "TrayGuard", "ClockThrower", "TrayGuard"),
        new("IceTunnel", 3, "Grumble", "ClockThrower", "Drifter", "Jogger", "TrayGuard"),
        new("CableStation", 3, "Yodelinda", "Jogger", "ClockThrower", "Jogger", "Drifter"),
        new("NevernapWorks", 4, "ProfessorPerk", "TrayGuard", "ClockThrower", "TrayGuard", "Jogger"),
    ];

    /// <summary>Chances of the grades D to S in the boxes up to a stage.</summary>
    private static readonly (int LastStage, double[] Chances)[] Boxes =
    [
        (10, [65, 35, 0, 0, 0]),
        (25, [20, 60, 20, 0, 0]),
        (45, [0, 45, 45, 10, 0]),
        (70, [0, 10, 55, 35, 0]),
        (90, [0, 0, 30, 50, 20]),
        (Count, [0, 0, 0, 60, 40]),
    ];

    /// <summary>Gear that is won for certain, so that even who has no luck with boxes finds something new in the last streets.</summary>
    private static readonly Dictionary<int, Piece> Prizes = new()
    {
        [1] = Gear.CarpetBeater,
        [73] = PieceOf(Gear.Parade, EquipmentType.Head),
        [76] = PieceOf(Gear.Parade, EquipmentType.Weapon),
        [79] = PieceOf(Gear.Parade, EquipmentType.Body),
        [93] = PieceOf(Gear.Star, EquipmentType.Body),
        [96] = PieceOf(Gear.Star, EquipmentType.Weapon),
        [99] = PieceOf(Gear.Star, EquipmentType.Head),
    };

    /// <summary>What a squad needs to win every second time at these stages. Between them it rises evenly.</summary>
    private static readonly (int Stage, double Power)[] Powers = [(1, 55), (5, 100), (6, 145), (10, 270), (20, 900), (60, 6_400), (90, 36_000), (Count, 54_000)];

    /// <summary>How strong a plain enemy is at each stage.</summary>
    private static readonly Lazy<double[]> Strengths = new(static () => [.. Enumerable.Range(1, Count).Select(Measure)]);

    /// <summary>What the stages are called: by their place, of which each has ten.</summary>
    public static IEnumerable<(string Key, string Place, int Number)> Titles =>
        Enumerable.Range(1, Count).Select(static stage => (NameOf(stage), Names.Text("Place", PlaceOf(stage).Id), ((stage - 1) % 10) + 1));

    public static ChallengeMissionContainer All()
    {
        var stages = Enumerable.Range(1, Count).ToArray();
        return new ChallengeMissionContainer
        {
            ChallengeMissionDatas = [.. stages.Select(Stage)],
            MissionConfigDatas = [.. stages.Select(Set)],
            BattleTreasureDatas = [.. Boxes.Select((_, grade) => new BattleTreasureBoxData
            {
                ItemID = BoxId(grade),
                IconName = $"TreasureBox{BoxGrade(grade)}",
                TreasureBoxID = BoxId(grade),
                CountDown = 10 + (8 * grade),
            })],
            BattleTreasureBoxDatas = [.. Boxes.Select((_, grade) => Box(BoxId(grade), grade, pieces: 6))],
        };
    }

    public static EnemyDataContainer Enemies()
    {
        var everybody = Enumerable.Range(1, Count).SelectMany(stage => Opponents(stage).Distinct().Select(kind => (Stage: stage, Kind: kind))).ToArray();
        return new EnemyDataContainer
        {
            EnemyDatas = [.. everybody.Select(enemy => new EnemyData
            {
                ItemID = EnemyId(enemy.Kind, enemy.Stage),
                Name = Names.Text("Enemy", enemy.Kind.Id),
                Description = Names.Description("Enemy", enemy.Kind.Id),
                IconName = enemy.Kind.Figure(PlaceOf(enemy.Stage)).Name,
                PrefabName = enemy.Kind.Figure(PlaceOf(enemy.Stage)).Name,
                Type = enemy.Kind.IsBoss ? EnemyType.Boss : EnemyType.Normal,
                AttributeID = EnemyId(enemy.Kind, enemy.Stage),
                SkillID = enemy.Kind.Skill != null ? enemy.Kind.Id : "",
            })],
            EnemyAttributeDatas = [.. everybody.Select(enemy => Attributes(enemy.Kind, enemy.Stage, Strengths.Value[enemy.Stage - 1]))],
            EnemySkillDatas = [.. Crowd.All.Select(Skill).OfType<EnemySkillData>()],
        };
    }

    /// <summary>The id of a stage, counted from 1.</summary>
    public static string StageId(int stage) => $"Stage_{stage}";

    /// <summary>What ten minutes away bring once a stage is won.</summary>
    public static Reward[] Idle(int stage, double times = 1)
    {
        var springs = times * 7.5 * Math.Pow(1.045, stage - 1);
        return [Money.Exp.Times(times * 11 * Math.Pow(1.05, stage - 1)), Money.Material.Times(springs), Money.BattleGold.Times(springs)];
    }

    /// <summary>The grade of the boxes that are won at a stage, from 0.</summary>
    public static int BoxOf(int stage) => Array.FindIndex(Boxes, box => stage <= box.LastStage);

    /// <summary>A box of equipment of a grade; each piece of a rarity is as likely as the other.</summary>
    public static TreasureBoxData Box(string id, int grade, int pieces)
    {
        var chances = Boxes[grade].Chances;

        // The star outfit is left for the last boxes, so that there is something new until the end.
        var inside = Gear.All.Where(piece => chances[(int)piece.Grade] > 0 && (piece.Outfit != Gear.Star || grade == Boxes.Length - 1)).ToArray();
        return new TreasureBoxData
        {
            ItemID = id,
            Skin = $"{BoxGrade(grade)}",
            Grade = BoxGrade(grade),
            RewardCount = pieces,
            EquipmentIDList = [.. inside.Select(piece => piece.Id)],
            WeightList = [.. inside.Select(piece => (float)(chances[(int)piece.Grade] / inside.Count(other => other.Grade == piece.Grade)))],
        };
    }

    private static ChallengeMissionData Stage(int stage)
    {
        var boss = stage % 10 == 0;
        var snapshots = new[] { Residents.Marlo, Residents.Catherine, Residents.Ombrak }[(stage - 1) % 3].Snapshots(4 + (stage / 10));
        return new ChallengeMissionData
        {
            ItemID = StageId(stage),
            Level = stage <= 20 ? 3 : stage <= 40 ? 4 : stage <= 60 ? 5 : 6,
            Round = 1,
            Index = stage - 1,
            Title = $"chapter{PlaceOf(stage).Chapter}",
            Name = NameOf(stage),
            IconName = PlaceOf(stage).Id,
            LevelSceneName = Names.BattleScene,
            SceneConfig = StageId(stage),
            Duration = Duration(stage),
            CharacterNum = TeamSize(stage),
            Rewards = [Money.Diamond.Times(boss ? 10 : 2), .. Idle(stage, times: 6), snapshots],
            SpecialRewards = Prizes.TryGetValue(stage, out var piece) ? [piece.Once()] : [],
            TreasureConfigID = stage % 3 == 0 ? BoxId(BoxOf(stage)) : "",
            HookRewards = [.. Idle(stage)],
            HookDuration = 480,
            AnalyticsID = stage,
        };
    }

    private static MissionConfigData Set(int stage) => new()
    {
        ItemID = StageId(stage),
        ScenePrefab = PlaceOf(stage).Id,
        EnemyList = [.. Opponents(stage).Select(kind => EnemyId(kind, stage))],
        PowerValue = (long)Math.Round(Power(stage)),
    };

    /// <summary>The crowd takes turns, one further with each stage; every fifth stage ends with a chief, every tenth with a boss.</summary>
    private static Enemy[] Opponents(int stage)
    {
        var (count, place) = (stage <= 3 ? 2 : stage <= 20 ? 3 : stage <= 60 ? 4 : 5, PlaceOf(stage));
        var opponents = Enumerable.Range((stage - 1) % 10, count).Select(turn => place.Crowd[turn % place.Crowd.Count]);
        var leader = stage % 10 == 0 ? place.Boss : stage % 5 == 0 ? "Chief" : null;
        return [.. (leader == null ? opponents : opponents.SkipLast(1).Append(leader)).Select(id => Crowd.All.First(kind => kind.Id == id))];
    }

    private static double Power(int stage)
    {
        var next = Math.Max(1, Array.FindIndex(Powers, each => each.Stage >= stage));
        var ((first, low), (last, high)) = (Powers[next - 1], Powers[next]);
        return low * Math.Pow(high / low, (double)(stage - first) / (last - first));
    }

    /// <summary>So strong are plain enemies that an ordinary squad with the stage's power can just beat them.</summary>
    private static double Measure(int stage)
    {
        // Ordinary people have ten times as much health as a blow takes, and strike by hand whoever comes first.
        var blow = Power(stage) / TeamSize(stage) / Math.Sqrt(10);
        var (low, high) = (0.0, Power(stage));
        while (high - low > 0.001 * high)
        {
            var middle = (low + high) / 2;
            var squad = Enumerable.Range(0, TeamSize(stage)).Select(_ => new Striker(10 * blow, blow, Gear.ByHand));
            var enemies = Opponents(stage).OrderBy(kind => kind.Throws != "").ThenByDescending(kind => kind.Speed).Select(kind => new Striker(Attributes(kind, stage, middle), Skill(kind)));
            (low, high) = Skirmish.IsWon([.. squad], [.. enemies], Duration(stage)) ? (middle, high) : (low, middle);
        }

        return low;
    }

    private static EnemyAttributeData Attributes(Enemy kind, int stage, double strength) => new()
    {
        ItemID = EnemyId(kind, stage),
        HpValue = (long)Math.Round(30 * strength * kind.Health),
        AttackValue = (long)Math.Round(strength * kind.Blow),
        HitRange = kind.Throws == "" ? 0.8f : 4,
        ForwardDuration = Gear.Swing,
        BackwardDuration = Gear.Recovery,
        HitCD = (float)kind.Seconds - Gear.Swing - Gear.Recovery,
        MoveSpeed = kind.Speed,
        DamgeEntityName = kind.Throws == "" ? Config.NoWeaponHit : kind.Throws,
    };

    private static EnemySkillData? Skill(Enemy kind) => kind.Skill is not { } skill ? null : new EnemySkillData
    {
        ItemID = kind.Id,
        Name = Names.Text("EnemySkill", kind.Id),
        IconName = $"{skill.Category}",
        Description = Names.Description("EnemySkill", $"{skill.Category}"),
        Category = skill.Category,
        CoolDown = skill.Pause,
        Duration = EnemySkill.Seconds,
        Interval = EnemySkill.Seconds,
        valueFormatList = ["{0:0.0}"],
        ValueList = [skill.Times],
    };

    private static int Duration(int stage) => stage % 10 == 0 ? 110 : 80;

    private static int TeamSize(int stage) => stage <= 5 ? 1 : stage <= 15 ? 2 : 3;

    private static string NameOf(int stage)
    {
        var chapter = PlaceOf(stage).Chapter;
        return $"chapter{chapter}_{stage - (10 * Places.Count(place => place.Chapter < chapter))}";
    }

    private static Place PlaceOf(int stage) => Places[(stage - 1) / 10];

    private static string EnemyId(Enemy kind, int stage) => $"{kind.Id}_{stage}";

    private static string BoxId(int grade) => $"BattleBox_{grade + 1}";

    private static Grade BoxGrade(int grade) => (Grade)Math.Min(grade, (int)Grade.S);

    private static Piece PieceOf(Outfit outfit, EquipmentType slot) => Gear.All.First(piece => piece.Outfit == outfit && piece.Slot == slot);
}
