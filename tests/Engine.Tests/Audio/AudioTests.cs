/*
 * Drives one AudioSource in two ways. Without an output, App.Frame alone moves the playing time,
 * so tests run frames and read Time. With HasOutput set, the tests pull sound themselves through
 * Mixer.Mix and judge the levels in the buffer. HearStretch does this for one second of
 * two-channel sound and turns the level back into the small number that the clip was made with.
 */
using Drossmere.Engine.Audio;

namespace Drossmere.Engine.Tests.Audio;

public sealed class AudioTests : EngineTest
{
    private readonly AudioSource source;

    public AudioTests()
    {
        // One second at a constant level, so a change in the mixed sound comes from the mixer and
        // not from the clip.
        var samples = Enumerable.Repeat((short)16000, SoundClip.Rate).ToArray();
        source = new SceneObject("bell").Add(new AudioSource { Clip = new SoundClip("bell", 1, () => samples) });
    }

    private Mixer Mixer => App.Get<Mixer>();

    [Fact]
    public void KeepsTimeWithoutADevice()
    {
        source.Play();
        Run(0.5);
        Assert.True(source.IsPlaying);
        Assert.Equal(0.5, source.Time, 1);

        // Half a second of the clip is left here, so two seconds of frames would end it if the
        // pause did not hold it.
        Mixer.IsPaused = true;
        Run(2);
        Assert.True(source.IsPlaying);

        source.IgnoresPause = true;
        Run(0.6);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void ALoopGoesOnAndAStoppedSoundStartsAnew()
    {
        source.IsLooped = true;
        source.Play();
        Run(3.4);
        Assert.True(source.IsPlaying);
        // Three whole rounds of the one-second clip are over, which leaves 3.4 - 3 = 0.4.
        Assert.Equal(0.4, source.Time, 1);

        source.Stop();
        Assert.False(source.IsPlaying);
        source.Play();
        Assert.Equal(0, source.Time, 1);

        source.IsLooped = false;
        // This runs the sound to its end. A Time set after that is where the next Play begins,
        // while Play after Stop begins at 0.
        Run(2);
        source.Time = 0.3;
        source.Play();
        Assert.Equal(0.3, source.Time, 1);
        source.Time = 0.6;
        Assert.Equal((true, 0.6), (source.IsPlaying, Math.Round(source.Time, 1)));
    }

    [Fact]
    public void LoudnessNeverJumps()
    {
        Assert.True(SpinWait.SpinUntil(() => source.Clip!.Prepare().IsCompleted, TimeSpan.FromSeconds(20)));
        Mixer.HasOutput = true;
        source.Volume = 0.5f;
        source.Play();
        var buffer = new float[512];
        Mixer.Mix(buffer);
        // 16000 / 32768 is about 0.49, and half the volume makes it 0.24.
        Assert.Equal(0.24f, buffer[0], 2);

        source.Stop();
        Mixer.Mix(buffer);
        // The channels alternate in the buffer, so a step of two compares neighbouring samples of
        // the same channel.
        for (var i = 2; i < buffer.Length; i += 2)
        {
            Assert.True(MathF.Abs(buffer[i] - buffer[i - 2]) < 0.01f);
        }

        Assert.Equal(0, buffer[^1], 2);
    }

    [Fact]
    public void MusicIsComposedWhileItPlaysAndForgottenAfterwards()
    {
        var (made, begun) = (0, 0);
        using var mayCompose = new ManualResetEventSlim(true);
        source.Clip = new Music("song", 1, (heard, free) =>
        {
            mayCompose.Wait();
            begun += heard == null ? 1 : 0;
            return [.. Enumerable.Repeat((short)(1000 * ++made), SoundClip.Rate * 2)];
        });
        source.IsLooped = true;
        Mixer.HasOutput = true;
        source.Play();

        Assert.Equal(1, HearStretch());
        // The second stretch has been composed by now, but the third has to wait. With nothing to
        // follow it, the second is heard once more before 3 and 4.
        mayCompose.Reset();
        Assert.Equal(2, HearStretch(isInTime: false));
        mayCompose.Set();
        Assert.Equal([2, 3, 4], [HearStretch(), HearStretch(), HearStretch()]);

        source.Stop();
        HearStretch();
        source.Play();
        HearStretch();
        Assert.Equal(2, begun);
    }

    [Fact]
    public void WhatIsHeardOftenHasSeveralTakes()
    {
        var samples = new[] { 1000, 2000 }.SelectMany(static loud => Enumerable.Repeat((short)loud, SoundClip.Rate)).ToArray();
        source.Clip = new SoundClip("coin", 1, () => samples) { Takes = 2, SharedFor = 0.12 };
        Mixer.HasOutput = true;
        var heard = new List<int>();
        for (var i = 0; i < 3; i++)
        {
            source.Play();
            heard.Add(HearStretch());
        }

        Assert.Equal([1, 2, 1], heard);
        // The short buffer holds 0.05 seconds. A second Play that soon is within SharedFor and
        // does not start the sound anew.
        source.Play();
        var buffer = new float[SoundClip.Rate / 10];
        Mixer.Mix(buffer);
        source.Play();
        Assert.Equal(0.05, source.Time, 2);
    }

    [Fact]
    public void EffectsAreInTuneWithTheMusic()
    {
        new SceneObject("song").Add(new AudioSource { Clip = new Music("song", 10, static (_, _) => []) { Key = 12 }, IsLooped = true }).Play();
        source.Clip = new SoundClip("chime", 1, static () => []) { HasNotes = true };
        source.Play();
        Run(0.25);
        // Key 12 is an octave up, which doubles the speed: 0.25 seconds of frames move the chime
        // by 0.5.
        Assert.Equal(0.5, source.Time, 1);
    }

    private int HearStretch(bool isInTime = true)
    {
        // First what is heard now is made, then what follows.
        Mixer.CatchUp();
        App.Frame(0.01);
        if (isInTime)
        {
            Mixer.CatchUp();
        }

        var buffer = new float[SoundClip.Rate * 2];
        Mixer.Mix(buffer);
        // Sample 5000 lies well behind the start, where the volume may still be rising. A clip
        // level of 2000 gives 2.
        return (int)MathF.Round(buffer[5000] * short.MaxValue / 1000);
    }
}
