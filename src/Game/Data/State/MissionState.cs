/*
 * Runs from Lock, the default at 0, up to Claimed at 3.
 */
namespace Drossmere.Game.Data;

public enum MissionState
{
    Lock,
    Uncompleted,
    Completed,
    Claimed,
}
