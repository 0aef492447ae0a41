/*
 * Stages of collecting from a floor; a new FloorItem starts at None.
 */
namespace Drossmere.Rules.Data;

public enum CollectState
{
    None,
    CoolDown,
    CanCollect,
    Collected,
}
