/*
 * Ways to log in; without a None, unset reads as DeviceID.
 */
namespace Drossmere.Game.Data;

public enum LoginType
{
    DeviceID,
    GameAccount,
}
