using System.Globalization;
using Drossmere.Engine.Audio.Synthesis;

namespace Drossmere.Content.Sounds.Band;

/// <summary>A note of a tune: its key, 0 for a rest, and where in its bar it stands and how long, in eighths.</summary>
public readonly record struct TuneNote(int Key, int Start, int Length);

/// <summary>
/// Eight bars of a song, written as on a sheet: a line of chords, one a bar, and below it the tune, its bars divided by
/// strokes. A note has its length in eighths, as in "E5:2 G5 -:3", in which the dash is a rest.
/// </summary>
public sealed class Tune
{
    public Tune(string sheet)
    {
        var lines = sheet.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries).Chunk(2).ToArray();
        Chords = [.. lines.SelectMany(static pair => pair[0].Split(' ', StringSplitOptions.RemoveEmptyEntries)).Select(Chord.Read)];
        Bars = [.. lines.SelectMany(static pair => pair[1].Split('|')).Select(ReadBar)];
    }

    public IReadOnlyList<Chord> Chords { get; }

    public IReadOnlyList<IReadOnlyList<TuneNote>> Bars { get; }

    public static IReadOnlyList<TuneNote> ReadBar(string bar)
    {
        var (notes, start) = (new List<TuneNote>(), 0);
        foreach (var note in bar.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var parts = note.Split(':');
            var length = parts.Length > 1 ? int.Parse(parts[1], CultureInfo.InvariantCulture) : 1;
            notes.Add(new TuneNote(parts[0] == "-" ? 0 : Pitch.KeyOf(parts[0]), start, length));
            start += length;
        }

        return notes;
    }
}
