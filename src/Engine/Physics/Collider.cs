using System.Numerics;

namespace Drossmere.Engine.Physics;

/// <summary>Told about colliders that come into, or leave, one on its own object. See <see cref="Collider.Watches"/>.</summary>
public interface IContactListener
{
    void OnContactBegan(Collider other);

    void OnContactEnded(Collider other);
}

/// <summary>The room that an object takes up, for taps, queries and contacts. Nothing is pushed aside by it.</summary>
public abstract class Collider : Component
{
    /// <summary>Tags of the objects whose coming and going its own object wants to hear of.</summary>
    public string[] Watches { get; init; } = [];

    /// <summary>Its middle, seen from the object.</summary>
    public Vector3 Offset { get; set; }

    public Vector3 Centre => Object.ToWorld(Offset);

    /// <summary>Distance from the centre within which all of it lies.</summary>
    public abstract float Reach { get; }

    internal HashSet<Collider> Touching { get; } = [];

    /// <summary>The object's tag when the collider was switched on.</summary>
    internal string KnownTag { get; set; } = "";

    protected float Scale => Object.World.GetScale();

    /// <summary>The point of the collider that is nearest to another point, which may lie inside.</summary>
    public abstract Vector3 Nearest(Vector3 point);

    /// <summary>How far along a ray it is hit, or none.</summary>
    public abstract float? Hit(Vector3 origin, Vector3 direction);

    public bool Overlaps(Collider other)
    {
        var reach = Reach + other.Reach;
        if (Vector3.DistanceSquared(Centre, other.Centre) > reach * reach)
        {
            return false;
        }

        // The nearest points of two convex shapes, each looked for from the other until they meet or come no nearer.
        var mine = Nearest(other.Centre);
        for (var gap = float.MaxValue; ;)
        {
            var theirs = other.Nearest(mine);
            mine = Nearest(theirs);
            var left = Vector3.DistanceSquared(mine, theirs);
            if (left < 1e-6f || !(left < gap * 0.999f))
            {
                return left < 1e-6f;
            }

            gap = left;
        }
    }

    protected internal override void OnEnabled() => App.Current.Get<PhysicsWorld>().Add(this);

    protected internal override void OnDisabled() => App.Current.Get<PhysicsWorld>().Remove(this);
}

/// <summary>A ball.</summary>
public sealed class SphereCollider : Collider
{
    public float Radius { get; set; } = 0.5f;

    public override float Reach => Radius * Scale;

    public override Vector3 Nearest(Vector3 point)
    {
        var way = point - Centre;
        var distance = way.Length();
        return distance <= Reach ? point : Centre + (way / distance * Reach);
    }

    public override float? Hit(Vector3 origin, Vector3 direction)
    {
        var way = Centre - origin;
        var along = Vector3.Dot(way, direction);
        var aside = way.LengthSquared() - (along * along);
        var half = (Reach * Reach) - aside;
        return half < 0 || along + MathF.Sqrt(half) < 0 ? null : MathF.Max(0, along - MathF.Sqrt(half));
    }
}

/// <summary>A box that turns with its object.</summary>
public sealed class BoxCollider : Collider
{
    public Vector3 Size { get; set; } = Vector3.One;

    public override float Reach => Size.Length() / 2 * Scale;

    public override Vector3 Nearest(Vector3 point)
    {
        var inside = Object.ToLocal(point) - Offset;
        return Object.ToWorld(Offset + Vector3.Clamp(inside, -Size / 2, Size / 2));
    }

    public override float? Hit(Vector3 origin, Vector3 direction)
    {
        var from = Object.ToLocal(origin) - Offset;
        var step = Object.ToLocal(origin + direction) - Offset - from;
        var (enter, leave) = (0f, float.MaxValue);
        for (var axis = 0; axis < 3; axis++)
        {
            var half = Size[axis] / 2;
            if (MathF.Abs(step[axis]) < 1e-9f)
            {
                if (MathF.Abs(from[axis]) > half)
                {
                    return null;
                }

                continue;
            }

            var (near, far) = ((-half - from[axis]) / step[axis], (half - from[axis]) / step[axis]);
            enter = MathF.Max(enter, MathF.Min(near, far));
            leave = MathF.Min(leave, MathF.Max(near, far));
        }

        return enter <= leave ? enter : null;
    }
}
