/*
 * Runs a boss's skill in a cycle: a cooldown, then a running phase that opens with StartSkill and
 * closes with EndSkill on the boss. Initialize has to hand over data and boss first, and
 * ActionUpdate then drives the timers each frame. Only a skill of the damage category sends hits
 * from here; for others the phase just lasts its time. The visible effect is separate:
 * CreateEffect and RecycleEffect are called from outside this class.
 */
using Drossmere.Game.Presentation.Effects;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.Battle;

/// <summary>What a boss does now and then: strikes everybody at once, or lets nothing harm him.</summary>
public sealed class BossSkill : Component
{
    private EnemyEntity? owner;
    private SceneObject? effect;
    private Timer cdTimer;
    private Timer durTimer;
    private Timer doTimer;
    private bool isRunning;
    private int triggerCount;

    /// <summary>A hit of his skill.</summary>
    public Template? skillHitTemplate { get; init; }

    /// <summary>Seen while nothing harms him.</summary>
    public Template? effectTemplate { get; init; }

    /// <summary>Where both appear.</summary>
    public required SceneObject createPos { get; init; }

    /// <summary>Seconds from the moment of a hit until it is seen.</summary>
    public float delay { get; init; }

    public EnemySkillData? SkillData { get; private set; }

    /// <summary>
    /// Null means a boss without a skill: SkillData stays null, and ActionUpdate returns at once.
    /// </summary>
    public void Initialize(EnemySkillData? skillData, EnemyEntity boss)
    {
        if (skillData != null)
        {
            (SkillData, owner) = (skillData, boss);
            (cdTimer, durTimer, doTimer) = (new Timer(skillData.CoolDown), new Timer(skillData.Duration), new Timer(skillData.Interval));
        }
    }

    public void ActionUpdate(float frame)
    {
        if (SkillData is not { } skill || owner is not { IsDead: false })
        {
            return;
        }

        // The cooldown stands still while the skill runs, so with a cooldown of 10 and a duration
        // of 3 the starts lie about 13 seconds apart.
        if (!isRunning)
        {
            cdTimer.Update(frame);
            if (cdTimer.IsEnd)
            {
                cdTimer.Reset();
                (isRunning, triggerCount) = (true, skill.Duration > 0 ? (int)(skill.Interval / skill.Duration) : 0);
                owner.StartSkill();
            }

            return;
        }

        doTimer.Update(frame);
        if (doTimer.IsEnd && triggerCount >= 0)
        {
            doTimer.Reset();
            triggerCount--;
            if (skill.Category == EnemySkillCategory.Damage)
            {
                // The damage is worked out inside the delayed call, from the boss's values at that
                // moment.
                GameStateController.Instance?.Later(delay, MakeHitDamage);
            }
        }

        // Checked after the hits, so that one due in the last frame is still scheduled.
        durTimer.Update(frame);
        if (durTimer.IsEnd)
        {
            durTimer.Reset();
            isRunning = false;
            owner.EndSkill();
        }
    }

    public void CreateEffect()
    {
        if (effectTemplate != null)
        {
            effect = ParticlePool.Instance?.CreateFx(effectTemplate, createPos);
            GameStateController.Instance?.RegisterEffectSpeed(effect);
        }
    }

    public void RecycleEffect()
    {
        if (effect is { Active: true })
        {
            ParticlePool.Instance?.RecycleFx(effect);
        }

        // Forgotten even when it was no longer active, so a second call does nothing.
        effect = null;
    }

    private void MakeHitDamage()
    {
        if (skillHitTemplate != null && owner != null && SkillData is { ValueList: [var multi, ..] } && GameStateController.Instance is { } battle)
        {
            var damage = new DamageInfo(owner, battle.CalculateDamage(owner, multi, AttackType.Skill));
            DamageEntity.Send(skillHitTemplate, createPos.Position, createPos.Rotation, damage, createPos.Position, target: null);
        }
    }
}
