using System.Globalization;
using Drossmere.Engine.Audio;
using Drossmere.Engine.Audio.Synthesis;

namespace Drossmere.Content.Sounds;

/// <summary>
/// A short piece that runs in a circle: a chord a bar, a tune over it, and a band that makes up its own part. The tune
/// names its notes with their length in eighths, as in "E5:2 G5 -:3", bars divided by a stroke.
/// </summary>
internal sealed record Song(string Name, int Tempo, string Chords, string Tune)
{
    public Instrument Lead { get; init; } = Instruments.Marimba;

    public Instrument Accompaniment { get; init; } = Instruments.Ukulele;

    /// <summary>Which notes of the chord, counted upwards, the accompaniment plays on each eighth; a dot rests.</summary>
    public string Pattern { get; init; } = "0.213.21";

    /// <summary>Half steps by which everything is moved.</summary>
    public int Key { get; init; }

    /// <summary>Loudness of the brush that keeps time.</summary>
    public float Brush { get; init; } = 0.05f;

    /// <summary>How late the second eighth of each pair comes, as a share of it.</summary>
    public float Swing { get; init; } = 0.12f;

    public float Peak { get; init; } = 0.55f;

    private string[] Bars => Chords.Split(' ');

    private int Beats => Pattern.Length;

    private double Eighth => 30.0 / Tempo;

    public SoundClip ToClip() => new(Name, Bars.Length * Beats * Eighth, Play, channels: 2) { IsLoop = true };

    /// <summary>Keys of a chord by its name: C, Am, F#m, G7, Bbmaj.</summary>
    private static int[] ChordOf(string name)
    {
        var root = name.Length > 1 && name[1] is '#' or 'b' ? name[..2] : name[..1];
        var kind = name[root.Length..];
        var low = Pitch.KeyOf(root + "3");
        low -= low > 55 ? 12 : 0;
        return kind switch
        {
            "m" => [low, low + 7, low + 12, low + 15],
            "7" => [low, low + 4, low + 10, low + 16],
            "maj" => [low, low + 7, low + 11, low + 16],
            _ => [low, low + 7, low + 12, low + 16],
        };
    }

    private short[] Play()
    {
        var tape = new Recording(Bars.Length * Beats * Eighth, isLoop: true);
        for (var bar = 0; bar < Bars.Length; bar++)
        {
            Accompany(tape, bar);
        }

        Sing(tape);
        return tape.Room(0.35f).Finish(channels: 2, Peak);
    }

    private double TimeOf(int eighth) => (eighth + (eighth % 2 * Swing)) * Eighth;

    private void Accompany(Recording tape, int bar)
    {
        var chord = ChordOf(Bars[bar]);
        for (var beat = 0; beat < Beats; beat++)
        {
            var time = TimeOf((bar * Beats) + beat);
            if (beat == 0 || beat == Beats / 2)
            {
                tape.Note(Instruments.Bass, time, Eighth * 3, Pitch.Of(chord[beat == 0 ? 0 : 1] - 12 + Key), beat == 0 ? 0.42f : 0.3f);
            }

            if (Pattern[beat] != '.')
            {
                tape.Note(Accompaniment, time, Eighth * 1.5, Pitch.Of(chord[Pattern[beat] - '0'] + 12 + Key), 0.17f, beat % 2 == 0 ? -0.35f : -0.2f);
            }

            if (Brush > 0)
            {
                tape.Noise(time, 0.09, 6500, 4500, beat % 4 == 2 ? Brush * 1.6f : Brush * 0.7f, 0.3f);
            }
        }
    }

    private void Sing(Recording tape)
    {
        var eighth = 0;
        foreach (var note in Tune.Split([' ', '|'], StringSplitOptions.RemoveEmptyEntries))
        {
            var parts = note.Split(':');
            var length = parts.Length > 1 ? int.Parse(parts[1], CultureInfo.InvariantCulture) : 1;
            if (parts[0] != "-")
            {
                tape.Note(Lead, TimeOf(eighth), length * Eighth * 0.92, Pitch.Of(Pitch.KeyOf(parts[0]) + Key), 0.34f, 0.15f);
            }

            eighth += length;
        }

        if (eighth != Bars.Length * Beats)
        {
            throw new InvalidOperationException($"The tune of {Name} has {eighth} eighths for {Bars.Length * Beats}.");
        }
    }
}
