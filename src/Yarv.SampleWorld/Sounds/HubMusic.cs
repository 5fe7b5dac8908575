/*
 * Writes one long piece as text: themes, chord rows and one-bar accompaniments are string
 * constants, and School joins them into seven sections. A section sets a row of chords against its
 * parts. The themes name their notes, while the digits and the letters r and q take their pitch
 * from the chord of the moment. So one accompaniment serves several chord rows, and a theme
 * returns by handing its constant to another instrument.
 */
using static Yarv.SampleWorld.Band;

namespace Yarv.SampleWorld;

/// <summary>
/// The tune of the school after lessons. One hears it for hours: three themes, and the first two come back in other hands.
/// </summary>
static class HubMusic
{
    // A walk down the corridor: the same four-note figure, one step lower each bar.
    const string WalkChords = "C | G/B | Am7 | Em7 | F | C/E | Dm7 | G7 | C | G/B | Am7 | Em7 | F | C/E | Dm7 G7 | C |";
    /// <summary>
    /// Sixteen bars of eight marks, to run bar by bar with WalkChords. The C5 D5 that ends bar
    /// eight is an upbeat to the E5 of bar nine.
    /// </summary>
    const string Walk =
        "E5 - G5 C6 - B5 G5 - | D5 - G5 B5 - A5 G5 - | C5 - E5 A5 - G5 E5 - | B4 - D5 G5 - - . . |" +
        "A4 - C5 F5 - E5 C5 - | G4 - C5 E5 - D5 C5 - | D5 - F5 A5 - G5 F5 E5 | D5 - - - . . C5 D5 |" +
        "E5 - G5 C6 - B5 G5 - | D5 - G5 B5 - C6 D6 - | C6 - A5 E5 - G5 E5 - | B4 - D5 G5 - - . . |" +
        "A4 - C5 F5 - E5 C5 - | G4 - C5 E5 - D5 C5 - | A4 - B4 C5 - D5 B4 - | C5 - - - - - . . |";

    // The window: longer tones over the bright fourth step, once with a cloud before the sun.
    const string WindowChords = "F | G | Em7 | Am7 | F | G | Am7 | C7 | F | Fm6 | C/G | A7 | Dm7 | G7 | C | G7sus4 G7 |";
    /// <summary>
    /// Runs with the sixteen bars of WindowChords. Ab5 belongs to the Fm6 and C#6 to the A7, so a
    /// change of either chord needs a change here too. The last bar rests except for C5 D5, which
    /// lead into the next section.
    /// </summary>
    const string Window =
        "A5 - - G5 A5 - C6 - | B5 - - A5 G5 - D5 - | G5 - - E5 D5 - E5 - | C5 - - - . . E5 G5 |" +
        "A5 - - G5 A5 - C6 - | D6 - - C6 B5 - G5 - | C6 - - - - - B5 A5 | G5 - - - . . . . |" +
        "A5 - - G5 A5 - C6 - | Ab5 - - G5 F5 - Ab5 - | G5 - - E5 G5 - C6 - | C#6 - - B5 A5 - G5 - |" +
        "F5 - - E5 F5 - A5 - | G5 - F5 - D5 - B4 - | C5 - - - - - - - | . . . . . . C5 D5 |";

    // The empty classroom.
    const string QuietChords = "Am7 | Fmaj7 | C | G | Am7 | Fmaj7 | Dm7 | Gsus4 G |";
    /// <summary>
    /// Eight bars for the eight of QuietChords. B4 and D5 at the end climb towards the E5 with
    /// which Walk then begins.
    /// </summary>
    const string Quiet =
        "C5 E5 A5 - G5 - E5 - | A4 C5 F5 - E5 - C5 - | G4 C5 E5 - D5 - C5 - | B4 D5 G5 - - - . . |" +
        "C5 E5 A5 - B5 - C6 - | A5 - G5 F5 E5 - C5 - | D5 - E5 F5 - A5 - - | G5 - - - B4 - D5 - |";

    /// <summary>
    /// Four tones from Low upwards: with Low at 60, a C chord gives keys 60, 64, 67 and 72. The
    /// weaker strokes leave out the lowest.
    /// </summary>
    const string Strum = "1234 . 1234 234 . 234 1234 234 |";
    /// <summary>
    /// Bass on step one and fifth on step five, each released early.
    /// </summary>
    const string SoftBass = "r - - . q - . . |";
    /// <summary>
    /// Four strokes, on steps one, four, five and seven, held without a gap.
    /// </summary>
    const string WalkingBass = "r - - r q - r - |";
    /// <summary>
    /// Loud on steps three and seven, soft on the other six.
    /// </summary>
    const string Shake = "o o x o o o x o |";

    /// <summary>
    /// Walk passes from recorder to marimba to toy piano, and Window from recorder to whistle, with
    /// a melodica twelve semitones below. The closing section has just the first eight chords of
    /// WalkChords, which fit the first half of Walk. Low sets the register of chord tones: over F,
    /// the glockenspiel's 3 and 5 counted from 74 are keys 84 and 93.
    /// </summary>
    public static readonly Tune School = new(Tempo: 212, Steps: 8, Key: -5, Swing: 0.16f,
        new Section("C | Em7 | F | G7 |",
            new Part(Ukulele, Strum, 0.47f, -0.25f),
            new Part(Glockenspiel, ". . . . G5 - E5 - | . . . . D5 - G5 - | . . . . C6 - A5 - | . . . . . . C5 D5 |", 0.4f, 0.35f, Up: 12)),
        new Section(WalkChords,
            new Part(Recorder, Walk, 0.95f),
            new Part(Ukulele, Strum, 0.44f, -0.25f),
            new Part(Bass, SoftBass, 0.94f, Low: 38),
            new Part(Shaker, Shake, 0.32f, 0.3f)),
        new Section(WindowChords,
            new Part(Recorder, Window, 0.95f),
            new Part(Glockenspiel, ". . . . 3 . 5 . | . . . . 5 . 3 . |", 0.28f, 0.35f, Low: 74),
            new Part(Ukulele, Strum, 0.41f, -0.25f),
            new Part(Pad, "123 - - - - - - - |", 0.24f, Low: 55),
            new Part(Bass, WalkingBass, 0.94f, Low: 38),
            new Part(Drum, "x . . . x . . o |", 0.68f),
            new Part(Brush, ". . x . . . x . |", 0.3f, 0.1f),
            new Part(Shaker, Shake, 0.32f, 0.3f)),
        new Section(QuietChords,
            new Part(MusicBox, Quiet, 0.85f, 0.1f),
            new Part(Pad, "123 - - - - - - - |", 0.36f, Low: 55),
            new Part(Guitar, "r - 3 4 5 4 3 - |", 0.51f, -0.25f, Low: 48)),
        new Section(WalkChords,
            new Part(Marimba, Walk, 0.9f, -0.1f),
            new Part(Melodica, "3 - - - - - 2 - | 1 - - - - - . . |", 0.32f, 0.3f, Low: 64),
            new Part(Ukulele, ". . 234 . . . 234 . |", 0.49f, -0.3f),
            new Part(Pizzicato, "r . 3 . q . 3 . |", 0.52f, 0.2f, Low: 50),
            new Part(Bass, SoftBass, 0.94f, Low: 38),
            new Part(Clapper, ". . . x . . x . | . . . x . x x . |", 0.22f, 0.4f, Low: 84),
            new Part(Shaker, Shake, 0.32f, 0.3f)),
        new Section(WindowChords,
            new Part(Whistle, Window, 0.8f, 0.1f),
            new Part(Melodica, Window, 0.35f, -0.15f, Up: -12),
            new Part(Glockenspiel, "5 . . 3 . . 5 . | . . 4 . 3 . . . |", 0.28f, 0.35f, Low: 72),
            new Part(Ukulele, Strum, 0.41f, -0.3f),
            new Part(Strings, "123 - - - - - - - |", 0.16f, Low: 55),
            new Part(Bass, WalkingBass, 1.01f, Low: 38),
            new Part(Drum, "x . . o x . . . | x . . o x . o . |", 0.68f),
            new Part(Clap, ". . . . . . x . |", 0.3f, 0.1f),
            new Part(Shaker, Shake, 0.34f, 0.3f)),
        new Section("C | G/B | Am7 | Em7 | F | C/E | Dm7 | G7 |",
            new Part(ToyPiano, Walk, 0.8f, 0.1f),
            new Part(Ukulele, "1 2 3 4 3 2 3 2 |", 0.7f, -0.25f),
            new Part(Pad, "13 - - - - - - - |", 0.26f, Low: 55)));
}
