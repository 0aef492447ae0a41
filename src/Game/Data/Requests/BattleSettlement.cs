/*
 * Outcome of a battle; Success is 1 here, but 2 in BranchSettlement.
 */
namespace Drossmere.Game.Data;

public enum BattleSettlement
{
    None,
    Success,
    Fail,
}
