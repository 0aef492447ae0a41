namespace Drossmere.Rules.Server;

/// <summary>The player's three documents, in the order in which they are usually saved and pushed.</summary>
public enum Document
{
    Player,
    Inventory,
    State,
}
