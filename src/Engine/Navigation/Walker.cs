using System.Numerics;

namespace Drossmere.Engine.Navigation;

/// <summary>Walks its object over the <see cref="WalkableGround"/> to a destination, around what stands in the way.</summary>
public sealed class Walker : Component
{
    private const float TurnSpeed = 540;

    private List<Vector3> way = [];
    private int corner;
    private int version;
    private Vector3? destination;

    /// <summary>Units a second.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Distance from the destination at which it is content.</summary>
    public float StoppingDistance { get; set; }

    /// <summary>Keeps its way but stands still.</summary>
    public bool IsStopped { get; set; }

    /// <summary>A destination was given and the way to it is not known yet; it is in the next frame.</summary>
    public bool IsPathPending { get; private set; }

    public bool HasPath => !IsPathPending && destination != null;

    /// <summary>Whether it came as near to its destination as it can or wants to.</summary>
    public bool HasArrived => HasPath && RemainingDistance <= StoppingDistance + 0.001f;

    public Vector3 Velocity { get; private set; }

    /// <summary>Length of the way that is left; 0 also while there is no way.</summary>
    public float RemainingDistance
    {
        get
        {
            if (!HasPath)
            {
                return 0;
            }

            var (length, from) = (0f, Object.Position);
            for (var i = corner; i < way.Count; i++)
            {
                length += Flat(way[i] - from).Length();
                from = way[i];
            }

            return length;
        }
    }

    public Vector3? Destination
    {
        get => destination;
        set
        {
            destination = value;
            IsPathPending = value != null;
            Velocity = Vector3.Zero;
        }
    }

    /// <summary>Puts it at a point of the ground, without a destination.</summary>
    public void Place(Vector3 point)
    {
        Object.Position = point;
        Destination = null;
    }

    protected internal override void OnUpdate()
    {
        Velocity = Vector3.Zero;
        if (destination is not { } goal || App.Current.Scenes.Single<WalkableGround>() is not { } ground)
        {
            return;
        }

        if (IsPathPending || version != ground.Version)
        {
            way = ground.FindWay(Object.Position, goal);
            (corner, version, IsPathPending) = (0, ground.Version, false);
        }

        if (!IsStopped && RemainingDistance > StoppingDistance)
        {
            Walk(Speed * Clock.FrameTime);
        }
    }

    protected internal override void OnDisabled() => Velocity = Vector3.Zero;

    private static Vector3 Flat(Vector3 way) => way with { Y = 0 };

    private void Walk(float distance)
    {
        var from = Object.Position;
        while (distance > 0 && corner < way.Count)
        {
            var step = Flat(way[corner] - Object.Position);
            var length = step.Length();
            if (length <= distance)
            {
                Object.Position += step;
                distance -= length;
                corner++;
                continue;
            }

            Object.Position += step / length * distance;
            break;
        }

        var moved = Flat(Object.Position - from);
        if (Clock.FrameTime <= 0 || moved.LengthSquared() < 1e-10f)
        {
            return;
        }

        Velocity = moved / Clock.FrameTime;
        Object.Rotation = Turning.TurnTowards(Object.Rotation, Turning.LookRotation(moved), TurnSpeed * Clock.FrameTime);
    }
}
