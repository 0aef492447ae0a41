/*
 * Whether a shot is possible or cooling down; unset reads as None.
 */
namespace Drossmere.Game.Data;

public enum ShootDevilState
{
    None,
    CoolDown,
    CanShoot,
}
