/*
 * Sorts floors by building; BuildingRewards counts only main and branch ones.
 */
namespace Drossmere.Rules.Data;

public enum FloorBuildingType
{
    None,
    MainBuilding,
    BranchBuilding,
    OtherBuilding,
}
