using System;
using System.Linq;

namespace Yarv.SampleWorld;

/// <summary>The ways in which our instruments make a tone.</summary>
static class Synth
{
    const float Rate = Recording.Rate;

    /// <summary>A struck body: each partial is a pure tone that dies away at its own speed.</summary>
    /// <param name="partials">
    /// Multiple of the frequency, level, and the seconds until it is down to a thousandth, at 440 Hz. High notes are shorter.
    /// </param>
    public static float[] Struck(float frequency, params ReadOnlySpan<(float Ratio, float Level, float Seconds)> partials)
    {
        var life = MathF.Pow(440 / frequency, 0.4f);
        var longest = 0f;
        foreach (var partial in partials)
            longest = MathF.Max(longest, partial.Seconds * life);

        var samples = new float[Recording.FramesOf(longest)];
        foreach (var (ratio, level, seconds) in partials)
            if (frequency * ratio < Rate * 0.45f)
                Ring(samples, frequency * ratio, level, seconds * life);

        Soften(samples, 0.001f, 0.02f);
        return samples;
    }

    /// <summary>A string: a burst of noise runs round a loop as long as one wave and loses its edge at every turn.</summary>
    /// <param name="damping">From 0, a long bright tone, to 1.</param>
    public static float[] Plucked(float frequency, float seconds, float damping)
    {
        var keep = 0.8f - damping * 0.3f;
        var delay = Rate / frequency - (1 - keep);
        var line = new float[(int)delay + 2];
        var part = line.Length - 1 - delay;
        var random = new System.Random((int)(frequency * 16));
        var soft = 0f;
        for (var i = 0; i < line.Length; i++)
            line[i] = soft += ((random.NextSingle() * 2 - 1) - soft) * 0.5f;

        // An offset would run round for ever.
        var offset = line.Average();
        foreach (ref var value in line.AsSpan())
            value -= offset;

        var samples = new float[Recording.FramesOf(seconds)];
        var loss = MathF.Pow(0.001f, 1 / (seconds * frequency));
        float last = 0, smooth = 0;
        for (int i = 0, at = 0; i < samples.Length; i++)
        {
            var next = at + 1 == line.Length ? 0 : at + 1;
            var later = next + 1 == line.Length ? 0 : next + 1;
            var between = line[later] * part + line[next] * (1 - part);
            smooth = between * keep + last * (1 - keep);
            last = between;
            line[at] = smooth * loss;
            samples[i] = smooth;
            at = next;
        }

        Soften(samples, 0.0005f, 0.03f);
        return samples;
    }

    /// <summary>A tone that is held: its harmonics, a little vibrato and breath, rise and fall.</summary>
    /// <param name="voices">Copies that are slightly out of tune with each other.</param>
    public static float[] Held(
        float frequency, float seconds, ReadOnlySpan<float> harmonics,
        float rise, float fall, float vibrato = 0, float breath = 0, int voices = 1)
    {
        var samples = new float[Recording.FramesOf(seconds + fall)];
        for (var voice = 0; voice < voices; voice++)
            Hold(samples, frequency * (1 + (voice - (voices - 1) / 2f) * 0.0035f), harmonics, vibrato, voice * 0.3f);

        var random = new System.Random(7);
        float low = 0, lower = 0;
        for (var i = 0; i < samples.Length && breath > 0; i++)
        {
            low += (random.NextSingle() - 0.5f - low) * 0.25f;
            lower += (low - lower) * 0.05f;
            samples[i] += (low - lower) * breath;
        }

        Soften(samples, rise, fall);
        return samples;
    }

    /// <summary>Noise between two frequencies that dies away: brushes, shakers, paper.</summary>
    public static float[] Noise(float seconds, float from, float to, float rise = 0.001f, int seed = 1) =>
        Rush(seconds, from, from, to, to, rise, seed);

    /// <summary>Noise whose lower and upper limit move: wind, a swing, a page that turns.</summary>
    public static float[] Rush(float seconds, float fromLow, float toLow, float fromHigh, float toHigh, float rise, int seed = 1)
    {
        var samples = new float[Recording.FramesOf(seconds)];
        var random = new System.Random(seed);
        float a = 0, b = 0, c = 0, d = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            var time = (float)i / samples.Length;
            var high = Pole(fromHigh + (toHigh - fromHigh) * time);
            var low = Pole(fromLow + (toLow - fromLow) * time);
            a += (random.NextSingle() * 2 - 1 - a) * high;
            b += (a - b) * high;
            c += (b - c) * low;
            d += (b - c - d) * low;
            samples[i] = (b - c - d) * Envelope(i / Rate, seconds, rise);
        }

        return samples;
    }

    /// <summary>A pure tone that glides while it dies away: drums, drops, bounces.</summary>
    /// <param name="bend">1 glides evenly, more sooner.</param>
    public static float[] Glide(float seconds, float from, float to, float bend = 1, float overtone = 0, float rise = 0.002f)
    {
        var samples = new float[Recording.FramesOf(seconds)];
        var phase = 0f;
        for (var i = 0; i < samples.Length; i++)
        {
            var left = MathF.Pow(1 - (float)i / samples.Length, bend);
            phase = (phase + (to + (from - to) * left) / Rate) % 1;
            samples[i] = (MathF.Sin(MathF.Tau * phase) + overtone * MathF.Sin(MathF.Tau * 2 * phase)) * Envelope(i / Rate, seconds, rise);
        }

        return samples;
    }

    /// <summary>A voice that glides from one pitch to another: its harmonics make the vowel.</summary>
    public static float[] Cry(float seconds, float from, float to, ReadOnlySpan<float> harmonics, float rise = 0.02f, float fall = 0.05f)
    {
        var samples = new float[Recording.FramesOf(seconds)];
        var phase = 0f;
        for (var i = 0; i < samples.Length; i++)
        {
            phase = (phase + from * MathF.Pow(to / from, (float)i / samples.Length) / Rate) % 1;
            samples[i] = Wave(phase, harmonics);
        }

        Soften(samples, rise, fall);
        return samples;
    }

    /// <summary>All of them together.</summary>
    public static float[] Mixed(params ReadOnlySpan<float[]> sounds)
    {
        var length = 0;
        foreach (var sound in sounds)
            length = int.Max(length, sound.Length);

        var samples = new float[length];
        foreach (var sound in sounds)
            for (var i = 0; i < sound.Length; i++)
                samples[i] += sound[i];

        return samples;
    }

    public static float[] After(float seconds, float[] sound) => [.. new float[Recording.FramesOf(seconds)], .. sound];

    static void Ring(float[] samples, float frequency, float level, float seconds)
    {
        // Each value of a dying sine follows from the two before it.
        var decay = double.Pow(0.001, 1 / (seconds * (double)Rate));
        var turn = 2 * decay * double.Cos(double.Tau * frequency / Rate);
        double before = 0, now = level * double.Sin(double.Tau * frequency / Rate);
        var count = int.Min(samples.Length, Recording.FramesOf(seconds));
        for (var i = 0; i < count; i++)
        {
            samples[i] += (float)now;
            (before, now) = (now, turn * now - decay * decay * before);
        }
    }

    static void Hold(float[] samples, float frequency, ReadOnlySpan<float> harmonics, float vibrato, float phase)
    {
        for (var i = 0; i < samples.Length; i++)
        {
            var time = i / Rate;
            var depth = vibrato * float.Clamp((time - 0.2f) * 3, 0, 1);
            phase = (phase + frequency * (1 + depth * MathF.Sin(MathF.Tau * 5.3f * time)) / Rate) % 1;
            samples[i] += Wave(phase, harmonics);
        }
    }

    /// <summary>Harmonics without a sine for each: sin((n+1)x) = 2 cos x · sin(nx) − sin((n−1)x).</summary>
    static float Wave(float phase, ReadOnlySpan<float> harmonics)
    {
        var (sine, cosine) = MathF.SinCos(MathF.Tau * phase);
        var (previous, current, sum) = (0f, sine, 0f);
        foreach (var level in harmonics)
        {
            sum += current * level;
            (previous, current) = (current, 2 * cosine * current - previous);
        }

        return sum;
    }

    static float Pole(float frequency) => 1 - MathF.Exp(-MathF.Tau * MathF.Min(frequency, 20000) / Rate);

    static float Envelope(float time, float seconds, float rise) =>
        time < rise ? time / rise : MathF.Pow(0.001f, (time - rise) / (seconds - rise)) * MathF.Min(1, (seconds - time) * 200);

    static void Soften(float[] samples, float rise, float fall)
    {
        var (first, last) = (int.Min(Recording.FramesOf(rise), samples.Length), int.Min(Recording.FramesOf(fall), samples.Length));
        for (var i = 0; i < first; i++)
            samples[i] *= (float)i / first;
        for (var i = 0; i < last; i++)
            samples[^(i + 1)] *= (float)i / last;
    }
}
