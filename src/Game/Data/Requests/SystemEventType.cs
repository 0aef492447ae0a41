/*
 * Has a single member at 0, so a default value means ForceLogout.
 */
namespace Drossmere.Game.Data;

public enum SystemEventType
{
    ForceLogout,
}
