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
        var (loses, wins) = (0.25, 4.0);
        while (wins / loses > Accuracy)
        {
            var strength = Math.Sqrt(loses * wins);
            var isWon = Skirmish.IsWon([.. squad.Select(member => Fighter(member, gift, strength))], enemies.ConvertAll(static enemy => new Striker(enemy.Row, enemy.Skill)), stage.Duration);
            (loses, wins) = isWon ? (loses, strength) : (strength, wins);
        }

        return 1 / wins;
    }

    private static Striker Fighter(CharacterItemModel member, CaptainSkillData? gift, double strength)
    {
        var affixes = member.EquipmentDictionary.Values.Where(static piece => piece.NestData != null).SelectMany(static piece => piece.AffixItemModels).ToList();
        var given = gift?.ValueList[0] ?? 0;
        var health = 1 + Share(AffixType.AddMaxHp, AffixType.AddAtkAndMaxHp) + (gift?.Category == CaptainSkillType.AddAtk ? 0 : given);
        var blow = 1 + Share(AffixType.AddAtk, AffixType.AddAtkAndMaxHp) + (gift?.Category == CaptainSkillType.AddHp ? 0 : given);
        var way = (member.Weapon.NestData is { } weapon ? GameDataSet.Instance.GetAttackConfigData(weapon.ConfigID) : null) ?? MemberEntity.BareHands;
        var seconds = (way.ForwardDuration + way.BackwardDuration + way.HitCD) * (1 - Share(AffixType.AddAttackSpeed));
        return new Striker(member.Hp * health * strength, member.Atk * blow * strength, seconds);

        float Share(params AffixType[] types) => affixes.Where(affix => types.Contains(affix.Type)).Sum(static affix => affix.AffixValues[0]);
    }
}
