using Drossmere.Content.Sounds;
using Drossmere.Content.Sounds.Band;
using Drossmere.Engine.Audio;

namespace Drossmere.Game.Tests.Content;

public sealed class SongTests : GameTest
{
    private static IEnumerable<(Song Song, Tune Tune)> Tunes => Songs.All.SelectMany(song => new[] { song.A, song.B ?? song.A }.Select(tune => (song, tune)));

    [Fact]
    public void EveryBarIsFull()
    {
        foreach (var (song, tune) in Tunes)
        {
            Assert.Equal((song.Name, 8, 8), (song.Name, tune.Chords.Count, tune.Bars.Count));
            Assert.All(tune.Bars, bar => Assert.Equal((song.Name, song.Beats), (song.Name, bar.Sum(static note => note.Length))));
            Assert.Equal((song.Name, song.Beats, song.Beats), (song.Name, song.Bass.Length, song.Drums.Length));
        }
    }

    /// <summary>In the first half of a bar and in the second a tune begins with a note of the chord, or its ninth, or one that steps down into it.</summary>
    [Fact]
    public void TunesFitTheirChords()
    {
        foreach (var (song, tune) in Tunes)
        {
            var half = song.Beats / 2;
            for (var bar = 0; bar < tune.Bars.Count; bar++)
            {
                var (notes, chord) = (tune.Bars[bar], tune.Chords[bar]);
                for (var i = 0; i < notes.Count; i++)
                {
                    var (key, next) = (notes[i].Key, i + 1 < notes.Count ? notes[i + 1].Key : 0);
                    var fits = key == 0 || notes[i].Start % half != 0 || chord.Has(key) || chord.Has(key - 2) || (key - next is 1 or 2 && chord.Has(next));
                    Assert.True(fits, $"{song.Name}: note {i + 1} of bar {bar + 1} does not fit {string.Join(' ', chord.Notes)}");
                }
            }
        }
    }

    /// <summary>All are equally loud by day, nothing is cut off, and where one stretch follows another there is no click.</summary>
    [Fact]
    public void SongsAreEquallyLoudAndHaveNoSeams()
    {
        const int Seconds = 36;
        const int Second = SoundClip.Rate * 2;
        SoundCatalogue.Register(App.Resources);
        var mixer = App.Get<Mixer>();
        mixer.HasOutput = true;
        foreach (var song in Songs.All.Where(static song => !song.HasWholeBand))
        {
            var clip = App.Resources.Load<SoundClip>($"Sounds/{song.Name}")!;
            var player = new SceneObject(song.Name).Add(new AudioSource { Clip = clip, IsLooped = true });
            player.Play();
            var heard = new float[Seconds * Second];
            for (var second = 0; second < Seconds; second++)
            {
                App.Frame(0.1);
                mixer.CatchUp();
                mixer.Mix(heard.AsSpan(second * Second, Second));
            }

            player.Stop();
            mixer.Mix(new float[1024]);
            var jumps = heard.Skip(2).Zip(heard, static (now, before) => MathF.Abs(now - before)).ToArray();
            var loudness = 10 * Math.Log10(heard.Average(static sample => sample * sample));
            Assert.True(loudness is > -24.5 and < -20.5, $"{song.Name}: {loudness:0.0} dB");
            Assert.InRange(heard.Max(), 0.2f, 0.65f);
            Assert.True(Enumerable.Range(1, 3).All(seam => jumps[(seam * clip.Frames * 2) - 2] < 0.05f), $"{song.Name} clicks.");
        }
    }
}
