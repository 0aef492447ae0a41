using static Drossmere.Content.Sounds.Instruments;

namespace Drossmere.Content.Sounds.Band;

/// <summary>All music. Each tune leaps up and slides down slowly, as a yawn does.</summary>
public static class Songs
{
    /// <summary>The second tune of all fights.</summary>
    private static readonly Tune Chase = new("""
            F                   C              Gm                   Dm
            C5:2 A5:3 G5 F5:2 | E5:3 G5 C5:4 | Bb4:2 G5:3 F5 D5:2 | F5:3 D5 A4:4
            F                   C                     A7                        A7
            C5:2 A5:3 G5 F5:2 | E5:2 G5:2 C5:2 G5:2 | E5 C#5 E5 G5 Bb5:2 A5:2 | G5:4 -:2 A4:2
            """);

    public static IReadOnlyList<Song> All { get; } =
    [
        // The start: a lullaby with its eyes open.
        new("BGM")
        {
            Tempo = 84, Home = 0, Gain = 0.41f,
            Leads = [MusicBox, Clarinet, Flute],
            Chords = "0.2.3.2.", Bass = "R...5...", Drums = "s.s.s.s.",
            A = new("""
                C                   Am7            Fmaj7               G7
                G4 E5:3 D5:2 C5:2 | A4 C5:3 E5:4 | A4 F5:3 E5:2 C5:2 | D5:6 -:2
                C/E                 Am7                 Dm7                    G7
                G4 E5:3 D5:2 C5:2 | E5 A5:3 G5:2 E5:2 | F5:2 E5 D5 C5:2 A4:2 | B4:3 D5:3 G4:2
                """),
            B = new("""
                F                Em7              Dm7              G7
                C5:2 A5:4 G5:2 | G5:2 E5:4 B4:2 | A4:2 F5:4 E5:2 | B4:2 D5:4 -:2
                F                Fm6               C/G                 G7
                C5:2 A5:4 G5:2 | F5:2 Ab5:4 F5:2 | E5:3 D5 C5:2 E5:2 | D5:6 G4:2
                """),
        },

        // The farm.
        new("Chapter1BGM")
        {
            Tempo = 104, Home = 2, Swing = 0.15f, Gain = 0.375f,
            Leads = [Clarinet, Marimba, Flute],
            Chords = "0.231.23", Bass = "R...5..a", Drums = "ksSstsSs",
            A = new("""
                D                       Bm7                G                       A7
                A4 F#5:2 E5 D5:2 A4:2 | B4 D5 F#5:2 D5:4 | B4 G5:2 F#5 E5:2 D5:2 | E5:2 C#5:2 A4:2 -:2
                D/F#                     G                   Em7                     A7
                A4 F#5:2 E5 D5:2 F#5:2 | G5:2 B5:3 A5 G5:2 | G5:2 E5 F#5 G5:2 E5:2 | E5:3 C#5:3 A4 -
                """),
            B = new("""
                Bm              G              D                       A
                F#5:3 D5 B4:4 | G5:3 D5 B4:4 | A5:2 F#5:2 D5:2 F#5:2 | C#5:2 E5:4 -:2
                Bm                   G                 Em7                     A7
                F#5:3 D5 B4:2 D5:2 | G5 A5 B5:4 G5:2 | G5:2 E5:2 F#5 E5 D5:2 | C#5:2 D5 E5:3 A4:2
                """),
        },

        // The station.
        new("Chapter2BGM")
        {
            Tempo = 92, Home = -5, Gain = 0.32f,
            Leads = [Clarinet, Accordion, MusicBox],
            Chords = "0.2.1.3.", Bass = "R.5.R.5a", Drums = "sSsstSss",
            A = new("""
                Em                   D                 C                   Bm7
                B4 G5:3 F#5:2 E5:2 | F#5:2 D5:2 A4:4 | C5 G5:3 E5:2 C5:2 | D5:6 -:2
                Em                   G                   Am7                    B7
                B4 G5:3 F#5:2 E5:2 | B5:3 A5 G5:2 D5:2 | E5:2 C5 D5 E5:2 A4:2 | D#5:3 F#5:3 B4:2
                """),
            B = new("""
                G                   D/F#              Em7                   C
                D5:2 G5:2 B5:3 A5 | A5:2 F#5:2 D5:4 | G5:2 E5:2 B4:2 D5:2 | E5:6 -:2
                G                   D/F#               Am7                   B7
                D5:2 G5:2 B5:3 A5 | A5:2 F#5 G5 A5:4 | G5:2 E5:2 C5:2 E5:2 | F#5:3 D#5:3 B4:2
                """),
        },

        // The cinema.
        new("Chapter3BGM")
        {
            Tempo = 116, Home = 5, Swing = 0.33f, Gain = 0.31f,
            Leads = [Glass, Clarinet, Organ], Strummer = Organ with { Sustain = 0.3f, Decay = 0.12f },
            Chords = "..2...2.", Bass = "R.5.o.a.", Drums = "s.tSs.tS",
            A = new("""
                Fmaj7                  D7                      Gm7                     C7
                C5 A5:2 G5 F5:2 C5:2 | D5 F#5 A5:2 F#5:2 -:2 | D5 Bb5:2 A5 G5:2 F5:2 | E5:3 G5 C5:2 -:2
                Am7                    D7                  Gm7                     C7
                C5 A5:2 G5 E5:2 C5:2 | F#5:2 A5 C6:3 -:2 | Bb5:2 A5 G5 F5:2 D5:2 | E5:2 G5 E5:3 C5:2
                """),
            B = new("""
                Bbmaj7              Bbm6              Fmaj7                 D7
                D5:2 F5:2 A5:3 F5 | Db5:2 F5:2 G5:4 | A5:2 E5:2 C5:2 E5:2 | F#5:3 E5 D5:2 -:2
                Gm7                      C7             F                      C7
                D5 F5 Bb5:2 A5 G5 F5:2 | E5:3 G5 C5:4 | F5:2 A5 C6 A5:2 F5:2 | G5:4 -:2 C5:2
                """),
        },

        // The ship, a waltz in six.
        new("Chapter4BGM")
        {
            Tempo = 120, Home = -5, Gain = 0.305f,
            Leads = [Accordion, Flute, Clarinet],
            Chords = "0.23.2", Bass = "R..5.a", Drums = "kssSss",
            A = new("""
                G                 F              C                 G
                D5:2 B5 A5:2 G5 | F5:2 A5 C5:3 | E5:2 C5 G5:2 E5 | D5:3 B4:3
                G                 F              C                 D7
                D5:2 B5 A5:2 G5 | A5:2 F5 C6:3 | G5:2 E5 C5:2 E5 | F#5:2 A5 D5:3
                """),
            B = new("""
                Em             Bm           C                 G
                B5:3 G5:2 E5 | D5:3 F#5:3 | E5:2 G5 C6:2 G5 | B5:3 D5:3
                Em                 Am7            D7                 D7
                G5:2 F#5 E5:2 B4 | C5:2 E5 A5:3 | F#5:2 E5 D5:2 C5 | C5:2 A4 D5:3
                """),
        },

        // The lodge in the snow.
        new("Chapter5BGM")
        {
            Tempo = 88, Key = 3, Home = 3, Gain = 0.4f,
            Leads = [MusicBox, Flute, Glass], Strummer = MusicBox, StrummerSide = -0.6f,
            Chords = "0.1.2.", Bass = "R.....", Drums = "s...s.",
            A = new("""
                Cmaj7          Am7         Fmaj7          G
                G4:2 E5:3 D5 | C5:4 E5:2 | A4:2 F5:3 E5 | D5:6
                Em7            Am7            Dm7              G7
                G4:2 G5:3 E5 | C5:2 A5:3 G5 | F5:2 D5:2 A4:2 | B4:4 G4:2
                """),
            B = new("""
                F            Em7         Dm7          Cmaj7
                A5:4 G5 F5 | G5:4 E5:2 | F5:4 E5 D5 | E5:4 -:2
                F            Fm6          C/G            G7
                A5:4 G5 A5 | Ab5:4 F5:2 | E5:3 D5 C5:2 | D5:4 G4:2
                """),
        },

        // The hotel, with a little rumba.
        new("Chapter6BGM")
        {
            Tempo = 112, Key = 1, Home = 1, Gain = 0.315f,
            Leads = [Glass, Clarinet, Flute], StrummerSide = -0.7f,
            Chords = "02.20.2.", Bass = "R..5R..5", Drums = "kssSksSs",
            A = new("""
                Cmaj7             C#dim             Dm7               G7
                G4 E5:3 D5 B4:3 | Bb4:3 G5:3 E5:2 | A4 F5:3 E5 C5:3 | B4:3 D5:3 -:2
                Em7               A7                Dm7              G7
                G4 G5:3 E5 D5:3 | C#5:3 E5:3 G5:2 | F5:3 A5:3 F5:2 | D5:3 B4:3 G4:2
                """),
            B = new("""
                Fmaj7            Fm6               Em7              A7
                C5:3 E5:3 A5:2 | Ab5:3 F5:3 D5:2 | G5:3 E5:3 B4:2 | C#5:6 -:2
                Dm7              G7               Cmaj7            G7
                A4:3 D5:3 F5:2 | F5:3 D5:3 B4:2 | E5:3 G5:3 B5:2 | G5:3 F5 D5:2 G4:2
                """),
        },

        // Side trips.
        new("Level3_side_taskBGM")
        {
            Tempo = 120, Key = 4, Home = 4, Swing = 0.25f, Gain = 0.36f,
            Leads = [Flute, Accordion, Marimba], StrummerSide = -0.6f,
            Chords = "0.3.1.3.", Bass = "R...5...", Drums = "k.S.t.S.",
            A = new("""
                C                         F                       C                         G
                G4 E5 D5 E5 C5 E5 G5 E5 | F5 A5 G5 F5 C5:2 A4:2 | G4 E5 D5 E5 C5 E5 G5 E5 | B4 D5 E5 D5 G4:2 -:2
                Am                      F                       Dm7                     G7
                A4 C5 E5 C5 A5:2 E5:2 | A5 G5 F5 C5 A4:2 C5:2 | F5 A5 F5 D5 A4:2 D5:2 | D5:2 B4:2 G4:2 -:2
                """),
            B = new("""
                F                      C                      G                       C
                A5:2 F5 G5 A5:2 C5:2 | G5:2 E5 F5 G5:2 C5:2 | B4 D5 E5 D5 B4:2 G4:2 | C5 D5 E5 G5 E5:2 -:2
                F                      C                      D7                         G7
                A5:2 F5 G5 A5:2 C5:2 | G5:2 E5 F5 G5:2 E5:2 | F#5 E5 D5 F#5 A5:2 F#5:2 | G5:2 D5:2 G4:2 -:2
                """),
        },

        // Battles.
        new("BattleBGM")
        {
            Tempo = 132, Home = 5, Gain = 0.31f, HasWholeBand = true,
            Leads = [Horn, Clarinet, Accordion], Strummer = Marimba,
            Chords = "02120212", Bass = "R.RR5.Ra", Drums = "ksStksSt",
            A = new("""
                Dm                      Bb                  C                      Dm
                A4 F5 E5 D5 A4:2 D5:2 | D5 Bb5 A5 F5 D5:4 | G5:2 E5 G5 C5:2 E5:2 | F5:2 E5 F5 D5:2 -:2
                Dm                      Bb                        Gm                      A7
                A4 F5 E5 D5 A4:2 D5:2 | D5 Bb5 A5 Bb5 F5:2 D5:2 | G5:2 Bb5:2 A5 G5 D5:2 | C#5 E5 G5 E5 A5:2 A4:2
                """),
            B = Chase,
        },

        // Zombies come in a tide: on tiptoe, then all at once.
        new("SiegeBGM")
        {
            Tempo = 112, Home = 5, Gain = 0.33f, HasWholeBand = true,
            Leads = [Clarinet, Marimba, Horn], Strummer = Marimba,
            Chords = "..1...2.", Bass = "R.5.R.5a", Drums = "k.s.t.s.",
            A = new("""
                Dm                     Dm                A7                      A7
                A4 F5 E5 D5 -:2 A4 - | A4 F5 E5 D5 -:4 | A4 G5 F5 E5 -:2 C#5 - | C#5 G5 F5 E5 -:4
                Dm                     Gm                      A7                        A7
                D5 A5 G5 F5 D5:2 -:2 | D5 Bb5 A5 G5 D5:2 -:2 | C#5 E5 G5 E5 Bb5:2 A5:2 | G5:2 E5:2 A4:2 -:2
                """),
            B = Chase,
        },

        // The jingle of all commercials.
        new("Commercial")
        {
            Tempo = 138, Gain = 0.21f, HasWholeBand = true, Form = [new(Theme.A)],
            Leads = [Accordion], Strummer = Marimba,
            Chords = "0.2.1.2.", Bass = "R...5...", Drums = "ssSsssSs",
            A = new("""
                C                       G7                      C                       F
                G5 E5 C5:2 E5 G5 C6:2 | B5 G5 D5:2 F5 G5 B5:2 | C6 G5 E5:2 C5 E5 G5:2 | A5:2 F5:2 A5 G5 F5:2
                C                       G7                      F                       C
                E5 G5 C6:2 G5 E5 C5:2 | D5 F5 B5:2 A5 G5 F5:2 | A5 F5 C6:2 B5 A5 G5:2 | C6:2 G5:2 C6:4
                """),
        },
    ];
}
