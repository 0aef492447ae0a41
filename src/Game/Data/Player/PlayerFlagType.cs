/*
 * Plain numbers from 0, not bits, so values cannot be combined.
 */
namespace Drossmere.Game.Data;

public enum PlayerFlagType
{
    None,
    Discord,
    JoinNow,
}
