using System.Numerics;

namespace Drossmere.Game.Client.World.Zombies;

/// <summary>The foot of a mortar, which turns after its target but never tips.</summary>
public sealed class MortarBaseSupport : Component
{
    public float perSecondRotate { get; init; } = 180;

    public Vector3? target { get; set; }

    protected override void OnUpdate()
    {
        if (target is { } point && (point - Object.Position) with { Y = 0 } is { } way && way.LengthSquared() > 1e-6f)
        {
            Object.Rotation = Turning.TurnTowards(Object.Rotation, Turning.LookRotation(way), perSecondRotate * Clock.FrameTime);
        }
    }
}
