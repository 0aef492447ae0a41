using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Tests.Balance;

/// <summary>Somebody who strikes: the health left, the damage of a blow, seconds from blow to blow.</summary>
internal sealed class Striker(double health, double blow, double seconds, EnemySkillData? skill = null)
{
    private double sinceBlow;
    private double sinceSkill;

    public double Health { get; private set; } = health;

    /// <summary>The root of health times attack, as it is recommended for the stages.</summary>
    public double Power { get; } = Math.Sqrt(health * blow);

    public bool Stands => Health > 0;

    /// <summary>Strikes the first who still stands, and with a skill all of them.</summary>
    public void Act(double time, List<Striker> others)
    {
        sinceBlow += time;
        if (sinceBlow >= seconds)
        {
            sinceBlow -= seconds;
            others.Find(other => other.Stands)?.Suffer(blow);
        }

        sinceSkill += time;
        if (skill != null && sinceSkill >= skill.CoolDown)
        {
            sinceSkill = 0;
            if (skill.Category == EnemySkillCategory.Damage)
            {
                others.ForEach(other => other.Suffer(blow * skill.ValueList[0]));
            }
        }
    }

    private void Suffer(double damage)
    {
        var isSafe = skill is { Category: EnemySkillCategory.IgnoreHurt } && sinceSkill < skill.Duration;
        Health -= isSafe ? 0 : damage;
    }
}

/// <summary>A battle reckoned out without a scene.</summary>
internal static class Fight
{
    private const double Step = 0.1;

    public static bool IsWon(List<Striker> team, List<Striker> enemies, double limit)
    {
        for (var time = 0.0; time < limit && team.Exists(fighter => fighter.Stands); time += Step)
        {
            team.FindAll(fighter => fighter.Stands).ForEach(fighter => fighter.Act(Step, enemies));
            if (!enemies.Exists(enemy => enemy.Stands))
            {
                return true;
            }

            enemies.FindAll(enemy => enemy.Stands).ForEach(enemy => enemy.Act(Step, team));
        }

        return false;
    }
}
