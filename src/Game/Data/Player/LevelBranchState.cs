/*
 * Phases of a level's branch; the default is None, not Ready.
 */
namespace Drossmere.Game.Data;

public enum LevelBranchState
{
    None,
    Ready,
    Playing,
    CoolDown,
}
