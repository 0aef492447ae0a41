using Drossmere.Core;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.Battle;

/// <summary>One of those who want to sleep where the squad stands. Goes for the first of the squad who is still awake.</summary>
public sealed class EnemyEntity : BattleUnit
{
    private EnemyData? enemyData;
    private bool triggerSkill;

    /// <summary>Where his hits begin.</summary>
    public required SceneObject muzzle { get; init; }

    public CharacterClass attackClass { get; init; } = CharacterClass.Melee;

    /// <summary>What only a boss can do.</summary>
    public BossSkill? bossSkill { get; init; }

    public override string ItemID => enemyData?.ItemID ?? "";

    public override CharacterCategory CharacterCategory => CharacterCategory.Zombie;

    /// <summary>Nothing can harm him now.</summary>
    public bool IgnoresHurt { get; private set; }

    /// <summary>He neither walks nor strikes, but does what only he can do.</summary>
    public bool IsInSkill => Hsm.In(nameof(SkillState));

    protected override SceneObject HitOrigin => muzzle;

    protected override bool TurnsInAttack => false;

    protected override bool StartsAnew => false;

    public void Initialized(EnemyData data)
    {
        enemyData = data;
        if (GameDataSet.Instance.GetEnemyAttributeData(data.AttributeID) is not { } strength)
        {
            return;
        }

        Status.Initialize(strength.HpValue, strength.AttackValue);
        Status.SetHitCofig(strength.HitCD, strength.HitRange, strength.ForwardDuration, strength.BackwardDuration, strength.MoveSpeed);
        Begin(strength.DamgeEntityName, attackClass == CharacterClass.Shooter);
        bossSkill?.Initialize(data.SkillID.Length > 0 ? GameDataSet.Instance.GetEnemySkillData(data.SkillID) : null, this);
    }

    public override void ChangeTarget()
    {
        var squad = GameStateController.Instance?.memberManager.Units ?? [];
        for (var i = 0; i < squad.Count; i++)
        {
            if (!squad[i].IsDead)
            {
                Target = squad[i];
                return;
            }
        }
    }

    public void StartSkill() => triggerSkill = true;

    public void EndSkill() => triggerSkill = false;

    /// <summary>A skill that begins in the middle of a blow waits until that is done.</summary>
    protected override void CheckSkillTrigger()
    {
        if (triggerSkill && !IsInSkill)
        {
            Hsm.ChangeState(nameof(SkillState));
        }
        else if (!triggerSkill && IsInSkill)
        {
            StartAttack();
        }
    }

    protected override IEnumerable<IState> MoreStates() => [new SkillState(this, Hsm)];

    protected override void UpdateMore(float frame) => bossSkill?.ActionUpdate(frame);

    private sealed class SkillState(EnemyEntity owner, HierarchicalStateMachine hsm) : BehaviourState<EnemyEntity>(owner, hsm)
    {
        public override void OnEnter()
        {
            Owner.animator?.Play("Null", layer: 1);
            Owner.animator?.Set("Skill", true);
            if (Owner.bossSkill is { SkillData.Category: EnemySkillCategory.IgnoreHurt } skill)
            {
                Owner.IgnoresHurt = true;
                skill.CreateEffect();
            }
        }

        public override void OnUpdate(float frame) => Owner.CheckSkillTrigger();

        public override void OnExit()
        {
            Owner.IgnoresHurt = false;
            Owner.bossSkill?.RecycleEffect();
            Owner.animator?.Set("Skill", false);
        }
    }
}
