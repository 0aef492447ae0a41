using System.Numerics;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Navigation;
using Drossmere.Engine.Physics;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Core;
using Drossmere.Game.Data;
using Drossmere.Game.Data.Tables;
using Drossmere.Game.Presentation.Effects;

namespace Drossmere.Game.Client.World.Zombies;

/// <summary>
/// Somebody who has not slept for weeks and has seen a made bed. Wanders about, knocks at the wall or crosses it, goes for
/// people who are outdoors, and falls asleep when he is hit.
/// </summary>
public sealed class ZombieController : Component, IDamagable, IContactListener
{
    internal const string SpeedAnim = "Speed";
    internal const string AttackAnim = "Attack";
    internal const string KnockAnim = "IdleAttack";
    internal const string DieAnim = "Die";
    internal const string SpanAnim = "SpanObstacle";
    internal const string WaitAnim = "Selected";

    private const double ToolRest = 1;

    /// <summary>From the blast to falling asleep: still in the air.</summary>
    private const double FlyingTime = 0.2;

    private const int HeartChance = 29;
    private const float BagDuration = 90;

    /// <summary>Somebody with a sack does not go away before it has been fetched.</summary>
    private const float LongestWait = 1000;

    private readonly HashSet<IWeapon> enemyWeapons = [];
    private HierarchicalStateMachine? hsm;
    private SceneObject? bulletEffectEntity;
    private SceneObject? fireEffectEntity;
    private Vector3 toolsPosition;
    private Quaternion toolsRotation;
    private Routine? toolsTask;
    private bool pendingState;
    private float usualDuration;
    private int healthLeft;
    private bool effectOpen;
    private bool isReleased;
    private bool wasPaused;
    private bool juge;
    private float jugeTimer;

    public ZombieConfig? zombieConfig { get; set; }

    public CreateEnemy? owner { get; set; }

    public ZombieKinds zombieKinds { get; set; }

    /// <summary>Walks to <see cref="targetPosition"/> and stays there.</summary>
    public bool alwaysStand { get; init; }

    /// <summary>Seconds for which he sleeps before he is gone.</summary>
    public float duraction { get; set; } = 2;

    /// <summary>Every so many seconds he may make up his mind to go near the house.</summary>
    public int repeatJugeTime { get; init; } = 30;

    /// <summary>Percent of the times at which he does not.</summary>
    public int jugePoint { get; init; }

    /// <summary>Hits of a gun until he sleeps.</summary>
    public int health { get; init; } = 1;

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

    public float houseRadius { get; init; } = 4;

    /// <summary>Where the near ring ends and the far one begins.</summary>
    public float attackRadius { get; init; } = 6;

    public float screenRadius { get; init; } = 9;

    /// <summary>How far he turns back when he came too near.</summary>
    public float selfRadius { get; init; } = 2;

    /// <summary>How near people must be for him to go for them.</summary>
    public float attackDis { get; init; } = 3;

    /// <summary>How near the wall he begins to cross it, and for how long he does.</summary>
    public float jumpDistance { get; init; } = 0.6f;

    public float ladderTime { get; init; } = 1;

    /// <summary>How fast he crosses the wall, or flies.</summary>
    public float spanSpeed { get; init; } = 1;

    /// <summary>How fast he sinks to the ground when he falls asleep in the air.</summary>
    public float fallSpeed { get; init; } = 2;

    /// <summary>A ladder or a cow that he leaves at the wall.</summary>
    public SceneObject? zombieTools { get; init; }

    /// <summary>From his feet to where he is hit.</summary>
    public Vector3 EffectOffset { get; init; } = new(0, 0.22f, 0);

    /// <summary>Seen where he falls asleep.</summary>
    public Template? specialEffect { get; init; }

    public Template? bulletEffects { get; init; }

    public Template? fireEffects { get; init; }

    /// <summary>Placed in the scene for a lesson: begins by himself.</summary>
    public bool tutorialZombie { get; init; }

    /// <summary>Gold for the last hit.</summary>
    public int zombieCost { get; private set; } = 1;

    public bool IsDead { get; private set; }

    /// <summary>Whether he can be aimed at.</summary>
    public bool IsAwake => !IsDestroyed && !isReleased && !IsDead && Object.ActiveInHierarchy;

    internal Walker Agent { get; private set; } = null!;

    internal Body RigidBody { get; private set; } = null!;

    internal Animator? Animator { get; private set; }

    internal Vector3 targetPosition { get; set; }

    internal bool goToDie { get; set; }

    internal bool isSpringBack { get; set; }

    internal bool isFlying { get; private set; }

    private bool Flies => zombieKinds is ZombieKinds.FlyingZombie or ZombieKinds.NinjaZombie;

    /// <summary>Begins a new life after a rest in the pool.</summary>
    public void ResetZombieState()
    {
        if (hsm is null)
        {
            ZombieStart();
        }

        canCollectZombie = pendingState;
        duraction = canCollectZombie ? BagDuration : usualDuration;
        healthLeft = health;
        collectBox?.Active = canCollectZombie;
        emoji?.Active = false;
        exclamationPoint?.Active = false;
        (isFlying, isReleased, IsDead, wasPaused) = (false, false, false, false);
        RigidBody.IsKinematic = true;
        RigidBody.Velocity = RigidBody.Spin = Vector3.Zero;
        PutToolBack(isShown: true);
        Agent.Destination = null;
        Agent.Enabled = !Flies && zombieKinds != ZombieKinds.StandingZombie;
        Agent.IsStopped = false;
        hsm!.ForceChangeState(nameof(IdleState));
    }

    public void OnDamage(WeaponKind weapon, int cost)
    {
        if (IsDead || (weapon == WeaponKind.Gun && --healthLeft > 0))
        {
            return;
        }

        zombieCost = cost;
        Die();
        if (zombieKinds != ZombieKinds.BagZombie)
        {
            ZombieMoney.Instance?.RecycleMoney(this);
        }
    }

    /// <summary>Is thrown into the air and falls asleep there.</summary>
    /// <param name="blast">Where it went off, and how strong and how far it throws.</param>
    public void ExplosionDead(WeaponKind weapon, int money, Vector3 blast, float strength, float radius)
    {
        if (isFlying)
        {
            return;
        }

        OpenSpecialEffects(false, Effects.All);
        isFlying = true;
        Agent.Enabled = false;
        RigidBody.IsKinematic = false;
        RigidBody.Explode(strength * Clock.FixedStep, blast, radius);
        if (!IsDead)
        {
            hsm?.ChangeState(nameof(NoneState));
            After(FlyingTime, () => OnDamage(weapon, money));
        }
    }

    /// <summary>Whether a blast has thrown him into the air.</summary>
    public bool ZombieFlying() => isFlying;

    /// <summary>A pillow that the player dropped has hit him.</summary>
    public void EndWarRewardDiamond()
    {
        if (IsDead)
        {
            return;
        }

        Die();
        if (PlayerCharacter.Instance.PlayerMsg.LevelState.State == LevelState.InMain && Dice.Next(100) < HeartChance)
        {
            RewardPopManager.Instance?.DoRewardPop(nameof(ItemType.Heart), 1, Object.Position);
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

        if (owner is not { } spawner)
        {
            OpenSpecialEffects(false, Effects.All);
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

        RemoveZombieFromWeapons();
        PutToolBack(isShown: true);
        StopRoutines();
        RigidBody.IsKinematic = true;
        isReleased = true;
        spawner.objectPool.SetFreeObject(Object);
    }

    /// <summary>Shows that he is being fired at, or no longer.</summary>
    public void OpenSpecialEffects(bool open, Effects kind)
    {
        if (open && (isFlying || IsDead || effectOpen))
        {
            return;
        }

        effectOpen = open;
        if (kind is Effects.Bullet or Effects.All)
        {
            Show(ref bulletEffectEntity, open ? bulletEffects : null);
        }

        if (kind is Effects.Fire or Effects.All)
        {
            Show(ref fireEffectEntity, open ? fireEffects : null);
        }
    }

    public void OnContactBegan(Collider other)
    {
        if (Tag.CheckTag(other, Tag.Weapon) && !isFlying && !IsDead && !isReleased && other.Object.GetAbove<IWeapon>() is { } weapon && enemyWeapons.Add(weapon))
        {
            weapon.RegisterZombie(this);
        }
    }

    public void OnContactEnded(Collider other)
    {
        if (Tag.CheckTag(other, Tag.Weapon) && other.Object.GetAbove<IWeapon>() is { } weapon && enemyWeapons.Remove(weapon))
        {
            OpenSpecialEffects(false, Effects.All);
            weapon.UnRegisterZombie(this);
        }
    }

    /// <summary>Somebody is on his way to him, or will not come after all.</summary>
    internal void Await(bool somebody)
    {
        emoji?.Active = somebody;
        Agent.IsStopped = somebody;
        Animator?.Set(WaitAnim, somebody && !IsDead);
        duraction = somebody ? LongestWait : BagDuration;
    }

    internal void RemoveZombieFromWeapons()
    {
        foreach (var weapon in enemyWeapons)
        {
            weapon.UnRegisterZombie(this);
        }

        enemyWeapons.Clear();
        OpenSpecialEffects(false, Effects.All);
    }

    /// <summary>Somewhere else round the house: near it if he has made up his mind, else far out.</summary>
    internal Vector3 FindTargetPosition()
    {
        var range = goToDie
            ? float.Lerp(houseRadius, attackRadius, Dice.NextSingle())
            : float.Lerp(attackRadius, screenRadius, Dice.NextSingle());
        return Stay(centerPosition + (Aside(45) * range));
    }

    /// <summary>A few steps back from the house.</summary>
    internal Vector3 SpringBackTarget() => Stay(Object.Position + (Aside(90) * selfRadius));

    /// <summary>The point of the wall that is nearest to him.</summary>
    internal Vector3 MoveToWall() => zombieConfig is { wallPosition: { Count: > 0 } wall }
        ? wall.MinBy(point => Vector3.DistanceSquared(point, Object.Position))
        : Object.Position;

    /// <summary>Goes to a place; a person who hardly moved needs no new way.</summary>
    internal void WalkTo(Vector3 target, float tolerance = 0)
    {
        Agent.Speed = zombieConfig?.moveSpeed ?? Agent.Speed;
        if (Agent.Destination is not { } old || Vector3.DistanceSquared(old, target) > tolerance * tolerance)
        {
            Agent.Destination = target;
        }
    }

    /// <summary>Whether the way to the last target is done.</summary>
    internal bool IsThere(float distance = 0.1f) => Agent.HasPath && Agent.RemainingDistance < distance;

    /// <summary>Turns to the house, square to its wall.</summary>
    internal void FaceHouse() => Object.LookAt(owner?.ground.InYard(Object.Position) ?? (centerPosition with { Y = Object.Position.Y }));

    /// <summary>Somebody outdoors in front of him, near enough to go for.</summary>
    internal CharacterEntity? AttackCheack()
    {
        foreach (var person in CharacterEntityController.Instance?.characters ?? [])
        {
            if (person.pathState != PathState.Outside)
            {
                continue;
            }

            var place = person.Object.Position;
            var way = place - Object.Position;
            if (Vector3.DistanceSquared(place, centerPosition) >= houseRadius * houseRadius && way.LengthSquared() <= attackDis * attackDis && Vector3.Dot(Object.Forward, way) >= 0)
            {
                return person;
            }
        }

        return null;
    }

    /// <summary>Leaves ladder or cow where they are.</summary>
    internal void LeaveTool()
    {
        if (zombieTools.IsAlive())
        {
            zombieTools.SetParent(owner?.Object);
        }
    }

    /// <summary>Takes the tool away from the wall a little later.</summary>
    internal void RecycleTools() => toolsTask = After(ToolRest, () => PutToolBack(isShown: false));

    internal void ShowDeath()
    {
        if (specialEffect != null)
        {
            ParticlePool.Instance?.CreateFxDynamic(specialEffect, Object.Position + (Vector3.UnitY * 0.02f), Object.Rotation, FloorEntityManagerController.Instance?.Object);
        }
    }

    protected override void OnCreated()
    {
        Agent = Object.Get<Walker>() ?? Object.Add(new Walker());
        RigidBody = Object.Get<Body>() ?? Object.Add(new Body { IsKinematic = true });
        Animator = Object.GetBelow<Animator>(includeInactive: true);
        pendingState = collectBox is { Active: true };
        usualDuration = duraction;
        if (zombieTools != null)
        {
            (toolsPosition, toolsRotation) = (zombieTools.LocalPosition, zombieTools.LocalRotation);
        }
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
        jugeTimer += juge ? Clock.FrameTime : 0;
        if (jugeTimer > repeatJugeTime)
        {
            jugeTimer = 0;
            goToDie = Dice.Next(100) >= jugePoint;
        }
    }

    protected override void OnFixedUpdate()
    {
        if (!isFlying)
        {
            return;
        }

        if (Object.Position.Y > RigidBody.GroundHeight + 0.01f || RigidBody.Velocity.Y > 0)
        {
            RigidBody.Push(new Vector3(0, -9.81f * Clock.FixedStep * RigidBody.Mass, 0));
            return;
        }

        // Sleepers lie on their backs, however they came down.
        RigidBody.Spin = Vector3.Zero;
        Object.Rotation = Turning.TurnTowards(Object.Rotation, Turning.FromDegrees(0, Turning.Yaw(Object.Rotation), 0), 720 * Clock.FixedStep);
    }

    protected override void OnDestroyed() => OpenSpecialEffects(false, Effects.All);

    private void ZombieStart()
    {
        juge = true;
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
        juge = false;
        if (hsm is null)
        {
            Release();
        }
        else
        {
            hsm.ChangeState(nameof(DeadState));
        }
    }

    /// <summary>From the house to him, turned to a side by at most so many degrees.</summary>
    private Vector3 Aside(int degrees)
    {
        var way = (Object.Position - centerPosition) with { Y = 0 };
        way = way.LengthSquared() > 0.01f ? Vector3.Normalize(way) : Vector3.UnitZ;
        return Vector3.Transform(way, Turning.FromDegrees(0, Dice.Next(-degrees, degrees), 0));
    }

    private Vector3 Stay(Vector3 target) => owner?.ground.Stay(target, Object.Position) ?? target;

    private void PutToolBack(bool isShown)
    {
        toolsTask?.Stop();
        if (zombieTools.IsAlive())
        {
            zombieTools.SetParent(Object);
            (zombieTools.LocalPosition, zombieTools.LocalRotation) = (toolsPosition, toolsRotation);
            zombieTools.Active = isShown;
        }
    }

    private void Show(ref SceneObject? effect, Template? template)
    {
        if (effect.IsAlive())
        {
            ParticlePool.Instance?.RecycleFx(effect);
        }

        effect = template == null ? null : ParticlePool.Instance?.CreateFxDynamic(template, Object.Position + EffectOffset, Object.Rotation, Object);
    }
}
