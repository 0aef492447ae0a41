using Drossmere.Engine.Audio.Synthesis;
using static Drossmere.Content.Sounds.Instruments;

namespace Drossmere.Content.Sounds.Band;

/// <summary>A song: two tunes of eight bars each, and how the band plays them. Its patterns have a sign for each eighth of a bar; a dot rests.</summary>
public sealed record Song(string Name)
{
    /// <summary>Beats a minute, each two eighths long.</summary>
    public required int Tempo { get; init; }

    public required Tune A { get; init; }

    /// <summary>A song without a second tune plays the first again.</summary>
    public Tune? B { get; init; }

    /// <summary>They take the tune in turns.</summary>
    public required Instrument[] Leads { get; init; }

    public Instrument Strummer { get; init; } = Ukulele;

    /// <summary>Where the chords on the beat are heard, from -1, left, to 1, right; those off it are nearer to the middle.</summary>
    public float StrummerSide { get; init; } = -0.75f;

    /// <summary>Which notes of the chord are heard, 0 being the lowest.</summary>
    public required string Chords { get; init; }

    /// <summary>The chord's root (R), its fifth (5), the octave (o), or the half step that leads to the next root (a).</summary>
    public required string Bass { get; init; }

    /// <summary>A soft kick (k), a tap on the rim (t), a shaker (s), and a louder one (S).</summary>
    public required string Drums { get; init; }

    /// <summary>How late the second eighth of each pair comes, as a share of it.</summary>
    public float Swing { get; init; }

    /// <summary>Half steps by which everything is moved.</summary>
    public int Key { get; init; }

    /// <summary>Half steps from C to the key in which effects are heard with it; none if they stay as they are.</summary>
    public int? Home { get; init; }

    /// <summary>So that all songs are equally loud.</summary>
    public required float Gain { get; init; }

    /// <summary>Everybody plays, whatever the hour and however empty the house.</summary>
    public bool HasWholeBand { get; init; }

    public IReadOnlyList<Part> Form { get; init; } = Part.Usual;

    /// <summary>Eighths in a bar.</summary>
    public int Beats => Chords.Length;

    /// <summary>Seconds.</summary>
    public double Eighth => 30.0 / Tempo;

    /// <summary>Seconds that are composed at a time.</summary>
    public double StretchLength => Stretch.Length * Beats * Eighth;
}
