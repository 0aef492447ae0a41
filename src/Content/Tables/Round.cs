namespace Drossmere.Content.Tables;

/// <summary>
/// A stretch of a house's life: in it its new rooms gain so many levels, and half of the older ones too. The last
/// level of a middling room costs the price, which the house then earns in so many seconds.
/// </summary>
public sealed record Round(int Levels, double Price, double Wait, int Residents, params Room[] NewRooms)
{
    /// <summary>Levels that an older room gains, when they are not as many.</summary>
    public int Older { get; init; } = Levels;

    /// <summary>When this room stands, there is one more resident.</summary>
    public Room? Joins { get; init; }
}
