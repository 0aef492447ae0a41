using System.Numerics;
using Drossmere.Core;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Navigation;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Presentation.Effects;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.World.Zombies;

/// <summary>
/// Somebody who has not slept for weeks and has seen a made bed. Wanders about, knocks at the wall or crosses it, goes for
/// people who are outdoors, and falls asleep when he is hit.
/// </summary>
public sealed class ZombieController : Component, IDamagable
{
    internal const string SpeedAnim = "Speed";
    internal const string AttackAnim = "Attack";
    internal const string KnockAnim = "IdleAttack";
    internal const string DieAnim = "Die";
    internal const string SpanAnim = "SpanObstacle";
    internal const string WaitAnim = "Selected";

    /// <summary>From the blast to falling asleep: still in the air.</summary>
    private const double FlyingTime = 0.2;

    private const int DiamondChance = 29;
    private const float BagDuration = 90;

    /// <summary>Somebody with a sack does not go away before it has been fetched.</summary>
    private const float LongestWait = 1000;

    private HierarchicalStateMachine? hsm;
    private bool pendingState;
    private float usualDuration;
    private int healthLeft;
    private bool isReleased;
    private bool wasPaused;

    public ZombieConfig? zombieConfig { get; set; }

    public CreateEnemy? owner { get; set; }

    public ZombieHabits Habits { get; init; } = new(ZombieKinds.NormalZombie, ZombieWay.Wander);

    public ZombieKinds zombieKinds => Habits.Kind;

    /// <summary>Walks to the wall and stays there.</summary>
    public bool alwaysStand { get; init; }

    /// <summary>Seconds for which he sleeps before he is gone.</summary>
    public float duraction { get; set; } = 2;

    /// <summary>Carries something that the player's people can fetch.</summary>
    public bool canCollectZombie { get; private set; }

    public SceneObject? collectBox { get; init; }

    /// <summary>Sends somebody for it.</summary>
    public OnClickMethod? onClickMethod => collectBox?.Get<OnClickMethod>();

    public Template? beCollectZombieEffect { get; init; }

    public SceneObject? emoji { get; init; }

    public SceneObject? exclamationPoint { get; init; }

    /// <summary>The middle of the house, round which he walks.</summary>
    public Vector3 centerPosition { get; init; }

    /// <summary>How near the wall he begins to cross it.</summary>
    public float jumpDistance { get; init; } = 0.6f;

    /// <summary>How fast he sinks to the ground when he falls asleep in the air.</summary>
    public float fallSpeed { get; init; } = 2;

    /// <summary>A ladder or a cow that he leaves at the wall.</summary>
    public SceneObject? zombieTools { get; init; }

    /// <summary>From his feet to where he is hit.</summary>
    public Vector3 EffectOffset { get; init; } = new(0, 0.22f, 0);

    /// <summary>Seen where he falls asleep.</summary>
    public Template? specialEffect { get; init; }

    /// <summary>Seen where he lay when he is gone.</summary>
    public Template? goneEffect { get; init; }

    /// <summary>Placed in the scene for a lesson: begins by himself.</summary>
    public bool tutorialZombie { get; init; }

    /// <summary>Gold for the last hit.</summary>
    public int zombieCost { get; private set; } = 1;

    public bool IsDead { get; private set; }

    /// <summary>Whether he can be aimed at.</summary>
    public bool IsAwake => !IsDestroyed && !isReleased && !IsDead && Object.ActiveInHierarchy;

    internal Walker Agent { get; private set; } = null!;

    internal Animator? Animator { get; private set; }

    internal ZombieMind Mind { get; private set; } = null!;

    internal UnderFire UnderFire { get; private set; } = null!;

    internal Tumble Tumble { get; private set; } = null!;

    internal ZombieTool? Tool { get; private set; }

    /// <summary>Begins a new life after a rest in the pool.</summary>
    public void ResetZombieState()
    {
        if (hsm is null)
        {
            ZombieStart();
        }

        canCollectZombie = pendingState;
        duraction = canCollectZombie ? BagDuration : usualDuration;
        healthLeft = Habits.Health;
        collectBox?.Active = canCollectZombie;
        emoji?.Active = false;
        exclamationPoint?.Active = false;
        (isReleased, IsDead, wasPaused) = (false, false, false);
        Tumble.End();
        Tool?.PutBack(isShown: true);
        Agent.Destination = null;
        Agent.Enabled = Habits.Way is not (ZombieWay.Fly or ZombieWay.Stand);
        Agent.IsStopped = false;
        hsm!.ForceChangeState(nameof(IdleState));
    }

    public void OnDamage(WeaponKind weapon, int cost)
    {
        Object.Get<Figure>()?.ShowHit();
        if (IsDead || (weapon == WeaponKind.Gun && --healthLeft > 0))
        {
            return;
        }

        zombieCost = cost;
        Die();
        if (Habits.Luggage != ZombieLuggage.Always)
        {
            ZombieMoney.Instance?.RecycleMoney(this);
        }
    }

    /// <summary>Is thrown into the air and falls asleep there.</summary>
    /// <param name="blast">Where it went off, and how strong and how far it throws.</param>
    public void ExplosionDead(WeaponKind weapon, int money, Vector3 blast, float strength, float radius)
    {
        if (ZombieFlying())
        {
            return;
        }

        UnderFire.OpenSpecialEffects(false, FireEffect.All);
        Agent.Enabled = false;
        Tumble.Throw(blast, strength, radius);
        if (!IsDead)
        {
            hsm?.ChangeState(nameof(NoneState));
            After(FlyingTime, () => OnDamage(weapon, money));
        }
    }

    /// <summary>Whether a blast has thrown him into the air.</summary>
    public bool ZombieFlying() => Tumble.IsFlying;

    /// <summary>A pillow that the player dropped has hit him.</summary>
    public void EndWarRewardDiamond()
    {
        if (IsDead)
        {
            return;
        }

        Die();
        if (PlayerCharacter.Instance.PlayerMsg.LevelState.State == LevelState.InMain && Dice.Next(100) < DiamondChance)
        {
            RewardPopManager.Instance.DoRewardPop(Config.DiamondIcon, 1, Object.Position);
        }
    }

    /// <summary>Gets something to carry that is worth fetching.</summary>
    public void BeComeBagZombie()
    {
        if (canCollectZombie || collectBox == null)
        {
            return;
        }

        canCollectZombie = collectBox.Active = true;
        duraction = BagDuration;
        if (beCollectZombieEffect != null)
        {
            ParticlePool.Instance?.CreateFxDynamic(beCollectZombieEffect, Object.Position, parent: Object);
        }
    }

    /// <summary>Is gone, and the spawner hears of it.</summary>
    public void Release()
    {
        if (isReleased)
        {
            return;
        }

        ShowHere(goneEffect);
        if (owner is not { } spawner)
        {
            UnderFire.OpenSpecialEffects(false, FireEffect.All);
            SceneObject.Destroy(Object, 1);
            return;
        }

        ReleaseByController();
        spawner.RecycleZombie(zombieConfig!, this);
    }

    /// <summary>Is gone without a word to anybody.</summary>
    public void ReleaseByController()
    {
        if (isReleased || owner is not { } spawner)
        {
            return;
        }

        UnderFire.RemoveZombieFromWeapons();
        Tool?.PutBack(isShown: true);
        StopRoutines();
        Tumble.End();
        isReleased = true;
        spawner.objectPool.SetFreeObject(Object);
    }

    /// <summary>Somebody is on his way to him, or will not come after all.</summary>
    internal void Await(bool somebody)
    {
        emoji?.Active = somebody;
        Agent.IsStopped = somebody;
        Animator?.Set(WaitAnim, somebody && !IsDead);
        duraction = somebody ? LongestWait : BagDuration;
    }

    /// <summary>Goes to a place; a person who hardly moved needs no new way.</summary>
    internal void WalkTo(Vector3 target, float tolerance = 0)
    {
        Agent.Speed = Habits.Speed;
        if (Agent.Destination is not { } old || Vector3.DistanceSquared(old, target) > tolerance * tolerance)
        {
            Agent.Destination = target;
        }
    }

    /// <summary>Whether the way to the last target is done.</summary>
    internal bool IsThere(float distance = 0.1f) => Agent.HasPath && Agent.RemainingDistance < distance;

    /// <summary>Turns to the house, square to its wall.</summary>
    internal void FaceHouse() => Object.LookAt(owner?.ground.InYard(Object.Position) ?? (centerPosition with { Y = Object.Position.Y }));

    internal void ShowHere(Template? effect)
    {
        if (effect != null)
        {
            ParticlePool.Instance?.CreateFxDynamic(effect, Object.Position + (Vector3.UnitY * 0.02f), Object.Rotation, FloorEntityManagerController.Instance?.Object);
        }
    }

    protected override void OnCreated()
    {
        Agent = Object.Get<Walker>() ?? Object.Add(new Walker());
        Tumble = Object.Get<Tumble>() ?? Object.Add(new Tumble());
        Mind = Object.Get<ZombieMind>() ?? Object.Add(new ZombieMind());
        UnderFire = Object.Get<UnderFire>() ?? Object.Add(new UnderFire());
        Animator = Object.GetBelow<Animator>(includeInactive: true);
        pendingState = collectBox is { Active: true };
        usualDuration = duraction;
        Tool = zombieTools == null ? null : new ZombieTool(this, zombieTools);
    }

    protected override void OnStarted()
    {
        if (tutorialZombie)
        {
            ResetZombieState();
        }
    }

    protected override void OnUpdate()
    {
        if (owner is { } spawner && spawner.IsPaused != wasPaused)
        {
            wasPaused = spawner.IsPaused;
            Agent.IsStopped = wasPaused;
        }

        hsm?.Update(Clock.FrameTime);
    }

    private void ZombieStart()
    {
        hsm = new HierarchicalStateMachine(enableDebug: false, Object);
        hsm.Init(
            [
                new IdleState(this, hsm), new AttackState(this, hsm), new PatrolState(this, hsm), new StandState(this, hsm), new MoveBackState(this, hsm),
                new DeadState(this, hsm), new AwalysStand(this, hsm), new LadderState(this, hsm), new FlyingState(this, hsm), new NoneState(this, hsm),
            ],
            nameof(NoneState));
    }

    private void Die()
    {
        owner?.DeadZombieCount();
        IsDead = true;

        // For good: when he comes again out of the pool he still wants what he wanted last.
        Mind.Enabled = false;
        if (hsm is null)
        {
            Release();
        }
        else
        {
            hsm.ChangeState(nameof(DeadState));
        }
    }
}
