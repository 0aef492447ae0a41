using Drossmere.Engine.Audio.Synthesis;

namespace Drossmere.Content.Sounds.Band;

/// <summary>The bars that are being recorded. Nobody plays quite evenly, nor quite in time.</summary>
internal sealed class Stretch(Recording tape, Song song, int firstBar, Random dice)
{
    /// <summary>Bars that are composed at a time.</summary>
    public const int Length = 4;

    private const int LastBar = 7;

    /// <summary>Share by which a note is louder or softer, and seconds by which it is early or late.</summary>
    private const float Unevenness = 0.12f;
    private const double Lateness = 0.005;

    public IEnumerable<int> Bars => Enumerable.Range(firstBar, Length);

    public void Play(Instrument instrument, int bar, int beat, double eighths, int key, float loudness, float side) =>
        tape.Note(instrument, TimeOf(bar, beat), eighths * song.Eighth, Pitch.Of(key + song.Key), Touch(bar, loudness), side);

    public void Strike(int bar, int beat, Action<Recording, double, float> drum, float loudness) => drum(tape, TimeOf(bar, beat), Touch(bar, loudness));

    /// <summary>A number below <paramref name="end"/>.</summary>
    public int Roll(int end) => dice.Next(end);

    private double TimeOf(int bar, int beat) =>
        Math.Max(0, ((((bar - firstBar) * song.Beats) + beat + (beat % 2 * song.Swing)) * song.Eighth) + (Lateness * Chance()));

    /// <summary>The middle bars are louder than the first and the last.</summary>
    private float Touch(int bar, float loudness) => loudness * (0.85f + (0.2f * MathF.Sin(MathF.PI * bar / LastBar))) * (1 + (Unevenness * (float)Chance()));

    /// <summary>From -1 to 1.</summary>
    private double Chance() => (dice.NextDouble() * 2) - 1;
}
