using Drossmere.Engine.Audio.Synthesis;
using static Drossmere.Content.Sounds.Instruments;

namespace Drossmere.Content.Sounds.Band;

/// <summary>Those who play below the tune: chords, bass and drums, each by the song's pattern.</summary>
internal sealed class Rhythm(Song song)
{
    private static readonly Instrument Rim = Marimba with { Decay = 0.04f };

    /// <summary>Where the chord's four voices are.</summary>
    private int[] voices = [55, 60, 64, 67];

    /// <summary>Plucks the chords; when it <paramref name="isCalm"/>, only on the beat and nearer to the others.</summary>
    public void Strum(Stretch stretch, Tune tune, bool isCalm)
    {
        var side = song.StrummerSide + (isCalm ? 0.12f : 0);
        foreach (var bar in stretch.Bars)
        {
            voices = tune.Chords[bar].After(voices);
            foreach (var (beat, sign) in SignsOf(song.Chords))
            {
                if (beat % 2 == 0 || !isCalm)
                {
                    stretch.Play(song.Strummer, bar, beat, 1.6, voices[sign - '0'], 0.17f, side + (beat % 2 * 0.3f));
                }
            }
        }
    }

    public void Pluck(Stretch stretch, Tune tune)
    {
        foreach (var bar in stretch.Bars)
        {
            var (chord, next) = (tune.Chords[bar], tune.Chords[(bar + 1) % tune.Chords.Count]);
            foreach (var (beat, sign) in SignsOf(song.Bass))
            {
                stretch.Play(Bass, bar, beat, 2.5, BassKey(sign, chord, next), sign == 'R' ? 0.4f : 0.28f, side: 0);
            }
        }
    }

    public void Drum(Stretch stretch)
    {
        foreach (var bar in stretch.Bars)
        {
            foreach (var (beat, sign) in SignsOf(song.Drums))
            {
                switch (sign)
                {
                    case 'k':
                        stretch.Strike(bar, beat, static (tape, time, loudness) => tape.Glide(time, 0.12, 130, 62, loudness), 0.3f);
                        break;
                    case 't':
                        stretch.Strike(bar, beat, static (tape, time, loudness) => tape.Note(Rim, time, 0.05, 820, loudness, 0.35f), 0.1f);
                        break;
                    default:
                        stretch.Strike(bar, beat, static (tape, time, loudness) => tape.Noise(time, 0.06, 5800, 4800, loudness, 0.6f, width: 1.1f), sign == 'S' ? 0.3f : 0.17f);
                        break;
                }
            }
        }
    }

    private static IEnumerable<(int Beat, char Sign)> SignsOf(string pattern) => pattern.Select(static (sign, beat) => (beat, sign)).Where(static place => place.sign != '.');

    private static int BassKey(char sign, Chord chord, Chord next)
    {
        var (root, goal) = (Deep(chord.Bass), Deep(next.Bass));
        return sign switch
        {
            '5' => root + (chord.Has(root + 7) ? 7 : chord.Has(root + 5) ? 5 : 12),
            'o' => root + 12,
            'a' => goal > root ? goal - 1 : goal + 1,
            _ => root,
        };
    }

    /// <summary>The note between E2 and D#3.</summary>
    private static int Deep(int note) => 40 + ((note + 8) % 12);
}
