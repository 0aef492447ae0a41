using Drossmere.Engine.Audio.Synthesis;

namespace Drossmere.Content.Sounds.Band;

/// <summary>The notes of a chord, from 0 for C to 11 for B, and the one that the bass plays.</summary>
public sealed record Chord(int Bass, IReadOnlyList<int> Notes)
{
    /// <summary>Between these keys, E3 and A4, a chord lies below the tune and above the bass.</summary>
    private const int Lowest = 52;
    private const int Highest = 69;

    /// <summary>As much as so many half steps of way counts a pair of voices that moves side by side.</summary>
    private const int PriceOfBareness = 4;

    private static readonly Dictionary<string, int[]> Kinds = new()
    {
        [""] = [0, 4, 7], ["m"] = [0, 3, 7], ["7"] = [0, 4, 7, 10], ["maj7"] = [0, 4, 7, 11], ["m7"] = [0, 3, 7, 10], ["m6"] = [0, 3, 7, 9], ["dim"] = [0, 3, 6, 9],
    };

    /// <summary>Reads a name: C, Am7, F#dim; C/E has E in the bass.</summary>
    public static Chord Read(string name)
    {
        var parts = name.Split('/');
        var kind = parts[0].TrimStart('A', 'B', 'C', 'D', 'E', 'F', 'G').TrimStart('#', 'b');
        var root = NoteOf(parts[0][..^kind.Length]);
        return new Chord(NoteOf(parts[^1][..^(parts.Length > 1 ? 0 : kind.Length)]), [.. Kinds[kind].Select(step => (root + step) % 12)]);
    }

    public bool Has(int key) => Notes.Contains(key % 12);

    /// <summary>The chord's next note from a key on, upwards or downwards.</summary>
    public int From(int key, int step)
    {
        while (!Has(key))
        {
            key += step;
        }

        return key;
    }

    /// <summary>Its four keys that are reached by the shortest way from those of the chord before.</summary>
    public int[] After(int[] last) =>
        Enumerable.Range(Lowest, 12).Where(Has).Select(Upwards).Where(static keys => keys[^1] <= Highest).MinBy(keys => Way(last, keys))!;

    private static int NoteOf(string name) => Pitch.KeyOf(name + "0") % 12;

    private int[] Upwards(int low)
    {
        var keys = new int[4];
        for (var i = 0; i < keys.Length; i++)
        {
            keys[i] = From(i == 0 ? low : keys[i - 1] + 1, 1);
        }

        return keys;
    }

    /// <summary>How far all voices go. Two that stay a fifth or an octave apart while they move sound bare, and are avoided.</summary>
    private static int Way(int[] from, int[] to)
    {
        var way = 0;
        for (var i = 0; i < to.Length; i++)
        {
            way += Math.Abs(to[i] - from[i]);
            for (var j = 0; j < i; j++)
            {
                var apart = (to[i] - to[j]) % 12;
                way += apart is 0 or 7 && to[i] != from[i] && apart == (from[i] - from[j]) % 12 ? PriceOfBareness : 0;
            }
        }

        return way;
    }
}
