using System.Numerics;

namespace Drossmere.Engine.Physics;

/// <summary>Lets its object fall, fly and tumble. It lands on the ground and knows no other obstacle.</summary>
public sealed class Body : Component
{
    /// <summary>Part of the speed that is left after it hits the ground.</summary>
    private const float Bounce = 0.3f;

    /// <summary>Slower than this on the ground, it lies still.</summary>
    private const float RestingSpeed = 0.4f;

    /// <summary>Held in place by somebody else: no force moves it.</summary>
    public bool IsKinematic { get; set; }

    public bool UsesGravity { get; set; } = true;

    public float Mass { get; set; } = 1;

    public Vector3 Velocity { get; set; }

    /// <summary>Turns about each axis, in degrees a second.</summary>
    public Vector3 Spin { get; set; }

    /// <summary>Height at which the ground lies.</summary>
    public float GroundHeight { get; set; }

    /// <summary>Pushes once, as a blow does.</summary>
    public void Push(Vector3 impulse)
    {
        if (!IsKinematic)
        {
            Velocity += impulse / Mass;
        }
    }

    /// <summary>Throws it away from a point, weaker with the distance and not at all beyond the radius.</summary>
    public void Explode(float force, Vector3 centre, float radius)
    {
        var way = Object.Position - centre;
        var distance = way.Length();
        if (distance > radius)
        {
            return;
        }

        var direction = distance < 0.001f ? Vector3.UnitY : way / distance;
        Push(direction * (force * (1 - (distance / radius))));
        Spin = new Vector3(direction.Z, 0, -direction.X) * 360;
    }

    internal void Step(Vector3 gravity)
    {
        if (IsKinematic)
        {
            return;
        }

        var seconds = Clock.FixedStep;
        if (UsesGravity)
        {
            Velocity += gravity * seconds;
        }

        var place = Object.Position + (Velocity * seconds);
        if (place.Y <= GroundHeight && Velocity.Y <= 0)
        {
            place.Y = GroundHeight;
            Velocity = new Vector3(Velocity.X, -Velocity.Y, Velocity.Z) * Bounce;
            Spin *= Bounce;
            if (Velocity.Length() < RestingSpeed)
            {
                Velocity = Spin = Vector3.Zero;
            }
        }

        Object.Position = place;
        if (Spin != Vector3.Zero)
        {
            Object.Rotation = Quaternion.Normalize(Turning.FromDegrees(Spin * seconds) * Object.Rotation);
        }
    }

    protected internal override void OnEnabled() => App.Current.Get<PhysicsWorld>().Add(this);

    protected internal override void OnDisabled() => App.Current.Get<PhysicsWorld>().Remove(this);
}
