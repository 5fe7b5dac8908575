/*
 * Turns bars of text into timed notes. Notes walks the sections and, within each, lays every
 * part's pattern over the chords; Sound gives a mark its pitches, and Time turns grid steps into
 * seconds. Positions are counted in steps until the very end, so tempo and swing matter only in
 * Time.
 */
using System;
using System.Collections.Generic;
using System.Linq;

namespace Yarv.SampleWorld;

/// <summary>Written music.</summary>
/// <param name="Tempo">Steps of the grid a minute.</param>
/// <param name="Steps">Steps in a bar.</param>
/// <param name="Key">Semitones by which all is played higher than written.</param>
/// <param name="Swing">Share of a step by which every second one comes late.</param>
sealed record Tune(float Tempo, int Steps, int Key, float Swing, params Section[] Sections)
{
    /// <summary>
    /// Counts chord bars only; a pattern's length doesn't matter, nor do strum delays.
    /// </summary>
    public float Seconds => Sections.Sum(section => Bars(section.Chords).Length) * Steps * 60 / Tempo;

    /// <summary>
    /// Comes section by section and part by part, so the notes are not sorted by start. It runs
    /// lazily: a malformed bar throws only while the notes are read.
    /// </summary>
    public IEnumerable<Note> Notes()
    {
        var start = 0;
        foreach (var section in Sections)
        {
            var chords = Bars(section.Chords).Select(bar => Marks(bar).Select(Chord.Parse).ToArray()).ToArray();
            foreach (var part in section.Parts)
                foreach (var note in Notes(part, chords, start))
                    yield return note;

            start += chords.Length * Steps;
        }
    }

    IEnumerable<Note> Notes(Part part, Chord[][] chords, int start)
    {
        // Repeats from the section's start and is cut off at its end; it needs at least one bar.
        var marks = Bars(part.Pattern).SelectMany(Grid).ToArray();
        var end = chords.Length * Steps;
        for (var step = 0; step < end; step++)
        {
            // Marks joined by commas share one step equally: two get half a step each.
            var shared = marks[step % marks.Length].Split(',');
            for (var i = 0; i < shared.Length; i++)
            {
                if (shared[i] is "-" or ".")
                    continue;

                var length = 1f / shared.Length;
                // Only the last mark of a step can be held, by dashes that fill whole steps, and
                // never past the section's end.
                if (i == shared.Length - 1)
                    for (var next = step + 1; next < end && marks[next % marks.Length] == "-"; next++)
                        length++;

                var chord = chords[step / Steps];
                var from = start + step + (float)i / shared.Length;
                // In a bar of six: 1, 0.8, 0.9, 0.8, 0.9, 0.8.
                var accent = step % Steps == 0 ? 1 : i > 0 || step % 2 == 1 ? 0.8f : 0.9f;
                // Two chords in a bar of six change at step 3, as 3 * 2 / 6 is 1. Length is a
                // difference of two times, so it includes the swing.
                foreach (var note in Sound(shared[i], part, chord[step % Steps * chord.Length / Steps]))
                    yield return note with { Start = Time(from), Seconds = Time(from + length) - Time(from), Level = note.Level * accent };
            }
        }
    }

    /// <summary>
    /// Start and length stay zero here; Notes fills them in. Struck marks ignore the key, and only
    /// named notes heed Up.
    /// </summary>
    IEnumerable<Note> Sound(string mark, Part part, Chord chord)
    {
        var note = new Note(part, 0, 0, 0, part.Level);
        if (mark is "x" or "o")
            yield return note with { Pitch = part.Low, Level = mark == "x" ? part.Level : part.Level * 0.55f };
        else if (mark is "r" or "q")
            yield return note with { Pitch = Chord.Above(part.Low, (mark == "r" ? chord.Bass : chord.Root + 7) + Key) };
        else if (char.IsDigit(mark[0]))
            for (var i = 0; i < mark.Length; i++)
                yield return note with { Pitch = chord.Pitch(mark[i] - '0', part.Low, Key), Delay = i * part.Instrument.Strum };
        else
            yield return note with { Pitch = Chord.Key(mark) + Key + part.Up };
    }

    /// <summary>
    /// Delay grows up to the odd step and shrinks to nothing at the next even one, so pairs keep
    /// their length.
    /// </summary>
    float Time(float step)
    {
        var odd = step % 2;
        var late = odd < 1 ? odd * Swing : (2 - odd) * Swing;
        return (step + late) * 60 / Tempo;
    }

    string[] Grid(string bar)
    {
        var marks = Marks(bar);
        return marks.Length == Steps ? marks : throw new FormatException($"A bar needs {Steps} steps: {bar}");
    }

    /// <summary>
    /// Blank bars vanish instead of counting as rests; a silent bar needs its dots.
    /// </summary>
    static string[] Bars(string text) => text.Split('|', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);

    static string[] Marks(string bar) => bar.Split(' ', StringSplitOptions.RemoveEmptyEntries);
}
