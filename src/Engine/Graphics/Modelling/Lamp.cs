using System.Numerics;

namespace Drossmere.Engine.Graphics.Modelling;

/// <summary>A light that is baked into what stands around it.</summary>
/// <param name="Strength">1 lights a room.</param>
/// <param name="Reach">How far it is bright; it fades out at about twice that.</param>
/// <param name="IsOutdoors">Lit from dusk on, apart from the lamps indoors.</param>
public readonly record struct Lamp(Vector3 Position, float Strength, float Reach, bool IsOutdoors);
