using System.Numerics;
using Drossmere.Core;
using Drossmere.Engine.Animation;
using Drossmere.Game.Presentation.Effects;
using Drossmere.Game.Presentation.Figures;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.Battle;

/// <summary>
/// What both sides of a battle share: walking up to somebody, striking him, being struck, falling asleep. It has no frames
/// of its own: the battle moves it, at the battle's speed.
/// </summary>
public abstract class BattleUnit : Actor, IBattleUnit
{
    /// <summary>Where the templates of what flies and strikes are.</summary>
    private const string damagePath = "Battle/Skill/";

    /// <summary>With no more than this share of his health somebody is nearly out, and everybody sees it.</summary>
    internal const float Weary = 0.3f;

    private const float rotateSpeed = 3;
    private const float ArmsLength = 1.2f;
    private const float SlowestWalk = 0.3f;

    private Figure? figure;
    private BattleHpFill? hpFill;
    private Template? damageTemplate;

    protected BattleUnit() => Status = new CharacterStatus(this);

    /// <summary>His middle.</summary>
    public required SceneObject center { get; init; }

    /// <summary>Seen with his blows.</summary>
    public SceneObject? attackEffect { get; init; }

    /// <summary>Switched on when he falls asleep.</summary>
    public SceneObject? asleepEffect { get; init; }

    /// <summary>Seen while he can hardly stand.</summary>
    public SceneObject? wearyEffect { get; init; }

    /// <summary>Under his feet while he is awake: it tells his side.</summary>
    public SceneObject? mark { get; init; }

    public abstract string ItemID { get; }

    public CharacterStatus Status { get; }

    /// <summary>Where he stands by the rules, which want to know who reaches whom. <see cref="Crowding"/> lets him be seen beside it.</summary>
    public Vector3 Place { get; private set; }

    /// <summary>He walks up to somebody or strikes.</summary>
    public bool IsFighting => Hsm.In(nameof(AttackState)) || Hsm.In(nameof(MoveState));

    /// <summary>He strikes by hand, so that he must come near.</summary>
    public bool StrikesByHand => Status.hitRange < ArmsLength;

    public SceneObject Content => center;

    public abstract CharacterCategory CharacterCategory { get; }

    public bool IsDead { get; private set; }

    /// <summary>Whom he is after.</summary>
    public BattleUnit? Target { get; protected set; }

    /// <summary>Whether he turns to the other while he strikes, and not only while he walks.</summary>
    protected virtual bool TurnsInAttack => true;

    /// <summary>Whether he swings anew each time he has come near, wherever he was in his cycle.</summary>
    protected virtual bool StartsAnew => true;

    protected HierarchicalStateMachine Hsm { get; private set; } = null!;

    /// <summary>Where his hits begin.</summary>
    protected abstract SceneObject HitOrigin { get; }

    private static GameStateController? Battle => GameStateController.Instance;

    public void ActionUpdate(float frame)
    {
        Hsm.Update(frame);
        UpdateMore(frame);
    }

    /// <summary>Moves his limbs, which is only seen and changes nothing in the fight.</summary>
    public void Animate(float frame)
    {
        animator?.Advance(frame);

        // A flinch that could not be shown in this frame is dropped, not shown later.
        animator?.ResetTrigger("Hurt");
    }

    public void StartAttack() => Hsm.ChangeState(nameof(AttackState));

    public abstract void ChangeTarget();

    public bool TargetInAttackRange() => Target is { } target && Vector3.Distance(target.Place, Place) <= Status.hitRange;

    public void MoveToTarget(float frame)
    {
        if (Target is { } target)
        {
            SetRotation(target.Object.Position);
            Place = Turning.MoveTowards(Place, target.Place, Status.moveSpeed * frame);
        }
    }

    public void RotateBody(float frame) => Turn(rotateSpeed * frame);

    /// <summary>Sends a hit off to his target.</summary>
    public void MakeHitDamage(float multi)
    {
        if (Battle is { } battle && damageTemplate != null && Target is { } target)
        {
            var damage = new DamageInfo(this, battle.CalculateDamage(this, multi, AttackType.Normal));
            DamageEntity.Send(damageTemplate, HitOrigin.Position, HitOrigin.Rotation, damage, target.Object.Position, target);
        }
    }

    public void TakeHurt(DamageInfo damage)
    {
        if (IsDead || Battle is not { } battle)
        {
            return;
        }

        figure?.ShowHit();
        animator?.Set("Hurt");
        Accompany();
        battle.CalculateHurt(damage, this);
        if (Status.hp <= 0)
        {
            IsDead = true;
            Hsm.ChangeState(nameof(DeadState), overwriteFlag: false);
            hpFill?.Object.Active = false;
            mark?.Active = false;
            asleepEffect?.Active = true;
        }
    }

    public override void SetTrigger(string param)
    {
        base.SetTrigger(param);
        if (param == "Attack" && ShowsAttackEffect)
        {
            ParticleHelper.PlayFx(attackEffect);
        }

        Accompany();
    }

    /// <summary>Looks at whom he will strike, without turning first.</summary>
    internal void FaceTarget()
    {
        if (Target is { } target)
        {
            SetRotation(target.Object.Position);
            Turn(1);
        }
    }

    /// <summary>Goes to where he can be seen, his eyes on the other, and moves his legs when it is more than a small step.</summary>
    internal void Appear(Vector3 place, float frame)
    {
        var isWalking = Vector3.Distance(place, Object.Position) > SlowestWalk * frame;
        Object.Position = place;
        SetSpeed(isWalking ? 2 : 0, showEffect: isWalking);
        if (isWalking && Target is { } target)
        {
            SetRotation(target.Object.Position);
            RotateBody(frame);
        }
    }

    /// <summary>Called before anything else that a pause of the attack allows; a boss may then begin what only he can do.</summary>
    protected virtual void CheckSkillTrigger()
    {
    }

    protected virtual bool ShowsAttackEffect => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        (figure, hpFill) = (Get<Figure>(), Object.GetBelow<BattleHpFill>(includeInactive: true));
        animator?.Enabled = false;
        moveEffect?.Active = false;
        Place = Object.Position;
        Hsm = new HierarchicalStateMachine(enableDebug: false, Object);
        Hsm.Init([new IdleState(this, Hsm), new AttackState(this, Hsm), new MoveState(this, Hsm), new DeadState(this, Hsm), .. MoreStates()], nameof(IdleState));
    }

    protected virtual IEnumerable<IState> MoreStates() => [];

    protected virtual void UpdateMore(float frame)
    {
    }

    /// <summary>Any movement can be heard or seen on what he holds.</summary>
    protected virtual void Accompany()
    {
    }

    /// <summary>His strength is known: the bar over his head is full.</summary>
    protected void Begin(string hit, bool shoots)
    {
        animator?.Set("ActionMode", shoots ? 1f : 0f);
        damageTemplate = App.Current.Resources.Load<Template>(damagePath + hit);
        foreach (var effect in new[] { moveEffect, attackEffect })
        {
            Battle?.RegisterEffectSpeed(effect);
        }

        hpFill?.Initialize();
        Status.OnHpChanged += ShowHealth;
    }

    private void ShowHealth()
    {
        hpFill?.SetHpValue(Status.Share);
        var isWeary = Status.Share is > 0 and <= Weary;
        animator?.Set("Weary", isWeary ? 1f : 0f);
        wearyEffect?.Active = isWeary;
    }

    /// <summary>Waits, and looks at whom he will strike.</summary>
    private sealed class IdleState(BattleUnit owner, HierarchicalStateMachine hsm) : BehaviourState<BattleUnit>(owner, hsm)
    {
        public override void OnEnter()
        {
            Owner.SetSpeed(0, showEffect: false);
            Owner.ChangeTarget();
            if (Owner.Target is { } target)
            {
                Owner.SetRotation(target.Object.Position);
            }
        }

        public override void OnUpdate(float frame) => Owner.RotateBody(frame);
    }

    /// <summary>Strikes again and again: swing, hit, recovery, pause. What he has begun he goes on with when he comes back.</summary>
    private sealed class AttackState(BattleUnit owner, HierarchicalStateMachine hsm) : BehaviourState<BattleUnit>(owner, hsm)
    {
        private Timer cdTimer;
        private Timer forwardTimer;
        private Timer backwardTimer;
        private AttackProgress progress = AttackProgress.Forward;
        private BattleUnit? target;

        private enum AttackProgress
        {
            CountDown,
            Forward,
            Backward,
        }

        public override void OnEnter()
        {
            cdTimer.Duration = Owner.Status.hitCD;
            forwardTimer.Duration = Owner.Status.forwardDuration;
            backwardTimer.Duration = Owner.Status.backwardDuration;
            Owner.ChangeTarget();
            Face();
            if (Owner.TargetInAttackRange())
            {
                progress = Owner.StartsAnew ? AttackProgress.Forward : progress;
                Owner.SetTrigger("Attack");
            }
        }

        public override void OnUpdate(float frame)
        {
            if (target is { IsDead: true })
            {
                Owner.ChangeTarget();
            }

            if (!Owner.TargetInAttackRange())
            {
                Hsm.ChangeState(nameof(MoveState));
                return;
            }

            switch (progress)
            {
                case AttackProgress.Forward when HasEnded(ref forwardTimer, frame):
                    if (target != null)
                    {
                        Owner.SetRotation(target.Object.Position);
                    }

                    Owner.MakeHitDamage(1);
                    progress = AttackProgress.Backward;
                    break;
                case AttackProgress.Backward when HasEnded(ref backwardTimer, frame):
                    progress = AttackProgress.CountDown;
                    break;
                case AttackProgress.CountDown:
                    Owner.CheckSkillTrigger();
                    Owner.ChangeTarget();
                    if (Owner.Target != target)
                    {
                        Face();
                    }

                    if (HasEnded(ref cdTimer, frame))
                    {
                        progress = AttackProgress.Forward;
                        Owner.SetTrigger("Attack");
                    }

                    break;
            }

            if (Owner.TurnsInAttack)
            {
                Owner.RotateBody(frame);
            }
        }

        private static bool HasEnded(ref Timer timer, float frame)
        {
            timer.Update(frame);
            if (!timer.IsEnd)
            {
                return false;
            }

            timer.Reset();
            return true;
        }

        private void Face()
        {
            target = Owner.Target;
            if (target != null)
            {
                Owner.SetRotation(target.Object.Position);
            }
        }
    }

    /// <summary>Walks up to his target.</summary>
    private sealed class MoveState(BattleUnit owner, HierarchicalStateMachine hsm) : BehaviourState<BattleUnit>(owner, hsm)
    {
        public override void OnUpdate(float frame)
        {
            Owner.CheckSkillTrigger();
            Owner.ChangeTarget();
            if (Owner.TargetInAttackRange())
            {
                Hsm.ChangeState(nameof(AttackState));
                return;
            }

            Owner.RotateBody(frame);
            Owner.MoveToTarget(frame);
        }
    }

    /// <summary>Sleeps until the end of the battle.</summary>
    private sealed class DeadState(BattleUnit owner, HierarchicalStateMachine hsm) : BehaviourState<BattleUnit>(owner, hsm)
    {
        public override void OnEnter()
        {
            Owner.SetSpeed(0, showEffect: false);
            Owner.SetTrigger("Dead");
        }
    }
}
