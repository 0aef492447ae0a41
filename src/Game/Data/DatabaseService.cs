using Drossmere.Game.Core;

namespace Drossmere.Game.Data;

/// <summary>Owns the player's documents.</summary>
public sealed class DatabaseService
{
    public static DatabaseService Instance => App.Current.Get<DatabaseService>();

    public Player Player { get; private set; } = new();

    public Inventory Inventory { get; private set; } = new();

    public State State { get; private set; } = new();

    /// <summary>True when the documents are those of a new player.</summary>
    public bool Load() => true;

    /// <summary>Marks a document for writing.</summary>
    public void Update(MarkableObject document)
    {
    }

    public void Shutdown()
    {
    }
}
