using System.Numerics;

namespace Drossmere.Game.Client.World.Scene;

/// <summary>From where the camera is to look, and how fast it gets there.</summary>
public sealed record FocusTarget
{
    /// <summary>Seconds of game time; 0 jumps.</summary>
    public float duration { get; init; }

    /// <summary>Degrees: how far down it looks, and how far from the side.</summary>
    public Vector2 targetAngle { get; init; } = new(SceneCameraController.RestingPitch, 0);

    /// <summary>Whether the distance changes too.</summary>
    public bool forceDis { get; init; }

    public float targetDistance { get; init; }
}
