/*
 * Holds a four-section tune as text: a four-bar introduction, a melody, a second melody, then the
 * first again with more instruments, each of these three sixteen bars long. The chord lines alone
 * set how long a section lasts; Tune repeats shorter patterns until the chords run out. Melodies
 * and chords are written in C, and the key moves them down five semitones.
 */
using static Yarv.SampleWorld.Band;

namespace Yarv.SampleWorld;

/// <summary>A waltz for the moment when the curtain of the paper theatre opens.</summary>
static class TitleMusic
{
    const string OpeningChords = "C | Em/B | Am7 | C/G | F | C/E | Dm7 | G7 | C | Em/B | Am7 | Am7/G | F | G7 | C | C |";
    /// <summary>
    /// Sixteen bars, as many as its chords. The last C6 sounds for ten steps, since the final bar
    /// begins with dashes that carry it over the bar line.
    /// </summary>
    const string Opening =
        "G5 - - - E5 G5 | B5 - - - G5 - | C6 - B5 - A5 - | G5 - - - - - |" +
        "A5 - - - F5 A5 | G5 - - - E5 - | F5 - E5 - D5 - | G5 - - - - - |" +
        "G5 - - - E5 G5 | B5 - - - G5 - | C6 - B5 - A5 - | E6 - - - C6 - | D6 - C6 - A5 - | B5 - A5 - G5 - | C6 - - - - - | - - - - . . |";

    const string PlayChords = "F | G | Em7 | Am7 | Dm7 | G7 | Cmaj7 | C7 | F | Fm6 | C/G | A7 | Dm7 | G7 | C | G7 |";
    const string Play =
        "C6 - A5 - F5 - | D6 - B5 - G5 - | B5 - G5 - E5 - | C6 - - - - - |" +
        "A5 - F5 - D5 - | B5 - G5 - F5 - | E5 - - - G5 - | Bb5 - - - - - |" +
        "A5 - C6 - F6 - | Ab5 - C6 - D6 - | E6 - - - C6 - | C#6 - - - E6 - | D6 - C6 - A5 - | B5 - - - D6 - | C6 - - - - - | . . . . . . |";

    const string Waltz = ". . 234 . 234 . |";
    /// <summary>
    /// Two bars long, so it alternates: first the chord's bass, then its root plus seven semitones.
    /// </summary>
    const string Bass3 = "r - - - . . | q - - - . . |";

    /// <summary>
    /// A bar is 6 steps at 276 a minute, about 1.3 seconds, so the 52 bars last about 67.8.
    /// </summary>
    public static readonly Tune Title = new(Tempo: 276, Steps: 6, Key: -5, Swing: 0,
        new Section("C | Em/B | Am7 | G7sus4 G7 |",
            new Part(Clapper, "x . . . . . | x . . . . . | x . x . . . | x . x . x . |", 0.48f, Low: 82),
            new Part(Harp, "1 2 3 4 5 6 |", 0.6f, -0.2f, Low: 55)),
        new Section(OpeningChords,
            new Part(ToyPiano, Opening, 0.95f, 0.1f),
            new Part(Harp, "1 2 3 4 3 2 |", 0.4f, -0.3f, Low: 55),
            new Part(Pad, "123 - - - - - |", 0.26f, Low: 55)),
        new Section(PlayChords,
            new Part(Recorder, Play, 0.9f),
            new Part(Ukulele, Waltz, 0.49f, -0.3f),
            new Part(Strings, "13 - - - - - |", 0.2f, 0.2f, Low: 58),
            new Part(Bass, Bass3, 1.01f, Low: 38),
            new Part(Triangle, "x . . . . . | . . . . . . |", 0.24f, 0.4f)),
        new Section(OpeningChords,
            new Part(Melodica, Opening, 0.75f, -0.1f, Up: -12),
            new Part(Glockenspiel, Opening, 0.5f, 0.25f),
            new Part(Ukulele, Waltz, 0.49f, -0.3f),
            new Part(Strings, "123 - - - - - |", 0.18f, Low: 55),
            new Part(Bass, Bass3, 1.01f, Low: 38),
            new Part(Drum, "x . . . . . |", 0.54f),
            new Part(Shaker, ". . x . o . |", 0.36f, 0.3f)));
}
