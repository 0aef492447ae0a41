namespace Drossmere.Rules.Data;

/// <summary>How often each document was written, and of which game they are.</summary>
public sealed class Metadata
{
    public long playerDocVersion;
    public long inventoryDocVersion;
    public long stateDocVersion;
    public long versionDocVersion;
    public long gameID;
}
