using System.Numerics;

namespace Drossmere.Engine.Navigation;

/// <summary>A box on the ground that walkers go around while it is switched on: a house, a wall, a closed gate.</summary>
public sealed class Obstacle : Component
{
    private WalkableGround? ground;

    /// <summary>Width (x) and depth (z), before the object's turn.</summary>
    public Vector2 Size { get; init; } = Vector2.One;

    /// <summary>Room left free around it, so that nobody walks with a shoulder in the wall.</summary>
    public float Margin { get; init; } = 0.2f;

    internal bool Covers(Vector3 point)
    {
        var inside = Vector3.Transform(point - Object.Position, Quaternion.Inverse(Object.Rotation));
        return MathF.Abs(inside.X) <= (Size.X / 2) + Margin && MathF.Abs(inside.Z) <= (Size.Y / 2) + Margin;
    }

    protected internal override void OnEnabled()
    {
        ground = App.Current.Scenes.Single<WalkableGround>();
        ground?.Add(this);
    }

    protected internal override void OnDisabled() => ground?.Remove(this);
}
