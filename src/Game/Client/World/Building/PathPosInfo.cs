using System.Numerics;
using Drossmere.Core;

namespace Drossmere.Game.Client.World.Building;

/// <summary>A point on somebody's way. Those of stairs and doors are shared by all who pass, so a point never changes.</summary>
public sealed record PathPosInfo
{
    /// <summary>The building it belongs to; none for a point anywhere.</summary>
    public string buildingName { get; init; } = "";

    /// <summary>The cell on which somebody stands who has reached it.</summary>
    public Vec3PosInt posInt { get; init; }

    public Vector3 pos { get; init; }

    /// <summary>Part of a ladder or of the steps at the door: never left out, and finished before a new way begins.</summary>
    public bool onStair { get; init; }

    /// <summary>How a climber is turned, in degrees.</summary>
    public Vector3 rotEuler { get; init; }

    /// <summary>The door that opens when the point is reached.</summary>
    public string? doorID { get; init; }

    /// <summary>The place in front of a building's door.</summary>
    public bool outPos { get; init; }
}
