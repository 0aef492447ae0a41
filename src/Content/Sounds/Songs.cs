/*
 * Holds the music as data: a song is a name, a number, a row of chords and a melody in text, with
 * instruments and settings added where it wants its own. Nothing is turned into sound here.
 * SoundCatalogue publishes the names and registers the songs by them, and Composer.ToClip makes
 * the clip once the registered function is called. A name is therefore a key: changing it moves
 * the resource to another path, and two songs of one name would claim the same path.
 */
namespace Drossmere.Content.Sounds;

/// <summary>The music of the road from the farm to the lake. All of it is in a major key but the pillow fight.</summary>
internal static class Songs
{
    /// <summary>
    /// Spaces part the chords and strokes part the bars, one chord to a bar: BGM has 8 of both,
    /// BattleBGM 16. The number after a colon is a length, and a note without one counts 1, so
    /// "E5:3 G5 E5:4" makes 3 + 1 + 4 = 8. A dash fills steps without naming a pitch. A song keeps
    /// one sum in all its bars: 6 in Chapter4BGM and Level3_side_taskBGM, 8 in the others. A
    /// Pattern given here has as many characters as that sum, such as "0.23.2" for 6, so change
    /// them together.
    /// </summary>
    public static readonly IReadOnlyList<Song> All =
    [
        new("BGM", 92, "C Am F G C Am F G", "E5:3 G5 E5:4|C5:3 E5 C5:4|A4:2 C5:2 F5:3 E5|D5:6 -:2|G5:3 E5 G5:4|A5:2 G5 E5 C5:4|F5:2 E5:2 D5:2 C5:2|D5:4 G4:4")
        {
            // This block is applied after the constructor, so what it leaves out, here Pattern and
            // Swing among others, keeps the value that Song gives it. Chapter1BGM has no block and
            // relies on those values alone.
            Lead = Instruments.MusicBox,
            Brush = 0.02f,
        },
        new("Chapter1BGM", 104, "C C F C Am F G G C C F C F G C C", "E5:2 G5 E5 D5:2 C5:2|G4:2 C5:2 E5:4|F5:2 A5 F5 E5:2 D5:2|E5:6 -:2|C5:2 E5 C5 B4:2 A4:2|A4 C5 F5:2 E5 D5 C5:2|D5:2 B4:2 G4:2 B4:2|D5:5 -:3|E5:2 G5 E5 D5:2 C5:2|G5:2 E5:2 C5:4|A5:2 F5 A5 G5:2 F5:2|E5:4 G5:4|F5:2 E5 D5 C5:2 A4:2|B4:2 D5:2 G5:2 F5:2|E5:2 D5:2 C5:4|-:8"),
        new("Chapter2BGM", 88, "G Em C D G Em Am D C D G Em Am D G G", "B4:2 D5:2 G5:3 F#5|E5:4 B4:4|C5:2 E5:2 G5:2 E5:2|D5:6 -:2|B4:2 D5:2 G5:2 B5:2|G5:3 E5 B4:4|C5 E5 A5:2 G5:2 E5:2|F#5:2 E5:2 D5:4|E5:2 G5:2 E5:2 C5:2|D5:2 F#5:2 A5:2 F#5:2|G5:4 D5:4|E5:2 G5:2 B4:4|C5:2 B4:2 A4:2 C5:2|D5:2 E5:2 F#5:2 A5:2|G5:6 -:2|-:8")
        {
            Lead = Instruments.Clarinet,
            Pattern = "0.2.1.2.",
            Brush = 0.07f,
        },
        new("Chapter3BGM", 112, "F Dm Bb C F Dm Gm C7 Bb C Am Dm Gm C7 F F", "A4 C5 F5:2 E5:2 C5:2|D5:3 F5 A5:4|Bb5:2 A5 G5 F5:2 D5:2|E5:4 C5:4|A4 C5 F5:2 A5:2 C6:2|A5:2 F5:2 D5:4|G5:2 Bb5 G5 F5:2 D5:2|E5:2 G5:2 Bb5:4|D5:2 F5:2 Bb5:2 A5:2|G5:2 E5:2 C5:4|C5:2 E5:2 A5:2 G5:2|F5:4 D5:4|Bb4 D5 G5:2 F5 E5 D5:2|C5:2 E5:2 G5:2 E5:2|F5:6 -:2|-:8")
        {
            Lead = Instruments.Organ,
            Accompaniment = Instruments.Marimba,
            Swing = 0.3f,
        },
        new("Chapter4BGM", 100, "D A7 D G D A7 D D G D Em A7 G A7 D D", "F#5:2 A5:1 D5:2 F#5:1|E5:3 C#5:3|D5:2 F#5:1 A5:3|B5:3 G5:3|F#5:2 A5:1 F#5:2 D5:1|E5:2 F#5:1 G5:2 E5:1|F#5:3 D5:3|-:6|B5:2 A5:1 G5:2 B5:1|A5:3 F#5:3|G5:2 F#5:1 E5:2 G5:1|A5:3 E5:3|B4:2 D5:1 G5:2 F#5:1|E5:2 C#5:1 A4:2 C#5:1|D5:6|-:6")
        {
            Lead = Instruments.Accordion,
            Pattern = "0.23.2",
            Swing = 0,
        },
        new("Chapter5BGM", 84, "E C#m A B E C#m A B A B G#m C#m A B E E", "G#5:3 B5 E5:4|G#5:2 F#5:2 E5:2 C#5:2|E5:3 C#5 A4:4|F#5:6 -:2|G#5:3 B5 E6:4|C#6:2 B5:2 G#5:2 E5:2|F#5:2 E5:2 C#5:2 E5:2|D#5:4 F#5:4|C#6:3 A5 E5:4|B5:3 F#5 D#5:4|G#5:2 B5:2 D#5:4|E5:2 G#5:2 C#5:4|A4:2 C#5:2 E5:2 A5:2|G#5:2 F#5:2 D#5:2 F#5:2|E5:6 -:2|-:8")
        {
            Lead = Instruments.Flute,
            Accompaniment = Instruments.MusicBox,
            Key = -2,
            Brush = 0.03f,
        },
        new("Chapter6BGM", 96, "C Em F G C Em F G Am Em F C Dm G C C", "G5:3 E5 C5:4|B4:2 E5:2 G5:4|A5:3 F5 C5:4|D5:2 G5:2 B5:4|C6:3 G5 E5:4|G5:2 B5:2 E5:4|F5:2 A5:2 G5:2 F5:2|D5:6 -:2|C5:2 E5:2 A5:3 G5|E5:4 B4:4|C5:2 F5:2 A5:3 G5|E5:4 G5:4|F5:2 D5:2 A4:2 D5:2|B4:2 D5:2 G5:2 F5:2|E5:2 D5:2 C5:4|-:8")
        {
            Lead = Instruments.Glass,
            Key = 1,
            Pattern = "0.2.3.2.",
            Swing = 0.05f,
        },
        new("Level3_side_taskBGM", 116, "A D A E7 A D E7 A", "C#5:2 E5:1 A5:2 E5:1|F#5:2 D5:1 A4:3|C#5:2 E5:1 C#5:2 A4:1|B4:3 E5:3|A5:2 E5:1 C#5:2 E5:1|D5:2 F#5:1 A5:2 F#5:1|E5:2 D5:1 B4:2 G#4:1|A4:5 -:1")
        {
            Lead = Instruments.Accordion,
            Accompaniment = Instruments.Accordion,
            Pattern = "..2..2",
            Swing = 0,
        },
        new("Commercial", 138, "C G7 C F C G7 F C", "G5 E5 C5:2 E5 G5 C6:2|B5 G5 D5:2 F5 G5 B5:2|C6 G5 E5:2 C5 E5 G5:2|A5:2 F5:2 A5 G5 F5:2|E5 G5 C6:2 G5 E5 C5:2|D5 F5 B5:2 A5 G5 F5:2|A5 F5 C6:2 B5 A5 G5:2|C6:2 G5:2 C6:4")
        {
            Lead = Instruments.Accordion,
            Accompaniment = Instruments.Marimba,
            Pattern = "0.2.1.2.",
            Brush = 0.09f,
            Peak = 0.27f,
            Swing = 0,
        },
        new("BattleBGM", 132, "Am Am F G Am Am F E7 Dm Am F C Dm Am E7 E7", "A4 C5 E5:2 A4 C5 E5:2|D5 C5 B4:2 A4:4|F4 A4 C5:2 F5 E5 C5:2|D5:2 B4:2 G4:4|A4 C5 E5:2 A5 G5 E5:2|D5 C5 B4:2 A4:4|C5 A4 F4:2 A4:2 C5:2|B4:4 E5:4|F5:2 D5:2 A4:2 D5:2|E5:2 C5:2 A4:4|A4 C5 F5:2 A5:2 F5:2|G5:2 E5:2 C5:4|D5 F5 A5:2 F5 E5 D5:2|C5:2 E5:2 A5:4|G#5:2 E5:2 B4:2 D5:2|E5:4 -:4")
        {
            Lead = Instruments.Horn,
            Accompaniment = Instruments.Marimba,
            Pattern = "02120212",
            Brush = 0.11f,
            Swing = 0,
        },
    ];
}
