namespace Drossmere.Content.Levels;

/// <summary>Letters of bent pipe for signs on roofs and walls. They stand on the origin, their middle above it, and face the viewer.</summary>
public static class PipeLetters
{
    /// <summary>Strokes over a grid of three columns and five rows, a to o from the top left.</summary>
    private static readonly Dictionary<char, string> Strokes = new()
    {
        ['A'] = "mdbfo gi", ['B'] = "abfhlnma gh", ['C'] = "fbdjnl", ['D'] = "abflnma", ['E'] = "camo gh", ['F'] = "cam gh", ['G'] = "fbdjnlih",
        ['H'] = "am co gi", ['I'] = "bn", ['J'] = "clnj", ['K'] = "am cgo", ['L'] = "amo", ['M'] = "mahco", ['N'] = "maoc", ['O'] = "bdjnlfb",
        ['P'] = "mabfhg", ['Q'] = "bdjnlfb ko", ['R'] = "mabfhg ho", ['S'] = "fbdhlnj", ['T'] = "ac bn", ['U'] = "ajnlc", ['V'] = "anc",
        ['W'] = "amhoc", ['X'] = "ao cm", ['Y'] = "ahc hn", ['Z'] = "acmo", ['9'] = "fbdhf flnj",
    };

    /// <param name="height">Of a letter; it is half as wide.</param>
    /// <param name="stroke">Radius of the pipe.</param>
    public static Shape Write(string text, float height, Colour colour, float stroke) => Each(text.Length, i => Letter(text[i], height, colour, stroke)
        .At((i + 0.5f - (text.Length / 2f)) * height * 0.76f, 0, 0));

    /// <summary>One letter below the other.</summary>
    public static Shape WriteDown(string text, float height, Colour colour, float stroke) => Each(text.Length, i => Letter(text[i], height, colour, stroke)
        .At(0, (text.Length - 1 - i) * height * 1.34f, 0));

    private static Shape Letter(char letter, float height, Colour colour, float stroke)
    {
        return Strokes.TryGetValue(letter, out var strokes)
            ? [.. from path in strokes.Split(' ')
                  from i in Enumerable.Range(1, path.Length - 1)
                  select Rod(Point(path[i - 1], path[i]), Point(path[i], path[i - 1]), stroke, colour)]
            : Shape.None;

        // Each piece reaches a little over the corner, so that no gap is seen.
        Vector3 Point(char at, char from) => Place(at) + (Vector3.Normalize(Place(at) - Place(from)) * stroke * 0.6f);

        Vector3 Place(char at) => new(((at - 'a') % 3 * 0.25f * height) - (0.25f * height), (4 - ((at - 'a') / 3)) * 0.25f * height, 0);
    }
}
