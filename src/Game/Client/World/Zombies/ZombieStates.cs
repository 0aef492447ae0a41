/*
 * Leads a zombie through his life by states, which ZombieController builds once and updates in
 * each frame. IdleState looks at his way and sends him into the air, to the wall or on his rounds;
 * wanderers then go round between PatrolState, StandState, MoveBackState and AttackState. The
 * states share ZombieMind, and targetPosition must be settled before a walking state is entered,
 * because entering it sets out at once. The same state objects serve again after a rest in the
 * pool, so their fields have to be reset on entering or leaving. Death comes from the controller,
 * which changes to DeadState.
 */
using System.Numerics;
using Drossmere.Core;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Characters;

namespace Drossmere.Game.Client.World.Zombies;

/// <summary>Decides by his kind what he has come for.</summary>
internal sealed class IdleState(ZombieController zombie, HierarchicalStateMachine hsm) : BehaviourState<ZombieController>(zombie, hsm)
{
    /// <summary>
    /// Keeps a standing zombie from choosing anew in each frame; OnExit clears it for his next
    /// life.
    /// </summary>
    private bool stands;

    public override void OnUpdate(float frame)
    {
        if (stands)
        {
            return;
        }

        switch (Owner.Habits.Way)
        {
            case ZombieWay.Fly:
                Hsm.ChangeState(nameof(FlyingState));
                break;
            // Asked before the remaining ways, so that even a kind that would wander or only look
            // goes to AwalysStand when this is set.
            case var _ when Owner.alwaysStand:
                Hsm.ChangeState(nameof(AwalysStand));
                break;
            case ZombieWay.Knock or ZombieWay.Cross:
                // The nearest point of the wall, or his own place when his kind has no such
                // points.
                Owner.Mind.targetPosition = Owner.Mind.MoveToWall();
                Hsm.ChangeState(nameof(AwalysStand));
                break;
            case ZombieWay.Stand:
                Owner.Animator?.Set(ZombieController.KnockAnim, true);
                Owner.FaceHouse();
                stands = true;
                break;
            default:
                Owner.Mind.targetPosition = Owner.Mind.FindTargetPosition();
                Hsm.ChangeState(nameof(PatrolState));
                break;
        }
    }

    public override void OnExit()
    {
        Owner.Animator?.Set(ZombieController.KnockAnim, false);
        stands = false;
    }
}

/// <summary>Has seen somebody outdoors and goes for him.</summary>
internal sealed class AttackState(ZombieController zombie, HierarchicalStateMachine hsm) : BehaviourState<ZombieController>(zombie, hsm)
{
    /// <summary>
    /// With 0.3, a person who moved 0.2 since the last target leaves the way as it is, and one who
    /// moved 0.4 gets a new one.
    /// </summary>
    private const float Tolerance = 0.3f;

    /// <summary>Seconds for which he shows his surprise.</summary>
    private const float Surprise = 1;

    private float time;

    public override void OnEnter()
    {
        time = 0;
        Owner.Animator?.Set(ZombieController.AttackAnim, true);
        Owner.exclamationPoint?.Active = true;
    }

    public override void OnUpdate(float frame)
    {
        time += frame;
        Owner.exclamationPoint?.Active = time < Surprise;
        // Searched afresh in each frame, so he may turn to another person, and gives up once
        // nobody outdoors is near enough and in front of him.
        if (Owner.Mind.AttackCheack() is { } person)
        {
            Owner.WalkTo(person.Object.Position, Tolerance);
            // Also counts after the chase: IsTooNear stays false and new places lie in the near
            // ring, until ZombieMind draws again.
            Owner.Mind.goToDie = true;
        }
        else
        {
            Hsm.ChangeState(nameof(StandState));
        }
    }

    public override void OnExit()
    {
        Owner.Animator?.Set(ZombieController.AttackAnim, false);
        Owner.exclamationPoint?.Active = false;
    }
}

/// <summary>Begins by walking to the place that he has in mind.</summary>
internal abstract class WalkingState(ZombieController zombie, HierarchicalStateMachine hsm) : BehaviourState<ZombieController>(zombie, hsm)
{
    public override void OnEnter()
    {
        Owner.Animator?.Set(ZombieController.SpeedAnim, 1);
        Owner.WalkTo(Owner.Mind.targetPosition);
    }
}

/// <summary>Wanders to the next place round the house.</summary>
internal sealed class PatrolState(ZombieController zombie, HierarchicalStateMachine hsm) : WalkingState(zombie, hsm)
{
    public override void OnUpdate(float frame)
    {
        if (Owner.Mind.AttackCheack() != null)
        {
            Owner.Mind.goToDie = true;
            Hsm.ChangeState(nameof(AttackState));
        }
        else if (Owner.Mind.IsTooNear())
        {
            // A note for StandState, which then picks steps back instead of a new round.
            Owner.Mind.isSpringBack = true;
            Hsm.ChangeState(nameof(StandState));
        }
        else if (Owner.IsThere())
        {
            Hsm.ChangeState(nameof(StandState));
        }
    }
}

/// <summary>Thinks about where to go next.</summary>
internal sealed class StandState(ZombieController zombie, HierarchicalStateMachine hsm) : BehaviourState<ZombieController>(zombie, hsm)
{
    public override void OnUpdate(float frame)
    {
        if (Owner.Mind.AttackCheack() != null)
        {
            Hsm.ChangeState(nameof(AttackState));
            return;
        }

        // The flag is read twice and cleared only after that, so that place and state fit
        // together. If somebody is seen first, it stays set until after the chase.
        Owner.Mind.targetPosition = Owner.Mind.isSpringBack ? Owner.Mind.SpringBackTarget() : Owner.Mind.FindTargetPosition();
        Hsm.ChangeState(Owner.Mind.isSpringBack ? nameof(MoveBackState) : nameof(PatrolState));
        Owner.Mind.isSpringBack = false;
    }
}

/// <summary>Walks away from the house again.</summary>
internal sealed class MoveBackState(ZombieController zombie, HierarchicalStateMachine hsm) : WalkingState(zombie, hsm)
{
    /// <summary>
    /// Does not ask IsTooNear, since he begins inside that ring and would be stopped at once. From
    /// 3 off the centre, 2 straight back lead to 5, still within an attackRadius of 6; the next
    /// patrol then sends him back once more.
    /// </summary>
    public override void OnUpdate(float frame)
    {
        if (Owner.Mind.AttackCheack() != null)
        {
            Owner.Mind.goToDie = true;
            Hsm.ChangeState(nameof(AttackState));
        }
        else if (Owner.IsThere())
        {
            Hsm.ChangeState(nameof(StandState));
        }
    }
}

/// <summary>Goes to the wall, and knocks there for ever or crosses it.</summary>
internal sealed class AwalysStand(ZombieController zombie, HierarchicalStateMachine hsm) : WalkingState(zombie, hsm)
{
    private const float Near = 0.2f;

    private bool stands;

    public override void OnUpdate(float frame)
    {
        if (stands)
        {
            return;
        }

        if (Owner.Habits.Way == ZombieWay.Cross)
        {
            // Measured along the rest of his way; without a path he is not there yet and goes on
            // waiting.
            if (!Owner.IsThere(Owner.jumpDistance))
            {
                return;
            }

            // Holds back only those who have not begun: LadderState does not ask again. The target
            // is still the point at the wall, and StandState finds another after it.
            if (CharacterEntityController.Instance is { StartEvacuate: true })
            {
                Hsm.ChangeState(nameof(PatrolState));
                return;
            }

            Hsm.ChangeState(nameof(LadderState));
            Owner.Animator?.Set(ZombieController.SpanAnim);
        }
        else if (Owner.IsThere(Near))
        {
            Owner.FaceHouse();
            Owner.Agent.IsStopped = true;
            Owner.Animator?.Set(ZombieController.KnockAnim, true);
            stands = true;
        }
    }

    public override void OnExit()
    {
        Owner.Animator?.Set(ZombieController.KnockAnim, false);
        stands = false;
    }
}

/// <summary>Climbs, jumps or rides over the wall.</summary>
internal sealed class LadderState(ZombieController zombie, HierarchicalStateMachine hsm) : BehaviourState<ZombieController>(zombie, hsm)
{
    /// <summary>Somebody on a ladder ends with a hop.</summary>
    private const float HopTime = 0.2f;

    private const float HopSpeed = 2;

    private float time;

    public override void OnEnter()
    {
        Owner.Agent.Enabled = false;
        // Needed before the first step, because the crossing follows Forward and this turns him
        // square to the wall.
        Owner.FaceHouse();
        Owner.Tool?.Leave();
        time = 0;
    }

    public override void OnUpdate(float frame)
    {
        time += frame;
        var habits = Owner.Habits;
        // With a CrossingTime of 0.8 and a speed of 1.9 he covers about 1.5; one who hops goes on
        // until 1.0 at speed 2, about 0.4 more.
        var hops = habits.HopsDown && time > habits.CrossingTime;
        if (time <= habits.CrossingTime + (hops ? HopTime : 0))
        {
            Owner.Object.Position += Owner.Object.Forward * (frame * (hops ? HopSpeed : habits.CrossingSpeed));
            return;
        }

        // The point at the wall lies behind him now.
        Owner.Mind.targetPosition = Owner.Mind.FindTargetPosition();
        Hsm.ChangeState(nameof(PatrolState));
    }

    public override void OnExit()
    {
        // Die sets IsDead before it changes the state, so one who is hit on the wall does not get
        // his walker back here.
        Owner.Agent.Enabled = !Owner.IsDead;
        Owner.Tool?.Recycle();
    }
}

/// <summary>Comes through the air and glides to and fro before the house.</summary>
internal sealed class FlyingState(ZombieController zombie, HierarchicalStateMachine hsm) : BehaviourState<ZombieController>(zombie, hsm)
{
    /// <summary>
    /// Compared with a squared distance: 4 would mean two units.
    /// </summary>
    private const float Near = 1;

    /// <summary>So far he goes to each side of the middle.</summary>
    private const float Way = 3;

    private Vector3 middle;
    private Vector3 target;

    public override void OnEnter()
    {
        var place = Owner.Object.Position;
        middle = (FloorEntityManagerController.Instance?.mainManager?.focusCenter?.Position ?? Owner.centerPosition) with { Y = place.Y };
        // Aims beyond the middle as seen from where he came: from X 2 with the middle at 10, he
        // goes to 13.
        GoTo(middle with { X = middle.X + MathF.CopySign(Way, middle.X - place.X) });
        Owner.Animator?.Set(ZombieController.SpeedAnim, 1);
    }

    public override void OnUpdate(float frame)
    {
        // The controller pauses only the walker, which does not carry him here, so the pause has
        // to be asked for.
        if (Owner.owner is { IsPaused: true })
        {
            return;
        }

        Owner.Object.Position = Turning.MoveTowards(Owner.Object.Position, target, Owner.Habits.CrossingSpeed * frame);
        if (Vector3.DistanceSquared(Owner.Object.Position, target) < Near)
        {
            // Mirrors the target at the middle: with 10 there, 13 becomes 7, and 7 becomes 13
            // again.
            GoTo(middle with { X = (2 * middle.X) - target.X });
        }
    }

    private void GoTo(Vector3 place)
    {
        target = place;
        Owner.Object.LookAt(place);
    }
}

/// <summary>Sleeps at last, and is gone after a while.</summary>
internal sealed class DeadState(ZombieController zombie, HierarchicalStateMachine hsm) : BehaviourState<ZombieController>(zombie, hsm)
{
    private float time;

    public override void OnEnter()
    {
        time = 0;
        Owner.UnderFire.RemoveZombieFromWeapons();
        Owner.Agent.Enabled = false;
        Owner.ShowHere(Owner.specialEffect);
        Owner.Animator?.Set(ZombieController.WaitAnim, false);
        Owner.Animator?.Set(ZombieController.DieAnim);
    }

    public override void OnUpdate(float frame)
    {
        var place = Owner.Object.Position;
        // Sleep is not counted while he sinks: from a height of 3, straight down at fallSpeed 2,
        // that takes 1.5 seconds more.
        if (place.Y > 0 && !Owner.ZombieFlying())
        {
            Owner.Object.Position = Turning.MoveTowards(place, Owner.owner?.ground.Below(place) ?? (place with { Y = 0 }), Owner.fallSpeed * frame);
            return;
        }

        Owner.Tumble.LieDown(frame);
        time += frame;
        // Read anew in each frame, because Await changes it while he lies there. If nobody comes
        // after all and 90 seconds have passed already, he is gone at once.
        if (time >= Owner.duraction)
        {
            Owner.Release();
        }
    }
}

/// <summary>Cannot do anything: flies through the air.</summary>
internal sealed class NoneState(ZombieController zombie, HierarchicalStateMachine hsm) : BehaviourState<ZombieController>(zombie, hsm);
