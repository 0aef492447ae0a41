using Drossmere.Engine.Audio;
using Drossmere.Engine.Audio.Synthesis;
using static Drossmere.Content.Sounds.Instruments;

namespace Drossmere.Content.Sounds;

/// <summary>Everything short that can be heard. Soft, wooden or woolly: this is a world of pillows.</summary>
internal static class Effects
{
    private static readonly string[][] Coins = [["G4", "C5"], ["A4", "D5"], ["C5", "E5"], ["D5", "G5"]];

    public static readonly IReadOnlyList<SoundClip> All =
    [
        Loop("Alert", 2.4, tape => tape
            .Note(Horn, 0, 0.5, Pitch.Of("G4"), 0.5f).Note(Horn, 0, 0.5, Pitch.Of("D4"), 0.3f)
            .Note(Horn, 0.6, 0.9, Pitch.Of("C5"), 0.5f).Note(Horn, 0.6, 0.9, Pitch.Of("E4"), 0.3f)
            .Room(0.3f), peak: 0.3f, inTune: true),
        Once("Boom", 1.1, tape => tape
            .Glide(0, 0.4, 240, 62, 0.7f, 0.8f)
            .Noise(0, 0.35, 900, 250, 1.6f)
            .Noise(0.06, 0.95, 3200, 900, 0.35f, width: 1.1f)
            .Room(0.25f), peak: 0.31f),
        Once("BuildCompleted", 1.6, tape => Tune(tape, MusicBox, 0.09, 0.5f, "C5", "E5", "G5", "C6")
            .Note(Marimba, 0.27, 0.5, Pitch.Of("C4"), 0.5f).Room(0.35f), peak: 0.37f, inTune: true),
        Loop("Building", 1.6, tape => Knock(Knock(Knock(tape, 0, 1), 0.4, 0.85f), 0.8, 1.1f).Noise(1.15, 0.3, 2400, 1500, 0.1f), peak: 0.23f, spread: 0.03f),
        Once("Chirp", 1.1, tape => tape
            .Glide(0, 0.09, 2900, 3800, 0.3f).Glide(0.13, 0.07, 3700, 3100, 0.26f)
            .Glide(0.25, 0.14, 3100, 4100, 0.28f, wobble: 0.03f, wobbleRate: 28)
            .Glide(0.44, 0.11, 3900, 2700, 0.2f).Room(0.35f)),
        Once("Close", 0.22, tape => tape.Glide(0, 0.13, 520, 300, 0.4f, 0.2f).Noise(0, 0.05, 1800, 900, 0.1f), peak: 0.19f),
        Once("Click", 0.12, tape => tape.Note(Marimba, 0, 0.08, Pitch.Of("G5"), 0.4f).Noise(0, 0.02, 2500, 1500, 0.12f), peak: 0.28f, spread: 0.03f),
        Once("Dao", 0.7, tape => tape
            .Noise(0, 0.18, 500, 2600, 0.35f)
            .Glide(0.16, 0.5, 210, 330, 0.5f, 0.6f, wobble: 0.16f, wobbleRate: 17), peak: 0.1f),
        Once("GetDiamond", 1.3, tape => Tune(tape, Glass, 0.07, 0.4f, "E6", "B6", "E7").Room(0.4f), peak: 0.25f, inTune: true),
        new("GetGold", 0.5, () => [.. Coins.SelectMany(static notes => Tune(new Recording(0.5), Marimba, 0.065, 0.45f, notes).Finish(peak: 0.22f))])
        {
            Takes = Coins.Length, HasNotes = true, SharedFor = 0.12,
        },
        Once("Gun", 0.4, tape => tape.Glide(0, 0.1, 420, 120, 0.7f, 0.3f).Noise(0, 0.12, 1500, 500, 0.5f).Noise(0.05, 0.3, 3000, 1500, 0.05f), peak: 0.21f, spread: 0.03f),
        Loop("Helicopter", 1.2, tape =>
        {
            for (var turn = 0; turn < 12; turn++)
            {
                tape.Noise(turn * 0.1, 0.1, 700, 300, 1).Glide(turn * 0.1, 0.09, 130, 90, 0.25f, 0.8f);
            }

            return tape;
        }),
        Once("Help", 1.1, tape => tape
            .Glide(0, 0.28, 430, 620, 0.5f, 0.9f, wobble: 0.01f)
            .Glide(0.36, 0.55, 640, 410, 0.5f, 0.9f, wobble: 0.025f).Room(0.3f), peak: 0.41f),
        Once("Open", 0.25, tape => tape.Glide(0, 0.12, 330, 620, 0.4f, 0.2f).Note(Marimba, 0.07, 0.1, Pitch.Of("E5"), 0.25f), peak: 0.28f, inTune: true),
        Loop("Speak", 2.4, Babble, peak: 0.12f),
        Once("Zombie", 2, tape => tape
            .Glide(0, 1.1, 150, 215, 0.5f, 0.8f, wobble: 0.02f, wobbleRate: 4)
            .Glide(1.05, 0.8, 210, 95, 0.45f, 0.8f, wobble: 0.03f, wobbleRate: 5)
            .Noise(0.2, 1.5, 700, 400, 0.12f), peak: 0.39f, spread: 0.03f),
        Once("Snore", 1.6, tape => tape.Noise(0, 0.7, 180, 320, 0.7f).Glide(0.8, 0.6, 520, 380, 0.12f), peak: 0.39f, spread: 0.03f),
        Once("Drum", 0.5, tape => tape.Glide(0, 0.3, 190, 110, 0.9f, 0.3f).Noise(0, 0.08, 900, 400, 0.4f), peak: 0.45f),
        Once("Fanfare", 1.4, tape => Tune(tape, Horn with { Decay = 0.3f }, 0.11, 0.32f, "G4", "C5", "E5")
            .Note(Horn, 0.36, 0.5, Pitch.Of("G5"), 0.36f).Note(Horn, 0.36, 0.5, Pitch.Of("C5"), 0.24f)
            .Note(Glass, 0.38, 0.3, Pitch.Of("G6"), 0.2f).Room(0.35f), peak: 0.36f, inTune: true),
        Loop("Drumming", 1.68, tape =>
        {
            foreach (var (beat, strength) in new[] { (0, 1f), (2, 0.5f), (3, 0.7f), (4, 1f), (6, 0.8f), (7, 0.5f) })
            {
                tape.Glide(beat * 0.21, 0.17, beat % 4 == 0 ? 210 : 290, 120, 0.8f * strength, 0.3f).Noise(beat * 0.21, 0.05, 1500, 600, 0.3f * strength);
            }

            return tape;
        }, peak: 0.4f),
        Once("DrumRoll", 1.7, tape =>
        {
            for (var beat = 0; beat < 22; beat++)
            {
                tape.Glide(beat * 0.06, 0.08, 240, 150, 0.2f + (beat * 0.025f), 0.3f).Noise(beat * 0.06, 0.03, 1600, 800, 0.1f + (beat * 0.01f));
            }

            return tape.Glide(1.34, 0.3, 190, 90, 1, 0.3f).Noise(1.34, 0.3, 5000, 2500, 0.3f);
        }, peak: 0.27f),
        Once("Charge", 0.3, tape => tape.Glide(0, 0.2, 320, 980, 0.4f, 0.3f).Note(Glass, 0.1, 0.1, Pitch.Of("E6"), 0.16f), peak: 0.26f, inTune: true),
        Once("Touchdown", 0.9, tape => tape.Glide(0, 0.22, 150, 62, 0.9f, 0.5f).Noise(0, 0.1, 900, 350, 0.5f).Noise(0.1, 0.7, 2600, 1200, 0.14f, width: 1.2f).Note(Marimba, 0.24, 0.12, Pitch.Of("G3"), 0.2f), peak: 0.31f),
        Once("Stamp", 0.35, tape => tape.Glide(0, 0.12, 180, 80, 0.9f, 0.4f).Noise(0, 0.05, 1200, 500, 0.5f), peak: 0.37f),
        Once("WheelTick", 0.08, tape => Knock(tape, 0, 2.2f), peak: 0.3f),
        Once("ChestOpen", 1.6, tape => tape.Glide(0, 0.42, 190, 340, 0.32f, 0.9f, wobble: 0.09f, wobbleRate: 26).Noise(0.42, 0.12, 700, 300, 0.5f)
            .Note(Glass, 0.5, 0.4, Pitch.Of("C6"), 0.3f).Note(Glass, 0.58, 0.4, Pitch.Of("G6"), 0.3f).Note(Glass, 0.66, 0.4, Pitch.Of("C7"), 0.3f).Note(Glass, 0.76, 0.4, Pitch.Of("E7"), 0.26f)
            .Room(0.4f), peak: 0.28f, inTune: true),
        Once("Splash", 0.6, tape => tape.Noise(0, 0.22, 2600, 900, 0.6f).Glide(0.05, 0.1, 420, 900, 0.2f, 0.4f).Glide(0.17, 0.09, 500, 1100, 0.16f, 0.4f), peak: 0.4f),
        Once("AlarmClock", 0.7, tape =>
        {
            for (var stroke = 0; stroke < 9; stroke++)
            {
                tape.Note(Glass, stroke * 0.055, 0.08, Pitch.Of(stroke % 2 == 0 ? "E6" : "G6"), 0.3f);
            }

            return tape.Noise(0, 0.05, 1800, 700, 0.3f);
        }, peak: 0.36f, inTune: true),
        Once("Chime", 0.9, tape => Tune(tape, Glass, 0.06, 0.3f, "G5", "D6", "B6").Room(0.35f), peak: 0.34f, inTune: true),
        Once("Yawn", 1.9, static tape => Yawn(tape, 0).Room(0.25f), peak: 0.5f),
        Once("Whistle", 0.9, tape => tape.Glide(0, 0.3, 900, 1500, 0.3f).Glide(0.35, 0.45, 1500, 1050, 0.3f).Room(0.3f), peak: 0.4f),
    ];

    public static Recording Yawn(Recording tape, double start) => tape
        .Glide(start, 0.7, 240, 430, 0.45f, 0.9f, wobble: 0.01f, wobbleRate: 4)
        .Glide(start + 0.66, 1.1, 430, 130, 0.5f, 0.9f, wobble: 0.02f, wobbleRate: 5)
        .Noise(start + 0.1, 1.6, 600, 300, 0.14f);

    /// <summary>What is heard often, or hums, has a lower <paramref name="peak"/>: it lies over the music and does not drown it.</summary>
    /// <param name="inTune">It has notes, which are written in C and follow the music.</param>
    /// <param name="spread">How far apart its heights are when it is heard again and again.</param>
    private static SoundClip Once(string name, double seconds, Func<Recording, Recording> play, float peak = 0.7f, bool inTune = false, float spread = 0) =>
        new(name, seconds, () => play(new Recording(seconds)).Finish(peak: peak)) { HasNotes = inTune, Spread = spread };

    private static SoundClip Loop(string name, double seconds, Func<Recording, Recording> play, float peak = 0.5f, bool inTune = false, float spread = 0) =>
        new(name, seconds, () => play(new Recording(seconds, isLoop: true)).Finish(peak: peak)) { IsLoop = true, HasNotes = inTune, Spread = spread };

    private static Recording Tune(Recording tape, Instrument instrument, double step, float loudness, params ReadOnlySpan<string> notes)
    {
        for (var i = 0; i < notes.Length; i++)
        {
            tape.Note(instrument, i * step, 0.3, Pitch.Of(notes[i]), loudness);
        }

        return tape;
    }

    /// <summary>A hammer on a plank.</summary>
    private static Recording Knock(Recording tape, double time, float height) => tape
        .Note(Marimba with { Decay = 0.05f, Touch = 0.5f }, time, 0.05, 340 * height, 0.7f)
        .Glide(time, 0.07, 170 * height, 120 * height, 0.5f);

    /// <summary>Somebody talks, friendly, in no language.</summary>
    private static Recording Babble(Recording tape)
    {
        ReadOnlySpan<double> syllables = [300, 340, 280, 0, 360, 320, 380, 300, 0, 270, 330, 290, 350, 310, 260, 0];
        for (var i = 0; i < syllables.Length; i++)
        {
            if (syllables[i] > 0)
            {
                tape.Glide(i * 0.15, 0.13, syllables[i], syllables[i] * (i % 3 == 0 ? 1.15 : 0.9), 0.35f, 0.9f);
            }
        }

        return tape;
    }
}
