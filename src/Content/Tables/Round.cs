namespace Drossmere.Content.Tables;

/// <summary>
/// A stretch of a house's life: in it every room open so far gains so many levels. Price and worth are those of the
/// last level of a middling room.
/// </summary>
public sealed record Round(int Levels, double Price, double Worth, int Residents, params Room[] NewRooms)
{
    /// <summary>When this room stands, there is one more resident.</summary>
    public Room? Joins { get; init; }
}
