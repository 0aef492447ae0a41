/*
 * Carries a battle from warning to settlement through states that all work on the one controller.
 * PrepareState and FightState call BattleUpdate each frame, which moves the units in fixed steps.
 * While FightState is active, a unit's change of HP calls OnMemberHp or OnEnemyHp, and these set
 * settle once a whole side is dead. FightState reads settle right after BattleUpdate, lets the end
 * play out and hands over to SettlementState, which only animates.
 */
using Drossmere.Core;
using Drossmere.Game.Presentation.Effects;
using Drossmere.Rules.Data;

namespace Drossmere.Game.Client.Battle;

/// <summary>How a battle goes: a warning if there is a boss, the fight, the settlement.</summary>
public sealed partial class GameStateController
{
    /// <summary>Seconds of the warning, and of the cheering before the settlement.</summary>
    private const float PauseForEffect = 2;

    /// <summary>The last one falls slowly: for so many seconds, at such a share of the speed.</summary>
    private const float SlowSeconds = 0.7f;
    private const float Slow = 0.3f;

    private void OnMemberHp()
    {
        // The first result stands: blows that land during the cheering can neither turn a win into
        // a loss nor change the bars.
        if (settle != BattleSettlement.None)
        {
            return;
        }

        RefreshMemberInfo();
        settle = memberManager.AllDead ? BattleSettlement.Fail : settle;
    }

    private void OnEnemyHp()
    {
        if (settle != BattleSettlement.None)
        {
            return;
        }

        RefreshEnemyInfo();
        if (enemyManager.AllDead)
        {
            settle = BattleSettlement.Success;
            memberManager.AllHappy();
            foreach (var winner in memberManager.Units.Where(static member => !member.IsDead))
            {
                RegisterEffectSpeed(winEffect == null ? null : ParticlePool.Instance?.CreateFxDynamic(winEffect, winner.Object.Position));
            }
        }
    }

    private sealed class NoneState(GameStateController owner, HierarchicalStateMachine hsm) : BehaviourState<GameStateController>(owner, hsm);

    /// <summary>A boss is announced. Everybody is there already, but nobody strikes.</summary>
    private sealed class PrepareState(GameStateController owner, HierarchicalStateMachine hsm) : BehaviourState<GameStateController>(owner, hsm)
    {
        private int stepsLeft;

        public override void OnEnter()
        {
            // Counted in steps, so it follows gameSpeed: 2 * 60 = 120 steps last two seconds at
            // speed 1, one at speed 2, and stand still in a pause.
            stepsLeft = Owner.BossAppear ? (int)(PauseForEffect * StepsPerSecond) : 0;
            Warn(Owner.BossAppear);
        }

        public override void OnUpdate(float frame)
        {
            // BattleUpdate makes at most stepsLeft steps, so the count lands exactly on 0 and the
            // test below can't miss it. Without a boss the first update goes on to the fight.
            stepsLeft -= Owner.BattleUpdate(stepsLeft);
            if (stepsLeft == 0)
            {
                Warn(false);
                Hsm.ChangeState(nameof(FightState));
            }
        }

        private void Warn(bool show)
        {
            Owner.IsAnnouncing = show;
            Owner.challengeVM?.Battle.ShowWarn = show;
            Owner.warningSound?.Active = show;
        }
    }

    private sealed class FightState(GameStateController owner, HierarchicalStateMachine hsm) : BehaviourState<GameStateController>(owner, hsm)
    {
        private Timer delaySettleTimer = new(PauseForEffect);

        public override void OnEnter()
        {
            ShowBanner(true);
            foreach (var unit in Owner.Everybody)
            {
                unit.StartAttack();
                unit.Status.OnHpChanged += unit is MemberEntity ? Owner.OnMemberHp : Owner.OnEnemyHp;
            }
        }

        public override void OnUpdate(float frame)
        {
            // Comes before the clock is looked at, so a last blow in the frame in which time runs
            // out still wins.
            Owner.BattleUpdate();
            if (Owner.settle != BattleSettlement.None)
            {
                Owner.sinceEnd += frame;
                delaySettleTimer.Update(frame);
                if (!delaySettleTimer.IsEnd)
                {
                    return;
                }
            }
            else
            {
                Owner.battleTimer += frame;
                Owner.RefreshTime();
                // Running out of time loses at once, without the pause for cheering.
                if (Owner.battleTimer <= Owner.challengeModel!.NestData.Duration)
                {
                    return;
                }

                Owner.settle = BattleSettlement.Fail;
            }

            // Projectiles stop where they are.
            Owner.gameSpeed = 0;
            // Makes no step, as the call above left less than one over and speed 0 adds nothing.
            // It is needed to bring the registered effects to speed 0, since SettlementState no
            // longer calls BattleUpdate.
            Owner.BattleUpdate();
            Hsm.ChangeState(nameof(SettlementState));
        }

        public override void OnExit()
        {
            ShowBanner(false);
            foreach (var unit in Owner.Everybody)
            {
                // Must choose by the same test as OnEnter, or the handler stays attached.
                unit.Status.OnHpChanged -= unit is MemberEntity ? Owner.OnMemberHp : Owner.OnEnemyHp;
            }
        }
    }

    /// <summary>Nobody walks or strikes any more, but the winners cheer on behind their prizes.</summary>
    private sealed class SettlementState(GameStateController owner, HierarchicalStateMachine hsm) : BehaviourState<GameStateController>(owner, hsm)
    {
        public override void OnEnter() => Owner.challengeVM?.Settlement(Owner.settle);

        public override void OnUpdate(float frame) => Owner.Animate(frame);
    }
}
