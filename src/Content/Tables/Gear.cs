/*
 * Declares outfits and loose pieces as static fields and turns them into the equipment tables. All
 * joins the loose pieces with those made from the outfits; Equipment makes a row of each and adds
 * the rows they point to by id: attacks, growth, step prices, affixes and outfit gifts. Static
 * fields are set from top to bottom and some read others, so Garden must stand above CarpetBeater,
 * and the outfits, the pieces and Slots above All.
 */
using System.Runtime.CompilerServices;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Content.Tables;

/// <summary>What fighters wear and strike with.</summary>
public static class Gear
{
    /// <summary>
    /// The two gifts are for wearing two and three pieces. Affixes go by place in Slots: the first
    /// is the hat's, the second the body's, the third the weapon's. A set that names any needs all
    /// three, or Row throws on the missing one.
    /// </summary>
    public static readonly Outfit
        Garden = Set(Grade.C, false, new(OutfitType.HurtReduce, 0.05f), new(OutfitType.OneMoreDamage, 6)),
        Post = Set(Grade.C, true, new(OutfitType.CriticalChance, 0.05f), new(OutfitType.HitSpeed, 0.06f)),
        Fire = Set(Grade.B, false, new(OutfitType.HurtReduce, 0.08f), new(OutfitType.RestoreLowHp, 0.3f, 1, 0.2f)) with { Affixes = [AffixType.AddMaxHp, AffixType.AddHurtReduceRatio, AffixType.AddRestoreHp] },
        Forest = Set(Grade.B, true, new(OutfitType.CriticalDamage, 0.2f), new(OutfitType.CriticalChance, 0.08f)) with { Affixes = [AffixType.AddCritHitDamage, AffixType.AddAttackSpeed, AffixType.AddCritHitChance] },
        Diver = Set(Grade.A, false, new(OutfitType.RestorePerSecond, 5, 0.01f), new(OutfitType.HurtReduce, 0.12f)) with { Affixes = [AffixType.AddRestoreHp, AffixType.AddHurtReduceRatio, AffixType.AddAtkAndMaxHp] },
        Night = Set(Grade.A, true, new(OutfitType.HitSpeed, 0.08f), new(OutfitType.OneMoreDamage, 5)) with { Affixes = [AffixType.AddAtk, AffixType.AddAttackSpeed, AffixType.AddCritHitChance] },
        Parade = Set(Grade.S, false, new(OutfitType.HurtReduce, 0.12f), new(OutfitType.RestoreLowHp, 0.4f, 2, 0.15f)) with { Affixes = [AffixType.AddMaxHp, AffixType.AddHurtReduceRatio, AffixType.AddAtkAndMaxHp] },
        Star = Set(Grade.S, true, new(OutfitType.CriticalChance, 0.12f), new(OutfitType.HitSpeed, 0.12f)) with { Affixes = [AffixType.AddCritHitDamage, AffixType.AddAttackSpeed, AffixType.AddCritHitChance] };

    /// <summary>
    /// CarpetBeater takes its id from Config and not from its field. It is the weapon of the Garden
    /// outfit, which is why All leaves out the one it would otherwise make for that slot.
    /// </summary>
    public static readonly Piece
        Broom = new(nameof(Broom), EquipmentType.Weapon, Grade.D),
        SprayBottle = new(nameof(SprayBottle), EquipmentType.Weapon, Grade.D, Shoots: true),
        PotHat = new(nameof(PotHat), EquipmentType.Head, Grade.D),
        OldJumper = new(nameof(OldJumper), EquipmentType.Body, Grade.D),

        // The weapon of the garden outfit, with which everybody learns to change weapons.
        CarpetBeater = new(Config.Tutorial_Equipment, EquipmentType.Weapon, Grade.C) { Outfit = Garden };

    /// <summary>Seconds of each blow, whoever strikes.</summary>
    internal const float Swing = 0.3f;
    /// <summary>
    /// With Swing it makes 0.5 seconds, less than the shortest pause used here, 0.8.
    /// </summary>
    internal const float Recovery = 0.2f;

    /// <summary>
    /// Names the one attack row that ByHand defines and that weapons which do not shoot share as
    /// their ConfigID.
    /// </summary>
    private const string Melee = nameof(Melee);

    /// <summary>There are fewer tin stars than springs, since chests and old gear pay only those.</summary>
    private const double TinStarsPerSpring = 0.75;

    /// <summary>Some health comes back every so many seconds.</summary>
    private const float RestorePause = 5;

    /// <summary>So often that happens in a fight.</summary>
    private const float Restores = 10;

    /// <summary>By grade: what a piece adds at level 0, its last level, its first price in springs, what its affix is worth.</summary>
    private static readonly Dictionary<Grade, (float Share, int TopLevel, double Price, float Affix)> Grades = new()
    {
        [Grade.D] = (0.12f, 10, 40, 0),
        [Grade.C] = (0.25f, 15, 80, 0),
        [Grade.B] = (0.45f, 20, 160, 0.06f),
        [Grade.A] = (0.75f, 25, 320, 0.09f),
        [Grade.S] = (1.20f, 30, 640, 0.12f),
    };

    /// <summary>How people strike with whatever they do not aim.</summary>
    internal static readonly AttackConfig ByHand = Attack(Melee, Config.NoWeaponHit, pause: 0.8f, reach: 0.8f);

    /// <summary>
    /// The order matters: Row uses a slot's place here to pick its affix from the outfit.
    /// </summary>
    private static readonly List<EquipmentType> Slots = [EquipmentType.Head, EquipmentType.Body, EquipmentType.Weapon];

    /// <summary>The loose pieces, and three of each outfit.</summary>
    public static IReadOnlyList<Piece> All { get; } =
    [
        .. Declared.In<Piece>(typeof(Gear)),
        .. Declared.In<Outfit>(typeof(Gear)).SelectMany(outfit => Slots
            .Select(slot => new Piece($"{outfit.Id}{slot}", slot, outfit.Grade, outfit.Shoots && slot == EquipmentType.Weapon) { Outfit = outfit })
            .Where(piece => piece is not { Outfit.Id: nameof(Garden), Slot: EquipmentType.Weapon })),
    ];

    public static Reward Once(this Piece piece) => new(ItemType.Equipment, piece.Id, 1);

    /// <summary>
    /// Weapons that shoot get an attack row each. Growth has a row for each slot and grade, 3 times
    /// 5. Affix rows depend only on type and grade, so DistinctBy drops the repeats when two
    /// outfits of a grade share an affix.
    /// </summary>
    public static EquipmentDataContainer Equipment() => new()
    {
        EquipmentDatas = [.. All.Select(Row)],
        AttackConfigDatas = [ByHand, .. All.Where(piece => piece.Shoots).Select(piece => Attack(piece.Id, piece.Id, pause: 1.2f, reach: 4))],
        AdditionDatas = [.. Slots.SelectMany(slot => Grades.Keys.Select(grade => Addition(slot, grade)))],
        AdditionExDatas = [.. Grades.Keys.SelectMany(Steps)],
        AffixDatas = [.. Declared.In<Outfit>(typeof(Gear)).SelectMany(outfit => outfit.Affixes.Select(affix => Affix(affix, outfit.Grade))).DistinctBy(row => row.ItemID)],
        OutfitDatas = [.. Declared.In<Outfit>(typeof(Gear)).Select(outfit => new OutfitData
        {
            ItemID = outfit.Id,
            NumUnlockSillList = [new OutfitNumSkill { Num = 2, Skill = GiftId(outfit, 2) }, new OutfitNumSkill { Num = 3, Skill = GiftId(outfit, 3) }],
        })],
        OutfitSkillDatas = [.. Declared.In<Outfit>(typeof(Gear)).SelectMany(outfit => new[] { Gift(outfit, 2, outfit.Two), Gift(outfit, 3, outfit.Three) })],
    };

    /// <summary>
    /// The compiler passes the name of the field being set, so the field Post gets the id "Post"
    /// and its hat "PostHead".
    /// </summary>
    private static Outfit Set(Grade grade, bool shoots, OutfitGift two, OutfitGift three, [CallerMemberName] string id = "") => new(id, grade, shoots, two, three);

    /// <summary>
    /// AnalyticsID is the place in All plus 1, so a piece put in before others shifts their
    /// numbers. ConfigID, AffixID, AdditionID and OutfitID must be spelt as the rows they point to;
    /// pieces without an outfit or affixes get an empty OutfitID or list.
    /// </summary>
    private static EquipmentData Row(Piece piece, int place) => new()
    {
        ItemID = piece.Id,
        Name = Names.Text("Gear", piece.Id),
        Description = Names.Description("Gear", piece.Id),
        IconName = piece.Id,
        PrefabName = piece.Slot == EquipmentType.Weapon ? piece.Id : "",
        Type = piece.Slot,
        Grade = piece.Grade,
        PowerAddition = Grades[piece.Grade].Affix,
        Class = piece.Slot != EquipmentType.Weapon ? CharacterClass.None : piece.Shoots ? CharacterClass.Shooter : CharacterClass.Melee,
        ConfigID = piece.Slot != EquipmentType.Weapon ? "" : piece.Shoots ? piece.Id : Melee,
        AffixID = piece.Outfit is { Affixes.Count: > 0 } outfit ? [new LevelAffix { Level = 1, ItemID = AffixId(outfit.Affixes[Slots.IndexOf(piece.Slot)], piece.Grade) }] : [],
        MaxLevel = Grades[piece.Grade].TopLevel,
        AdditionID = $"{piece.Slot}_{piece.Grade}",
        OutfitID = piece.Outfit?.Id ?? "",
        AnalyticsID = place + 1,
    };

    private static AttackConfig Attack(string id, string hit, float pause, float reach) => new()
    {
        ItemID = id,
        HitRange = reach,
        ForwardDuration = Swing,
        BackwardDuration = Recovery,
        HitCD = pause,
        MoveSpeed = 1.5f,
        DamgeEntityName = hit,
    };

    /// <summary>A weapon adds to the attack, clothes to the health, a hat a little to both.</summary>
    private static AdditionData Addition(EquipmentType slot, Grade grade)
    {
        // Grows by a tenth of {0} for each point of {1}: 0.25 and 4 give 0.35.
        const string growth = "{0}*(1+{1}*0.1)";
        var share = Grades[grade].Share;
        // The range names the first and last Index that Steps gives this grade: a first step of
        // 300 and 20 levels make "300,320". For grade C a hat adds 0.1 to both values, since 0.4 *
        // 0.25 = 0.1.
        return new AdditionData
        {
            ItemID = $"{slot}_{grade}",
            AddHpValue = slot switch { EquipmentType.Head => 0.4f * share, EquipmentType.Body => share, _ => 0 },
            AddAttackValue = slot switch { EquipmentType.Head => 0.4f * share, EquipmentType.Weapon => share, _ => 0 },
            AddHpFunc = growth,
            AddAttackFunc = growth,
            AdditionExRange = $"{FirstStep(grade)},{FirstStep(grade) + Grades[grade].TopLevel}",
        };
    }

    /// <summary>One step a level, and one before the first that nobody reads.</summary>
    private static IEnumerable<AdditionExData> Steps(Grade grade)
    {
        var (_, topLevel, price, _) = Grades[grade];
        double spent = 0;
        for (var level = 0; level <= topLevel; level++)
        {
            var cost = price * Math.Pow(1.1, level);
            // For grade D, level 1 costs 44 springs or 33 tin stars in the two cost columns, and
            // level 2 costs 48 and 36. Recovery is 40% of the first price and half of what earlier
            // levels cost, cut to a whole number: 16 at level 1, 16 + 22 = 38 at level 2.
            yield return new AdditionExData
            {
                Index = FirstStep(grade) + level,
                ItemID = $"{grade}_{level}",
                MaterialCost = (long)Math.Round(cost),
                BattleGoldCost = (long)Math.Round(cost * TinStarsPerSpring),
                MaterialRecovery = (long)((0.4 * price) + (0.5 * spent)),
            };
            // Added after the row is made, so a row does not pay back its own cost. Level 0 is
            // left out of the sum.
            spent += level == 0 ? 0 : cost;
        }
    }

    /// <summary>
    /// Gives each grade a block of a hundred numbers; the blocks stay apart as long as a top level
    /// is below 100.
    /// </summary>
    private static int FirstStep(Grade grade) => ((int)grade + 1) * 100;

    private static AffixData Affix(AffixType type, Grade grade)
    {
        var worth = Grades[grade].Affix;
        // There must be a format for each value. For grade B, worth 0.06, AddRestoreHp gives 5 and
        // 0.006, shown as whole seconds and a percentage with one decimal; AddAtkAndMaxHp gives
        // 0.03, as it counts twice, and AddCritHitDamage 0.24.
        return new AffixData
        {
            ItemID = AffixId(type, grade),
            DescFormat = Names.Text("Affix", $"{type}"),
            ValueFormats = type == AffixType.AddRestoreHp ? ["{0:0}", "{0:P1}"] : ["{0:P0}"],
            Type = type,
            ValueList = type switch
            {
                AffixType.AddRestoreHp => [RestorePause, worth / Restores],
                AffixType.AddAtkAndMaxHp => [worth / 2],
                AffixType.AddCritHitDamage => [worth * 4],
                _ => [worth],
            },
        };
    }

    private static string AffixId(AffixType type, Grade grade) => $"{type}_{grade}";

    /// <summary>
    /// Values from 1 up are shown as whole numbers, smaller ones as percentages: 0.3, 1 and 0.2
    /// read 30%, 1 and 20%. Worth brings gifts to one scale: OneMoreDamage with 6 blows is 1/6,
    /// RestorePerSecond with a share of 0.01 is 0.1, and RestoreLowHp with 2 times and 0.15 is 2 *
    /// 3 / 2 * 0.15 = 0.45.
    /// </summary>
    private static OutfitSkillData Gift(Outfit outfit, int pieces, OutfitGift gift) => new()
    {
        ItemID = GiftId(outfit, pieces),
        Name = Names.Text("OutfitSkill", $"{gift.Type}"),
        IconName = $"{gift.Type}",
        DescFormat = Names.Description("OutfitSkill", $"{gift.Type}"),
        Type = gift.Type,
        valueFormatList = [.. gift.Values.Select(value => value >= 1 ? "{0:0}" : "{0:P0}")],
        ValueList = [.. gift.Values],
        PowerAddition = Worth(gift),
    };

    /// <summary>What a gift adds to health or attack in the end.</summary>
    private static float Worth(OutfitGift gift) => gift switch
    {
        { Type: OutfitType.OneMoreDamage, Values: [var blows] } => 1 / blows,
        { Type: OutfitType.RestorePerSecond, Values: [_, var share] } => share * Restores,
        { Type: OutfitType.RestoreLowHp, Values: [_, var times, var share] } => times * (times + 1) / 2 * share,
        _ => gift.Values[0],
    };

    /// <summary>
    /// Ties an outfit's entries for 2 and 3 pieces to their skill rows, such as "Fire_2".
    /// </summary>
    private static string GiftId(Outfit outfit, int pieces) => $"{outfit.Id}_{pieces}";
}
