using Drossmere.Engine.Audio;

namespace Drossmere.Gallery.Sounds;

/// <summary>Writes what an app lets be heard into a file, as fast as the machine can, and measures it. The app's frames last a sixtieth of a second.</summary>
internal sealed class Recorder : IDisposable
{
    private const int FrameLength = SoundClip.Rate / 60;

    private readonly Mixer mixer;
    private readonly WaveFile file;
    private readonly float[] heard = new float[FrameLength * 2];
    private readonly short[] written = new short[FrameLength * 2];

    public Recorder(App app, string path)
    {
        file = new WaveFile(path, channels: 2);
        mixer = app.Get<Mixer>();
        mixer.HasOutput = true;
        app.Every(FramePhase.BeforeDrawing, Record);
    }

    public LoudnessMeter Loudness { get; } = new();

    public Spectrum Spectrum { get; } = new();

    /// <summary>The greatest step from one sample to the next: a click shows as a high one.</summary>
    public float Jump { get; private set; }

    public override string ToString() => FormattableString.Invariant(
        $"{Loudness.Loudness,6:0.0} {20 * Math.Log10(Loudness.Peak),6:0.0} {Spectrum.Width,6:0.0} {Spectrum.Share(2000, 4000),6:0.0} {Spectrum.Share(4000, 8000),6:0.0} {Spectrum.Share(8000, 22050),6:0.0} {Jump,6:0.00}");

    public void Dispose() => file.Dispose();

    private void Record()
    {
        mixer.CatchUp();
        var last = (heard[^2], heard[^1]);
        mixer.Mix(heard);
        for (var i = 0; i < heard.Length; i += 2)
        {
            Jump = MathF.Max(Jump, MathF.Max(MathF.Abs(heard[i] - last.Item1), MathF.Abs(heard[i + 1] - last.Item2)));
            last = (heard[i], heard[i + 1]);
            (written[i], written[i + 1]) = ((short)(heard[i] * short.MaxValue), (short)(heard[i + 1] * short.MaxValue));
        }

        Loudness.Add(heard);
        Spectrum.Add(heard);
        file.Write(written);
    }
}
