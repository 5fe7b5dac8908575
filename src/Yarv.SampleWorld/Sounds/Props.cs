using System;
using static Yarv.SampleWorld.Synth;

namespace Yarv.SampleWorld;

/// <summary>
/// What makes noise on the table of a paper theatre. The take changes a sound a little, so that it can repeat without boring.
/// </summary>
static class Props
{
    /// <summary>A finger on card.</summary>
    public static float[] Tap(float pitch, int take = 0) =>
        Mixed(
            Struck(Instrument.Frequency(pitch + take * 0.7f), (1, 0.8f, 0.09f), (2.3f, 0.4f, 0.05f), (4.7f, 0.2f, 0.02f)),
            Scaled(0.4f, Noise(0.012f, 1500, 8000, seed: take + 1)));

    /// <summary>A sheet that is turned or unfolded.</summary>
    public static float[] Paper(float seconds, int take = 0) =>
        Mixed(
            Rush(seconds, 1200, 3000, 5000, 11000, rise: seconds * 0.35f, seed: take + 11),
            After(seconds * 0.3f, Scaled(0.7f, Noise(0.03f, 2000, 9000, seed: take + 12))),
            After(seconds * 0.55f, Scaled(0.9f, Noise(0.04f, 1500, 8000, seed: take + 13))));

    /// <summary>Two blades that close.</summary>
    public static float[] Scissors(int take = 0) =>
        Mixed(Scaled(0.8f, Rush(0.07f, 2500, 5000, 7000, 14000, rise: 0.04f, seed: take + 21)), After(0.06f, Snap(take)));

    /// <summary>The moment when the blades meet.</summary>
    public static float[] Snap(int take = 0) => Struck(3100 + take * 130, (1, 0.5f, 0.08f), (1.53f, 0.4f, 0.06f), (2.4f, 0.3f, 0.04f));

    public static float[] Stamp(int take = 0) =>
        Mixed(Glide(0.16f, 210, 70, bend: 4, overtone: 0.3f), Scaled(0.8f, Noise(0.05f, 300, 3500, seed: take + 31)));

    public static float[] Coin(float pitch = 95) =>
        Mixed(
            Struck(Instrument.Frequency(pitch), (1, 0.6f, 0.25f), (1.5f, 0.3f, 0.2f), (2.76f, 0.3f, 0.15f)),
            After(0.06f, Struck(Instrument.Frequency(pitch + 5), (1, 0.8f, 0.9f), (1.5f, 0.3f, 0.6f), (2.76f, 0.3f, 0.3f))));

    /// <summary>Something that is moved fast through the air.</summary>
    public static float[] Swing(float seconds, float from, float to, int take = 0) =>
        Rush(seconds, from, to, from * 2.5f, to * 2.5f, rise: seconds * 0.4f, seed: take + 41);

    /// <summary>A soft body that is hit.</summary>
    public static float[] Thump(float frequency, int take = 0) =>
        Mixed(
            Glide(0.2f, frequency * (2.2f + take * 0.15f), frequency, bend: 3, overtone: 0.4f),
            Scaled(0.6f, Noise(0.07f, 250, 2600, seed: take + 51)));

    public static float[] Pop(float from, float to) => Glide(0.09f, from, to, overtone: 0.15f);

    /// <summary>Notes one after the other, such as "C5 E5 G5".</summary>
    public static float[] Run(Instrument instrument, string notes, float gap, float length = 0.15f)
    {
        float[] all = [];
        var start = 0f;
        foreach (var note in notes.Split(' '))
        {
            if (note != ".")
                all = Mixed(all, After(start, instrument.Note(Chord.Key(note), length)));

            start += gap;
        }

        return all;
    }

    /// <summary>The same again, each time sooner and softer, as a ball or a ruler at the table's edge.</summary>
    public static float[] Bounce(float[] sound, int times, float gap, float shrink, float fade = 0.8f) =>
        Series(times, gap, shrink, i => Scaled(MathF.Pow(fade, i), sound));

    /// <summary>Clicks of a ratchet: one sound after the other, by their numbers.</summary>
    /// <param name="shrink">Factor from one gap to the next; below 1 they come faster and faster.</param>
    public static float[] Series(int times, float gap, float shrink, Func<int, float[]> make)
    {
        float[] all = [];
        for (var (i, start) = (0, 0f); i < times; i++)
        {
            all = Mixed(all, After(start, make(i)));
            start += gap;
            gap *= shrink;
        }

        return all;
    }

    /// <summary>Cut off after so long, without a click.</summary>
    public static float[] Ended(this float[] sound, float seconds)
    {
        var ended = sound[..int.Min(sound.Length, Recording.FramesOf(seconds))];
        for (var i = 0; i < ended.Length; i++)
            ended[i] *= 1 - MathF.Pow((float)i / ended.Length, 2);

        return ended;
    }

    public static float[] Scaled(float level, float[] sound) => Array.ConvertAll(sound, sample => sample * level);
}
