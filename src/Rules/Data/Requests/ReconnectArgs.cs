namespace Drossmere.Rules.Data;

/// <summary>Who comes back to the account service after a lost connection.</summary>
public sealed class ReconnectArgs
{
    public LoginType loginType;
    public string loginToken = "";
    public string deviceID = "";
    public string accountID = "";
    public string accountPassword = "";
}
