/*
 * Has no None, so a new state starts out as Doing.
 */
namespace Drossmere.Game.Data;

public enum AdMissionState
{
    Doing,
    CoolDown,
}
