using System.Numerics;
using Drossmere.Core;

namespace Drossmere.Game.Client.World.Building;

/// <summary>The way between a building and the ground around it. The lower end of its flight is outside.</summary>
public sealed class Door : CreatePosition
{
    /// <summary>The floor just inside.</summary>
    public required FloorEntity floorEntity { get; init; }

    /// <summary>Whether each of its points must be passed.</summary>
    public bool onStair { get; init; } = true;

    public Vec3PosInt OutPosInt => floorEntity.posInt;

    public IReadOnlyList<PathPosInfo> OutPaths { get; private set; } = [];

    public IReadOnlyList<PathPosInfo> InPaths { get; private set; } = [];

    /// <summary>The place in front of the door, outside.</summary>
    public Vector3 OutPostion { get; set; }

    protected override SceneObject? DoorPlace => floorEntity.Object;

    public void Initialize()
    {
        var name = floorEntity.manager!.buildingName;
        var down = Flight(name, OutPosInt, onStair, up: false);
        var outside = down[^1] with { doorID = null, outPos = true };
        var inside = new PathPosInfo
        {
            buildingName = name,
            posInt = OutPosInt,
            pos = floorEntity.position,
            rotEuler = new(0, Turning.Yaw(floorEntity.Object.Rotation), 0),
        };
        OutPaths = [.. down, outside];
        InPaths = [outside, .. Flight(name, OutPosInt, onStair, up: true), inside];
        OutPostion = outside.pos;
    }
}
