using System.Numerics;
using Drossmere.Game.Client.World.Characters;

namespace Drossmere.Game.Client.World.Zombies;

/// <summary>What a zombie is up to: where round the house he goes next, and for whom.</summary>
public sealed class ZombieMind : Component
{
    private ZombieController zombie = null!;
    private float jugeTimer;

    public float houseRadius { get; init; } = 4;

    /// <summary>Where the near ring ends and the far one begins.</summary>
    public float attackRadius { get; init; } = 6;

    public float screenRadius { get; init; } = 9;

    /// <summary>How far he turns back when he came too near.</summary>
    public float selfRadius { get; init; } = 2;

    /// <summary>How near people must be for him to go for them.</summary>
    public float attackDis { get; init; } = 3;

    /// <summary>Every so many seconds he may make up his mind to go near the house.</summary>
    public int repeatJugeTime { get; init; } = 30;

    /// <summary>Percent of the times at which he does not.</summary>
    public int jugePoint { get; init; }

    internal Vector3 targetPosition { get; set; }

    /// <summary>He has made up his mind to go near the house.</summary>
    internal bool goToDie { get; set; }

    /// <summary>He came too near without meaning to.</summary>
    internal bool isSpringBack { get; set; }

    private Vector3 Centre => zombie.centerPosition;

    /// <summary>Somewhere else round the house: near it if he has made up his mind, else far out.</summary>
    internal Vector3 FindTargetPosition()
    {
        var range = goToDie
            ? float.Lerp(houseRadius, attackRadius, Dice.NextSingle())
            : float.Lerp(attackRadius, screenRadius, Dice.NextSingle());
        return Stay(Centre + (Aside(45) * range));
    }

    /// <summary>A few steps back from the house.</summary>
    internal Vector3 SpringBackTarget() => Stay(Object.Position + (Aside(90) * selfRadius));

    /// <summary>The point of the wall that is nearest to him.</summary>
    internal Vector3 MoveToWall() => zombie.zombieConfig is { wallPosition: { Count: > 0 } wall }
        ? wall.MinBy(point => Vector3.DistanceSquared(point, Object.Position))
        : Object.Position;

    internal bool IsTooNear() => !goToDie && Vector3.DistanceSquared(Object.Position, Centre) <= attackRadius * attackRadius;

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
            if (Vector3.DistanceSquared(place, Centre) >= houseRadius * houseRadius && way.LengthSquared() <= attackDis * attackDis && Vector3.Dot(Object.Forward, way) >= 0)
            {
                return person;
            }
        }

        return null;
    }

    protected override void OnCreated() => zombie = Get<ZombieController>()!;

    protected override void OnUpdate()
    {
        jugeTimer += Clock.FrameTime;
        if (jugeTimer > repeatJugeTime)
        {
            jugeTimer = 0;
            goToDie = Dice.Next(100) >= jugePoint;
        }
    }

    /// <summary>From the house to him, turned to a side by at most so many degrees.</summary>
    private Vector3 Aside(int degrees)
    {
        var way = (Object.Position - Centre) with { Y = 0 };
        way = way.LengthSquared() > 0.01f ? Vector3.Normalize(way) : Vector3.UnitZ;
        return Vector3.Transform(way, Turning.FromDegrees(0, Dice.Next(-degrees, degrees), 0));
    }

    private Vector3 Stay(Vector3 target) => zombie.owner?.ground.Stay(target, Object.Position) ?? target;
}
