/*
 * Outcome of a branch; Fail is 1 here, but 2 in BattleSettlement.
 */
namespace Drossmere.Game.Data;

public enum BranchSettlement
{
    None,
    Fail,
    Success,
}
