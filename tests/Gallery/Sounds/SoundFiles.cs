/*
 * Writes effects and songs as sound files and prints figures about them. Effects are taken as
 * finished samples and share one app. A song is heard only while an app runs, so Play makes a new
 * app for each recording, steps it frame by frame and lets a Recorder catch the sound. Remember
 * comes last and keeps one app for all songs, because it looks at what piles up in memory.
 */
using Drossmere.Content.Sounds;
using Drossmere.Content.Sounds.Band;
using Drossmere.Engine.Audio;
using Drossmere.Game.Presentation.Audio;

namespace Drossmere.Gallery.Sounds;

/// <summary>Writes every effect into a file of its own, and of each song three minutes by day, one by night and one in an empty house. Says what can be told without ears.</summary>
internal static class SoundFiles
{
    public static void Write(string folder)
    {
        Directory.CreateDirectory(folder);
        WriteEffects(folder);
        Console.WriteLine("\nsong                         LUFS   peak  sides  2-4 k  4-8 k   >8 k   jump   (dB; high tones against all)");
        foreach (var song in Songs.All)
        {
            Play(folder, song, "", minutes: 3);
            // A song with HasWholeBand gets the day's file alone. For the others one value is
            // changed at a time, hour 23 or house 0, against 12 and 1 by day.
            if (!song.HasWholeBand)
            {
                Play(folder, song, "-night", hour: 23);
                Play(folder, song, "-empty", house: 0);
            }
        }

        Remember();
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

    private static void Play(string folder, Song song, string suffix, double minutes = 1, float hour = 12, float house = 1)
    {
        using var app = Silent();
        var name = song.Name + suffix;
        (app.Get<Mood>().Hour, app.Get<Mood>().House) = (hour, house);
        // The recorder is there before the song starts, so the beginning is not lost. It is also
        // disposed before the app, which completes the file's head.
        using var recorder = new Recorder(app, Path.Combine(folder, name + ".wav"));
        new SceneObject(name).Add(new AudioSource { Clip = app.Resources.Load<SoundClip>($"Sounds/{song.Name}"), IsLooped = true }).Play();
        // Minutes times 60 seconds times 60 frames: three minutes are 10,800 frames.
        for (var frame = 0; frame < minutes * 60 * 60; frame++)
        {
            app.Frame(1.0 / 60);
        }

        Console.WriteLine($"{name,-26} {recorder}");
    }

    /// <summary>Plays one song after another in the same game, and tells what memory they take.</summary>
    private static void Remember()
    {
        using var app = Silent();
        app.Get<Mixer>().HasOutput = true;
        // Taken once, before the first song, so each printed figure includes what earlier songs
        // still hold. The forced collections keep garbage out of it.
        var before = GC.GetTotalMemory(forceFullCollection: true);
        var heard = new float[SoundClip.Rate * 2];
        foreach (var song in Songs.All)
        {
            var player = new SceneObject(song.Name).Add(new AudioSource { Clip = app.Resources.Load<SoundClip>($"Sounds/{song.Name}"), IsLooped = true });
            player.Play();
            // Each round runs one frame but mixes a whole second for both sides, so thirty rounds
            // give half a minute of sound.
            for (var second = 0; second < 30; second++)
            {
                app.Frame(1.0 / 60);
                app.Get<Mixer>().CatchUp();
                app.Get<Mixer>().Mix(heard);
            }

            Console.WriteLine(FormattableString.Invariant($"With {song.Name} music takes {(GC.GetTotalMemory(forceFullCollection: true) - before) / 1e6:0.0} MB"));
            player.Stop();
        }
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
        // The loop starts at clip.Channels so that each sample has one before it on the same side:
        // in stereo, sample 2 is compared with sample 0.
        var (peak, power, jump, change) = (0.0, 0.0, 0.0, 0.0);
        for (var i = clip.Channels; i < samples.Length; i++)
        {
            var (now, before) = (samples[i] / 32767.0, samples[i - clip.Channels] / 32767.0);
            peak = Math.Max(peak, Math.Abs(now));
            power += now * now;
            jump = Math.Max(jump, Math.Abs(now - before));
            change += (now - before) * (now - before);
        }

        // The step from the end back to the start, which is heard when a clip goes round. The
        // printed jump is the greater of this and the largest step inside. The last column sets
        // steps against power: samples that swing between +a and -a give 4a² against a², so 2.00,
        // and slow tones come near 0.
        var seam = Math.Abs(samples[0] - samples[^clip.Channels]) / 32767.0;
        return FormattableString.Invariant($"{clip.Name,-22} {clip.Seconds,7:0.00} {peak,5:0.00} {Math.Sqrt(power / samples.Length),5:0.000} {Math.Max(jump, seam),5:0.00} {Math.Sqrt(change / power),6:0.00}");
    }
}
