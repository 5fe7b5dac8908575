/*
 * Holds five tunes written as text: chord rows, melodies and patterns, joined into Sections whose
 * Parts name instruments of Band. A stroke closes each bar, and a bar of melody or pattern has as
 * many marks as the tune's Steps, 6 in Highland and 8 elsewhere. The chord row sets how many bars
 * a section has; the melodies and patterns under it have the same number or one that divides it,
 * so they come out even at its end. Chords and melodies return with other instruments, so a change
 * to one constant can be heard in several sections.
 */
using static Yarv.SampleWorld.Band;

namespace Yarv.SampleWorld;

/// <summary>Music to run, climb, creep and fight to.</summary>
static class FieldMusic
{
    /// <summary>
    /// Sixteen bars with one chord or two in each. What follows the letter and its sharps or flats
    /// has to be a kind that Chord knows, or Chord.Parse throws. D7, for example, has root 2 and
    /// the steps 0, 4, 7 and 10, which gives D, F#, A and C.
    /// </summary>
    const string MarchChords = "C | C | F | C | Am | D7 | G | G7 | C | C | F | C | Am F | G | C | C |";
    /// <summary>
    /// Notes carry their octave: by Chord.Key, G5 is 7 + 12 * 6 = 79. The sixteen bars match
    /// MarchChords one by one, so a bar put in here needs one there, and in QuickMarch as well. In
    /// bar thirteen the melody moves from A, B and C to A and F, along with the chords Am and F.
    /// </summary>
    const string March =
        "G5 - G5 E5 C5 - D5 E5 | G5 - - A5 G5 - - . | A5 - A5 F5 C5 - F5 A5 | G5 - - E5 C5 - - . |" +
        "A5 - B5 C6 - B5 A5 - | F#5 - A5 D6 - C6 A5 - | B5 - A5 G5 - A5 B5 - | D6 - - - . . . . |" +
        "G5 - G5 E5 C5 - D5 E5 | G5 - - A5 G5 - - . | A5 - A5 F5 C5 - F5 A5 | G5 - - E5 C5 - - . |" +
        "A5 - B5 C6 - A5 F5 - | D6 - C6 B5 - A5 G5 - | C6 - - G5 E5 - G5 - | C6 - - - . . . . |";

    /// <summary>
    /// The stroke at the end matters, because Plain sets this row twice in a sequence. Without it
    /// the last chord and the first would run together as "G7Ab". The chords leave C major for Ab
    /// and Bb, and G7 turns back.
    /// </summary>
    const string ViewChords = "Ab | Bb | C | C | Ab | Bb | Gsus4 | G7 |";
    const string View =
        "C6 - - Ab5 Eb5 - Ab5 - | D6 - - Bb5 F5 - Bb5 - | E6 - - D6 C6 - G5 - | E5 - - - . . . . |" +
        "Eb5 - Ab5 C6 - Bb5 Ab5 - | F5 - Bb5 D6 - C6 Bb5 - | D6 - - - C6 - - - | B5 - - - . G5 A5 B5 |";

    // A quieter walk between two rounds of the march.
    const string TrioChords = "F | C/E | Dm | A7 | Bb | F | G7 | C7 | F | C/E | Dm | A7 | Bb | Bbm6 | F/C C7 | F G7 |";
    /// <summary>
    /// Bar fifteen follows its two chords: A and C belong to F/C, Bb and G to C7. In the last bar
    /// the melody rests after its F, while G7 leads to the C with which the march returns.
    /// </summary>
    const string Trio =
        "C6 - - - A5 - F5 - | G5 - - - C5 - E5 - | F5 - - G5 A5 - D5 - | E5 - - - C#5 - E5 - |" +
        "D5 - F5 - Bb5 - A5 - | C6 - - A5 F5 - - - | B5 - - A5 G5 - F5 - | E5 - - - . . G5 Bb5 |" +
        "C6 - - - A5 - F5 - | G5 - - - C6 - Bb5 - | A5 - - F5 D5 - F5 - | G5 - - - E5 - C#5 - |" +
        "D5 - F5 - D6 - C6 - | Db6 - - Bb5 F5 - G5 - | A5 - C6 - Bb5 - G5 - | F5 - - - . . . . |";

    /// <summary>
    /// The march in running notes over the same MarchChords. Bars thirteen, fourteen and sixteen
    /// are those of March unchanged, so a change to the tune's ending has to be made in both.
    /// </summary>
    const string QuickMarch =
        "G5 A5 G5 E5 C5 E5 D5 E5 | G5 E5 G5 A5 G5 - . . | A5 C6 A5 F5 C5 F5 A5 C6 | G5 E5 G5 C6 G5 - . . |" +
        "A5 - B5 C6 E6 C6 B5 A5 | F#5 A5 D6 - C6 A5 F#5 - | B5 D6 B5 G5 D5 G5 B5 D6 | D6 - B5 - . . . . |" +
        "G5 A5 G5 E5 C5 E5 D5 E5 | G5 E5 G5 A5 G5 - . . | A5 C6 A5 F5 C5 F5 A5 C6 | G5 E5 G5 C6 G5 - . . |" +
        "A5 - B5 C6 - A5 F5 - | D6 - C6 B5 - A5 G5 - | C6 G5 E5 G5 C6 E6 D6 B5 | C6 - - - . . . . |";

    /// <summary>
    /// Four sections of sixteen bars; View has only eight and is heard twice. Key counts semitones,
    /// so at -3 a written C sounds as A. Low is the floor from which Chord.Pitch seeks its tones,
    /// and the key moves the chord but not the floor: another Key may change which chord tone comes
    /// first, yet none falls below Low. Up: -12 sets the Brass an octave under the Glockenspiel,
    /// which plays the same melody.
    /// </summary>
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
        new Section(TrioChords,
            new Part(Melodica, Trio, 0.6f, 0.1f, Up: -12),
            new Part(Whistle, Trio, 0.3f, -0.15f),
            new Part(Harp, "r 2 3 4 5 4 3 2 |", 0.5f, -0.25f, Low: 48),
            new Part(Pad, "13 - - - - - - - |", 0.24f, Low: 55),
            new Part(Bass, "r - - - q - - - |", 0.8f, Low: 38),
            new Part(Shaker, ". . x . . . x o |", 0.26f, 0.3f)),
        new Section(MarchChords,
            new Part(Marimba, QuickMarch, 0.85f, 0.1f),
            new Part(Whistle, "3 - - - - - 5 - | 4 - - - . . . . |", 0.4f, -0.2f, Low: 70),
            new Part(Guitar, "r 3 4 3 5 3 4 3 |", 0.52f, -0.3f, Low: 48),
            new Part(Bass, "r - . . q - . . |", 0.94f, Low: 38),
            new Part(Shaker, "o o x o o o x o |", 0.36f, 0.3f),
            new Part(Drum, "x . . . x . . . |", 0.68f)));

    // On soft soles between the trunks: a path, the light that falls onto it, and an owl that counts.
    const string PathChords = "Am7 | D | Am7 | D | F | C/E | Dm7 | E7sus4 E7 | Am7 | D | Am7 | D | F | G | Am | Am |";
    /// <summary>
    /// Bar eight waits for its chords: E7sus4 has A in place of G#, so the melody keeps to E at
    /// first and reaches G# only in the second half, when E7 is there.
    /// </summary>
    const string Path =
        "A4 - C5 E5 - D5 C5 - | D5 - - F#5 - - A4 - | A4 - C5 E5 - G5 E5 - | F#5 - E5 D5 - - . . |" +
        "F5 - - E5 C5 - A4 - | G5 - - E5 C5 - G4 - | F5 - E5 D5 - C5 D5 - | E5 - - - B4 - G#4 - |" +
        "A4 - C5 E5 - D5 C5 - | D5 - - F#5 - - A5 - | G5 - E5 C5 - D5 E5 - | F#5 - D5 A4 - - . . |" +
        "A5 - - G5 F5 - C5 - | B5 - - A5 G5 - D5 - | C6 - B5 A5 - E5 C5 - | A4 - - - . . . . |";

    /// <summary>
    /// The chords with a slash spare the bass some leaps. Over the first seven bars the lowest
    /// tones are C, B, A, E, F, E and D, where roots alone would jump from C to G and from F to C.
    /// </summary>
    const string LightChords = "C | G/B | Am7 | Em7 | F | C/E | D7 | G7sus4 G7 | C | G/B | Am7 | Em7 | F | Fm6 | C/G | E7 |";
    /// <summary>
    /// In bar eight C falls to B just as G7sus4, which has the C, gives way to G7, which has the B.
    /// Bar fourteen spells out Fm6: Ab, C, F and D. Changing either chord would leave these notes
    /// jarring.
    /// </summary>
    const string Light =
        "G5 - - - E5 - G5 - | D5 - - - B4 - D5 - | C5 - E5 - A5 - G5 - | G5 - - - E5 - - - |" +
        "A5 - - - F5 - A5 - | G5 - - - E5 - C5 - | F#5 - A5 - D5 - F#5 - | C6 - - - B5 - - - |" +
        "E6 - - - C6 - G5 - | D6 - - - B5 - G5 - | C6 - - B5 A5 - E5 - | B5 - - A5 G5 - E5 - |" +
        "A5 - C6 - F5 - A5 - | Ab5 - C6 - F5 - D5 - | E5 - G5 - C6 - - - | B5 - - - G#5 - E5 - |";

    const string OwlChords = "Dm7 | Am7 | Dm7 | Am7 | Bb | F | Dm7 | E7 |";
    /// <summary>
    /// Ends on G#, B and E, the tones of E7, which pull towards the Am7 of the path that comes
    /// next.
    /// </summary>
    const string Owl =
        ". . D5 F5 A5 - - - | . . E5 G5 C6 - - - | . . F5 A5 D6 - C6 - | E5 - - - . . . . |" +
        ". . D5 F5 Bb5 - - - | . . C5 F5 A5 - - - | F5 - A5 - D6 - A5 - | G#5 - - - B5 - E5 - |";

    /// <summary>
    /// Two bars that differ only in their last tone, 3 and then 2. The opening and the first path
    /// share them, so the steps go on unbroken when the melody enters.
    /// </summary>
    const string Tiptoe = "r . 3 . q . 3 . | r . 3 . q . 2 . |";

    /// <summary>
    /// Seventy-six bars: an opening on the first four chords of the path, then path, light, owl,
    /// path and light. Among parts written in x and o, Clapper and HandDrum have a Low because
    /// their recipes in Band use the pitch; Shaker, Brush and Drum ignore it and have none. The
    /// closing E7 leads to the Am7 of the opening.
    /// </summary>
    public static readonly Tune Forest = new(Tempo: 208, Steps: 8, Key: 2, Swing: 0.22f,
        new Section("Am7 | D | Am7 | D |",
            new Part(Pizzicato, Tiptoe, 0.62f, -0.2f, Low: 45),
            new Part(Clapper, "o . . x . . o . | . . o . . x . . |", 0.26f, 0.4f, Low: 80)),
        new Section(PathChords,
            new Part(Marimba, Path, 0.95f, 0.1f),
            new Part(Pizzicato, Tiptoe, 0.55f, -0.25f, Low: 45),
            new Part(Bass, "r - . . q . . r |", 0.85f, Low: 38),
            new Part(Clapper, "o . . x . . o . | . . o . . x . . |", 0.24f, 0.4f, Low: 80),
            new Part(Shaker, ". o x o . o x . |", 0.26f, 0.3f)),
        new Section(LightChords,
            new Part(Recorder, Light, 0.8f, 0.05f),
            new Part(Harp, "r 2 3 4 5 4 3 2 |", 0.5f, -0.3f, Low: 50),
            new Part(Pad, "123 - - - - - - - |", 0.26f, Low: 55),
            new Part(Bass, "r - - - q - . . |", 0.85f, Low: 38)),
        new Section(OwlChords,
            new Part(Vibraphone, Owl, 0.75f, 0.15f),
            new Part(Whistle, "1 - - - . . . . | . . . . 1 - - - |", 0.3f, -0.3f, Low: 62),
            new Part(Pizzicato, "r . . . q . . . |", 0.6f, -0.1f, Low: 43),
            new Part(HandDrum, "x . . o . . . . |", 0.36f, Low: 43)),
        new Section(PathChords,
            new Part(Melodica, Path, 0.55f, -0.1f),
            new Part(Glockenspiel, ". . . . 5 . 3 . | . . 4 . . . . . |", 0.3f, 0.35f, Low: 74),
            new Part(Marimba, "1 3 2 3 1 3 2 3 |", 0.42f, 0.2f, Low: 57),
            new Part(Bass, "r - . r q . r . |", 0.9f, Low: 38),
            new Part(Brush, ". . x . . . x o |", 0.26f, 0.1f),
            new Part(Drum, "x . . . . x . . |", 0.5f)),
        new Section(LightChords,
            new Part(Whistle, Light, 0.62f, 0.1f),
            new Part(Strings, Light, 0.32f, -0.2f, Up: -12),
            new Part(Guitar, "r 3 4 5 4 3 4 3 |", 0.55f, -0.3f, Low: 48),
            new Part(Bass, "r - - r q - - . |", 0.9f, Low: 38),
            new Part(Shaker, "o o x o o o x o |", 0.26f, 0.3f)));

    const string WindChords = "Dm | C | Dm | Am | F | C | Am7 | Dm | Dm | C | Bb | F | Gm7 | C | Dm | Dm |";
    /// <summary>
    /// Six marks to a bar, so it fits only a tune whose Steps are 6. The same holds for Sky and
    /// Leap.
    /// </summary>
    const string Wind =
        "D5 - E5 F5 - A5 | G5 - E5 C5 - E5 | D5 - E5 F5 E5 D5 | E5 - - A4 - . |" +
        "F5 - G5 A5 - C6 | G5 - E5 C5 D5 E5 | G5 - E5 C5 - E5 | D5 - - - - . |" +
        "A5 - D6 D6 - C6 | G5 - C6 C6 - G5 | F5 - Bb5 Bb5 - A5 | A5 - - F5 - - |" +
        "G5 - A5 Bb5 - D6 | C6 - G5 E5 - G5 | F5 - E5 D5 - E5 | D5 - - - - . |";

    /// <summary>
    /// Here, too, the bass walks down, F, E, D, by way of C/E, and later Bb, A, G by way of F/A.
    /// The A7 at the end is there for what follows: it leads to the Dm on which Highland opens.
    /// </summary>
    const string SkyChords = "F | C/E | Dm | Am | Bb | F/A | Gm7 | C | F | C/E | Dm | Am | Bb | C | Dm | A7 |";
    const string Sky =
        "A5 - - - G5 F5 | G5 - - E5 - C5 | F5 - - - E5 D5 | E5 - - C5 - A4 |" +
        "D5 - F5 Bb5 - A5 | C6 - - A5 - F5 | Bb5 - A5 G5 - D5 | G5 - - - - . |" +
        "A5 - - C6 - A5 | C6 - - G5 - E5 | D6 - - A5 - F5 | C6 - - E5 - A5 |" +
        "Bb5 - D6 F6 - D6 | E6 - C6 G5 - C6 | D6 - - A5 - F5 | C#6 - - - - . |";

    // Down the other side, in jumps.
    const string LeapChords = "Gm | C | Gm | C | Bb | F | Gm | A7 | Gm | C | Gm | C | Bb | F/A | Gm A7 | Dm |";
    /// <summary>
    /// Bar fifteen has two chords in six marks. The melody changes with them at the fourth: Bb and
    /// G belong to Gm, A and E to A7.
    /// </summary>
    const string Leap =
        "G5 - Bb5 D6 - Bb5 | G5 A5 G5 E5 - . | G5 - Bb5 D6 - F6 | E6 - C6 G5 - . |" +
        "D6 - Bb5 F5 - Bb5 | C6 - A5 F5 - A5 | Bb5 A5 G5 D5 - G5 | E5 - - A5 - . |" +
        "G5 - Bb5 D6 - Bb5 | G5 A5 G5 E5 - . | G5 - Bb5 D6 - F6 | E6 - D6 C6 - G5 |" +
        "D6 - Bb5 F5 - D5 | C5 F5 A5 C6 - A5 | Bb5 - G5 A5 - E5 | D5 - - - - . |";

    /// <summary>
    /// Eighty-four bars: four of opening on the first chords of the wind, then wind, sky, leap,
    /// wind and sky. When the wind returns, Strings stands in two parts, once with the melody an
    /// octave down and once with held chords; an instrument may appear more than once in a section.
    /// </summary>
    public static readonly Tune Highland = new(Tempo: 204, Steps: 6, Key: 0, Swing: 0,
        new Section("Dm | C | Dm | Am |",
            new Part(Harp, "r 2 3 4 3 2 |", 0.7f, -0.2f, Low: 50),
            new Part(Pad, "13 - - - - - |", 0.36f, Low: 50)),
        new Section(WindChords,
            new Part(Whistle, Wind, 0.85f, 0.1f),
            new Part(Harp, "r 2 3 4 3 2 |", 0.5f, -0.25f, Low: 50),
            new Part(Pad, "13 - - - - - |", 0.34f, Low: 50),
            new Part(HandDrum, "x . . o . o |", 0.45f, 0.15f, Low: 45)),
        new Section(SkyChords,
            new Part(Vibraphone, Sky, 0.75f, 0.1f),
            new Part(Strings, Sky, 0.35f, -0.2f, Up: -12),
            new Part(Harp, "r 3 4 5 4 3 |", 0.45f, -0.25f, Low: 48),
            new Part(Pad, "13 - - - - - |", 0.3f, Low: 53),
            new Part(Bass, "r - - - - - |", 0.7f, Low: 38)),
        new Section(LeapChords,
            new Part(Marimba, Leap, 0.85f, 0.1f),
            new Part(Pizzicato, "r . 3 q . 3 |", 0.6f, -0.2f, Low: 45),
            new Part(Bass, "r - . q - . |", 0.85f, Low: 38),
            new Part(HandDrum, "x . o x . . | x . o x o o |", 0.42f, 0.15f, Low: 45),
            new Part(Clapper, ". . x . . x |", 0.22f, 0.4f, Low: 80)),
        new Section(WindChords,
            new Part(Recorder, Wind, 0.6f, -0.15f),
            new Part(Strings, Wind, 0.35f, 0.2f, Up: -12),
            new Part(Guitar, "r 3 4 5 4 3 |", 0.64f, -0.3f, Low: 45),
            new Part(Strings, "13 - - - - - |", 0.2f, Low: 50),
            new Part(Bass, "r - - q - - |", 0.88f, Low: 38),
            new Part(HandDrum, "x . o o . o | x . o x o o |", 0.47f, 0.15f, Low: 45),
            new Part(Shaker, "o . o x . o |", 0.28f, 0.35f)),
        new Section(SkyChords,
            new Part(Whistle, Sky, 0.7f, 0.1f),
            new Part(Brass, "13 - - - - - |", 0.16f, -0.2f, Low: 53),
            new Part(Guitar, "r 3 4 5 4 3 |", 0.6f, -0.3f, Low: 45),
            new Part(Bass, "r - - q - - |", 0.8f, Low: 38),
            new Part(HandDrum, "x . . o . o |", 0.42f, 0.15f, Low: 45)));

    /// <summary>
    /// Eight bars that end on E7, so the row can follow itself: E7 leads to Am each time. The
    /// second section sets it twice, and Cellar, also eight bars long, is then heard twice.
    /// </summary>
    const string CellarChords = "Am | Am | Dm | Am | F | E7 | Am | E7 |";
    const string Cellar =
        "A4 - . E5 - . D#5 E5 | C5 - - - . . . . | D5 - . F5 - . E5 F5 | E5 - - - . . . . |" +
        "F5 - . A5 - . G5 F5 | E5 - . G#5 - . B5 - | A5 - E5 - C5 - B4 - | G#4 - - - . . . . |";

    // A lamp at the end of the corridor.
    const string LampChords = "F | G | Em | Am | Dm | G | C | E7 | F | G | Em | Am | Dm | Bdim | E7 | E7 |";
    /// <summary>
    /// Bar fourteen runs down G#, F, D and B. These are all the tones of Bdim, since "dim" in Chord
    /// has four steps, 0, 3, 6 and 9. Three of them stay in the E7 that follows.
    /// </summary>
    const string Lamp =
        "C5 - - A4 C5 - F5 - | D5 - - B4 D5 - G5 - | B5 - - G5 E5 - G5 - | A5 - - - E5 - C5 - |" +
        "D5 - F5 - A5 - F5 - | G5 - - F5 D5 - B4 - | E5 - - - G5 - E5 - | D5 - - B4 G#4 - - - |" +
        "C5 - - A4 C5 - F5 - | D5 - - B4 D5 - G5 - | B5 - - G5 E5 - B4 - | C5 - E5 - A5 - - - |" +
        "F5 - - D5 A5 - F5 - | G#5 - F5 - D5 - B4 - | E5 - - - B5 - G#5 - | E5 - - - . . . . |";

    /// <summary>
    /// Numbers count chord tones upwards from Low, not from the root. From 57, Am gives 57, 60 and
    /// 64 for 1, 2 and 3, and F gives 57, 60 and 65, so the Marimba hardly moves between them. A
    /// higher Low can thus turn a chord over as well as lift it. MusicBox plays Lamp an octave up;
    /// when Vibraphone takes it over, it sounds as written.
    /// </summary>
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
        new Section(LampChords,
            new Part(MusicBox, Lamp, 0.8f, 0.15f, Up: 12),
            new Part(Harp, "r 3 4 5 4 3 4 3 |", 0.45f, -0.25f, Low: 48),
            new Part(Pad, "123 - - - - - - - |", 0.3f, Low: 55),
            new Part(Bass, "r - - - - - q - |", 0.75f, Low: 38)),
        new Section(CellarChords,
            new Part(Melodica, Cellar, 0.6f, -0.1f, Up: -12),
            new Part(MusicBox, "5 . . 4 . . 3 . |", 0.4f, 0.35f, Low: 69),
            new Part(Pizzicato, "r . 2 . q . 2 . |", 0.57f, 0.1f, Low: 45),
            new Part(Strings, "12 - - - - - - - |", 0.2f, Low: 50),
            new Part(HandDrum, "x . . o . . o . |", 0.45f, Low: 43)),
        new Section(LampChords,
            new Part(Vibraphone, Lamp, 0.75f, 0.1f),
            new Part(Recorder, "3 - - - - - 5 - | 4 - - - - - . . |", 0.35f, -0.2f, Low: 69),
            new Part(Marimba, "1 . 3 2 . 3 1 . |", 0.38f, -0.25f, Low: 57),
            new Part(Bass, "r - . . q - . r |", 0.9f, Low: 38),
            new Part(Clapper, "o . . . . . x . |", 0.27f, 0.45f, Low: 78),
            new Part(HandDrum, "x . . . . . o . |", 0.42f, Low: 43)));

    const string DuelChords = "Am | Am | F | G | Am | Am | F | E7 |";
    /// <summary>
    /// Eight bars for DuelChords, which is set twice in Boss. The last bar stays on B, G# and E,
    /// tones of E7, and so leads to Am both at the repeat and beyond it towards the Dm section.
    /// </summary>
    const string Duel =
        "A5 - - E5 A5 - B5 - | C6 - B5 A5 - - E5 - | F5 - - A5 C6 - A5 - | B5 - A5 G5 - - D5 - |" +
        "A5 - - E5 A5 - B5 - | C6 - D6 E6 - - C6 - | A5 - C6 F5 - A5 C6 - | B5 - - - G#5 - E5 - |";

    /// <summary>
    /// Has to stand above Boss: static fields get their values in the order in which they are
    /// written, and Boss reads this array while it is being made. Further down, it would still be
    /// null at that moment. All three sections of Boss use these parts, so a change here is heard
    /// through the whole tune.
    /// </summary>
    static readonly Part[] Rhythm =
    [
        new(Strings, "r r r r r r r r |", 0.4f, 0.2f, Low: 45),
        new(Bass, "r r . r r . r q |", 1.08f, Low: 33),
        new(Drum, "x . . x x . . . |", 0.81f),
        new(Snare, ". . x . . . x . | . . x . . o x o |", 0.45f),
        new(Shaker, "x o x o x o x o |", 0.28f, 0.3f),
    ];

    /// <summary>
    /// Twenty-eight bars: four of Rhythm alone, sixteen of the duel and eight with the Recorder.
    /// The two dots put the parts of Rhythm one by one into the section's own list, behind its
    /// melody. In the last section the Brass strikes on marks 1, 4 and 7, three and three and two,
    /// where the Bass of Rhythm begins its groups as well. The final E7 leads to the Am of the
    /// opening.
    /// </summary>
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
