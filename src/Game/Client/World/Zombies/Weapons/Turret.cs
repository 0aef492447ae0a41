using System.Numerics;

namespace Drossmere.Game.Client.World.Zombies;

/// <summary>
/// What all turrets do: choose somebody in range, turn to him at an even speed, and fire again and again while he is there.
/// Range is a collider on the turret's object that carries the tag for weapons.
/// </summary>
public abstract class Turret : Component
{
    private bool isAttack;
    private float timer;

    /// <summary>Seconds between two shots.</summary>
    public float coolingTime { get; init; } = 1;

    /// <summary>Degrees that it turns in a second.</summary>
    public float perSecondRotate { get; init; } = 180;

    /// <summary>The part that turns.</summary>
    public required SceneObject muzzle { get; init; }

    public required Template bullet { get; init; }

    /// <summary>Those in range, in the order in which they came.</summary>
    protected List<ZombieController> Zombies { get; } = [];

    protected ZombieController? Target { get; private set; }

    /// <summary>Whether it takes its time for each new target, and not only between two shots.</summary>
    protected virtual bool CoolsForTarget => true;

    /// <summary>Whether it points at its target.</summary>
    protected bool IsAttack => isAttack;

    /// <summary>Its barrel points at something else for a while.</summary>
    public bool IsBorrowed { get; internal set; }

    /// <summary>Waits for something else before it acts at all.</summary>
    protected virtual bool IsHeld => IsBorrowed || CreateEnemy.IsLesson;

    protected override void OnUpdate()
    {
        if (IsHeld)
        {
            return;
        }

        if (Target is { } old && !(old.IsAwake && Zombies.Contains(old)))
        {
            Lose();
        }

        timer += isAttack || !CoolsForTarget ? Clock.FrameTime : 0;
        if (isAttack && timer >= coolingTime)
        {
            timer = 0;
            Shoot(Target!);
        }

        if (Target == null && Zombies.Count > 0)
        {
            Target = Zombies[Dice.Next(Zombies.Count)];
        }

        if (Target is { } zombie)
        {
            TurnTo(AimPoint(zombie));
        }
    }

    /// <summary>Where it points to hit somebody.</summary>
    protected abstract Vector3 AimPoint(ZombieController zombie);

    protected abstract void Shoot(ZombieController zombie);

    /// <summary>It points at its target from now on, or has lost it.</summary>
    protected virtual void Aimed(bool isAimed)
    {
    }

    protected void Add(ZombieController zombie)
    {
        if (!Zombies.Contains(zombie))
        {
            Zombies.Add(zombie);
        }
    }

    protected void Remove(ZombieController zombie)
    {
        if (Zombies.Remove(zombie) && ReferenceEquals(Target, zombie))
        {
            Lose();
        }
    }

    protected override void OnDisabled()
    {
        Lose();
        Zombies.Clear();
    }

    private void Lose()
    {
        if (Target is not null)
        {
            Aimed(false);
        }

        (Target, isAttack) = (null, false);
        timer = CoolsForTarget ? 0 : timer;
    }

    private void TurnTo(Vector3 point)
    {
        var way = point - muzzle.Position;
        if (way.LengthSquared() < 1e-6f)
        {
            return;
        }

        // Read back from the scene, it would differ from the goal by a rounding, and never fire at somebody who stands still.
        var goal = Turning.LookRotation(way);
        var turned = Turning.TurnTowards(muzzle.Rotation, goal, perSecondRotate * Clock.FrameTime);
        muzzle.Rotation = turned;
        if (!isAttack && turned == goal)
        {
            isAttack = true;
            Aimed(true);
        }
    }
}
