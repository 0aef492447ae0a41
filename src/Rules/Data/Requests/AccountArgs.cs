namespace Drossmere.Rules.Data;

/// <summary>Who logs in to the account service, or wants an account there.</summary>
public sealed class AccountArgs
{
    public LoginType loginType;
    public string deviceID = "";
    public string accountID = "";
    public string accountPassword = "";
}
