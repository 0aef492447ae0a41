using System.Numerics;
using Drossmere.Engine.Physics;

namespace Drossmere.Game.Client.World.Zombies;

/// <summary>Lets a blast throw somebody through the air, and lays him on his back where he comes down.</summary>
public sealed class Tumble : Component
{
    private Body body = null!;

    public bool IsFlying { get; private set; }

    internal void Throw(Vector3 blast, float strength, float radius)
    {
        IsFlying = true;
        body.IsKinematic = false;
        body.Explode(strength * Clock.FixedStep, blast, radius);
    }

    /// <summary>However he fell, he comes to lie on his back, and across the view, so that his face is seen.</summary>
    internal void LieDown(float seconds)
    {
        const float aside = 30;
        const float speed = 720;
        var goal = Turning.FromDegrees(0, Math.Clamp(Turning.Yaw(Object.Rotation), -aside, aside), 0);
        Object.Rotation = Turning.TurnTowards(Object.Rotation, goal, speed * seconds);
    }

    internal void End()
    {
        IsFlying = false;
        body.IsKinematic = true;
        body.Velocity = body.Spin = Vector3.Zero;
    }

    protected override void OnCreated() => body = Get<Body>() ?? Object.Add(new Body { IsKinematic = true });

    protected override void OnFixedUpdate()
    {
        if (!IsFlying)
        {
            return;
        }

        if (Object.Position.Y > body.GroundHeight + 0.01f || body.Velocity.Y > 0)
        {
            body.Push(new Vector3(0, -9.81f * Clock.FixedStep * body.Mass, 0));
            return;
        }

        body.Spin = Vector3.Zero;
        LieDown(Clock.FixedStep);
    }
}
