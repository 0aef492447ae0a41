using Drossmere.Rules.Data.Tables;

namespace Drossmere.Content.Tables;

/// <summary>A battle reckoned out without a scene, near enough to measure how strong the enemies of a stage may be.</summary>
public static class Skirmish
{
    private const double Step = 0.1;

    /// <summary>Where many fight, enemies stand in one another's way, and strike less often.</summary>
    private const double Crowded = 0.86;
    private const int Many = 3;

    public static bool IsWon(IReadOnlyList<Striker> squad, IReadOnlyList<Striker> enemies, double limit)
    {
        var pace = squad.Count < Many ? 1 : Crowded;
        for (var time = 0.0; time < limit && squad.Any(static fighter => fighter.Stands); time += Step)
        {
            foreach (var fighter in squad)
            {
                fighter.Act(Step, enemies);
            }

            foreach (var enemy in enemies)
            {
                enemy.Act(Step * pace, squad);
            }

            if (!enemies.Any(static enemy => enemy.Stands))
            {
                return true;
            }
        }

        return false;
    }
}

/// <summary>Somebody who strikes: the health left, the damage of a blow, and how he strikes by the rows from which the fight takes it.</summary>
public sealed class Striker
{
    /// <summary>Seconds to the first blow at whoever comes next.</summary>
    private const double Way = 1.2;

    private readonly double blow;
    private readonly double seconds;
    private readonly EnemySkillData? skill;
    private Striker? target;
    private double untilBlow;
    private double sinceSkill;

    public Striker(double health, double blow, AttackConfig way) => (Health, this.blow, seconds) = (health, blow, way.ForwardDuration + way.BackwardDuration + way.HitCD);

    public Striker(EnemyAttributeData row, EnemySkillData? skill) =>
        (Health, blow, seconds, this.skill) = (row.HpValue, row.AttackValue, row.ForwardDuration + row.BackwardDuration + row.HitCD, skill);

    public double Health { get; private set; }

    public bool Stands => Health > 0;

    private bool IsInSkill => skill != null && sinceSkill > skill.CoolDown;

    /// <summary>Strikes the first who still stands, and with a skill all of them.</summary>
    public void Act(double time, IReadOnlyList<Striker> others)
    {
        if (!Stands)
        {
            return;
        }

        sinceSkill += time;
        if (IsInSkill)
        {
            UseSkill(skill!, others);
            return;
        }

        if (target is not { Stands: true })
        {
            (target, untilBlow) = (others.FirstOrDefault(static other => other.Stands), Way);
        }

        untilBlow -= time;
        if (untilBlow <= 0)
        {
            untilBlow += seconds;
            target?.Suffer(blow);
        }
    }

    private void UseSkill(EnemySkillData skill, IReadOnlyList<Striker> others)
    {
        if (sinceSkill < skill.CoolDown + skill.Duration)
        {
            return;
        }

        sinceSkill = 0;
        if (skill.Category == EnemySkillCategory.Damage)
        {
            foreach (var other in others)
            {
                other.Suffer(blow * skill.ValueList[0]);
            }
        }
    }

    private void Suffer(double damage) => Health -= IsInSkill && skill!.Category == EnemySkillCategory.IgnoreHurt ? 0 : damage;
}
