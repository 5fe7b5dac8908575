using System;
using System.Collections.Generic;
using System.Linq;
using Dravik;
using Engine;
using static Yarv.SampleWorld.Props;
using static Yarv.SampleWorld.Synth;

namespace Yarv.SampleWorld;

/// <summary>What the times of day and the rain sound like, as somebody behind a paper stage makes it: a soft loop, and now and then a voice.</summary>
static class Surroundings
{
    /// <summary>Seconds until a loop begins anew. It is short enough to stay decoded, as it sounds all the time.</summary>
    const float Round = 12;

    const string Loop = "loop";

    static readonly Surrounding[] All =
    [
        new("Morning", 0.16f, () => Breeze(2), 0.2f,
            [take => Series(3 + take, 0.14f, 0.95f, i => Chirp(2900 + 260 * (i % 2), 3500)), take => Mixed(Chirp(2100 + take * 90, 1750), After(0.3f, Chirp(2500, 2050)))]),
        new("Day", 0.17f, () => Mixed(Breeze(3), Leaves()), 0.17f,
            [take => Series(5, 0.1f, 1, i => Chirp(3300 + take * 120, 2700)), take => Mixed(Paper(0.5f, take), After(0.35f, Scaled(0.6f, Paper(0.3f, take + 4))))]),
        new("Evening", 0.13f, () => Mixed(Breeze(4), Crickets(3300, 0.9f, 6, 0.045f)), 0.2f,
            [Cicada, take => Series(2 + take % 2, 0.42f, 1, _ => Cry(0.3f, 620, 480, [0.7f, 1, 0.8f, 0.6f, 0.4f], rise: 0.03f, fall: 0.1f))]),
        new("Night", 0.11f, () => Mixed(Scaled(0.6f, Breeze(5)), Crickets(4100, 1.5f, 14, 0.033f), After(0.7f, Scaled(0.6f, Crickets(3650, 2.4f, 18, 0.036f)))), 0.2f,
            [take => Mixed(Hoot(330 - take * 15, 0.25f), After(0.42f, Hoot(310 - take * 15, 0.6f))), take => Bounce(Pop(170 + take * 20, 290), 3, 0.2f, 0.95f)]),
        new("Rain", 0.3f, Rain, 0.26f,
            [take => Series(3, 0.23f, 0.8f, i => Drop(950 + 180 * ((i + take) % 3))), take => Scaled(0.8f, Rush(2.6f, 60, 45, 420, 130, rise: 0.4f, seed: take + 5))]),
    ];

    public static EnvironmentSoundList List => new()
    {
        List = [.. All.Select(place => new EnvironmentSound
        {
            Name = place.Name, AssetName = place.Name, LoopSounds = [Loop], OneShotSounds = [.. place.Voices.Select((_, i) => VoiceName(i))],
        })],
    };

    /// <summary>Each has a bank of its own, since time and weather sound together.</summary>
    public static IEnumerable<(string File, IEnumerable<SoundCue> Cues)> Banks(float level) =>
        All.Select(place => ($"sound/environmentsound/{place.Name.ToLowerInvariant()}", Cues(place, level)));

    static IEnumerable<SoundCue> Cues(Surrounding place, float level)
    {
        const int takes = 3;
        var end = Recording.FramesOf(Round);
        yield return new SoundCue
        {
            Name = Loop, Category = "environment", Volume = place.Loudness, LoopEnd = end,
            Variants = [VorbisFile.Encode(new Recording(Closed(place.Loop(), end)).Levelled(level))],
        };
        foreach (var (number, make) in place.Voices.Index())
            yield return new SoundCue
            {
                Name = VoiceName(number), Category = "environment", Volume = place.VoiceLoudness,
                Variants = [.. Enumerable.Range(0, takes).Select(take => (ReadOnlyMemory<byte>)VorbisFile.Encode(Far(make(take)).Levelled(level)))],
            };
    }

    static string VoiceName(int number) => $"voice{number + 1}";

    /// <summary>Heard from across the schoolyard.</summary>
    static Recording Far(float[] sound)
    {
        float[] left = new float[sound.Length + Recording.Rate], right = new float[left.Length];
        sound.CopyTo(left, 0);
        sound.CopyTo(right, 0);
        Reverb.Add([.. sound, .. new float[Recording.Rate]], left, right);
        return new Recording(left, right).Trimmed();
    }

    /// <summary>What lies beyond the end fades over into the beginning, so that nobody hears where it is.</summary>
    public static float[] Closed(float[] samples, int length)
    {
        var beyond = samples.Length - length;
        for (var i = 0; i < beyond; i++)
        {
            var share = (float)i / beyond;
            samples[i] = samples[i] * share + samples[length + i] * (1 - share);
        }

        return samples[..length];
    }

    /// <summary>Breath over the edge of a sheet, in gusts.</summary>
    static float[] Breeze(int seed) => Gusts(seed, 260, 1100, 0.16f);

    static float[] Leaves() => Scaled(0.5f, Gusts(9, 3000, 9000, 0.31f));

    static float[] Gusts(int seed, float from, float to, float often) => Steady(seed, from, to, time =>
        0.55f + 0.3f * MathF.Sin(MathF.Tau * often * time) + 0.15f * MathF.Sin(MathF.Tau * often * 2.7f * time + seed));

    /// <summary>Noise that doesn't die away.</summary>
    static float[] Steady(int seed, float from, float to, Func<float, float> strength)
    {
        const float piece = 1, step = piece / 2;
        return Series((int)(Round / step) + 1, step, 1, i =>
        {
            var noise = Held(piece, from, to, seed * 100 + i);
            for (var at = 0; at < noise.Length; at++)
                noise[at] *= strength(i * step + (float)at / Recording.Rate) * MathF.Sin(MathF.PI * at / noise.Length);
            return noise;
        });
    }

    /// <summary>A stretch of noise as loud at its end as at its begin.</summary>
    static float[] Held(float seconds, float from, float to, int seed)
    {
        var noise = Noise(seconds * 40, from, to, seed: seed);
        return noise[..Recording.FramesOf(seconds)];
    }

    /// <summary>A nail over the teeth of a comb, again and again.</summary>
    static float[] Crickets(float pitch, float pause, int teeth, float gap) =>
        Series((int)(Round / pause), pause, 1, i => Series(teeth, gap, 1, tooth =>
            Scaled(0.25f * MathF.Sin(MathF.PI * (tooth + 0.5f) / teeth), Glide(gap * 0.9f, pitch + i % 3 * 25, pitch * 0.995f, rise: gap * 0.3f))));

    static float[] Cicada(int take) => Series(16, 0.13f, 0.97f, i =>
        Scaled(MathF.Sin(MathF.PI * (i + 1) / 17), Glide(0.1f, 3900 - 45 * i + take * 60, 3500 - 45 * i, overtone: 0.2f, rise: 0.02f)));

    static float[] Chirp(float from, float to) => Glide(0.11f, from, to, rise: 0.015f);

    static float[] Hoot(float pitch, float seconds) => Synth.Held(pitch, seconds, [1, 0.12f, 0.03f], rise: 0.06f, fall: 0.15f, vibrato: 0.004f, breath: 0.5f);

    /// <summary>Grains of rice that run over card, and some that fall on a tin.</summary>
    static float[] Rain() => Mixed(
        Steady(21, 900, 7500, _ => 0.8f), Scaled(0.5f, Steady(22, 250, 900, _ => 0.8f)),
        Series((int)(Round / 0.09f), 0.09f, 1, i => Scaled(0.05f + 0.09f * (i * 37 % 10 / 10f), Drop(700 + i * 311 % 1900))));

    static float[] Drop(float pitch) => Glide(0.05f, pitch, pitch * 1.5f, overtone: 0.1f);

    /// <param name="Name">By which the game asks for it.</param>
    sealed record Surrounding(string Name, float Loudness, Func<float[]> Loop, float VoiceLoudness, Func<int, float[]>[] Voices);
}
