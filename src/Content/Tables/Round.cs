namespace Drossmere.Content.Tables;

/// <summary>
/// A stretch of a house's life: in it its new rooms gain so many levels, and half of the older ones too. Price and worth
/// are those of the last level of a middling room.
/// </summary>
public sealed record Round(int Levels, double Price, double Worth, int Residents, params Room[] NewRooms)
{
    /// <summary>Levels that an older room gains, when they are not as many.</summary>
    public int Older { get; init; } = Levels;

    /// <summary>When this room stands, there is one more resident.</summary>
    public Room? Joins { get; init; }
}
