/*
 * Shared by missions, activity rewards and challenge stages, which start as Lock, the zero value.
 */
namespace Drossmere.Rules.Data;

public enum MissionState
{
    Lock,
    Uncompleted,
    Completed,
    Claimed,
}
