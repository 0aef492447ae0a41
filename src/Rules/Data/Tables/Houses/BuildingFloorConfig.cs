using System.Numerics;
using Drossmere.Core;

namespace Drossmere.Rules.Data.Tables;

/// <summary>One storey of a building layout.</summary>
public sealed class BuildingFloorConfig
{
    public float height;
    public FloorConfig[] floorConfigs = [];
}

/// <summary>A cell of a building and the room that stands or will stand in it.</summary>
public sealed class FloorConfig
{
    public string key = "";
    public Vec3PosInt posInt;
    public Vector3 position;

    [IdOf<FloorData>]
    public string itemID = "";

    /// <summary>The level at which the round begins: -1 nothing, 0 the bare room.</summary>
    public int initLevel;

    /// <summary>The level that finishes the room, -1 when it has no part in this round.</summary>
    public int targetLevel;

    public LevelBaseOption[] baseFloorOptions = [];
}

/// <summary>How many choices a bare room offers at a level.</summary>
public sealed class LevelBaseOption
{
    public int level;
    public int OptionCount;
}
