/*
 * Kinds of floor building; None, at 0, marks an unset value.
 */
namespace Drossmere.Game.Data;

public enum FloorBuildingType
{
    None,
    MainBuilding,
    BranchBuilding,
    OtherBuilding,
}
