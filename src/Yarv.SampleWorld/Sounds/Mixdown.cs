using System;
using System.Collections.Generic;

namespace Yarv.SampleWorld;

/// <summary>Plays a tune into a recording.</summary>
sealed class Mixdown
{
    /// <summary>Seconds that the last notes and the hall take to die away.</summary>
    const float Tail = 3;

    readonly Dictionary<(Instrument, int Pitch, int Frames), float[]> notes = [];
    readonly float[] left, right, room;

    Mixdown(int frames) => (left, right, room) = (new float[frames], new float[frames], new float[frames]);

    public static Recording Play(Tune tune)
    {
        var mixdown = new Mixdown(Recording.FramesOf(tune.Seconds + Tail));
        foreach (var note in tune.Notes())
            mixdown.Add(note, 0);

        return mixdown.Finish().Trimmed();
    }

    /// <summary>
    /// A tune that repeats: after its end its begin follows once more, into which the last notes ring. The loop leads from there to the
    /// same place of the first round, so that nothing is cut off.
    /// </summary>
    public static (Recording Recording, int LoopStart, int LoopEnd) PlayRound(Tune tune)
    {
        var round = Recording.FramesOf(tune.Seconds);
        var start = Recording.FramesOf(Tail);
        var mixdown = new Mixdown(start + round + Recording.Rate / 10);
        foreach (var note in tune.Notes())
        {
            mixdown.Add(note, 0);
            mixdown.Add(note, round);
        }

        return (mixdown.Finish(), start, start + round);
    }

    void Add(Note note, int offset)
    {
        var start = offset + Recording.FramesOf(note.Start + note.Delay);
        if (start >= left.Length)
            return;

        var (part, instrument) = (note.Part, note.Part.Instrument);
        var samples = Sound(instrument, note.Pitch, note.Seconds).AsSpan();
        samples = samples[..int.Min(samples.Length, left.Length - start)];
        Add(samples, left.AsSpan(start), note.Level * MathF.Min(1, 1 - part.Pan));
        Add(samples, right.AsSpan(start), note.Level * MathF.Min(1, 1 + part.Pan));
        Add(samples, room.AsSpan(start), note.Level * instrument.Room);
    }

    static void Add(ReadOnlySpan<float> samples, Span<float> target, float level)
    {
        target = target[..samples.Length];
        for (var i = 0; i < samples.Length; i++)
            target[i] += samples[i] * level;
    }

    float[] Sound(Instrument instrument, int pitch, float seconds)
    {
        var key = (instrument, pitch, instrument.Rings ? 0 : Recording.FramesOf(seconds));
        if (!notes.TryGetValue(key, out var samples))
            notes[key] = samples = instrument.Note(pitch, seconds);

        return samples;
    }

    Recording Finish()
    {
        Reverb.Add(room, left, right);
        return new Recording(left, right);
    }
}
