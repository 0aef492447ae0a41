/*
 * Estimates a battle by running simulated fights and asking how much weaker or stronger the squad
 * could be and still win. Lead searches for the smallest strength at which Skirmish reports a
 * victory, and Odds turns that number into a verdict. Fighter folds a member's gear, outfits and
 * the captain's gift into the plain health, damage and pace that a Striker needs. Nothing is kept
 * between calls.
 */
using Drossmere.Game.Client.Battle;
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.Screens.Battle;

/// <summary>Reckons out how a battle would end. Power alone tells too little of it: weapons are slow or fast, and the captain helps everybody.</summary>
public static class BattleForecast
{
    /// <summary>Nobody needs to know it nearer.</summary>
    private const double Accuracy = 1.02;

    /// <summary>So many seconds a fighter stands, and may get health back.</summary>
    private const float Standing = 20;

    /// <summary>
    /// A bound belongs to the class above it: a lead of 0.95 is Even, not Hard. Without a stage the
    /// lead counts as 0, which is Hopeless.
    /// </summary>
    public static BattleOdds Odds(IReadOnlyList<CharacterItemModel> squad, CharacterItemModel? captain, ChallengeMissionData? stage) => (stage == null ? 0 : Lead(squad, captain, stage)) switch
    {
        < 0.8 => BattleOdds.Hopeless,
        < 0.95 => BattleOdds.Hard,
        < 1.05 => BattleOdds.Even,
        < 1.25 => BattleOdds.Good,
        _ => BattleOdds.Easy,
    };

    /// <summary>How many times as strong a squad is as it must be to win.</summary>
    public static double Lead(IReadOnlyList<CharacterItemModel> squad, CharacterItemModel? captain, ChallengeMissionData stage)
    {
        var tables = GameDataSet.Instance;
        var gift = captain is { NestData.CaptainSkillID: { Length: > 0 } skill } ? tables.GetCaptainSkillData(skill) : null;
        var enemies = (tables.GetMissionConfigData(stage.SceneConfig)?.EnemyList ?? []).Select(tables.GetEnemyData).OfType<EnemyData>()
            .Select(enemy => (Row: tables.GetEnemyAttributeData(enemy.AttributeID)!, Skill: enemy.SkillID.Length > 0 ? tables.GetEnemySkillData(enemy.SkillID) : null))
            .OrderBy(static enemy => enemy.Row.HitRange).ThenByDescending(static enemy => enemy.Row.MoveSpeed).ToList();

        // Whoever must come near to strike is struck first, on both sides.
        var fighters = squad.OrderBy(static member => WayOf(member).HitRange).ToList();
        // Neither bound is tried itself, so the result lies between 0.25, when no trial is won,
        // and just under 4.
        var (loses, wins) = (0.25, 4.0);
        // Halves the range on a scale of ratios: wins / loses begins at 16 and each trial takes
        // its square root, 4, 2, 1.41 and so on, so eight skirmishes bring it under 1.02. The
        // first trial is at strength 1, the squad as it is.
        while (wins / loses > Accuracy)
        {
            var strength = Math.Sqrt(loses * wins);
            var isWon = Skirmish.IsWon(fighters.ConvertAll(member => Fighter(member, gift, strength)), enemies.ConvertAll(static enemy => new Striker(enemy.Row, enemy.Skill)), stage.Duration);
            (loses, wins) = isWon ? (loses, strength) : (strength, wins);
        }

        // A squad that needs only 0.8 of its strength leads by 1 / 0.8 = 1.25.
        return 1 / wins;
    }

    private static AttackConfig WayOf(CharacterItemModel member) =>
        (member.Weapon.NestData is { } weapon ? GameDataSet.Instance.GetAttackConfigData(weapon.ConfigID) : null) ?? MemberEntity.BareHands;

    private static Striker Fighter(CharacterItemModel member, CaptainSkillData? gift, double strength)
    {
        var worn = member.EquipmentDictionary.Values.Where(static piece => piece.NestData != null).ToArray();
        var affixes = worn.SelectMany(static piece => piece.AffixItemModels).ToLookup(static affix => affix.Type, static affix => affix.AffixValues);
        var outfits = BuffController.Gifts(worn).ToLookup(static skill => skill.Type, static skill => skill.ValueList);
        var given = gift?.ValueList[0] ?? 0;

        // The part of a blow that gets through. Health is divided by it, so 0.8 counts as 1.25
        // times the health.
        var armour = (1 - Share(AffixType.AddHurtReduceRatio)) * (1 - Gift(OutfitType.HurtRatio)) * (1 - Gift(OutfitType.HurtReduce));
        // Healing as a share of health: 0.02 every 5 seconds gives 0.02 * 20 / 5 = 0.08. The
        // second sum adds up rising steps: 3 steps of 0.1 give (1 + 2 + 3) * 0.1 = 0.6.
        var restored = affixes[AffixType.AddRestoreHp].Concat(outfits[OutfitType.RestorePerSecond]).Sum(static values => values[1] * Standing / values[0])
            + outfits[OutfitType.RestoreLowHp].Sum(static values => values[1] * (values[1] + 1) / 2 * values[2]);
        // The captain's gift is left out here only if it is AddAtk, and out of the blow only if it
        // is AddHp; another category raises both.
        var health = (1 + Share(AffixType.AddMaxHp) + Share(AffixType.AddAtkAndMaxHp) + (gift?.Category == CaptainSkillType.AddAtk ? 0 : given)) * (1 + restored) / armour;

        // An average instead of dice: a chance of 0.1 with 0.5 more damage adds 0.1 * 1.5 = 0.15
        // to a blow.
        var luck = (Share(AffixType.AddCritHitChance) + Gift(OutfitType.CriticalChance)) * (1 + Share(AffixType.AddCritHitDamage) + Gift(OutfitType.CriticalDamage));
        var twice = outfits[OutfitType.OneMoreDamage].Sum(static values => 1 / values[0]);
        var blow = (1 + Share(AffixType.AddAtk) + Share(AffixType.AddAtkAndMaxHp) + (gift?.Category == CaptainSkillType.AddHp ? 0 : given)) * (1 + luck + twice);

        var way = WayOf(member);
        var seconds = (way.ForwardDuration + way.BackwardDuration + way.HitCD) * (1 - Share(AffixType.AddAttackSpeed)) * (1 - Gift(OutfitType.HitSpeed));
        return new Striker(member.Hp * health * strength, member.Atk * blow * strength, seconds);

        // A type that nothing worn has gives an empty group, and so 0.
        float Share(AffixType type) => affixes[type].Sum(static values => values[0]);

        float Gift(OutfitType type) => outfits[type].Sum(static values => values[0]);
    }
}
