namespace Drossmere.Rules.Data;

public enum PlayerFlagType
{
    None,
    Discord,
    JoinNow,
}
