using System.Numerics;
using Drossmere.Engine.Graphics;

namespace Drossmere.Game.Client.World.Scene;

/// <summary>Lets the world bend away behind its object while it is active.</summary>
public sealed class BendController : Component
{
    private const float BendSizeScale = 0.001f;

    /// <summary>How much it bends sideways and up; below zero it goes down.</summary>
    public Vector2 bendSize { get; init; }

    /// <summary>How far behind the object each of them begins.</summary>
    public Vector2 bendBias { get; init; }

    protected override void OnEnabled() => Show(new Bend(bendSize * BendSizeScale, Vector2.Max(Vector2.Zero, bendBias) - new Vector2(Object.Position.Z)));

    protected override void OnDisabled() => Show(default);

    private static void Show(Bend bend) => SceneCameraController.Instance.sceneCamera.Bend = bend;
}
