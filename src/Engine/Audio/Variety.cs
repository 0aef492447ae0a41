namespace Drossmere.Engine.Audio;

/// <summary>Sees to it that what is heard often is never the same twice, and that whatever has notes is in tune with the music.</summary>
internal sealed class Variety
{
    private const int Turns = 4;

    private readonly Dictionary<SoundClip, int> turns = [];
    private int key;

    /// <summary>How a clip is played this time.</summary>
    public Take Next(SoundClip clip)
    {
        if (clip is Music { Key: { } home })
        {
            key = home;
        }

        var pitch = clip.HasNotes ? MathF.Pow(2, key / 12f) : 1;
        if (clip is { Takes: 1, Spread: 0 })
        {
            return new Take(0, pitch);
        }

        var turn = turns.GetValueOrDefault(clip);
        turns[clip] = (turn + 1) % Turns;
        return new Take(turn % clip.Takes, pitch * (1 + (clip.Spread * (turn - ((Turns - 1) / 2f)))));
    }
}

/// <summary>Which of a clip's takes is heard, and how much higher or lower than it was recorded.</summary>
internal readonly record struct Take(int Number, float Pitch);
