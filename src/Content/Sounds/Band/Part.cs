namespace Drossmere.Content.Sounds.Band;

/// <summary>What is played over the chords.</summary>
public enum Theme
{
    A,
    B,

    /// <summary>Only a few high drops.</summary>
    Drops,

    /// <summary>Not even chords: eight bars in which the air is heard.</summary>
    Silence,
}

/// <summary>How eight bars are played: by which of the song's leads, with drums or without, and whether a second one answers.</summary>
public readonly record struct Part(Theme Theme, int Lead = 0, bool HasDrums = true, bool IsAnswered = false)
{
    /// <summary>Each time round, the next lead begins.</summary>
    public static IReadOnlyList<Part> Usual { get; } =
    [
        new(Theme.A, Lead: 0, HasDrums: false),
        new(Theme.A, Lead: 1),
        new(Theme.B, Lead: 0),
        new(Theme.Drops),
        new(Theme.B, Lead: 1, IsAnswered: true),
        new(Theme.A, Lead: 0, IsAnswered: true),
        new(Theme.A, Lead: 2, HasDrums: false),
        new(Theme.Silence),
    ];
}
