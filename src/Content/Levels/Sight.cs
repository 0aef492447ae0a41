using Drossmere.Game.Client.World.Scene;

namespace Drossmere.Content.Levels;

/// <summary>What the player's camera sees of a level while it rests at a distance from the house.</summary>
internal readonly record struct Sight(float Distance)
{
    /// <summary>How deep the point lies at which it looks.</summary>
    public const float FocusDepth = 0.6f;

    /// <summary>Share of a portrait window's width that the house takes.</summary>
    private const float HouseShare = 0.8f;

    /// <summary>What a camera with the usual lens sees of the width, a unit away.</summary>
    private const float ViewWidth = 0.2597f;

    /// <summary>How near it comes to a house without rooms, as a share of its distance.</summary>
    private const float Nearest = 0.92f;

    /// <summary>How far below the middle the menu begins, a unit away from the camera.</summary>
    private const float MenuEdge = 0.178f;

    /// <summary>So much ground before the wall is seen at least.</summary>
    private const float Street = 1.9f;

    private static readonly (float Sin, float Cos) Pitch = MathF.SinCos(float.DegreesToRadians(SceneCameraController.RestingPitch));

    /// <summary>So much of the ground before the house is seen to each side.</summary>
    public float Aside => 0.105f * Distance;

    /// <summary>From where a house of a width fills the picture.</summary>
    public static float DistanceFor(float width) => MathF.Max(25, width / HouseShare / ViewWidth);

    /// <summary>Where the camera stands while only a share of the rooms is there.</summary>
    public float DistanceWhile(float share) => Distance * float.Lerp(Nearest, 1, Math.Min(1, share));

    /// <summary>The height of the middle of the picture at which the street before a wall is just seen above the menu.</summary>
    public float FocusBefore(float wall) => MathF.Min(0.085f * Distance, FocusFor(wall + Street));

    /// <summary>How far towards the viewer the ground is seen, by the height of the middle.</summary>
    public float To(float focus) =>
        FocusDepth + (((MenuEdge * (Distance + (focus * Pitch.Sin))) - (focus * Pitch.Cos)) / (Pitch.Sin + (MenuEdge * Pitch.Cos)));

    private float FocusFor(float depth) =>
        ((MenuEdge * (Distance - ((depth - FocusDepth) * Pitch.Cos))) - ((depth - FocusDepth) * Pitch.Sin)) / (Pitch.Cos - (MenuEdge * Pitch.Sin));
}
