using System.Globalization;

namespace Drossmere.Engine.Audio.Synthesis;

/// <summary>Heights of notes by their names: A4 is 440, Bb3 and F#5 are black keys.</summary>
public static class Pitch
{
    private static readonly Dictionary<char, int> Steps = new() { ['C'] = 0, ['D'] = 2, ['E'] = 4, ['F'] = 5, ['G'] = 7, ['A'] = 9, ['B'] = 11 };

    public static double Of(string name) => Of(KeyOf(name));

    /// <summary>Height of a piano key, 69 being A4.</summary>
    public static double Of(int key) => 440 * Math.Pow(2, (key - 69) / 12.0);

    public static int KeyOf(string name)
    {
        var octave = int.Parse(name.AsSpan(name.Length - 1), CultureInfo.InvariantCulture);
        return Steps[name[0]] + ((octave + 1) * 12) + (name[1] switch { '#' => 1, 'b' => -1, _ => 0 });
    }
}
