using Drossmere.Content.Sounds;
using Drossmere.Engine.Audio;

namespace Drossmere.Gallery.Sounds;

/// <summary>Writes every sound and song into a file of its own, and says what can be told without ears.</summary>
internal static class SoundFiles
{
    public static void Write(string folder)
    {
        Directory.CreateDirectory(folder);
        SoundCatalogue.Register(App.Current.Resources);
        Console.WriteLine("name                   seconds  peak   rms   jump  bright");
        foreach (var path in App.Current.Resources.PathsOf<SoundClip>())
        {
            var clip = App.Current.Resources.Load<SoundClip>(path)!;
            var samples = clip.Prepare().GetAwaiter().GetResult();
            Save(Path.Combine(folder, clip.Name + ".wav"), clip, samples);
            Console.WriteLine(Describe(clip, samples));
        }
    }

    /// <summary>Peak and loudness, the greatest jump between two samples (a click shows as a high one), and the share of high tones.</summary>
    private static string Describe(SoundClip clip, short[] samples)
    {
        var (peak, power, jump, change) = (0.0, 0.0, 0.0, 0.0);
        for (var i = clip.Channels; i < samples.Length; i++)
        {
            var (now, before) = (samples[i] / 32767.0, samples[i - clip.Channels] / 32767.0);
            peak = Math.Max(peak, Math.Abs(now));
            power += now * now;
            jump = Math.Max(jump, Math.Abs(now - before));
            change += (now - before) * (now - before);
        }

        var seam = Math.Abs(samples[0] - samples[^clip.Channels]) / 32767.0;
        return FormattableString.Invariant($"{clip.Name,-22} {clip.Seconds,7:0.00} {peak,5:0.00} {Math.Sqrt(power / samples.Length),5:0.000} {Math.Max(jump, seam),5:0.00} {Math.Sqrt(change / power),6:0.00}");
    }

    private static void Save(string path, SoundClip clip, short[] samples)
    {
        using var file = new BinaryWriter(File.Create(path));
        file.Write("RIFF"u8);
        file.Write(36 + (samples.Length * 2));
        file.Write("WAVEfmt "u8);
        file.Write(16);
        file.Write((short)1);
        file.Write((short)clip.Channels);
        file.Write(SoundClip.Rate);
        file.Write(SoundClip.Rate * clip.Channels * 2);
        file.Write((short)(clip.Channels * 2));
        file.Write((short)16);
        file.Write("data"u8);
        file.Write(samples.Length * 2);
        foreach (var sample in samples)
        {
            file.Write(sample);
        }
    }
}
