using Drossmere.Content.Sounds.Band;
using Drossmere.Engine.Audio;
using Drossmere.Engine.Audio.Synthesis;
using static Drossmere.Content.Sounds.Instruments;

namespace Drossmere.Content.Sounds;

/// <summary>Short tunes that tell how something begins or ends.</summary>
internal static class Calls
{
    /// <summary>Half steps up to the key of all battles.</summary>
    private const int BattleKey = 5;

    public static IReadOnlyList<SoundClip> All { get; } =
    [
        new("News", 2, static () => Play(new Recording(2), Marimba, 150, "G5 G5 - E5 G5 - C6:2").Room(0.35f).Finish(peak: 0.3f)) { HasNotes = true },
        new("Won", 3, static () => Play(new Recording(3), Horn, 150, "G4 E5 D5 C5 E5 G5 C6:4", BattleKey).Room(0.35f).Finish(peak: 0.36f)),
        new("Lost", 5, static () => Effects.Yawn(Play(new Recording(5), Clarinet, 100, "G4 Eb5:3 D5:2 C5:4", BattleKey), 3).Room(0.3f).Finish(peak: 0.36f)),
    ];

    private static Recording Play(Recording tape, Instrument instrument, int tempo, string tune, int key = 0)
    {
        var eighth = 30.0 / tempo;
        foreach (var note in Tune.ReadBar(tune).Where(static note => note.Key > 0))
        {
            tape.Note(instrument, note.Start * eighth, note.Length * eighth * 0.92, Pitch.Of(note.Key + key), 0.4f);
        }

        return tape;
    }
}
