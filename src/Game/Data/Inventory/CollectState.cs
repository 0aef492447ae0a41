/*
 * Stages of collecting; an unset value is None, not CoolDown.
 */
namespace Drossmere.Game.Data;

public enum CollectState
{
    None,
    CoolDown,
    CanCollect,
    Collected,
}
