namespace Drossmere.Rules.Data;

/// <summary>The documents with which a new player starts.</summary>
public sealed class NewUserData
{
    public Player player = new();
    public Inventory inventory = new();
    public State state = new();
    public Version version = new();
}
