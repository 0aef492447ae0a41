using Drossmere.Engine.Audio;
using Drossmere.Engine.Audio.Synthesis;

namespace Drossmere.Content.Sounds;

/// <summary>What is in the air around a house, so softly that it is missed only when it is gone. The loops have lengths that never meet.</summary>
internal static class Air
{
    private static readonly Instrument Cricket = new() { Overtones = [1], Attack = 0.008f, Sustain = 1, Release = 0.008f };

    public static IReadOnlyList<SoundClip> All { get; } =
    [
        Loop("Wind", 11, 0.05f, static tape =>
        {
            for (var gust = 0; gust < 6; gust++)
            {
                tape.Breath(gust * 1.85, 5, 300 + (gust * 37 % 90), 500 - (gust * 53 % 120), 1, Side(gust), width: 0.9f);
            }
        }),
        Loop("Waves", 13, 0.045f, static tape =>
        {
            for (var wave = 0; wave < 3; wave++)
            {
                tape.Breath(wave * 4.3, 5.8, 420, 1300, 1, (wave - 1) * 0.6f, width: 1.2f)
                    .Breath((wave * 4.3) + 2.4, 4, 2600, 1500, 0.35f, (1 - wave) * 0.6f, width: 1.2f);
            }
        }),
        Loop("Crickets", 7, 0.02f, static tape =>
        {
            for (var call = 0; call < 8; call++)
            {
                for (var beep = 0; beep < 3; beep++)
                {
                    tape.Note(Cricket, (call * 0.87) + (beep * 0.055), 0.03, call % 2 == 0 ? 3900 : 3500, 0.3f, Side(call));
                }
            }
        }),
    ];

    private static float Side(int number) => number % 2 == 0 ? -0.6f : 0.6f;

    private static SoundClip Loop(string name, double seconds, float peak, Action<Recording> play) => new(
        name,
        seconds,
        () =>
        {
            var tape = new Recording(seconds, isLoop: true);
            play(tape);
            return tape.Finish(channels: 2, peak);
        },
        channels: 2) { IsLoop = true };
}
