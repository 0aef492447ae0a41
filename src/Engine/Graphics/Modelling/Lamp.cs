using System.Numerics;

namespace Drossmere.Engine.Graphics.Modelling;

/// <summary>A light that is baked into what stands around it.</summary>
/// <param name="Strength">1 lights a room.</param>
/// <param name="Reach">How far it is bright; it fades out at about twice that.</param>
/// <param name="IsOutdoors">Lit from dusk on, apart from the lamps indoors.</param>
public readonly record struct Lamp(Vector3 Position, float Strength, float Reach, bool IsOutdoors)
{
    /// <summary>Where its light ends.</summary>
    public float End => Reach * 2.2f;

    /// <summary>How much of it arrives at a distance, when nothing stands between.</summary>
    public float LightAt(float distance) => distance >= End
        ? 0
        : Strength * MathF.Min(1, (1 - (distance / End)) * 2.5f) / (1 + (distance * distance / (Reach * Reach * 0.16f)));
}
