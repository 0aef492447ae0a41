namespace Drossmere.Rules.Data;

/// <summary>The token with which a lost connection is taken up again.</summary>
public sealed class LoginReplyMessage
{
    public string loginToken = "";
}
