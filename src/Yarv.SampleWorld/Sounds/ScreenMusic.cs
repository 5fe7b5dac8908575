/*
 * Builds the tunes for single screens as plain data: each Tune is a row of Sections, and each
 * Section sets chords against Parts that take their instruments from Band. The tunes all count
 * eight steps to a bar, so a bar in a pattern holds eight entries before its "|". Chord rows have
 * eight or sixteen bars; accompaniments are written as one or two bars, melodies for the full
 * length of their row. Texts that return in several sections are constants, so an edit to one
 * changes every section that names it. The tunes are made once, when the class is first
 * initialised, and shared after that.
 */
using static Yarv.SampleWorld.Band;

namespace Yarv.SampleWorld;

/// <summary>Short rounds for single screens.</summary>
static class ScreenMusic
{
    /// <summary>
    /// Strikes on steps 1, 3, 4, 6, 7 and 8 and leaves 2 and 5 empty, which gives the off-beat
    /// push. Digits written together fill a single step, so "1234" counts as one entry of the
    /// eight. It names no pitches, so the same text serves under different chord rows; here the
    /// ukulele plays it.
    /// </summary>
    const string Strum = "1234 . 1234 234 . 234 1234 234 |";
    /// <summary>
    /// One group on the first step and seven dashes that carry it to the end of the bar, so the
    /// harmony lies under the tune without a rhythm of its own. Strings and Pad use it, with Low at
    /// 55 each time and well below the melody in volume.
    /// </summary>
    const string Held4 = "123 - - - - - - - |";

    /// <summary>
    /// Eight bars with one chord each. Three sections of Base stand on this row: the first without
    /// a written melody, the others with Plan. A chord changed here therefore has to suit Plan and
    /// the bass figure in all of them.
    /// </summary>
    const string PlanChords = "Am7 | D7 | Am7 | D7 | Fmaj7 | Em7 | Dm7 | E7 |";
    /// <summary>
    /// Two lines of four bars, to match the eight bars of PlanChords. The sharps follow the
    /// harmony: F#5 in bars 2 and 4 belongs to D7, and G#5 in bar 8 to E7, while bar 5 has a plain
    /// F5 over Fmaj7. The vibraphone plays it first and the marimba later, at the same settings.
    /// </summary>
    const string Plan =
        "E5 - G5 A5 - - C6 A5 | F#5 - - A5 - - . . | E5 - G5 A5 - - C6 D6 | C6 - A5 F#5 - - . . |" +
        "A5 - - C6 - A5 F5 - | G5 - - B5 - G5 E5 - | F5 - A5 C6 - A5 F5 - | E5 - - G#5 - - B5 - |";

    // Somebody has an objection.
    const string DoubtChords = "Dm7 | Dm7 | Am7 | Am7 | Dm7 | Dm7 | E7 | E7 | Fmaj7 | G | Am7 | D7 | Fmaj7 | E7 | Am7 | E7 |";
    /// <summary>
    /// Sixteen bars, four to a line, against the sixteen of DoubtChords. G#5 turns up in bars 7, 8,
    /// 14 and 16, just where the chord is E7, and F#5 in bar 12 over D7. The last bar falls silent
    /// after its fourth step, which leaves room before Plan comes back on the marimba.
    /// </summary>
    const string Doubt =
        "A5 - F5 D5 - - . . | C6 - A5 F5 - - . . | G5 - E5 C5 - - . . | A5 - - G5 E5 - - - |" +
        "A5 - F5 D5 - - . . | C6 - A5 F5 - A5 - - | G#5 - - B5 - - D6 - | B5 - G#5 - E5 - . . |" +
        "C6 - A5 - E5 - F5 - | D6 - B5 - G5 - A5 - | C6 - - A5 - - G5 - | F#5 - - A5 - - . . |" +
        "A5 - C6 A5 - F5 - - | G#5 - B5 G#5 - E5 - - | A5 - - - C6 - E5 - | B5 - G#5 - . . . . |";

    /// <summary>The base of the resistance: a plan is being made.</summary>
    public static readonly Tune Base = new(Tempo: 232, Steps: 8, Key: 0, Swing: 0.3f,
        new Section(PlanChords,
            new Part(Bass, "r - 3 - q - 3 - | r - q - 3 - q - |", 1.08f, Low: 40),
            new Part(Vibraphone, "234 . . 234 . . . . |", 0.25f, 0.25f, Low: 57),
            new Part(Brush, "x . o x x . o x |", 0.3f, -0.1f),
            new Part(Clap, ". . x . . . x . |", 0.24f)),
        new Section(PlanChords,
            new Part(Vibraphone, Plan, 0.85f, 0.1f),
            new Part(Guitar, ". . 234 . . 234 . . |", 0.44f, -0.3f, Low: 55),
            new Part(Bass, "r - 3 - q - 3 - | r - q - 3 - q - |", 1.08f, Low: 40),
            new Part(Brush, "x . o x x . o x |", 0.3f, -0.1f),
            new Part(Clap, ". . x . . . x . |", 0.24f)),
        new Section(DoubtChords,
            new Part(Melodica, Doubt, 0.65f, -0.1f),
            new Part(Pizzicato, "r . 3 . q . 3 . |", 0.6f, 0.2f, Low: 45),
            new Part(Bass, "r - . . q - . r |", 1, Low: 38),
            new Part(Clapper, ". . x . . . x . | . . x . . x . o |", 0.26f, 0.4f, Low: 80)),
        new Section(PlanChords,
            new Part(Marimba, Plan, 0.85f, 0.1f),
            new Part(Brass, "123 . . 123 . . . . |", 0.2f, -0.25f, Low: 57),
            new Part(Bass, "r - 3 - q - 3 - | r - q - 3 - q - |", 1.08f, Low: 40),
            new Part(Brush, "x . o x x . o x |", 0.3f, -0.1f),
            new Part(Drum, "x . . . . x . . |", 0.5f)));

    /// <summary>
    /// Eight bars, though nine chords: bar 7 holds both Dm7 and G7, which get four steps each.
    /// Count the "|" signs and not the chords when a melody is fitted to it. The row returns as the
    /// fourth section of Machine, under another instrument.
    /// </summary>
    const string CrankChords = "C | A7 | Dm7 | G7 | C | A7 | Dm7 G7 | C |";
    /// <summary>
    /// Bar 7 is written for its two chords: F5 and A5 fall on steps 1 and 3 under Dm7, G5 and B5 on
    /// steps 5 and 7 under G7. Bars 5 and 6 repeat bars 1 and 2, so a change to the opening figure
    /// has to be made in both lines.
    /// </summary>
    const string Crank =
        "E5 G5 . E5 G5 . C6 - | C#6 A5 . E5 G5 - . . | F5 A5 . F5 A5 . D6 - | B5 G5 . D5 F5 - . . |" +
        "E5 G5 . E5 G5 . C6 - | C#6 A5 . E5 G5 - . . | F5 - A5 - G5 - B5 - | C6 - . . C5 - . . |";

    /// <summary>
    /// Here D7 and G7 last two bars each, and are written twice because every bar needs its own
    /// entry. F turns to Fm6 in the second bar, and the melody follows that change, so these two
    /// bars have to be altered together.
    /// </summary>
    const string RollingChords = "F | Fm6 | C | A7 | D7 | D7 | G7 | G7 |";
    /// <summary>
    /// Bars 1 and 2 are the same figure with A5 lowered to Ab5, which is the step from F to Fm6.
    /// Bar 4 holds C#6, the third of A7, for half a bar and then rests. The glockenspiel has it
    /// first; the vibraphone repeats it as the last section of Machine.
    /// </summary>
    const string Rolling =
        "A5 - C6 - A5 - F5 - | Ab5 - C6 - Ab5 - F5 - | G5 - C6 - E6 - C6 - | C#6 - - - . . . . |" +
        "D6 - A5 - F#5 - A5 - | C6 - A5 - F#5 - D5 - | G5 - B5 - D6 - F6 - | D6 - B5 - G5 - . . |";

    // Behind the glass: cogs, a spring, and something warm that turns.
    const string CogChords = "Am | E7 | Am | G | F | C/E | Dm7 | E7 | Am | E7 | Am | G | F | C/E | Dm7 G7 | C |";
    /// <summary>
    /// Sixteen bars in two halves that both open with the same two bars, A4 C5 E5 C5 and so on, and
    /// part ways in the third. G#5 in bars 2, 8 and 10 goes with E7. Bar 15 splits as its chords
    /// do: A5 and F5 over Dm7, then B5 and D5 over G7. It ends on C5, ready for the C that opens
    /// the next section.
    /// </summary>
    const string Cogs =
        "A4 C5 E5 C5 A5 - E5 - | G#5 - E5 - B4 - . . | A4 C5 E5 C5 C6 - A5 - | B5 - G5 - D5 - . . |" +
        "A5 - C6 A5 F5 - A5 - | G5 - - E5 C5 - E5 - | F5 - D5 F5 A5 - F5 - | G#5 - B5 - E5 - . . |" +
        "A4 C5 E5 C5 A5 - E5 - | G#5 - E5 - B4 - . . | A4 C5 E5 C5 C6 - D6 - | B5 - - G5 D5 - . . |" +
        "C6 - A5 F5 C5 - F5 - | E5 - G5 - C6 - G5 - | A5 - F5 - B5 - D5 - | C5 - - - . . . . |";

    /// <summary>In front of the capsule machine.</summary>
    public static readonly Tune Machine = new(Tempo: 264, Steps: 8, Key: 5, Swing: 0.1f,
        new Section(CrankChords,
            new Part(ToyPiano, Crank, 0.85f, 0.1f),
            new Part(Pizzicato, "r . 234 . q . 234 . |", 0.46f, -0.25f, Low: 48),
            new Part(Clapper, ". . x . . . x x |", 0.32f, 0.35f, Low: 82),
            new Part(Drum, "x . . . x . . . |", 0.61f)),
        new Section(RollingChords,
            new Part(Glockenspiel, Rolling, 0.75f, 0.15f),
            new Part(Ukulele, ". . 234 . . . 234 234 |", 0.49f, -0.25f),
            new Part(Bass, "r - . . q - . . |", 0.94f, Low: 38),
            new Part(Shaker, "o o x o o o x o |", 0.34f, 0.3f),
            new Part(Drum, "x . . . x . . . |", 0.61f)),
        new Section(CogChords,
            new Part(Marimba, Cogs, 0.9f, -0.1f),
            new Part(MusicBox, ". . . . 5 . 3 . | . . 4 . . . . . |", 0.3f, 0.35f, Low: 72),
            new Part(Pizzicato, "r . 3 . q . 3 . |", 0.5f, 0.2f, Low: 45),
            new Part(Bass, "r - . . . . q - |", 0.9f, Low: 38),
            new Part(Clapper, "o . x . o . x . | o . x . o x . x |", 0.28f, 0.35f, Low: 78)),
        new Section(CrankChords,
            new Part(Recorder, Crank, 0.8f, 0.1f),
            new Part(ToyPiano, "5 . 3 . 4 . 3 . |", 0.35f, -0.3f, Low: 69),
            new Part(Bass, "r - . . q - . . |", 0.94f, Low: 38),
            new Part(Clapper, ". . x . . . x x |", 0.32f, 0.35f, Low: 82),
            new Part(Drum, "x . . . x . . . |", 0.61f)),
        new Section(RollingChords,
            new Part(Vibraphone, Rolling, 0.8f, 0.15f),
            new Part(Melodica, "3 - - - - - 2 - | 1 - - - - - . . |", 0.35f, -0.2f, Low: 64),
            new Part(Ukulele, Strum, 0.42f, -0.25f),
            new Part(Bass, "r - . r q - . . |", 0.94f, Low: 38),
            new Part(Shaker, "o o x o o o x o |", 0.34f, 0.3f)));

    /// <summary>What is in the capsule?</summary>
    public static readonly Tune Opening = new(Tempo: 288, Steps: 8, Key: 0, Swing: 0,
        new Section("F | G | Am | C/G | F | G | Asus4 | A |",
            new Part(MusicBox, "1 2 3 4 5 4 3 2 |", 0.6f, 0.25f, Low: 69),
            new Part(Harp, "4 3 2 1 2 3 4 5 |", 0.45f, -0.25f, Low: 57),
            new Part(Strings, Held4, 0.28f, Low: 55),
            new Part(Bass, "r - - - r - - - |", 0.94f, Low: 38),
            new Part(Shaker, "o o x o o o x o |", 0.34f, 0.3f)),
        new Section("Dm7 | G7 | Em7 | Am7 | F | G | Asus4 | A |",
            new Part(Glockenspiel,
                "A5 - F5 - C6 - A5 - | B5 - G5 - D6 - B5 - | B5 - G5 - E5 - G5 - | C6 - - - A5 - - - |" +
                "C6 - A5 - F5 - A5 - | D6 - B5 - G5 - B5 - | D6 - - - E6 - - - | C#6 - - - E6 - - - |", 0.65f, 0.15f),
            new Part(Harp, "1 2 3 4 5 4 3 2 |", 0.45f, -0.25f, Low: 57),
            new Part(Strings, Held4, 0.28f, Low: 55),
            new Part(Bass, "r - - - r - - - |", 0.94f, Low: 38),
            new Part(Shaker, "o o x o o o x o |", 0.34f, 0.3f)));

    // Everybody looks over one's shoulder, and then the bell.
    const string Lucky =
        "A5 - C6 - E6 - C6 - | B5 - - G5 - - E5 - | A5 - C6 - F6 - C6 - | G5 - - E5 - - . . |" +
        "A5 - C6 - E6 - C6 - | B5 - - G5 - - B5 - | C6 - A5 - F5 - A5 - | B5 - - - D6 - - - |" +
        "F5 A5 D6 - C6 - A5 - | G5 B5 E6 - D6 - B5 - | A5 C6 F6 - C6 - A5 - | B5 D6 G6 - D6 - B5 - |" +
        "C6 - - Ab5 - - Eb6 - | D6 - - Bb5 - - F6 - | E6 - - - C6 - - - | Bb5 - - - . . . . |";

    /// <summary>The machine at work: brighter and quicker than its waiting tune.</summary>
    public static readonly Tune Show = new(Tempo: 304, Steps: 8, Key: 2, Swing: 0,
        new Section("F | G | Em7 | Am7 | F | G | C | C7 | F | G | Em7 | Am7 | Dm7 | G7 | C | C7 |",
            new Part(Glockenspiel,
                "C6 - A5 C6 - - F6 - | D6 - B5 D6 - - G5 - | B5 - G5 B5 - - E6 - | C6 - - - - - . . |" +
                "C6 - A5 C6 - - F6 - | D6 - B5 D6 - - F6 - | E6 - - C6 G5 - C6 - | Bb5 - - - - - . . |" +
                "C6 - A5 C6 - - F6 - | D6 - B5 D6 - - G5 - | B5 - G5 B5 - - E6 - | C6 - - - - - . . |" +
                "D6 - F6 D6 - C6 A5 - | B5 - D6 B5 - A5 G5 - | C6 - - - G5 - E5 - | C5 - - - . . . . |", 0.75f, 0.1f),
            new Part(Brass, "123 . . 123 . . 123 . |", 0.2f, -0.2f, Low: 57),
            new Part(Ukulele, Strum, 0.39f, -0.3f),
            new Part(Bass, "r - r - q - r - |", 1.01f, Low: 38),
            new Part(Drum, "x . . . x . . . |", 0.74f),
            new Part(Clap, ". . x . . . x . |", 0.3f),
            new Part(Shaker, "o x o x o x o x |", 0.32f, 0.3f)),
        new Section("Am | Em | F | C | Am | Em | F | G | Dm7 | Em7 | F | G | Ab | Bb | C | C7 |",
            new Part(Recorder, Lucky, 0.75f, 0.1f),
            new Part(Brass, Lucky, 0.35f, -0.15f, Up: -12),
            new Part(Ukulele, Strum, 0.39f, -0.3f),
            new Part(Bass, "r - r - q - r - |", 1.01f, Low: 38),
            new Part(Drum, "x . . x x . . . |", 0.74f),
            new Part(Clap, ". . x . . . x . |", 0.3f)));

    /// <summary>
    /// Eight bars, of which the seventh is shared by Dm7 and G7 at four steps each. The final C6 is
    /// a chord and not a note: in a chord row it means C with an added sixth, while in the melodies
    /// the same two signs are a pitch.
    /// </summary>
    const string StallChords = "Cmaj7 | Am7 | Dm7 | G7 | Em7 | Am7 | Dm7 G7 | C6 |";
    /// <summary>
    /// Seven of its eight bars lie over a single chord. In bar 7 the change comes on step 5, so F5
    /// and A5 belong to Dm7, B5 and D5 to G7. The last bar holds E5 for six steps and rests for
    /// two, a breath before the queue's tune or the return to the start.
    /// </summary>
    const string Stall =
        "G5 - E5 - - - G5 - | A5 - G5 E5 - - . . | F5 - A5 - - - C6 - | B5 - - - D5 - - - |" +
        "G5 - B5 - - - G5 - | E5 - - - C6 - A5 - | F5 - A5 - B5 - D5 - | E5 - - - - - . . |";

    // The queue behind one: everybody has a lucky number.
    const string QueueChords = "Am7 | D7 | Gmaj7 | Em7 | Am7 | D7 | Gmaj7 | G7 | Cmaj7 | Am7 | Dm7 | Fm6 | Em7 | A7 | Dm7 G7 | C6 |";
    /// <summary>
    /// The first eight bars lean towards G, so F#5 sounds over D7 in bars 2 and 6. Bar 8 has F5
    /// instead, as G7 leads back to C. After that Ab5 in bar 12 goes with Fm6 and C#5 in bar 14
    /// with A7. Moving a bar without its chord would break these pairs. Recorder and melodica both
    /// play it.
    /// </summary>
    const string Queue =
        "C5 - E5 - A5 - G5 - | F#5 - - A5 - - . . | B5 - A5 - G5 - D5 - | E5 - - - G5 - - - |" +
        "C5 - E5 - A5 - B5 - | C6 - - A5 F#5 - - - | G5 - - - - - B5 - | F5 - - - D5 - . . |" +
        "E5 - G5 - B5 - G5 - | A5 - - G5 E5 - - - | F5 - A5 - C6 - A5 - | Ab5 - - - F5 - - - |" +
        "G5 - B5 - G5 - E5 - | C#5 - E5 - G5 - - - | F5 - A5 - B5 - F5 - | E5 - - - - - . . |";

    /// <summary>At the stall, before the draw and after it.</summary>
    public static readonly Tune Result = new(Tempo: 200, Steps: 8, Key: -2, Swing: 0.12f,
        new Section(StallChords,
            new Part(Vibraphone, Stall, 0.85f, 0.1f),
            new Part(Ukulele, Strum, 0.47f, -0.25f),
            new Part(Pad, Held4, 0.24f, Low: 55),
            new Part(Bass, "r - - r q - . . |", 0.94f, Low: 38),
            new Part(Shaker, "o o x o o o x o |", 0.32f, 0.3f)),
        new Section(QueueChords,
            new Part(Recorder, Queue, 0.8f, -0.05f),
            new Part(Guitar, "r 3 4 3 5 3 4 3 |", 0.52f, -0.3f, Low: 48),
            new Part(Glockenspiel, ". . . . . . . . | . . . . 5 . 3 . |", 0.28f, 0.35f, Low: 74),
            new Part(Bass, "r - - - q - . . |", 0.9f, Low: 38),
            new Part(Brush, ". . x . . . x o |", 0.26f, 0.1f)),
        new Section(StallChords,
            new Part(ToyPiano, Stall, 0.8f, 0.1f),
            new Part(Whistle, "3 - - - - - 5 - | 4 - - - . . . . |", 0.32f, -0.2f, Low: 70),
            new Part(Ukulele, ". . 234 . . . 234 . |", 0.49f, -0.25f),
            new Part(Bass, "r - - r q - . . |", 0.94f, Low: 38),
            new Part(Clapper, ". . . x . . x . |", 0.24f, 0.4f, Low: 82)),
        new Section(QueueChords,
            new Part(Melodica, Queue, 0.6f, 0.1f),
            new Part(Marimba, "1 3 2 3 1 3 2 3 |", 0.4f, 0.25f, Low: 57),
            new Part(Pad, Held4, 0.24f, Low: 55),
            new Part(Bass, "r - - r q - . . |", 0.94f, Low: 38),
            new Part(Shaker, "o o x o o o x o |", 0.32f, 0.3f)));

    /// <summary>
    /// Three sections of Workshop share these eight bars, and the second sets a recorder melody of
    /// its own over them, so a new chord has to fit two tunes. In bar 7, C/G has steps 1 to 4 and
    /// G7 steps 5 to 8.
    /// </summary>
    const string HammerChords = "C | F | C | G7 | Am | F | C/G G7 | C |";
    /// <summary>
    /// Each four-bar line starts from a short run or broken chord and comes to rest at its end. Bar
    /// 7 gives E5 and G5 to C/G and F5 and D5 to G7, and bar 8 settles on C5 for half a bar.
    /// Marimba and toy piano open and close the tune with it.
    /// </summary>
    const string Hammer =
        "C5 E5 G5 - E5 - G5 - | A5 - F5 - C5 - . . | C5 E5 G5 - C6 - G5 - | B5 - G5 - D5 - . . |" +
        "A5 - C6 - A5 - E5 - | F5 - A5 - F5 - C5 - | E5 - G5 - F5 - D5 - | C5 - - - . . . . |";

    // The glue has to dry. One sits on the bench and looks at it.
    const string GlueChords = "F | C/E | Dm7 | C | F | C/E | D7 | G7 | F | C/E | Dm7 | A7 | Dm7 | G7 | C | G7 |";
    /// <summary>
    /// Mostly one long note and two shorter ones to a bar, slower than Hammer although the tempo
    /// stays the same. F#5 in bar 7 belongs to D7 and C#5 in bar 12 to A7. The last bar waits four
    /// steps and then plays D5 and B4, which lead into the C5 that starts Hammer in the next
    /// section.
    /// </summary>
    const string Glue =
        "A5 - - - C6 - A5 - | G5 - - - E5 - - - | F5 - - - A5 - F5 - | E5 - - - C5 - - - |" +
        "A5 - - - C6 - D6 - | C6 - - - G5 - - - | F#5 - A5 - C6 - A5 - | B5 - - - . . . . |" +
        "C6 - - - A5 - F5 - | G5 - - - C5 - E5 - | F5 - - - D5 - F5 - | E5 - - - C#5 - - - |" +
        "D5 - F5 - A5 - - - | G5 - F5 - D5 - B4 - | C5 - - - - - - - | . . . . D5 - B4 - |";

    /// <summary>The workshop: hammers, and somebody who hums.</summary>
    public static readonly Tune Workshop = new(Tempo: 224, Steps: 8, Key: 3, Swing: 0.18f,
        new Section(HammerChords,
            new Part(Marimba, Hammer, 0.9f, 0.1f),
            new Part(Clapper, "x . o x . . o . | x . o x . o x . |", 0.35f, -0.3f, Low: 76),
            new Part(Triangle, ". . . . x . . . | . . . . . . . . |", 0.2f, 0.4f),
            new Part(Bass, "r - . . q - . . |", 1.01f, Low: 38)),
        new Section(HammerChords,
            new Part(Recorder,
                "E5 - - - G5 - - - | F5 - - - A5 - - - | G5 - - - E5 - C5 - | D5 - - - - - . . |" +
                "C5 - E5 - A5 - - - | A5 - - - C6 - - - | G5 - - - B4 - D5 - | C5 - - - - - . . |", 0.75f),
            new Part(Marimba, "1 3 2 3 1 3 2 3 |", 0.4f, 0.25f, Low: 60),
            new Part(Clapper, "x . o x . . o . | x . o x . o x . |", 0.32f, -0.3f, Low: 76),
            new Part(Ukulele, ". . 234 . . . 234 . |", 0.49f, -0.2f),
            new Part(Bass, "r - . . q - . . |", 1.01f, Low: 38)),
        new Section(GlueChords,
            new Part(Vibraphone, Glue, 0.8f, 0.1f),
            new Part(Guitar, "r 3 4 5 4 3 4 3 |", 0.55f, -0.25f, Low: 48),
            new Part(Pad, Held4, 0.24f, Low: 55),
            new Part(Bass, "r - - - q - . . |", 0.85f, Low: 38),
            new Part(Triangle, ". . . . . . . . | . . . . x . . . |", 0.18f, 0.4f)),
        new Section(HammerChords,
            new Part(ToyPiano, Hammer, 0.8f, 0.1f),
            new Part(Pizzicato, "r . 3 . q . 3 . |", 0.5f, 0.2f, Low: 48),
            new Part(Clapper, "x . o x . . o . | x . o x . o x . |", 0.32f, -0.3f, Low: 76),
            new Part(Bass, "r - . . q - . . |", 1.01f, Low: 38),
            new Part(Drum, "x . . . x . . . |", 0.5f)));

    /// <summary>
    /// Sixteen bars that begin each half with two bars of Cmaj7; the repeated name is needed, as a
    /// bar is counted by its "|". Only bar 15 is divided, into Dm7 and G7. Both outer sections of
    /// Wardrobe use this row.
    /// </summary>
    const string MirrorChords = "Cmaj7 | Cmaj7 | Dm7 | G7 | Em7 | A7 | Dm7 | G7 | Cmaj7 | Cmaj7 | Fmaj7 | Fm6 | Em7 | A7 | Dm7 G7 | C6 |";
    /// <summary>
    /// Many bars put their notes on steps 1, 4 and 7, a grouping of three, three and two that meets
    /// the first bar of Bossa stroke for stroke. Bars 9 and 10 repeat the opening, then the line
    /// climbs to E6. C#5 in bars 6 and 14 needs the A7 below it, and Ab5 in bar 12 the Fm6.
    /// </summary>
    const string Mirror =
        "B5 - - G5 - - E5 - | G5 - - - - - . . | A5 - - F5 - - D5 - | F5 - - - - - . . |" +
        "G5 - - E5 - - B4 - | C#5 - - E5 - - G5 - | F5 - - - E5 - D5 - | B4 - - - . . . . |" +
        "B5 - - G5 - - E5 - | G5 - - - - - . . | A5 - - C6 - - E6 - | D6 - - C6 - - Ab5 - |" +
        "G5 - - B5 - - G5 - | E5 - - C#5 - - E5 - | F5 - A5 - B5 - D5 - | E5 - - - - - . . |";

    // Another hat, and one is somebody else: down by steps, and up again with a turn.
    const string HatChords = "Abmaj7 | Abmaj7 | Gm7 | C7 | Fmaj7 | Fm6 | Em7 | A7 | Dm7 | G7 | Em7 | Am7 | D7 | D7 | G7sus4 | G7 |";
    /// <summary>
    /// The typical bar holds a note for six steps and then uses steps 7 and 8 for two quick ones,
    /// as in C6, Bb5, Ab5. The flats belong to the Abmaj7, Gm7 and C7 at the start and to the Fm6
    /// in bar 6. At the end C6 sounds over G7sus4 and B5 over G7, so the suspended note resolves in
    /// the melody too.
    /// </summary>
    const string Hat =
        "C6 - - - - - Bb5 Ab5 | G5 - - Eb5 - - . . | Bb5 - - - - - A5 G5 | E5 - - G5 - - . . |" +
        "A5 - - - - - G5 F5 | Ab5 - - F5 - - D5 - | G5 - - - - - F5 E5 | C#5 - - E5 - - . . |" +
        "F5 - - A5 - - C6 - | B5 - - - - - A5 G5 | G5 - - B5 - - D6 - | C6 - - - - - B5 A5 |" +
        "A5 - - F#5 - - A5 - | C6 - - - - - . . | D6 - - C6 - - A5 - | B5 - - - . . . . |";

    /// <summary>
    /// A pattern of two bars: strokes on steps 1, 4 and 7 in the first, on 3 and 6 in the second.
    /// The sections that use it have sixteen bars, so it fits eight times and the last stroke
    /// pattern is complete before the next section. Guitar and ukulele share it.
    /// </summary>
    const string Bossa = "234 . . 234 . . 234 . | . . 234 . . 234 . . |";

    /// <summary>The wardrobe: a small bossa nova before the mirror.</summary>
    public static readonly Tune Wardrobe = new(Tempo: 256, Steps: 8, Key: 0, Swing: 0,
        new Section(MirrorChords,
            new Part(Melodica, Mirror, 0.65f, 0.1f),
            new Part(Guitar, Bossa, 0.44f, -0.25f, Low: 55),
            new Part(Bass, "r - - r q - - q |", 1.01f, Low: 38),
            new Part(Clapper, "x . . x . . x . | . . x . x . . . |", 0.22f, 0.35f, Low: 80),
            new Part(Shaker, "o o x o o o x o |", 0.34f, 0.3f)),
        new Section(HatChords,
            new Part(Vibraphone, Hat, 0.8f, 0.1f),
            new Part(Guitar, Bossa, 0.44f, -0.25f, Low: 55),
            new Part(Strings, Held4, 0.16f, 0.2f, Low: 55),
            new Part(Bass, "r - - r q - - . |", 0.94f, Low: 38),
            new Part(Shaker, "o o x o o o x o |", 0.3f, 0.3f)),
        new Section(MirrorChords,
            new Part(Whistle, Mirror, 0.65f, 0.1f),
            new Part(Marimba, "1 . 3 2 . 3 1 . |", 0.4f, 0.25f, Low: 57),
            new Part(Ukulele, Bossa, 0.44f, -0.25f, Low: 57),
            new Part(Bass, "r - - r q - - q |", 1.01f, Low: 38),
            new Part(Clapper, "x . . x . . x . | . . x . x . . . |", 0.22f, 0.35f, Low: 80),
            new Part(Shaker, "o o x o o o x o |", 0.34f, 0.3f)));

    /// <summary>Learning: a clear head late in the afternoon.</summary>
    public static readonly Tune Study = new(Tempo: 164, Steps: 8, Key: 0, Swing: 0,
        new Section("Fmaj7 | Em7 | Dm7 | Cmaj7 | Fmaj7 | Em7 | Dm7 | G7sus4 G7 |",
            new Part(MusicBox,
                "C6 - A5 - E5 - A5 - | B5 - G5 - E5 - G5 - | A5 - F5 - D5 - F5 - | G5 - - - E5 - - - |" +
                "C6 - A5 - E5 - A5 - | B5 - G5 - D6 - B5 - | A5 - C6 - F5 - A5 - | G5 - - - F5 - D5 - |", 0.8f, 0.1f),
            new Part(Harp, "r 2 3 4 5 4 3 2 |", 0.45f, -0.25f, Low: 48),
            new Part(Pad, Held4, 0.34f, Low: 55)),
        new Section("Am7 | Em7 | Fmaj7 | C | Dm7 | Am7 | Fmaj7 | G7sus4 G7 |",
            new Part(Recorder,
                "E5 - - - A5 - - - | G5 - - - B4 - - - | C5 - E5 - A5 - G5 - | E5 - - - - - . . |" +
                "F5 - - - A5 - - - | E5 - - - C5 - - - | A4 - C5 - E5 - G5 - | F5 - - - D5 - B4 - |", 0.7f),
            new Part(Harp, "r 2 3 4 5 4 3 2 |", 0.45f, -0.25f, Low: 48),
            new Part(MusicBox, ". . . . 5 . 3 . | . . . . . . . . |", 0.3f, 0.3f, Low: 72),
            new Part(Pad, Held4, 0.34f, Low: 55)));

    /// <summary>Two friends talk on the way home.</summary>
    public static readonly Tune Journey = new(Tempo: 172, Steps: 8, Key: 2, Swing: 0.12f,
        new Section("C | Em7 | F | C/E | Dm7 | G7 | C | G7 | C | Em7 | F | Fm6 | C/G | G7 | C | C |",
            new Part(Recorder,
                "E5 - - G5 - - E5 - | D5 - - B4 - - . . | C5 - - F5 - - A5 - | G5 - - - - - . . |" +
                "F5 - - A5 - - F5 - | D5 - - G5 - - F5 - | E5 - - - - - C5 - | D5 - - - . . . . |" +
                "E5 - - G5 - - C6 - | B5 - - G5 - - . . | A5 - - C6 - - A5 - | Ab5 - - - F5 - - - |" +
                "G5 - - E5 - - C5 - | D5 - - F5 - - B4 - | C5 - - - - - - - | . . . . . . . . |", 0.8f),
            new Part(Ukulele, "1 2 3 4 3 2 3 2 |", 0.78f, -0.25f),
            new Part(Pad, Held4, 0.24f, Low: 55),
            new Part(Glockenspiel, ". . . . . . . . | . . . . 5 . 3 . |", 0.3f, 0.35f, Low: 74),
            new Part(Bass, "r - - - q - . . |", 0.81f, Low: 38)));
}
