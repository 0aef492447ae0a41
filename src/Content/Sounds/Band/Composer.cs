using Drossmere.Engine.Audio;
using Drossmere.Engine.Audio.Synthesis;
using Drossmere.Game.Presentation.Audio;

namespace Drossmere.Content.Sounds.Band;

/// <summary>
/// Plays a song on and on, a stretch at a time: each time round with other instruments, softly at night, and with more
/// of the band the more of the house is built.
/// </summary>
internal sealed class Composer(Song song, Mood mood, Composer.Studio studio, int seed)
{
    private const float NightShare = 0.75f;

    /// <summary>Where nobody else plays yet, those who do are louder.</summary>
    private const float LonelyShare = 1.25f;

    /// <summary>From these shares of a house on, others join in.</summary>
    private const float BassFrom = 0.2f;
    private const float AnswersFrom = 0.4f;
    private const float DrumsFrom = 0.5f;

    private readonly Rhythm rhythm = new(song);
    private readonly Random dice = new(seed);

    /// <summary>Stretches that have been played.</summary>
    private int count;

    private float House => song.HasWholeBand ? 1 : mood.House;

    public static Music ToClip(Song song)
    {
        var app = App.Current;
        var composer = new Composer(song, app.Get<Mood>(), app.Get<Studio>(), (int)app.Clock.UtcNow.Ticks);
        return new Music(song.Name, song.StretchLength, composer.Compose) { IsLoop = true, Key = song.Home };
    }

    /// <summary>The next four bars, over the end of those that are heard now.</summary>
    private short[] Compose(short[]? heard, short[]? free)
    {
        lock (studio)
        {
            if (heard == null)
            {
                Begin();
            }

            var (place, half) = Math.DivRem(count++, 2);
            var (round, number) = Math.DivRem(place, song.Form.Count);
            var part = song.Form[number];
            var isNight = !song.HasWholeBand && mood.IsNight;
            var loudness = song.Gain * (isNight ? NightShare : 1) * (House < BassFrom ? LonelyShare : 1);
            studio.Tape.Clear();
            if (part.Theme != Theme.Silence)
            {
                Play(new Stretch(studio.Tape, song, half * Stretch.Length, dice), part, part.Lead + round, isNight);
            }

            return studio.Tape.Room(isNight ? 0.5f : 0.35f).ToStretch((int)(song.StretchLength * SoundClip.Rate), loudness, heard, free);
        }
    }

    /// <summary>A song that takes over goes on with the next eight bars that have something in them.</summary>
    private void Begin()
    {
        count += count % 2;
        count += song.Form[count / 2 % song.Form.Count].Theme == Theme.Silence ? 2 : 0;
    }

    private void Play(Stretch stretch, Part part, int lead, bool isNight)
    {
        var tune = part.Theme == Theme.B ? song.B ?? song.A : song.A;
        rhythm.Strum(stretch, tune, isNight);
        if (House >= BassFrom)
        {
            rhythm.Pluck(stretch, tune);
        }

        if (part.HasDrums && !isNight && House >= DrumsFrom)
        {
            rhythm.Drum(stretch);
        }

        if (part.Theme == Theme.Drops)
        {
            Melody.Drip(stretch, tune, song.Beats);
            return;
        }

        Melody.Sing(stretch, tune, isNight ? song.Leads[^1] : LeadAt(lead));
        if (mood.HasBoss)
        {
            Melody.Growl(stretch, tune);
        }
        else if (part.IsAnswered && House >= AnswersFrom)
        {
            Melody.Answer(stretch, tune, LeadAt(lead + 1));
        }
    }

    private Instrument LeadAt(int turn) => song.Leads[turn % song.Leads.Length];

    /// <summary>All songs are recorded on the same tape, one after another.</summary>
    internal sealed class Studio
    {
        public Recording Tape { get; } = new(15);
    }
}
