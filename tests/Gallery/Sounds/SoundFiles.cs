using Drossmere.Content.Sounds;
using Drossmere.Engine.Audio;
using Drossmere.Game.Presentation.Audio;

namespace Drossmere.Gallery.Sounds;

/// <summary>Writes every effect into a file of its own, and of each song what is played in three minutes by day and in one by night. Says what can be told without ears.</summary>
internal static class SoundFiles
{
    public static void Write(string folder)
    {
        Directory.CreateDirectory(folder);
        WriteEffects(folder);
        Console.WriteLine("\nsong                         LUFS   peak  sides  2-4 k  4-8 k   >8 k   jump   (dB; high tones against all)");
        foreach (var name in SoundCatalogue.Music)
        {
            Play(folder, name, "", hour: 12, minutes: 3);
            Play(folder, name, "-night", hour: 23, minutes: 1);
        }
    }

    private static void WriteEffects(string folder)
    {
        using var app = Silent();
        Console.WriteLine("effect                 seconds  peak   rms   jump  bright");
        foreach (var name in SoundCatalogue.Effects)
        {
            var clip = app.Resources.Load<SoundClip>($"Sounds/{name}")!;
            var samples = clip.Prepare().GetAwaiter().GetResult();
            using var file = new WaveFile(Path.Combine(folder, name + ".wav"), clip.Channels);
            file.Write(samples);
            Console.WriteLine(Describe(clip, samples));
        }
    }

    private static void Play(string folder, string name, string suffix, float hour, double minutes)
    {
        using var app = Silent();
        app.Get<Mood>().Hour = hour;
        using var recorder = new Recorder(app, Path.Combine(folder, name + suffix + ".wav"));
        new SceneObject(name).Add(new AudioSource { Clip = app.Resources.Load<SoundClip>($"Sounds/{name}"), IsLooped = true }).Play();
        for (var frame = 0; frame < minutes * 60 * 60; frame++)
        {
            app.Frame(1.0 / 60);
        }

        Console.WriteLine($"{name + suffix,-26} {recorder}");
    }

    private static App Silent()
    {
        var app = new App(new AppFolders(Path.GetTempPath(), AppContext.BaseDirectory));
        SoundCatalogue.Register(app.Resources);
        return app;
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
}
