namespace Drossmere.Rules.Data;

/// <summary>Something that the account service tells.</summary>
public sealed class SystemEventMessage
{
    public SystemEventType type;
    public string args = "";
}
