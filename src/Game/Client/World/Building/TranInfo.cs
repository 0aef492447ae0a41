using System.Numerics;

namespace Drossmere.Game.Client.World.Building;

/// <summary>A place in the scene and the way somebody is turned there.</summary>
public readonly record struct TranInfo(Vector3 position, Quaternion rotation);
