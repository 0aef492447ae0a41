/*
 * Renders one note and checks that it fades out before it ends.
 */
using Drossmere.Engine.Audio;
using Drossmere.Engine.Audio.Synthesis;

namespace Drossmere.Engine.Tests.Audio;

public sealed class RecordingTests
{
    [Fact]
    public void ABlownNoteEndsWithoutATick()
    {
        var flute = new Instrument { Overtones = [1, 0.3f], Attack = 0.06f, Sustain = 0.75f, Release = 0.07f };
        var samples = new Recording(2, isLoop: true).Note(flute, 0, 0.5, 523).Finish(peak: 1);
        // Only zeros follow the note, so the last other sample is its end.
        var last = Array.FindLastIndex(samples, static sample => sample != 0);
        Assert.InRange(last, SoundClip.Rate / 2, SoundClip.Rate);
        // 100 is about 0.3 percent of a short's range.
        Assert.All(samples[(last - 10)..], static sample => Assert.InRange(sample, -100, 100));
    }
}
