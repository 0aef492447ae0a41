namespace Drossmere.Game.Presentation.Audio;

/// <summary>What the music knows of the game. The game writes it down, and the band looks at it when it composes what comes next.</summary>
public sealed class Mood
{
    public float Hour { get; set; } = 12;

    /// <summary>Share of the house that is built.</summary>
    public float House { get; set; } = 1;

    /// <summary>A boss fights along.</summary>
    public bool HasBoss { get; set; }

    public bool IsNight => Hour is >= 20 or < 5;
}
