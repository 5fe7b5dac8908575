using System;
using System.Collections.Generic;

namespace Yarv.SampleWorld;

/// <summary>A chord by its name, such as "Am7" or "G/B". Tones are counted in semitones from C.</summary>
sealed record Chord(int Bass, int Root, int[] Steps)
{
    static readonly Dictionary<string, int[]> Kinds = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["7"] = [0, 4, 7, 10],
        ["m7"] = [0, 3, 7, 10],
        ["maj7"] = [0, 4, 7, 11],
        ["6"] = [0, 4, 7, 9],
        ["m6"] = [0, 3, 7, 9],
        ["add9"] = [0, 2, 4, 7],
        ["sus4"] = [0, 5, 7],
        ["7sus4"] = [0, 5, 7, 10],
        ["dim"] = [0, 3, 6, 9],
        ["5"] = [0, 7],
    };

    public static Chord Parse(string name)
    {
        var slash = name.IndexOf('/');
        var chord = slash < 0 ? name : name[..slash];
        var root = Tone(chord, out var kind);
        return new Chord(slash < 0 ? root : Tone(name[(slash + 1)..], out _), root, Kinds[kind]);
    }

    /// <summary>The tones from <paramref name="lowest"/> upwards: the first is 1.</summary>
    public int Pitch(int number, int lowest, int key)
    {
        for (var pitch = lowest; ; pitch++)
            if (Array.IndexOf(Steps, Mod(pitch - Root - key)) >= 0 && --number == 0)
                return pitch;
    }

    /// <summary>The lowest place of a tone, given by its distance from C, above <paramref name="lowest"/>.</summary>
    public static int Above(int lowest, int tone) => lowest + Mod(tone - lowest);

    /// <summary>The piano's key of a written note, such as "C#5".</summary>
    public static int Key(string note) => Tone(note, out var octave) + 12 * (int.Parse(octave) + 1);

    /// <summary>Reads the letter with its sharps and flats.</summary>
    public static int Tone(string text, out string rest)
    {
        var tone = "C D EF G A B".IndexOf(text[0]);
        var at = 1;
        for (; at < text.Length && text[at] is '#' or 'b'; at++)
            tone += text[at] == '#' ? 1 : -1;

        rest = text[at..];
        return tone;
    }

    static int Mod(int value) => (value % 12 + 12) % 12;
}
