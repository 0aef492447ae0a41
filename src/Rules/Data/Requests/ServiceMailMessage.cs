namespace Drossmere.Rules.Data;

/// <summary>A mail to customer service.</summary>
public sealed class ServiceMailMessage
{
    public string content = "";
    public string contact = "";
}
