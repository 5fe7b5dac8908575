/*
 * Builds a table of short tunes, each from a row of chords and a melody. An entry picks one of
 * five bands, Call, Parade, Toys, Stars or Danger, which gives the melody to its leading
 * instruments and adds an accompaniment that follows the chords. All of them end in Piece, which
 * makes a tune of a single section. The drum roll and the stroke after it have no melody to share
 * out, so they call Piece themselves.
 */
using System.Collections.Generic;
using static Yarv.SampleWorld.Band;

namespace Yarv.SampleWorld;

/// <summary>Short pieces that end by themselves, by the name that the game asks for. All have eight steps in a bar.</summary>
static class Jingles
{
    /// <summary>
    /// Chords and melody of an entry must have the same number of bars, and where two chords share
    /// a bar, the melody changes with them: under "F G", A5 and C6 belong to F, B5 and D6 to G. A
    /// name written twice raises no error; the later entry replaces the earlier. The table is
    /// filled while the class is initialised, in textual order, so a static field that the band
    /// methods read would have to stand above it. In the roll, "x,o" puts two strokes into one
    /// step, which makes sixteen in a bar.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, Tune> Tunes = new Dictionary<string, Tune>
    {
        // Quests: begins, accepted, done, and the target in sight.
        ["JIN000"] = Call("C | C |", "G5 G5 C6 - E6 - - - | G6 - - - . . . . |"),
        ["JIN001"] = Toys("F G | C |", "A5 - C6 - B5 - D6 - | C6 - E6 - - - . . |"),
        ["JIN002"] = Parade("F G | Am G | C |", "C6 - A5 C6 D6 - B5 D6 | E6 - - C6 D6 - B5 - | C6 - - - G6 - - - |"),
        ["JIN003"] = Call("Ab | Bb | C |", "C6 - Eb6 - - - C6 - | D6 - F6 - - - D6 - | E6 - - - - - . . |"),
        ["JIN009"] = Parade("C F | G | C |", "G5 C6 E6 - F6 - E6 C6 | D6 - - B5 - - D6 - | E6 - - - C6 - - - |"),

        // Ranks, titles and special skills.
        ["JIN008"] = Parade("Ab Bb | C |", "Eb6 - C6 - F6 - D6 - | G6 - - E6 G6 - - - |"),
        ["JIN010"] = Parade("F | G | Am | C |", "A5 C6 F6 - - - A5 C6 | B5 D6 G6 - - - B5 D6 | C6 E6 A6 - - - G6 - | G6 - - - - - . . |"),

        // Danger, and the fight in waves.
        ["JIN013"] = Danger("Am | Bb | Am |", "A5 - E5 - A5 - B5 - | D6 - - Bb5 - - F5 - | A5 - - - - - . . |"),
        ["JIN018"] = Danger("Am | F | E7 |", "A5 A5 - C6 - A5 - E5 | F5 F5 - A5 - F5 - C6 | B5 - - - G#5 - - - |"),
        ["JIN035"] = Danger("Am F | E7 |", "A5 - C6 - A5 - F5 - | E5 - G#5 - B5 - - - |"),
        ["JIN036"] = Call("F G | C |", "A5 - C6 - B5 - D6 - | E6 - - - . . . . |"),
        ["JIN034"] = Parade("F G | Am | F G | C |", "A5 - C6 - B5 - D6 - | C6 - - E6 - - - - | F6 - A6 - G6 - B5 - | C6 - - - - - - - |"),

        // Gifts of the day, and things that were made: another, a plain and a worn one.
        ["JIN014"] = Toys("C Am | F G | C |", "E6 - G6 - C6 - E6 - | A5 - C6 - B5 - D6 - | C6 - - - . . . . |"),
        ["JIN024"] = Toys("F C | C |", "A5 C6 F6 - E6 - G6 - | C7 - - - . . . . |"),
        ["JIN025"] = Toys("Dm7 G7 | C |", "D6 - F6 - B5 - D6 - | C6 - G6 - - - . . |"),
        ["JIN026"] = Toys("F G7 | C6 |", "C6 A5 F5 - D6 B5 G5 - | E6 - - - C6 - - - |"),
        ["JIN027"] = Parade("Dm7 G7 | C |", "F5 A5 D6 - G5 B5 F6 - | E6 - - C6 G6 - - - |"),
        ["JIN023"] = Toys("Am F | G | C |", "C6 - E6 - A5 - C6 - | B5 - D6 - G6 - - - | E6 - - - . . . . |"),
        ["JIN022"] = Toys("G7 | C |", "G5 B5 D6 - F6 - D6 - | E6 - - - C6 - - - |"),
        ["JIN019"] = Toys("C F | C |", "G5 - E6 - F6 - A5 - | G5 - C6 - - - . . |"),

        // Somebody new; something rare.
        ["JIN021"] = Parade("F | G | C |", "F5 A5 C6 - F6 - - - | G5 B5 D6 - G6 - - - | E6 - G6 - C7 - - - |"),
        ["JIN030"] = Stars("Fmaj7 | G | C |", "A5 C6 E6 A6 - - - - | B5 D6 G6 B6 - - - - | C7 - - - - - . . |"),
        ["JIN037"] = Stars("Ab | Bb | C |", "C6 Eb6 Ab6 C7 - - - - | D6 F6 Bb6 D7 - - - - | E7 - - - - - . . |"),

        // The rank is drawn: a roll of 3 s that the game breaks off, and the stroke after it.
        ["JIN028"] = Piece(300, "G7 | G7 | G7 |",
            new Part(Snare, "x,o o,o x,o o,o x,o o,o x,o o,o |", 0.5f),
            new Part(Strings, "1 1 1 1 1 1 1 1 |", 0.4f, Low: 55)),
        ["JIN029"] = Piece(400, "C |",
            new Part(Brass, "123 - - - - - . . |", 0.6f),
            new Part(Drum, "x . . . . . . . |", 0.8f),
            new Part(Glockenspiel, "C6 E6 G6 C7 . . . . |", 0.8f)),
    };

    /// <summary>Two trumpets and a drum.</summary>
    static Tune Call(string chords, string melody) => Piece(480, chords,
        new Part(Brass, melody, 0.9f, Up: -12),
        new Part(Glockenspiel, melody, 0.4f, 0.2f),
        new Part(Snare, "x . x x x . . . | x . . . . . . . |", 0.3f),
        new Part(Bass, "r - - - r - - - |", 0.7f, Low: 38));

    /// <summary>The whole school band.</summary>
    static Tune Parade(string chords, string melody) => Piece(440, chords,
        new Part(Brass, melody, 0.7f, -0.1f, Up: -12),
        new Part(Recorder, melody, 0.5f, 0.1f),
        new Part(Glockenspiel, melody, 0.5f, 0.25f),
        new Part(Strings, "123 - - - 123 - - - |", 0.25f, Low: 57),
        new Part(Bass, "r - - - r - - - |", 0.8f, Low: 38),
        new Part(Drum, "x . . . x . . . |", 0.5f),
        new Part(Snare, "o . o o o . x . |", 0.25f));

    /// <summary>What lies in the toy box.</summary>
    static Tune Toys(string chords, string melody) => Piece(400, chords,
        new Part(ToyPiano, melody, 0.9f),
        new Part(Marimba, "1 2 3 2 1 2 3 2 |", 0.4f, -0.2f),
        new Part(Ukulele, "1234 - - - 1234 - - - |", 0.3f, 0.25f),
        new Part(Bass, "r - - - r - - - |", 0.6f, Low: 38));

    /// <summary>
    /// The harp climbs eight chord tones in each bar and starts again from the bottom in the next:
    /// over C, from key 55, it plays 55, 60, 64, 67, 72, 76, 79 and 84. This suits rows with one
    /// chord to a bar, as the melody too runs up four notes and then holds.
    /// </summary>
    static Tune Stars(string chords, string melody) => Piece(420, chords,
        new Part(MusicBox, melody, 0.9f, 0.1f),
        new Part(Harp, "1 2 3 4 5 6 7 8 |", 0.5f, -0.2f, Low: 55),
        new Part(Strings, "123 - - - - - - - |", 0.35f, Low: 57));

    /// <summary>
    /// The strings strike the chord's bass anew on each of the eight steps, where "r - - -" would
    /// hold it; over Am, counted from 45, that is key 45. The snare fills the second half of each
    /// bar and so drives into the next, and it goes on under the melody's last long note.
    /// </summary>
    static Tune Danger(string chords, string melody) => Piece(460, chords,
        new Part(Brass, melody, 0.8f, Up: -12),
        new Part(Strings, "r r r r r r r r |", 0.5f, 0.2f, Low: 45),
        new Part(Drum, "x . x . x . x . |", 0.6f),
        new Part(Snare, ". . . . x x x x |", 0.3f));

    /// <summary>
    /// Fixes what the jingles have in common: eight steps to a bar, no change of key, no swing.
    /// Accompaniments of one or two bars start over until the section ends, so a jingle may have
    /// three bars or four without new patterns. A melody for another number of steps would need
    /// another method.
    /// </summary>
    static Tune Piece(float tempo, string chords, params Part[] parts) =>
        new(tempo, Steps: 8, Key: 0, Swing: 0, new Section(chords, parts));
}
