using System.Numerics;

namespace Drossmere.Game.Client.World.Building;

/// <summary>A part of a floor's model that keeps the floor's direction when the model is turned.</summary>
public sealed class FixedFloorRot : Component
{
    public void FixedRotation(Quaternion rotation) => Object.Rotation = rotation;
}
