using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Content.Tables;

/// <summary>A hundred challenge stages, ten to a place, with all that waits and is won there.</summary>
public static class Stages
{
    public const int Count = 100;

    private const string Chief = nameof(Chief);
    private const float Swing = 0.3f;
    private const float Recovery = 0.2f;

    public static readonly IReadOnlyList<Place> Places =
    [
        new("CloverLane", 1, "MadamMoo", EnemySkillCategory.Damage),
        new("MarketStreet", 2, "SirLoaf", EnemySkillCategory.IgnoreHurt),
        new("TramDepot", 2, "Clank", EnemySkillCategory.Damage),
        new("Fairground", 2, "LadyWhirl", EnemySkillCategory.Damage),
        new("FishDocks", 3, "OldHalibut", EnemySkillCategory.Damage),
        new("DuneCamp", 3, "SunburntBert", EnemySkillCategory.IgnoreHurt),
        new("PinePass", 3, "GrannyAvalanche", EnemySkillCategory.Damage),
        new("IceTunnel", 3, "Grumble", EnemySkillCategory.IgnoreHurt),
        new("CableStation", 3, "Yodelinda", EnemySkillCategory.Damage),
        new("NevernapWorks", 4, "ProfessorPerk", EnemySkillCategory.Damage),
    ];

    private static readonly Fighter[] Crowd =
    [
        new("Drifter", Health: 1, Attack: 1, Seconds: 2),
        new("TrayGuard", Health: 1.6, Attack: 0.7, Seconds: 2.2, Speed: 1),
        new("Jogger", Health: 0.8, Attack: 1.1, Seconds: 1.7, Speed: 2.2f),
        new("ClockThrower", Health: 0.7, Attack: 1.2, Seconds: 2.4, Throws: "Clock"),
    ];

    /// <summary>Chances of the grades D to S in the boxes up to a stage.</summary>
    private static readonly (int LastStage, double[] Chances)[] Boxes =
    [
        (10, [65, 35, 0, 0, 0]),
        (25, [20, 60, 20, 0, 0]),
        (45, [0, 45, 45, 10, 0]),
        (70, [0, 10, 55, 30, 5]),
        (90, [0, 0, 35, 50, 15]),
        (Count, [0, 0, 0, 60, 40]),
    ];

    /// <summary>How the first stages are made easy; a second fighter comes along from the sixth on.</summary>
    private static readonly double[] Beginnings = [0.42, 0.46, 0.5, 0.54, 0.75, 0.65, 0.7, 0.75, 0.88];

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
            BattleTreasureBoxDatas = [.. Boxes.Select((_, grade) => Box(BoxId(grade), grade, pieces: 2))],
        };
    }

    public static EnemyDataContainer Enemies()
    {
        var everybody = Enumerable.Range(1, Count).SelectMany(stage => Opponents(stage).Distinct().Select(fighter => (Stage: stage, Fighter: fighter))).ToArray();
        return new EnemyDataContainer
        {
            EnemyDatas = [.. everybody.Select(enemy => new EnemyData
            {
                ItemID = EnemyId(enemy.Fighter, enemy.Stage),
                Name = Names.Text("Enemy", enemy.Fighter.Id),
                Description = Names.Description("Enemy", enemy.Fighter.Id),
                IconName = enemy.Fighter.Id,
                PrefabName = enemy.Fighter.IsBoss ? enemy.Fighter.Id : Names.EnemyModel(enemy.Fighter.Id, PlaceOf(enemy.Stage)),
                Type = enemy.Fighter.IsBoss ? EnemyType.Boss : EnemyType.Normal,
                AttributeID = EnemyId(enemy.Fighter, enemy.Stage),
                SkillID = enemy.Fighter.IsBoss ? enemy.Fighter.Id : "",
            })],
            EnemyAttributeDatas = [.. everybody.Select(enemy => Strength(enemy.Fighter, enemy.Stage))],
            EnemySkillDatas = [.. Places.Select(place => new EnemySkillData
            {
                ItemID = place.Boss,
                Name = Names.Text("EnemySkill", place.Boss),
                IconName = $"{place.Skill}",
                Description = Names.Description("EnemySkill", $"{place.Skill}"),
                Category = place.Skill,
                CoolDown = 12,
                Duration = 2,
                Interval = 2,
                valueFormatList = ["{0:0.0}"],
                ValueList = [1.5f],
            })],
        };
    }

    /// <summary>The id of a stage, counted from 1.</summary>
    public static string StageId(int stage) => $"Stage_{stage}";

    /// <summary>What ten minutes away bring once a stage is won.</summary>
    public static Reward[] Idle(int stage, double times = 1)
    {
        var springs = times * 15 * Math.Pow(1.045, stage - 1);
        return [Money.Exp.Times(times * 20 * Math.Pow(1.05, stage - 1)), Money.Material.Times(springs), Money.BattleGold.Times(springs)];
    }

    /// <summary>A box of equipment of a grade; each piece of a rarity is as likely as the other.</summary>
    public static TreasureBoxData Box(string id, int grade, int pieces)
    {
        var chances = Boxes[grade].Chances;
        var inside = Gear.All.Where(piece => chances[(int)piece.Grade] > 0).ToArray();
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
        var chapter = PlaceOf(stage).Chapter;
        var inChapter = stage - (10 * Places.Count(place => place.Chapter < chapter));
        var boss = stage % 10 == 0;
        var snapshots = new[] { Residents.Marlo, Residents.Catherine, Residents.Ombrak }[(stage - 1) % 3].Snapshots(4 + (stage / 10));
        return new ChallengeMissionData
        {
            ItemID = StageId(stage),
            Level = stage <= 20 ? 3 : stage <= 40 ? 4 : stage <= 60 ? 5 : 6,
            Round = 1,
            Index = stage - 1,
            Title = $"chapter{chapter}",
            Name = $"chapter{chapter}_{inChapter}",
            IconName = PlaceOf(stage).Id,
            LevelSceneName = Names.BattleScene,
            SceneConfig = StageId(stage),
            Duration = boss ? 110 : 80,
            CharacterNum = TeamSize(stage),
            Rewards = [Money.Diamond.Times(boss ? 10 : 2), .. Idle(stage, times: 3), snapshots],
            SpecialRewards = stage == 1 ? [Gear.CarpetBeater.Once()] : [],
            TreasureConfigID = stage % 3 == 0 ? BoxId(Array.FindIndex(Boxes, box => stage <= box.LastStage)) : "",
            HookRewards = [.. Idle(stage)],
            HookDuration = 480,
            AnalyticsID = stage,
        };
    }

    private static MissionConfigData Set(int stage) => new()
    {
        ItemID = StageId(stage),
        ScenePrefab = PlaceOf(stage).Id,
        EnemyList = [.. Opponents(stage).Select(fighter => EnemyId(fighter, stage))],
        PowerValue = (long)Opponents(stage).Select(fighter => Strength(fighter, stage)).Sum(enemy => Math.Sqrt((double)enemy.HpValue * enemy.AttackValue)),
    };

    /// <summary>The crowd takes turns, one further with each stage; every fifth stage ends with a chief, every tenth with a boss.</summary>
    private static Fighter[] Opponents(int stage)
    {
        var count = stage <= 3 ? 2 : stage <= 20 ? 3 : stage <= 60 ? 4 : 5;
        var opponents = Enumerable.Range(stage - 1, count).Select(turn => Crowd[turn % Crowd.Length]).ToArray();
        if (stage % 10 == 0)
        {
            opponents[^1] = new Fighter(PlaceOf(stage).Boss, Health: 5, Attack: 2, Seconds: 2, IsBoss: true);
        }
        else if (stage % 5 == 0)
        {
            opponents[^1] = new Fighter(Chief, Health: 3, Attack: 1.6, Seconds: 2);
        }

        return opponents;
    }

    /// <summary>An enemy's part of all the health and all the blows of a stage.</summary>
    private static EnemyAttributeData Strength(Fighter fighter, int stage)
    {
        var (health, damage) = (3600 * Math.Pow(1.049, stage - 1), 56 * Math.Pow(1.049, stage - 1));
        var (easierHealth, easierDamage) = TeamSize(stage) switch { 1 => (0.3, 0.42), 2 => (0.62, 0.72), _ => (1, 1) };
        var beginning = Beginnings.ElementAtOrDefault(stage - 1) is > 0 and var easier ? easier : 1;
        var (leaderHealth, leaderDamage) = stage % 10 == 0 ? (1.1, 0.8) : stage % 5 == 0 ? (1.05, 0.9) : (1, 1);
        var all = Opponents(stage);
        return new EnemyAttributeData
        {
            ItemID = EnemyId(fighter, stage),
            HpValue = (long)Math.Round(health * easierHealth * beginning * leaderHealth * fighter.Health / all.Sum(each => each.Health)),
            AttackValue = (long)Math.Round(damage * easierDamage * beginning * leaderDamage * fighter.Attack / all.Sum(each => each.Attack / each.Seconds)),
            HitRange = fighter.Throws == "" ? 0.8f : 4,
            ForwardDuration = Swing,
            BackwardDuration = Recovery,
            HitCD = (float)fighter.Seconds - Swing - Recovery,
            MoveSpeed = fighter.Speed,
            DamgeEntityName = fighter.Throws == "" ? Config.NoWeaponHit : fighter.Throws,
        };
    }

    private static int TeamSize(int stage) => stage <= 5 ? 1 : stage <= 15 ? 2 : 3;

    private static Place PlaceOf(int stage) => Places[(stage - 1) / 10];

    private static string EnemyId(Fighter fighter, int stage) => $"{fighter.Id}_{stage}";

    private static string BoxId(int grade) => $"BattleBox_{grade + 1}";

    private static Grade BoxGrade(int grade) => (Grade)Math.Min(grade, (int)Grade.S);

    /// <summary>An enemy: its shares of the stage's health and attack, seconds from blow to blow.</summary>
    private sealed record Fighter(string Id, double Health, double Attack, double Seconds, float Speed = 1.4f, string Throws = "", bool IsBoss = false);
}
