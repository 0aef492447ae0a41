using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.Battle;

/// <summary>How hard a blow is, and what is left of it when it lands.</summary>
public sealed partial class GameStateController
{
    /// <summary>What a blow is worth before armour. Luck and every so many blows come on top of it.</summary>
    public float CalculateDamage(IBattleUnit unit, float multi, AttackType type)
    {
        var extra = 0;
        unit.Status.accumHit++;
        if (buffController.Outfits.ValueOf(unit.ItemID, OutfitType.OneMoreDamage) is > 0 and var every && every <= unit.Status.accumHit)
        {
            (extra, unit.Status.accumHit) = (1, 0);
        }

        var chance = buffController.Affixes.ValueOf(unit.ItemID, AffixType.AddCritHitChance) + buffController.Outfits.ValueOf(unit.ItemID, OutfitType.CriticalChance);
        var bonus = buffController.Affixes.ValueOf(unit.ItemID, AffixType.AddCritHitDamage) + buffController.Outfits.ValueOf(unit.ItemID, OutfitType.CriticalDamage);
        var isCritical = type == AttackType.Normal && chance > 0 && luck.NextSingle() <= chance;
        return unit.Status.atk * (1 + extra + (isCritical ? 1 + bonus : 0)) * multi;
    }

    /// <summary>Takes from somebody what his armour lets through.</summary>
    public void CalculateHurt(DamageInfo damage, IBattleUnit unit)
    {
        var value = unit is EnemyEntity { IgnoresHurt: true } ? 0 : damage.damageValue;
        value *= 1 - buffController.Affixes.ValueOf(unit.ItemID, AffixType.AddHurtReduceRatio);
        value *= 1 - buffController.Outfits.ValueOf(unit.ItemID, OutfitType.HurtRatio);
        value *= 1 - buffController.Outfits.ValueOf(unit.ItemID, OutfitType.HurtReduce);
        unit.Status.ReduceHp((long)value);
        unit.Pop(unit is MemberEntity ? PopType.Harm : damage.damageValue > damage.owner.Status.atk ? PopType.Critical : PopType.Damage, value);
    }
}
