using Drossmere.Engine.Audio.Synthesis;

namespace Drossmere.Content.Sounds.Band;

/// <summary>Those who play the tune, and those who answer.</summary>
internal static class Melody
{
    private const float Loudness = 0.32f;

    public static void Sing(Stretch stretch, Tune tune, Instrument lead)
    {
        foreach (var (bar, note) in NotesOf(stretch, tune))
        {
            stretch.Play(lead, bar, note.Start, note.Length * 0.92, note.Key, Loudness, 0.2f);
        }
    }

    /// <summary>The chord's next note, at least a third below the tune, where it has time for it.</summary>
    public static void Answer(Stretch stretch, Tune tune, Instrument second)
    {
        foreach (var (bar, note) in NotesOf(stretch, tune).Where(static place => place.Note.Length > 1))
        {
            stretch.Play(second, bar, note.Start, note.Length * 0.9, tune.Chords[bar].From(note.Key - 3, -1), Loudness / 2, 0.7f);
        }
    }

    /// <summary>The tune itself, an octave below: somebody large sings along.</summary>
    public static void Growl(Stretch stretch, Tune tune)
    {
        foreach (var (bar, note) in NotesOf(stretch, tune))
        {
            stretch.Play(Instruments.Horn, bar, note.Start, note.Length * 0.9, note.Key - 12, Loudness / 2, 0.7f);
        }
    }

    /// <summary>Two high notes of the chord in each bar, once right and once left.</summary>
    public static void Drip(Stretch stretch, Tune tune, int beats)
    {
        const int Lowest = 74;
        foreach (var bar in stretch.Bars)
        {
            foreach (var (beat, side) in new[] { (1, 0.7f), (1 + (beats / 2), -0.6f) })
            {
                stretch.Play(Instruments.MusicBox, bar, beat, 1, tune.Chords[bar].From(Lowest + stretch.Roll(8), 1), 0.13f, side);
            }
        }
    }

    private static IEnumerable<(int Bar, TuneNote Note)> NotesOf(Stretch stretch, Tune tune) =>
        stretch.Bars.SelectMany(bar => tune.Bars[bar].Where(static note => note.Key > 0).Select(note => (bar, note)));
}
