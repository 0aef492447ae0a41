using Drossmere.Core;

namespace Drossmere.Game.Client.World.Building;

/// <summary>Names one floor of one building.</summary>
public readonly record struct FloorInfo(string BuildingName, Vec3PosInt PosInt);
