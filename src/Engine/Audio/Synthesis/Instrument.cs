namespace Drossmere.Engine.Audio.Synthesis;

/// <summary>How a note sounds: its overtones, and how they come and go.</summary>
public sealed record Instrument
{
    /// <summary>Loudness of each tone of the mixture.</summary>
    public required float[] Overtones { get; init; }

    /// <summary>Height of each tone, the note being 1; a plain series 1, 2, 3 when left out. Bells and bars differ from it.</summary>
    public float[]? Ratios { get; init; }

    /// <summary>Seconds until the note is at its loudest.</summary>
    public float Attack { get; init; } = 0.004f;

    /// <summary>Seconds in which a struck or plucked note falls to a third.</summary>
    public float Decay { get; init; } = 0.4f;

    /// <summary>Share of loudness that a blown or bowed note keeps while it lasts.</summary>
    public float Sustain { get; init; }

    /// <summary>Seconds that the note rings on after its end.</summary>
    public float Release { get; init; } = 0.12f;

    /// <summary>How much sooner high overtones fade than the note itself.</summary>
    public float Softness { get; init; } = 0.6f;

    /// <summary>Trembling of the loudness, as a share of it.</summary>
    public float Tremolo { get; init; }

    /// <summary>Loudness of a short rustle at the beginning: a finger on the string, a mallet on the bar.</summary>
    public float Touch { get; init; }
}
