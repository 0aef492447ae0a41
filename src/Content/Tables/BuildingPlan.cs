using Drossmere.Core;

namespace Drossmere.Content.Tables;

/// <summary>Where the cells of a building stand. Tables, scenes and rooms all measure with it.</summary>
public static class BuildingPlan
{
    public const float CellWidth = 1.4f;
    public const float CellDepth = 1.3f;
    public const float StoreyHeight = 1.4f;

    /// <summary>How far the lowest floor lies above the yard.</summary>
    public const float GroundFloor = 0.16f;

    /// <summary>People walk this far in front of a room's middle; behind them stands the furniture.</summary>
    public const float Aisle = 0.33f;

    /// <summary>The middle of a cell's floor. A cell's z counts to the back, the scene's towards the viewer.</summary>
    public static Vector3 PlaceOf(Vec3PosInt cell) => new(cell.x * CellWidth, GroundFloor + (cell.y * StoreyHeight), -cell.z * CellDepth);
}
