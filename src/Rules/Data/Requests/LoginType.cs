namespace Drossmere.Rules.Data;

public enum LoginType
{
    DeviceID,
    GameAccount,
}
