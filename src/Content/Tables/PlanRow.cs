namespace Drossmere.Content.Tables;

/// <summary>
/// A row of cells of a building, from left to right: its storey, its depth (0 behind, below 0 in front), its rooms.
/// Null leaves a gap. The row stands with its middle at 0 unless <see cref="From"/> tells where it begins.
/// </summary>
public sealed record PlanRow(int Storey, int Depth, params Room?[] Rooms)
{
    public int? From { get; init; }

    public int Left => From ?? -(Rooms.Length / 2);
}
