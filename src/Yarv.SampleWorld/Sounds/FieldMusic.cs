using static Yarv.SampleWorld.Band;

namespace Yarv.SampleWorld;

/// <summary>Music to run, climb, creep and fight to.</summary>
static class FieldMusic
{
    const string MarchChords = "C | C | F | C | Am | D7 | G | G7 | C | C | F | C | Am F | G | C | C |";
    const string March =
        "G5 - G5 E5 C5 - D5 E5 | G5 - - A5 G5 - - . | A5 - A5 F5 C5 - F5 A5 | G5 - - E5 C5 - - . |" +
        "A5 - B5 C6 - B5 A5 - | F#5 - A5 D6 - C6 A5 - | B5 - A5 G5 - A5 B5 - | D6 - - - . . . . |" +
        "G5 - G5 E5 C5 - D5 E5 | G5 - - A5 G5 - - . | A5 - A5 F5 C5 - F5 A5 | G5 - - E5 C5 - - . |" +
        "A5 - B5 C6 - A5 F5 - | D6 - C6 B5 - A5 G5 - | C6 - - G5 E5 - G5 - | C6 - - - . . . . |";

    const string ViewChords = "Ab | Bb | C | C | Ab | Bb | Gsus4 | G7 |";
    const string View =
        "C6 - - Ab5 Eb5 - Ab5 - | D6 - - Bb5 F5 - Bb5 - | E6 - - D6 C6 - G5 - | E5 - - - . . . . |" +
        "Eb5 - Ab5 C6 - Bb5 Ab5 - | F5 - Bb5 D6 - C6 Bb5 - | D6 - - - C6 - - - | B5 - - - . G5 A5 B5 |";

    public static readonly Tune Plain = new(Tempo: 252, Steps: 8, Key: -3, Swing: 0.05f,
        new Section(MarchChords,
            new Part(Recorder, March, 0.9f),
            new Part(Pizzicato, "r . 3 . q . 3 . |", 0.57f, -0.25f, Low: 50),
            new Part(Ukulele, ". . 234 . . . 234 234 |", 0.47f, 0.25f),
            new Part(Bass, "r - . . q - . . |", 0.94f, Low: 38),
            new Part(Snare, "o . o x o . o . | o . o x o o x . |", 0.24f, 0.1f),
            new Part(Drum, "x . . . x . . . |", 0.68f)),
        new Section(ViewChords + ViewChords,
            new Part(Brass, View, 0.6f, -0.1f, Up: -12),
            new Part(Glockenspiel, View, 0.4f, 0.3f),
            new Part(Strings, "123 - - - - - - - |", 0.2f, Low: 55),
            new Part(Ukulele, "1234 . 1234 234 . 234 1234 234 |", 0.39f, 0.25f),
            new Part(Bass, "r - - r r - q - |", 1.01f, Low: 38),
            new Part(Snare, "o . o x o . o x |", 0.24f, 0.1f),
            new Part(Drum, "x . . x . . x . |", 0.68f)),
        new Section(MarchChords,
            new Part(Marimba, March, 0.85f, 0.1f),
            new Part(Whistle, "3 - - - - - 5 - | 4 - - - . . . . |", 0.4f, -0.2f, Low: 70),
            new Part(Guitar, "r 3 4 3 5 3 4 3 |", 0.52f, -0.3f, Low: 48),
            new Part(Bass, "r - . . q - . . |", 0.94f, Low: 38),
            new Part(Shaker, "o o x o o o x o |", 0.36f, 0.3f),
            new Part(Drum, "x . . . x . . . |", 0.68f)));

    const string WindChords = "Dm | C | Dm | Am | F | C | Am7 | Dm | Dm | C | Bb | F | Gm7 | C | Dm | Dm |";
    const string Wind =
        "D5 - E5 F5 - A5 | G5 - E5 C5 - E5 | D5 - E5 F5 E5 D5 | E5 - - A4 - . |" +
        "F5 - G5 A5 - C6 | G5 - E5 C5 D5 E5 | G5 - E5 C5 - E5 | D5 - - - - . |" +
        "A5 - D6 D6 - C6 | G5 - C6 C6 - G5 | F5 - Bb5 Bb5 - A5 | A5 - - F5 - - |" +
        "G5 - A5 Bb5 - D6 | C6 - G5 E5 - G5 | F5 - E5 D5 - E5 | D5 - - - - . |";

    public static readonly Tune Highland = new(Tempo: 204, Steps: 6, Key: 0, Swing: 0,
        new Section("Dm | C | Dm | Am |",
            new Part(Harp, "r 2 3 4 3 2 |", 0.7f, -0.2f, Low: 50),
            new Part(Pad, "13 - - - - - |", 0.36f, Low: 50)),
        new Section(WindChords,
            new Part(Whistle, Wind, 0.85f, 0.1f),
            new Part(Harp, "r 2 3 4 3 2 |", 0.5f, -0.25f, Low: 50),
            new Part(Pad, "13 - - - - - |", 0.34f, Low: 50),
            new Part(HandDrum, "x . . o . o |", 0.45f, 0.15f, Low: 45)),
        new Section(WindChords,
            new Part(Recorder, Wind, 0.6f, -0.15f),
            new Part(Strings, Wind, 0.35f, 0.2f, Up: -12),
            new Part(Guitar, "r 3 4 5 4 3 |", 0.64f, -0.3f, Low: 45),
            new Part(Strings, "13 - - - - - |", 0.2f, Low: 50),
            new Part(Bass, "r - - q - - |", 0.88f, Low: 38),
            new Part(HandDrum, "x . o o . o | x . o x o o |", 0.47f, 0.15f, Low: 45),
            new Part(Shaker, "o . o x . o |", 0.28f, 0.35f)));

    const string CellarChords = "Am | Am | Dm | Am | F | E7 | Am | E7 |";
    const string Cellar =
        "A4 - . E5 - . D#5 E5 | C5 - - - . . . . | D5 - . F5 - . E5 F5 | E5 - - - . . . . |" +
        "F5 - . A5 - . G5 F5 | E5 - . G#5 - . B5 - | A5 - E5 - C5 - B4 - | G#4 - - - . . . . |";

    public static readonly Tune Dungeon = new(Tempo: 184, Steps: 8, Key: 0, Swing: 0.1f,
        new Section(CellarChords,
            new Part(Marimba, "1 . 3 2 . 3 1 . |", 0.5f, -0.2f, Low: 57),
            new Part(Pizzicato, "r . . . q . . r |", 0.8f, 0.1f, Low: 40),
            new Part(Clapper, "o . . . . . x . | . . . o . . x . |", 0.32f, 0.45f, Low: 78)),
        new Section(CellarChords + CellarChords,
            new Part(ToyPiano, Cellar, 0.85f, 0.15f),
            new Part(Marimba, "1 . 3 2 . 3 1 . |", 0.38f, -0.25f, Low: 57),
            new Part(Bass, "r - . . q - . r |", 0.94f, Low: 38),
            new Part(Pad, "12 - - - - - - - |", 0.26f, Low: 50),
            new Part(HandDrum, "x . . . . . o . | x . . o . . o . |", 0.45f, Low: 43),
            new Part(Clapper, "o . . . . . x . |", 0.29f, 0.45f, Low: 78)),
        new Section(CellarChords,
            new Part(Melodica, Cellar, 0.6f, -0.1f, Up: -12),
            new Part(MusicBox, "5 . . 4 . . 3 . |", 0.4f, 0.35f, Low: 69),
            new Part(Pizzicato, "r . 2 . q . 2 . |", 0.57f, 0.1f, Low: 45),
            new Part(Strings, "12 - - - - - - - |", 0.2f, Low: 50),
            new Part(HandDrum, "x . . o . . o . |", 0.45f, Low: 43)));

    const string DuelChords = "Am | Am | F | G | Am | Am | F | E7 |";
    const string Duel =
        "A5 - - E5 A5 - B5 - | C6 - B5 A5 - - E5 - | F5 - - A5 C6 - A5 - | B5 - A5 G5 - - D5 - |" +
        "A5 - - E5 A5 - B5 - | C6 - D6 E6 - - C6 - | A5 - C6 F5 - A5 C6 - | B5 - - - G#5 - E5 - |";

    static readonly Part[] Rhythm =
    [
        new(Strings, "r r r r r r r r |", 0.4f, 0.2f, Low: 45),
        new(Bass, "r r . r r . r q |", 1.08f, Low: 33),
        new(Drum, "x . . x x . . . |", 0.81f),
        new(Snare, ". . x . . . x . | . . x . . o x o |", 0.45f),
        new(Shaker, "x o x o x o x o |", 0.28f, 0.3f),
    ];

    public static readonly Tune Boss = new(Tempo: 316, Steps: 8, Key: 2, Swing: 0,
        new Section("Am | Am | F | E7 |", Rhythm),
        new Section(DuelChords + DuelChords,
        [
            new Part(Brass, Duel, 0.8f, -0.1f, Up: -12),
            new Part(Marimba, "3 1 2 3 1 2 3 1 |", 0.35f, -0.35f, Low: 69),
            .. Rhythm,
        ]),
        new Section("Dm | Am | Dm | E7 | Dm | Am | F | E7 |",
        [
            new Part(Recorder, "D6 - - - C6 - A5 - | E5 - - - - - . . | F5 - A5 - D6 - F6 - | E6 - - - - - . . |" +
                               "D6 - - - F6 - D6 - | C6 - - - A5 - E5 - | F5 - A5 - C6 - A5 - | G#5 - - - B5 - E6 - |", 0.8f, 0.1f),
            new Part(Brass, "123 . . 123 . . 123 . |", 0.2f, -0.25f, Low: 57),
            .. Rhythm,
        ]));
}
