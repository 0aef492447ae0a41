namespace Drossmere.Rules.Data;

public enum ShootDevilState
{
    None,
    CoolDown,
    CanShoot,
}
