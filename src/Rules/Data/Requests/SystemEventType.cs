namespace Drossmere.Rules.Data;

public enum SystemEventType
{
    ForceLogout,
}
